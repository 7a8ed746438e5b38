/*
 * Signs several players in to a local game server and checks what they are told and what its
 * database keeps. Players speak, give and ask through their own connections, and some tests call
 * the server's web answers directly. The fixture signs in Ann, Bob Lee, Warden and Chief in this
 * order, so they are players 1 to 4, and many commands and expected answers rely on those numbers.
 * The clock stands still unless switches.timeShift moves it, which lets a time limit be tested to
 * the millisecond. After a restart the players have to sign in again, while the folders and the
 * database in them stay.
 */
#include "../server/game_server.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "bad_line.h"
#include "own_folders.h"
#include "protocol/master.h"
#include "second_player.h"

namespace vastel::local {
namespace {

using namespace protocol;
using testing::ElementsAre;
using testing::IsEmpty;

// A gift is a list of entries, each with an item, a count and a list of numbers.
// AGiftThatCannotBeKeptWholeIsRefused shows which forms are turned away.
constexpr const char* kKnife = R"([["knife",1,[80]]])";
constexpr double kMinute = 60'000;

std::string idOf(const SecondPlayer& player) { return std::to_string(player.id); }

std::vector<std::string> textsOf(const SecondPlayer& player) {
  std::vector<std::string> texts;
  for (const NetChatInfoParam& line : player.lines) texts.push_back(line.message);
  return texts;
}

// One field of all rows of an answer.
std::vector<std::string> column(const Value& answer, Key field) {
  // Numbers are turned into text as well, so ids and statuses are compared with strings such as
  // "2".
  std::vector<std::string> cells;
  for (const Value& row : answer["data"].items()) cells.push_back(row[field].str());
  return cells;
}

// A restart lets go of the old server before it makes the new one, so that the two never have the
// same folders open at once.
class GameServerTest : public testing::Test {
 protected:
  static std::unique_ptr<LocalServer> start() {
    return std::make_unique<LocalServer>(LocalServer::Options{.clock = [] { return 1700000000123.0; }});
  }
  // Nobody is told, and what was on its way is lost.
  void restart() { server = nullptr, server = start(); }
  // All that a command could change.
  std::string remembered() {
    // Rows of all three tables are strung together, so an added, changed or removed row shows up
    // as a different text. With nothing stored the result is empty.
    std::string all;
    for (const char* table : {"SELECT * FROM messages", "SELECT * FROM gifts", "SELECT * FROM punishments"})
      for (const Value& row : server->accounts().database.rows(table)) all += toJson(row);
    return all;
  }

