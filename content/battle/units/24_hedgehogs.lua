-- Hedgehogs.
return {
  -- Iron hedgehog
  {id= "hedgehog_0", template= "hedgehog", levelGen= {1, 19}, hpGen= 22, damageGen= 4, exp= 3, hp= 14, armor= 10,
    weaponList= {{id= "hedgehog_roll", damage= {3, 4}}}},
  {id= "hedgehog_1", template= "hedgehog", levelGen= {20, 39}, hpGen= 50, damageGen= 6, exp= 8, hp= 35, armor= 23,
    weaponList= {{id= "hedgehog_roll", damage= {5, 7}}}},
  {id= "hedgehog_2", template= "hedgehog", levelGen= {40, 59}, hpGen= 175, damageGen= 17, exp= 26, hp= 110, armor= 75,
    weaponList= {{id= "hedgehog_roll", damage= {14, 18}}}},
  {id= "hedgehog_3", template= "hedgehog", levelGen= {60, 79}, hpGen= 660, damageGen= 55, exp= 75, hp= 400, armor= 270,
    weaponList= {{id= "hedgehog_roll", damage= {45, 60}}}},
  {id= "hedgehog_4", template= "hedgehog", levelGen= {80, 100}, hpGen= 1060, damageGen= 140, exp= 135, hp= 640, armor= 430,
    weaponList= {{id= "hedgehog_roll", damage= {110, 145}}}},

  -- Quill thrower
  {id= "hedgehog_quill_0", template= "hedgehog_quill", levelGen= {1, 19}, hpGen= 18, damageGen= 4, exp= 3, hp= 14, armor= 6,
    weaponList= {{id= "hedgehog_quills", damage= {4, 5}}}},
  {id= "hedgehog_quill_1", template= "hedgehog_quill", levelGen= {20, 39}, hpGen= 40, damageGen= 7, exp= 8, hp= 33, armor= 14,
    weaponList= {{id= "hedgehog_quills", damage= {6, 7}}}},
  {id= "hedgehog_quill_2", template= "hedgehog_quill", levelGen= {40, 59}, hpGen= 145, damageGen= 19, exp= 25, hp= 105, armor= 45,
    weaponList= {{id= "hedgehog_quills", damage= {14, 19}}}},
  {id= "hedgehog_quill_3", template= "hedgehog_quill", levelGen= {60, 79}, hpGen= 540, damageGen= 65, exp= 70, hp= 380, armor= 165,
    weaponList= {{id= "hedgehog_quills", damage= {45, 60}}}},
  {id= "hedgehog_quill_4", template= "hedgehog_quill", levelGen= {80, 100}, hpGen= 860, damageGen= 155, exp= 130, hp= 610, armor= 265,
    weaponList= {{id= "hedgehog_quills", damage= {115, 150}}}},

  -- Old hedgehog
  {id= "hedgehog_old_2", template= "hedgehog_old", levelGen= {40, 59}, hpGen= 300, damageGen= 24, exp= 40, hp= 160, armor= 160,
    weaponList= {{id= "hedgehog_roll", damage= {22, 28}}}},
  {id= "hedgehog_old_3", template= "hedgehog_old", levelGen= {60, 79}, hpGen= 1140, damageGen= 80, exp= 115, hp= 580, armor= 580,
    weaponList= {{id= "hedgehog_roll", damage= {70, 90}}}},
  {id= "hedgehog_old_4", template= "hedgehog_old", levelGen= {80, 100}, hpGen= 1820, damageGen= 195, exp= 215, hp= 920, armor= 920,
    weaponList= {{id= "hedgehog_roll", damage= {175, 225}}}},
}
