-- What the editor of battle maps can draw over a map. None of it stands in anybody's way.
return {
  {id= 1, tagList= {"tree_tag"}, layerList= {{id= "img", width= 1, imageFile= {"tree1", "tree2", "tree3"}, alpha= 0.65}}},
  {id= 2, layerList= {{id= "img", width= 1, imageFile= {"bushes1", "bushes2"}}}},
  {id= 3, layerList= {{id= "img", width= 1, imageFile= {"stone1", "stone2", "stone3"}}}},
}