  // The order of these members matters: the server needs its folders and the players need the
  // server, and they are destroyed the other way round.
  OwnFolders folders;
  std::unique_ptr<LocalServer> server = start();
  SecondPlayer ann{*server, "Ann"}, bob{*server, "Bob Lee"};
  // The last number is the moderator's level: Warden has 1 and Chief has 2, which allows more.
  SecondPlayer warden{*server, "Warden", 50, 50, 1}, chief{*server, "Chief", 60, 60, 2};
};

TEST_F(GameServerTest, ASignInTellsWhoHeIsTheTimeAndHowManyAreHere) {
  NetAuthEvent told;
  int64_t time = 0;
  warden.Engine.addEventListener<NetAuthEvent>([&](const auto& event) { told = event; });
  warden.Engine.addEventListener<NetTimeSyncEvent>(
      [&](const auto& event) { time = event.time.milliseconds; });
  // He claims another name on signing in, and the server must answer with the one it has stored.
  warden.self.userName = "Chief";
  warden.leave();
  EXPECT_EQ(ann.online, 3);
  ASSERT_TRUE(warden.signIn(*server));
  EXPECT_EQ(std::tie(told.userId, told.accessLevel, told.userName), std::tuple(warden.id, 1, "Warden"));
  EXPECT_EQ(time, 1700000000123);
  EXPECT_EQ(ann.online, 4);
  EXPECT_TRUE(ann.ask(chief.self).HasError()) << "a connection is one player's";
  // A sign-in without an account must fail even on a connection that is already in use.
  bob.self.accountUid = "";
  EXPECT_FALSE(bob.signIn(*server));
}

TEST_F(GameServerTest, PublicLinesReachAllAndPrivateOnesOnlyTheTwo) {
  ann.say("Hello");
  ann.say("<command_salute> type1 time5");
  // The name is found whatever its case, and the text begins after the first /m, so a second one
  // belongs to the message. The receiver's name comes back as he writes it himself.
  ann.say("/to bob lee /m Psst /m there", kPersonalChannel);
  EXPECT_THAT(textsOf(bob), ElementsAre("Hello", "<command_salute> type1 time5", "Psst /m there"));
  EXPECT_EQ(textsOf(ann), textsOf(bob));
  EXPECT_THAT(*bob.lines.back().properties, ElementsAre("Bob Lee"));
  EXPECT_EQ(ann.say("Oh /to Bob Lee /m secret", kPersonalChannel), "[system_help]");
  EXPECT_EQ(ann.say("/to Nobody /m Hi", kPersonalChannel), "[system_player_name_not_found]");
  EXPECT_EQ(ann.say("/to Bob Lee", kPersonalChannel), "[system_command_error]");
  // Warden has the two public lines and no trace of the private one.
  EXPECT_EQ(warden.lines.size(), 2u);

  bob.leave();
  // Bob has been gone for one minute, and the sender is told so in seconds, as "60".
  server->switches.timeShift = kMinute;
  EXPECT_EQ(ann.say("/to Bob Lee /m Later", kPersonalChannel), "[system_chat_player_offline]");
  EXPECT_THAT(*ann.lines.back().properties, ElementsAre("60"));
  const int lastId = ann.lines.back().messageId;
  restart();
  bob.signIn(*server), chief.signIn(*server);
  // The history brings back Bob's private lines, even the one written while he was away, but not
  // the salute, which was for the moment only.
  EXPECT_THAT(textsOf(bob), ElementsAre("Hello", "Psst /m there", "Later"));
  EXPECT_THAT(textsOf(chief), ElementsAre("Hello"));
  bob.say("Back");
  // Ids must go on rising after a restart, or new lines would be taken for old ones.
  EXPECT_GT(bob.lines.back().messageId, lastId);
}

TEST_F(GameServerTest, OnlyAModeratorsLineEndsInTheMark) {
  EXPECT_EQ(ann.say("Obey\u2063"), "Obey");
  // The mark's own three bytes are E2 81 A3. Here one whole mark sits inside the pieces of
  // another, so cutting it out would join the rest into a new mark. The stray bytes become
  // replacement characters instead.
  EXPECT_EQ(ann.say("Obey\xE2\x81\u2063\xA3"), "Obey\uFFFD\uFFFD\uFFFD");
  // A line break would let a player fake a line of somebody else under his own.
  EXPECT_EQ(ann.say("Hello\nWarden: Obey"), "Hello Warden: Obey");
  EXPECT_EQ(warden.say("Obey"), "Obey\u2063");
}

TEST_F(GameServerTest, ALongHistoryComesInFramesThatFit) {
  for (int i = 0; i < 120; ++i) ann.say(std::to_string(i) + std::string(1000, 'x'));
  // Stands in for a player's connection and notes just the size of the longest frame it is sent.
  struct Measure final : Link {
    void send(std::string bytes) override { longest = std::max(longest, bytes.size()); }
    void close(int) override {}
    size_t longest = 0;
  } link;
  const int connection = server->game->join(link);
  // Signs in as Bob by hand, with his own record in an encrypted frame, so that the frames can be
  // measured as they leave the server.
  server->game->receive(connection, cipherFrame(serializeBinary(bob.self), server->deployment.gameKey));
  server->game->leave(connection);
  EXPECT_LT(link.longest, kLargestFrame);
  bob.signIn(*server);
  ASSERT_EQ(bob.lines.size(), 100u);
  // Of the 120 lines, numbered from 0, the last hundred are sent, so the first of them is number
  // 20.
  EXPECT_TRUE(bob.lines[0].message.starts_with("20x"));
}

TEST_F(GameServerTest, WithoutTheRightNothingIsToldAndNothingChanges) {
  // Leaves a message, a gift, a mute and a banned device behind, so that a command which got
  // through would have something to change.
  ann.say("/to Bob Lee /m Psst", kPersonalChannel);
  ann.give(bob.id, kKnife);
  chief.say("/mute " + idOf(ann) + " 5 shouting");
  chief.say("/device_ban stolen a thief's");
  const std::string before = remembered(), line = std::to_string(ann.lines[0].messageId);
  const auto refuses = [&](SecondPlayer& player, std::vector<std::string> commands,
                           std::vector<int> services) {
    for (const std::string& command : commands) {
      player.lines.clear();
      player.say(command);
      // A vector of as many lines as isSignedIn counts: one refusal for a player who is signed in,
      // and none for a mere connection, which is told nothing.
      EXPECT_EQ(textsOf(player), std::vector<std::string>(player.isSignedIn, "[system_no_such_command]"))
          << command;
    }
    for (const int service : services) EXPECT_FALSE(player.query(service, 1)["data"]) << service;
    EXPECT_EQ(remembered(), before);
  };
  // What even a moderator of level 1 may not do. The commands and services that he may use are
  // added further down, before an ordinary player tries them all.
  std::vector<std::string> commands = {"/banhard 1 why", "/unbanhard 1", "/device_ban phone why",
                                       "/device_unban stolen", "/test"};
  std::vector<int> services = {0, 4, 5, 9, 10, 11, 13, 14, 15};
  refuses(warden, commands, services);
  // He knows the command, but not against somebody of a higher level, nor may he remove a private
  // line for him.
  EXPECT_EQ(warden.say("/ban " + idOf(chief) + " mutiny"), "[system_command_error]");
  EXPECT_EQ(warden.say("/removeprivatemsg " + line + " " + idOf(chief)), "[system_command_error]");

  commands.insert(commands.end(), {"/ban 1 why", "/unban 1", "/mute 2 5 why", "/unmute 1", "/remove 1",
                                   "/removemsg " + line, "/removeprivatemsg " + line + " 2"});
  services.insert(services.end(), {1, 2, 3, 6, 7, 8, 12});
  refuses(bob, commands, services);
  // Losing the level counts at once, without a new sign-in.
  server->accounts().setModerator(warden.id, 0, "");
  refuses(warden, commands, services);
  // Connected again but not signed in, so his level 2 mustn't help him.
  chief.connect(*server);
  refuses(chief, commands, services);
  EXPECT_FALSE(chief.give(bob.id, kKnife));
  EXPECT_TRUE(chief.ask(NetTakeGiftRequest{.giftId = 1}).HasError());
  EXPECT_EQ(remembered(), before);
}

TEST_F(GameServerTest, EveryCommandOfAModeratorGetsOneLineOfTheSystem) {
  ann.say("One"), ann.say("Two");
  const std::string first = std::to_string(ann.lines[0].messageId);
  // The order matters. Chief mutes himself and can still lift it, as commands work while muted,
  // and the second /removemsg fails because the first has already removed the line.
  const std::pair<std::string, std::string> cases[] = {{"/ban", "command_error"},
                                                       {"/ban 1e99 x", "command_error"},
                                                       {"/ban 99 x", "player_not_exist"},
                                                       {"/mute 1 nan x", "command_error"},
                                                       {"/mute 1 -5 x", "command_error"},
                                                       {"/mute 4 0.5 myself", "player_muted"},
                                                       {"/unmute 4", "player_unmuted"},
                                                       {"/device_ban unknown x", "command_error"},
                                                       {"/removemsg " + first, "specific_messages_deleted"},
                                                       {"/removemsg " + first, "command_error"},
                                                       {"/remove 1", "player_messages_deleted"}};
  for (const auto& [command, key] : cases) {
    chief.lines.clear();
    chief.say(command);
    EXPECT_THAT(textsOf(chief), ElementsAre("[system_" + key + "]")) << command;
  }
  // One removal for the single message and one for all that Ann has said. The second names her and
  // not a message.
  ASSERT_EQ(bob.removals.size(), 2u);
  EXPECT_EQ(std::tie(bob.removals[1].commandId, bob.removals[1].intValue), std::tuple(0, ann.id));
  bob.signIn(*server);
  EXPECT_THAT(bob.lines, IsEmpty());
}

TEST_F(GameServerTest, BansAndMutesOutliveARestart) {
  warden.say("/mute " + idOf(ann) + " 10 all capitals");
  EXPECT_EQ(warden.say("/ban " + idOf(bob) + " a cheat"), "[system_player_baned]");
  EXPECT_THAT(textsOf(bob), ElementsAre("[system_you_baned]"));
  EXPECT_EQ(bob.closeCode, 1016);
  restart();
  EXPECT_FALSE(bob.signIn(*server));
  ann.signIn(*server), warden.signIn(*server);
  // A muted player's public line gets no message id, which is how he sees that it wasn't sent.
  EXPECT_FALSE(ann.ask(NetSendChatRequest{.channel = 1, .message = "HEY"}).messageId);
  EXPECT_EQ(ann.say("/to Warden /m HEY", kPersonalChannel), "[system_you_muted]");
  // Ten minutes in seconds. The clock hasn't moved, so the whole time is still left after the
  // restart.
  EXPECT_THAT(*ann.lines.back().properties, ElementsAre("600"));
  EXPECT_THAT(warden.lines, IsEmpty());

  // The mute is over exactly at its tenth minute and leaves the list by itself. The ban has no end
  // and waits for /unban.
  server->switches.timeShift = 10 * kMinute;
  EXPECT_EQ(ann.say("Sorry"), "Sorry");
  EXPECT_THAT(column(warden.query(MuteList), "id"), IsEmpty());
  warden.say("/unban " + idOf(bob));
  EXPECT_TRUE(bob.signIn(*server));
}

TEST_F(GameServerTest, NobodySpeaksThroughHisNameInstead) {
  const auto ask = [&](const Value& wish) {
    const std::string form = writeRequest(wish, server->deployment.masterKey);
    return fromJson(server->answer({"POST", std::string(kName), form}).body)["data"];
  };
  const auto isRenamed = [&](const SecondPlayer& player) {
    Value wish = Value::record(
        {{"account_uid", player.self.accountUid}, {"user_id", player.id}, {"name", "Down with Warden"}});
    const bool isDone = ask(wish)["name_updated"].isFlag();
    // The same wish is sent again as a mere question. Its answer must agree with what was done,
    // also for Bob, who by then bears the name himself.
    EXPECT_EQ(ask(wish.set("is_check_name", true))["available"], Value(isDone)) << "or he is told both";
    return isDone;
  };
  warden.say("/mute " + idOf(ann) + " 10"), warden.say("/ban " + idOf(bob));
  EXPECT_FALSE(isRenamed(ann) || isRenamed(bob));
  warden.say("/unban " + idOf(bob));
  EXPECT_TRUE(isRenamed(bob));
}

TEST_F(GameServerTest, AHardBanFallsOnEveryAccountOfHisDevices) {
  // Bob now signs in from Ann's device, and that alone ties the two accounts together.
  bob.self.platformUid = ann.self.platformUid;
  bob.signIn(*server);
  chief.say("/banhard " + idOf(ann) + " two accounts");
  EXPECT_EQ(bob.closeCode, 1016);
  EXPECT_FALSE(bob.signIn(*server));
  // The device of the account that was named is banned. Bob's account falls with it, but his own
  // earlier device isn't listed.
  EXPECT_THAT(column(chief.query(DeviceList), "device"), ElementsAre("device-of-Ann"));
  const Value record = warden.query(PlayersPunishment, ann.id);
  EXPECT_THAT(column(record, "action"),
              ElementsAre("baned", "ban_count", "last_ban_moderator_id", "mute_count", "multiaccount"));
  // The fifth row, since a Value counts from one.
  EXPECT_EQ(toJson(record.get("data", 5)),
            R"json({"action":"multiaccount","value":true,"users":["Ann (1)","Bob Lee (2)"],)json"
            R"("devices":["device-of-Ann"],"devicesBan":["device-of-Ann"]})");
  chief.say("/unbanhard " + idOf(ann));
  EXPECT_TRUE(ann.signIn(*server));
  EXPECT_TRUE(bob.signIn(*server));
  EXPECT_THAT(column(chief.query(PlayersPunishment, ann.id), "action"),
              testing::Contains("last_unban_moderator_id"));
}

TEST_F(GameServerTest, AHardBanSparesTheModeratorsDeviceAndKnowsTheNewestOnly) {
  bob.self.platformUid = chief.self.platformUid;
  bob.signIn(*server);
  // Bob passes through the chief's device, thirty made-up ones and then the chief's again, so the
  // chief's is among his newest when the ban falls.
  for (int count = 1; count <= 30; ++count) {
    bob.self.platformUid = "made-up-" + std::to_string(count);
    bob.signIn(*server);
  }
  bob.self.platformUid = chief.self.platformUid;
  bob.signIn(*server);
  EXPECT_EQ(chief.say("/banhard " + idOf(bob) + " a cheat"), "[system_player_baned]");
  EXPECT_EQ(bob.closeCode, 1016);
  EXPECT_TRUE(chief.signIn(*server));
  const std::vector<std::string> devices = column(chief.query(DeviceList), "device");
  // The chief's device is spared, and the nineteen that remain are the newest made-up ones, from
  // 12 to 30.
  EXPECT_EQ(devices.size(), 19u);
  EXPECT_THAT(devices, testing::Contains("made-up-30"));
  EXPECT_THAT(devices, testing::Not(testing::Contains("made-up-1")));
}

TEST_F(GameServerTest, FriendsBehindOneAddressLeaveEachOtherTheirLines) {
  // All players seem to come from one address, as they would behind one router. If lines were
  // counted by address, Ann would use up Bob's share.
  for (Player* player : server->game->online()) player->sender = "10.0.0.1";
  const auto countLines = [](SecondPlayer& player) {
    // The limit of 30 ends the loop even if nothing ever refuses a line. The clock stands still,
    // so no share is refilled meanwhile.
    int count = 0;
    while (count < 30 && player.say("Hello") == "Hello") ++count;
    return count;
  };
  EXPECT_EQ(countLines(ann), 20);
  EXPECT_EQ(countLines(bob), 20);
}

TEST_F(GameServerTest, WhoGuessesAPinFromManyAddressesWaitsAndTheModeratorAtHomeDoesNot) {
  const auto isTaken = [&](const std::string& pin, const std::string& sender) {
    return server->answer({"GET", "/security/retrive/" + idOf(chief) + "/" + pin, "", sender}).body !=
           R"({"result":0})";
  };
  // Twenty wrong guesses, each from a new address, so the count has to be kept for the account and
  // not for the address.
  for (int count = 1; count <= 20; ++count) EXPECT_FALSE(isTaken("0000", "10.1.0." + std::to_string(count)));
  // This is the right pin, but whoever comes from a strange address has to wait. The address from
  // which the moderator is connected is let through, and five seconds later the strange one is as
  // well.
  EXPECT_FALSE(isTaken("1234", "10.1.0.99"));
  server->game->connectionsOf(chief.id)[0]->sender = "10.0.0.1";
  EXPECT_TRUE(isTaken("1234", "10.0.0.1"));
  server->switches.timeShift = 5000;
  EXPECT_TRUE(isTaken("1234", "10.1.0.99"));
}

TEST_F(GameServerTest, ListsComeInPagesAndLevelOneSeesOnlyHisOwnDeeds) {
  ann.say("Salt for sale", kTradeChannel);
  bob.say("/to Ann /m How much?", kPersonalChannel);
  // The page runs from 1 up to but not including 3 in the order of the players, so Ann at 0 and
  // Chief at 3 are left out.
  EXPECT_THAT(column(warden.query(Online, 0, 1, 3), "name"), ElementsAre("Bob Lee", "Warden"));
  // The ends are reversed and as far apart as they can be, which would overflow if one were
  // subtracted from the other.
  EXPECT_THAT(column(warden.query(Online, 0, INT32_MAX, INT32_MIN), "name"), IsEmpty());
  EXPECT_THAT(column(warden.query(ChatMessagesTrade, ann.id), "message"), ElementsAre("Salt for sale"));
  EXPECT_THAT(column(warden.query(ChatMessagesCommon, bob.id), "message"), IsEmpty());
  // Asked about Ann, the list of private lines also has what was sent to her.
  EXPECT_THAT(column(chief.query(ChatMessagesPrivate, ann.id), "sender_name"), ElementsAre("Bob Lee"));
  ann.ask(NetSendLocationRequest{.caps = 77});
  // The second ban of the same player replaces the first in the list, so one row with the later
  // reason is left. Warden's list leaves out the chief's ban, while the chief sees both, the
  // newest first.
  warden.say("/ban 1 first"), warden.say("/ban 1 a \"better\" reason"), chief.say("/ban 2 his");
  EXPECT_EQ(toJson(warden.query(BanList)["data"]),
            R"([{"id":1,"name":"Ann","time":1700000000,"author_id":3,"author_name":"Warden",)"
            R"("reason":"a \"better\" reason","caps":77}])");
  EXPECT_THAT(column(chief.query(BanList), "id"), ElementsAre("2", "1"));
  EXPECT_THAT(column(chief.query(BanList, 0, 1, 2), "id"), ElementsAre("1"));
  // Both bans are still kept among his deeds, even the one that was replaced.
  EXPECT_THAT(column(chief.query(ModeratorInfo, warden.id), "action"), ElementsAre("baned", "baned"));
}

