/*
 * The account rules are played against a server embedded in the game: sign-in, the cloud copy of a
 * save, downloads, promo codes, letters and the services of a phone. A test typically prepares the
 * server or the local files, sends a request through the game's own controllers and calls
 * hearServer() or advances the engine before it looks at the outcome. Faults and delays are set
 * through the switches of host(). What the player is told is read from the list of opened screens,
 * whose last entry counts.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "../server/local_server.h"
#include "base/constants.h"
#include "base/json.h"
#include "base/text.h"
#include "engine/services.h"
#include "fixture.h"
#include "rules/account/analytics.h"
#include "rules/account/cloud_choice.h"
#include "rules/account/game_network.h"
#include "rules/account/multiplayer.h"
#include "rules/account/notifications.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/account/trackers.h"
#include "rules/items/inventory.h"
#include "rules/level/level.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "services/storage/cache.h"
#include "services/storage/file.h"

namespace vastel {
namespace {

using Fault = local::LocalServer::Fault;

class AccountTest : public testing::Test, protected HeadlessGame {
 protected:
  static local::LocalServer& host() { return *main::masterServer->line.embedded(); }
  static Hero& hero() { return main::multiplayer->hero; }
  // Some screen must have been opened before, as the last one is read without a check.
  static std::string lastMessage() { return screens().opened.back().parameters["text"].str(); }
  static void begin() {
    main::game->start({.isNew = true, .hardId = "easy"});
    main::game->timePause();
    main::game->saveNow();
    hearServer();
  }
  // The survivor with some fields changed; "null" removes one.
  static Value survivor(const char* changes) {
    // Changes go into a copy, so the living character stays as he is. Both marks of identity are
    // blanked first, and a record then has only those its test names.
    Value record = main::character->getAll().copy().set("gameId", {}).set("lineage", {});
    const Value fields = fromJson(changes);
    for (const auto& [key, value] : fields) record.set(key, value);
    return record;
  }
  static void putInCloud(const Value& record, int slot = 1, const Value& profile = {}) {
    main::masterServer->saves.saveSlot({.isIgnore = true}, slot,
                                       Value::record({{"data", record}, {"profile", profile}}));
    hearServer();
  }
  // The code is typed with spaces around it, so each redemption also relies on their being
  // trimmed.
  static void redeem(const char* grants) {
    host().accounts().addCode("gift", grants);
    main::masterServer->promocodes.use(" gift ");
    hearServer();
  }
  // `store` refers to one of the global platform flags and stays set after the call. The services
  // have to be replaced before the launch, which starts on them.
  void launchOnPhone(bool& store, const engine::FakeOptions& options = {}) {
    GOOGLE_PC = false, store = true;
    engine::services() = engine::fakeServices(options);
    launch();
  }
};

TEST_F(AccountTest, TheDesktopStartsSignedInAndKeepsItsAccount) {
  EXPECT_TRUE(hero().IsAuthorized());
  EXPECT_NE(hero().getUserName(), hero().getUserLogin());
  // The last second of a year of 365 days in UTC; the expected 365 shows that days are counted
  // from 1.
  engine::setEpochSeconds(1'798'761'599);
  EXPECT_EQ(main::server->getYearDay(), 365);
  const Value login = hero().getUserLogin();
  // The account must be found again without this file, not created anew: the login stays and the
  // id is still 1.
  engine::removeFile("account.json");
  launch();
  EXPECT_EQ(hero().getUserLogin(), login);
  EXPECT_EQ(hero().getUserId(), 1);
}

TEST_F(AccountTest, WhateverTheServerDoesEachRequestIsAnsweredOnce) {
  begin();
  for (const Fault fault :
       {Fault::status500, Fault::emptyBody, Fault::brokenJson, Fault::resultAsText, Fault::none}) {
    host().switches.faults[""] = fault;
    host().switches.delays[""] = fault == Fault::none ? 25000 : 0;
    int answers = 0;
    // A failed answer adds 1 and a good one 100, so five requests make exactly 5 only if each
    // fails once. A second answer or a success would spoil the sum.
    const auto count = [&](const Value& reply) { answers += !reply || reply["isError"] ? 1 : 100; };
    main::masterServer->getTime(count);
    main::masterServer->changeName(Value::table(), count);
    main::masterServer->takeMail(Value::table(), count);
    main::masterServer->saves.load({.loading = true, .callback = count});
    main::server->syncData([&](const SyncResult& result) { count(result.data); });
    // With Fault::none the reply takes 25,000, within this wait. The sum still has to be 5, so the
    // requests were given up earlier and the late replies are not passed on.
    engine::advance(26000);
    EXPECT_EQ(answers, 5);
    EXPECT_FALSE(main::interface->isOpen("loading") || main::interface->isOpen("loading_game"));
  }
}

TEST_F(AccountTest, WithoutAServerTheGamePlaysAndSaysWhatItCannot) {
  for (const char* file : {"{broken", R"({"address":"http://example.org","masterKey":"k"})",
                           R"({"address":"http://127.0.0.1:1","masterKey":"k"})"}) {
    engine::writeFile("server.json", file);
    launch();
    for (const StartAction::Entry* last : startActions("98%")) last->run({});
    // Only a settings file that can't be parsed is worth a message at the start; a server that
    // doesn't answer is passed over in silence.
    EXPECT_EQ(screens().wasOpened("message"), file == std::string("{broken"));
    begin();
    engine::advance(1000);
    EXPECT_FALSE(main::server->getTime() || main::server->get("access"));
    // Without the server's time the game falls back on the device's clock.
    EXPECT_EQ(main::server->getOfflineTime(), engine::epochSeconds());
    EXPECT_EQ(main::server->checkAccessAction("online_resume").reason, tr("notAccessToServer"));
    main::game->resumeGame();
    EXPECT_FALSE(main::game->checkPause());
  }
}

TEST_F(AccountTest, TheCloudCopyWinsOnlyAsTheSameGamePlayedFurther) {
  begin();
  // `timeKept` is what slot 1 must hold on disk after the sync. A cloud copy with more time is
  // still refused if its version is too new or its inventory is a number, and that is no
  // dissonance. Without a gameId the defaultValue decides: city 7 against 9, or nothing in it to
  // compare, makes two different games, while 7 against 7 lets the cloud's 60 replace 50.
  const struct {
    const char *own, *cloud;
    double timeKept;
    bool isDissonance;
  } cases[] = {
      {R"({"gameId":"a","timeInGame":50})", R"({"gameId":"a","timeInGame":50})", 50, false},
      {R"({"gameId":"a","timeInGame":50})", R"({"gameId":"b","timeInGame":60})", 50, true},
      {R"({"gameId":"a","timeInGame":50})", R"({"gameId":"a","timeInGame":60,"version":9999})", 50, false},
      {R"({"gameId":"a","timeInGame":50})", R"({"gameId":"a","timeInGame":60,"inventory":1})", 50, false},
      {R"({"defaultValue":{},"timeInGame":50})", R"({"defaultValue":{},"timeInGame":60})", 50, true},
      {R"({"defaultValue":{"city":7},"timeInGame":50})", R"({"defaultValue":{"city":9},"timeInGame":60})", 50,
       true},
      {R"({"defaultValue":{"city":7},"timeInGame":50})", R"({"defaultValue":{"city":7},"timeInGame":60})", 60,
       false}};
  for (const auto& [own, cloud, timeKept, isDissonance] : cases) {
    main::game->savePlayerFile(survivor(own));
    putInCloud(survivor(cloud));
    SyncResult found;
    main::server->syncData([&](const SyncResult& result) { found = result; });
    hearServer();
    EXPECT_EQ(found.isDissonance, isDissonance) << cloud;
    EXPECT_EQ(main::game->loadPlayerFile(1)["timeInGame"].number(), timeKept) << cloud;
  }
  // Only the last case replaced the local save, and the one with 50 that had to yield is kept
  // beside it.
  EXPECT_EQ(main::file->loadRecord("data_1_replaced1.txt")["timeInGame"].number(), 50);
}

TEST_F(AccountTest, ContinuingSaysWhyItCannot) {
  // This gives the last screen ever opened, even if the call opened none; that is why success is
  // judged below by the pause instead.
  const auto resume = [&] { return main::game->resumeGame(), hearServer(), screens().opened.back().id; };
  EXPECT_EQ(resume(), Key("game_new"));
  begin();
  putInCloud(survivor(R"({"gameId":"other","timeInGame":0})"));
  main::server->saveSlot();  // unasked, it replaces no other game
  ASSERT_EQ(resume(), Key("cloud_sync"));
  const Value sides = screens().opened.back().parameters;
  // Once he has chosen his own side, the next attempt must not ask again.
  keepOwnSave(sides["dataClient"], sides["dataServer"]);
  resume();
  EXPECT_FALSE(main::game->checkPause()) << "he has said which";
  main::game->choiceHard("online");
  main::server->edit("isVersionOld", true);
  resume();
  EXPECT_EQ(lastMessage(), tr("oldVersion"));
}

TEST_F(AccountTest, TheCloudFillsOnlyEmptySlotsAndNeverSeesThePin) {
  // The pin is set before the first save, so an upload that carried it would show on the server.
  main::masterServer->pincode.set("1234");
  begin();
  EXPECT_FALSE(host().accounts().getSave(1, 0)["pincode"]);
  putInCloud(survivor(R"({"hp":7})"));
  // A record with text where a number belongs, and a profile with a foreign pin.
  putInCloud(survivor(R"({"slotId":3,"hp":"much"})"), 3, fromJson(R"({"timeInGame":9000,"pincode":"0"})"));
  main::server->synsDataAll({});
  main::server->syncData([](const SyncResult&) {});
  hearServer();
  // Slot 1 was taken, so the cloud's 7 is ignored. Slot 2 is empty on both sides and stays so, and
  // slot 3 is filled, with its hp made a number on the way.
  EXPECT_EQ(main::game->loadPlayerFile(1)["hp"].number(), 100);
  EXPECT_FALSE(main::game->check(2));
  EXPECT_TRUE(main::game->loadPlayerFile(3)["hp"].isNumber());
  EXPECT_EQ(main::profile->get("timeInGame").number(), 9000);
  // The profile's play time is taken over from the cloud, but not the pin that came with it.
  EXPECT_EQ(main::masterServer->pincode.get(), "1234");
}

TEST_F(AccountTest, OnlyThePlayerPutsTheCloudCopyInThePlaceOfAnUnreadableSave) {
  begin();
  quit();
  // The backup is torn as well; otherwise the game could recover without the cloud.
  for (const char* file : {"data_1.txt", "data_1_backup.txt"}) engine::writeFile(file, "torn");
  launch();
  main::server->synsDataAll({});
  main::game->resumeGame();
  hearServer();
  // Neither the sync nor the attempt to continue may write over the torn file; they only lead to
  // the question.
  EXPECT_EQ(engine::readFile("data_1.txt"), "torn");
  const auto [id, sides] = screens().opened.back();
  ASSERT_EQ(id, Key("cloud_sync"));
  EXPECT_TRUE(main::game->takeCloudCopy(sides["dataServer"], 1) && main::game->check());
  // His consent puts the cloud copy in place, and the unreadable save is set aside rather than
  // dropped.
  EXPECT_EQ(engine::readFile("data_1.txt.damaged1"), "torn");
}

TEST_F(AccountTest, ALargeUploadIsTheSaveOfItsMomentAndIsNotOvertaken) {
  begin();
  // Twice the limit for a small body, so that the upload goes the way of the large ones.
  const std::string ballast(2 * MasterLine::kSmallBody, 'x');
  main::character->edit("ballast", ballast);
  main::server->saveSlot();
  // Changed while the upload is still under way: the copy in the cloud must show the save as it
  // was when saveSlot() was called.
  main::character->edit("ballast", "later");
  Value cloud;
  // Asked straight after the upload, this must be answered with the new copy, so the download may
  // not overtake it.
  main::masterServer->saves.loadSlot({.slot = 1}, [&](const Value& copy) { cloud = copy; });
  engine::advance(10 * engine::kFrameTime);
  EXPECT_TRUE(cloud.get("data", "ballast").text() == ballast);
}

TEST_F(AccountTest, ThePlayerHearsOnceThatTheCloudKeepsNoCopy) {
  begin();
  // The ballast alone is as large as the server accepts, so the record around it takes the body
  // over the limit.
  main::character->edit("ballast", std::string(local::kLargestBody, 'x'));
  screens().opened.clear();
  // Both uploads are refused, but only the first refusal opens a message.
  for (int time = 0; time < 2; ++time) main::server->saveSlot(), hearServer();
  ASSERT_EQ(screens().opened.size(), 1u);
  EXPECT_EQ(lastMessage(), tr("saves.tooLargeForCloud"));
}

TEST_F(AccountTest, DownloadsWaitForTheServerAndGoOnPastAFailure) {
  engine::writeFile("served/a", "first");
  engine::writeFile("served/b", "second");
  // Downloads come from a local folder by way of a file URL, and no network is needed.
  remoteResources = "file://" + engine::pathOf("served/", engine::Folder::documents);
  main::server->config.init();
  DownloadQueue& queue = main::server->queue;
  const auto cached = [](const char* name) { return engine::readFile(name, engine::Folder::caches); };
  main::server->edit("access", false);
  queue.add({"missing", "m.png"});
  queue.add({"a", "a.png"});
  // The target a.png is already waited for, so this second entry is not queued.
  queue.add({"b", "a.png"});
  engine::advance(1000);
  EXPECT_TRUE(main::cache->get("isLoadTexture") && queue.get("a") && !queue.get("b") && !cached("a.png"));

  main::server->edit("access", true);
  EXPECT_TRUE(queue.load());
  EXPECT_FALSE(queue.load()) << "one at a time";
  engine::advance(1000);
  EXPECT_EQ(cached("a.png"), "first");
  // The missing file came first in the queue; it is dropped and the next is fetched. The flag
  // falls once nothing is left.
  EXPECT_FALSE(cached("m.png") || queue.get("missing") || main::cache->get("isLoadTexture"));

  // The target climbs out of the cache folder. Nothing may be written there, and the flag stays
  // up.
  queue.add({"b", "../documents/escaped"});
  engine::advance(1000);
  EXPECT_FALSE(engine::fileExists("escaped"));
  EXPECT_TRUE(main::cache->get("isLoadTexture"));
}

TEST_F(AccountTest, TheFirstFailedTestOfAnActionGivesTheReason) {
  begin();
  const auto reason = [](Key action) { return main::server->checkAccessAction(action).reason; };
  // An action that the configuration doesn't know is refused too, with a reason of its own.
  EXPECT_EQ(reason("nothing"), tr("loadShopConfigError"));
  EXPECT_EQ(reason("online_help"), tr("onlineBlockedByLevel", {{"num", 20}}));
  hero().setAccessLevel(1);
  EXPECT_EQ(reason("online_help"), "");
  // A save in another slot that is already online blocks a second one.
  main::game->savePlayerFile(survivor(R"({"online":true,"slotId":2})"), 2);
  EXPECT_EQ(reason("online_new"), tr("oneProfileOnline"));
  // The other online save is still there, yet the reason changes: the account is tested before it.
  hero().setUserId(0);
  EXPECT_EQ(reason("online_new"), tr("notAccessAccount"));
}

TEST_F(AccountTest, ACodeGrantsItsListOnceInTwelveHours) {
  begin();
  // Grants that are no list are answered like a code that doesn't exist.
  redeem("broken");
  EXPECT_EQ(lastMessage(), tr("notExistPromocode"));
  const double exp = main::level->getHeroValue("exp"), wood = main::inventory->getItemCountAll("wood");
  // Caps are set to 20 and lowered by 5, which leaves 15; 10.6 experience rounds to 11; 5 wood
  // less 2 leaves 3. An unknown name, a bare number or an entry short of arguments doesn't stop
  // those after it.
  redeem(R"([["exp",10.6],["set_caps",20],["caps",-5],["unknown",1],7,["wood",5],["item_need","wood",2],
             ["editCharacter",["a","b"],"+",3],["editProfile"],["addWeather"],["groupShopAB"],["item_remove"]])");
  EXPECT_EQ(main::level->getHeroValue("exp"), exp + 11);
  EXPECT_EQ(main::inventory->getItemCountAll("wood"), wood + 3);
  EXPECT_EQ(main::game->loadPlayerFile().get("a", "b").number(), 3);
  // At exactly 43,200 seconds the code is still refused and the caps stay at 15. One second later
  // it pays, which makes 115.
  for (const int wait : {43200, 1}) {
    engine::setEpochSeconds(engine::epochSeconds() + wait);
    redeem(R"([["caps",100]])");
    EXPECT_EQ(main::profile->getCaps(), wait == 1 ? 115 : 15);
  }
  main::setting->edit("slot", 2);
  // Clears the twelve-hour wait, which would otherwise refuse the code before the empty slot is
  // noticed.
  main::profile->edit("timePromo", {});
  redeem(R"([["wood",5]])");
  EXPECT_EQ(lastMessage(), tr("promocodeNeedsGame"));
}

TEST_F(AccountTest, ACodeThatTheGameDidNotLiveToSeeAnsweredIsAnsweredAgain) {
  begin();
  // The code is good for a single use.
  host().accounts().addCode("once", R"([["caps",100]])", 1);
  host().switches.delays["/promocode"] = 5000;
  main::masterServer->promocodes.use("once");
  // Only a fifth of the delay passes: the server has already counted the use, but the game hasn't
  // heard the answer.
  engine::advance(1000);
  EXPECT_EQ(host().accounts().database.row("SELECT uses_left FROM codes")["uses_left"].number(), 0);
  // The first run must still collect the 100 caps though no use is left. The second must find them
  // kept, and not paid twice.
  for (int run = 0; run < 2; ++run) {
    kill();
    launch();
    main::game->start();
    hearServer();
    EXPECT_EQ(main::profile->getCaps(), 100);
  }
  // With the wait cleared, a fresh request shows that the use really is spent.
  main::profile->edit("timePromo", {});
  main::masterServer->promocodes.use("once");
  hearServer();
  EXPECT_EQ(lastMessage(), tr("notExistPromocode"));
}

TEST_F(AccountTest, ALetterIsTakenOnceAndAModeratorSearchesWithHisKey) {
  host().switches.isCiphered = true;
  host().accounts().addLetter(1, "wood", 3, 0);
  // The slash, the space and the hash, here and in the name, would be misread in an address unless
  // they are escaped.
  host().accounts().setModerator(1, 1, "1/2 #");
  host().accounts().rename(1, "Ann #1");
  MasterServerController& master = *main::masterServer;
  Value taken, found;
  // Lists of Value count from 1, so this is the first letter. It is taken inside the callback,
  // once the list has arrived.
  master.loadMailList(
      [&](const Value& list) { master.takeMail(list[1], [&](const Value& reply) { taken = reply; }); });
  master.pincode.set("1/2 #");
  // The search starts only from the answer to validate(), after the server has seen the key.
  master.pincode.validate(
      [&](bool) { master.searchUserByName("Ann #1", [&](const Value& text) { found = text; }); });
  hearServer();
  EXPECT_EQ(taken.get("info", "item_quantity").number(), 3);
  EXPECT_TRUE(host().accounts().getLetters(1).empty());
  EXPECT_EQ(found.text(), R"({"data":[{"id":1}]})");
}

TEST_F(AccountTest, AStoreSignInCountsEvenWhenItComesLate) {
  // The store answers after 3000: at 2500 there is no login yet, at 3500 there is. The masked
  // address it sends is not used as a name.
  launchOnPhone(HUAWEI, {.delay = 3000, .account = {true, "h1", "an**@**le.org", ""}});
  engine::advance(2500);
  EXPECT_FALSE(hero().getUserLogin());
  engine::advance(1000);
  EXPECT_TRUE(hero().IsAuthorized());
  EXPECT_EQ(main::profile->get("name").str(), tr("survivor"));
  EXPECT_EQ(hero().getYookassaId().text().size(), 32u);
}

TEST_F(AccountTest, ARefusedSignInLeavesNobodyWaiting) {
  launchOnPhone(ANDROID, {.answer = engine::FakeOptions::Answer::cancel});
  engine::advance(6000);
  // The curtain opens with the request, and a refusal has to lift it as an answer would.
  main::gameNetwork->login({.isLoading = true, .isManualLogin = true});
  EXPECT_TRUE(main::interface->isOpen("loading"));
  engine::advance(600);
  EXPECT_FALSE(main::interface->isOpen("loading") || hero().getUserLogin());
}

TEST_F(AccountTest, EventsWaitForConsentAndRemindersCountFromTheStart) {
  launchOnPhone(ANDROID);
  engine::advance(2000);
  begin();
  const engine::ServiceRecord& record = engine::serviceRecord();
  // Reported before consent. Later there are exactly two events, so this one is not made up for.
  main::myTracker->death();
  EXPECT_TRUE(record.events.empty() && !main::analytics->checkGDPR());
  main::profile->edit("isPrivacyAccepted", true);
  main::analytics->sessionStart(100, 50, 30);
  main::myTracker->afterBattle(Value::record({{"id", "hw23_masquerade"}}), true);
  ASSERT_EQ(record.events.size(), 2u);
  EXPECT_EQ(record.events[0].fields[0].second, "70");
  EXPECT_EQ(record.events[1].name, "re_halloween_masquerade");

  for (const int level : {7, 6}) {
    main::level->editHeroValue("level", level);
    // The notifications are built anew each time, and those of the last round don't pile up: two
    // at level 7, one at level 6.
    main::notifications.make().initAll();
    EXPECT_EQ(record.notifications.size(), level == 7 ? 2u : 1u);
  }
}

TEST_F(AccountTest, TheAdvertisingIdIsToldOnlyWithConsent) {
  launchOnPhone(ANDROID);
  for (const bool isAccepted : {false, true}) {
    // Consent changes without a new launch, so it has to be looked up at each call.
    main::profile->edit("isPrivacyAccepted", isAccepted);
    const Value told = main::server->getAdvertisingData();
    EXPECT_EQ(told["advertising_id"].text(), isAccepted ? "advertising-test" : "");
    EXPECT_EQ(told["aie"], Value(isAccepted));
  }
}

TEST_F(AccountTest, EachPhoneStartsItsOwnServicesWithTheKeysOfTheDeployment) {
  engine::writeFile("server.json", R"({"attributionKey":"a","appStoreId":"7","trackerKey":"t"})");
  engine::ServiceRecord& record = engine::serviceRecord();
  using testing::Contains, testing::Pair;
  for (const bool isApple : {true, false}) {
    // Both flags are cleared because launchOnPhone() only raises its own; the second phone would
    // otherwise be both at once.
    IOS = ANDROID = false;
    launchOnPhone(isApple ? IOS : ANDROID);
    main::notifications.make().initAll();
    main::myTracker->forceSendAllEvents();
    EXPECT_THAT(record.settings["attribution"], Contains(Pair("devKey", "a")));
    EXPECT_EQ(record.isPushRegistered, isApple);
    EXPECT_EQ(record.settings.contains("tracker"), !isApple);
    EXPECT_EQ(record.flushed.empty(), isApple);
  }
  EXPECT_THAT(record.settings["tracker"], Contains(Pair("key", "t")));
}

}  // namespace
}  // namespace vastel
