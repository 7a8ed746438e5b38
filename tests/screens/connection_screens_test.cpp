/*
 * Plays the online screens as a user would: choosing a player nearby, changing a name and
 * switching servers. The fixture starts an online game first, and its helpers tap widgets, run
 * buttons by id and type names, each followed by the simulated time or the reading a test needs.
 * Results are read from the screens and from the shared objects under main.
 */
#include <gmock/gmock.h>

#include "base/text.h"
#include "online_game.h"
#include "rules/account/profile.h"
#include "rules/shop/inapp.h"
#include "rules/shop/test_store.h"
#include "screens/shown_game.h"
#include "services/storage/cache.h"

namespace vastel {
namespace {

class OnlineScreens : public testing::Test, protected ShownGame {
 protected:
  OnlineScreens() { startOnlineGame(); }
  static void tap(const Widget& widget) {
    tapAt(obj::getObjXY(widget));
    engine::advance(500);
  }
  // Runs the button found by its id directly, without a touch at its position as in tap().
  static void press(Key id) {
    main::button->run(main::button->getObj(id));
    engine::advance(100);
  }
  static void typeName(const char* name) {
    const Widget input = screen("online_set_name")["input"];
    input.setText("");
    input.startEditing();
    engine::typeText(name);
  }
  static std::string status() { return screen("online_set_name")["status"].getText(); }
};

TEST_F(OnlineScreens, TheLastPlayerTappedIsTheOneChosen) {
  // Far stands at 0.1 and must not be listed, which leaves two rows, Bob's and then Eve's.
  Neighbour bob("Bob", 0.001), eve("Eve", 0.002), far("Far", 0.1);
  lookAround();
  Value chosen;
  const Value confirm = callback([&](const Value&) { chosen = screen("player_choose")("playerId"); });
  main::interface->open("player_choose", Value::record({{"title", "Who?"}, {"actionConfirm", confirm}}));
  engine::advance(100);
  const std::vector<Widget> rows = ScrollWidget(screen("player_choose")["list"]).rows();
  ASSERT_EQ(rows.size(), 2u);
  tap(rows[0]);
  tap(rows[1]);
  EXPECT_TRUE(!rows[0]["light"]->isVisible && rows[1]["light"]->isVisible);
  press("player_choose_confirm");
  EXPECT_EQ(chosen.whole(), eve.id);
  EXPECT_FALSE(isOpen("player_choose"));
}

TEST_F(OnlineScreens, ANameIsTakenOnlyAsItWasChecked) {
  // A store that never answers keeps the purchase pending, so the test can look at what was stored
  // for it.
  useTestStore({.answer = engine::FakeOptions::Answer::never});
  Value(main::inapp->get("nick_change")).set("localizedPrice", "99 ₽");
  const Neighbour bob("Bob");
  main::interface->open("online_set_name");
  typeName("Bob");
  press("osn_verify");
  EXPECT_EQ(status(), tr("nameNotAvailable"));
  typeName("Vera");
  press("osn_verify");
  EXPECT_EQ(status(), tr("nameAvailable"));
  // Only "Vera" has been checked at this point, so setting "Verochka" must be refused until it is
  // verified itself.
  typeName("Verochka");
  press("osn_set_name");
  ASSERT_TRUE(isOpen("online_set_name"));
  EXPECT_EQ(status(), tr("nameCheckAvailable"));
  press("osn_verify");
  press("osn_set_name");
  EXPECT_EQ(main::multiplayer->hero.getUserName().str(), "Verochka");
  EXPECT_FALSE(main::cache->get("buyPurchaseId"));

  main::interface->open("online_set_name");
  EXPECT_THAT(screen("online_set_name")["price"].getText(), testing::EndsWith("99 ₽"));
  typeName("Nadya");
  press("osn_verify");
  press("osn_set_name");
  // The first name cost nothing; this second one starts a purchase, and the new name waits in the
  // profile meanwhile.
  EXPECT_EQ(main::cache->get("buyPurchaseId").text(), "nick_change");
  EXPECT_EQ(main::profile->get("nameNew").text(), "Nadya");
}

TEST_F(OnlineScreens, WithoutAStoreEveryChangeOfNameIsFree) {
  for (const char* name : {"Vera", "Nadya"}) {
    main::interface->open("online_set_name");
    typeName(name);
    press("osn_verify");
    press("osn_set_name");
    EXPECT_EQ(main::multiplayer->hero.getUserName().str(), name);
  }
}

TEST_F(OnlineScreens, TheChosenServerIsJoinedWhenTheGameGoesOn) {
  const Value first = main::setting->getOnlineSetting();
  main::interface->open("settings");
  tap(screen("settings")["pause_server_plus"]);
  const std::string second = screen("settings")["pause_server"].getText();
  EXPECT_NE(second, first["visible_name"].str());
  // Choosing a server changes only the name on display. The old connection lasts until the game is
  // resumed, then drops, and the new one is up within 2000.
  EXPECT_TRUE(main::multiplayer->isConnected());
  press("pause_resume");
  EXPECT_FALSE(main::multiplayer->isConnected());
  engine::advance(2000);
  EXPECT_TRUE(main::multiplayer->isConnected());
  EXPECT_EQ(main::setting->getOnlineSetting()["visible_name"].str(), second);
}

}  // namespace
}  // namespace vastel
