-- What the survivor can catch, suffer or enjoy. An arm's injury slows searches and wears out weapons, a leg's slows
-- the walk and the fight, a body's takes strength, a head's takes aim.
return {
  -- Dislocations
  {id= "luxation_arm", template= "luxation", isStack= true, iconFile= "arm", imageFile= "luxation_arm",
    effect= {searchSpeed= -0.05}, craftItemDurability= {weapon= -1}},
  {id= "luxation_leg", template= "luxation", iconFile= "leg", imageFile= "luxation_leg",
    effect= {unitSpeed= -1, speedWalkMult= -0.05, workloadWalkMult= -0.05}},

  -- Fractures
  {id= "broken_arm", template= "broken", iconFile= "arm", imageFile= "broken_arm",
    effect= {searchSpeed= -0.1}, craftItemDurability= {weapon= -1}},
  {id= "broken_leg", template= "broken", iconFile= "leg", imageFile= "broken_leg",
    effect= {unitSpeed= -1, speedWalkMult= -0.1, workloadWalkMult= -0.1}, equipBlock= {{id= "transport_tag", tag= "two_leged"}}},
  {id= "broken_ribs", template= "trauma", isStack= true, iconFile= "body", imageFile= "broken_ribs",
    tagList= {"debuff", "trauma", "bandit"}, itemWorth= 40, duration= 1209600,
    effect= {apMax= -1, workloadWalkMult= -0.1}, equipBlock= {{id= "backpack"}},
    healTable= {heal= {nameId= {"diseases", "fixBroken"}, need= {{"bint", 4, true}}}}},
  {id= "broken_head", template= "trauma", iconFile= "head", imageFile= "broken_head",
    tagList= {"debuff", "trauma", "bandit"}, duration= 1209600,
    effect= {searchSpeed= -0.1, missChance= 0.1}},

  -- Gunshot wounds
  {id= "bullet_wound_arm", template= "bullet_wound", iconFile= "arm", imageFile= "bullet_wound",
    effect= {searchSpeed= -0.2}, craftItemDurability= {weapon= -1}},
  {id= "bullet_wound_leg", template= "bullet_wound", iconFile= "leg", imageFile= "bullet_wound",
    effect= {unitSpeed= -1, speedWalkMult= -0.2, workloadWalkMult= -0.2}, equipBlock= {{id= "transport_tag", tag= "two_leged"}}},
  {id= "bullet_wound_body", template= "bullet_wound", iconFile= "body", imageFile= "bullet_wound",
    effect= {apMax= -2, workloadWalkMult= -0.25}},
  {id= "bullet_wound_head", template= "bullet_wound", iconFile= "head", imageFile= "bullet_wound",
    effect= {searchSpeed= -0.2, missChance= 0.2}, equipBlock= {{id= "breath"}}},

  -- Bites and claws
  {id= "laceration_arm", template= "laceration", iconFile= "arm", imageFile= "laceration",
    effect= {searchSpeed= -0.2}, craftItemDurability= {weapon= -1}},
  {id= "laceration_leg", template= "laceration", iconFile= "leg", imageFile= "laceration",
    effect= {unitSpeed= -1, speedWalkMult= -0.2, workloadWalkMult= -0.2}},
  {id= "laceration_body", template= "laceration", iconFile= "body", imageFile= "laceration",
    effect= {apMax= -1, workloadWalkMult= -0.2}},

  -- The venom of the great bees
  {id= "acid_burn_arm", template= "acid_burn", iconFile= "arm", imageFile= "acid_burn",
    effect= {searchSpeed= -0.2}, craftItemDurability= {weapon= -1}},
  {id= "acid_burn_leg", template= "acid_burn", iconFile= "leg", imageFile= "acid_burn",
    effect= {unitSpeed= -1, speedWalkMult= -0.15, workloadWalkMult= -0.15}},
  {id= "acid_burn_body", template= "acid_burn", iconFile= "body", imageFile= "acid_burn",
    effect= {apMax= -1, workloadWalkMult= -0.2}},
  {id= "acid_burn_head", template= "acid_burn", iconFile= "head", imageFile= "acid_burn",
    effect= {searchSpeed= -0.2, missChance= 0.15}, equipBlock= {{id= "breath"}}},

  -- Radiation sickness lasts as long as the radiation that brings it
  {id= "rad_disease1", template= "disease", iconFile= "radiation", imageFile= "ars_light", isEternal= true, duration= 604800,
    statePerHour= {{"hp", -0.5}}, effect= {hpMax= -10, energyMax= -10}},
  {id= "rad_disease2", template= "disease", iconFile= "radiation", imageFile= "ars", isEternal= true, duration= 1209600,
    statePerHour= {{"hp", -0.75}, {"food", -0.5}}, effect= {hpMax= -20, energyMax= -20, apMax= -1}},
  {id= "rad_disease3", template= "disease", iconFile= "radiation", imageFile= "ars_hard", isEternal= true, duration= 2419200,
    statePerHour= {{"hp", -1.25}, {"food", -0.75}, {"water", -0.75}},
    effect= {hpMax= -40, energyMax= -40, apMax= -1, unitSpeed= -1}},

  -- Bad food, bad water, dirty wounds
  {id= "food_poison", template= "disease", imageFile= "food_poison", itemWorth= 15, duration= 86400,
    statePerHour= {{"food", -2}, {"water", -2}}, effect= {energyMax= -10, searchSpeed= -0.1}},
  {id= "dysentery", template= "disease", iconFile= "dysentery", imageFile= "dysentery", itemWorth= 40, duration= 259200,
    statePerHour= {{"water", -3}, {"food", -1}}, effect= {energyMax= -20, speedWalkMult= -0.1}},
  {id= "blood_poisoning", template= "disease", iconFile= "infection", imageFile= "blood_poisoning", itemWorth= 90, duration= 432000,
    statePerHour= {{"hp", -2}, {"energy", -1}}, effect= {hpMax= -20}, periodHeal= 86400,
    healTable= {
      heal= {nameId= {"diseases", "rinse"}, spendTime= 30, depreciation= 20,
        need= {{"bint", 3, true}, {"alcohol", 1, true}, {"bottled_water", 1, true}}},
    }},

  -- Habits
  {id= "hangover", template= "disease", iconFile= "hangover", imageFile= "hangover", itemWorth= 5, duration= 43200,
    statePerHour= {{"water", -3}}, effect= {searchSpeed= -0.15, missChance= 0.1, energyMax= -10}},
  {id= "smoke_addiction", template= "addiction", iconFile= "addiction_smoke", imageFile= "smoke_addiction", itemWorth= 60,
    isEternalSmoker= true, effect= {energyMax= -10, searchSpeed= -0.1, energyDecayMult= 0.1}},
  {id= "alcohol_addiction", template= "addiction", iconFile= "addiction", imageFile= "alcohol_addiction", itemWorth= 80,
    isEternalAlcoholic= true, effect= {hpMax= -10, missChance= 0.1, searchSpeed= -0.1}},
  {id= "fairy_dust_addiction", template= "addiction", iconFile= "addiction_dust", imageFile= "fairy_dust_addiction", itemWorth= 150,
    effect= {hpMax= -20, energyMax= -20, apMax= -1}},
  {id= "body_builder", template= "addiction", iconFile= "addiction_steroid", imageFile= "body_builder", itemWorth= 100,
    effect= {hpMax= -15, workloadWalkMult= -0.15}},

  -- What food, drink and medicine give
  {id= "painkiller", template= "buff", imageFile= "painkiller", duration= 43200, isPainkiller= true},
  {id= "ap_start_1", template= "buff", iconFile= "energy", duration= 21600, effect= {apStart= 1}},
  {id= "speed_walk", template= "buff", iconFile= "speed", duration= 43200, effect= {speedWalk= 1}},
  {id= "energy_max_1", template= "buff", iconFile= "energy", duration= 86400, effect= {energyMax= 20}},
  {id= "weapon_range", template= "buff", iconFile= "eye", duration= 21600,
    effectWeapon= {range= 1}, need= {{"weapon", "tagList", "range_tag"}}},
  {id= "dodge_chance_1", template= "buff", iconFile= "dodge", duration= 21600, effect= {dodgeChance= 0.1}},
  {id= "max_hp_1", template= "buff", iconFile= "heal", duration= 86400, effect= {hpMax= 20}},
  {id= "melee_counter_attack", template= "buff", iconFile= "rage", duration= 21600,
    effectWeapon= {isCounterAttack= true}, need= {{"weapon", "tagList", "melee_tag"}}},
  {id= "workload_walk_1", template= "buff", iconFile= "shoulders", duration= 86400, effect= {workloadWalk= 5000}},
  {id= "metokoin", template= "buff", duration= 86400, effect= {energyDecayMult= -0.75, foodDecayMult= 0.25}},
  {id= "radiation_resist", template= "buff", iconFile= "resist", duration= 86400, effect= {radiationResist= 5}},
  {id= "aquavit", template= "buff", iconFile= "aquavit", duration= 43200, statePerHour= {{"hp", 1}},
    effect= {hpMax= 10, foodDecayMult= -0.15}, immunityDiseaseList= {"food_poison", "dysentery"}},
  {id= "christmas_mood", template= "buff", iconFile= "christmas", imageFile= "christmas_mood", duration= 604800,
    effect= {hpMax= 10, energyMax= 10, searchBonus= 0.1}},
}
