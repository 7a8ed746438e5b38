-- What grows by itself. Herbs keep; berries and mushrooms don't.
return {
  {id= "strawberry", template= "berry", weight= 100, events= {eat= {character= {food= 4, water= 3}}}},
  {id= "cranberry", template= "berry", weight= 100, events= {eat= {character= {food= 3, water= 4, radiation= -1}}}},
  {id= "mushroom", template= "fungus", weight= 150, events= {eat= {character= {food= 7}, diseaseList= {{"food_poison", 0.15}}}}},
  {id= "amanita", template= "fungus", weight= 150, events= {eat= {character= {hp= -12, food= 4}, diseaseList= {{"food_poison", 0.8}}}}},
  {id= "mushroom6", template= "fungus", weight= 120, rank= 2, events= {eat= {character= {food= 5, energy= 8, radiation= 12}}}},
  {id= "fleawort", template= "herb", weight= 20, events= {eat= {nameId= {"buttons", "use"}, character= {hp= 2}}}},
  {id= "nettle", template= "herb", weight= 30, events= {eat= {character= {hp= -1, food= 1, energy= 1}}}},
  {id= "dandelion", template= "herb", weight= 20, events= {eat= {character= {food= 1, radiation= -1}}}},
  {id= "nightshade", template= "herb", weight= 30, events= {eat= {character= {hp= -6, energy= 4}, diseaseList= {{"food_poison", 0.4}}}}},
  {id= "moss", template= "plant", weight= 30},
  {id= "tobacco", template= "plant", weight= 20},
  {id= "teethgrass", template= "plant", weight= 50, rank= 2},
  {id= "blood_mold", template= "plant", weight= 30, rank= 2},
  {id= "lymph", template= "plant", weight= 100, rank= 3},
}
