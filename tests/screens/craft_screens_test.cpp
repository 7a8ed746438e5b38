/*
 * Takes recipes through their whole course on the real screens: becoming known, being sorted in
 * the list, being made, refused or stopped, and cooking in the kitchen. Tests give items, open a
 * screen, run its buttons and then compare what is held, which screens are open and which warnings
 * were played. Work that takes time sits in main::craftMaster, and a test moves it on by calling
 * tick() itself. Items changed behind an open screen show only after main::interface->update().
 */
#include "rules/craft/recipe.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/text.h"
#include "rules/craft/craft_master.h"
#include "rules/few_recipes.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/level/level.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "screens/shown_game.h"
#include "ui/screen.h"

namespace vastel {
namespace {

using testing::ElementsAre;
using testing::HasSubstr;

// A game with its real screens, and with a few things, recipes and dishes in place of the shipped recipes.
class RecipeScreenTest : public testing::Test, protected ShownGame {
 protected:
  RecipeScreenTest() {
    useRecipes();
    main::game->start({.isNew = true, .hardId = "normal"});
    main::game->timePause();
    // Starting the game may already have played animations; clearing them lets a test compare the
    // full list of warnings with its own.
    animations().played.clear();
  }

  static void give(Key id, double quantity) { main::inventory->add({.id = id, .quantity = quantity}); }
  static double held(Key id) { return main::inventory->getItemCountAll(id); }
  static void tap(const Widget& button) { main::button->run(button); }
  static void tap(const char* id) { tap(main::button->getObj(Value(id))); }
  static Widget card(Key id, Key list = "recipe_list") { return Widget(screen(list)("recipeTable")[id]); }
  static void openRecipe(Key id) {
    main::interface->open("recipe_list");
    tap(card(id));
  }
  // The cards that are shown, as they are read.
  static std::vector<std::string> cards(Key list = "recipe_list") {
    // The key is y first and then x, so the map's order is reading order: a card at y 0, x 100
    // comes before one at y 50, x 0. Hidden cards are left out.
    std::map<std::pair<double, double>, std::string> placed;
    for (const auto& [id, cell] : screen(list)("recipeTable"))
      if (const Widget shown(cell); shown->isVisible) placed[{shown->y, shown->x}] = Value(id).str();
    std::vector<std::string> ids;
    for (const auto& [place, id] : placed) ids.push_back(id);
    return ids;
  }
};

// Knowing.

TEST_F(RecipeScreenTest, ALevelBringsItsFreeRecipesAsNewsOnce) {
  EXPECT_TRUE(main::recipe->checkKnown("t_peg"));
  EXPECT_FALSE(main::recipe->checkNewAll());
  EXPECT_THAT(main::recipe->getLevelList(3), ElementsAre(Key("t_awl"), Key("t_chair")));

  reach(3);
  EXPECT_TRUE(main::recipe->checkKnown("t_awl")) << "also for a save that never heard of it";
  main::recipe->learnFree(3);
  EXPECT_FALSE(main::recipe->checkKnown("t_chair"));
  EXPECT_TRUE(main::recipe->checkNewAll());

  main::interface->open("recipe_list");
  EXPECT_TRUE(card("t_awl")["new"]->isVisible);
  main::interface->closeAll();
  // Opening the list has used up the news, and learning the same level again must not bring it
  // back.
  main::recipe->learnFree(3);
  EXPECT_FALSE(main::recipe->checkNewAll());
}

// The list.

TEST_F(RecipeScreenTest, TheListGoesFromWhatCanBeMadeToWhatIsFarAway) {
  reach(3);
  give("t_twig", 1);
  main::interface->open("recipe_list");
  // A peg takes two twigs. With one twig it stands behind the stool, and with the second it can be
  // made and moves ahead of it.
  EXPECT_THAT(cards(), ElementsAre("t_kitchen", "t_awl", "t_stool", "t_peg", "t_chair", "t_throne"));
  EXPECT_TRUE(card("t_stool")("status")["lacks"].sameAs(Value::list({"t_peg", "t_sharp"})));

  give("t_twig", 1);
  main::interface->update("recipe_list");
  EXPECT_THAT(cards(), ElementsAre("t_kitchen", "t_awl", "t_peg", "t_stool", "t_chair", "t_throne"));
  tap("recipe_list_component");
  EXPECT_THAT(cards(), ElementsAre("t_peg"));
}

TEST_F(RecipeScreenTest, OfALongListOnlyWhatIsInSightIsBuilt) {
  for (int number = 1; number <= 300; ++number)
    main::recipe->init(Value::record({{"id", "t_" + std::to_string(number)}, {"level", 10}}));
  main::interface->open("recipe_list");
  EXPECT_LT(screen("recipe_list")("recipeTable").count(), 40);
  EXPECT_FALSE(card("t_300"));
  const ScrollWidget shelf(screen("recipe_list")["list"]);
  // Scroll positions run negative downwards: with a height of 600 and a content height of 3000,
  // the bottom is at -2400. Cards are built as they come into sight, so only now does the last
  // recipe have one.
  shelf.setScrollPosY(shelf.getHeight() - shelf.getContentHeight());
  EXPECT_TRUE(card("t_300"));
}

// Making.

TEST_F(RecipeScreenTest, SeveralAreMadeInARowAndTheListIsStillThere) {
  give("t_twig", 7);
  openRecipe("t_peg");
  // One peg is set at first, so five more taps ask for six. Seven twigs at two a peg allow three,
  // and the count must stop there.
  for (int more = 0; more < 5; ++more) tap("recipe_craft_more");
  tap("recipe_craft_start");
  EXPECT_FALSE(isOpen("recipe_craft"));
  ASSERT_TRUE(isOpen("craft_master"));
  // A copy, because the running work is gone once the tick below has finished it, and its total
  // time is needed for that tick.
  const RunningCraft work = *main::craftMaster->getRunning();
  EXPECT_EQ(work.stepCount, 3);
  EXPECT_EQ(work.options.eventName, Key("recipe"));

  main::craftMaster->tick(work.timeAll());
  EXPECT_EQ(held("t_peg"), 3);
  EXPECT_FALSE(isOpen("craft_master"));
  EXPECT_TRUE(isOpen("recipe_list"));
}

TEST_F(RecipeScreenTest, HoweverTheProgressIsClosedTheWorkEndsAndWhatIsDoneStays) {
  const std::function<void()> ways[] = {
      [] { tap(screen("craft_master")["buttonClose"]); },
      [] { main::interface->closeCurrentInterface(true); }, [] { main::interface->closeAllCategories(); },
      [] { main::interface->closeAll(); }, [] { main::craftMaster->stop(); }};
  // Five ways of three pegs each need at most 30 twigs, so none of the starts can fail for want of
  // material.
  give("t_twig", 40);
  int made = 0;
  for (const auto& close : ways) {
    ASSERT_TRUE(main::craftMaster->start({.event = main::recipe->get("t_peg"), .iterations = 3}));
    // One and a half steps finish the first peg and leave the second half done. Each way of
    // closing must therefore add exactly one peg, and made, before it is raised, doubles as the
    // index of the way in the message.
    main::craftMaster->tick(1.5 * main::craftMaster->getRunning()->stepTime);
    close();
    EXPECT_FALSE(main::craftMaster->getRunning()) << "way " << made;
    EXPECT_FALSE(isOpen("craft_master"));
    EXPECT_EQ(held("t_peg"), ++made);
  }
}

TEST_F(RecipeScreenTest, ARefusalSaysWhyAndLeavesTheRecipeOpen) {
  openRecipe("t_peg");
  tap("recipe_craft_start");
  EXPECT_THAT(animations().texts("warning"), ElementsAre(HasSubstr("Twig x2")));
  EXPECT_TRUE(isOpen("recipe_craft"));
}

TEST_F(RecipeScreenTest, WhatNeedsNothingHasNoHeadingForNeeds) {
  openRecipe("t_peg");
  EXPECT_TRUE(screen("recipe_craft")["needTitle"]->isVisible);
  main::interface->open("recipe_craft",
                        Value::record({{"eventObj", listOf(R"({spendTime= 60, give= {{"t_stool", 1}}})")}}));
  EXPECT_FALSE(screen("recipe_craft")["needTitle"]->isVisible);
}

TEST_F(RecipeScreenTest, WhatIsNotKnownIsLearnedBeforeItIsMade) {
  give("t_peg", 1);
  main::level->editHeroValue("pointRecipe", 2);
  openRecipe("t_chair");
  tap("recipe_craft_start");
  EXPECT_THAT(animations().texts("warning"), ElementsAre(tr("crafting.needLevel", {{"num", 3}})));
  reach(3);
  // The same button first teaches and then makes: this tap only learns the chair, and the next one
  // makes it. No tick follows, so the chair has to be finished within that tap.
  tap("recipe_craft_start");
  EXPECT_TRUE(main::recipe->checkKnown("t_chair"));
  EXPECT_EQ(held("t_chair"), 0);
  tap("recipe_craft_start");
  EXPECT_EQ(held("t_chair"), 1);
}

TEST_F(RecipeScreenTest, AWorkshopsProductStartsUnlessItIsBlocked) {
  const Value product = listOf(R"({isWorkshopCraft= true, spendTime= 60, give= {{"t_stool", 1}}})");
  // The product is passed in as a table rather than picked from the list. Blocked, it must not
  // start; unblocked, it runs under the event name "workshop_craft" instead of "recipe".
  main::interface->open("recipe_craft", Value::record({{"eventObj", product}, {"isBlock", true}}));
  tap("recipe_craft_start");
  EXPECT_TRUE(screen("recipe_craft")["start"].getPress());
  EXPECT_FALSE(main::craftMaster->getRunning());

  main::interface->open("recipe_craft", Value::record({{"eventObj", product}}));
  tap("recipe_craft_start");
  ASSERT_TRUE(main::craftMaster->getRunning());
  EXPECT_EQ(main::craftMaster->getRunning()->options.eventName, Key("workshop_craft"));
}

TEST_F(RecipeScreenTest, AMissingToolLeadsToOneThatCanBeMade) {
  Value asked;
  vastel::screens().init({.id = "item_obj_info",
                          .takes = {"itemObj", "isRecipe", "target"},
                          .open = [&](Screen&, const Parameters& given) { asked = given.whole(); }});
  openRecipe("t_stool");
  // The second need is "t_sharp", which more than one thing can meet. Since none is held, the
  // information screen is asked for the awl, which has a recipe.
  tap(Widget(screen("recipe_craft")("needTable")[2]));
  EXPECT_EQ(asked["itemObj"]["id"].text(), "t_awl");
  EXPECT_TRUE(asked["isRecipe"]);
}

TEST_F(RecipeScreenTest, OnlyTheChosenThingIsUsedUp) {
  give("t_awl", 1), give("t_shard", 1);
  const Value work = listOf(R"({need= {{"t_sharp", 1, true, isChoose= true}}, give= {{"t_peg", 1}}})");
  main::craftMaster->start({.event = work});
  // Starting only opens the choice between the awl and the shard. Closing it without choosing
  // gives up the work, so no peg is made.
  main::interface->closeCurrentInterface();
  EXPECT_EQ(held("t_peg"), 0);

  main::craftMaster->start({.event = work});
  for (const Widget& row : ScrollWidget(screen("choose_item_craft")["list"]).rows())
    if (row("entryId") == Value("t_shard")) tap(row);
  EXPECT_FALSE(isOpen("choose_item_craft"));
  EXPECT_EQ(held("t_awl"), 1);
  EXPECT_EQ(held("t_shard"), 0);
}

// The kitchen.

TEST_F(RecipeScreenTest, ADishComesToMindWithItsIngredientAndIsKnownOnceCooked) {
  // The kitchen's card opens the cooking screen in place of the recipe list. A dish shows there
  // only once its ingredient has been held, so the table is empty at first.
  openRecipe("t_kitchen");
  EXPECT_FALSE(isOpen("recipe_list"));
  EXPECT_THAT(cards("cooking"), ElementsAre());
  give("t_root", 4);
  main::interface->update("cooking");
  EXPECT_THAT(cards("cooking"), ElementsAre("t_stew"));

  // Two stews use up the four roots. The news of the recipe comes with the first one only, and the
  // dish stays on the list because it is now known.
  for (int time = 0; time < 2; ++time) {
    tap(card("t_stew", "cooking"));
    tap("recipe_craft_start");
  }
  EXPECT_EQ(held("t_stew"), 2);
  EXPECT_THAT(animations().texts("item_warning"), testing::Contains(tr("recipe") + ": Stew").Times(1));
  EXPECT_THAT(cards("cooking"), ElementsAre("t_stew")) << "although nothing of it is left";
}

}  // namespace
}  // namespace vastel
