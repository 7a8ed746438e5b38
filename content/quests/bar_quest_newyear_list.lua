-- The jobs of the New Year. The contracts and the helpers move "new_year2022" on when they are taken and when they are done.
return {
  -- The six things that the party lacks
  {id= "toy_story", template= "winter_contract", needEventCurrency= {{"ny_balls", 10}},
    stepList= {{setQuestStep= {{"new_year2022", 2}}}, {setQuestStep= {{"new_year2022", 3}}}},
    rewardList= {{give= {{"beard", 1}, {"ny_chest_1", 1}}, addEventCurrency= {{"ny_cookie", 60}}}}},
  {id= "cold_footprints", template= "winter_contract", needEventCurrency= {{"ny_balls", 20}},
    stepList= {{setQuestStep= {{"new_year2022", 4}}}, {setQuestStep= {{"new_year2022", 5}}}},
    rewardList= {{give= {{"polar_axe", 1}, {"ny_chest_1", 1}}, addEventCurrency= {{"ny_cookie", 90}}}}},
  {id= "snowman_giant", template= "winter_contract", needEventCurrency= {{"ny_balls", 30}},
    stepList= {{setQuestStep= {{"new_year2022", 6}}}, {setQuestStep= {{"new_year2022", 7}}}},
    rewardList= {{give= {{"ball_terem", 1}, {"ny_chest_2", 1}}, addEventCurrency= {{"ny_cookie", 120}}}}},
  {id= "polar_star", template= "winter_contract", needEventCurrency= {{"ny_balls", 40}},
    stepList= {{setQuestStep= {{"new_year2022", 8}}}, {setQuestStep= {{"new_year2022", 9}}}},
    rewardList= {{give= {{"icicle_thrower", 1}, {"icicle", 40}}, addEventCurrency= {{"ny_cookie", 150}}}}},
  {id= "firebird_feather", template= "winter_contract", needEventCurrency= {{"ny_balls", 50}},
    stepList= {{setQuestStep= {{"new_year2022", 10}}}, {setQuestStep= {{"new_year2022", 11}}}},
    rewardList= {{give= {{"ny_lamp", 1}, {"ny_chest_3", 1}}, addEventCurrency= {{"ny_cookie", 180}}}}},
  {id= "winter_queen", template= "winter_contract", needEventCurrency= {{"ny_balls", 60}},
    stepList= {{setQuestStep= {{"new_year2022", 12}}}, {setQuestStep= {{"new_year2022", 13}}}},
    rewardList= {{give= {{"ice_key", 1}, {"polar_fox", 1}}, addEventCurrency= {{"ny_cookie", 210}}}}},

  -- The helpers
  {id= "new_year_helper_1", template= "winter_helper", rewardList= {{give= {{"monopolist_elf", 1}}}},
    stepList= {{setQuestStep= {{"new_year2022", 15}}}, {setQuestStep= {{"new_year2022", 16}}}}},
  {id= "new_year_helper_2", template= "winter_helper", rewardList= {{give= {{"polar_bear", 1}}}},
    stepList= {{setQuestStep= {{"new_year2022", 17}}}, {setQuestStep= {{"new_year2022", 18}}}}},
  {id= "new_year_helper_3", template= "winter_helper", rewardList= {{give= {{"ball_summon1", 3}, {"energy_drink_ny", 3}}}},
    stepList= {
      {setQuestStep= {{"new_year2022", 19}}, setState= {{{"memory", "ny_letter"}, 0}}},  -- one of last year's was never delivered
      {isComplete= false, setState= {{{"memory", "ny_letter"}, 1}}},
      {notCheckStep= true, isTargetToBaseNPC= true, setQuestStep= {{"new_year2022", 20}}, isComplete= true}}},
  {id= "new_year_helper_4", template= "winter_helper", rewardList= {{give= {{"ny_oven_vehicle", 1}}}},
    stepList= {{setQuestStep= {{"new_year2022", 21}}}, {setQuestStep= {{"new_year2022", 22}}}}},
  {id= "new_year_helper_5", template= "winter_helper", rewardList= {{give= {{"magic_carpet_broken", 1}}}},
    stepList= {{setQuestStep= {{"new_year2022", 23}}}, {setQuestStep= {{"new_year2022", 24}}}}},

  -- The errands of every day
  {id= "ny_snowmen", template= "winter_errand", difficulty= 2, iconFile= "job_fight"},
  {id= "ny_brigands", template= "winter_errand", difficulty= 2, iconFile= "job_fight"},
  {id= "ny_attic", template= "winter_errand"},
  {id= "ny_hut", template= "winter_errand"},
  {id= "ny_machine", template= "winter_errand"},
  {id= "ny_hunter", template= "winter_errand", iconFile= "job_fight"},
}
