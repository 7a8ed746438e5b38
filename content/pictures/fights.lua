-- Scenes that end in a fight.
return {
  {folder= "image/events/", draw= "scene", ending= "jpg", width= 308, height= 256, bright= 1, files= {
    bear_pit= {place= "field", things= {{"model", model= "bear_beast", x= 0.56, y= 0.9, size= 0.34, turn= 30, far= 0.05}, {"cage", x= 0.56, y= 0.94, size= 0.62, paint= "iron"},
      {"bed", x= 0.9, y= 0.96, size= 0.24, paint= "iron cloth"}, {"person", x= 0.16, y= 0.96, size= 0.55, shirt= "black", coat= "leather", trousers= "black", boots= "black"}}},
    hw_sleeper= {place= "bunker", things= {{"person-in-bed", x= 0.56, y= 0.93, size= 0.72, paint= "cloth iron"},
      {"person", x= 0.14, y= 0.98, size= 0.42, skin= "bone", shirt= "grey", coat= "earth", trousers= "black", boots= "black"},
      {"person", x= 0.92, y= 0.98, size= 0.4, skin= "bone", shirt= "grey", coat= "moss", trousers= "black", boots= "black"}}},
    hw_battery= {place= "night", things= {{"field-gun", x= 0.7, y= 0.93, size= 0.46, paint= "iron wood"}, {"field-gun", x= 0.4, y= 0.84, size= 0.3, paint= "iron wood"},
      {"person", x= 0.18, y= 0.96, size= 0.5, skin= "bone", shirt= "moss", coat= "moss", trousers= "black", boots= "black"}}},
    ny_machine= {place= "room", things= {{"light", x= 0.6, y= 0.5, size= 0.5}, {"vending-machine", x= 0.6, y= 0.95, size= 0.66, paint= "red"}, {"survivor", x= 0.2, y= 0.96, size= 0.55}}},
    ny_hunter= {place= "winter", seed= 12, things= {{"model", model= "bear_beast", x= 0.8, y= 0.93, size= 0.4, turn= 40, far= 0.05}, {"model", model= "haystack", x= 0.52, y= 0.9, size= 0.5, turn= 20},
      {"person", x= 0.2, y= 0.96, size= 0.46, shirt= "cloth", coat= "fur", trousers= "earth", boots= "black"}}},
    emba_double= {place= "forest", sky= "night", things= {{"fire", x= 0.5, y= 0.95, size= 0.24, paint= "fire"}, {"survivor", x= 0.2, y= 0.97, size= 0.56}, {"survivor", x= 0.8, y= 0.97, size= 0.56, mirror= true}}},
  }},
}
