-- Those who are met in the New Year's story and on the Emba.
return {
  {id= "winter_queen", nameId= {"npc", "winter_queen", "name"}, imageId= "portrait_winter_queen"},
  {id= "father_frost", nameId= {"npc", "father_frost", "name"}, imageId= "portrait_father_frost"},
  {id= "beketova", nameId= {"npc", "beketova", "name"}, imageId= "portrait_beketova"},
}
