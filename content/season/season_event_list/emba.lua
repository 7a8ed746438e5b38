-- The expedition has no dates. Its levels begin anew every week, and its arms grow with the survivor.
return {{id= "emba_event", template= "with_jobs", level= 25,
  uiId= "emba_main", baseId= "bar_emba", expItemId= "exp_emba_event", questCategoryId= "emba_quest",
  setQuestStep= {{"emba_intro", 1}}, runRandomEvent= {id= "emba_intro"}, notRemoveMainQuest= true,
  -- The first tap leaves the screen to the event.
  openUiDataList= {{eventForRun= {needQuestState= {{"emba_intro", 0}}}}},
  uiNeedEventTable= {ui_shop= {}},
  questRefreshTime= 604800, isLevelReset= true, questLimit= 21,

  isDynamicItemLevel= true,
  itemLevelList= {{}, {needLevel= {29}}, {needLevel= {39}}, {needLevel= {49}}, {needLevel= {59}}, {needLevel= {69}},
    {needLevel= {79}}, {needLevel= {89}}, {needLevel= {94}}, {needLevel= {99}}},
}}
