-- Landscapes and rooms that pictures name as their place. What a picture adds as `things` stands in them; `front`
-- lies before everything.
return {
  field= {sky= "dusk", sun= {0.3, 0.5}, horizon= 0.6, layers= {
    {"hills", y= 0.62, size= 0.09, far= 0.8}, {"spruces", y= 0.615, size= 0.06, far= 0.6}, {"ground", wet= 0.5}, {"mist", y= 0.62, size= 0.07, strength= 0.5}},
    front= {{"grass", y= 1.04, size= 0.2, roll= 0.5}}},
  road= {sky= "overcast", sun= {0.62, 0.42}, horizon= 0.58, layers= {
    {"hills", y= 0.6, size= 0.08, far= 0.82}, {"spruces", y= 0.595, size= 0.09, far= 0.6, gap= 0.8}, {"ground", road= true, x= 0.55, wet= 0.8}, {"poles", y= 0.85, size= 0.5, from= 0.1, to= 0.53, far= 0.15}, {"mist", y= 0.6, size= 0.06}},
    front= {{"grass", y= 1.06, size= 0.2, to= 0.35, roll= 0.4}}},
  forest= {sky= "overcast", sun= {0.55, 0.34}, horizon= 0.66, layers= {
    {"spruces", y= 0.66, size= 0.5, far= 0.72}, {"mist", y= 0.62, size= 0.2}, {"spruces", y= 0.7, size= 0.72, far= 0.4, gap= 1.6, seed= 3}, {"ground", kind= "moss", y= 0.69, wet= 0.3}, {"mist", y= 0.7, size= 0.1, seed= 2}},
    front= {{"tree", x= 0.04, y= 1.1, size= 1.3}, {"grass", y= 1.05, size= 0.18}}},
  swamp= {sky= "toxic", sun= {0.4, 0.36}, horizon= 0.55, layers= {
    {"pines", y= 0.57, size= 0.18, far= 0.7}, {"ground", kind= "water"}, {"trees", y= 0.62, size= 0.42, far= 0.35, gap= 1.4, leaves= 0}, {"mist", y= 0.62, size= 0.14, strength= 0.8}},
    front= {{"grass", y= 1.02, size= 0.3, gap= 0.8}}},
  sea= {sky= "dawn", sun= {0.6, 0.45}, horizon= 0.52, layers= {{"hills", y= 0.525, size= 0.05, far= 0.86}, {"ground", kind= "water"}, {"mist", y= 0.53, size= 0.05}}, front= {{"grass", y= 1.03, size= 0.14, to= 0.4}}},
  bank= {sky= "dawn", sun= {0.6, 0.45}, horizon= 0.52, layers= {
    {"hills", y= 0.525, size= 0.05, far= 0.86}, {"ground", kind= "water"}, {"mist", y= 0.53, size= 0.05}, {"ground", kind= "moss", y= 0.84, to= 0.62, wet= 0}},
    front= {{"grass", y= 1.03, size= 0.14, to= 0.4}}},
  shore= {sky= "dawn", sun= {0.82, 0.42}, horizon= 0.52, layers= {
    {"hills", y= 0.525, size= 0.05, far= 0.86}, {"ground", kind= "water"}, {"mist", y= 0.53, size= 0.05}, {"ground", kind= "moss", y= 0.76}},
    front= {{"grass", y= 1.04, size= 0.12}}},
  mountains= {sky= "dawn", sun= {0.7, 0.3}, horizon= 0.7, layers= {
    {"hills", y= 0.62, size= 0.62, far= 0.8, seed= 8}, {"mist", y= 0.55, size= 0.12, strength= 0.5}, {"hills", y= 0.72, size= 0.42, far= 0.55, seed= 9}, {"mist", y= 0.68, size= 0.1}, {"spruces", y= 0.74, size= 0.12, far= 0.3}, {"ground", kind= "moss", y= 0.75}}},
  village= {sky= "dusk", sun= {0.68, 0.5}, horizon= 0.6, layers= {
    {"hills", y= 0.62, size= 0.07, far= 0.8}, {"trees", y= 0.62, size= 0.16, far= 0.6}, {"ground", road= true, x= 0.6, wet= 0.7}, {"village", y= 0.64, size= 0.13, far= 0.3}, {"mist", y= 0.64, size= 0.07}},
    front= {{"fence", y= 1.02, size= 0.3, to= 0.4}, {"grass", y= 1.05, size= 0.16}}},
  city= {sky= "storm", sun= {0.3, 0.42}, horizon= 0.64, layers= {
    {"city", y= 0.64, size= 0.5, far= 0.78}, {"mist", y= 0.6, size= 0.12}, {"city", y= 0.66, size= 0.62, far= 0.5, ruin= true, seed= 2}, {"mist", y= 0.66, size= 0.12, seed= 3}, {"ground", road= true, x= 0.45, wet= 0.9}, {"poles", y= 0.86, size= 0.56, from= 0.9, to= 0.5, far= 0.1}}},
  -- A town as it was before, from the window of a third floor
  station_square= {sky= "overcast", sun= {0.6, 0.3}, horizon= 0.5, layers= {
    {"city", y= 0.51, size= 0.28, far= 0.72}, {"mist", y= 0.5, size= 0.08}, {"ground", kind= "rubble", wet= 0.9},
    {"model", model= "block5", x= 0.12, y= 0.58, size= 0.4, turn= -24, far= 0.3}, {"model", model= "office_house", x= 0.82, y= 0.58, size= 0.34, turn= 22, far= 0.34},
    {"poles", y= 0.72, size= 0.5, from= 0.98, to= 0.5, far= 0.2}}},
  ruins= {sky= "fire", sun= {0.6, 0.55}, horizon= 0.66, layers= {
    {"city", y= 0.66, size= 0.45, far= 0.6, ruin= true}, {"mist", y= 0.62, size= 0.14}, {"city", y= 0.69, size= 0.6, far= 0.25, ruin= true, seed= 5}, {"ground", kind= "rubble", wet= 0.2}}},
  factory= {sky= "toxic", sun= {0.4, 0.4}, horizon= 0.62, layers= {
    {"city", y= 0.62, size= 0.2, far= 0.75}, {"factory", x= 0.62, y= 0.64, size= 0.5, far= 0.4}, {"mist", y= 0.62, size= 0.1}, {"ground", road= true, x= 0.4, wet= 0.8}}},
  waste= {sky= "toxic", sun= {0.35, 0.5}, horizon= 0.62, layers= {
    {"hills", y= 0.63, size= 0.08, far= 0.8}, {"ground", kind= "rubble", wet= 0.6}, {"trees", y= 0.66, size= 0.28, far= 0.35, gap= 2.4, leaves= 0}, {"mist", y= 0.64, size= 0.08}}, front= {{"hogweed", y= 1.04, size= 0.5, to= 0.22}}},
  winter= {sky= "winter", sun= {0.4, 0.42}, horizon= 0.62, layers= {
    {"hills", y= 0.63, size= 0.1, far= 0.85}, {"spruces", y= 0.625, size= 0.14, far= 0.6}, {"ground", kind= "snow", wet= 0}, {"mist", y= 0.63, size= 0.08}}, front= {{"snow"}}},
  night= {sky= "night", sun= {0.68, 0.2}, horizon= 0.64, layers= {
    {"spruces", y= 0.65, size= 0.2, far= 0.55}, {"ground", wet= 0.6}, {"mist", y= 0.66, size= 0.1, strength= 0.4}}, front= {{"grass", y= 1.04, size= 0.16}}},
  camp= {sky= "night", sun= {0.8, 0.15}, horizon= 0.66, layers= {
    {"spruces", y= 0.68, size= 0.5, far= 0.4}, {"ground", wet= 0.2}, {"mist", y= 0.68, size= 0.1, strength= 0.3}},
    front= {{"campfire", paint= "fire wood", x= 0.5, y= 0.9, size= 0.2}, {"light", x= 0.5, y= 0.84, size= 0.5}}},
  -- Under a roof
  room= {sky= "indoor", wall= "wood", sun= {0.3, 0.3}, horizon= 0.74},
  flat= {sky= "indoor", wall= "kraft", sun= {0.7, 0.3}, horizon= 0.76},
  bunker= {sky= "cold", wall= "stone", floor= "asphalt", sun= {0.5, 0.16}, window= 0, horizon= 0.72},
  lab= {sky= "cold", wall= "metal", floor= "tin", sun= {0.62, 0.22}, horizon= 0.74},
  cellar= {sky= "indoor", wall= "stone", floor= "earth", sun= {0.66, 0.2}, window= 0.07, horizon= 0.74},
  -- Lamplight falls on what is locked, and through it once it is open.
  doorway= {sky= "indoor", wall= "stone", floor= "earth", sun= {0.66, 0.2}, window= 0.07, horizon= 0.74,
    front= {{"light", x= 0.3, y= 0.3, size= 0.3, strength= 0.26, state= "shut"}, {"light", x= 0.5, y= 0.62, size= 0.34, strength= 0.3, state= "open"}}},
  cave= {sky= "indoor", wall= "earth", floor= "earth", sun= {0.5, 0.55}, window= 0, horizon= 0.78},
  -- Buildings, in metres
  cabin= {parts= {{"box", size= {9, 7, 2.8}, paint= "wood", windows= {3, 1, 0.3}}, {"roof", at= {0, 0, 2.8}, size= {10, 8.4, 3}, paint= "rust"}, {"box", at= {2, 1, 4}, size= {0.8, 0.8, 2.4}, paint= "red"}, {"box", at= {-6.4, -2, 0}, size= {2.4, 2, 1.2}, paint= "darkwood"}, {"trees", at= {7.5, 3, 0}, size= {2, 4, 6}, count= 3, paint= "moss"}}},
  cottage= {parts= {{"box", size= {10, 8, 3.2}, paint= "cloth", windows= {3, 1, 0.25}}, {"roof", at= {0, 0, 3.2}, size= {11.4, 9.4, 3.6}, ridge= 4, paint= "red"}, {"box", at= {2.4, 1, 5}, size= {0.9, 0.9, 2.4}, paint= "stone"}, {"box", at= {0, -4.6, 0}, size= {2, 1.4, 2.4}, paint= "wood"}}},
  -- The paint ran out before the third step.
  blue_porch= {parts= {{"box", size= {10, 8, 3.4}, paint= "wood", windows= {3, 1, 0.1}}, {"roof", at= {0, 0, 3.4}, size= {11.4, 9.4, 3.6}, ridge= 4, paint= "rust"}, {"box", at= {2.4, 1, 5}, size= {0.9, 0.9, 2.4}, paint= "stone"},
    {"box", at= {0, -5.4, 0}, size= {5, 2.8, 0.7}, paint= "blue"}, {"box", at= {0, -4.1, 0.7}, size= {1.4, 0.2, 2.2}, paint= "blue"},
    {"rod", at= {-2.3, -6.6, 0.7}, to= {-2.3, -6.6, 3.1}, thick= 0.16, paint= "blue"}, {"rod", at= {2.3, -6.6, 0.7}, to= {2.3, -6.6, 3.1}, thick= 0.16, paint= "blue"}, {"roof", at= {0, -5.5, 3.1}, size= {5.6, 3.2, 1.2}, paint= "blue"},
    {"box", at= {0, -7.1, 0}, size= {2.2, 0.6, 0.5}, paint= "blue"}, {"box", at= {0, -7.7, 0}, size= {2.2, 0.6, 0.25}, paint= "wood"}}},
  block5= {parts= {{"box", size= {26, 10, 14}, paint= "cloth", windows= {9, 5, 0.35}}, {"box", at= {0, 0, 14}, size= {26.6, 10.6, 0.6}, paint= "stone"}, {"box", at= {-7, 1, 14.6}, size= {3, 3, 1.8}, paint= "grey"}, {"box", at= {6, 1, 14.6}, size= {3, 3, 1.8}, paint= "grey"}, {"box", at= {-6, -5.5, 0}, size= {2.4, 1.4, 2.6}, paint= "stone"}, {"box", at= {6, -5.5, 0}, size= {2.4, 1.4, 2.6}, paint= "stone"}}},
  block9= {parts= {{"box", size= {18, 12, 25}, paint= "grey", windows= {6, 9, 0.35}}, {"box", at= {0, 0, 25}, size= {18.6, 12.6, 0.7}, paint= "stone"}, {"box", at= {2, 0, 25.7}, size= {5, 4, 2.4}, paint= "grey"}, {"rod", at= {-6, 2, 25.7}, to= {-6, 2, 31}, thick= 0.15, paint= "iron"}, {"box", at= {0, -6.8, 0}, size= {4, 1.8, 2.8}, paint= "stone"}}},
  tower_block= {parts= {{"box", size= {13, 13, 33}, paint= "blue", windows= {4, 12, 0.4}}, {"box", at= {0, 0, 33}, size= {13.6, 13.6, 0.7}, paint= "stone"}, {"rod", at= {0, 0, 33}, to= {0, 0, 41}, thick= 0.2, paint= "iron"}}},
  shop_hall= {parts= {{"box", size= {20, 12, 5.4}, paint= "paper", windows= {6, 1, 0.4}}, {"box", at= {0, 0, 5.4}, size= {20.8, 12.8, 0.6}, paint= "stone"}, {"box", at= {0, -6.4, 4.2}, size= {16, 0.8, 1.4}, paint= "red"}, {"box", at= {0, -7, 3.2}, size= {12, 2.4, 0.2}, paint= "iron"}, {"box", at= {-6, 2, 6}, size= {2, 2, 1.2}, paint= "iron"}}},
  pharmacy_hall= {parts= {{"box", size= {16, 11, 6}, paint= "white", windows= {5, 2, 0.3}}, {"box", at= {0, 0, 6}, size= {16.8, 11.8, 0.6}, paint= "stone"}, {"box", at= {0, -5.8, 4.2}, size= {2.4, 0.3, 0.8}, paint= "green"}, {"box", at= {0, -5.8, 3.4}, size= {0.8, 0.3, 2.4}, paint= "green"}}},
  restaurant_hall= {parts= {{"box", size= {18, 12, 4.6}, paint= "rust", windows= {6, 1, 0.35}}, {"roof", at= {0, 0, 4.6}, size= {19.4, 13.4, 3.2}, ridge= 9, paint= "darkwood"}, {"box", at= {0, -7.6, 0}, size= {12, 3, 0.4}, paint= "wood"}, {"rod", at= {-4, -8, 0.4}, to= {-4, -8, 2.6}, thick= 0.1, paint= "wood"}, {"rod", at= {-4, -8, 2.4}, to= {-4, -8, 3}, thick= 1.4, thin= 0.05, paint= "red"}, {"rod", at= {4, -8, 0.4}, to= {4, -8, 2.6}, thick= 0.1, paint= "wood"}, {"rod", at= {4, -8, 2.4}, to= {4, -8, 3}, thick= 1.4, thin= 0.05, paint= "yellow"}}},
  school_house= {parts= {{"box", size= {28, 11, 10.5}, paint= "yellow", windows= {10, 3, 0.3}}, {"box", at= {0, -7, 0}, size= {9, 5, 10.5}, paint= "yellow", windows= {3, 3, 0.3}}, {"roof", at= {0, 0, 10.5}, size= {29, 12, 3}, ridge= 22, paint= "rust"}, {"box", at= {0, -9.8, 0}, size= {5, 1, 3.2}, paint= "white"}}},
  hospital_house= {parts= {{"box", size= {26, 11, 15}, paint= "white", windows= {9, 5, 0.3}}, {"box", at= {-9, -8, 0}, size= {8, 7, 9}, paint= "white", windows= {3, 3, 0.3}}, {"box", at= {0, 0, 15}, size= {26.6, 11.6, 0.6}, paint= "stone"}, {"box", at= {3, -5.8, 11.4}, size= {4.4, 0.4, 1.4}, paint= "red"}, {"box", at= {3, -5.8, 9.9}, size= {1.4, 0.4, 4.4}, paint= "red"}}},
  office_house= {parts= {{"box", size= {20, 12, 13}, paint= "cloth", windows= {7, 4, 0.3}}, {"box", at= {0, 0, 13}, size= {20.8, 12.8, 0.8}, paint= "stone"}, {"box", at= {0, -6.8, 0}, size= {7, 2, 13}, paint= "white", windows= {2, 4, 0.1}}, {"rod", at= {0, 0, 13.8}, to= {0, 0, 19}, thick= 0.12, paint= "iron"}, {"box", at= {1.1, 0, 17.4}, size= {2.2, 0.1, 1.4}, paint= "red"}}},
  works_hall= {parts= {{"box", size= {24, 14, 8}, paint= "rust", windows= {8, 2, 0.5}}, {"roof", at= {-8, 0, 8}, size= {8, 14.4, 2.6}, ridge= 7, turn= 0, paint= "iron"}, {"roof", at= {0, 0, 8}, size= {8, 14.4, 2.6}, ridge= 7, paint= "iron"}, {"roof", at= {8, 0, 8}, size= {8, 14.4, 2.6}, ridge= 7, paint= "iron"}, {"rod", at= {9, 9, 0}, to= {9, 9, 24}, thick= 1.3, thin= 0.9, paint= "red"}}},
  bunker_hill= {parts= {{"ball", at= {0, 0, -1}, size= {10, 8, 5}, paint= "moss"}, {"box", at= {0, -6.5, 0}, size= {6, 4, 3.6}, paint= "stone"}, {"box", at= {0, -8.6, 0}, size= {2.6, 0.3, 2.6}, paint= "iron"}, {"rod", at= {4, 1, 3}, to= {4, 1, 8}, thick= 0.15, paint= "iron"}}},
  lab_house= {parts= {{"box", size= {20, 13, 7}, paint= "white", windows= {7, 2, 0.2}}, {"ball", at= {-5, 0, 7}, size= {5, 5, 5}, paint= "glass"}, {"rod", at= {6, 2, 7}, to= {6, 2, 11}, thick= 1.6, paint= "toxic"}, {"rod", at= {8.5, -2, 7}, to= {8.5, -2, 10}, thick= 1.1, paint= "toxic"}, {"box", at= {0, -7, 0}, size= {5, 1.6, 3.4}, paint= "iron"}}},
  tank_farm= {parts= {{"rod", at= {-5, 1, 0}, to= {-5, 1, 7}, thick= 4, paint= "iron"}, {"rod", at= {5, 2, 0}, to= {5, 2, 9}, thick= 4.2, paint= "rust"}, {"rod", at= {-1, -5, 3}, to= {6, -3, 3}, thick= 0.4, paint= "brass"}, {"rod", at= {0, -6, 0}, to= {0, -6, 4}, thick= 2.2, paint= "toxic"}}},
  fuel_station= {parts= {{"box", at= {-6, 3, 0}, size= {8, 6, 4}, paint= "white", windows= {3, 1, 0.3}}, {"box", at= {4, -2, 5}, size= {13, 9, 0.8}, paint= "red"}, {"rod", at= {0, -4, 0}, to= {0, -4, 5}, thick= 0.3, paint= "white"}, {"rod", at= {8, -4, 0}, to= {8, -4, 5}, thick= 0.3, paint= "white"}, {"rod", at= {0, 1, 0}, to= {0, 1, 5}, thick= 0.3, paint= "white"}, {"rod", at= {8, 1, 0}, to= {8, 1, 5}, thick= 0.3, paint= "white"}, {"box", at= {2.5, -2, 0}, size= {0.9, 1.4, 1.9}, paint= "yellow"}, {"box", at= {5.5, -2, 0}, size= {0.9, 1.4, 1.9}, paint= "yellow"}}},
  radio_house= {parts= {{"box", size= {14, 9, 7}, paint= "cloth", windows= {5, 2, 0.3}}, {"box", at= {0, 0, 7}, size= {14.6, 9.6, 0.5}, paint= "stone"}, {"rod", at= {3, 1, 7.5}, to= {3, 1, 24}, thick= 0.7, thin= 0.1, paint= "red"}, {"rod", at= {-4, 0, 7.5}, to= {-4, 0, 9.5}, thick= 0.2, paint= "iron"}, {"rod", at= {-4, 0, 9.5}, to= {-4.8, -1, 10.4}, thick= 0.3, thin= 2, paint= "white"}}},
  -- The clock has no hands.
  clock_tower= {parts= {{"box", size= {60, 5, 6.5}, paint= "red"}, {"box", at= {-29, -2.6, 6.5}, size= {1.2, 0.8, 1.4}, paint= "red", times= 30, step= {2, 0, 0}},
    {"box", at= {0, -1, 0}, size= {11, 11, 20}, paint= "red", windows= {2, 3, 0.2}}, {"box", at= {0, -1, 20}, size= {12, 12, 1}, paint= "white"}, {"box", at= {0, -1, 21}, size= {8, 8, 9}, paint= "red"},
    {"rod", at= {0, -5.1, 25.6}, to= {0, -5.5, 25.6}, thick= 3.1, paint= "black"}, {"rod", at= {0, -5.5, 25.6}, to= {0, -5.7, 25.6}, thick= 2.7, paint= "pale"}, {"box", at= {0, -1, 30}, size= {8.8, 8.8, 0.8}, paint= "white"},
    {"rod", at= {0, -1, 30.8}, to= {0, -1, 43}, thick= 3.8, thin= 0.3, paint= "moss"}, {"ball", at= {0, -1, 43.6}, size= {0.9, 0.9, 0.9}, paint= "red"}}},
  square_place= {parts= {{"box", size= {24, 24, 0.3}, paint= "stone"}, {"box", at= {0, 0, 0.3}, size= {5, 5, 1.2}, paint= "red"}, {"box", at= {0, 0, 1.5}, size= {2.6, 2.6, 4}, paint= "stone"}, {"rod", at= {0, 0, 5.5}, to= {0, 0, 9}, thick= 0.8, thin= 0.5, paint= "iron"}, {"ball", at= {0, 0, 9.4}, size= {0.55, 0.55, 0.7}, paint= "iron"}, {"trees", at= {-8, 8, 0.3}, size= {5, 5, 6}, count= 4, paint= "moss"}, {"trees", at= {8, 8, 0.3}, size= {5, 5, 6}, count= 4, paint= "moss"}}},
  barracks_yard= {parts= {{"box", at= {-5, 4, 0}, size= {14, 6, 3.6}, paint= "moss", windows= {5, 1, 0.2}}, {"roof", at= {-5, 4, 3.6}, size= {15, 7, 2}, paint= "iron"}, {"box", at= {8, -4, 0}, size= {3, 3, 6}, paint= "wood"}, {"roof", at= {8, -4, 6.6}, size= {4.4, 4.4, 1.6}, ridge= 0.1, paint= "rust"}, {"box", at= {0, -9, 0}, size= {24, 0.4, 2}, paint= "stone"}, {"box", at= {-4, -4, 0}, size= {4.6, 2.4, 1.5}, paint= "khaki"}, {"rod", at= {-3, -4, 1.7}, to= {0.6, -4, 2}, thick= 0.15, paint= "iron"}}},
  building_site= {parts= {{"box", size= {14, 10, 0.4}, paint= "stone"}, {"box", at= {-5, 0, 0.4}, size= {0.8, 9, 7}, paint= "stone"}, {"box", at= {5, 0, 0.4}, size= {0.8, 9, 3.6}, paint= "stone"}, {"box", at= {0, 0, 3.6}, size= {11, 9, 0.4}, paint= "stone"}, {"rod", at= {9, 4, 0}, to= {9, 4, 20}, thick= 0.5, paint= "yellow"}, {"rod", at= {12, 6, 19}, to= {-4, -4, 19}, thick= 0.35, paint= "yellow"}, {"rod", at= {-2, -3, 19}, to= {-2, -3, 10}, thick= 0.07, paint= "iron"}, {"box", at= {-2, -3, 8}, size= {2.4, 1.4, 1.6}, paint= "wood"}}},
  burnt_house= {parts= {{"box", size= {22, 10, 6}, paint= "black", windows= {7, 2, 1}}, {"box", at= {-6, 0, 6}, size= {9, 9, 5}, paint= "black", windows= {3, 2, 1}}, {"rubble", at= {6, -2, 6}, size= {9, 8, 2}, count= 16, paint= "black"}, {"rubble", at= {0, -8, 0}, size= {20, 4, 2}, count= 20, paint= "grey"}}},
  hive_hill= {parts= {
    {"ball", at= {0, 0, 1}, size= {3.8, 3.8, 1.3}, paint= "yellow"}, {"ball", at= {0, 0, 2.7}, size= {4.2, 4.2, 1.3}, paint= "gold"}, {"ball", at= {0, 0, 4.4}, size= {4, 4, 1.3}, paint= "yellow"}, {"ball", at= {0, 0, 6.1}, size= {3.4, 3.4, 1.3}, paint= "gold"}, {"ball", at= {0, 0, 7.7}, size= {2.5, 2.5, 1.3}, paint= "yellow"}, {"ball", at= {0, 0, 9}, size= {1.4, 1.4, 1.3}, paint= "gold"},
    {"ball", at= {0.6, -3.9, 2.9}, size= {1, 0.6, 0.9}, paint= "soot"}, {"ball", at= {-5, 0.6, 0.7}, size= {1.7, 1.7, 0.9}, paint= "yellow"}, {"ball", at= {-5, 0.6, 1.9}, size= {1.5, 1.5, 0.9}, paint= "gold"}, {"ball", at= {-5, 0.6, 3}, size= {0.9, 0.9, 0.8}, paint= "yellow"}, {"ball", at= {-4.8, -0.9, 1.4}, size= {0.4, 0.3, 0.4}, paint= "soot"}}},
  stockade= {parts= {{"box", at= {-4, 2, 0}, size= {8, 6, 3}, paint= "wood", windows= {2, 1, 0.5}}, {"roof", at= {-4, 2, 3}, size= {9, 7, 2.6}, paint= "rust"}, {"box", at= {5, 3, 0}, size= {2.6, 2.6, 5.6}, paint= "darkwood"}, {"roof", at= {5, 3, 6.2}, size= {3.8, 3.8, 1.4}, ridge= 0.1, paint= "rust"}, {"box", at= {0, -6, 0}, size= {20, 0.7, 2.6}, paint= "darkwood"}, {"box", at= {-10, 0, 0}, size= {0.7, 12, 2.6}, paint= "darkwood"}, {"box", at= {4, -2, 0}, size= {3.8, 1.8, 1.3}, paint= "rust"}}},
  wood_camp= {parts= {{"roof", at= {-2, 1, 0}, size= {4, 3.4, 2.2}, ridge= 4, turn= 20, paint= "khaki"}, {"rod", at= {1.6, -1, 0}, to= {2.4, -0.6, 0.3}, thick= 0.14, paint= "wood"}, {"rod", at= {2.4, -1.4, 0}, to= {1.7, -0.6, 0.3}, thick= 0.14, paint= "wood"}, {"fire", at= {2, -1, 0.45}, size= {0.4, 0.4, 0.6}}, {"trees", at= {-1, 4, 0}, size= {8, 2, 5}, count= 5, paint= "moss"}, {"box", at= {3.4, 1.4, 0}, size= {1, 0.8, 0.8}, paint= "wood"}}},
  church_house= {parts= {
    {"box", size= {10, 7, 6}, paint= "white", windows= {3, 1, 0.2}}, {"roof", at= {0, 0, 6}, size= {11, 8, 2.4}, paint= "green"}, {"box", at= {-6.4, 0, 0}, size= {4, 4, 10}, paint= "white", windows= {1, 3, 0.2}}, {"roof", at= {-6.4, 0, 10}, size= {4.8, 4.8, 2}, ridge= 0.1, paint= "green"},
    {"rod", at= {-6.4, 0, 11}, to= {-6.4, 0, 12.6}, thick= 0.6, paint= "white"}, {"ball", at= {-6.4, 0, 13.2}, size= {1, 1, 0.95}, paint= "gold"}, {"rod", at= {-6.4, 0, 13.7}, to= {-6.4, 0, 15.2}, thick= 0.72, thin= 0.05, paint= "gold"}, {"rod", at= {-6.4, 0, 15}, to= {-6.4, 0, 17.2}, thick= 0.1, paint= "gold"}, {"rod", at= {-7.1, 0, 16.4}, to= {-5.7, 0, 16.4}, thick= 0.1, paint= "gold"},
    {"rod", at= {1, 0, 7.4}, to= {1, 0, 11}, thick= 1.5, paint= "white"}, {"ball", at= {1, 0, 12.2}, size= {2.1, 2.1, 1.9}, paint= "gold"}, {"rod", at= {1, 0, 13.2}, to= {1, 0, 16}, thick= 1.55, thin= 0.06, paint= "gold"}, {"rod", at= {1, 0, 15.6}, to= {1, 0, 18.8}, thick= 0.13, paint= "gold"}, {"rod", at= {0, 0, 17.7}, to= {2, 0, 17.7}, thick= 0.13, paint= "gold"}}},
  checkpoint_post= {parts= {{"box", at= {-5, 2, 0}, size= {4, 4, 3}, paint= "cloth", windows= {1, 1, 0}}, {"roof", at= {-5, 2, 3}, size= {5, 5, 1.2}, ridge= 0.1, paint= "iron"}, {"rod", at= {-2, -1, 1.1}, to= {6, -1, 1.5}, thick= 0.16, paint= "red"}, {"box", at= {6.4, -1, 0}, size= {0.6, 0.6, 1.4}, paint= "stone"}, {"ball", at= {-1.4, -1.9, 0.24}, size= {0.56, 0.42, 0.28}, times= 7, step= {0.98, 0, 0}, paint= "cloth"}, {"ball", at= {-0.9, -1.9, 0.68}, size= {0.56, 0.42, 0.28}, times= 6, step= {0.98, 0, 0}, paint= "straw"}, {"ball", at= {-0.4, -1.9, 1.12}, size= {0.56, 0.42, 0.28}, times= 5, step= {0.98, 0, 0}, paint= "cloth"}}},
  -- Where the toys hang on the new-year tree: shares of half its picture, from its middle
  spruce= {pointsOf= "season/new_year_spruce_balls.lua"},
  -- What stands in landscapes
  truck_wreck= {parts= {{"wheels", axles= {2.2, -1.6}, apart= 0.95, thick= 0.48}, {"box", at= {0, 0, 0.7}, size= {6.2, 1.1, 0.2}, paint= "iron"}, {"box", at= {2.5, 0, 0.9}, size= {1.3, 1.5, 0.65}, paint= "rust"}, {"box", at= {1.2, 0, 0.9}, size= {1.4, 2, 1.3}, paint= "rust", windows= {1, 1, 0.6}}, {"box", at= {-1.4, 0, 0.9}, size= {3.6, 2.3, 1.5}, paint= "khaki"}}},
  car_wreck= {parts= {{"wheels", axles= {1.25, -1.2}, apart= 0.7, thick= 0.3}, {"box", at= {0, 0, 0.34}, size= {4, 1.55, 0.5}, tilt= 3, paint= "rust"}, {"box", at= {-0.15, 0, 0.84}, size= {2, 1.4, 0.5}, tilt= 3, paint= "rust", windows= {2, 1, 1}}}},
  bus_wreck= {parts= {{"wheels", axles= {3, -2.6}, apart= 1.15, thick= 0.5}, {"box", at= {0, 0, 0.5}, size= {9.6, 2.5, 1.1}, paint= "rust"}, {"box", at= {0, 0, 1.6}, size= {9.6, 2.5, 1}, paint= "yellow", windows= {8, 1, 0.7}}, {"box", at= {0, 0, 2.6}, size= {9.4, 2.4, 0.25}, paint= "grey"}}},
  tank_wreck= {parts= {{"box", at= {0, 1.3, 0.1}, size= {6.4, 0.6, 0.9}, paint= "iron"}, {"box", at= {0, -1.3, 0.1}, size= {6.4, 0.6, 0.9}, paint= "iron"}, {"wheels", axles= {-2.4, -1.4, -0.4, 0.6, 1.6, 2.5}, apart= 1.5, thick= 0.42}, {"box", at= {0, 0, 0.7}, size= {6, 2.7, 0.7}, paint= "moss"}, {"ball", at= {0.2, 0, 1.5}, size= {1.5, 1.2, 0.55}, paint= "moss"}, {"rod", at= {1.4, 0, 1.6}, to= {5.6, 0, 1.3}, thick= 0.12, paint= "iron"}}},
  icebreaker_ship= {parts= {{"box", at= {0, 0, 0}, size= {44, 9, 6}, paint= "black"}, {"box", at= {24, 0, 1}, size= {9, 7, 6}, tilt= 16, paint= "black"}, {"box", at= {-4, 0, 6}, size= {18, 8, 4}, paint= "orange", windows= {9, 1, 0.3}}, {"box", at= {-2, 0, 10}, size= {12, 7.4, 3.4}, paint= "orange", windows= {7, 1, 0.3}}, {"box", at= {0, 0, 13.4}, size= {7, 7, 3}, paint= "white", windows= {5, 1, 0.3}}, {"rod", at= {-9, 0, 10}, to= {-9, 0, 17}, thick= 1.6, paint= "black"}, {"rod", at= {0, 0, 16}, to= {0, 0, 24}, thick= 0.3, paint= "iron"}, {"rod", at= {14, 0, 6}, to= {14, 0, 15}, thick= 0.4, paint= "yellow"}, {"rod", at= {14, 0, 8}, to= {22, 0, 14}, thick= 0.25, paint= "yellow"}}},
  steam_engine= {parts= {
    {"wheels", axles= {-3.2, -1.5, 0.2, 1.9}, apart= 1.1, thick= 0.8}, {"box", at= {0, 0, 1}, size= {10, 2.2, 0.5}, paint= "red"},
    {"rod", at= {-2.5, 0, 2.5}, to= {4.4, 0, 2.5}, thick= 1.05, paint= "iron"}, {"rod", at= {3.5, 0, 3.3}, to= {3.5, 0, 4.7}, thick= 0.3, thin= 0.45, paint= "black"},
    {"ball", at= {1, 0, 3.5}, size= {0.55, 0.55, 0.6}, paint= "brass"}, {"box", at= {-3.7, 0, 1.5}, size= {2.6, 2.6, 1.3}, paint= "rust"},
    {"box", at= {-3.7, 0, 2.8}, size= {2.6, 2.6, 1.2}, paint= "rust", windows= {2, 1, 0.6}}, {"box", at= {-3.7, 0, 4}, size= {3, 2.9, 0.2}, paint= "black"},
    {"wheels", axles= {-6.4, -8.8}, apart= 1.1, thick= 0.5}, {"box", at= {-7.6, 0, 0.9}, size= {4.4, 2.5, 2.1}, paint= "iron"}}},
  river_barge= {parts= {
    {"box", at= {0, 0, 0}, size= {28, 7, 2.4}, paint= "rust"}, {"box", at= {-9, 0, 2.4}, size= {6, 5, 2.8}, paint= "wood", windows= {3, 1, 0.4}},
    {"rod", at= {-10, 0, 5}, to= {-10, 0, 7.5}, thick= 0.25, paint= "black"}, {"box", at= {3, 0, 2.4}, size= {15, 5, 0.6}, paint= "darkwood"},
    {"box", at= {-1.6, 0, 3}, size= {3.4, 3, 2.2}, paint= "blue"}, {"box", at= {2.4, 0.4, 3}, size= {3.4, 3, 2.2}, paint= "ochre"}, {"ball", at= {8, 0, 2.9}, size= {3.4, 2.2, 1.5}, paint= "soot"}}},
  harbour_crane= {parts= {{"rod", at= {-3, -2, 0}, to= {-1, -1, 14}, thick= 0.4, paint= "iron"}, {"rod", at= {3, -2, 0}, to= {1, -1, 14}, thick= 0.4, paint= "iron"}, {"rod", at= {-3, 2, 0}, to= {-1, 1, 14}, thick= 0.4, paint= "iron"}, {"rod", at= {3, 2, 0}, to= {1, 1, 14}, thick= 0.4, paint= "iron"}, {"box", at= {0, 0, 14}, size= {5, 4, 3.4}, paint= "rust", windows= {2, 1, 0.5}}, {"rod", at= {1, 0, 16}, to= {15, 0, 30}, thick= 0.5, thin= 0.2, paint= "iron"}, {"rod", at= {0, 0, 17}, to= {0, 0, 25}, thick= 0.35, paint= "iron"}, {"rod", at= {0, 0, 25}, to= {15, 0, 30}, thick= 0.1, paint= "iron"}, {"rod", at= {15, 0, 30}, to= {15, 0, 17}, thick= 0.08, paint= "iron"}}},
  cooling_towers= {parts= {{"rod", at= {0, 0, 0}, to= {0, 0, 5}, thick= 9, thin= 7.6, paint= "grey"}, {"rod", at= {0, 0, 5}, to= {0, 0, 10}, thick= 7.6, thin= 6.5, paint= "grey"}, {"rod", at= {0, 0, 10}, to= {0, 0, 15}, thick= 6.5, thin= 6, paint= "grey"}, {"rod", at= {0, 0, 15}, to= {0, 0, 19}, thick= 6, thin= 6.1, paint= "grey"}, {"rod", at= {0, 0, 19}, to= {0, 0, 23}, thick= 6.1, thin= 6.7, paint= "grey"}, {"rod", at= {19, 6, 0}, to= {19, 6, 5}, thick= 9, thin= 7.6, paint= "grey"}, {"rod", at= {19, 6, 5}, to= {19, 6, 10}, thick= 7.6, thin= 6.5, paint= "grey"}, {"rod", at= {19, 6, 10}, to= {19, 6, 15}, thick= 6.5, thin= 6, paint= "grey"}, {"rod", at= {19, 6, 15}, to= {19, 6, 19}, thick= 6, thin= 6.1, paint= "grey"}, {"rod", at= {19, 6, 19}, to= {19, 6, 23}, thick= 6.1, thin= 6.7, paint= "grey"}}},
  tv_mast= {parts= {{"rod", at= {0, 0, 0}, to= {0, 0, 12}, thick= 5, thin= 2, paint= "grey"}, {"rod", at= {0, 0, 12}, to= {0, 0, 46}, thick= 2, thin= 1.2, paint= "grey"}, {"rod", at= {0, 0, 46}, to= {0, 0, 48}, thick= 2.6, thin= 3.4, paint= "iron"}, {"rod", at= {0, 0, 48}, to= {0, 0, 51}, thick= 3.4, paint= "glass"}, {"rod", at= {0, 0, 51}, to= {0, 0, 53}, thick= 3, thin= 1, paint= "iron"}, {"rod", at= {0, 0, 53}, to= {0, 0, 66}, thick= 0.7, paint= "white"}, {"rod", at= {0, 0, 66}, to= {0, 0, 80}, thick= 0.35, thin= 0.1, paint= "red"}}},
  guard_tower= {parts= {{"rod", at= {-1.6, -1.6, 0}, to= {-1.1, -1.1, 6}, thick= 0.16, paint= "wood"}, {"rod", at= {1.6, -1.6, 0}, to= {1.1, -1.1, 6}, thick= 0.16, paint= "wood"}, {"rod", at= {1.6, 1.6, 0}, to= {1.1, 1.1, 6}, thick= 0.16, paint= "wood"}, {"rod", at= {-1.6, 1.6, 0}, to= {-1.1, 1.1, 6}, thick= 0.16, paint= "wood"}, {"rod", at= {-1.5, -1.5, 0.8}, to= {1.2, -1.2, 4.8}, thick= 0.08, paint= "wood"}, {"rod", at= {1.5, -1.5, 0.8}, to= {-1.2, -1.2, 4.8}, thick= 0.08, paint= "wood"}, {"box", at= {0, 0, 6}, size= {3.2, 3.2, 0.2}, paint= "wood"}, {"box", at= {0, 0, 6.2}, size= {2.8, 2.8, 0.9}, paint= "darkwood"}, {"box", at= {-1.2, -1.2, 7}, size= {0.16, 0.16, 1.3}, paint= "wood"}, {"box", at= {1.2, -1.2, 7}, size= {0.16, 0.16, 1.3}, paint= "wood"}, {"box", at= {1.2, 1.2, 7}, size= {0.16, 0.16, 1.3}, paint= "wood"}, {"box", at= {-1.2, 1.2, 7}, size= {0.16, 0.16, 1.3}, paint= "wood"}, {"roof", at= {0, 0, 8.3}, size= {4, 4, 1.4}, ridge= 0.1, paint= "rust"}}},
  -- What was left in a street, by the last digit of its picture's name.
  street= {
    left= {
      {},
      {{"rod", at= {-3, 5.3, 0}, to= {-3, 5.3, 7}, thick= 0.16, paint= "concrete"}, {"rod", at= {-3, 5.3, 7}, to= {-3, 3, 7.4}, thick= 0.14, paint= "iron"}},
      {{"rubble", at= {2, 2, 0}, size= {6, 4, 1.3}, count= 9, paint= "concrete"}},
      {{"car", at= {0, -1.6, 0}, paint= "mint", turn= 18}},
      {{"car", at= {0, 1, 0}, paint= "blue", turn= -14, load= "rust"}},
    }},
  -- What a town seen from outside is built of, in its middle and on its edge.
  town= {
    lots= {
      {{"house", at= {0, 0, 0}, size= {17, 9, 12.5}, paint= "concrete", balconies= "blue", ruin= 0.25, panels= true}},
      {{"house", at= {0, 0, 0}, size= {11, 11, 18}, paint= "concrete", accent= "pale", panels= true}, {"leafy", at= {-7, -7, 0}, size= {3.72, 3.72, 6}, count= 60, paint= "leaves"}},
      {{"house", at= {0, 0, 0}, size= {17, 10, 12.5}, paint= "concrete", ruin= 0.8, panels= true}},
      {{"house", at= {0, 0, 0}, size= {15, 9, 8}, paint= "ochre", roof= "gable", top= "rust", holes= 0.4}},
      {{"house", at= {0, 0, 0}, size= {14, 11, 8}, paint= "brick", ruin= 1.1}, {"leafy", at= {6, -7, 0}, size= {4.34, 4.34, 7}, count= 60, paint= "leaves"}},
      {{"house", at= {-2, 0, 0}, size= {12, 14, 6}, paint= "brick", roof= "saw", top= "slate", rise= 2}, {"chimney", at= {7, 0, 0}, size= {3, 3, 19}, paint= "brick"}},
    },
    outerLots= {
      {{"house", at= {0, 0, 0}, size= {9, 7, 3}, paint= "wood", roof= "gable", top= "slate", holes= 0.4}, {"leafy", at= {6, 6, 0}, size= {4.96, 4.96, 8}, count= 60, paint= "leaves"}, {"fence", size= {16, 16, 1.2}, paint= "darkwood", piece= 1.2, holes= 0.4}},
      {{"house", at= {0, 0, 0}, size= {15, 7, 5.4}, paint= "darkwood", roof= "gable", top= "rust", ruin= 0.4}, {"trees", at= {-5, -7, 0}, size= {0, 0, 9}, count= 1, paint= "moss"}},
      {{"house", at= {0, 0, 0}, size= {12, 9, 5.4}, paint= "concrete", ruin= 1.2, panels= true}, {"leafy", at= {-6, -6, 0}, size= {3.72, 3.72, 6}, count= 60, paint= "leaves"}},
      {{"house", at= {0, 0, 0}, size= {16, 9, 10}, paint= "concrete", ruin= 0.4, panels= true}},
      {{"house", at= {0, 0, 0}, size= {13, 9, 5.4}, paint= "brick", roof= "gable", top= "slate", holes= 0.45}},
    }},
}
