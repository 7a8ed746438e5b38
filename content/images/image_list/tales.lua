return {
  {id= "tale_bomb", pathFile= "image/events/tale_bomb.jpg", width= 308, height= 256},
}
