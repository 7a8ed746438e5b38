-- Limits of chat, gifts and help among players; times in seconds.
return {
  -- A channel's number on the wire is its position here.
  channelList= {"common", "trade", "personal", "premium"},
  timeGiftPremium= 60,
  cooldownMessage= 5,
  timeCommandSalute= 30,
  cooldownCommandSalute= 5,
  levelNeedOnline= 20,
  giftItemLimit= 25,
  giftItemQuantityLimit= 10000,
  -- Items that cannot be given away.
  giftBanItems= {
    "uaz", "chitin_hands", "chitin_boots", "chitin_legs", "chitin_head", "chitin_armor",
    "instruments_kit", "instruments_kit3", "radio", "rpg7", "f_1", "nagant", "rpk74", "svd", "mosin",
    "moto", "broken_moto", "broken_moto_fuel", "vaz2101", "gaz24", "gaz24_black", "uaz452", "zil130",
    "pk", "kamaz", "broken_kamaz", "electro_mobile", "classic_mobile", "nuclear_battery", "medicine999",
    "caps", "book_steelArms", "book_thrownArms", "book_fireArms", "book_explosive", "book_mechanics",
    "book_chemistry", "book_survival", "book_sewing", "book_cookery", "book_blacksmith", "broken_bardak",
    "broken_mi24", "broken_t72", "bardak_parts", "t72_parts", "mi24_parts", "mi24_ammo", "t72_ammo",
    "bardak", "mi24", "t72", "diesel", "gas", "berserk", "t34", "premium_letter", "premium_letter2",
    "watch_silver", "watch_gold", "steel_hands", "steel_boots", "steel_legs", "steel_head", "steel_armor",
    "wolf_lvl1", "wolf_lvl2", "wolf_lvl3", "wolf_lvl4", "wolf_lvl5", "wolf_lvl6", "reactor_part", "belaz",
    "repair_kit_weapon", "repair_kit_transport", "closed_coupon", "aquavit", "welder", "generator",
    "generator_fuel", "christmas_gift", "christmas_gift2", "dusty_book", "ad_tv", "broken_gaz24_black",
    "medicine1000", "knife2", "flashlight2", "flashlight2_discharged", "flashlight3",
    "flashlight3_discharged", "flashlight4", "flashlight4_discharged", "lighter2_fuel", "lighter2",
    "gasmask1", "gasmask2", "gasmask3", "gasmask4", "gasmask1_discharged", "gasmask2_discharged",
    "gasmask3_discharged", "gasmask4_discharged", "military_armor", "motorway_armor", "leather_armor",
    "iron_armor", "tank_armor", "tank_armor_broken", "gshg", "gshg_broken", "dp", "aks74u", "ppsh", "pps",
    "svt", "aps", "tt", "berdish", "gaz66", "kraz255", "bav485", "mi8", "rpg7_ammo", "weapon_crate",
    "snowball", "gift2019", "gift2019_2", "icicle", "icicle_thrower", "mauser", "mauser_broken",
    "premium_chest1", "premium_chest2", "premium_chest3", "premium_chest4", "premium_chest5",
    "premium_chest6", "premium_chest7", "premium_chest8", "premium_chest9", "premium_chest10",
    "premium_chest11", "premium_chest12", "premium_chest13", "premium_chest14", "premium_chest15",
    "premium_chest16", "premium_chest17", "premium_chest18", "premium_chest19", "premium_chest20",
    "premium_chest21", "combined_armor", "bag3", "bresent", "shotgun_parts", "raven_cage"
  },
}
