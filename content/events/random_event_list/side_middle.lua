-- The side quests of the south-west, the Volga and the Urals.
return {
  {id= "german_start", template= "side_request", nameId= {"quests", "german", "name"}, questId= "german", npcId= "kuzmich",
    eventForRun= {needQuestState= {{"german", 0}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
    },
    choiceTable= {
      [1]= {textId= 1, setQuestStep= {{"german", 1}}},
    }},
  {id= "german_dugout", template= "side_place", imageId= "side_german",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
      [2]= {textId= 2, npcId= "dieter", choiceList= {2}},
      [3]= {textId= 3, setQuestStep= {{"german", 2}}, npcId= "dieter"},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
      [2]= {textId= 2, goToEpisode= 3},
    }},
  {id= "kuzmich", template= "side_talk", nameId= {"quests", "german", "name"}, questId= "german", npcId= "kuzmich",
    eventForRun= {needQuestState= {{"german", 0, ">"}}}, episodeStart= {1, {episodeId= 2, needQuestState= {{"german", 2}}},
    {episodeId= 5, needQuestState= {{"german", 3}}, needState= {{{"memory", "side_german"}, 1}}},
    {episodeId= 6, needQuestState= {{"german", 3}}, needState= {{{"memory", "side_german"}, 2}}}},
    episodeTable= {
      [1]= {textId= 1},
      [2]= {textId= 2, choiceList= {1, 2}},
      [3]= {textId= 3, setQuestStep= {{"german", 3}}, setState= {{{"memory", "side_german"}, 1}}, addCurrency= {{"black_ruble", 380}},
        reputation= 30, give= {{"mosin_ammo", 20}}},
      [4]= {textId= 4, setQuestStep= {{"german", 3}}, setState= {{{"memory", "side_german"}, 2}}, addCurrency= {{"black_ruble", 380}},
        reputation= 30, give= {{"mosin_ammo", 20}}},
      [5]= {textId= 5},
      [6]= {textId= 6},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 3},
      [2]= {textId= 2, goToEpisode= 4},
    }},

  {id= "red_mushrooms_start", template= "side_request", nameId= {"quests", "red_mushrooms", "name"}, questId= "red_mushrooms",
    npcId= "taras", eventForRun= {needQuestState= {{"red_mushrooms", 0}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
    },
    choiceTable= {
      [1]= {textId= 1, setQuestStep= {{"red_mushrooms", 1}}},
    }},
  {id= "red_mushrooms_wood", template= "side_place", imageId= "side_red_mushrooms",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 20}},
      [2]= {textId= 2, setQuestStep= {{"red_mushrooms", 2}}},
      [3]= {textId= 3, setQuestStep= {{"red_mushrooms", 2}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, character= {radiation= 30}},
      [2]= {textId= 2, goToEpisode= 3, skipTime= 7200, isShowTime= true, character= {radiation= 8}},
    }},
  {id= "taras", template= "side_talk", nameId= {"quests", "red_mushrooms", "name"}, questId= "red_mushrooms", npcId= "taras",
    eventForRun= {needQuestState= {{"red_mushrooms", 0, ">"}}}, episodeStart= {1, {episodeId= 2, needQuestState= {{"red_mushrooms", 2}}},
    {episodeId= 5, needQuestState= {{"red_mushrooms", 3}}}},
    episodeTable= {
      [1]= {textId= 1},
      [2]= {textId= 2, choiceList= {1, 2}},
      [3]= {textId= 3, setQuestStep= {{"red_mushrooms", 3}}, addCurrency= {{"black_ruble", 430}}, reputation= 30, give= {{"medicine3", 3}}},
      [4]= {textId= 4, setQuestStep= {{"red_mushrooms", 3}}, addCurrency= {{"black_ruble", 430}}, reputation= 30,
        give= {{"medicine3", 2}, {"antirad", 1}}},
      [5]= {textId= 5},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 3, skipTime= 14400, isShowTime= true, character= {energy= -15}},
      [2]= {textId= 2, goToEpisode= 4},
    }},

  {id= "soil_start", template= "side_request", nameId= {"quests", "soil", "name"}, questId= "soil", npcId= "lidia",
    eventForRun= {needQuestState= {{"soil", 0}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
    },
    choiceTable= {
      [1]= {textId= 1, setQuestStep= {{"soil", 1}}},
    }},
  {id= "soil_museum", template= "side_place", imageId= "side_soil",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
      [2]= {textId= 2, choiceList= {2, 3}},
      [3]= {textId= 3, setQuestStep= {{"soil", 2}}},
      [4]= {textId= 4, setQuestStep= {{"soil", 2}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
      [2]= {textId= 2, goToEpisode= 3, need= {{"tea", 2, true}}, isAlwaysVisible= true},
      [3]= {textId= 3, goToEpisode= 4, skipTime= 10800, isShowTime= true},
    }},
  {id= "lidia", template= "side_talk", nameId= {"quests", "soil", "name"}, questId= "soil", npcId= "lidia",
    eventForRun= {needQuestState= {{"soil", 0, ">"}}}, episodeStart= {1, {episodeId= 2, needQuestState= {{"soil", 2}}},
    {episodeId= 4, needQuestState= {{"soil", 3}}}, {episodeId= 5, needQuestState= {{"soil", 4}}},
    {episodeId= 6, needQuestState= {{"soil", 5}}}},
    episodeTable= {
      [1]= {textId= 1},
      [2]= {textId= 2, choiceList= {1, 20}},
      [3]= {textId= 3, setQuestStep= {{"soil", 3}}},
      [4]= {textId= 4},
      [5]= {textId= 5, setQuestStep= {{"soil", 5}}, addCurrency= {{"black_ruble", 680}}, reputation= 40,
        give= {{"seed_wheat", 4}, {"seed_apple", 2}}},
      [6]= {textId= 6},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 3, skipTime= 7200, isShowTime= true},
      [20]= {textId= {"job", "later"}},
    }},

  {id= "vodka_start", template= "side_request", nameId= {"quests", "vodka", "name"}, questId= "vodka", npcId= "grisha",
    eventForRun= {needQuestState= {{"vodka", 0}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
    },
    choiceTable= {
      [1]= {textId= 1, setQuestStep= {{"vodka", 1}}},
    }},
  {id= "grisha", template= "side_talk", nameId= {"quests", "vodka", "name"}, questId= "vodka", npcId= "grisha",
    eventForRun= {needQuestState= {{"vodka", 0, ">"}}}, episodeStart= {1, {episodeId= 5, needQuestState= {{"vodka", 3}}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
      [2]= {textId= 2, choiceList= {2, 3}},
      [3]= {textId= 3, setQuestStep= {{"vodka", 3}}, addCurrency= {{"black_ruble", 300}}, reputation= 40, give= {{"motor_pump", 1}}},
      [4]= {textId= 4, setQuestStep= {{"vodka", 3}}, addCurrency= {{"black_ruble", 300}}, reputation= 40, give= {{"motor_pump", 1}}},
      [5]= {textId= 5},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, need= {{"vodka", 1, true}}, isAlwaysVisible= true},
      [2]= {textId= 2, goToEpisode= 3, skipTime= 10800, isShowTime= true, diseaseList= {{"hangover", 1}}},
      [3]= {textId= 3, goToEpisode= 4, skipTime= 10800, isShowTime= true},
      [20]= {textId= {"job", "later"}},
    }},

  {id= "science_start", template= "side_request", nameId= {"quests", "science", "name"}, questId= "science", npcId= "lev",
    eventForRun= {needQuestState= {{"science", 0}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
    },
    choiceTable= {
      [1]= {textId= 1, setQuestStep= {{"science", 1}}},
    }},
  {id= "science_safe", template= "side_place", imageId= "side_science",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 20}},
      [2]= {textId= 2, choiceList= {3, 4}},
      [3]= {textId= 3, setQuestStep= {{"science", 2}}, setState= {{{"memory", "side_science"}, 1}}},
      [4]= {textId= 4, setQuestStep= {{"science", 2}}, setState= {{{"memory", "side_science"}, 2}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, minigameCodeList= {"safe"}},
      [2]= {textId= 2, goToEpisode= 2, skipTime= 14400, isShowTime= true, character= {energy= -25, radiation= 10}},
      [3]= {textId= 3, goToEpisode= 3, skipTime= 3600, isShowTime= true},
      [4]= {textId= 4, goToEpisode= 4},
    }},
  {id= "lev", template= "side_talk", nameId= {"quests", "science", "name"}, questId= "science", npcId= "lev",
    eventForRun= {needQuestState= {{"science", 0, ">"}}}, episodeStart= {1, {episodeId= 2, needQuestState= {{"science", 2}}},
    {episodeId= 5, needQuestState= {{"science", 3}}, needState= {{{"memory", "side_science"}, 1}}},
    {episodeId= 6, needQuestState= {{"science", 3}}, needState= {{{"memory", "side_science"}, 2}}}},
    episodeTable= {
      [1]= {textId= 1},
      [2]= {textId= 2, choiceList= {1, 2, 20}},
      [3]= {textId= 3, setQuestStep= {{"science", 3}}, addCurrency= {{"black_ruble", 380}}, reputation= 50, give= {{"capacitor", 2}}},
      [4]= {textId= 4, setQuestStep= {{"science", 3}}, addCurrency= {{"black_ruble", 380}}, reputation= 50, give= {{"capacitor", 2}}},
      [5]= {textId= 5},
      [6]= {textId= 6},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 3, needState= {{{"memory", "side_science"}, 1}}},
      [2]= {textId= 2, goToEpisode= 4, needState= {{{"memory", "side_science"}, 2}}},
      [20]= {textId= {"job", "later"}},
    }},

  {id= "defence_start", template= "side_request", nameId= {"quests", "defence", "name"}, questId= "defence", npcId= "rustam",
    eventForRun= {needQuestState= {{"defence", 0}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
      [2]= {textId= 2, setQuestStep= {{"defence", 1}}, give= {{"smoke_grenade", 1}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
    }},
  {id= "defence_bridge", template= "side_place", imageId= "side_defence",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
      [2]= {textId= 2, choiceList= {2, 3, 4}},
      [3]= {textId= 3, setQuestStep= {{"defence", 2}}},
      [4]= {textId= 4, setQuestStep= {{"defence", 2}}},
      [5]= {textId= 5, setQuestStep= {{"defence", 2}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
      [2]= {textId= 2, enemyEventGroup= {id= "bandit"}, onAfterWin= {goToEpisode= 3}, onAfterLose= {isEventPause= true}},
      [3]= {textId= 3, goToEpisode= 4, need= {{"smoke_grenade", 1, true}}, isAlwaysVisible= true},
      [4]= {textId= 4, goToEpisode= 5, skipTime= 10800, isShowTime= true, character= {energy= -35}},
    }},
  {id= "rustam", template= "side_talk", nameId= {"quests", "defence", "name"}, questId= "defence", npcId= "rustam",
    eventForRun= {needQuestState= {{"defence", 0, ">"}}}, episodeStart= {1, {episodeId= 2, needQuestState= {{"defence", 2}}},
    {episodeId= 5, needQuestState= {{"defence", 3}}}},
    episodeTable= {
      [1]= {textId= 1},
      [2]= {textId= 2, choiceList= {1, 2}},
      [3]= {textId= 3, setQuestStep= {{"defence", 3}}, addCurrency= {{"black_ruble", 950}}, reputation= 50, give= {{"ak74_ammo", 50}}},
      [4]= {textId= 4, setQuestStep= {{"defence", 3}}, addCurrency= {{"black_ruble", 950}}, reputation= 50, give= {{"ak74_ammo", 50}}},
      [5]= {textId= 5},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 3},
      [2]= {textId= 2, goToEpisode= 4},
    }},

  {id= "transport_start", template= "side_request", nameId= {"quests", "transport", "name"}, questId= "transport", npcId= "raisa",
    eventForRun= {needQuestState= {{"transport", 0}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
    },
    choiceTable= {
      [1]= {textId= 1, setQuestStep= {{"transport", 1}}},
    }},
  {id= "transport_tram", template= "side_place", imageId= "side_transport",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
      [2]= {textId= 2, choiceList= {2}},
      [3]= {textId= 3, setQuestStep= {{"transport", 2}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, character= {energy= -10}},
      [2]= {textId= 2, goToEpisode= 3},
    }},
  {id= "raisa", template= "side_talk", nameId= {"quests", "transport", "name"}, questId= "transport", npcId= "raisa",
    eventForRun= {needQuestState= {{"transport", 0, ">"}}}, episodeStart= {1, {episodeId= 2, needQuestState= {{"transport", 2}}},
    {episodeId= 5, needQuestState= {{"transport", 3}}}},
    episodeTable= {
      [1]= {textId= 1},
      [2]= {textId= 2, choiceList= {1, 2}},
      [3]= {textId= 3, setQuestStep= {{"transport", 3}}, addCurrency= {{"iron_nut", 2200}}, reputation= 60, give= {{"electro_motor", 2}}},
      [4]= {textId= 4, setQuestStep= {{"transport", 3}}, addCurrency= {{"iron_nut", 2200}}, reputation= 60, give= {{"electro_motor", 2}}},
      [5]= {textId= 5},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 3},
      [2]= {textId= 2, goToEpisode= 4},
    }},

  {id= "romantic_start", template= "side_request", nameId= {"quests", "romantic", "name"}, questId= "romantic", npcId= "ada",
    eventForRun= {needQuestState= {{"romantic", 0}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
    },
    choiceTable= {
      [1]= {textId= 1, setQuestStep= {{"romantic", 1}}},
    }},
  {id= "romantic_halt", template= "side_place", imageId= "side_romantic",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
      [2]= {textId= 2, npcId= "innokenty", choiceList= {2, 3}},
      [3]= {textId= 3, setQuestStep= {{"romantic", 2}}, setState= {{{"memory", "side_romantic"}, 1}}, npcId= "innokenty"},
      [4]= {textId= 4, setQuestStep= {{"romantic", 2}}, setState= {{{"memory", "side_romantic"}, 2}}, npcId= "innokenty"},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
      [2]= {textId= 2, goToEpisode= 3},
      [3]= {textId= 3, goToEpisode= 4},
    }},
  {id= "ada", template= "side_talk", nameId= {"quests", "romantic", "name"}, questId= "romantic", npcId= "ada",
    eventForRun= {needQuestState= {{"romantic", 0, ">"}}}, episodeStart= {1, {episodeId= 2, needQuestState= {{"romantic", 2}}},
    {episodeId= 5, needQuestState= {{"romantic", 3}}, needState= {{{"memory", "side_romantic"}, 1}}},
    {episodeId= 6, needQuestState= {{"romantic", 3}}, needState= {{{"memory", "side_romantic"}, 2}}}},
    episodeTable= {
      [1]= {textId= 1},
      [2]= {textId= 2, choiceList= {1, 2, 20}},
      [3]= {textId= 3, setQuestStep= {{"romantic", 3}}, addCurrency= {{"iron_nut", 2250}}, reputation= 60, give= {{"jewelry", 1}}},
      [4]= {textId= 4, setQuestStep= {{"romantic", 3}}, addCurrency= {{"iron_nut", 2250}}, reputation= 60, give= {{"jewelry", 1}}},
      [5]= {textId= 5},
      [6]= {textId= 6},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 3, needState= {{{"memory", "side_romantic"}, 1}}},
      [2]= {textId= 2, goToEpisode= 4, needState= {{{"memory", "side_romantic"}, 2}}},
      [20]= {textId= {"job", "later"}},
    }},

  {id= "pump_start", template= "side_request", nameId= {"quests", "pump", "name"}, questId= "pump", npcId= "galiya",
    eventForRun= {needQuestState= {{"pump", 0}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
    },
    choiceTable= {
      [1]= {textId= 1, setQuestStep= {{"pump", 1}}},
    }},
  {id= "pump_main", template= "side_place", imageId= "side_pump",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 20}},
      [2]= {textId= 2, setQuestStep= {{"pump", 2}}, setState= {{{"memory", "side_pump"}, 1}}},
      [3]= {textId= 3, setQuestStep= {{"pump", 2}}, setState= {{{"memory", "side_pump"}, 2}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, skipTime= 3600, isShowTime= true},
      [2]= {textId= 2, goToEpisode= 3, skipTime= 28800, isShowTime= true, character= {energy= -35}},
    }},
  {id= "galiya", template= "side_talk", nameId= {"quests", "pump", "name"}, questId= "pump", npcId= "galiya",
    eventForRun= {needQuestState= {{"pump", 0, ">"}}}, episodeStart= {1, {episodeId= 2, needQuestState= {{"pump", 2}}},
    {episodeId= 5, needQuestState= {{"pump", 3}}}},
    episodeTable= {
      [1]= {textId= 1},
      [2]= {textId= 2, choiceList= {1, 2, 20}},
      [3]= {textId= 3, setQuestStep= {{"pump", 3}}, addCurrency= {{"iron_nut", 2800}}, reputation= 60},
      [4]= {textId= 4, setQuestStep= {{"pump", 3}}, addCurrency= {{"iron_nut", 1900}}, reputation= 60, give= {{"welder", 1}}},
      [5]= {textId= 5},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 3, needState= {{{"memory", "side_pump"}, 1}}},
      [2]= {textId= 2, goToEpisode= 4, needState= {{{"memory", "side_pump"}, 2}}},
      [20]= {textId= {"job", "later"}},
    }},

  {id= "veterinar_start", template= "side_road", nameId= {"quests", "veterinar", "name"}, npcId= "aslan",
    eventForRun= {needQuestState= {{"veterinar", 0}}, needCache= {{"zoneLevel", {6, 7}, "range"}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
    },
    choiceTable= {
      [1]= {textId= 1, setQuestStep= {{"veterinar", 1}}},
    }},
  {id= "veterinar_station", template= "side_place", imageId= "side_veterinar",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 20}},
      [2]= {textId= 2, setQuestStep= {{"veterinar", 2}}},
    },
    choiceTable= {
      [1]= {textId= 1, enemyGroup= {id= "scorpion"}, onAfterWin= {goToEpisode= 2}, onAfterLose= {isEventPause= true}},
      [2]= {textId= 2, goToEpisode= 2, skipTime= 10800, isShowTime= true, character= {energy= -15}},
    }},
  {id= "veterinar_camp", template= "side_place", npcId= "aslan",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
      [2]= {textId= 2, choiceList= {2, 3}},
      [3]= {textId= 3, setQuestStep= {{"veterinar", 3}}},
      [4]= {textId= 4, setQuestStep= {{"veterinar", 3}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, skipTime= 7200, isShowTime= true, character= {energy= -20}},
      [2]= {textId= 2, goToEpisode= 3},
      [3]= {textId= 3, goToEpisode= 4},
    }},
  {id= "veterinar_morning", template= "side_place", npcId= "aslan",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
      [2]= {textId= 2, setQuestStep= {{"veterinar", 5}}, give= {{"surgeon_kit", 2}, {"smoked_meat", 12}, {"prepared_skin", 12}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
    }},
}
