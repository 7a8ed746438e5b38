-- The boxes and packs of the seasons, and what their gifts and armours are shown with.
return {
  -- Coffins: of oak, a ghost's, and one of purple velvet
  {folder= "image/shop/lootbox/", draw= "beast", width= 640, height= 640, frame= {0, 0, 220}, files= {
    coffin1= {look= {"shut", "oak"}}, coffin2= {look= {"shut", "ghost"}}, coffin3= {look= {"shut", "velvet"}}, coffin_open= {look= "open"},
  }, parts= {
    {"3a2620", -88,-22, -90,-54, -48,-82, 88,-58, 90,-28, -46,-30, sharp= true, round= 0.15, look= "open",
      marks= {{"7a1c2c", -80,-26, -82,-50, -46,-73, 81,-53, 82,-30, sharp= true, soft= 0.6}}},
    {"3c2820", -92,6, -44,22, -44,58, -90,40, sharp= true, round= 0.1, marks= {{"1c120e", -92,23, -44,40, line= 1.2, soft= 0.3}}},
    {"5c3e2c", -44,22, 92,4, 90,38, -44,58, sharp= true, round= 0.1,
      marks= {{"241610", -44,34, 92,16, line= 1.2, soft= 0.3}, {"241610", -44,46, 92,27, line= 1.2, soft= 0.3}}},
    {"c89c48", -22,33, -18,43, 2,40, 6,29, line= 2.6, shadow= 0.5}, {"c89c48", 46,23, 50,33, 68,30, 71,20, line= 2.6, shadow= 0.5},
    {"70503a", -90,-14, -48,-32, 88,-20, 92,4, -44,22, -92,6, sharp= true, round= 0.1},
    {"7cf0c0", -82,-10, -47,-25, 82,-15, 84,0, -43,15, -83,2, sharp= true, round= 0, glow= 8, look= "open", marks= {{"f0fff8", oval= {-14, -5, 48, 9}, soft= 6}}},
    {"2a1a14", -96,-4, -45,12, 96,-6, 96,4, -45,24, -96,7, sharp= true, round= 0.1, shadow= 0.6, look= "shut"},
    {"9a6234", -93,-25, -49,-44, 91,-31, 96,-5, -45,14, -96,-3, sharp= true, round= 0.3, look= "oak"},
    {"3c7c74", -93,-25, -49,-44, 91,-31, 96,-5, -45,14, -96,-3, sharp= true, round= 0.3, look= "ghost"},
    {"643a8c", -93,-25, -49,-44, 91,-31, 96,-5, -45,14, -96,-3, sharp= true, round= 0.3, look= "velvet"},
    {"d6a848", -84,-21, -48,-36, 83,-26, 86,-10, -45,6, -86,-8, -84,-21, line= 1.6, sharp= true, look= "shut"},
    {"e8dcc0", 2,-24, 48,-11, line= 4, shadow= 0.5, look= "shut"}, {"e8dcc0", 4,-7, 46,-24, line= 4, shadow= 0.5, look= "shut"},
    {"4c7a2c", -42,-54, -40,-63, -34,-66, line= 4.5, look= "shut"},
    {"e87c1c", oval= {-42, -32, 29, 24}, shadow= 0.6, look= "shut", marks= {
      {"9c4410", -52,-54, -59,-32, -52,-10, line= 1.6, soft= 0.8}, {"9c4410", -32,-54, -25,-32, -32,-10, line= 1.6, soft= 0.8},
      {"301008", -58,-32, -53,-43, -46,-32, sharp= true, soft= 0.2}, {"301008", -38,-32, -31,-43, -26,-32, sharp= true, soft= 0.2},
      {"301008", -60,-26, -51,-22, -47,-26, -42,-21, -37,-26, -33,-22, -24,-26, -32,-14, -52,-14, sharp= true, soft= 0.2}}},
  }},
  -- Presents: red, green and blue
  {folder= "image/shop/lootbox/new_year/", draw= "beast", width= 512, height= 512, frame= {0, 0, 200}, files= {
    present1= {look= {"red", "shut", "red_lid"}}, present1_open= {look= {"red", "open"}},
    present2= {look= {"green", "shut", "green_lid"}}, present2_open= {look= {"green", "open"}},
    present3= {look= {"blue", "shut", "blue_lid"}}, present3_open= {look= {"blue", "open"}},
  }, parts= {
    {"c02830", -66,-18, 0,-40, 66,-18, 64,56, 0,84, -64,56, sharp= true, round= 0.1, look= "red"},
    {"2c8848", -66,-18, 0,-40, 66,-18, 64,56, 0,84, -64,56, sharp= true, round= 0.1, look= "green"},
    {"3068c0", -66,-18, 0,-40, 66,-18, 64,56, 0,84, -64,56, sharp= true, round= 0.1, look= "blue"},
    {"30141c", 0,8, 0,83, line= 1.2},
    {"f0c050", 26,-3, 40,-8, 39,67, 26,73, sharp= true, both= true, round= 0.3, shadow= 0.4},
    {"fff4e8", oval= {13, 36, 3.4}, both= true}, {"fff4e8", oval= {13, 62, 3.4}, both= true},
    {"fff4e8", oval= {53, 18, 3.4}, both= true}, {"fff4e8", oval= {52, 44, 3.4}, both= true},
    {"ffe8a0", -59,-18, 0,-37, 59,-18, 0,4, sharp= true, round= 0, glow= 8, look= "open", marks= {{"ffffff", oval= {0, -17, 30, 10}, soft= 6}}},
    {"e03c40", -72,-32, 0,-56, 72,-32, 72,-12, 0,16, -72,-12, sharp= true, round= 0.1, shadow= 0.6, look= "red_lid"},
    {"3ca85c", -72,-32, 0,-56, 72,-32, 72,-12, 0,16, -72,-12, sharp= true, round= 0.1, shadow= 0.6, look= "green_lid"},
    {"4484e0", -72,-32, 0,-56, 72,-32, 72,-12, 0,16, -72,-12, sharp= true, round= 0.1, shadow= 0.6, look= "blue_lid"},
    {"30141c", 71,-32, 0,-5, 0,15, line= 1.2, sharp= true, both= true, look= "shut"},
    {"f0c050", -42,-42, -29,-47, 42,-21, 42,0, 27,6, 27,-15, sharp= true, both= true, round= 0.3, shadow= 0.4, look= "shut"},
    {"f8cc58", 2,-36, 14,-66, 38,-78, 48,-60, 30,-40, both= true, shadow= 0.5, look= "shut", marks= {{"8c5c14", oval= {27, -57, 14, 5, -42}, soft= 1.2}}},
    {"ffd868", oval= {0, -37, 10, 9}, shadow= 0.5, look= "shut"},
  }},
  -- Where an armour burns or snows: around a standing man, who is seen through it
  {folder= "image/armor_mask/", draw= "beast", ending= "jpg", width= 256, height= 450, frame= {0, 0, 200}, files= {demon_armor= {}}, parts= {
    {"000000", -70,-110, 70,-110, 70,110, -70,110, sharp= true, round= 0, marks= {
      {"ffffff", 0,-91, 20,-80, 26,-60, 42,-46, 44,16, 33,36, 30,86, 0,92, -30,86, -33,36, -44,16, -42,-46, -26,-60, -20,-80, soft= 7},
      {"282828", 0,-86, 9,-78, 9,-60, 20,-52, 20,10, 15,80, -15,80, -20,10, -20,-52, -9,-60, -9,-78, soft= 5}}},
  }},
  {folder= "image/interface/seasonal/", isClosed= true, draw= "plate", files= {
    season_button= {ground= "white_paper", rim= "steel", rimSize= 0.06},
    ["new_year/ny_gift_bg"]= {ground= "light_paper", rim= "red", rimSize= 0.025, radius= 0.04, stitches= 0.05},
    ["halloween/halloween_soul_bg"]= {ground= "dark_leather", rim= "ghost", rimSize= 0.04, radius= 0.3},
  }},
  {folder= "image/shop/goods/", draw= "object", files= {
    halloween_heap1= {"ghost", "ghost", x= 0.4, y= 0.45, size= 0.7, with= {{"crown-coin", "orange", x= 0.72, y= 0.7, size= 0.48}}},
    halloween_heap2= {"pumpkin-lantern", "orange", y= 0.44, size= 0.82, with= {{"ghost", "ghost", x= 0.24, y= 0.74, size= 0.44}, {"crown-coin", "orange", x= 0.76, y= 0.76, size= 0.42}}},
    new_year_heap1= {"gingerbread-man", "bread white", x= 0.4, y= 0.45, size= 0.7, with= {{"ringing-bell", "gold", x= 0.72, y= 0.7, size= 0.48}}},
    new_year_heap2= {"swap-bag", "red gold", y= 0.44, size= 0.82, with= {{"gingerbread-man", "bread white", x= 0.24, y= 0.74, size= 0.44}, {"ringing-bell", "gold", x= 0.76, y= 0.76, size= 0.42}}},
    emba_heap1= {"@floppy", "black pale", x= 0.4, y= 0.45, size= 0.7, with= {{"@floppy", "blue pale", x= 0.72, y= 0.7, size= 0.48}}},
    emba_heap2= {"strongbox", "khaki steel", y= 0.44, size= 0.82, with= {{"@floppy", "black pale", x= 0.24, y= 0.74, size= 0.44}, {"@floppy", "blue pale", x= 0.76, y= 0.76, size= 0.42}}},
  }},
  {folder= "image/interface/seasonal/new_year/", draw= "scene", place= "winter", sky= "frost", vignette= 0.5, horizon= 0.54, files= {
    ny_background2= {sun= {0.66, 0.1}, things= {{"light", x= 0.5, y= 0.7, size= 0.6, strength= 0.4}}},
    ny_background3= {sun= {0.62, 0.14}, seed= 3},
    ny_background4= {sun= {0.06, 0.1}, seed= 4, things= {{"light", x= 0.25, y= 0.55, size= 0.7, strength= 0.5}}},
  }, layers= {{"hills", y= 0.55, size= 0.16, far= 0.7}, {"spruces", y= 0.55, size= 0.24, far= 0.3}, {"ground", kind= "snow", wet= 0}, {"mist", y= 0.56, size= 0.06, strength= 0.4}}},
  {folder= "image/interface/seasonal/emba/", draw= "scene", place= "swamp", sky= "toxic", files= {
    emba_bg_shop= {things= {{"model", model= "cooling_towers", x= 0.5, y= 0.74, size= 0.55, far= 0.3}}}}},
}
