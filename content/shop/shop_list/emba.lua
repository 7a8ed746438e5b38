-- For the expedition to the Emba: its disks for caps, and what they buy.
return {
  {id= "p_emba_disk1", item= {"emba_disk", 100}, needCaps= 40},
  {id= "p_emba_disk2", item= {"emba_disk", 1000}, needCaps= 320, originalCaps= 400, discount= 20},
  {id= "p_emba_herbicide", item= {"emba_herbicide", 3}, needCaps= 30},
  {id= "p_emba_extractor", item= {"emba_extractor", 1}, needCaps= 60},
  {id= "p_emba_suit1", item= {"hazmat_suit", 1}, needEventCurrency= {{"emba_disk", 800}}, isFull= true},
  {id= "p_emba_suit3", item= {"tactical_armor", 1}, needEventCurrency= {{"emba_disk", 1650}}, isFull= true},
  {id= "p_emba_biomass", item= {"emba_biomass", 10}, needEventCurrency= {{"emba_disk", 180}}},
  {id= "p_emba_lootbox1", nameId= {"shopGoods", "emba_box", "name"}, textId= {"shopGoods", "emba_box", "text"},
    lootbox= {"emba_supplies", 1}, notAddMail= true, needEventCurrency= {{"emba_disk", 150}}},
  {id= "emba9", item= {"rover", 1}, textId= {"shopGoods", "emba9", "text"}, needEventCurrency= {{"emba_disk", 5250}}, limit= 1},
}
