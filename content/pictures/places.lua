-- Landscapes and rooms that pictures name as their place. What a picture adds as `things` stands in them; `front`
-- lies before everything.
return {
  field= {sky= "dusk", sun= {0.3, 0.5}, horizon= 0.6, layers= {
    {"hills", y= 0.62, size= 0.09, far= 0.8}, {"spruces", y= 0.615, size= 0.06, far= 0.6}, {"ground", wet= 0.5}, {"mist", y= 0.62, size= 0.07, strength= 0.5}},
    front= {{"grass", y= 1.04, size= 0.2, roll= 0.5}}},
  road= {sky= "overcast", sun= {0.62, 0.42}, horizon= 0.58, layers= {
    {"hills", y= 0.6, size= 0.08, far= 0.82}, {"spruces", y= 0.595, size= 0.09, far= 0.6, gap= 0.8}, {"ground", road= true, x= 0.55, wet= 0.8}, {"poles", y= 0.85, size= 0.5, from= 0.1, to= 0.53, far= 0.15}, {"mist", y= 0.6, size= 0.06}},
    front= {{"grass", y= 1.06, size= 0.2, to= 0.35, roll= 0.4}}},
  forest= {sky= "overcast", sun= {0.55, 0.34}, horizon= 0.66, layers= {
    {"spruces", y= 0.66, size= 0.5, far= 0.72}, {"mist", y= 0.62, size= 0.2}, {"spruces", y= 0.7, size= 0.72, far= 0.4, gap= 1.6, seed= 3}, {"ground", kind= "moss", y= 0.69, wet= 0.3}, {"mist", y= 0.7, size= 0.1, seed= 2}},
    front= {{"tree", x= 0.04, y= 1.1, size= 1.3}, {"grass", y= 1.05, size= 0.18}}},
  swamp= {sky= "toxic", sun= {0.4, 0.36}, horizon= 0.55, layers= {
    {"pines", y= 0.57, size= 0.18, far= 0.7}, {"ground", kind= "water"}, {"trees", y= 0.62, size= 0.42, far= 0.35, gap= 1.4, leaves= 0}, {"mist", y= 0.62, size= 0.14, strength= 0.8}},
    front= {{"grass", y= 1.02, size= 0.3, gap= 0.8}}},
  sea= {sky= "dawn", sun= {0.6, 0.45}, horizon= 0.52, layers= {{"hills", y= 0.525, size= 0.05, far= 0.86}, {"ground", kind= "water"}, {"mist", y= 0.53, size= 0.05}}, front= {{"grass", y= 1.03, size= 0.14, to= 0.4}}},
  mountains= {sky= "dawn", sun= {0.7, 0.3}, horizon= 0.7, layers= {
    {"hills", y= 0.62, size= 0.62, far= 0.8, seed= 8}, {"mist", y= 0.55, size= 0.12, strength= 0.5}, {"hills", y= 0.72, size= 0.42, far= 0.55, seed= 9}, {"mist", y= 0.68, size= 0.1}, {"spruces", y= 0.74, size= 0.12, far= 0.3}, {"ground", kind= "moss", y= 0.75}}},
  village= {sky= "dusk", sun= {0.68, 0.5}, horizon= 0.6, layers= {
    {"hills", y= 0.62, size= 0.07, far= 0.8}, {"trees", y= 0.62, size= 0.16, far= 0.6}, {"ground", road= true, x= 0.6, wet= 0.7}, {"village", y= 0.64, size= 0.13, far= 0.3}, {"mist", y= 0.64, size= 0.07}},
    front= {{"fence", y= 1.02, size= 0.3, to= 0.4}, {"grass", y= 1.05, size= 0.16}}},
  city= {sky= "storm", sun= {0.3, 0.42}, horizon= 0.64, layers= {
    {"city", y= 0.64, size= 0.5, far= 0.78}, {"mist", y= 0.6, size= 0.12}, {"city", y= 0.66, size= 0.62, far= 0.5, ruin= true, seed= 2}, {"mist", y= 0.66, size= 0.12, seed= 3}, {"ground", road= true, x= 0.45, wet= 0.9}, {"poles", y= 0.86, size= 0.56, from= 0.9, to= 0.5, far= 0.1}}},
  ruins= {sky= "fire", sun= {0.6, 0.55}, horizon= 0.66, layers= {
    {"city", y= 0.66, size= 0.45, far= 0.6, ruin= true}, {"mist", y= 0.62, size= 0.14}, {"city", y= 0.69, size= 0.6, far= 0.25, ruin= true, seed= 5}, {"ground", kind= "rubble", wet= 0.2}}},
  factory= {sky= "toxic", sun= {0.4, 0.4}, horizon= 0.62, layers= {
    {"city", y= 0.62, size= 0.2, far= 0.75}, {"factory", x= 0.62, y= 0.64, size= 0.5, far= 0.4}, {"mist", y= 0.62, size= 0.1}, {"ground", road= true, x= 0.4, wet= 0.8}}},
  waste= {sky= "toxic", sun= {0.35, 0.5}, horizon= 0.62, layers= {
    {"hills", y= 0.63, size= 0.08, far= 0.8}, {"ground", kind= "rubble", wet= 0.6}, {"trees", y= 0.66, size= 0.28, far= 0.35, gap= 2.4, leaves= 0}, {"mist", y= 0.64, size= 0.08}}, front= {{"hogweed", y= 1.04, size= 0.5, to= 0.22}}},
  winter= {sky= "winter", sun= {0.4, 0.42}, horizon= 0.62, layers= {
    {"hills", y= 0.63, size= 0.1, far= 0.85}, {"spruces", y= 0.625, size= 0.14, far= 0.6}, {"ground", kind= "snow", wet= 0}, {"mist", y= 0.63, size= 0.08}}, front= {{"snow"}}},
  night= {sky= "night", sun= {0.68, 0.2}, horizon= 0.64, layers= {
    {"spruces", y= 0.65, size= 0.2, far= 0.55}, {"ground", wet= 0.6}, {"mist", y= 0.66, size= 0.1, strength= 0.4}}, front= {{"grass", y= 1.04, size= 0.16}}},
  camp= {sky= "night", sun= {0.8, 0.15}, horizon= 0.66, layers= {
    {"spruces", y= 0.68, size= 0.5, far= 0.4}, {"ground", wet= 0.2}, {"mist", y= 0.68, size= 0.1, strength= 0.3}},
    front= {{"campfire", paint= "fire wood", x= 0.5, y= 0.9, size= 0.2}, {"light", x= 0.5, y= 0.84, size= 0.5}}},
  -- Under a roof
  room= {sky= "indoor", wall= "wood", sun= {0.3, 0.3}, horizon= 0.74},
  flat= {sky= "indoor", wall= "kraft", sun= {0.7, 0.3}, horizon= 0.76},
  bunker= {sky= "cold", wall= "stone", floor= "asphalt", sun= {0.5, 0.16}, window= 0, horizon= 0.72},
  lab= {sky= "cold", wall= "metal", floor= "tin", sun= {0.62, 0.22}, horizon= 0.74},
  cellar= {sky= "indoor", wall= "stone", floor= "earth", sun= {0.66, 0.2}, window= 0.07, horizon= 0.74},
  cave= {sky= "indoor", wall= "earth", floor= "earth", sun= {0.5, 0.55}, window= 0, horizon= 0.78},
}
