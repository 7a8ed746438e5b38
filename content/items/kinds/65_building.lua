-- What stands on the ground and is never carried.
return {
  {id= "fireplace", template= "building", weight= 20000, addTags= {"fireplace_tag", "fire_source", "light_fire"}, priority= 1, events= {graphicLight= {value= 0.6}}},
  {id= "bloody_traces", template= "trace", weight= 0},
  {id= "water_purifier", template= "building", weight= 60000},
  {id= "well", template= "building", weight= 300000},
}
