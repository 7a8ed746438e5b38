-- What comes down from the sky.
return {
  -- Carrion crow
  {id= "crow_0", template= "crow", levelGen= {1, 19}, hpGen= 12, damageGen= 3, exp= 2, hp= 13, weaponList= {{id= "eagle_attack", damage= {3, 4}}}},
  {id= "crow_1", template= "crow", levelGen= {20, 39}, hpGen= 27, damageGen= 5, exp= 6, hp= 31, weaponList= {{id= "eagle_attack", damage= {5, 6}}}},
  {id= "crow_2", template= "crow", levelGen= {40, 59}, hpGen= 95, damageGen= 14, exp= 18, hp= 100,
    weaponList= {{id= "eagle_attack", damage= {12, 16}}}},
  {id= "crow_3", template= "crow", levelGen= {60, 79}, hpGen= 360, damageGen= 45, exp= 50, hp= 360,
    weaponList= {{id= "eagle_attack", damage= {40, 50}}}},
  {id= "crow_4", template= "crow", levelGen= {80, 100}, hpGen= 580, damageGen= 110, exp= 90, hp= 620,
    weaponList= {{id= "eagle_attack", damage= {105, 135}}}},

  -- Golden eagle
  {id= "eagle_0", template= "eagle", levelGen= {1, 19}, hpGen= 22, damageGen= 6, exp= 4, hp= 24,
    weaponList= {{id= "eagle_attack", damage= {5, 6}}, {id= "eagle_dive", damage= {5, 6}}}},
  {id= "eagle_1", template= "eagle", levelGen= {20, 39}, hpGen= 50, damageGen= 8, exp= 10, hp= 60,
    weaponList= {{id= "eagle_attack", damage= {7, 9}}, {id= "eagle_dive", damage= {8, 10}}}},
  {id= "eagle_2", template= "eagle", levelGen= {40, 59}, hpGen= 175, damageGen= 24, exp= 31, hp= 185,
    weaponList= {{id= "eagle_attack", damage= {18, 24}}, {id= "eagle_dive", damage= {20, 25}}}},
  {id= "eagle_3", template= "eagle", levelGen= {60, 79}, hpGen= 660, damageGen= 80, exp= 90, hp= 660,
    weaponList= {{id= "eagle_attack", damage= {60, 75}}, {id= "eagle_dive", damage= {65, 80}}}},
  {id= "eagle_4", template= "eagle", levelGen= {80, 100}, hpGen= 1060, damageGen= 195, exp= 160, hp= 1130,
    weaponList= {{id= "eagle_attack", damage= {155, 200}}, {id= "eagle_dive", damage= {165, 215}}}},

  -- Bloodsucking bat
  {id= "bat_2", template= "bat", levelGen= {40, 59}, hpGen= 145, damageGen= 17, exp= 24, hp= 150, weaponList= {{id= "bat_attack", damage= {14, 18}}}},
  {id= "bat_3", template= "bat", levelGen= {60, 79}, hpGen= 540, damageGen= 55, exp= 65, hp= 540, weaponList= {{id= "bat_attack", damage= {45, 60}}}},
  {id= "bat_4", template= "bat", levelGen= {80, 100}, hpGen= 860, damageGen= 140, exp= 125, hp= 930,
    weaponList= {{id= "bat_attack", damage= {120, 155}}}},
}
