-- Who runs the services wherever a base has nobody of its own for them. Names and greetings stand in the texts under
-- npc.<id>, as `name` and `textList`.
return {
  {id= "barman", imageFile= "barman"},
  {id= "trader", imageFile= "trader"},
  {id= "buyer", imageFile= "buyer"},
  {id= "workshop", imageFile= "master"},
  {id= "nurse", imageFile= "nurse"},
  {id= "trainman", imageFile= "trainman"},
  {id= "shadow_barman", imageFile= "shadow_barman"},
  {id= "snowmaiden", imageFile= "snowmaiden"},
  {id= "emba_introman", imageFile= "emba_introman"},
  {id= "boris", nameId= {"storyPeople", "boris"}, imageFile= "boris"},
  {id= "sasha", nameId= {"storyPeople", "sasha"}, imageFile= "sasha"},
  {id= "boatman", nameId= {"storyPeople", "boatman"}, imageFile= "boatman"},
  {id= "guard_leningrad", imageFile= "guard_leningrad"},
}
