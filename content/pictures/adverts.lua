-- Behind the cards of adverts, and the tags on which the television's card writes its chances.
return {
  {folder= "image/shop/advert/", draw= "scene", ending= "jpg", width= 1024, height= 584, files= {
    ad_info_bg= {place= "room", bright= 1, seed= 2, things= {{"tv", x= 0.17, y= 0.9, size= 0.46, paint= "wood ghost"}}},
    ad_pack_bg= {place= "field", seed= 2},
  }},
  {folder= "image/shop/advert/", draw= "plate", shape= "tag", width= 192, height= 112, files= {
    shop_100perc= {ground= "white_paper"}, shop_20perc= {ground= "paper"}, shop_5perc= {ground= "kraft"},
  }},
}
