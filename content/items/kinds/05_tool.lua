-- Tools, the better one of a kind with the higher priority. Each use in an action wears them.
return {
  {id= "knife", template= "knife", weight= 200, events= {usedInCraft= {depreciation= 1}}},
  {id= "kitchen_knife", template= "knife", weight= 150, events= {usedInCraft= {depreciation= 2}}},
  {id= "flint_knife", template= "knife", weight= 250, priority= 0, events= {usedInCraft= {depreciation= 5}}},
  {id= "flint_axe", template= "axe", weight= 900, priority= 0, events= {usedInCraft= {depreciation= 5}}},
  {id= "axe", template= "axe", weight= 1500, events= {usedInCraft= {depreciation= 1}}},
  {id= "steel_axe", template= "axe", weight= 1600, priority= 2, events= {usedInCraft= {depreciation= 0.5}}},
  {id= "shovel", template= "tool", weight= 1800, addTags= {"shovel_tag"}, events= {usedInCraft= {depreciation= 1}}},
  {id= "crowbar", template= "tool", weight= 2500, addTags= {"crowbar_tag"}, events= {usedInCraft= {depreciation= 0.5}}},
  {id= "hacksaw", template= "tool", weight= 600, addTags= {"hacksaw_tag"}, events= {usedInCraft= {depreciation= 2}}},
  {id= "hammer", template= "tool", weight= 1000, addTags= {"tools_tag"}, events= {usedInCraft= {depreciation= 0.5}}},
  {id= "tools_kit", template= "tool", weight= 4000, addTags= {"tools_tag"}, priority= 2, events= {usedInCraft= {depreciation= 0.5}}},
  {id= "sewing", template= "tool", weight= 50, addTags= {"needle_tag"}, events= {usedInCraft= {depreciation= 1}}},
  {id= "tinder_box", template= "tool", weight= 100, addTags= {"fire_source"}, events= {usedInCraft= {depreciation= 2}}},
  {id= "fire_matches", template= "tool", weight= 20, addTags= {"fire_source"}, priority= 2, events= {usedInCraft= {depreciation= 5}}},
  {id= "lighter", template= "tool", weight= 50, addTags= {"fire_source"}, priority= 3, events= {usedInCraft= {depreciation= 1}}},
  {id= "fishing_rod2", template= "tool", weight= 500, addTags= {"fishing_rod_tag"}, events= {usedInCraft= {depreciation= 2}}},
}
