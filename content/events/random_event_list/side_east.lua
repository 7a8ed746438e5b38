-- The side quests of Siberia and the far east.
return {
  {id= "klops_start", template= "side_request", nameId= {"quests", "klops", "name"}, questId= "klops", npcId= "faina",
    eventForRun= {needQuestState= {{"klops", 0}}, needState= {{{"memory", "ending"}, 1, ">=", isInvert= true}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
    },
    choiceTable= {
      [1]= {textId= 1, setQuestStep= {{"klops", 1}}},
    }},
  {id= "klops_store", template= "side_place", imageId= "side_klops",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 20}},
      [2]= {textId= 2, setQuestStep= {{"klops", 2}}, give= {{"smoke_grenade", 1}, {"gasmask_filter", 4}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, need= {{"crowbar_tag", 1}}, isAlwaysVisible= true},
      [2]= {textId= 2, goToEpisode= 2, skipTime= 10800, isShowTime= true, character= {energy= -25}},
    }},
  {id= "faina", template= "side_talk", nameId= {"quests", "klops", "name"}, questId= "klops", npcId= "faina",
    eventForRun= {needQuestState= {{"klops", 0, ">"}}}, episodeStart= {1, {episodeId= 2, needQuestState= {{"klops", 2}}},
    {episodeId= 5, needQuestState= {{"klops", 3}}, needState= {{{"memory", "side_klops"}, 1}}},
    {episodeId= 6, needQuestState= {{"klops", 3}}, needState= {{{"memory", "side_klops"}, 2}}}},
    episodeTable= {
      [1]= {textId= 1},
      [2]= {textId= 2, choiceList= {1, 2, 20}},
      [3]= {textId= 3, setQuestStep= {{"klops", 3}}, setState= {{{"memory", "side_klops"}, 1}}, addCurrency= {{"ration_card", 3200}},
        reputation= 60},
      [4]= {textId= 4, setQuestStep= {{"klops", 3}}, setState= {{{"memory", "side_klops"}, 2}}, addCurrency= {{"ration_card", 3200}},
        reputation= 60},
      [5]= {textId= 5},
      [6]= {textId= 6},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 3, need= {{"smoke_grenade", 1, true}}, skipTime= 14400, isShowTime= true, isAlwaysVisible= true},
      [2]= {textId= 2, goToEpisode= 4, skipTime= 36000, isShowTime= true, character= {energy= -30}},
      [20]= {textId= {"job", "later"}},
    }},

  {id= "chickens_start", template= "side_request", nameId= {"quests", "chickens", "name"}, questId= "chickens", npcId= "pasha",
    eventForRun= {needQuestState= {{"chickens", 0}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
    },
    choiceTable= {
      [1]= {textId= 1, setQuestStep= {{"chickens", 1}}},
    }},
  {id= "chickens_plant", template= "side_place", imageId= "event_chiken_farm",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 3, 20}},
      [2]= {textId= 2, setQuestStep= {{"chickens", 2}}},
    },
    choiceTable= {
      [1]= {textId= 1, enemyGroup= {id= "rooster"}, onAfterWin= {goToEpisode= 2}, onAfterLose= {isEventPause= true}},
      [2]= {textId= 2, goToEpisode= 2, need= {{"grain_tag", 3, true}}, isAlwaysVisible= true},
      [3]= {textId= 3, goToEpisode= 2, skipTime= 28800, isShowTime= true, character= {energy= -20}},
    }},
  {id= "pasha", template= "side_talk", nameId= {"quests", "chickens", "name"}, questId= "chickens", npcId= "pasha",
    eventForRun= {needQuestState= {{"chickens", 0, ">"}}}, episodeStart= {1, {episodeId= 2, needQuestState= {{"chickens", 2}}},
    {episodeId= 3, needQuestState= {{"chickens", 3}}}, {episodeId= 6, needQuestState= {{"chickens", 4}}}},
    episodeTable= {
      [1]= {textId= 1},
      [2]= {textId= 2},
      [3]= {textId= 3, choiceList= {1, 2}},
      [4]= {textId= 4, setQuestStep= {{"chickens", 4}}, addCurrency= {{"ration_card", 3050}}, reputation= 60, give= {{"egg", 10}}},
      [5]= {textId= 5, setQuestStep= {{"chickens", 4}}, addCurrency= {{"ration_card", 3050}}, reputation= 60, give= {{"egg", 10}}},
      [6]= {textId= 6},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 4, skipTime= 43200, isShowTime= true},
      [2]= {textId= 2, goToEpisode= 5},
    }},

  {id= "gas_generator_start", template= "side_request", nameId= {"quests", "gas_generator", "name"}, questId= "gas_generator",
    npcId= "stepan", eventForRun= {needQuestState= {{"gas_generator", 0}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
    },
    choiceTable= {
      [1]= {textId= 1, setQuestStep= {{"gas_generator", 1}}},
    }},
  {id= "gas_generator_camp", template= "side_place", imageId= "side_gas_generator",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 20}},
      [2]= {textId= 2, setQuestStep= {{"gas_generator", 2}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, need= {{"tools_tag", 1}}, skipTime= 7200, isShowTime= true, isAlwaysVisible= true},
      [2]= {textId= 2, goToEpisode= 2, skipTime= 21600, isShowTime= true, character= {energy= -30}},
    }},
  {id= "stepan", template= "side_talk", nameId= {"quests", "gas_generator", "name"}, questId= "gas_generator", npcId= "stepan",
    eventForRun= {needQuestState= {{"gas_generator", 0, ">"}}}, episodeStart= {1, {episodeId= 2, needQuestState= {{"gas_generator", 2}}},
    {episodeId= 6, needQuestState= {{"gas_generator", 3}}, needState= {{{"memory", "side_gas_generator"}, 1}}},
    {episodeId= 7, needQuestState= {{"gas_generator", 3}}, needState= {{{"memory", "side_gas_generator"}, 2}}}},
    episodeTable= {
      [1]= {textId= 1},
      [2]= {textId= 2, choiceList= {1}},
      [3]= {textId= 3, choiceList= {2, 3}},
      [4]= {textId= 4, setQuestStep= {{"gas_generator", 3}}, setState= {{{"memory", "side_gas_generator"}, 1}},
        addCurrency= {{"ration_card", 2850}}, reputation= 60, give= {{"diesel", 30000}}},
      [5]= {textId= 5, setQuestStep= {{"gas_generator", 3}}, setState= {{{"memory", "side_gas_generator"}, 2}},
        addCurrency= {{"ration_card", 2850}}, reputation= 60, give= {{"diesel", 30000}}},
      [6]= {textId= 6},
      [7]= {textId= 7},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 3},
      [2]= {textId= 2, goToEpisode= 4, skipTime= 7200, isShowTime= true},
      [3]= {textId= 3, goToEpisode= 5},
    }},

  {id= "karantin_start", template= "side_request", nameId= {"quests", "karantin", "name"}, questId= "karantin", npcId= "inna",
    eventForRun= {needQuestState= {{"karantin", 0}}, needState= {{{"memory", "ending"}, 1, ">=", isInvert= true}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
      [2]= {textId= 2, setQuestStep= {{"karantin", 1}}, give= {{"ozk", 1}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
    }},
  {id= "karantin_bus", template= "side_place", imageId= "side_karantin",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
      [2]= {textId= 2, choiceList= {2}},
      [3]= {textId= 3, setQuestStep= {{"karantin", 2}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
      [2]= {textId= 2, goToEpisode= 3},
    }},
  {id= "inna", template= "side_talk", nameId= {"quests", "karantin", "name"}, questId= "karantin", npcId= "inna",
    eventForRun= {needQuestState= {{"karantin", 0, ">"}}}, episodeStart= {1, {episodeId= 2, needQuestState= {{"karantin", 2}}},
    {episodeId= 6, needQuestState= {{"karantin", 2}}, needState= {{{"memory", "ending"}, 1, ">="}}},
    {episodeId= 5, needQuestState= {{"karantin", 3}}}},
    episodeTable= {
      [1]= {textId= 1},
      [2]= {textId= 2, choiceList= {1, 2, 20}},
      [3]= {textId= 3, setQuestStep= {{"karantin", 3}}, addCurrency= {{"ration_card", 3500}}, reputation= 60, give= {{"medicine_kit", 3}}},
      [4]= {textId= 4, setQuestStep= {{"karantin", 3}}, addCurrency= {{"ration_card", 3500}}, reputation= 60, give= {{"medicine_kit", 3}}},
      [5]= {textId= 5},
      [6]= {textId= 6, choiceList= {3, 2, 20}},
      [7]= {textId= 7, setQuestStep= {{"karantin", 3}}, addCurrency= {{"ration_card", 3500}}, reputation= 60, give= {{"medicine_kit", 3}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 3},
      [2]= {textId= 2, goToEpisode= 4},
      [3]= {textId= 3, goToEpisode= 7},
      [20]= {textId= {"job", "later"}},
    }},

  {id= "photo_album_start", template= "side_request", nameId= {"quests", "photo_album", "name"}, questId= "photo_album", npcId= "semyon",
    eventForRun= {needQuestState= {{"photo_album", 0}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
    },
    choiceTable= {
      [1]= {textId= 1, setQuestStep= {{"photo_album", 1}}},
    }},
  {id= "photo_album_flat", template= "side_place", imageId= "side_photo_album",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
      [2]= {textId= 2, setQuestStep= {{"photo_album", 2}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, skipTime= 10800, isShowTime= true},
    }},
  {id= "semyon", template= "side_talk", nameId= {"quests", "photo_album", "name"}, questId= "photo_album", npcId= "semyon",
    eventForRun= {needQuestState= {{"photo_album", 0, ">"}}}, episodeStart= {1, {episodeId= 2, needQuestState= {{"photo_album", 2}}},
    {episodeId= 5, needQuestState= {{"photo_album", 3}}}},
    episodeTable= {
      [1]= {textId= 1},
      [2]= {textId= 2, choiceList= {1, 2}},
      [3]= {textId= 3, setQuestStep= {{"photo_album", 3}}, addCurrency= {{"ration_card", 3400}}, reputation= 60, give= {{"watch_gold", 1}}},
      [4]= {textId= 4, setQuestStep= {{"photo_album", 3}}, addCurrency= {{"ration_card", 3400}}, reputation= 60, give= {{"watch_gold", 1}}},
      [5]= {textId= 5},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 3, skipTime= 10800, isShowTime= true},
      [2]= {textId= 2, goToEpisode= 4, skipTime= 10800, isShowTime= true},
    }},

  {id= "bear_start", template= "side_request", nameId= {"quests", "bear", "name"}, questId= "bear", npcId= "darya",
    eventForRun= {needQuestState= {{"bear", 0}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
    },
    choiceTable= {
      [1]= {textId= 1, setQuestStep= {{"bear", 1}}},
    }},
  {id= "bear_post", template= "side_place", imageId= "side_bear",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
      [2]= {textId= 2, choiceList= {2, 3, 4}},
      [3]= {textId= 3, setQuestStep= {{"bear", 2}}, setState= {{{"memory", "side_bear"}, 3}}},
      [4]= {textId= 4, setQuestStep= {{"bear", 2}}, setState= {{{"memory", "side_bear"}, 1}}},
      [5]= {textId= 5, setQuestStep= {{"bear", 2}}, setState= {{{"memory", "side_bear"}, 2}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
      [2]= {textId= 2, enemyGroup= {id= "bear"}, onAfterWin= {goToEpisode= 3}, onAfterLose= {isEventPause= true}},
      [3]= {textId= 3, goToEpisode= 4, skipTime= 36000, isShowTime= true, character= {energy= -30}},
      [4]= {textId= 4, goToEpisode= 5, useWeapon= {"firearm_tag"}, isAlwaysVisible= true},
    }},
  {id= "darya", template= "side_talk", nameId= {"quests", "bear", "name"}, questId= "bear", npcId= "darya",
    eventForRun= {needQuestState= {{"bear", 0, ">"}}}, episodeStart= {1, {episodeId= 2, needQuestState= {{"bear", 2}}},
    {episodeId= 5, needQuestState= {{"bear", 3}}, needState= {{{"memory", "side_bear"}, 2, isInvert= true}}},
    {episodeId= 6, needQuestState= {{"bear", 3}}, needState= {{{"memory", "side_bear"}, 2}}}},
    episodeTable= {
      [1]= {textId= 1},
      [2]= {textId= 2, choiceList= {1, 2, 3, 20}},
      [3]= {textId= 3, setQuestStep= {{"bear", 3}}, addCurrency= {{"ration_card", 4400}}, reputation= 60, give= {{"honey", 8}}},
      [4]= {textId= 4, setQuestStep= {{"bear", 3}}, addCurrency= {{"ration_card", 5600}}, reputation= 60},
      [5]= {textId= 5},
      [6]= {textId= 6},
      [7]= {textId= 7, setQuestStep= {{"bear", 3}}, addCurrency= {{"ration_card", 5600}}, reputation= 60, give= {{"honey", 8}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 3, needState= {{{"memory", "side_bear"}, 1}}},
      [2]= {textId= 2, goToEpisode= 4, needState= {{{"memory", "side_bear"}, 2}}},
      [3]= {textId= 3, goToEpisode= 7, needState= {{{"memory", "side_bear"}, 3}}},
      [20]= {textId= {"job", "later"}},
    }},

  {id= "hes_start", template= "side_request", nameId= {"quests", "hes", "name"}, questId= "hes", npcId= "oleg",
    eventForRun= {needQuestState= {{"hes", 0}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
    },
    choiceTable= {
      [1]= {textId= 1, setQuestStep= {{"hes", 1}}},
    }},
  {id= "oleg", template= "side_talk", nameId= {"quests", "hes", "name"}, questId= "hes", npcId= "oleg",
    eventForRun= {needQuestState= {{"hes", 0, ">"}}}, episodeStart= {1, {episodeId= 2, needQuestState= {{"hes", 4}}}},
    episodeTable= {
      [1]= {textId= 1},
      [2]= {textId= 2},
    }},
  {id= "hes_dam", template= "side_place", npcId= "tamara",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
      [2]= {textId= 2, setQuestStep= {{"hes", 2}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
    }},
  {id= "hes_village", template= "side_place", npcId= "prokop",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 20}},
      [2]= {textId= 2, setQuestStep= {{"hes", 3}}},
      [3]= {textId= 3, setQuestStep= {{"hes", 3}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
      [2]= {textId= 2, goToEpisode= 3, skipTime= 43200, isShowTime= true, character= {energy= -40}},
    }},
  {id= "hes_gates", template= "side_place", npcId= "tamara",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
      [2]= {textId= 2, choiceList= {2}},
      [3]= {textId= 3, setQuestStep= {{"hes", 4}}, give= {{"electro_engine", 1}, {"titan", 4}, {"smoked_fish", 20}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, skipTime= 43200, isShowTime= true, character= {energy= -40}},
      [2]= {textId= 2, goToEpisode= 3},
    }},

  {id= "radio_start", template= "side_road", nameId= {"quests", "radio", "name"}, imageId= "side_radio",
    eventForRun= {needQuestState= {{"radio", 0}}, needCache= {{"zoneLevel", {9, 10}, "range"}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
    },
    choiceTable= {
      [1]= {textId= 1, setQuestStep= {{"radio", 1}}},
    }},
  {id= "radio_hut", template= "side_place", npcId= "margarita",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
      [2]= {textId= 2, setQuestStep= {{"radio", 2}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
    }},
  {id= "radio_beacon", template= "side_place", imageId= "side_radio",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 3, 20}},
      [2]= {textId= 2, setQuestStep= {{"radio", 3}}, give= {{"wax", 6}, {"honey", 4}}},
    },
    choiceTable= {
      [1]= {textId= 1, enemyGroup= {id= "bee"}, onAfterWin= {goToEpisode= 2}, onAfterLose= {isEventPause= true}},
      [2]= {textId= 2, goToEpisode= 2, need= {{"smoke_grenade", 1, true}}, isAlwaysVisible= true},
      [3]= {textId= 3, goToEpisode= 2, skipTime= 32400, isShowTime= true, character= {energy= -35}},
    }},
  {id= "radio_midnight", template= "side_place", npcId= "margarita",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
      [2]= {textId= 2, choiceList= {2, 3}},
      [3]= {textId= 3, setQuestStep= {{"radio", 4}}, give= {{"nuclear_battery", 1}}},
      [4]= {textId= 4, setQuestStep= {{"radio", 4}}, give= {{"nuclear_battery", 1}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
      [2]= {textId= 2, goToEpisode= 3},
      [3]= {textId= 3, goToEpisode= 4},
    }},
}
