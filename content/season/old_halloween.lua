-- What the Halloween of the shadow world has left in old saves, and is taken from them.
return {
  itemList= {"magic_thread", "sea_bell", "scroll_skeletons", "pumpkin_seed", "scorpion_bait", "leprechaun_gold", "herb_box",
    "herb_box2", "undertaker", "letter_h2020", "coffin", "letter_h2020_read", "coins", "hunter_sign"},
  stashTemplateList= {"place_new_year", "place_halloween"},
  questCategoryList= {"halloween", "halloween_boss", "new_year", "new_year_boss"},
}
