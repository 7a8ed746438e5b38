-- What the events of one kind have in common. An event names one as its `template` and adds its own to any page or answer.
return {
  -- A door behind which people live, or might: in a town, or where they lived outside one.
  {id= "house_door", trigger= "enterToArea",
    eventForRun= {needArea= {{"areaType", 1, isOr= true}, {{"tagTable", "site_house_tag"}, true}}}},

  -- Two ways to do it: the first answer leads to page 2, the second to page 3.
  {id= "job_work", isPauseAfterDeath= true,
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 9}},
      [2]= {textId= 2, setQuestKey= {{"way", 1}}},
      [3]= {textId= 3, setQuestKey= {{"way", 2}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, isAlwaysVisible= true},
      [2]= {textId= 2, goToEpisode= 3, isAlwaysVisible= true},
      [9]= {textId= {"job", "later"}, isEventPause= true},
    }},
  {id= "job_fight", template= "job_work", choiceTable= {[1]= {onAfterLose= {goToEpisode= 1}}}},

  -- The first answer shows on page 2 how things really stand; the other two decide it.
  {id= "job_turn", isPauseAfterDeath= true,
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 9}},
      [2]= {textId= 2, choiceList= {2, 3}},
      [3]= {textId= 3, setQuestKey= {{"way", 1}}},
      [4]= {textId= 4, setQuestKey= {{"way", 2}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, isAlwaysVisible= true},
      [2]= {textId= 2, goToEpisode= 3},
      [3]= {textId= 3, goToEpisode= 4},
      [9]= {textId= {"job", "later"}, isEventPause= true},
    }},
  {id= "job_fight_turn", template= "job_turn", choiceTable= {[1]= {onAfterLose= {goToEpisode= 1}}}},

  -- The same two as a talk at a base, where whoever puts it off stays inside.
  {id= "job_base_work", template= "job_work", npcId= "barman", notOpenEnterLocation= true},
  {id= "job_base_turn", template= "job_turn", npcId= "barman", notOpenEnterLocation= true},
  -- Somebody there waits for something.
  {id= "job_handover", npcId= "barman", notOpenEnterLocation= true, isPauseAfterDeath= true,
    episodeTable= {[1]= {textId= 1, choiceList= {1, 9}}, [2]= {textId= 2, setQuestKey= {{"way", 1}}}},
    choiceTable= {
      [1]= {textId= {"job", "handOver"}, goToEpisode= 2, isAlwaysVisible= true},
      [9]= {textId= {"job", "later"}, isEventPause= true},
    }},
  {id= "job_goods", template= "job_handover", choiceTable= {[1]= {needBarQuestStep= {{"order", 3}}, isConsumeBarQuestStepItem= true}}},

  -- A job that is offered on the road.
  {id= "lead", trigger= "time", chance= 0.005,
    eventForRun= {needCache= {{"zoneLevel", {2, 7}, "range"}}},
    episodeTable= {[1]= {textId= 1, choiceList= {1, 2}}},
    choiceTable= {[1]= {textId= 1}, [2]= {textId= {"job", "decline"}}}},

  -- A side quest begins on the road, at a door or with somebody at a base. Whoever declines may be asked again.
  {id= "side_offer", isOfferedAgain= true, choiceTable= {[20]= {textId= {"job", "decline"}}}},
  {id= "side_road", template= "side_offer", trigger= "time", chance= 0.02,
    eventForRun= {needLevel= {4}}},
  {id= "side_note", template= "side_offer", trigger= "enterToArea", chance= 0.7,
    eventForRun= {needLevel= {4}, needArea= {{"areaType", 1, isOr= true}, {{"tagTable", "site_house_tag"}, true}}}},
  {id= "side_request", template= "side_offer", isQuestIcon= true, notOpenEnterLocation= true},
  -- Where it leads. The place waits until its last page has moved the quest on.
  {id= "side_place", isPauseAfterDeath= true, choiceTable= {[20]= {textId= {"job", "later"}, isEventPause= true}}},
  -- What the one who asked says meanwhile, at the end and ever after. It has his id, so that a step can mark him.
  {id= "side_talk", isEpisodeOrderFromEnd= true, notOpenEnterLocation= true},

  -- A debtor of the Reaper's has his say on page 2; there is no way round the fight.
  {id= "reaper_debtor", isPauseAfterDeath= true,
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 9}},
      [2]= {textId= 2, choiceList= {2, 9}},
      [3]= {textId= 3, setQuestKey= {{"way", 1}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
      [2]= {textId= 2, onAfterWin= {goToEpisode= 3}, onAfterLose= {isEventPause= true}},
      [9]= {textId= {"job", "later"}, isEventPause= true},
    }},
  -- The restless dead are fought, or given what they want.
  {id= "reaper_restless", template= "job_fight", choiceTable= {[1]= {enemyEventGroup= {id= "halloween_standart"}}}},
  -- A stop of a holiday's story. Page 2 moves the quest on; so does page 3 where there are two ways.
  {id= "feast_stop", template= "side_place", episodeTable= {[1]= {textId= 1, choiceList= {1, 20}}, [2]= {textId= 2}},
    choiceTable= {[1]= {textId= 1, goToEpisode= 2}}},
  {id= "feast_fight", template= "feast_stop", choiceTable= {[1]= {onAfterLose= {isEventPause= true}}}},
  {id= "feast_fork", template= "feast_stop", episodeTable= {[1]= {choiceList= {1, 2, 20}}, [3]= {textId= 3}},
    choiceTable= {[2]= {textId= 2, goToEpisode= 3, isAlwaysVisible= true}}},
  -- Sasha at another of her houses. Each has its turn.
  {id= "sasha_again", nameId= {"story", "sasha", "name"}, trigger= "time", chance= 0.08,
    eventForRun= {needCache= {{"zoneLevel", {6, 10}, "range"}}},
    episodeTable= {{exp= 150, setState= {{{"memory", "sasha_houses"}, 1, "+"}}}}},
  -- What is met on the road at Easter.
  {id= "easter_road", trigger= "time",
    eventForRun= {needSeasonDate= {{"easter"}}, needLevel= {3}},
    choiceTable= {[20]= {textId= {"job", "decline"}}}},

  -- Somebody tells about his base on page 1, and about the trains on page 2.
  {id= "base_talk", notOpenEnterLocation= true,
    episodeTable= {[1]= {textId= 1, choiceList= {1, 9}}, [2]= {textId= 2, choiceList= {9}}},
    choiceTable= {[1]= {textId= {"baseTalk", "trains"}, goToEpisode= 2, needState= {{{"memory", "ending"}, 1, ">=", isInvert= true}}},
      [9]= {textId= {"baseTalk", "leave"}}}},
  -- He also asks for something on page 3; answer 3 needs it.
  {id= "base_favour", notOpenEnterLocation= true,
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 9}},
      [2]= {textId= 2, choiceList= {2, 9}},
      [3]= {textId= 3, choiceList= {3, 9}},
      [4]= {textId= 4, choiceList= {9}},
    },
    choiceTable= {
      [1]= {textId= {"baseTalk", "trains"}, goToEpisode= 2, needState= {{{"memory", "ending"}, 1, ">=", isInvert= true}}},
      [2]= {textId= {"baseTalk", "help"}, goToEpisode= 3},
      [3]= {textId= {"baseTalk", "give"}, goToEpisode= 4, isAlwaysVisible= true},
      [9]= {textId= {"baseTalk", "leave"}},
    }},

  -- A word about a job, with nothing to decide; and a helper's, who says something else once he is back.
  {id= "winter_talk", npcId= "snowmaiden", imageId= "event_new_year", episodeTable= {{textId= 1}}},
  {id= "winter_helper_talk", imageId= "event_new_year", isEpisodeOrderFromEnd= true,
    episodeTable= {{textId= 1, npcId= "snowmaiden"}, {textId= 2}}},
  -- The second answer fights the one who has the thing. The last two say what becomes of him.
  {id= "winter_boss", isPauseAfterDeath= true,
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 9}},
      [2]= {textId= 2, choiceList= {2, 9}},
      [3]= {textId= 3, choiceList= {3, 4}},
      [4]= {textId= 4, setQuestKey= {{"way", 1}}},
      [5]= {textId= 5, setQuestKey= {{"way", 2}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
      [2]= {textId= 2, onAfterWin= {goToEpisode= 3}, onAfterLose= {goToEpisode= 2}},
      [3]= {textId= 3, goToEpisode= 4},
      [4]= {textId= 4, goToEpisode= 5},
      [9]= {textId= {"job", "later"}, isEventPause= true},
    }},

  -- Feasts tear holes into the country. Those who come through are sent back, and try again some days later.
  {id= "rift", nameId= {"city", "portal"},
    episodeTable= {[1]= {textId= {"rift", "meet"}, choiceList= {1, 9}}, [2]= {textId= {"rift", "won"}}},
    choiceTable= {
      [1]= {textId= {"rift", "fight"}, onAfterWin= {goToEpisode= 2}, onAfterLose= {isEventPause= true}},
      [9]= {textId= {"job", "later"}, isEventPause= true},
    }},
  -- A boss by the road, who comes again when the survivor has grown. Each of his events has its own `memory` of that.
  {id= "road_boss", trigger= "time", chance= 0.02, isOfferedAgain= true,
    episodeTable= {[1]= {choiceList= {1, 9}}, [2]= {}},
    choiceTable= {[1]= {isAlwaysVisible= true, onAfterWin= {goToEpisode= 2}}, [9]= {textId= "storyNotNow"}}},
  {id= "ice_toll", template= "road_boss", imageId= "winter_sledge", nameId= {"enemies", "ice_brigand_boss"},
    eventForRun= {needSeasonDate= {{"new_year"}}},
    episodeTable= {[1]= {textId= {"iceToll", "meet"}}, [2]= {textId= {"iceToll", "won"}}}, choiceTable= {{textId= {"iceToll", "fight"}}}},
  -- An ice key opens what the snowmen guard there.
  {id= "ice_fortress", trigger= "time", chance= 0.02, isOfferedAgain= true, imageId= "winter_queen", nameId= {"iceFortress", "name"},
    eventForRun= {needSeasonDate= {{"new_year"}}, notBiome= {10}},
    episodeTable= {
      [1]= {textId= {"iceFortress", "meet"}, choiceList= {1, 9}},
      [2]= {textId= {"iceFortress", "won"}, choiceList= {2, 8}},
      [3]= {textId= {"iceFortress", "opened"}},
    },
    choiceTable= {
      [1]= {textId= {"iceFortress", "storm"}, isAlwaysVisible= true, enemyEventGroup= {id= "gen_new_year_standart"}, onAfterWin= {goToEpisode= 2}},
      [2]= {textId= {"iceFortress", "open"}, isAlwaysVisible= true, need= {{"ice_key", 1, true}}, goToEpisode= 3},
      [8]= {textId= {"job", "decline"}},
      [9]= {textId= "storyNotNow"},
    }},
  {id= "bonebreaker_pit", template= "road_boss", imageId= "emba_giant", nameId= {"enemies", "boss_bonebreaker"},
    eventForRun= {needSeasonDate= {{"emba_event"}}, notBiome= {10}},
    episodeTable= {[1]= {textId= {"bonebreakerLair", "meet"}}, [2]= {textId= {"bonebreakerLair", "won"}}},
    choiceTable= {{textId= {"bonebreakerLair", "fight"}}}},

  -- One deed, mostly a fight with what the spores have made, and a page on what it has shown.
  {id= "emba_deed", isPauseAfterDeath= true, imageId= "emba_walkers",
    episodeTable= {[1]= {textId= 1, choiceList= {1, 9}}, [2]= {textId= 2}},
    choiceTable= {[1]= {textId= 1, goToEpisode= 2}, [9]= {textId= {"job", "later"}, isEventPause= true}}},
  {id= "emba_fight", template= "emba_deed", choiceTable= {{enemyGroup= {id= "biomutant"}, onAfterLose= {goToEpisode= 1}}}},
}
