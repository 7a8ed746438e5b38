/*
 * Plays signing in and starting a new game through the screens, with the store flag, services and
 * save files arranged beforehand.
 */
#include <gtest/gtest.h>

#include "base/constants.h"
#include "engine/services.h"
#include "rules/account/server.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "shown_game.h"

namespace vastel {
namespace {

class AccountScreensTest : public testing::Test, protected ShownGame {
 protected:
  static void tap(const Widget& widget) {
    // Aims at the middle of the widget on screen: x 100 with width 40 is tapped at 120.
    const engine::Rect bounds = widget->screenBounds();
    tapAt({bounds.x + bounds.width / 2, bounds.y + bounds.height / 2});
    engine::advance(1000);
  }
};

TEST_F(AccountScreensTest, RustoreSignsInByItsOwnButtons) {
  RUSTORE = true;
  // Flag, services and the missing profile must be settled before launch.
  engine::services() = engine::fakeServices();
  engine::removeFile("profile.txt");
  launch();
  engine::advance(3100);  // the wait for the store's prices
  main::interface->open("main_menu");
  tap(screen("main_menu")["mm_login_account"]);
  ASSERT_TRUE(main::interface->isOpen("vk_auth"));
  tap(screen("vk_auth")["gg"]);
  EXPECT_EQ(main::server->get("login").text(), "test");
  EXPECT_FALSE(main::interface->isOpen("vk_auth"));
  EXPECT_FALSE(screen("main_menu")["mm_login_account"]->isVisible);
}

TEST_F(AccountScreensTest, NobodyIsWipedOutWhomTheCloudHasBroughtSinceNewGameWasPressed) {
  main::game->start({.isNew = true, .hardId = "easy"});
  quit();
  launch();
  // With both local saves gone, the menu lets a new game begin; hearServer then runs while
  // game_new is open, so the start button must ask for confirmation instead of overwriting.
  for (const char* file : {"data_1.txt", "data_1_backup.txt"}) engine::removeFile(file);
  main::interface->open("main_menu");
  press("mm_new_game");
  ASSERT_TRUE(main::interface->isOpen("game_new"));
  hearServer();
  press("difficult_start");
  EXPECT_TRUE(main::interface->isOpen("confirm") && main::interface->isOpen("game_new"));
}

}  // namespace
}  // namespace vastel
