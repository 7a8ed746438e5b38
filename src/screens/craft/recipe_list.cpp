#include <algorithm>

#include "base/text.h"
#include "rules/craft/craft.h"
#include "rules/craft/recipe.h"
#include "rules/level/level.h"
#include "screens/craft/shelf.h"

// "recipe_list": all recipes of a category, by how near the survivor is to making them. "cooking": the dishes
// that he knows, and those of which something at hand makes him think.
namespace vastel {

namespace {

using shelf::Section;
using shelf::Standing;

bool canMake(const Value& record) { return record["action"] || main::craft->check({.event = record}); }

// Of what he knows the latest is the most wanted, of what he doesn't the nearest.
void sortByLevel(Section& section, bool isLatestFirst) {
  const auto place = [&](const Value& record) {
    if (record["action"]) return -HUGE_VAL;
    return isLatestFirst ? -record["level"].number(1000) : record["level"].number();
  };
  std::ranges::stable_sort(section.records, {}, place);
}

void showRecipes(Screen& screen) {
  if (!screen("categoryId")) screen.remember("categoryId", shelf::kAllTab);
  const Key tab = screen("categoryId");
  Section ready{tr("crafting.ready"), Standing::ready}, lacking{tr("crafting.lacking"), Standing::lacking};
  Section learnable{tr("crafting.learnable"), Standing::learnable};
  Section later{tr("crafting.later"), Standing::locked}, taught{tr("crafting.taught"), Standing::locked};
  for (const auto& [id, recipe] : main::recipe->getAll()) {
    if (tab != shelf::kAllTab && tab != Key(recipe["category"])) continue;
    if (main::recipe->checkKnown(id))
      (canMake(recipe) ? ready : lacking).records.push_back(recipe);
    else if (recipe["level"])
      (Recipes::checkLevel(recipe) ? learnable : later).records.push_back(recipe);
    else
      taught.records.push_back(recipe);
  }
  for (Section* known : {&ready, &lacking, &learnable}) sortByLevel(*known, true);
  sortByLevel(later, false);
  shelf::show(screen, {.tab = tab,
                       .note = tr("crafting.points", {{"num", main::level->getHeroValue("pointRecipe")}}),
                       .emptyText = tr("crafting.noRecipes"),
                       .sections = {ready, lacking, learnable, later, taught}});
}

// A dish is named for what goes into it first: water and salt alone make nobody think of a fish soup.
bool isMainIngredientAtHand(const Value& dish) {
  return main::craft->getData({.event = dish}).needAll[1]["countAll"].number() > 0;
}

void showDishes(Screen& screen) {
  Section ready{tr("crafting.readyDishes"), Standing::ready},
      untried{tr("crafting.tryDishes"), Standing::ready};
  Section lacking{tr("crafting.lacking"), Standing::lacking},
      ideas{tr("crafting.ideaDishes"), Standing::lacking};
  for (const auto& [id, dish] : main::cooking->getAll()) {
    if (main::cooking->checkKnown(id))
      (canMake(dish) ? ready : lacking).records.push_back(dish);
    else if (Cooking::checkLevel(dish) && canMake(dish))
      untried.records.push_back(dish);
    else if (Cooking::checkLevel(dish) && isMainIngredientAtHand(dish))
      ideas.records.push_back(dish);
  }
  shelf::show(screen,
              {.tab = shelf::kKitchenTab,
               .note = tr("crafting.dishesKnown", {{"num", ready.records.size() + lacking.records.size()},
                                                   {"all", main::cooking->getAll().count()}}),
               .emptyText = tr("crafting.noDishes"),
               .sections = {ready, untried, ideas, lacking}});
}

const ScreenModule module("craft/recipe_list", [] {
  screens().init(shelf::define("recipe_list", showRecipes));
  screens().init(shelf::define("cooking", showDishes));
});

}  // namespace

}  // namespace vastel
