/*
 * Gives the crafting tests a small stock of items, recipes and dishes with known levels and
 * prices, and a way to bring the hero to the level they ask for.
 */
#pragma once

#include "rules/craft/recipe.h"
#include "rules/level/level.h"
#include "test_items.h"

namespace vastel {

// Adds a few things, and puts recipes and dishes for them in place of the shipped ones.
inline void useRecipes() {
  main::itemlist->initList(listOf(R"({
    {id= "t_twig", name= "Twig"}, {id= "t_peg", name= "Peg", imageFile= "wood"}, {id= "t_stool"}, {id= "t_chair"},
    {id= "t_throne"}, {id= "t_relic", craftRecipeId= "t_chair"}, {id= "t_root"}, {id= "t_stew", name= "Stew"},
    {id= "t_awl", tagList= {"t_sharp"}}, {id= "t_shard", tagList= {"t_sharp"}}})"));
  // The new items bring the tag t_sharp, and the stool's recipe asks for that tag and not for one
  // item. So the tags are gathered again once the items are in.
  main::itemlist->tag.initAll();
  main::recipe.make().initList(listOf(R"({
    {id= "t_kitchen", level= 1, category= "building", openUi= {id= "cooking"}},
    {id= "t_stool", level= 1, category= "building", need= {{"t_peg", 3, true}, {"t_sharp", 1}},
      give= {{"t_stool", 1}, {"t_peg", 1}}, isCraftMult= false},
    {level= 1, category= "component", spendTime= 30, need= {{"t_twig", 2, true}}, give= {{"t_peg", 1}}},
    {level= 3, cost= 2, category= "building", need= {{"t_peg", 1, true}}, give= {{"t_chair", 1}}},
    {level= 3, category= "instrument", need= {{"t_twig", 1, true}}, give= {{"t_awl", 1}}},
    {category= "building", give= {{"t_throne", 1}}}})"));
  // The feast at level 50 is there to stay out of reach of a low hero who can already cook the
  // stew.
  main::cooking.make().initList(listOf(R"({
    {level= 1, need= {{"t_root", 2, true}}, give= {{"t_stew", 1}}},
    {id= "t_feast", level= 50, need= {{"t_root", 1, true}}, give= {{"t_stew", 5}}}})"));
}

inline void reach(int level) {
  // Both values move together, so that the level never stands above the highest one reached.
  main::level->editHeroValue("level", level);
  main::level->editHeroValue("levelMax", level);
}

}  // namespace vastel
