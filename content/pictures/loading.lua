-- Full-screen landscapes: what players see while the game loads, and behind the first screens.
return {
  {folder= "image/loading_screen/", draw= "scene", ending= "jpg", width= 1920, height= 1080, files= {
    -- The road home: a lone survivor walks towards the setting sun, power lines over empty fields
    loading_screen_1= {sky= "dusk", sun= {0.36, 0.55}, horizon= 0.62, layers= {
      {"hills", y= 0.63, size= 0.09, far= 0.85}, {"hills", y= 0.64, size= 0.06, far= 0.7, seed= 5}, {"spruces", y= 0.635, size= 0.05, far= 0.62},
      {"mist", y= 0.63, size= 0.05, strength= 0.5}, {"ground", road= true, x= 0.4, wet= 0.7}, {"village", y= 0.645, size= 0.05, far= 0.42, from= 0.55, to= 0.86},
      {"pylons", y= 0.86, size= 0.72, far= 0.12, from= 0.9, to= 0.42}, {"mist", y= 0.66, size= 0.05, strength= 0.45, seed= 2}, {"birds", x= 0.62, y= 0.25, size= 0.013, count= 14},
      {"survivor", x= 0.415, y= 0.86, size= 0.27}, {"grass", y= 1.03, size= 0.16, roll= 0.5}, {"hogweed", y= 1.05, size= 0.46, from= 0.0, to= 0.16}}},
    -- The dead city seen from its last hill
    loading_screen_10= {sky= "storm", sun= {0.64, 0.47}, horizon= 0.66, layers= {
      {"city", y= 0.66, size= 0.3, far= 0.84}, {"model", model= "tv_mast", x= 0.53, y= 0.67, size= 0.56, far= 0.74}, {"mist", y= 0.62, size= 0.09}, {"city", y= 0.69, size= 0.36, far= 0.6, ruin= true, seed= 4},
      {"mist", y= 0.69, size= 0.08, seed= 2}, {"city", y= 0.75, size= 0.3, far= 0.34, ruin= true, seed= 9}, {"mist", y= 0.76, size= 0.07, seed= 3}, {"birds", x= 0.35, y= 0.3, size= 0.014, count= 18},
      {"ground", kind= "rubble", y= 0.86, wet= 0.2}, {"survivor", x= 0.27, y= 0.93, size= 0.36}, {"tree", x= 0.94, y= 1.0, size= 0.9}, {"grass", y= 1.03, size= 0.13}}},
    loading_screen_10_ru= {sky= "storm", sun= {0.64, 0.47}, horizon= 0.66, seed= 1, layers= {
      {"city", y= 0.66, size= 0.3, far= 0.84}, {"saint-basil-cathedral", x= 0.5, y= 0.68, size= 0.3, far= 0.7}, {"mist", y= 0.62, size= 0.09}, {"city", y= 0.69, size= 0.36, far= 0.6, ruin= true, seed= 4},
      {"mist", y= 0.69, size= 0.08, seed= 2}, {"city", y= 0.75, size= 0.3, far= 0.34, ruin= true, seed= 9}, {"mist", y= 0.76, size= 0.07, seed= 3}, {"birds", x= 0.35, y= 0.3, size= 0.014, count= 18},
      {"ground", kind= "rubble", y= 0.86, wet= 0.2}, {"survivor", x= 0.27, y= 0.93, size= 0.36}, {"tree", x= 0.94, y= 1.0, size= 0.9}, {"grass", y= 1.03, size= 0.13}}},
  }},
  {folder= "loading_screen/", draw= "scene", ending= "jpg", isFetched= true, width= 1920, height= 1080, files= {
    -- A village that nobody came back to
    loading_screen_2= {sky= "dawn", sun= {0.7, 0.48}, horizon= 0.6, layers= {
      {"hills", y= 0.61, size= 0.08, far= 0.86}, {"trees", y= 0.61, size= 0.1, far= 0.66, leaves= 0.3}, {"ground", road= true, x= 0.6, wet= 0.9}, {"village", y= 0.63, size= 0.09, far= 0.5}, {"mist", y= 0.63, size= 0.05},
      {"poles", y= 0.84, size= 0.5, from= 0.84, to= 0.6, far= 0.1}, {"cottage", x= 0.2, y= 0.86, size= 0.34, far= 0.1, ruin= true}, {"mist", y= 0.8, size= 0.08, seed= 4, strength= 0.4},
      {"model", model= "truck_wreck", x= 0.53, y= 0.78, size= 0.1, turn= 28, far= 0.2}, {"fence", y= 0.99, size= 0.17, to= 0.36}, {"grass", y= 1.04, size= 0.17}}},
    -- Wolves in the birch wood
    loading_screen_3= {sky= "overcast", sun= {0.45, 0.42}, horizon= 0.66, layers= {
      {"spruces", y= 0.66, size= 0.42, far= 0.8}, {"mist", y= 0.6, size= 0.2}, {"trees", y= 0.7, size= 0.7, far= 0.55, leaves= 0.22}, {"mist", y= 0.68, size= 0.14, seed= 2}, {"ground", kind= "moss", y= 0.7, wet= 0.3},
      {"beast", model= "wolf", look= "howls", x= 0.27, y= 0.81, size= 0.13, far= 0.3}, {"beast", model= "wolf", x= 0.7, y= 0.85, size= 0.13, mirror= true, far= 0.15}, {"survivor", x= 0.5, y= 0.94, size= 0.3}, {"tree", x= 0.08, y= 1.05, size= 1.25}, {"tree", x= 0.93, y= 1.06, size= 1.3, seed= 3}, {"grass", y= 1.05, size= 0.2}}},
    -- A fire under the stars
    loading_screen_4= {sky= "night", sun= {0.72, 0.2}, horizon= 0.66, layers= {
      {"hills", y= 0.66, size= 0.16, far= 0.72}, {"spruces", y= 0.68, size= 0.24, far= 0.5}, {"ground", wet= 0.3}, {"spruces", y= 0.74, size= 0.6, far= 0.12, to= 0.2, gap= 1.3}, {"spruces", y= 0.75, size= 0.66, far= 0.12, from= 0.84, gap= 1.3},
      {"camping-tent", x= 0.3, y= 0.85, size= 0.24, paint= "khaki"}, {"campfire", x= 0.49, y= 0.88, size= 0.11, paint= "fire wood"}, {"light", x= 0.49, y= 0.85, size= 0.42}, {"survivor", x= 0.6, y= 0.93, size= 0.25}, {"grass", y= 1.04, size= 0.13}}},
    -- The works that still smoke
    loading_screen_5= {sky= "toxic", sun= {0.35, 0.46}, horizon= 0.63, layers= {
      {"city", y= 0.63, size= 0.16, far= 0.8}, {"model", model= "cooling_towers", x= 0.3, y= 0.66, size= 0.26, far= 0.55}, {"factory", x= 0.68, y= 0.67, size= 0.52, far= 0.42}, {"mist", y= 0.65, size= 0.09}, {"ground", kind= "water"}, {"pylons", y= 0.82, size= 0.62, from= 0.06, to= 0.5, far= 0.16},
      {"survivor", x= 0.58, y= 0.95, size= 0.28}, {"model", model= "car_wreck", x= 0.84, y= 0.95, size= 0.13, turn= 35}, {"grass", y= 1.03, size= 0.2}}},
    -- First snow
    loading_screen_6= {sky= "winter", sun= {0.62, 0.44}, horizon= 0.62, layers= {
      {"hills", y= 0.63, size= 0.12, far= 0.86}, {"spruces", y= 0.63, size= 0.1, far= 0.68}, {"ground", kind= "snow", wet= 0}, {"village", y= 0.66, size= 0.08, far= 0.5, from= 0.1, to= 0.4}, {"poles", y= 0.88, size= 0.54, from= 0.2, to= 0.55, far= 0.15}, {"mist", y= 0.65, size= 0.06},
      {"survivor", x= 0.63, y= 0.86, size= 0.27}, {"tree", x= 0.93, y= 1.02, size= 1.0, leaves= 0}, {"snow", strength= 1.2}}},
    -- The last convoy
    loading_screen_7= {sky= "dusk", sun= {0.55, 0.52}, horizon= 0.6, layers= {
      {"hills", y= 0.61, size= 0.08, far= 0.85}, {"ground", road= true, x= 0.56, wet= 0.9}, {"spruces", y= 0.615, size= 0.1, far= 0.6, to= 0.45}, {"mist", y= 0.61, size= 0.05}, {"model", model= "bus_wreck", x= 0.45, y= 0.72, size= 0.09, turn= 60, far= 0.35}, {"model", model= "truck_wreck", x= 0.66, y= 0.75, size= 0.1, turn= 130, far= 0.25}, {"model", model= "car_wreck", x= 0.79, y= 0.84, size= 0.1, turn= 200, far= 0.1}, {"model", model= "tank_wreck", x= 0.2, y= 0.89, size= 0.17, turn= 24, far= 0.06},
      {"birds", x= 0.3, y= 0.22, size= 0.013}, {"survivor", x= 0.57, y= 0.95, size= 0.3}, {"grass", y= 1.04, size= 0.15, to= 0.4}}},
    -- Icebreaker in the northern harbour
    loading_screen_8= {sky= "dawn", sun= {0.33, 0.45}, horizon= 0.58, layers= {
      {"hills", y= 0.585, size= 0.12, far= 0.82}, {"ground", kind= "water"}, {"model", model= "icebreaker_ship", x= 0.66, y= 0.69, size= 0.25, turn= 28, far= 0.42}, {"model", model= "harbour_crane", x= 0.9, y= 0.9, size= 0.66, turn= 160, far= 0.16}, {"mist", y= 0.63, size= 0.08}, {"ground", kind= "moss", y= 0.9, wet= 0}, {"survivor", x= 0.34, y= 0.95, size= 0.3}, {"birds", x= 0.5, y= 0.3, size= 0.015, count= 12}, {"grass", y= 1.04, size= 0.12}}},
    -- Rain over the checkpoint
    loading_screen_9= {sky= "storm", sun= {0.5, 0.5}, horizon= 0.61, layers= {
      {"spruces", y= 0.615, size= 0.14, far= 0.68}, {"ground", road= true, x= 0.5, wet= 1.2}, {"model", model= "guard_tower", x= 0.27, y= 0.79, size= 0.42, turn= 15, far= 0.15}, {"model", model= "guard_tower", x= 0.73, y= 0.79, size= 0.42, turn= 70, far= 0.15}, {"model", model= "car_wreck", x= 0.62, y= 0.77, size= 0.07, turn= 50, far= 0.2}, {"light", x= 0.27, y= 0.44, size= 0.14}, {"survivor", x= 0.5, y= 0.95, size= 0.3}, {"rain", strength= 1.4}, {"grass", y= 1.04, size= 0.14}}},
  }},
  {folder= "image/interface/new_game/", draw= "scene", ending= "jpg", width= 1920, height= 1080, files= {
    -- Left the one who goes alone, right those who hold together
    new_game_bg= {sky= "dusk", sun= {0.5, 0.5}, horizon= 0.62, layers= {
      {"hills", y= 0.63, size= 0.1, far= 0.85}, {"city", y= 0.635, size= 0.2, far= 0.66, from= 0.55}, {"spruces", y= 0.635, size= 0.16, far= 0.6, to= 0.45}, {"ground", road= true, x= 0.5, wet= 0.8}, {"mist", y= 0.64, size= 0.07},
      {"cottage", x= 0.16, y= 0.8, size= 0.24, far= 0.15, ruin= true}, {"tree", x= 0.04, y= 0.95, size= 0.85}, {"model", model= "guard_tower", x= 0.86, y= 0.82, size= 0.4, turn= 30, far= 0.12}, {"campfire", x= 0.75, y= 0.88, size= 0.08, paint= "fire wood"}, {"light", x= 0.75, y= 0.86, size= 0.3}, {"grass", y= 1.04, size= 0.14}}},
  }},
  {folder= "image/interface/", draw= "scene", ending= "jpg", width= 1920, height= 1080, files= {
    death= {sky= "overcast", sun= {0.5, 0.4}, horizon= 0.64, layers= {{"spruces", y= 0.65, size= 0.3, far= 0.66}, {"ground", wet= 0.6}, {"mist", y= 0.66, size= 0.1}, {"tree", x= 0.82, y= 0.84, size= 0.75, leaves= 0}, {"hasty-grave", x= 0.47, y= 0.92, size= 0.34, paint= "darkwood earth"}, {"raven", x= 0.475, y= 0.605, size= 0.09}, {"rain"}, {"grass", y= 1.04, size= 0.15}}},
    rest_time= {draw= "day", width= 2048, height= 160},
  }},
  {folder= "image/interface/difficult/", draw= "scene", ending= "jpg", width= 512, height= 640, files= {
    sandbox= {place= "camp", things= {{"survivor", x= 0.24, y= 0.9, size= 0.42}}}, real_life= {place= "road", things= {{"survivor", x= 0.52, y= 0.92, size= 0.44}}},
    superhard= {place= "waste", things= {{"beast", model= "wolf", x= 0.78, y= 0.8, size= 0.15, mirror= true, far= 0.15}, {"survivor", x= 0.42, y= 0.94, size= 0.42}}}, online= {place= "village", things= {{"survivor", x= 0.28, y= 0.9, size= 0.4}, {"survivor", x= 0.52, y= 0.94, size= 0.44}, {"survivor", x= 0.78, y= 0.89, size= 0.39}}},
  }},
  -- The hours of the day behind the clock
  {folder= "image/interface/weather/", draw= "scene", width= 512, height= 256, vignette= 0.3, sun= {0.5, 0.62}, horizon= 0.8, files= {
    day= {sky= "winter", layers= {{"spruces", y= 0.86, size= 0.18, far= 0.4}}}, sunrise= {sky= "dawn", layers= {{"spruces", y= 0.86, size= 0.18, far= 0.3}}},
    sunset= {sky= "dusk", layers= {{"spruces", y= 0.86, size= 0.18, far= 0.2}}}, night= {sky= "night", sun= {0.7, 0.3}, layers= {{"spruces", y= 0.86, size= 0.18, far= 0.2}}},
  }},
  -- The country behind the survivor's gear, by what lies underfoot
  {folder= "image/equip_bg/", draw= "scene", vignette= 0.9, files= {
    ["0"]= {place= "field"}, ["1"]= {place= "mountains"}, ["2"]= {place= "road"}, ["3"]= {place= "sea"}, ["4"]= {place= "sea", sky= "storm"}, ["5"]= {place= "swamp"}, ["6"]= {place= "forest"},
    ["7"]= {place= "waste"}, ["8"]= {place= "swamp", sky= "fire"}, ["9"]= {place= "forest", sky= "toxic"}, ["10"]= {place= "city"}, snow= {place= "winter"},
  }},
  -- The game's own icon, for the desktop's menu
  {folder= "", draw= "scene", ending= "png", width= 512, height= 512, files= {
    icon= {sky= "dusk", sun= {0.5, 0.42}, horizon= 0.66, layers= {
      {"hills", y= 0.67, size= 0.1, far= 0.8}, {"spruces", y= 0.67, size= 0.08, far= 0.55}, {"mist", y= 0.67, size= 0.07, strength= 0.5}, {"ground", road= true, x= 0.5, wet= 0.6},
      {"survivor", x= 0.5, y= 0.97, size= 0.78}}},
  }},
}
