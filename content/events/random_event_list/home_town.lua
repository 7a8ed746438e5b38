-- What the survivor finds in his own town, once he has been at home: his porch puts it there. And the icebreaker, which
-- has a bunk for him as long as it lies in the bay.
return {
  {id= "home_rocket", imageId= "moment_yard_rocket", isMapIcon= true,
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2}},
      [2]= {textId= 2, exp= 30, choiceList= {2, 0}},
      [3]= {textId= 3, exp= 10},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
      [2]= {textId= 2, goToEpisode= 3},
    }},
  {id= "home_shop", imageId= "moment_debt_book", isMapIcon= true,
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 3}},
      [2]= {textId= 2, exp= 30},
      [3]= {textId= 3, exp= 10},
      [4]= {textId= 4, exp= 10, choiceList= {1, 2}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, need= {{"meat_can_tag", 1, true}}, isAlwaysVisible= true},
      [2]= {textId= 2, goToEpisode= 3},
      [3]= {textId= 3, goToEpisode= 4},
    }},
  {id= "home_neighbours", imageId= "moment_saucer", isMapIcon= true,
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2}},
      [2]= {textId= 2, exp= 30},
      [3]= {textId= 3, exp= 10, give= {{"tea", 1}, {"sugar", 2}}, choiceList= {3, 0}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, need= {{"meat_can_tag", 1, true}}, isAlwaysVisible= true,
        addEventArea= {"home_garage", areaId= "m_3*4-zapolyarnyi"}},
      [2]= {textId= 2, goToEpisode= 3, addEventArea= {"home_garage", areaId= "m_3*4-zapolyarnyi"}},
      [3]= {textId= 1, goToEpisode= 2, need= {{"meat_can_tag", 1, true}}, isAlwaysVisible= true},
    }},
  -- Here the pistol with which he sets out can be mended.
  {id= "home_garage", imageId= "moment_garage", isMapIcon= true,
    episodeTable= {
      [1]= {textId= 1, choiceList= {1}},
      [2]= {textId= 2, exp= 10, give= {{"weapons_parts", 1}, {"oil", 10}}, choiceList= {2, 0}},
      [3]= {textId= 3, exp= 40, give= {{"pm", 1, 40}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
      [2]= {textId= 2, goToEpisode= 3, need= {{"pm_broken", 1, true}, {"weapons_parts", 1, true}, {"oil", 10, true}},
        skipTime= 5400, isShowTime= true, isAlwaysVisible= true},
    }},
  {id= "icebreaker_home", imageId= "event_icebreaker2", isMapIcon= true, isAlwaysFirstEpisode= true, isPauseAfterDeath= true,
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 11, 4, 3}},
      [2]= {textId= 2, character= {food= 50, water= 60, energy= 100, hp= 15}, isStateLimit= true, choiceList= {2, 3}},
      [3]= {textId= 3, npcId= "zoya", choiceList= {2, 3}},
      [4]= {textId= 4, npcId= "zoya", choiceList= {2, 3}},
      [5]= {textId= 5, npcId= "zoya", choiceList= {2, 3}},
      [6]= {textId= 6, exp= 400},
      -- On the bridge, once
      [11]= {textId= {"story", "icebreaker", "episode", 1}, imageId= "story_icebreaker3", choiceList= {12, 13}},
      [12]= {textId= {"story", "icebreaker", "episode", 2}, imageId= "event_event11", choiceList= {13, 3}},
      [13]= {textId= {"story", "icebreaker", "episode", 3}, imageId= "event_icebreaker4",
        setState= {{{"memory", "story_icebreaker"}, 1}}, choiceList= {14, 15}},
      [14]= {textId= {"story", "icebreaker", "episode", 4}, imageId= "story_icebreaker7", exp= 40, choiceList= {16}},
      [15]= {textId= {"story", "icebreaker", "episode", 5}, imageId= "story_icebreaker7", exp= 40, choiceList= {16}},
      [16]= {textId= {"story", "icebreaker", "episode", 6}, imageId= "story_icebreaker3", choiceList= {17, 18}},
      [17]= {textId= {"story", "icebreaker", "episode", 7}, imageId= "story_icebreaker3", exp= 30, give= {{"vegetable", 4}}, choiceList= {2, 3}},
      [18]= {textId= {"story", "icebreaker", "episode", 8}, imageId= "event_event11", exp= 50, choiceList= {2, 3}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, need= {{"fresh_fish", 2, true}}, skipTime= 28800, isShowTime= true, isAlwaysVisible= true},
      [2]= {textId= 2, goToEpisode= {3, 4, {episodeId= 5, needState= {{{"memory", "ending"}, 1, ">=", isInvert= true}}}}},
      [3]= {textId= 3, isEventPause= true},
      [4]= {textId= 4, goToEpisode= 6, needLevel= {25}},
      [11]= {textId= {"story", "icebreaker", "choice", 1}, goToEpisode= 11, needState= {{{"memory", "story_icebreaker"}, 1, isInvert= true}}},
      [12]= {textId= {"story", "icebreaker", "choice", 2}, goToEpisode= 12},
      [13]= {textId= {"story", "icebreaker", "choice", 3}, goToEpisode= 13, skipTime= 14400, isShowTime= true, character= {energy= -10}},
      [14]= {textId= {"story", "icebreaker", "choice", 4}, goToEpisode= 14},
      [15]= {textId= {"story", "icebreaker", "choice", 5}, goToEpisode= 15, need= {{"spirits_tag", 1, true}}, isAlwaysVisible= true},
      [16]= {textId= {"story", "icebreaker", "choice", 6}, goToEpisode= 16},
      [17]= {textId= {"story", "icebreaker", "choice", 7}, goToEpisode= 17},
      [18]= {textId= {"story", "icebreaker", "choice", 8}, goToEpisode= 18},
    }},
}
