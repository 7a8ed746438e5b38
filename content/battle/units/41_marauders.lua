-- Marauders.
return {
  -- Marauder with a crowbar
  {id= "marauder_thug_0", template= "marauder_thug", levelGen= {1, 19}, hpGen= 24, damageGen= 4, exp= 3, hp= 12, armor= 12,
    weaponList= {{id= "marauder_crowbar", damage= {3, 5}}, {id= "marauder_sand"}}, loot= {{"trapie", {1, 2}}}},
  {id= "marauder_thug_1", template= "marauder_thug", levelGen= {20, 39}, hpGen= 55, damageGen= 6, exp= 9, hp= 27, armor= 27,
    weaponList= {{id= "marauder_crowbar", damage= {5, 7}}, {id= "marauder_sand"}}, loot= {{"trapie", {1, 3}}, {"roll_up", {0, 2}}}},
  {id= "marauder_thug_2", template= "marauder_thug", levelGen= {40, 59}, hpGen= 190, damageGen= 17, exp= 28, hp= 95, armor= 95,
    weaponList= {{id= "marauder_crowbar", damage= {15, 19}}, {id= "marauder_sand"}}, loot= {{"rags2", {0, 1}}, {"sigaretes", {0, 3}}}},
  {id= "marauder_thug_3", template= "marauder_thug", levelGen= {60, 79}, hpGen= 720, damageGen= 55, exp= 75, hp= 360, armor= 360,
    weaponList= {{id= "marauder_crowbar", damage= {50, 65}}, {id= "marauder_sand"}}, loot= {{"rags2", {1, 2}}, {"stewed_meat", {0, 1}}}},
  {id= "marauder_thug_4", template= "marauder_thug", levelGen= {80, 100}, hpGen= 1150, damageGen= 140, exp= 145, hp= 580, armor= 580,
    weaponList= {{id= "marauder_crowbar", damage= {120, 160}}, {id= "marauder_sand"}}, loot= {{"steel", {0, 1}}, {"stewed_meat", {0, 1}}}},

  -- Marauder with a gun
  {id= "marauder_gunman_0", template= "marauder_gunman", levelGen= {1, 19}, hpGen= 17, damageGen= 4, exp= 3, hp= 10, armor= 7,
    weaponList= {{id= "homemade_gun", damage= {3, 4}}}, loot= {{"gunpowder", {1, 4}}}},
  {id= "marauder_gunman_1", template= "marauder_gunman", levelGen= {20, 39}, hpGen= 38, damageGen= 7, exp= 8, hp= 23, armor= 15,
    weaponList= {{id= "pm", damage= {5, 6}}}, loot= {{"tt_ammo", {1, 3}}}},
  {id= "marauder_gunman_2", template= "marauder_gunman", levelGen= {40, 59}, hpGen= 135, damageGen= 19, exp= 24, hp= 80, armor= 55,
    weaponList= {{id= "nagant", damage= {13, 17}}}, loot= {{"tt_ammo", {2, 5}}}},
  {id= "marauder_gunman_3", template= "marauder_gunman", levelGen= {60, 79}, hpGen= 510, damageGen= 65, exp= 70, hp= 310, armor= 205,
    weaponList= {{id= "tt", damage= {45, 55}}}, loot= {{"tt_ammo", {3, 8}}}},
  {id= "marauder_gunman_4", template= "marauder_gunman", levelGen= {80, 100}, hpGen= 820, damageGen= 155, exp= 125, hp= 490, armor= 330,
    weaponList= {{id= "mauser", damage= {105, 140}, range= 3}}, loot= {{"tt_ammo", {5, 12}}}},

  -- Marauder with a sawn-off
  {id= "marauder_shotgun_1", template= "marauder_shotgun", levelGen= {20, 39}, hpGen= 50, damageGen= 8, exp= 10, hp= 25, armor= 25,
    weaponList= {{id= "izh_short", damage= {6, 8}}}, loot= {{"shotgun_ammo", {0, 1}}}},
  {id= "marauder_shotgun_2", template= "marauder_shotgun", levelGen= {40, 59}, hpGen= 175, damageGen= 22, exp= 30, hp= 90, armor= 90,
    weaponList= {{id= "izh_short", damage= {17, 22}}}, loot= {{"shotgun_ammo", {0, 2}}}},
  {id= "marauder_shotgun_3", template= "marauder_shotgun", levelGen= {60, 79}, hpGen= 660, damageGen= 75, exp= 85, hp= 330, armor= 330,
    weaponList= {{id= "toz_short", damage= {60, 75}}}, loot= {{"shotgun_ammo", {1, 3}}}},
  {id= "marauder_shotgun_4", template= "marauder_shotgun", levelGen= {80, 100}, hpGen= 1060, damageGen= 180, exp= 155, hp= 530, armor= 530,
    weaponList= {{id= "toz_short", damage= {145, 185}}}, loot= {{"shotgun_ammo", {2, 4}}}},

  -- Bottle thrower
  {id= "marauder_bottle_2", template= "marauder_bottle", levelGen= {40, 59}, hpGen= 145, damageGen= 20, exp= 26, hp= 100, armor= 45,
    weaponList= {{id= "knife_madman", damage= {11, 14}, effectList= false}, {id= "cocktail_molotov_mar", damage= {14, 18}, cooldown= 2}}},
  {id= "marauder_bottle_3", template= "marauder_bottle", levelGen= {60, 79}, hpGen= 540, damageGen= 70, exp= 75, hp= 380, armor= 160,
    weaponList= {{id= "knife_madman", damage= {36, 45}, effectList= false}, {id= "cocktail_molotov_mar", damage= {50, 60}, cooldown= 2}}},
  {id= "marauder_bottle_4", template= "marauder_bottle", levelGen= {80, 100}, hpGen= 860, damageGen= 170, exp= 135, hp= 600, armor= 260,
    weaponList= {{id= "knife_madman", damage= {90, 115}, effectList= false}, {id= "cocktail_molotov_mar", damage= {115, 150}, cooldown= 2}}},

  -- Those who hold a den
  {id= "marauder_pm", template= "marauder", nameId= {"enemies", "marauder_gunman"}, iconLayer= {imageFile= "bandit/r1"}, exp= 12, hp= 35, armor= 25,
    weaponList= {{id= "pm", damage= {6, 9}}}, traitList= {"coward"}, loot= {{"tt_ammo", {1, 4}}}},
}
