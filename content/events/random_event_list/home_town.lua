-- What the survivor finds in his own town, once he has been at home: his porch puts it there.
return {
  {id= "home_rocket", imageId= "story_gosti18", isMapIcon= true,
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2}},
      [2]= {textId= 2, exp= 30, choiceList= {2, 0}},
      [3]= {textId= 3, exp= 10},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
      [2]= {textId= 2, goToEpisode= 3},
    }},
  {id= "home_shop", imageId= "story_sasha13", isMapIcon= true,
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 3}},
      [2]= {textId= 2, exp= 30},
      [3]= {textId= 3, exp= 10},
      [4]= {textId= 4, exp= 10, choiceList= {1, 2}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, need= {{"beef_can", 1, true}}, isAlwaysVisible= true},
      [2]= {textId= 2, goToEpisode= 3},
      [3]= {textId= 3, goToEpisode= 4},
    }},
  {id= "home_neighbours", imageId= "event_living_room", isMapIcon= true,
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2}},
      [2]= {textId= 2, exp= 30},
      [3]= {textId= 3, exp= 10, give= {{"tea", 1}, {"sugar", 2}}, choiceList= {1, 0}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, need= {{"beef_can", 1, true}}, isAlwaysVisible= true},
      [2]= {textId= 2, goToEpisode= 3},
    }},
}
