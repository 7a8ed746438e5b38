-- Turtles, and the lizards that bask with them.
return {
  -- Bog turtle
  {id= "turtle_0", template= "turtle", levelGen= {1, 19}, hpGen= 28, damageGen= 4, exp= 4, hp= 8, armor= 20,
    weaponList= {{id= "turtle_attack", damage= {4, 5}}}},
  {id= "turtle_1", template= "turtle", levelGen= {20, 39}, hpGen= 65, damageGen= 7, exp= 10, hp= 19, armor= 45,
    weaponList= {{id= "turtle_attack", damage= {6, 8}}}},
  {id= "turtle_2", template= "turtle", levelGen= {40, 59}, hpGen= 225, damageGen= 19, exp= 31, hp= 65, armor= 155,
    weaponList= {{id= "turtle_attack", damage= {18, 23}}}},
  {id= "turtle_3", template= "turtle", levelGen= {60, 79}, hpGen= 840, damageGen= 65, exp= 90, hp= 250, armor= 590,
    weaponList= {{id= "turtle_attack", damage= {60, 80}}}},
  {id= "turtle_4", template= "turtle", levelGen= {80, 100}, hpGen= 1340, damageGen= 155, exp= 160, hp= 400, armor= 940,
    weaponList= {{id= "turtle_attack", damage= {145, 190}}}},

  -- Snapping turtle
  {id= "turtle_snapper_0", template= "turtle_snapper", levelGen= {1, 19}, hpGen= 40, damageGen= 7, exp= 6, hp= 10, armor= 32,
    weaponList= {{id= "turtle_attack", damage= {8, 10}}}},
  {id= "turtle_snapper_1", template= "turtle_snapper", levelGen= {20, 39}, hpGen= 95, damageGen= 10, exp= 15, hp= 24, armor= 70,
    weaponList= {{id= "turtle_attack", damage= {12, 15}}}},
  {id= "turtle_snapper_2", template= "turtle_snapper", levelGen= {40, 59}, hpGen= 340, damageGen= 29, exp= 50, hp= 85, armor= 250,
    weaponList= {{id= "turtle_attack", damage= {33, 40}}}},
  {id= "turtle_snapper_3", template= "turtle_snapper", levelGen= {60, 79}, hpGen= 1260, damageGen= 95, exp= 135, hp= 320, armor= 940,
    weaponList= {{id= "turtle_attack", damage= {110, 140}}}},
  {id= "turtle_snapper_4", template= "turtle_snapper", levelGen= {80, 100}, hpGen= 2000, damageGen= 240, exp= 245, hp= 500, armor= 1510,
    weaponList= {{id= "turtle_attack", damage= {270, 350}}}},

  -- Bog lizard
  {id= "lizard_2", template= "lizard", levelGen= {40, 59}, hpGen= 160, damageGen= 19, exp= 26, hp= 130, armor= 32,
    weaponList= {{id= "lizard_attack", damage= {16, 21}}}},
  {id= "lizard_3", template= "lizard", levelGen= {60, 79}, hpGen= 600, damageGen= 65, exp= 75, hp= 480, armor= 120,
    weaponList= {{id= "lizard_attack", damage= {55, 70}}}},
  {id= "lizard_4", template= "lizard", levelGen= {80, 100}, hpGen= 960, damageGen= 155, exp= 135, hp= 770, armor= 190,
    weaponList= {{id= "lizard_attack", damage= {135, 175}}}},
}
