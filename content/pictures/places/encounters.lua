-- What stands in single scenes, in metres.
return {
  -- A fighter of the other war, up to its wings in the bog
  bog_fighter= {parts= {
    {"rod", at= {-6.4, 0, 0.5}, to= {-1, 0, 1.2}, thick= 0.3, thin= 0.72, paint= "moss"}, {"rod", at= {-1, 0, 1.2}, to= {2.6, 0, 1.7}, thick= 0.72, thin= 0.7, paint= "moss"}, {"rod", at= {2.6, 0, 1.7}, to= {3.5, 0, 1.82}, thick= 0.7, thin= 0.3, paint= "iron"},
    {"ball", at= {-0.4, 0, 1.9}, size= {1, 0.42, 0.5}, paint= "glass"}, {"box", at= {0.9, -3.4, 0.75}, size= {1.8, 6, 0.18}, tilt= 4, paint= "green"}, {"box", at= {0.9, 3.4, 0.75}, size= {1.8, 6, 0.18}, tilt= 4, paint= "green"},
    {"box", at= {-6, 0, 0.6}, size= {1.1, 0.14, 1.7}, paint= "green"}, {"box", at= {-5.9, 0, 0.6}, size= {0.9, 3.4, 0.12}, paint= "green"}, {"rod", at= {-3.4, -0.62, 1}, to= {-3.4, -0.66, 1}, thick= 0.34, paint= "red"},
    {"rod", at= {3.6, 0, 1.84}, to= {3.75, 0.5, 3.2}, thick= 0.13, thin= 0.08, paint= "black"}, {"rod", at= {3.6, 0, 1.84}, to= {3.7, -1.2, 1.1}, thick= 0.13, thin= 0.08, paint= "black"}}},
  -- A Cyrillic "Ш" and an arrow, in chalk
  chalked_wall= {parts= {
    {"box", at= {0, 1, 0}, size= {9, 1, 5}, paint= "brick"}, {"box", at= {0, -0.7, 3.9}, size= {7.4, 3, 0.18}, tilt= 0, paint= "slate"}, {"rod", at= {-3.5, -2, 0}, to= {-3.5, -2, 3.9}, thick= 0.1, paint= "darkwood", times= 2, step= {7, 0, 0}},
    {"rod", at= {-2, 0.45, 2}, to= {-2, 0.45, 3}, thick= 0.06, paint= "white", times= 3, step= {0.42, 0, 0}}, {"rod", at= {-2, 0.45, 2}, to= {-1.16, 0.45, 2}, thick= 0.06, paint= "white"},
    {"rod", at= {0.5, 0.45, 3}, to= {0.5, 0.45, 1.1}, thick= 0.06, paint= "white"}, {"rod", at= {0.5, 0.45, 1.1}, to= {0.1, 0.45, 1.6}, thick= 0.06, paint= "white"}, {"rod", at= {0.5, 0.45, 1.1}, to= {0.9, 0.45, 1.6}, thick= 0.06, paint= "white"}, {"box", at= {0.5, 0.4, 0.45}, size= {0.8, 0.3, 0.34}, paint= "red"}}},
  mine_board= {parts= {{"rod", at= {0, 0, 0}, to= {0, 0, 1.5}, thick= 0.05, paint= "wood"}, {"box", at= {0, -0.06, 0.95}, size= {1, 0.05, 0.7}, paint= "red"},
    {"ball", at= {0, -0.1, 1.38}, size= {0.17, 0.04, 0.15}, paint= "white"}, {"box", at= {0, -0.1, 1.14}, size= {0.16, 0.05, 0.14}, paint= "white"}, {"ball", at= {-0.07, -0.14, 1.37}, size= {0.045, 0.02, 0.05}, paint= "black", times= 2, step= {0.14, 0, 0}}}},
  -- The corner of a bread van; the rest is under the duckweed
  bread_van= {parts= {
    {"box", at= {0, 0, 0}, size= {4.4, 2.6, 1.5}, paint= "pale"}, {"box", at= {0, 0, 1.5}, size= {4.5, 2.7, 0.14}, paint= "iron"}, {"box", at= {0, -1.31, 0.25}, size= {4.4, 0.04, 0.16}, paint= "ochre"},
    {"rod", at= {-1.7, -1.36, 0.6}, to= {-1.1, -1.36, 1.3}, thick= 0.06, paint= "red"}, {"rod", at= {-1.7, -1.36, 1.3}, to= {-1.1, -1.36, 0.6}, thick= 0.06, paint= "red"},
    {"rod", at= {-0.7, -1.36, 0.6}, to= {-0.45, -1.36, 1.3}, thick= 0.06, paint= "red"}, {"rod", at= {-0.45, -1.36, 1.3}, to= {-0.1, -1.36, 1.3}, thick= 0.06, paint= "red"}, {"rod", at= {-0.1, -1.36, 1.3}, to= {-0.1, -1.36, 0.6}, thick= 0.06, paint= "red"},
    {"rod", at= {0.4, -1.36, 0.6}, to= {0.4, -1.36, 1.3}, thick= 0.06, paint= "red"}, {"rod", at= {0.4, -1.36, 0.62}, to= {0.9, -1.36, 0.62}, thick= 0.06, paint= "red", times= 3, step= {0, 0, 0.33}}}},
  -- An open doorway, with a wire across it at the height of a shin
  wired_doorway= {parts= {
    {"box", at= {-3.3, 0, 0}, size= {3.4, 0.6, 6}, paint= "pale"}, {"box", at= {3.3, 0, 0}, size= {3.4, 0.6, 6}, paint= "pale"}, {"box", at= {0, 0, 4.4}, size= {3.4, 0.6, 1.6}, paint= "pale"}, {"box", at= {0, 0.5, 0}, size= {3.4, 0.1, 4.5}, paint= "soot"},
    {"box", at= {-1.7, -0.32, 0}, size= {0.3, 0.14, 4.5}, paint= "wood", times= 2, step= {3.4, 0, 0}}, {"box", at= {0, -0.32, 4.4}, size= {3.7, 0.14, 0.3}, paint= "wood"}, {"box", at= {2.3, -1.1, 0}, size= {0.14, 1.7, 4.3}, paint= "mint"},
    {"rod", at= {-1.8, -0.5, 0.75}, to= {1.7, -0.5, 0.68}, thick= 0.035, paint= "white"}, {"rod", at= {-2.15, -0.55, 0.35}, to= {-2.15, -0.55, 1}, thick= 0.25, paint= "steel"}, {"rod", at= {-2.15, -0.55, 0.55}, to= {-2.15, -0.55, 0.8}, thick= 0.27, paint= "red"}}},
  lamp_and_bench= {parts= {
    {"rod", at= {0, 0, 0}, to= {0, 0, 5.4}, thick= 0.13, thin= 0.08, paint= "concrete"}, {"rod", at= {0, 0, 5.3}, to= {1.1, 0, 5.7}, thick= 0.06, paint= "iron"}, {"ball", at= {1.4, 0, 5.68}, size= {0.42, 0.22, 0.16}, paint= "steel"}, {"ball", at= {1.42, -0.04, 5.55}, size= {0.3, 0.18, 0.12}, paint= "yellow"},
    {"box", at= {0, -0.16, 1.5}, size= {0.6, 0.04, 0.8}, paint= "paper"}, {"box", at= {1.7, -0.3, 0.5}, size= {2.2, 0.6, 0.1}, paint= "wood"}, {"box", at= {1.7, 0.02, 0.85}, size= {2.2, 0.08, 0.3}, paint= "wood"}, {"box", at= {0.8, -0.3, 0}, size= {0.12, 0.5, 0.5}, paint= "iron", times= 2, step= {1.8, 0, 0}}}},
  cairn= {parts= {
    {"rock", at= {-0.8, 0, 0}, size= {0.85, 0.7, 0.6}, paint= "stone", times= 3, step= {0.8, 0, 0}}, {"rock", at= {-0.45, 0, 0.75}, size= {0.65, 0.6, 0.45}, paint= "grey", times= 2, step= {0.85, 0, 0}}, {"ball", at= {0, 0, 1.5}, size= {0.6, 0.5, 0.34}, paint= "stone"}, {"ball", at= {0.05, 0, 2}, size= {0.42, 0.36, 0.26}, paint= "grey"},
    {"rod", at= {0.05, 0, 2.2}, to= {0.05, 0, 2.65}, thick= 0.2, paint= "brass"}, {"rod", at= {0, 0.3, 1}, to= {-0.3, 0.3, 3.8}, thick= 0.05, paint= "wood"}, {"box", at= {0.1, 0.3, 3.2}, size= {0.8, 0.03, 0.5}, paint= "red"}}},
  throat_wire= {parts= {{"rod", at= {-4, 0, 0}, to= {-4, 0, 2.4}, thick= 0.12, paint= "darkwood"}, {"rod", at= {4, 0, 0}, to= {4, 0, 2.6}, thick= 0.12, paint= "darkwood"}, {"rod", at= {-4, 0, 1.7}, to= {4, 0, 1.7}, thick= 0.05, paint= "white"}, {"rod", at= {-4, 0, 1.55}, to= {-4, 0, 1.85}, thick= 0.17, paint= "steel", times= 2, step= {8, 0, 0}}}},
  beam= {parts= {{"box", at= {0, 0, 0.7}, size= {9, 0.5, 0.5}, paint= "wood"}, {"box", at= {-3.4, 0, 0}, size= {0.9, 0.8, 0.7}, paint= "concrete", times= 2, step= {6.8, 0, 0}}, {"box", at= {4.46, 0, 0.74}, size= {0.1, 0.42, 0.42}, paint= "bread"}}},
  -- A sledge as long as the road is wide
  -- A mill without its roof, and its stones: the rafters stand and wait for the ridge beam
  mill_frame= {parts= {
    {"box", at= {0, 0, 0}, size= {11, 7, 4.6}, paint= "wood", windows= {3, 1, 0}},
    {"rod", at= {-5.4, -3.7, 4.5}, to= {-5.4, 0, 8.4}, thick= 0.17, paint= "bread", times= 7, step= {1.8, 0, 0}}, {"rod", at= {-5.4, 3.7, 4.5}, to= {-5.4, 0, 8.4}, thick= 0.17, paint= "bread", times= 7, step= {1.8, 0, 0}},
    {"rod", at= {-8.6, -4, 1.1}, to= {-8.6, -4.5, 1.1}, thick= 1.1, paint= "stone", times= 2, step= {0.5, 0.6, 0}}, {"rod", at= {-8.6, -4.5, 1.1}, to= {-8.6, -4.52, 1.1}, thick= 0.24, paint= "soot"}}},
  great_sledge= {parts= {
    {"rod", at= {-4, -0.8, 0.1}, to= {3.4, -0.8, 0.1}, thick= 0.13, paint= "darkwood", times= 2, step= {0, 1.6, 0}}, {"rod", at= {3.4, -0.8, 0.1}, to= {4.5, -0.8, 1.2}, thick= 0.13, paint= "darkwood", times= 2, step= {0, 1.6, 0}}, {"rod", at= {-3.4, -0.8, 0.1}, to= {-3.4, -0.8, 0.9}, thick= 0.1, paint= "wood", times= 4, step= {2, 0, 0}},
    {"box", at= {-0.4, 0, 0.85}, size= {7, 2, 0.2}, paint= "wood"}, {"box", at= {-0.4, -1, 1.05}, size= {7, 0.12, 0.7}, paint= "red"}, {"box", at= {-2, 0, 1.05}, size= {1.6, 1.4, 1.1}, paint= "ice", times= 2, step= {2, 0, 0}}, {"ball", at= {2, 0, 1.7}, size= {0.9, 0.7, 0.8}, paint= "cloth"}}},
  covered_wagon= {parts= {
    {"wheels", axles= {-1.8, 1.8}, apart= 1, thick= 0.72, wide= 0.24, paint= "steel"}, {"box", at= {0, 0, 0.9}, size= {5, 2, 0.7}, paint= "wood"}, {"rod", at= {-2.4, 0, 1.75}, to= {2.4, 0, 1.75}, thick= 1.2, paint= "pale"}, {"rod", at= {-2.42, 0, 1.75}, to= {-2.1, 0, 1.75}, thick= 1.25, paint= "cloth", times= 4, step= {1.5, 0, 0}},
    {"rod", at= {2.5, -0.4, 1}, to= {4.6, -0.4, 0.7}, thick= 0.07, paint= "wood", times= 2, step= {0, 0.8, 0}}}},
  -- The gate of a tunnel, full of comb
  waxed_tunnel= {parts= {
    {"rock", at= {0, 9, 0}, size= {14, 7, 10}, rough= 0.22, paint= "stone"}, {"box", at= {0, -1.6, 0}, size= {9, 2.4, 7}, paint= "concrete"}, {"box", at= {0, -2.9, 0}, size= {4.8, 0.2, 4.8}, paint= "yellow"},
    {"rod", at= {-1.9, -3, 0.5}, to= {-1.9, -3.02, 0.5}, thick= 0.33, paint= "brownglass", times= 6, step= {0.76, 0, 0}}, {"rod", at= {-1.52, -3, 1.16}, to= {-1.52, -3.02, 1.16}, thick= 0.33, paint= "brownglass", times= 5, step= {0.76, 0, 0}},
    {"rod", at= {-1.9, -3, 1.82}, to= {-1.9, -3.02, 1.82}, thick= 0.33, paint= "brownglass", times= 6, step= {0.76, 0, 0}}, {"rod", at= {-1.52, -3, 2.48}, to= {-1.52, -3.02, 2.48}, thick= 0.33, paint= "brownglass", times= 5, step= {0.76, 0, 0}},
    {"rod", at= {-1.9, -3, 3.14}, to= {-1.9, -3.02, 3.14}, thick= 0.33, paint= "brownglass", times= 6, step= {0.76, 0, 0}}, {"rod", at= {-1.52, -3, 3.8}, to= {-1.52, -3.02, 3.8}, thick= 0.33, paint= "brownglass", times= 5, step= {0.76, 0, 0}},
    {"ball", at= {-2.3, -3.1, 4.6}, size= {0.7, 0.3, 0.5}, paint= "gold", times= 4, step= {1.5, 0, 0}}, {"ball", at= {-2, -3.3, 0}, size= {1.2, 0.7, 0.4}, paint= "yellow", times= 3, step= {2, 0, 0}},
    {"rod", at= {-0.8, -3.6, 0.1}, to= {-0.8, -12, 0.1}, thick= 0.12, paint= "iron"}, {"rod", at= {0.8, -3.6, 0.1}, to= {0.8, -12, 0.1}, thick= 0.12, paint= "iron"}}},
  tram= {parts= {
    {"box", at= {-6, 0, 0}, size= {0.4, 2.6, 0.1}, paint= "darkwood", times= 13, step= {1, 0, 0}}, {"rod", at= {-7, -0.8, 0.16}, to= {7, -0.8, 0.16}, thick= 0.08, paint= "steel", times= 2, step= {0, 1.6, 0}}, {"wheels", at= {0, 0, 0.1}, axles= {-3, -1.8, 1.8, 3}, apart= 0.85, thick= 0.36, paint= "iron"},
    {"box", at= {0, 0, 0.6}, size= {10.4, 2.4, 1.2}, paint= "red"}, {"box", at= {0, 0, 1.8}, size= {10.4, 2.4, 1.1}, paint= "pale", windows= {9, 1, 0.2}}, {"box", at= {0, 0, 2.9}, size= {10, 2.2, 0.24}, paint= "grey"},
    {"rod", at= {-0.8, 0, 3.1}, to= {0.4, 0, 3.8}, thick= 0.06, paint= "iron"}, {"rod", at= {0.4, 0, 3.8}, to= {-0.6, 0, 4.5}, thick= 0.06, paint= "iron"}, {"rod", at= {-0.6, -0.7, 4.5}, to= {-0.6, 0.7, 4.5}, thick= 0.07, paint= "iron"}, {"rod", at= {-7, 0, 4.6}, to= {7, 0, 4.6}, thick= 0.025, paint= "black"}}},
  table_with_loaf= {parts= {
    {"box", at= {0, 0, 1.5}, size= {3.6, 1.6, 0.14}, paint= "wood"}, {"box", at= {-1.5, -0.5, 0}, size= {0.18, 0.18, 1.5}, paint= "darkwood", times= 2, step= {3, 0, 0}}, {"box", at= {-1.5, 0.5, 0}, size= {0.18, 0.18, 1.5}, paint= "darkwood", times= 2, step= {3, 0, 0}},
    {"box", at= {0, -0.1, 1.64}, size= {1.3, 0.6, 0.36}, paint= "bread"}, {"rod", at= {-0.62, -0.1, 2}, to= {0.62, -0.1, 2}, thick= 0.3, paint= "bread"}, {"box", at= {-0.67, -0.1, 1.66}, size= {0.03, 0.52, 0.5}, paint= "white"}, {"box", at= {-1.15, -0.3, 1.64}, size= {0.1, 0.55, 0.5}, turn= 20, paint= "pale"}}},
  table_with_bottle= {parts= {
    {"box", at= {0, 0, 1.5}, size= {4.4, 2, 0.14}, paint= "wood"}, {"box", at= {-1.9, -0.7, 0}, size= {0.18, 0.18, 1.5}, paint= "darkwood", times= 2, step= {3.8, 0, 0}}, {"box", at= {-1.9, 0.7, 0}, size= {0.18, 0.18, 1.5}, paint= "darkwood", times= 2, step= {3.8, 0, 0}},
    {"rod", at= {-0.3, 0, 1.64}, to= {-0.3, 0, 2.4}, thick= 0.2, paint= "glass"}, {"rod", at= {-0.3, 0, 2.4}, to= {-0.3, 0, 2.62}, thick= 0.2, thin= 0.07, paint= "glass"}, {"rod", at= {-0.3, 0, 2.62}, to= {-0.3, 0, 2.86}, thick= 0.07, paint= "glass"}, {"rod", at= {-0.3, -0.02, 1.85}, to= {-0.3, -0.02, 2.15}, thick= 0.21, paint= "paper"},
    {"rod", at= {0.5, -0.3, 1.64}, to= {0.5, -0.3, 1.9}, thick= 0.11, thin= 0.14, paint= "glass", times= 2, step= {0.5, 0.3, 0}}, {"rod", at= {-1.2, -0.1, 1.64}, to= {-1.2, -0.1, 1.68}, thick= 0.34, paint= "white"}, {"ball", at= {-1.2, -0.1, 1.72}, size= {0.2, 0.12, 0.08}, paint= "green"}}},
  table_with_letter= {parts= {
    {"box", at= {0, 0, 1.5}, size= {4.4, 2, 0.14}, paint= "wood"}, {"box", at= {-1.9, -0.7, 0}, size= {0.18, 0.18, 1.5}, paint= "darkwood", times= 2, step= {3.8, 0, 0}}, {"box", at= {-1.9, 0.7, 0}, size= {0.18, 0.18, 1.5}, paint= "darkwood", times= 2, step= {3.8, 0, 0}},
    {"box", at= {-0.2, -0.2, 1.64}, size= {1.2, 1.3, 0.02}, turn= 8, paint= "white"}, {"box", at= {-0.25, 0.05, 1.662}, size= {0.8, 0.05, 0.01}, turn= 8, paint= "blue", times= 3, step= {0.03, -0.22, 0}}, {"rod", at= {1, 0, 1.64}, to= {1, 0, 2.2}, thick= 0.09, paint= "pale"}, {"rod", at= {1, 0, 2.2}, to= {1, 0, 2.42}, thick= 0.07, thin= 0.01, paint= "fire"}}},
  short_log= {parts= {{"rod", at= {-0.7, 0, 0.28}, to= {0.7, 0, 0.28}, thick= 0.28, paint= "darkwood"}, {"rod", at= {0.7, 0, 0.28}, to= {0.72, 0, 0.28}, thick= 0.25, paint= "bread"}}},
  log_seat= {parts= {{"rod", at= {-1.6, 0, 0.28}, to= {1.6, 0, 0.28}, thick= 0.28, paint= "wood"}, {"rod", at= {1.6, 0, 0.28}, to= {1.62, 0, 0.28}, thick= 0.25, paint= "bread"}}},
  -- The core of a ship's reactor under its lid, with the men's valves
  ship_reactor= {parts= {
    {"box", at= {0, 1.8, 0}, size= {12, 0.3, 6.4}, paint= "steel"}, {"rod", at= {0, 0, 0}, to= {0, 0, 2.6}, thick= 1.9, paint= "mint"}, {"rod", at= {0, 0, 2.6}, to= {0, 0, 3}, thick= 2.15, paint= "steel"}, {"ball", at= {0, 0, 3}, size= {1.8, 1.8, 0.9}, paint= "mint"},
    {"rod", at= {-0.8, -0.3, 3.5}, to= {-0.8, -0.3, 5.2}, thick= 0.16, paint= "steel", times= 5, step= {0.4, 0, 0}}, {"rod", at= {-6, 0.4, 1.5}, to= {-1.8, 0, 1.5}, thick= 0.4, paint= "red"}, {"rod", at= {1.8, 0, 1.5}, to= {6, 0.4, 1.5}, thick= 0.4, paint= "blue"},
    {"rod", at= {-3.6, -0.2, 1.5}, to= {-3.6, -0.9, 1.5}, thick= 0.08, paint= "iron", times= 2, step= {7.2, 0, 0}}, {"rod", at= {-3.6, -0.9, 1.5}, to= {-3.6, -1, 1.5}, thick= 0.55, paint= "rust", times= 2, step= {7.2, 0, 0}}, {"rod", at= {-1.5, -1.2, 1.9}, to= {-1.5, -1.26, 1.9}, thick= 0.26, paint= "white", times= 3, step= {1.5, -0.6, 0}}}},
  folded_coat= {parts= {{"box", at= {0, 0, 0}, size= {1.3, 0.8, 0.3}, paint= "fur"}, {"box", at= {0.05, 0, 0.3}, size= {1.1, 0.7, 0.14}, paint= "cloth"}}},
  sleeping_place= {parts= {{"ball", at= {0.4, 0, 0.2}, size= {1.3, 0.46, 0.3}, paint= "denim"}, {"ball", at= {-1.1, 0, 0.14}, size= {0.46, 0.4, 0.16}, paint= "khaki"}, {"ball", at= {-0.98, -0.04, 0.36}, size= {0.19, 0.17, 0.2}, paint= "skin"}, {"ball", at= {-1.08, 0, 0.4}, size= {0.2, 0.19, 0.21}, paint= "darkwood"}, {"ball", at= {-0.95, -0.1, 0.22}, size= {0.16, 0.12, 0.12}, paint= "darkwood"}}},
  ant_heap= {parts= {
    {"rod", at= {0, 0, 0}, to= {0, 0, 5.4}, thick= 6.4, thin= 1.4, paint= "earth"}, {"ball", at= {0, 0, 5.3}, size= {1.5, 1.5, 0.8}, paint= "earth"}, {"rod", at= {-4.6, -2.6, 0.4}, to= {-2.4, -2.2, 3.4}, thick= 0.1, paint= "rust", times= 6, step= {1.5, 0.1, 0.2}}, {"rod", at= {-3.4, -3, 0.4}, to= {-4.4, -2.2, 2.4}, thick= 0.12, paint= "wood", times= 6, step= {1.5, -0.1, 0.2}},
    {"ball", at= {-1.6, -5, 1.2}, size= {0.9, 0.5, 0.8}, paint= "soot"}, {"ball", at= {2.4, -4, 2.4}, size= {0.6, 0.5, 0.55}, paint= "soot"}, {"rubble", at= {0, -6, 0}, size= {14, 3, 0.8}, count= 26, paint= "wood"}}},
  finned_drum= {parts= {
    {"box", at= {0, 0, 0}, size= {1.7, 1.7, 0.2}, paint= "iron"}, {"rod", at= {0, 0, 0.2}, to= {0, 0, 1.9}, thick= 0.62, paint= "grey"}, {"box", at= {0.8, 0, 0.35}, size= {0.5, 0.05, 1.4}, paint= "steel", times= 12, swing= 30}, {"rod", at= {0, 0, 1.9}, to= {0, 0, 2.15}, thick= 0.7, paint= "rust"}, {"box", at= {0, -1.07, 0.9}, size= {0.5, 0.04, 0.5}, paint= "yellow"},
    {"rod", at= {2.6, 0.8, 0}, to= {2.2, 0.8, 6}, thick= 0.08, paint= "white", times= 2, step= {-0.8, 0, 0}}, {"box", at= {1.8, 0.8, 4}, size= {1.4, 0.1, 1.4}, paint= "red"}}},
  sea_buoy= {parts= {
    {"rod", at= {0, 0, 0}, to= {0, 0, 1.1}, thick= 1.6, thin= 1.7, paint= "red"}, {"rod", at= {0, 0, 1.1}, to= {0, 0, 1.3}, thick= 1.75, paint= "black"}, {"rod", at= {-1.1, -0.5, 1.3}, to= {-0.3, -0.2, 5}, thick= 0.1, paint= "red"}, {"rod", at= {1.1, -0.5, 1.3}, to= {0.3, -0.2, 5}, thick= 0.1, paint= "red"}, {"rod", at= {0, 1, 1.3}, to= {0, 0.3, 5}, thick= 0.1, paint= "red"},
    {"rod", at= {-0.8, -0.4, 2.7}, to= {0.8, -0.4, 2.7}, thick= 0.08, paint= "red"}, {"rod", at= {0, 0, 5}, to= {0, 0, 5.2}, thick= 0.6, paint= "iron"}, {"rod", at= {0, 0, 5.2}, to= {0, 0, 5.9}, thick= 0.32, paint= "yellow"}, {"rod", at= {0, 0, 5.9}, to= {0, 0, 6.3}, thick= 0.42, thin= 0.1, paint= "iron"}}},
  army_beds= {parts= {
    {"box", at= {-6, 0, 0.7}, size= {2.3, 1, 0.22}, paint= "khaki", times= 5, step= {3, 0, 0}}, {"box", at= {-6, 0, 2}, size= {2.3, 1, 0.22}, paint= "khaki", times= 5, step= {3, 0, 0}}, {"box", at= {-6.8, 0, 0.92}, size= {0.6, 0.8, 0.16}, paint= "white", times= 5, step= {3, 0, 0}}, {"box", at= {-6.8, 0, 2.22}, size= {0.6, 0.8, 0.16}, paint= "white", times= 5, step= {3, 0, 0}},
    {"rod", at= {-7.2, -0.5, 0}, to= {-7.2, -0.5, 2.8}, thick= 0.06, paint= "steel", times= 5, step= {3, 0, 0}}, {"rod", at= {-4.8, -0.5, 0}, to= {-4.8, -0.5, 2.8}, thick= 0.06, paint= "steel", times= 5, step= {3, 0, 0}}}},
  -- Somebody asleep across the road, and his sack
  road_sleeper= {parts= {
    {"rod", at= {-0.9, 0, 0.22}, to= {0.1, 0, 0.22}, thick= 0.24, thin= 0.2, paint= "khaki"}, {"rod", at= {0.1, -0.1, 0.16}, to= {1.1, -0.12, 0.12}, thick= 0.12, thin= 0.09, paint= "gunmetal", times= 2, step= {0, 0.22, 0}}, {"box", at= {1.16, -0.12, 0}, size= {0.13, 0.16, 0.32}, paint= "leather", times= 2, step= {0, 0.22, 0}},
    {"ball", at= {-1.16, 0, 0.24}, size= {0.17, 0.15, 0.17}, paint= "skin"}, {"ball", at= {-1.24, 0, 0.28}, size= {0.16, 0.16, 0.17}, paint= "grey"}, {"box", at= {1.25, -0.3, 0.24}, size= {0.24, 0.02, 0.16}, paint= "white"}, {"rock", at= {-1.9, 0.2, 0}, size= {0.42, 0.36, 0.7}, rough= 0.08, paint= "cloth"}, {"rod", at= {-1.9, 0.2, 0.62}, to= {-1.9, 0.2, 0.84}, thick= 0.12, thin= 0.2, paint= "cloth"}}},
  pane_on_a_back= {parts= {{"box", at= {0, 0, 0}, size= {1.5, 0.05, 1.3}, paint= "glass"}, {"box", at= {0, 0, 0}, size= {1.6, 0.08, 0.08}, paint= "wood", times= 2, step= {0, 0, 1.26}}, {"box", at= {-0.76, 0, 0}, size= {0.08, 0.08, 1.3}, paint= "wood", times= 2, step= {1.52, 0, 0}}}},
  skis= {parts= {{"box", at= {0, 0, 0}, size= {2.6, 0.13, 0.04}, paint= "wood"}, {"rod", at= {1.3, 0, 0.02}, to= {1.55, 0, 0.24}, thick= 0.05, paint= "wood"}, {"rod", at= {-0.7, 0.3, 0}, to= {-0.7, 0.3, 0.5}, thick= 0.2, paint= "steel"}}},
  cages= {parts= {
    {"box", at= {0, 1.4, 0}, size= {13, 0.2, 4.6}, paint= "concrete"}, {"box", at= {0, 0, 4.4}, size= {13, 2.8, 0.16}, paint= "iron"}, {"rod", at= {-6.4, -1.3, 0}, to= {-6.4, -1.3, 4.4}, thick= 0.06, paint= "steel", times= 33, step= {0.4, 0, 0}}, {"box", at= {-6.4, -1.3, 0}, size= {0.2, 0.2, 4.5}, paint= "iron", times= 4, step= {4.26, 0, 0}}, {"box", at= {0, -1.3, 2}, size= {13, 0.12, 0.12}, paint= "iron"}}},
  -- Over the roofs of a village: it once read out the weather
  loudspeaker_post= {parts= {
    {"rod", at= {0, 0, 0}, to= {0, 0, 6.4}, thick= 0.16, thin= 0.11, paint= "darkwood"}, {"rod", at= {-0.7, 0, 5.5}, to= {0.7, 0, 5.5}, thick= 0.07, paint= "wood"}, {"rod", at= {-0.6, 0, 5.5}, to= {-0.6, 0, 5.75}, thick= 0.06, paint= "white", times= 2, step= {1.2, 0, 0}},
    {"rod", at= {-0.1, -0.2, 4.7}, to= {0.35, -0.25, 4.62}, thick= 0.16, paint= "iron"}, {"rod", at= {0.35, -0.25, 4.62}, to= {1.15, -0.35, 4.45}, thick= 0.14, thin= 0.62, paint= "steel"}, {"rod", at= {1.15, -0.35, 4.45}, to= {1.19, -0.36, 4.44}, thick= 0.5, paint= "soot"},
    {"rod", at= {0.1, 0.1, 4.5}, to= {0.14, 0, 0.6}, thick= 0.025, paint= "black"}}},
  barrow_of_flour= {parts= {
    {"rod", at= {1.3, -0.09, 0.34}, to= {1.3, 0.09, 0.34}, thick= 0.34, paint= "rubber"}, {"rod", at= {1.3, -0.11, 0.34}, to= {1.3, -0.1, 0.34}, thick= 0.18, paint= "steel"}, {"rod", at= {1.3, -0.24, 0.36}, to= {-1.5, -0.36, 0.86}, thick= 0.05, paint= "wood", times= 2, step= {0, 0.6, 0}},
    {"rod", at= {-0.6, -0.34, 0.7}, to= {-0.75, -0.34, 0}, thick= 0.05, paint= "iron", times= 2, step= {0, 0.6, 0}}, {"box", at= {0.25, 0, 0.62}, size= {1.7, 0.86, 0.3}, tilt= 8, paint= "iron"},
    {"ball", at= {-0.2, -0.1, 1.08}, size= {0.5, 0.36, 0.24}, paint= "pale", times= 2, step= {0.8, 0.05, -0.04}}, {"ball", at= {0.2, 0, 1.44}, size= {0.52, 0.38, 0.22}, paint= "cloth"}, {"ball", at= {0.16, 0, 1.78}, size= {0.48, 0.36, 0.2}, paint= "pale"}, {"ball", at= {0.66, -0.05, 1.82}, size= {0.1, 0.1, 0.12}, paint= "cloth"}}},
  four_sacks= {parts= {
    {"rock", at= {-0.55, 0, 0}, size= {0.42, 0.34, 0.95}, rough= 0.06, paint= "pale", times= 3, step= {0.72, 0.04, 0}}, {"rod", at= {-0.55, 0, 0.86}, to= {-0.55, 0, 1.1}, thick= 0.09, thin= 0.18, paint= "cloth", times= 3, step= {0.72, 0.04, 0}}, {"ball", at= {0.2, -0.5, 0.2}, size= {0.62, 0.36, 0.22}, paint= "cloth"}}},
  -- A man's bunk, with his jacket on him and his boots beside it
  bunk= {parts= {
    {"box", at= {0, 0, 0.7}, size= {4.2, 1.4, 0.16}, paint= "wood"}, {"box", at= {-1.95, -0.55, 0}, size= {0.16, 0.16, 1.5}, paint= "darkwood", times= 2, step= {3.9, 0, 0}}, {"box", at= {-1.95, 0.55, 0}, size= {0.16, 0.16, 1.5}, paint= "darkwood", times= 2, step= {3.9, 0, 0}},
    {"ball", at= {0.3, 0, 0.95}, size= {1.6, 0.5, 0.3}, paint= "khaki"}, {"ball", at= {-1.5, 0, 0.95}, size= {0.34, 0.4, 0.14}, paint= "cloth"},
    {"box", at= {0.9, -1.3, 0}, size= {0.46, 0.2, 0.16}, paint= "leather", times= 2, step= {0.1, 0.3, 0}}, {"rod", at= {0.78, -1.3, 0.1}, to= {0.78, -1.3, 0.72}, thick= 0.12, paint= "leather", times= 2, step= {0.1, 0.3, 0}}}},
  -- The same cages, dark and empty, their doors thrown back and held by bricks
  open_cages= {parts= {
    {"box", at= {0, 1.4, 0}, size= {13, 0.2, 4.5}, paint= "soot"}, {"box", at= {0, 0, 4.4}, size= {13.2, 2.8, 0.3}, paint= "steel"}, {"box", at= {0, 0, 0}, size= {13, 2.8, 0.1}, paint= "iron"}, {"box", at= {-6.4, -1.3, 0}, size= {0.26, 0.2, 4.5}, paint= "steel", times= 4, step= {4.26, 0, 0}},
    {"rod", at= {-6, -1.6, 0.3}, to= {-6, -1.6, 4}, thick= 0.07, paint= "pale", times= 3, step= {4.26, 0, 0}}, {"rod", at= {-5.6, -1.8, 0.3}, to= {-5.6, -1.8, 4}, thick= 0.07, paint= "pale", times= 3, step= {4.26, 0, 0}}, {"rod", at= {-5.2, -2, 0.3}, to= {-5.2, -2, 4}, thick= 0.07, paint= "pale", times= 3, step= {4.26, 0, 0}}, {"rod", at= {-4.8, -2.2, 0.3}, to= {-4.8, -2.2, 4}, thick= 0.09, paint= "pale", times= 3, step= {4.26, 0, 0}},
    {"box", at= {-5.5, -1.9, 0.2}, size= {1.7, 0.1, 0.2}, turn= -26, paint= "pale", times= 3, step= {4.26, 0, 0}}, {"box", at= {-5.5, -1.9, 3.9}, size= {1.7, 0.1, 0.2}, turn= -26, paint= "pale", times= 3, step= {4.26, 0, 0}},
    {"box", at= {-4.5, -2.5, 0}, size= {0.7, 0.4, 0.4}, turn= 10, paint= "brick", times= 3, step= {4.26, 0, 0}}}},
  -- A long table under lamps
  lit_table= {parts= {
    {"box", at= {0, 0, 1.5}, size= {8.4, 1.8, 0.14}, paint= "cloth"}, {"box", at= {-3.9, -0.6, 0}, size= {0.18, 0.18, 1.5}, paint= "darkwood", times= 3, step= {3.9, 0, 0}}, {"rod", at= {-3, 0, 1.64}, to= {-3, 0, 1.9}, thick= 0.22, paint= "brass", times= 3, step= {3, 0, 0}}, {"rod", at= {-3, 0, 1.9}, to= {-3, 0, 2.5}, thick= 0.16, thin= 0.1, paint= "yellow", times= 3, step= {3, 0, 0}},
    {"box", at= {-1.8, -0.3, 1.64}, size= {0.8, 0.6, 0.04}, turn= 8, paint= "white", times= 2, step= {3, 0.1, 0}}}},
  rail_fence= {parts= {{"rod", at= {-3, 0, 0}, to= {-3, 0, 1.7}, thick= 0.11, paint= "darkwood", times= 4, step= {2, 0, 0}}, {"rod", at= {-3.3, -0.12, 0.7}, to= {3.3, -0.12, 0.7}, thick= 0.07, paint= "wood", times= 2, step= {0, 0, 0.7}}}},
  -- A warm bundle, its corners tied
  bundle= {parts= {{"ball", at= {0, 0, 0.3}, size= {0.42, 0.4, 0.3}, paint= "white"}, {"rod", at= {0, 0, 0.55}, to= {-0.24, 0, 0.86}, thick= 0.05, thin= 0.12, paint= "red"}, {"rod", at= {0, 0, 0.55}, to= {0.24, 0, 0.86}, thick= 0.05, thin= 0.12, paint= "red"}, {"rod", at= {0, 0, 0.5}, to= {0, 0, 0.62}, thick= 0.1, paint= "red"}}},
  snow_slide= {parts= {{"box", at= {2.9, 0, 0}, size= {1.3, 1.7, 2.7}, paint= "white"}, {"box", at= {0.1, 0, 0.75}, size= {5, 1.2, 0.4}, tilt= 27, paint= "ice"}, {"box", at= {0.1, -0.7, 0.85}, size= {5, 0.2, 0.6}, tilt= 27, paint= "white", times= 2, step= {0, 1.4, 0}}, {"box", at= {3.9, 0, 0}, size= {0.8, 1.4, 1.7}, paint= "white"}, {"box", at= {4.6, 0, 0}, size= {0.7, 1.4, 0.8}, paint= "white"}}},
  roof_ladder= {parts= {{"rod", at= {-0.35, 0, 0}, to= {-0.1, 1, 5.6}, thick= 0.05, paint= "wood"}, {"rod", at= {0.35, 0, 0}, to= {0.6, 1, 5.6}, thick= 0.05, paint= "wood"}, {"rod", at= {-0.33, 0.07, 0.4}, to= {0.37, 0.07, 0.4}, thick= 0.04, paint= "wood", times= 11, step= {0.0225, 0.09, 0.5}}}},
  boots_off= {parts= {{"box", at= {0, 0, 0}, size= {0.5, 0.2, 0.17}, paint= "leather"}, {"rod", at= {-0.14, 0, 0.1}, to= {-0.14, 0, 0.75}, thick= 0.13, paint= "leather"}, {"rod", at= {0.5, -0.3, 0.12}, to= {1.1, -0.34, 0.12}, thick= 0.13, paint= "leather"}, {"box", at= {0.46, -0.36, 0}, size= {0.17, 0.46, 0.2}, paint= "leather"}}},
  arcade_cabinet= {parts= {
    {"box", at= {0, 0, 0}, size= {2.2, 1.6, 1.6}, paint= "blue"}, {"box", at= {0, 0.2, 1.6}, size= {2.2, 1.2, 2.2}, paint= "blue"}, {"box", at= {0, -0.42, 1.75}, size= {1.8, 0.06, 1.4}, paint= "ice"}, {"box", at= {0, -0.46, 1.75}, size= {1.8, 0.06, 0.3}, paint= "white"}, {"box", at= {0, -0.44, 3.3}, size= {2, 0.1, 0.4}, paint= "yellow"},
    {"rod", at= {-0.6, -0.6, 1.6}, to= {-0.6, -0.65, 1.95}, thick= 0.05, paint= "black"}, {"ball", at= {-0.6, -0.65, 2}, size= {0.12, 0.12, 0.12}, paint= "red"}, {"ball", at= {0.3, -0.65, 1.62}, size= {0.12, 0.12, 0.08}, paint= "red", times= 2, step= {0.4, 0, 0}},
    {"box", at= {0, -0.82, 0.3}, size= {1.7, 0.06, 0.9}, paint= "glass"}, {"ball", at= {-0.5, -0.88, 0.5}, size= {0.2, 0.08, 0.2}, paint= "orange"}, {"box", at= {0.1, -0.88, 0.34}, size= {0.36, 0.06, 0.36}, paint= "green"}, {"ball", at= {0.6, -0.88, 0.5}, size= {0.17, 0.08, 0.2}, paint= "red"}}},
  work_bench= {parts= {{"box", at= {0, 0, 0}, size= {0.7, 1, 1.5}, paint= "mint"}, {"box", at= {2.4, 0, 0}, size= {0.7, 1, 1.5}, paint= "mint"}, {"box", at= {1.2, 0, 1.5}, size= {3.4, 0.9, 0.3}, paint= "steel"}, {"box", at= {0, 0, 1.8}, size= {0.9, 0.9, 0.9}, paint= "mint"}, {"rod", at= {0.45, -0.05, 2.25}, to= {0.75, -0.05, 2.25}, thick= 0.34, paint= "steel"}, {"rod", at= {0.75, -0.05, 2.25}, to= {2.2, -0.05, 2.25}, thick= 0.1, paint= "brass"}, {"box", at= {2.4, 0, 1.8}, size= {0.5, 0.6, 0.6}, paint= "iron"}}},
  columned_house= {parts= {{"box", at= {0, 3, 0}, size= {20, 7, 6}, paint= "cloth", windows= {7, 2, 0}}, {"box", at= {0, -2.4, 0}, size= {12, 4, 0.5}, paint= "stone"}, {"rod", at= {-5, -3.8, 0.5}, to= {-5, -3.8, 5.4}, thick= 0.42, thin= 0.34, paint= "white", times= 6, step= {2, 0, 0}}, {"box", at= {0, -2.4, 5.4}, size= {12.6, 4.4, 0.7}, paint= "white"}, {"roof", at= {0, -2.4, 6.1}, size= {13, 4.8, 1.8}, ridge= 0.1, paint= "white"}, {"roof", at= {0, 3, 6}, size= {21, 8, 2.2}, paint= "green"}}},
  -- A spring bed across the street, with its price
  army_bed_barrier= {parts= {{"box", at= {0, 0, 0.9}, size= {4.6, 1.5, 0.16}, paint= "iron"}, {"rod", at= {-2.3, -0.7, 0}, to= {-2.3, -0.7, 2}, thick= 0.07, paint= "steel", times= 2, step= {4.6, 0, -0.3}}, {"rod", at= {-2.3, 0.7, 0}, to= {-2.3, 0.7, 2}, thick= 0.07, paint= "steel", times= 2, step= {4.6, 0, -0.3}}, {"box", at= {-2.3, 0, 1.9}, size= {0.1, 1.5, 0.1}, paint= "steel", times= 2, step= {4.6, 0, -0.3}}, {"rod", at= {-2.3, -0.35, 1}, to= {-2.3, -0.35, 1.9}, thick= 0.04, paint= "steel", times= 2, step= {0, 0.7, 0}},
    {"box", at= {0, -0.85, 0.7}, size= {1.7, 0.06, 1}, paint= "wood"}, {"rod", at= {-0.3, -0.9, 0.9}, to= {-0.3, -0.9, 1.45}, thick= 0.18, paint= "steel", times= 2, step= {0.6, 0, 0}}}},
  stick_fence= {parts= {{"rod", at= {-2, 0.9, 0}, to= {-2, 0.9, 0.9}, thick= 0.05, paint= "wood", times= 8, step= {0.57, 0, 0}}, {"rod", at= {-2, -0.9, 0}, to= {-2, -0.9, 0.9}, thick= 0.05, paint= "wood", times= 8, step= {0.57, 0, 0}}, {"rod", at= {-2.1, -0.95, 0.6}, to= {2.1, -0.95, 0.6}, thick= 0.035, paint= "wood"}}},
  ship_deck= {parts= {{"box", at= {0, 4, 0.6}, size= {14, 5, 4.6}, paint= "orange", windows= {8, 2, 0}}, {"box", at= {0, 4, 5.2}, size= {9, 4, 2.2}, paint= "white", windows= {6, 1, 0}}, {"box", at= {0, 0, 0}, size= {22, 7, 0.6}, paint= "wood"}, {"rod", at= {-10, -3.4, 0.6}, to= {-10, -3.4, 1.8}, thick= 0.07, paint= "white", times= 11, step= {2, 0, 0}}, {"rod", at= {-11, -3.4, 1.8}, to= {11, -3.4, 1.8}, thick= 0.06, paint= "white"}}},
  trident= {parts= {{"rod", at= {0, 0, 0}, to= {0, 0, 6}, thick= 0.08, paint= "brass"}, {"rod", at= {-0.6, 0, 4.6}, to= {0.6, 0, 4.6}, thick= 0.07, paint= "brass"}, {"rod", at= {-0.6, 0, 4.6}, to= {-0.6, 0, 5.7}, thick= 0.07, thin= 0.02, paint= "brass", times= 2, step= {1.2, 0, 0}}}},
  white_bowl= {parts= {{"rod", at= {0, 0, 0}, to= {0, 0, 0.3}, thick= 0.24, thin= 0.52, paint= "white"}, {"rod", at= {0, 0, 0.28}, to= {0, 0, 0.31}, thick= 0.46, paint= "stone"}}},
  marker_flag= {parts= {{"rod", at= {0, 0, 0}, to= {0, 0, 1.2}, thick= 0.03, paint= "wood"}, {"box", at= {0.24, 0, 0.86}, size= {0.46, 0.03, 0.32}, paint= "yellow"}}},
  folding_chair= {parts= {{"box", at= {0, 0, 0.55}, size= {0.9, 0.7, 0.06}, paint= "red"}, {"box", at= {0, 0.34, 0.95}, size= {0.9, 0.05, 0.4}, paint= "red"}, {"rod", at= {-0.45, -0.3, 0}, to= {-0.45, 0.3, 0.56}, thick= 0.03, paint= "steel", times= 2, step= {0.9, 0, 0}}, {"rod", at= {-0.45, 0.36, 0}, to= {-0.45, 0.36, 1.36}, thick= 0.03, paint= "steel", times= 2, step= {0.9, 0, 0}}}},
}
