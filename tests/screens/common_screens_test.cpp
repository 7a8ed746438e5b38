/*
 * Checks an item dialog, the effects drawn over the map and the pages opened from the bottom bar.
 * The tests edit the shared objects under main, let simulated time pass with engine::advance, then
 * count or inspect the children of a layer or ask which screens are open. Fades take simulated
 * time, so an expectation before an advance sees one under way and an expectation after it sees
 * the outcome. MapSideTest starts a new game for each of its tests.
 */
#include <gmock/gmock.h>

#include "engine/cover.h"
#include "rules/account/multiplayer.h"
#include "rules/items/inventory.h"
#include "rules/shop/inapp.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "screens/common/screen_effect.h"
#include "screens/shown_game.h"
#include "services/storage/cache.h"
#include "ui/layers.h"

namespace vastel {
namespace {

class ItemDialogTest : public testing::Test, protected ShownGame {};

TEST_F(ItemDialogTest, aListOfItemsFollowsItsEntries) {
  // The result counts every child of the dialog's group, fixed parts included, so only differences
  // between calls tell the number of rows. With f fixed parts, two entries give f + 2, three give
  // f + 3 and none gives f. The dialog is reopened without being closed, so rows left from an
  // earlier list would spoil the sums.
  const auto show = [&](std::initializer_list<const char*> ids) {
    Value list = Value::table();
    for (const char* id : ids) list.push(Value::list({id, 20000}));
    main::interface->open("dialog_item_icon_list", Value::record({{"title", "Title"}, {"itemList", list}}));
    engine::advance(1000);
    return screen("dialog_item_icon_list").group.as<engine::Group>()->children().size();
  };
  const size_t two = show({"axe", "rope"});
  EXPECT_EQ(show({"rope", "flour", "salt"}), two + 1);
  EXPECT_EQ(show({}), two - 2);
}

// ---- What lies over the map, and the bar below it

class MapSideTest : public testing::Test, protected ShownGame {
 protected:
  MapSideTest() { main::game->start({.isNew = true, .hardId = "easy"}); }

