-- How companions are won: with the right thing, or the hard way. Who is passed by is met again.
return {
  {id= "raven_in_wire", imageId= "meet_raven", trigger= "time", chance= 0.02,
    eventForRun= {needAlly= {{"raven", isInvert= true}}, needLevel= {6}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 3}},
      [2]= {textId= 2, exp= 40, addAlly= {{"raven", 1, hp= 70}}},
      [3]= {textId= 3, exp= 40, character= {hp= -6}, addAlly= {{"raven", 1, hp= 70, food= 30}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, need= {{"trapie", 1, true}}, isAlwaysVisible= true},
      [2]= {textId= 2, goToEpisode= 3, isSaveLife= true},
      [3]= {textId= 3},
    }},
  {id= "wolf_at_the_fire", imageId= "meet_wolf", trigger= "afterSleep", chance= 0.12,
    eventForRun= {needAlly= {{"wolf", isInvert= true}}, needLevel= {12}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 3}},
      [2]= {textId= 2, exp= 40, addAlly= {{"wolf", 1, hp= 70}}},
      [3]= {textId= 3, exp= 40, addAlly= {{"wolf", 1, hp= 70, food= 30}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, need= {{"raw_meat_tag", 1, true}}, isAlwaysVisible= true},
      [2]= {textId= 2, goToEpisode= 3, skipTime= 14400, isShowTime= true},
      [3]= {textId= 3},
    }},
  {id= "fur_farm", imageId= "meet_polar_fox", trigger= "time", chance= 0.01,
    eventForRun= {needAlly= {{"polar_fox", isInvert= true}}, needLevel= {22}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 3}},
      [2]= {textId= 2, exp= 40, addAlly= {{"polar_fox", 1, hp= 70}}},
      [3]= {textId= 3, exp= 40, character= {energy= -30}, addAlly= {{"polar_fox", 1, hp= 70, food= 30}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, need= {{"fresh_fish", 1, true}}, isAlwaysVisible= true},
      [2]= {textId= 2, goToEpisode= 3, skipTime= 3600, isShowTime= true},
      [3]= {textId= 3},
    }},
  {id= "trial_plot", imageId= "meet_pumpkin", trigger= "time", chance= 0.01,
    eventForRun= {needAlly= {{"pumpkin", isInvert= true}}, needLevel= {32}, needCache= {{"zoneLevel", {4, 10}, "range"}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 3}},
      [2]= {textId= 2, exp= 40, addAlly= {{"pumpkin", 1, hp= 70}}},
      [3]= {textId= 3, exp= 40, character= {energy= -25, radiation= 10}, addAlly= {{"pumpkin", 1, hp= 70, food= 30}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, need= {{"bottled_water", 1, true}}, isAlwaysVisible= true},
      [2]= {textId= 2, goToEpisode= 3, skipTime= 7200, isShowTime= true},
      [3]= {textId= 3},
    }},
  {id= "winterers_bear", imageId= "meet_polar_bear", trigger= "time", chance= 0.01,
    eventForRun= {needAlly= {{"polar_bear", isInvert= true}}, needLevel= {45}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 3}},
      [2]= {textId= 2, exp= 40, addAlly= {{"polar_bear", 1, hp= 70}}},
      [3]= {textId= 3, exp= 40, character= {hp= -30}, addAlly= {{"polar_bear", 1, hp= 70, food= 30}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, need= {{"condensed_milk", 1, true}}, isAlwaysVisible= true},
      [2]= {textId= 2, goToEpisode= 3, isSaveLife= true},
      [3]= {textId= 3},
    }},
}
