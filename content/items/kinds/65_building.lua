-- What stands on the ground and is never carried. A building site holds the materials; each spell of work wears it, and worn out it
-- is the building. For sleep the best roof, the best bed and the best fire count together.
return {
  -- Fires and furnaces
  {id= "fireplace", template= "fire", weight= 20000, addTags= {"fire_source"}, priority= 5, isTagIcon= true, events= {
    sleepBonus= {value= 0.1, slot= "fire"}, onehourpassed= {depreciation= 10},
    craft= {nameId= {"handiwork", "feed"}, spendTime= 2, sound= "firewood", depreciation= -30, isCraftMult= true, need= {{"wood", 1, true}}},
    craft1= {nameId= {"handiwork", "feedCoal"}, spendTime= 2, sound= "firewood", depreciation= -45, isCraftMult= true, need= {{"coal", 1, true}}},
    broke= {nameId= {"handiwork", "wentOut"}}}},
  {id= "a_oven", template= "building", weight= 400000, rank= 2, campImageInfo= {imageFile= "camp_forge", priority= 2}, events= {
    craft= {nameId= {"handiwork", "kindle"}, isLightFire= true, spendTime= 10, sound= "firestarter", isSpent= true, need= {{"wood", 3, true}, {"fire_source", 1}},
      give= {{"a_oven_on", 1}}}}},
  {id= "a_oven_on", template= "fire", weight= 400000, addTags= {"fire_source"}, priority= 6, rank= 2, campImageInfo= {imageFile= "camp_forge", priority= 2},
    events= {
    sleepBonus= {value= 0.2, slot= "fire"}, onehourpassed= {depreciation= 3},
    craft= {nameId= {"handiwork", "feed"}, spendTime= 2, sound= "firewood", depreciation= -30, isCraftMult= true, need= {{"wood", 1, true}}},
    craft1= {nameId= {"handiwork", "feedCoal"}, spendTime= 2, sound= "firewood", depreciation= -45, isCraftMult= true, need= {{"coal", 1, true}}},
    broke= {nameId= {"handiwork", "wentOut"}, give= {{"a_oven", 1}}}}},
  {id= "a_oven_build", template= "site", weight= 400000, events= {craft= {depreciation= 34, need= {{"shovel_tag", 1}}}, broke= {give= {{"a_oven", 1}}}}},
  {id= "forge", template= "building", weight= 300000, rank= 2, campImageInfo= {imageFile= "camp_forge", priority= 3}, events= {
    craft= {nameId= {"handiwork", "kindle"}, isLightFire= true, spendTime= 15, sound= "firestarter", isSpent= true, need= {{"coal", 3, true}, {"fire_source", 1}},
      give= {{"forge_on", 1}}}}},
  {id= "forge_on", template= "fire", weight= 300000, addTags= {"craft_forge"}, priority= 3, rank= 2, campImageInfo= {imageFile= "camp_forge", priority= 3},
    events= {
    onehourpassed= {depreciation= 8},
    craft= {nameId= {"handiwork", "feedCoal"}, spendTime= 2, sound= "firewood", depreciation= -30, isCraftMult= true, need= {{"coal", 1, true}}},
    broke= {nameId= {"handiwork", "wentOut"}, give= {{"forge", 1}}}}},
  {id= "forge_build", template= "site", weight= 300000, events= {
    craft= {depreciation= 34, need= {{"shovel_tag", 1}, {"tools_tag", 1}}}, broke= {give= {{"forge", 1}}}}},
  {id= "forge_of_ignat", template= "fire", weight= 300000, addTags= {"craft_forge", "anvil_tag", "important_tag"}, priority= 4, rank= 3},
  {id= "blast_furnace", template= "building", weight= 900000, rank= 3, campImageInfo= {imageFile= "camp_forge", priority= 4}, events= {
    craft= {nameId= {"handiwork", "smelt"}, spendTime= 60, sound= "firestarter", isSpent= true,
      need= {{"scrap_metal", 500, true}, {"coal", 30, true}, {"sand", 10, true}, {"fire_source", 1}}, give= {{"blast_furnace_work", 1}}}}},
  {id= "blast_furnace_work", template= "building", weight= 900000, rank= 3, isRipening= true, campImageInfo= {imageFile= "camp_forge", priority= 4}, events= {
    graphicLight= {value= 0.6}, onehourpassed= {depreciation= 4}, broke= {nameId= {"handiwork", "smelted"}, give= {{"blast_furnace_done", 1}}}}},
  {id= "blast_furnace_done", template= "building", weight= 900000, rank= 3, campImageInfo= {imageFile= "camp_forge", priority= 4}, events= {
    craft= {nameId= {"handiwork", "tap"}, spendTime= 45, sound= "crowbar", isSpent= true, exp= 40, need= {{"tools_tag", 1}},
      give= {{"blast_furnace", 1}, {"steel", 20}, {"iron", 8}, {"ash", 20}}}}},
  {id= "blast_furnace_build", template= "site", weight= 900000, events= {
    craft= {depreciation= 20, need= {{"shovel_tag", 1}, {"tools_tag", 1}}}, broke= {give= {{"blast_furnace", 1}}}}},
  {id= "arc_furnace", template= "building", weight= 700000, rank= 4, campImageInfo= {imageFile= "camp_forge", priority= 4}},

  -- Roofs and beds
  {id= "hovel", template= "building", weight= 30000, campImageInfo= {imageFile= "camp_hovel", priority= 1}, events= {
    sleepBonus= {value= 0.15, slot= "roof"},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 15, sound= "firewood", isSpent= true, give= {{"wood", 4}}}}},
  {id= "pithouse", template= "building", weight= 500000, campImageInfo= {imageFile= "camp_pithouse", priority= 5}, events= {
    sleepBonus= {value= 0.3, slot= "roof"}, fridgeBonusDrop= {value= 0.2}}},
  {id= "pithouse_build", template= "site", weight= 500000, events= {
    craft= {depreciation= 25, sound= "shovel", need= {{"shovel_tag", 1}, {"axe_tag", 1}}}, broke= {give= {{"pithouse", 1}}}}},
  {id= "abandoned_house", template= "building", weight= 5000000, campImageInfo= {imageFile= "camp_cabin", priority= 5}, events= {
    sleepBonus= {value= 0.3, slot= "roof"},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 240, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"crowbar_tag", 1}}, give= {{"wood", 20}, {"nail", 20}, {"brick", 8}, {"glass", 3}}}}},
  {id= "home_lvl1", template= "building", weight= 2000000, rank= 2, campImageInfo= {imageFile= "camp_cabin", priority= 6}, events= {
    sleepBonus= {value= 0.45, slot= "roof"}}},
  {id= "home_lvl1_build", template= "site", weight= 2000000, events= {
    craft= {depreciation= 20, need= {{"axe_tag", 1}, {"tools_tag", 1}}}, broke= {give= {{"home_lvl1", 1}}}}},
  {id= "wood_house", template= "building", weight= 9000000, rank= 3, campImageInfo= {imageFile= "camp_house", priority= 7}, events= {
    sleepBonus= {value= 0.6, slot= "roof"}}},
  {id= "wood_house_build", template= "site", weight= 9000000, events= {
    craft= {depreciation= 10, need= {{"axe_tag", 1}, {"hacksaw_tag", 1}, {"tools_tag", 1}}}, broke= {give= {{"wood_house", 1}}}}},
  {id= "brick_house", template= "building", weight= 30000000, rank= 4, campImageInfo= {imageFile= "camp_brick", priority= 8}, events= {
    sleepBonus= {value= 0.8, slot= "roof"}}},
  {id= "brick_house_build", template= "site", weight= 30000000, events= {
    craft= {depreciation= 10, need= {{"shovel_tag", 1}, {"tools_tag", 1}}}, broke= {give= {{"brick_house", 1}}}}},
  {id= "fallout_shelter", template= "building", weight= 90000000, rank= 5, isRadiationClear= true, campImageInfo= {imageFile= "camp_shelter", priority= 9},
    events= {
    sleepBonus= {value= 1, slot= "roof"}, fridgeBonusDrop= {value= 0.6}}},
  {id= "fallout_shelter_build", template= "site", weight= 90000000, events= {
    craft= {depreciation= 5, need= {{"shovel_tag", 1}, {"welder", 1}, {"tools_tag", 1}}}, broke= {give= {{"fallout_shelter", 1}}}}},
  {id= "plank_bed", template= "building", weight= 25000, events= {
    sleepBonus= {value= 0.2, slot= "bed"},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 15, sound= "crowbar", isSpent= true, give= {{"wood", 4}, {"nail", 4}}}}},
  {id= "spring_bed", template= "building", weight= 45000, rank= 2, events= {
    sleepBonus= {value= 0.4, slot= "bed"},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 30, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"water_pipe", 3}, {"provoloka", 8}, {"rags2", 4}}}}},

  -- Stores, water and greens
  {id= "basement", template= "building", weight= 800000, rank= 2, campImageInfo= {imageFile= "camp_pithouse", priority= 2}, events= {
    fridgeBonusDrop= {value= 0.5}}},
  {id= "basement_build", template= "site", weight= 800000, events= {
    craft= {depreciation= 20, sound= "shovel", need= {{"shovel_tag", 1}}}, broke= {give= {{"basement", 1}}}}},
  {id= "ice_house", template= "building", weight= 1500000, rank= 3, campImageInfo= {imageFile= "camp_pithouse", priority= 2}, events= {
    fridgeBonusDrop= {value= 0.8}}},
  {id= "ice_house_build", template= "site", weight= 1500000, events= {
    craft= {depreciation= 20, sound= "shovel", need= {{"shovel_tag", 1}, {"tools_tag", 1}}}, broke= {give= {{"ice_house", 1}}}}},
  {id= "well", template= "building", weight= 300000, rank= 2, campImageInfo= {imageFile= "camp_well", priority= 2}, events= {
    craft= {nameId= {"events", "getWater"}, spendTime= 1, ignoreSpeedMult= true, openUi= {id= "gather_water2"}}}},
  {id= "well_build", template= "site", weight= 300000, events= {
    craft= {depreciation= 13, sound= "shovel", need= {{"shovel_tag", 1}}}, broke= {give= {{"well", 1}}}}},
  {id= "water_purifier", template= "building", weight= 60000, addTags= {"water_filter_tag"}, priority= 4, rank= 2,
    campImageInfo= {imageFile= "camp_well", priority= 1}, events= {
    usedInCraft= {depreciation= 1},
    craft= {nameId= {"events", "getWater"}, spendTime= 1, ignoreSpeedMult= true, openUi= {id= "gather_water2"}},
    craft1= {nameId= {"handiwork", "filter"}, spendTime= 2, sound= "drink", depreciation= 1, isCraftMult= true, need= {{"polluted_water", 1, true}},
      give= {{"bottled_water", 1}}},
    broke= {nameId= {"handiwork", "clogged"}, give= {{"water_purifier_off", 1}}}}},
  {id= "water_purifier_off", template= "building", weight= 60000, rank= 2, campImageInfo= {imageFile= "camp_well", priority= 1}, events= {
    craft= {nameId= {"events", "getWater"}, spendTime= 1, ignoreSpeedMult= true, openUi= {id= "gather_water2"}},
    repair= {nameId= {"handiwork", "newCharcoal"}, spendTime= 30, sound= "shovel", isSpent= true,
      need= {{"coal", 4, true}, {"sand", 6, true}, {"rags2", 1, true}}, give= {{"water_purifier", 1}}}}},
  {id= "water_purifier_build", template= "site", weight= 60000, events= {
    craft= {depreciation= 50, need= {{"tools_tag", 1}}}, broke= {give= {{"water_purifier", 1}}}}},
  {id= "greenhouse", template= "building", weight= 200000, rank= 2, campImageInfo= {imageFile= "camp_greenhouse", priority= 3}},
  {id= "greenhouse_build", template= "site", weight= 200000, events= {
    craft= {depreciation= 34, need= {{"shovel_tag", 1}, {"tools_tag", 1}}}, broke= {give= {{"greenhouse", 1}}}}},

  -- Workshops and current
  {id= "a_workbench", template= "building", weight= 90000, addTags= {"tools_tag", "hacksaw_tag"}, priority= 7, rank= 2, events= {
    usedInCraft= {depreciation= 0.1},
    repair= {nameId= {"events", "repair"}, spendTime= 60, sound= "craft", depreciation= -40,
      need= {{"wood", 4, true}, {"screw", 6, true}, {"iron", 2, true}}}}},
  {id= "a_chemistry_station", template= "building", weight= 80000, addTags= {"chem_tools_tag"}, priority= 2, rank= 3, events= {
    usedInCraft= {depreciation= 2}, broke= {nameId= {"handiwork", "ranFlat"}, give= {{"a_chemistry_station_discharged", 1}}}}},
  {id= "a_chemistry_station_discharged", template= "building", weight= 80000, rank= 3, events= {
    craft= {nameId= {"handiwork", "charge"}, spendTime= 180, sound= "craft", isSpent= true, need= {{"power_tag", 1}},
      give= {{"a_chemistry_station", 1}}}}},
  {id= "chem_reactor", template= "building", weight= 250000, addTags= {"chem_tools_tag"}, priority= 3, rank= 4, events= {
    usedInCraft= {depreciation= 0.1},
    repair= {nameId= {"events", "repair"}, spendTime= 90, sound= "craft", depreciation= -40,
      need= {{"glass", 10, true}, {"rubber_part", 6, true}, {"steel", 3, true}, {"tools_tag", 1}}}}},
  {id= "wind_generator", template= "building", weight= 180000, addTags= {"power_tag"}, rank= 4, campImageInfo= {imageFile= "camp_wind", priority= 4},
    events= {
    usedInCraft= {depreciation= 0.5},
    repair= {nameId= {"events", "repair"}, spendTime= 90, sound= "craft", depreciation= -40,
      need= {{"bicycle_part", 4, true}, {"coil", 3, true}, {"oil", 100, true}, {"tools_tag", 1}}}}},
  {id= "isotope_generator", template= "building", weight= 300000, addTags= {"power_tag"}, rank= 5},
}
