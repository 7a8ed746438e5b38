/*
 * Works the moderator's screens the way a person would, by tapping widgets and typing into fields,
 * against a server that the test runs itself. Other players are Neighbour objects with their own
 * connection, so an action is checked twice: by what the moderator's screens show, and by whether
 * the neighbour can still speak, sign in or take a gift. Each test begins with enter, which signs
 * in at a moderator level and opens the chat from which the other screens are reached.
 */
#include <gtest/gtest.h>

#include "base/text.h"
#include "moderator_on_duty.h"
#include "shown_game.h"

namespace vastel {
namespace {

class ModerationTest : public testing::Test, protected ShownGame {
 protected:
  static void enter(int level) {
    startAsModerator(level);
    main::interface->open("moder_chat");
  }
  // Taps at a share of the widget's width, halfway down, then gives 1200 ms for the server's
  // answer and the change of screen. The assertion on a missing widget leaves only this helper;
  // the test itself goes on.
  static void tap(const Widget& widget, double share = 0.5) {
    ASSERT_TRUE(widget);
    const engine::Rect bounds = widget->screenBounds();
    tapAt({bounds.x + bounds.width * share, bounds.y + bounds.height / 2});
    engine::advance(1200);
  }
  // A closed screen is reported as a failure and yields an empty widget, so the screen is not
  // searched when it is not there.
  static Widget find(Key id, Key widget) {
    EXPECT_TRUE(isOpen(id)) << id.text();
    return isOpen(id) ? screen(id)[widget] : Widget();
  }
  static void tap(Key id, Key widget) { tap(find(id, widget)); }
  // The field is emptied first because typed text is added to what it holds, and tapped before
  // typing so that the keys go to it.
  static void type(Key id, Key field, const std::string& text) {
    find(id, field).setText("");
    tap(id, field);
    engine::typeText(text);
  }
  static std::vector<Widget> rows(Key id, Key list = "list") { return ScrollWidget(find(id, list)).rows(); }
  // Joins the texts that are direct children of the row, in their order and with nothing between
  // them; texts inside nested groups are left out.
  static std::string textOf(const Widget& row) {
    std::string text;
    for (const auto& child : row.as<engine::Group>()->children())
      if (Widget(child).as<engine::Text>()) text += Widget(child).getText();
    return text;
  }
  static void lookUp(const std::string& name) {
    tap("moder_chat", "mc_player");
    type("input_dialog", "nativeText", name);
    tap("input_dialog", "confirm");
  }
  // The text is read first, since confirming closes the message.
  static std::string dismissMessage() {
    const std::string text = find("message", "text").getText();
    tap("message", "confirm");
    return text;
  }
};

TEST_F(ModerationTest, AModeratorMutesBansAndUnbansThroughHisScreens) {
  enter(1);
  Neighbour bob("Bob");
  EXPECT_FALSE(find("moder_chat", "mc_devicelist")->isVisible);
  lookUp("Bob");
  EXPECT_FALSE(find("moder_player_info", "mpa_gift")->isVisible);
  tap("moder_player_info", "mpa_mute");
  // The first three tries must be refused and leave the form open for the next: a reason of five
  // letters, no duration, and zero minutes. Only the fourth mutes him. The reason is Cyrillic, so
  // five letters are ten bytes in UTF-8 and would pass if bytes were counted.
  for (const auto& [reason, minutes] :
       {std::pair{"ругал", "5"}, {"ругань", ""}, {"ругань", "0"}, {"ругань", "5"}}) {
    type("moder_player_ban", "reason", reason);
    type("moder_player_ban", "duration", minutes);
    tap("moder_player_ban", "mpb_yes");
  }
  EXPECT_EQ(dismissMessage(), tr("systemMessage.system_player_muted"));
  EXPECT_EQ(bob.say("Hello"), "[system_you_muted]");

  tap("moder_chat", "mc_mutelist");
  tap(rows("moder_mutelist").at(0));
  EXPECT_EQ(find("moder_player_info", "mpa_mute")["text"].getText(), tr("unmute"));
  tap("moder_player_info", "mpa_ban");
  type("moder_player_ban", "reason", "went on");
  tap("moder_player_ban", "mpb_yes");
  EXPECT_EQ(dismissMessage(), tr("systemMessage.system_player_baned"));
  EXPECT_FALSE(bob.signIn(ownServer()));

  tap("moder_mutelist", "buttonClose");
  tap("moder_chat", "mc_banlist");
  // The mute is lifted first and the ban second, both from the ban list, so Bob must still be
  // listed there after the first round and gone after the second.
  for (const Key pardon : {Key("mpa_mute"), Key("mpa_ban")}) {
    tap(rows("moder_banlist").at(0));
    EXPECT_NE(find("moder_player_info", "text").getText().find(": went on | "), std::string::npos);
    tap("moder_player_info", pardon);
    tap("confirm", "confirm");
    dismissMessage();
  }
  EXPECT_TRUE(rows("moder_banlist").empty() && find("moder_banlist", "notData")->isVisible);
  EXPECT_TRUE(bob.signIn(ownServer()));
  EXPECT_EQ(bob.say("Hello"), "Hello");

  tap("moder_banlist", "buttonClose");
  // The game stays paused as long as the chat is open, even when the screens above it have closed.
  EXPECT_TRUE(main::game->checkPause());
  tap("moder_chat", "buttonClose");
  EXPECT_FALSE(main::game->checkPause());
}

TEST_F(ModerationTest, AListTurnsItsPagesAndIsSearchedWhole) {
  enter(2);
  banCrowd(26, 1);
  tap("moder_chat", "mc_banlist");
  // 26 bans make a page of 25 and a page of one. Both arrows go round: next from the last page
  // leads to the first, and previous from the first to the last.
  const std::pair<Key, const char*> turns[] = {
      {"mb_next", "26 - 26"}, {"mb_next", "1 - 25"}, {"mb_prev", "26 - 26"}, {"mb_prev", "1 - 25"}};
  for (const auto& [arrow, range] : turns) {
    tap("moder_banlist", arrow);
    EXPECT_EQ(find("moder_banlist", "page").getText(), range);
  }
  // Two letters do not start a search yet, so the full page stays; the third makes "p10" and
  // leaves one row. The newest ban comes first, so P10 is number 26 - 10 + 1 = 17, and it keeps
  // that number when found.
  type("moder_banlist", "search", "p1");
  EXPECT_EQ(rows("moder_banlist").size(), 25u);
  engine::typeText("0");
  ASSERT_EQ(rows("moder_banlist").size(), 1u);
  EXPECT_TRUE(textOf(rows("moder_banlist")[0]).starts_with("17. P10"));
  tap("moder_banlist", "mb_clear");
  EXPECT_EQ(rows("moder_banlist").size(), 25u);

  tap("moder_banlist", "buttonClose");
  tap("moder_chat", "mc_moderator");
  type("input_dialog", "nativeText", "1");
  tap("input_dialog", "confirm");
  EXPECT_EQ(rows("moder_action_list", "banList").size(), 26u);
  tap(rows("moder_action_list", "banList").at(0));
  EXPECT_EQ(find("moder_player_info", "title").getText(), "P26 ");
}

TEST_F(ModerationTest, ADeviceIsBannedAndUnbannedFromItsList) {
  enter(2);
  Neighbour bob("Bob");
  tap("moder_chat", "mc_devicelist");
  tap("moder_device_list", "md_add");
  type("moder_device_ban", "reason", "cheating");
  // A device name with a space is refused and the form stays open; the second round enters Bob's
  // real one.
  for (const std::string& device : {std::string("two words"), bob.self.platformUid}) {
    type("moder_device_ban", "device", device);
    tap("moder_device_ban", "mdb_yes");
  }
  dismissMessage();
  EXPECT_FALSE(bob.signIn(ownServer()));
  tap("moder_chat", "mc_devicelist");
  tap(rows("moder_device_list").at(0));
  EXPECT_TRUE(find("moder_player_info", "text").getText().ends_with("1. device-of-Bob  -  !BAN!"));
  tap("moder_player_info", "buttonClose");
  // The row itself opens the player's details, while the button inside it lifts the ban.
  tap(rows("moder_device_list").at(0)["md_remove_device"]);
  tap("confirm", "confirm");
  dismissMessage();
  EXPECT_TRUE(bob.signIn(ownServer()));
}

TEST_F(ModerationTest, GiftsAreDeletedAndSentAgainAndTheHubIsNeverLost) {
  enter(2);
  Neighbour bob("Bob"), eve("Eve");
  for (const char* gift : {R"([["wood",3,[0]]])", R"([["wood",4,[0]]])"}) bob.give(eve.id, gift);
  lookUp("Bob");
  tap("moder_player_info", "mpa_gift");
  EXPECT_FALSE(isOpen("moder_chat"));
  // The newest gift is listed first, so this deletes the one of 4 wood. The gift of 3 is then sent
  // back to Bob, who had given it.
  tap(rows("moder_player_gift").at(0));
  tap("moder_gift_info", "mgi_delete");
  ASSERT_EQ(rows("moder_player_gift").size(), 1u);

  tap(rows("moder_player_gift")[0]);
  tap("moder_gift_info", "mgi_back");
  tap("confirm", "confirm");
  engine::advance(1000);
  ASSERT_EQ(bob.gifts.size(), 1u);
  EXPECT_EQ(bob.gifts[0].giftData, R"([["wood",3,[0]]])");

  tap("moder_player_gift", "mpg_next");
  tap(rows("moder_player_gift").at(0));
  tap("moder_gift_info", "mgi_delete_all");
  tap("confirm", "confirm");
  EXPECT_EQ(dismissMessage(), tr("moder.giftsDeleted"));
  // Bob's client still lists the gift, but the server no longer lets him take it.
  EXPECT_FALSE(bob.take(bob.gifts[0].giftId));
  EXPECT_TRUE(isOpen("moder_chat"));
}

TEST_F(ModerationTest, ALineOfTheChatLeadsToItsRemovalAndToItsAuthorsHistory) {
  enter(2);
  Neighbour bob("Bob");
  for (int line = 1; line <= 30; ++line) bob.say("line " + std::to_string(line));
  engine::advance(1000);
  tap(rows("moder_chat").back());
  EXPECT_EQ(find("moder_message_info", "text").getText(), "Bob line 30");
  tap("moder_message_info", "mmi_delete");
  dismissMessage();
  EXPECT_EQ(bob.removals.size(), 1u);

  tap(rows("moder_chat").at(28));
  tap("moder_message_info", "mmi_info");
  tap("moder_player_info", "mpa_message");
  ASSERT_EQ(rows("moder_player_chat").size(), 29u);
  EXPECT_TRUE(textOf(rows("moder_player_chat")[0]).ends_with("   Bob:  line 1"));
  // Rows that were still to come stay away from the next channel.
  for (const Key arrow : {Key("mpc_next"), Key("mpc_prev"), Key("mpc_prev")})
    main::button->run(find("moder_player_chat", arrow));
  // The three turns ran with no time between them: one forward and two back, which ends one
  // channel before the first. Only now can rows asked for on the way arrive.
  engine::advance(1000);
  EXPECT_EQ(find("moder_player_chat", "page").getText(), tr("personal"));
  EXPECT_TRUE(rows("moder_player_chat").empty());

  tap("moder_player_chat", "buttonClose");
  tap("moder_player_info", "mpa_change_name");
  type("input_dialog", "nativeText", "Robert");
  tap("input_dialog", "confirm");
  EXPECT_EQ(dismissMessage(), tr("moder.renamed", {{"name", "Robert"}}));
  // The new name must go to Bob and not to the moderator who typed it.
  EXPECT_NE(main::multiplayer->hero.getUserName(), Value("Robert"));
}

TEST_F(ModerationTest, ThePickersChangeWhereHeListens) {
  enter(1);
  Neighbour bob("Bob");
  tap("moder_chat", "mc_channel");
  tap("moder_channel", "mch_trade");
  type("moder_chat", "input", "No more nails");
  tap("moder_chat", "mc_send");
  ASSERT_FALSE(bob.lines.empty());
  EXPECT_EQ(bob.lines.back().channel, protocol::kTradeChannel);

  // To be called straight after the tap that changes server or language, while the loading screen
  // is still up; three more seconds must be enough to connect again.
  const auto reconnects = [] {
    EXPECT_TRUE(isOpen("loading"));
    engine::advance(3000);
    EXPECT_TRUE(main::multiplayer->isConnected() && !isOpen("loading"));
  };
  tap("moder_chat", "mc_server");
  tap(rows("moder_server").at(0));
  reconnects();
  tap("moder_chat", "mc_language");
  tap("moder_language", "ml_de");
  reconnects();
  EXPECT_EQ(find("moder_chat", "mc_language")["text"].getText(), "Deutsch");
}

}  // namespace
}  // namespace vastel
