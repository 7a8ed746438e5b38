-- Money is kept in the survivor's purse, or for caps in the profile, and never lies in a stack.
return {
  {id= "caps", template= "money", rank= 3, currencyIconFile= "caps"},
  {id= "black_ruble", template= "money", currencyIconFile= "black_ruble"},
  {id= "iron_nut", template= "money", currencyIconFile= "iron_nut"},
  {id= "ration_card", template= "money", currencyIconFile= "ration_card"},
  {id= "halloween_coin", template= "money", rank= 2, currencyIconFile= "halloween_coin"},
  {id= "halloween_soul", template= "money", rank= 3, currencyIconFile= "halloween_soul"},
  {id= "ny_balls", template= "money", rank= 2, currencyIconFile= "ny_balls"},
  {id= "ny_cookie", template= "money", rank= 3, currencyIconFile= "ny_cookie"},
  {id= "emba_disk", template= "money", rank= 3, currencyIconFile= "emba_disk"},
  {id= "balls", template= "money", currencyIconFile= "balls"},
  {id= "snow_sign", template= "money", rank= 2, currencyIconFile= "snow_sign"},
}
