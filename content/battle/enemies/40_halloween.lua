-- The night of the dead.
return {
  {id= "zombie_pack1", template= "halloween_monster", list= {"zombie1", "zombie3", "zombie2"}},
  {id= "monstrous_bag", template= "halloween_monster", list= {"monstrous_bag"}},

  -- The golems of time, for ever older survivors
  {id= "golem_time_medium_2", template= "golem_time", addTerrainMult= {objList= {"hlb1"}, effect= {damage= 0.1}},
    addUnitMult= {factionList= {"monster"}, effect= {hp= 0.007, armor= 0.007, damage= 0.02, damageEffect= 0.02, healing= 0.01}}},
  {id= "golem_time_medium_3", template= "golem_time", addTerrainMult= {objList= {"hlb1"}, effect= {damage= 0.2}},
    addUnitMult= {factionList= {"monster"}, effect= {hp= 0.03, armor= 0.03, damage= 0.035, damageEffect= 0.035, healing= 0.04}}},
  {id= "golem_time_medium_4", template= "golem_time",
    addUnitMult= {factionList= {"monster"}, effect= {hp= 0.1, armor= 0.1, damage= 0.05, damageEffect= 0.05, healing= 0.1}}},
  {id= "golem_time_medium_5", template= "golem_time",
    addUnitMult= {factionList= {"monster"}, effect= {hp= 0.18, armor= 0.18, damage= 0.12, damageEffect= 0.12, healing= 0.18}}},
  {id= "golem_time_medium_6", template= "golem_time",
    addUnitMult= {factionList= {"monster"}, effect= {hp= 0.25, armor= 0.25, damage= 0.15, damageEffect= 0.15, healing= 0.25}}},

  -- The Reaper's debtors
  {id= "hw_mower", template= "halloween_debtor", nameId= {"enemies", "hw_mower"}, iconFile= "halloween/mower", mapId= "hw_mower",
    list= {"hw_mower", "hw_farmhand", "hw_farmhand"}},
  {id= "hw_scarecrow", template= "halloween_debtor", nameId= {"enemies", "hw_scarecrow"}, iconFile= "halloween/scarecrow", mapId= "hw_scarecrow",
    list= {"hw_scarecrow", "hw_crow", "hw_crow", "hw_crow"}},
  {id= "hw_witch", template= "halloween_debtor", nameId= {"enemies", "hw_witch"}, iconFile= "halloween/witch", mapId= "hw_witch",
    list= {"hw_witch", "hw_spinner", "hw_spinner"}},
  {id= "hw_count", template= "halloween_debtor", nameId= {"enemies", "hw_count"}, iconFile= "halloween/count", mapId= "hw_count",
    addTerrainMult= {objList= {"hlb1"}, effect= {damage= 0.3}},
    list= {"hw_count", "hw_bat", "hw_bat", "hw_bat"}},
  {id= "hw_gamekeeper", template= "halloween_debtor", nameId= {"enemies", "hw_gamekeeper"}, iconFile= "halloween/gamekeeper", mapId= "hw_gamekeeper",
    list= {"hw_gamekeeper", "hw_hound", "hw_hound"}},
  {id= "hw_warlord", template= "halloween_debtor", nameId= {"enemies", "hw_warlord"}, iconFile= "halloween/warlord", mapId= "hw_warlord",
    list= {"hw_warlord", "hw_retainer", "hw_retainer", "hw_bowman"},
    finishEventList= {{needEnemies= {{"hw_warlord", 0}}, isWin= true}}},  -- he dismisses his men

  -- The one who overslept
  {id= "hw_sleeper", template= "halloween_sleeper", list= {"boss_1_2", "boss_1_minion_damage", "boss_1_minion_damage", "boss_1_minion_damage"}},
  {id= "hw_sleeper_light", template= "halloween_sleeper",
    list= {"boss_1", "boss_1_minion_damage", "boss_1_minion_damage", "boss_1_minion_damage", "boss_1_minion_damage"}},
}
