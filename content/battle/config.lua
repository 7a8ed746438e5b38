-- The constants of battles.
return {
  -- How much a unit holds against another for what it does.
  aggroTable= {attackEnemy= 5, attackMe= 10, summon= 2, healAlly= 2, healEnemy= -10, deathAlly= 20},

  -- What the outcome of an action is worth to a mind.
  priorityActionTable= {
    healOneHp= 2, overhealOneHp= -1, healAddBuff= 10, healAddDebuff= -5,
    selfHeal= 3, allyHeal= 1, enemyHeal= -4, neutralHeal= 0,
    directEnemy= 3, selfDamage= -11, enemyDamage= 10, enemyCoverDamage= 8, allyDamage= -6, allyCoverDamage= -3,
    neutralDamage= 0, neutralCoverDamage= 0,
    cellNotFreeAttack= 2, cellTrap= -5, cellHeal= 5, cellCover= 10, cellCoverHp= 20, cellChanceCrit= 10, cellNotAttackEnemy= 3,
    cellNearMushroom= -5, cellNearExplosion= -5, cellAddBuff= 5, cellAddDebuff= -5,
    useCellSummon= 10, useCellAddEffect= 6, useCellWeapon= 4, useCellDestroy= 1,
  },

  -- How likely a unit is to speak at each moment of an action.
  unitPhaseChance= {
    default= 0.01, onBeforeBattle= 0.2, onBeforeRound= 0.05, onEndingRound= 0.05, onBeforeMove= 0.05, onAfterMove= 0.05,
    onBeforeFlee= 0.5, onAfterSpawn= 0.25, onBeforeAttack= 0.1, onAfterAttack= 0.1, onAfterAttackMiss= 0.1,
    onUnitDamage= 0.15, onUnitMiss= 0.25, onAllyDeath= 0.25,
  },

  -- What a record has unless it says otherwise.
  phraseDefault= {animId= "unit_talk", tagList= {"human_tag"}, factionId= {"marauder", "bandit"}},
  perkDefault= {iconFile= "rage", iconPath= "image/battle/effect/default_image.png"},
  effectDefault= {
    tagList= {}, iconFile= "poison", iconPath= "image/battle/effect/default_image.png",
    weaponIconFile= "stuned", weaponIconPath= "image/battle/effect/default_image.png", animTable= {onUnitAddEffect= "effect_add"},
  },
  unitDefault= {
    factionId= "animal", hp= 10, armor= 0, speed= 2, apStart= 1, apRegen= 1, apMax= 3, apMove= 1, maxApExecutioner= 2,
    maxMove= 1, maxUseWeapon= 1, maxCountAttack= 1, maxFreeAttack= 1, maxCounterAttack= 1,
    bgLayer= {imageFile= "unit_bg", imagePath= "image/battle/default_image.png"},
    iconLayer= {imageFile= "bandit1", imagePath= "image/battle/unit_icon/default_image.png", color= "battle_beige"},
    animTable= {
      onMove= "unit_move", onBeginRound= "unit_begin", onEndingRound= "unit_ending", onDeath= "unit_death", onEscape= "unit_escape",
      onSpawn= "unit_spawn", onReplace= "unit_replace", onFlee= "unit_flee", onUnitDamage= "after_unit_damage",
      onUpdateEffect= "unit_update_effects", onBeforeBattle= "unit_before_battle",
    },
  },
  deathLayer= {imageFile= {"blood1", "blood2", "blood3", "blood4", "blood5"}, blendMode= "multiply"},

  -- A unit's token from the bottom up, measured in cells.
  unitLayerList= {
    {id= "bg", width= 0.95},
    {id= "hp", width= 0.95, image= "unit_hp", flipX= true, color= "battle_hp", filter= "filter.custom.radialWipeCustom"},
    {id= "armor", width= 0.95, image= "unit_hp", flipX= true, color= "battle_armor", filter= "filter.custom.radialWipeCustom"},
    {id= "icon", width= 0.6, alpha= 0.9},
    {id= "glass", width= 0.95, image= "unit_glass"},
    {id= "select", width= 1.15, image= "unit_select", isVisible= false, color= "battle_select_player"},
    {id= "chooseEnemy", width= 1.15, image= "unit_select", isVisible= false, color= "battle_select_enemy"},
    {id= "radIcon", width= 0.3, image= "rad_icon", x= -0.33, y= 0.31, isVisible= false},
    {id= "cover", width= 0.3, image= "cover_old", x= 0.33, y= -0.31, alpha= 0},
    {id= "range", width= 0.3, image= "range_old", x= 0.33, y= -0.31, alpha= 0},
    {id= "flee", width= 0.3, image= "image/battle/effect/retreat.png", x= -0.33, y= -0.31, alpha= 0},
  },
}
