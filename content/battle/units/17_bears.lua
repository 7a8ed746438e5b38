-- Bears.
return {
  -- Wounded bear
  {id= "bear_wounded_0", template= "bear_wounded", levelGen= {1, 19}, hpGen= 34, damageGen= 7, exp= 5, hp= 37,
    weaponList= {{id= "bear_attack", damage= {6, 8}}}},
  {id= "bear_wounded_1", template= "bear_wounded", levelGen= {20, 39}, hpGen= 75, damageGen= 10, exp= 14, hp= 90,
    weaponList= {{id= "bear_attack", damage= {9, 12}}}},
  {id= "bear_wounded_2", template= "bear_wounded", levelGen= {40, 59}, hpGen= 270, damageGen= 29, exp= 40, hp= 285,
    weaponList= {{id= "bear_attack", damage= {24, 31}}}},
  {id= "bear_wounded_3", template= "bear_wounded", levelGen= {60, 79}, hpGen= 1020, damageGen= 95, exp= 120, hp= 920,
    weaponList= {{id= "bear_attack", damage= {70, 90}}}},

  -- Brown bear
  {id= "bear_brown_0", template= "bear_brown", levelGen= {1, 19}, hpGen= 50, damageGen= 8, exp= 7, hp= 55,
    weaponList= {{id= "bear_attack", damage= {6, 8}}, {id= "bear_swipe", damage= {8, 10}}}},
  {id= "bear_brown_1", template= "bear_brown", levelGen= {20, 39}, hpGen= 115, damageGen= 12, exp= 18, hp= 135,
    weaponList= {{id= "bear_attack", damage= {10, 13}}, {id= "bear_swipe", damage= {12, 16}}}},
  {id= "bear_brown_2", template= "bear_brown", levelGen= {40, 59}, hpGen= 420, damageGen= 34, exp= 55, hp= 440,
    weaponList= {{id= "bear_attack", damage= {26, 34}}, {id= "bear_swipe", damage= {31, 40}}}},
  {id= "bear_brown_3", template= "bear_brown", levelGen= {60, 79}, hpGen= 1560, damageGen= 115, exp= 160, hp= 1400,
    weaponList= {{id= "bear_attack", damage= {75, 100}}, {id= "bear_swipe", damage= {90, 115}}}},
  {id= "bear_brown_4", template= "bear_brown", levelGen= {80, 100}, hpGen= 2500, damageGen= 280, exp= 300, hp= 2250,
    weaponList= {{id= "bear_attack", damage= {190, 245}}, {id= "bear_swipe", damage= {220, 285}}}},

  -- Irradiated bear
  {id= "bear_rad_2", template= "bear_rad", levelGen= {40, 59}, hpGen= 370, damageGen= 31, exp= 50, hp= 390,
    weaponList= {{id= "glowing_bite", damage= {24, 31}}, {id= "bear_swipe", damage= {28, 36}}}},
  {id= "bear_rad_3", template= "bear_rad", levelGen= {60, 79}, hpGen= 1380, damageGen= 105, exp= 145, hp= 1240,
    weaponList= {{id= "glowing_bite", damage= {70, 90}}, {id= "bear_swipe", damage= {80, 105}}}},
  {id= "bear_rad_4", template= "bear_rad", levelGen= {80, 100}, hpGen= 2200, damageGen= 250, exp= 265, hp= 2000,
    weaponList= {{id= "glowing_bite", damage= {170, 220}}, {id= "bear_swipe", damage= {200, 260}}}},

  -- Mutant bear
  {id= "bear_mutant_3", template= "bear_mutant", levelGen= {60, 79}, hpGen= 1680, damageGen= 115, exp= 170, hp= 1130, armor= 380,
    weaponList= {{id= "bear_attack", damage= {75, 100}}, {id= "bear_swipe", damage= {90, 115}}}},
  {id= "bear_mutant_4", template= "bear_mutant", levelGen= {80, 100}, hpGen= 2700, damageGen= 280, exp= 310, hp= 1830, armor= 610,
    weaponList= {{id= "bear_attack", damage= {190, 245}}, {id= "bear_swipe", damage= {220, 285}}}},
}
