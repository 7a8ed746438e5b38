-- The pages of the shop and what they show.
return {
  shopMailLimit= 200,  -- with so many letters waiting, nothing more is sold that comes by mail
  categoryList= {"popular", "consumables", "equipment", "weapon", "caps"},  -- filled once a day
  fuelNavigatorOffer= {gas= "gas_50k_popup", diesel= "diesel_100k_popup"},  -- when the tank runs dry
  groupTestList= {},  -- the A/B tests that run

  -- A page with `needSeasonEvent` shows what its slots hold at the moment. Those of the feasts open when the feast is
  -- over, for what is left of its money.
  shopCategoryList= {
    {id= "popular", textId= {"popular"}, icon= "shop_icon_popular"},
    {id= "promo", textId= {"sale"}, icon= "shop_icon_offer", isNeedOffer= true},
    {id= "consumables", textId= {"consumables"}, icon= "shop_icon_consumables"},
    {id= "equipment", textId= {"category", "category_equipment"}, icon= "shop_icon_equipment"},
    {id= "weapon", textId= {"weapon"}, icon= "shop_icon_weapon"},
    {id= "caps", textId= {"caps", "name"}, icon= "shop_icon_caps"},
    {id= "emba", textId= {"embaName"}, icon= "shop_icon_emba", currencyList= {"caps", "emba_disk"},
      needSeasonEvent= {}, needCraftCheck= {needQuestState= {{"emba_intro", 1, ">="}}}},
    {id= "halloween", textId= {"halloween_ui", "name"}, icon= "shop_icon_halloween",
      currencyList= {"halloween_coin", "halloween_soul"}, needSeasonEvent= {{"halloween", isStop= true}},
      needEventCurrency= {{"halloween_soul", 1, isOr= true}, {"halloween_coin", 1}}},
    {id= "new_year", textId= {"new_year"}, icon= "shop_icon_new_year",
      currencyList= {"ny_balls", "ny_cookie"}, needSeasonEvent= {{"new_year", isStop= true}},
      needEventCurrency= {{"ny_balls", 1, isOr= true}, {"ny_cookie", 1}}},
    {id= "mail", textId= {"mail"}, icon= "shop_icon_mail"},
  },

  -- The slots of each page. A slot shows the last of its goods that is available.
  categoryTable= {
    popular= {
      {"energy_drink"}, {"help_kit"}, {"start_kit", "lootbox_component1"}, {"gas_20k", "gas_50k", "gas_100k"},
      {"xp_1", "xp_2", "xp_3", "xp_4", "xp_5", "xp_6", "xp_7", "xp_8", "xp_9", "xp_10", "xp_11", "xp_12"},
      {"diesel_200k"}, {"gunpowder_grenade", "f_1"}, {"tn_primus"}},
    consumables= {
      {"flashlight_gold"}, {"antirad"}, {"medicine_kit"}, {"gasmask_filter"}, {"tools_kit"}, {"batteryaaa"},
      {"titan_tools_kit"}, {"water_filter2"}},
    equipment= {
      {"ozk", "military_clothes2", "motorway_armor", "military_armor2", "leather_armor", "chitin_armor", "iron_armor",
        "steel_armor", "miner_armor"},
      {"gasmask1", "gasmask_mm", "gasmask2", "gasmask3", "gasmask4", "gasmask_iron", "gasmask_oil", "gasmask_sova"},
      {"uaz", "uaz_s1", "gaz66", "gaz66_s1", "kamaz", "kamaz_s1", "kraz255", "kraz255_s1"},
      {"chopper", "chopper_s1"}, {"bav485", "mi8"}, {"belaz"}},
    weapon= {
      {"w_pps", "w_ppsh", "w_custom_ar", "w_aks74u", "w_ak74_single", "w_armorpiercer", "w_abakan"},
      {"w_pm", "w_nagant", "w_tt", "w_flamethrower", "w_aps", "w_rocket_launcher", "w_rpg7"},
      {"w_homemade_gun", "w_musket", "w_custom_rifle", "w_mosin", "w_mosin_sniper", "w_svt", "w_svd", "w_svu"},
      {"w_homemade_rifle", "w_izh", "w_toz", "w_saiga", "w_pepperbox"},
      {"w_custom_mg", "w_rpk74", "w_dp", "w_pk"},
      {"rpg7_ammo"}, {"tt_ammo"}, {"shotgun_ammo"}, {"ak74_ammo"}, {"mosin_ammo"}},
    caps= {{110}, {120, 121}, {130, 131}, {140, 141}, {150, 151}, {160, 161}},
    halloween= {{"hlw1"}, {"hlw2"}, {"hlw3"}, {"hlw5"}, {"hlw4"}, {"hlw8"}, {"hlw6"}, {"hlw7"}},
    new_year= {{"ny1"}, {"ny2"}, {"ny3"}, {"ny4"}, {"ny5"}, {"ny6"}, {"ny7"}, {"ny8"}},
    emba= {
      {"p_emba_disk1"}, {"p_emba_disk2"}, {"p_emba_herbicide"}, {"p_emba_extractor"}, {"p_emba_suit1"}, {"p_emba_suit3"},
      {"p_emba_biomass"}, {"p_emba_lootbox1"}},
    helping= {},
  },

  -- What every game begins with, and what waits for it on the road.
  premiumStarterList= {"raven_cage", "premium_letter", "premium_starter_set"},
  premiumChestList= {
    {itemId= "premium_chest1", areaId= "checkpoint_1"}, {itemId= "premium_chest2", areaId= "checkpoint_2"},
    {itemId= "premium_chest3", areaId= "checkpoint_3"}, {itemId= "premium_chest4", areaId= "checkpoint_4"},
    {itemId= "premium_chest6", areaId= "checkpoint_6"}, {itemId= "premium_chest7", areaId= "checkpoint_7"},
    {itemId= "premium_chest8", areaId= "checkpoint_8"}, {itemId= "premium_chest9", areaId= "checkpoint_9"},
    {itemId= "premium_chest10", areaId= "checkpoint_10"}, {itemId= "premium_chest11", areaId= "checkpoint_11"},
    {itemId= "premium_chest12", areaId= "checkpoint_12"}, {itemId= "premium_chest13", areaId= "checkpoint_13"},
    {itemId= "premium_chest14", areaId= "checkpoint_14"}, {itemId= "premium_chest15", areaId= "checkpoint_15"},
    {itemId= "premium_chest16", areaId= "checkpoint_16"}, {itemId= "premium_chest17", areaId= "checkpoint_17"},
    {itemId= "premium_chest18", areaId= "checkpoint_18"}, {itemId= "premium_chest19", areaId= "checkpoint_19"},
    {itemId= "premium_chest20", areaId= "checkpoint_20"}, {itemId= "premium_chest21", areaId= "checkpoint_21"},
    {itemId= "raven_cage", areaId= "checkpoint_2"},
  },
}
