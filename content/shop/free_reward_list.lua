-- What the gift of the day may be, by the highest level reached. A quantity may be {least, most}.
return {
  {id= "d1", level= {1, 9}, give= {{"bottled_water", 5}, {"sausage", 5}}},
  {id= "d2", level= {10, 19}, give= {{"bottled_water", 3}, {"sausage", 3}, {"antirad", 1}}},
  {id= "d3", level= {20, 29}, give= {{"gasmask_filter", 1}}},
  {id= "d4", level= {30, 39}, give= {{"gasmask_filter", 1}}},
  {id= "d5", level= {40, 49}, give= {{"gasmask_filter", 1}}},
  {id= "d6", level= {50, 59}, give= {{"gasmask_filter", 1}}},
  {id= "d7", level= {60, 69}, give= {{"antirad", 1}}},
  {id= "d8", level= {70, 79}, give= {{"antirad", 1}}},
  {id= "d9", level= {80, 89}, give= {{"antirad", 1}}},
  {id= "d10", level= {90, 100}, give= {{"antirad", 1}}},
  {id= "daily_crate", level= {1, 100}, give= {{"daily_crate1", 1}}},
}
