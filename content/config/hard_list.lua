-- The ways to play. What all of them have in common stands once, under shared; what each of its habits has in common with
-- the others, under addictionTemplate.
return {
  shared= {
    -- Spent in a game minute: a unit of food in 60, of water in 30, of energy in 75.
    foodDecay= 0.016666666666667,
    waterDecay= 0.033333333333333,
    energyBaseDecay= 0.013333333333333,
    -- Health lost for each unit that could not be spent.
    foodDamage= 0.8,
    waterDamage= 0.2,
    energyDamage= 1,

    -- Sleep: what a game minute gives, and what it costs.
    hpSleepRegen= 0.033333333333333,
    energyBaseRegen= 0.2,
    energyRegenPriceHp= 1,
    energyRegenPrice= {food= 1, water= 1},
    hpRegenPrice= {food= 1, water= 1},

    durationBuffMult= 1,
    durationDebuffMult= 1,
    enemyHpMult= 1,
    enemyArmorMult= 1,
    enemyDamageMult= 1,

    -- Searches of open ground and of buildings.
    outwalkBiomeEnergyMin= 0,
    outwalkBiomeEnergy= 3,
    outwalkBiomeTime= 900,
    searchLightLimit= 0.2,
    searchAreaAlarmLevel= 2,

    -- Radioactive ground by zone level.
    biomeZoneRadiation= {[0]= 0, 2, 3, 4, 5, 6, 8, 9, 10, 12, 13},
    arsList= {{"ars_light", 100}, {"ars", 100}, {"ars_hard", 100}},

    -- After a death, unless the backpack holds something of the same tag.
    itemListAfterDeath= {{"tattered_clothes", 1, tag= "armor"}, {"torch", 1, tag= "light"}},

    -- Habits, what they turn into, and how much of them an hour undoes.
    addictionList= {
      {"smoke", "smoke_addiction", 2},
      {"alcohol", "alcohol_addiction", 2},
      {"fairy_dust", "fairy_dust_addiction", 2},
      {"body_builder", "body_builder", 2},
    },
    addictionTemplate= {chance= 0.25},
  },

  {
    id= "easy", nameId= "easy", textId= "sandbox_desc", num= 1,
    image= "image/interface/difficult/sandbox.jpg",
    deathExpLost= 0.75, deathExpRecovery= 0.9,
    outwalkBiomeAlarmLevel= 2, moveAlarmLevel= 2, nothingAlarmLevel= -2,
    addictionTemplate= {limit= {100, 200}}, addictionList= {[2]= {hangoverLimit= 50}},
  },
  {
    id= "normal", nameId= "normal", textId= "real_life_desc", num= 2,
    image= "image/interface/difficult/real_life.jpg",
    deathExpLost= 0.8, deathExpRecovery= 0.8,
    outwalkBiomeAlarmLevel= 2.5, moveAlarmLevel= 2, nothingAlarmLevel= -1.5,
    addictionTemplate= {limit= {75, 150}}, addictionList= {[2]= {hangoverLimit= 40}},
  },
  {
    id= "hard", nameId= "hard", textId= "superhard_desc", num= 3,
    image= "image/interface/difficult/superhard.jpg",
    enemyHpMult= 1.05, enemyArmorMult= 1.05, enemyDamageMult= 1.05,
    deathExpLost= 0.9, deathExpRecovery= 0.5,
    outwalkBiomeAlarmLevel= 2.5, moveAlarmLevel= 2.5, nothingAlarmLevel= -1,
    addictionTemplate= {limit= {50, 100}}, addictionList= {[2]= {hangoverLimit= 30}},
  },
  {
    id= "online", template= "normal", nameId= "online", textId= "online_desc", num= 4, isNeedOnline= true,
    image= "image/interface/difficult/online.jpg",
  },
}
