-- Bears.
return {
  -- Wounded bear
  {id= "bear_wounded_0", template= "bear_wounded", levelGen= {1, 19}, hpGen= 34, damageGen= 7, exp= 5, hp= 34,
    weaponList= {{id= "bear_attack", damage= {5, 7}}}},
  {id= "bear_wounded_1", template= "bear_wounded", levelGen= {20, 39}, hpGen= 75, damageGen= 10, exp= 14, hp= 75,
    weaponList= {{id= "bear_attack", damage= {8, 10}}}},
  {id= "bear_wounded_2", template= "bear_wounded", levelGen= {40, 59}, hpGen= 270, damageGen= 29, exp= 40, hp= 270,
    weaponList= {{id= "bear_attack", damage= {23, 29}}}},
  {id= "bear_wounded_3", template= "bear_wounded", levelGen= {60, 79}, hpGen= 1020, damageGen= 95, exp= 120, hp= 1020,
    weaponList= {{id= "bear_attack", damage= {75, 100}}}},

  -- Brown bear
  {id= "bear_brown_0", template= "bear_brown", levelGen= {1, 19}, hpGen= 50, damageGen= 8, exp= 7, hp= 50,
    weaponList= {{id= "bear_attack", damage= {6, 8}}, {id= "bear_swipe", damage= {7, 9}}}},
  {id= "bear_brown_1", template= "bear_brown", levelGen= {20, 39}, hpGen= 115, damageGen= 12, exp= 18, hp= 115,
    weaponList= {{id= "bear_attack", damage= {9, 12}}, {id= "bear_swipe", damage= {10, 14}}}},
  {id= "bear_brown_2", template= "bear_brown", levelGen= {40, 59}, hpGen= 420, damageGen= 34, exp= 55, hp= 420,
    weaponList= {{id= "bear_attack", damage= {25, 33}}, {id= "bear_swipe", damage= {30, 38}}}},
  {id= "bear_brown_3", template= "bear_brown", levelGen= {60, 79}, hpGen= 1560, damageGen= 115, exp= 160, hp= 1560,
    weaponList= {{id= "bear_attack", damage= {85, 110}}, {id= "bear_swipe", damage= {100, 130}}}},
  {id= "bear_brown_4", template= "bear_brown", levelGen= {80, 100}, hpGen= 2500, damageGen= 280, exp= 300, hp= 2500,
    weaponList= {{id= "bear_attack", damage= {205, 270}}, {id= "bear_swipe", damage= {245, 320}}}},

  -- Irradiated bear
  {id= "bear_rad_2", template= "bear_rad", levelGen= {40, 59}, hpGen= 370, damageGen= 31, exp= 50, hp= 370,
    weaponList= {{id= "glowing_bite", damage= {23, 29}}, {id= "bear_swipe", damage= {27, 35}}}},
  {id= "bear_rad_3", template= "bear_rad", levelGen= {60, 79}, hpGen= 1380, damageGen= 105, exp= 145, hp= 1380,
    weaponList= {{id= "glowing_bite", damage= {75, 100}}, {id= "bear_swipe", damage= {90, 115}}}},
  {id= "bear_rad_4", template= "bear_rad", levelGen= {80, 100}, hpGen= 2200, damageGen= 250, exp= 265, hp= 2200,
    weaponList= {{id= "glowing_bite", damage= {185, 240}}, {id= "bear_swipe", damage= {220, 285}}}},

  -- Mutant bear
  {id= "bear_mutant_3", template= "bear_mutant", levelGen= {60, 79}, hpGen= 1680, damageGen= 115, exp= 170, hp= 1260, armor= 420,
    weaponList= {{id= "bear_attack", damage= {85, 110}}, {id= "bear_swipe", damage= {100, 130}}}},
  {id= "bear_mutant_4", template= "bear_mutant", levelGen= {80, 100}, hpGen= 2700, damageGen= 280, exp= 310, hp= 2000, armor= 670,
    weaponList= {{id= "bear_attack", damage= {205, 270}}, {id= "bear_swipe", damage= {245, 320}}}},
}
