-- Poultry.
return {
  -- Mutant hen
  {id= "hen_0", template= "hen", levelGen= {1, 19}, hpGen= 15, damageGen= 3, exp= 2, hp= 16, weaponList= {{id= "rooster_peck", damage= {3, 4}}}},
  {id= "hen_1", template= "hen", levelGen= {20, 39}, hpGen= 34, damageGen= 5, exp= 6, hp= 34, weaponList= {{id= "rooster_peck", damage= {4, 5}}}},
  {id= "hen_2", template= "hen", levelGen= {40, 59}, hpGen= 120, damageGen= 14, exp= 19, hp= 110,
    weaponList= {{id= "rooster_peck", damage= {11, 14}}}},
  {id= "hen_3", template= "hen", levelGen= {60, 79}, hpGen= 450, damageGen= 45, exp= 55, hp= 420,
    weaponList= {{id= "rooster_peck", damage= {37, 50}}}},
  {id= "hen_4", template= "hen", levelGen= {80, 100}, hpGen= 720, damageGen= 110, exp= 100, hp= 730,
    weaponList= {{id= "rooster_peck", damage= {100, 130}}}},

  -- Fighting cock
  {id= "rooster_fighter_0", template= "rooster_fighter", levelGen= {1, 19}, hpGen= 24, damageGen= 5, exp= 4, hp= 26,
    weaponList= {{id= "rooster_spur", damage= {4, 5}}}},
  {id= "rooster_fighter_1", template= "rooster_fighter", levelGen= {20, 39}, hpGen= 55, damageGen= 8, exp= 10, hp= 55,
    weaponList= {{id= "rooster_spur", damage= {5, 7}}}},
  {id= "rooster_fighter_2", template= "rooster_fighter", levelGen= {40, 59}, hpGen= 190, damageGen= 22, exp= 31, hp= 175,
    weaponList= {{id= "rooster_spur", damage= {14, 18}}}},
  {id= "rooster_fighter_3", template= "rooster_fighter", levelGen= {60, 79}, hpGen= 720, damageGen= 75, exp= 90, hp= 680,
    weaponList= {{id= "rooster_spur", damage= {50, 65}}}},
  {id= "rooster_fighter_4", template= "rooster_fighter", levelGen= {80, 100}, hpGen= 1150, damageGen= 180, exp= 160, hp= 1170,
    weaponList= {{id= "rooster_spur", damage= {130, 165}}}},

  -- Cock of the yard
  {id= "rooster_old_1", template= "rooster_old", levelGen= {20, 39}, hpGen= 85, damageGen= 9, exp= 14, hp= 85,
    weaponList= {{id= "rooster_spur", damage= {7, 9}}, {id= "rooster_crow", damage= {7, 9}}}},
  {id= "rooster_old_2", template= "rooster_old", levelGen= {40, 59}, hpGen= 300, damageGen= 26, exp= 40, hp= 275,
    weaponList= {{id= "rooster_spur", damage= {17, 22}}, {id= "rooster_crow", damage= {18, 24}}}},
  {id= "rooster_old_3", template= "rooster_old", levelGen= {60, 79}, hpGen= 1140, damageGen= 85, exp= 120, hp= 1070,
    weaponList= {{id= "rooster_spur", damage= {60, 75}}, {id= "rooster_crow", damage= {65, 80}}}},
  {id= "rooster_old_4", template= "rooster_old", levelGen= {80, 100}, hpGen= 1820, damageGen= 210, exp= 220, hp= 1850,
    weaponList= {{id= "rooster_spur", damage= {155, 205}}, {id= "rooster_crow", damage= {165, 215}}}},
}
