-- Halloween: the Reaper, his debtors and his staff, and two of the dead who have work to finish.
return {
  {id= "halloween_reaper", npcId= "reaper", notOpenEnterLocation= true, notOpenBaseNpc= true,
    episodeTable= {
      [1]= {textId= 1, npcId= "shadow_barman", choiceList= {1}},
      [2]= {textId= 2, choiceList= {2, 3}},
      [3]= {textId= 3, choiceList= {3}},
      [4]= {textId= 4, choiceList= {4, 5}},
      [5]= {textId= 5, choiceList= {5}},
      [6]= {textId= 6, setQuestStep= {{"halloween2022", 1}}, addEventCurrency= {{"halloween_coin", 10}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
      [2]= {textId= 2, goToEpisode= 3},
      [3]= {textId= 3, goToEpisode= 4},
      [4]= {textId= 4, goToEpisode= 5, needState= {{{"memory", "ending"}, 1, ">=", isInvert= true}}},
      [5]= {textId= 5, goToEpisode= 6},
    }},

  -- The debtors
  {id= "hw_mower", template= "reaper_debtor", imageId= "hw_mower", episodeTable= {[2]= {imageId= "event_halloween_boss1"}},
    choiceTable= {[2]= {enemyId= "hw_mower"}}},
  {id= "hw_scarecrow", template= "reaper_debtor", imageId= "hw_scarecrow", episodeTable= {[2]= {imageId= "event_halloween_boss2"}},
    choiceTable= {[2]= {enemyId= "hw_scarecrow"}}},
  {id= "hw_witch", template= "reaper_debtor", imageId= "hw_witch", episodeTable= {[2]= {imageId= "event_halloween_boss3"}},
    choiceTable= {[2]= {enemyId= "hw_witch"}}},
  {id= "hw_count", template= "reaper_debtor", imageId= "hw_count", episodeTable= {[2]= {imageId= "event_halloween_boss4"}},
    choiceTable= {[2]= {enemyId= "hw_count"}}},
  {id= "hw_gamekeeper", template= "reaper_debtor", imageId= "hw_gamekeeper", episodeTable= {[2]= {imageId= "event_halloween_boss5"}},
    choiceTable= {[2]= {enemyId= "hw_gamekeeper"}}},
  {id= "hw_warlord", template= "reaper_debtor", imageId= "hw_warlord", episodeTable= {[2]= {imageId= "event_halloween_boss6"}},
    choiceTable= {[2]= {enemyId= "hw_warlord"}}},

  -- The minions
  {id= "halloween_minion_2023_1", template= "job_base_work", questId= "halloween_minion_2023_1", isQuestIcon= true, imageId= "hw_bogey",
    eventForRun= {needQuestState= {{"halloween2022", 14}}, needSeasonDate= {{"halloween"}}}, choiceTable= {
      {skipTime= 10800, isShowTime= true, character= {energy= -10}},
      {need= {{"hw_mask_werewolf", 1, true}}}}},
  {id= "hw_kikimora", template= "reaper_restless", imageId= "hw_kikimora", choiceTable= {
    [2]= {need= {{"shovel_tag", 1}}, skipTime= 18000, isShowTime= true, character= {energy= -30}}}},
  {id= "hw_clown", template= "reaper_restless", imageId= "hw_clown", choiceTable= {
    {enemyEventGroup= {id= "hw23_masquerade"}},
    {skipTime= 21600, isShowTime= true, character= {energy= -35}}}},
  {id= "hw_mummy", template= "reaper_restless", imageId= "hw_mummy", choiceTable= {[2]= {need= {{"bint", 6, true}}, skipTime= 3600}}},
  {id= "hw_ghost", template= "job_fight_turn", imageId= "hw_ghost", choiceTable= {{enemyEventGroup= {id= "halloween_gang"}}}},

  -- Small change
  {id= "job_undertaker", template= "reaper_restless", imageId= "hw_graves", choiceTable= {
    [2]= {need= {{"wood", 10, true}, {"nail", 10, true}}, skipTime= 10800, isShowTime= true}}},
  {id= "job_hw_night_shift", template= "reaper_restless", imageId= "hw_works", choiceTable= {
    [2]= {skipTime= 28800, isShowTime= true, character= {energy= -40}}}},
  {id= "job_hw_last_bus", template= "reaper_restless", imageId= "hw_bus", choiceTable= {
    [2]= {need= {{"tools_tag", 1}}, skipTime= 14400, isShowTime= true, character= {energy= -20}}}},
  {id= "job_hw_queue", template= "reaper_restless", imageId= "hw_queue", choiceTable= {[2]= {need= {{"salt", 15, true}}, skipTime= 3600}}},
  {id= "job_hw_masquerade", template= "reaper_restless", imageId= "hw_ball", choiceTable= {
    {enemyEventGroup= {id= "hw23_masquerade"}},
    {need= {{"hw_mask_tag", 1}}, skipTime= 18000, isShowTime= true, character= {energy= -30}}}},
  {id= "job_hw_lights", template= "reaper_restless", imageId= "hw_lights", choiceTable= {
    {enemyEventGroup= {id= "halloween_gang"}},
    {need= {{"wood", 12, true}, {"fire_source", 1}}, skipTime= 14400, isShowTime= true}}},

  {id= "job_hw_sleeper", template= "job_fight", imageId= "hw_sleeper", choiceTable= {
    {enemyList= {{"hw_sleeper", 1}, {"hw_sleeper_light", 50}}},
    {need= {{"tools_tag", 1}}, skipTime= 7200, isShowTime= true, character= {energy= -15}}}},
  -- The only battle to which the survivor just listens
  {id= "job_hw_battery", template= "job_fight", imageId= "hw_battery", choiceTable= {
    {enemyEventGroup= {id= "hw23_cmd_hard_p", mapId= "hw_battery"}},
    {enemyEventGroup= {id= "halloween_gang"}, onAfterLose= {goToEpisode= 1}}}},

  {id= "hw_rift", template= "rift", imageId= "event_portal", episodeTable= {[2]= {give= {{"fear", 30}}}},
    choiceTable= {[1]= {enemyEventGroup= {id= "halloween_standart"}}}},

  -- Masks at the bases, during the holiday and after it
  {id= "halloween_frightening", npcId= "barman", notOpenEnterLocation= true,
    eventForRun= {needSeasonDate= {{"halloween"}}, needQuestState= {{"halloween2022", 1, ">="}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 9}},
      [2]= {textId= 2, give= {{"fear", 20}}},
      [3]= {textId= 3, give= {{"fear", 30}}},
      [4]= {textId= 4, give= {{"fear", 10}, {"sweets", 1}}},
    },
    choiceTable= {
      [1]= {textId= 1, need= {{"hw_mask_werewolf", 1, true}}, isAlwaysVisible= true, skipTime= 1800, goToEpisode= {2, 3, 4}},
      [9]= {textId= {"baseTalk", "leave"}},
    }},
  {id= "post_halloween_frightening", npcId= "barman", notOpenEnterLocation= true,
    eventForRun= {needSeasonDate= {{"halloween", isInvert= true}}, need= {{"hw_mask_werewolf", 1}}},
    episodeTable= {[1]= {textId= 1, choiceList= {1, 9}}, [2]= {textId= 2, give= {{"sweets", 1}}}},
    choiceTable= {
      [1]= {textId= 1, need= {{"hw_mask_werewolf", 1, true}}, goToEpisode= 2},
      [9]= {textId= {"baseTalk", "leave"}},
    }},

  -- The speaking clock
  {id= "hw_clock_start", template= "side_road", nameId= {"quests", "halloween_hunt", "name"}, npcId= "speaking_clock", chance= 0.04,
    eventForRun= {needLevel= {25}, notBiome= {10}, needSeasonDate= {{"halloween"}}, needQuestState= {{"halloween_hunt", 0}}},
    episodeTable= {[1]= {textId= 1, choiceList= {1, 20}}, [2]= {textId= 2, setQuestStep= {{"halloween_hunt", 1}}}},
    choiceTable= {[1]= {textId= 1, goToEpisode= 2}}},
  {id= "hw_clock_booth", template= "feast_stop", npcId= "speaking_clock", episodeTable= {[2]= {setQuestStep= {{"halloween_hunt", 3}}}}},
  {id= "hw_clock_yard", template= "feast_fight", imageId= "hw_graves", episodeTable= {[2]= {setQuestStep= {{"halloween_hunt", 4}}}},
    choiceTable= {{enemyId= "zombie_pack1"}}},
  {id= "hw_clock_minute", template= "feast_fight", imageId= "hw_golem", episodeTable= {[2]= {setQuestStep= {{"halloween_hunt", 5}}}},
    choiceTable= {{enemyId= "golem_time_medium_2"}}},
  {id= "hw_clock_hour", template= "feast_fight", imageId= "hw_golem", episodeTable= {[2]= {setQuestStep= {{"halloween_hunt", 6}}}},
    choiceTable= {{enemyId= "golem_time_medium_3"}}},
  {id= "hw_clock_day", template= "feast_fight", imageId= "hw_works", episodeTable= {[2]= {setQuestStep= {{"halloween_hunt", 8}}}},
    choiceTable= {{enemyId= "golem_time_medium_4", recommendLevel= 31}}},
  {id= "hw_clock_year", template= "feast_fight", imageId= "hw_golem", episodeTable= {[2]= {setQuestStep= {{"halloween_hunt", 10}}}},
    choiceTable= {{enemyId= "golem_time_medium_5", recommendLevel= 51}}},
  {id= "hw_clock_rest", template= "feast_fight", imageId= "hw_golem", episodeTable= {[2]= {setQuestStep= {{"halloween_hunt", 12}}}},
    choiceTable= {{enemyId= "golem_time_medium_6", recommendLevel= 62}}},

  -- The last round
  {id= "hw_post_start", template= "side_road", nameId= {"quests", "halloween2020", "name"}, npcId= "dead_postman", chance= 0.04,
    eventForRun= {needLevel= {10}, needSeasonDate= {{"halloween"}}, needQuestState= {{"halloween2020", 0}}},
    episodeTable= {[1]= {textId= 1, choiceList= {1, 20}}, [2]= {textId= 2, setQuestStep= {{"halloween2020", 1}}}},
    choiceTable= {[1]= {textId= 1, goToEpisode= 2}}},
  {id= "hw_post_pension", template= "feast_fork", imageId= "hw_window",
    episodeTable= {[2]= {setQuestStep= {{"halloween2020", 3}}}, [3]= {setQuestStep= {{"halloween2020", 3}}}},
    choiceTable= {[2]= {skipTime= 7200, isShowTime= true}}},
  {id= "hw_post_library", template= "feast_fork", imageId= "hw_window",
    episodeTable= {[2]= {setQuestStep= {{"halloween2020", 5}}}, [3]= {setQuestStep= {{"halloween2020", 5}}}},
    choiceTable= {[2]= {skipTime= 3600, isShowTime= true}}},
  {id= "hw_post_soldier", template= "feast_fork", imageId= "hw_sentry",
    episodeTable= {[2]= {setQuestStep= {{"halloween2020", 7}}}, [3]= {setQuestStep= {{"halloween2020", 7}}}}},
  {id= "hw_post_frost", template= "feast_fork", imageId= "hw_lights",
    episodeTable= {[2]= {setQuestStep= {{"halloween2020", 9}}}, [3]= {setQuestStep= {{"halloween2020", 9}}}},
    choiceTable= {[2]= {need= {{"wood", 2, true}, {"knife_tag", 1}}, skipTime= 7200, isShowTime= true}}},
  {id= "hw_post_own", template= "feast_stop", npcId= "dead_postman", episodeTable= {[2]= {setQuestStep= {{"halloween2020", 11}}}}},
}
