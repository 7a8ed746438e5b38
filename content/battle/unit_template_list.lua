-- What the units of one kind have in common. A template may build on one that stands above it: each family has one for
-- every role, and the rungs of its ladder in units/ add only the numbers.
return {
  -- People and companions
  {id= "madman", nameId= {"enemies", "mad_man", "name"}, factionId= "madman", addTags= {"human_tag"}, speed= 2},
  {id= "marauder", nameId= {"enemies", "marauder"}, factionId= "marauder", addTags= {"human_tag", "marauder_tag"}, speed= 2,
    layerList= {[4]= {width= 0.66}}},
  {id= "bandit", nameId= {"enemies", "bandit", "name"}, factionId= "bandit", addTags= {"human_tag", "bandit_tag"}, speed= 2,
    layerList= {[4]= {width= 0.66}}},
  {id= "human", addTags= {"human_tag"}, hp= 100, speed= 2},
  {id= "gen_ally", nameId= {"enemies", "ally"}, factionId= "quest_ally", speed= 2, iconLayer= {color= "player_party"},
    afterDeath= {setEventKey= {{"quest_ally_death", 1}}}},
  -- Somebody of a story who is on the survivor's side; the event may ask whether he has fallen.
  {id= "story_ally", template= "human", factionId= "quest_ally", iconLayer= {color= "player_party"},
    afterDeath= {setEventKey= {{"quest_ally_death", 1}}}},
  {id= "hider", nameId= {"enemies", "dark_mad_man"}, factionId= "villager", addTags= {"human_tag", "hider"}, speed= 2, exp= 5, hp= 30,
    loot= {{"corpse_mad_man", 1}}},
  {id= "companion", bgLayer= {imageFile= "unit_bg_friend"}, factionId= "ally", isAlly= true, isControlPlayer= true, immunityEffect= {"charm"}, resistTable= {player_heal= 2},
    iconLayer= {color= "player_party"}},

  -- Beasts
  {id= "animal", addTags= {"animal_tag"}},
  {id= "rad_animal", addTags= {"rad_animal_tag"}},
  {id= "insect", addTags= {"rad_animal_tag"}, deathLayer= {imageFile= {"bug_blood1", "bug_blood2", "bug_blood3"}}},
  {id= "ant", factionId= "ant", addTags= {"rad_animal_tag", "ant_tag"}, deathLayer= {imageFile= {"bug_blood1", "bug_blood2", "bug_blood3"}}},
  {id= "bee", factionId= "bee", addTags= {"rad_animal_tag", "bee", "bee_tag"}, deathLayer= {imageFile= {"bug_blood1", "bug_blood2", "bug_blood3"}}},
  {id= "rooster", factionId= "rooster", addTags= {"rad_animal_tag"}, immunityEffect= {"slowed_turret"}},

  -- The seasons
  {id= "monster", factionId= "monster", addTags= {"halloween_monster"}, speed= 2, resistTable= {plague= 1.5}},
  {id= "undead", factionId= "monster", addTags= {"halloween_monster"}, speed= 2, resistTable= {plague= 1.5},
    immunityEffect= {"bleeding", "poison", "poison_weapon"}},
  {id= "monster_boss", factionId= "monster", addTags= {"halloween_monster"}, resistTable= {plague= 1.5, explosive= 0.5},
    immunityEffect= {"charm", "stuned", "freezed", "raven_distract", "raven_blindness", "wolf_hold"}},
  {id= "biomutant", factionId= "biomutant", addTags= {"biomutant", "emba_tag"}, resistTable= {spore= 1},
    immunityEffect= {"spore_infection", "red_flower_infection"}, deathLayer= {imageFile= {"bug_blood1", "bug_blood2", "bug_blood3"}}},
  {id= "snowman_unit", factionId= "snowman", addTags= {"snowman"}, resistTable= {fire_tag= -0.5}, immunityEffect= {"bleeding", "poison", "freezed"},
    deathLayer= false},
  {id= "snowman_boss", factionId= "snowman", addTags= {"snowman"},
    immunityEffect= {"charm", "stuned", "freezed", "raven_distract", "raven_blindness", "wolf_hold"}, bgLayer= {imageFile= "unit_bg3"},
    deathLayer= false},
  {id= "snowman_leg", template= "snowman_boss", iconLayer= {imageFile= "snowman/leg"}, addTags= {"en_big_tag", "snowman_leg"}, hp= 300, armor= 150,
    weaponList= {{id= "giant_leg_hit", damage= {22, 34}}}, traitList= {"stupid", "simple_path"}, perkList= {{id= "despair_mult"}},
    afterDeath= {needUnits= {{"snowman_leg", 0}}, spawnUnits= {"snowman_giant_body"}}},

  -- Rats come in numbers, and the last one fights the hardest
  {id= "rat_plague", template= "animal", nameId= {"enemies", "rat_plague"}, iconLayer= {imageFile= "rat_plague"},
    addTags= {"rat_tag", "gen_rat", "gen_rat_big", "en_small_tag"}, traitList= {"stupid", "simple_path"}, perkList= {{id= "swarm"}}, speed= 3,
    dodgeChance= 0.1, loot= {{"rat_corpse", 1}}},
  {id= "rat_cellar", template= "rad_animal", nameId= {"enemies", "rat_cellar"}, iconLayer= {imageFile= "rat_mutant", isRadIcon= true},
    addTags= {"rat_tag", "gen_rat", "gen_rat_big", "en_small_tag"}, perkList= {{id= "despair_mult"}}, dodgeChance= 0.1,
    loot= {{"rat_mutant_corpse", 1}}},
  {id= "rat_king", template= "rad_animal", nameId= {"enemies", "rat_king"}, iconLayer= {imageFile= "rat_king", isRadIcon= true},
    addTags= {"rat_tag", "gen_rat", "gen_rat_big", "en_medium_tag"}, traitList= {"tank"}, perkList= {{id= "chieftain_mult"}},
    loot= {{"rat_mutant_corpse", 2}}},

  -- Cockroaches scatter and dodge; the brood mother keeps laying
  {id= "cockroach_mutant", template= "insect", nameId= {"enemies", "cockroach_mutant"}, iconLayer= {imageFile= "cockroach_mutant", isRadIcon= true},
    addTags= {"gen_cockroach", "gen_cockroach_big", "en_small_tag"}, traitList= {"stupid", "simple_path"}, factionId= "centipede", speed= 3,
    dodgeChance= 0.15, loot= {{"cockroach_m_corpse", 1}}},
  {id= "cockroach_spitter", template= "insect", nameId= {"enemies", "cockroach_spitter"}, iconLayer= {imageFile= "cockroach_spitter"},
    addTags= {"gen_cockroach", "gen_cockroach_big", "en_small_tag"}, traitList= {"coward"}, factionId= "centipede", dodgeChance= 0.1,
    loot= {{"cockroach_corpse", 1}}},
  {id= "cockroach_mother", template= "insect", nameId= {"enemies", "cockroach_mother"}, iconLayer= {imageFile= "cockroach_mother", isRadIcon= true},
    addTags= {"gen_cockroach", "gen_cockroach_big", "en_medium_tag"}, traitList= {"tank"}, factionId= "centipede",
    afterDeath= {spawnUnits= {"larva", "cockroach_lootless"}}, loot= {{"cockroach_m_corpse", 2}}},

  -- Snakes are slow, strike first and strike back
  {id= "snake", template= "animal", nameId= {"enemies", "snake"}, iconLayer= {imageFile= "snake"}, addTags= {"gen_snake", "en_small_tag"},
    perkList= {{id= "ambush"}, {id= "poison_blood"}}, dodgeChance= 0.15, isCounterAttack= true, loot= {{"snake_corpse", 1}}},
  {id= "snake_spitter", template= "animal", nameId= {"enemies", "snake_spitter"}, iconLayer= {imageFile= "snake_spitter"},
    addTags= {"gen_snake", "en_small_tag"}, traitList= {"sniper"}, perkList= {{id= "poison_blood"}}, dodgeChance= 0.1, loot= {{"snake_corpse", 1}}},
  {id= "snake_giant", template= "rad_animal", nameId= {"enemies", "snake_giant"}, iconLayer= {imageFile= "snake_giant", isRadIcon= true},
    addTags= {"gen_snake", "en_medium_tag"}, traitList= {"stupid"}, loot= {{"snake_corpse", {2, 3}}}},

  -- Dogs go for the heels, and lose heart when left alone
  {id= "dog", template= "animal", isTagName= true, nameId= {"enemies", "dog"}, iconLayer= {imageFile= "dog"}, addTags= {"gen_dog", "en_medium_tag"},
    traitList= {"stupid", "simple_path"}, perkList= {{id= "faint_heart"}}, speed= 3, loot= {{"dog_corpse", 1}}},
  {id= "dog_rabid", template= "animal", nameId= {"enemies", "dog_rabid"}, iconLayer= {imageFile= "dog_rabid"}, addTags= {"gen_dog", "en_medium_tag"},
    traitList= {"stupid", "simple_path"}, perkList= {{id= "bloodrage"}}, speed= 3, loot= {{"dog_corpse", 1}}},
  {id= "dog_leader", template= "animal", nameId= {"enemies", "dog_leader"}, iconLayer= {imageFile= "dog_leader"},
    addTags= {"gen_dog", "en_medium_tag"}, traitList= {"tank"}, perkList= {{id= "chieftain_mult"}}, speed= 3, loot= {{"dog_corpse", 1}}},

  -- Lynxes spring from afar, and are gone before the answer
  {id= "lynx", template= "animal", nameId= {"enemies", "lynx"}, iconLayer= {imageFile= "lynx"}, addTags= {"gen_lynx", "en_medium_tag"},
    traitList= {"coward"}, perkList= {{id= "ambush"}, {id= "hit_and_run"}}, speed= 4, dodgeChance= 0.2, loot= {{"lynx_corpse", 1}}},
  {id= "lynx_rabid", template= "animal", nameId= {"enemies", "lynx_rabid"}, iconLayer= {imageFile= "lynx_rabid"},
    addTags= {"gen_lynx", "en_medium_tag"}, traitList= {"stupid", "simple_path"}, perkList= {{id= "bloodrage"}}, speed= 4, dodgeChance= 0.1,
    loot= {{"lynx_rabid_corpse", 1}}},
  {id= "lynx_rad", template= "rad_animal", nameId= {"enemies", "lynx_rad"}, iconLayer= {imageFile= "lynx", isRadIcon= true},
    addTags= {"gen_lynx", "en_medium_tag"}, traitList= {"coward"}, perkList= {{id= "hit_and_run"}}, speed= 4, dodgeChance= 0.2,
    loot= {{"rad_lynx_corpse", 1}}},
  {id= "lynx_sabre", template= "rad_animal", nameId= {"enemies", "lynx_sabre"}, iconLayer= {imageFile= "lynx_mutant", isRadIcon= true},
    addTags= {"gen_lynx", "en_medium_tag"}, perkList= {{id= "charge_mult"}}, speed= 4, dodgeChance= 0.2, loot= {{"lynx_mutant_corpse", 1}}},

  -- Wolves hold their prey for the pack, and bite whoever turns to run
  {id= "wolf_hungry", template= "animal", nameId= {"enemies", "wolf_hungry"}, iconLayer= {imageFile= "wolf_hungry"},
    addTags= {"gen_wolf", "en_medium_tag"}, traitList= {"stupid", "simple_path"}, perkList= {{id= "despair_mult"}}, speed= 3,
    loot= {{"wolf_hungry_corpse", 1}}},
  {id= "wolf", template= "animal", isTagName= true, nameId= {"enemies", "wolf"}, iconLayer= {imageFile= "wolf"}, addTags= {"gen_wolf", "en_medium_tag"}, speed= 3,
    isFreeAttack= true, loot= {{"wolf_corpse", 1}}},
  {id= "wolf_rad", template= "rad_animal", nameId= {"enemies", "wolf_rad"}, iconLayer= {imageFile= "wolf", isRadIcon= true},
    addTags= {"gen_wolf", "en_medium_tag"}, speed= 3, isFreeAttack= true, loot= {{"rad_wolf_corpse", 1}}},
  {id= "wolf_leader", template= "animal", nameId= {"enemies", "wolf_leader"}, iconLayer= {imageFile= "wolf_leader"},
    addTags= {"gen_wolf", "en_medium_tag"}, traitList= {"tank"}, perkList= {{id= "chieftain_mult"}}, speed= 3, isFreeAttack= true,
    loot= {{"wolf_corpse", 1}}},
  {id= "wolf_mutant", template= "rad_animal", nameId= {"enemies", "wolf_mutant"}, iconLayer= {imageFile= "wolf_mutant", isRadIcon= true},
    addTags= {"gen_wolf", "en_big_tag"}, traitList= {"tank"}, perkList= {{id= "chieftain_mult"}}, speed= 3, isFreeAttack= true,
    loot= {{"wolf_mutant_corpse", 1}}},

  -- Boars charge: the longer the run, the worse the blow
  {id= "boar", template= "animal", isTagName= true, nameId= {"enemies", "boar"}, iconLayer= {imageFile= "boar"}, addTags= {"gen_boar", "en_medium_tag"},
    traitList= {"stupid", "simple_path"}, perkList= {{id= "charge_mult"}}, speed= 4, loot= {{"boar_corpse", 1}}},
  {id= "boar_fat", template= "animal", nameId= {"enemies", "boar_fat"}, iconLayer= {imageFile= "boar_fat"}, addTags= {"gen_boar", "en_big_tag"},
    traitList= {"stupid", "simple_path"}, perkList= {{id= "charge_mult"}, {id= "thick_fur"}}, speed= 3, loot= {{"boar_fat_corpse", 1}}},
  {id= "boar_rad", template= "rad_animal", nameId= {"enemies", "boar_rad"}, iconLayer= {imageFile= "boar", isRadIcon= true},
    addTags= {"gen_boar", "en_medium_tag"}, traitList= {"stupid", "simple_path"}, perkList= {{id= "charge_mult"}}, speed= 4,
    loot= {{"rad_boar_corpse", 1}}},
  {id= "boar_mutant", template= "rad_animal", nameId= {"enemies", "boar_mutant"}, iconLayer= {imageFile= "boar_mutant", isRadIcon= true},
    addTags= {"gen_boar", "en_big_tag"}, traitList= {"stupid", "simple_path"}, perkList= {{id= "charge_mult"}}, speed= 3,
    loot= {{"boar_mutant_corpse", 1}}},

  -- Bears come alone or in twos, and every wound makes them angrier
  {id= "bear_wounded", template= "animal", nameId= {"enemies", "bear_wounded"}, iconLayer= {imageFile= "bear_wounded"},
    addTags= {"gen_bear", "en_big_tag"}, traitList= {"stupid", "simple_path"}, perkList= {{id= "bloodrage"}}, loot= {{"bear_wounded_corpse", 1}}},
  {id= "bear_brown", template= "animal", nameId= {"enemies", "bear_brown"}, iconLayer= {imageFile= "bear"}, addTags= {"gen_bear", "en_big_tag"},
    traitList= {"stupid"}, perkList= {{id= "rage_mult"}, {id= "thick_fur"}}, loot= {{"bear_corpse", 1}}},
  {id= "bear_rad", template= "rad_animal", nameId= {"enemies", "bear_rad"}, iconLayer= {imageFile= "bear", isRadIcon= true},
    addTags= {"gen_bear", "en_big_tag"}, traitList= {"stupid"}, perkList= {{id= "rage_mult"}}, loot= {{"rad_bear_corpse", 1}}},
  {id= "bear_mutant", template= "rad_animal", nameId= {"enemies", "bear_mutant"}, iconLayer= {imageFile= "bear_mutant", isRadIcon= true},
    addTags= {"gen_bear", "en_big_tag"}, traitList= {"stupid"}, perkList= {{id= "rage_mult"}}, isCounterAttack= true,
    loot= {{"bear_mutant_corpse", 1}}},

  -- Eagles fly over everything and go for the eyes
  {id= "crow", template= "animal", nameId= {"enemies", "crow"}, iconLayer= {imageFile= "crow"}, addTags= {"gen_eagle", "en_small_tag"},
    traitList= {"stupid", "simple_path"}, perkList= {{id= "swarm"}}, isFly= true, speed= 4, dodgeChance= 0.1, loot= {{"egg", {0, 1}}}},
  {id= "eagle", template= "animal", nameId= {"enemies", "eagle"}, iconLayer= {imageFile= "eagle"}, addTags= {"gen_eagle", "en_medium_tag"},
    traitList= {"coward"}, perkList= {{id= "hit_and_run"}}, isFly= true, speed= 4, dodgeChance= 0.2, loot= {{"eagle_corpse", 1}}},
  {id= "bat", template= "rad_animal", nameId= {"enemies", "bat"}, iconLayer= {imageFile= "bat", isRadIcon= true},
    addTags= {"gen_eagle", "en_small_tag"}, isFly= true, speed= 4, dodgeChance= 0.2, loot= {{"infected_meat", 1}}},

  -- Toads drag their prey in by the tongue; the bloated ones burst
  {id= "toad", template= "rad_animal", nameId= {"enemies", "toad"}, iconLayer= {imageFile= "toad", isRadIcon= true},
    addTags= {"gen_toad", "en_medium_tag"}, traitList= {"stupid"}, perkList= {{id= "toxic_skin"}}, loot= {{"toad_corpse", 1}}},
  {id= "toad_spitter", template= "rad_animal", nameId= {"enemies", "toad_spitter"}, iconLayer= {imageFile= "toad_spitter", isRadIcon= true},
    addTags= {"gen_toad", "en_small_tag"}, traitList= {"sniper"}, perkList= {{id= "poison_blood"}}, loot= {{"toad_corpse", 1}}},
  {id= "toad_bloated", template= "rad_animal", nameId= {"enemies", "toad_bloated"}, iconLayer= {imageFile= "toad_bloated", isRadIcon= true},
    addTags= {"gen_toad", "en_medium_tag"}, traitList= {"stupid", "simple_path"}, loot= {{"toad_corpse", 1}}},

  -- Turtles crawl, and shots glance off them while the shell holds
  {id= "turtle", template= "rad_animal", nameId= {"enemies", "turtle"}, iconLayer= {imageFile= "turtle", isRadIcon= true},
    addTags= {"gen_turtle", "en_medium_tag"}, traitList= {"tank"}, perkList= {{id= "shell"}}, isCounterAttack= true, loot= {{"turtle_corpse", 1}}},
  {id= "turtle_snapper", template= "rad_animal", nameId= {"enemies", "turtle_snapper"}, iconLayer= {imageFile= "turtle_snapper", isRadIcon= true},
    addTags= {"gen_turtle", "en_big_tag"}, traitList= {"stupid"}, perkList= {{id= "shell"}}, speed= 1, isCounterAttack= true, isFreeAttack= true,
    loot= {{"turtle_corpse", 2}}},
  {id= "lizard", template= "rad_animal", nameId= {"enemies", "lizard"}, iconLayer= {imageFile= "lizard", isRadIcon= true},
    addTags= {"gen_turtle", "en_medium_tag"}, perkList= {{id= "regrowth"}}, speed= 3, loot= {{"mutant_meat", {1, 2}}}},

  -- What crawls out of the water pulls, bites or shocks
  {id= "pike", template= "rad_animal", nameId= {"enemies", "pike"}, iconLayer= {imageFile= "pike", isRadIcon= true},
    addTags= {"gen_fish", "en_medium_tag"}, traitList= {"stupid", "simple_path"}, perkList= {{id= "ambush"}}, speed= 3, loot= {{"fish_corpse", 1}}},
  {id= "catfish", template= "rad_animal", nameId= {"enemies", "catfish"}, iconLayer= {imageFile= "catfish", isRadIcon= true},
    addTags= {"gen_fish", "en_big_tag"}, traitList= {"stupid"}, perkList= {{id= "regrowth"}}, loot= {{"fish_corpse", {1, 2}}}},
  {id= "eel", template= "rad_animal", nameId= {"enemies", "eel"}, iconLayer= {imageFile= "eel", isRadIcon= true},
    addTags= {"gen_fish", "en_small_tag"}, dodgeChance= 0.15, loot= {{"fresh_fish", {1, 2}}}},

  -- Spiders web from afar, then close in
  {id= "spider_hunter", template= "insect", nameId= {"enemies", "spider_hunter"}, iconLayer= {imageFile= "spider"},
    addTags= {"gen_spider", "en_medium_tag"}, perkList= {{id= "ambush"}}, factionId= "centipede", speed= 4, immunityEffect= {"web", "bitume_slowed"},
    loot= {{"spider_corpse", 1}}},
  {id= "spider_weaver", template= "insect", nameId= {"enemies", "spider_weaver"}, iconLayer= {imageFile= "spider_weaver", isRadIcon= true},
    addTags= {"gen_spider", "en_medium_tag"}, traitList= {"sniper"}, factionId= "centipede", immunityEffect= {"web", "bitume_slowed"},
    loot= {{"spider_corpse", 1}}},
  {id= "spider_mother", template= "insect", nameId= {"enemies", "spider_mother"}, iconLayer= {imageFile= "spider_mother", isRadIcon= true},
    addTags= {"gen_spider", "en_big_tag"}, traitList= {"tank"}, factionId= "centipede", immunityEffect= {"web", "bitume_slowed"},
    afterDeath= {spawnUnits= {"larva"}}, loot= {{"spider_corpse", 2}}},

  -- Centipedes are fast, and their acid eats armour
  {id= "centipede", template= "insect", nameId= {"enemies", "centipede"}, iconLayer= {imageFile= "centipede", isRadIcon= true},
    addTags= {"gen_centipede", "en_medium_tag"}, traitList= {"stupid", "simple_path"}, perkList= {{id= "acid_blood"}}, factionId= "centipede",
    speed= 4, loot= {{"centipede_corpse", 1}}},
  {id= "centipede_acid", template= "insect", nameId= {"enemies", "centipede_acid"}, iconLayer= {imageFile= "centipede_acid", isRadIcon= true},
    addTags= {"gen_centipede", "en_medium_tag"}, traitList= {"coward"}, perkList= {{id= "acid_blood"}}, factionId= "centipede", speed= 3,
    loot= {{"centipede_corpse", 1}}},
  {id= "centipede_giant", template= "insect", nameId= {"enemies", "centipede_giant"}, iconLayer= {imageFile= "centipede_giant", isRadIcon= true},
    addTags= {"gen_centipede", "en_big_tag"}, traitList= {"stupid"}, perkList= {{id= "acid_blood"}}, factionId= "centipede", speed= 3,
    isFreeAttack= true, loot= {{"centipede_corpse", 2}}},

  -- Hedgehogs are better shot than struck
  {id= "hedgehog", template= "rad_animal", nameId= {"enemies", "hedgehog"}, iconLayer= {imageFile= "hedgehog", isRadIcon= true},
    addTags= {"gen_hedgehog", "en_small_tag"}, traitList= {"stupid", "simple_path"}, perkList= {{id= "spines"}, {id= "charge_mult"}}, speed= 3,
    loot= {{"hedgehog_corpse", 1}}},
  {id= "hedgehog_quill", template= "rad_animal", nameId= {"enemies", "hedgehog_quill"}, iconLayer= {imageFile= "hedgehog_quill", isRadIcon= true},
    addTags= {"gen_hedgehog", "en_small_tag"}, traitList= {"sniper"}, perkList= {{id= "spines"}}, loot= {{"hedgehog_corpse", 1}}},
  {id= "hedgehog_old", template= "rad_animal", nameId= {"enemies", "hedgehog_old"}, iconLayer= {imageFile= "hedgehog_old", isRadIcon= true},
    addTags= {"gen_hedgehog", "en_medium_tag"}, traitList= {"tank"}, perkList= {{id= "spines"}}, isCounterAttack= true,
    loot= {{"hedgehog_corpse", 2}}},

  -- Ants keep ranks: soldiers in front, acid from behind, an officer to feed them
  {id= "ant_worker", template= "ant", nameId= {"enemies", "ant_worker"}, iconLayer= {imageFile= "ant_worker"}, addTags= {"gen_ant", "en_small_tag"},
    traitList= {"stupid", "simple_path"}, perkList= {{id= "formation"}}, loot= {{"ant_worker_corpse", 1}}},
  {id= "ant_soldier", template= "ant", nameId= {"enemies", "ant_soldier"}, iconLayer= {imageFile= "ant_soldier"},
    addTags= {"gen_ant", "en_medium_tag"}, traitList= {"tank"}, perkList= {{id= "formation"}}, loot= {{"ant_soldier_corpse", 1}}},
  {id= "ant_hunter", template= "ant", nameId= {"enemies", "ant_hunter"}, iconLayer= {imageFile= "ant_hunter"}, addTags= {"gen_ant", "en_medium_tag"},
    traitList= {"coward"}, speed= 3, loot= {{"ant_hunter_corpse", 1}}},
  {id= "ant_gatekeeper", template= "ant", nameId= {"enemies", "ant_guard"}, iconLayer= {imageFile= "ant_guard"}, addTags= {"gen_ant", "en_big_tag"},
    traitList= {"tank"}, perkList= {{id= "formation"}}, isCounterAttack= true, loot= {{"ant_guard_corpse", 1}}},
  {id= "ant_foreman", template= "ant", nameId= {"enemies", "ant_officer"}, iconLayer= {imageFile= "ant_officer"}, addTags= {"gen_ant", "en_big_tag"},
    perkList= {{id= "chieftain_mult"}}, loot= {{"ant_officer_corpse", 1}}},

  -- Scorpions answer every blow, and the sting goes through armour
  {id= "scorpion", template= "insect", nameId= {"enemies", "scorpion"}, iconLayer= {imageFile= "scorpion", isRadIcon= true},
    addTags= {"gen_scorpion", "en_medium_tag"}, perkList= {{id= "poison_blood"}}, factionId= "centipede", isCounterAttack= true,
    loot= {{"scorpion_corpse", 1}}},
  {id= "scorpion_sand", template= "insect", nameId= {"enemies", "scorpion_sand"}, iconLayer= {imageFile= "scorpion_sand", isRadIcon= true},
    addTags= {"gen_scorpion", "en_small_tag"}, traitList= {"stupid", "simple_path"}, perkList= {{id= "ambush"}, {id= "poison_blood"}},
    factionId= "centipede", speed= 3, loot= {{"scorpion_corpse", 1}}},
  {id= "scorpion_black", template= "insect", nameId= {"enemies", "scorpion_black"}, iconLayer= {imageFile= "scorpion_black", isRadIcon= true},
    addTags= {"gen_scorpion", "en_big_tag"}, traitList= {"tank"}, perkList= {{id= "shell"}, {id= "poison_blood"}}, factionId= "centipede",
    isCounterAttack= true, loot= {{"scorpion_corpse", 2}}},

  -- Bees swarm: the more of them, the harder each is to hit
  {id= "bee_worker", template= "bee", nameId= {"enemies", "bee_worker"}, iconLayer= {imageFile= "bee_worker"}, addTags= {"gen_bee", "en_small_tag"},
    traitList= {"stupid", "simple_path"}, perkList= {{id= "swarm"}}, isFly= true, speed= 3, loot= {{"bee_worker_corpse", 1}}},
  {id= "bee_soldier", template= "bee", nameId= {"enemies", "bee_soldier"}, iconLayer= {imageFile= "bee_soldier"},
    addTags= {"gen_bee", "en_small_tag"}, perkList= {{id= "swarm"}}, isFly= true, speed= 3, loot= {{"bee_soldier_corpse", 1}}},
  {id= "bee_toxic", template= "bee", nameId= {"enemies", "bee_toxic"}, iconLayer= {imageFile= "bee_toxic", isRadIcon= true},
    addTags= {"gen_bee", "en_small_tag"}, traitList= {"coward"}, perkList= {{id= "swarm"}}, isFly= true, speed= 3, loot= {{"bee_soldier_corpse", 1}}},
  {id= "bee_guard", template= "bee", nameId= {"enemies", "bee_guard"}, iconLayer= {imageFile= "bee_guard"}, addTags= {"gen_bee", "en_medium_tag"},
    traitList= {"tank"}, isFly= true, isCounterAttack= true, loot= {{"bee_guard_corpse", 1}}},

  -- Wasps sting and fly off
  {id= "wasp", template= "bee", nameId= {"enemies", "wasp"}, iconLayer= {imageFile= "wasp"}, addTags= {"gen_wasp", "en_small_tag"},
    traitList= {"coward"}, perkList= {{id= "hit_and_run"}}, isFly= true, speed= 4, dodgeChance= 0.2, loot= {{"wasp_corpse", 1}}},
  {id= "hornet", template= "bee", nameId= {"enemies", "hornet"}, iconLayer= {imageFile= "hornet"}, addTags= {"gen_wasp", "en_medium_tag"},
    isFly= true, speed= 3, dodgeChance= 0.1, loot= {{"hornet_corpse", 1}}},

  -- Poultry gone wrong: hens mob, roosters crow and spur
  {id= "hen", template= "rooster", nameId= {"enemies", "hen"}, iconLayer= {imageFile= "chicken_1", isRadIcon= true},
    addTags= {"gen_rooster", "en_small_tag"}, traitList= {"stupid", "simple_path"}, perkList= {{id= "swarm"}}, speed= 3, loot= {{"egg", {1, 2}}}},
  {id= "rooster_fighter", template= "rooster", nameId= {"enemies", "rooster_fighter"}, iconLayer= {imageFile= "chicken_2", isRadIcon= true},
    addTags= {"gen_rooster", "en_medium_tag"}, perkList= {{id= "rage_mult"}}, speed= 3, isCounterAttack= true, loot= {{"tough_meat", {1, 2}}}},
  {id= "rooster_old", template= "rooster", nameId= {"enemies", "rooster_old"}, iconLayer= {imageFile= "chicken_3", isRadIcon= true},
    addTags= {"gen_rooster", "en_big_tag"}, traitList= {"tank"}, perkList= {{id= "chieftain_mult"}},
    loot= {{"mutant_meat", {2, 3}}, {"egg", {1, 3}}}},

  -- Madmen rush in with what they found, and burn what stands in the way
  {id= "mad_man_cutter", template= "madman", nameId= {"enemies", "mad_man_cutter"}, iconLayer= {imageFile= "mad_man_knife"},
    addTags= {"gen_mad_man", "gen_mad_man_big"}, traitList= {"stupid", "simple_path"}, perkList= {{id= "bloodrage"}}, speed= 3,
    loot= {{"corpse_mad_man", 1}}},
  {id= "mad_man_torch", template= "madman", nameId= {"enemies", "mad_man_torch"}, iconLayer= {imageFile= "mad_man_torch"},
    addTags= {"gen_mad_man", "gen_mad_man_big"}, traitList= {"stupid", "saboteur"}, speed= 3, loot= {{"corpse_mad_man", 1}}},
  {id= "mad_man_prophet", template= "madman", nameId= {"enemies", "mad_man_prophet"}, iconLayer= {imageFile= "mad_man_prophet"},
    addTags= {"gen_mad_man", "gen_mad_man_big"}, traitList= {"coward"}, loot= {{"corpse_mad_man", 1}}},
  {id= "mad_man_butcher", template= "madman", nameId= {"enemies", "mad_man_butcher"}, iconLayer= {imageFile= "mad_man_big"},
    addTags= {"gen_mad_man", "gen_mad_man_big", "en_big_tag"}, traitList= {"stupid"}, perkList= {{id= "rage_mult"}}, loot= {{"corpse_mad_man2", 1}}},

  -- Marauders are badly armed, fight dirty and run when it goes wrong
  {id= "marauder_thug", template= "marauder", nameId= {"enemies", "marauder_thug"}, iconLayer= {imageFile= "marauder_crowbar"},
    addTags= {"gen_marauder"}, traitList= {"tank"}, perkList= {{id= "faint_heart"}}, speed= 3},
  {id= "marauder_gunman", template= "marauder", nameId= {"enemies", "marauder_gunman"}, iconLayer= {imageFile= "bandit/r1"},
    addTags= {"gen_marauder"}, traitList= {"coward"}, perkList= {{id= "faint_heart"}}},
  {id= "marauder_shotgun", template= "marauder", nameId= {"enemies", "marauder_shotgun"}, iconLayer= {imageFile= "marauder_shotgun"},
    addTags= {"gen_marauder"}},
  {id= "marauder_bottle", template= "marauder", nameId= {"enemies", "marauder_bottle"}, iconLayer= {imageFile= "marauder_bottle"},
    addTags= {"gen_marauder"}, traitList= {"coward", "bomber"}, loot= {{"gas", {100, 400}}}},

  -- Bandits shoot from cover, and behind a man in plate
  {id= "bandit_pistol", template= "bandit", nameId= {"enemies", "bandit_pistol"}, iconLayer= {imageFile= "bandit/p2"}, addTags= {"gen_bandit"}},
  {id= "bandit_knife", template= "bandit", nameId= {"enemies", "bandit_knife"}, iconLayer= {imageFile= "bandit_knife"}, addTags= {"gen_bandit"},
    perkList= {{id= "ambush"}}, speed= 3, isFreeAttack= true},
  {id= "bandit_rifle", template= "bandit", nameId= {"enemies", "bandit_rifle"}, iconLayer= {imageFile= "bandit_rifle"}, addTags= {"gen_bandit"},
    traitList= {"coward", "sniper"}, perkList= {{id= "marksman"}}},
  {id= "bandit_gunner", template= "bandit", nameId= {"enemies", "bandit_gunner"}, iconLayer= {imageFile= "bandit_gunner"}, addTags= {"gen_bandit"}},
  {id= "bandit_plate", template= "bandit", nameId= {"enemies", "bandit_plate"}, iconLayer= {imageFile= "bandit_shield"}, addTags= {"gen_bandit"},
    traitList= {"tank"}, perkList= {{id= "formation"}}, isFreeAttack= true},
  {id= "bandit_medic", template= "bandit", nameId= {"enemies", "bandit_medic"}, iconLayer= {imageFile= "bandit_medic"}, addTags= {"gen_bandit"},
    traitList= {"chicken"}, loot= {{"bint", {1, 2}}}},
  -- Those who work for Progress look like anybody else
  {id= "progress_guard", template= "bandit", nameId= {"enemies", "progress_guard"}, iconLayer= {imageFile= "soldier"}, addTags= {"gen_progress_guard"}},
  {id= "progress_orderly", template= "bandit", nameId= {"enemies", "progress_orderly"}, iconLayer= {imageFile= "bandit_medic"},
    addTags= {"gen_progress_orderly"}, traitList= {"chicken"}, loot= {{"bint", {1, 2}}}},

  -- Racers are quick, and drag their prey out of cover
  {id= "racer", template= "bandit", nameId= {"enemies", "racer"}, iconLayer= {imageFile= "racer"}, addTags= {"gen_racer"},
    traitList= {"stupid", "simple_path"}, perkList= {{id= "charge_mult"}}, speed= 4},
  {id= "racer_hook", template= "bandit", nameId= {"enemies", "racer_hook"}, iconLayer= {imageFile= "racer_chain"}, addTags= {"gen_racer"},
    perkList= {{id= "hit_and_run"}}, speed= 4, loot= {{"rubber", {0, 1}}}},
  {id= "racer_gunman", template= "bandit", nameId= {"enemies", "racer_gunman"}, iconLayer= {imageFile= "racer_gunman"}, addTags= {"gen_racer"},
    traitList= {"coward"}, speed= 3},

  -- The winter
  {id= "snowman_range", template= "snowman_unit", nameId= {"enemies", "snowman_range"}, iconLayer= {imageFile= "snowman/common"},
    traitList= {"coward", "sniper"}, addTags= {"gen_snowman", "gen_ny", "gen_ny_small", "snowman_shooter", "phrase_snowman_hippy"}},
  {id= "snowman_axe", template= "snowman_unit", nameId= {"enemies", "snowman_axe"}, iconLayer= {imageFile= "snowman/shovel"},
    addTags= {"gen_snowman", "gen_ny", "snowman_fighter"}, traitList= {"tank"}},
  {id= "snowman_healer", template= "snowman_unit", nameId= {"enemies", "snowman_healer"}, iconLayer= {imageFile= "snowman/healer"},
    addTags= {"gen_snowman", "gen_ny", "snowman_healer_tag"}, traitList= {"chicken"},
    afterDeath= {weapon= {id= "buff_snowman_resist", isNearestAlly= true}}},  -- his last handful goes to a friend
  {id= "snowman_bomber", template= "snowman_unit", nameId= {"enemies", "snowman_bomber"}, iconLayer= {imageFile= "snowman/bomber"},
    addTags= {"gen_snowman", "gen_ny", "snowman_bomber_tag"}, traitList= {"coward", "bomber"}},
  {id= "snowman_big", template= "snowman_unit", nameId= {"enemies", "snowman_big"}, iconLayer= {imageFile= "snowman/big"},
    addTags= {"gen_snowman", "gen_ny", "gen_ny_big", "en_big_tag"}, traitList= {"stupid"}, perkList= {{id= "cold_touch"}}},

  -- The ice brigands
  {id= "ice_brigand", factionId= "snowman", addTags= {"human_tag", "ice_brigand"}, immunityEffect= {"freezed"}},
  {id= "ice_brigand_axeman", template= "ice_brigand", nameId= {"enemies", "ice_brigand_axeman"}, iconLayer= {imageFile= "new_year/ice_brigand1"},
    addTags= {"gen_ice_brigand"}, traitList= {"tank"}, speed= 3},
  {id= "ice_brigand_thrower", template= "ice_brigand", nameId= {"enemies", "ice_brigand_thrower"}, iconLayer= {imageFile= "new_year/ice_brigand2"},
    addTags= {"gen_ice_brigand"}, traitList= {"coward"}},
  {id= "glitch_player", factionId= "ally", isAlly= true, isControlPlayer= true, isUseAp= true, apStart= 3, apMove= 0,
    immunityEffect= {"bleeding", "poison", "poison_weapon", "freezed", "stuned"}},

  -- The night of the dead
  {id= "zombie", template= "undead", nameId= {"enemies", "zombie"}, iconLayer= {imageFile= "halloween/zombie1"}, traitList= {"stupid", "simple_path"},
    addTags= {"gen_zombie", "gen_halloween", "gen_halloween_easy"}},
  {id= "ghost", template= "undead", nameId= {"enemies", "ghost"}, iconLayer= {imageFile= "halloween/ghost"}, addTags= {"gen_halloween", "gen_hw_cmd"},
    traitList= {"coward", "sniper"}, isFly= true, speed= 3, dodgeChance= 0.2, deathLayer= false},
  {id= "vampire", template= "monster", nameId= {"enemies", "vampire"}, iconLayer= {imageFile= "halloween/vampire"},
    addTags= {"gen_halloween", "gen_hw_cmd"}, perkList= {{id= "hit_and_run"}}, speed= 3},
  {id= "werewolf", template= "monster", nameId= {"enemies", "werewolf"}, iconLayer= {imageFile= "halloween/werewolf"},
    addTags= {"gen_halloween", "gen_hw_cmd_hard", "en_big_tag"}, traitList= {"stupid"}, perkList= {{id= "regrowth"}, {id= "bloodrage"}}, speed= 3},
  {id= "debtor", template= "monster_boss", factionId= "halloween_boss", bgLayer= {imageFile= "unit_bg3"}, exp= 0, speed= 2},
  {id= "debtor_servant", template= "monster", factionId= "halloween_boss", exp= 0},
  {id= "sleeper", template= "monster", nameId= {"enemies", "boss_1"}, iconLayer= {imageFile= "halloween/sleeper"}, bgLayer= {imageFile= "unit_bg3"},
    speed= 3, attackChance= 0.2, resistTable= {fire_tag= 1},
    weaponList= {{id= "plague_attack", damage= {3000, 3200}}, {id= "witch_fireball", damage= {6900, 7300}, range= 15, cooldown= 4}},
    immunityEffect= {"charm", "stuned", "freezed", "raven_distract", "raven_blindness", "wolf_hold", "bleeding", "poison", "poison_weapon",
    "poison_weapon2", "poison_weapon3", "web", "slowed", "acid", "bitume_slowed", "burning", "burning2", "burning3", "ice_cream_effect",
    "hack_disarm", "hack_range", "trap_burning"}},

  -- Whoever bandages himself for three thousand years has something to throw
  {id= "mummy", template= "monster", nameId= {"enemies", "mummy_test"}, iconLayer= {imageFile= "halloween/mummy"}, addTags= {"gen_halloween"},
    traitList= {"coward", "bomber"}},

  -- The survivor's double has his weapons and his knacks; health and armour are its own
  {id= "doppler", template= "human", nameId= {"enemies", "hero_doppler"}, iconLayer= {imageFile= "player/naked"}, factionId= "hater",
    isHeroDoppler= true, isUseAp= true, apStart= 1, apMax= 2, apMove= 0, missChance= 0.3, exp= 100},

  -- The spores of the Emba
  {id= "spore_weak", template= "biomutant", nameId= {"enemies", "spore_weak"}, iconLayer= {imageFile= "emba/spore"}, traitList= {"stupid", "tank"},
    addTags= {"gen_emba_easy", "emba"}},
  {id= "spore_jaw", template= "biomutant", nameId= {"enemies", "spore_jaw"}, iconLayer= {imageFile= "emba/jaw"},
    addTags= {"gen_emba_normal", "emba", "en_medium_tag"}, traitList= {"stupid", "simple_path"}, speed= 3},
  {id= "spore_thrower", template= "biomutant", nameId= {"enemies", "spore_thrower"}, iconLayer= {imageFile= "emba/thrower"},
    addTags= {"gen_emba_normal", "emba", "en_medium_tag"}, traitList= {"coward", "bomber"},
    afterDeath= {weapon= {id= "spore_bubble_explosion"}}},  -- its dust shields those beside it
  {id= "emba_solder_dd", template= "gen_ally", nameId= {"enemies", "emba_solder_dd"}, iconLayer= {imageFile= "player/protective_suit_1"},
    traitList= {"coward", "sniper"}, immunityEffect= {"spore_infection"}},
  {id= "emba_solder_sniper", template= "gen_ally", nameId= {"enemies", "emba_solder_sniper"}, iconLayer= {imageFile= "player/protective_suit_orange"},
    traitList= {"coward", "sniper"}, dodgeChance= 0.2, immunityEffect= {"spore_infection"}},
  {id= "emba_solder_tank", template= "gen_ally", nameId= {"enemies", "emba_solder_tank"}, iconLayer= {imageFile= "player/protective_suit_heavy"},
    traitList= {"tank"}, immunityEffect= {"spore_infection"}},
}
