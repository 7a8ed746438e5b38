-- The mutual aid fund of the railways lends to whoever once paid in, and calls for it where he keeps his things. What it
-- took can be had back.
return {
  {id= "mutual_fund", imageId= "event_handcar", trigger= "time", chance= 0.03, isEpisodeOrderFromEnd= true,
    episodeStart= {1, {episodeId= 5, needWeather= {"winter_tag"}}},
    eventForRun= {needCache= {{"zoneLevel", {2, 7}, "range"}}, needLevel= {8},
      needState= {{{"memory", "mutual_fund"}, 1, isInvert= true}}},
    episodeTable= {
      [1]= {textId= 1, setState= {{{"memory", "mutual_fund"}, 1}}, choiceList= {1, 5, 2, 3, 4}},
      [2]= {textId= 2, isEpisodeSave= true, setState= {{"deathDebt", 70, "+"}},
        give= {{"stewed_meat", 6}, {"tt_ammo", 12}, {"bint", 3}}},
      [3]= {textId= 3, choiceList= {1, 5, 3, 4}},
      [4]= {textId= 4, imageId= "event_handcar6", exp= 60, setPeriodDay= {{"min", 0}, {"hour", 7}}},
      [5]= {textId= 1, imageId= "event_handcar5", setState= {{{"memory", "mutual_fund"}, 1}}, choiceList= {1, 5, 2, 3, 4}},
      [6]= {textId= 5, isEpisodeSave= true, setState= {{"deathDebt", 110, "+"}},
        give= {{"stewed_meat", 12}, {"tt_ammo", 24}, {"bint", 6}}},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
      [2]= {textId= 2, goToEpisode= 3},
      -- On the line from Leningrad to Moscow, as far as the first houses of Tver
      [3]= {textId= 3, goToEpisode= 4, isPickUpAll= true, teleportTo= {x= 2.53, y= 3.644}, skipTime= 43200, isShowTime= true,
        character= {energy= -50, food= -20, water= -20}, isCheckCharacter= true,
        needState= {{{"position", "x"}, {2.4, 2.95}, "range"}, {{"position", "y"}, {2.85, 3.5}, "range"}}},
      [4]= {textId= 4},
      [5]= {textId= 5, goToEpisode= 6, needReputation= 100},
    }},
  -- After the third parting she stays away until the fund has taken something again.
  {id= "fund_receipt", imageId= "event_handcar2", trigger= "time", chance= 0.02, isOfferedAgain= true,
    eventForRun= {needState= {{{"itemListLoss", 1, 2}, 0, ">"}, {{"memory", "fund_partings"}, 3, "<"}}},
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 3, 4}},
      [2]= {textId= 2, setState= {{{"memory", "fund_recount"}, 1}}, giveItemsLoss= {limitCount= 1}, choiceList= {2, 3, 4}},
      [3]= {textId= 3, imageId= "event_handcar3", exp= 60, setState= {{"deathDebt", 0}}, giveItemsLoss= {limitPercent= 1}},
      [4]= {textId= 4, imageId= "event_handcar4", exp= 120, setState= {{{"memory", "fund_audit"}, 1}}, choiceList= {5, 0}},
      [5]= {textId= 5},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2, needState= {{{"memory", "fund_recount"}, 1, isInvert= true}}},
      [2]= {textId= 2, goToEpisode= 3, need= {{"meat_can_tag", 5, true}}, isAlwaysVisible= true},
      [3]= {textId= 3, goToEpisode= 4, skipTime= 28800, isShowTime= true, character= {energy= -20},
        needState= {{{"memory", "fund_audit"}, 1, isInvert= true}}},
      [4]= {textId= 4, setState= {{{"memory", "fund_partings"}, 1, "+"}}},
      [5]= {textId= 5, goToEpisode= 5, addEventArea= {"fund_meeting", isLocation= true, areaType= 3, tagList= {"train_tag"}}},
    }},
  -- It breaks up when it has waited for two days, and the dead are struck off.
  {id= "fund_meeting", imageId= "tale_train", isMapIcon= true, timeRemove= 172800, isRemoveAfterDeath= true,
    episodeTable= {
      [1]= {textId= 1, choiceList= {1, 2, 3}},
      [2]= {textId= 2, addPointPerk= 1, setState= {{"deathDebt", 0}}, giveItemsLoss= {limitPercent= 1}},
      [3]= {textId= 3, exp= 150, character= {food= 30, water= 30, energy= 30}, isStateLimit= true},
    },
    choiceTable= {
      [1]= {textId= 1, goToEpisode= 2},
      [2]= {textId= 2, goToEpisode= 3},
      [3]= {textId= 3, isEventPause= true},
    }},
}
