-- Jobs that stand on no board.
return {
  -- After a death
  {id= "exp_recovery", isNotice= true, notCancelQuest= true, difficulty= 1, iconFile= "job_recovery", rewardList= {{isAddExpRecovery= true}},
    stepList= {{beforeTextId= "text"}, {needQuestDay= 2, needState= {{"hp", 50, ">="}}, isComplete= true}}},

  -- Met on the road
  {id= "find_dog", template= "lead", stepList= {[2]= {addEventArea= {imageFile= "den"}}}},
  {id= "found_map", template= "lead"},
  {id= "repair_car", template= "lead", stepList= {[2]= {addEventArea= {imageFile= "garages"}}}},
  {id= "sold_stash", template= "lead"},

  -- Found by companions
  {id= "stash_polar_fox", template= "lead"},
  {id= "polar_bear_fortress", template= "lead", difficulty= 3, iconFile= "job_fight", minuteGen= 4,
    stepList= {[2]= {addEventArea= {imageFile= "bandits"}}}},

  -- Given with a level
  {id= "base_invitation", isNotice= true, difficulty= 1, iconFile= "job_carriage", minuteGen= 2,
    rewardList= {{expGen= 0.5, reputationGen= 2, currencyWorthGen= 2}}, stepList= {{textId= "text"}, {isNeedParentBase= true, isComplete= true}}},
  {id= "stash_handcar", template= "lead", isDisposable= true, difficulty= 2, minuteGen= 4, stepList= {
    [2]= {addEventArea= {imageFile= "train"}, isComplete= false, setQuestKey= {{"way", 0}}},
    [3]= {addEventArea= {"job_handcar_siding", isCreateLocation= true, range= {20, 40}, needBiome= {0, 6, 2}, imageFile= "station"},
      needQuestKey= {{"way", 0, ">"}}, isComplete= true}}},
  {id= "gigahive_ufa", isNotice= true, isDisposable= true, iconFile= "job_fight", minuteGen= 8,
    rewardList= {{expGen= 0.5, reputationGen= 2, currencyWorthGen= 3}}, stepList= {
      {beforeTextId= "text", setState= {{{"npcKeyTable", "gigahive"}, 1}}},
      {addEventArea= {isCreateLocation= true, x= 4.0859, y= 5.6098, imageFile= "beehive"}, needQuestKey= {{"way", 0, ">"}},
        setQuestKey= {{"way", 0}}, setState= {{{"npcKeyTable", "gigahive"}, 2}}},
      {addEventArea= {"job_gigahive_mother", isCreateLocation= true, x= 4.0692, y= 5.6127, imageFile= "beehive"},
        needQuestKey= {{"way", 0, ">"}}, setState= {{{"npcKeyTable", "gigahive"}, 3}}},
      {isNeedParentBase= true, isComplete= true, setState= {{{"npcKeyTable", "gigahive"}, 4}}}}},
}
