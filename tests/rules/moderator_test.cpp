/*
 * Runs the moderator's commands against a server inside the test, with Neighbour objects as the
 * other players. A call on moderator() sends a request, engine::advance() gives the server time to
 * answer, and outcome() or told() reads what the last opened screen was given. The opened screens
 * pile up in screens().opened, so tests that count them clear that list first. What a command did
 * is also checked on the neighbours, in the exported files and by loading the player again.
 */
#include <gtest/gtest.h>

#include "bad_line.h"
#include "base/text.h"
#include "fixture.h"
#include "moderator_on_duty.h"
#include "rules/account/profile.h"

namespace vastel {
namespace {

using namespace protocol;

class ModeratorTest : public testing::Test, protected HeadlessGame {
 protected:
  static Moderator& moderator() { return *main::moderator; }
  static Hero& hero() { return main::multiplayer->hero; }
  // The parameters of the screen that was opened last, once the server has had its time.
  static Value outcome(Key screen, double wait = 1500) {
    engine::advance(wait);
    // These are EXPECT and not ASSERT, which cannot be used in a function that returns a value.
    // After a wrong screen the test therefore goes on with that screen's parameters.
    EXPECT_FALSE(main::interface->isOpen("loading"));
    EXPECT_EQ(screens().opened.back().id.text(), screen.text());
    return screens().opened.back().parameters;
  }
  static std::string told(double wait = 1500) { return outcome("message", wait)["text"].str(); }
  static std::vector<std::string> exportedFiles() {
    std::vector<std::string> names;
    for (const auto& file :
         std::filesystem::directory_iterator(engine::pathOf("", engine::Folder::documents)))
      if (file.path().filename().string().starts_with("ban_")) names.push_back(file.path().filename());
    // A directory is read in no fixed order, and the export test tells the files apart by their
    // place.
    std::ranges::sort(names);
    return names;
  }

