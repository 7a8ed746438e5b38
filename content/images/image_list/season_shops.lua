-- The plate of a button that takes the colour of its season.
return {
  {id= "season_button", pathFile= "image/interface/seasonal/season_button.png", width= 384, height= 108},
}
