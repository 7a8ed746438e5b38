-- Cockroaches.
return {
  {id= "cockroach", template= "insect", iconLayer= {imageFile= "cockroach"}, tagList= {"gen_cockroach", "en_small_tag"}, levelGen= {1, 55}, hpGen= 20,
    damageGen= 5, exp= 1, hp= 15, armor= 10, weaponList= {{id= "cockroach_attack", damage= {4, 6}}}, factionId= "centipede", dodgeChance= 0.1,
    loot= {{"cockroach_corpse", 1}}},
  {id= "cockroach_lootless", template= "insect", nameId= {"enemies", "cockroach"}, iconLayer= {imageFile= "cockroach"}, hpGen= 10, damageGen= 5,
    hp= 5, armor= 5, weaponList= {{id= "cockroach_attack", damage= {4, 6}}}, factionId= "centipede", dodgeChance= 0.1},

  -- Mutant cockroach
  {id= "cockroach_mutant_1", template= "cockroach_mutant", levelGen= {20, 39}, hpGen= 50, damageGen= 6, exp= 8, hp= 33, armor= 27,
    weaponList= {{id= "cockroach_attack", damage= {6, 8}}}},
  {id= "cockroach_mutant_2", template= "cockroach_mutant", levelGen= {40, 59}, hpGen= 175, damageGen= 17, exp= 26, hp= 110, armor= 90,
    weaponList= {{id= "cockroach_attack", damage= {17, 22}}}},
  {id= "cockroach_mutant_3", template= "cockroach_mutant", levelGen= {60, 79}, hpGen= 660, damageGen= 55, exp= 75, hp= 380, armor= 310,
    weaponList= {{id= "cockroach_attack", damage= {50, 65}}}},
  {id= "cockroach_mutant_4", template= "cockroach_mutant", levelGen= {80, 100}, hpGen= 1060, damageGen= 140, exp= 135, hp= 640, armor= 520,
    weaponList= {{id= "cockroach_attack", damage= {135, 175}}}},

  -- Spitting cockroach
  {id= "cockroach_spitter_0", template= "cockroach_spitter", levelGen= {1, 19}, hpGen= 16, damageGen= 4, exp= 3, hp= 12, armor= 5,
    weaponList= {{id= "cockroach_spit", damage= {3, 4}}}},
  {id= "cockroach_spitter_1", template= "cockroach_spitter", levelGen= {20, 39}, hpGen= 36, damageGen= 5, exp= 7, hp= 30, armor= 13,
    weaponList= {{id= "cockroach_spit", damage= {5, 6}}}},
  {id= "cockroach_spitter_2", template= "cockroach_spitter", levelGen= {40, 59}, hpGen= 130, damageGen= 15, exp= 21, hp= 100, armor= 45,
    weaponList= {{id= "cockroach_spit", damage= {13, 17}}}},
  {id= "cockroach_spitter_3", template= "cockroach_spitter", levelGen= {60, 79}, hpGen= 480, damageGen= 50, exp= 60, hp= 350, armor= 150,
    weaponList= {{id= "cockroach_spit", damage= {40, 50}}}},
  {id= "cockroach_spitter_4", template= "cockroach_spitter", levelGen= {80, 100}, hpGen= 770, damageGen= 125, exp= 110, hp= 590, armor= 255,
    weaponList= {{id= "cockroach_spit", damage= {105, 135}}}},

  -- Brood cockroach
  {id= "cockroach_mother_2", template= "cockroach_mother", levelGen= {40, 59}, hpGen= 290, damageGen= 22, exp= 39, hp= 165, armor= 165,
    weaponList= {{id= "cockroach_attack", damage= {22, 29}, effectList= {{id= "flesh_spawn", chance= 0.15}}}}},
  {id= "cockroach_mother_3", template= "cockroach_mother", levelGen= {60, 79}, hpGen= 1080, damageGen= 75, exp= 110, hp= 560, armor= 560,
    weaponList= {{id= "cockroach_attack", damage= {65, 85}, effectList= {{id= "flesh_spawn", chance= 0.15}}}}},
  {id= "cockroach_mother_4", template= "cockroach_mother", levelGen= {80, 100}, hpGen= 1730, damageGen= 180, exp= 200, hp= 950, armor= 950,
    weaponList= {{id= "cockroach_attack", damage= {175, 225}, effectList= {{id= "flesh_spawn", chance= 0.15}}}}},
}
