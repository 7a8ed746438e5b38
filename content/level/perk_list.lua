-- What the survivor can become good at. `levelList` has for each level of a perk the level that he must have reached;
-- wherever a value is a list, it has one entry for each. Those with a `type` are offered at a new level, the important ones
-- first. There are far more levels here than he will ever have points. With `isTextEffect` the perk's own text tells what
-- it does.
return {
  -- Peace, bronze: the body
  {id= "healthy", template= "bronze", type= "peace", levelList= {1, 12, 25, 45, 70}, effect= {hpMax= {10, 20, 30, 40, 50}}},
  {id= "training", template= "bronze", type= "peace", levelList= {1, 15, 35}, effect= {workloadWalk= {5000, 10000, 16000}}},
  {id= "pathfinder", template= "bronze", type= "peace", levelList= {1, 18, 40}, effect= {speedWalk= {0.5, 1, 1.5}}},
  {id= "small_appetite", template= "bronze", type= "peace", levelList= {1, 20, 44}, effect= {foodDecayMult= {-0.1, -0.2, -0.3}}},
  {id= "camel", template= "bronze", type= "peace", levelList= {1, 17, 38}, effect= {waterDecayMult= {-0.12, -0.24, -0.36}}},
  {id= "tireless", template= "bronze", type= "peace", levelList= {1, 22, 48}, effect= {energyMax= {10, 20, 30}, energyDecayMult= {-0.05, -0.1, -0.15}}},
  {id= "sound_sleeper", template= "bronze", type= "peace", levelList= {1, 26}, effect= {sleepBonus= {0.15, 0.3}}},

  -- Peace, bronze: what the land and the ruins give
  {id= "woodcutter", template= "bronze", type= "peace", levelList= {1, 14, 32},
    findItemQuantity= {wood= {0.3, 0.6, 1}}, craftItemDurability= {axe_tag= {0.1, 0.2, 0.3}}},
  {id= "herbalist", template= "bronze", type= "peace", levelList= {1, 16, 36}, findItemQuantity= {herb_tag= {0.35, 0.7, 1}}},
  {id= "scavenger", template= "bronze", type= "peace", levelList= {1, 19, 42}, findItemQuantity= {category_component= {0.1, 0.2, 0.3}}},
  {id= "angler", template= "bronze", type= "peace", levelList= {1, 21, 46}, findItemQuantity= {fish_tag= {0.35, 0.7, 1}}},
  {id= "sharp_eye", template= "bronze", type= "peace", levelList= {1, 24, 52}, effect= {searchBonus= {0.05, 0.1, 0.15}}},

  -- Peace, bronze: handiwork
  {id= "quick_hands", template= "bronze", type= "peace", levelList= {1, 13, 30}, effect= {craftDuration= {-0.1, -0.18, -0.25}, lightFireTime= {-0.2, -0.3, -0.4}}},
  {id= "thrifty", template= "bronze", type= "peace", levelList= {1, 23, 50}, craftItemDurability= {category_tools= {0.15, 0.3, 0.45}}},
  {id= "butcher", template= "bronze", type= "peace", levelList= {1, 28},
    craftItemQuantity= {raw_meat_tag= {0.08, 0.15}}, craftItemDurability= {knife_tag= {0.15, 0.3}}},
  {id= "cook", template= "bronze", type= "peace", levelList= {1, 27, 55}, craftItemQuantity= {food= {0.05, 0.1, 0.15}}},

  -- Peace, silver
  {id= "ransacker", template= "silver", type= "peace", levelList= {10, 30, 58}, effect= {searchSpeed= {0.15, 0.3, 0.45}}},
  {id= "night_owl", template= "silver", type= "peace", levelList= {12}, effect= {heroLight= 0.25}},
  {id= "iron_stomach", template= "silver", type= "peace", levelList= {10}, immunityDiseaseList= {"food_poison", "dysentery"}},
  {id= "quick_healer", template= "silver", type= "peace", levelList= {14, 37, 64},
    effect= {sleepBonus= {0.1, 0.2, 0.3}, durationDebuffMult= {-0.1, -0.2, -0.3}}},
  {id= "rad_hardened", template= "silver", type= "peace", levelList= {18, 41, 66, 85}, effect= {radiationResist= {1, 2, 4, 6}}},
  {id= "pharmacist", template= "silver", type= "peace", levelList= {20, 47, 74},
    effect= {durationBuffMult= {0.15, 0.3, 0.5}}, craftItemQuantity= {medicine= {0.05, 0.1, 0.15}}},
  {id= "reloader", template= "silver", type= "peace", levelList= {22, 49, 76},
    findItemQuantity= {ammo= {0.1, 0.2, 0.3}}, craftItemQuantity= {ammo= {0.1, 0.2, 0.3}}},
  {id= "driver", template= "silver", type= "peace", levelList= {20, 43, 68}, effect= {speedTransportMult= {0.1, 0.2, 0.3}}},
  {id= "mechanic", template= "silver", type= "peace", levelList= {25, 51, 78},
    effect= {workloadTransportMult= {0.1, 0.2, 0.3}}, craftItemDurability= {transport_tag= {0.15, 0.3, 0.45}}},
  {id= "siphoner", template= "silver", type= "peace", levelList= {28, 60}, findItemQuantity= {gas= {0.25, 0.5}, diesel= {0.25, 0.5}}},

  -- Peace, gold: strong, and most of them at a price
  {id= "smoker", template= "gold", type= "peace", levelList= {24},
    notActionCancel= true, diseaseId= "smoke_addiction",
    effect= {searchBonus= 0.15, attackChance= 0.1, isEternalSmoker= true}},
  {id= "drinker", template= "gold", type= "peace", levelList= {34},
    notActionCancel= true, diseaseId= "alcohol_addiction",
    effect= {hpMax= 30, radiationResist= 4, isEternalAlcoholic= true}},
  {id= "nomad", template= "gold", type= "peace", levelList= {38, 72}, effect= {speedMult= {0.15, 0.3}, foodDecayMult= {0.1, 0.15}}},
  {id= "golden_hands", template= "gold", type= "peace", levelList= {45, 82},
    effect= {craftDuration= {-0.12, -0.22}, armorMult= {0.05, 0.1}}, craftItemDurability= {category_tools= {0.1, 0.2}}},
  {id= "zone_child", template= "gold", type= "peace", levelList= {62}, effect= {isRadToStats= true, hpMax= -20}},

  -- Battle, bronze: a weapon of one's own
  {id= "brawler", template= "bronze", type= "battle", levelList= {1, 20, 45, 75},
    effectWeapon= {damageMult= {0.12, 0.24, 0.36, 0.5}}, need= {{"weapon", "tagList", "melee_tag"}}},
  {id= "gunslinger", template= "bronze", type= "battle", levelList= {1, 22, 47, 77},
    effectWeapon= {damageMult= {0.1, 0.2, 0.3, 0.4}}, need= {{"weapon", "tagList", "pistol_tag"}}},
  {id= "rifleman", template= "bronze", type= "battle", levelList= {1, 26, 53, 80},
    effectWeapon= {damageMult= {0.08, 0.16, 0.24, 0.32}}, need= {{"weapon", "tagList", "rifle_tag"}}},
  {id= "shotgunner", template= "bronze", type= "battle", levelList= {1, 25, 54, 81},
    effectWeapon= {damageMult= {0.1, 0.2, 0.3, 0.4}}, need= {{"weapon", "tagList", "shotgun_tag"}}},
  {id= "crossbowman", template= "bronze", type= "battle", levelList= {1, 29, 57},
    effectWeapon= {damageMult= {0.15, 0.3, 0.45}}, need= {{"weapon", "tagList", "crossbow_tag"}}},

  -- Battle, bronze: staying alive, and knowing the enemy
  {id= "steady_hand", template= "bronze", type= "battle", levelList= {1, 24, 56}, effect= {attackChance= {0.05, 0.1, 0.15}}},
  {id= "nimble", template= "bronze", type= "battle", levelList= {1, 31, 63}, effect= {dodgeChance= {0.04, 0.08, 0.12}}},
  {id= "weapon_care", template= "bronze", type= "battle", levelList= {1, 18, 39}, craftItemDurability= {weapon= {0.15, 0.3, 0.45}}},
  {id= "armourer", template= "bronze", type= "battle", levelList= {1, 33, 61, 88}, effect= {armorMult= {0.08, 0.16, 0.24, 0.32}}},
  {id= "hunter", template= "bronze", type= "battle", levelList= {1, 16, 34},
    effect= {damageAnimal= {0.15, 0.3, 0.45}, animalExpBonus= {0.1, 0.2, 0.3}}},
  {id= "manhunter", template= "bronze", type= "battle", levelList= {10, 35, 65},
    effect= {damageHuman= {0.08, 0.16, 0.24}, humanExpBonus= {0.05, 0.1, 0.15}}},
  {id= "mutant_hunter", template= "bronze", type= "battle", levelList= {15, 40, 69},
    effect= {damageMutant= {0.1, 0.2, 0.3}, mutantExpBonus= {0.05, 0.1, 0.15}}},
  {id= "thick_hide", template= "bronze", type= "battle", levelList= {1, 30, 59},
    effect= {protectionAnimal= {0.1, 0.2, 0.3}, protectionMutant= {0.05, 0.1, 0.15}}},

  -- Battle, silver
  {id= "first_strike", template= "silver", type= "battle", levelList= {10, 50}, effect= {apStart= {1, 2}}},
  {id= "serrated", template= "silver", type= "battle", levelList= {12, 36, 67},
    effectWeaponEffectList= {{id= "bleeding", chance= {0.15, 0.3, 0.45}}}, need= {{"weapon", "tagList", "melee_tag"}}},
  {id= "heavy_hand", template= "silver", type= "battle", levelList= {21, 55},
    effectWeaponEffectList= {{id= "stuned", chance= {0.08, 0.16}}}, need= {{"weapon", "tagList", "melee_tag"}}},
  {id= "counterblow", template= "silver", type= "battle", levelList= {16},
    effectWeapon= {isCounterAttack= true}, need= {{"weapon", "tagList", "melee_tag"}}},
  {id= "charger", template= "silver", type= "battle", levelList= {19}, battlePerkId= "charge", isTextEffect= true},
  {id= "bandolier", template= "silver", type= "battle", levelList= {15, 58}, effect= {weaponLimit= {1, 2}}},
  {id= "grenadier", template= "silver", type= "battle", levelList= {23, 48, 73},
    effectWeapon= {damageMult= {0.15, 0.3, 0.45}, ap= {0, 0, -1}}, need= {{"weapon", "tagList", "explosive_tag"}}},
  {id= "friendly_fire", template= "silver", type= "battle", levelList= {27}, effect= {isFriendlyFire= true}},
  {id= "gunner", template= "silver", type= "battle", levelList= {30, 56, 83},
    effectWeapon= {damageMult= {0.1, 0.2, 0.3}}, need= {{"weapon", "tagList", "assault_rifle_tag"}}},
  {id= "machine_gunner", template= "silver", type= "battle", levelList= {44, 79},
    effectWeapon= {damageMult= {0.08, 0.16}, ammoMult= {-0.15, -0.3}}, need= {{"weapon", "tagList", "machine_gun_tag"}}},
  {id= "armor_breaker", template= "silver", type= "battle", levelList= {32, 60, 86}, effectWeapon= {damageArmorMult= {0.15, 0.3, 0.45}}},
  {id= "giant_slayer", template= "silver", type= "battle", levelList= {40, 71, 92},
    effect= {damageBigCreature= {0.12, 0.24, 0.36}, protectionBigCreature= {0.05, 0.1, 0.15}}},

  -- Battle, gold
  {id= "dual_wield", template= "gold", type= "battle", levelList= {15}, isImportant= true, isTextEffect= true},
  {id= "lucky", template= "gold", type= "battle", levelList= {20}, effect= {isLucky= true}},
  {id= "sprinter", template= "gold", type= "battle", levelList= {36}, effect= {unitSpeed= 1, armorMult= -0.1}},
  {id= "executioner", template= "gold", type= "battle", levelList= {42}, effect= {isExecutioner= true}},
  {id= "sniper", template= "gold", type= "battle", levelList= {52, 90},
    effectWeapon= {range= 1, chanceCrit= {0.05, 0.15}}, need= {{"weapon", "tagList", "rifle_tag"}}},
  {id= "second_breath", template= "gold", type= "battle", levelList= {65, 95}, effect= {apMax= {1, 2}, apRegen= {0, 1}, energyDecayMult= {0.1, 0.2}}},
}
