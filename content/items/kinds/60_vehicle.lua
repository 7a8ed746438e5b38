-- Vehicles: km/h, the grams they carry, and what a kilometre takes in fuel and wear. `biomeTerrain` is what a ground takes off their
-- speed where that differs from walking. Worn out they become damaged, and what is too heavy to carry then stays where it stopped.
return {
  -- Pushed, pulled and pedalled
  {id= "cart", template= "vehicle", weight= 12000, level= {"transport", 1}, playerConfigId= "character_move", soundMove= "move_cart", events= {
    speedTransport= {value= 4.5}, workloadTransport= {value= 70000}, onekmpassed= {depreciation= 0.2},
    repair= {nameId= {"events", "repair"}, spendTime= 60, sound= "craft", depreciation= -25, need= {{"wood", 2, true}, {"nail", 4, true}, {"tools_tag", 1}}},
    broke= {give= {{"wood", 3}}}}},
  {id= "telega", template= "vehicle", weight= 45000, level= {"transport", 2}, playerConfigId= "character_move", soundMove= "move_cart",
    biomeTerrain= {forest_tag= 40, swamp_tag= 65, mountain_tag= 70}, events= {
    speedTransport= {value= 4}, workloadTransport= {value= 160000}, onekmpassed= {depreciation= 0.08},
    repair= {nameId= {"events", "repair"}, spendTime= 60, sound= "craft", depreciation= -25, need= {{"wood", 5, true}, {"nail", 10, true}, {"tools_tag", 1}}},
    broke= {give= {{"wood", 8}, {"nail", 10}}}}},
  {id= "bicycle", template= "vehicle", weight= 15000, addTags= {"two_leged"}, level= {"transport", 3}, soundMove= "move_bicycle",
    biomeTerrain= {wasteland_tag= 15, forest_tag= 45, swamp_tag= 70, mountain_tag= 70}, events= {
    speedTransport= {value= 14}, workloadTransport= {value= 60000}, onekmpassed= {depreciation= 0.015},
    repair= {nameId= {"events", "repair"}, spendTime= 60, sound= "craft", depreciation= -25,
      need= {{"bicycle_part", 1, true}, {"rubber_part", 1, true}, {"tools_tag", 1}}},
    broke= {give= {{"bicycle_damaged", 1}}}}},
  {id= "bicycle_damaged", template= "remains", weight= 15000, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", isSpent= true,
      need= {{"bicycle_part", 2, true}, {"rubber_part", 1, true}, {"tools_tag", 1}}, give= {{"bicycle", 1, 50}}},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 45, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"bicycle_part", 1}, {"scrap_metal", 10}}}}},
  {id= "bicycle_cart", template= "vehicle", weight= 35000, addTags= {"two_leged"}, rank= 2, level= {"transport", 4}, playerConfigId= "bicycle",
    soundMove= "move_bicycle", biomeTerrain= {wasteland_tag= 15, forest_tag= 45, swamp_tag= 70, mountain_tag= 70}, events= {
    speedTransport= {value= 11}, workloadTransport= {value= 110000}, onekmpassed= {depreciation= 0.015},
    repair= {nameId= {"events", "repair"}, spendTime= 60, sound= "craft", depreciation= -25,
      need= {{"bicycle_part", 2, true}, {"rubber_part", 2, true}, {"tools_tag", 1}}},
    broke= {give= {{"bicycle_cart_damaged", 1}}}}},
  {id= "bicycle_cart_damaged", template= "remains", weight= 35000, rank= 2, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", isSpent= true,
      need= {{"bicycle_part", 4, true}, {"rubber_part", 2, true}, {"tools_tag", 1}}, give= {{"bicycle_cart", 1, 50}}},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 45, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"bicycle_part", 2}, {"scrap_metal", 25}}}}},

  -- Afloat: they carry on the water and at its edge
  {id= "raft", template= "boat", weight= 60000, level= {"transport", 1}, soundMove= "move_raft", events= {
    speedTransport= {value= 4}, workloadTransport= {value= 150000}, onekmpassed= {depreciation= 0.2},
    repair= {nameId= {"events", "repair"}, spendTime= 60, sound= "craft", depreciation= -25, need= {{"wood", 4, true}, {"rope", 1, true}}},
    broke= {give= {{"wood", 8}}}}},
  {id= "rowboat", template= "boat", weight= 40000, rank= 2, level= {"transport", 3}, playerConfigId= "raft", soundMove= "move_raft", events= {
    speedTransport= {value= 8}, workloadTransport= {value= 250000}, onekmpassed= {depreciation= 0.06},
    repair= {nameId= {"events", "repair"}, spendTime= 60, sound= "craft", depreciation= -25,
      need= {{"wood", 5, true}, {"resin", 4, true}, {"nail", 10, true}, {"tools_tag", 1}}},
    broke= {give= {{"wood", 12}, {"nail", 20}}}}},
  {id= "motorboat", template= "boat", weight= 110000, rank= 3, level= {"transport", 6}, soundMove= "move_boat", events= {
    speedTransport= {value= 32, need= {{"gas", 1}}}, workloadTransport= {value= 500000},
    onekmpassed= {depreciation= 0.03, need= {{"gas", 120, true, spendPart= true}}},
    repair= {nameId= {"events", "repair"}, spendTime= 60, sound= "craft", depreciation= -25,
      need= {{"moto_part", 2, true}, {"spark_plug", 1, true}, {"resin", 6, true}, {"tools_tag", 1}}},
    broke= {give= {{"motorboat_damaged", 1}}}}},
  {id= "motorboat_damaged", template= "wreck", weight= 110000, rank= 3, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", isSpent= true,
      need= {{"moto_part", 4, true}, {"spark_plug", 2, true}, {"resin", 10, true}, {"tools_tag", 1}}, give= {{"motorboat", 1, 50}}},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 45, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"moto_part", 2}, {"wood", 10}, {"scrap_metal", 40}}}}},

  -- Small engines
  {id= "motocart", template= "petrol", weight= 120000, rank= 2, level= {"transport", 5}, soundMove= "move_motorcycle",
    biomeTerrain= {wasteland_tag= 15, forest_tag= 45, swamp_tag= 70, mountain_tag= 70}, events= {
    speedTransport= {value= 30}, workloadTransport= {value= 200000},
    onekmpassed= {depreciation= 0.03, need= {{"gas", 60, true, spendPart= true}}},
    repair= {nameId= {"events", "repair"}, spendTime= 60, sound= "craft", depreciation= -25,
      need= {{"moto_part", 2, true}, {"spark_plug", 1, true}, {"oil", 50, true}, {"tools_tag", 1}}},
    broke= {give= {{"motocart_damaged", 1}}}}},
  {id= "motocart_damaged", template= "wreck", weight= 120000, rank= 2, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", isSpent= true,
      need= {{"moto_part", 3, true}, {"tire", 1, true}, {"spark_plug", 1, true}, {"oil", 50, true}, {"tools_tag", 1}}, give= {{"motocart", 1, 50}}},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 45, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"moto_part", 1}, {"tire", 1}, {"scrap_metal", 50}}}}},
  {id= "moto", template= "petrol", weight= 150000, addTags= {"two_leged"}, rank= 2, level= {"transport", 6}, soundMove= "move_motorcycle",
    biomeTerrain= {wasteland_tag= 10, forest_tag= 35, swamp_tag= 60, mountain_tag= 60}, events= {
    speedTransport= {value= 45}, workloadTransport= {value= 80000},
    onekmpassed= {depreciation= 0.025, need= {{"gas", 50, true, spendPart= true}}},
    repair= {nameId= {"events", "repair"}, spendTime= 60, sound= "craft", depreciation= -25,
      need= {{"moto_part", 2, true}, {"spark_plug", 1, true}, {"oil", 50, true}, {"tools_tag", 1}}},
    broke= {give= {{"moto_damaged", 1}}}}},
  {id= "moto_damaged", template= "wreck", weight= 150000, rank= 2, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", isSpent= true,
      need= {{"moto_part", 3, true}, {"tire", 1, true}, {"spark_plug", 1, true}, {"oil", 50, true}, {"tools_tag", 1}}, give= {{"moto", 1, 50}}},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 45, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"moto_part", 1}, {"tire", 1}, {"scrap_metal", 50}}}}},
  {id= "chopper", template= "petrol", weight= 240000, addTags= {"two_leged"}, rank= 4, level= {"transport", 11}, soundMove= "move_motorcycle",
    biomeTerrain= {wasteland_tag= 12, forest_tag= 45, swamp_tag= 70, mountain_tag= 70}, events= {
    speedTransport= {value= 95}, workloadTransport= {value= 140000},
    onekmpassed= {depreciation= 0.012, need= {{"gas", 65, true, spendPart= true}}},
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", depreciation= -25,
      need= {{"moto_part", 5, true}, {"spark_plug", 2, true}, {"oil", 100, true}, {"tools_tag", 1}}},
    broke= {give= {{"chopper_damaged", 1}}}}},
  {id= "chopper_damaged", template= "wreck", weight= 240000, rank= 4, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 300, sound= "craft", isSpent= true,
      need= {{"moto_part", 10, true}, {"tire", 2, true}, {"spark_plug", 2, true}, {"oil", 100, true}, {"welder", 1}}, give= {{"chopper", 1, 50}}},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 180, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"moto_part", 5}, {"tire", 2}, {"steel", 3}}}}},

  -- Cars
  {id= "classic_mobile", template= "petrol", weight= 700000, addTags= {"car_tag"}, rank= 2, level= {"transport", 7},
    biomeTerrain= {wasteland_tag= 25, forest_tag= 60, swamp_tag= 75, mountain_tag= 75}, events= {
    speedTransport= {value= 55}, workloadTransport= {value= 250000},
    onekmpassed= {depreciation= 0.025, need= {{"gas", 80, true, spendPart= true}}},
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", depreciation= -25,
      need= {{"auto_part", 3, true}, {"oil", 100, true}, {"tools_tag", 1}}},
    broke= {give= {{"classic_mobile_damaged", 1}}}}},
  {id= "classic_mobile_damaged", template= "wreck", weight= 700000, rank= 2, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 300, sound= "craft", isSpent= true,
      need= {{"auto_part", 5, true}, {"tire", 2, true}, {"electrodes", 4, true}, {"welder", 1}, {"tools_tag", 1}}, give= {{"classic_mobile", 1, 50}}},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 180, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"auto_part", 1}, {"tire", 1}, {"scrap_metal", 100}}}}},
  {id= "vaz2101", template= "petrol", weight= 950000, addTags= {"car_tag"}, rank= 3, level= {"transport", 8},
    biomeTerrain= {wasteland_tag= 25, forest_tag= 60, swamp_tag= 75, mountain_tag= 75}, events= {
    speedTransport= {value= 70}, workloadTransport= {value= 300000},
    onekmpassed= {depreciation= 0.02, need= {{"gas", 90, true, spendPart= true}}},
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", depreciation= -25,
      need= {{"auto_part", 3, true}, {"oil", 100, true}, {"tools_tag", 1}}},
    broke= {give= {{"vaz2101_damaged", 1}}}}},
  {id= "vaz2101_damaged", template= "wreck", weight= 950000, rank= 3, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 300, sound= "craft", isSpent= true,
      need= {{"auto_part", 5, true}, {"tire", 2, true}, {"electrodes", 4, true}, {"welder", 1}, {"tools_tag", 1}}, give= {{"vaz2101", 1, 50}}},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 180, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"auto_part", 1}, {"tire", 1}, {"scrap_metal", 120}}}}},
  {id= "uaz", template= "petrol", weight= 1600000, addTags= {"car_tag"}, rank= 3, level= {"transport", 9},
    biomeTerrain= {wasteland_tag= 5, forest_tag= 25, swamp_tag= 45, mountain_tag= 50}, events= {
    speedTransport= {value= 60}, workloadTransport= {value= 600000},
    onekmpassed= {depreciation= 0.015, need= {{"gas", 150, true, spendPart= true}}},
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", depreciation= -25,
      need= {{"auto_part", 4, true}, {"oil", 100, true}, {"tools_tag", 1}}},
    broke= {give= {{"uaz_damaged", 1}}}}},
  {id= "uaz_damaged", template= "wreck", weight= 1600000, rank= 3, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 300, sound= "craft", isSpent= true,
      need= {{"auto_part", 6, true}, {"tire", 2, true}, {"electrodes", 4, true}, {"welder", 1}, {"tools_tag", 1}}, give= {{"uaz", 1, 50}}},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 180, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"auto_part", 2}, {"tire", 1}, {"scrap_metal", 160}}}}},
  {id= "gaz24", template= "petrol", weight= 1400000, addTags= {"car_tag"}, rank= 3, level= {"transport", 9},
    biomeTerrain= {wasteland_tag= 25, forest_tag= 60, swamp_tag= 75, mountain_tag= 75}, events= {
    speedTransport= {value= 80}, workloadTransport= {value= 400000},
    onekmpassed= {depreciation= 0.015, need= {{"gas", 120, true, spendPart= true}}},
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", depreciation= -25,
      need= {{"auto_part", 4, true}, {"oil", 100, true}, {"tools_tag", 1}}},
    broke= {give= {{"gaz24_damaged", 1}}}}},
  {id= "gaz24_damaged", template= "wreck", weight= 1400000, rank= 3, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 300, sound= "craft", isSpent= true,
      need= {{"auto_part", 6, true}, {"tire", 2, true}, {"electrodes", 4, true}, {"welder", 1}, {"tools_tag", 1}}, give= {{"gaz24", 1, 50}}},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 180, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"auto_part", 2}, {"tire", 1}, {"scrap_metal", 170}}}}},
  {id= "uaz452", template= "petrol", weight= 1700000, addTags= {"car_tag"}, rank= 3, level= {"transport", 10},
    biomeTerrain= {wasteland_tag= 8, forest_tag= 30, swamp_tag= 50, mountain_tag= 55}, events= {
    speedTransport= {value= 55}, workloadTransport= {value= 900000},
    onekmpassed= {depreciation= 0.015, need= {{"gas", 170, true, spendPart= true}}},
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", depreciation= -25,
      need= {{"auto_part", 5, true}, {"oil", 100, true}, {"tools_tag", 1}}},
    broke= {give= {{"uaz452_damaged", 1}}}}},
  {id= "uaz452_damaged", template= "wreck", weight= 1700000, rank= 3, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 300, sound= "craft", isSpent= true,
      need= {{"auto_part", 8, true}, {"tire", 2, true}, {"electrodes", 4, true}, {"welder", 1}, {"tools_tag", 1}}, give= {{"uaz452", 1, 50}}},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 180, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"auto_part", 3}, {"tire", 2}, {"scrap_metal", 200}}}}},
  {id= "gaz24_black", template= "petrol", weight= 1600000, addTags= {"car_tag"}, rank= 4, level= {"transport", 11},
    biomeTerrain= {wasteland_tag= 25, forest_tag= 60, swamp_tag= 75, mountain_tag= 75}, events= {
    speedTransport= {value= 105}, workloadTransport= {value= 450000},
    onekmpassed= {depreciation= 0.012, need= {{"gas", 160, true, spendPart= true}}},
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", depreciation= -25,
      need= {{"auto_part", 6, true}, {"oil", 100, true}, {"tools_tag", 1}}},
    broke= {give= {{"gaz24_black_damaged", 1}}}}},
  {id= "gaz24_black_damaged", template= "wreck", weight= 1600000, rank= 4, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 300, sound= "craft", isSpent= true,
      need= {{"auto_part", 10, true}, {"tire", 2, true}, {"electrodes", 4, true}, {"welder", 1}, {"tools_tag", 1}}, give= {{"gaz24_black", 1, 50}}},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 180, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"auto_part", 3}, {"tire", 2}, {"scrap_metal", 250}}}}},
  {id= "electro_mobile", template= "vehicle", weight= 1100000, addTags= {"car_tag"}, rank= 5, level= {"transport", 16},
    biomeTerrain= {wasteland_tag= 12, forest_tag= 45, swamp_tag= 65, mountain_tag= 65}, soundMove= "move_car", events= {
    speedTransport= {value= 75}, workloadTransport= {value= 700000}, onekmpassed= {depreciation= 0.008},
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", depreciation= -25,
      need= {{"auto_part", 20, true}, {"oil", 100, true}, {"tools_tag", 1}}},
    broke= {give= {{"electro_mobile_damaged", 1}}}}},
  {id= "electro_mobile_damaged", template= "wreck", weight= 1100000, rank= 5, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 300, sound= "craft", isSpent= true,
      need= {{"auto_part", 32, true}, {"tire", 2, true}, {"electrodes", 4, true}, {"welder", 1}, {"tools_tag", 1}}, give= {{"electro_mobile", 1, 50}}},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 180, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"auto_part", 12}, {"tire", 2}, {"scrap_metal", 800}}}}},

  -- Lorries
  {id= "gaz66", template= "petrol", weight= 3400000, addTags= {"car_tag"}, rank= 3, level= {"transport", 11},
    biomeTerrain= {wasteland_tag= 3, forest_tag= 20, swamp_tag= 35, mountain_tag= 45}, soundMove= "move_truck", events= {
    speedTransport= {value= 55}, workloadTransport= {value= 2000000},
    onekmpassed= {depreciation= 0.012, need= {{"gas", 240, true, spendPart= true}}},
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", depreciation= -25,
      need= {{"auto_part", 7, true}, {"oil", 200, true}, {"tools_tag", 1}}},
    broke= {give= {{"gaz66_damaged", 1}}}}},
  {id= "gaz66_damaged", template= "wreck", weight= 3400000, rank= 3, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 300, sound= "craft", isSpent= true,
      need= {{"auto_part", 11, true}, {"tire", 4, true}, {"electrodes", 8, true}, {"welder", 1}, {"tools_tag", 1}}, give= {{"gaz66", 1, 50}}},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 180, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"auto_part", 4}, {"tire", 2}, {"scrap_metal", 290}}}}},
  {id= "zil130", template= "petrol", weight= 4300000, addTags= {"car_tag"}, rank= 3, level= {"transport", 12},
    biomeTerrain= {wasteland_tag= 15, forest_tag= 55, swamp_tag= 70, mountain_tag= 70}, soundMove= "move_truck", events= {
    speedTransport= {value= 55}, workloadTransport= {value= 4000000},
    onekmpassed= {depreciation= 0.012, need= {{"gas", 300, true, spendPart= true}}},
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", depreciation= -25,
      need= {{"auto_part", 8, true}, {"oil", 200, true}, {"tools_tag", 1}}},
    broke= {give= {{"zil130_damaged", 1}}}}},
  {id= "zil130_damaged", template= "wreck", weight= 4300000, rank= 3, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 300, sound= "craft", isSpent= true,
      need= {{"auto_part", 13, true}, {"tire", 4, true}, {"electrodes", 8, true}, {"welder", 1}, {"tools_tag", 1}}, give= {{"zil130", 1, 50}}},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 180, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"auto_part", 5}, {"tire", 2}, {"scrap_metal", 340}}}}},
  {id= "kamaz", template= "diesel", weight= 7000000, addTags= {"car_tag"}, rank= 4, level= {"transport", 13},
    biomeTerrain= {wasteland_tag= 15, forest_tag= 55, swamp_tag= 70, mountain_tag= 70}, soundMove= "move_truck", events= {
    speedTransport= {value= 65}, workloadTransport= {value= 8000000},
    onekmpassed= {depreciation= 0.01, need= {{"diesel", 320, true, spendPart= true}}},
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", depreciation= -25,
      need= {{"auto_part", 13, true}, {"oil", 200, true}, {"tools_tag", 1}}},
    broke= {give= {{"kamaz_damaged", 1}}}}},
  {id= "kamaz_damaged", template= "wreck", weight= 7000000, rank= 4, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 300, sound= "craft", isSpent= true,
      need= {{"auto_part", 21, true}, {"tire", 4, true}, {"electrodes", 8, true}, {"welder", 1}, {"tools_tag", 1}}, give= {{"kamaz", 1, 50}}},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 180, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"auto_part", 8}, {"tire", 2}, {"scrap_metal", 530}}}}},
  {id= "kraz255", template= "diesel", weight= 11000000, addTags= {"car_tag"}, rank= 4, level= {"transport", 14},
    biomeTerrain= {wasteland_tag= 3, forest_tag= 20, swamp_tag= 30, mountain_tag= 45}, soundMove= "move_truck", events= {
    speedTransport= {value= 55}, workloadTransport= {value= 12000000},
    onekmpassed= {depreciation= 0.008, need= {{"diesel", 420, true, spendPart= true}}},
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", depreciation= -25,
      need= {{"auto_part", 17, true}, {"oil", 200, true}, {"tools_tag", 1}}},
    broke= {give= {{"kraz255_damaged", 1}}}}},
  {id= "kraz255_damaged", template= "wreck", weight= 11000000, rank= 4, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 300, sound= "craft", isSpent= true,
      need= {{"auto_part", 27, true}, {"tire", 4, true}, {"electrodes", 8, true}, {"welder", 1}, {"tools_tag", 1}}, give= {{"kraz255", 1, 50}}},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 180, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"auto_part", 10}, {"tire", 2}, {"scrap_metal", 690}}}}},
  {id= "bav485", template= "petrol", weight= 7000000, addTags= {"car_tag"}, rank= 5, level= {"transport", 15},
    biomeTerrain= {wasteland_tag= 8, forest_tag= 30, swamp_tag= 20, mountain_tag= 60, water_tag= 55, coast_tag= 10}, soundWater= "move_boat",
    soundMove= "move_truck", events= {
    speedTransport= {value= 50}, workloadTransport= {value= 3500000},
    onekmpassed= {depreciation= 0.01, need= {{"gas", 400, true, spendPart= true}}},
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", depreciation= -25,
      need= {{"auto_part", 20, true}, {"oil", 200, true}, {"tools_tag", 1}}},
    broke= {give= {{"bav485_damaged", 1}}}}},
  {id= "bav485_damaged", template= "wreck", weight= 7000000, rank= 5, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 300, sound= "craft", isSpent= true,
      need= {{"auto_part", 32, true}, {"tire", 4, true}, {"electrodes", 8, true}, {"welder", 1}, {"tools_tag", 1}}, give= {{"bav485", 1, 50}}},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 180, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"auto_part", 12}, {"tire", 2}, {"scrap_metal", 800}}}}},
  {id= "belaz", template= "diesel", weight= 22000000, addTags= {"car_tag"}, rank= 5, level= {"transport", 17},
    biomeTerrain= {wasteland_tag= 0, forest_tag= 15, swamp_tag= 35, mountain_tag= 25}, soundMove= "move_truck", events= {
    speedTransport= {value= 45}, workloadTransport= {value= 40000000},
    onekmpassed= {depreciation= 0.005, need= {{"diesel", 1000, true, spendPart= true}}},
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", depreciation= -25,
      need= {{"auto_part", 36, true}, {"oil", 200, true}, {"tools_tag", 1}}},
    broke= {give= {{"belaz_damaged", 1}}}}},
  {id= "belaz_damaged", template= "wreck", weight= 22000000, rank= 5, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 300, sound= "craft", isSpent= true,
      need= {{"auto_part", 58, true}, {"tire", 4, true}, {"electrodes", 8, true}, {"welder", 1}, {"tools_tag", 1}}, give= {{"belaz", 1, 50}}},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 180, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"auto_part", 22}, {"tire", 2}, {"scrap_metal", 1460}}}}},

  -- Armour and aircraft
  {id= "bardak", template= "petrol", weight= 7000000, rank= 5, level= {"transport", 16}, playerConfigId= "bav485", soundMove= "move_truck",
    soundWater= "move_boat", biomeTerrain= {wasteland_tag= 3, forest_tag= 20, swamp_tag= 20, mountain_tag= 45, water_tag= 70, coast_tag= 10}, events= {
    speedTransport= {value= 80}, workloadTransport= {value= 1500000},
    onekmpassed= {depreciation= 0.007, need= {{"gas", 350, true, spendPart= true}}},
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", depreciation= -25,
      need= {{"bardak_parts", 2, true}, {"oil", 300, true}, {"tools_tag", 1}}},
    broke= {give= {{"broken_bardak", 1}}}}},
  {id= "t72", template= "diesel", weight= 41000000, rank= 5, level= {"transport", 18}, playerConfigId= "belaz", soundMove= "move_tracks",
    biomeTerrain= {wasteland_tag= 0, forest_tag= 0, swamp_tag= 15, mountain_tag= 25, coast_tag= 5}, events= {
    speedTransport= {value= 50}, workloadTransport= {value= 6000000},
    onekmpassed= {depreciation= 0.004, need= {{"diesel", 1800, true, spendPart= true}}},
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", depreciation= -25,
      need= {{"t72_parts", 2, true}, {"oil", 500, true}, {"welder", 1}}},
    broke= {give= {{"broken_t72", 1}}}}},
  {id= "mi8", template= "aircraft", weight= 7000000, rank= 5, level= {"transport", 19}, soundMove= "move_tracks", events= {
    speedTransport= {value= 190, need= {{"diesel", 1}}}, workloadTransport= {value= 4000000, need= {{"diesel", 1}}},
    onekmpassed= {depreciation= 0.006, need= {{"diesel", 2200, true, spendPart= true}}},
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", depreciation= -25,
      need= {{"mi24_parts", 2, true}, {"oil", 500, true}, {"tools_tag", 1}}},
    broke= {give= {{"mi8_damaged", 1}}}}},
  {id= "mi8_damaged", template= "wreck", weight= 7000000, rank= 5, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 300, sound= "craft", isSpent= true,
      need= {{"mi24_parts", 4, true}, {"aluminium", 20, true}, {"electrodes", 20, true}, {"welder", 1}, {"tools_tag", 1}}, give= {{"mi8", 1, 50}}},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 180, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"mi24_parts", 2}, {"aluminium", 30}, {"cable", 20}}}}},
  {id= "mi24", template= "aircraft", weight= 8500000, rank= 5, level= {"transport", 20}, playerConfigId= "mi8", soundMove= "move_tracks", events= {
    speedTransport= {value= 260, need= {{"diesel", 1}}}, workloadTransport= {value= 2400000, need= {{"diesel", 1}}},
    onekmpassed= {depreciation= 0.006, need= {{"diesel", 2600, true, spendPart= true}}},
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", depreciation= -25,
      need= {{"mi24_parts", 3, true}, {"oil", 500, true}, {"tools_tag", 1}}},
    broke= {give= {{"broken_mi24", 1}}}}},
  {id= "bardak_parts", template= "mineral", weight= 40000, rank= 4, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 90, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"auto_part", 3}, {"armortile", 1}}}}},
  {id= "t72_parts", template= "mineral", weight= 90000, rank= 4, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 90, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"armortile", 4}, {"steel", 6}}}}},
  {id= "mi24_parts", template= "mineral", weight= 30000, rank= 4, events= {
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 90, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"titan", 2}, {"aluminium", 12}, {"electronic_part", 8}}}}},

  -- What the holidays bring
  {id= "rover", template= "vehicle", weight= 750000, rank= 4, level= {"transport", 12}, soundMove= "move_tracks",
    biomeTerrain= {wasteland_tag= 0, forest_tag= 15, swamp_tag= 30, mountain_tag= 10}, events= {
    speedTransport= {value= 28}, workloadTransport= {value= 900000}, onekmpassed= {depreciation= 0.008},
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", depreciation= -25,
      need= {{"electronic_part", 10, true}, {"electro_motor", 3, true}, {"aluminium", 6, true}, {"tools_tag", 1}}},
    broke= {give= {{"rover_damaged", 1}}}}},
  {id= "rover_damaged", template= "wreck", weight= 750000, rank= 4, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 300, sound= "craft", isSpent= true,
      need= {{"electronic_part", 20, true}, {"electro_motor", 6, true}, {"aluminium", 12, true}, {"welder", 1}}, give= {{"rover", 1, 50}}},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 180, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"electro_motor", 4}, {"electronic_part", 10}, {"aluminium", 12}}}}},
  {id= "polar_atv", template= "petrol", weight= 600000, rank= 4, level= {"transport", 12}, soundMove= "move_motorcycle",
    biomeTerrain= {wasteland_tag= 0, forest_tag= 15, swamp_tag= 10, mountain_tag= 35}, effect= {speedTransportWinterMult= 0.3}, events= {
    speedTransport= {value= 70}, workloadTransport= {value= 700000},
    onekmpassed= {depreciation= 0.01, need= {{"gas", 110, true, spendPart= true}}},
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", depreciation= -25,
      need= {{"moto_part", 8, true}, {"tire", 2, true}, {"oil", 100, true}, {"tools_tag", 1}}},
    broke= {give= {{"polar_atv_damaged", 1}}}}},
  {id= "polar_atv_damaged", template= "wreck", weight= 600000, rank= 4, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 300, sound= "craft", isSpent= true,
      need= {{"moto_part", 16, true}, {"tire", 4, true}, {"oil", 200, true}, {"welder", 1}}, give= {{"polar_atv", 1, 50}}},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 180, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"moto_part", 8}, {"tire", 4}, {"aluminium", 10}}}}},
  {id= "daredevil", template= "petrol", weight= 260000, addTags= {"two_leged"}, rank= 5, level= {"transport", 13}, soundMove= "move_motorcycle",
    biomeTerrain= {wasteland_tag= 5, forest_tag= 30, swamp_tag= 50, mountain_tag= 50}, events= {
    speedTransport= {value= 130}, workloadTransport= {value= 160000},
    onekmpassed= {depreciation= 0.01, need= {{"gas", 70, true, spendPart= true}}},
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", depreciation= -25,
      need= {{"moto_part", 8, true}, {"bone", 30, true}, {"oil", 100, true}, {"tools_tag", 1}}},
    broke= {give= {{"daredevil_damaged", 1}}}}},
  {id= "daredevil_damaged", template= "wreck", weight= 260000, rank= 5, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 300, sound= "craft", isSpent= true,
      need= {{"moto_part", 16, true}, {"bone", 60, true}, {"oil", 200, true}, {"welder", 1}}, give= {{"daredevil", 1, 50}}},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 180, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"moto_part", 10}, {"bone", 40}, {"steel", 8}}}}},
  {id= "vintage_car", template= "petrol", weight= 1800000, addTags= {"car_tag"}, rank= 4, level= {"transport", 12},
    biomeTerrain= {wasteland_tag= 25, forest_tag= 60, swamp_tag= 75, mountain_tag= 75}, events= {
    speedTransport= {value= 90}, workloadTransport= {value= 650000},
    onekmpassed= {depreciation= 0.01, need= {{"gas", 140, true, spendPart= true}}},
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", depreciation= -25,
      need= {{"auto_part", 9, true}, {"oil", 100, true}, {"tools_tag", 1}}},
    broke= {give= {{"vintage_car_damaged", 1}}}}},
  {id= "vintage_car_damaged", template= "wreck", weight= 1800000, rank= 4, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 300, sound= "craft", isSpent= true,
      need= {{"auto_part", 14, true}, {"tire", 2, true}, {"electrodes", 4, true}, {"welder", 1}, {"tools_tag", 1}}, give= {{"vintage_car", 1, 50}}},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 180, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"auto_part", 5}, {"tire", 2}, {"scrap_metal", 370}}}}},
  {id= "ny_oven_vehicle", template= "vehicle", weight= 1500000, addTags= {"fireplace_tag"}, rank= 4, level= {"transport", 12}, playerConfigId= "oven_vehicle",
    soundMove= "move_sled", biomeTerrain= {wasteland_tag= 0, forest_tag= 20, swamp_tag= 35, mountain_tag= 50}, events= {
    speedTransport= {value= 45, need= {{"wood", 1}}}, workloadTransport= {value= 1500000, need= {{"wood", 1}}},
    onekmpassed= {depreciation= 0.01, need= {{"wood", 1, true, spendPart= true}}},
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", depreciation= -25,
      need= {{"brick", 40, true}, {"clay", 30, true}, {"firebrick", 20, true}}},
    broke= {give= {{"ny_oven_damaged", 1}}}, sleepBonus= {value= 0.3, slot= "bed"}}},
  {id= "ny_oven_damaged", template= "wreck", weight= 1500000, rank= 4, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 300, sound= "craft", isSpent= true,
      need= {{"brick", 80, true}, {"clay", 60, true}, {"firebrick", 40, true}}, give= {{"ny_oven_vehicle", 1, 50}}},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 180, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"brick", 60}, {"firebrick", 30}}}}},
  {id= "hw_wings", template= "aircraft", weight= 8000, rank= 4, level= {"transport", 12}, events= {
    speedTransport= {value= 60}, workloadTransport= {value= 60000}, onekmpassed= {depreciation= 0.02},
    repair= {nameId= {"events", "repair"}, spendTime= 60, sound= "craft", depreciation= -25,
      need= {{"prepared_skin", 10, true}, {"bone", 30, true}, {"string", 40, true}, {"needle_tag", 1}}},
    broke= {give= {{"hw_wings_damaged", 1}}}}},
  {id= "hw_wings_damaged", template= "remains", weight= 8000, rank= 4, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", isSpent= true,
      need= {{"prepared_skin", 20, true}, {"bone", 60, true}, {"string", 80, true}, {"needle_tag", 1}}, give= {{"hw_wings", 1, 50}}},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 45, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"prepared_skin", 12}, {"bone", 40}}}}},
  {id= "magic_carpet", template= "aircraft", weight= 12000, rank= 5, level= {"transport", 14}, events= {
    speedTransport= {value= 55}, workloadTransport= {value= 250000}, onekmpassed= {depreciation= 0.015},
    repair= {nameId= {"events", "repair"}, spendTime= 60, sound= "craft", depreciation= -25,
      need= {{"rags2", 30, true}, {"string", 150, true}, {"gold", 4, true}, {"needle_tag", 1}}},
    broke= {give= {{"magic_carpet_damaged", 1}}}}},
  {id= "magic_carpet_damaged", template= "remains", weight= 12000, rank= 5, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", isSpent= true,
      need= {{"rags2", 60, true}, {"string", 300, true}, {"gold", 8, true}, {"needle_tag", 1}}, give= {{"magic_carpet", 1, 50}}},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 45, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"rags2", 40}, {"string", 200}, {"gold", 6}}}}},
  {id= "magic_carpet_broken", template= "remains", weight= 12000, rank= 5, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 300, sound= "clotch", isSpent= true,
      need= {{"rags2", 40, true}, {"string", 200, true}, {"gold", 5, true}, {"needle_tag", 1}}, give= {{"magic_carpet_damaged", 1}}}}},
  {id= "hw_ship", template= "aircraft", weight= 9000000, rank= 5, level= {"transport", 17}, soundMove= "move_raft", events= {
    speedTransport= {value= 70}, workloadTransport= {value= 6000000}, onekmpassed= {depreciation= 0.008},
    repair= {nameId= {"events", "repair"}, spendTime= 120, sound= "craft", depreciation= -25,
      need= {{"wood", 150, true}, {"bresent", 12, true}, {"rope", 30, true}, {"tools_tag", 1}}},
    broke= {give= {{"hw_ship_damaged", 1}}}}},
  {id= "hw_ship_damaged", template= "wreck", weight= 9000000, rank= 5, events= {
    repair= {nameId= {"events", "repair"}, spendTime= 300, sound= "craft", isSpent= true,
      need= {{"wood", 300, true}, {"bresent", 24, true}, {"rope", 60, true}, {"tools_tag", 1}}, give= {{"hw_ship", 1, 50}}},
    craft= {nameId= {"handiwork", "takeApart"}, spendTime= 180, sound= "crowbar", isSpent= true, confirmTextId= {"handiwork", "confirmApart"},
      need= {{"tools_tag", 1}}, give= {{"wood", 250}, {"bresent", 10}, {"rope", 40}}}}},

  -- For testers: fast, tireless and never handed out
  {id= "berserk", template= "vehicle", weight= 1000, addTags= {"not_package"}, rank= 5, playerConfigId= "uaz", soundMove= "move_car",
    events= {speedTransport= {value= 1000}, workloadTransport= {value= 100000000}, onekmpassed= false}},
}
