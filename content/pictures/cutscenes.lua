-- The pictures of the cutscenes. The lowest fifth of each lies under the words.
return {
  {folder= "image/cutscene/", draw= "scene", ending= "jpg", width= 1920, height= 1080, files= {
    -- The fever: a town with its lights still on, and lorries at the barrier
    fever= {sky= "storm", sun= {0.56, 0.42}, horizon= 0.6, layers= {
      {"city", y= 0.6, size= 0.26, far= 0.8}, {"mist", y= 0.58, size= 0.08}, {"ground", road= true, x= 0.52, wet= 1.2},
      {"model", model= "block5", x= 0.8, y= 0.66, size= 0.26, turn= -25, far= 0.42}, {"model", model= "hospital_house", x= 0.22, y= 0.7, size= 0.42, turn= 24, far= 0.25},
      {"mist", y= 0.66, size= 0.07, seed= 2, strength= 0.4}, {"poles", y= 0.86, size= 0.6, from= 0.94, to= 0.56, far= 0.1},
      {"model", model= "truck_wreck", x= 0.56, y= 0.68, size= 0.07, turn= 125, far= 0.34},
      {"model", model= "truck_wreck", x= 0.66, y= 0.77, size= 0.14, turn= 140, far= 0.14}, {"light", x= 0.582, y= 0.712, size= 0.1},
      {"rain"}}},
    -- The tenth day: a hut in the snow, and a man at its door
    tenth_day= {sky= "winter", sun= {0.64, 0.44}, horizon= 0.58, layers= {
      {"hills", y= 0.59, size= 0.2, far= 0.84}, {"hills", y= 0.6, size= 0.08, far= 0.7, seed= 4}, {"ground", kind= "snow", wet= 0}, {"mist", y= 0.6, size= 0.06},
      {"poles", y= 0.76, size= 0.42, from= 0.95, to= 0.62, far= 0.2}, {"cottage", x= 0.26, y= 0.73, size= 0.28, far= 0.14},
      {"survivor", x= 0.5, y= 0.77, size= 0.22}, {"snow", strength= 1.3}}},
    -- The train that took the street away
    train= {sky= "night", sun= {0.7, 0.2}, horizon= 0.62, bright= 0.8, layers= {
      {"hills", y= 0.62, size= 0.12, far= 0.75}, {"spruces", y= 0.63, size= 0.16, far= 0.55}, {"ground", kind= "snow", wet= 0},
      {"model", x= 0.47, y= 0.75, size= 0.3, turn= 38, slant= 5, far= 0.1, parts= {
        {"box", at= {0, 0, 0}, size= {66, 3.6, 0.3}, paint= "stone"},
        {"box", at= {-24, 0, 1}, size= {14, 3, 3.2}, paint= "green", windows= {8, 1, 0}}, {"box", at= {-24, 0, 4.2}, size= {14.2, 2.6, 0.4}, paint= "iron"},
        {"box", at= {-9, 0, 1}, size= {14, 3, 3.2}, paint= "green", windows= {8, 1, 0}}, {"box", at= {-9, 0, 4.2}, size= {14.2, 2.6, 0.4}, paint= "iron"},
        {"box", at= {6, 0, 1}, size= {14, 3, 3.2}, paint= "green", windows= {8, 1, 0}}, {"box", at= {6, 0, 4.2}, size= {14.2, 2.6, 0.4}, paint= "iron"},
        {"box", at= {21, 0, 1}, size= {14, 3, 3.6}, paint= "red", windows= {2, 1, 0}},
        {"wheels", axles= {-29, -27.5, -20.5, -19, -14, -12.5, -5.5, -4, 1, 2.5, 9.5, 11, 16, 18, 24, 26}, apart= 1.3, thick= 0.6}}},
      {"mist", y= 0.72, size= 0.08, strength= 0.45}, {"model", model= "guard_tower", x= 0.9, y= 0.8, size= 0.5, turn= 30, far= 0.1}, {"light", x= 0.895, y= 0.38, size= 0.24},
      {"snow", strength= 0.8}}},
    -- The afternoon of the war, seen from very far
    war= {sky= "fire", sun= {0.56, 0.52}, horizon= 0.64, layers= {
      {"light", x= 0.25, y= 0.62, size= 0.22}, {"light", x= 0.9, y= 0.62, size= 0.28}, {"hills", y= 0.65, size= 0.07, far= 0.7},
      {"light", x= 0.56, y= 0.6, size= 0.5, strength= 0.6}, {"city", y= 0.66, size= 0.13, far= 0.45, from= 0.66}, {"mist", y= 0.65, size= 0.06}, {"ground", wet= 0.7},
      {"pylons", y= 0.84, size= 0.66, far= 0.1, from= 0.08, to= 0.46}, {"birds", x= 0.78, y= 0.3, size= 0.016, count= 26}, {"grass", y= 1.03, size= 0.16}}},
    -- Seven years by the sea
    station= {sky= "dawn", sun= {0.3, 0.44}, horizon= 0.54, layers= {
      {"hills", y= 0.545, size= 0.1, far= 0.85}, {"ground", kind= "water"}, {"mist", y= 0.56, size= 0.05}, {"ground", kind= "moss", y= 0.7, wet= 0.2},
      {"model", model= "radio_house", x= 0.78, y= 0.75, size= 0.56, turn= 25, far= 0.14}, {"fence", y= 0.78, size= 0.07, from= 0.56},
      {"birds", x= 0.42, y= 0.26, size= 0.015, count= 11}, {"survivor", x= 0.4, y= 0.79, size= 0.25}, {"grass", y= 1.03, size= 0.17}}},
    -- The road home
    road= {sky= "dusk", sun= {0.58, 0.5}, horizon= 0.56, layers= {
      {"hills", y= 0.57, size= 0.13, far= 0.85}, {"hills", y= 0.575, size= 0.06, far= 0.7, seed= 6}, {"city", y= 0.57, size= 0.06, far= 0.62, from= 0.62, to= 0.84},
      {"ground", road= true, x= 0.54, wet= 0.9}, {"mist", y= 0.58, size= 0.05}, {"poles", y= 0.82, size= 0.56, from= 0.1, to= 0.5, far= 0.12},
      {"model", model= "car_wreck", x= 0.75, y= 0.73, size= 0.075, turn= 150, far= 0.2}, {"survivor", x= 0.53, y= 0.78, size= 0.28}, {"grass", y= 1.04, size= 0.18, roll= 0.5}}},
    -- Something in the yard
    rat= {sky= "night", sun= {0.74, 0.2}, horizon= 0.6, layers= {
      {"spruces", y= 0.61, size= 0.22, far= 0.55}, {"ground", wet= 0.6}, {"mist", y= 0.62, size= 0.08, strength= 0.4}, {"cottage", x= 0.17, y= 0.7, size= 0.4, far= 0.14, ruin= true},
      {"fence", y= 0.68, size= 0.1, from= 0.55, far= 0.15}, {"mist", y= 0.72, size= 0.09, seed= 3, strength= 0.7}, {"light", x= 0.6, y= 0.72, size= 0.24, strength= 0.55},
      {"rat", x= 0.62, y= 0.76, size= 0.12, mirror= true}, {"survivor", x= 0.41, y= 0.79, size= 0.34}, {"grass", y= 1.04, size= 0.16}}},
    -- Morning: the town under the hill
    morning= {sky= "dawn", sun= {0.64, 0.42}, horizon= 0.56, layers= {
      {"hills", y= 0.56, size= 0.15, far= 0.86}, {"factory", x= 0.8, y= 0.58, size= 0.22, far= 0.68}, {"city", y= 0.59, size= 0.14, far= 0.6, from= 0.42, to= 0.76}, {"ground", wet= 0.6},
      {"village", y= 0.63, size= 0.06, far= 0.45, from= 0.45, to= 0.9}, {"mist", y= 0.62, size= 0.08, strength= 0.7}, {"ground", kind= "moss", y= 0.72, wet= 0},
      {"spruces", y= 0.76, size= 0.66, far= 0.12, to= 0.2, gap= 1.2}, {"birds", x= 0.5, y= 0.24, size= 0.014, count= 12}, {"survivor", x= 0.36, y= 0.79, size= 0.3}, {"grass", y= 1.04, size= 0.18}}},
  }},
}
