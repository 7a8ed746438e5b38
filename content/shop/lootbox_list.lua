-- The boxes of the shop; more may follow in the folder lootbox_list/. Each group of `itemList` drops by its `chance` and gives
-- one of its prizes; the screen has room for three groups of five. A box with `isInstantOpen` opens when it is bought. If it is
-- also `onlyOne` it gives one group, with the chances as weights, and a group with `guaranteedLimit` at the latest in every
-- so-manyth box. `purchaseList` names the goods that sell it.
return {
  {id= "component", image= "shop_box_component",
    purchaseList= {"lootbox_component1", "lootbox_component5", "lootbox_component10"},
    itemList= {
      {chance= 1, {"weapons_parts", 2}, {"auto_part", 1}, {"steel", 3}, {"electronic_part", 3}, {"aluminium", 3}},
      {chance= 0.5, {"capacitor", 1}, {"armortile", 1}, {"titan", 1}, {"accumulator", 1}, {"plastic_explosives", 2}},
      {chance= 0.1, {"car_engine", 1}, {"electro_motor_big", 1}, {"small_engine", 1}, {"reactor_part", 1}, {"medicine1000", 1}}}},
  {id= "emba_supplies", image= "shop_box_emba", isInstantOpen= true, onlyOne= true, purchaseList= {"p_emba_lootbox1"},
    itemList= {
      {chance= 0.7, {"emba_herbicide", 3}, {"emba_biomass", 6}, {"emba_fuel", 2}, {"gasmask_filter", 6}, {"injector_green", 2}},
      {chance= 0.25, {"emba_extractor", 1}, {"injector_purple", 1}, {"detox", 2}, {"surgeon_kit", 1}, {"antirad", 3}},
      {chance= 0.05, guaranteedLimit= 20,
        {"emba_robot", 1}, {"medicine999", 1}, {"nvd", 1}, {"gasmask_iron", 1}, {"hazmat_suit", 1}}}},
}
