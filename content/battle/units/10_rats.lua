-- Rats. In every ladder a rung serves twenty levels; `hpGen` and `damageGen` are what it costs a drawn group.
return {
  {id= "rat", template= "animal", iconLayer= {imageFile= "rat"}, tagList= {"rat_tag", "gen_rat", "en_small_tag"}, levelGen= {1, 25}, hpGen= 20,
    damageGen= 5, exp= 1, hp= 20, weaponList= {{id= "rat_attack", damage= {4, 6}}}, traitList= {"stupid", "simple_path"}, dodgeChance= 0.1,
    loot= {{"rat_corpse", 1}}},
  {id= "rat_rad", template= "rad_animal", iconLayer= {imageFile= "rat", isRadIcon= true}, tagList= {"rat_tag", "gen_rat", "en_small_tag"},
    levelGen= {1, 55}, hpGen= 45, damageGen= 8, exp= 2, hp= 45, weaponList= {{id= "rat_attack", damage= {7, 9}}}, traitList= {"coward"},
    dodgeChance= 0.1, loot= {{"rad_rat_corpse", 1}}},
  {id= "rat_mutant", template= "rad_animal", iconLayer= {imageFile= "rat_mutant", isRadIcon= true}, tagList= {"rat_tag", "gen_rat", "en_small_tag"},
    levelGen= {1, 100}, hpGen= 95, damageGen= 13, exp= 10, hp= 95, weaponList= {{id= "rat_attack", damage= {11, 15}}}, traitList= {"tank"},
    dodgeChance= 0.1, loot= {{"rat_mutant_corpse", 1}}},

  -- Plague rat
  {id= "rat_plague_0", template= "rat_plague", levelGen= {1, 19}, hpGen= 16, damageGen= 4, exp= 3, hp= 18,
    weaponList= {{id= "rat_plague_bite", damage= {3, 4}}}},
  {id= "rat_plague_1", template= "rat_plague", levelGen= {20, 39}, hpGen= 36, damageGen= 5, exp= 7, hp= 45,
    weaponList= {{id= "rat_plague_bite", damage= {5, 7}}}},
  {id= "rat_plague_2", template= "rat_plague", levelGen= {40, 59}, hpGen= 130, damageGen= 15, exp= 21, hp= 145,
    weaponList= {{id= "rat_plague_bite", damage= {14, 18}}}},
  {id= "rat_plague_3", template= "rat_plague", levelGen= {60, 79}, hpGen= 480, damageGen= 50, exp= 60, hp= 480,
    weaponList= {{id= "rat_plague_bite", damage= {40, 50}}}},
  {id= "rat_plague_4", template= "rat_plague", levelGen= {80, 100}, hpGen= 770, damageGen= 125, exp= 110, hp= 760,
    weaponList= {{id= "rat_plague_bite", damage= {95, 125}}}},

  -- Cellar rat
  {id= "rat_cellar_2", template= "rat_cellar", levelGen= {40, 59}, hpGen= 190, damageGen= 17, exp= 28, hp= 220,
    weaponList= {{id= "rat_attack", damage= {17, 22}}}},
  {id= "rat_cellar_3", template= "rat_cellar", levelGen= {60, 79}, hpGen= 720, damageGen= 55, exp= 75, hp= 720,
    weaponList= {{id= "rat_attack", damage= {50, 65}}}},
  {id= "rat_cellar_4", template= "rat_cellar", levelGen= {80, 100}, hpGen= 1150, damageGen= 140, exp= 145, hp= 1140,
    weaponList= {{id= "rat_attack", damage= {120, 155}}}},

  -- Rat king
  {id= "rat_king_2", template= "rat_king", levelGen= {40, 59}, hpGen= 320, damageGen= 26, exp= 45, hp= 370,
    weaponList= {{id= "rat_attack", damage= {23, 30}}}},
  {id= "rat_king_3", template= "rat_king", levelGen= {60, 79}, hpGen= 1200, damageGen= 85, exp= 120, hp= 1200,
    weaponList= {{id= "rat_attack", damage= {65, 85}}}},
  {id= "rat_king_4", template= "rat_king", levelGen= {80, 100}, hpGen= 1920, damageGen= 210, exp= 230, hp= 1890,
    weaponList= {{id= "rat_attack", damage= {160, 210}}}},
}