  // Bases are built before members, so the game is already there when line takes hold of its
  // connection.
  BadLine line{main::multiplayer->Engine};
};

TEST_F(ModeratorTest, AListIsLoadedPageByPageUpToItsLimit) {
  startAsModerator(2);
  moderator().loadPlayerCategory({BanList, "moder_banlist"});
  EXPECT_FALSE(outcome("moder_banlist")["response"]);
  banCrowd(101, 77);
  moderator().loadPlayerCategory({BanList, "moder_banlist"});
  const Value rows = outcome("moder_banlist")["response"];
  EXPECT_EQ(rows.length(), 101);
  EXPECT_EQ(rows[101]["name"].text(), "P1");
  // Three pages of ten are fewer than the 101 names, so the limit cuts the list at 30 rows.
  moderator().loadPlayerCategory(
      {.category = BanList, .intId = "moder_banlist", .loadCount = 10, .loadLimit = 3});
  EXPECT_EQ(outcome("moder_banlist")["response"].length(), 30);
}

TEST_F(ModeratorTest, AnExportIsCutIntoFilesOfFourThousandLines) {
  startAsModerator(2);
  const Moderator::ListLoad all{.category = BanList, .loadLimit = 200, .loadToFile = true};
  moderator().loadPlayerCategory(all);
  EXPECT_EQ(told(), tr("moder.exported"));
  EXPECT_EQ(exportedFiles().size(), 1u) << "a list of nobody";
  // One more than a file holds: the first part gets 4000 lines and the second gets the last one,
  // whose number runs on as 4001. With the file from the empty export that makes three.
  banCrowd(4001, 77);
  moderator().loadPlayerCategory(all);
  EXPECT_EQ(told(5000), tr("moder.exported"));
  const std::vector<std::string> files = exportedFiles();
  ASSERT_EQ(files.size(), 3u);
  EXPECT_EQ(replaceAll(files[1], "_part_1", "_part_2"), files[2]);
  EXPECT_EQ(std::ranges::count(*engine::readFile(files[1]), '\n'), 4000);
  EXPECT_EQ(*engine::readFile(files[2]), "4001. P1\tcaps= | 01.01.1970 00:01 | P76 | spam\n");
}

TEST_F(ModeratorTest, NoWaitLastsAndALateAnswerDisturbsNothing) {
  startAsModerator(2);
  Neighbour bob("Bob");
  // An empty complaint means that the wait ends without a message, so the loading screen stays the
  // last one opened.
  const std::pair<std::function<void()>, std::string> cases[] = {
      {[] {
         moderator().loadPlayerCategory({Online, "moder_online"});
       },
       tr("moder.incomplete")},
      {[] { moderator().loadPlayerCategory({.category = BanList, .loadToFile = true}); },
       tr("moder.incomplete")},
      {[&] { moderator().loadUserInfo(bob.id); }, tr("serverNotData")},
      {[&] { moderator().playerUnmute(bob.id); }, tr("serverNotData")},
      {[&] { moderator().deleteGiftAll(bob.id); }, tr("serverNotData")},
      {[&] { moderator().loadPlayerMessageList(bob.id); }, ""},
      {[&] { moderator().loadGiftListAll({.userId = bob.id, .intId = "moder_player_gift"}); }, ""}};
  for (const auto& [begin, complaint] : cases) {
    line.hold();
    begin();
    // At 100 short of kWait it must still be waiting; the 1500 that outcome() adds then carry the
    // clock past the end.
    engine::advance(Moderator::kWait - 100);
    EXPECT_TRUE(main::interface->isOpen("loading"));
    EXPECT_EQ(outcome(complaint.empty() ? Key("loading") : Key("message"))["text"].text(), complaint);
    screens().opened.clear();
    // Asked while the first answer is still held back, so release() lets both through. Two screens
    // are expected, loading and the list; a third would mean that the late answer had shown
    // itself.
    moderator().loadPlayerCategory({MuteList, "moder_mutelist"});
    line.release();
    EXPECT_FALSE(outcome("moder_mutelist")["response"]);
    EXPECT_EQ(screens().opened.size(), 2u);
  }
}

TEST_F(ModeratorTest, APlayerIsFoundByNameAccountIdOrDevice) {
  startAsModerator(1);
  Neighbour bob("Bob Ray");
  const std::pair<std::string, bool> searches[] = {{"Bob Ray", false},
                                                   {bob.self.accountUid, false},
                                                   {std::to_string(bob.id), false},
                                                   {bob.self.platformUid, true}};
  for (const auto& [text, byDeviceId] : searches) {
    moderator().loadUserInfoByText(text, byDeviceId);
    EXPECT_EQ(outcome("moder_player_info").get("response", "id").whole(), bob.id) << text;
  }
  // With the flag turned round the same texts find nobody: a device id does not pass for a name or
  // an account, nor the other way about.
  for (const auto& [text, byDeviceId] : searches) {
    moderator().loadUserInfoByText(text, !byDeviceId);
    EXPECT_EQ(told(), tr("serverNotData")) << text;
  }
}

TEST_F(ModeratorTest, TheLowerLevelHasNoPrivateWordsNoGiftsAndNoDevices) {
  startAsModerator(1);
  Neighbour bob("Bob"), eve("Eve");
  bob.say("for all");
  bob.say("/to Eve /m for you", kPersonalChannel);
  moderator().loadPlayerMessageList(bob.id);
  const Value chat = outcome("moder_player_chat").get("response", "chat");
  EXPECT_EQ(chat.get("common", 1, "message").text(), "for all");
  EXPECT_FALSE(chat["personal"]);

  // Emptied so that the end of the test can ask for no screen at all: a refused call must not even
  // open the loading screen.
  screens().opened.clear();
  moderator().loadGiftListAll({.userId = bob.id, .intId = "moder_player_gift"});
  moderator().loadPlayerCategory({DeviceList, "moder_device_list"});
  moderator().loadModerInfo("1");
  moderator().playerBanDeviceAll(bob.id);
  moderator().deviceBan(bob.self.platformUid);
  moderator().sendGiftFromAdmin(fromJson(R"({"data":[["wood",1,[0]]]})"), bob.id);
  engine::advance(1500);
  EXPECT_TRUE(screens().opened.empty());
  EXPECT_TRUE(bob.isSignedIn && bob.gifts.empty());
}

TEST_F(ModeratorTest, WhatIsTypedCannotChangeTheCommand) {
  startAsModerator(2);
  Neighbour bob("Bob");
  // More words follow the id, and the command must not act on Bob's device as if the text ended at
  // the first space.
  moderator().deviceBan(bob.self.platformUid + " and more", "why");
  engine::advance(500);
  EXPECT_TRUE(bob.isSignedIn);
  // The line break becomes a space, so the second line is stored as part of the reason. A length
  // of 1.5 minutes gives a mute of 90 seconds.
  moderator().playerMute(bob.id, 1.5, "one\n/ban 1");
  EXPECT_EQ(told(), tr("systemMessage.system_player_muted"));
  moderator().playerBan(bob.id);
  EXPECT_EQ(told(), tr("systemMessage.system_player_baned"));
  moderator().loadUserInfo(bob.id);
  const Value record = outcome("moder_player_info")["response"], mute = record["muteInfo"];
  EXPECT_EQ(mute["reason"].text(), "one /ban 1");
  EXPECT_EQ(mute["time_end"].number() - mute["time"].number(), 90);
  EXPECT_EQ(record.get("banInfo", "reason").text(), "not reason");
}

TEST_F(ModeratorTest, GiftsOfEveryFormAreListedAndOnlyADeletedOneLeavesTheList) {
  startAsModerator(2);
  Neighbour bob("Bob"), eve("Eve");
  ASSERT_TRUE(bob.give(eve.id, R"([["wood",3,[0]]])") && eve.take(1));
  // Two more rows, written straight into the database in other forms. The invitation, id 2, is not
  // listed, so three gifts make two rows, the newest first. The other form is turned into the
  // usual list of id, quantity and depreciation.
  for (const char* data : {R"({"isInvite":true})", R"({"no_such":{"quantity":2,"depreciation":40}})"})
    ownServer().accounts().database.change(
        "INSERT INTO gifts (sender_id, receiver_id, data, time) VALUES (?, ?, ?, 60)",
        {bob.id, eve.id, data});
  Value sent;
  moderator().loadGiftListAll(
      {.userId = bob.id, .callback = [&](const Value& record) { sent = record["giftListSender"]; }});
  engine::advance(1000);
  ASSERT_EQ(sent.length(), 2);
  EXPECT_EQ(toJson(sent[1]["data"]), R"([["no_such",2,[40]]])");

  moderator().listGiftToFile();
  EXPECT_TRUE(engine::readFile("player_sender.txt")
                  ->starts_with(tr("moder.giftsSent") +
                                "\n\n1. 01.01 00:01 Bob (2) -> Eve (3)\n    1. nil no_such x2\n\n2. "));
  // Eve has already taken gift 1, so it stays. Deleting gift 3 shortens the list behind sent
  // without another loading call from here.
  moderator().deleteGift(1);
  EXPECT_EQ(told(), tr("moder.notDeleted"));
  moderator().deleteGift(3);
  engine::advance(500);
  ASSERT_EQ(sent.length(), 1);
  EXPECT_EQ(sent[1]["id"].whole(), 1);
}

TEST_F(ModeratorTest, HeStaysHimselfWhenHeLoadsAnothersSave) {
  startAsModerator(2);
  Neighbour bob("Bob");
  const Value name = hero().getUserName();
  Value saves;
  // Bob's id and login are used just to fetch his saves, which arrive through the callback; the
  // current user must not change with them.
  main::server->load(
      {.user = bob.id, .login = bob.self.accountUid, .callback = [&](const Value& all) { saves = all; }});
  engine::advance(500);
  EXPECT_TRUE(saves);
  EXPECT_EQ(hero().getUserId(), 1);
  EXPECT_EQ(hero().getUserName(), name);
}

TEST_F(ModeratorTest, NobodyRenamesAnotherWithoutLevelAndKey) {
  startOnlineGame();
  Neighbour bob("Bob");
  // The level is set on the hero of an ordinary online game, and both 0 and 1 must be refused.
  for (const int level : {0, 1}) {
    hero().setAccessLevel(level);
    main::server->changeName("Robert", bob.id, bob.self.accountUid);
    EXPECT_EQ(told(), tr("moder.noRights"));
  }
}

}  // namespace
}  // namespace vastel
