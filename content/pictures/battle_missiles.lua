-- What flies across the battlefield, pointing up, and the signs of those who are called onto it.
return {
  {folder= "image/battle/animation/", draw= "object", width= 128, noShadow= true, files= {
    bullet= {draw= "light", kind= "soft", paint= "gold", width= 32, height= 96},
    bolt= {"arrowhead", "steel", turn= 225}, seed= {"plant-seed", "darkwood"}, acid_drop= {"drop", "toxic", turn= 180},
    snowball= {"stone-sphere", "white"}, dumbbell= {"weight", "iron"}, rocket= {"rocket", "khaki", turn= 45},
    summon= {"pentacle", "violet", width= 256}, snow_summon= {"snowflake-2", "coldfire", width= 256},
    candy_tip= {"candy-canes", "red white"}, candy_body= {"wrapped-sweet", "red white", turn= 45},
  }},
}