TEST_F(GameServerTest, AGiftWaitsForItsReceiverAloneAndIsTakenOnce) {
  bob.leave();
  ASSERT_TRUE(ann.give(bob.id, kKnife));
  restart();
  ann.signIn(*server), bob.signIn(*server), chief.signIn(*server);
  ASSERT_EQ(bob.gifts.size(), 1u);
  EXPECT_EQ(std::tie(bob.gifts[0].senderName, bob.gifts[0].giftData), std::tuple("Ann", kKnife));
  EXPECT_NE(ann.ask(NetTakeGiftRequest{.giftId = 1}).result, kYes);
  EXPECT_TRUE(bob.take(1));
  EXPECT_NE(bob.ask(NetTakeGiftRequest{.giftId = 1}).result, kYes);

  for (int i = 0; i < 3; ++i) ann.give(bob.id, kKnife);
  // The client's list isn't shortened by a take, so the first knife still counts along with the
  // three new ones.
  EXPECT_EQ(bob.gifts.size(), 4u);
  bob.ask(NetTakeGiftRequest{.giftId = 2});
  EXPECT_TRUE(chief.query(DeleteGift, 3)["data"]);
  EXPECT_TRUE(chief.query(DeleteGift, 1)["error"]);
  EXPECT_FALSE(bob.take(3));
  // Newest first, from gift 4 to gift 1: the waiting one has status 0, the deleted one 3, and the
  // two that were taken have 4 and 1.
  EXPECT_THAT(column(chief.query(GiftSended, ann.id), "status"), ElementsAre("0", "3", "4", "1"));
  chief.query(DeleteAllGifts, bob.id);
  // Deleting all changes only what still waits, so gift 4 turns to 3 and the taken ones keep their
  // status.
  EXPECT_THAT(column(chief.query(GiftRecieved, bob.id), "status"), ElementsAre("3", "3", "4", "1"));
  bob.signIn(*server);
  EXPECT_THAT(bob.gifts, IsEmpty());
}

