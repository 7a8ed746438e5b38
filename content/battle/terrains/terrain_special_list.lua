-- Nests, and the things of single stories.
return {
  {id= "b1", durability= 3, destroyToTerrain= "b2", isMushroom= true, isSpawn= true, isImpassable= true, afterDestroy= {spawnUnits= {"ant_guard"}, needUnits= {{"queen_tag", 0, ">"}}},
    layerList= {[2]= {id= "img", imageFile= "anthill1"}}},
  {id= "b2", destroyToTerrain= "b1", isSpawn= true, isImpassable= true, destroyToTimer= 5,
    layerList= {[2]= {id= "img", imageFile= "anthill2"}}},
  {id= "b3", destroyToTerrain= "b3", isSpawn= true, destroyToTimer= 5, afterDestroy= {spawnUnits= {"ant_officer"}, needUnits= {{"queen_tag", 0, ">"}}}},
  {id= "b4", durability= 3, destroyToTerrain= "b5", isTrap= true, isSpawn= true, isImpassable= true,
    layerList= {[2]= {id= "img", imageFile= "honeycomb2"}}},
  {id= "b5", isImpassable= true, layerList= {[2]= {id= "img", imageFile= "honeycomb3"}}},
  {id= "b6", durability= 1, destroyToTerrain= "b5", isTrap= true, isSpawn= true, isImpassable= true,
    layerList= {[2]= {id= "img", imageFile= "honeycomb1"}}},
  {id= "b7", isSpawn= true, isImpassable= true, layerList= {[2]= {id= "img", imageFile= "bee_spawn"}}},
  {id= "b8", isImpassable= true, isRangeBonus= true, isIgnoreWall= true, layerList= {[2]= {id= "img", imageFile= "honeycomb4"}}},
  {id= "s1", isImpassable= true, layerList= {[2]= {id= "img", imageFile= "radio"}}},
  {id= "s2", layerList= {[2]= {id= "img", imageFile= "halloween/pentagram"}}},
  {id= "s3", destroyToTerrain= 63, isTrap= true, afterDestroy= {addEffectList= {{id= "slowed_endless", isHeroEnemy= true}}},
    layerList= {[2]= {id= "img", imageFile= "corridor1", width= 1, bottom= 0.5}}},
}
