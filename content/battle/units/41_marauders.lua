-- Marauders.
return {
  -- Marauder with a crowbar
  {id= "marauder_thug_0", template= "marauder_thug", levelGen= {1, 19}, hpGen= 24, damageGen= 4, exp= 3, hp= 13, armor= 13,
    weaponList= {{id= "marauder_crowbar", damage= {4, 5}}, {id= "marauder_sand"}}, loot= {{"trapie", {1, 2}}}},
  {id= "marauder_thug_1", template= "marauder_thug", levelGen= {20, 39}, hpGen= 55, damageGen= 6, exp= 9, hp= 32, armor= 32,
    weaponList= {{id= "marauder_crowbar", damage= {6, 8}}, {id= "marauder_sand"}}, loot= {{"trapie", {1, 3}}, {"roll_up", {0, 2}}}},
  {id= "marauder_thug_2", template= "marauder_thug", levelGen= {40, 59}, hpGen= 190, damageGen= 17, exp= 28, hp= 105, armor= 105,
    weaponList= {{id= "marauder_crowbar", damage= {16, 21}}, {id= "marauder_sand"}, {id= "dumbbell", damage= {16, 21}, maxUse= 1}}, loot= {{"rags2", {0, 1}}, {"sigaretes", {0, 3}}}},
  {id= "marauder_thug_3", template= "marauder_thug", levelGen= {60, 79}, hpGen= 720, damageGen= 55, exp= 75, hp= 370, armor= 370,
    weaponList= {{id= "marauder_crowbar", damage= {50, 65}}, {id= "marauder_sand"}, {id= "dumbbell", damage= {50, 65}, maxUse= 1}}, loot= {{"rags2", {1, 2}}, {"stewed_meat", {0, 1}}}},
  {id= "marauder_thug_4", template= "marauder_thug", levelGen= {80, 100}, hpGen= 1150, damageGen= 140, exp= 145, hp= 640, armor= 640,
    weaponList= {{id= "marauder_crowbar", damage= {135, 175}}, {id= "marauder_sand"}, {id= "dumbbell", damage= {135, 175}, maxUse= 1}}, loot= {{"steel", {0, 1}}, {"stewed_meat", {0, 1}}}},

  -- Marauder with a gun
  {id= "marauder_gunman_0", template= "marauder_gunman", levelGen= {1, 19}, hpGen= 17, damageGen= 4, exp= 3, hp= 11, armor= 7,
    weaponList= {{id= "homemade_gun", damage= {3, 4}}}, loot= {{"gunpowder", {1, 4}}}},
  {id= "marauder_gunman_1", template= "marauder_gunman", levelGen= {20, 39}, hpGen= 38, damageGen= 7, exp= 8, hp= 28, armor= 18,
    weaponList= {{id= "pm", damage= {6, 7}}}, loot= {{"tt_ammo", {1, 3}}}},
  {id= "marauder_gunman_2", template= "marauder_gunman", levelGen= {40, 59}, hpGen= 135, damageGen= 19, exp= 24, hp= 90, armor= 60,
    weaponList= {{id= "nagant", damage= {14, 19}}}, loot= {{"tt_ammo", {2, 5}}}},
  {id= "marauder_gunman_3", template= "marauder_gunman", levelGen= {60, 79}, hpGen= 510, damageGen= 65, exp= 70, hp= 310, armor= 205,
    weaponList= {{id= "tt", damage= {45, 55}}}, loot= {{"tt_ammo", {3, 8}}}},
  {id= "marauder_gunman_4", template= "marauder_gunman", levelGen= {80, 100}, hpGen= 820, damageGen= 155, exp= 125, hp= 540, armor= 360,
    weaponList= {{id= "mauser", damage= {120, 155}, range= 3}}, loot= {{"tt_ammo", {5, 12}}}},

  -- Marauder with a sawn-off
  {id= "marauder_shotgun_1", template= "marauder_shotgun", levelGen= {20, 39}, hpGen= 50, damageGen= 8, exp= 10, hp= 30, armor= 30,
    weaponList= {{id= "izh_short", damage= {7, 10}}}, loot= {{"shotgun_ammo", {0, 1}}}},
  {id= "marauder_shotgun_2", template= "marauder_shotgun", levelGen= {40, 59}, hpGen= 175, damageGen= 22, exp= 30, hp= 100, armor= 100,
    weaponList= {{id= "izh_short", damage= {19, 25}}}, loot= {{"shotgun_ammo", {0, 2}}}},
  {id= "marauder_shotgun_3", template= "marauder_shotgun", levelGen= {60, 79}, hpGen= 660, damageGen= 75, exp= 85, hp= 330, armor= 330,
    weaponList= {{id= "toz_short", damage= {60, 75}}}, loot= {{"shotgun_ammo", {1, 3}}}},
  {id= "marauder_shotgun_4", template= "marauder_shotgun", levelGen= {80, 100}, hpGen= 1060, damageGen= 180, exp= 155, hp= 580, armor= 580,
    weaponList= {{id= "toz_short", damage= {155, 205}}}, loot= {{"shotgun_ammo", {2, 4}}}},

  -- Bottle thrower
  {id= "marauder_bottle_2", template= "marauder_bottle", levelGen= {40, 59}, hpGen= 145, damageGen= 20, exp= 26, hp= 110, armor= 50,
    weaponList= {{id= "knife_madman", damage= {12, 15}, effectList= false}, {id= "cocktail_molotov_mar", damage= {16, 20}, cooldown= 2}}},
  {id= "marauder_bottle_3", template= "marauder_bottle", levelGen= {60, 79}, hpGen= 540, damageGen= 70, exp= 75, hp= 380, armor= 165,
    weaponList= {{id= "knife_madman", damage= {36, 45}, effectList= false}, {id= "cocktail_molotov_mar", damage= {50, 65}, cooldown= 2,
    effectList= {{id= "burning3", chance= 0.3, damage= 100}}}}},
  {id= "marauder_bottle_4", template= "marauder_bottle", levelGen= {80, 100}, hpGen= 860, damageGen= 170, exp= 135, hp= 670, armor= 285,
    weaponList= {{id= "knife_madman", damage= {95, 125}, effectList= false}, {id= "cocktail_molotov_mar", damage= {130, 170}, cooldown= 2,
    effectList= {{id= "burning4", chance= 0.3, damage= 200}}}}},

  -- Those who hold a den
  {id= "marauder_pm", template= "marauder", nameId= {"enemies", "marauder_gunman"}, iconLayer= {imageFile= "bandit/r1"}, exp= 12, hp= 35, armor= 25,
    weaponList= {{id= "pm", damage= {6, 9}}}, traitList= {"coward"}, loot= {{"tt_ammo", {1, 4}}}},
}
