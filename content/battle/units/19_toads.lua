-- Toads.
return {
  -- Giant toad
  {id= "toad_0", template= "toad", levelGen= {1, 19}, hpGen= 26, damageGen= 4, exp= 3, hp= 28,
    weaponList= {{id= "toad_attack", damage= {4, 5}}, {id= "toad_tongue", damage= {3, 4}}}},
  {id= "toad_1", template= "toad", levelGen= {20, 39}, hpGen= 60, damageGen= 6, exp= 9, hp= 70,
    weaponList= {{id= "toad_attack", damage= {6, 8}}, {id= "toad_tongue", damage= {5, 7}}}},
  {id= "toad_2", template= "toad", levelGen= {40, 59}, hpGen= 210, damageGen= 17, exp= 29, hp= 220,
    weaponList= {{id= "toad_attack", damage= {16, 20}}, {id= "toad_tongue", damage= {13, 16}}}},
  {id= "toad_3", template= "toad", levelGen= {60, 79}, hpGen= 780, damageGen= 55, exp= 80, hp= 770,
    weaponList= {{id= "toad_attack", damage= {50, 65}}, {id= "toad_tongue", damage= {39, 50}}}},
  {id= "toad_4", template= "toad", levelGen= {80, 100}, hpGen= 1250, damageGen= 140, exp= 150, hp= 1360,
    weaponList= {{id= "toad_attack", damage= {130, 170}}, {id= "toad_tongue", damage= {105, 140}}}},

  -- Spitting toad
  {id= "toad_spitter_0", template= "toad_spitter", levelGen= {1, 19}, hpGen= 18, damageGen= 4, exp= 3, hp= 20,
    weaponList= {{id= "toad_spit", damage= {3, 4}}}},
  {id= "toad_spitter_1", template= "toad_spitter", levelGen= {20, 39}, hpGen= 40, damageGen= 6, exp= 8, hp= 50,
    weaponList= {{id= "toad_spit", damage= {5, 7}}}},
  {id= "toad_spitter_2", template= "toad_spitter", levelGen= {40, 59}, hpGen= 145, damageGen= 17, exp= 24, hp= 155,
    weaponList= {{id= "toad_spit", damage= {13, 17}}}},
  {id= "toad_spitter_3", template= "toad_spitter", levelGen= {60, 79}, hpGen= 540, damageGen= 55, exp= 65, hp= 530,
    weaponList= {{id= "toad_spit", damage= {40, 55}}}},
  {id= "toad_spitter_4", template= "toad_spitter", levelGen= {80, 100}, hpGen= 860, damageGen= 140, exp= 125, hp= 940,
    weaponList= {{id= "toad_spit", damage= {115, 145}}}},

  -- Bloated toad
  {id= "toad_bloated_1", template= "toad_bloated", levelGen= {20, 39}, hpGen= 45, damageGen= 7, exp= 8, hp= 55,
    weaponList= {{id= "toad_attack", damage= {6, 7}}}, afterDeath= {weapon= {id= "toad_burst", damage= {8, 11}}}},
  {id= "toad_bloated_2", template= "toad_bloated", levelGen= {40, 59}, hpGen= 160, damageGen= 19, exp= 26, hp= 170,
    weaponList= {{id= "toad_attack", damage= {14, 18}}}, afterDeath= {weapon= {id= "toad_burst", damage= {21, 27}}}},
  {id= "toad_bloated_3", template= "toad_bloated", levelGen= {60, 79}, hpGen= 600, damageGen= 65, exp= 75, hp= 590,
    weaponList= {{id= "toad_attack", damage= {45, 55}}}, afterDeath= {weapon= {id= "toad_burst", damage= {65, 85}}}},
  {id= "toad_bloated_4", template= "toad_bloated", levelGen= {80, 100}, hpGen= 960, damageGen= 155, exp= 135, hp= 1040,
    weaponList= {{id= "toad_attack", damage= {115, 150}}}, afterDeath= {weapon= {id= "toad_burst", damage= {175, 225}}}},
}
