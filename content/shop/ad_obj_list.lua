-- What an advert earns: a draw of the television (`isAdTv`; `isShop` when it stands in the shop), the way past a lock
-- (`isUnlock`), or `give`, shown as the item `itemId`. `need` is spent with the reward. Those of one `cooldownId` wait
-- together.
return {
  {id= "ad_tv", cooldownId= "ad_tv", isAdTv= true, need= {{"ad_tv", 1, true}}},
  {id= "shop", cooldownId= "shop", isAdTv= true, isShop= true},
  {id= "lock", cooldownId= "lock", isUnlock= true},
  {id= "ad_emba1", cooldownId= "season", itemId= "emba_ad_box", need= {{"emba_ad_box", 1, true}},
    give= {{"flashlight", 1}, {"cocktail_molotov", 5}, {"injector_green", 1}}},
  {id= "ad_emba2", cooldownId= "season", itemId= "emba_ad_box", need= {{"emba_ad_box", 1, true}},
    give= {{"emba_herbicide", 1}, {"emba_fuel", 3}, {"injector_blue", 1}}},
  {id= "ad_emba3", cooldownId= "season", itemId= "emba_ad_box", need= {{"emba_ad_box", 1, true}},
    give= {{"emba_herbicide", 3}, {"emba_fuel", 3}, {"injector_purple", 1}}},
}
