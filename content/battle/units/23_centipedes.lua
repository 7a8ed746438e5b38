-- Centipedes.
return {
  -- Centipede
  {id= "centipede_0", template= "centipede", levelGen= {1, 19}, hpGen= 20, damageGen= 4, exp= 3, hp= 13, armor= 9,
    weaponList= {{id= "centipede_attack", damage= {4, 5}}}},
  {id= "centipede_1", template= "centipede", levelGen= {20, 39}, hpGen= 45, damageGen= 6, exp= 8, hp= 32, armor= 22,
    weaponList= {{id= "centipede_attack", damage= {6, 8}}}},
  {id= "centipede_2", template= "centipede", levelGen= {40, 59}, hpGen= 160, damageGen= 17, exp= 25, hp= 100, armor= 65,
    weaponList= {{id= "centipede_attack", damage= {15, 20}}}},
  {id= "centipede_3", template= "centipede", levelGen= {60, 79}, hpGen= 600, damageGen= 55, exp= 70, hp= 340, armor= 225,
    weaponList= {{id= "centipede_attack", damage= {45, 60}}}},
  {id= "centipede_4", template= "centipede", levelGen= {80, 100}, hpGen= 960, damageGen= 140, exp= 130, hp= 580, armor= 380,
    weaponList= {{id= "centipede_attack", damage= {120, 160}}}},

  -- Acid centipede
  {id= "centipede_acid_0", template= "centipede_acid", levelGen= {1, 19}, hpGen= 18, damageGen= 4, exp= 3, hp= 14, armor= 6,
    weaponList= {{id= "centipede_spit", damage= {3, 4}}}},
  {id= "centipede_acid_1", template= "centipede_acid", levelGen= {20, 39}, hpGen= 40, damageGen= 7, exp= 8, hp= 34, armor= 15,
    weaponList= {{id= "centipede_spit", damage= {6, 7}}}},
  {id= "centipede_acid_2", template= "centipede_acid", levelGen= {40, 59}, hpGen= 145, damageGen= 19, exp= 25, hp= 105, armor= 45,
    weaponList= {{id= "centipede_spit", damage= {14, 18}}}},
  {id= "centipede_acid_3", template= "centipede_acid", levelGen= {60, 79}, hpGen= 540, damageGen= 65, exp= 70, hp= 360, armor= 155,
    weaponList= {{id= "centipede_spit", damage= {40, 55}}}},
  {id= "centipede_acid_4", template= "centipede_acid", levelGen= {80, 100}, hpGen= 860, damageGen= 155, exp= 130, hp= 600, armor= 260,
    weaponList= {{id= "centipede_spit", damage= {105, 140}}}},

  -- Scolopendra
  {id= "centipede_giant_2", template= "centipede_giant", levelGen= {40, 59}, hpGen= 320, damageGen= 27, exp= 45, hp= 165, armor= 165,
    weaponList= {{id= "centipede_attack", damage= {25, 32}}}},
  {id= "centipede_giant_3", template= "centipede_giant", levelGen= {60, 79}, hpGen= 1200, damageGen= 90, exp= 125, hp= 570, armor= 570,
    weaponList= {{id= "centipede_attack", damage= {75, 95}}}},
  {id= "centipede_giant_4", template= "centipede_giant", levelGen= {80, 100}, hpGen= 1920, damageGen= 225, exp= 235, hp= 960, armor= 960,
    weaponList= {{id= "centipede_attack", damage= {195, 255}}}},
}
