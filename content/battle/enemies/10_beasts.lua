-- Beasts that are met by name.
return {
  -- The hives
  {id= "bee_mother8", nameId= {"enemies", "bee_mother"}, iconFile= "bee_mother", list= {"bee_mother8"},
    mapId= {"beehive1_8lvl", "beehive2_8lvl", "beehive3_8lvl"}, exp= 250, loot= {{"miniboss_chest_5", 1}, {"wax", 1}}, isFixedPosition= true,
    isInstantBattle= true, tagList= {"mutant_tag"}},
  {id= "bee_mother9", nameId= {"enemies", "bee_mother"}, iconFile= "bee_mother", list= {"bee_mother9"},
    mapId= {"beehive1_9lvl", "beehive2_9lvl", "beehive3_9lvl"}, exp= 300, loot= {{"miniboss_chest_5", 2}, {"wax", 1}}, isFixedPosition= true,
    isInstantBattle= true, tagList= {"mutant_tag"}},
  {id= "bee_mother10", nameId= {"enemies", "bee_mother"}, iconFile= "bee_mother", list= {"bee_mother10"},
    mapId= {"beehive1_10lvl", "beehive2_10lvl", "beehive3_10lvl"}, exp= 400, loot= {{"miniboss_chest_5", 1}, {"miniboss_chest_6", 1}, {"wax", 1}},
    isFixedPosition= true, isInstantBattle= true, tagList= {"mutant_tag"}},
  {id= "beequeen9_stage1", nameId= {"enemies", "bee_queen"}, iconFile= "bee_queen",
    list= {"bee_mother_soldier9", "bee_mother_soldier9", "bee_mother_soldier9", "bee_mother_toxic9", "bee_mother_toxic9"}, mapId= "beequeen_stage1",
    exp= 100, isFixedPosition= true, isInstantBattle= true, tagList= {"mutant_tag"}},
  {id= "beequeen9_stage2", nameId= {"enemies", "bee_queen"}, iconFile= "bee_queen", list= {"bee_mother9"}, mapId= "beequeen_stage2", exp= 180,
    isFixedPosition= true, isInstantBattle= true, tagList= {"mutant_tag"}},
  {id= "beequeen9_stage3", nameId= {"enemies", "bee_queen"}, iconFile= "bee_queen",
    list= {"bee_queen_sleep9", "bee_tower_sleep9", "bee_tower_sleep9", "bee_tower_sleep9", "bee_mother_soldier9", "bee_mother_soldier9",
    "bee_mother_toxic9", "bee_mother_toxic9"}, mapId= "beequeen_stage3", exp= 300, loot= {{"wax", 5}}, isFixedPosition= true, isInstantBattle= true,
    tagList= {"mutant_tag"}},
  {id= "beequeen10_stage1", nameId= {"enemies", "bee_queen"}, iconFile= "bee_queen",
    list= {"bee_mother_soldier10", "bee_mother_soldier10", "bee_mother_soldier10", "bee_mother_toxic10", "bee_mother_toxic10"},
    mapId= "beequeen_stage1", exp= 120, isFixedPosition= true, isInstantBattle= true, tagList= {"mutant_tag"}},
  {id= "beequeen10_stage2", nameId= {"enemies", "bee_queen"}, iconFile= "bee_queen", list= {"bee_mother10"}, mapId= "beequeen_stage2", exp= 250,
    isFixedPosition= true, isInstantBattle= true, tagList= {"mutant_tag"}},
  {id= "beequeen10_stage3", nameId= {"enemies", "bee_queen"}, iconFile= "bee_queen",
    list= {"bee_queen_sleep10", "bee_tower_sleep10", "bee_tower_sleep10", "bee_tower_sleep10", "bee_mother_soldier10", "bee_mother_soldier10",
    "bee_mother_toxic10", "bee_mother_toxic10"}, mapId= "beequeen_stage3", exp= 400, loot= {{"wax", 20}}, isFixedPosition= true,
    isInstantBattle= true, tagList= {"mutant_tag"}},

  -- Beasts with a name whose tale leads to them; the others are found by hunters
  {id= "boss_rat", template= "rat_pack", nameId= {"enemies", "boss_rat"}, iconFile= "rat_king", list= {"boss_rat", "rat", "rat"},
    loot= {{"miniboss_chest_1", 1}}},
  -- The four cubs of the she-wolf who listened to the weather
  {id= "wolf_cubs", template= "wolf_pack", list= {"wolf_0", "wolf_0", "wolf_0", "wolf_0"}, addUnitMult= {factionList= {"animal"}, levelList= {
    {level= 1, hp= 0.8, damage= 0.8}, {level= 20, hp= 1.6, damage= 1.4}, {level= 40, hp= 5, damage= 3.5}, {level= 60, hp= 16, damage= 9},
    {level= 80, hp= 30, damage= 25}}}},
  {id= "boss_ant", template= "ant_pack", nameId= {"enemies", "boss_ant"}, iconFile= "ant_queen", list= {"boss_ant", "ant_soldier_2", "ant_soldier_2"},
    mapId= "ant_queen", isFixedPosition= true, finishEventList= {{needEnemies= {{"queen_tag", 0}}, isWin= true}}, loot= {{"miniboss_chest_4", 1}}},
  {id= "boss_bear", template= "bear_pack", nameId= {"enemies", "boss_bear"}, iconFile= "bear_giant", list= {"boss_bear"},
    loot= {{"miniboss_chest_6", 1}}},
}
