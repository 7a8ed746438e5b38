-- What the settlements live in, in metres: it stands in their views and, behind a palisade, on the map.
return {
  -- Who stands about in a settlement
  townsfolk= {people= {
    {hair= "darkwood", beard= "darkwood", shirt= "cloth", coat= "khaki", trousers= "grey", boots= "leather"},
    {isWoman= true, hair= "bread", shirt= "pale", coat= "red", trousers= "black", scarf= "yellow"},
    {isOld= true, hair= "grey", beard= "grey", shirt= "cloth", coat= "fur", trousers= "black", boots= "leather", furHat= "fur"},
    {hair= "black", shirt= "denim", trousers= "khaki", boots= "black", belt= "leather"},
    {isWoman= true, hair= "darkwood", shirt= "cloth", coat= "blue", trousers= "grey", boots= "black"},
    {hair= "bread", shirt= "orange", coat= "leather", trousers= "denim", boots= "black"},
    {isWoman= true, isOld= true, hair= "grey", shirt= "cloth", coat= "green", trousers= "black", scarf= "red"},
  }},
  grain_elevator= {parts= {
    {"rod", at= {-3, 0, 0}, to= {-3, 0, 15}, thick= 3, paint= "pale", times= 5, step= {6, 0, 0}},
    {"box", at= {9, 0, 15}, size= {30, 5, 2.8}, paint= "concrete", windows= {9, 1, 0.2}}, {"roof", at= {9, 0, 17.8}, size= {31, 6, 1.4}, paint= "rust"},
    {"box", at= {-10.5, 0, 0}, size= {8, 8, 23}, paint= "concrete", windows= {2, 6, 0.25}}, {"roof", at= {-10.5, 0, 23}, size= {9, 9, 2.4}, ridge= 4, paint= "rust"},
    {"box", at= {6, -6, 0}, size= {14, 5, 3.6}, paint= "wood", windows= {4, 1, 0.1}}, {"roof", at= {6, -6, 3.6}, size= {15, 6, 2}, paint= "slate"},
    {"box", at= {16, -7, 0}, size= {3, 2, 1.6}, paint= "straw"}}},
  dam= {parts= {
    {"box", at= {0, 0, 0}, size= {46, 4, 13}, paint= "concrete"}, {"box", at= {-16.4, -2.6, 0}, size= {4.6, 1.4, 10}, paint= "ice", times= 5, step= {6.2, 0, 0}},
    {"box", at= {-19.6, -3.4, 0}, size= {1.5, 3.4, 14}, paint= "concrete", times= 7, step= {6.2, 0, 0}}, {"box", at= {0, -2, 14}, size= {47, 7, 0.9}, paint= "stone"},
    {"box", at= {19, -6, 0}, size= {10, 7, 7}, paint= "pale", windows= {4, 2, 0.1}}, {"box", at= {19, -6, 7}, size= {10.6, 7.6, 0.6}, paint= "stone"},
    {"rod", at= {-8, -4.6, 14.9}, to= {-8, -4.6, 20}, thick= 0.35, paint= "yellow"}, {"rod", at= {-8, 0.6, 14.9}, to= {-8, 0.6, 20}, thick= 0.35, paint= "yellow"}, {"box", at= {-8, -2, 20}, size= {3, 8, 1.4}, paint= "yellow"}}},
  blast_furnace= {parts= {
    {"rod", at= {0, 0, 0}, to= {0, 0, 9}, thick= 4.6, thin= 4.2, paint= "iron"}, {"rod", at= {0, 0, 9}, to= {0, 0, 18}, thick= 4.2, thin= 2.4, paint= "rust"}, {"rod", at= {0, 0, 18}, to= {0, 0, 21}, thick= 2.4, thin= 2.2, paint= "iron"},
    {"rod", at= {0, 0, 20}, to= {-9, 0, 24}, thick= 0.9, paint= "rust"}, {"rod", at= {-9, 0, 24}, to= {-11, 0, 8}, thick= 0.9, paint= "rust"},
    {"rod", at= {-11, 1, 0}, to= {-11, 1, 13}, thick= 2.1, paint= "rust", times= 3, step= {-5, 0, 0}}, {"ball", at= {-11, 1, 13}, size= {2.1, 2.1, 1.8}, paint= "iron", times= 3, step= {-5, 0, 0}},
    {"rod", at= {17, -1, 0.6}, to= {1.6, 0, 20.5}, thick= 0.9, paint= "iron"}, {"rod", at= {10, -0.6, 0}, to= {10, -0.6, 9.4}, thick= 0.3, paint= "iron"},
    {"box", at= {2, -7, 0}, size= {14, 6, 4.6}, paint= "brick", windows= {5, 1, 0}}, {"roof", at= {2, -7, 4.6}, size= {15, 7, 2}, paint= "slate"}, {"box", at= {-7, -6, 0}, size= {3, 4, 1}, paint= "fire"}}},
  -- It holds ninety buckets, and the whole yard drinks from it.
  samovar_yard= {parts= {
    {"box", at= {0, 0, 0}, size= {5, 5, 0.8}, paint= "stone"}, {"rod", at= {0, 0, 0.8}, to= {0, 0, 1.7}, thick= 1.8, thin= 1, paint= "copper"}, {"rod", at= {0, 0, 1.7}, to= {0, 0, 3.4}, thick= 1, thin= 2.2, paint= "brass"},
    {"rod", at= {0, 0, 3.4}, to= {0, 0, 6}, thick= 2.2, thin= 2.5, paint= "brass"}, {"rod", at= {0, 0, 6}, to= {0, 0, 6.9}, thick= 2.7, thin= 1.6, paint= "copper"}, {"rod", at= {0, 0, 6.9}, to= {0, 0, 8.4}, thick= 0.9, thin= 1.1, paint= "brass"},
    {"rod", at= {-3.4, 0, 5.4}, to= {-2.2, 0, 5.4}, thick= 0.25, paint= "brass"}, {"rod", at= {-3.4, 0, 4.2}, to= {-3.4, 0, 5.6}, thick= 0.3, paint= "darkwood"},
    {"rod", at= {2.2, 0, 5.4}, to= {3.4, 0, 5.4}, thick= 0.25, paint= "brass"}, {"rod", at= {3.4, 0, 4.2}, to= {3.4, 0, 5.6}, thick= 0.3, paint= "darkwood"},
    {"rod", at= {0.4, -1.6, 2.9}, to= {0.8, -3.6, 2.7}, thick= 0.24, paint= "brass"}, {"rod", at= {0.8, -3.4, 2.7}, to= {0.8, -3.4, 3.5}, thick= 0.14, paint= "brass"},
    {"box", at= {-8, 5, 0}, size= {8, 5, 3.2}, paint= "wood", windows= {3, 1, 0}}, {"roof", at= {-8, 5, 3.2}, size= {9, 6, 2.6}, paint= "rust"},
    {"box", at= {8, 5, 0}, size= {8, 5, 3.2}, paint= "ochre", windows= {3, 1, 0}}, {"roof", at= {8, 5, 3.2}, size= {9, 6, 2.6}, paint= "slate"},
    {"box", at= {6, -3.4, 0}, size= {4.6, 1.6, 1}, paint= "wood"}, {"box", at= {-6, -3.4, 0}, size= {4.6, 1.6, 1}, paint= "wood"}}},
  bridge_market= {parts= {
    {"box", at= {0, 0, 5}, size= {44, 6, 1}, paint= "stone"}, {"box", at= {-15, 0, 0}, size= {2.4, 5, 5}, paint= "concrete", times= 4, step= {10, 0, 0}},
    {"rod", at= {-15, -3, 6}, to= {-10, -3, 10}, thick= 0.35, paint= "iron", times= 3, step= {10, 0, 0}}, {"rod", at= {-5, -3, 6}, to= {-10, -3, 10}, thick= 0.35, paint= "iron", times= 3, step= {10, 0, 0}}, {"rod", at= {-10, -3, 10}, to= {10, -3, 10}, thick= 0.3, paint= "iron"},
    {"box", at= {-18, 0, 6}, size= {4, 3, 2.2}, paint= "wood"}, {"roof", at= {-18, 0, 8.2}, size= {5, 4.4, 1.4}, paint= "red"},
    {"box", at= {-6, 0, 6}, size= {4, 3, 2.2}, paint= "wood"}, {"roof", at= {-6, 0, 8.2}, size= {5, 4.4, 1.4}, paint= "mint"},
    {"box", at= {3, 0, 6}, size= {4, 3, 2.2}, paint= "wood"}, {"roof", at= {3, 0, 8.2}, size= {5, 4.4, 1.4}, paint= "ochre"},
    {"box", at= {17, 0, 6}, size= {6, 4, 3}, paint= "pale", windows= {2, 1, 0}}, {"roof", at= {17, 0, 9}, size= {7, 5, 1.8}, paint= "blue"}}},
  railway_station= {parts= {
    {"box", at= {0, 3, 0}, size= {22, 8, 6}, paint= "ochre", windows= {8, 1, 0.1}}, {"roof", at= {0, 3, 6}, size= {23, 9, 2.6}, ridge= 18, paint= "slate"},
    {"box", at= {0, 2, 0}, size= {6, 9, 9}, paint= "ochre", windows= {2, 2, 0}}, {"roof", at= {0, 2, 9}, size= {7, 10, 2.4}, ridge= 1, paint= "slate"}, {"rod", at= {0, 2, 11}, to= {0, 2, 15}, thick= 0.3, thin= 0.1, paint= "iron"},
    {"box", at= {0, -4, 0}, size= {26, 3, 0.8}, paint= "stone"}, {"rod", at= {16, 2, 0}, to= {16, 2, 8}, thick= 1.2, paint= "brick"}, {"rod", at= {16, 2, 8}, to= {16, 2, 11}, thick= 2.2, paint= "wood"}, {"rod", at= {16, 2, 11}, to= {16, 2, 12.4}, thick= 2.4, thin= 0.2, paint= "rust"}}},
  goods_wagons= {parts= {
    {"wheels", axles= {-2, 2}, apart= 1.1, thick= 0.5}, {"box", at= {0, 0, 0.9}, size= {7.4, 2.7, 2.6}, paint= "rust", windows= {3, 1, 0}}, {"roof", at= {0, 0, 3.5}, size= {7.8, 3, 0.6}, paint= "slate"},
    {"wheels", axles= {6.4, 10.4}, apart= 1.1, thick= 0.5}, {"box", at= {8.4, 0, 0.9}, size= {7.4, 2.7, 2.6}, paint= "moss", windows= {3, 1, 0}}, {"roof", at= {8.4, 0, 3.5}, size= {7.8, 3, 0.6}, paint= "slate"}, {"rod", at= {9, 0, 3.8}, to= {9, 0, 5.2}, thick= 0.16, paint= "iron"}}},
  old_forge= {parts= {
    {"box", at= {0, 0, 0}, size= {14, 9, 5}, paint= "brick", windows= {5, 1, 0}}, {"roof", at= {0, 0, 5}, size= {15.4, 10.4, 3.4}, paint= "slate"},
    {"rod", at= {4, 1, 5}, to= {4, 1, 15}, thick= 1.5, thin= 1.1, paint= "brick"}, {"rod", at= {4, 1, 14}, to= {4, 1, 14.6}, thick= 1.4, paint= "stone"},
    {"box", at= {-9.5, -1, 0}, size= {6, 6, 3.2}, paint= "wood"}, {"roof", at= {-9.5, -1, 3.2}, size= {7, 7, 2}, paint= "rust"}, {"box", at= {-9.5, -4.1, 0}, size= {3, 0.2, 2.4}, paint= "fire"},
    {"rod", at= {9.4, -2, 2.2}, to= {9.4, -1, 2.2}, thick= 2.2, paint= "darkwood"}, {"box", at= {4, -6, 0}, size= {1.6, 0.8, 1}, paint= "iron"}, {"box", at= {-3, -6, 0}, size= {2.8, 1.4, 0.8}, paint= "rust"}}},
  -- Gas that comes up with the oil burns day and night.
  gas_flare= {parts= {
    {"mast", at= {0, 0, 0}, size= {3.4, 1.2, 20}, paint= "red", striped= true}, {"rod", at= {0, 0, 0}, to= {0, 0, 22}, thick= 0.45, paint= "iron"},
    {"rod", at= {0, 0, 22}, to= {0.6, 0, 24.6}, thick= 0.5, thin= 1.3, paint= "fire"}, {"rod", at= {0.6, 0, 24.6}, to= {2, 0, 29}, thick= 1.3, thin= 0.1, paint= "fire"},
    {"box", at= {-9, 2, 0}, size= {9, 4, 3}, paint= "blue", windows= {3, 1, 0}}, {"box", at= {-9, 2, 3}, size= {9.4, 4.4, 0.4}, paint= "rust"}, {"box", at= {9, 1, 0}, size= {8, 4, 3}, paint= "ochre", windows= {3, 1, 0}}, {"box", at= {9, 1, 3}, size= {8.4, 4.4, 0.4}, paint= "rust"}}},
  -- Where the drillers of a shift sleep
  shift_cabins= {parts= {
    {"box", at= {-7, 0, 0.6}, size= {10, 3.4, 2.8}, paint= "blue", windows= {4, 1, 0}}, {"box", at= {-7, 0, 3.4}, size= {10.5, 3.8, 0.3}, paint= "rust"}, {"box", at= {7, 1, 0.6}, size= {10, 3.4, 2.8}, paint= "ochre", windows= {4, 1, 0}}, {"box", at= {7, 1, 3.4}, size= {10.5, 3.8, 0.3}, paint= "rust"},
    {"box", at= {-11, -1, 0}, size= {0.6, 0.6, 0.6}, paint= "wood", times= 8, step= {3.1, 0, 0}}, {"box", at= {0, -3, 0}, size= {26, 1.6, 0.5}, paint= "wood"}, {"rod", at= {0, 1, 0.5}, to= {0, 1, 4.8}, thick= 0.16, paint= "iron"}}},
  -- Sent for three weeks to count the damage: tents, a lorry, and a mast to report by
  survey_camp= {parts= {
    {"roof", at= {-5.4, 3, 0}, size= {5.4, 4.8, 3.4}, turn= 90, paint= "khaki", times= 2, step= {5.6, 0.4, 0}}, {"roof", at= {-5.4, 0.25, 0}, size= {0.1, 1.7, 2.2}, turn= 90, paint= "soot", times= 2, step= {5.6, 0.4, 0}},
    {"roof", at= {-5, -3.6, 0}, size= {4.6, 4.4, 3}, turn= 90, paint= "orange"}, {"roof", at= {-5, -5.95, 0}, size= {0.1, 1.5, 1.9}, turn= 90, paint= "soot"},
    {"mast", at= {5.4, 4, 0}, size= {2.2, 0.7, 13}, paint= "red", striped= true},
    {"car", at= {2.6, -3.4, 0}, paint= "moss", load= "khaki"}}},
  tractor_works= {parts= {
    {"house", at= {0, 3, 0}, size= {27, 12, 8}, paint= "brick", roof= "saw", top= "slate", rise= 2.6, holes= 0}, {"chimney", at= {-16, 5, 0}, size= {2.8, 2.8, 22}, paint= "brick"},
    {"box", at= {15, -1, 0}, size= {6, 8, 6}, paint= "pale", windows= {2, 2, 0}}, {"box", at= {15, -1, 6}, size= {6.6, 8.6, 0.5}, paint= "stone"}}},
  tractor= {parts= {
    {"wheels", axles= {-1.1}, apart= 0.95, wide= 0.5, thick= 0.95, paint= "red"}, {"wheels", axles= {1.5}, apart= 0.8, wide= 0.3, thick= 0.5, paint= "red"},
    {"box", at= {0.8, 0, 0.8}, size= {2.6, 0.9, 1}, paint= "blue"}, {"box", at= {-1, 0, 0.9}, size= {1.5, 1.5, 0.9}, paint= "blue"}, {"box", at= {-1, 0, 1.8}, size= {1.4, 1.4, 0.9}, paint= "glass"}, {"box", at= {-1, 0, 2.7}, size= {1.7, 1.7, 0.15}, paint= "blue"},
    {"rod", at= {1.2, 0.2, 1.8}, to= {1.2, 0.2, 2.8}, thick= 0.08, paint= "black"}}},
  mushroom_cellars= {parts= {
    {"ball", at= {-7, 2, -1}, size= {7, 6, 4.6}, paint= "moss"}, {"box", at= {-7, -3.6, 0}, size= {4.6, 2.4, 3}, paint= "wood"}, {"box", at= {-7, -4.9, 0}, size= {2, 0.2, 2.2}, paint= "darkwood"},
    {"ball", at= {7, 3, -1}, size= {6, 5, 4}, paint= "moss"}, {"box", at= {7, -2, 0}, size= {4.2, 2.4, 2.8}, paint= "wood"}, {"box", at= {7, -3.3, 0}, size= {1.8, 0.2, 2}, paint= "darkwood"},
    {"rod", at= {-7, 3, 3}, to= {-7, 3, 5.4}, thick= 0.3, paint= "iron"}, {"rod", at= {7, 4, 2.6}, to= {7, 4, 4.8}, thick= 0.3, paint= "iron"},
    {"box", at= {0, -4, 0}, size= {3, 1.6, 1}, paint= "wood"}, {"ball", at= {-0.8, -4, 1.3}, size= {0.7, 0.6, 0.45}, paint= "bread"}, {"ball", at= {0.7, -4, 1.3}, size= {0.7, 0.6, 0.45}, paint= "pale"}}},
  fishing_boat= {parts= {
    {"box", at= {0, 0, 0}, size= {8, 2.8, 1.3}, paint= "blue"}, {"box", at= {4.6, 0, 0.4}, size= {2.4, 2, 1.3}, tilt= 18, paint= "blue"}, {"box", at= {0, 0, 1.3}, size= {8.6, 3.1, 0.25}, paint= "pale"},
    {"box", at= {-2, 0, 1.5}, size= {2.4, 2, 1.9}, paint= "pale", windows= {2, 1, 0}}, {"box", at= {-2, 0, 3.4}, size= {2.8, 2.4, 0.2}, paint= "red"}, {"rod", at= {1.4, 0, 1.5}, to= {1.4, 0, 6.4}, thick= 0.12, paint= "wood"}, {"rod", at= {1.4, 0, 3}, to= {4.6, 0, 5}, thick= 0.08, paint= "wood"}}},
  -- Nets that dry between poles
  drying_nets= {parts= {{"rod", at= {-4, 0, 0}, to= {-4, 0, 3}, thick= 0.12, paint= "wood", times= 4, step= {2.7, 0, 0}}, {"rod", at= {-4, 0, 2.8}, to= {4.1, 0, 2.8}, thick= 0.07, paint= "wood"}, {"rod", at= {-3.8, 0, 0.9}, to= {-3.8, 0, 2.8}, thick= 0.04, paint= "straw", times= 18, step= {0.45, 0, 0}}, {"rod", at= {-4, 0, 0.9}, to= {4.1, 0, 0.9}, thick= 0.04, paint= "straw", times= 4, step= {0, 0, 0.45}}}},
  garden_houses= {parts= {
    {"box", at= {-8, 2, 0}, size= {7, 6, 3}, paint= "wood", windows= {2, 1, 0}}, {"roof", at= {-8, 2, 3}, size= {8, 7, 2.8}, paint= "rust"}, {"box", at= {-6, 2, 4}, size= {0.8, 0.8, 2.4}, paint= "brick"},
    {"box", at= {1, 4, 0}, size= {6.4, 5.6, 3}, paint= "ochre", windows= {2, 1, 0}}, {"roof", at= {1, 4, 3}, size= {7.4, 6.6, 2.6}, paint= "slate"}, {"box", at= {2.4, 4, 4}, size= {0.8, 0.8, 2.2}, paint= "brick"},
    {"box", at= {10, 1, 0}, size= {7, 6, 3}, paint= "mint", windows= {2, 1, 0}}, {"roof", at= {10, 1, 3}, size= {8, 7, 2.8}, paint= "rust"}, {"box", at= {11.6, 1, 4}, size= {0.8, 0.8, 2.4}, paint= "brick"}}},
  railcars= {parts= {
    {"wheels", axles= {-5, -3, 3, 5}, apart= 1.1, thick= 0.45}, {"box", at= {0, 0, 0.8}, size= {14, 2.8, 1.2}, paint= "red"}, {"box", at= {0, 0, 2}, size= {14, 2.8, 1.2}, paint= "ochre", windows= {9, 1, 0}}, {"roof", at= {0, 0, 3.2}, size= {14.4, 3.1, 0.7}, paint= "slate"}}},
}
