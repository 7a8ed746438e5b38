-- A button that takes the colour of its season, and the seasons' money as their shops show it.
return {
  {id= "season_button", pathFile= "image/interface/seasonal/season_button.png", width= 384, height= 108},
  {id= "halloween_coin", pathFile= "image/items/halloween_coin.png", width= 170, height= 167},
  {id= "halloween_heap1", pathFile= "image/shop/goods/halloween_heap1.png", width= 256, height= 256},
  {id= "halloween_heap2", pathFile= "image/shop/goods/halloween_heap2.png", width= 256, height= 256},
  {id= "new_year_heap1", pathFile= "image/shop/goods/new_year_heap1.png", width= 256, height= 256},
  {id= "new_year_heap2", pathFile= "image/shop/goods/new_year_heap2.png", width= 256, height= 256},
  {id= "emba_heap1", pathFile= "image/shop/goods/emba_heap1.png", width= 256, height= 256},
  {id= "emba_heap2", pathFile= "image/shop/goods/emba_heap2.png", width= 256, height= 256},
}
