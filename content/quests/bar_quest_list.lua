-- The jobs on the boards of the bars. The kinds stand in bar_quest_template_list.lua, the events in
-- events/random_event_list/jobs_*.lua. A range of a few kilometres is stretched by the `questEventRangeMult` of the base.
return {
  -- Orders. The goods are worth about two thirds of the pay.
  {id= "order", template= "goods", generateItemTable= {goods= {
    {"fresh_fish", 8, level= {1, 34}}, {"tough_meat", 8, level= {1, 34}}, {"salt", 80, level= {1, 44}}, {"smoked_meat", 6, level= {35, 59}},
    {"stewed_meat", 9, level= {60, 79}}, {"honey", 14, level= 80}, {"army_ration", 7, level= 80}}}},
  {id= "order_medicine", template= "goods", generateItemTable= {goods= {
    {"bint", 10, level= {1, 34}}, {"fleawort", 40, level= {1, 34}}, {"alcohol", 6, level= {35, 59}}, {"medicine3", 5, level= {60, 79}},
    {"antirad", 4, level= 80}}}},
  {id= "order_stoves", template= "goods", generateItemTable= {goods= {
    {"wood", 20, level= {1, 34}}, {"coal", 15, level= {30, 59}}, {"firebrick", 20, level= {60, 79}}, {"cement", 10, level= 80}}}},
  {id= "order_boots", template= "goods", level= 8, generateItemTable= {goods= {
    {"animal_skin", 5, level= {1, 34}}, {"boiled_skin", 5, level= {35, 59}}, {"prepared_skin", 6, level= {60, 79}}, {"chitin", 20, level= 80}}}},
  {id= "order_wedding", template= "goods", level= 12, generateItemTable= {goods= {
    {"moonshine", 5, level= {1, 39}}, {"vodka", 5, level= {35, 59}}, {"whiskey", 6, level= {60, 79}}, {"apple_brandy", 6, level= 80}}}},
  {id= "supply", template= "goods", level= 5, difficulty= 2, generateItemTable= {goods= {
    {"crossbow_ammo", 40, level= {1, 29}}, {"tt_ammo", 20, level= {30, 59}}, {"ak74_ammo", 40, level= {60, 79}}, {"mosin_ammo", 45, level= 80}}}},
  {id= "loot_details", template= "goods", level= 10, difficulty= 2, generateItemTable= {goods= {
    {"bicycle_part", 4, level= {1, 34}}, {"cable", 8, level= {1, 34}}, {"moto_part", 2, level= {35, 59}}, {"electronic_part", 9, level= {60, 79}},
    {"auto_part", 5, level= 80}}}},
  {id= "order_plan", template= "tally", category= "order", iconFile= "job_order", minuteGen= 1.5,
    stepList= {{textId= {"job", "sell"}}, {needBuyerSell= {{"all", "all", 30}}}}},

  -- The road
  {id= "order_delivery", template= "carriage", tagList= {"delivery_item"},
    stepList= {{give= {{"delivery_crate", 1}}}}, failList= {{need= {{"delivery_crate", 1, true}}}}},
  {id= "order_delivery2", template= "carriage", level= 35, difficulty= 3, minuteGen= 7, timeFail= 1036800, tagList= {"delivery_item"},
    stepList= {{give= {{"delivery_crate", 1}}}}, failList= {{need= {{"delivery_crate", 1, true}}}}},
  {id= "passenger", template= "carriage", level= 25, minuteGen= 7, tagList= {"ally_item"},
    stepList= {{give= {{"passenger", 1}}}}, failList= {{need= {{"passenger", 1, true}}}}},
  {id= "spoken_letter", template= "carriage", difficulty= 1, minuteGen= 4, isBaseDisposable= true, rewardList= {{currencyWorthKmMult= 1}}},
  {id= "place_stash", template= "trip", tagList= {"place_stash_item"},
    stepList= {{give= {{"place_stash_crate", 1}}}, {addEventArea= {range= {2, 3}}}}, failList= {{need= {{"place_stash_crate", 1, true}}}}},
  {id= "take_stash", template= "trip", tagList= {"take_stash_item"},
    stepList= {[2]= {addEventArea= {range= {2, 3}}}, [4]= {need= {{"take_stash_crate", 1, true}}}},
    failList= {{need= {{"take_stash_crate", 1, true}}}}},
  {id= "camp_supply", template= "trip", level= 8, minuteGen= 4, tagList= {"delivery_item"},
    stepList= {{give= {{"supply_crate", 1}}}, {addEventArea= {range= {2, 3}, imageFile= "camp"}}}, failList= {{need= {{"supply_crate", 1, true}}}}},
  {id= "comrade_in_trouble", template= "trip", difficulty= 2, tagList= {"comrade"},
    stepList= {[2]= {addEventArea= {range= {2, 3}, imageFile= "hut"}}, [4]= {need= {{"comrade_stuff", 1, true}}}},
    failList= {{need= {{"comrade_stuff", 1, true}}}}},
  {id= "line_break", template= "trip", stepList= {[2]= {addEventArea= {imageFile= "radar"}}}},
  {id= "mothers_grave", template= "trip", stepList= {[2]= {addEventArea= {imageFile= "cemetery"}}}},
  {id= "silent_halt", template= "trip", level= 60, difficulty= 2, minuteGen= 4, stepList= {[2]= {addEventArea= {imageFile= "station"}}}},

  -- Fights
  {id= "hunt", template= "tally", minuteGen= 2, stepList= {[2]= {needKillUnit= {"rat_tag", 6}}}},
  {id= "hunt_dogs", template= "tally", minuteGen= 2, stepList= {[2]= {needKillUnit= {"gen_dog", 5}}}},
  {id= "hunt_wolves", template= "tally", level= 8, difficulty= 2, stepList= {[2]= {needKillUnit= {"gen_wolf", 6}}}},
  {id= "hunt_boars", template= "tally", level= 15, difficulty= 2, stepList= {[2]= {needKillUnit= {"gen_boar", 4}}}},
  {id= "hunt_bandits", template= "tally", level= 20, difficulty= 3, minuteGen= 4, stepList= {[2]= {needKillUnit= {"bandit_tag", 8}}}},
  {id= "ambush", template= "raid", stepList= {[2]= {addEventArea= {range= {2, 4}}}}},
  {id= "bandit_camp", template= "raid", level= 10, difficulty= 3, minuteGen= 5, stepList= {[2]= {addEventArea= {range= {2, 4}}}}},
  {id= "camp_defence", template= "raid", timeFail= 345600,
    stepList= {[2]= {addEventArea= {range= {2, 4}, imageFile= "camp"}, isStopTimeFail= true}, [3]= {isStopTimeFail= true}}},
  {id= "catch_thief", template= "raid", difficulty= 1, minuteGen= 3, tagList= {"catch_thief"},
    rewardList= {{currencyWorthGen= 2.5}, {currencyWorthGen= 1.75}},
    stepList= {[2]= {addEventArea= {range= {2, 4}, imageFile= "hut"}}}},
  {id= "destroy_lair", template= "raid", stepList= {[2]= {addEventArea= {range= {2, 4}, imageFile= "den"}}}},
  {id= "reinforcement", template= "raid", level= 15, timeFail= 259200,
    stepList= {[2]= {addEventArea= {range= {2, 4}, imageFile= "army_post"}, isStopTimeFail= true}, [3]= {isStopTimeFail= true}}},
  {id= "cover_the_fighter", template= "raid", level= 20, stepList= {[2]= {addEventArea= {range= {2, 4}, imageFile= "ruins"}}}},
  {id= "scientist_rescue", template= "raid", level= 25, difficulty= 3, minuteGen= 5,
    rewardList= {{currencyWorthGen= 3}, {currencyWorthGen= 2.1}},
    stepList= {[2]= {addEventArea= {range= {2, 3}, imageFile= "laboratory"}}}},
  {id= "mill_ants", template= "raid", level= 30, stepList= {[2]= {addEventArea= {imageFile= "anthill"}}}},
  {id= "flour_van", template= "raid", level= 65, difficulty= 3, minuteGen= 5, needQuestState= {{"searchOfTruth", 53, isInvert= true}},
    stepList= {[2]= {addEventArea= {imageFile= "checkpoint"}}}},

  -- Work for the settlement. The tags keep a board from holding nothing else.
  {id= "construction_team", template= "trip", category= "base_quest", iconFile= "job_chore", tagList= {"construction_team"},
    rewardList= {{currencyWorthGen= 2}, {currencyWorthGen= 1.4}},
    stepList= {[2]= {addEventArea= {range= {1, 2}, imageFile= "mill"}}}},
  {id= "base_well", template= "chore", tagList= {"construction_team"}},
  {id= "base_watch", template= "chore", tagList= {"catch_thief"}},
  {id= "base_scales", template= "chore", tagList= {"catch_thief"}},
  {id= "base_sickroom", template= "chore", tagList= {"comrade"}},
  {id= "base_school", template= "chore", level= 20, tagList= {"comrade"}},
  {id= "base_generator", template= "chore", level= 35, difficulty= 2, minuteGen= 1.5, tagList= {"construction_team"}},
  -- What goes to somebody from outside because he is trusted,
  -- and once. The storekeeper is a man, as he isn't in Siberia.
  {id= "base_keys", template= "chore", level= 10, difficulty= 2, minuteGen= 1.5, reputationLevel= 2, isBaseDisposable= true, tagList= {"catch_thief"},
    needBases= {"base_tymen", "base_surgut", "base_kurgan", "base_omsk", "base_novosibirsk", "base_krasnoyarsk", "base_irkutsk"}},
  {id= "base_vote", template= "chore", level= 15, difficulty= 2, minuteGen= 1.5, reputationLevel= 3, isBaseDisposable= true, needBases= {"base_olonec"},
    tagList= {"comrade"}},

  -- Winter
  {id= "winter_ice", template= "chore", category= "winter_base_quest", needWeather= {"winter_tag"}, tagList= {"construction_team"}},
  {id= "winter_roof", template= "chore", category= "winter_base_quest", needWeather= {"winter_tag"}, tagList= {"construction_team"}},
  {id= "winter_poles", template= "trip", category= "winter_base_quest", needWeather= {"winter_tag"}, tagList= {"construction_team"},
    stepList= {[2]= {addEventArea= {imageFile= "hut"}}}},
}
