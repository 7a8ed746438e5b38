-- Turtles, and the lizards that bask with them.
return {
  -- Bog turtle
  {id= "turtle_0", template= "turtle", levelGen= {1, 19}, hpGen= 28, damageGen= 4, exp= 4, hp= 9, armor= 21,
    weaponList= {{id= "turtle_attack", damage= {5, 6}}}},
  {id= "turtle_1", template= "turtle", levelGen= {20, 39}, hpGen= 65, damageGen= 7, exp= 10, hp= 21, armor= 50,
    weaponList= {{id= "turtle_attack", damage= {7, 9}}}},
  {id= "turtle_2", template= "turtle", levelGen= {40, 59}, hpGen= 225, damageGen= 19, exp= 31, hp= 70, armor= 165,
    weaponList= {{id= "turtle_attack", damage= {19, 25}}}},
  {id= "turtle_3", template= "turtle", levelGen= {60, 79}, hpGen= 840, damageGen= 65, exp= 90, hp= 230, armor= 540,
    weaponList= {{id= "turtle_attack", damage= {55, 70}}}},
  {id= "turtle_4", template= "turtle", levelGen= {80, 100}, hpGen= 1340, damageGen= 155, exp= 160, hp= 450, armor= 1050,
    weaponList= {{id= "turtle_attack", damage= {165, 215}}}},

  -- Snapping turtle
  {id= "turtle_snapper_0", template= "turtle_snapper", levelGen= {1, 19}, hpGen= 40, damageGen= 7, exp= 6, hp= 12, armor= 35,
    weaponList= {{id= "turtle_attack", damage= {8, 11}}}},
  {id= "turtle_snapper_1", template= "turtle_snapper", levelGen= {20, 39}, hpGen= 95, damageGen= 10, exp= 15, hp= 26, armor= 80,
    weaponList= {{id= "turtle_attack", damage= {13, 16}}}},
  {id= "turtle_snapper_2", template= "turtle_snapper", levelGen= {40, 59}, hpGen= 340, damageGen= 29, exp= 50, hp= 90, armor= 265,
    weaponList= {{id= "turtle_attack", damage= {35, 45}}}},
  {id= "turtle_snapper_3", template= "turtle_snapper", levelGen= {60, 79}, hpGen= 1260, damageGen= 95, exp= 135, hp= 290, armor= 870,
    weaponList= {{id= "turtle_attack", damage= {100, 130}}}},
  {id= "turtle_snapper_4", template= "turtle_snapper", levelGen= {80, 100}, hpGen= 2000, damageGen= 240, exp= 245, hp= 560, armor= 1690,
    weaponList= {{id= "turtle_attack", damage= {300, 390}}}},

  -- Bog lizard
  {id= "lizard_2", template= "lizard", levelGen= {40, 59}, hpGen= 160, damageGen= 19, exp= 26, hp= 135, armor= 34,
    weaponList= {{id= "lizard_attack", damage= {17, 22}}}},
  {id= "lizard_3", template= "lizard", levelGen= {60, 79}, hpGen= 600, damageGen= 65, exp= 75, hp= 440, armor= 110,
    weaponList= {{id= "lizard_attack", damage= {50, 65}}}},
  {id= "lizard_4", template= "lizard", levelGen= {80, 100}, hpGen= 960, damageGen= 155, exp= 135, hp= 860, armor= 215,
    weaponList= {{id= "lizard_attack", damage= {150, 195}}}},
}
