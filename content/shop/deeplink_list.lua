-- Links that grant something: "vastelsurvival://" and one of the paths of `needDeeplink`. Each runs `deeplinkLimit` times
-- in a game, once when that is left out. It starts the offer `addOffer`, or leaves the gift `eventForReward`:
-- {exp, give, addCurrency= {money, amount}, addSeasonExp= {{season, amount}}}. Its card shows `bgImage` through `bgMask`.
return {
  templates= {
    {id= "gift", nameId= {"offer_common_1", "name"}, textId= {"offer_common_1", "text"}},
    {id= "offer", nameId= {"offer_common_2", "name"}, textId= {"offer_common_2", "text"}},
    {id= "crossbow", template= "offer", addOffer= {id= "deeplink_crossbow"}},
    {id= "start", template= "gift", eventForReward= {give= {
      {"energy_drink", 1}, {"military_vest", 1}, {"f_1", 3}, {"water_filter", 1},
      {"bottled_water", 5}, {"sausage", 5}, {"bint", 5}, {"fire_matches", 5}}}},
  },
  links= {
    {id= 1, template= "gift", needDeeplink= {"gift/gift1"},
      eventForReward= {give= {{"energy_drink", 1}, {"water_filter", 1}, {"sausage", 5}, {"f_1", 3}, {"military_vest", 1}}}},
    {id= 2, template= "offer", needDeeplink= {"offer/offer1"}, addOffer= {id= "deeplink_1"}},
    {id= 11, template= "gift", needDeeplink= {"gift/gift_test1"}, eventForReward= {give= {{"water_filter", 1}}}},
    {id= 12, template= "gift", needDeeplink= {"gift/gift_test2"},
      eventForReward= {give= {{"water_filter", 1}, {"sausage", 2}, {"f_1", 3}}}},
    {id= 13, template= "gift", needDeeplink= {"offer/offer_test1"}, addOffer= {id= "offer_test"}},
    {id= 100, template= "start", needDeeplink= {"gift/gift_start1"}},
    {id= 101, template= "start", needDeeplink= {"gift/gift_start2"}},
    {id= 102, template= "start", needDeeplink= {"gift/gift_start3"}},
    {id= 103, template= "crossbow", needDeeplink= {"offer/offer_crossbow1"}},
    {id= 104, template= "crossbow", needDeeplink= {"offer/offer_crossbow2"}},
    {id= 105, template= "crossbow", needDeeplink= {"offer/offer_crossbow3"}},
  },
}
