-- Fish that no longer keep to the water.
return {
  -- Walking pike
  {id= "pike_0", template= "pike", levelGen= {1, 19}, hpGen= 18, damageGen= 4, exp= 3, hp= 18, weaponList= {{id= "fish_attack", damage= {4, 5}}}},
  {id= "pike_1", template= "pike", levelGen= {20, 39}, hpGen= 40, damageGen= 7, exp= 8, hp= 40, weaponList= {{id= "fish_attack", damage= {6, 7}}}},
  {id= "pike_2", template= "pike", levelGen= {40, 59}, hpGen= 145, damageGen= 19, exp= 25, hp= 145,
    weaponList= {{id= "fish_attack", damage= {16, 21}}}},
  {id= "pike_3", template= "pike", levelGen= {60, 79}, hpGen= 540, damageGen= 65, exp= 70, hp= 540,
    weaponList= {{id= "fish_attack", damage= {55, 70}}}},
  {id= "pike_4", template= "pike", levelGen= {80, 100}, hpGen= 860, damageGen= 155, exp= 130, hp= 860,
    weaponList= {{id= "fish_attack", damage= {135, 175}}}},

  -- Giant catfish
  {id= "catfish_0", template= "catfish", levelGen= {1, 19}, hpGen= 40, damageGen= 6, exp= 5, hp= 40,
    weaponList= {{id= "fish_attack", damage= {5, 6}}, {id= "fish_whiskers", damage= {3, 4}}}},
  {id= "catfish_1", template= "catfish", levelGen= {20, 39}, hpGen= 90, damageGen= 8, exp= 14, hp= 90,
    weaponList= {{id= "fish_attack", damage= {7, 9}}, {id= "fish_whiskers", damage= {5, 7}}}},
  {id= "catfish_2", template= "catfish", levelGen= {40, 59}, hpGen= 320, damageGen= 24, exp= 40, hp= 320,
    weaponList= {{id= "fish_attack", damage= {21, 27}}, {id= "fish_whiskers", damage= {14, 19}}}},
  {id= "catfish_3", template= "catfish", levelGen= {60, 79}, hpGen= 1200, damageGen= 80, exp= 120, hp= 1200,
    weaponList= {{id= "fish_attack", damage= {70, 90}}, {id= "fish_whiskers", damage= {50, 65}}}},
  {id= "catfish_4", template= "catfish", levelGen= {80, 100}, hpGen= 1920, damageGen= 195, exp= 220, hp= 1920,
    weaponList= {{id= "fish_attack", damage= {170, 220}}, {id= "fish_whiskers", damage= {120, 155}}}},

  -- Electric eel
  {id= "eel_1", template= "eel", levelGen= {20, 39}, hpGen= 36, damageGen= 6, exp= 7, hp= 36, weaponList= {{id= "eel_shock", damage= {5, 6}}}},
  {id= "eel_2", template= "eel", levelGen= {40, 59}, hpGen= 130, damageGen= 17, exp= 22, hp= 130, weaponList= {{id= "eel_shock", damage= {13, 17}}}},
  {id= "eel_3", template= "eel", levelGen= {60, 79}, hpGen= 480, damageGen= 55, exp= 65, hp= 480, weaponList= {{id= "eel_shock", damage= {45, 60}}}},
  {id= "eel_4", template= "eel", levelGen= {80, 100}, hpGen= 770, damageGen= 140, exp= 115, hp= 770,
    weaponList= {{id= "eel_shock", damage= {110, 140}}}},
}
