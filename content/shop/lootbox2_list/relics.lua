-- The boxes that a feast opens to those who are half-way through its contracts.
return {
  {id= "halloween_relic_box", nameId= {"shopGoods", "halloween_relic_box", "name"}, imageFile= "coffin3", secondImageFile= "coffin_open",
    eventForAccess= {needSeasonContractLevel= {{"halloween", 3}}}, buyEventList= {{needEventCurrency= {{"halloween_soul", 500}}}},
    groupGuarantTable= {prize= 8}, groupPriorityTable= {prize= 2}, itemList= {
      {id= "hw_ship", quantity= 1, mass= 3, groupId= "prize", isOnlyOne= true,
        ignoreItemList= {"hw_ship", "hw_ship_damaged"}, replaceItemInfo= {"halloween_soul", 1000}},
      {id= "magic_carpet", quantity= 1, mass= 3, groupId= "prize", isOnlyOne= true,
        ignoreItemList= {"magic_carpet", "magic_carpet_damaged"}, replaceItemInfo= {"halloween_soul", 1000}},
      {id= "cyberglove", quantity= 1, mass= 3, groupId= "prize", isOnlyOne= true,
        ignoreItemList= {"cyberglove", "cyberglove_discharged"}, replaceItemInfo= {"halloween_soul", 1000}},
      {id= "invisibility_cloak", quantity= 1, mass= 3, groupId= "prize", isOnlyOne= true,
        ignoreItemList= {"invisibility_cloak", "invisibility_cloak_broken"}, replaceItemInfo= {"halloween_soul", 1000}},
      {id= "scroll_return", quantity= 2, mass= 14}, {id= "medicine999", quantity= 1, mass= 14},
      {id= "pumpkin_bomb", quantity= 5, mass= 30}, {id= "scroll_random", quantity= 3, mass= 30}}},
  {id= "new_year_relic_box", nameId= {"shopGoods", "new_year_relic_box", "name"}, imageFile= "present3", secondImageFile= "present3_open",
    eventForAccess= {needSeasonContractLevel= {{"new_year", 3}}}, buyEventList= {{needEventCurrency= {{"ny_cookie", 500}}}},
    groupGuarantTable= {prize= 8}, groupPriorityTable= {prize= 2}, itemList= {
      {id= "frost_thrower", quantity= 1, mass= 3, groupId= "prize", isOnlyOne= true,
        ignoreItemList= {"frost_thrower", "frost_thrower_broken"}, replaceItemInfo= {"ny_cookie", 1000}},
      {id= "frost_launcher", quantity= 1, mass= 3, groupId= "prize", isOnlyOne= true,
        ignoreItemList= {"frost_launcher", "frost_launcher_broken"}, replaceItemInfo= {"ny_cookie", 1000}},
      {id= "arctic_armor", quantity= 1, mass= 3, groupId= "prize", isOnlyOne= true,
        ignoreItemList= {"arctic_armor", "arctic_armor_broken"}, replaceItemInfo= {"ny_cookie", 1000}},
      {id= "frost_staff", quantity= 1, mass= 3, groupId= "prize", isOnlyOne= true,
        ignoreItemList= {"frost_staff", "frost_staff_broken"}, replaceItemInfo= {"ny_cookie", 1000}},
      {id= "ny_chest_3", quantity= 1, mass= 14}, {id= "medicine999", quantity= 1, mass= 14},
      {id= "icicle", quantity= 80, mass= 30}, {id= "ball_summon1", quantity= 3, mass= 30}}},
}