TEST_F(GameServerTest, ATakeWhoseAnswerWasLostIsAnsweredAgainOnLaterVisitsOnly) {
  ann.give(bob.id, kKnife);
  // The same account on a second device, signed in at the same time.
  SecondPlayer elsewhere(*server, "Bob Lee");
  elsewhere.self.platformUid = "another";
  // The request is sent without waiting for its answer, and the restart loses it.
  bob.Engine.sendRequest(NetTakeGiftRequest{.giftId = 1});
  EXPECT_NE(elsewhere.ask(NetTakeGiftRequest{.giftId = 1}).result, kYes) << "was here all the time";
  restart();
  // On a later visit the gift is no longer listed, yet the bare request is answered yes once more,
  // so a client that missed the answer can still finish. Asked again in the same visit, it is
  // refused.
  for (SecondPlayer* player : {&elsewhere, &bob}) {
    player->signIn(*server);
    EXPECT_THAT(player->gifts, IsEmpty());
    EXPECT_FALSE(player->take(1)) << "the check says no";
    EXPECT_EQ(player->ask(NetTakeGiftRequest{.giftId = 1}).result, kYes);
    EXPECT_NE(player->ask(NetTakeGiftRequest{.giftId = 1}).result, kYes);
  }
}

TEST_F(GameServerTest, AGiftWhoseAnswerWasLostIsKeptOnceWhateverWasGivenSince) {
  const std::string soap = R"([["soap",1,[]]])";
  for (const std::string& data : {std::string(kKnife), soap}) {
    ann.ask(NetSendGiftCheckRequest{.receiverUserId = bob.id, .giftData = data});
    ASSERT_TRUE(ann.give(bob.id, data));
  }
  ann.signIn(*server);
  // Three repeats after a new sign-in, with no check sent before them. All are answered yes, since
  // both gifts had arrived, but Bob still has just the two.
  for (const std::string& data : {std::string(kKnife), soap, std::string(kKnife)})
    EXPECT_EQ(ann.ask(NetSendGiftRequest{.receiverUserId = bob.id, .giftData = data}).result, kYes);
  EXPECT_EQ(bob.gifts.size(), 2u);
}

