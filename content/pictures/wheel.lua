-- The wheel of fortune: the money that flies, in three ways each, and the hostess in her four moods.
return {
  {folder= "image/shop/animation/", draw= "object", hasWords= true, like= "image/items/", width= 128, files= {
    caps1= {"bottle-cap", "gold"}, caps2= {"bottle-cap", "gold", turn= 40}, caps3= {"bottle-cap", "gold", turn= 100},
    black_ruble1= {"@banknote", "steel black"}, black_ruble2= {"@banknote", "steel black", turn= 40}, black_ruble3= {"@banknote", "steel black", turn= 100},
    iron_nut1= {"hexagonal-nut", "steel"}, iron_nut2= {"hexagonal-nut", "steel", turn= 40}, iron_nut3= {"hexagonal-nut", "steel", turn= 100},
    ration_card1= {"ticket", "paper"}, ration_card2= {"ticket", "paper", turn= 40}, ration_card3= {"ticket", "paper", turn= 100},
  }},

  {folder= "image/interface/npc_base/", isClosed= true, draw= "hostess", likeness= "zoya", scale= 0.18, level= 0.4, isWoman= true, hair= "rust", cut= "long", shirt= "white",
    coat= "blood", earrings= "brass", plump= 0.2, jaw= -0.4, chin= 0, nose= -0.6, noseWidth= -0.8, eyeSize= 0.8, eyeGap= 0, lips= 1, tan= -0.4, files= {
    wheel_girl1= {smile= 0.7, smirk= 0.6, frown= -0.4, lids= -0.3, tilt= 0.3}, wheel_girl2= {smile= -0.2, smirk= 0, frown= -1.4, lids= 1.4, tilt= -0.7},
    wheel_girl3= {laughs= true, smile= 1, smirk= 0.6, frown= -0.8, lids= 0, tilt= 0.6}, wheel_girl4= {laughs= true, smile= 1.6, smirk= 0, frown= -1.6, lids= -1.8, tilt= -0.9},
  }},
}
