-- The New Year: the Snow Maiden, her six contracts and her five helpers.
return {
  {id= "new_year_prologue", imageId= "winter_hall", isPauseAfterDeath= true,
    episodeTable= {
      [1]= {textId= 1, choiceList= {1}},
      [2]= {textId= 2, choiceList= {2}, npcId= "snowmaiden"},
      [3]= {textId= 3, choiceList= {3}, npcId= "snowmaiden"},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
      [2]= {textId= 2, goToEpisode= 3},
      [3]= {textId= 3, setQuestStep= {{"new_year2022", 1}}, give= {{"frost_armor", 1}}, toDrop= false, addEventCurrency= {{"ny_balls", 10}}},
    }},
  {id= "celebrate_new_year", imageId= "event_new_year", isPauseAfterDeath= true,
    episodeTable= {
      [1]= {textId= 1, choiceList= {1}},
      [2]= {textId= 2, choiceList= {2}},
      [3]= {textId= 3, npcId= "snowmaiden", setQuestStep= {{"new_year2022", 14}}, give= {{"champagne", 1}, {"olivier", 2}, {"fireworks", 3}}},
    },
    choiceTable= {{textId= 1, goToEpisode= 2}, {textId= 2, goToEpisode= 3}}},

  -- The contracts
  {id= "toy_story_talk", template= "winter_talk", nameId= {"barQuest", "toy_story", "name"}},
  {id= "job_toy_story", template= "winter_boss", imageId= "winter_toy_story", choiceTable= {[2]= {enemyId= "nutcracker"}}},
  {id= "cold_footprints_talk", template= "winter_talk", nameId= {"barQuest", "cold_footprints", "name"}},
  {id= "job_cold_footprints", template= "winter_boss", imageId= "winter_cold_footprints", choiceTable= {[2]= {enemyId= "winter_brigands"}}},
  {id= "snowman_giant_talk", template= "winter_talk", nameId= {"barQuest", "snowman_giant", "name"}},
  {id= "job_snowman_giant", template= "winter_boss", imageId= "winter_snowman_giant", choiceTable= {
    [2]= {enemyId= "winter_giant", needLevel= {1, 49}},
    [5]= {textId= 2, enemyId= "snowman_giant1", needLevel= {50, 56}, onAfterWin= {goToEpisode= 3}},
    [6]= {textId= 2, enemyId= "snowman_giant2", needLevel= {57, 68}, onAfterWin= {goToEpisode= 3}},
    [7]= {textId= 2, enemyId= "snowman_giant3", needLevel= {69}, onAfterWin= {goToEpisode= 3}}},
    episodeTable= {[2]= {choiceList= {2, 5, 6, 7, 9}}}},
  {id= "polar_star_talk", template= "winter_talk", nameId= {"barQuest", "polar_star", "name"}},
  {id= "job_polar_star", template= "winter_boss", imageId= "winter_polar_star", choiceTable= {[2]= {enemyId= "polar_star"}}},
  {id= "firebird_feather_talk", template= "winter_talk", nameId= {"barQuest", "firebird_feather", "name"}},
  {id= "job_firebird_feather", template= "winter_boss", imageId= "winter_firebird_feather", choiceTable= {[2]= {enemyId= "firebird"}}},
  {id= "winter_queen_talk", template= "winter_talk", nameId= {"barQuest", "winter_queen", "name"}},
  {id= "job_winter_queen", template= "winter_boss", imageId= "winter_queen", choiceTable= {[2]= {enemyId= "winter_queen"}},
    episodeTable= {[2]= {npcId= "winter_queen"}, [3]= {npcId= "winter_queen"}}},

  -- The helpers
  {id= "new_year_helper_1_talk", template= "winter_helper_talk", nameId= {"barQuest", "new_year_helper_1", "name"},
    episodeStart= {1, {episodeId= 2, needQuestState= {{"new_year2022", 16, ">="}}}}},
  {id= "job_new_year_helper_1", template= "job_fight", imageId= "winter_road", choiceTable= {
    {enemyEventGroup= {id= "gen_new_year_standart"}}, {skipTime= 10800, isShowTime= true, character= {energy= -15}}}},
  {id= "new_year_helper_2_talk", template= "winter_helper_talk", nameId= {"barQuest", "new_year_helper_2", "name"},
    episodeStart= {1, {episodeId= 2, needQuestState= {{"new_year2022", 18, ">="}}}}},
  {id= "job_new_year_helper_2", template= "job_fight", imageId= "ny_bear_cub", choiceTable= {
    {enemyEventGroup= {id= "ice_brigand"}}, {skipTime= 14400, isShowTime= true, character= {energy= -25}}}},
  {id= "new_year_helper_3_talk", template= "winter_helper_talk", nameId= {"barQuest", "new_year_helper_3", "name"},
    episodeStart= {1, {episodeId= 2, needQuestState= {{"new_year2022", 20, ">="}}}}},
  {id= "job_new_year_helper_3", template= "job_fight", imageId= "winter_road", choiceTable= {
    {enemyEventGroup= {id= "gen_new_year_standart"}}, {skipTime= 10800, isShowTime= true, character= {energy= -15}}}},
  {id= "new_year_helper_4_talk", template= "winter_helper_talk", nameId= {"barQuest", "new_year_helper_4", "name"},
    episodeStart= {1, {episodeId= 2, needQuestState= {{"new_year2022", 22, ">="}}}}},
  {id= "job_new_year_helper_4", template= "job_fight", imageId= "ny_stove", choiceTable= {
    {enemyEventGroup= {id= "gen_new_year_standart"}}, {skipTime= 18000, isShowTime= true, character= {energy= -25}, need= {{"tools_tag", 1}}}}},
  {id= "new_year_helper_5_talk", template= "winter_helper_talk", nameId= {"barQuest", "new_year_helper_5", "name"},
    episodeStart= {1, {episodeId= 2, needQuestState= {{"new_year2022", 24, ">="}}}}},
  {id= "job_new_year_helper_5", template= "job_fight", imageId= "winter_hall",
    episodeTable= {{npcId= "father_frost"}, {npcId= "father_frost"}, {npcId= "father_frost"}}, choiceTable= {
    {enemyEventGroup= {id= "gen_new_year_standart"}}, {skipTime= 3600, isShowTime= true, character= {energy= -10}}}},
  {id= "new_year_helper_2023_3_3", npcId= "barman", questId= "new_year_helper_3", isQuestIcon= true, notOpenEnterLocation= true,
    eventForRun= {needSeasonDate= {"new_year"}, needQuestState= {{"new_year2022", 19}}, needState= {{{"memory", "ny_letter"}, 1}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1}},
      [2]= {textId= 2, choiceList= {2}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
      [2]= {textId= {"baseTalk", "leave"}, setBarQuestStep= {{"new_year_helper_3", 3}}, setState= {{{"memory", "ny_letter"}, 0}}},
    }},

  -- The errands of every day
  {id= "job_ny_snowmen", template= "job_fight", imageId= "winter_road", choiceTable= {
    {enemyEventGroup= {id= "gen_new_year_standart"}}, {skipTime= 10800, isShowTime= true, character= {energy= -10},
      need= {{"wood", 8, true}, {"fire_source", 1}}}}},
  {id= "job_ny_brigands", template= "job_fight", imageId= "ny_brigands", choiceTable= {
    {enemyEventGroup= {id= "ice_brigand"}}, {skipTime= 18000, isShowTime= true, character= {energy= -30}}}},
  {id= "job_ny_attic", template= "job_work", imageId= "ny_attic", choiceTable= {
    {skipTime= 14400, isShowTime= true, character= {energy= -25}}, {skipTime= 7200, isShowTime= true, character= {energy= -15}, need= {{"axe_tag", 1}}}}},
  {id= "job_ny_hut", template= "job_work", imageId= "ny_hut", choiceTable= {
    {skipTime= 7200, isShowTime= true, character= {energy= -20}, need= {{"axe_tag", 1}}}, {skipTime= 21600, isShowTime= true, character= {energy= -10}}}},

  {id= "job_ny_machine", template= "job_fight", imageId= "ny_machine", choiceTable= {
    {enemyId= "ny_machine", need= {{"copper_coin", 15, true}}},
    {need= {{"tools_tag", 1}}, skipTime= 3600, isShowTime= true}}},
  {id= "job_ny_hunter", template= "job_fight", imageId= "ny_hunter", choiceTable= {
    {enemyId= "lost_soul_bear"}, {skipTime= 10800, isShowTime= true, character= {energy= -25}}}},

  {id= "ny_rift", template= "rift", imageId= "winter_road", episodeTable= {[2]= {give= {{"joy", 30}}}},
    choiceTable= {[1]= {enemyEventGroup= {id= "gen_new_year_standart"}}}},

  -- The chieftain of the ice brigands takes a toll on the roads. Beaten, he comes back bigger
  {id= "ice_toll_1", template= "ice_toll", eventForRun= {needLevel= {13, 21}, needState= {{{"memory", "ice_toll"}, 1, isInvert= true}}},
    episodeTable= {[2]= {setState= {{{"memory", "ice_toll"}, 1}}}}, choiceTable= {{enemyId= "ice_brigand_boss1"}}},
  {id= "ice_toll_2", template= "ice_toll", eventForRun= {needLevel= {23, 36}, needState= {{{"memory", "ice_toll"}, 2, isInvert= true}}},
    episodeTable= {[2]= {setState= {{{"memory", "ice_toll"}, 2}}}}, choiceTable= {{enemyId= "ice_brigand_boss2"}}},
  {id= "ice_toll_3", template= "ice_toll", eventForRun= {needLevel= {39, 56}, needState= {{{"memory", "ice_toll"}, 3, isInvert= true}}},
    episodeTable= {[2]= {setState= {{{"memory", "ice_toll"}, 3}}}}, choiceTable= {{enemyId= "ice_brigand_boss3"}}},
  {id= "ice_toll_4", template= "ice_toll", eventForRun= {needLevel= {64, 74}, needState= {{{"memory", "ice_toll"}, 4, isInvert= true}}},
    episodeTable= {[2]= {setState= {{{"memory", "ice_toll"}, 4}}}}, choiceTable= {{enemyId= "ice_brigand_boss4"}}},
  {id= "ice_toll_5", template= "ice_toll", eventForRun= {needLevel= {77, 95}, needState= {{{"memory", "ice_toll"}, 5, isInvert= true}}},
    episodeTable= {[2]= {setState= {{{"memory", "ice_toll"}, 5}}}}, choiceTable= {{enemyId= "ice_brigand_boss5"}}},
  {id= "ice_toll_6", template= "ice_toll", eventForRun= {needLevel= {97}, needState= {{{"memory", "ice_toll"}, 6, isInvert= true}}},
    episodeTable= {[2]= {setState= {{{"memory", "ice_toll"}, 6}}}}, choiceTable= {{enemyId= "ice_brigand_boss6"}}},

  -- Fortresses of snowmen. The shop and the Winter Queen have keys to the treasuries
  {id= "ice_fortress_0", template= "ice_fortress", tagList= {"newyearEvent_fight_easy"}, eventForRun= {needLevel= {1, 29}},
    episodeTable= {[3]= {give= {{"ny_chest_1", 2}, {"ball_summon1", 1}}}}},
  {id= "ice_fortress_1", template= "ice_fortress", tagList= {"newyearEvent_fight_medium"}, eventForRun= {needLevel= {30, 59}},
    episodeTable= {[3]= {give= {{"ny_chest_2", 1}, {"ball_summon1", 1}}}}},
  {id= "ice_fortress_2", template= "ice_fortress", tagList= {"newyearEvent_fight_hard"}, eventForRun= {needLevel= {60}},
    episodeTable= {[3]= {give= {{"ny_chest_3", 1}, {"ball_summon1", 1}}}}},

  -- Presents for the children of the settlements, during the holiday and after it
  {id= "ny_gifting", npcId= "barman", tagList= {"ny_gifting"}, notOpenEnterLocation= true,
    eventForRun= {needSeasonDate= {"new_year"}, needQuestState= {{"new_year2022", 0, ">"}}},
    episodeTable= {[1]= {textId= 1, choiceList= {1, 2, 9}}, [2]= {textId= 2, choiceList= {1, 2, 9}}},
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, isAlwaysVisible= true, need= {{"ny_gift_tag", 1, true}}, give= {{"joy", 10}}, toDrop= false,
        addEventCurrency= {{"ny_balls", 2}, {"ny_cookie", 8}}},
      [2]= {textId= 2, goToEpisode= 2, need= {{"ny_gift_tag", 5, true}}, give= {{"joy", 50}}, toDrop= false,
        addEventCurrency= {{"ny_balls", 10}, {"ny_cookie", 40}}},
      [9]= {textId= {"baseTalk", "leave"}},
    }},
  {id= "post_ny_gifting", npcId= "barman", notOpenEnterLocation= true,
    eventForRun= {needSeasonDate= {{"new_year", isInvert= true}}, needAnywhere= {{"ny_gift_tag", 1}}},
    episodeTable= {[1]= {textId= 1, choiceList= {1, 9}}, [2]= {textId= 2, choiceList= {1, 9}}},
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, isAlwaysVisible= true, need= {{"ny_gift_tag", 1, true}}, give= {{"condensed_milk", 1}}, toDrop= false},
      [9]= {textId= {"baseTalk", "leave"}},
    }},
}
