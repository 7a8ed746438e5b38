-- The rules that several parts of the game share.
return {
  -- Game second 0, also as seconds of a calendar without time zones.
  startGameDate= {year= 1990, month= 9, day= 1, hour= 18, min= 0, sec= 0},
  startGameTime= 652212000,  -- the same in seconds, which is what the clock reads

  -- How fast the game's clock runs: at 1, a game minute takes 48 seconds. Travel has its own pace on each
  -- ground: the next town is half a minute away, and inside the survivor still sees where he walks. The program
  -- `pace` of the tests plays with these numbers and prints what becomes of it.
  eventBoostTime= {default= 10, craft= 800, searchArea= 400, searchBiome= 300, fishing= 300, move= 1400},
  moveBiomeBoostTime= {
    [0]= 1400, -- wasteland
    [1]= 1200, -- mountains
    [2]= 1700, -- road
    [3]= 1400, -- coast
    [4]= 1400, -- water
    [5]= 1200, -- swamp
    [6]= 1200, -- forest
    [7]= 1400, -- radioactive wasteland
    [8]= 1200, -- radioactive swamp
    [9]= 1200, -- radioactive forest
    [10]= 500, -- town
  },

  -- Walking and carrying, in km/h and grams.
  speedWalk= 5,
  workloadWalk= 30000,
  speedCityLimit= {4, 30},
  overloadMult= 3,
  slightlyOverloadLimit= 1.5,

  -- Water, wood and ice from nature; times in game minutes.
  gatherWaterMax= 100,
  gatherWaterMinutes= 1.2,
  gatherWaterEnergy= 3,
  gatherWaterTime= 15,
  gatherWoodEnergy= 1,
  gatherWoodMinutes= 5,
  gatherIceEnergy= 1,
  gatherIceMinutes= 6,
  minRestTime= 3600,
  campDecayItemList= {"fireplace"},

  damageForMinusFood= 0.4,
  damageForMinusWater= 0.4,
  radiationList= {
    {radiation= {0, 100}},
    {radiation= {100, 200}, diseaseId= "rad_disease1"},
    {radiation= {200, 300}, diseaseId= "rad_disease2"},
    {radiation= {300, 1000}, diseaseId= "rad_disease3"},
  },

  -- Companions.
  allyHpRegen= 1,
  allyFoodDecay= 1,
  allyFoodPerBattle= 25,
  allyItemFoodMult= 1,

  -- Battles. A trauma is one of its group's diseases that the survivor can get.
  escapeBeforeBattle= {"gunpowder_grenade", 1},
  battleTraumaLevel= 16,
  battleTraumaTable= {
    animal= {armorPart= 0, chance= 0.1, list= {"laceration_arm", "laceration_leg", "laceration_body"}},
    bee= {armorPart= 0, chance= 0.1, list= {"acid_burn_arm", "acid_burn_leg", "acid_burn_body", "acid_burn_head"}},
    melee= {armorPart= 0, chance= 0.1, list= {"broken_arm", "broken_leg", "broken_ribs", "broken_head"}},
    firearm= {
      armorPart= 0, chance= 0.1,
      list= {"bullet_wound_arm", "bullet_wound_leg", "bullet_wound_body", "bullet_wound_head"},
    },
  },

  -- New games and deaths.
  isNewGameSelectMode= false,
  newGameAddItems= {inventory= {{"pm_broken", 1, 0}, {"tt_ammo", 5, 0}, {"knife", 1, 80}}},
  newGameEvent= {
    setState= {
      {"tutorial", {id= 1}},
      {"position", {x= 4.3777, y= 1.584}},
      {"hp", 100}, {"food", 100}, {"water", 100}, {"energy", 100},
    },
  },
  newGameSkipTutorialEvent= {
    setState= {
      {"position", {x= 4.408, y= 1.6077}},
      {"hp", 100}, {"food", 100}, {"water", 100}, {"energy", 100},
      {"seconds", 50400},
    },
    give= {{"torch", 1}},
    setQuestStep= {{"searchOfTruth", 1}},
  },
  deathTable= {
    timeSkip= 86400,
    state= {{"hp", 100}, {"food", 100}, {"water", 100}, {"energy", 100}, {"alarmLevel", 0}},
  },
  addCampAfterDeath= {range= {10, 50}, needBiome= {0, 1, 2, 3, 5, 6}, itemList= {{"fireplace", 1}}},

  -- Experience of crafting by the survivor's level, so that a craftsman keeps up with a fighter.
  expCraftMult= {
    1, 1, 1.1, 1.1, 1.1, 1.1, 1.2, 1.2, 1.2, 1.2,
    1.3, 1.3, 1.3, 1.3, 1.4, 1.4, 1.4, 1.4, 1.5, 1.5,
    1.6, 1.6, 1.7, 1.8, 1.9, 1.9, 2, 2.1, 2.2, 2.2,
    2.3, 2.4, 2.5, 2.5, 2.6, 2.7, 2.7, 2.8, 2.8, 2.8,
    3, 3.1, 3.3, 3.4, 3.5, 3.6, 3.8, 3.9, 4, 4.1,
    4.2, 4.3, 4.4, 4.5, 4.6, 4.6, 4.7, 4.8, 4.8, 4.9,
    5, 5.2, 5.5, 5.6, 5.7, 5.9, 6.2, 6.3, 6.4, 6.6,
    6.9, 7, 7.1, 7.3, 7.6, 7.7, 7.8, 8, 8.3, 8.4,
    8.5, 8.6, 8.7, 8.8, 9, 9, 9.2, 9.2, 9.3, 9.4,
    9.6, 9.7, 9.7, 9.9, 9.9, 10.1, 10.2, 10.3, 10.4, 10.5,
  },
  levelColor= {
    {level= 1, color= {0.96078431372549, 0.88235294117647, 0.74509803921569}},
    {level= 20, color= {0.69019607843137, 1, 0.31372549019608}},
    {level= 40, color= {0.31372549019608, 0.69019607843137, 1}},
    {level= 60, color= {0.7843137254902, 0.50196078431373, 1}},
    {level= 80, color= {1, 0.72549019607843, 0.19607843137255}},
  },

  -- Colours of items by rank: behind them, of their names, of lootbox lights.
  rankColorList= {
    {
      cell= {0.96078431372549, 0.88235294117647, 0.74509803921569},
      text= {0.96078431372549, 0.88235294117647, 0.74509803921569},
      lootbox= {0.96078431372549, 0.88235294117647, 0.74509803921569},
    },
    {
      cell= {0.098039215686275, 0.3921568627451, 0},
      text= {0.69019607843137, 1, 0.31372549019608},
      lootbox= {0.54901960784314, 0.86274509803922, 0.29411764705882},
    },
    {
      cell= {0, 0.25098039215686, 0.50196078431373},
      text= {0.31372549019608, 0.69019607843137, 1},
      lootbox= {0.33333333333333, 0.58823529411765, 1},
    },
    {
      cell= {0.86274509803922, 0.23529411764706, 0.31372549019608},
      text= {0.7843137254902, 0.50196078431373, 1},
      lootbox= {0.54901960784314, 0.41176470588235, 1},
    },
    {
      cell= {1, 0.72549019607843, 0.19607843137255},
      text= {1, 0.72549019607843, 0.19607843137255},
      lootbox= {1, 0.54901960784314, 0.2156862745098},
    },
  },

  -- Kills in the statistics: the first category that names a tag of the unit, or the unit itself, counts it.
  statisticCategoryList= {"season", "machine", "mutant", "animal", "human"},
  statisticCategoryOrder= {"animal", "mutant", "human", "machine", "season", "other"},
  statisticCategoryTable= {
    animal= {nameId= {"statisticCategory", "animal"}, tagList= {"animal_tag"}},
    mutant= {nameId= {"statisticCategory", "mutant"}, tagList= {"rad_animal_tag", "mutant_tag", "spore"}},
    human= {nameId= {"statisticCategory", "human"}, tagList= {"human_tag"}},
    machine= {nameId= {"statisticCategory", "machine"}, tagList= {"machine_tag", "turret", "transport"}},
    season= {
      nameId= {"statisticCategory", "season"},
      tagList= {"halloween_monster", "snowman", "biomutant"},
    },
    other= {nameId= {"statisticCategory", "other"}, tagList= {}},
  },

  -- Items of old saves that are something else today: id, then what one of them becomes and how many.
  itemConvertTable= {},
}
