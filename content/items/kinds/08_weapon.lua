-- Weapons and what they fire.
return {
  {id= "pm_broken", template= "firearm", weight= 730, tagList= {"category_component", "weapon_broken"}},
  {id= "pm", template= "firearm", weight= 730, ammo= {"tt_ammo", 1}, events= {ammo= {need= {{"tt_ammo", 1, true}}}, usedInBattle= {depreciation= 1}}},
  {id= "tt", template= "firearm", weight= 850, ammo= {"tt_ammo", 1}, events= {ammo= {need= {{"tt_ammo", 1, true}}}, usedInBattle= {depreciation= 0.8}}},
  {id= "toz", template= "longgun", weight= 3200, ammo= {"shotgun_ammo", 1}, events= {ammo= {need= {{"shotgun_ammo", 1, true}}}, usedInBattle= {depreciation= 0.8}}},
  {id= "mosin", template= "longgun", weight= 4000, ammo= {"mosin_ammo", 1}, events= {ammo= {need= {{"mosin_ammo", 1, true}}}, usedInBattle= {depreciation= 0.6}}},
  {id= "tt_ammo", template= "ammo", weight= 10},
  {id= "shotgun_ammo", template= "ammo", weight= 40},
  {id= "mosin_ammo", template= "ammo", weight= 20},
  {id= "gunpowder_grenade", template= "grenade", weight= 400},
}
