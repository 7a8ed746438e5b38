-- What the kinds of items have in common. An item, or a kind with a `template` of its own, adds what is different;
-- `addTags` joins the tags of the kind. `costAfterDeath` is what a piece counts when an old debt is collected.
return {
  -- Food and drink. What perishes loses so many per cent an hour, fewer in the cold.
  {id= "food", tagList= {"category_main", "food", "edible_food", "decay_3y"}, costAfterDeath= 3,
    events= {eat= {nameId= {"events", "eat"}, isSpent= true, isStateLimit= true, spendTime= 5, sound= "food", isHotBar= true}}},
  {id= "can", template= "food", events= {eat= {need= {{"knife_tag", 1}}, give= {{"x_can", 1}}}}},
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
  {id= "carcass", tagList= {"category_component", "corpse", "fridge_related", "decay_6m"}, source= "battle",
    events= {onehourpassed= {depreciation= 0.84}, broke= {nameId= {"events", "spoiled"}, give= {{"rotten_meat", 1}}},
      craft= {nameId= {"events", "butcher"}, isSpent= true, need= {{"knife_tag", 1}}, sound= "knife", isCraftMult= true, isPerkEffect= true}}},
  {id= "big_carcass", template= "carcass", lootToFloor= true, events= {broke= {give= {{"rotten_meat", 4}, {"bone", 3}}}}},
  {id= "insect", template= "carcass", events= {onehourpassed= {depreciation= 0.42}}},
  {id= "big_insect", template= "insect", lootToFloor= true, events= {broke= {give= {{"rotten_meat", 2}}}}},
  {id= "body", tagList= {"corpse", "decay_6m"}, source= "battle", alwaysOnDrop= true, lootToFloor= true,
    events= {craft= {nameId= {"events", "searchBody"}, isSpent= true, sound= "pockets", isCraftMult= true}}},

  -- The homestead
  {id= "bait", tagList= {"category_component", "bait", "decay_6m"}},
  {id= "filter", template= "tool", addTags= {"water_filter_tag"}, events= {broke= {nameId= {"events", "spoiled"}, give= {{"scrap_metal", 1}}}}},
  {id= "vessel", tagList= {"category_component"}, lootToFloor= true},
  {id= "seed", tagList= {"category_component", "seed_tag", "decay_3y"}, weight= 100,
    events= {craft= {isSpent= true, spendTime= 60, exp= 10, sound= "shovel", need= {{"greenhouse", 1, true}, {"any_water", 6, true}, {"shovel_tag", 1}}}}},
  {id= "ripening", tagList= {"building_tag"}, alwaysOnDrop= true, lootToFloor= true, singleDepreciation= true, isRipening= true,
    events= {broke= {nameId= {"events", "ripened"}}}},
  {id= "ripe", tagList= {"building_tag"}, alwaysOnDrop= true, lootToFloor= true,
    events= {craft= {nameId= {"events", "collect"}, isSpent= true, spendTime= 15, exp= 8, sound= "take_all"}}},
  {id= "mash", template= "ripe",
    events= {craft= {nameId= {"events", "distil"}, spendTime= 180, exp= 20, sound= "boil", need= {{"still", 1}, {"fireplace_tag", 1}}}}},
  {id= "harvest", template= "ripe", events= {craft= {nameId= {"events", "harvest"}, spendTime= 60, exp= 25}}},

  -- Materials
  {id= "component", tagList= {"category_component"}, costAfterDeath= 1},
  {id= "mineral", template= "component", tagList= {"category_component", "fire_immune"}},
  {id= "fuel", tagList= {"category_component", "fuel_tag"}, costAfterDeath= 3},

  -- Tools wear piece by piece; blades also fight.
  {id= "tool", tagList= {"category_tools", "slot_durability"}, singleDepreciation= true},
  {id= "knife", template= "tool",
    tagList= {"category_tools", "slot_durability", "knife_tag", "weapon", "melee_tag", "steel_arms"}},
  {id= "axe", template= "tool",
    tagList= {"category_tools", "slot_durability", "axe_tag", "gather_wood", "weapon", "melee_tag", "steel_arms"}},

  -- What is worn
  {id= "clothes", tagList= {"category_equipment", "wear", "armor"}, singleDepreciation= true, armorLoss= 0.5,
    events= {depOneBattle= {depreciation= 2, isArmorSpendBattle= true}}},
  {id= "mask", tagList= {"category_equipment", "wear", "breath", "slot_durability"}, singleDepreciation= true},
  {id= "bag", tagList= {"category_equipment", "wear", "backpack", "slot_durability"}, singleDepreciation= true,
    events= {oneKmWalk= {depreciation= 0.01}}},
  {id= "light", tagList= {"category_equipment", "wear", "light"}, singleDepreciation= true},
  {id= "vehicle", tagList= {"category_equipment", "wear", "transport_tag", "slot_durability"}, singleDepreciation= true},

  -- Weapons
  {id= "firearm", tagList= {"category_equipment", "weapon", "pistol_tag", "light_weapon", "slot_durability"},
    singleDepreciation= true},
  {id= "longgun", tagList= {"category_equipment", "weapon", "rifle_tag", "heavy_weapon", "slot_durability"},
    singleDepreciation= true},
  {id= "grenade", tagList= {"category_equipment", "weapon", "grenade_tag", "explosive_tag"}},
  {id= "ammo", tagList= {"category_equipment", "ammo"}, costAfterDeath= 2},

  -- What stands where it was built, and what only marks a spot
  {id= "building", tagList= {"building_tag"}, alwaysOnDrop= true, lootToFloor= true},
  {id= "trace", tagList= {"important_tag"}, alwaysOnDrop= true, lootToFloor= true},
}
