-- Tools, the better one of a kind with the higher priority. Each use in an action wears them.
return {
  -- Knives
  {id= "can_opener", template= "tool", weight= 80, addTags= {"opener_tag"}, events= {usedInCraft= {depreciation= 0.5}}},
  {id= "flint_knife", template= "knife", weight= 250, priority= 0, events= {usedInCraft= {depreciation= 5}, usedInBattle= {depreciation= 5}}},
  {id= "kitchen_knife", template= "knife", weight= 150, events= {usedInCraft= {depreciation= 2}, usedInBattle= {depreciation= 2}}},
  {id= "knife", template= "knife", weight= 200, priority= 2, isTagIcon= true, events= {usedInCraft= {depreciation= 1}}},
  {id= "knife2", template= "knife", weight= 300, priority= 3, rank= 2, events= {
    usedInCraft= {depreciation= 0.6}, usedInBattle= {depreciation= 0.6}, broke= {give= {{"knife2_broken", 1}}}}},
  {id= "knife2_broken", template= "remains", weight= 300, rank= 2, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 60, sound= "craft", isSpent= true,
      need= {{"iron", 1, true}, {"wood", 1, true}, {"tools_tag", 1}, {"fireplace_tag", 1}}, give= {{"knife2", 1}}}}},
  {id= "steel_knife", template= "knife", weight= 280, priority= 4, rank= 3, events= {
    usedInCraft= {depreciation= 0.3}, usedInBattle= {depreciation= 0.3}}},
  {id= "titan_knife", template= "knife", weight= 160, priority= 5, rank= 4, events= {
    usedInCraft= {depreciation= 0.08}, usedInBattle= {depreciation= 0.1}}},

  -- Axes and saws: the minutes are those for a piece of wood or ice
  {id= "flint_axe", template= "axe", weight= 900, priority= 0, minutesForWood= 4, events= {usedInCraft= {depreciation= 4}, usedInBattle= {depreciation= 4}}},
  {id= "axe_rust", template= "axe", weight= 1500, minutesForWood= 3, events= {
    usedInCraft= {depreciation= 2}, usedInBattle= {depreciation= 2},
    craft= {nameId= {"handiwork", "clean"}, spendTime= 30, sound= "craft", isSpent= true, isKeepWear= true,
      need= {{"sandpaper", 2, true}, {"oil", 10, true}, {"wood", 1, true}}, give= {{"axe", 1}}}}},
  {id= "axe", template= "axe", weight= 1500, priority= 2, isTagIcon= true, minutesForWood= 2.5, events= {
    usedInCraft= {depreciation= 1}}},
  {id= "steel_axe", template= "axe", weight= 1600, priority= 3, rank= 2, minutesForWood= 2, events= {
    usedInCraft= {depreciation= 0.4}, usedInBattle= {depreciation= 0.4}}},
  {id= "titan_axe", template= "axe", weight= 1000, priority= 4, rank= 4, minutesForWood= 1.2, events= {
    usedInCraft= {depreciation= 0.08}, usedInBattle= {depreciation= 0.1}}},
  {id= "chainsaw", template= "tool", weight= 9000, addTags= {"gather_wood"}, rank= 3, minutesForWood= 0.5, minutesForIce= 0.8, gasForWood= 40,
    events= {
    usedInCraft= {depreciation= 0.1},
    repair= {nameId= {"events", "repair"}, spendTime= 45, sound= "craft", depreciation= -40,
      need= {{"spark_plug", 1, true}, {"bicycle_part", 2, true}, {"oil", 50, true}, {"tools_tag", 1}}},
    broke= {give= {{"scrap_metal", 60}}}}},
  {id= "hacksaw", template= "tool", weight= 600, addTags= {"hacksaw_tag"}, events= {usedInCraft= {depreciation= 2}}},
  {id= "steel_hacksaw", template= "tool", weight= 700, addTags= {"hacksaw_tag"}, priority= 2, rank= 2, events= {usedInCraft= {depreciation= 0.5}}},

  -- For earth, rock and doors
  {id= "wood_shovel", template= "shovel", weight= 1500, priority= 0, events= {usedInCraft= {depreciation= 5}}},
  {id= "shovel", template= "shovel", weight= 1800, isTagIcon= true, events= {usedInCraft= {depreciation= 1}}},
  {id= "steel_shovel", template= "shovel", weight= 1700, priority= 2, rank= 2, events= {usedInCraft= {depreciation= 0.3}}},
  {id= "pickaxe", template= "tool", weight= 3000, events= {usedInCraft= {depreciation= 1}}},
  {id= "breakage", template= "tool", weight= 2500, addTags= {"crowbar_tag"}, events= {usedInCraft= {depreciation= 1}}},
  {id= "titan_breakage", template= "tool", weight= 1400, addTags= {"crowbar_tag"}, priority= 2, rank= 4, events= {usedInCraft= {depreciation= 0.1}}},
  {id= "explosive_pack", template= "component", weight= 300, events= {
    craft= {nameId= {"handiwork", "blast"}, spendTime= 30, sound= "explosion", isSpent= true, needBiome= {1}, need= {{"fire_source", 1}},
      give= {{"stone", {6, 12}}, {"flint", {1, 3}}, {"coal", {1, 3}}, {"titan_ore", 1, chance= 0.1}}},
    craft1= {nameId= {"handiwork", "stunFish"}, spendTime= 30, sound= "explosion", isSpent= true, needBiome= {3, 4}, need= {{"fire_source", 1}},
      give= {{"fresh_fish", {2, 4}}}}}},

  -- The fitter's and the smith's
  {id= "stone_hammer", template= "tool", weight= 1500, addTags= {"tools_tag"}, priority= 0, events= {usedInCraft= {depreciation= 6}}},
  {id= "hammer", template= "blade", weight= 1000, addTags= {"tools_tag", "weapon", "melee_tag", "steel_arms"}, events= {
    usedInCraft= {depreciation= 1.5}}},
  {id= "instruments_kit", template= "tool", weight= 4000, addTags= {"tools_tag", "opener_tag"}, priority= 2, rank= 2, isTagIcon= true,
    events= {
    usedInCraft= {depreciation= 0.5}}},
  {id= "tools_kit", template= "tool", weight= 3500, addTags= {"tools_tag", "knife_tag", "hacksaw_tag", "crowbar_tag", "needle_tag", "opener_tag"},
    priority= 3, rank= 3, isShowUsedInCraftCountInShop= true, events= {
    usedInCraft= {depreciation= 0.3}}},
  {id= "titan_tools_kit", template= "tool", weight= 2200,
    addTags= {"tools_tag", "knife_tag", "hacksaw_tag", "crowbar_tag", "needle_tag", "opener_tag", "axe_tag", "shovel_tag"}, priority= 6, rank= 5,
    isShowUsedInCraftCountInShop= true, events= {
    usedInCraft= {depreciation= 0.05}}},
  {id= "rail_anvil", template= "tool", weight= 15000, addTags= {"anvil_tag"}, priority= 0, events= {usedInCraft= {depreciation= 1}}},
  {id= "anvil", template= "tool", weight= 30000, addTags= {"anvil_tag"}, rank= 2, isTagIcon= true, events= {
    usedInCraft= {depreciation= 0.1}}},

  -- Needles, pots and glassware
  {id= "bone_needle", template= "tool", weight= 5, addTags= {"needle_tag"}, priority= 0, events= {usedInCraft= {depreciation= 5}}},
  {id= "sewing", template= "tool", weight= 50, addTags= {"needle_tag"}, isTagIcon= true, events= {usedInCraft= {depreciation= 1}}},
  {id= "instruments_kit2", template= "tool", weight= 200, addTags= {"needle_tag"}, priority= 2, rank= 2, events= {
    usedInCraft= {depreciation= 0.4}}},
  {id= "tin_pot", template= "tool", weight= 150, addTags= {"pan_tag"}, priority= 0, events= {usedInCraft= {depreciation= 5}}},
  {id= "clay_pot", template= "tool", weight= 1500, addTags= {"pan_tag"}, priority= 0, events= {usedInCraft= {depreciation= 2}}},
  {id= "pan", template= "tool", weight= 800, addTags= {"pan_tag"}, isTagIcon= true, events= {usedInCraft= {depreciation= 0.5}}},
  {id= "cauldron", template= "tool", weight= 5000, addTags= {"pan_tag"}, priority= 2, rank= 2, events= {usedInCraft= {depreciation= 0.08}}},
  {id= "chem_set", template= "tool", weight= 2000, addTags= {"chem_tools_tag"}, priority= 0, events= {usedInCraft= {depreciation= 2.5}}},
  {id= "instruments_kit3", template= "tool", weight= 3000, addTags= {"chem_tools_tag"}, rank= 3, isTagIcon= true, events= {
    usedInCraft= {depreciation= 0.5}}},

  -- What lights a fire
  {id= "ember", template= "kindler", weight= 50, priority= 9, events= {
    usedInCraft= {depreciation= 100}, onehourpassed= {depreciation= 25}, broke= {nameId= {"handiwork", "wentOut"}}}},
  {id= "tinder_box", template= "kindler", weight= 100, events= {usedInCraft= {depreciation= 4}}},
  {id= "fire_matches", template= "kindler", weight= 20, priority= 2, isTagIcon= true, events= {usedInCraft= {depreciation= 5}}},
  {id= "lighter", template= "kindler", weight= 50, priority= 3, events= {usedInCraft= {depreciation= 1}}},
  {id= "lighter2_fuel", template= "kindler", weight= 70, priority= 4, rank= 2, events= {
    usedInCraft= {depreciation= 2}, broke= {nameId= {"handiwork", "ranDry"}, give= {{"lighter2", 1}}}}},
  {id= "lighter2", template= "remains", weight= 60, rank= 2, events= {
    craft= {nameId= {"handiwork", "refuel"}, spendTime= 2, sound= "drink", isSpent= true, need= {{"gas", 50, true}}, give= {{"lighter2_fuel", 1}}}}},

  -- What runs on petrol or current: its wear is what it has used up
  {id= "primus", template= "tool", weight= 1800, addTags= {"fireplace_tag"}, priority= 0, rank= 2, events= {
    usedInCraft= {depreciation= 4}, broke= {nameId= {"handiwork", "ranDry"}, give= {{"primus_off", 1}}}}},
  {id= "primus_off", template= "remains", weight= 1100, rank= 2, events= {
    craft= {nameId= {"handiwork", "refuel"}, spendTime= 3, sound= "drink", isSpent= true, need= {{"gas", 1000, true}}, give= {{"primus", 1}}}}},
  {id= "blowtorch", template= "kindler", weight= 1900, priority= 0, rank= 2, events= {
    usedInCraft= {depreciation= 5}, broke= {nameId= {"handiwork", "ranDry"}, give= {{"blowtorch_off", 1}}}}},
  {id= "blowtorch_off", template= "remains", weight= 1200, rank= 2, events= {
    craft= {nameId= {"handiwork", "refuel"}, spendTime= 3, sound= "drink", isSpent= true, need= {{"gas", 1000, true}}, give= {{"blowtorch", 1}}}}},
  {id= "welder", template= "tool", weight= 12000, rank= 3, events= {
    usedInCraft= {depreciation= 4}, broke= {nameId= {"handiwork", "ranFlat"}, give= {{"welder_discharged", 1}}}}},
  {id= "welder_discharged", template= "remains", weight= 12000, rank= 3, events= {
    craft= {nameId= {"handiwork", "swapBattery"}, spendTime= 10, sound= "craft", isSpent= true, need= {{"accumulator", 1, true}},
      give= {{"welder", 1}, {"accumulator_discharged", 1}}},
    craft1= {nameId= {"handiwork", "charge"}, spendTime= 180, sound= "craft", isSpent= true, need= {{"power_tag", 1}}, give= {{"welder", 1}}}}},
  {id= "welder_broken", template= "remains", weight= 12000, rank= 3, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", isSpent= true, needLevel= {24},
      need= {{"coil", 4, true}, {"cable", 4, true}, {"tape", 3, true}, {"tools_tag", 1}}, give= {{"welder_discharged", 1}}},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 40, sound= "craft", isSpent= true, isCraftMult= true, need= {{"tools_tag", 1}},
      give= {{"coil", 2}, {"cable", 2}, {"scrap_metal", 50}}}}},
  {id= "pedal_generator", template= "tool", weight= 14000, rank= 2, events= {usedInCraft= {depreciation= 2}}},
  {id= "generator_fuel", template= "tool", weight= 35000, addTags= {"power_tag"}, rank= 3, isTagIcon= true, events= {
    usedInCraft= {depreciation= 20}, broke= {nameId= {"handiwork", "ranDry"}, give= {{"generator", 1}}}}},
  {id= "generator", template= "remains", weight= 31000, rank= 3, events= {
    craft= {nameId= {"handiwork", "refuel"}, spendTime= 5, sound= "drink", isSpent= true, need= {{"gas", 5000, true}, {"oil", 20, true}},
      give= {{"generator_fuel", 1}}},
    craft1= {nameId= {"handiwork", "takeApart"}, spendTime= 60, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"moto_part", 2}, {"electro_motor", 1}, {"cable", 2}, {"scrap_metal", 60}}}}},
  {id= "motor_pump", template= "tool", weight= 22000, addTags= {"gather_water"}, rank= 3, minutesForWater= 0.3, gasForWater= 15, events= {
    usedInCraft= {depreciation= 0.1},
    repair= {nameId= {"events", "repair"}, spendTime= 45, sound= "craft", depreciation= -40,
      need= {{"gasmask_filter", 2, true}, {"rubber_part", 3, true}, {"tools_tag", 1}}}}},

  -- For fish
  {id= "fishing_rod1", template= "tool", weight= 400, addTags= {"fishing_rod_tag"}, priority= 0, events= {usedInCraft= {depreciation= 8}}},
  {id= "fishing_rod2", template= "tool", weight= 500, addTags= {"fishing_rod_tag"}, isTagIcon= true, events= {
    usedInCraft= {depreciation= 2}}},
  {id= "fishing_rod3", template= "tool", weight= 600, addTags= {"fishing_rod_tag"}, priority= 2, rank= 3, events= {
    usedInCraft= {depreciation= 0.7}, broke= {give= {{"fishing_rod3_broken", 1}}}}},
  {id= "fishing_rod3_broken", template= "remains", weight= 600, rank= 3, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 45, sound= "craft", isSpent= true,
      need= {{"string", 20, true}, {"tape", 2, true}, {"glue_tag", 2, true}, {"bicycle_part", 1, true}}, give= {{"fishing_rod3", 1}}}}},

  -- What mends other things
  {id= "whetstone", template= "component", weight= 300, events= {
    craft= {nameId= {"handiwork", "sharpen"}, spendTime= 20, sound= "hacksaws", isSpent= true, need= {{"blade_tag", 1, isChoose= true, depreciation= -20}}}}},
  {id= "repair_kit_weapon", template= "kit", weight= 1200, rank= 3, events= {
    craft= {nameId= {"events", "repair"}, spendTime= 45, sound= "craft", isSpent= true,
      need= {{"repairable_weapon", 1, isChoose= true, depreciation= -50}}}}},
  {id= "repair_kit_transport", template= "kit", weight= 6000, rank= 3, events= {
    craft= {nameId= {"events", "repair"}, spendTime= 90, sound= "craft", isSpent= true,
      need= {{"repairable_transport", 1, isChoose= true, depreciation= -30}}}}},

  -- For the night on the road
  {id= "sleeping_bag", template= "tool", weight= 2000, events= {
    sleepBonus= {value= 0.15, slot= "bed"}, oneSleep= {depreciation= 0.5},
    repair= {nameId= {"events", "repair"}, spendTime= 40, sound= "clotch", depreciation= -40,
      need= {{"rags2", 2, true}, {"string", 8, true}, {"needle_tag", 1}}}}},
  {id= "tent", template= "tool", weight= 5000, rank= 2, events= {
    sleepBonus= {value= 0.2, slot= "roof"}, oneSleep= {depreciation= 0.5},
    repair= {nameId= {"events", "repair"}, spendTime= 40, sound= "clotch", depreciation= -40,
      need= {{"rags2", 2, true}, {"string", 8, true}, {"needle_tag", 1}}}}},
}
