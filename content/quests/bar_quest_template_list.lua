-- What jobs of a kind have in common. A job names one as its `template`, and may say otherwise down to one field of one step.
-- An `addEventArea` that names no event means the job's own, "job_<id>". Its pages tell how the job went by the key `way`:
-- 1 as it was ordered, 2 in a way that pays less and is remembered longer, 3 against the client.
return {
  {id= "job", isNotice= true, isOnlyOne= true, isArrowMap= true, minuteGen= 3,
    stepList= {{beforeTextId= "text"}},
    rewardList= {{expGen= 0.4, reputationGen= 1, currencyWorthGen= 2}, {expGen= 0.4, reputationGen= 1.6, currencyWorthGen= 1.4}},
    failList= {{reputation= -5}, {reputation= -30}}},

  -- Go to a place, settle the matter there, and come back.
  {id= "trip", template= "job", category= "travel", difficulty= 1, iconFile= "job_trip",
    rewardList= {{currencyWorthGen= 3}, {currencyWorthGen= 2.1}}, stepList= {
    {textId= {"job", "go"}, nextId= {2, 3, 6}},
    {addEventArea= {isCreateLocation= true, range= {25, 50}, needBiome= {0, 6, 2}}, needQuestKey= {{"way", 1}},
      textId= {"job", "back"}, nextId= 4},
    {needQuestKey= {{"way", 2}}, textId= {"job", "backOtherwise"}, nextId= 5},
    {isNeedParentBase= true, isComplete= true},
    {isNeedParentBase= true, isComplete= true, rewardId= 2},
    {needQuestKey= {{"way", 3}}, isFailed= true, failId= 2},
  }},
  {id= "raid", template= "trip", category= "fight", difficulty= 2, iconFile= "job_fight", minuteGen= 4,
    rewardList= {{currencyWorthGen= 2}, {currencyWorthGen= 1.4}}, stepList= {[2]= {addEventArea= {range= {15, 30}, imageFile= "bandits"}}}},

  -- Talk to somebody at the base, and it is over.
  {id= "chore", template= "job", category= "base_quest", difficulty= 1, iconFile= "job_chore", minuteGen= 1, isArrowMap= false, stepList= {
    {textId= {"job", "talk"}, nextId= {2, 3}},
    {addEventArea= {isParentBaseNpc= true}, needQuestKey= {{"way", 1}}, isComplete= true},
    {needQuestKey= {{"way", 2}}, isComplete= true, rewardId= 2},
  }},
  -- Bring what the job's `generateItemTable` draws for "goods". The third step is never entered: it is the waybill that the
  -- bar shows and the client checks.
  {id= "goods", template= "job", category= "order", difficulty= 1, iconFile= "job_order", isArrowMap= false,
    rewardList= {{currencyWorthGen= 1}}, stepList= {
    {textId= {"job", "bring"}},
    {addEventArea= {isParentBaseNpc= true}, needVisible= {{"goods", 1}}, needQuestKey= {{"way", 1}}, isComplete= true},
    {need= {{"goods", 1}}, isShowBarNeed= true, isComplete= true},
  }},
  -- Kill, or sell, so many; then come for the pay.
  {id= "tally", template= "job", category= "fight", difficulty= 1, iconFile= "job_hunt", stepList= {
    {textId= {"job", "hunt"}},
    {textId= {"job", "back"}},
    {isNeedParentBase= true, isComplete= true},
  }},
  -- Take something to a neighbouring base, where it is paid by the kilometre.
  {id= "carriage", template= "job", category= "travel", difficulty= 2, iconFile= "job_carriage", minuteGen= 5, isFailAfterDeath= true,
    stepList= {{textId= {"job", "carry"}}, {addEventArea= {isNearBaseNpc= true}, needQuestKey= {{"way", 1}}, isComplete= true}},
    rewardList= {{currencyWorthKmMult= 2}}},
  -- The Reaper's errands are settled at the place, and he pays at once, wherever that is.
  {id= "reaper_errand", isNotice= true, isOnlyOne= true, isArrowMap= true, iconFile= "job_night", stepList= {
    {beforeTextId= "text", textId= {"job", "go"}},
    {addEventArea= {isCreateLocation= true, range= {8, 16}, needBiome= {0, 6, 2}, imageFile= "place_halloween"},
      needQuestKey= {{"way", 0, ">"}}, isComplete= true},
  }},
  {id= "reaper_hunt", template= "reaper_errand", category= "halloween", difficulty= 2, minuteGen= 2,
    rewardList= {{expGen= 0.4, addEventCurrency= {{"halloween_coin", 25}, {"halloween_soul", 30}}, addSeasonExp= {{"halloween", 40}}}}},
  {id= "reaper_contract", template= "reaper_errand", category= "halloween_boss", isDisposable= true, notCancelQuest= true, minuteGen= 5,
    stepList= {[2]= {addEventArea= {range= {12, 24}}}}, rewardList= {{expGen= 0.5}}},
  {id= "reaper_minion", template= "reaper_errand", category= "halloween_minion", isDisposable= true, notCancelQuest= true, difficulty= 2,
    minuteGen= 3, rewardList= {{expGen= 0.5, addEventCurrency= {{"halloween_soul", 60}}, addSeasonExp= {{"halloween", 100}}}}},
  -- A lead that no bar has given: what is found at the place is all the pay.
  {id= "lead", isNotice= true, isArrowMap= true, difficulty= 1, iconFile= "job_trip", minuteGen= 2, rewardList= {{expGen= 0.5}}, stepList= {
    {beforeTextId= "text", textId= {"job", "go"}},
    {addEventArea= {isCreateLocation= true, range= {10, 25}, needBiome= {0, 6, 2}}, needQuestKey= {{"way", 0, ">"}}, isComplete= true},
  }},

  -- The New Year and the Emba, whose bars stand nowhere: a job is paid at its place.
  {id= "winter_errand", template= "lead", category= "new_year", isOnlyOne= true,
    stepList= {[2]= {addEventArea= {range= {6, 14}, imageFile= "place_new_year"}}},
    rewardList= {{expGen= 0.3, addEventCurrency= {{"ny_balls", 10}, {"ny_cookie", 30}}, addSeasonExp= {{"new_year", 40}}}}},
  {id= "winter_contract", template= "lead", category= "new_year_boss", isOnlyOne= true, isDisposable= true, notCancelQuest= true,
    difficulty= 3, iconFile= "job_star", minuteGen= 5, stepList= {[2]= {addEventArea= {range= {8, 16}, imageFile= "place_new_year"}}},
    rewardList= {{addSeasonExp= {{"new_year", 120}}}}},
  {id= "winter_helper", template= "winter_contract", category= "new_year_helper", difficulty= 2, minuteGen= 3,
    rewardList= {{addSeasonExp= {{"new_year", 80}}}}},
  {id= "emba_errand", template= "lead", category= "emba_quest", isOnlyOne= true, stepList= {[2]= {addEventArea= {range= {8, 18}}}},
    rewardList= {{expGen= 0.3, give= {{"emba_mushroom", 9}}, addSeasonExp= {{"emba_event", 40}}}}},
}
