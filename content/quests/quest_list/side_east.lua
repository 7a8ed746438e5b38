-- The side quests of Siberia and the far east.
return {
  {id= "klops", isNotice= true, stepList= {
    {},
    {notCheckStep= true, addEventArea= {"klops_store", isCreateLocation= true, x= 5.3201, y= 5.696, imageFile= "bunker"}},
    {notCheckStep= true, target= "base_tymen", targetNpcId= "faina", exp= 1320, isComplete= true}}},
  {id= "chickens", isNotice= true, stepList= {
    {},
    {notCheckStep= true, addEventArea= {"chickens_plant", isCreateLocation= true, range= {14, 22}, needBiome= {0, 6, 2},
      imageFile= "garages"}},
    {delayTime= 72000},
    {notCheckStep= true, target= "base_kurgan", targetNpcId= "pasha", exp= 1320, isComplete= true}}},
  {id= "gas_generator", isNotice= true, stepList= {
    {},
    {notCheckStep= true, addEventArea= {"gas_generator_camp", isCreateLocation= true, range= {12, 20}, needBiome= {0, 6, 2},
      imageFile= "army_post"}},
    {notCheckStep= true, target= "base_surgut", targetNpcId= "stepan", exp= 1440, isComplete= true}}},
  {id= "karantin", isNotice= true, stepList= {
    {},
    {notCheckStep= true, addEventArea= {"karantin_bus", isCreateLocation= true, range= {5, 9}, needBiome= {0, 6, 2},
      imageFile= "checkpoint"}},
    {notCheckStep= true, target= "base_omsk", targetNpcId= "inna", exp= 1440, isComplete= true}}},
  {id= "photo_album", isNotice= true, stepList= {
    {},
    {notCheckStep= true, addEventArea= {"photo_album_flat", isCreateLocation= true, x= 7.1958, y= 6.7226, imageFile= "ruins"}},
    {notCheckStep= true, target= "base_novosibirsk", targetNpcId= "semyon", exp= 1500, isComplete= true}}},
  {id= "bear", isNotice= true, stepList= {
    {},
    {notCheckStep= true, addEventArea= {"bear_post", isCreateLocation= true, range= {18, 28}, needBiome= {0, 6, 2}, imageFile= "den"}},
    {notCheckStep= true, target= "base_krasnoyarsk", targetNpcId= "darya", exp= 1800, isComplete= true}}},
  {id= "hes", isNotice= true, stepList= {
    {},
    {notCheckStep= true, addEventArea= {"hes_dam", areaId= "dam_bratsk"}},
    {notCheckStep= true, addEventArea= {"hes_village", isCreateLocation= true, range= {8, 14}, needBiome= {0, 6, 2}, imageFile= "hamlet"}},
    {notCheckStep= true, addEventArea= {"hes_gates", areaId= "dam_bratsk"}, exp= 4800, isComplete= true}}},
  {id= "radio", isNotice= true, stepList= {
    {},
    {notCheckStep= true, addEventArea= {"radio_hut", isCreateLocation= true, range= {10, 16}, needBiome= {0, 6, 2},
      imageFile= "weather_station", isSavePosition= true}},
    {notCheckStep= true, addEventArea= {"radio_beacon", isCreateLocation= true, range= {18, 28}, needBiome= {0, 6, 2},
      imageFile= "airstrip"}},
    {notCheckStep= true, addEventArea= {"radio_midnight", isCreateLocation= true, range= {10, 16}, needBiome= {0, 6, 2},
      imageFile= "weather_station", isLoadPosition= true}, exp= 2600, isComplete= true}}},
}
