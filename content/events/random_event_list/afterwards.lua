-- What the survivor meets once the main story has ended. `ending` is 1 after the broadcast, 2 for a donor, 3 for the drowned.
return {
  {id= "after_forecast", imageId= "tale_mast", trigger= "afterSleep", chance= 0.25,
    eventForRun= {needWeather= {{"winter_tag", isInvert= true}},
      needState= {{{"memory", "after_forecast"}, 1, isInvert= true}, {{"memory", "ending"}, 1}}},
    episodeTable= {
      [1]= {textId= 1, setState= {{{"memory", "after_forecast"}, 1}}, choiceList= {1, 2}},
      [2]= {textId= 2, exp= 600},
      [3]= {textId= 3, exp= 400, character= {energy= 20}, isStateLimit= true},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
      [2]= {textId= 2, goToEpisode= 3},
    }},
  {id= "after_needle", imageId= "tale_child", trigger= "time", chance= 0.04,
    eventForRun= {needState= {{{"memory", "after_needle"}, 1, isInvert= true}, {{"memory", "ending"}, 1, ">="}}},
    episodeTable= {
      [1]= {textId= 1, setState= {{{"memory", "after_needle"}, 1}}, choiceList= {1, 2, 3}},
      [2]= {textId= 2, exp= 500, give= {{"mushroom", 1}}},
      [3]= {textId= 3, exp= 700},
      [4]= {textId= 4, exp= 500},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, character= {hp= -1}},
      [2]= {textId= 2, goToEpisode= 3},
      [3]= {textId= 3, goToEpisode= 4, skipTime= 3600, isShowTime= true},
    }},
  {id= "after_quota", imageId= "tale_lorry", trigger= "time", chance= 0.04,
    eventForRun= {needState= {{{"memory", "after_quota"}, 1, isInvert= true}, {{"memory", "ending"}, 2}}},
    episodeTable= {
      [1]= {textId= 1, setState= {{{"memory", "after_quota"}, 1}}, choiceList= {1, 2}},
      [2]= {textId= 2, exp= 500, character= {energy= 40}, isStateLimit= true},
      [3]= {textId= 3, exp= 400, give= {{"string", 6}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, skipTime= 21600, isShowTime= true},
      [2]= {textId= 2, goToEpisode= 3},
    }},
  {id= "after_drowned", imageId= "far_clerk", trigger= "time", chance= 0.04,
    eventForRun= {needState= {{{"memory", "after_drowned"}, 1, isInvert= true}, {{"memory", "ending"}, 3}}},
    episodeTable= {
      [1]= {textId= 1, setState= {{{"memory", "after_drowned"}, 1}}, choiceList= {1, 2}},
      [2]= {textId= 2, exp= 500, character= {energy= -10}},
      [3]= {textId= 3, exp= 600},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
      [2]= {textId= 2, goToEpisode= 3},
    }},
}
