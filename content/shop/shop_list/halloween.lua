-- For the money of Halloween, during the feast and after it.
return {
  {id= "hlw1", item= {"pumpkin_bomb", 3}, needEventCurrency= {{"halloween_coin", 140}}},
  {id= "hlw2", item= {"scroll_random", 1}, needEventCurrency= {{"halloween_coin", 75}}},
  {id= "hlw3", item= {"fairy_dust", 2}, needEventCurrency= {{"halloween_coin", 100}}},
  {id= "hlw4", item= {"haunted_lantern", 1}, needEventCurrency= {{"halloween_coin", 750}}, limit= 1},
  {id= "hlw5", item= {"scroll_return", 1}, needEventCurrency= {{"halloween_soul", 230}}},
  {id= "hlw6", item= {"plague_mask", 1}, needEventCurrency= {{"halloween_soul", 750}}, limit= 1},
  {id= "hlw7", item= {"monstrous_bag", 1}, needEventCurrency= {{"halloween_soul", 1500}}, limit= 1},
  {id= "hlw8", item= {"pumpkin_pet", 1}, needEventCurrency= {{"halloween_soul", 1500}}, limit= 1},
}
