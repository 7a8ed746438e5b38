-- Boars.
return {
  -- Boar
  {id= "boar_0", template= "boar", levelGen= {1, 19}, hpGen= 28, damageGen= 5, exp= 4, hp= 25, armor= 6,
    weaponList= {{id= "boar_attack", damage= {4, 5}}}},
  {id= "boar_1", template= "boar", levelGen= {20, 39}, hpGen= 65, damageGen= 7, exp= 10, hp= 50, armor= 13,
    weaponList= {{id= "boar_attack", damage= {6, 7}}}},
  {id= "boar_2", template= "boar", levelGen= {40, 59}, hpGen= 225, damageGen= 20, exp= 32, hp= 165, armor= 40,
    weaponList= {{id= "boar_attack", damage= {15, 19}}}},
  {id= "boar_3", template= "boar", levelGen= {60, 79}, hpGen= 840, damageGen= 70, exp= 90, hp= 700, armor= 175,
    weaponList= {{id= "boar_attack", damage= {55, 75}}}},
  {id= "boar_4", template= "boar", levelGen= {80, 100}, hpGen= 1340, damageGen= 170, exp= 170, hp= 1090, armor= 275,
    weaponList= {{id= "boar_attack", damage= {135, 175}}}},

  -- Old tusker
  {id= "boar_fat_0", template= "boar_fat", levelGen= {1, 19}, hpGen= 45, damageGen= 6, exp= 6, hp= 36, armor= 12,
    weaponList= {{id= "boar_toss", damage= {5, 7}}}},
  {id= "boar_fat_1", template= "boar_fat", levelGen= {20, 39}, hpGen= 100, damageGen= 10, exp= 15, hp= 75, armor= 25,
    weaponList= {{id= "boar_toss", damage= {8, 10}}}},
  {id= "boar_fat_2", template= "boar_fat", levelGen= {40, 59}, hpGen= 350, damageGen= 27, exp= 50, hp= 240, armor= 80,
    weaponList= {{id= "boar_toss", damage= {19, 25}}}},
  {id= "boar_fat_3", template= "boar_fat", levelGen= {60, 79}, hpGen= 1320, damageGen= 90, exp= 135, hp= 1030, armor= 340,
    weaponList= {{id= "boar_toss", damage= {75, 95}}}},
  {id= "boar_fat_4", template= "boar_fat", levelGen= {80, 100}, hpGen= 2100, damageGen= 225, exp= 245, hp= 1610, armor= 540,
    weaponList= {{id= "boar_toss", damage= {180, 230}}}},

  -- Irradiated boar
  {id= "boar_rad_2", template= "boar_rad", levelGen= {40, 59}, hpGen= 225, damageGen= 22, exp= 34, hp= 165, armor= 40,
    weaponList= {{id= "boar_attack", damage= {16, 21}}}},
  {id= "boar_rad_3", template= "boar_rad", levelGen= {60, 79}, hpGen= 840, damageGen= 75, exp= 95, hp= 700, armor= 175,
    weaponList= {{id= "boar_attack", damage= {60, 80}}}},
  {id= "boar_rad_4", template= "boar_rad", levelGen= {80, 100}, hpGen= 1340, damageGen= 180, exp= 175, hp= 1090, armor= 275,
    weaponList= {{id= "boar_attack", damage= {145, 190}}}},

  -- Mutant boar
  {id= "boar_mutant_3", template= "boar_mutant", levelGen= {60, 79}, hpGen= 1320, damageGen= 95, exp= 135, hp= 830, armor= 550,
    weaponList= {{id= "boar_toss", damage= {80, 105}}}},
  {id= "boar_mutant_4", template= "boar_mutant", levelGen= {80, 100}, hpGen= 2100, damageGen= 240, exp= 255, hp= 1290, armor= 860,
    weaponList= {{id= "boar_toss", damage= {190, 245}}}},
}
