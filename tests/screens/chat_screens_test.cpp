/*
 * Uses the chat, the small chat on the main screen, gifts to neighbours and parcels, in an online
 * game with a server of its own. Messages come either through hear, which hands them to the chat
 * controller directly, or by sending as a player would and looking at what a Neighbour received.
 * The screens catch up as engine time advances, so the helpers wait after each tap and each batch
 * of lines. Checks read the widgets and, where the server must agree, its accounts or the
 * neighbour's lists.
 */
#include <gmock/gmock.h>

#include "base/constants.h"
#include "base/text.h"
#include "online_game.h"
#include "rules/account/profile.h"
#include "rules/craft/craft_master.h"
#include "rules/level/level.h"
#include "screens/shown_game.h"
#include "services/storage/cache.h"
#include "test_items.h"

namespace vastel {
namespace {

class ChatScreens : public testing::Test, protected ShownGame {
 protected:
  // The rules count as read, so that opening the chat does not bring them up first; the test of
  // the rules takes this back. Screens left open by the start are closed, as they would catch the
  // taps.
  ChatScreens() {
    startOnlineGame();
    main::level->editHeroValue("levelMax", 20);
    main::profile->edit("rulesWasRead", 1);
    main::interface->closeAll();
  }
  static void tap(const Widget& widget) {
    tapAt(obj::getObjXY(widget));
    engine::advance(500);
  }
  static ScrollWidget list(Key id = "chat") { return ScrollWidget(screen(id)["list"]); }
  // Both ends are included, and the number serves as id and as text, so a line can be deleted by
  // the number it shows.
  static void hear(int first, int last) {
    for (int id = first; id <= last; ++id)
      main::multiplayer->chatController.processMessage({id, 7, "Eve", 1, "Line " + std::to_string(id)});
    engine::advance(1000);
  }
  // Measures from centre to centre: a row less than half the list's height away is in view.
  static bool isInView(const Widget& row) {
    return std::abs(obj::getObjXY(row).y - obj::getObjXY(list()).y) < list().getHeight() / 2;
  }
};

TEST_F(ChatScreens, TheGameStandsWhileTheChatIsOpenAndTheRulesComeUntilConfirmed) {
  // The empty value undoes what the fixture set, so that the rules come up once more.
  main::profile->edit("rulesWasRead", {});
  tap(screen("chat_mini")["list"]);
  ASSERT_TRUE(isOpen("chat_rule"));
  EXPECT_TRUE(main::game->checkPause());
  // The last row of the rules is the one that confirms them.
  tap(list("chat_rule").rows().back());
  tap(screen("chat")["buttonClose"]);
  EXPECT_FALSE(main::game->checkPause());
  // This pause belongs to nobody's screen, so closing all of them has to leave it standing.
  main::game->timePause();
  main::interface->closeAll();
  EXPECT_TRUE(main::game->checkPause()) << "a closed chat ends nobody's pause";
  main::interface->open("chat");
  EXPECT_FALSE(isOpen("chat_rule"));
}

TEST_F(ChatScreens, TheListFollowsAtItsEndAndElseKeepsItsLinesInPlace) {
  main::interface->open("chat");
  hear(1, 2);
  tap(list().rows()[0]["name"]);
  EXPECT_EQ(screen("chat")["input"].getText(), "");
  hear(3, 60);
  EXPECT_TRUE(isInView(list().rows().back()));

  // Halfway up, the list is no longer at its end and must stop following new lines.
  list().setScrollPosY(list().getScrollPosY() / 2);
  const Widget read = list().rows()[30];
  const double y = obj::getObjXY(read).y;
  // Two lines go from above the one being read and one from below, and five more arrive. Without a
  // correction of the scroll position, the loss above would move the line on the screen.
  for (const int gone : {1, 2, 60}) main::multiplayer->chatController.deleteSpecificMessage(gone);
  hear(61, 65);
  EXPECT_NEAR(obj::getObjXY(read).y, y, 1);
  tap(read["name"]);
  EXPECT_EQ(screen("chat")["input"].getText(), "/to Eve /m ");

  // Back at the end, the list follows again.
  list().scrollBottom();
  hear(66, 70);
  EXPECT_TRUE(isInView(list().rows().back()));
}

TEST_F(ChatScreens, ARefusedPrivateLineStaysInTheFieldAndSelectsItsChannel) {
  Neighbour bob("Bob");
  main::interface->open("chat");
  const Widget input = screen("chat")["input"];
  // The first line goes through and the second is refused, so Bob has one line. The refused text
  // must stay in the field, or the player would have to type it again.
  for (const char* text : {"Hello", "/to Bob /m Psst"}) {
    input.setText(text);
    tap(screen("chat")["chat_send"]);
  }
  EXPECT_EQ(bob.lines.size(), 1u);
  EXPECT_TRUE(isOpen("message"));
  EXPECT_EQ(input.getText(), "/to Bob /m Psst");
  EXPECT_TRUE(screen("chat")["channel_personal"].getPress());
}

TEST_F(ChatScreens, TheSmallChatFoldsAndOpensNothingForAnOldVersion) {
  tap(screen("chat_mini")["fold"]);
  EXPECT_TRUE(main::cache->get("isChatHide"));
  EXPECT_FALSE(isOpen("chat"));
  tap(screen("chat_mini")["fold"]);
  EXPECT_FALSE(main::cache->get("isChatHide"));
  // The new state is shown at the next refresh, hence the wait before the tap. From then on the
  // tap opens no chat.
  main::server->edit("isVersionOld", true);
  engine::advance(1000);
  tap(list("chat_mini"));
  EXPECT_EQ(list("chat_mini").rows()[0].getText(), tr("oldVersion"));
  EXPECT_FALSE(isOpen("chat"));
}

TEST_F(ChatScreens, ALongWordMakesNobodysLinesSmaller) {
  // The pointer is held across the new message, so the preview has to be updated in place and not
  // built anew.
  const auto* preview = list("chat_mini").rows()[0].as<engine::Text>();
  const double size = preview->style().size;
  // Two hundred letters without a space give no place to wrap at, so the word itself must be
  // broken over several lines at the same size.
  main::multiplayer->chatController.processMessage({1, 7, "Eve", 1, std::string(200, 'a')});
  engine::advance(1000);
  EXPECT_GT(preview->lineCount(), 3);
  EXPECT_EQ(preview->style().size, size);
}

TEST_F(ChatScreens, NobodyPassesForAnotherInTheRestOfALongLine) {
  hear(1, 1);
  std::string padded;
  // Long enough to wrap, and made so that a wrapped line could begin with Bob's name as if he had
  // spoken.
  for (int word = 0; word < 12; ++word) padded += "Bob: hello ";
  main::multiplayer->chatController.processMessage({2, 7, "Eve", 1, padded});
  engine::advance(1000);
  const auto& lines = list("chat_mini").rows()[0].as<engine::Text>()->lines();
  ASSERT_GT(lines.size(), 3u);
  for (size_t line = 0; line < lines.size(); ++line)
    EXPECT_EQ(lines[line].starts_with("Eve: "), line < 2) << lines[line];
  for (size_t line = 2; line < lines.size(); ++line) EXPECT_TRUE(lines[line].starts_with("\u00A0"));
}

TEST_F(ChatScreens, OnlyLongWorkHasTheChatBesideIt) {
  // The two sides of the limit: 29 minutes are too short for the chat beside the work, 30 are
  // enough.
  for (const int minutes : {29, 30}) {
    main::craftMaster->start({.event = Value::record({{"spendTime", minutes}})});
    ASSERT_TRUE(isOpen("craft_master"));
    EXPECT_EQ(isOpen("chat_search"), minutes == 30);
    main::craftMaster->stop();
    EXPECT_FALSE(isOpen("chat_search"));
  }
}

TEST_F(ChatScreens, AModeratorIsAskedForHisPinUntilItIsRight) {
  // The pin is set on the server and the level given to the hero as well, since the button and the
  // check of the pin lie on different sides.
  ownServer().accounts().setModerator(main::multiplayer->userId, 1, "4321");
  main::multiplayer->hero.setAccessLevel(1);
  main::interface->open("chat");
  tap(screen("chat")["chat_moder"]);
  // The wrong pin comes first. The ASSERT at the start of the second round shows that the dialog
  // asked again.
  for (const char* pin : {"1111", "4321"}) {
    ASSERT_TRUE(isOpen("input_dialog"));
    screen("input_dialog")["nativeText"].setText(pin);
    tap(screen("input_dialog")["confirm"]);
  }
  EXPECT_FALSE(isOpen("input_dialog"));
  EXPECT_TRUE(main::masterServer->pincode.isValid());
}

TEST_F(ChatScreens, TheGroundIsGivenToTheChosenNeighbour) {
  main::character->teleportToArea({.x = heroAt("x") + 0.05, .y = heroAt("y")});
  Neighbour bob("Bob");
  lookAround();
  main::interface->open("droplist");
  // With nothing on the ground there is nothing to give, and the button says so instead of asking
  // for a neighbour.
  main::button->run(screen("droplist")["droplist_gift"]);
  EXPECT_EQ(screen("message")["text"].getText(), tr("gifts.sendedNo"));
  main::interface->close("message");
  lay("soap", 3);
  main::button->run(screen("droplist")["droplist_gift"]);
  engine::advance(100);
  tap(list("player_choose").rows().at(0));
  tap(main::button->getObj("player_choose_confirm"));
  EXPECT_EQ(screen("message")["text"].getText(), tr("gift_done"));
  EXPECT_EQ(bob.gifts.size(), 1u);
}

TEST_F(ChatScreens, ParcelsAreListedByTheirTimeAndDiscardedOnlyWhenConfirmed) {
  Neighbour bob("Bob"), eve("Eve");
  bob.give(main::multiplayer->userId, R"([["soap",1,[0]]])");
  eve.give(main::multiplayer->userId, R"([["soap",5,[0]],["wood",7,[0]]])");
  // Bob's parcel came first, so entry 1 is Eve's. Its short time must bring it to the top of the
  // list.
  main::server->getGiftList()[1].set("timeLeft", 60);
  screens().openCategory("gift", "character");
  engine::advance(100);
  const Widget first = list("gift").rows().at(0), discard = screen("gift")["gift_delete"];
  // The 2 counts the kinds of things in the parcel, soap and wood, and not the twelve pieces.
  EXPECT_EQ(first["text"].getText(), "Eve (" + tr("item3") + " 2)");
  EXPECT_FALSE(discard->isVisible);
  tap(first);
  // In an area of type CITY the parcel cannot be taken: a message comes and both parcels stay in
  // the list.
  main::cache->edit("area", Value::record({{"areaType", CITY}}));
  tap(screen("gift")["gift_take"]);
  main::interface->close("message");
  // Cancel leaves both parcels, confirm removes the chosen one.
  for (const auto& [answer, left] : {std::pair(Key("cancel"), 2u), {Key("confirm"), 1u}}) {
    tap(discard);
    tap(screen("confirm")[answer]);
    EXPECT_EQ(list("gift").rows().size(), left);
  }
  EXPECT_EQ(screen("gift")["title"].getText(), tr("not_gift"));
  // Asks the server's own table as well, because the list on the screen could not tell a parcel
  // taken from one discarded.
  const Value taken = ownServer().accounts().database.row("SELECT count(*) AS n FROM gifts WHERE status = 1");
  EXPECT_EQ(taken["n"].whole(), 0) << "in the town he could not take it";
}

}  // namespace
}  // namespace vastel
