-- Books. Reading takes hours, and a book that has given all it had is waste paper.
return {
  {id= "magazine", template= "book", weight= 150, source= "explore", events= {craft= {spendTime= 45, exp= 8}}},
  {id= "schoolbook", template= "book", weight= 400, source= "explore", events= {craft= {spendTime= 180, exp= 40}}},
  {id= "dusty_book", template= "book", weight= 900, rank= 4, source= "explore", events= {craft= {spendTime= 600, exp= 100, addPointRecipe= 1}}},
  {id= "book_fireworks", template= "handbook", weight= 300, source= "explore", rank= 2,
    events= {craft= {spendTime= 120, exp= 60, addRecipe= {"confetti", "bengal", "fireworks"}}}},

  -- The ten trades
  {id= "book_survival", template= "handbook", weight= 400, source= "explore"},
  {id= "book_cookery", template= "handbook", weight= 1200, source= "explore"},
  {id= "book_sewing", template= "handbook", weight= 600, source= "explore"},
  {id= "book_steelArms", template= "handbook", weight= 400, source= "explore"},
  {id= "book_thrownArms", template= "handbook", weight= 400, source= "explore"},
  {id= "book_fireArms", template= "handbook", weight= 400, source= "explore"},
  {id= "book_explosive", template= "handbook", weight= 400, source= "explore"},
  {id= "book_blacksmith", template= "handbook", weight= 800, source= "explore"},
  {id= "book_mechanics", template= "handbook", weight= 900, source= "explore"},
  {id= "book_chemistry", template= "handbook", weight= 900, source= "explore"},
}
