-- The boxes of the seasons, each bought for one reward; more may follow in the folder lootbox2_list/. A box's place in the
-- list is part of its seed: only add at the end.
--
-- A reward is {id, quantity, mass, groupId}; its `chanceText` comes from the masses. One that `isOnlyOne` counts as owned with
-- any of its `ignoreItemList` or `ignoreAllyList`, and then gives its `replaceItemInfo`. A group of `groupGuarantTable` is forced
-- at every so-manyth purchase, unless luck has brought a group of at least its priority.
return {
  {id= "halloween_coin_box", nameId= {"shopGoods", "halloween_coin_box", "name"}, imageFile= "coffin1", secondImageFile= "coffin_open",
    buyEventList= {{needEventCurrency= {{"halloween_coin", 110}}}},
    groupGuarantTable= {rare= 10, prize= 40}, groupPriorityTable= {rare= 2, prize= 3}, itemList= {
      {id= "haunted_lantern", quantity= 1, mass= 2, groupId= "prize", isOnlyOne= true,
        ignoreItemList= {"haunted_lantern", "haunted_lantern_discharged"}, replaceItemInfo= {"halloween_coin", 330}},
      {id= "plague_mask", quantity= 1, mass= 2, groupId= "prize", isOnlyOne= true,
        ignoreItemList= {"plague_mask", "plague_mask_discharged"}, replaceItemInfo= {"halloween_coin", 330}},
      {id= "scroll_return", quantity= 1, mass= 8, groupId= "rare"}, {id= "scroll_random", quantity= 3, mass= 8, groupId= "rare"},
      {id= "pumpkin_bomb", quantity= 1, mass= 20}, {id= "scroll_wind", quantity= 1, mass= 20},
      {id= "scroll_harvest", quantity= 1, mass= 20}, {id= "fairy_dust", quantity= 1, mass= 20}}},
  {id= "halloween_soul_box", nameId= {"shopGoods", "halloween_soul_box", "name"}, imageFile= "coffin2", secondImageFile= "coffin_open",
    buyEventList= {{needEventCurrency= {{"halloween_soul", 380}}}},
    groupGuarantTable= {rare= 10, prize= 40}, groupPriorityTable= {rare= 2, prize= 3}, itemList= {
      {id= "hw_wings", quantity= 1, mass= 2, groupId= "prize", isOnlyOne= true,
        ignoreItemList= {"hw_wings", "hw_wings_damaged"}, replaceItemInfo= {"halloween_soul", 1140}},
      {id= "vintage_car", quantity= 1, mass= 2, groupId= "prize", isOnlyOne= true,
        ignoreItemList= {"vintage_car", "vintage_car_damaged"}, replaceItemInfo= {"halloween_soul", 1140}},
      {id= "dark_crystal", quantity= 1, mass= 8, groupId= "rare"}, {id= "medicine999", quantity= 1, mass= 8, groupId= "rare"},
      {id= "pumpkin_bomb", quantity= 3, mass= 20}, {id= "scroll_random", quantity= 2, mass= 20},
      {id= "fairy_dust", quantity= 3, mass= 20}, {id= "antirad", quantity= 2, mass= 20}}},
  {id= "new_year_balls_box", nameId= {"shopGoods", "new_year_balls_box", "name"}, imageFile= "present1", secondImageFile= "present1_open",
    buyEventList= {{needEventCurrency= {{"ny_balls", 90}}}},
    groupGuarantTable= {rare= 10, prize= 40}, groupPriorityTable= {rare= 2, prize= 3}, itemList= {
      {id= "ny_lamp", quantity= 1, mass= 2, groupId= "prize", isOnlyOne= true,
        ignoreItemList= {"ny_lamp", "ny_lamp_discharged"}, replaceItemInfo= {"ny_balls", 270}},
      {id= "polar_armor_1", quantity= 1, mass= 2, groupId= "prize", isOnlyOne= true,
        ignoreItemList= {"polar_armor_1"}, replaceItemInfo= {"ny_balls", 270}},
      {id= "ny_chest_2", quantity= 1, mass= 8, groupId= "rare"}, {id= "ice_key", quantity= 2, mass= 8, groupId= "rare"},
      {id= "icicle", quantity= 20, mass= 20}, {id= "energy_drink_ny", quantity= 2, mass= 20},
      {id= "fireworks", quantity= 2, mass= 20}, {id= "ny_chest_1", quantity= 1, mass= 20}}},
  {id= "new_year_cookie_box", nameId= {"shopGoods", "new_year_cookie_box", "name"}, imageFile= "present2", secondImageFile= "present2_open",
    buyEventList= {{needEventCurrency= {{"ny_cookie", 360}}}},
    groupGuarantTable= {rare= 10, prize= 40}, groupPriorityTable= {rare= 2, prize= 3}, itemList= {
      {id= "polar_atv", quantity= 1, mass= 2, groupId= "prize", isOnlyOne= true,
        ignoreItemList= {"polar_atv", "polar_atv_damaged"}, replaceItemInfo= {"ny_cookie", 1080}},
      {id= "ny_oven_vehicle", quantity= 1, mass= 2, groupId= "prize", isOnlyOne= true,
        ignoreItemList= {"ny_oven_vehicle", "ny_oven_damaged"}, replaceItemInfo= {"ny_cookie", 1080}},
      {id= "ny_chest_3", quantity= 1, mass= 8, groupId= "rare"}, {id= "medicine999", quantity= 1, mass= 8, groupId= "rare"},
      {id= "ny_chest_2", quantity= 1, mass= 20}, {id= "ice_key", quantity= 2, mass= 20},
      {id= "energy_drink_ny", quantity= 4, mass= 20}, {id= "champagne", quantity= 4, mass= 20}}},
  {id= "emba_disk_box", nameId= {"shopGoods", "emba_disk_box", "name"}, imageFile= "emba_box_1",
    buyEventList= {{needEventCurrency= {{"emba_disk", 150}}}},
    groupGuarantTable= {rare= 10, prize= 40}, groupPriorityTable= {rare= 2, prize= 3}, itemList= {
      {id= "biothrower", quantity= 1, mass= 2, groupId= "prize", isOnlyOne= true,
        ignoreItemList= {"biothrower", "biothrower_discharged"}, replaceItemInfo= {"emba_disk", 450}},
      {id= "emba_robot", quantity= 1, mass= 2, groupId= "prize", isOnlyOne= true,
        ignoreItemList= {"emba_robot", "emba_robot_work", "emba_robot_done", "emba_robot_dis"}, replaceItemInfo= {"emba_disk", 450}},
      {id= "emba_chest2", quantity= 1, mass= 8, groupId= "rare"}, {id= "emba_extractor", quantity= 1, mass= 8, groupId= "rare"},
      {id= "emba_herbicide", quantity= 2, mass= 20}, {id= "emba_biomass", quantity= 4, mass= 20},
      {id= "emba_fuel", quantity= 2, mass= 20}, {id= "emba_chest1", quantity= 1, mass= 20}}},
}
