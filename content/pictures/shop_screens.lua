-- The shop: the paper of its cards, its small signs, and those goods that are no single item.
return {
  {folder= "image/shop/", draw= "plate", shape= "torn", ground= "light_paper", tear= 0.015, worn= 0.3, bevel= 0.01, files= {
    bg_shop= {draw= "texture", ground= "light_paper"}, bg_shop_mask= {draw= "mask", kind= "torn"},
    bg_shop2= {}, bg_shop_sheet= {}, bg_shop_letter= {ground= "paper", tear= 0.03}, bg_shop2_top= {shape= "tape", ground= "leather"},
    shop_tv= {tear= 0.06}, shop_online= {tear= 0.06, icon= "pc", paint= "bone blue", x= 0.13, size= 0.8},
    bg_shop_caps= {shape= "plate", ground= "dark_leather", radius= 0.06, stitches= 0.06, bevel= 0.03},
    shop_tv_frame= {shape= "plate", ground= "none", radius= 0.16, rim= "darkwood", rimSize= 0.1},
    shop_new= {shape= "round", ground= "white_paper", bevel= 0.07},
    new_letter= {shape= "round", ground= "rust", tint= "red", rim= "brass", bevel= 0.07},
    shop_glow= {draw= "light", kind= "burst", paint= "gold"},
    shop_arrow= {draw= "object", "plain-arrow", "bone", turn= 180},
    shop_outside= {draw= "object", "pc", "bone blue"},
  }},
  {folder= "image/texture/", files= {tv_texture_shop= {draw= "day"}}},
  {folder= "image/shop/animation/", draw= "object", width= 128, files= {
    emba_disk= {"@floppy", "black pale"}, halloween_coin= {"crown-coin", "orange"}, halloween_soul= {"ghost", "ghost"}, ny_cookie= {"gingerbread-man", "bread white"}}},

  -- The container of Emba: its inside, its front and its lid lie over one another.
  {folder= "image/interface/seasonal/emba/", draw= "beast", width= 512, height= 512, frame= {0, 0, 200}, files= {
    emba_box_back= {look= "back"}, emba_box_1= {look= "front"}, emba_box_1_top= {look= "lid"},
  }, parts= {
    {"1c2018", -70,-44, 70,-44, 82,-16, -82,-16, sharp= true, round= 0, look= "back"},
    {"5c6648", -82,-18, 82,-18, 82,72, -82,72, sharp= true, round= 0.2, look= "front",
      marks= {{"3a422c", 58,-18, 58,72, line= 10, both= true, soft= 0.3}, {"d6b030", oval= {0, 32, 22}, soft= 0.3}, {"1c2018", oval= {0, 32, 8}, soft= 0.3}}},
    {"788460", -73,-50, 73,-50, 87,-22, -87,-22, sharp= true, round= 0.2, look= "lid"},
    {"505a3e", -87,-23, 87,-23, 87,-4, -87,-4, sharp= true, round= 0.3, look= "lid"},
    {"a8acb0", 51,-18, 65,-18, 65,8, 51,8, sharp= true, both= true, shadow= 0.4, look= "lid"},
  }},

  {folder= "image/shop/goods/", draw= "object", files= {
    caps1= {"bottle-cap", "gold", x= 0.36, y= 0.66, size= 0.46, turn= 45, with= {{"bottle-cap", "gold", x= 0.66, y= 0.68, size= 0.46, turn= 38}, {"bottle-cap", "gold", x= 0.5, y= 0.46, size= 0.46, turn= 15}}},
    caps2= {"bottle-cap", "gold", x= 0.24, y= 0.76, size= 0.36, turn= 45, with= {
      {"bottle-cap", "gold", x= 0.76, y= 0.76, size= 0.36, turn= 40}, {"bottle-cap", "gold", x= 0.5, y= 0.79, size= 0.36, turn= 50},
      {"bottle-cap", "gold", x= 0.36, y= 0.6, size= 0.36, turn= 30}, {"bottle-cap", "gold", x= 0.64, y= 0.6, size= 0.36, turn= 58},
      {"bottle-cap", "gold", x= 0.5, y= 0.4, size= 0.38, turn= 15}}},
    caps3= {"opened-food-can", "steel gold", y= 0.44, size= 0.68, with= {
      {"bottle-cap", "gold", x= 0.22, y= 0.8, size= 0.3, turn= 45}, {"bottle-cap", "gold", x= 0.78, y= 0.8, size= 0.3, turn= 25},
      {"bottle-cap", "gold", x= 0.5, y= 0.85, size= 0.3, turn= 55}}},
    caps4= {"swap-bag", "leather straw", y= 0.45, size= 0.8, with= {
      {"bottle-cap", "gold", x= 0.2, y= 0.82, size= 0.28, turn= 45}, {"bottle-cap", "gold", x= 0.8, y= 0.8, size= 0.28, turn= 20},
      {"bottle-cap", "gold", x= 0.42, y= 0.87, size= 0.28, turn= 55}, {"bottle-cap", "gold", x= 0.64, y= 0.87, size= 0.28, turn= 40}}},
    caps5= {"locked-chest", "wood brass", y= 0.46, size= 0.84, with= {
      {"bottle-cap", "gold", x= 0.17, y= 0.84, size= 0.25, turn= 45}, {"bottle-cap", "gold", x= 0.83, y= 0.83, size= 0.25, turn= 20},
      {"bottle-cap", "gold", x= 0.38, y= 0.89, size= 0.25, turn= 55}, {"bottle-cap", "gold", x= 0.62, y= 0.89, size= 0.25, turn= 40}}},
    caps6= {"swap-bag", "leather straw", x= 0.25, y= 0.33, size= 0.52, with= {
      {"swap-bag", "khaki straw", x= 0.74, y= 0.3, size= 0.52, mirror= true}, {"strongbox", "khaki brass", y= 0.56, size= 0.72},
      {"bottle-cap", "gold", x= 0.14, y= 0.8, size= 0.22, turn= 25}, {"bottle-cap", "gold", x= 0.86, y= 0.8, size= 0.22, turn= 60},
      {"bottle-cap", "gold", x= 0.26, y= 0.89, size= 0.22, turn= 45}, {"bottle-cap", "gold", x= 0.5, y= 0.9, size= 0.22, turn= 55},
      {"bottle-cap", "gold", x= 0.74, y= 0.89, size= 0.22, turn= 35}}},
    xp= {"book-pile", "leather paper", y= 0.56, size= 0.78, with= {{"round-star", "gold", x= 0.76, y= 0.26, size= 0.36}}},
    kit_start= {"battered-axe", "steel wood", x= 0.7, y= 0.36, size= 0.58, with= {
      {"backpack", "khaki leather", x= 0.42, y= 0.52, size= 0.76}, {"@tin", "steel blood bone", x= 0.77, y= 0.78, size= 0.3}}},
    kit_help= {"@flask", "water blue", x= 0.76, y= 0.4, size= 0.6, with= {
      {"first-aid-kit", "white red", x= 0.4, y= 0.54, size= 0.68}, {"@tin", "steel blood bone", x= 0.76, y= 0.77, size= 0.32}}},
    box_component= {"gears", "steel brass", x= 0.66, y= 0.28, size= 0.48, with= {
      {"monkey-wrench", "steel red", x= 0.3, y= 0.28, size= 0.46, mirror= true}, {"wooden-crate", "wood", y= 0.6, size= 0.72}}},
    box_emba= {"cargo-crate", "khaki steel", with= {{"biohazard", "toxic", x= 0.74, y= 0.74, size= 0.36}}},
  }},
}
