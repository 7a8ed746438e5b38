-- What is fired, thrown or left lying in wait.
return {
  -- Bolts and cartridges; the bullets of ten at a time can be pulled for their powder and lead
  {id= "crossbow_ammo", template= "ammo", weight= 40},
  {id= "crossbow_p_ammo", template= "ammo", weight= 40, rank= 2},
  {id= "homemade_gun_ammo", template= "ammo", weight= 20},
  {id= "tt_ammo", template= "cartridge", weight= 10, events= {craft= {give= {{"gunpowder", 12}, {"lead", 15}, {"cartridge_d4", 5}}}}},
  {id= "ak74_ammo", template= "cartridge", weight= 11, events= {craft= {give= {{"gunpowder", 22}, {"lead", 15}, {"cartridge_d4", 5}}}}},
  {id= "mosin_ammo", template= "cartridge", weight= 22, events= {craft= {give= {{"gunpowder", 40}, {"lead", 30}, {"cartridge_d4", 5}}}}},
  {id= "shotgun_ammo", template= "cartridge", weight= 40, events= {craft= {give= {{"gunpowder", 45}, {"lead", 120}, {"cartridge_d4", 5}}}}},
  {id= "rpg7_ammo", template= "cartridge", weight= 2200, rank= 4,
    events= {craft= {isSpent= true, give= {{"gunpowder", 40}, {"scrap_metal", 5}}}}},

  -- Only old saves hold these; they are good for what is in them
  {id= "shotgun_shell", template= "cartridge", weight= 10, events= {craft= {isSpent= true, give= {{"cartridge_d4", 1}}}}},
  {id= "mi24_ammo", template= "cartridge", weight= 3800, events= {craft= {isSpent= true, give= {{"gunpowder", 90}, {"scrap_metal", 15}}}}},
  {id= "t72_ammo", template= "cartridge", weight= 23000, events= {craft= {isSpent= true, give= {{"gunpowder", 200}, {"iron", 4}}}}},

  -- Thrown things are their own ammunition
  {id= "cocktail_molotov", template= "grenade", weight= 700, ammo= {"cocktail_molotov", 1}},
  {id= "gunpowder_grenade", template= "grenade", weight= 400, ammo= {"gunpowder_grenade", 1}},
  {id= "smoke_grenade", template= "grenade", weight= 350, ammo= {"smoke_grenade", 1}},
  {id= "flash_grenade", template= "grenade", weight= 300, ammo= {"flash_grenade", 1}, rank= 2},
  {id= "f_1", template= "grenade", weight= 600, ammo= {"f_1", 1}, rank= 3},
  {id= "pumpkin_bomb", template= "grenade", weight= 1500, ammo= {"pumpkin_bomb", 1}, rank= 2},
  {id= "snowball", template= "ammo", weight= 150, addTags= {"weapon", "light_weapon"}, ammo= {"snowball", 1}},
  {id= "icicle", template= "ammo", weight= 200},

  -- Traps are set with bait, lie for a day or two, and hold something
  {id= "snare", template= "trap", weight= 150, events= {craft1= {need= {{"crumbs", 1, true}}, give= {{"snare_work", 1}}}}},
  {id= "snare_work", template= "set_trap", weight= 150,
    events= {onehourpassed= {depreciation= 2.1}, broke= {give= {{"snare_done", 1}}}, craft= {give= {{"snare", 1}}}}},
  {id= "snare_done", template= "sprung_trap", weight= 150,
    events= {craft= {exp= 4, give= {{"provoloka", 1}},
      giveRandom= {{"rat_corpse", 1, weight= 6}, {"snake_corpse", 1, weight= 2}, {"hedgehog_corpse", 1, weight= 2}}}}},
  {id= "steel_trap", template= "trap", weight= 4000, rank= 2,
    events= {craft1= {need= {{"raw_meat_tag", 2, true}}, needBiome= {"forest_tag"}, give= {{"steel_trap_work", 1}}}}},
  {id= "steel_trap_work", template= "set_trap", weight= 4000,
    events= {onehourpassed= {depreciation= 1.05}, broke= {give= {{"steel_trap_done", 1}}}, craft= {give= {{"steel_trap", 1}}}}},
  {id= "steel_trap_done", template= "sprung_trap", weight= 4000,
    events= {craft= {exp= 12, give= {{"steel_trap", 1}},
      giveRandom= {{"dog_corpse", 1, weight= 3}, {"wolf_hungry_corpse", 1, weight= 3}, {"lynx_corpse", 1, weight= 2}, {"boar_corpse", 1, weight= 1}}}}},
}
