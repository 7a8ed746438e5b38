-- Scorpions.
return {
  -- Scorpion
  {id= "scorpion_0", template= "scorpion", levelGen= {1, 19}, hpGen= 22, damageGen= 4, exp= 3, hp= 10, armor= 14,
    weaponList= {{id= "scorpion_claw", damage= {4, 5}}, {id= "scorpion_sting", damage= {4, 5}}}},
  {id= "scorpion_1", template= "scorpion", levelGen= {20, 39}, hpGen= 50, damageGen= 7, exp= 9, hp= 24, armor= 36,
    weaponList= {{id= "scorpion_claw", damage= {6, 8}}, {id= "scorpion_sting", damage= {6, 8}}}},
  {id= "scorpion_2", template= "scorpion", levelGen= {40, 59}, hpGen= 175, damageGen= 19, exp= 28, hp= 75, armor= 110,
    weaponList= {{id= "scorpion_claw", damage= {14, 19}}, {id= "scorpion_sting", damage= {15, 20}}}},
  {id= "scorpion_3", template= "scorpion", levelGen= {60, 79}, hpGen= 660, damageGen= 65, exp= 75, hp= 240, armor= 360,
    weaponList= {{id= "scorpion_claw", damage= {40, 55}}, {id= "scorpion_sting", damage= {45, 60}}}},
  {id= "scorpion_4", template= "scorpion", levelGen= {80, 100}, hpGen= 1060, damageGen= 155, exp= 145, hp= 440, armor= 660,
    weaponList= {{id= "scorpion_claw", damage= {120, 155}}, {id= "scorpion_sting", damage= {125, 165}}}},

  -- Sand scorpion
  {id= "scorpion_sand_0", template= "scorpion_sand", levelGen= {1, 19}, hpGen= 16, damageGen= 4, exp= 3, hp= 11, armor= 7,
    weaponList= {{id= "scorpion_claw", damage= {3, 4}}, {id= "scorpion_sting", damage= {3, 4}}}},
  {id= "scorpion_sand_1", template= "scorpion_sand", levelGen= {20, 39}, hpGen= 36, damageGen= 6, exp= 7, hp= 26, armor= 17,
    weaponList= {{id= "scorpion_claw", damage= {5, 7}}, {id= "scorpion_sting", damage= {5, 7}}}},
  {id= "scorpion_sand_2", template= "scorpion_sand", levelGen= {40, 59}, hpGen= 130, damageGen= 17, exp= 22, hp= 80, armor= 55,
    weaponList= {{id= "scorpion_claw", damage= {12, 16}}, {id= "scorpion_sting", damage= {13, 17}}}},
  {id= "scorpion_sand_3", template= "scorpion_sand", levelGen= {60, 79}, hpGen= 480, damageGen= 55, exp= 65, hp= 265, armor= 175,
    weaponList= {{id= "scorpion_claw", damage= {36, 45}}, {id= "scorpion_sting", damage= {38, 50}}}},
  {id= "scorpion_sand_4", template= "scorpion_sand", levelGen= {80, 100}, hpGen= 770, damageGen= 140, exp= 115, hp= 480, armor= 320,
    weaponList= {{id= "scorpion_claw", damage= {100, 130}}, {id= "scorpion_sting", damage= {110, 140}}}},

  -- Black scorpion
  {id= "scorpion_black_2", template= "scorpion_black", levelGen= {40, 59}, hpGen= 320, damageGen= 27, exp= 45, hp= 100, armor= 235,
    weaponList= {{id= "scorpion_claw", damage= {21, 27}}, {id= "scorpion_sting", damage= {22, 29}}}},
  {id= "scorpion_black_3", template= "scorpion_black", levelGen= {60, 79}, hpGen= 1200, damageGen= 90, exp= 125, hp= 330, armor= 770,
    weaponList= {{id= "scorpion_claw", damage= {60, 80}}, {id= "scorpion_sting", damage= {65, 85}}}},
  {id= "scorpion_black_4", template= "scorpion_black", levelGen= {80, 100}, hpGen= 1920, damageGen= 225, exp= 235, hp= 600, armor= 1400,
    weaponList= {{id= "scorpion_claw", damage= {175, 225}}, {id= "scorpion_sting", damage= {185, 240}}}},
}
