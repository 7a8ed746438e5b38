-- What nothing hands out any more. Old saves still hold these things, and testers the last.
return {
  -- The migrations take or convert these
  "coffin", "coins", "hunter_sign", "a_chemistry_station",
  "wolf_lvl1", "wolf_lvl2", "wolf_lvl3", "wolf_lvl4", "wolf_lvl5", "wolf_lvl6",
  "hunter_armor_1", "hunter_armor_2", "hunter_armor_3", "hunter_armor_4", "hunter_armor_5",
  -- and leave these, which can be opened, worn, sold or taken apart as ever.
  "shotgun_parts", "shotgun_shell", "mi24_ammo", "t72_ammo", "t34", "closed_coupon", "balls", "snow_sign",
  "premium_chest5", "christmas_gift", "christmas_gift2", "gift2019", "gift2019_2", "herb_box", "polar_armor_2", "polar_armor_3",
  "chitin_head", "chitin_hands", "chitin_legs", "chitin_boots", "steel_head", "steel_hands", "steel_legs", "steel_boots",
  "berserk",
}
