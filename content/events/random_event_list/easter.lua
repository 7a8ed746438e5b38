-- Easter: eggs turn up where no hen has been for years.
return {
  {id= "easter_nest", template= "easter_road", chance= 0.04, imageId= "easter_nest",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 20}},
      [2]= {textId= 2, chance= 0.55, give= {{"easter_egg_1", 2}}},
      [3]= {textId= 3, chance= 0.35, give= {{"easter_egg_2", 1}, {"egg_def1", 1}}},
      [4]= {textId= 4, chance= 0.1, give= {{"easter_egg_4", 1}}},
    },
    choiceTable= {[1]= {textId= 1, skipTime= 1200, goToEpisode= {2, 3, 4}}}},
  {id= "easter_roosters", template= "easter_road", chance= 0.015, imageId= "easter_roosters",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 20}},
      [2]= {textId= 2, give= {{"easter_egg_3", 2}}},
      [3]= {textId= 3, give= {{"easter_egg_3", 1}}},
    },
    choiceTable= {
      [1]= {textId= 1, enemyGroup= {id= "rooster"}, onAfterWin= {goToEpisode= 2}},
      [2]= {textId= 2, need= {{"corn", 1, true}}, isAlwaysVisible= true, goToEpisode= 3},
    }},
  {id= "easter_painter", template= "easter_road", chance= 0.015, npcId= "egg_painter",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 20}},
      [2]= {textId= 2, give= {{"easter_egg_4", 1}}},
      [3]= {textId= 3, give= {{"seed_easter_fruit", 1}}},
    },
    choiceTable= {
      [1]= {textId= 1, need= {{"easter_egg_1", 1, true}, {"easter_egg_2", 1, true}, {"easter_egg_3", 1, true}}, isAlwaysVisible= true,
        goToEpisode= 2},
      [2]= {textId= 2, skipTime= 10800, isShowTime= true, character= {energy= -15}, goToEpisode= 3},
    }},
  {id= "easter_hen", template= "easter_road", chance= 0.004, imageId= "easter_hen",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 20}},
      [2]= {textId= 2, give= {{"easter_egg_5", 1}}},
      [3]= {textId= 3, give= {{"egg_def1", 2}}},
    },
    choiceTable= {
      [1]= {textId= 1, need= {{"egg_def1", 1, true}}, isAlwaysVisible= true, goToEpisode= 2},
      [2]= {textId= 2, skipTime= 3600, isShowTime= true, goToEpisode= 3},
    }},
  {id= "easter_graves", template= "easter_road", chance= 0.008, imageId= "easter_graves",
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 20}},
      [2]= {textId= 2, give= {{"easter_egg_1", 2}, {"easter_egg_2", 1}}},
      [3]= {textId= 3, exp= 40, isStateLimit= true, character= {energy= 15}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
      [2]= {textId= 2, need= {{"easter_egg_1", 1, true}}, isAlwaysVisible= true, goToEpisode= 3},
    }},

  -- The odds are the barman's: a red egg is staked, and a green one comes back every other time.
  {id= "easter_tapping", npcId= "barman", notOpenEnterLocation= true, eventForRun= {needSeasonDate= {{"easter"}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 9}},
      [2]= {textId= 2, give= {{"easter_egg_2", 1}}},
      [3]= {textId= 3},
    },
    choiceTable= {
      [1]= {textId= 1, need= {{"easter_egg_1", 1, true}}, isAlwaysVisible= true, skipTime= 600, goToEpisode= {2, 3}},
      [9]= {textId= {"baseTalk", "leave"}},
    }},
}
