-- Snakes.
return {
  -- Viper
  {id= "snake_0", template= "snake", levelGen= {1, 19}, hpGen= 16, damageGen= 4, exp= 3, hp= 18, weaponList= {{id= "snake_attack", damage= {4, 5}}}},
  {id= "snake_1", template= "snake", levelGen= {20, 39}, hpGen= 36, damageGen= 7, exp= 8, hp= 39, weaponList= {{id= "snake_attack", damage= {6, 8}}}},
  {id= "snake_2", template= "snake", levelGen= {40, 59}, hpGen= 130, damageGen= 19, exp= 24, hp= 135,
    weaponList= {{id= "snake_attack", damage= {17, 23}}}},
  {id= "snake_3", template= "snake", levelGen= {60, 79}, hpGen= 480, damageGen= 65, exp= 65, hp= 520,
    weaponList= {{id= "snake_attack", damage= {60, 75}}}},
  {id= "snake_4", template= "snake", levelGen= {80, 100}, hpGen= 770, damageGen= 155, exp= 125, hp= 770,
    weaponList= {{id= "snake_attack", damage= {135, 175}}}},

  -- Spitting snake
  {id= "snake_spitter_0", template= "snake_spitter", levelGen= {1, 19}, hpGen= 16, damageGen= 4, exp= 3, hp= 18,
    weaponList= {{id= "snake_spit", damage= {3, 4}}}},
  {id= "snake_spitter_1", template= "snake_spitter", levelGen= {20, 39}, hpGen= 36, damageGen= 6, exp= 7, hp= 39,
    weaponList= {{id= "snake_spit", damage= {5, 6}}}},
  {id= "snake_spitter_2", template= "snake_spitter", levelGen= {40, 59}, hpGen= 130, damageGen= 17, exp= 22, hp= 135,
    weaponList= {{id= "snake_spit", damage= {13, 17}}}},
  {id= "snake_spitter_3", template= "snake_spitter", levelGen= {60, 79}, hpGen= 480, damageGen= 55, exp= 65, hp= 520,
    weaponList= {{id= "snake_spit", damage= {45, 60}}}},
  {id= "snake_spitter_4", template= "snake_spitter", levelGen= {80, 100}, hpGen= 770, damageGen= 140, exp= 115, hp= 770,
    weaponList= {{id= "snake_spit", damage= {105, 135}}}},

  -- Giant grass snake
  {id= "snake_giant_1", template= "snake_giant", levelGen= {20, 39}, hpGen= 90, damageGen= 9, exp= 14, hp= 100,
    weaponList= {{id= "snake_coil", damage= {9, 11}}}},
  {id= "snake_giant_2", template= "snake_giant", levelGen= {40, 59}, hpGen= 320, damageGen= 26, exp= 45, hp= 340,
    weaponList= {{id= "snake_coil", damage= {24, 31}}}},
  {id= "snake_giant_3", template= "snake_giant", levelGen= {60, 79}, hpGen= 1200, damageGen= 85, exp= 120, hp= 1310,
    weaponList= {{id= "snake_coil", damage= {80, 105}}}},
  {id= "snake_giant_4", template= "snake_giant", levelGen= {80, 100}, hpGen= 1920, damageGen= 210, exp= 230, hp= 1920,
    weaponList= {{id= "snake_coil", damage= {185, 235}}}},
}
