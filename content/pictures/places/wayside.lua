-- What stands by the way and would else look alike, in metres
return {
  village_well= {parts= {
    {"box", at= {-6, 3, 0}, size= {7, 6, 3}, paint= "wood", windows= {2, 1, 0.3}}, {"roof", at= {-6, 3, 3}, size= {8, 7, 2.8}, paint= "slate"}, {"box", at= {-4, 3, 4.4}, size= {0.8, 0.8, 2}, paint= "brick"},
    {"box", at= {6, 4, 0}, size= {6, 6, 2.8}, paint= "mint", windows= {2, 1, 0.3}}, {"roof", at= {6, 4, 2.8}, size= {7, 7, 2.6}, paint= "rust"},
    {"box", at= {1, -4, 0}, size= {1.8, 1.8, 1}, paint= "darkwood"}, {"rod", at= {4, -4, 0}, to= {4, -4, 4}, thick= 0.2, paint= "wood"}, {"rod", at= {1, -4, 6}, to= {7, -4, 2}, thick= 0.12, paint= "wood"}, {"rod", at= {1, -4, 1.4}, to= {1, -4, 6}, thick= 0.05, paint= "straw"},
    {"fence", at= {0, 1, 0}, size= {22, 16, 1.2}, paint= "darkwood", piece= 1.6, holes= 0.3}}},
  village_chapel= {parts= {
    {"box", at= {0, 4, 0}, size= {5, 5, 4}, paint= "wood", windows= {1, 1, 0}}, {"roof", at= {0, 4, 4}, size= {6, 6, 3}, ridge= 0.4, paint= "slate"}, {"rod", at= {0, 4, 6.4}, to= {0, 4, 8}, thick= 0.8, paint= "wood"}, {"ball", at= {0, 4, 8.7}, size= {1, 1, 1.1}, paint= "slate"}, {"rod", at= {0, 4, 9.6}, to= {0, 4, 11}, thick= 0.1, paint= "gold"}, {"rod", at= {-0.5, 4, 10.4}, to= {0.5, 4, 10.4}, thick= 0.1, paint= "gold"},
    {"box", at= {-8, -1, 0}, size= {6, 6, 2.8}, paint= "ochre", windows= {2, 1, 0.4}}, {"roof", at= {-8, -1, 2.8}, size= {7, 7, 2.6}, paint= "rust"},
    {"box", at= {8, -2, 0}, size= {7, 6, 2.8}, paint= "darkwood", windows= {2, 1, 0.6}}, {"roof", at= {8, -2, 2.8}, size= {8, 7, 2.6}, paint= "moss"}, {"trees", at= {4, 8, 0}, size= {10, 2, 8}, count= 3, paint= "moss"}}},
  -- Out of the bears' reach
  stilt_hut= {parts= {
    {"rod", at= {-1.6, -1.4, 0}, to= {-1.6, -1.4, 3}, thick= 0.24, paint= "darkwood", times= 2, step= {3.2, 0, 0}}, {"rod", at= {-1.6, 1.4, 0}, to= {-1.6, 1.4, 3}, thick= 0.24, paint= "darkwood", times= 2, step= {3.2, 0, 0}},
    {"box", at= {0, 0, 3}, size= {5, 4.4, 0.3}, paint= "wood"}, {"box", at= {0, 0, 3.3}, size= {4, 3.4, 2.2}, paint= "wood", windows= {1, 1, 0.3}}, {"roof", at= {0, 0, 5.5}, size= {5.2, 4.8, 1.8}, paint= "moss"},
    {"rod", at= {-0.5, -4, 0}, to= {-0.5, -2, 3.2}, thick= 0.08, paint= "wood", times= 2, step= {1, 0, 0}}, {"rod", at= {-0.5, -3.7, 0.5}, to= {0.5, -3.7, 0.5}, thick= 0.06, paint= "wood", times= 5, step= {0, 0.33, 0.53}},
    {"rod", at= {4, -2, 0}, to= {4, -2, 2.2}, thick= 0.1, paint= "wood", times= 2, step= {2, 0, 0}}, {"box", at= {5, -2, 0.5}, size= {1.6, 0.1, 1.5}, paint= "fur"}, {"trees", at= {-3, 4, 0}, size= {10, 2, 9}, count= 4, paint= "moss"}}},
  sod_hut= {parts= {
    {"box", at= {0, 0, 0}, size= {7, 5.4, 2.4}, paint= "darkwood", windows= {2, 1, 0.2}}, {"roof", at= {0, 0, 2.4}, size= {8.4, 6.8, 2.2}, paint= "moss"}, {"rod", at= {2, 1, 3.4}, to= {2, 1, 5.4}, thick= 0.2, paint= "rust"},
    {"rod", at= {-5.6, -2, 0.3}, to= {-5.6, 1.4, 0.3}, thick= 0.3, paint= "wood", times= 3, step= {0.62, 0, 0}}, {"rod", at= {-5.3, -2, 0.85}, to= {-5.3, 1.4, 0.85}, thick= 0.3, paint= "wood", times= 2, step= {0.62, 0, 0}}, {"rod", at= {-5, -2, 1.4}, to= {-5, 1.4, 1.4}, thick= 0.3, paint= "wood"},
    {"rod", at= {5, -3, 0}, to= {5, -3, 0.9}, thick= 0.5, paint= "wood"}, {"trees", at= {2, 5, 0}, size= {12, 2, 10}, count= 5, paint= "moss"}}},
  fallen_hut= {parts= {
    {"house", at= {0, 0, 0}, size= {9, 7, 3}, paint= "darkwood", roof= "gable", top= "slate", holes= 0.5, ruin= 0.45}, {"leafy", at= {-5, 4, 0}, size= {4, 4, 6}, count= 60, paint= "leaves"}, {"rubble", at= {3, -5, 0}, size= {5, 3, 1}, count= 9, paint= "wood"}}},
  forest_lodge= {parts= {
    {"box", at= {-2, 0, 0}, size= {8, 6, 3}, paint= "ochre", windows= {3, 1, 0.2}}, {"roof", at= {-2, 0, 3}, size= {9.4, 7.4, 2.8}, paint= "slate"}, {"box", at= {-4, 0, 4.2}, size= {0.8, 0.8, 2.4}, paint= "brick"},
    {"rod", at= {5, 1, 0}, to= {5.4, 1.4, 9}, thick= 0.16, paint= "wood", times= 2, step= {2, 0, 0}}, {"rod", at= {5, 3, 0}, to= {5.4, 2.6, 9}, thick= 0.16, paint= "wood", times= 2, step= {2, 0, 0}}, {"box", at= {6.2, 2, 9}, size= {2.4, 2.4, 1}, paint= "darkwood"}, {"roof", at= {6.2, 2, 11}, size= {3.2, 3.2, 1.2}, ridge= 0.1, paint= "rust"}, {"trees", at= {-4, 5, 0}, size= {8, 2, 9}, count= 3, paint= "moss"}}},
  jetty= {parts= {
    {"box", at= {0, 0, 0}, size= {16, 11, 0.15}, paint= "denim"}, {"box", at= {-3, -2, 0.3}, size= {7, 1.6, 0.25}, paint= "wood"}, {"box", at= {3, 1.4, 0.2}, size= {4, 1.4, 0.6}, paint= "blue"}, {"box", at= {3, 1.4, 0.6}, size= {3.2, 0.8, 0.3}, paint= "darkwood"},
    {"rod", at= {-7.6, 4, 0}, to= {-7.4, 4, 2}, thick= 0.09, paint= "straw", times= 12, step= {0.5, 0.12, 0}}, {"trees", at= {2, 7, 0}, size= {14, 2, 7}, count= 5, paint= "moss"}}},
  adit= {parts= {
    {"rock", at= {0, 3, 0}, size= {9, 6, 7}, rough= 0.24, paint= "stone"}, {"box", at= {0, -3.4, 0}, size= {4.4, 2.4, 3.6}, paint= "darkwood"}, {"box", at= {0, -4.65, 0}, size= {3, 0.1, 2.9}, paint= "soot"},
    {"rod", at= {-0.7, -4.6, 0.15}, to= {-0.7, -11, 0.15}, thick= 0.12, paint= "iron", times= 2, step= {1.4, 0, 0}}, {"box", at= {0, -8.4, 0.5}, size= {1.8, 2.4, 1.2}, paint= "rust"}, {"rubble", at= {6, -6, 0}, size= {6, 4, 1.4}, count= 16, paint= "stone"}}},
  -- A tarpaulin over a pit
  cache_pit= {parts= {
    {"ball", at= {0, 0, 0}, size= {3.6, 3, 0.7}, paint= "earth"}, {"box", at= {-0.4, 0, 0.5}, size= {2.6, 1.6, 0.9}, paint= "wood"}, {"roof", at= {-0.4, 0, 1.3}, size= {3.4, 2.6, 0.7}, paint= "khaki"}, {"rod", at= {2.4, -1, 0.3}, to= {2.8, -0.6, 2.6}, thick= 0.09, paint= "wood"}, {"box", at= {2.35, -1.05, 0.2}, size= {0.5, 0.12, 0.7}, paint= "iron"},
    {"rock", at= {-3.6, 1.4, 0}, size= {1, 0.9, 0.8}, paint= "stone"}, {"trees", at= {0, 4, 0}, size= {8, 2, 6}, count= 4, paint= "moss"}}},
  barricade= {parts= {
    {"car", at= {-5, -2, 0}, paint= "rust", turn= 14}, {"car", at= {4, -3, 0}, paint= "mint", turn= -20, load= "rust"}, {"box", at= {0, 3, 0}, size= {10, 6, 3.4}, paint= "brick", windows= {3, 1, 0.8}}, {"box", at= {0, 3, 3.4}, size= {10.6, 6.6, 0.4}, paint= "tar"},
    {"rod", at= {-9, -4, 0}, to= {-8, -4.6, 2.2}, thick= 0.14, paint= "darkwood", times= 10, step= {2, 0, 0}}, {"rod", at= {-8, -4, 0}, to= {-9, -4.6, 2.2}, thick= 0.14, paint= "darkwood", times= 10, step= {2, 0, 0}}, {"rod", at= {3, 3, 3.8}, to= {3, 3, 8}, thick= 0.12, paint= "wood"}, {"box", at= {4, 3, 6.6}, size= {2, 0.08, 1.3}, paint= "black"}}},
  -- What chance sets in one's way
  -- A garage has come down at one end, and the gap under its wall is trodden smooth.
  dogs_run= {parts= {
    {"box", at= {0, 2, 0}, size= {7, 4, 2.6}, paint= "brick"}, {"box", at= {0.2, 1.6, 2.2}, size= {8, 5, 0.3}, tilt= 9, paint= "tar"}, {"box", at= {0.6, -0.05, 0}, size= {2.6, 0.1, 1}, paint= "soot"}, {"box", at= {-2.6, -0.6, 0.2}, size= {2.2, 0.12, 2.4}, tilt= 24, paint= "mint"},
    {"rubble", at= {3.4, -1.2, 0}, size= {3, 1.6, 0.8}, count= 9, paint= "brick"}, {"beast", at= {0.8, -1.6, 0}, paint= "darkwood", stout= 0.9, legs= 0.5, turn= 200}}},
  stone_woman= {parts= {
    {"ball", at= {0, 0, 0}, size= {4.6, 4, 0.9}, paint= "moss"}, {"rod", at= {0, 0, 0.7}, to= {0, 0, 2.5}, thick= 0.62, thin= 0.5, paint= "stone"}, {"ball", at= {0, 0, 2.95}, size= {0.42, 0.38, 0.5}, paint= "stone"}, {"rod", at= {0, 0, 3.2}, to= {0, 0, 3.5}, thick= 0.46, thin= 0.3, paint= "stone"},
    {"rod", at= {-0.6, -0.1, 2.3}, to= {-0.25, -0.62, 1.6}, thick= 0.16, paint= "stone"}, {"rod", at= {0.6, -0.1, 2.3}, to= {0.25, -0.62, 1.6}, thick= 0.16, paint= "stone"}, {"rod", at= {0, -0.68, 1.45}, to= {0, -0.68, 1.75}, thick= 0.18, thin= 0.32, paint= "stone"},
    {"ball", at= {0, -0.38, 2.92}, size= {0.07, 0.1, 0.13}, paint= "stone"}, {"ball", at= {-0.15, -0.34, 3.05}, size= {0.06, 0.05, 0.04}, paint= "soot"}, {"ball", at= {0.15, -0.34, 3.05}, size= {0.06, 0.05, 0.04}, paint= "soot"}}},
  rocket_stage= {parts= {
    {"rod", at= {-5, 0, 1.7}, to= {5, 0, 1.7}, thick= 1.7, paint= "steel"}, {"rod", at= {-2, 0, 1.7}, to= {-1, 0, 1.7}, thick= 1.74, paint= "orange"}, {"rod", at= {3, 0, 1.7}, to= {3.4, 0, 1.7}, thick= 1.74, paint= "black"}, {"rod", at= {5, 0, 1.7}, to= {5.02, 0, 1.7}, thick= 1.45, paint= "soot"},
    {"rod", at= {-5, -0.7, 1.1}, to= {-6.6, -0.8, 1}, thick= 0.3, thin= 0.75, paint= "iron"}, {"rod", at= {-5, 0.7, 1.1}, to= {-6.6, 0.8, 1}, thick= 0.3, thin= 0.75, paint= "iron"}, {"rod", at= {-5, 0, 2.4}, to= {-6.6, 0, 2.5}, thick= 0.3, thin= 0.75, paint= "iron"},
    {"beast", at= {6.8, -1.4, 0}, paint= "pale", stout= 1.7, legs= 0.4, snout= 0.14, head= 0.16, tail= 0.08, turn= 40}, {"beast", at= {3, -3, 0}, paint= "pale", stout= 1.7, legs= 0.4, snout= 0.14, head= 0, tail= 0.08, turn= 190}, {"rubble", at= {-1, -3, 0}, size= {8, 2, 0.7}, count= 7, paint= "steel"}}},
  ropeway= {parts= {
    {"mast", at= {-10, 0, 0}, size= {3, 1, 12}, paint= "iron"}, {"mast", at= {10, 0, 0}, size= {3, 1, 15}, paint= "iron"}, {"rod", at= {-16, 0, 10}, to= {-10, 0, 12.2}, thick= 0.12, paint= "black"}, {"rod", at= {-10, 0, 12.2}, to= {0, 0, 11.2}, thick= 0.12, paint= "black"}, {"rod", at= {0, 0, 11.2}, to= {10, 0, 15.2}, thick= 0.12, paint= "black"}, {"rod", at= {10, 0, 15.2}, to= {16, 0, 17}, thick= 0.12, paint= "black"},
    {"rod", at= {0, 0, 11.2}, to= {0, 0, 8.6}, thick= 0.12, paint= "iron"}, {"box", at= {0, 0, 6.4}, size= {3.4, 2, 2}, paint= "rust"}, {"box", at= {0.5, 0, 8.2}, size= {1.6, 1.2, 0.7}, paint= "green"}}},
  handcar= {parts= {
    {"wheels", axles= {-1.3, 1.3}, apart= 0.85, thick= 0.42}, {"box", at= {0, 0, 0.7}, size= {4, 2, 0.22}, paint= "wood"}, {"rod", at= {-0.5, 0, 0.9}, to= {0, 0, 2.1}, thick= 0.1, paint= "red"}, {"rod", at= {0.5, 0, 0.9}, to= {0, 0, 2.1}, thick= 0.1, paint= "red"},
    {"rod", at= {-1.6, 0, 2.5}, to= {1.6, 0, 1.8}, thick= 0.09, paint= "iron"}, {"rod", at= {-1.6, -0.7, 2.5}, to= {-1.6, 0.7, 2.5}, thick= 0.08, paint= "wood"}, {"rod", at= {1.6, -0.7, 1.8}, to= {1.6, 0.7, 1.8}, thick= 0.08, paint= "wood"}, {"box", at= {-1.5, 0.3, 0.92}, size= {0.7, 0.9, 0.6}, paint= "green"},
    {"rod", at= {-6, -0.85, 0.06}, to= {6, -0.85, 0.06}, thick= 0.09, paint= "iron"}, {"rod", at= {-6, 0.85, 0.06}, to= {6, 0.85, 0.06}, thick= 0.09, paint= "iron"}, {"box", at= {-5.6, 0, 0}, size= {0.4, 2.6, 0.08}, paint= "darkwood", times= 12, step= {1, 0, 0}}}},
  tunnel_mouth= {parts= {
    {"rock", at= {0, 9, 0}, size= {14, 7, 10}, rough= 0.22, paint= "stone"}, {"box", at= {0, -1.6, 0}, size= {9, 2.4, 7}, paint= "concrete"}, {"box", at= {0, -2.9, 0}, size= {4.8, 0.1, 4.8}, paint= "soot"},
    {"rod", at= {-0.8, -3, 0.1}, to= {-0.8, -12, 0.1}, thick= 0.12, paint= "iron"}, {"rod", at= {0.8, -3, 0.1}, to= {0.8, -12, 0.1}, thick= 0.12, paint= "iron"}, {"box", at= {3.4, -2.9, 1.6}, size= {0.9, 0.1, 0.7}, paint= "pale"}}},
  soil_cube= {parts= {{"box", size= {3, 3, 2.8}, paint= "earth"}, {"box", size= {3.1, 3.1, 0.3}, paint= "brass"}, {"box", at= {0.7, 0, 2.8}, size= {3.2, 3.2, 0.2}, paint= "glass"}, {"box", at= {0, -1.6, 0.9}, size= {1.2, 0.1, 0.6}, paint= "brass"}}},
  spoil_heap= {parts= {
    {"rod", at= {0, 4, 0}, to= {0, 4, 8}, thick= 10, thin= 1.2, paint= "tar"}, {"box", at= {-3, -5.2, 0}, size= {1.4, 3.4, 0.5}, paint= "earth", times= 4, step= {2, 0, 0}}, {"ball", at= {-3, -5.2, 0.5}, size= {0.6, 1.5, 0.5}, paint= "green", times= 4, step= {2, 0, 0}},
    {"beast", at= {-5.4, -4, 1.4}, paint= "pale", stout= 1.2, legs= 0.55, snout= 0.2, head= 0.3, tail= 0.1, horns= true, scale= 1.3, turn= 20}}},
  rope_bridge= {parts= {
    {"rock", at= {-15, 2, 0}, size= {8, 8, 9}, rough= 0.2, paint= "stone"}, {"rock", at= {15, 2, 0}, size= {8, 8, 9.6}, rough= 0.2, paint= "stone"},
    {"rod", at= {-8, -1, 7}, to= {-8, -1, 9.6}, thick= 0.2, paint= "darkwood"}, {"rod", at= {8, -1, 7}, to= {8, -1, 9.8}, thick= 0.2, paint= "darkwood"},
    {"rod", at= {-8, -1, 9.2}, to= {-3, -1, 7.7}, thick= 0.07, paint= "straw"}, {"rod", at= {-3, -1, 7.7}, to= {3, -1, 7.6}, thick= 0.07, paint= "straw"}, {"rod", at= {3, -1, 7.6}, to= {8, -1, 9.4}, thick= 0.07, paint= "straw"},
    {"rod", at= {-8, -1, 7.8}, to= {-3, -1, 6.3}, thick= 0.07, paint= "straw"}, {"rod", at= {-3, -1, 6.3}, to= {3, -1, 6.2}, thick= 0.07, paint= "straw"}, {"rod", at= {3, -1, 6.2}, to= {8, -1, 8}, thick= 0.07, paint= "straw"},
    {"box", at= {-7, -1, 7.4}, size= {0.7, 1.6, 0.14}, paint= "wood", times= 4, step= {1.1, 0, -0.33}}, {"box", at= {-2.4, -1, 6.2}, size= {0.7, 1.6, 0.14}, paint= "wood", times= 3, step= {1.1, 0, 0}}, {"box", at= {3.4, -1, 6.3}, size= {0.7, 1.6, 0.14}, paint= "wood", times= 4, step= {1.1, 0, 0.38}}}},
  log_raft= {parts= {
    {"rod", at= {-3, -1.5, 0.25}, to= {3, -1.5, 0.25}, thick= 0.27, paint= "wood", times= 6, step= {0, 0.56, 0}}, {"box", at= {-2, 0, 0.5}, size= {0.2, 3.3, 0.14}, paint= "darkwood", times= 2, step= {4, 0, 0}},
    {"rod", at= {2.6, -1.2, 0.3}, to= {3.8, -2, 3.6}, thick= 0.06, paint= "straw"}, {"box", at= {-1, 0.3, 0.5}, size= {0.9, 0.8, 0.7}, paint= "wood"}, {"ball", at= {0.4, 0.5, 0.8}, size= {0.5, 0.4, 0.4}, paint= "khaki"}}},
  blast_door= {parts= {
    {"box", at= {0, 1, 0}, size= {9, 1, 6.4}, paint= "concrete"}, {"box", at= {0, 0.3, 0}, size= {4.6, 0.5, 5}, paint= "iron"}, {"box", at= {0, 0, 0.3}, size= {3.9, 0.3, 4.4}, paint= "steel"}, {"rod", at= {0, -0.3, 2.6}, to= {0, -0.36, 2.6}, thick= 0.85, paint= "red"}, {"rod", at= {0, -0.37, 2.6}, to= {0, -0.4, 2.6}, thick= 0.6, paint= "steel"},
    {"box", at= {0, -0.45, 2.5}, size= {1.6, 0.1, 0.2}, paint= "red"}, {"box", at= {0, -0.45, 1.8}, size= {0.2, 0.1, 1.6}, paint= "red"}, {"rod", at= {-3.6, 0, 0}, to= {-3.6, 0, 6.4}, thick= 0.18, paint= "rust"}, {"rod", at= {3.4, 0, 0}, to= {3.4, 0, 6.4}, thick= 0.18, paint= "rust"}, {"box", at= {3.4, -0.1, 2.6}, size= {0.8, 0.3, 1}, paint= "moss"}}},
  -- All that is left of a house
  lone_stove= {parts= {
    {"box", at= {0, 0, 0}, size= {3.4, 2.2, 2}, paint= "white"}, {"box", at= {0, -0.1, 2}, size= {3.7, 2.4, 0.18}, paint= "pale"}, {"box", at= {1.3, 0.5, 2}, size= {0.9, 0.9, 3}, paint= "white"}, {"box", at= {1.3, 0.5, 5}, size= {1.1, 1.1, 0.3}, paint= "brick"}, {"box", at= {-0.6, -1.12, 0.6}, size= {0.9, 0.05, 0.8}, paint= "fire"}, {"box", at= {-0.6, -1.16, 1.4}, size= {1.1, 0.06, 0.12}, paint= "iron"},
    {"rod", at= {-4.4, 0.6, 0}, to= {-3.6, 0.4, 2.4}, thick= 0.16, paint= "soot"}, {"rod", at= {3, 0.8, 0}, to= {4.2, 0.4, 1.8}, thick= 0.16, paint= "soot"}, {"rod", at= {-4.6, -0.8, 0.15}, to= {-2, -1.4, 0.15}, thick= 0.16, paint= "soot"}, {"rubble", at= {0, -1.8, 0}, size= {9, 1, 0.6}, count= 18, paint= "soot"}}},
  bus_shelter= {parts= {
    {"box", at= {0, 1, 0}, size= {6, 0.3, 3.2}, paint= "mint"}, {"box", at= {-2.9, 0, 0}, size= {0.3, 2.2, 3.2}, paint= "pale"}, {"box", at= {0, 0, 3.2}, size= {7, 3, 0.3}, paint= "concrete"}, {"box", at= {0, 0.5, 0.6}, size= {4.6, 0.7, 0.15}, paint= "wood"}, {"box", at= {-1.6, 0.5, 0}, size= {0.2, 0.5, 0.6}, paint= "iron", times= 2, step= {3.2, 0, 0}},
    {"rod", at= {4.4, -0.6, 0}, to= {4.4, -0.6, 3.4}, thick= 0.07, paint= "iron"}, {"box", at= {4.4, -0.65, 2.7}, size= {0.9, 0.08, 0.7}, paint= "yellow"}}},
  goods_shed= {parts= {{"box", at= {0, 0, 0}, size= {16, 5, 5}, paint= "darkwood"}, {"roof", at= {0, 0, 5}, size= {17, 6, 2}, paint= "slate"}, {"box", at= {2, -2.55, 0.8}, size= {3, 0.1, 3.4}, paint= "soot"}, {"box", at= {0, -4, 0}, size= {26, 3, 0.8}, paint= "concrete"}}},
  sledge= {parts= {
    {"rod", at= {-0.6, -0.28, 0.05}, to= {0.5, -0.28, 0.05}, thick= 0.04, paint= "steel", times= 2, step= {0, 0.56, 0}}, {"rod", at= {0.5, -0.28, 0.05}, to= {0.78, -0.28, 0.42}, thick= 0.04, paint= "steel", times= 2, step= {0, 0.56, 0}}, {"rod", at= {-0.5, -0.28, 0.05}, to= {-0.5, -0.28, 0.3}, thick= 0.035, paint= "steel", times= 2, step= {0.9, 0, 0}}, {"rod", at= {-0.5, 0.28, 0.05}, to= {-0.5, 0.28, 0.3}, thick= 0.035, paint= "steel", times= 2, step= {0.9, 0, 0}},
    {"box", at= {0, -0.24, 0.3}, size= {1.2, 0.12, 0.05}, paint= "red", times= 2, step= {0, 0.36, 0}}, {"box", at= {0, -0.06, 0.3}, size= {1.2, 0.12, 0.05}, paint= "ochre", times= 2, step= {0, 0.24, 0}}, {"rod", at= {-0.6, -0.28, 0.35}, to= {-0.6, -0.28, 0.7}, thick= 0.035, paint= "steel", times= 2, step= {0, 0.56, 0}}, {"rod", at= {-0.6, -0.3, 0.7}, to= {-0.6, 0.3, 0.7}, thick= 0.04, paint= "wood"}}},
  track_board= {parts= {
    {"box", at= {0, 0, 1.4}, size= {7, 0.3, 3.6}, paint= "moss"}, {"box", at= {0, -0.5, 0}, size= {7.4, 1.4, 1.5}, paint= "wood"}, {"rod", at= {-3.2, -0.2, 3.2}, to= {3.2, -0.2, 3.2}, thick= 0.05, paint= "pale"}, {"rod", at= {-1.6, -0.2, 3.2}, to= {-0.6, -0.2, 4.1}, thick= 0.05, paint= "pale"}, {"rod", at= {-0.6, -0.2, 4.1}, to= {2.6, -0.2, 4.1}, thick= 0.05, paint= "pale"}, {"rod", at= {0.4, -0.2, 3.2}, to= {1.2, -0.2, 2.3}, thick= 0.05, paint= "pale"}, {"rod", at= {1.2, -0.2, 2.3}, to= {3, -0.2, 2.3}, thick= 0.05, paint= "pale"},
    {"ball", at= {-2.6, -0.25, 3.2}, size= {0.15, 0.1, 0.15}, paint= "toxic", times= 4, step= {1.7, 0, 0}}, {"ball", at= {0.4, -0.25, 4.1}, size= {0.15, 0.1, 0.15}, paint= "red", times= 2, step= {1.5, 0, 0}}, {"ball", at= {2, -0.25, 2.3}, size= {0.15, 0.1, 0.15}, paint= "yellow"}, {"ball", at= {-3, -0.9, 1.55}, size= {0.14, 0.14, 0.1}, paint= "red", times= 11, step= {0.6, 0, 0}}}},
  rail_track= {parts= {{"box", at= {-9, 0, 0}, size= {0.5, 2.8, 0.14}, paint= "darkwood", times= 19, step= {1, 0, 0}}, {"rod", at= {-10, -0.8, 0.22}, to= {10, -0.8, 0.22}, thick= 0.09, paint= "steel", times= 2, step= {0, 1.6, 0}}}},
  line_hut= {parts= {{"box", size= {4, 3.4, 2.8}, paint= "ochre", windows= {1, 1, 0}}, {"roof", at= {0, 0, 2.8}, size= {5, 4.4, 1.8}, paint= "slate"}, {"box", at= {0.9, 0.4, 3.6}, size= {0.6, 0.6, 1.6}, paint= "brick"}, {"box", at= {1, -1.75, 1.9}, size= {1.1, 0.06, 0.5}, paint= "pale"}}},
  film_van= {parts= {
    {"wheels", axles= {2.2, -1.8}, apart= 0.95, thick= 0.5}, {"box", at= {-0.8, 0, 0.8}, size= {5, 2.2, 2.4}, paint= "mint"}, {"box", at= {2.5, 0, 0.8}, size= {1.6, 2, 1.7}, paint= "pale", windows= {1, 1, 0}}, {"box", at= {-0.8, -1.2, 1}, size= {4.2, 0.06, 2}, paint= "white"}}},
}
