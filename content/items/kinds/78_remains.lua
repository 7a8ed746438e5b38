-- The dead, and what marks the spot where something happened.
return {
  {id= "skeleton1", template= "skeleton", weight= 5000, events= {craft= {chestId= "skeleton1"}}},
  {id= "skeleton2", template= "skeleton", weight= 5000, events= {craft= {chestId= "skeleton2"}}},
  {id= "skeleton3", template= "skeleton", weight= 5000, rank= 2, events= {craft= {chestId= "skeleton3"}}},
  {id= "skeleton4", template= "skeleton", weight= 5000, rank= 2, events= {craft= {chestId= "skeleton4"}}},
  {id= "skeleton5", template= "skeleton", weight= 5000, rank= 3, events= {craft= {chestId= "skeleton5"}}},
  {id= "human_skeleton_loot", template= "skeleton", weight= 5000, events= {craft= {chestId= "human_skeleton"}}},
  {id= "human_skeleton", template= "trace", weight= 4000, tagList= {"skeleton_tag", "decay_1y"},
    events= {craft= {nameId= {"curio", "bury"}, isSpent= true, need= {{"shovel_tag", 1}}, spendTime= 60, sound= "shovel", exp= 15,
        character= {energy= -5}}}},
  {id= "bloody_traces", template= "trace",
    events= {craft= {nameId= {"curio", "cover"}, isSpent= true, spendTime= 5, sound= "shovel"}}},
}
