-- The side quests of the north and of the first settlements.
return {
  {id= "pakla", isNotice= true, stepList= {
    {},
    {notCheckStep= true, addEventArea= {"pakla_house", isCreateLocation= true, range= {4, 7}, needBiome= {0, 6, 2}, imageFile= "hut"}},
    {notCheckStep= true, addEventArea= {"pakla_boat", isCreateLocation= true, range= {2, 6}, needBiome= {0, 6, 2}, imageFile= "camp"},
      exp= 60, isComplete= true}}},
  {id= "toys", isNotice= true, stepList= {
    {},
    {notCheckStep= true, addEventArea= {"toys_garden", isCreateLocation= true, range= {6, 10}, needBiome= {0, 6, 2}, imageFile= "pioneer_camp",
      isSavePosition= true}},
    {notCheckStep= true, addEventArea= {"toys_hut", isCreateLocation= true, range= {6, 10}, needBiome= {0, 6, 2}, imageFile= "hunter_house"}},
    {notCheckStep= true, addEventArea= {"toys_return", isCreateLocation= true, range= {6, 10}, needBiome= {0, 6, 2}, imageFile= "pioneer_camp",
      isLoadPosition= true}, exp= 110, isComplete= true}}},
  {id= "signal", isNotice= true, stepList= {
    {},
    {notCheckStep= true, addEventArea= {"signal_tower", isCreateLocation= true, range= {4, 7}, needBiome= {0, 6, 2}, imageFile= "radar",
      isSavePosition= true}},
    {notCheckStep= true, addEventArea= {"signal_other", isCreateLocation= true, range= {9, 13}, needBiome= {0, 6, 2}, imageFile= "radar"}},
    {notCheckStep= true, addEventArea= {"signal_return", isCreateLocation= true, range= {4, 7}, needBiome= {0, 6, 2}, imageFile= "radar",
      isLoadPosition= true}, exp= 150, isComplete= true}}},
  {id= "pelenki", isNotice= true, stepList= {
    {},
    {notCheckStep= true, addEventArea= {"pelenki_club", isCreateLocation= true, x= 3.0361, y= 2.8611, imageFile= "sanatorium"}},
    {notCheckStep= true, target= "base_olonec", targetNpcId= "aino", exp= 170, isComplete= true}}},
  {id= "schoolbook", isNotice= true, stepList= {
    {},
    {notCheckStep= true, addEventArea= {"schoolbook_class", isCreateLocation= true, x= 2.7303, y= 2.7639, imageFile= "school"}},
    {notCheckStep= true, target= "base_leningrad", targetNpcId= "vera", exp= 220, isComplete= true}}},
  {id= "soap", isNotice= true, stepList= {
    {},
    {need= {{"soap", 3}}},
    {notCheckStep= true, target= "base_tver", targetNpcId= "gleb", exp= 320, isComplete= true}}},
  {id= "cats", isNotice= true, stepList= {
    {},
    {notCheckStep= true, addEventArea= {"cats_lair", areaId= "catsLair"}},
    {notCheckStep= true, target= "base_ryazan", targetNpcId= "matvey", exp= 900, isComplete= true}}},
  {id= "watches", isNotice= true, stepList= {
    {},
    {notCheckStep= true, addEventArea= {"watches_shop", isCreateLocation= true, x= 2.2796, y= 4.2037, imageFile= "forge"}},
    {notCheckStep= true, target= "base_tula", targetNpcId= "naum", exp= 450, isComplete= true}}},
  {id= "monster", isNotice= true, stepList= {
    {},
    {notCheckStep= true, addEventArea= {"monster_lake", isCreateLocation= true, range= {8, 14}, needBiome= {0, 6, 2}, imageFile= "ship"}},
    {notCheckStep= true, addEventArea= {"monster_landing", isCreateLocation= true, range= {2, 6}, needBiome= {0, 6, 2}, imageFile= "hamlet"},
      exp= 380, isComplete= true}}},
  {id= "wolves", isNotice= true, stepList= {
    {},
    {notCheckStep= true, addEventArea= {"wolves_home", isCreateLocation= true, range= {10, 16}, needBiome= {0, 6, 2},
      imageFile= "sanatorium"}},
    {notCheckStep= true, addEventArea= {"wolves_fold", isCreateLocation= true, range= {6, 10}, needBiome= {0, 6, 2}, imageFile= "camp"},
      exp= 600, isComplete= true}}},
}
