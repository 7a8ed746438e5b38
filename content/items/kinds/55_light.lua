-- Lights. They shine while they are worn and burn down in the dark and in searches; the wear of a lamp is its charge.
return {
  -- Flame
  {id= "torch", template= "flame", weight= 500, addTags= {"weapon", "melee_tag", "steel_arms"}, events= {
    heroLight= {value= 0.35}, searchBonus= {value= 0.05}, onehourpassed= {depreciation= 12}, onSearch= {depreciation= 5},
    usedInBattle= {depreciation= 10, isPerkEffect= true}}},
  {id= "candle", template= "flame", weight= 100, events= {
    heroLight= {value= 0.25}, searchBonus= {value= 0.03}, onehourpassed= {depreciation= 6}, onSearch= {depreciation= 2}}},
  {id= "oil_lamp", template= "flame", weight= 900, rank= 2, events= {
    heroLight= {value= 0.5}, searchBonus= {value= 0.08}, onehourpassed= {depreciation= 3}, onSearch= {depreciation= 2},
    broke= {nameId= {"handiwork", "ranDry"}, give= {{"oil_lamp_off", 1}}}}},
  {id= "oil_lamp_off", template= "dead_light", weight= 700, rank= 2, events= {
    craft= {nameId= {"handiwork", "refuel"}, spendTime= 3, sound= "drink", isSpent= true, need= {{"fuel_tag", 300, true}, {"string", 1, true}},
      give= {{"oil_lamp", 1}}}}},

  -- Battery
  {id= "flashlight", template= "light", weight= 150, events= {
    heroLight= {value= 0.45}, searchBonus= {value= 0.1}, onehourpassed= {depreciation= 3}, onSearch= {depreciation= 3}}},
  {id= "flashlight1", template= "light", weight= 250, events= {
    heroLight= {value= 0.45}, searchBonus= {value= 0.08}, onehourpassed= {depreciation= 12}, onSearch= {depreciation= 8},
    repair= {nameId= {"handiwork", "squeeze"}, spendTime= 20, sound= "craft", depreciation= -100, character= {energy= -3}},
    broke= {nameId= {"handiwork", "ranFlat"}, give= {{"flashlight1_discharged", 1}}}}},
  {id= "flashlight1_discharged", template= "dead_light", weight= 250, events= {
    craft= {nameId= {"handiwork", "squeeze"}, spendTime= 20, sound= "craft", isSpent= true, character= {energy= -3}, give= {{"flashlight1", 1}}}}},
  {id= "flashlight2", template= "light", weight= 150, isTagIcon= true, events= {
    heroLight= {value= 0.5}, searchBonus= {value= 0.1}, onehourpassed= {depreciation= 3}, onSearch= {depreciation= 3},
    repair= {nameId= {"handiwork", "newBatteries"}, spendTime= 2, sound= "craft", depreciation= -100, need= {{"batteryaaa", 1, true}}},
    broke= {nameId= {"handiwork", "ranFlat"}, give= {{"flashlight2_discharged", 1}}}}},
  {id= "flashlight2_discharged", template= "dead_light", weight= 150, events= {
    craft= {nameId= {"handiwork", "newBatteries"}, spendTime= 2, sound= "craft", isSpent= true, need= {{"batteryaaa", 1, true}},
      give= {{"flashlight2", 1}}}}},
  {id= "flashlight3", template= "light", weight= 300, rank= 2, events= {
    heroLight= {value= 0.6}, searchBonus= {value= 0.15}, onehourpassed= {depreciation= 2}, onSearch= {depreciation= 2},
    repair= {nameId= {"handiwork", "newBatteries"}, spendTime= 2, sound= "craft", depreciation= -100, need= {{"batteryaaa", 2, true}}},
    broke= {nameId= {"handiwork", "ranFlat"}, give= {{"flashlight3_discharged", 1}}}}},
  {id= "flashlight3_discharged", template= "dead_light", weight= 300, rank= 2, events= {
    craft= {nameId= {"handiwork", "newBatteries"}, spendTime= 2, sound= "craft", isSpent= true, need= {{"batteryaaa", 2, true}},
      give= {{"flashlight3", 1}}}}},
  {id= "flashlight4", template= "light", weight= 450, rank= 2, events= {
    heroLight= {value= 0.7}, searchBonus= {value= 0.2}, onehourpassed= {depreciation= 1.5},
    onSearch= {depreciation= 1.5},
    repair= {nameId= {"handiwork", "newBatteries"}, spendTime= 2, sound= "craft", depreciation= -100, need= {{"batteryaaa", 3, true}}},
    broke= {nameId= {"handiwork", "ranFlat"}, give= {{"flashlight4_discharged", 1}}}}},
  {id= "flashlight4_discharged", template= "dead_light", weight= 450, rank= 2, events= {
    craft= {nameId= {"handiwork", "newBatteries"}, spendTime= 2, sound= "craft", isSpent= true, need= {{"batteryaaa", 3, true}},
      give= {{"flashlight4", 1}}}}},
  {id= "flashlight5", template= "light", weight= 350, rank= 3, events= {
    heroLight= {value= 0.8}, searchBonus= {value= 0.25}, onehourpassed= {depreciation= 1}, onSearch= {depreciation= 1.2},
    repair= {nameId= {"handiwork", "newBatteries"}, spendTime= 2, sound= "craft", depreciation= -100, need= {{"batteryaaa", 4, true}}},
    broke= {nameId= {"handiwork", "ranFlat"}, give= {{"flashlight5_discharged", 1}}}}},
  {id= "flashlight5_discharged", template= "dead_light", weight= 350, rank= 3, events= {
    craft= {nameId= {"handiwork", "newBatteries"}, spendTime= 2, sound= "craft", isSpent= true, need= {{"batteryaaa", 4, true}},
      give= {{"flashlight5", 1}}}}},
  {id= "flashlight6", template= "light", weight= 6000, rank= 3, events= {
    heroLight= {value= 0.95}, searchBonus= {value= 0.3}, onehourpassed= {depreciation= 1}, onSearch= {depreciation= 1},
    repair= {nameId= {"handiwork", "swapBattery"}, spendTime= 5, sound= "craft", depreciation= -100, need= {{"accumulator", 1, true}},
      give= {{"accumulator_discharged", 1}}},
    broke= {nameId= {"handiwork", "ranFlat"}, give= {{"flashlight6_discharged", 1}}}}},
  {id= "flashlight6_discharged", template= "dead_light", weight= 6000, rank= 3, events= {
    craft= {nameId= {"handiwork", "swapBattery"}, spendTime= 5, sound= "craft", isSpent= true, need= {{"accumulator", 1, true}},
      give= {{"flashlight6", 1}, {"accumulator_discharged", 1}}}}},
  {id= "flashlight7", template= "light", weight= 900, rank= 4, events= {
    heroLight= {value= 1}, searchBonus= {value= 0.4}, onehourpassed= {depreciation= 0.6}, onSearch= {depreciation= 0.8},
    repair= {nameId= {"handiwork", "newBatteries"}, spendTime= 2, sound= "craft", depreciation= -100, need= {{"batteryaaa", 8, true}}},
    broke= {nameId= {"handiwork", "ranFlat"}, give= {{"flashlight7_discharged", 1}}}}},
  {id= "flashlight7_discharged", template= "dead_light", weight= 900, rank= 4, events= {
    craft= {nameId= {"handiwork", "newBatteries"}, spendTime= 2, sound= "craft", isSpent= true, need= {{"batteryaaa", 8, true}},
      give= {{"flashlight7", 1}}}}},

  -- Not from these parts
  {id= "flashlight_gold", template= "light", weight= 300, rank= 4, events= {
    heroLight= {value= 1}, searchBonus= {value= 0.5}, onehourpassed= {depreciation= 0.5}, onSearch= {depreciation= 2}}},
  {id= "haunted_lantern", template= "light", weight= 1200, rank= 4, flashlightAnim= {image= "torch", light= "torch_light"}, events= {
    heroLight= {value= 0.9}, searchBonus= {value= 0.35}, onehourpassed= {depreciation= 1}, onSearch= {depreciation= 1},
    repair= {nameId= {"handiwork", "feedFlame"}, spendTime= 10, sound= "craft", depreciation= -100, need= {{"bone", 12, true}, {"wax", 2, true}}},
    broke= {nameId= {"handiwork", "ranFlat"}, give= {{"haunted_lantern_discharged", 1}}}}},
  {id= "haunted_lantern_discharged", template= "dead_light", weight= 1200, rank= 4, events= {
    craft= {nameId= {"handiwork", "feedFlame"}, spendTime= 10, sound= "craft", isSpent= true, need= {{"bone", 12, true}, {"wax", 2, true}},
      give= {{"haunted_lantern", 1}}}}},
  {id= "ny_lamp", template= "light", weight= 800, rank= 4, events= {
    heroLight= {value= 0.9}, searchBonus= {value= 0.3}, onehourpassed= {depreciation= 0.8}, onSearch= {depreciation= 1},
    repair= {nameId= {"handiwork", "newBatteries"}, spendTime= 2, sound= "craft", depreciation= -100, need= {{"batteryaaa", 3, true}}},
    broke= {nameId= {"handiwork", "ranFlat"}, give= {{"ny_lamp_discharged", 1}}}}},
  {id= "ny_lamp_discharged", template= "dead_light", weight= 800, rank= 4, events= {
    craft= {nameId= {"handiwork", "newBatteries"}, spendTime= 2, sound= "craft", isSpent= true, need= {{"batteryaaa", 3, true}}, give= {{"ny_lamp", 1}}}}},
}
