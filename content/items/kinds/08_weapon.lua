-- Weapons and what they fire.
return {
  {id= "pm_broken", template= "firearm", weight= 730, tagList= {"category_component", "weapon_broken"}},
  {id= "pm", template= "firearm", weight= 730, ammo= {"tt_ammo", 1}, events= {ammo= {need= {{"tt_ammo", 1, true}}}, usedInBattle= {depreciation= 1}}},
  {id= "tt", template= "firearm", weight= 850, ammo= {"tt_ammo", 1}, events= {ammo= {need= {{"tt_ammo", 1, true}}}, usedInBattle= {depreciation= 0.8}}},
  {id= "nagant", template= "firearm", weight= 800, ammo= {"tt_ammo", 1}, events= {ammo= {need= {{"tt_ammo", 1, true}}}, usedInBattle= {depreciation= 0.6}}},
  {id= "aps", template= "firearm", weight= 1200, ammo= {"tt_ammo", 3}, events= {ammo= {need= {{"tt_ammo", 3, true}}}, usedInBattle= {depreciation= 0.9}}},
  {id= "mauser", template= "firearm", weight= 1250, ammo= {"tt_ammo", 1}, events= {ammo= {need= {{"tt_ammo", 1, true}}}, usedInBattle= {depreciation= 0.5}}},
  {id= "toz", template= "longgun", weight= 3200, ammo= {"shotgun_ammo", 1}, events= {ammo= {need= {{"shotgun_ammo", 1, true}}}, usedInBattle= {depreciation= 0.8}}},
  {id= "izh", template= "longgun", weight= 3300, ammo= {"shotgun_ammo", 2}, events= {ammo= {need= {{"shotgun_ammo", 2, true}}}, usedInBattle= {depreciation= 0.8}}},
  {id= "mosin", template= "longgun", weight= 4000, ammo= {"mosin_ammo", 1}, events= {ammo= {need= {{"mosin_ammo", 1, true}}}, usedInBattle= {depreciation= 0.6}}},
  {id= "svt", template= "longgun", weight= 3900, ammo= {"mosin_ammo", 1}, events= {ammo= {need= {{"mosin_ammo", 1, true}}}, usedInBattle= {depreciation= 0.7}}},
  {id= "svd", template= "longgun", weight= 4300, ammo= {"mosin_ammo", 1}, events= {ammo= {need= {{"mosin_ammo", 1, true}}}, usedInBattle= {depreciation= 0.5}}},
  {id= "tt_ammo", template= "ammo", weight= 10},
  {id= "shotgun_ammo", template= "ammo", weight= 40},
  {id= "mosin_ammo", template= "ammo", weight= 20},
  {id= "gunpowder_grenade", template= "grenade", weight= 400},
}
