-- What all perks have in common, how effects read, and what battles ask of them.
return {
  -- Of several ways to pay for an action the first that the survivor can afford is taken.
  defaultPerk= {
    rank= 1, cost= 1, iconPath= "image/perks/default_image.png",
    actionTable= {cancel= {{needEventCurrency= {{"caps", 30}}}}, refresh= {{needEventCurrency= {{"caps", 30}}}}},
  },
  templateTable= {
    bronze= {rank= 1, image= "medal_bronze2", miniImage= "medal_bronze1", borderImageList= {"border_bronze1", "border_bronze2"},
      flagTexture= "flag_green", flagColor= {0.33, 0.45, 0.25}, perkColor= {1, 0.76, 0.56}},
    silver= {rank= 2, image= "medal_silver2", miniImage= "medal_silver1", borderImageList= {"border_silver1", "border_silver2"},
      flagTexture= "flag_blue", flagColor= {0.24, 0.37, 0.56}, perkColor= {0.92, 0.96, 1}},
    gold= {rank= 3, image= "medal_gold2", miniImage= "medal_gold1", borderImageList= {"border_gold1", "border_gold2"},
      flagTexture= "flag_red", flagColor= {0.66, 0.2, 0.16}, perkColor= {1, 0.86, 0.42}},
    halloween= {rank= 2, notActionCancel= true, image= "medal_bronze2", miniImage= "medal_bronze1", borderImageList= {"border_hw1", "border_hw2"},
      flagTexture= "flag_red", flagColor= {0.45, 0.22, 0.5}, perkColor= {1, 0.6, 0.2}},
    new_year= {rank= 2, notActionCancel= true, image= "medal_silver2", miniImage= "medal_silver1", borderImageList= {"border_ny1", "border_ny2"},
      flagTexture= "flag_blue", flagColor= {0.2, 0.45, 0.6}, perkColor= {0.6, 0.9, 1}},
  },

  -- How a value reads: as a share, a speed or a weight, with or without its plus. Any other is a number with its sign. The
  -- wording stands in the texts under `perkEffect`.
  perkEffectTextTable= {
    hpRegenMult= {isPercent= true}, foodDecayMult= {isPercent= true}, waterDecayMult= {isPercent= true}, energyDecayMult= {isPercent= true},
    foodDamageMult= {isPercent= true}, waterDamageMult= {isPercent= true}, sleepBonus= {isPercent= true}, durationBuffMult= {isPercent= true},
    durationDebuffMult= {isPercent= true},
    speedWalk= {isKm= true}, speedWalkMult= {isPercent= true}, speedMult= {isPercent= true}, speedTransport= {isKm= true, notPlus= true},
    speedTransportMult= {isPercent= true}, speedTransportWinterMult= {isPercent= true}, workload= {isWeight= true}, workloadWalk= {isWeight= true},
    workloadTransport= {isWeight= true, notPlus= true}, workloadMult= {isPercent= true}, workloadWalkMult= {isPercent= true},
    workloadTransportMult= {isPercent= true},
    heroLight= {isPercent= true, notPlus= true}, graphicLight= {isPercent= true, notPlus= true}, dayLight= {isPercent= true},
    timeLight= {isPercent= true, notPlus= true}, searchSpeed= {isPercent= true}, searchBonus= {isPercent= true},
    craftDuration= {isPercent= true}, lightFireTime= {isPercent= true},
    fridgeBonus= {isPercent= true}, fridgeBonusDrop= {isPercent= true}, fridgeBonusInventory= {isPercent= true},
    armorMult= {isPercent= true}, dodgeChance= {isPercent= true}, attackChance= {isPercent= true}, missChance= {isPercent= true},
    damageMult= {isPercent= true}, damageArmorMult= {isPercent= true}, damageHpMult= {isPercent= true}, damageCritMult= {isPercent= true},
    chanceCrit= {isPercent= true}, selfDamageMult= {isPercent= true}, enemyDamageMult= {isPercent= true}, allyDamageMult= {isPercent= true},
    petWolfDamageMult= {isPercent= true}, petPumpkinDamageMult= {isPercent= true}, healingPart= {isPercent= true, notPlus= true},
    healingMult= {isPercent= true}, vampirism= {isPercent= true}, selfHealingMult= {isPercent= true}, selfDamageArmorMult= {isPercent= true},
    damageHuman= {isPercent= true}, protectionHuman= {isPercent= true}, humanExpBonus= {isPercent= true}, damageAnimal= {isPercent= true},
    protectionAnimal= {isPercent= true}, animalExpBonus= {isPercent= true}, damageMutant= {isPercent= true}, protectionMutant= {isPercent= true},
    mutantExpBonus= {isPercent= true}, damageBiomutant= {isPercent= true}, protectionBiomutant= {isPercent= true}, damageMonster= {isPercent= true},
    protectionMonster= {isPercent= true}, monsterExpBonus= {isPercent= true}, damageIcehead= {isPercent= true}, protectionIcehead= {isPercent= true},
    iceheadExpBonus= {isPercent= true}, damageSmallCreature= {isPercent= true}, protectionSmallCreature= {isPercent= true},
    damageMediumCreature= {isPercent= true}, protectionMediumCreature= {isPercent= true}, damageBigCreature= {isPercent= true},
    protectionBigCreature= {isPercent= true},
  },
  perkItemEffectTextTable= {
    findItemQuantity= {isPercent= true}, craftItemQuantity= {isPercent= true}, craftItemDurability= {isPercent= true},
  },
  perkWeaponEffectTextTable= {
    damage= {textId= {"damage"}}, range= {textId= {"range"}},
    attackChance= {isPercent= true}, damageMult= {isPercent= true}, damageArmorMult= {isPercent= true}, damageHpMult= {isPercent= true},
    damageCritMult= {isPercent= true}, chanceCrit= {isPercent= true}, healingMult= {isPercent= true}, vampirism= {isPercent= true},
    ammoMult= {isPercent= true}, bleeding= {isPercent= true, notPlus= true}, stuned= {isPercent= true, notPlus= true},
  },
  perkResistTextTable= {
    all= {textId= {"perkText", "resist"}, isPercent= true}, melee_tag= {textId= {"perkText", "resistMelee"}, isPercent= true},
    range_tag= {textId= {"perkText", "resistRange"}, isPercent= true}, fire_tag= {textId= {"perkText", "resistFire"}, isPercent= true},
    explosive_tag= {textId= {"perkText", "resistExplosive"}, isPercent= true}, explosive= {textId= {"perkText", "resistExplosive"}, isPercent= true},
    poison= {textId= {"perkText", "resistPoison"}, isPercent= true}, acid= {textId= {"perkText", "resistAcid"}, isPercent= true},
  },

  -- The fields of a weapon that `effectWeapon` may change, and what counts when nothing does. A multiplier becomes 1 plus the sum.
  weaponEffectList= {
    {"damageMult", 0, isMultValue= true}, {"healingMult", 0, isMultValue= true}, {"ammoMult", 0, isMultValue= true},
    {"ap", 0}, {"range", 0}, {"attackChance", 0}, {"chanceCrit", 0}, {"damageCritMult", 0}, {"damageArmorMult", 0}, {"damageHpMult", 0},
    {"isCounterAttack", false}, {"isFreeAttack", false}, {"isIgnoreCounterAttack", false}, {"isArmorPiercing", false},
  },
  -- A tag of the enemy, and the effect that counts against him.
  enemyExpMultList= {
    {"human_tag", "humanExpBonus"}, {"animal_tag", "animalExpBonus"}, {"mutant_tag", "mutantExpBonus"}, {"rad_animal_tag", "mutantExpBonus"},
    {"halloween_monster", "monsterExpBonus"}, {"snowman", "iceheadExpBonus"},
  },
  damageToEnemyList= {
    {"human_tag", "damageHuman"}, {"animal_tag", "damageAnimal"}, {"mutant_tag", "damageMutant"}, {"rad_animal_tag", "damageMutant"},
    {"emba_tag", "damageBiomutant"}, {"halloween_monster", "damageMonster"}, {"snowman", "damageIcehead"}, {"en_small_tag", "damageSmallCreature"},
    {"en_medium_tag", "damageMediumCreature"}, {"en_big_tag", "damageBigCreature"},
  },
  protectionForEnemyList= {
    {"human_tag", "protectionHuman"}, {"animal_tag", "protectionAnimal"}, {"mutant_tag", "protectionMutant"}, {"rad_animal_tag", "protectionMutant"},
    {"emba_tag", "protectionBiomutant"}, {"halloween_monster", "protectionMonster"}, {"snowman", "protectionIcehead"},
    {"en_small_tag", "protectionSmallCreature"}, {"en_medium_tag", "protectionMediumCreature"}, {"en_big_tag", "protectionBigCreature"},
  },
}
