/*
 * Checks where links of the game lead: to an address from the server's config, or to a document
 * inside the game. Each test writes server.lua and has the config read again before it asks for a
 * page. The device's opening of addresses is replaced by a recorder, whose answer says whether a
 * browser was there.
 */
#include <gtest/gtest.h>

#include <utility>

#include "base/constants.h"
#include "fixture.h"
#include "rules/account/server.h"
#include "screens/common/game_screens.h"
#include "ui/screen.h"

namespace vastel {
namespace {

class PagesTest : public testing::Test, protected HeadlessGame {
 protected:
  PagesTest() {
    main::interface.make<GameScreens>();
    ScreenModule::defineAll();
    // Holds this test by its pointer, so the destructor has to take it off the device again. It
    // reads hasBrowser at each call, which lets a test lose the browser midway.
    engine::device().onOpenUrl = [this](const std::string& url) {
      return visited.push_back(url), hasBrowser;
    };
  }
  ~PagesTest() override {
    TEST_BUILD = wasTestBuild;
    engine::device().onOpenUrl = {};
  }
  static Screen* shown(Key id) { return vastel::screens().screen(id); }

  // The former value is kept here and put back by the destructor, or later tests would run with
  // the changed one.
  bool wasTestBuild = std::exchange(TEST_BUILD, true);  // reads the working copy of a list
  std::vector<std::string> visited;
  bool hasBrowser = true;
};

TEST_F(PagesTest, AnAddressTakesThePlaceOfTheGamesOwnDocument) {
  engine::writeFile(
      "server.lua",
      R"(return {pageTable= {privacy= {ru= "https://example.org/ru", en= "https://example.org/en"}}})");
  main::server->config.init();
  // German has no entry in the table, so the second round falls back to the English address.
  for (const char* language : {"ru", "de"}) {
    main::setting->edit("language", language);
    main::server->goPrivacyPolicy();
  }
  EXPECT_EQ(visited, (std::vector<std::string>{"https://example.org/ru", "https://example.org/en"}));
  EXPECT_FALSE(shown("message"));

  // The address is still known, but opening it fails: a message comes, not the game's own
  // document.
  hasBrowser = false;
  main::server->goPrivacyPolicy();
  EXPECT_TRUE(shown("message"));
  EXPECT_FALSE(shown("document"));

  // The config gives no address for the licence, so here the document is shown.
  main::server->goLicense();
  ASSERT_TRUE(shown("document"));
  EXPECT_EQ((*shown("document"))["title"].getText(), "Terms of Use");
}

TEST_F(PagesTest, ThePauseLinksOnlyToPagesThatThereAre) {
  engine::writeFile("server.lua",
                    R"(return {pageTable= {discord= "https://example.org/discord", social= ""}})");
  main::server->config.init();
  main::interface->open("settings");
  EXPECT_TRUE((*shown("settings"))["pause_discord"]);
  EXPECT_FALSE(shown("settings")->find("pause_social"));
}

}  // namespace
}  // namespace vastel
