-- The morning after a dream of home. The dream itself is a step of `familyMatters`.
return {
  {id= "dream_of_home", imageId= "tale_dawn", isAlwaysBg= true, bgData= {image= "image/background/2.jpg"},
    trigger= "afterSleep", chance= 1, eventForRun= {needState= {{{"memory", "dreams_due"}, 1, ">="}}},
    isEpisodeOrderFromEnd= true, episodeStart= {1,
      {episodeId= 2, needState= {{{"memory", "dreams"}, 1}}},
      {episodeId= 3, needState= {{{"memory", "dreams"}, 2}}},
      {episodeId= 4, needState= {{{"memory", "dreams"}, 3}}},
      {episodeId= 5, needState= {{{"memory", "dreams"}, 4}}},
      {episodeId= 6, needState= {{{"memory", "dreams"}, 5}}},
      {episodeId= 7, needState= {{{"memory", "dreams"}, 6}}},
    },
    episodeTable= {
      [1]= {textId= {"quests", "familyMatters", "1_up"}, choiceList= {1}},
      [2]= {textId= {"quests", "familyMatters", "2_up"}, choiceList= {1}},
      [3]= {textId= {"quests", "familyMatters", "3_up"}, choiceList= {1}},
      [4]= {textId= {"quests", "familyMatters", "4_up"}, choiceList= {1}},
      [5]= {textId= {"quests", "familyMatters", "5_up"}, choiceList= {1}},
      [6]= {textId= {"quests", "familyMatters", "6_up"}, choiceList= {1}},
      [7]= {textId= {"quests", "familyMatters", "7_up"}, choiceList= {1}},
    },
    choiceTable= {
      [1]= {textId= 1, setState= {{{"memory", "dreams_due"}, 1, "-"}, {{"memory", "dreams"}, 1, "+"}}},
    }},
}
