/*
 * Plays chat through a headless game that is signed in to a local server, and checks what the
 * player and others get to see. Lines go in by sendMessage or from a second client, and come out
 * in the message list of a channel, in the other client's lines or as texts of animations. Time
 * moves only by engine::advance here, so a line must be given time before it is looked for. Some
 * tests skip the server and hand events straight to the listener.
 */
#include <gmock/gmock.h>

#include "base/constants.h"
#include "base/text.h"
#include "fixture.h"
#include "online_game.h"
#include "rules/account/profile.h"
#include "rules/craft/craft.h"
#include "rules/level/level.h"
#include "rules/online/chat.h"
#include "services/storage/setting.h"
#include "services/texts/language.h"
#include "test_items.h"

namespace vastel {
namespace {

using testing::ElementsAre;
using testing::IsEmpty;

class ChatTest : public testing::Test, protected HeadlessGame {
 protected:
  // Level 20 is the lowest that may write. With 19 the refusal test gets onlineBlockedByLevel with
  // num 20.
  ChatTest() {
    startOnlineGame();
    main::level->editHeroValue("levelMax", 20);
  }
  static std::vector<std::string> lines(Key channel = "common") {
    std::vector<std::string> all;
    for (const Value& line : main::server->getMessageList(channel).items())
      all.push_back(line["textChat"].str());
    return all;
  }
  // The advance gives the line and any answer time to travel, so a caller can look at the lists at
  // once.
  static void say(const std::string& text) {
    main::server->sendMessage(text);
    engine::advance(100);
  }
  static std::string me() { return main::multiplayer->hero.getUserName().str(); }
  static size_t played(const char* id) { return animations().texts(id).size(); }
};

TEST_F(ChatTest, APlayersLineIsShownOnceInItsChannelAndDoesNotShout) {
  Neighbour bob("Bob");
  // The capitals come back as an ordinary sentence, and the invisible U+2063 at the end is gone
  // both in his own list and at Bob's.
  say("ЭЙ, ЛЮДИ\u2063");
  bob.say("Selling", protocol::kTradeChannel);
  EXPECT_THAT(lines(), ElementsAre(me() + " Эй, люди"));
  EXPECT_THAT(lines("trade"), ElementsAre("Bob Selling"));
  EXPECT_EQ(bob.lines.front().message, "Эй, люди");
  say("/help me");
  EXPECT_EQ(lines().back(), "Vastel " + tr("systemMessage.system_no_such_command"));
}

TEST_F(ChatTest, OnlyAnothersPrivateLineIsNew) {
  Neighbour bob("Bob");
  // He looks at another channel meanwhile, so an arriving private line would count as unread. His
  // own must not.
  main::server->edit("curChannel", "trade");
  say("/to Bob /m Psst");
  EXPECT_FALSE(main::server->get("isPrivateNew"));
  bob.say("/to " + me() + " /m What?", protocol::kPersonalChannel);
  EXPECT_THAT(lines("personal"), ElementsAre(me() + " -> Bob Psst", "Bob -> " + me() + " What?"));
  EXPECT_TRUE(main::server->get("isPrivateNew"));

  // Stopping empties the list, and the new connection brings both lines back. The flag was true
  // before the stop, so it has to be cleared as well as not set again by the old lines.
  main::multiplayer->stopConnectionServer();
  EXPECT_THAT(lines("personal"), IsEmpty());
  engine::advance(3000);
  EXPECT_EQ(lines("personal").size(), 2u);
  EXPECT_FALSE(main::server->get("isPrivateNew")) << "he has been told of that one";
}

TEST_F(ChatTest, AModeratorIsMarkedAndRemovesLines) {
  SecondPlayer warden(ownServer(), "Warden", 0, 0, 1), bob(ownServer(), "Bob");
  bob.say("One"), bob.say("Two"), bob.say("Three", protocol::kTradeChannel);
  warden.say("/removemsg " + std::to_string(bob.lines.front().messageId));
  warden.say("Quiet");
  // A moderator's line ends in the invisible U+2063, which is dropped when a plain player types
  // it, as the first test shows.
  EXPECT_THAT(lines(), ElementsAre("Bob Two", "[M]Warden Quiet\u2063"));
  // This takes a user id where /removemsg takes a message id. It clears Bob's lines in both
  // channels, "Two" and "Three", so that only Warden's own is left.
  warden.say("/remove " + std::to_string(bob.id));
  EXPECT_EQ(lines().size() + lines("trade").size(), 1u);
  // The length is in minutes: 1500 / 60 = 25 hours, shown without turning 24 of them into a day.
  warden.say("/mute " + std::to_string(main::multiplayer->userId) + " 1500 noise");
  EXPECT_EQ(lines().back(), "Vastel " + tr("systemMessage.system_you_muted") + " 25:00:00");
}

TEST_F(ChatTest, AChannelKeepsItsNewestLines) {
  for (const auto& [level, kept] : {std::pair(0, 100u), {1, 150u}}) {
    main::multiplayer->hero.setAccessLevel(level);
    // Channel 5 belongs to no list, so this line must neither be shown nor counted. The 150 after
    // it are cut to 100 for access level 0 and all kept for level 1.
    protocol::NetChatInfoEvent event{.messages = {{999, 7, "Eve", 5, "In no channel"}}};
    for (int id = 1; id <= 150; ++id) event.messages.push_back({id, 7, "Eve", 1, std::to_string(id)});
    protocol::QalEngine plain;
    NetChatController listener(plain);
    plain.handleRequestBinary(protocol::serializeBinary(event, 1));
    EXPECT_EQ(lines().size(), kept);
    EXPECT_EQ(lines().back(), "Eve 150");
  }
}

TEST_F(ChatTest, TheSystemSpeaksInThePlayersWords) {
  const auto words = NetChatController::transformSystemMessage;
  EXPECT_EQ(words("[system_you_baned]", {}), std::nullopt);
  EXPECT_EQ(words("[unheard_of]", {"1"}), "[unheard_of]");
  EXPECT_EQ(words("[system_chat_player_offline]", {}), "[system_chat_player_offline]");
  // The fraction is cut off: 3725 seconds are 1 hour, 2 minutes and 5 seconds. Without the number,
  // the raw message is returned, as the case above shows.
  EXPECT_EQ(words("[system_chat_player_offline]", {"3725.9"}), "Offline for 01:02:05");
  EXPECT_EQ(words("[system_specific_messages_deleted]", {}),
            tr("systemMessage.system_player_messages_deleted"));
  // Places count from 0 and are filled in one pass. A name of "{3}" therefore stays as it is and
  // isn't replaced by "100%", and {4}, which got no value, remains visible.
  EXPECT_EQ(words("[system_mute_info]", {"7", "{3}", "Warden", "100%"}),
            "userId = 7, name = '{3}', reason = '100%', left = {4}s, author = Warden");
}

TEST_F(ChatTest, WhatMayNotBeSaidIsRefused) {
  for (const char* silent : {"", "ы", "<command_salute>", "<COMM\u2063AND_salute>"}) {
    const Access access = main::server->checkSendMessage(silent);
    EXPECT_TRUE(!access && access.reason.empty()) << silent;
  }
  const auto reason = [] { return main::server->checkSendMessage("Hi").reason; };
  main::level->editHeroValue("levelMax", 19);
  // Three seconds have passed and two are left, so the pause is five. It is reported before the
  // level, which is already too low here.
  main::profile->edit("timeMessage", *main::server->getTime() - 3);
  EXPECT_EQ(reason(), tr("cooldownMessage", {{"time", "00:02"}}));
  engine::advance(2000);
  EXPECT_EQ(reason(), tr("onlineBlockedByLevel", {{"num", 20}}));
  main::profile->edit("timeMessage", *main::server->getTime() + 1e7);
  EXPECT_EQ(reason(), tr("onlineBlockedByLevel", {{"num", 20}})) << "the clock was once ahead";
  TEST_BUILD = true;
  EXPECT_TRUE(main::server->checkSendMessage("Hi"));
  // Id 0 alone is enough to refuse. It is set to 7 again below so that the next refusal comes from
  // the stopped connection.
  main::multiplayer->hero.setUserId(0);
  EXPECT_EQ(reason(), tr("notAccessToServer"));
  main::multiplayer->hero.setUserId(7);
  main::multiplayer->stopConnection();
  EXPECT_EQ(reason(), tr("notAccessToServer"));
}

TEST_F(ChatTest, AFireworkIsSpentAnnouncedAndNotRepeatedAtOnce) {
  Neighbour bob("Bob");
  give("fireworks", 3);
  // Each wait follows its use. The third use comes 1000 after the second, is refused with a second
  // left and costs nothing, so one of three remains.
  for (const double wait : {4000, 1000, 100}) {
    main::craft->run({.id = "fireworks", .eventName = "use"});
    engine::advance(wait);
  }
  EXPECT_EQ(main::inventory->getItemCount("fireworks"), 1);
  EXPECT_EQ(played("command_salute"), 2u);
  EXPECT_THAT(animations().texts("warning"), ElementsAre(tr("mustWait", {{"time", "00:01"}})));
  ASSERT_EQ(bob.lines.size(), 2u);
  EXPECT_THAT(bob.lines[0].message, testing::MatchesRegex("<command_salute> type1 time[0-9]{10}"));
  EXPECT_THAT(lines(), IsEmpty());
}

TEST_F(ChatTest, ANeighboursConfettiIsSeenWhileItIsFresh) {
  Neighbour bob("Bob");
  lookAround();
  // The count adds up over the rounds: 31 seconds is too old, the fresh one plays, and its
  // repetition at once adds nothing.
  for (const auto& [age, seen] : {std::pair(31, 0u), {0, 1u}, {0, 1u}}) {
    bob.say("<command_salute> type2 time" + Value(*main::server->getTime() - age).str());
    EXPECT_EQ(played("command_confetti"), seen);
  }
  EXPECT_THAT(lines(), IsEmpty());
}

TEST_F(ChatTest, ANewYearsGreetingIsReadOverItsSender) {
  Neighbour bob("Bob");
  bob.say("Selling");
  EXPECT_EQ(played("player_speak"), 0u);
  bob.say(tr("happyNewYear"));
  EXPECT_EQ(played("player_speak"), 1u);
}

TEST_F(ChatTest, AGreetingIsKnownHoweverALanguageShouts) {
  for (const char* language : {"fr", "es", "ja", "en"}) {
    main::setting->edit("language", language);
    main::language->load();
    EXPECT_TRUE(NetChatController::checkHappyNewYear(tr("newYear"))) << language;
  }
  // The loop ended with English, so a lone "Happy" is tried against the English greeting.
  EXPECT_FALSE(NetChatController::checkHappyNewYear("Happy"));
}

// Another's server may let everything pass.
TEST_F(ChatTest, AServerThatNeverStopsFillsNothing) {
  using namespace protocol;
  int index = 1000;
  const auto tell = [&](const auto& event) {
    main::multiplayer->Engine.handleRequestBinary(
        cipherFrame(serializeBinary(event, ++index), ownServer().deployment.gameKey));
  };
  const auto x = static_cast<float>(heroAt("x")), y = static_cast<float>(heroAt("y"));
  for (int id = 1; id <= 300; ++id) {
    tell(NetChatInfoEvent{.messages = {{id, 7, std::string(999, 'n'), 1, "a\nb" + std::string(9999, 'a')}}});
    // The senders run from 2 to 31, thirty different ones, of whom the invite list keeps ten.
    tell(NetHelpInfoEvent{.queryId = id, .senderId = id % 30 + 2, .senderData = "{}"});
    tell(NetGiftInfoEvent{.gifts = {{id, "Eve", R"([["soap",1,[0]]])"}}});
    tell(NetPlayersLocationEvent{.players = {{id + 100, x, y, 0, "nil", "{}", "Eve"}}});
  }
  // An assertion that stops the test, since lines()[0] is read next.
  ASSERT_EQ(lines().size(), 100u);
  EXPECT_LT(lines()[0].size(), 600u);
  EXPECT_EQ(lines()[0].find('\n'), std::string::npos);
  EXPECT_EQ(main::server->get("incomingInviteList").length(), 10);
  EXPECT_EQ(main::server->getGiftList().size(), 200u);
  EXPECT_EQ(main::server->get("playerList").length(), 20);
}

}  // namespace
}  // namespace vastel
