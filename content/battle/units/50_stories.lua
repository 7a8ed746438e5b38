-- Those who fight in one story only.
return {
  {id= "tutorial_rat", template= "animal", nameId= {"enemies", "rat"}, iconLayer= {imageFile= "rat"}, tagList= {"rat_tag"}, exp= 1, hp= 10,
    weaponList= {{id= "rat_attack", damage= {2, 4}}}, traitList= {"stupid", "simple_path"}, factionId= "animal"},

  -- The institute
  {id= "institute_black_wolf", template= "rad_animal", nameId= {"enemies", "black_wolf"}, iconLayer= {imageFile= "wolf_black", isRadIcon= true},
    exp= 150, hp= 150, armor= 150, weaponList= {{id= "wolf_attack", damage= {70, 90}}}, speed= 2, isCounterAttack= true,
    loot= {{"wolf_mutant_corpse", 1}}},
  {id= "institute_black_wolf_weak", template= "rad_animal", nameId= {"enemies", "black_wolf"}, iconLayer= {imageFile= "wolf_black", isRadIcon= true},
    exp= 150, hp= 150, armor= 150, weaponList= {{id= "wolf_attack", damage= {70, 90}}}, speed= 1, isCounterAttack= true,
    loot= {{"wolf_mutant_corpse", 1}}},
  {id= "institute_bandit", template= "bandit", iconLayer= {imageFile= "bandit_gunner"}, exp= 60, hp= 80, armor= 100,
    weaponList= {{id= "aks74u", damage= {20, 28}}}, loot= {{"ak74_ammo", {3, 8}}}},

  -- The guests
  {id= "guest_kazak_nagant", template= "bandit", nameId= {"enemies", "guest_kazak"}, iconLayer= {imageFile= "bandit/p2"}, exp= 60, hp= 85, armor= 180,
    weaponList= {{id= "nagant", damage= {30, 40}}}},
  {id= "guest_kazak_ak74", template= "bandit", nameId= {"enemies", "guest_kazak"}, iconLayer= {imageFile= "bandit_gunner"}, exp= 60, hp= 85,
    armor= 180, weaponList= {{id= "ak74_single", damage= {30, 40}}}},
  {id= "guest_tema_ak74", template= "bandit", nameId= {"enemies", "guest_tema"}, iconLayer= {imageFile= "bandit_gunner"}, exp= 60, hp= 85, armor= 180,
    weaponList= {{id= "ak74_single", damage= {30, 40}}}},
  {id= "guest_tema_knife", template= "bandit", nameId= {"enemies", "guest_tema"}, iconLayer= {imageFile= "bandit_knife"}, exp= 60, hp= 85, armor= 180,
    weaponList= {{id= "knife", damage= {30, 40}}}, speed= 3},
  {id= "guest_vanek", template= "bandit", nameId= {"enemies", "guest_vanek"}, iconLayer= {imageFile= "bandit/p2"}, exp= 60, hp= 85, armor= 180,
    weaponList= {{id= "tt", damage= {30, 40}}}},
  {id= "guest_vanek_knife", template= "bandit", nameId= {"enemies", "guest_vanek"}, iconLayer= {imageFile= "bandit_knife"}, exp= 60, hp= 85,
    armor= 180, weaponList= {{id= "knife", damage= {30, 40}}}, speed= 3},
  {id= "guest_pimples", template= "bandit", nameId= {"enemies", "guest_pimples"}, iconLayer= {imageFile= "bandit/p2"}, exp= 60, hp= 85, armor= 180,
    weaponList= {{id= "pm", damage= {30, 40}}}},

  -- The she-wolf, and those who hunt her
  {id= "shewolf_nikita", template= "story_ally", factionId= "ally", iconLayer= {imageFile= "hunter"}, armor= 150, weaponList= {{id= "izh_short", damage= {40, 55}}}},
  {id= "shewolf_yuriy", template= "story_ally", factionId= "ally", iconLayer= {imageFile= "hunter"}, armor= 150, weaponList= {{id= "mosin", damage= {45, 60}}}},
  {id= "shewolf_gregory", template= "story_ally", factionId= "ally", iconLayer= {imageFile= "hunter"}, armor= 150, weaponList= {{id= "iron_spear", damage= {45, 60}}}},
  {id= "shewolf_shewolf", template= "rad_animal", iconLayer= {imageFile= "wolf_mutant", isRadIcon= true}, exp= 400, hp= 1000,
    weaponList= {{id= "wolf_attack", damage= {75, 150}}}, perkList= {{id= "rage"}}, isCounterAttack= true, effectList= {{id= "bleeding"}},
    bgLayer= {imageFile= "unit_bg3"}, loot= {{"wolf_mutant_corpse", 1}}},

  -- Sasha
  {id= "sasha_stepnoj_soldier", template= "human", iconLayer= {imageFile= "soldier"}, exp= 50, hp= 100, armor= 120,
    weaponList= {{id= "aks74u", damage= {20, 28}}}, factionId= "bandit", loot= {{"ak74_ammo", {2, 6}}}},
  {id= "sasha_sasha", template= "human", iconLayer= {imageFile= "hunter_woman", color= "player_party"}, weaponList= {{id= "mosin"}},
    traitList= {"coward", "sniper"}, factionId= "ally", dodgeChance= 0.9, isCounterAttack= true},

  -- The dwellers in the dark, who let nobody out to his death, and the boatmen
  {id= "dark_mad_man_axe", template= "hider", iconLayer= {imageFile= "mad_man1"},
    weaponList= {{id= "flint_axe", damage= {7, 9}, isArmorPiercing= false}}, traitList= {"stupid"}},
  {id= "dark_mad_man_spear", template= "hider", iconLayer= {imageFile= "mad_man_spear"}, weaponList= {{id= "stake", damage= {7, 9}}},
    traitList= {"tank"}},
  {id= "dark_mad_man_crossbow", template= "hider", iconLayer= {imageFile= "mad_man_crossbow"},
    weaponList= {{id= "crossbow", damage= {7, 9}, range= 3}}, traitList= {"coward", "sniper"}},
  {id= "dark_mad_man_big", template= "hider", iconLayer= {imageFile= "mad_man_big"}, weaponList= {{id= "shovel_madman_big", damage= {12, 15}}},
    traitList= {"stupid"}},
  {id= "dark_mad_man_damaged", template= "hider", iconLayer= {imageFile= "mad_man_knife"}, hp= 10,
    weaponList= {{id= "knife_madman", damage= {4, 6}, effectList= false}}, traitList= {"stupid"}},
  {id= "boatman2", template= "story_ally", nameId= {"enemies", "boatman"}, iconLayer= {imageFile= "boatman"},
    weaponList= {{id= "izh_short", damage= {15, 25}}}},
  {id= "boatman_boy", template= "story_ally", iconLayer= {imageFile= "boy"}, hp= 40, traitList= {"coward"}},

  -- The fist fight at the ford
  {id= "wall_fighter", template= "human", iconLayer= {imageFile= "hunter"}, factionId= "villager", exp= 6, hp= 48,
    weaponList= {{id= "fist", damage= {4, 8}}}, traitList= {"stupid"}},
  {id= "wall_mate", template= "human", iconLayer= {imageFile= "hunter", color= "player_party"}, factionId= "quest_ally", hp= 40,
    weaponList= {{id= "fist", damage= {4, 7}}}},
}
