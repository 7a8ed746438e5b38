-- What the load is carried in. `workload` is the grams it adds; the kilometres wear it.
return {
  {id= "knapsack", template= "bag", weight= 300, level= {"backpack", 2},
    events= {workload= {value= 5000}, repair= {need= {{"trapie", 2, true}, {"string", 1, true}}}, craft= {give= {{"trapie", 3}}},
      oneKmWalk= {depreciation= 0.05}}},
  {id= "bag1", template= "bag", weight= 600, level= {"backpack", 8}, events= {workload= {value= 10000}}},
  {id= "bag2", template= "bag", weight= 1000, level= {"backpack", 20}, rank= 2, events= {workload= {value= 17000}}},
  {id= "racer_bag", template= "bag", weight= 1200, level= {"backpack", 30}, rank= 3, effect= {speedWalkMult= 0.05},
    events= {workload= {value= 18000}, repair= {need= {{"boiled_skin", 1, true}, {"string", 8, true}, {"needle_tag", 1}}},
      craft= {give= {{"boiled_skin", 2}, {"string", 6}}}}},
  {id= "bag3", template= "bag", weight= 1800, level= {"backpack", 35}, rank= 3,
    events= {workload= {value= 25000}, repair= {need= {{"bresent", 1, true}, {"string", 10, true}, {"needle_tag", 1}}},
      craft= {give= {{"bresent", 1}, {"string", 8}}}}},
  {id= "bag4", template= "bag", weight= 2400, level= {"backpack", 55}, rank= 4,
    events= {workload= {value= 38000}, repair= {need= {{"bresent", 1, true}, {"aluminium", 2, true}, {"string", 10, true}, {"needle_tag", 1}}},
      craft= {give= {{"bresent", 1}, {"aluminium", 3}}}}},
  {id= "bag5", template= "bag", weight= 2600, level= {"backpack", 82}, rank= 5,
    events= {workload= {value= 55000}, repair= {need= {{"bresent", 2, true}, {"prepared_skin", 2, true}, {"string", 20, true}, {"needle_tag", 1}}},
      craft= {give= {{"bresent", 2}, {"titan", 1}}}, oneKmWalk= {depreciation= 0.005}}},

  -- It eats meat once a day. Hunger is its wear, and at the end of that it turns on its bearer.
  {id= "monstrous_bag", template= "bag", weight= 3000, rank= 5,
    events= {workload= {value= 60000}, oneKmWalk= false, repair= false, craft= false, broke= {give= {{"monstrous_bag_broken", 1}}},
      monsterEat= {hours= 24, need= {{"raw_meat_tag", 1, true}}, depreciation= 20, icon= "warning_halloween", runRandomEvent= {id= "monstrous_bag"}}}},
  {id= "monstrous_bag_broken", template= "spent_artefact", weight= 3000, rank= 5,
    events= {repair= {nameId= {"events", "feed"}, spendTime= 5, sound= "food", need= {{"raw_meat_tag", 20, true}}, give= {{"monstrous_bag", 1}}}}},
}
