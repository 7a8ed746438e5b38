-- The wheel of fortune: the money that flies, in three ways each, and the hostess in her four moods.
return {
  {folder= "image/shop/animation/", draw= "object", hasWords= true, like= "image/items/", width= 128, files= {
    caps1= {"bottle-cap", "gold"}, caps2= {"bottle-cap", "gold", turn= 40}, caps3= {"bottle-cap", "gold", turn= 100},
    black_ruble1= {"banknote", "steel"}, black_ruble2= {"banknote", "steel", turn= 40}, black_ruble3= {"banknote", "steel", turn= 100},
    iron_nut1= {"hexagonal-nut", "steel"}, iron_nut2= {"hexagonal-nut", "steel", turn= 40}, iron_nut3= {"hexagonal-nut", "steel", turn= 100},
    ration_card1= {"ticket", "paper"}, ration_card2= {"ticket", "paper", turn= 40}, ration_card3= {"ticket", "paper", turn= 100},
  }},

  {folder= "image/interface/npc_base/", isClosed= true, draw= "beast", frame= {0, 100, 450}, files= {
    wheel_girl1= {look= "idle"}, wheel_girl2= {look= "spin"}, wheel_girl3= {look= "win"}, wheel_girl4= {look= "big_win"},
  }, parts= {
    -- Hair, skirt, neck and blouse
    {"6e2c14", 0,-52, 30,-46, 46,-16, 50,30, 54,66, 34,82, 0,70, half= true, fur= 16, from= {0, -110}},
    {"2e2a38", 0,196, 40,198, 58,250, 74,330, 0,330, half= true, marks= {{"15131a", 20,220, 30,330, line= 5, both= true, soft= 4}}},
    {"c8906c", 0,30, 14,34, 15,62, 44,80, 30,112, 0,120, half= true, round= 0.5, marks= {{"8a543c", oval= {0, 50, 18, 10}, soft= 4}}},
    {"e6ddc8", 0,104, 14,92, 22,70, 54,80, 54,130, 42,200, 0,204, half= true, shadow= 0.3},
    {"8e2a20", 3,142, 20,118, 32,72, 48,77, 49,116, 52,146, 40,190, 46,214, 16,224, 2,208, both= true, shadow= 0.5,
      marks= {{"d6a040", 4,208, 4,142, 20,118, 32,72, line= 4, soft= 0.3}, {"d6a040", 22,188, 36,186, line= 2, soft= 0.3}}},
    {"d6a040", oval= {0, 156, 3.6}, shadow= 0.4}, {"d6a040", oval= {0, 176, 3.6}, shadow= 0.4}, {"d6a040", oval= {0, 196, 3.6}, shadow= 0.4},
    {"b8281c", -17,68, -10,82, 0,87, 10,82, 17,68, line= 3.5, shadow= 0.3}, {"d6a040", oval= {0, 92, 5.5}, shadow= 0.3},

    -- Arms: on the hips, towards the wheel, one raised, both raised
    {"c8906c", 84,150, 70,180, 50,200, line= 17, look= {"idle", "spin", "win"}, round= 0.6},
    {"c8906c", oval= {45, 204, 13, 9, -30}, look= {"idle", "spin", "win"}, round= 0.6, shadow= 0.3},
    {"e6ddc8", 56,94, 72,118, 84,146, line= 27, look= {"idle", "spin", "win"}, shadow= 0.3},
    {"c8906c", -84,150, -70,180, -50,200, line= 17, look= "idle", round= 0.6},
    {"c8906c", oval= {-45, 204, 13, 9, 30}, look= "idle", round= 0.6, shadow= 0.3},
    {"e6ddc8", -56,94, -72,118, -84,146, line= 27, look= "idle", shadow= 0.3},
    {"c8906c", -84,138, -106,120, -122,100, line= 16, look= "spin", round= 0.6},
    {"c8906c", -116,104, -126,104, -146,86, -143,80, -129,86, -124,76, -118,80, look= "spin", round= 0.6},
    {"e6ddc8", -56,94, -68,116, -80,136, line= 27, look= "spin", shadow= 0.3},
    {"c8906c", -92,116, -98,84, -96,56, line= 16, look= "win", round= 0.6},
    {"c8906c", -104,58, -108,40, -103,20, -93,18, -89,36, -80,32, -80,42, -88,58, look= "win", round= 0.6},
    {"e6ddc8", -56,94, -72,108, -88,118, line= 27, look= "win", shadow= 0.3},
    {"c8906c", 94,46, 102,14, 102,-18, line= 16, both= true, look= "big_win", round= 0.6},
    {"c8906c", 110,-14, 114,-34, 109,-54, 99,-56, 95,-38, 86,-42, 86,-32, 94,-14, both= true, look= "big_win", round= 0.6},
    {"e6ddc8", 54,92, 74,74, 90,52, line= 27, both= true, look= "big_win", shadow= 0.3},

    -- Face
    {"d6a040", 36,18, 32,28, 37,35, 42,28, 36,18, line= 1.8, both= true},
    {"dca680", 0,-42, 24,-36, 34,-10, 33,16, 24,38, 10,50, 0,52, half= true, round= 0.55, shadow= 0.45, marks= {
      {"d8766a", oval= {21, 19, 9, 6}, both= true, soft= 4, strong= 0.65},
      {"96604c", oval= {15, -4, 10, 5}, both= true, soft= 2.5, strong= 0.7},
      {"a86c50", 3.5,0, 5,12, 5.5,18, line= 2.4, soft= 1.5, strong= 0.8},
      {"f4cca8", -0.6,2, -0.6,16, line= 3, soft= 1.4},
      {"84482f", -5,19, 0,21.5, 5,19, line= 1.6, soft= 0.7},
      {"5a2410", 7,-11, 17,-15, 27,-11, line= 2.2, both= true, soft= 0.4},
      {"5a2c1c", oval= {-17, 29, 0.9}, soft= 0.2}}},
    {"f0eadc", 7.5,1, 12,-4, 19,-4.5, 24,-1, 18,3, 12,3, both= true, round= 0, look= {"idle", "spin", "win"}},
    {"4c7a54", oval= {15.4, -0.8, 3.8}, both= true, round= 0, look= {"idle", "spin", "win"}, marks= {{"0a0806", oval= {15.4, -0.8, 1.8}, soft= 0.2}}},
    {"1e120c", 7.5,1, 12,-4, 19,-4.6, 24,-1.6, 27,-3.6, line= 1.8, both= true, round= 0, look= {"idle", "spin", "win"}},
    {"ffffff", oval= {14.2, -2, 0.8}, round= 0, look= {"idle", "spin", "win"}},
    {"ffffff", oval= {-16.6, -2, 0.8}, round= 0, look= {"idle", "spin", "win"}},
    {"1e120c", 8,1.5, 15,-3, 23,1, 26,0, line= 2, both= true, round= 0, look= "big_win"},
    {"a82820", 0,29, 4,28, 12.5,29.5, 7,35.5, 0,37, half= true, round= 0.5, look= "idle",
      marks= {{"40100c", -12,29.6, 0,32.4, 12,29.6, line= 1, soft= 0.3}}},
    {"a82820", oval= {0, 33, 6.4, 5.8}, round= 0.5, look= "spin", marks= {{"30100c", oval= {0, 33, 3, 2.6}, soft= 0.3}}},
    {"a82820", 0,28, 4,27, 14.5,27, 9,38, 0,41.5, half= true, round= 0.3, look= {"win", "big_win"},
      marks= {{"30100c", 0,30, 12,28.4, 7,36, 0,38, half= true, soft= 0.2}, {"f6f0e2", 0,30.2, 11,28.8, 8,32.6, 0,34, half= true, soft= 0.2}}},
    {"94421c", -10,-50, 20,-48, 40,-24, 42,14, 35,22, 31,-10, 14,-26, -6,-34, fur= 11, from= {-26, -62}, shadow= 0.4},
    {"9c4a20", -6,-50, -28,-44, -41,-20, -42,14, -35,22, -31,-8, -20,-26, -8,-34, fur= 11, from= {0, -70}, shadow= 0.4},
    {"b8281c", -38,-30, -22,-48, 0,-53, 22,-48, 38,-30, line= 8, shadow= 0.4},
    {"b8281c", 20,-50, 22,-70, 36,-68, 30,-52, 50,-54, 48,-40, shadow= 0.4},
  }},
}
