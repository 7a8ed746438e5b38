-- The stories of Halloween.
return {
  -- The Reaper's ledger. His jobs move it: an even step when one is taken, an odd one when it is done.
  {id= "halloween2022", stepList= {
    {},
    {notCheckStep= true}, {notCheckStep= true}, {notCheckStep= true}, {notCheckStep= true}, {notCheckStep= true}, {notCheckStep= true},
    {notCheckStep= true}, {notCheckStep= true}, {notCheckStep= true}, {notCheckStep= true}, {notCheckStep= true}, {notCheckStep= true},
    {notCheckStep= true}, {notCheckStep= true}, {notCheckStep= true}, {notCheckStep= true}, {notCheckStep= true}, {notCheckStep= true},
    {notCheckStep= true}, {notCheckStep= true}, {notCheckStep= true},
    {notCheckStep= true, isNotice= true, isComplete= true}}},

  -- The speaking clock gathers the time that nobody lived.
  {id= "halloween_hunt", isNotice= true, stepList= {
    {},
    {need= {{"provoloka", 3, true}, {"bone", 5, true}}},
    {notCheckStep= true, addEventArea= {"hw_clock_booth", isCreateLocation= true, range= {2, 5}, needBiome= {0, 6, 2}, imageFile= "station"},
      give= {{"hunter_chain", 1}}},
    {notCheckStep= true, addEventArea= {"hw_clock_yard", isCreateLocation= true, range= {5, 10}, needBiome= {0, 6, 2}, imageFile= "cemetery"},
      exp= 200},
    {notCheckStep= true, addEventArea= {"hw_clock_minute", isCreateLocation= true, range= {5, 10}, needBiome= {0, 6, 2}, imageFile= "hamlet"},
      exp= 200},
    {notCheckStep= true, addEventArea= {"hw_clock_hour", isCreateLocation= true, range= {5, 10}, needBiome= {0, 6, 2}, imageFile= "station"},
      exp= 400, give= {{"deadman_hand", 1}}},
    {delayTime= 86400},
    {notCheckStep= true, addEventArea= {"hw_clock_day", isCreateLocation= true, range= {10, 20}, needBiome= {0, 6, 2}, imageFile= "factory"},
      exp= 1000, give= {{"hunter_armor", 1}}},
    {delayTime= 86400},
    {notCheckStep= true, addEventArea= {"hw_clock_year", isCreateLocation= true, range= {10, 20}, needBiome= {0, 6, 2}, imageFile= "pioneer_camp"},
      exp= 2000, give= {{"dark_crystal", 1}}},
    {delayTime= 86400},
    {notCheckStep= true, addEventArea= {"hw_clock_rest", isCreateLocation= true, range= {10, 20}, needBiome= {0, 6, 2}, imageFile= "observatory"},
      exp= 4000, give= {{"electrogun", 1}}, isComplete= true}}},

  -- The postman's last round. Each address shows through in its own time.
  {id= "halloween2020", isNotice= true, stepList= {
    {},
    {delayTime= 3600},
    {notCheckStep= true, addEventArea= {"hw_post_pension", isCreateLocation= true, range= {5, 10}, needBiome= {0, 6, 2}, imageFile= "hut"},
      exp= 80},
    {delayTime= 21600},
    {notCheckStep= true, addEventArea= {"hw_post_library", isCreateLocation= true, range= {5, 10}, needBiome= {0, 6, 2}, imageFile= "ruins"},
      exp= 80},
    {delayTime= 21600},
    {notCheckStep= true, addEventArea= {"hw_post_soldier", isCreateLocation= true, range= {5, 10}, needBiome= {0, 6, 2}, imageFile= "army_post"},
      exp= 120, give= {{"haunted_lantern", 1}}},
    {delayTime= 21600},
    {notCheckStep= true, addEventArea= {"hw_post_frost", isCreateLocation= true, range= {5, 10}, needBiome= {0, 6, 2}, imageFile= "burnt_house"},
      exp= 120},
    {delayTime= 21600},
    {notCheckStep= true, addEventArea= {"hw_post_own", isCreateLocation= true, range= {5, 10}, needBiome= {0, 6, 2}, imageFile= "hamlet"},
      exp= 150},
    {delayTime= 3600, give= {{"monstrous_bag", 1}}, isComplete= true}}},
}
