-- The money of a running season, for that of the store.
return {
  {id= "halloween_pack1", template= "halloween_pack", image= "halloween_heap1", inappId= "halloween_pack1", cents= 199, itemList= {{"halloween_coin", 50}, {"halloween_soul", 100}}},
  {id= "halloween_pack2", template= "halloween_pack", image= "halloween_heap1", inappId= "halloween_pack2", cents= 499, itemList= {{"halloween_coin", 140}, {"halloween_soul", 280}}},
  {id= "halloween_pack3", template= "halloween_pack", image= "halloween_heap2", inappId= "halloween_pack3", cents= 999, itemList= {{"halloween_coin", 300}, {"halloween_soul", 600}}},
  {id= "halloween_pack4", template= "halloween_pack", image= "halloween_heap2", inappId= "halloween_pack4", cents= 1999, itemList= {{"halloween_coin", 650}, {"halloween_soul", 1300}}},
  {id= "new_year_pack1", template= "new_year_pack", image= "new_year_heap1", inappId= "new_year_pack1", cents= 199, itemList= {{"ny_balls", 50}, {"ny_cookie", 100}}},
  {id= "new_year_pack2", template= "new_year_pack", image= "new_year_heap1", inappId= "new_year_pack2", cents= 499, itemList= {{"ny_balls", 140}, {"ny_cookie", 280}}},
  {id= "new_year_pack3", template= "new_year_pack", image= "new_year_heap2", inappId= "new_year_pack3", cents= 999, itemList= {{"ny_balls", 300}, {"ny_cookie", 600}}},
  {id= "new_year_pack4", template= "new_year_pack", image= "new_year_heap2", inappId= "new_year_pack4", cents= 1999, itemList= {{"ny_balls", 650}, {"ny_cookie", 1300}}},
  {id= "emba_pack1", template= "emba_pack", image= "emba_heap1", inappId= "emba_pack1", cents= 199, item= {"emba_disk", 150}},
  {id= "emba_pack2", template= "emba_pack", image= "emba_heap1", inappId= "emba_pack2", cents= 499, item= {"emba_disk", 420}},
  {id= "emba_pack3", template= "emba_pack", image= "emba_heap2", inappId= "emba_pack3", cents= 999, item= {"emba_disk", 900}},
  {id= "emba_pack4", template= "emba_pack", image= "emba_heap2", inappId= "emba_pack4", cents= 1999, item= {"emba_disk", 1950}},
}
