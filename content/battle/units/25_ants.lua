-- Ants.
return {
  -- Worker ant
  {id= "ant_worker_0", template= "ant_worker", levelGen= {1, 19}, hpGen= 16, damageGen= 3, exp= 2, hp= 11, armor= 7,
    weaponList= {{id= "ant_attack", damage= {3, 4}}}},
  {id= "ant_worker_1", template= "ant_worker", levelGen= {20, 39}, hpGen= 36, damageGen= 5, exp= 6, hp= 25, armor= 16,
    weaponList= {{id= "ant_attack", damage= {5, 6}}}},
  {id= "ant_worker_2", template= "ant_worker", levelGen= {40, 59}, hpGen= 130, damageGen= 14, exp= 20, hp= 75, armor= 50,
    weaponList= {{id= "ant_attack", damage= {12, 15}}}},
  {id= "ant_worker_3", template= "ant_worker", levelGen= {60, 79}, hpGen= 480, damageGen= 45, exp= 55, hp= 290, armor= 190,
    weaponList= {{id= "ant_attack", damage= {40, 50}}}},
  {id= "ant_worker_4", template= "ant_worker", levelGen= {80, 100}, hpGen= 770, damageGen= 110, exp= 105, hp= 470, armor= 310,
    weaponList= {{id= "ant_attack", damage= {100, 130}}}},

  -- Soldier ant
  {id= "ant_soldier_0", template= "ant_soldier", levelGen= {1, 19}, hpGen= 26, damageGen= 5, exp= 4, hp= 14, armor= 14,
    weaponList= {{id= "ant_attack", damage= {5, 6}}}},
  {id= "ant_soldier_1", template= "ant_soldier", levelGen= {20, 39}, hpGen= 60, damageGen= 7, exp= 10, hp= 33, armor= 33,
    weaponList= {{id= "ant_attack", damage= {7, 9}}}},
  {id= "ant_soldier_2", template= "ant_soldier", levelGen= {40, 59}, hpGen= 210, damageGen= 20, exp= 31, hp= 105, armor= 105,
    weaponList= {{id= "ant_attack", damage= {18, 23}}}},
  {id= "ant_soldier_3", template= "ant_soldier", levelGen= {60, 79}, hpGen= 780, damageGen= 70, exp= 90, hp= 390, armor= 390,
    weaponList= {{id= "ant_attack", damage= {60, 75}}}},
  {id= "ant_soldier_4", template= "ant_soldier", levelGen= {80, 100}, hpGen= 1250, damageGen= 170, exp= 160, hp= 630, armor= 630,
    weaponList= {{id= "ant_attack", damage= {150, 195}}}},

  -- Hunter ant
  {id= "ant_hunter_1", template= "ant_hunter", levelGen= {20, 39}, hpGen= 40, damageGen= 7, exp= 8, hp= 32, armor= 14,
    weaponList= {{id= "ant_acid", damage= {5, 7}}}},
  {id= "ant_hunter_2", template= "ant_hunter", levelGen= {40, 59}, hpGen= 145, damageGen= 19, exp= 25, hp= 100, armor= 45,
    weaponList= {{id= "ant_acid", damage= {13, 17}}}},
  {id= "ant_hunter_3", template= "ant_hunter", levelGen= {60, 79}, hpGen= 540, damageGen= 65, exp= 70, hp= 380, armor= 160,
    weaponList= {{id= "ant_acid", damage= {45, 55}}}},
  {id= "ant_hunter_4", template= "ant_hunter", levelGen= {80, 100}, hpGen= 860, damageGen= 155, exp= 130, hp= 610, armor= 265,
    weaponList= {{id= "ant_acid", damage= {110, 140}}}},

  -- Ant gatekeeper
  {id= "ant_gatekeeper_2", template= "ant_gatekeeper", levelGen= {40, 59}, hpGen= 300, damageGen= 24, exp= 40, hp= 120, armor= 180,
    weaponList= {{id= "ant_crush", damage= {21, 27}}}},
  {id= "ant_gatekeeper_3", template= "ant_gatekeeper", levelGen= {60, 79}, hpGen= 1140, damageGen= 80, exp= 115, hp= 460, armor= 680,
    weaponList= {{id= "ant_crush", damage= {70, 90}}}},
  {id= "ant_gatekeeper_4", template= "ant_gatekeeper", levelGen= {80, 100}, hpGen= 1820, damageGen= 195, exp= 215, hp= 740, armor= 1110,
    weaponList= {{id= "ant_crush", damage= {175, 225}}}},

  -- Ant foreman
  {id= "ant_foreman_3", template= "ant_foreman", levelGen= {60, 79}, hpGen= 960, damageGen= 80, exp= 105, hp= 480, armor= 480,
    weaponList= {{id= "ant_crush", damage= {55, 70}}, {id= "ant_feed", healing= {330, 430}}}},
  {id= "ant_foreman_4", template= "ant_foreman", levelGen= {80, 100}, hpGen= 1540, damageGen= 195, exp= 195, hp= 780, armor= 780,
    weaponList= {{id= "ant_crush", damage= {140, 180}}, {id= "ant_feed", healing= {540, 700}}}},
}