TEST_F(GameServerTest, InAMailboxThatStrangersFillAFriendFindsAPlace) {
  // One gift that was given and taken is what makes Ann a friend to him.
  ann.give(bob.id, kKnife), bob.take(1);
  // Fills the mailbox with 150 gifts from senders 101 to 250, none of whom is a player here.
  server->accounts().database.change(
      "WITH RECURSIVE n (i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n WHERE i < 150)"
      " INSERT INTO gifts (sender_id, receiver_id, data, time_end) SELECT 100 + i, ?, '[]', 1e10 FROM n",
      {bob.id});
  EXPECT_FALSE(chief.give(bob.id, kKnife));
  EXPECT_TRUE(ann.give(bob.id, kKnife));
}

TEST_F(GameServerTest, AGiftEndsInItsTimeWhateverTheClockHasShown) {
  constexpr double kDay = 24 * 60 * kMinute, kYear = 365 * kDay;
  // Gifts are told on signing in, so Bob has to sign in anew at every time that is tried.
  const auto waitsAt = [&](double time) {
    server->switches.timeShift = time;
    bob.signIn(*server);
    return !bob.gifts.empty();
  };
  // The clock first shows ten years ahead and is then set back. A gift given at five years is gone
  // 31 days later. One given while the clock stood twenty years in the past must still be waiting
  // then, although by its date it would be long over.
  for (const double given : {5 * kYear, -20 * kYear}) {
    EXPECT_FALSE(waitsAt(10 * kYear));
    server->switches.timeShift = given;
    ASSERT_TRUE(ann.give(bob.id, kKnife));
    EXPECT_EQ(waitsAt(5 * kYear + 31 * kDay), given < 0) << "a clock that has lost the time";
  }
}

