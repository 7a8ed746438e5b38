-- Fish that no longer keep to the water.
return {
  -- Walking pike
  {id= "pike_0", template= "pike", levelGen= {1, 19}, hpGen= 18, damageGen= 4, exp= 3, hp= 20, weaponList= {{id= "fish_attack", damage= {4, 5}}}},
  {id= "pike_1", template= "pike", levelGen= {20, 39}, hpGen= 40, damageGen= 7, exp= 8, hp= 50, weaponList= {{id= "fish_attack", damage= {7, 9}}}},
  {id= "pike_2", template= "pike", levelGen= {40, 59}, hpGen= 145, damageGen= 19, exp= 25, hp= 140,
    weaponList= {{id= "fish_attack", damage= {16, 21}}}},
  {id= "pike_3", template= "pike", levelGen= {60, 79}, hpGen= 540, damageGen= 65, exp= 70, hp= 500,
    weaponList= {{id= "fish_attack", damage= {50, 65}}}},
  {id= "pike_4", template= "pike", levelGen= {80, 100}, hpGen= 860, damageGen= 155, exp= 130, hp= 830,
    weaponList= {{id= "fish_attack", damage= {130, 165}}}},

  -- Giant catfish
  {id= "catfish_0", template= "catfish", levelGen= {1, 19}, hpGen= 40, damageGen= 6, exp= 5, hp= 45,
    weaponList= {{id= "fish_attack", damage= {5, 7}}, {id= "fish_whiskers", damage= {4, 5}}}},
  {id= "catfish_1", template= "catfish", levelGen= {20, 39}, hpGen= 90, damageGen= 8, exp= 14, hp= 105,
    weaponList= {{id= "fish_attack", damage= {9, 11}}, {id= "fish_whiskers", damage= {6, 8}}}},
  {id= "catfish_2", template= "catfish", levelGen= {40, 59}, hpGen= 320, damageGen= 24, exp= 40, hp= 310,
    weaponList= {{id= "fish_attack", damage= {20, 26}}, {id= "fish_whiskers", damage= {14, 18}}}},
  {id= "catfish_3", template= "catfish", levelGen= {60, 79}, hpGen= 1200, damageGen= 80, exp= 120, hp= 1110,
    weaponList= {{id= "fish_attack", damage= {65, 85}}, {id= "fish_whiskers", damage= {45, 60}}}},
  {id= "catfish_4", template= "catfish", levelGen= {80, 100}, hpGen= 1920, damageGen= 195, exp= 220, hp= 1840,
    weaponList= {{id= "fish_attack", damage= {165, 210}}, {id= "fish_whiskers", damage= {115, 150}}}},

  -- Electric eel
  {id= "eel_1", template= "eel", levelGen= {20, 39}, hpGen= 36, damageGen= 6, exp= 7, hp= 40, weaponList= {{id= "eel_shock", damage= {6, 7}}}},
  {id= "eel_2", template= "eel", levelGen= {40, 59}, hpGen= 130, damageGen= 17, exp= 22, hp= 125, weaponList= {{id= "eel_shock", damage= {13, 17}}}},
  {id= "eel_3", template= "eel", levelGen= {60, 79}, hpGen= 480, damageGen= 55, exp= 65, hp= 440, weaponList= {{id= "eel_shock", damage= {40, 55}}}},
  {id= "eel_4", template= "eel", levelGen= {80, 100}, hpGen= 770, damageGen= 140, exp= 115, hp= 740,
    weaponList= {{id= "eel_shock", damage= {105, 135}}}},
}
