return {
  -- How many offers run at once: ordinary ones, important ones beside them, and those of the generator.
  offerLimit= 2, offerImportantLimit= 1, offerGenerateLimit= 1,

  -- What starts an offer. A rule starts the first of its offers that is available.
  sourceTable= {
    battle= {},  -- {enemyList= ids or tags, needLose= losses in a row, offerList}
    deathInBattle= {
      {level= 20, offerList= {"battle_20_1"}}, {level= 30, offerList= {"battle_30_1"}}, {level= 40, offerList= {"battle_40_1"}},
      {level= 50, offerList= {"battle_50_1"}}, {level= 60, offerList= {"battle_60_1"}}, {level= 70, offerList= {"battle_70_1"}},
      {level= 80, offerList= {"battle_80_1"}}, {level= 90, offerList= {"battle_90_1"}},
    },
    levelUp= {
      {level= 20, offerList= {"chopper_10"}}, {level= 21, offerList= {"battle_20_1"}}, {level= 31, offerList= {"battle_30_1"}},
      {level= 41, offerList= {"battle_40_1"}}, {level= 51, offerList= {"battle_50_1"}}, {level= 61, offerList= {"battle_60_1"}},
      {level= 71, offerList= {"battle_70_1"}}, {level= 81, offerList= {"battle_80_1"}}, {level= 91, offerList= {"battle_90_1"}},
    },
    randomEvent= {{id= "truth_gallery", episodeId= 5, offerList= {"chopper_10", "hammer_2"}}},
    quest= {
      {id= "searchOfTruth", stepId= 2, offerList= {"start_racer_premium2", "start_racer2"}}, {id= "emba_intro", stepId= 2, offerList= {"emba_story1_1"}},
      {id= "project_emba", stepId= 1, offerList= {"emba_skip0"}}, {id= "project_emba", stepId= 9, offerList= {"emba_skip1"}},
      {id= "project_emba", stepId= 17, offerList= {"emba_skip2"}}, {id= "project_emba", stepId= 25, offerList= {"emba_skip3"}},
      {id= "project_emba", stepId= 32, offerList= {"emba_skip4"}}, {id= "project_emba", stepId= 39, offerList= {"emba_skip4"}},
      {id= "project_emba", stepId= 46, offerList= {"emba_skip4"}}, {id= "project_emba", stepId= 53, offerList= {"emba_skip4"}},
      {id= "new_year2022", stepId= 1, offerList= {"ny_quest_1"}}, {id= "new_year2022", stepId= 3, offerList= {"ny_quest_2"}},
      {id= "new_year2022", stepId= 5, offerList= {"ny_quest_3"}}, {id= "new_year2022", stepId= 7, offerList= {"ny_quest_4"}},
      {id= "new_year2022", stepId= 9, offerList= {"ny_quest_5"}}, {id= "new_year2022", stepId= 11, offerList= {"ny_quest_6"}},
      {id= "new_year2022", stepId= 14, offerList= {"ny_quest_7"}}, {id= "new_year2022", stepId= 16, offerList= {"ny_quest_8"}},
      {id= "new_year2022", stepId= 18, offerList= {"ny_quest_9"}}, {id= "new_year2022", stepId= 20, offerList= {"ny_quest_10"}},
      {id= "new_year2022", stepId= 22, offerList= {"ny_quest_11"}},
      {id= "halloween2022", stepId= 2, offerList= {"hw_quest_1"}}, {id= "halloween2022", stepId= 4, offerList= {"hw_quest_2"}},
      {id= "halloween2022", stepId= 6, offerList= {"hw_quest_3"}}, {id= "halloween2022", stepId= 8, offerList= {"hw_quest_4"}},
      {id= "halloween2022", stepId= 10, offerList= {"hw_quest_5"}}, {id= "halloween2022", stepId= 12, offerList= {"hw_quest_6"}},
      {id= "halloween2022", stepId= 14, offerList= {"hw_quest_7"}}, {id= "halloween2022", stepId= 16, offerList= {"hw_quest_8"}},
      {id= "halloween2022", stepId= 18, offerList= {"hw_quest_9"}}, {id= "halloween2022", stepId= 20, offerList= {"hw_quest_10"}},
      {id= "halloween2022", stepId= 22, offerList= {"hw_quest_11"}},
    },
    newSession= {
      {needDayAway= 0, level= 1, needSeason= {"halloween"}, offerList= {"hw_start"}},
      {needDayAway= 0, level= 1, offerList= {"ny_start", "ny_buy_bear1", "ny_buy_polar_atv1", "ny_buy_polar_atv2"}},
      {needDayAway= 0, level= 12, needSeason= {"new_year"}, offerList= {"ny_timetopay_9", "ny_timetopay_8", "ny_timetopay_7", "ny_timetopay_6", "ny_timetopay_5", "ny_timetopay_4", "ny_timetopay_3", "ny_timetopay_2", "ny_timetopay_1"}},
    },
  },
  -- What follows an offer that was bought, or that has ended without.
  offerTable= {
    start_premium= {buy= "backpack_3"}, start_free= {buy= "backpack_3"}, start_racer2= {buy= "chopper_10"},
    start_racer_premium2= {buy= "chopper_10"}, hammer_2= {buy= "chopper_10"}, chopper_10= {complete= "chopper_5"},
    chopper_5= {complete= "chopper_3"}, battle_40_1= {complete= "battle_40_2"}, battle_50_1= {complete= "battle_50_2"},
    battle_60_1= {complete= "battle_60_2"}, battle_70_1= {complete= "battle_70_2"}, battle_80_1= {complete= "battle_80_2"},
    battle_90_1= {complete= "battle_90_2"}, battle_60_2= {complete= "battle_60_3"}, battle_70_2= {complete= "battle_70_3"},
    battle_80_2= {complete= "battle_80_3"}, battle_90_2= {complete= "battle_90_3"}, emba_skip1= {complete= "emba_story1_1"},
    emba_skip2= {complete= "emba_story2_1"}, emba_skip3= {complete= "emba_story3_1"}, emba_skip4= {complete= "emba_story4_1"},
    emba_story1_1= {complete= "emba_story1_2"}, emba_story2_1= {complete= "emba_story2_2"}, emba_story3_1= {complete= "emba_story3_2"},
    emba_story4_1= {complete= "emba_story4_2"}, hw_quest_1= {complete= "hw_quest_1dis"}, hw_quest_2= {complete= "hw_quest_2dis"},
    hw_quest_3= {complete= "hw_quest_3dis"}, hw_quest_4= {complete= "hw_quest_4dis"}, hw_quest_5= {complete= "hw_quest_5dis"},
    hw_quest_6= {complete= "hw_quest_6dis"}, hw_quest_7= {complete= "hw_quest_7dis"}, hw_quest_8= {complete= "hw_quest_8dis"},
    hw_quest_9= {complete= "hw_quest_9dis"}, hw_quest_10= {complete= "hw_quest_10dis"}, hw_quest_11= {complete= "hw_quest_11dis"},
    hw_start= {complete= "hw_buy_ar"}, ny_quest_1= {complete= "ny_quest_1dis"}, ny_quest_2= {complete= "ny_quest_2dis"},
    ny_quest_3= {complete= "ny_quest_3dis"}, ny_quest_4= {complete= "ny_quest_4dis"}, ny_quest_5= {complete= "ny_quest_5dis"},
    ny_quest_6= {complete= "ny_quest_6dis"}, ny_quest_7= {complete= "ny_quest_7dis"}, ny_quest_8= {complete= "ny_quest_8dis"},
    ny_quest_9= {complete= "ny_quest_9dis"}, ny_quest_10= {complete= "ny_quest_10dis"}, ny_start= {buy= "ny_buy_pistol", complete= "ny_buy_pistol"},
    ny_buy_bear1= {buy= "ny_buy_polar_atv"}, ny_buy_polar_atv1= {buy= "ny_buy_bear"}, ny_buy_polar_atv2= {buy= "ny_buy_bear"},
  },

  -- The generator runs at these levels, after an hour of play without an offer's end, and after a purchase.
  generateLevelMin= 15, generateTime= 3600, isGenerateAfterInapp= true,
  generateLevelUp= {15, 20, 25, 30, 35, 40, 45, 50, 55, 60, 65, 70, 75, 80, 85, 90, 95, 100},
  genetateOfferStart= {"start_premium", "start_free_2", "start_free"},
  generateTierList= {
    {tierId= "t1", offerList= {"loot_1"}}, {tierId= "t2", offerList= {"loot_2"}},
    {tierId= "t3", offerList= {"loot_3"}}, {tierId= "t5", offerList= {"loot_5"}},
  },
  centsPerWorth= 0.4,
  generateCapsInfo= {"caps", 100, 50},  -- at least, and in steps of
  generateOrderList= {"transport", "weapon", "armor", "gasmask", "other"},
  -- Later entries are preferred. Those of `other` are {item, {least, most}, step}.
  generateItemTable= {
    transport= {limitId= "equip", itemList= {"chopper", "uaz", "gaz66", "kamaz", "kraz255"}},
    weapon= {limitId= "equip", itemList= {
      "pm", "ppsh", "homemade_rifle", "musket", "izh", "nagant", "custom_rifle", "custom_ar", "tt", "mosin",
      "custom_mg", "toz", "aks74u", "mosin_sniper", "flamethrower", "rpk74", "ak74_single", "aps", "svt", "dp",
      "saiga", "svd", "rocket_launcher", "armorpiercer", "pk", "pepperbox", "abakan", "rpg7", "svu",
    }},
    armor= {limitId= "extra", itemList= {"military_clothes2", "motorway_armor", "military_armor2", "leather_armor", "chitin_armor", "iron_armor", "steel_armor", "miner_armor"}},
    gasmask= {limitId= "extra", itemList= {"gasmask1", "gasmask_mm", "gasmask2", "gasmask3", "gasmask4", "gasmask_iron", "gasmask_oil", "gasmask_sova"}},
    other= {limitId= "other", isOther= true, isRandom= true, itemList= {
      {"energy_drink", {1, 20}, 5}, {"flashlight_gold", {1, 20}, 1}, {"antirad", {5, 50}, 5}, {"explosive_pack", {10, 100}, 10},
    }},
  },
}
