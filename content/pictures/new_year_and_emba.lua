-- The places, faces and foes of the New Year's story and of the Emba.
return {
  {folder= "image/events/", draw= "scene", ending= "jpg", width= 308, height= 256, bright= 1, files= {
    winter_hall= {place= "winter", things= {
      {"model", model= "school_house", x= 0.62, y= 0.86, size= 0.45, turn= 20, far= 0.08},
      {"survivor", x= 0.18, y= 0.96, size= 0.5}}},
    winter_road= {place= "winter", seed= 3, things= {
      {"snowman", x= 0.6, y= 0.94, size= 0.42, paint= "white"},
      {"snowman", x= 0.83, y= 0.88, size= 0.3, paint= "white"},
      {"survivor", x= 0.18, y= 0.96, size= 0.5}}},
    winter_hut= {place= "winter", seed= 4, things= {
      {"model", model= "cabin", x= 0.62, y= 0.86, size= 0.42, turn= 25, far= 0.08},
      {"survivor", x= 0.18, y= 0.96, size= 0.5}}},
    winter_toy_story= {place= "winter", seed= 5, things= {
      {"person", x= 0.62, y= 0.96, size= 0.8, shirt= "red", coat= "red", trousers= "white", boots= "black", belt= "gold", beard= "white", hair= "white"},
      {"field-gun", x= 0.86, y= 0.94, size= 0.24, paint= "brass"},
      {"survivor", x= 0.18, y= 0.96, size= 0.5}}},
    winter_cold_footprints= {place= "winter", seed= 6, things= {
      {"campfire", x= 0.52, y= 0.95, size= 0.22, paint= "red"},
      {"person", x= 0.76, y= 0.96, size= 0.62, shirt= "ice", coat= "fur", trousers= "grey", boots= "fur", beard= "white", hair= "white"},
      {"survivor", x= 0.18, y= 0.96, size= 0.5}}},
    winter_snowman_giant= {place= "winter", seed= 7, things= {
      {"snowman", x= 0.66, y= 0.92, size= 0.95, paint= "white"},
      {"survivor", x= 0.18, y= 0.96, size= 0.25}}},
    winter_polar_star= {place= "winter", sky= "night", seed= 8, sun= {0.3, -0.1}, things= {
      {"polar-star", x= 0.74, y= 0.14, size= 0.1, paint= "white", flies= true}, {"light", x= 0.74, y= 0.14, size= 0.1, paint= "ice"},
      {"light", x= 0.6, y= 0.36, size= 0.4}, {"round-star", x= 0.6, y= 0.36, size= 0.2, paint= "gold", flies= true},
      {"survivor", x= 0.18, y= 0.96, size= 0.5}}},
    winter_firebird_feather= {place= "winter", seed= 9, things= {
      {"plain-circle", x= 0.64, y= 0.99, size= 0.56, paint= "soot", lies= true}, {"tree", x= 0.64, y= 0.93, size= 0.72, leaves= 0.9},
      {"flower-emblem", x= 0.58, y= 0.38, size= 0.07, paint= "pale", flies= true}, {"flower-emblem", x= 0.7, y= 0.3, size= 0.07, paint= "pale", flies= true}, {"flower-emblem", x= 0.68, y= 0.46, size= 0.07, paint= "pale", flies= true}, {"light", x= 0.64, y= 0.56, size= 0.3, strength= 0.6}, {"feather", x= 0.64, y= 0.58, size= 0.13, paint= "fire", flies= true},
      {"snowman", x= 0.38, y= 0.92, size= 0.2, paint= "white"}, {"snowman", x= 0.9, y= 0.93, size= 0.22, paint= "white", mirror= true},
      {"survivor", x= 0.18, y= 0.96, size= 0.5}}},
    winter_queen= {place= "winter", sky= "night", seed= 10, things= {
      {"elven-castle", x= 0.64, y= 0.9, size= 0.68, paint= "ice"},
      {"survivor", x= 0.18, y= 0.96, size= 0.5}}},
    emba_walkers= {place= "road", sky= "dusk", things= {
      {"person", x= 0.78, y= 0.95, size= 0.42, shirt= "white", coat= "white", trousers= "grey", boots= "black", hair= "white",
        wears= {{"mushroom-gills", "bone", y= 0.93, size= 0.3}}},
      {"person", x= 0.56, y= 0.95, size= 0.58, shirt= "white", coat= "white", trousers= "grey", boots= "black", hair= "white",
        wears= {{"mushroom-gills", "bone", y= 0.93, size= 0.3}}},
      {"survivor", x= 0.18, y= 0.96, size= 0.5}}},
    emba_village= {place= "village", seed= 5, things= {
      {"well", x= 0.52, y= 0.94, size= 0.36, paint= "wood"},
      {"person", x= 0.8, y= 0.95, size= 0.55, shirt= "white", coat= "white", trousers= "grey", boots= "black", hair= "white",
        wears= {{"mushroom-gills", "bone", y= 0.93, size= 0.3}}},
      {"survivor", x= 0.18, y= 0.96, size= 0.5}}},
    emba_town= {place= "waste", sky= "dusk", things= {
      {"model", model= "works_hall", x= 0.6, y= 0.8, size= 0.4, turn= 20, far= 0.2},
      {"person", x= 0.62, y= 0.95, size= 0.42, shirt= "white", coat= "white", trousers= "grey", boots= "black", hair= "white",
        wears= {{"mushroom-gills", "bone", y= 0.93, size= 0.3}}},
      {"person", x= 0.82, y= 0.95, size= 0.5, shirt= "white", coat= "white", trousers= "grey", boots= "black", hair= "white",
        wears= {{"mushroom-gills", "bone", y= 0.93, size= 0.3}}},
      {"survivor", x= 0.18, y= 0.96, size= 0.5}}},
    emba_corridor= {place= "lab", things= {
      {"person", x= 0.5, y= 0.95, size= 0.6, shirt= "white", coat= "white", trousers= "grey", boots= "black", hair= "white",
        wears= {{"mushroom-gills", "bone", y= 0.93, size= 0.3}}},
      {"person", x= 0.76, y= 0.95, size= 0.68, shirt= "white", coat= "white", trousers= "grey", boots= "black", hair= "white",
        wears= {{"mushroom-gills", "bone", y= 0.93, size= 0.3}}},
      {"survivor", x= 0.18, y= 0.96, size= 0.5}}},
    emba_giant= {place= "bunker", things= {
      {"rock-golem", x= 0.66, y= 0.96, size= 0.8, paint= "bone"},
      {"survivor", x= 0.18, y= 0.96, size= 0.5}}},
    winter_sledge= {place= "winter", seed= 11, things= {
      {"model", model= "great_sledge", x= 0.6, y= 0.95, size= 0.26, turn= 8},
      {"person", x= 0.56, y= 0.9, size= 0.66, skin= "ice", hair= "white", beard= "ice", shirt= "ice", coat= "blue", trousers= "slate", boots= "fur", gloves= "ice", furHat= "white", belt= "steel"},
      {"survivor", x= 0.18, y= 0.96, size= 0.5}}},
  }},
  {folder= "image/npc/", draw= "portrait", ending= "jpg", width= 512, height= 512, files= {
    winter_queen= {place= "winter", isWoman= true, hair= "grey", cut= "bun", shirt= "white", coat= "ice", furCollar= "white", glasses= true,
      tan= -1, frown= 0.6},
    father_frost= {place= "cellar", isOld= true, hair= "white", beard= "white", shirt= "white", coat= "red", furHat= "white", furCollar= "white",
      plump= 1},
    beketova= {place= "road", isWoman= true, hair= "darkwood", cut= "bob", shirt= "khaki", coat= "moss", hat= {"peaked", "khaki"}, frown= 0.7},
  }},
  {folder= "image/battle/unit_icon/new_year/", draw= "object", isBright= true, relief= 0.6, fill= 0.94, width= 160, files= {
    nutcracker= {"pikeman", "red"}, polar_star= {"polar-star", "gold"}, firebird= {"condor-emblem", "orange"}, winter_queen= {"chess-queen", "ice"},
  }},
}
