-- The side quests of the north and of the first settlements.
return {
  {id= "pakla_start", template= "side_road", nameId= {"quests", "pakla", "name"}, npcId= "yefim",
    eventForRun= {needQuestState= {{"pakla", 0}}, needCache= {{"zoneLevel", {0, 1}, "range"}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
      [2]= {textId= 2, setQuestStep= {{"pakla", 1}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
    }},
  {id= "pakla_house", template= "side_place", imageId= "side_pakla",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 20}},
      [2]= {textId= 2, setQuestStep= {{"pakla", 2}}, setState= {{{"memory", "side_pakla"}, 1}}},
      [3]= {textId= 3, setQuestStep= {{"pakla", 2}}, setState= {{{"memory", "side_pakla"}, 2}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
      [2]= {textId= 2, goToEpisode= 3, skipTime= 14400, isShowTime= true, character= {energy= -20}},
    }},
  {id= "pakla_boat", template= "side_place", npcId= "yefim",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 20}},
      [2]= {textId= 2, setQuestStep= {{"pakla", 3}}, give= {{"axe", 1}, {"dryFish", 4}}},
      [3]= {textId= 3, setQuestStep= {{"pakla", 3}}, give= {{"dryFish", 4}, {"fishing_rod2", 1}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, needState= {{{"memory", "side_pakla"}, 1}}},
      [2]= {textId= 2, goToEpisode= 3, needState= {{{"memory", "side_pakla"}, 2}}},
    }},

  {id= "toys_start", template= "side_note", nameId= {"quests", "toys", "name"}, imageId= "moment_kindergarten",
    eventForRun= {needQuestState= {{"toys", 0}}, needCache= {{"zoneLevel", {0, 2}, "range"}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
    },
    choiceTable= {
      [1]= {textId= 1, setQuestStep= {{"toys", 1}}},
    }},
  {id= "toys_garden", template= "side_place", npcId= "nonna",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
      [2]= {textId= 2, setQuestStep= {{"toys", 2}}, isStateLimit= true, character= {food= 25}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
    }},
  {id= "toys_hut", template= "side_place", imageId= "side_toys",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 3, 20}},
      [2]= {textId= 2, setQuestStep= {{"toys", 3}}, setState= {{{"memory", "side_toys"}, 1}}},
      [3]= {textId= 3, setQuestStep= {{"toys", 3}}, setState= {{{"memory", "side_toys"}, 1}}},
      [4]= {textId= 4, setQuestStep= {{"toys", 3}}, setState= {{{"memory", "side_toys"}, 2}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, need= {{"trapie", 4, true}}, skipTime= 7200, isShowTime= true, isAlwaysVisible= true},
      [2]= {textId= 2, goToEpisode= 3},
      [3]= {textId= 3, goToEpisode= 4},
    }},
  {id= "toys_return", template= "side_place", npcId= "nonna",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 20}},
      [2]= {textId= 2, setQuestStep= {{"toys", 4}}, give= {{"condensed_milk", 3}, {"bint", 5}}},
      [3]= {textId= 3, setQuestStep= {{"toys", 4}}, give= {{"condensed_milk", 3}, {"jam", 2}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, needState= {{{"memory", "side_toys"}, 1}}},
      [2]= {textId= 2, goToEpisode= 3, needState= {{{"memory", "side_toys"}, 2}}},
    }},

  {id= "signal_start", template= "side_road", chance= 0.03, nameId= {"quests", "signal", "name"}, imageId= "side_signal",
    eventForRun= {needQuestState= {{"signal", 0}}, needCache= {{"zoneLevel", {1, 2}, "range"}}, notBiome= {10}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
    },
    choiceTable= {
      [1]= {textId= 1, setQuestStep= {{"signal", 1}}},
    }},
  {id= "signal_tower", template= "side_place", npcId= "ulyana",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
      [2]= {textId= 2, setQuestStep= {{"signal", 2}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
    }},
  {id= "signal_other", template= "side_place", imageId= "side_signal",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 20}},
      [2]= {textId= 2, setQuestStep= {{"signal", 3}}, setState= {{{"memory", "side_signal"}, 1}}},
      [3]= {textId= 3, setQuestStep= {{"signal", 3}}, setState= {{{"memory", "side_signal"}, 2}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, skipTime= 7200, isShowTime= true},
      [2]= {textId= 2, goToEpisode= 3},
    }},
  {id= "signal_return", template= "side_place", npcId= "ulyana",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 20}},
      [2]= {textId= 2, setQuestStep= {{"signal", 4}}, give= {{"oil_lamp", 1}, {"honey", 3}}},
      [3]= {textId= 3, setQuestStep= {{"signal", 4}}, give= {{"oil_lamp", 1}, {"honey", 3}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, needState= {{{"memory", "side_signal"}, 1}}},
      [2]= {textId= 2, goToEpisode= 3, needState= {{{"memory", "side_signal"}, 2}}},
    }},

  {id= "pelenki_start", template= "side_request", nameId= {"quests", "pelenki", "name"}, questId= "pelenki", npcId= "aino",
    eventForRun= {needQuestState= {{"pelenki", 0}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
    },
    choiceTable= {
      [1]= {textId= 1, setQuestStep= {{"pelenki", 1}}},
    }},
  {id= "pelenki_club", template= "side_place", imageId= "side_pelenki",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 20}},
      [2]= {textId= 2, setQuestStep= {{"pelenki", 2}}},
      [3]= {textId= 3, setQuestStep= {{"pelenki", 2}}, give= {{"soap", 1}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
      [2]= {textId= 2, goToEpisode= 3, skipTime= 10800, isShowTime= true, character= {energy= -15}},
    }},
  {id= "aino", template= "side_talk", nameId= {"quests", "pelenki", "name"}, questId= "pelenki", npcId= "aino",
    eventForRun= {needQuestState= {{"pelenki", 0, ">"}}}, episodeStart= {1, {episodeId= 2, needQuestState= {{"pelenki", 2}}},
    {episodeId= 5, needQuestState= {{"pelenki", 3}}}},
    episodeTable= {
      [1]= {textId= 1},
      [2]= {textId= 2, choiceList= {1, 2}},
      [3]= {textId= 3, setQuestStep= {{"pelenki", 3}}, addCurrency= {{"black_ruble", 130}}, reputation= 10, give= {{"smoked_fish", 3}}},
      [4]= {textId= 4, setQuestStep= {{"pelenki", 3}}, addCurrency= {{"black_ruble", 130}}, reputation= 10, give= {{"smoked_fish", 3}}},
      [5]= {textId= 5},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 3},
      [2]= {textId= 2, goToEpisode= 4},
    }},

  {id= "schoolbook_start", template= "side_request", nameId= {"quests", "schoolbook", "name"}, questId= "schoolbook", npcId= "vera",
    eventForRun= {needQuestState= {{"schoolbook", 0}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
    },
    choiceTable= {
      [1]= {textId= 1, setQuestStep= {{"schoolbook", 1}}},
    }},
  {id= "schoolbook_class", template= "side_place", imageId= "side_schoolbook",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
      [2]= {textId= 2, choiceList= {2, 3}},
      [3]= {textId= 3, setQuestStep= {{"schoolbook", 2}}, give= {{"sigaretes", 1}}},
      [4]= {textId= 4, setQuestStep= {{"schoolbook", 2}}, give= {{"sigaretes", 1}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
      [2]= {textId= 2, goToEpisode= 3, skipTime= 10800, isShowTime= true, character= {energy= -15}},
      [3]= {textId= 3, goToEpisode= 4},
    }},
  {id= "vera", template= "side_talk", nameId= {"quests", "schoolbook", "name"}, questId= "schoolbook", npcId= "vera",
    eventForRun= {needQuestState= {{"schoolbook", 0, ">"}}}, episodeStart= {1, {episodeId= 2, needQuestState= {{"schoolbook", 2}}},
    {episodeId= 5, needQuestState= {{"schoolbook", 3}}}},
    episodeTable= {
      [1]= {textId= 1},
      [2]= {textId= 2, choiceList= {1, 2}},
      [3]= {textId= 3, setQuestStep= {{"schoolbook", 3}}, addCurrency= {{"black_ruble", 230}}, reputation= 10, give= {{"tea", 4}}},
      [4]= {textId= 4, setQuestStep= {{"schoolbook", 3}}, addCurrency= {{"black_ruble", 230}}, reputation= 10, give= {{"tea", 4}}},
      [5]= {textId= 5},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 3},
      [2]= {textId= 2, goToEpisode= 4},
    }},

  {id= "soap_start", template= "side_request", nameId= {"quests", "soap", "name"}, questId= "soap", npcId= "gleb",
    eventForRun= {needQuestState= {{"soap", 0}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
    },
    choiceTable= {
      [1]= {textId= 1, setQuestStep= {{"soap", 1}}},
    }},
  {id= "gleb", template= "side_talk", nameId= {"quests", "soap", "name"}, questId= "soap", npcId= "gleb",
    eventForRun= {needQuestState= {{"soap", 0, ">"}}}, episodeStart= {1,
    {episodeId= 5, needQuestState= {{"soap", 3}}, needState= {{{"memory", "side_soap"}, 1}}},
    {episodeId= 6, needQuestState= {{"soap", 3}}, needState= {{{"memory", "side_soap"}, 2}}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
      [2]= {textId= 2, choiceList= {2, 3}},
      [3]= {textId= 3, setQuestStep= {{"soap", 3}}, setState= {{{"memory", "side_soap"}, 1}}, addCurrency= {{"black_ruble", 320}},
        reputation= 15},
      [4]= {textId= 4, setQuestStep= {{"soap", 3}}, setState= {{{"memory", "side_soap"}, 2}}, addCurrency= {{"black_ruble", 320}},
        reputation= 15},
      [5]= {textId= 5},
      [6]= {textId= 6},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, need= {{"soap", 3}}, isAlwaysVisible= true},
      [2]= {textId= 2, goToEpisode= 3, need= {{"soap", 3, true}}, skipTime= 3600, isShowTime= true, isAlwaysVisible= true},
      [3]= {textId= 3, goToEpisode= 4, skipTime= 18000, isShowTime= true},
      [20]= {textId= {"job", "later"}},
    }},

  {id= "cats_start", template= "side_request", nameId= {"quests", "cats", "name"}, questId= "cats", npcId= "matvey",
    eventForRun= {needQuestState= {{"cats", 0}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
    },
    choiceTable= {
      [1]= {textId= 1, setQuestStep= {{"cats", 1}}},
    }},
  {id= "cats_lair", template= "side_place", imageId= "side_cats",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 20}},
      [2]= {textId= 2, choiceList= {3}},
      [3]= {textId= 3, setQuestStep= {{"cats", 2}}},
    },
    choiceTable= {
      [1]= {textId= 1, enemyGroup= {id= "dog"}, onAfterWin= {goToEpisode= 2}, onAfterLose= {isEventPause= true}},
      [2]= {textId= 2, goToEpisode= 2, skipTime= 21600, isShowTime= true, character= {energy= -15}},
      [3]= {textId= 3, goToEpisode= 3},
    }},
  {id= "matvey", template= "side_talk", nameId= {"quests", "cats", "name"}, questId= "cats", npcId= "matvey",
    eventForRun= {needQuestState= {{"cats", 0, ">"}}}, episodeStart= {1, {episodeId= 2, needQuestState= {{"cats", 2}}},
    {episodeId= 6, needQuestState= {{"cats", 3}}, needState= {{{"memory", "side_cats"}, 1}}},
    {episodeId= 7, needQuestState= {{"cats", 3}}, needState= {{{"memory", "side_cats"}, 2}}}},
    episodeTable= {
      [1]= {textId= 1},
      [2]= {textId= 2, choiceList= {1}},
      [3]= {textId= 3, choiceList= {2, 3}},
      [4]= {textId= 4, setQuestStep= {{"cats", 3}}, setState= {{{"memory", "side_cats"}, 1}}, addCurrency= {{"black_ruble", 600}},
        reputation= 20, give= {{"flour", 6}}},
      [5]= {textId= 5, setQuestStep= {{"cats", 3}}, setState= {{{"memory", "side_cats"}, 2}}, addCurrency= {{"black_ruble", 560}},
        reputation= 20, give= {{"flour", 6}, {"salo", 4}}},
      [6]= {textId= 6},
      [7]= {textId= 7},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 3},
      [2]= {textId= 2, goToEpisode= 4},
      [3]= {textId= 3, goToEpisode= 5},
    }},

  {id= "watches_start", template= "side_request", nameId= {"quests", "watches", "name"}, questId= "watches", npcId= "naum",
    eventForRun= {needQuestState= {{"watches", 0}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
    },
    choiceTable= {
      [1]= {textId= 1, setQuestStep= {{"watches", 1}}},
    }},
  {id= "watches_shop", template= "side_place", imageId= "side_watches",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
      [2]= {textId= 2, choiceList= {2, 3}},
      [3]= {textId= 3, setQuestStep= {{"watches", 2}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
      [2]= {textId= 2, goToEpisode= 3},
      [3]= {textId= 3, goToEpisode= 3, skipTime= 7200, isShowTime= true},
    }},
  {id= "naum", template= "side_talk", nameId= {"quests", "watches", "name"}, questId= "watches", npcId= "naum",
    eventForRun= {needQuestState= {{"watches", 0, ">"}}}, episodeStart= {1, {episodeId= 2, needQuestState= {{"watches", 2}}},
    {episodeId= 6, needQuestState= {{"watches", 3}}}},
    episodeTable= {
      [1]= {textId= 1},
      [2]= {textId= 2, choiceList= {1}},
      [3]= {textId= 3, choiceList= {2, 3}},
      [4]= {textId= 4, setQuestStep= {{"watches", 3}}, addCurrency= {{"black_ruble", 270}}, reputation= 20, give= {{"watch_rare", 1}}},
      [5]= {textId= 5, setQuestStep= {{"watches", 3}}, addCurrency= {{"black_ruble", 270}}, reputation= 20, give= {{"watch_rare", 1}}},
      [6]= {textId= 6},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 3},
      [2]= {textId= 2, goToEpisode= 4},
      [3]= {textId= 3, goToEpisode= 5},
    }},

  {id= "monster_start", template= "side_road", nameId= {"quests", "monster", "name"}, npcId= "lukerya",
    eventForRun= {needQuestState= {{"monster", 0}}, needCache= {{"zoneLevel", {2, 5}, "range"}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
    },
    choiceTable= {
      [1]= {textId= 1, setQuestStep= {{"monster", 1}}},
    }},
  {id= "monster_lake", template= "side_place", imageId= "side_monster",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
      [2]= {textId= 2, npcId= "fedot", choiceList= {2, 3}},
      [3]= {textId= 3, setQuestStep= {{"monster", 2}}, setState= {{{"memory", "side_monster"}, 1}}, npcId= "fedot"},
      [4]= {textId= 4, setQuestStep= {{"monster", 2}}, setState= {{{"memory", "side_monster"}, 2}}, npcId= "fedot"},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
      [2]= {textId= 2, goToEpisode= 3, skipTime= 18000, isShowTime= true, character= {energy= -20}},
      [3]= {textId= 3, goToEpisode= 4, skipTime= 3600, isShowTime= true},
    }},
  {id= "monster_landing", template= "side_place", npcId= "lukerya",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 20}},
      [2]= {textId= 2, setQuestStep= {{"monster", 3}}, give= {{"pirozhki", 14}, {"moonshine", 6}}},
      [3]= {textId= 3, setQuestStep= {{"monster", 3}}, give= {{"pirozhki", 14}, {"moonshine", 6}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, needState= {{{"memory", "side_monster"}, 1}}},
      [2]= {textId= 2, goToEpisode= 3, needState= {{{"memory", "side_monster"}, 2}}},
    }},

  {id= "wolves_start", template= "side_road", nameId= {"quests", "wolves", "name"}, npcId= "agafya",
    eventForRun= {needQuestState= {{"wolves", 0}}, needCache= {{"zoneLevel", {3, 5}, "range"}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
    },
    choiceTable= {
      [1]= {textId= 1, setQuestStep= {{"wolves", 1}}},
    }},
  {id= "wolves_home", template= "side_place", imageId= "side_wolves",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
      [2]= {textId= 2, npcId= "tenor", choiceList= {2, 3}},
      [3]= {textId= 3, setQuestStep= {{"wolves", 2}}, npcId= "tenor"},
      [4]= {textId= 4, setQuestStep= {{"wolves", 2}}, npcId= "tenor"},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
      [2]= {textId= 2, enemyGroup= {id= "wolf"}, onAfterWin= {goToEpisode= 3}, onAfterLose= {isEventPause= true}},
      [3]= {textId= 3, goToEpisode= 4, skipTime= 21600, isShowTime= true, character= {energy= -25}},
    }},
  {id= "wolves_fold", template= "side_place", npcId= "agafya",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 20}},
      [2]= {textId= 2, setQuestStep= {{"wolves", 3}}, give= {{"cheese", 9}, {"prepared_skin", 8}}},
      [3]= {textId= 3, setQuestStep= {{"wolves", 3}}, give= {{"cheese", 9}, {"prepared_skin", 8}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
      [2]= {textId= 2, goToEpisode= 3},
    }},
}