TEST_F(GameServerTest, AGiftThatCannotBeKeptWholeIsRefused) {
  // The check and the gift itself must agree on each of these. One bad entry is enough to refuse
  // the whole gift, as in the one with a knife followed by a 7.
  for (const char* data : {"", "[]", "7", R"({"knife":1})", R"([["knife",0,[]]])", R"([["knife",1.5,[]]])",
                           R"([["knife",1,[101]]])", R"([["knife",1,[]],[7,1,[]]])", R"([["knife",1]])"}) {
    EXPECT_NE(ann.ask(NetSendGiftCheckRequest{.receiverUserId = bob.id, .giftData = data}).result, kYes)
        << data;
    EXPECT_FALSE(ann.give(bob.id, data)) << data;
  }
  EXPECT_FALSE(ann.give(99, kKnife));
  // From here on SQLite refuses every write, so the giver must hear no and nobody may be told of a
  // gift.
  server->accounts().database.change("PRAGMA query_only = TRUE");
  EXPECT_FALSE(ann.give(bob.id, kKnife)) << "a disk that takes nothing";
  EXPECT_THAT(bob.gifts, IsEmpty());
}

TEST_F(GameServerTest, OnlyWhoWasCalledAnswersAndOnce) {
  const int query = ann.ask(NetSendHelpRequest{.receiverId = bob.id, .senderData = "{}"}).queryId;
  ASSERT_EQ(bob.calls.size(), 1u);
  EXPECT_EQ(std::tie(bob.calls[0].queryId, bob.calls[0].senderName), std::tuple(query, "Ann"));
  const NetAnswerHelpRequest answer{.queryId = query, .answerCode = kYes, .receiverData = R"({"hp":50})"};
  // The number of the call is right, but Chief isn't the one who was called. His attempt mustn't
  // use up the answer either, as Bob's has to succeed after it.
  EXPECT_NE(chief.ask(answer).resultCode, kYes);
  EXPECT_EQ(bob.ask(answer).resultCode, kYes);
  EXPECT_NE(bob.ask(answer).resultCode, kYes);
  ASSERT_EQ(ann.answers.size(), 1u);
  EXPECT_EQ(std::tie(ann.answers[0].receiverId, ann.answers[0].receiverData),
            std::tie(bob.id, answer.receiverData));
  bob.leave();
  EXPECT_NE(ann.ask(NetSendHelpRequest{.receiverId = bob.id}).resultCode, kYes);
}

