-- The door from the recipes to the kitchen.
return {
  {id= "cookery", level= 1, category= "building", nameId= {"crafting", "cookery"}, imageItemId= "pan_tag", openUi= {id= "cooking"}},
}
