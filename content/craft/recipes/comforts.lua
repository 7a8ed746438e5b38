-- What nobody needs in order to survive.
return {
  {id= "dice", level= 4, category= "component", spendTime= 45, exp= 6, sound= "craft",
    need= {{"bone", 4, true}, {"knife_tag", 1}}, give= {{"dice", 1}}},
  {id= "mattress", level= 8, category= "building", spendTime= 120, exp= 14, sound= "clotch",
    need= {{"rags2", 5, true}, {"trapie", 12, true}, {"string", 8, true}, {"needle_tag", 1}}, give= {{"mattress", 1}}},
  {id= "guitar", level= 22, cost= 1, category= "instrument", spendTime= 360, exp= 38, sound= "craft",
    need= {{"wood", 4, true}, {"provoloka", 3, true}, {"glue_tag", 2, true}, {"sandpaper", 2, true}, {"knife_tag", 1}}, give= {{"guitar", 1}}},
  {id= "sofa", level= 33, cost= 1, category= "building", spendTime= 480, exp= 50, sound= "build",
    need= {{"wood", 10, true}, {"rags2", 8, true}, {"provoloka", 8, true}, {"nail", 20, true}, {"tools_tag", 1}, {"needle_tag", 1}},
    give= {{"sofa", 1}}},

  -- From the book on fireworks
  {id= "confetti", category= "component", spendTime= 10, exp= 3, sound= "craft",
    need= {{"waste_paper", 2, true}, {"gunpowder", 4, true}, {"string", 1, true}}, give= {{"confetti", 1}}},
  {id= "bengal", category= "component", spendTime= 20, exp= 4, sound= "chemistry",
    need= {{"provoloka", 1, true}, {"saltpeter", 30, true}, {"sulfur", 10, true}, {"scrap_metal", 2, true}}, give= {{"bengal", 3}}},
  {id= "fireworks", category= "component", spendTime= 30, exp= 6, sound= "chemistry",
    need= {{"waste_paper", 3, true}, {"gunpowder", 30, true}, {"sulfur", 10, true}, {"string", 2, true}}, give= {{"fireworks", 1}}},
}
