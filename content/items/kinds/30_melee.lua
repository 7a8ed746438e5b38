-- What is swung and thrust. The second half of `level` is the level of the survivor whom a weapon suits: a battle
-- fought by itself spends the humblest one that will do. The damage stands in the battle's list under the same id.
return {
  -- Wood, and what was at hand
  {id= "stake", template= "wooden_arm", weight= 900, level= {"melee", 5}, events= {usedInBattle= {depreciation= 2.5}}},
  {id= "nail_club", template= "wooden_arm", weight= 1400, level= {"melee", 10}, events= {usedInBattle= {depreciation= 1.5}}},
  {id= "custom_spear", template= "wooden_arm", weight= 1500, level= {"melee", 18}, events= {usedInBattle= {depreciation= 1}}},
  {id= "racer_bat", template= "iron_arm", weight= 1200, level= {"melee", 26}, events= {usedInBattle= {depreciation= 0.75}}},

  -- From the army and the forge
  {id= "mlp", template= "iron_arm", weight= 800, level= {"melee", 32}, addTags= {"shovel_tag"}, priority= 0,
    events= {usedInBattle= {depreciation= 0.5}, usedInCraft= {depreciation= 2, isPerkEffect= true}}},
  {id= "iron_spear", template= "iron_arm", weight= 2400, level= {"melee", 40}, events= {usedInBattle= {depreciation= 0.5}}},
  {id= "shashka", template= "steel_arm", weight= 1100, level= {"melee", 48}, events= {usedInBattle= {depreciation= 0.4}}},
  {id= "chitin_spear", template= "steel_arm", weight= 1700, level= {"melee", 56}, events= {usedInBattle= {depreciation= 0.4}}},
  {id= "berdish", template= "steel_arm", weight= 3500, level= {"melee", 66}, rank= 4,
    events= {usedInBattle= {depreciation= 0.3}, broke= {give= {{"berdish_broken", 1}}}}},
  {id= "berdish_broken", template= "broken_gear", weight= 3500,
    events= {repair= {need= {{"steel", 3, true}, {"wood", 2, true}, {"craft_forge", 1}, {"anvil_tag", 1}}, give= {{"berdish", 1, 30}}}}},
  {id= "steel_spear", template= "steel_arm", weight= 2600, level= {"melee", 80}, rank= 4, events= {usedInBattle= {depreciation= 0.25}}},
  {id= "shock_mace", template= "steel_arm", weight= 3800, level= {"melee", 94}, rank= 5,
    events= {usedInBattle= {depreciation= 0.25}, repair= {need= {{"capacitor", 1, true}, {"cable", 4, true}, {"steel", 2, true}, {"tools_tag", 1}}}}},

  -- Crossbows. Each takes plain bolts or poisoned ones, and is a weapon of its own with either.
  {id= "crossbow", template= "bow", weight= 2500, level= {"weapon", 12}, events= {usedInBattle= {depreciation= 1}, craft1= {give= {{"crossbow_p", 1}}}}},
  {id= "crossbow_p", template= "poison_bow", weight= 2500, level= {"weapon", 16}, events= {usedInBattle= {depreciation= 1}, craft1= {give= {{"crossbow", 1}}}}},
  {id= "crossbow2", template= "bow", weight= 3200, level= {"weapon", 38}, rank= 2,
    events= {usedInBattle= {depreciation= 0.5}, repair= {need= {{"provoloka", 3, true}, {"iron", 1, true}, {"tools_tag", 1}}},
      craft1= {give= {{"crossbow2_p", 1}}}}},
  {id= "crossbow2_p", template= "poison_bow", weight= 3200, level= {"weapon", 42}, rank= 2,
    events= {usedInBattle= {depreciation= 0.5}, repair= {need= {{"provoloka", 3, true}, {"iron", 1, true}, {"tools_tag", 1}}},
      craft1= {give= {{"crossbow2", 1}}}}},
  {id= "crossbow3", template= "bow", weight= 4200, level= {"weapon", 70}, rank= 4,
    events= {usedInBattle= {depreciation= 0.3}, repair= {need= {{"cable", 3, true}, {"steel", 3, true}, {"tools_tag", 1}}},
      craft1= {give= {{"crossbow3_p", 1}}}}},
  {id= "crossbow3_p", template= "poison_bow", weight= 4200, level= {"weapon", 74}, rank= 4,
    events= {usedInBattle= {depreciation= 0.3}, repair= {need= {{"cable", 3, true}, {"steel", 3, true}, {"tools_tag", 1}}}, craft1= {give= {{"crossbow3", 1}}}}},
}
