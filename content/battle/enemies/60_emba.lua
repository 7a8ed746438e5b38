-- The lair of the bonebreaker.
return {
  {id= "biomutant_boss_2_5", template= "bonebreaker_lair",
    list= {"turret_40", "boss_bonebreaker_40", "bonebreaker_child", "bonebreaker_child", "bonebreaker_child", "bonebreaker_child",
    "bonebreaker_child", "bonebreaker_child"}, exp= 60, loot= {{"miniboss_chest_1", 1}},
    addUnitMult= {factionList= {"biomutant"}, effect= {hp= 0.61, armor= 0.61, damage= 0.67, damagePerk= 0.67, damageEffectPerk= 0.67}}},
  {id= "biomutant_boss_2_6", template= "bonebreaker_lair",
    list= {"turret_50", "boss_bonebreaker_40", "bonebreaker_child", "bonebreaker_child", "bonebreaker_child", "bonebreaker_child",
    "bonebreaker_child", "bonebreaker_child"}, exp= 100, loot= {{"miniboss_chest_1", 1}, {"miniboss_chest_3", 1}},
    addUnitMult= {factionList= {"biomutant"}, effect= {hp= 0.93, armor= 0.93}}},
  {id= "biomutant_boss_2_7", template= "bonebreaker_lair",
    list= {"turret_60", "boss_bonebreaker_40", "bonebreaker_child", "bonebreaker_child", "bonebreaker_child", "bonebreaker_child",
    "bonebreaker_child", "bonebreaker_child"}, exp= 160, loot= {{"miniboss_chest_3", 1}, {"miniboss_chest_4", 1}},
    addUnitMult= {factionList= {"biomutant"},
    effect= {hp= 1.95, armor= 1.95, damage= 1.4, damageEffect= 1.4, damagePerk= 1.4, damageEffectPerk= 1.4}}},
  {id= "biomutant_boss_2_8", template= "bonebreaker_lair",
    list= {"turret_70", "boss_bonebreaker_70", "bonebreaker_child", "bonebreaker_child", "bonebreaker_child", "bonebreaker_child",
    "bonebreaker_child", "bonebreaker_child"}, exp= 250, loot= {{"miniboss_chest_4", 1}, {"miniboss_chest_5", 1}, {"miniboss_chest_6", 1}},
    addUnitMult= {factionList= {"biomutant"},
    effect= {hp= 2.64, armor= 2.64, damage= 2.2, damageEffect= 2.2, damagePerk= 2.2, damageEffectPerk= 2.2}}},

  -- It has its back to the survivor, and his own face
  {id= "emba_double", nameId= {"enemies", "hero_doppler"}, iconFile= "player/naked", list= {"emba_figure"}, mapId= "emba_double", exp= 100,
    isFixedPosition= true, isInstantBattle= true, tagList= {"biomutant"}},

  -- The loader of the story, who grows back each time
  {id= "emba_loader", template= "emba_loader", list= {"turret_40", "boss_bonebreaker_40", "bonebreaker_child", "bonebreaker_child"},
    loot= {{"emba_mushroom", 12}, {"emba_chest1", 1}}},
  {id= "emba_loader_last", template= "emba_loader", loot= {{"emba_mushroom", 20}, {"emba_chest2", 2}},
    list= {"turret_40", "boss_bonebreaker_40", "bonebreaker_child", "bonebreaker_child", "bonebreaker_child", "bonebreaker_child"}},
}