  static size_t count(const char* layer) { return main::graphic->getLayer(layer)->children().size(); }
  static Widget top(const char* layer) { return Widget(main::graphic->getLayer(layer)->children().back()); }
  // Firings of the master timer that reach the effects.
  static void tick() {
    main::screenEffect->tick10();
    engine::advance(1100);
  }
};

TEST_F(MapSideTest, bloodClosesInBelowHalfOfTheHealth) {
  const size_t before = count("ui_effect");
  // The aperture is the health as a share of half the maximum, not of the whole. With a maximum of
  // 100, a share of 0.5 sets the health to 25 and expects an aperture of 0.5. Exactly half the
  // health adds no effect yet.
  const double half = main::calculate->get("hpMax").number() / 2;
  main::character->edit("hp", half);
  tick();
  EXPECT_EQ(count("ui_effect"), before);
  for (const double share : {0.98, 0.5, 0.1}) {
    main::character->edit("hp", half * share);
    tick();
    ASSERT_EQ(count("ui_effect"), before + 1);
    const engine::Effect* iris = top("ui_effect")->paint()->effect();
    ASSERT_TRUE(iris);
    EXPECT_NEAR(iris->get("aperture"), share, 1e-6);
  }
  main::character->edit("hp", 100);
  tick();
  EXPECT_EQ(count("ui_effect"), before);
}

TEST_F(MapSideTest, theNightIsDarkAndALightTakesItsPlace) {
  screenEffects().create();
  const auto& children = main::graphic->getLayer("map_effect")->children();
  // create() leaves the fire as the last child and the night just before it; another order there
  // would swap these two handles.
  const Widget fire(children.back()), night(children[children.size() - 2]);
  main::cache->edit({"weather", "effect", "timeLight"}, 0.0);
  main::calculate->clearAll();
  screenEffects().updateLight(0);
  const double light = main::calculate->get("dayLight").number();
  // Darkness is 0.85 * (1 - light), so 0.85 at light 0 and 0.17 at light 0.8. The fire must later
  // show the same alpha, from this same reading of the light.
  EXPECT_NEAR(night->alpha, 0.85 - 0.85 * light, 1e-9);
  EXPECT_TRUE(night->isVisible);
  EXPECT_FALSE(fire->isVisible);

  main::cache->edit({"perk", "effect", "heroLight"}, 0.5);
  main::calculate->clearAll();
  screenEffects().updateLight(0);
  EXPECT_FALSE(fire->isVisible) << "he sees more, but throws no light";
  main::inventory->putItemTo({.id = "fireplace", .quantity = 1});
  main::calculate->clearAll();
  screenEffects().updateLight(0);
  EXPECT_FALSE(night->isVisible);
  EXPECT_TRUE(fire->isVisible);
  EXPECT_NEAR(fire->alpha, 0.85 - 0.85 * light, 1e-9);
}

TEST_F(MapSideTest, cloudsGiveWayToWeatherOnceTheyAreGone) {
  const auto overlays = [&] { return count("map_effect"); };
  const size_t none = overlays();
  const auto weather = [](const Value& id) {
    main::character->edit("weather", id ? Value::record({{"id", id}, {"duration", 1e9}}) : Value());
    main::screenEffect->update();
  };
  main::setting->edit("graphic", "ultra");
  weather({});
  const Widget clouds = top("map_effect");
  EXPECT_EQ(overlays(), none + 1);
  // The clouds are still fading in, so this update cannot start the change. Once that fade has
  // ended, the next update fades them out, and only when they are gone does the rain begin its own
  // fade, which needs one more advance to reach alpha 1.
  weather("rain");
  EXPECT_EQ(top("map_effect"), clouds) << "one fade at a time";
  engine::advance(1100);
  EXPECT_NEAR(clouds->alpha, 0.03, 1e-6) << "he stands below them";
  main::screenEffect->update();
  engine::advance(1100);
  EXPECT_FALSE(clouds);
  const Widget rain = top("map_effect");
  EXPECT_EQ(overlays(), none + 1);
  engine::advance(1100);
  EXPECT_EQ(rain->alpha, 1);
  weather("fog");
  engine::advance(1100);
  EXPECT_FALSE(rain) << "another weather is another picture";
  main::setting->edit("graphic", "low");
  main::screenEffect->update();
  EXPECT_EQ(overlays(), none);
}

TEST_F(MapSideTest, theMachineRestsUnderThePauseAndEveryPageOfTheMenu) {
  for (const Key page : {"settings", "main_menu", "profile_menu", "game_new"}) {
    // From the second round on, this also shows that closing the previous page removed its cover.
    EXPECT_FALSE(engine::findCover()) << "before " << page.text();
    main::interface->open(page);
    EXPECT_TRUE(engine::findCover()) << "under " << page.text();
    main::interface->close(page);
  }
}

TEST_F(MapSideTest, theBarOpensOneCategoryAtATimeAndRefusesEmptyOnes) {
  Value seen;
  for (const char* id : {"game_bottom", "disease_list", "panel_list"}) screens().remove(id);
  // The bar's update copies its categoryId into seen, so seen holds the category the bar was last
  // told of.
  screens().init(
      {.id = "game_bottom", .isOpen = true, .update = [&](Screen& bar) { seen = bar("categoryId"); }});
  for (const char* id : {"quest_list", "disease_list", "panel_list"}) screens().init({.id = id});
  main::interface->openCategory("quest_list", "quest");
  EXPECT_FALSE(main::interface->isOpen("quest_list")) << "there is no bar yet";
  main::interface->open("game_bottom");
  main::interface->openCategory("quest_list", "quest");
  EXPECT_TRUE(main::interface->isOpen("quest_list"));
  EXPECT_EQ(seen, Value("quest"));
  EXPECT_FALSE(main::interface->checkOpenCategory("quest_list", "quest")) << "a second press closes it";
  main::interface->openCategory("panel_list", "character");
  EXPECT_FALSE(main::interface->isOpen("quest_list"));
  EXPECT_FALSE(main::interface->checkOpenCategory("panel_list", "character"));
  EXPECT_TRUE(main::interface->checkOpenCategory("disease_list", "character"));

  // checkOpenCategory agreed to this page, yet openCategory refuses it for being empty. The
  // panel's category is given up too, so the bar ends with none.
  main::interface->openCategory("disease_list", "character");
  EXPECT_FALSE(main::interface->isOpen("disease_list"));
  EXPECT_EQ(animations().texts("warning").size(), 1u);
  EXPECT_TRUE(seen.isNothing());
}

TEST_F(MapSideTest, aShutShopSaysWhyAndNeverLeavesThePlayerWaiting) {
  screens().init({.id = "game_bottom", .isOpen = true});
  for (const char* id : {"shop", "loading"}) screens().init({.id = id});
  screens().init({.id = "message", .takes = {"title", "text", "notBackClose"}});
  main::interface->open("game_bottom");
  main::multiplayer->hero.setUserId(0);
  main::inapp.make();  // which has heard of no products
  main::interface->openCategory("shop", "shop");
  EXPECT_FALSE(main::interface->isOpen("shop"));
  EXPECT_TRUE(main::interface->isOpen("message"));
  EXPECT_TRUE(main::interface->isOpen("loading"));
  // Nothing in the test answers the wait for products, so the loading screen has to end by itself
  // within this time.
  engine::advance(30000);
  EXPECT_FALSE(main::interface->isOpen("loading"));
}

}  // namespace
}  // namespace vastel