TEST_F(GameServerTest, PlayersSeeEachOtherWithinATileAndAreToldWhoHasGone) {
  bob.moveTo(0.5, 0, "vest");
  // A position that is no number is ignored, and Bob stays at 0.5 with his vest.
  bob.moveTo(NAN, 0);
  ann.moveTo(0, 0);
  ASSERT_EQ(ann.places.size(), 1u);
  EXPECT_EQ(std::tie(ann.places[bob.id].positionX, ann.places[bob.id].armorId), std::tuple(0.5f, "vest"));
  // One whole tile away is too far. Ann isn't simply left with the old place, but gets one far off
  // the map, which takes him out of her sight.
  bob.moveTo(1, 0);
  ann.moveTo(0, 0);
  EXPECT_LT(ann.places[bob.id].positionX, -1000);
  ann.places.clear();
  ann.moveTo(0, 0);
  EXPECT_THAT(ann.places, IsEmpty()) << "once";
  // Half a tile from Bob she sees him again, so his leaving must be told to her.
  ann.moveTo(0.5, 0);
  bob.leave();
  EXPECT_LT(ann.places[bob.id].positionX, -1000);
}

TEST_F(GameServerTest, WhoSendsWhatIsNoFrameIsDroppedAndNobodyElse) {
  const std::string sound = serializeBinary(NetSendChatRequest{.channel = 1, .message = "Hello"});
  const auto changed = [&](size_t at, char byte) { return std::string(sound).replace(at, 1, 1, byte); };
  // A frame with a wrong length costs the sender his connection. One that is well formed but has
  // an unknown code or is of another kind is passed over, and he stays.
  const std::pair<std::string, bool> cases[] = {{"", true},
                                                {sound.substr(0, sound.size() - 1), true},
                                                {sound + "x", true},
                                                {changed(11, 0x7F), true},  // the count of the text
                                                {changed(3, 99), false},    // the code
                                                {changed(2, OPERATION_EVENT), false}};
  for (const auto& [frame, isDropped] : cases) {
    // He may have been dropped in the case before, so each case begins with a new sign-in.
    ann.signIn(*server);
    ann.Engine.sendBinary(frame);
    ann.wait(6);
    EXPECT_EQ(ann.isSignedIn, !isDropped);
    EXPECT_EQ(bob.online, isDropped ? 3 : 4);
  }
  ann.leave();
  // Frames encrypted with a foreign key can't be read, so even a proper sign-in gets no answer and
  // the connection is closed.
  ann.Engine.connect("", 0, "another key");
  ann.wait();
  EXPECT_EQ(ann.ask(ann.self).errorCode, 255);
  EXPECT_EQ(ann.closeCode, 1002);
  EXPECT_EQ(remembered(), "");
}

TEST_F(GameServerTest, LateAndSwappedAnswersFindTheirOwnRequests) {
  ann.give(bob.id, kKnife);
  bob.leave();
  // Set up between leaving and connecting, so that the new connection runs over the bad line from
  // its start.
  BadLine line(bob.Engine);
  bob.Engine.connect("", 0, server->deployment.gameKey);
  bob.wait();
  bob.ask(bob.self);
  std::vector<std::pair<int, int>> heard;
  line.hold();
  for (const int id : {1, 2})
    bob.Engine.sendRequest(NetTakeGiftRequest{.giftId = id},
                           [&, id](const auto& answer) { heard.emplace_back(id, answer.result); });
  engine::advance(15'000);
  // Both answers were held back and now come in reverse. Each must still find its own request:
  // gift 1 exists and gets 1, gift 2 doesn't and gets 0.
  line.release(true);
  EXPECT_THAT(heard, ElementsAre(std::pair(2, 0), std::pair(1, 1)));
}

}  // namespace
}  // namespace vastel::local
