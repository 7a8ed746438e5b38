-- Those whom the side quests bring the survivor to, away from the bases.
return {
  {id= "yefim", nameId= {"npc", "yefim", "name"}, imageId= "portrait_yefim"},
  {id= "nonna", nameId= {"npc", "nonna", "name"}, imageId= "portrait_nonna"},
  {id= "ulyana", nameId= {"npc", "ulyana", "name"}, imageId= "portrait_ulyana"},
  {id= "lukerya", nameId= {"npc", "lukerya", "name"}, imageId= "portrait_lukerya"},
  {id= "fedot", nameId= {"npc", "fedot", "name"}, imageId= "portrait_fedot"},
  {id= "agafya", nameId= {"npc", "agafya", "name"}, imageId= "portrait_agafya"},
  {id= "tenor", nameId= {"npc", "tenor", "name"}, imageId= "portrait_tenor"},
  {id= "dieter", nameId= {"npc", "dieter", "name"}, imageId= "portrait_dieter"},
  {id= "innokenty", nameId= {"npc", "innokenty", "name"}, imageId= "portrait_innokenty"},
  {id= "aslan", nameId= {"npc", "aslan", "name"}, imageId= "portrait_aslan"},
  {id= "tamara", nameId= {"npc", "tamara", "name"}, imageId= "portrait_tamara"},
  {id= "prokop", nameId= {"npc", "prokop", "name"}, imageId= "portrait_prokop"},
  {id= "margarita", nameId= {"npc", "margarita", "name"}, imageId= "portrait_margarita"},
}
