-- Behind an offer's card, and smaller behind its panel in the shop. The left third of the card is free for the motif.
return {
  {folder= "image/shop/offer/", draw= "scene", ending= "jpg", width= 1024, height= 584, bright= 1, files= {
    offer_start= {place= "camp", things= {{"backpack", x= 0.17, y= 0.93, size= 0.42, paint= "moss leather"}}},
    offer_arms= {place= "bunker", things= {{"ammo-box", x= 0.17, y= 0.93, size= 0.42, paint= "moss iron"}}},
    offer_depot= {place= "factory", things= {{"model", model= "truck_wreck", x= 0.18, y= 0.9, size= 0.3, turn= 25}}},
    offer_road= {place= "road", things= {{"full-motorcycle-helmet", x= 0.17, y= 0.93, size= 0.4, paint= "red iron"}}},
    offer_hunt= {place= "forest", things= {{"survivor", x= 0.17, y= 0.95, size= 0.6}}},
    offer_emba= {place= "lab", things= {{"round-bottom-flask", x= 0.17, y= 0.95, size= 0.42, paint= "glass toxic"}}},
    offer_winter= {place= "winter", things= {{"present", x= 0.17, y= 0.93, size= 0.38, paint= "red gold"}}},
    offer_polar= {place= "winter", things= {{"@polar_bus", x= 0.18, y= 0.95, size= 0.5, paint= "orange"}}},
  }},
  {folder= "image/shop/offer_small/", draw= "scene", ending= "jpg", width= 512, height= 292, files= {
    offer_stash= {place= "cellar"}, offer_start= {place= "camp"}, offer_arms= {place= "bunker"}, offer_depot= {place= "factory"}, offer_road= {place= "road"},
    offer_hunt= {place= "forest"}, offer_emba= {place= "lab"}, offer_halloween= {place= "night"}, offer_winter= {place= "winter"}, offer_bear= {place= "winter"}, offer_polar= {place= "winter"},
  }},
  {folder= "image/shop/", draw= "scene", ending= "jpg", width= 1024, height= 584, bright= 1, files= {azs_bg= {place= "road", things= {{"gas-pump", x= 0.17, y= 0.78, size= 0.45, paint= "red iron"}}}}},
}
