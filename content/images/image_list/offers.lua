return {
  {id= "azs_bg", pathFile= "image/shop/azs_bg.jpg", width= 1024, height= 584},
}
