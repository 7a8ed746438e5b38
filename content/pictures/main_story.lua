-- Scenes and people of the main story.
return {
  {folder= "image/events/", draw= "scene", ending= "jpg", width= 308, height= 256, bright= 1, files= {
    truth_granddad= {place= "field", sky= "overcast", bright= 1, things= {
      {"model", model= "lone_stove", x= 0.6, y= 0.96, size= 0.6, turn= 8},
      {"person", x= 0.55, y= 0.78, size= 0.5, sits= true, isOld= true, hair= "grey", beard= "grey", shirt= "cloth", coat= "denim", trousers= "black", wears= {{"captain-hat-profile", "black", y= 1.0, size= 0.13}}},
      {"smoke", x= 0.7, y= 0.36, size= 0.34}, {"umbrella", x= 0.475, y= 0.36, size= 0.34, paint= "black", flies= true}, {"light", x= 0.55, y= 0.84, size= 0.2, strength= 0.6}, {"survivor", x= 0.16, y= 0.97, size= 0.46}, {"rain", strength= 0.5}}},
    truth_doctors_door= {place= "doorway", floor= "wood", bright= 1.1, things= {
      {"model", model= "panel_wall", y= 0.74, size= 1, turn= 0, slant= 4}, {"model", model= "ward_door", x= 0.6, y= 0.75, size= 0.64, turn= 0, slant= 4},
      {"survivor", x= 0.17, y= 0.93, size= 0.56}}},
    truth_doctors_dogs= {place= "doorway", floor= "wood", bright= 1.1, things= {
      {"model", model= "panel_wall", y= 0.74, size= 1, turn= 0, slant= 4}, {"model", model= "ward_door", x= 0.6, y= 0.75, size= 0.64, turn= 0, slant= 4},
      {"light", x= 0.58, y= 0.9, size= 0.4, strength= 0.35}, {"beast", model= "sleeping_dog", x= 0.8, y= 0.83, size= 0.21, mirror= true},
      {"beast", model= "sleeping_dog", x= 0.5, y= 0.9, size= 0.25}, {"survivor", x= 0.17, y= 0.93, size= 0.56}}},
    truth_forge= {place= "cellar", things= {
      {"anvil", x= 0.68, y= 0.94, size= 0.3, paint= "iron"},
      {"light", x= 0.68, y= 0.6, size= 0.5},
      {"person", x= 0.32, y= 0.96, size= 0.7, hair= "black", beard= "black", shirt= "cloth", coat= "leather", trousers= "black", boots= "black"}}},
    truth_depot= {place= "factory", things= {
      {"model", model= "steam_engine", x= 0.64, y= 0.86, size= 0.27, turn= 25, far= 0.08},
      {"survivor", x= 0.2, y= 0.96, size= 0.5}}},
    truth_engine= {place= "field", things= {
      {"model", model= "steam_engine", x= 0.64, y= 0.86, size= 0.27, turn= 25, far= 0.08},
      {"survivor", x= 0.2, y= 0.96, size= 0.5}}},
    truth_barge= {place= "shore", things= {
      {"model", model= "river_barge", x= 0.62, y= 0.7, size= 0.2, turn= 20, far= 0.12},
      {"survivor", x= 0.2, y= 0.96, size= 0.5}}},
    truth_garage= {place= "road", things= {
      {"model", model= "fuel_station", x= 0.7, y= 0.84, size= 0.36, turn= 20, far= 0.08},
      {"model", model= "car_wreck", x= 0.48, y= 0.93, size= 0.2, turn= 30, far= 0.08},
      {"survivor", x= 0.17, y= 0.96, size= 0.5}}},
    truth_sickbed= {place= "room", things= {
      {"bed", x= 0.6, y= 0.94, size= 0.4, paint= "wood cloth"},
      {"light", x= 0.35, y= 0.45, size= 0.4},
      {"survivor", x= 0.2, y= 0.96, size= 0.5}}},
    truth_halt= {place= "forest", things= {
      {"model", model= "cabin", x= 0.68, y= 0.84, size= 0.38, turn= 20, far= 0.08},
      {"person", x= 0.38, y= 0.96, size= 0.42, isWoman= true, hair= "bread", shirt= "red", coat= "grey", trousers= "black", boots= "black"},
      {"survivor", x= 0.16, y= 0.96, size= 0.5}}},
    truth_bridge= {place= "road", things= {
      {"model", model= "checkpoint_post", x= 0.66, y= 0.84, size= 0.24, turn= 20, far= 0.08},
      {"survivor", x= 0.2, y= 0.96, size= 0.5}}},
    truth_station= {place= "shore", things= {
      {"model", model= "lab_house", x= 0.64, y= 0.88, size= 0.4, turn= 20, far= 0.08},
      {"model", model= "tv_mast", x= 0.9, y= 0.84, size= 0.7, turn= 20, far= 0.08},
      {"survivor", x= 0.16, y= 0.96, size= 0.5}}},
    truth_ward= {place= "lab", things= {
      {"person", x= 0.62, y= 0.96, size= 0.66, isWoman= true, hair= "darkwood", shirt= "blue", coat= "white", trousers= "black", boots= "black"},
      {"survivor", x= 0.3, y= 0.96, size= 0.7}}},
    truth_point= {place= "shore", things= {
      {"person", x= 0.6, y= 0.96, size= 0.42, isWoman= true, hair= "straw", cut= "braid", freckles= true, shirt= "white", coat= "blue", scarf= "red",
      chin= -2.5, nose= -1.5, noseWidth= -1, eyeSize= 1.5, lids= 1.2, lips= -1, plump= 0, trousers= "black", boots= "black"},
      {"survivor", x= 0.3, y= 0.96, size= 0.5}}},
    truth_family= {place= "shore", things= {
      {"survivor", x= 0.34, y= 0.96, size= 0.5},
      {"person", x= 0.5, y= 0.96, size= 0.39, isWoman= true, hair= "straw", cut= "braid", freckles= true, shirt= "white", coat= "blue", scarf= "red",
      chin= -2.5, nose= -1.5, noseWidth= -1, eyeSize= 1.5, lids= 1.2, lips= -1, plump= 0, trousers= "black", boots= "black"},
      {"person", x= 0.65, y= 0.96, size= 0.47, isWoman= true, hair= "darkwood", shirt= "blue", coat= "white", trousers= "black", boots= "black"}}},
    truth_radio= {place= "room", things= {
      {"pocket-radio", x= 0.7, y= 0.92, size= 0.36, paint= "iron brass"},
      {"person", x= 0.3, y= 0.96, size= 0.68, isOld= true, hair= "grey", glasses= true, shirt= "white", coat= "grey", trousers= "black", boots= "black"}}},
  }},
  {folder= "image/npc/", draw= "portrait", ending= "jpg", width= 512, height= 512, files= {
    zoya= {place= "bunker", isWoman= true, hair= "rust", shirt= "white", coat= "black"},
    granddad= {place= "ruins", isOld= true, hair= "white", beard= "white", shirt= "cloth", coat= "denim", hat= {"peaked", "black"}},
    feldsher= {place= "village", isWoman= true, isOld= true, hair= "darkwood", shirt= "cloth", coat= "moss", hat= {"kerchief", "slate"}},
    ruslan= {place= "factory", hair= "black", beard= "black", shirt= "white", coat= "blue"},
    fedya= {place= "road", hair= "straw", shirt= "white", coat= "denim"},
    mother= {place= "forest", isWoman= true, isOld= true, hair= "grey", shirt= "red", coat= "earth", scarf= "cloth"},
    shashkova= {place= "sea", isWoman= true, isOld= true, hair= "white", cut= "bun", glasses= true, shirt= "violet", coat= "grey", scarf= "red"},
    vetlugin= {place= "room", isOld= true, hair= "grey", glasses= true, shirt= "white", coat= "grey"},
    nina= {place= "flat", isWoman= true, hair= "darkwood", shirt= "blue", coat= "white"},
    katya= {place= "sea", isWoman= true, isChild= true, hair= "straw", cut= "braid", freckles= true, shirt= "white", coat= "blue", scarf= "red",
      plump= 0.4, nose= -1, noseWidth= -1, eyeSize= 1, lids= 0.5, lips= 0, smile= 0.4, frown= -1, tilt= -0.4},
  }},
  -- What a window on the station square saw
  {folder= "image/story/", draw= "film", ending= "jpg", width= 1280, height= 918, strips= 2, bright= 1, files= {
    sorting= {frames= {
      {place= "station_square", things= {
        {"model", model= "truck_wreck", x= 0.3, y= 0.84, size= 0.3, turn= 30}, {"model", model= "truck_wreck", x= 0.72, y= 0.78, size= 0.22, turn= 30, far= 0.1},
        {"person", x= 0.5, y= 0.95, size= 0.42, isWoman= true, hair= "black", shirt= "cloth", coat= "grey", trousers= "black", boots= "black"},
        {"person", x= 0.6, y= 0.96, size= 0.28, hair= "bread", shirt= "white", coat= "khaki", trousers= "black", boots= "black"},
        {"person", x= 0.82, y= 0.96, size= 0.44, isOld= true, hair= "grey", shirt= "cloth", coat= "black", trousers= "black", boots= "black"}}},
      {place= "station_square", things= {
        {"person", x= 0.1, y= 0.84, size= 0.34, hair= "black", coat= "grey", trousers= "black", boots= "black"},
        {"person", x= 0.22, y= 0.86, size= 0.35, isWoman= true, hair= "bread", coat= "black", trousers= "black", boots= "black"},
        {"person", x= 0.86, y= 0.84, size= 0.34, isWoman= true, hair= "black", coat= "grey", trousers= "black", boots= "black"},
        {"person", x= 0.5, y= 0.97, size= 0.56, coat= "white", trousers= "white", boots= "rubber", gloves= "rubber", hood= "white", helmet= {"visor", "white"}},
        {"person", x= 0.68, y= 0.95, size= 0.52, coat= "white", trousers= "white", boots= "rubber", gloves= "rubber", hood= "white", helmet= {"visor", "white"}}}},
      {place= "station_square", things= {
        {"model", model= "truck_wreck", x= 0.16, y= 0.86, size= 0.3, turn= 30},
        {"person", x= 0.36, y= 0.88, size= 0.36, hair= "black", coat= "khaki", trousers= "black", boots= "black"},
        {"person", x= 0.46, y= 0.9, size= 0.24, hair= "bread", coat= "grey", trousers= "black", boots= "black"},
        {"person", x= 0.66, y= 0.97, size= 0.6, coat= "white", trousers= "white", boots= "rubber", gloves= "rubber", hood= "white", helmet= {"visor", "white"}}}},
      {place= "station_square", things= {
        {"model", model= "truck_wreck", x= 0.75, y= 0.98, size= 0.62, turn= 12},
        {"person", x= 0.42, y= 1.95, size= 1.75, isOld= true, glasses= true, hair= "grey", shirt= "white", coat= "white", trousers= "white", boots= "rubber"}}},
    }},
  }},
}
