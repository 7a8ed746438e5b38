-- What kinds of goods have in common. A day is 86400 seconds. The pages are filled once a day, so that a short `cooldown`
-- sells a thing once on each, however late he bought it the day before.
return {
  {id= "armor", isFull= true},
  {id= "vehicle", textId= {"shopGoods", "vehicle"}},
  {id= "vehicle_sale", template= "vehicle", discount= 30, limit= 1, duration= 86400, cooldown= 1123200},
  {id= "experience", nameId= {"shopGoods", "experience"}, textId= {"shopGoods", "experienceText"}, image= "shop_xp", limit= 1, cooldown= 60, notAddMail= true},
  {id= "caps", nameId= {"caps", "name"}, isCurrencyInapp= true, notAddMail= true},
  {id= "caps_sale", template= "caps", limit= 1, notSlotBlock= true, duration= 86400, cooldown= 1123200},
  {id= "halloween_pack", nameId= {"shopGoods", "halloween_pack", "name"}, textId= {"shopGoods", "season_pack"},
    needSeason= {"halloween"}, notAddMail= true},
  {id= "new_year_pack", nameId= {"shopGoods", "new_year_pack", "name"}, textId= {"shopGoods", "season_pack"},
    needSeason= {"new_year"}, notAddMail= true},
  {id= "emba_pack", needSeason= {"emba_event"}, notAddMail= true},
  {id= "on_the_spot", notAddMail= true},
  {id= "component_box", nameId= {"shopGoods", "component_box", "name"}, textId= {"shopGoods", "component_box", "text"},
    notAddMail= true, iconList= {"weapons_parts", "auto_part", "steel", "titan", "capacitor", "medicine1000"}},
}
