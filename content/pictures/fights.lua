-- Scenes that end in a fight, or in work.
return {
  {folder= "image/events/", draw= "scene", ending= "jpg", width= 308, height= 256, bright= 1, files= {
    bear_pit= {place= "field", things= {{"beast", model= "bear", x= 0.64, y= 0.91, size= 0.3}, {"model", model= "cage_bars", x= 0.63, y= 0.95, size= 0.46, turn= 0},
      {"person", x= 0.16, y= 0.96, size= 0.5, hair= "black", beard= "black", shirt= "black", coat= "leather", trousers= "black", boots= "black"}}},
    hw_sleeper= {place= "bunker", things= {{"person-in-bed", x= 0.56, y= 0.93, size= 0.72, paint= "cloth iron"},
      {"person", x= 0.14, y= 0.98, size= 0.42, skin= "bone", shirt= "grey", coat= "earth", trousers= "black", boots= "black"},
      {"person", x= 0.92, y= 0.98, size= 0.4, skin= "bone", shirt= "grey", coat= "moss", trousers= "black", boots= "black"}}},
    hw_battery= {place= "night", things= {{"field-gun", x= 0.7, y= 0.93, size= 0.46, paint= "iron wood"}, {"field-gun", x= 0.4, y= 0.84, size= 0.3, paint= "iron wood"},
      {"person", x= 0.18, y= 0.96, size= 0.5, skin= "bone", shirt= "moss", coat= "moss", trousers= "black", boots= "black"}}},
    ny_machine= {place= "room", bright= 1.2, things= {{"light", x= 0.6, y= 0.46, size= 0.36, paint= "ice", strength= 0.5}, {"model", model= "arcade_cabinet", x= 0.6, y= 0.97, size= 0.8, turn= 0, slant= 6},
      {"@father_frost", x= 0.56, y= 0.535, size= 0.1, paint= "white", flies= true}, {"snowman", x= 0.64, y= 0.42, size= 0.06, paint= "white", flies= true}, {"snowman", x= 0.69, y= 0.47, size= 0.06, paint= "white", flies= true}, {"survivor", x= 0.2, y= 0.96, size= 0.55}}},
    ny_hunter= {place= "winter", seed= 12, things= {{"model", model= "haystack", x= 0.5, y= 0.86, size= 0.46, turn= 20}, {"beast", model= "bear", x= 0.74, y= 0.94, size= 0.27},
      {"person", x= 0.2, y= 0.96, size= 0.46, hair= "darkwood", beard= "darkwood", shirt= "cloth", coat= "fur", furHat= "fur", trousers= "earth", boots= "fur"}}},
    -- He sits with his back to you.
    emba_double= {place= "camp", things= {{"survivor", x= 0.74, y= 0.97, size= 0.46}, {"model", model= "short_log", x= 0.74, y= 0.985, size= 0.14, turn= 0}}},
    ny_brigands= {place= "winter", things= {{"person", x= 0.36, y= 0.88, size= 0.42, shirt= "ice", coat= "ice", trousers= "blue", boots= "fur", gloves= "ice", belt= "black", beard= "white", hair= "white", wears= {{"horned-helm", "steel ice", y= 0.985, size= 0.22}}}, {"festive", kind= "spruce", x= 0.6, y= 0.93, size= 0.66}, {"full-wood-bucket", x= 0.6, y= 0.97, size= 0.13, paint= "steel wood"}, {"person", x= 0.84, y= 0.9, size= 0.42, shirt= "ice", coat= "ice", trousers= "blue", boots= "fur", gloves= "ice", belt= "black", beard= "white", hair= "white", wears= {{"horned-helm", "steel ice", y= 0.985, size= 0.22}}}, {"person", x= 0.44, y= 0.98, size= 0.48, shirt= "ice", coat= "ice", trousers= "blue", boots= "fur", gloves= "ice", belt= "black", beard= "white", hair= "white", wears= {{"horned-helm", "steel ice", y= 0.985, size= 0.22}}}, {"person", x= 0.76, y= 0.985, size= 0.48, shirt= "ice", coat= "ice", trousers= "blue", boots= "fur", gloves= "ice", belt= "black", beard= "white", hair= "white", wears= {{"horned-helm", "steel ice", y= 0.985, size= 0.22}}},
      {"survivor", x= 0.15, y= 0.97, size= 0.48}}},
    ny_attic= {place= "winter", things= {{"model", model= "cottage", x= 0.62, y= 1.04, size= 0.46, turn= 16}, {"ground", kind= "snow", y= 0.84, wet= 0}, {"survivor", x= 0.2, y= 0.97, size= 0.48}, {"snow"}}},
    ny_hut= {place= "room", bright= 1.1, sky= "cold", things= {{"model", model= "house_stove", x= 0.72, y= 0.95, size= 0.9, turn= 0, far= 0}, {"person", x= 0.3, y= 0.95, size= 0.58, isWoman= true, isOld= true, hair= "white", shirt= "cloth", coat= "earth", scarf= "white", trousers= "black", boots= "fur"}, {"model", model= "table_with_bottle", x= 0.46, y= 0.99, size= 0.3, turn= 0, slant= 14}}},
    ny_bear_cub= {place= "winter", things= {{"polar-bear", x= 0.6, y= 0.92, size= 0.28, paint= "white"}, {"person", x= 0.4, y= 0.94, size= 0.46, shirt= "ice", coat= "ice", trousers= "blue", boots= "fur", gloves= "ice", belt= "black", beard= "white", hair= "white", wears= {{"horned-helm", "steel ice", y= 0.985, size= 0.22}}}, {"person", x= 0.84, y= 0.95, size= 0.47, shirt= "ice", coat= "ice", trousers= "blue", boots= "fur", gloves= "ice", belt= "black", beard= "white", hair= "white", wears= {{"horned-helm", "steel ice", y= 0.985, size= 0.22}}}, {"survivor", x= 0.17, y= 0.97, size= 0.48}}},
    ny_stove= {place= "winter", things= {{"model", model= "lone_stove", x= 0.62, y= 0.94, size= 0.52, turn= 8}, {"smoke", x= 0.64, y= 0.46, size= 0.3}, {"survivor", x= 0.17, y= 0.97, size= 0.48}}},
  }},
}
