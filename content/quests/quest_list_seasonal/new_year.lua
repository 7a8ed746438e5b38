-- The story of the New Year. Its jobs set the steps: the even ones up to 12 when a contract is taken, the odd ones when it is
-- done; from 15 on the helpers do the same.
return {
  {id= "new_year2022", iconFile= "job_star", stepList= {
    {isNotice= true},
    {notCheckStep= true}, {notCheckStep= true},  -- toy_story
    {notCheckStep= true}, {notCheckStep= true},  -- cold_footprints
    {notCheckStep= true}, {notCheckStep= true},  -- snowman_giant
    {notCheckStep= true}, {notCheckStep= true},  -- polar_star
    {notCheckStep= true}, {notCheckStep= true},  -- firebird_feather
    {notCheckStep= true}, {notCheckStep= true},  -- winter_queen
    {notCheckStep= true, isNotice= true, addEventArea= {"celebrate_new_year", isCreateLocation= true, range= {2, 4}, needBiome= {0, 6, 2},
      imageFile= "place_new_year"}},
    {notCheckStep= true}, {notCheckStep= true},  -- the elf
    {notCheckStep= true}, {notCheckStep= true},  -- the bear cub
    {notCheckStep= true}, {notCheckStep= true},  -- the postman
    {notCheckStep= true}, {notCheckStep= true},  -- Yemelya
    {notCheckStep= true}, {notCheckStep= true, isNotice= true, isComplete= true}}},

  -- The tree of an earlier winter, which only old saves hold.
  {id= "new_year2020", source= "migration", stepList= {
    {notCheckStep= true, textId= 1}, {notCheckStep= true, textId= 1}, {notCheckStep= true, textId= 1}, {notCheckStep= true, textId= 1},
    {notCheckStep= true, textId= 1}, {notCheckStep= true, textId= 1}, {notCheckStep= true, textId= 1}, {notCheckStep= true, textId= 1},
    {notCheckStep= true, textId= 1}, {notCheckStep= true, textId= 1}, {notCheckStep= true, textId= 1}, {notCheckStep= true, textId= 1},
    {notCheckStep= true, textId= 1}, {notCheckStep= true, isComplete= true}}},
}
