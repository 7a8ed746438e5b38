-- What every workshop mends, and from which of its levels on. A row with an `idList` stands for each of its ids.
return {
  -- Weapons
  {workshopLevel= 1, idList= {"nail_club", "racer_bat", "custom_spear", "mlp", "shashka", "hammer", "iron_spear", "steel_spear",
    "chitin_spear", "berdish", "shock_mace", "crossbow", "crossbow2", "crossbow3", "crossbow_p", "crossbow2_p", "crossbow3_p",
    "pm", "pm_dual", "tt", "tt_dual", "aps", "aps_dual", "nagant", "nagant_dual", "mauser", "mauser_dual", "armorpiercer",
    "armorpiercer_dual", "homemade_gun", "homemade_rifle", "izh", "izh_short", "toz", "toz_short", "saiga", "pepperbox",
    "flamethrower", "musket", "custom_rifle", "mosin", "mosin_short", "mosin_sniper", "svt", "svd", "svu", "pps", "ppsh",
    "custom_ar", "aks74u", "ak74_single", "abakan", "custom_mg", "rpk74", "dp", "pk", "icicle_thrower", "revolver_rifle",
    "emba_machete", "emba_pp", "emba_scalpel", "biothrower", "emba_minigun", "emba_crossbow"}},
  -- Clothes and armour
  {workshopLevel= 1, idList= {"ordinary_clothes", "handmade_clothes", "military_clothes", "military_clothes2", "motorway_armor",
    "military_armor", "racer_armor", "military_armor2", "demon_armor", "hunter_armor", "invisibility_cloak", "frost_armor",
    "arctic_armor", "tactical_armor"}},
  {workshopLevel= 2, idList= {"leather_armor", "iron_armor", "chitin_armor", "steel_armor", "ozk", "combined_armor", "leshyi"}},
  {workshopLevel= 3, idList= {"tank_armor", "science_armor", "miner_armor", "hunter_armor_1", "hunter_armor_2",
    "hunter_armor_3", "hunter_armor_4", "hunter_armor_5", "polar_armor_1", "polar_armor_2", "polar_armor_3"}},
  -- Vehicles
  {workshopLevel= 1, idList= {"bicycle", "bicycle_cart", "telega", "motocart", "moto", "chopper", "rover", "magic_carpet",
    "hw_ship", "ny_oven_vehicle"}},
  {workshopLevel= 2, idList= {"classic_mobile", "vaz2101", "gaz24", "gaz24_black", "uaz", "uaz452", "gaz66", "zil130", "kamaz",
    "kraz255"}},
  {workshopLevel= 3, idList= {"electro_mobile", "belaz"}},
}
