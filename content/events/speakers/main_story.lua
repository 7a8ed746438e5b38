-- The people of the main story.
return {
  {id= "zoya", nameId= {"storyPeople", "zoya"}, image= "image/npc/zoya.jpg"},
  {id= "granddad", nameId= {"storyPeople", "granddad"}, image= "image/npc/granddad.jpg"},
  {id= "feldsher", nameId= {"storyPeople", "feldsher"}, image= "image/npc/feldsher.jpg"},
  {id= "ignat", nameId= {"storyPeople", "ignat"}, image= "image/npc/ignat.jpg"},
  {id= "ruslan", nameId= {"storyPeople", "ruslan"}, image= "image/npc/ruslan.jpg"},
  {id= "fedya", nameId= {"storyPeople", "fedya"}, image= "image/npc/fedya.jpg"},
  {id= "spiridon", nameId= {"storyPeople", "spiridon"}, image= "image/npc/spiridon.jpg"},
  {id= "mother", nameId= {"storyPeople", "mother"}, image= "image/npc/mother.jpg"},
  {id= "shashkova", nameId= {"storyPeople", "shashkova"}, image= "image/npc/shashkova.jpg"},
  {id= "vetlugin", nameId= {"storyPeople", "vetlugin"}, image= "image/npc/vetlugin.jpg"},
  {id= "nina", nameId= {"storyPeople", "nina"}, image= "image/npc/nina.jpg"},
  {id= "katya", nameId= {"storyPeople", "katya"}, image= "image/npc/katya.jpg"},
}
