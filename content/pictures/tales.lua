-- More pictures of things that happen on the road.
return {
  {folder= "image/events/", draw= "scene", ending= "jpg", width= 308, height= 256, bright= 1, files= {
    tale_bomb= {place= "city", things= {{"falling-bomb", x= 0.55, y= 0.95, size= 0.5, paint= "iron"}}},
  }},
}
