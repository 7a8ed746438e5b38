-- The side quests of the south-west, the Volga and the Urals.
return {
  {id= "german", isNotice= true, stepList= {
    {},
    {notCheckStep= true, addEventArea= {"german_dugout", isCreateLocation= true, range= {12, 20}, needBiome= {0, 6, 2}, imageFile= "hut"}},
    {notCheckStep= true, target= "base_briansk", targetNpcId= "kuzmich", exp= 480, isComplete= true}}},
  {id= "red_mushrooms", isNotice= true, stepList= {
    {},
    {notCheckStep= true, addEventArea= {"red_mushrooms_wood", isCreateLocation= true, range= {12, 20}, needBiome= {0, 6, 2},
      imageFile= "crater"}},
    {notCheckStep= true, target= "base_kiev", targetNpcId= "taras", exp= 540, isComplete= true}}},
  {id= "soil", isNotice= true, stepList= {
    {},
    {notCheckStep= true, addEventArea= {"soil_museum", isCreateLocation= true, x= 2.0027, y= 4.7076, imageFile= "sanatorium"}},
    {notCheckStep= true, target= "base_voronej", targetNpcId= "lidia"},
    {delayTime= 259200},
    {notCheckStep= true, target= "base_voronej", targetNpcId= "lidia", exp= 700, isComplete= true}}},
  {id= "vodka", isNotice= true, stepList= {
    {},
    {need= {{"vodka", 1}}},
    {notCheckStep= true, target= "base_rostov", targetNpcId= "grisha", exp= 700, isComplete= true}}},
  {id= "science", isNotice= true, stepList= {
    {},
    {notCheckStep= true, addEventArea= {"science_safe", isCreateLocation= true, x= 2.8758, y= 4.5856, imageFile= "institute"}},
    {notCheckStep= true, target= "base_arzamas", targetNpcId= "lev", exp= 700, isComplete= true}}},
  {id= "defence", isNotice= true, stepList= {
    {},
    {notCheckStep= true, addEventArea= {"defence_bridge", isCreateLocation= true, range= {10, 16}, needBiome= {0, 6, 2},
      imageFile= "checkpoint"}},
    {notCheckStep= true, target= "base_izhevsk", targetNpcId= "rustam", exp= 860, isComplete= true}}},
  {id= "transport", isNotice= true, stepList= {
    {},
    {notCheckStep= true, addEventArea= {"transport_tram", isCreateLocation= true, x= 4.7757, y= 5.5008, imageFile= "train"}},
    {notCheckStep= true, target= "base_sverdlovsk", targetNpcId= "raisa", exp= 960, isComplete= true}}},
  {id= "romantic", isNotice= true, stepList= {
    {},
    {notCheckStep= true, addEventArea= {"romantic_halt", isCreateLocation= true, range= {15, 25}, needBiome= {0, 6, 2}, imageFile= "station"}},
    {notCheckStep= true, target= "base_chelyabinsk", targetNpcId= "ada", exp= 960, isComplete= true}}},
  {id= "pump", isNotice= true, stepList= {
    {},
    {notCheckStep= true, addEventArea= {"pump_main", isCreateLocation= true, range= {12, 20}, needBiome= {0, 6, 2}, imageFile= "hamlet"}},
    {notCheckStep= true, target= "base_magnitogorsk", targetNpcId= "galiya", exp= 1000, isComplete= true}}},
  {id= "veterinar", isNotice= true, stepList= {
    {},
    {notCheckStep= true, addEventArea= {"veterinar_station", isCreateLocation= true, range= {8, 14}, needBiome= {0, 6, 2},
      imageFile= "hamlet"}},
    {notCheckStep= true, addEventArea= {"veterinar_camp", isCreateLocation= true, range= {6, 10}, needBiome= {0, 6, 2}, imageFile= "camp",
      isSavePosition= true}},
    {delayTime= 86400},
    {notCheckStep= true, addEventArea= {"veterinar_morning", isCreateLocation= true, range= {2, 6}, needBiome= {0, 6, 2}, imageFile= "camp",
      isLoadPosition= true}, exp= 960, isComplete= true}}},
}
