-- Full-screen landscapes: what players see while the game loads, and behind the first screens.
return {
  {folder= "image/loading_screen/", draw= "scene", ending= "jpg", width= 1920, height= 1080, files= {
    -- The road home: a lone survivor walks towards the setting sun, power lines over empty fields.
    loading_screen_1= {sky= "dusk", sun= {0.36, 0.55}, horizon= 0.62, layers= {
      {"hills", y= 0.63, size= 0.09, far= 0.85},
      {"hills", y= 0.64, size= 0.06, far= 0.7, seed= 5},
      {"spruces", y= 0.635, size= 0.05, far= 0.62},
      {"mist", y= 0.63, size= 0.05, strength= 0.5},
      {"ground", road= true, x= 0.4, wet= 0.7},
      {"village", y= 0.645, size= 0.05, far= 0.42, from= 0.55, to= 0.86},
      {"pylons", y= 0.86, size= 0.72, far= 0.12, from= 0.9, to= 0.42},
      {"mist", y= 0.66, size= 0.05, strength= 0.45, seed= 2},
      {"birds", x= 0.62, y= 0.25, size= 0.013, count= 14},
      {"survivor", x= 0.415, y= 0.86, size= 0.27},
      {"grass", y= 1.03, size= 0.16, roll= 0.5},
      {"hogweed", y= 1.05, size= 0.46, from= 0.0, to= 0.16},
    }},
  }},
}
