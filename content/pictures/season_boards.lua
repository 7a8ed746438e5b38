-- The boards of the seasons, and the pages that explain them.
return {
  {folder= "image/interface/seasonal/halloween/", isClosed= true, draw= "scene", place= "night", sky= "witching", files= {
    background2= {sun= {0.5, 0.3}, things= {{"model", model= "church_house", x= 0.5, y= 0.7, size= 0.34, far= 0.3}, {"tree", x= 0.06, y= 0.95, size= 1, leaves= 0}, {"tree", x= 0.96, y= 0.95, size= 0.9, leaves= 0},
      {"tombstone", x= 0.25, y= 0.76, size= 0.09, far= 0.1}, {"tombstone", x= 0.76, y= 0.75, size= 0.08, far= 0.1}, {"bat", x= 0.43, y= 0.08, size= 0.06, flies= true}, {"bat", x= 0.56, y= 0.07, size= 0.045, flies= true},
      {"pumpkin-lantern", x= 0.31, y= 0.93, size= 0.12, paint= "orange"}, {"light", x= 0.31, y= 0.87, size= 0.22}, {"pumpkin-lantern", x= 0.69, y= 0.94, size= 0.1, paint= "orange", mirror= true}, {"light", x= 0.69, y= 0.89, size= 0.2}}},
    halloween_info_bg_1= {sun= {0.82, 0.16}, things= {{"tree", x= 0.04, y= 1, size= 1, leaves= 0}, {"bat", x= 0.76, y= 0.12, size= 0.07, flies= true}, {"light", x= 0.5, y= 0.5, size= 0.9, strength= 0.35}}},
    halloween_info_bg_2= {sun= {0.18, 0.16}, things= {{"tree", x= 0.96, y= 1, size= 1, leaves= 0}, {"bat", x= 0.24, y= 0.12, size= 0.07, flies= true}, {"light", x= 0.5, y= 0.5, size= 0.9, strength= 0.35}}},
    halloween_fog= {draw= "festive", kind= "fog", paint= "violet"}, dark_chain= {draw= "festive", kind= "chain", paint= "iron"}, portal_bg= {draw= "festive", kind= "vortex", paint= "ghost"},
    contract_scroll= {draw= "object", [1]= "tied-scroll", [2]= "paper red"},
    shield_glow= {draw= "light", kind= "flicker", paint= "white", strength= 2.6},
    shield_mask= {draw= "light", kind= "ring", paint= "white", ending= "jpg", width= 256},
    cauldron_mask1= {draw= "light", kind= "flicker", paint= "white", strength= 1.8, ending= "jpg", width= 256},
    cauldron_mask2= {draw= "light", kind= "flicker", paint= "white", strength= 2, ending= "jpg", width= 256, seed= 2},
  }},
  -- The cauldron, simmering and boiling over
  {folder= "image/interface/seasonal/halloween/", isClosed= true, draw= "beast", frame= {0, 0, 250}, files= {cauldron1= {look= "calm"}, cauldron2= {look= "boiling"}}, parts= {
    {"26222a", 44,40, 62,78, line= 13, both= true},
    {"4a4650", 76,-24, 92,-18, 92,2, 78,4, line= 5, both= true},
    {"38343e", 0,-48, 58,-46, 78,-14, 76,24, 48,56, 0,64, half= true, marks= {{"d05a18", oval= {0, 68, 64, 24}, soft= 10}, {"8a8496", oval= {-46, -12, 8, 18, 20}, soft= 6, strong= 0.6}}},
    {"ffa028", 12,-6, 36,-14, 30,6, both= true, sharp= true, round= 0, glow= 4},
    {"ffa028", 0,22, 10,16, 18,24, 28,16, 42,14, 30,36, 18,32, 10,42, 0,36, half= true, sharp= true, round= 0, glow= 4},
    {"55505e", oval= {0, -46, 72, 17}, shadow= 0.6},
    {"3c8a5c", oval= {0, -47, 61, 11}, round= 0, marks= {{"8ae0a0", oval= {-6, -46, 30, 5}}}},
    {"7cf0a0", -62,-44, -50,-62, -28,-60, -12,-74, 14,-66, 36,-70, 52,-58, 64,-44, 56,-16, 48,-32, 20,-28, -20,-30, -36,-18, -44,-32, look= "boiling", shadow= 0.4},
    {"b8ffd0", oval= {-24, -84, 8}, look= "boiling"}, {"b8ffd0", oval= {22, -94, 6}, look= "boiling"}, {"b8ffd0", oval= {42, -80, 4}, look= "boiling"},
    {"78d898", oval= {18, -50, 6, 5}}, {"78d898", oval= {-28, -49, 4, 3.4}},
  }},
  -- The Reaper, a clerk with his ledger; later he has put it away and raised his scythe
  {folder= "image/interface/seasonal/halloween/", isClosed= true, draw= "beast", frame= {0, 0, 210}, files= {grim_reaper= {look= "clerk"}, grim_reaper2= {look= "master"}}, parts= {
    {"5a3c24", 46,-96, 42,0, 40,100, line= 4},
    {"b8c0cc", 50,-98, 10,-103, -34,-94, -62,-70, -30,-84, 10,-89, 48,-86, marks= {{"f0f4ff", -60,-71, -30,-85, 10,-90, 46,-87, line= 2.5, soft= 0.8}}},
    {"2c2440", 0,-58, 26,-46, 34,-10, 36,40, 50,98, 34,92, 24,102, 10,94, 0,102, half= true, marks= {{"120e1c", 10,-10, 14,50, 22,98, line= 5, both= true}, {"564878", -24,-10, -27,44, -38,94, line= 4}, {"4a3e68", 0,10, -1,96, line= 3}}},
    {"a08850", -30,10, 0,16, 30,10, line= 3, shadow= 0.4}, {"a08850", 6,16, 9,34, 6,50, line= 2.4},
    {"342a4c", 18,-46, 36,-36, 48,-14, 44,16, 30,-4, shadow= 0.5}, {"e0d8c0", oval= {43, -16, 6, 7}, shadow= 0.4, marks= {{"706450", 38,-18, 49,-18, line= 0.8, soft= 0.2}, {"706450", 38,-14, 49,-14, line= 0.8, soft= 0.2}}},
    {"3c3056", -18,-46, -36,-36, -48,-8, -42,24, -26,-4, shadow= 0.5},
    {"7a241c", -58,-26, -24,-20, -28,20, -62,14, sharp= true, look= "clerk", shadow= 0.5, marks= {{"e8dcc0", -52,-14, -33,-11, line= 7, soft= 0.3}, {"e8dcc0", -25,-18, -29,19, line= 3, soft= 0.3}}},
    {"ffc860", oval= {-50, 14, 9, 12}, look= "master", glow= 9}, {"30282c", -50,-8, -50,1, line= 3, look= "master"}, {"30282c", -57,26, -43,26, line= 4, look= "master"},
    {"e0d8c0", oval= {-46, 14, 7, 5}, look= "clerk", shadow= 0.4}, {"e0d8c0", oval= {-49, -9, 6, 5}, look= "master"},
    {"3c3056", 0,-88, 16,-78, 25,-54, 20,-34, 0,-26, half= true, shadow= 0.6},
    {"0c0812", 0,-76, 13,-68, 17,-50, 10,-35, 0,-31, half= true, round= 0},
    {"e4dcc4", 0,-69, 10,-65, 13,-54, 10,-46, 7,-44, 6,-36, 0,-34, half= true, round= 0.7, marks= {{"120c14", oval= {5.6, -54, 4, 4.4}, both= true, soft= 0.3}, {"120c14", 0,-50, 2,-45, -2,-45, soft= 0.2},
      {"504438", -6,-40, 6,-40, line= 0.7, soft= 0.2}, {"504438", 2,-42, 2,-37, line= 0.6, both= true, soft= 0.2}, {"120c14", oval= {0, -72, 16, 7}, strong= 0.8}}},
    {"d6a040", 1,-54, 5.6,-59, 10.4,-54, 5.6,-49, 1,-54, line= 0.9, both= true, look= "clerk"},
    {"ffb040", oval= {5.6, -54, 1.3}, both= true, round= 0, glow= 2},
  }},

  {folder= "image/interface/seasonal/new_year/", isClosed= true, draw= "scene", place= "winter", sky= "frost", vignette= 0.5, files= {
    ny_background1= {sun= {0.5, 0.5}, horizon= 0.56, layers= {{"hills", y= 0.57, size= 0.12, far= 0.7}, {"spruces", y= 0.57, size= 0.13, far= 0.4}, {"ground", kind= "snow", wet= 0}, {"mist", y= 0.58, size= 0.06, strength= 0.4}},
      things= {{"light", x= 0.5, y= 0.78, size= 0.6, strength= 0.5}}},
    new_year_info1= {ending= "jpg", width= 1024, height= 640, sun= {0.85, 0.18}, things= {{"light", x= 0.5, y= 0.5, size= 0.9, strength= 0.3}}},
    new_year_info2= {ending= "jpg", width= 1024, height= 640, sun= {0.15, 0.18}, things= {{"light", x= 0.5, y= 0.5, size= 0.9, strength= 0.3}}},
  }},
  {folder= "image/interface/seasonal/new_year/", isClosed= true, draw= "festive", files= {
    new_year_tree= {kind= "spruce"}, ny_tree_decor1= {kind= "rain"}, ny_tree_decor2= {kind= "tinsel"}, ny_tree_garland_on= {kind= "lamps", isLit= true}, ny_tree_garland_off= {kind= "lamps"},
    ny_tree_decor3= {kind= "trinkets", things= {{"ringing-bell", "gold"}, {"candy-canes", "red white"}, {"gingerbread-man", "bread white"}, {"snowflake-2", "ice"}, {"rocket", "steel red"}, {"ringing-bell", "gold"},
      {"snowman", "white"}, {"gingerbread-man", "bread white"}, {"present", "red gold"}, {"present", "blue gold"}}},
    constellations= {kind= "constellations"}, garland_bg= {kind= "aurora"}, ny_portal= {kind= "vortex", paint= "water"}, ny_portal_top= {kind= "vortex", paint= "ice"},
    ny_light_line= {draw= "light", kind= "column", paint= "white", strength= 0.6}, round= {draw= "light", kind= "soft", paint= "white", strength= 2, black= true, width= 256},
    ny_dialog= {draw= "object", [1]= "conversation", [2]= "paper"},
  }},
  {folder= "image/", isClosed= true, draw= "beast", frame= {0, 0, 100}, files= {["interface/seasonal/new_year/ny_balls"]= {}, ["items/ny_balls"]= {},
    ["shop/animation/ny_balls"]= {width= 128}}, parts= {
    {"d6a040", -4,-38, -4,-45, 4,-45, 4,-38, line= 2}, {"d6a040", -8,-39, 8,-39, 9,-28, -9,-28, sharp= true},
    {"d02828", oval= {0, 7, 39}, round= 1.2, marks= {{"f4c860", -40,4, 0,14, 40,4, line= 9, soft= 0.3}, {"fff4e0", -38,18, 0,27, 38,18, line= 1.6, soft= 0.3}, {"fff4e0", -38,-8, 0,2, 38,-8, line= 1.6, soft= 0.3},
      {"ffffff", oval= {-16, -16, 9, 5, -40}, soft= 1.6}}},
  }},

  {folder= "image/interface/seasonal/emba/", isClosed= true, draw= "scene", place= "swamp", sky= "toxic", files= {
    emba_bg_main= {things= {{"model", model= "lab_house", x= 0.25, y= 0.86, size= 0.4, far= 0.2}, {"model", model= "cooling_towers", x= 0.78, y= 0.72, size= 0.6, far= 0.4}}},
    emba_bg_goods= {things= {{"model", model= "tank_farm", x= 0.2, y= 0.92, size= 0.36, far= 0.2}, {"model", model= "guard_tower", x= 0.94, y= 0.9, size= 0.7, far= 0.1}}},
    emba_bg_1= {draw= "plate", ground= "dark_metal", tint= "moss", tintStrength= 0.3, rim= "steel", rimSize= 0.016, radius= 0.03, rivets= 0},
    emba_bg_2= {draw= "plate", ground= "dark_metal", tint= "moss", tintStrength= 0.3, rim= "steel", rimSize= 0.02, radius= 0.03, raised= -1},
    emba_button= {draw= "plate", ground= "metal", tint= "moss", tintStrength= 0.85, rim= "iron", rimSize= 0.07},
  }},
  {folder= "image/interface/seasonal/emba/", isClosed= true, draw= "beast", frame= {0, 0, 100}, files= {floppy1= {look= "blank"}, floppy2= {look= "full"}}, parts= {
    {"3c4448", -44,-44, 34,-44, 44,-34, 44,44, -44,44, sharp= true, round= 0.3, look= "blank"}, {"e08020", -44,-44, 34,-44, 44,-34, 44,44, -44,44, sharp= true, round= 0.3, look= "full"},
    {"b8c0c4", -22,-44, 24,-44, 24,-14, -22,-14, sharp= true, round= 0.4, shadow= 0.4, marks= {{"202428", 8,-39, 17,-39, 17,-19, 8,-19, sharp= true, soft= 0.2}}},
    {"e8e0c8", -33,-4, 33,-4, 33,42, -33,42, sharp= true, round= 0.2, shadow= 0.3, marks= {{"6a9a28", -33,0, 33,0, line= 8, soft= 0.2}, {"706858", -26,15, 26,15, line= 1.4, soft= 0.2}, {"706858", -26,24, 26,24, line= 1.4, soft= 0.2}, {"706858", -26,33, 8,33, line= 1.4, soft= 0.2}}},
  }},

  {folder= "image/interface/seasonal/", isClosed= true, draw= "object", files= {
    season_help= {draw= "plate", shape= "round", ground= "wood", rim= "iron", icon= "help", size= 0.56, paint= "bone"},
    season_calendar= {"calendar", "paper red"}, season_artefact= {"upgrade", "gold"}, season_hourglass= {"hourglass", "brass ice"},
    ["easter/easter_tip1"]= {"nest-eggs", "straw red green"}, ["easter/easter_tip2"]= {"rooster", "orange red"}, ["easter/easter_tip3"]= {"large-paint-brush", "wood red"},
    ["easter/easter_tip4"]= {"easter-egg", "red yellow blue"}, ["easter/easter_tip5"]= {"two-coins", "gold"}, ["easter/easter_tip6"]= {"chicken", "bread red"},
  }},
  {folder= "image/interface/seasonal/easter/", isClosed= true, draw= "scene", sky= "spring", vignette= 0.3, files= {easter_bg_1= {place= "field"}, easter_bg_2= {place= "village"}}},
}
