-- Who stands in the portals around the tree. The ground is at 96.
return {
  {folder= "image/interface/seasonal/new_year/", isClosed= true, draw= "beast", frame= {0, 0, 200}, files= {
    -- The Nutcracker
    ny_contract1= {parts= {
      {"c8d0d8", 38,10, 46,-56, line= 3.5},
      {"f0e8d8", 10,26, 10,66, line= 16, both= true}, {"201c20", 2,62, 19,62, 19,86, 26,96, 2,96, sharp= true, both= true},
      {"b02420", 28,-22, 34,14, line= 12, both= true}, {"f0e8d8", oval= {35, 20, 7}, both= true},
      {"c42c24", 0,-32, 22,-30, 21,8, 26,34, 0,32, half= true, shadow= 0.4, marks= {{"201c20", -24,14, 24,14, line= 7, soft= 0.2}, {"e8b848", -12,-18, 12,-18, line= 2.4, soft= 0.2}, {"e8b848", -11,-9, 11,-9, line= 2.4, soft= 0.2}, {"e8b848", -10,0, 10,0, line= 2.4, soft= 0.2}, {"e8b848", oval= {0, 14, 5, 4}, soft= 0.2}}},
      {"e8b848", oval= {27, -27, 10, 5}, both= true, shadow= 0.4}, {"f4f0e8", oval= {19, -48, 7, 16}, both= true, fur= 5},
      {"f0c098", 0,-68, 17,-66, 18,-38, 12,-30, 0,-29, half= true, round= 0.6, shadow= 0.4, marks= {{"ffffff", oval= {7.5, -56, 4, 3.4}, both= true, soft= 0.2}, {"203050", oval= {7.5, -56, 2}, both= true, soft= 0.2}, {"e06050", oval= {12, -47, 4}, both= true, soft= 1},
        {"501410", -9,-38, 9,-38, line= 8, soft= 0.2}, {"ffffff", -8,-40, 8,-40, line= 2.6, soft= 0.2}, {"ffffff", -8,-36, 8,-36, line= 2.6, soft= 0.2}, {"201410", 0,-47, 7,-44, 13,-47, line= 2.4, both= true, soft= 0.2}}},
      {"24202c", -21,-96, 21,-96, 19,-63, -19,-63, sharp= true, shadow= 0.4, marks= {{"e8b848", -20,-67, 20,-67, line= 4, soft= 0.2}, {"e8b848", oval= {0, -82, 6, 7}, soft= 0.2}}}}},
    -- The chieftain of the ice brigands
    ny_contract2= {parts= {
      {"5a4028", 50,-50, 46,94, line= 4}, {"a8e0f8", 50,-52, 62,-66, 72,-44, 64,-20, 50,-32},
      {"384050", 13,40, 17,78, line= 20, both= true}, {"a8acb4", oval= {19, 86, 15, 11}, both= true, fur= 5},
      {"46607c", 30,-30, 46,-4, 46,8, line= 17, both= true}, {"3a2c24", oval= {47, 14, 8}, both= true},
      {"54749a", 0,-44, 30,-36, 32,10, 38,54, 0,56, half= true, shadow= 0.4, marks= {{"b02c24", -34,12, 34,16, line= 9, soft= 0.3}, {"d8dce4", 0,-40, 2,56, line= 6, soft= 1}}},
      {"d8dce4", -36,54, 36,54, line= 9, fur= 5}, {"c8ccd4", oval= {0, -38, 33, 11}, fur= 8, from= {0, -56}},
      {"b8d0e0", oval= {0, -56, 15, 17}, round= 0.6, shadow= 0.4, marks= {{"101820", oval= {-6, -59, 2}, soft= 0.2}, {"101014", oval= {6, -59, 4.6}, soft= 0.2}, {"101014", -14,-68, 15,-54, line= 1.4, soft= 0.2}}},
      {"e4f4ff", 0,-52, 15,-51, 15,-34, 10,-22, 6,-30, 0,-12, half= true, sharp= true, shadow= 0.4, marks= {{"304050", -5,-45, 5,-46, line= 1.6, soft= 0.3}}},
      {"4c4850", 0,-92, 18,-88, 19,-68, 0,-67, half= true, fur= 5, from= {0, -70}, shadow= 0.4, marks= {{"b02c24", -18,-72, 18,-86, line= 5, soft= 0.4}}}}},
    -- The snow giant
    ny_contract3= {parts= {
      {"c0d0e4", oval= {24, 74, 21, 23}, both= true}, {"c8d8ec", 44,-34, 58,6, 56,30, line= 26, both= true}, {"d8e4f4", oval= {56, 42, 17}, both= true, shadow= 0.3},
      {"e0eaf8", 0,-58, 42,-48, 46,0, 38,52, 0,66, half= true, shadow= 0.4, marks= {{"242830", oval= {0, -8, 4}, soft= 0.3}, {"242830", oval= {1, 12, 4}, soft= 0.3}, {"242830", oval= {0, 32, 4}, soft= 0.3}}},
      {"90d0f0", 30,-50, 40,-78, 44,-52, 60,-66, 56,-36, sharp= true, both= true, shadow= 0.3},
      {"eef4fc", oval= {0, -56, 25, 23}, shadow= 0.5, marks= {{"182030", 5,-59, 17,-65, 15,-56, both= true, sharp= true, soft= 0.3}, {"182030", -14,-42, -7,-46, 0,-42, 7,-46, 14,-42, line= 3.6, sharp= true, soft= 0.3}}},
      {"e87820", -2,-57, -2,-49, -24,-50, sharp= true, shadow= 0.3}, {"70787c", -12,-97, 16,-94, 20,-70, -20,-74, sharp= true, shadow= 0.4}}},
    -- The Pole Star
    ny_contract4= {parts= {
      {"a8d0ff", 0,-40, 40,-60, 20,-20, 40,20, 0,0, half= true, sharp= true},
      {"ffe490", 0,-94, 17,-37, 68,-20, 17,-3, 0,60, half= true, sharp= true, glow= 8},
      {"fff6d8", oval= {0, -20, 20}, round= 0.4, marks= {{"604020", 4,-23, 8,-26, 12,-23, line= 1.6, both= true, soft= 0.2}, {"f09878", oval= {12, -15, 4}, both= true, soft= 1.5}, {"a04030", -5,-12, 0,-9, 5,-12, line= 1.6, soft= 0.2}}}}},
    -- The Firebird
    ny_contract5= {parts= {
      {"d03818", 2,20, 30,40, 52,80, 26,72, 10,48, both= true, fur= 8, from= {0, 0}, marks= {{"ffd850", oval= {36, 66, 7}, soft= 1}, {"2878b0", oval= {36, 66, 3.4}, soft= 0.4}}},
      {"f06820", 0,20, 13,60, 10,86, 0,94, half= true, fur= 8, from= {0, 0}, marks= {{"ffd850", oval= {0, 76, 7}, soft= 1}, {"2878b0", oval= {0, 76, 3.4}, soft= 0.4}}},
      {"e04418", 10,-18, 30,-50, 66,-82, 62,-52, 68,-46, 56,-26, 60,-18, 40,-2, 12,10, both= true, fur= 11, from= {0, 0}, glow= 4, marks= {{"ffc030", 12,-8, 32,-34, 54,-62, line= 14, soft= 5}}},
      {"ffb028", 0,-30, 14,-14, 16,10, 0,36, half= true, fur= 5, from= {0, -50}, shadow= 0.3}, {"ffb830", 0,-22, 4,-42, 0,-56, line= 11},
      {"e03018", 0,-64, 2,-86, 7,-70, 18,-82, 12,-66, 22,-66, 6,-56, sharp= true}, {"ffc840", oval= {-1, -59, 10, 9}, marks= {{"201008", oval= {-4, -61, 1.8}, soft= 0.2}}}, {"a04818", -9,-62, -23,-56, -9,-54, sharp= true}}},
    -- The Winter Queen
    ny_contract6= {parts= {
      {"4870b8", 0,-44, 28,-36, 48,40, 64,94, 0,92, half= true}, {"c0e8ff", 40,-50, 42,94, line= 2.6}, {"e0f6ff", 40,-78, 48,-60, 40,-44, 32,-60, sharp= true},
      {"c8e4f8", 0,-40, 16,-36, 11,-4, 26,44, 40,95, 0,97, half= true, shadow= 0.5, marks= {{"78a8e0", 6,0, 14,50, 22,96, line= 3, both= true, soft= 1.5}, {"ffffff", 0,-30, 0,96, line= 5, soft= 1}, {"4870b8", -12,-4, 0,1, 12,-4, line= 4, soft= 0.3}}},
      {"b0d4f4", 18,-32, 28,-10, 38,-14, line= 9, shadow= 0.3}, {"b0d4f4", -18,-32, -26,-8, -8,4, line= 9, shadow= 0.3}, {"f0e4e4", oval= {40, -15, 4.4}}, {"f0e4e4", oval= {-4, 5, 4.4}},
      {"f4f8ff", oval= {0, -38, 24, 7}, fur= 6, from= {0, -50}}, {"dce4f4", 0,-74, 14,-68, 18,-42, 0,-42, half= true, fur= 6, from= {0, -80}},
      {"f4e4e4", oval= {0, -56, 10.5, 13}, round= 0.5, shadow= 0.3, marks= {{"284878", 2.5,-57, 5,-58.4, 8,-58, line= 1.7, both= true, soft= 0.2}, {"9060a0", oval= {0, -48.5, 3, 1.2}, soft= 0.2}}},
      {"90d8ff", 0,-98, 5,-78, 13,-90, 13,-76, 23,-82, 13,-64, 0,-67, half= true, sharp= true, shadow= 0.3}}},
  }},

  -- The helpers, each also as the shadow that he is until he has been won.
  {folder= "image/interface/seasonal/new_year/", isClosed= true, draw= "beast", frame= {0, 0, 200}, files= {ny_helper1= {}, ny_helper1_shadow= {isShadow= true}}, parts= {
    {"f0e8d8", 10,52, 12,86, line= 10, both= true, marks= {{"c42c24", 0,62, 24,62, line= 4, soft= 0.2}, {"c42c24", 0,74, 24,74, line= 4, soft= 0.2}}}, {"6a4020", 4,86, 20,86, 36,82, 28,96, 4,96, both= true},
    {"2c7c3c", 0,-6, 20,0, 28,56, 14,50, 0,58, half= true, shadow= 0.4}, {"287038", 20,4, 34,22, 24,36, line= 10, both= true},
    {"b08048", -24,14, 24,14, 24,46, -24,46, sharp= true, round= 0.4, shadow= 0.5, marks= {{"c42c24", 0,12, 0,48, line= 6, soft= 0.2}, {"c42c24", -26,29, 26,29, line= 6, soft= 0.2}}}, {"f0c098", oval= {24, 37, 5.5}, both= true},
    {"e8b088", 14,-26, 40,-36, 18,-12, both= true, sharp= true},
    {"f0c098", oval= {0, -20, 19, 18}, round= 0.6, shadow= 0.4, marks= {{"e8f0f4", oval= {7, -22, 5}, both= true, soft= 0.2}, {"201810", oval= {7, -22, 2}, both= true, soft= 0.2}, {"e07860", oval= {0, -15, 3}, soft= 0.6}, {"702818", -6,-10, 0,-7.5, 6,-10, line= 1.4, soft= 0.2}}},
    {"349048", -20,-32, -8,-60, 14,-74, 34,-62, 16,-58, 20,-32, shadow= 0.4}, {"c42c24", -19,-33, 19,-33, line= 6}, {"e8b848", oval= {36, -58, 5}},
  }},
  {folder= "image/interface/seasonal/new_year/", isClosed= true, draw= "beast", frame= {0, 0, 200}, files= {ny_helper2= {}, ny_helper2_shadow= {isShadow= true}}, parts= {
    {"e4e4dc", oval= {0, 54, 38, 40}, fur= 6, from= {0, 0}}, {"ecece4", oval= {34, 82, 16, 14}, both= true, fur= 4, shadow= 0.4, marks= {{"50484c", oval= {35, 84, 7, 6}, soft= 0.5}}},
    {"f08820", oval= {0, 54, 13}, shadow= 0.4}, {"f0f0e8", 32,28, 30,46, 17,54, line= 16, both= true, fur= 4, shadow= 0.4},
    {"c42c24", -26,20, 0,27, 26,20, line= 10, shadow= 0.4}, {"e8e8e0", oval= {25, -32, 10}, both= true, fur= 3, marks= {{"a89090", oval= {25, -32, 5}, soft= 1}}},
    {"f4f4ec", oval= {0, -7, 32, 28}, fur= 4, from= {0, 0}, shadow= 0.4}, {"fcfcf4", oval= {0, 4, 14, 11}, shadow= 0.25, marks= {{"403838", -6,9, 0,7, 6,9, line= 1.2, soft= 0.2}}},
    {"201c20", oval= {0, 0, 5.6, 4}}, {"181418", oval= {13, -12, 3.2}, both= true},
  }},
  {folder= "image/interface/seasonal/new_year/", isClosed= true, draw= "beast", frame= {0, 0, 200}, files= {ny_helper3= {}, ny_helper3_shadow= {isShadow= true}}, parts= {
    {"5a3c24", 22,-4, 44,-14, 54,-32, line= 3.4}, {"5a3c24", -22,-4, -44,8, -54,22, line= 3.4}, {"f4ecd4", 40,-54, 68,-48, 64,-28, 36,-34, sharp= true, round= 0.2, marks= {{"a08060", 40,-54, 52,-40, 68,-48, line= 1, sharp= true, soft= 0.2}}},
    {"dce8f8", oval= {0, 60, 40, 36}}, {"e4eefc", oval= {0, 8, 30, 28}, shadow= 0.35, marks= {{"242830", oval= {4, 2, 2.6}, soft= 0.2}, {"242830", oval= {4, 16, 2.6}, soft= 0.2}}},
    {"6a4020", 20,-14, -26,40, line= 4, shadow= 0.3}, {"8a5428", -48,36, -12,40, -14,68, -50,64, sharp= true, shadow= 0.5, marks= {{"5a3418", -48,48, -12,52, line= 1.4, soft= 0.2}, {"e8b848", oval= {-31, 51, 3}, soft= 0.2}}},
    {"eef4fc", oval= {0, -36, 22, 21}, shadow= 0.35, marks= {{"182030", oval= {8, -40, 2.4}, both= true, soft= 0.2}, {"182030", -9,-27, 0,-23, 9,-27, line= 1.8, soft= 0.2}}}, {"e87820", -1,-37, -1,-30, 19,-32, sharp= true},
    {"2c50a0", -24,-68, 24,-68, 19,-50, -19,-50, sharp= true, shadow= 0.4, marks= {{"e8b848", oval= {0, -60, 4}, soft= 0.2}}}, {"181c28", oval= {0, -49, 20, 3.6}},
  }},
  {folder= "image/interface/seasonal/new_year/", isClosed= true, draw= "beast", frame= {0, 0, 200}, files= {ny_helper4= {}, ny_helper4_shadow= {isShadow= true}}, parts= {
    {"b8c0cc", oval= {44, -66, 10, 8}, blend= 2}, {"b8c0cc", oval= {54, -84, 14, 10}, blend= 2}, {"dcd4c4", 28,-52, 54,-52, 54,30, 28,30, sharp= true, round= 0.4, marks= {{"a04830", 26,-48, 56,-48, line= 7, soft= 0.3}}},
    {"ece4d4", -60,22, 60,22, 60,94, -60,94, sharp= true, round= 0.4, shadow= 0.4, marks= {{"3868b0", -60,32, 60,32, line= 3, soft= 0.2}, {"a04830", -60,91, 60,91, line= 7, soft= 0.3}, {"c42c24", oval= {-36, 60, 6}, soft= 0.3}, {"3868b0", oval= {-36, 60, 2.4}, soft= 0.2}}},
    {"281410", 4,82, 4,56, 24,44, 44,56, 44,82, round= 0}, {"ff9828", 12,80, 16,62, 22,70, 27,54, 36,80, sharp= true, glow= 5},
    {"385890", -20,18, -32,28, -32,44, line= 11, shadow= 0.3}, {"385890", -8,18, -12,28, -14,46, line= 11, shadow= 0.3}, {"c8a050", oval= {-35, 50, 9, 5}}, {"c8a050", oval= {-15, 52, 9, 5}},
    {"c83428", -28,-20, 4,-20, 8,20, -32,20, shadow= 0.4}, {"c83428", -28,-14, -44,-22, -48,-38, line= 9}, {"f0c098", oval= {-49, -43, 5}}, {"b82c22", 4,-14, 16,4, 18,16, line= 9},
    {"f0c098", oval= {-12, -36, 14, 15}, round= 0.6, shadow= 0.3, marks= {{"302018", oval= {-17, -37, 1.7}, soft= 0.2}, {"302018", oval= {-7, -37, 1.7}, soft= 0.2}, {"802818", -18,-29, -12,-26, -6,-29, line= 1.5, soft= 0.2}}},
    {"e0b048", oval= {-12, -49, 16, 7}, fur= 6, from= {-12, -58}},
  }},
  {folder= "image/interface/seasonal/new_year/", isClosed= true, draw= "beast", frame= {0, 0, 200}, files= {ny_helper5= {}, ny_helper5_shadow= {isShadow= true}, father_frost1= {width= 600, height= 800}}, parts= {
    {"8a5428", -40,26, -60,44, -70,78, -54,94, -24,92, -26,44}, {"c0dcf0", 52,-62, 52,96, line= 3.6}, {"ffe490", 52,-92, 56,-78, 68,-74, 56,-70, 52,-56, 48,-70, 36,-74, 48,-78, sharp= true, glow= 4},
    {"c02824", 0,-48, 26,-40, 32,10, 44,88, 0,92, half= true, shadow= 0.4, marks= {{"e8b848", -34,14, 0,19, 34,14, line= 7, soft= 0.3}, {"f0e0d0", oval= {22, 60, 2}, both= true, soft= 0.3}, {"f0e0d0", oval= {18, 42, 2}, both= true, soft= 0.3}}},
    {"f0f0f0", 0,22, 0,84, line= 10, fur= 4}, {"f0f0f0", -40,87, 0,90, 40,87, line= 12, fur= 4},
    {"b82420", 26,-32, 38,-10, 46,-10, line= 16, shadow= 0.3}, {"b82420", -26,-32, -38,-4, -40,14, line= 16, shadow= 0.3}, {"3868b0", oval= {52, -11, 7, 8}}, {"3868b0", oval= {-40, 25, 7, 8}},
    {"f0b898", oval= {0, -57, 14, 14}, round= 0.6, marks= {{"203048", oval= {5.6, -59, 1.7}, both= true, soft= 0.2}, {"e87868", oval= {9, -53, 4}, both= true, soft= 1.4}}},
    {"f6f6f6", 0,-50, 15,-52, 20,-30, 11,-6, 0,6, half= true, fur= 8, from= {0, -62}, shadow= 0.4}, {"ffffff", 1,-50, 8,-49, 14,-44, line= 5, both= true, shadow= 0.3}, {"e07060", oval= {0, -54, 3.6}},
    {"c42c24", 0,-90, 13,-85, 17,-68, 0,-68, half= true}, {"f4f4f4", -15,-68, 0,-70, 15,-68, line= 9, fur= 3, shadow= 0.3},
  }},
}
