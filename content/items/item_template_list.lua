-- What the kinds of items have in common. An item, or a kind with a `template` of its own, adds what is different;
-- `addTags` joins the tags of the kind. `costAfterDeath` is what a piece counts when an old debt is collected.
return {
  -- Food and drink. What perishes loses so many per cent an hour, fewer in the cold.
  {id= "food", tagList= {"category_main", "food", "edible_food", "decay_3y"}, costAfterDeath= 3,
    events= {eat= {nameId= {"events", "eat"}, isSpent= true, isStateLimit= true, spendTime= 5, sound= "food", isHotBar= true}}},
  {id= "can", template= "food", events= {eat= {need= {{"opener_tag", 1}}, give= {{"x_can", 1}}}}},
  {id= "rot", template= "food", tagList= {"category_component", "decay_6m"}, costAfterDeath= 0, lootToFloor= true, events= {eat= {isHotBar= false}}},
  {id= "perishable", template= "food", tagList= {"category_main", "food", "edible_food", "fridge_related", "decay_6m"},
    events= {broke= {nameId= {"events", "spoiled"}, give= {{"rotten_food", 1}}}}},
  {id= "soup", template= "perishable", events= {onehourpassed= {depreciation= 1}}},  -- four days
  {id= "dish", template= "perishable", events= {onehourpassed= {depreciation= 0.6}}},  -- a week
  {id= "baked", template= "perishable", events= {onehourpassed= {depreciation= 0.3}}},  -- two weeks
  {id= "produce", template= "perishable", events= {onehourpassed= {depreciation= 0.14}}},  -- a month
  {id= "cured", template= "perishable", events= {onehourpassed= {depreciation= 0.05}}},  -- a season
  {id= "raw", template= "perishable", tagList= {"category_main", "food", "fridge_related", "raw_meat_tag", "decay_6m"},
    events= {onehourpassed= {depreciation= 1.4}, broke= {nameId= {"events", "spoiled"}, give= {{"rotten_meat", 1}}}}},  -- three days
  {id= "meat", template= "raw", addTags= {"meat_cooking_tag"}},
  {id= "fish", template= "raw", tagList= {"category_main", "food", "fridge_related", "fish_tag", "fish_cooking_tag", "decay_6m"}},
  {id= "larder", tagList= {"category_component", "decay_3y"}, costAfterDeath= 1},
  {id= "grain", template= "larder", addTags= {"grain_tag"}},
  {id= "drink", tagList= {"category_main", "food", "drink", "decay_1y"}, costAfterDeath= 2,
    events= {eat= {nameId= {"events", "drinkUp"}, isSpent= true, isStateLimit= true, spendTime= 1, sound= "drink", isHotBar= true}}},
  {id= "water", template= "drink", addTags= {"any_water"}},
  {id= "brew", template= "drink", addTags= {"fridge_related"},
    events= {onehourpassed= {depreciation= 0.6}, broke= {nameId= {"events", "spoiled"}, give= {{"rotten_food", 1}}}}},
  {id= "spirits", template= "drink", tagList= {"category_main", "food", "drink", "spirits_tag"}, costAfterDeath= 5},
  {id= "wine", template= "spirits", addTags= {"wine_tag"}},
  {id= "aged_spirits", template= "spirits", isRipening= true},
  {id= "aged_wine", template= "wine", isRipening= true},

  -- What is gathered
  {id= "plant", tagList= {"category_component", "herb_tag", "decay_1y"}, costAfterDeath= 1},
  {id= "herb", template= "food", tagList= {"category_component", "herb_tag", "decay_1y"}, costAfterDeath= 1, events= {eat= {spendTime= 1}}},
  {id= "berry", template= "baked", addTags= {"berry_tag", "herb_tag"}, costAfterDeath= 1, events= {eat= {spendTime= 1}}},
  {id= "fungus", template= "baked", tagList= {"category_main", "food", "herb_tag", "fridge_related", "decay_6m"}, costAfterDeath= 1},

  -- Medicine and smoke
  {id= "medicine", tagList= {"category_main", "medicine", "medicine_tag"}, costAfterDeath= 6,
    events= {use= {nameId= {"buttons", "use"}, isSpent= true, isStateLimit= true, spendTime= 5, sound= "pockets", isHotBar= true}}},
  {id= "potion", template= "medicine", events= {use= {nameId= {"events", "drinkUp"}, spendTime= 1, sound= "drink"}}},
  {id= "injector", template= "medicine", events= {use= {nameId= {"events", "inject"}, spendTime= 1}}},
  {id= "smoke", tagList= {"category_main", "smoke_tag"}, costAfterDeath= 2,
    events= {use= {nameId= {"events", "smokeOne"}, isSpent= true, isStateLimit= true, spendTime= 5, sound= "firestarter", isHotBar= true}}},

  -- Carcasses last five days, shells twice as long
  {id= "carcass", tagList= {"category_component", "corpse", "fridge_related", "decay_6m"},
    events= {onehourpassed= {depreciation= 0.84}, broke= {nameId= {"events", "spoiled"}, give= {{"rotten_meat", 1}}},
      craft= {nameId= {"events", "butcher"}, isSpent= true, need= {{"knife_tag", 1}}, sound= "knife", isCraftMult= true, isPerkEffect= true}}},
  {id= "big_carcass", template= "carcass", lootToFloor= true, events= {broke= {give= {{"rotten_meat", 4}, {"bone", 3}}}}},
  {id= "insect", template= "carcass", events= {onehourpassed= {depreciation= 0.42}}},
  {id= "big_insect", template= "insect", lootToFloor= true, events= {broke= {give= {{"rotten_meat", 2}}}}},
  {id= "body", tagList= {"corpse", "decay_6m"}, alwaysOnDrop= true, lootToFloor= true,
    events= {craft= {nameId= {"events", "searchBody"}, isSpent= true, sound= "pockets", isCraftMult= true}}},

  -- The homestead
  {id= "bait", tagList= {"category_component", "bait", "decay_6m"}},
  {id= "filter", template= "tool", addTags= {"water_filter_tag", "gather_water"}, events= {broke= {give= {{"scrap_metal", 1}}}}},
  {id= "vessel", tagList= {"category_component"}, lootToFloor= true},
  {id= "seed", tagList= {"category_component", "seed_tag", "decay_3y"}, weight= 100,
    events= {craft= {isSpent= true, spendTime= 60, exp= 10, sound= "shovel", need= {{"greenhouse", 1, true}, {"any_water", 6, true}, {"shovel_tag", 1}}}}},
  {id= "ripening", tagList= {"building_tag"}, alwaysOnDrop= true, lootToFloor= true, singleDepreciation= true, isRipening= true,
    events= {broke= {nameId= {"events", "ripened"}}}},
  {id= "ripe", tagList= {"building_tag"}, alwaysOnDrop= true, lootToFloor= true,
    events= {craft= {nameId= {"events", "collect"}, isSpent= true, spendTime= 15, exp= 8, sound= "take_all"}}},
  {id= "mash", template= "ripe",
    events= {craft= {nameId= {"events", "distil"}, spendTime= 180, exp= 20, sound= "boil", need= {{"still", 1}, {"fireplace_tag", 1}}}}},
  {id= "planted", template= "ripening", weight= 200000, rank= 2, campImageInfo= {imageFile= "camp_greenhouse", priority= 3}},
  {id= "harvest", template= "ripe", weight= 200000, rank= 2, campImageInfo= {imageFile= "camp_greenhouse", priority= 3},
    events= {craft= {nameId= {"events", "harvest"}, spendTime= 60, exp= 25}}},

  -- Materials
  {id= "component", tagList= {"category_component"}, costAfterDeath= 1},
  {id= "mineral", template= "component", tagList= {"category_component", "fire_immune"}},
  {id= "fuel", tagList= {"category_component", "fuel_tag"}, costAfterDeath= 3},

  -- Tools wear piece by piece; blades also fight. `remains` are what is left of one until it is mended or filled.
  {id= "tool", tagList= {"category_tools", "slot_durability"}, singleDepreciation= true, events= {usedInCraft= {isPerkEffect= true}}},
  {id= "blade", template= "tool", events= {usedInBattle= {depreciation= 1, isPerkEffect= true}}},
  {id= "knife", template= "blade",
    tagList= {"category_tools", "slot_durability", "knife_tag", "blade_tag", "opener_tag", "weapon", "melee_tag", "steel_arms"}},
  {id= "axe", template= "blade",
    tagList= {"category_tools", "slot_durability", "axe_tag", "blade_tag", "gather_wood", "weapon", "melee_tag", "steel_arms"}},
  {id= "shovel", template= "tool", addTags= {"shovel_tag"}},
  {id= "kindler", template= "tool", addTags= {"fire_source"}},
  {id= "kit", tagList= {"category_tools"}},
  {id= "remains", tagList= {"category_tools"}},

  -- Lights
  {id= "light", tagList= {"category_equipment", "wear", "light"}, singleDepreciation= true,
    flashlightAnim= {image= "flashlight", light= "flashlight_light"},
    events= {heroLight= {isWorn= true}, searchBonus= {isWorn= true}, onSearch= {isWorn= true, isPerkEffect= true},
      onehourpassed= {isWorn= true, needCache= {{"dayLight", 0.5, "<"}}}}},
  {id= "flame", template= "light", flashlightAnim= {image= "torch", light= "torch_light"},
    events= {graphicLight= {value= 0.3, isWorn= true, needCache= {{"dayLight", 0.5, "<"}}}, broke= {nameId= {"handiwork", "wentOut"}}}},
  {id= "dead_light", tagList= {"category_equipment"}},

  -- Vehicles. One with an engine neither moves nor carries without fuel, a boat not away from the water.
  {id= "vehicle", tagList= {"category_equipment", "wear", "transport_tag", "repairable_transport", "slot_durability"},
    singleDepreciation= true, lootToFloor= true,
    events= {speedTransport= {isWorn= true}, workloadTransport= {isWorn= true}, onekmpassed= {isPerkEffect= true}}},
  {id= "petrol", template= "vehicle", soundMove= "move_car",
    events= {speedTransport= {need= {{"gas", 1}}}, workloadTransport= {need= {{"gas", 1}}}}},
  {id= "diesel", template= "vehicle", events= {speedTransport= {need= {{"diesel", 1}}}, workloadTransport= {need= {{"diesel", 1}}}}},
  {id= "boat", template= "vehicle", addTags= {"raft_tag"},
    -- Land bars its way, so that it stops on the shore, from where it can be launched again.
    biomeTerrain= {water_tag= 0, coast_tag= 20, wasteland_tag= 80, mountain_tag= 80, road_tag= 80, swamp_tag= 80, forest_tag= 80, city_tag= 80},
    events= {speedTransport= {needBiome= {3, 4}}, workloadTransport= {needBiome= {3, 4}}, onekmpassed= {needBiome= {3, 4}}}},
  {id= "aircraft", template= "vehicle", isFlyingTransport= true,
    biomeTerrain= {wasteland_tag= 0, forest_tag= 0, swamp_tag= 0, mountain_tag= 10, coast_tag= 0, water_tag= 0}},
  {id= "wreck", tagList= {"category_component", "fire_immune"}, alwaysOnDrop= true, lootToFloor= true},

  -- Lights and vehicles

  -- Clothes and armour, from cloth to plate. `depOneBattle` is the wear of a battle that took all the armour.
  {id= "clothes", tagList= {"category_equipment", "wear", "armor"}, singleDepreciation= true, armorLoss= 0.5, events= {
    depOneBattle= {depreciation= 7, isArmorSpendBattle= true}, broke= {give= {{"trapie", 3}}},
    repair= {nameId= {"events", "repair"}, spendTime= 30, sound= "clotch", depreciation= -50, need= {{"trapie", 4, true}, {"string", 3, true}, {"needle_tag", 1}}},
    craft= {nameId= {"events", "disassemble"}, spendTime= 15, sound= "clotch", isSpent= true, give= {{"trapie", 4}, {"string", 2}}}}},
  {id= "uniform", template= "clothes", rank= 2, events= {depOneBattle= {depreciation= 6},
    repair= {need= {{"rags2", 2, true}, {"string", 5, true}, {"needle_tag", 1}}}, craft= {give= {{"rags2", 2}, {"string", 4}}}}},
  {id= "rubber_suit", template= "clothes", rank= 2, events= {depOneBattle= {depreciation= 6}, broke= {give= {{"rubber", 2}}},
    repair= {need= {{"rubber", 5, true}, {"glue_tag", 3, true}}}, craft= {give= {{"rubber", 6}, {"bresent", 1}}}}},
  {id= "padded_armor", template= "clothes", rank= 2, armorLoss= 0.4, events= {depOneBattle= {depreciation= 4}, broke= {give= {{"rags2", 3}}},
    repair= {spendTime= 60, need= {{"rags2", 2, true}, {"scrap_metal", 15, true}, {"string", 10, true}, {"needle_tag", 1}}},
    craft= {give= {{"bresent", 1}, {"rags2", 4}, {"scrap_metal", 20}}}}},
  {id= "plate_armor", template= "clothes", rank= 4, armorLoss= 0.3, events= {depOneBattle= {depreciation= 2.5}, broke= {give= {{"prepared_skin", 2}}},
    repair= {spendTime= 120, sound= "craft", need= {{"steel", 3, true}, {"screw", 10, true}, {"tools_tag", 1}}},
    craft= {spendTime= 60, sound= "craft", need= {{"tools_tag", 1}}, give= {{"steel", 12}, {"prepared_skin", 3}}}}},
  {id= "heavy_armor", template= "plate_armor", rank= 5, armorLoss= 0.25, events= {depOneBattle= {depreciation= 2}, broke= {give= {{"titan", 2}}},
    repair= {need= {{"titan", 1, true}, {"armortile", 2, true}, {"electrodes", 4, true}, {"tools_tag", 1}}}, craft= {give= {{"titan", 4}, {"armortile", 3}}}}},
  {id= "artefact_armor", template= "clothes", rank= 4, armorLoss= 0.25, events= {depOneBattle= {depreciation= 3.5}, craft= false,
    repair= {spendTime= 60, need= {{"prepared_skin", 3, true}, {"string", 20, true}, {"needle_tag", 1}}}}},
  {id= "armor_piece", tagList= {"category_component"}, rank= 2,
    events= {craft= {nameId= {"events", "disassemble"}, spendTime= 15, sound= "craft", isSpent= true}}},

  -- Masks and bags
  {id= "mask", tagList= {"category_equipment", "wear", "breath", "slot_durability"}, singleDepreciation= true,
    events= {radiationResist= {isWorn= true}, onSearch= {isWorn= true, isPerkEffect= true}}},
  {id= "gas_mask", template= "mask", tagList= {"category_equipment", "wear", "breath", "slot_durability", "gasmask_tag"}, events= {
    repair= {nameId= {"events", "changeFilter"}, spendTime= 2, sound= "put_on", depreciation= -100, need= {{"gasmask_filter", 1, true}}}}},
  {id= "spent_mask", tagList= {"category_equipment"}, events= {
    repair= {nameId= {"events", "changeFilter"}, spendTime= 2, sound= "put_on", isSpent= true, need= {{"gasmask_filter", 1, true}}},
    craft= {nameId= {"events", "disassemble"}, spendTime= 10, sound= "clotch", isSpent= true, give= {{"rubber", 1}, {"glass", 1}}}}},
  {id= "torn_mask", template= "spent_mask", events= {repair= {nameId= {"events", "repair"}, spendTime= 45, sound= "clotch"}}},
  {id= "carnival_mask", tagList= {"category_equipment", "wear", "breath"}, events= {radiationResist= {isWorn= true}}},
  {id= "bag", tagList= {"category_equipment", "wear", "backpack", "slot_durability"}, singleDepreciation= true, events= {
    workload= {isWorn= true}, oneKmWalk= {depreciation= 0.01, isWorn= true}, broke= {give= {{"trapie", 2}}},
    repair= {nameId= {"events", "repair"}, spendTime= 30, sound= "clotch", depreciation= -50, need= {{"rags2", 1, true}, {"string", 4, true}, {"needle_tag", 1}}},
    craft= {nameId= {"events", "disassemble"}, spendTime= 10, sound= "clotch", isSpent= true, give= {{"rags2", 2}, {"string", 4}}}}},

  -- Weapons wear by the blow or the shot. A repair takes off half of all wear there can be; `craft` takes them apart.
  {id= "weapon", tagList= {"category_equipment", "weapon", "repairable_weapon", "slot_durability"}, singleDepreciation= true, events= {
    usedInBattle= {isPerkEffect= true}, repair= {nameId= {"events", "repair"}, spendTime= 30, sound= "craft", depreciation= -50},
    craft= {nameId= {"events", "disassemble"}, spendTime= 15, sound= "craft", isSpent= true}}},
  {id= "wooden_arm", template= "weapon", tagList= {"category_equipment", "weapon", "repairable_weapon", "slot_durability", "melee_tag", "steel_arms"},
    events= {repair= {spendTime= 10, need= {{"wood", 1, true}, {"knife_tag", 1}}}, craft= false}},
  {id= "iron_arm", template= "wooden_arm", rank= 2, events= {broke= {give= {{"scrap_metal", 5}}},
    repair= {spendTime= 30, need= {{"scrap_metal", 10, true}, {"tools_tag", 1}}}, craft= {give= {{"scrap_metal", 12}, {"wood", 1}}}}},
  {id= "steel_arm", template= "wooden_arm", rank= 3, events= {broke= {give= {{"scrap_metal", 15}}},
    repair= {spendTime= 60, need= {{"steel", 1, true}, {"tools_tag", 1}}}, craft= {give= {{"steel", 2}, {"wood", 1}}}}},
  {id= "bow", template= "weapon", tagList= {"category_equipment", "weapon", "repairable_weapon", "slot_durability", "crossbow_tag", "light_weapon"},
    ammo= {"crossbow_ammo", 1}, events= {usedInBattle= {give= {{"crossbow_ammo", 1, chance= 0.3}}}, broke= {give= {{"wood", 1}}},
    repair= {need= {{"string", 6, true}, {"nail", 4, true}, {"knife_tag", 1}}}, craft= {give= {{"wood", 1}, {"scrap_metal", 8}}},
    craft1= {nameId= {"events", "loadPoisoned"}, isSpent= true, isKeepWear= true}}},
  {id= "poison_bow", template= "bow", ammo= {"crossbow_p_ammo", 1}, events= {craft1= {nameId= {"events", "loadPlain"}}}},

  -- Guns, from the crudest to the rarest. Some of their cases can be picked up afterwards.
  {id= "muzzle_gun", template= "weapon", tagList= {"category_equipment", "weapon", "repairable_weapon", "slot_durability", "firearm_tag"}, events= {
    broke= {give= {{"scrap_metal", 5}}}, repair= {need= {{"scrap_metal", 8, true}, {"provoloka", 1, true}}}, craft= {give= {{"scrap_metal", 10}, {"wood", 1}}}}},
  {id= "crude_gun", template= "muzzle_gun", events= {usedInBattle= {give= {{"cartridge_d4", 1, chance= 0.5}}},
    repair= {need= {{"water_pipe", 1, true}, {"screw", 6, true}, {"oil", 10, true}, {"tools_tag", 1}}},
    craft= {need= {{"tools_tag", 1}}, give= {{"weapons_parts", 1}, {"scrap_metal", 10}}}}},
  {id= "plain_gun", template= "crude_gun", rank= 2, events= {repair= {need= {{"weapons_parts", 1, true}, {"tools_tag", 1}}}}},
  {id= "good_gun", template= "crude_gun", rank= 3, events= {broke= {give= {{"weapons_parts", 1}}},
    repair= {spendTime= 45, need= {{"weapons_parts", 2, true}, {"tools_tag", 1}}}, craft= {give= {{"weapons_parts", 4}, {"steel", 1}}}}},
  {id= "fine_gun", template= "crude_gun", rank= 4, events= {broke= {give= {{"weapons_parts", 3}}},
    repair= {spendTime= 60, need= {{"weapons_parts", 3, true}, {"steel", 1, true}, {"tools_tag", 1}}},
    craft= {give= {{"weapons_parts", 9}, {"steel", 3}}}}},
  {id= "rare_gun", template= "crude_gun", rank= 5, events= {broke= {give= {{"weapons_parts", 6}}},
    repair= {spendTime= 90, need= {{"weapons_parts", 5, true}, {"titan", 1, true}, {"tools_tag", 1}}},
    craft= {give= {{"weapons_parts", 12}, {"titan", 2}}}}},
  {id= "launcher", template= "weapon", tagList= {"category_equipment", "weapon", "repairable_weapon", "slot_durability", "launcher_tag", "heavy_weapon"},
    events= {broke= {give= {{"steel", 3}}}, repair= {spendTime= 60, need= {{"steel", 5, true}, {"weapons_parts", 3, true}, {"welder", 1}}},
    craft= {need= {{"tools_tag", 1}}, give= {{"steel", 6}, {"weapons_parts", 6}}}}},
  {id= "thrower", template= "weapon", tagList= {"category_equipment", "weapon", "slot_durability", "heavy_weapon"},
    events= {repair= {nameId= {"events", "fillTank"}, spendTime= 5, sound= "chemistry"}, craft= false}},
  {id= "empty_thrower", tagList= {"category_equipment"},
    events= {repair= {nameId= {"events", "fillTank"}, spendTime= 10, sound= "chemistry", isSpent= true}}},
  {id= "broken_gear", tagList= {"category_equipment"}, events= {repair= {nameId= {"events", "repair"}, spendTime= 90, sound= "craft", isSpent= true, exp= 12},
    craft= {nameId= {"events", "disassemble"}, spendTime= 15, sound= "craft", isSpent= true, give= {{"scrap_metal", 8}, {"screw", 3}}}}},

  -- The arms of the seasons, each mended with what its season is made of
  {id= "artefact_arm", template= "weapon", rank= 4, events= {craft= false}},
  {id= "haunted_arm", template= "artefact_arm", events= {repair= {need= {{"bone", 15, true}, {"wax", 4, true}, {"steel", 2, true}, {"tools_tag", 1}}}}},
  {id= "frost_arm", template= "artefact_arm", events= {repair= {need= {{"ice", 8, true}, {"aluminium", 4, true}, {"tools_tag", 1}}}}},
  {id= "emba_arm", template= "artefact_arm", events= {repair= {need= {{"chitin", 4, true}, {"electronic_part", 2, true}, {"tools_tag", 1}}}}},
  {id= "spent_artefact", template= "broken_gear", rank= 4, events= {repair= {exp= false}, craft= false}},

  -- What is fired, thrown and set
  {id= "ammo", tagList= {"category_equipment", "ammo"}, costAfterDeath= 2},
  {id= "cartridge", template= "ammo",
    events= {craft= {nameId= {"events", "disassemble"}, spendTime= 10, sound= "craft", isSpent= 10, isCraftMult= true, need= {{"knife_tag", 1}}}}},
  {id= "grenade", tagList= {"category_equipment", "weapon", "grenade_tag", "explosive_tag", "heavy_weapon"}},
  {id= "trap", tagList= {"category_tools"}, events= {craft1= {nameId= {"events", "setTrap"}, spendTime= 15, sound= "craft", isSpent= true}}},
  {id= "set_trap", tagList= {"category_tools"}, alwaysOnDrop= true, isRipening= true,
    events= {craft= {nameId= {"events", "liftTrap"}, spendTime= 5, isSpent= true}}},
  {id= "sprung_trap", tagList= {"category_tools"}, alwaysOnDrop= true,
    events= {craft= {nameId= {"events", "emptyTrap"}, spendTime= 10, isSpent= true, showGive= "toast"}}},

  -- What stands where it was built, and what only marks a spot
  {id= "building", tagList= {"building_tag"}, alwaysOnDrop= true, lootToFloor= true, singleDepreciation= true},
  {id= "fire", template= "building", tagList= {"building_tag", "fireplace_tag", "fire_immune", "slot_durability"},
    events= {graphicLight= {value= 0.6}}},
  {id= "site", template= "building", isRipening= true, campImageInfo= {imageFile= "camp_site", priority= 1},
    events= {craft= {nameId= {"handiwork", "build"}, spendTime= 120, exp= 20, sound= "build", isCraftMult= true, ignoreSpeedMult= true,
      character= {energy= -5}}, broke= {nameId= {"handiwork", "built"}}}},
  {id= "trace", tagList= {"important_tag"}, alwaysOnDrop= true, lootToFloor= true},

  -- Curios are taken apart, some are played with or slept on first.
  {id= "curio", tagList= {"category_component"}, costAfterDeath= 2,
    events= {craft= {nameId= {"curio", "takeApart"}, isSpent= true, isCraftMult= true, spendTime= 10, sound= "craft"}}},
  {id= "appliance", template= "curio", events= {craft= {need= {{"tools_tag", 1}}, spendTime= 30}}},
  {id= "machine", template= "appliance", tagList= {"category_tools", "slot_durability"}, singleDepreciation= true,
    events= {usedInCraft= {isPerkEffect= true}, broke= {give= {{"scrap_metal", 60}}}}},
  {id= "furniture", template= "curio", lootToFloor= true, events= {craft= {need= {{"axe_tag", 1}}, spendTime= 30, sound= "axe"}}},
  {id= "bedding", template= "curio", events= {craft= {need= {{"knife_tag", 1}}, spendTime= 20, sound= "clotch"}}},
  {id= "game", tagList= {"category_component", "slot_durability"}, singleDepreciation= true,
    events= {use= {nameId= {"curio", "play"}, spendTime= 15, isStateLimit= true}}},
  {id= "instrument", template= "curio", tagList= {"category_component", "slot_durability"}, singleDepreciation= true,
    events= {use= {nameId= {"curio", "play"}, spendTime= 30, isStateLimit= true}}},
  {id= "skeleton", tagList= {"skeleton_tag", "decay_1y"}, alwaysOnDrop= true, lootToFloor= true,
    events= {craft= {nameId= {"curio", "search"}, isSpent= true, spendTime= 5, sound= "pockets", give= {{"human_skeleton", 1}}}}},

  -- What is read, and what belongs to a story
  {id= "book", tagList= {"category_main"},
    events= {craft= {nameId= {"events", "read"}, isSpent= true, sound= "button_diary", give= {{"waste_paper", 1}}}}},
  {id= "handbook", template= "book", rank= 3, events= {craft= {spendTime= 360, exp= 200}}},
  {id= "quest", tagList= {"category_quest"}},
  {id= "note", template= "quest", events= {readNote= {nameId= {"events", "read"}}}},
  {id= "letter", template= "note", tagList= {"category_quest", "need_read"}, events= {readNote= {isSpent= true}}},
  {id= "tank", template= "quest", events= {craft= {isSpent= true, spendTime= 15, sound= "chemistry"}}},

  -- What is opened
  {id= "parcel", tagList= {"category_main", "not_auto_drop"},
    events= {craft= {nameId= {"events", "open"}, isSpent= true, isCraftMult= true, spendTime= 1, sound= "pockets", showGive= "card"}}},
  {id= "present", template= "parcel", events= {craft= {sound= "gift"}}},
  {id= "stash", template= "parcel", tagList= {"premium_chest", "important_tag"}, alwaysOnDrop= true, lootToFloor= true,
    events= {craft= {isCraftMult= false, spendTime= 5, sound= "crowbar"}}},

  -- From the shop and the holidays
  {id= "goods", tagList= {"category_main", "category_all", "shop", "important_tag"}},
  {id= "coupon", tagList= {"category_main", "category_all", "shop", "coupon", "not_package"},
    events= {use= {nameId= {"curio", "exchange"}, isSpent= true, sound= "button_coin"}}},
  {id= "pet", tagList= {"category_main", "category_all", "shop", "important_tag", "not_package"}, rank= 4,
    events= {use= {nameId= {"curio", "befriend"}, isSpent= true, spendTime= 5}}},
  {id= "festive", tagList= {"category_main"},
    events= {use= {nameId= {"curio", "light"}, isHotBar= true}}},
  {id= "scroll", tagList= {"category_main"}, rank= 2, events= {use= {nameId= {"events", "read"}, isSpent= true, spendTime= 5, sound= "spell"}}},
  {id= "egg", tagList= {"category_main", "not_auto_drop"},
    events= {eat= {nameId= {"events", "eat"}, isSpent= true, spendTime= 2, sound= "food", character= {food= 6}}}},
  {id= "charm", tagList= {"category_tools", "not_auto_drop", "important_tag"}},
  {id= "away", tagList= {"important_tag"}, rank= 4, alwaysOnDrop= true, lootToFloor= true, isRipening= true, singleDepreciation= true,
    events= {onehourpassed= {depreciation= 2.1}}},
  {id= "back", tagList= {"important_tag"}, rank= 4, alwaysOnDrop= true, lootToFloor= true,
    events= {craft= {nameId= {"curio", "takeHaul"}, isSpent= true, spendTime= 5, sound= "take_all"}}},

  -- What is never a stack
  {id= "money", isCurrency= true, currencyIconPath= "image/interface/currency/default_image.png"},
  {id= "symbol", isSymbol= true},
}
