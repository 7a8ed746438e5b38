-- What stands by the roads. It can be drained and stripped; the recipes of transport bring it back to life.
return {
  -- Civilian
  {id= "broken_moto", template= "wreck", weight= 150000, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 60, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"moto_part", 1}, {"tire", 1}, {"spark_plug", 1}, {"scrap_metal", 50}}}}},
  {id= "broken_moto_fuel", template= "wreck", weight= 150000, events= {
    craft= {nameId= {"handiwork", "drain"}, spendTime= 15, sound= "drink", isSpent= true, give= {{"broken_moto", 1}, {"gas", {1500, 3000}}}}}},
  {id= "broken_vaz2101", template= "wreck", weight= 950000, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 180, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"auto_part", 1}, {"tire", 1}, {"accumulator_broken", 1}, {"cable", 2}, {"metal_plate", 1}, {"scrap_metal", 100}}}}},
  {id= "broken_vaz2101_fuel", template= "wreck", weight= 950000, events= {
    craft= {nameId= {"handiwork", "drain"}, spendTime= 15, sound= "drink", isSpent= true, give= {{"broken_vaz2101", 1}, {"gas", {4000, 8000}}}}}},
  {id= "broken_uaz", template= "wreck", weight= 1600000, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 180, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"auto_part", 1}, {"tire", 2}, {"accumulator_broken", 1}, {"bresent", 1}, {"spark_plug", 2}, {"scrap_metal", 150}}}}},
  {id= "broken_uaz_fuel", template= "wreck", weight= 1600000, events= {
    craft= {nameId= {"handiwork", "drain"}, spendTime= 15, sound= "drink", isSpent= true, give= {{"broken_uaz", 1}, {"gas", {6000, 12000}}}}}},
  {id= "broken_gaz24", template= "wreck", weight= 1400000, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 180, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"auto_part", 2}, {"tire", 2}, {"accumulator_broken", 1}, {"rags2", 4}, {"spark_plug", 2}, {"scrap_metal", 140}}}}},
  {id= "broken_gaz24_fuel", template= "wreck", weight= 1400000, events= {
    craft= {nameId= {"handiwork", "drain"}, spendTime= 15, sound= "drink", isSpent= true, give= {{"broken_gaz24", 1}, {"gas", {5000, 10000}}}}}},
  {id= "broken_uaz452", template= "wreck", weight= 1700000, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 180, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"auto_part", 2}, {"tire", 2}, {"accumulator_broken", 1}, {"metal_plate", 3}, {"cable", 2}, {"scrap_metal", 160}}}}},
  {id= "broken_uaz452_fuel", template= "wreck", weight= 1700000, events= {
    craft= {nameId= {"handiwork", "drain"}, spendTime= 15, sound= "drink", isSpent= true, give= {{"broken_uaz452", 1}, {"gas", {6000, 12000}}}}}},
  {id= "broken_gaz24_black", template= "wreck", weight= 1600000, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 180, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}},
      give= {{"auto_part", 3}, {"tire", 2}, {"accumulator_broken", 1}, {"electronic_part", 3}, {"armortile", 1}, {"scrap_metal", 120}}}}},
  {id= "broken_gaz66", template= "wreck", weight= 3400000, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 300, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"auto_part", 3}, {"tire", 3}, {"accumulator_broken", 1}, {"bresent", 3}, {"scrap_metal", 300}}}}},
  {id= "broken_gaz66_fuel", template= "wreck", weight= 3400000, events= {
    craft= {nameId= {"handiwork", "drain"}, spendTime= 15, sound= "drink", isSpent= true, give= {{"broken_gaz66", 1}, {"gas", {10000, 20000}}}}}},
  {id= "broken_zil130", template= "wreck", weight= 4300000, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 300, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"auto_part", 4}, {"tire", 4}, {"accumulator_broken", 1}, {"wood", 20}, {"scrap_metal", 400}}}}},
  {id= "broken_zil130_fuel", template= "wreck", weight= 4300000, events= {
    craft= {nameId= {"handiwork", "drain"}, spendTime= 15, sound= "drink", isSpent= true, give= {{"broken_zil130", 1}, {"gas", {12500, 25000}}}}}},
  {id= "broken_kamaz", template= "wreck", weight= 7000000, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 300, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"auto_part", 6}, {"tire", 6}, {"accumulator_broken", 2}, {"metal_plate", 5}, {"scrap_metal", 550}}}}},
  {id= "broken_kamaz_fuel", template= "wreck", weight= 7000000, events= {
    craft= {nameId= {"handiwork", "drain"}, spendTime= 15, sound= "drink", isSpent= true, give= {{"broken_kamaz", 1}, {"diesel", {17500, 35000}}}}}},
  {id= "broken_kraz255", template= "wreck", weight= 11000000, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 300, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"auto_part", 8}, {"tire", 6}, {"accumulator_broken", 2}, {"steel", 8}, {"scrap_metal", 800}}}}},
  {id= "broken_kraz255_fuel", template= "wreck", weight= 11000000, events= {
    craft= {nameId= {"handiwork", "drain"}, spendTime= 15, sound= "drink", isSpent= true, give= {{"broken_kraz255", 1}, {"diesel", {22500, 45000}}}}}},

  -- Military
  {id= "broken_bardak", template= "wreck", weight= 7000000, rank= 4, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 480, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}, {"blowtorch", 1}}, give= {{"bardak_parts", 2}, {"armortile", 4}, {"tire", 4}}}}},
  {id= "broken_t72", template= "wreck", weight= 41000000, rank= 4, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 600, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}, {"blowtorch", 1}}, give= {{"t72_parts", 2}, {"armortile", 10}, {"steel", 20}}}}},
  {id= "broken_mi24", template= "wreck", weight= 8500000, rank= 4, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 600, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}, {"blowtorch", 1}}, give= {{"mi24_parts", 2}, {"titan", 6}, {"aluminium", 30}, {"electronic_part", 15}}}}},
}
