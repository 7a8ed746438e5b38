return {
  {id= "ad_info_bg", pathFile= "image/shop/advert/ad_info_bg.jpg", width= 1024, height= 584},
  {id= "ad_pack_bg", pathFile= "image/shop/advert/ad_pack_bg.jpg", width= 1024, height= 584},
  {id= "shop_100perc", pathFile= "image/shop/advert/shop_100perc.png", width= 192, height= 112},
  {id= "shop_20perc", pathFile= "image/shop/advert/shop_20perc.png", width= 192, height= 112},
  {id= "shop_5perc", pathFile= "image/shop/advert/shop_5perc.png", width= 192, height= 112},
}
