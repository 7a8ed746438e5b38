return {
  {id= "meet_raven", pathFile= "image/ally/meet_raven.jpg", width= 308, height= 256},
  {id= "meet_wolf", pathFile= "image/ally/meet_wolf.jpg", width= 308, height= 256},
  {id= "meet_pumpkin", pathFile= "image/ally/meet_pumpkin.jpg", width= 308, height= 256},
  {id= "meet_polar_fox", pathFile= "image/ally/meet_polar_fox.jpg", width= 308, height= 256},
  {id= "meet_polar_bear", pathFile= "image/ally/meet_polar_bear.jpg", width= 308, height= 256},
}
