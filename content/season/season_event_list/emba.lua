-- The expedition has no dates. Its levels begin anew every week, and its arms grow with the survivor.
return {{id= "emba_event", template= "with_jobs", level= 25,
  uiId= "emba_main", baseId= "bar_emba", expItemId= "exp_emba_event", questCategoryId= "emba_quest",
  setQuestStep= {{"emba_intro", 1}}, runRandomEvent= {id= "emba_intro"}, notRemoveMainQuest= true,
  -- The first tap leaves the screen to the event.
  openUiDataList= {{eventForRun= {needQuestState= {{"emba_intro", 0}}}}},
  uiNeedEventTable= {ui_shop= {}},
  questRefreshTime= 604800, isLevelReset= true, questLimit= 21,

  isDynamicItemLevel= true,
  itemLevelList= {{}, {needLevel= {9}}, {needLevel= {19}}, {needLevel= {29}}, {needLevel= {39}}, {needLevel= {49}},
    {needLevel= {59}}, {needLevel= {69}}, {needLevel= {79}}, {needLevel= {89}}},

  usualGiftList= {{"emba_records"}},
  levelList= {
    {exp= 0}, {exp= 60}, {exp= 120}, {exp= 180}, {exp= 240, giftList= {{"emba_archive"}}},
    {exp= 300}, {exp= 360}, {exp= 420}, {exp= 480}, {exp= 540, giftList= {{"emba_archive"}}},
    {exp= 600}, {exp= 660}, {exp= 720}, {exp= 780}, {exp= 840, giftList= {{"emba_archive"}}}},
  shopList= {"emba_pack1", "emba_pack2", "emba_pack3", "emba_pack4"},
  shopList2= {"p_emba_herbicide", "p_emba_extractor", "p_emba_biomass", "p_emba_suit1", "p_emba_suit3", "p_emba_lootbox1"},
  lootboxList= {"emba_disk_box"},
}}
