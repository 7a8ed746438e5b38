-- For the money of the New Year, during the feast and after it.
return {
  {id= "ny1", item= {"energy_drink_ny", 3}, needEventCurrency= {{"ny_balls", 100}}},
  {id= "ny2", item= {"icicle", 30}, needEventCurrency= {{"ny_balls", 70}}},
  {id= "ny3", item= {"ny_chest_1", 1}, needEventCurrency= {{"ny_balls", 45}}},
  {id= "ny4", item= {"ice_key", 1}, needEventCurrency= {{"ny_balls", 75}}},
  {id= "ny5", item= {"ny_chest_3", 1}, needEventCurrency= {{"ny_cookie", 330}}},
  {id= "ny6", item= {"ny_lamp", 1}, needEventCurrency= {{"ny_cookie", 680}}, limit= 1},
  {id= "ny7", item= {"polar_armor_1", 1}, needEventCurrency= {{"ny_cookie", 500}}, limit= 1},
  {id= "ny8", item= {"polar_fox", 1}, needEventCurrency= {{"ny_cookie", 1500}}, limit= 1},
}
