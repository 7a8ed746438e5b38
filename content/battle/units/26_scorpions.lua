-- Scorpions.
return {
  -- Scorpion
  {id= "scorpion_0", template= "scorpion", levelGen= {1, 19}, hpGen= 22, damageGen= 4, exp= 3, hp= 9, armor= 13,
    weaponList= {{id= "scorpion_claw", damage= {3, 4}}, {id= "scorpion_sting", damage= {3, 4}}}},
  {id= "scorpion_1", template= "scorpion", levelGen= {20, 39}, hpGen= 50, damageGen= 7, exp= 9, hp= 20, armor= 30,
    weaponList= {{id= "scorpion_claw", damage= {5, 6}}, {id= "scorpion_sting", damage= {5, 7}}}},
  {id= "scorpion_2", template= "scorpion", levelGen= {40, 59}, hpGen= 175, damageGen= 19, exp= 28, hp= 70, armor= 105,
    weaponList= {{id= "scorpion_claw", damage= {14, 18}}, {id= "scorpion_sting", damage= {15, 19}}}},
  {id= "scorpion_3", template= "scorpion", levelGen= {60, 79}, hpGen= 660, damageGen= 65, exp= 75, hp= 265, armor= 400,
    weaponList= {{id= "scorpion_claw", damage= {45, 60}}, {id= "scorpion_sting", damage= {50, 65}}}},
  {id= "scorpion_4", template= "scorpion", levelGen= {80, 100}, hpGen= 1060, damageGen= 155, exp= 145, hp= 420, armor= 630,
    weaponList= {{id= "scorpion_claw", damage= {115, 150}}, {id= "scorpion_sting", damage= {120, 155}}}},

  -- Sand scorpion
  {id= "scorpion_sand_0", template= "scorpion_sand", levelGen= {1, 19}, hpGen= 16, damageGen= 4, exp= 3, hp= 10, armor= 6,
    weaponList= {{id= "scorpion_claw", damage= {3, 4}}, {id= "scorpion_sting", damage= {3, 4}}}},
  {id= "scorpion_sand_1", template= "scorpion_sand", levelGen= {20, 39}, hpGen= 36, damageGen= 6, exp= 7, hp= 22, armor= 14,
    weaponList= {{id= "scorpion_claw", damage= {4, 5}}, {id= "scorpion_sting", damage= {4, 6}}}},
  {id= "scorpion_sand_2", template= "scorpion_sand", levelGen= {40, 59}, hpGen= 130, damageGen= 17, exp= 22, hp= 75, armor= 50,
    weaponList= {{id= "scorpion_claw", damage= {12, 15}}, {id= "scorpion_sting", damage= {13, 16}}}},
  {id= "scorpion_sand_3", template= "scorpion_sand", levelGen= {60, 79}, hpGen= 480, damageGen= 55, exp= 65, hp= 290, armor= 190,
    weaponList= {{id= "scorpion_claw", damage= {40, 50}}, {id= "scorpion_sting", damage= {40, 55}}}},
  {id= "scorpion_sand_4", template= "scorpion_sand", levelGen= {80, 100}, hpGen= 770, damageGen= 140, exp= 115, hp= 460, armor= 310,
    weaponList= {{id= "scorpion_claw", damage= {95, 125}}, {id= "scorpion_sting", damage= {105, 135}}}},

  -- Black scorpion
  {id= "scorpion_black_2", template= "scorpion_black", levelGen= {40, 59}, hpGen= 320, damageGen= 27, exp= 45, hp= 95, armor= 225,
    weaponList= {{id= "scorpion_claw", damage= {20, 26}}, {id= "scorpion_sting", damage= {21, 28}}}},
  {id= "scorpion_black_3", template= "scorpion_black", levelGen= {60, 79}, hpGen= 1200, damageGen= 90, exp= 125, hp= 360, armor= 840,
    weaponList= {{id= "scorpion_claw", damage= {65, 90}}, {id= "scorpion_sting", damage= {70, 95}}}},
  {id= "scorpion_black_4", template= "scorpion_black", levelGen= {80, 100}, hpGen= 1920, damageGen= 225, exp= 235, hp= 580, armor= 1340,
    weaponList= {{id= "scorpion_claw", damage= {165, 215}}, {id= "scorpion_sting", damage= {175, 230}}}},
}
