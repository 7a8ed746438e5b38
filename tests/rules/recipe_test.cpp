/*
 * Checks recipes on the small set that useRecipes brings in. The fixture loads that set before it
 * starts the game, then stops the game's time. The tests cover what a recipe shows, which recipe
 * an item leads to, and how learning one spends points.
 */
#include <gtest/gtest.h>

#include "base/text.h"
#include "fixture.h"
#include "rules/few_recipes.h"
#include "rules/survivor/game.h"

namespace vastel {
namespace {

class RecipeTest : public testing::Test, protected HeadlessGame {
 protected:
  RecipeTest() {
    useRecipes();
    main::game->start({.isNew = true, .hardId = "normal"});
    main::game->timePause();
  }
};

TEST_F(RecipeTest, ARecipeLooksLikeItsFirstGiftAndKeepsWhatItRefuses) {
  const Value& peg = main::recipe->get("t_peg");
  EXPECT_EQ(peg["name"].text(), "Peg");
  EXPECT_EQ(peg["image"], main::itemlist->get("t_peg", "image"));
  EXPECT_TRUE(peg["isCraftMult"]);
  EXPECT_FALSE(main::recipe->get("t_stool", "isCraftMult"));
}

TEST_F(RecipeTest, AnItemLeadsToItsOwnRecipeRatherThanToOneThatLeavesItOver) {
  // For t_twig there is no recipe, and the id of the empty result equals an empty value.
  const std::pair<Key, Value> cases[] = {
      {"t_peg", "t_peg"}, {"t_relic", "t_chair"}, {"t_stew", "t_stew"}, {"t_twig", {}}};
  for (const auto& [item, recipe] : cases)
    EXPECT_EQ(main::recipe->getCraftRecipeObj(main::itemlist->get(item))["id"], recipe) << item.text();
}

TEST_F(RecipeTest, PointsAreOnlySpentOnWhatCanBeLearned) {
  struct Case {
    Key id;
    int level, points;
    std::string reason;
    int left;
  };
  // The rows build on one survivor, so their order matters. The chair costs 2: with 1 point the
  // message names the 1 still lacking, 5 points leave 3, and the last row is refused because the
  // fourth has bought it.
  const Case cases[] = {{"t_chair", 2, 5, tr("crafting.needLevel", {{"num", 3}}), 5},
                        {"t_chair", 3, 1, tr("crafting.needPoints", {{"num", 1}}), 1},
                        {"t_throne", 3, 5, tr("crafting.needTeacher"), 5},
                        {"t_chair", 3, 5, "", 3},
                        {"t_chair", 3, 5, tr("crafting.alreadyKnown"), 5}};
  for (const Case& one : cases) {
    reach(one.level);
    main::level->editHeroValue("pointRecipe", one.points);
    EXPECT_EQ(main::recipe->buy(one.id).reason, one.reason);
    EXPECT_EQ(main::level->getHeroValue("pointRecipe"), one.left);
  }
  EXPECT_TRUE(main::recipe->checkKnown("t_chair"));
  EXPECT_FALSE(main::recipe->checkKnown("t_throne"));
}

}  // namespace
}  // namespace vastel
