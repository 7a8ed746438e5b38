-- Clean water, bait, racks, barrels and seed.
return {
  -- Water
  {id= "handmade_filter", level= 6, category= "instrument", spendTime= 30, exp= 6, sound= "craft", isPerkEffect= false,
    need= {{"x_can", 1, true}, {"coal", 2, true}, {"sand", 1, true}, {"trapie", 2, true}, {"knife_tag", 1}}, give= {{"handmade_filter", 1}}},

  -- Bait
  {id= "bait_dough", level= 2, category= "component", spendTime= 10, exp= 3, sound= "craft",
    need= {{"flour", 1, true}}, give= {{"bait_dough", 6}}},
  {id= "bait_worm", level= 3, category= "component", spendTime= 30, exp= 5, sound= "craft",
    need= {{"rotten_food", 4, true}, {"shovel_tag", 1}}, give= {{"bait_worm", 3}}},
  {id= "bait_maggot", level= 5, category= "component", spendTime= 20, exp= 5, sound= "craft",
    need= {{"rotten_meat", 2, true}}, give= {{"bait_maggot", 3}}},
  {id= "bait_meat", level= 9, category= "component", spendTime= 10, exp= 4, sound= "craft",
    need= {{"rat_meat", 1, true}, {"knife_tag", 1}}, give= {{"bait_meat", 3}}},
  {id= "bait_honey", level= 24, cost= 1, category= "component", spendTime= 30, exp= 9, sound= "craft",
    need= {{"corn", 2, true}, {"honey", 1, true}, {"spice", 1, true}, {"pan_tag", 1}, {"fireplace_tag", 1}}, give= {{"bait_honey", 12}}},

  -- Drying and brewing
  {id= "drying_rack", level= 5, category= "building", spendTime= 60, exp= 9, sound= "build", isPerkEffect= false,
    need= {{"wood", 5, true}, {"string", 6, true}, {"knife_tag", 1}}, give= {{"drying_rack", 1}}},
  {id= "barrel", level= 14, category= "building", spendTime= 180, exp= 22, sound= "build", isPerkEffect= false,
    need= {{"wood", 10, true}, {"provoloka", 4, true}, {"resin", 2, true}, {"axe_tag", 1}}, give= {{"barrel", 1}}},
  {id= "still", level= 15, category= "instrument", spendTime= 180, exp= 23, sound= "craft", isPerkEffect= false,
    need= {{"copper", 3, true}, {"water_pipe", 1, true}, {"pan", 1, true}, {"rubber_part", 1, true}, {"tools_tag", 1}}, give= {{"still", 1}}},
  {id= "barrel_moonshine_work", level= 15, category= "building", spendTime= 30, exp= 8, sound= "build", isPerkEffect= false,
    need= {{"barrel", 1, true}, {"sugar", 12, true}, {"potato", 4, true}, {"bottled_water", 5, true}}, give= {{"barrel_moonshine_work", 1}}},
  {id= "barrel_apple_wine_work", level= 21, cost= 1, category= "building", spendTime= 60, exp= 12, sound= "build", isPerkEffect= false,
    need= {{"barrel", 1, true}, {"apple", 24, true}, {"sugar", 6, true}, {"knife_tag", 1}}, give= {{"barrel_apple_wine_work", 1}}},
  {id= "barrel_whiskey_work", level= 37, cost= 1, category= "building", spendTime= 90, exp= 18, sound= "build", isPerkEffect= false,
    need= {{"barrel", 1, true}, {"wheat", 12, true}, {"corn", 8, true}, {"bottled_water", 5, true}, {"coal", 2, true}, {"fireplace_tag", 1}},
      give= {{"barrel_whiskey_work", 1}}},
  {id= "barrel_aquavit_work", level= 58, cost= 2, category= "building", spendTime= 120, exp= 25, sound= "build", isPerkEffect= false,
    need= {{"barrel", 1, true}, {"potato", 20, true}, {"spice", 10, true}, {"teethgrass", 8, true}, {"honey", 2, true}, {"bottled_water", 5, true},
      {"fireplace_tag", 1}}, give= {{"barrel_aquavit_work", 1}}},

  -- Seed for the greenhouse
  {id= "seed_potato", level= 12, category= "component", spendTime= 20, exp= 6, sound= "craft",
    need= {{"potato", 4, true}, {"knife_tag", 1}}, give= {{"seed_potato", 1}}},
  {id= "seed_vegetable", level= 12, category= "component", spendTime= 30, exp= 7, sound= "craft",
    need= {{"vegetable", 4, true}, {"knife_tag", 1}}, give= {{"seed_vegetable", 1}}},
  {id= "seed_wheat", level= 14, category= "component", spendTime= 20, exp= 6, sound= "craft",
    need= {{"wheat", 3, true}}, give= {{"seed_wheat", 1}}},
  {id= "seed_corn", level= 16, category= "component", spendTime= 20, exp= 7, sound= "craft",
    need= {{"corn", 3, true}}, give= {{"seed_corn", 1}}},
  {id= "seed_pumpkin", level= 18, category= "component", spendTime= 20, exp= 7, sound= "craft",
    need= {{"pumpkin", 1, true}, {"knife_tag", 1}}, give= {{"seed_pumpkin", 1}}},
  {id= "seed_strawberry", level= 22, category= "component", spendTime= 30, exp= 9, sound= "craft",
    need= {{"strawberry", 4, true}}, give= {{"seed_strawberry", 1}}},
  {id= "seed_apple", level= 26, cost= 1, category= "component", spendTime= 40, exp= 11, sound= "craft",
    need= {{"apple", 5, true}, {"knife_tag", 1}}, give= {{"seed_apple", 1}}},
  {id= "seed_mandarin", level= 42, cost= 1, category= "component", spendTime= 40, exp= 14, sound= "craft",
    need= {{"mandarin", 4, true}, {"knife_tag", 1}}, give= {{"seed_mandarin", 1}}},
}
