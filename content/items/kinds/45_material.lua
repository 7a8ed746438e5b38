-- Materials and parts: what the rest is made of. Mind the small units: scrap counts by 100 g, lead by 5 g, powders by the
-- pinch, oil by the spoon and fuel by the millilitre.
return {
  -- From the wood and the river bank
  {id= "wood", template= "component", weight= 1000},
  {id= "flint", template= "mineral", weight= 200},
  {id= "stone", template= "mineral", weight= 2000},
  {id= "clay", template= "mineral", weight= 1000},
  {id= "sand", template= "mineral", weight= 1000},
  {id= "coal", template= "component", weight= 500},
  {id= "ash", template= "component", weight= 100},
  {id= "resin", template= "component", weight= 100},

  -- Thread, cloth and hide
  {id= "string", template= "component", weight= 10},
  {id= "rope", template= "component", weight= 400, events= {
    craft= {nameId= {"handiwork", "unravel"}, spendTime= 10, sound= "clotch", isSpent= true, isCraftMult= true, give= {{"string", 4}}}}},
  {id= "trapie", template= "component", weight= 50},
  {id= "rags2", template= "component", weight= 200, events= {
    craft= {nameId= {"handiwork", "tear"}, spendTime= 3, sound= "clotch", isSpent= true, isCraftMult= true, give= {{"trapie", 2}}}}},
  {id= "bresent", template= "component", weight= 1500, rank= 2, events= {
    craft= {nameId= {"handiwork", "tear"}, spendTime= 15, sound= "clotch", isSpent= true, isCraftMult= true, need= {{"knife_tag", 1}},
      give= {{"rags2", 3}, {"string", 4}}}}},
  {id= "animal_skin", template= "component", weight= 1500},
  {id= "boiled_skin", template= "component", weight= 1200},
  {id= "prepared_skin", template= "component", weight= 1200, rank= 2},
  {id= "bone", template= "component", weight= 200},
  {id= "chitin", template= "component", weight= 500, rank= 2},
  {id= "wax", template= "component", weight= 100, rank= 2},
  {id= "bee_queen_head", template= "component", weight= 3000, rank= 4, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 40, sound= "craft", isSpent= true, isCraftMult= true, need= {{"knife_tag", 1}},
      give= {{"chitin", 3}, {"poison", 4}, {"wax", 2}}}}},

  -- Metal
  {id= "scrap_metal", template= "mineral", weight= 100},
  {id= "x_can", template= "mineral", weight= 50},
  {id= "lead", template= "mineral", weight= 5},
  {id= "copper", template= "mineral", weight= 500},
  {id= "iron", template= "mineral", weight= 1000},
  {id= "aluminium", template= "mineral", weight= 400, rank= 2},
  {id= "steel", template= "mineral", weight= 1000, rank= 2},
  {id= "titan_ore", template= "mineral", weight= 2000, rank= 3},
  {id= "titan", template= "mineral", weight= 600, rank= 4},
  {id= "gold", template= "mineral", weight= 50, rank= 3},
  {id= "metal_plate", template= "mineral", weight= 1500, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 15, sound= "hacksaws", isSpent= true, isCraftMult= true, need= {{"hacksaw_tag", 1}},
      give= {{"scrap_metal", 15}}}}},
  {id= "armortile", template= "mineral", weight= 2500, rank= 3},

  -- Hardware
  {id= "nail", template= "mineral", weight= 10},
  {id= "screw", template= "mineral", weight= 10},
  {id= "provoloka", template= "mineral", weight= 100},
  {id= "water_pipe", template= "mineral", weight= 1500, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 10, sound= "hacksaws", isSpent= true, isCraftMult= true, need= {{"hacksaw_tag", 1}},
      give= {{"scrap_metal", 5}}}}},
  {id= "tape", template= "component", weight= 100},
  {id= "sandpaper", template= "component", weight= 20},
  {id= "bone_glue", template= "component", weight= 100, addTags= {"glue_tag"}, priority= 2},
  {id= "glue_tube", template= "component", weight= 50, addTags= {"glue_tag"}},
  {id= "rubber", template= "component", weight= 500},
  {id= "rubber_part", template= "component", weight= 100},
  {id= "electrodes", template= "mineral", weight= 100, rank= 2},

  -- For building
  {id= "glass", template= "mineral", weight= 200},
  {id= "brick", template= "mineral", weight= 3000},
  {id= "firebrick", template= "mineral", weight= 3500, rank= 2},
  {id= "cement", template= "mineral", weight= 10000, rank= 2},

  -- Chemicals
  {id= "sulfur", template= "component", weight= 2},
  {id= "saltpeter", template= "component", weight= 2},
  {id= "gunpowder", template= "component", weight= 2},
  {id= "plastic_explosives", template= "component", weight= 200, rank= 3},
  {id= "oil", template= "component", weight= 9},
  {id= "sulfuric_acid", template= "component", weight= 500, rank= 2},
  {id= "washing_powder", template= "component", weight= 400, events= {
    use= {nameId= {"handiwork", "wash"}, spendTime= 30, sound= "clotch", isSpent= true, character= {radiation= -6}, need= {{"any_water", 3, true}}}}},
  {id= "tanning_solution", template= "component", weight= 500},
  {id= "poison", template= "component", weight= 50, rank= 2},

  -- For guns and masks
  {id= "cartridge_d4", template= "mineral", weight= 5},
  {id= "capsule", template= "component", weight= 1},
  {id= "weapons_parts", template= "mineral", weight= 500, rank= 2},
  {id= "gasmask_filter", template= "component", weight= 200},

  -- Electrics
  {id= "cable", template= "component", weight= 300, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 10, sound= "craft", isSpent= true, isCraftMult= true, need= {{"knife_tag", 1}},
      give= {{"provoloka", 1}}}}},
  {id= "coil", template= "mineral", weight= 500, events= {
    craft= {nameId= {"handiwork", "unravel"}, spendTime= 10, sound= "craft", isSpent= true, isCraftMult= true, give= {{"provoloka", 2}}}}},
  {id= "electronic_part", template= "component", weight= 100, rank= 2},
  {id= "capacitor", template= "component", weight= 800, rank= 3, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 20, sound= "craft", isSpent= true, isCraftMult= true, need= {{"tools_tag", 1}},
      give= {{"aluminium", 1}, {"electronic_part", 1}}}}},
  {id= "batteryaaa", template= "component", weight= 20},
  {id= "accumulator", template= "component", weight= 12000, rank= 2},
  {id= "accumulator_discharged", template= "component", weight= 12000, rank= 2, events= {
    craft= {nameId= {"handiwork", "charge"}, spendTime= 240, sound= "craft", isSpent= true, isCraftMult= true, need= {{"power_tag", 1}},
      give= {{"accumulator", 1}}},
    craft1= {nameId= {"handiwork", "pedal"}, spendTime= 240, sound= "craft", isSpent= true, character= {energy= -25}, needState= {{"energy", 25, ">"}},
      need= {{"pedal_generator", 1}}, give= {{"accumulator", 1}}}}},
  {id= "accumulator_broken", template= "component", weight= 12000, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 30, sound= "craft", isSpent= true, isCraftMult= true, need= {{"tools_tag", 1}},
      give= {{"lead", 300}}}}},
  {id= "nuclear_battery", template= "mineral", weight= 8000, rank= 5},
  {id= "electro_motor", template= "mineral", weight= 4000, rank= 2, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 30, sound= "craft", isSpent= true, isCraftMult= true, need= {{"tools_tag", 1}},
      give= {{"coil", 2}, {"scrap_metal", 15}}}}},
  {id= "electro_motor_big", template= "mineral", weight= 40000, rank= 3, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 90, sound= "craft", isSpent= true, isCraftMult= true, need= {{"tools_tag", 1}},
      give= {{"coil", 6}, {"copper", 6}, {"iron", 5}}}}},
  {id= "electro_engine", template= "mineral", weight= 90000, rank= 4, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 120, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"electro_motor_big", 1}, {"capacitor", 2}, {"copper", 4}}}}},

  -- For vehicles
  {id= "bicycle_part", template= "mineral", weight= 800, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 10, sound= "craft", isSpent= true, isCraftMult= true, need= {{"tools_tag", 1}},
      give= {{"screw", 2}, {"scrap_metal", 6}}}}},
  {id= "moto_part", template= "mineral", weight= 2000, rank= 2, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 15, sound= "craft", isSpent= true, isCraftMult= true, need= {{"tools_tag", 1}},
      give= {{"screw", 4}, {"rubber_part", 1}, {"scrap_metal", 12}}}}},
  {id= "auto_part", template= "mineral", weight= 4000, rank= 2, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 20, sound= "craft", isSpent= true, isCraftMult= true, need= {{"tools_tag", 1}},
      give= {{"screw", 6}, {"rubber_part", 1}, {"scrap_metal", 30}}}}},
  {id= "spark_plug", template= "mineral", weight= 50},
  {id= "tire", template= "component", weight= 7000, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 25, sound= "craft", isSpent= true, isCraftMult= true, need= {{"knife_tag", 1}},
      give= {{"rubber", 2}}}}},
  {id= "small_engine", template= "mineral", weight= 15000, rank= 2, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 60, sound= "craft", isSpent= true, isCraftMult= true, need= {{"tools_tag", 1}},
      give= {{"moto_part", 1}, {"aluminium", 1}, {"spark_plug", 1}, {"screw", 6}, {"scrap_metal", 40}}}}},
  {id= "car_engine", template= "mineral", weight= 120000, rank= 3, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 120, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"auto_part", 3}, {"spark_plug", 2}, {"aluminium", 2}, {"iron", 4}}}}},
  {id= "diesel_engine", template= "mineral", weight= 600000, rank= 4, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 240, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"auto_part", 7}, {"steel", 8}, {"iron", 12}}}}},
  {id= "gas", template= "fuel", weight= 0.75},
  {id= "diesel", template= "fuel", weight= 0.85, priority= 2},
}
