-- The Emba expedition: what the biologist says, and what is found for him.
return {
  {id= "emba_intro", imageId= "emba_walkers", episodeTable= {{textId= 1, choiceList= {1}}},
    choiceTable= {{textId= 1, setQuestStep= {{"emba_intro", 1}}}}},
  {id= "emba_introman", npcId= "emba_introman", isEpisodeOrderFromEnd= true, notOpenEnterLocation= true,
    eventForRun= {needQuestState= {{"emba_intro", 0, ">"}}},
    episodeStart= {1, {episodeId= 3, needQuestState= {{"emba_intro", 2}, {"project_emba", 0, ">"}}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 9}},
      [2]= {textId= 2, setQuestStep= {{"emba_intro", 2}, {"project_emba", 1}}},
      [3]= {textId= 3, choiceList= {2, 3, 9}},
      [4]= {textId= 4},
      [5]= {textId= 5},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
      [2]= {textId= 2, goToEpisode= 4, setWorkshopBase= {"emba_laboratory"}},
      [3]= {textId= 3, goToEpisode= 5, addBarQuest= {"emba_samples"}},
      [9]= {textId= {"baseTalk", "leave"}},
    }},

  -- On the roads
  {id= "emba_walker", template= "emba_fight", episodeTable= {[2]= {setQuestStep= {{"project_emba", 2}}, give= {{"emba_mushroom", 3}}}}},
  {id= "emba_bus_stop", template= "emba_fight", episodeTable= {[2]= {setQuestStep= {{"project_emba", 7}}}}},
  {id= "emba_cordon", template= "emba_deed", npcId= "beketova", episodeTable= {[2]= {setQuestStep= {{"project_emba", 10}}}},
    choiceTable= {{enemyEventGroup= {id= "emba_def_easy"}, onAfterLose= {goToEpisode= 1}}}},
  {id= "emba_well", template= "emba_deed", imageId= "emba_village", episodeTable= {[2]= {setQuestStep= {{"project_emba", 13}}}},
    choiceTable= {{need= {{"emba_herbicide", 1, true}}, isAlwaysVisible= true}}},
  {id= "emba_courier", template= "emba_fight", episodeTable= {[2]= {setQuestStep= {{"project_emba", 15}}}}},
  {id= "emba_convoy", template= "emba_fight", episodeTable= {[2]= {setQuestStep= {{"project_emba", 18}}}}},
  {id= "emba_loader", template= "emba_deed", imageId= "emba_giant", episodeTable= {[2]= {setQuestStep= {{"project_emba", 24}}}},
    choiceTable= {{enemyId= "emba_loader", onAfterLose= {goToEpisode= 1}}}},
  {id= "emba_doorstep", template= "emba_deed", imageId= "emba_village",
    episodeTable= {
      [1]= {choiceList= {1, 2, 9}},
      [2]= {setQuestStep= {{"project_emba", 28}}},
      [3]= {textId= 3, setQuestStep= {{"project_emba", 28}}},
    },
    choiceTable= {[2]= {textId= 2, goToEpisode= 3, skipTime= 7200, isShowTime= true}}},

  -- In the town
  {id= "emba_gate", template= "emba_fight", imageId= "emba_town", episodeTable= {[2]= {setQuestStep= {{"project_emba", 33}}}}},
  {id= "emba_guardroom", template= "emba_deed", npcId= "beketova", episodeTable= {[2]= {setQuestStep= {{"project_emba", 36}}}},
    choiceTable= {{enemyEventGroup= {id= "emba_def_easy"}, onAfterLose= {goToEpisode= 1}}}},
  {id= "emba_aerial", template= "emba_fight", imageId= "emba_town", episodeTable= {[2]= {setQuestStep= {{"project_emba", 40}}}}},
  {id= "emba_shaft", template= "emba_deed", imageId= "emba_giant", episodeTable= {[2]= {setQuestStep= {{"project_emba", 42}}}},
    choiceTable= {{enemyId= "emba_loader", onAfterLose= {goToEpisode= 1}}}},
  {id= "emba_block", template= "emba_fight", imageId= "emba_corridor", episodeTable= {[2]= {setQuestStep= {{"project_emba", 46}}}}},
  {id= "emba_bell", template= "emba_deed", imageId= "emba_giant",
    episodeTable= {
      [2]= {choiceList= {2, 3}, npcId= "emba_introman"},
      [3]= {textId= 3, imageId= "emba_corridor", setQuestStep= {{"project_emba", 51}}, give= {{"emba_biomass", 12}}},
      [4]= {textId= 4, imageId= "emba_town", setQuestStep= {{"project_emba", 51}}, give= {{"emba_herbicide", 6}}},
    },
    choiceTable= {
      [1]= {enemyId= "emba_loader_last", onAfterLose= {goToEpisode= 1}},
      [2]= {textId= 2, goToEpisode= 3},
      [3]= {textId= 3, goToEpisode= 4},
    }},

  -- The jobs
  {id= "job_emba_samples", template= "emba_fight", episodeTable= {[2]= {setQuestKey= {{"way", 1}}}}},
  {id= "job_emba_patrol", template= "emba_deed", episodeTable= {[2]= {setQuestKey= {{"way", 1}}}},
    choiceTable= {{enemyEventGroup= {id= "emba_def_easy"}, onAfterLose= {goToEpisode= 1}}}},
  {id= "job_emba_barn", template= "job_fight", imageId= "emba_village", choiceTable= {
    {enemyGroup= {id= "biomutant"}}, {need= {{"emba_herbicide", 1, true}}, skipTime= 3600, isShowTime= true}}},
  {id= "job_emba_disks", template= "job_fight", imageId= "emba_walkers", choiceTable= {
    {enemyGroup= {id= "biomutant"}}, {skipTime= 28800, isShowTime= true, character= {energy= -25}}}},
  {id= "job_emba_double", template= "job_fight", imageId= "emba_double", choiceTable= {
    {enemyId= "emba_double"}, {skipTime= 28800, isShowTime= true}}},

  -- The lair of the bonebreaker
  {id= "bonebreaker_pit_1", template= "bonebreaker_pit", eventForRun= {needLevel= {36, 49}, needState= {{{"memory", "bonebreaker_pit"}, 1, isInvert= true}}},
    episodeTable= {[2]= {setState= {{{"memory", "bonebreaker_pit"}, 1}}}}, choiceTable= {{enemyId= "biomutant_boss_2_5"}}},
  {id= "bonebreaker_pit_2", template= "bonebreaker_pit", eventForRun= {needLevel= {50, 59}, needState= {{{"memory", "bonebreaker_pit"}, 2, isInvert= true}}},
    episodeTable= {[2]= {setState= {{{"memory", "bonebreaker_pit"}, 2}}}}, choiceTable= {{enemyId= "biomutant_boss_2_6"}}},
  {id= "bonebreaker_pit_3", template= "bonebreaker_pit", eventForRun= {needLevel= {60, 76}, needState= {{{"memory", "bonebreaker_pit"}, 3, isInvert= true}}},
    episodeTable= {[2]= {setState= {{{"memory", "bonebreaker_pit"}, 3}}}}, choiceTable= {{enemyId= "biomutant_boss_2_7"}}},
  {id= "bonebreaker_pit_4", template= "bonebreaker_pit", eventForRun= {needLevel= {77}, needState= {{{"memory", "bonebreaker_pit"}, 4, isInvert= true}}},
    episodeTable= {[2]= {setState= {{{"memory", "bonebreaker_pit"}, 4}}}}, choiceTable= {{enemyId= "biomutant_boss_2_8"}}},
}
