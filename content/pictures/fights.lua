-- Scenes that end in a fight.
return {
  {folder= "image/events/", draw= "scene", ending= "jpg", width= 308, height= 256, bright= 1, files= {
    bear_pit= {place= "field", things= {{"beast", model= "bear", x= 0.64, y= 0.91, size= 0.3}, {"model", model= "cage_bars", x= 0.63, y= 0.95, size= 0.46, turn= 0},
      {"person", x= 0.16, y= 0.96, size= 0.5, hair= "black", beard= "black", shirt= "black", coat= "leather", trousers= "black", boots= "black"}}},
    hw_sleeper= {place= "bunker", things= {{"person-in-bed", x= 0.56, y= 0.93, size= 0.72, paint= "cloth iron"},
      {"person", x= 0.14, y= 0.98, size= 0.42, skin= "bone", shirt= "grey", coat= "earth", trousers= "black", boots= "black"},
      {"person", x= 0.92, y= 0.98, size= 0.4, skin= "bone", shirt= "grey", coat= "moss", trousers= "black", boots= "black"}}},
    hw_battery= {place= "night", things= {{"field-gun", x= 0.7, y= 0.93, size= 0.46, paint= "iron wood"}, {"field-gun", x= 0.4, y= 0.84, size= 0.3, paint= "iron wood"},
      {"person", x= 0.18, y= 0.96, size= 0.5, skin= "bone", shirt= "moss", coat= "moss", trousers= "black", boots= "black"}}},
    ny_machine= {place= "room", things= {{"light", x= 0.6, y= 0.5, size= 0.5}, {"vending-machine", x= 0.6, y= 0.95, size= 0.66, paint= "red"}, {"survivor", x= 0.2, y= 0.96, size= 0.55}}},
    ny_hunter= {place= "winter", seed= 12, things= {{"model", model= "haystack", x= 0.5, y= 0.86, size= 0.46, turn= 20}, {"beast", model= "bear", x= 0.74, y= 0.94, size= 0.27},
      {"person", x= 0.2, y= 0.96, size= 0.46, hair= "darkwood", beard= "darkwood", shirt= "cloth", coat= "fur", furHat= "fur", trousers= "earth", boots= "fur"}}},
    emba_double= {place= "camp", things= {{"survivor", x= 0.2, y= 0.97, size= 0.5}, {"survivor", x= 0.8, y= 0.93, size= 0.46, mirror= true}}},
  }},
}
