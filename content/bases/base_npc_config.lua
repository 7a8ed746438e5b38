-- Prices, times and limits of all bases. Times are seconds of the server's clock; test builds take those under `test`.
return {
  -- Trade, workshop and medic: what a thing's worth is multiplied by
  traderBuyMult= 2, buyerSellMult= 0.5,
  traderBuyStepList= {5, 20, 100}, buyerBuyStepList= {5, 20, 100},
  traderCartProductLimit= 12, buyerCartProductLimit= 12,
  workshopRepairMult= 1.1, repairMinWorth= 10,
  healHpWorth= 2, healRadiationWorth= 6, healMinWorth= 10,

  -- Deliveries, and the caps that the first, the second… one out of turn costs
  timeTraderUpdate= 21600, timeBuyerUpdate= 21600,
  baseResetPrice= {100, 150, 200, 250, 300, 350, 400, 450, 500, 550, 600, 650, 700, 750, 800, 850, 900, 950, 1000},

  -- The job board
  baseQuestLimit= 5, playerQuestLimit= 7,
  timeSlotUpdate= 3600, timeQuestUpdate= 3600,
  test= {timeSlotUpdate= 630, timeQuestUpdate= 900},
  questCategoryList= {"order", "travel", "fight", "base_quest", "winter_base_quest"},
  questCategoryLimit= {halloween_boss= 1, new_year_boss= 1, order= 1, supply= 1, travel= 2, fight= 3,
    emba_quest= 1, emba_bar_quest= 1, emba_dcomp_quest= 1, emba_doc_quest= 1},
  questCategoryOrder= {halloween_boss= 1, new_year_boss= 1},
  questTagLimit= {place_stash_item= 1, take_stash_item= 1, ally_item= 1, delivery_item= 1, catch_thief= 1, comrade= 1,
    construction_team= 1},
  questDifficultyColor= {{0.2, 0.8, 0.4}, {0.8, 0.8, 0.2}, {0.8, 0.2, 0.2}},
  settlementAnalyticsQuestCategory= {"order", "emba_dcomp_quest", "travel", "fight", "base_quest", "emba_bar_quest"},

  -- Reputation
  reputationList= {0, 300, 800, 1550, 2500, 5000},
  reputationText= {{"outsider"}, {"newbie"}, {"friend"}, {"respected"}, {"authority"}, {"legend"}},

  -- Money, and the worth of one piece of it
  currencyList= {"black_ruble", "iron_nut", "ration_card", "halloween_coin", "halloween_soul", "ny_balls", "ny_cookie", "emba_disk"},
  currencyWorth= {black_ruble= 0.5, iron_nut= 0.25, ration_card= 0.25, halloween_coin= 1, halloween_soul= 1, ny_balls= 1,
    ny_cookie= 1, emba_disk= 1},

  -- The train
  trainMoveKmPrice= 0.4, trainMoveKgPrice= 0.0001, trainKmPerHour= 30,
  baseTrainTable= {
    base_chelyabinsk= {"base_kurgan"},
    base_kurgan= {"base_tymen", "base_omsk"},
    base_omsk= {"base_novosibirsk"},
    base_novosibirsk= {"base_krasnoyarsk"},
    base_krasnoyarsk= {"base_irkutsk"},
  },
  -- The stations on the train's map, and their pictures beside them, in shares of the map from its middle; widths in SHK
  trainMapBaseTable= {
    base_sverdlovsk= {x= -0.27, y= -0.27, imageX= 0.065, imageY= -0.075, imageWidth= 0.07},
    base_chelyabinsk= {x= -0.3, y= -0.17, imageX= -0.12, imageY= -0.08},
    base_magnitogorsk= {x= -0.35, y= -0.15, imageX= -0.05, imageY= 0.18, imageWidth= 0.07, isTitleBottom= true},
    base_tymen= {x= -0.2, y= -0.2, imageX= 0.08, imageY= 0},
    base_kurgan= {x= -0.23, y= -0.13, imageX= -0.03, imageY= 0.2, isTitleBottom= true},
    base_omsk= {x= -0.118, y= 0.08, imageX= 0, imageY= 0.2, isTitleBottom= true},
    base_novosibirsk= {x= 0.03, y= 0.145, imageX= 0, imageY= -0.2},
    base_krasnoyarsk= {x= 0.19, y= 0.15, imageX= 0, imageY= -0.2},
    base_irkutsk= {x= 0.37, y= 0.4, imageX= 0, imageY= -0.2},
    base_surgut= {x= -0.05, y= -0.35, imageX= 0.065, imageY= 0.055, imageWidth= 0.07},
  },

  -- What every buyer takes
  buyerItemList= {
    "children_toys", "jewelry", "kompot", "pepsicola", "milk", "vodka", "moonshine", "apple_brandy", "apple_wine",
    "apple_wine_I", "apple_wine_II", "apple_wine_III", "apple_wine_V", "apple_wine_X", "apple_wine_XL", "whiskey",
    "whiskey_I", "whiskey_II", "whiskey_III", "whiskey_V", "whiskey_X", "whiskey_XL", "wine", "champagne", "egg",
    "cheese", "vegetable", "apple", "corn", "potato", "mandarin", "marinated_vegetable", "jam", "stewed_meat",
    "porridge_can", "beef_can", "condensed_milk", "honey", "crumbs", "dryMeat", "fat", "salted_meat", "smoked_salo",
    "coffee", "tea", "sugar", "salt", "spice", "flour", "pasta", "buckwheat", "rice", "rat_meat", "snake_meat",
    "tough_meat", "fat_meat", "infected_meat", "mutant_meat", "salo", "lymph", "cigar", "sigaretes", "alcohol",
    "potion_energy", "potion_radiation", "medicine1", "medicine3", "medicine4", "medicine6", "medicine7", "medicine8",
    "medicine9", "penicillin", "water_pipe", "screw", "coil", "weapons_parts", "bicycle_part", "moto_part", "auto_part",
    "gas", "diesel", "small_engine", "armortile", "titan_ore", "titan", "aluminium", "steel", "iron", "tire",
    "welder_broken", "accumulator_broken", "soap", "capsule", "cement", "firebrick", "tape", "rubber_part", "cable",
    "sulfuric_acid", "electrodes", "gunpowder", "sulfur", "saltpeter", "lead", "oil", "string", "rags2", "provoloka",
    "nail", "rope", "spark_plug", "tanning_solution", "plastic_explosives", "furniture", "chitin", "animal_skin",
    "boiled_skin", "prepared_skin", "poison", "bone", "bone_glue", "fire_matches", "tt_ammo", "shotgun_ammo",
    "ak74_ammo", "mosin_ammo", "rpg7_ammo", "f_1", "flash_grenade", "cocktail_molotov", "gunpowder_grenade",
    "cockroach_corpse", "cockroach_m_corpse", "rat_corpse", "rad_rat_corpse", "rat_mutant_corpse", "lynx_corpse",
    "lynx_rabid_corpse", "rad_lynx_corpse", "lynx_mutant_corpse", "snake_corpse", "wolf_hungry_corpse", "wolf_corpse",
    "rad_wolf_corpse", "wolf_mutant_corpse", "boar_corpse", "boar_fat_corpse", "rad_boar_corpse", "boar_mutant_corpse",
    "bear_wounded_corpse", "bear_corpse", "rad_bear_corpse", "bear_mutant_corpse", "bear_mutant_strong_corpse",
    "ant_worker_corpse", "ant_soldier_corpse", "ant_hunter_corpse", "ant_guard_corpse", "ant_officer_corpse",
    "bee_worker_corpse", "bee_soldier_corpse", "bee_guard_corpse", "bee_mother_corpse", "bee_queen_corpse",
    "hedgehog_corpse", "turtle_corpse", "toad_corpse", "eagle_corpse", "centipede_corpse", "scorpion_corpse",
    "spider_corpse", "fish_corpse", "dog_corpse", "wasp_corpse", "hornet_corpse", "bee_queen_head", "wax",
    "copper_coin", "schoolbook", "dice", "dice_rare", "cards", "cards_rare", "watch", "watch_rare", "music_record",
    "guitar", "bayan", "piano", "turntable", "tv", "singer", "vacuum", "washer", "stove", "freezer", "samovar",
    "carpet", "armchair", "sofa", "bathtub", "mattress", "magazine", "electro_motor", "electro_motor_big", "drill_mill",
    "metal_lathe", "typewriter", "scales", "mirror", "metal_plate", "copper", "gold", "sandpaper", "rubber",
    "washing_powder", "electronic_part", "belomor", "chopmeat", "easter_egg_1", "easter_egg_2", "easter_egg_3",
    "easter_egg_4", "easter_egg_5",
  },

  -- Under which heading a purchase is counted: the first that fits
  traderCategoryAnalyticsList= {"ammo", "fuel", "tool", "search", "radiation", "food", "component", "other"},
  traderCategoryAnalyticsTable= {
    ammo= {tagList= {"ammo"}, itemList= {"gunpowder_grenade", "cocktail_molotov", "flash_grenade", "f_1", "smoke_grenade"}},
    fuel= {tagList= {"fuel_tag"}},
    tool= {tagList= {"axe_tag", "knife_tag", "pan_tag", "needle_tag", "tools_tag", "fire_source"}},
    search= {tagList= {"light", "hacksaw_tag", "crowbar_tag"}, itemList= {"batteryaaa", "explosive_pack"}},
    radiation= {tagList= {"breath"}, itemList= {"gasmask_filter", "medicine3", "potion_radiation", "vodka", "apple_brandy",
      "mixed_alcohol", "wine", "moonshine", "champagne"}},
    food= {tagList= {"food", "drink"}},
    component= {tagList= {"category_component"}, itemList= {"alcohol"}},
    other= {},
  },

  -- The wheel of fortune. Tables by number are by multiplier, or by the stake's button: 1, 5 or 10.
  baseSpinworth= 250,
  wheelMultProbability= {{1, 0.5}, {2, 0.307}, {3, 0.15}, {5, 0.025}, {10, 0.01}, {20, 0.005}, {30, 0.002}, {50, 0.001}},
  wheelSpinPrices= {{1, 100}, {5, 500}, {10, 1000}},
  wheelSpinLimit= {[5]= 3, [10]= 5},
  wheelGuaranteedSpin= {
    [1]= {[2]= 5, [3]= 15, [5]= 50, [10]= 100, [20]= 250, [30]= 500, [50]= 1000},
    [10]= {[2]= 5, [3]= 15, [5]= 50, [10]= 100, [20]= 250, [30]= 500, [50]= 1000},
  },
  wheelGuaranteedSpinBegins= {
    [1]= {[2]= 3, [3]= 14, [5]= 0, [10]= 97, [20]= 0, [30]= 0, [50]= 0},
    [5]= {[2]= 3, [3]= 14, [5]= 47, [10]= 0, [20]= 0, [30]= 0, [50]= 0},
    [10]= {[2]= 3, [3]= 14, [5]= 47, [10]= 0, [20]= 0, [30]= 0, [50]= 0},
  },
  wheelSpeed= 180,
  wheelRewardAngle= {[1]= 0, [50]= 45, [2]= 90, [10]= 135, [3]= 180, [20]= 225, [5]= 270, [30]= 315},
  wheelAnimation= {
    [1]= {awardTime= 3000, currencyObjCount= 40}, [2]= {awardTime= 3500, currencyObjCount= 50},
    [3]= {awardTime= 4000, currencyObjCount= 60}, [5]= {awardTime= 4500, currencyObjCount= 80},
    [10]= {awardTime= 5000, currencyObjCount= 90}, [20]= {awardTime= 6000, currencyObjCount= 120},
    [30]= {awardTime= 7000, currencyObjCount= 160}, [50]= {awardTime= 8000, currencyObjCount= 200},
  },
}
