/*
 * Releases keys with Shift held and turns the wheel in a running easy game, then reads back which
 * screens are open and how far the map has scaled. The constructor turns GOOGLE_PC off before the
 * controls are initialised and makes trowle last, once map and game stand. After a key or a wheel
 * turn a second of engine time passes before the result is read.
 */
#include <gtest/gtest.h>

#include "base/constants.h"
#include "engine/device.h"
#include "rules/survivor/game.h"
#include "screens/control/control.h"
#include "screens/editor/trowle.h"
#include "screens/map/world_map.h"
#include "shown_game.h"
#include "ui/button.h"

// Shift with a key, and the wheel, in a test build for phones.
namespace vastel {
namespace {

class DeveloperKeys : public testing::Test, protected ShownGame {
 protected:
  DeveloperKeys() {
    GOOGLE_PC = false;
    main::control.make().initAll();  // without the wheel of the PC build
    main::map.make<WorldMap>();
    worldMap().create();
    main::game->start({.isNew = true, .hardId = "easy"});
    engine::advance(2000);
    main::trowle.make();
  }
  static void release(std::string_view key) {
    engine::keys.send({.key = key, .isDown = false, .isShift = true});
    engine::advance(1000);
  }
};

TEST_F(DeveloperKeys, LettersOpenTheirScreens) {
  for (const auto& [key, id] : {std::pair<const char*, Key>{"i", "inventory"},
                                {"l", "droplist"},
                                {"c", "recipe_list"},
                                {"q", "quest_list"},
                                {"s", "shop"},
                                {"p", "settings"}}) {
    release(key);
    EXPECT_TRUE(screens().isOpen(id)) << key;
    screens().close(id);
  }
  // One key both opens and closes: the first release must leave the global map open, the second
  // closed.
  for (const bool isOpen : {true, false}) {
    release("g");
    EXPECT_EQ(worldMap().global.checkOpen(), isOpen);
  }
}

TEST_F(DeveloperKeys, SignsAndTheWheelZoomTheMap) {
  const auto growthBy = [](const std::function<void()>& act) {
    const double before = worldMap().scale();
    act();
    engine::advance(1000);
    return worldMap().scale() / before;
  };
  const auto turn = [](double wheel) {
    engine::moveMouse({.kind = engine::MouseEvent::Kind::wheel, .wheel = wheel});
  };
  // Each factor is measured against the scale just before it, so the steps multiply: after minus
  // and plus the map stands at 0.5 * 1.5 = 0.75 of its first scale, not back at 1.
  EXPECT_NEAR(growthBy([] { release("-"); }), 0.5, 0.01);
  EXPECT_NEAR(growthBy([] { release("+"); }), 1.5, 0.01);
  EXPECT_NEAR(growthBy([&] { turn(1); }), 0.8, 0.01);
  // A wheel value of 0 counts as the enlarging direction.
  EXPECT_NEAR(growthBy([&] { turn(0); }), 1.2, 0.01);
}

TEST_F(DeveloperKeys, AnAlertWithoutWordsSaysSo) {
  std::string shown;
  engine::device().onAlert = [&](const std::string& title, const std::string& message) {
    shown = title + " " + message;
    return 1;
  };
  engine::showAlert("", "", {});
  // The handler refers to the local string, so it has to go before the test returns.
  engine::device().onAlert = {};
  EXPECT_EQ(shown, "empty empty");
}

}  // namespace
}  // namespace vastel
