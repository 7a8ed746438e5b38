-- What flies across the battlefield, pointing up, and the signs of those who are called onto it.
return {
  {folder= "image/battle/animation/", draw= "object", width= 128, noShadow= true, files= {
    bullet= {draw= "light", kind= "soft", paint= "gold", width= 32, height= 96},
    bolt= {draw= "stroke", kind= "shaft", paint= "straw", foot= 0.06, head= 0.07, point= 0.14, fins= 0.22},
    rocket= {draw= "stroke", kind= "shaft", paint= "khaki", foot= 0.1, head= 0.3, point= 0.32, fins= 0.36},
    seed= {"almond", "straw"}, acid_drop= {"drop", "toxic", turn= 180},
    snowball= {"plain-circle", "pale"},
    dumbbell= {draw= "model", turn= 30, parts= {{"rod", at= {-1, 0, 0}, to= {1, 0, 0}, thick= 0.14, paint= "steel"},
      {"ball", at= {1, 0, 0}, size= {0.5, 0.5, 0.5}, times= 2, swing= 180, paint= "iron"}}},
    summon= {"pentacle", "violet", width= 256}, snow_summon= {"snowflake-2", "coldfire", width= 256},
  }},
}
