-- Who is met at Halloween and at Easter.
return {
  {id= "reaper", nameId= {"npc", "reaper", "name"}, imageId= "portrait_reaper"},
  {id= "speaking_clock", nameId= {"npc", "speaking_clock", "name"}, imageId= "portrait_speaking_clock"},
  {id= "dead_postman", nameId= {"npc", "dead_postman", "name"}, imageId= "portrait_dead_postman"},
  {id= "egg_painter", nameId= {"npc", "egg_painter", "name"}, imageId= "portrait_egg_painter"},
}
