/*
 * Takes the profile and the save through starts, closings and kills while files are blocked,
 * locked, damaged or removed. After a launch a test sees what the disk held, so the order of
 * saving, blocking, ending and launching decides what it proves. expectStopAtMenu gathers the
 * checks for a save that must be neither loaded nor changed, and messages reads what the player
 * was told. Files are named directly, data_1.txt being the save of the first slot.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>
#include <sys/resource.h>

#include "base/constants.h"
#include "base/json.h"
#include "base/text.h"
#include "fixture.h"
#include "locked_file.h"
#include "rules/account/profile.h"
#include "rules/items/inventory.h"
#include "rules/level/level.h"
#include "rules/places/location.h"
#include "rules/shop/ledger.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "rules/survivor/record_limits.h"
#include "services/storage/file.h"

// No file of a player is lost, and he hears when one is in trouble.
namespace vastel {
namespace {

using testing::ElementsAre;
using testing::HasSubstr;

class SavesTest : public testing::Test, protected HeadlessGame {
 protected:
  static void begin() { main::game->start({.isNew = true, .hardId = "normal"}); }
  static std::vector<std::string> messages() {
    std::vector<std::string> texts;
    for (const auto& opening : screens().opened)
      if (opening.id == Key("message")) texts.push_back(opening.parameters["text"].str());
    return texts;
  }
  // The program starts, is left alone for a minute, and is closed. Whoever continues hears it again, or is
  // offered the cloud's copy.
  void expectStopAtMenu(const std::string& told) {
    const auto before = engine::readFile("data_1.txt");
    launch();
    main::game->openFirstScreen();
    engine::advance(60'000);
    EXPECT_TRUE(main::interface->isOpen("main_menu"));
    main::game->resumeGame();
    hearServer();
    EXPECT_THAT(messages(), testing::Each(HasSubstr(told)));
    // The start tells it once and resumeGame brings the second: either another message or the
    // cloud_sync screen, which counts as 1 here.
    EXPECT_EQ(messages().size() + screens().wasOpened("cloud_sync"), 2u);
    quit();
    EXPECT_EQ(engine::readFile("data_1.txt"), before);
  }
};

TEST_F(SavesTest, ClosingTheWindowAtAnyStepOfTheStartKeepsProfileAndGame) {
  begin();
  main::profile->setCaps(70);
  quit();
  for (const std::string_view last : {"15%", "58%", "60%", "85%"}) {
    // The steps are run by hand instead of through launch, so that the start can be broken off.
    // The step named by last is still run before the window closes.
    for (const StartStep& step : startSteps()) {
      if (step.name == "9%") continue;
      for (const StartAction::Entry* action : startActions(step.name)) action->run(StartPause());
      if (step.name == last) break;
    }
    quit();
    launch();
    EXPECT_TRUE(main::profile->loadProfileFile()["capsInfo"]) << last;
    EXPECT_EQ(main::profile->getCaps(), 70) << last;
    EXPECT_TRUE(main::game->check()) << last;
    quit();
  }
}

TEST_F(SavesTest, AnEmptyProfileDoesNotHideItsTwin) {
  main::profile->setCaps(70);
  main::profile->backup();
  // The file is now readable but empty, which must count as no profile, so that prepare turns to
  // the copy holding 70.
  main::profile->saveProfileFile(Value::table());
  main::profile->prepare();
  EXPECT_EQ(main::profile->getCaps(), 70);
}

TEST_F(SavesTest, NothingIsEncryptedUnderAKeyThatIsNotStored) {
  kill();
  // Both places for the key are removed and blocked, so a new key can't be kept. A save written
  // under it would be unreadable after the next launch.
  for (const char* name : {"installation.json", "installation_backup.json"})
    engine::removeFile(name), blockWrites(name);
  launch();
  begin();
  main::character->edit("hp", 42);
  EXPECT_FALSE(main::game->saveNow());
  EXPECT_FALSE(engine::fileExists("data_1.txt"));
  EXPECT_THAT(messages(), ElementsAre(HasSubstr("data_1.txt")));

  // One stored copy of the key is enough to save again. The launch further down then restores the
  // other from it.
  unblockWrites("installation_backup.json");
  EXPECT_TRUE(main::game->saveNow());
  kill();
  unblockWrites("installation.json");
  launch();
  EXPECT_EQ(main::character->get("hp").number(), 42);
  EXPECT_EQ(engine::readFile("installation.json"), engine::readFile("installation_backup.json"));
}

TEST_F(SavesTest, ASaveWithoutItsKeyIsNamedAndGoesOnWhenTheKeyComes) {
  begin();
  main::character->edit("hp", 42);
  quit();
  const std::string keys = *engine::readFile("installation.json");
  engine::removeFile("installation.json");
  engine::removeFile("installation_backup.json");
  expectStopAtMenu(folders_.root() + "/documents/data_1.txt");
  // The save has kept its bytes, so bringing back the old key in one of the two files is enough to
  // read it.
  engine::writeFile("installation.json", keys);
  launch();
  EXPECT_EQ(main::character->get("hp").number(), 42);
}

TEST_F(SavesTest, ANewerSaveIsNeitherLoadedNorWrittenOverAtTheStart) {
  begin();
  main::character->edit("version", CURRENT_VERSION + 1);
  const std::string told = tr("oldVersion");
  quit();
  expectStopAtMenu(told);
}

TEST_F(SavesTest, AFailureIsToldAgainAfterAGoodSave) {
  begin();
  // Each round fails twice but adds one message, so the totals are 1 and then 2. The good save at
  // the end of a round is what lets the next failure be told.
  for (const size_t told : {1, 2}) {
    blockWrites("data_1.txt");
    EXPECT_FALSE(main::game->saveNow());
    EXPECT_TRUE(main::file->saveRecord("other.txt", {})) << "another file is no sign that all is well";
    EXPECT_FALSE(main::game->saveNow());
    EXPECT_EQ(messages().size(), told);
    unblockWrites("data_1.txt");
    EXPECT_TRUE(main::game->saveNow());
  }
}

TEST_F(SavesTest, WhereNoMoreFilesMayBeOpenedTheLastSaveStaysInItsPlace) {
  begin();
  main::character->edit("hp", 42);
  main::game->saveNow();
  rlimit usual{};
  getrlimit(RLIMIT_NOFILE, &usual);
  // Descriptors 0 to 2 stay usable and no further file can be opened. The hard limit is left
  // alone, since an ordinary process could not raise it again.
  const rlimit none{3, usual.rlim_max};
  setrlimit(RLIMIT_NOFILE, &none);
  const bool isThere = main::game->check(), isSaved = main::game->saveNow();
  setrlimit(RLIMIT_NOFILE, &usual);
  EXPECT_FALSE(isThere || isSaved);
  EXPECT_TRUE(main::game->check());
}

TEST_F(SavesTest, AFailureBehindTheLoadingScreenIsToldAgainInTheGame) {
  blockWrites("profile.txt");
  main::profile->saveNow();
  begin();
  // Forgets what was told during the start, so that the one message expected must have come
  // afterwards.
  screens().opened.clear();
  engine::advance(100);
  EXPECT_THAT(messages(), ElementsAre(HasSubstr("profile.txt")));
}

TEST_F(SavesTest, ASaveThatIsClosedForAMomentWaitsThoughItHasATwin) {
  begin();
  // The twin is made before hp becomes 42, so loading it in place of the locked save would show at
  // the end.
  main::game->backup();
  main::character->edit("hp", 42);
  quit();
  launch();
  {
    // The lock lasts until the end of this block; resumeGame comes after it and finds the file
    // open again.
    const LockedFile save("data_1.txt");
    main::game->openFirstScreen();
    EXPECT_TRUE(main::interface->isOpen("main_menu"));
    EXPECT_THAT(messages(),
                ElementsAre(tr("saves.locked", {{"file", folders_.root() + "/documents/data_1.txt"}})));
  }
  main::game->resumeGame();
  hearServer();
  EXPECT_EQ(main::character->get("hp").number(), 42);
}

TEST_F(SavesTest, ThePlayerHearsWhereADamagedSaveLiesOnceItsTwinHasTakenItsPlace) {
  begin();
  main::game->backup();
  engine::writeFile("data_1.txt", "damaged");
  kill();
  launch();
  main::game->openFirstScreen();
  engine::advance(20'000);
  EXPECT_THAT(messages(), ElementsAre(HasSubstr("data_1.txt.damaged1")));
}

// On a disk with little room the small file still fits.
TEST_F(SavesTest, NoPurseIsSavedWithoutItsSurvivor) {
  begin();
  main::profile->setCaps(70);
  ledger::saveDeal();
  blockWrites("data_1.txt");
  main::profile->spendCaps(30);
  main::inventory->add({.id = "wood", .quantity = 5});
  EXPECT_FALSE(ledger::saveDeal());
  // The profile's own file is not blocked. If the purse could be saved alone, this call or the
  // minute after it would store 40 caps for wood that the survivor never got.
  main::profile->save();
  engine::advance(60'000);
  kill();
  launch();
  EXPECT_EQ(main::profile->getCaps(), 70);
  EXPECT_EQ(main::inventory->getItemCount("wood"), 0);
  unblockWrites("data_1.txt");
}

TEST_F(SavesTest, ThePurseIsKeptWhenThePlayerGoesToAnotherSlot) {
  begin();
  main::profile->saveNow();
  // The 70 comes after the last explicit save of the profile, and the program is killed later, so
  // the change of slot itself has to bring it to the disk.
  main::profile->setCaps(70);
  main::game->backup();
  main::setting->edit("slot", 2);
  begin();
  kill();
  launch();
  EXPECT_EQ(main::profile->getCaps(), 70);
}

TEST_F(SavesTest, AnOldSaveIsMigratedOnlyOnceItsCopyIsOnTheDisk) {
  begin();
  main::character->edit("version", CURRENT_VERSION - 1);
  quit();
  const std::string copy = "data_1_v" + std::to_string(CURRENT_VERSION - 1) + ".txt";
  // While the copy can't be written, the old save must stay as it is and the game must not go on.
  blockWrites(copy);
  expectStopAtMenu(copy);
  unblockWrites(copy);
  launch();
  main::game->openFirstScreen();
  EXPECT_EQ(main::character->get("version").whole(), CURRENT_VERSION);
  EXPECT_TRUE(main::file->loadRecord(copy));
}

TEST_F(SavesTest, ALetterThatTheDiskHasChangedInTheLoginHidesNoSave) {
  begin();
  quit();
  std::string account = *engine::readFile("account.json");
  // Flips the lowest bit of the fourth character of a value that begins with u, so a b would
  // become a c; the length stays the same.
  account[account.find(":\"u") + 5] ^= 1;
  engine::writeFile("account.json", account);
  launch();
  EXPECT_TRUE(main::game->check());
}

TEST_F(SavesTest, ASoundRecordIsWithinItsLimits) {
  begin();
  main::level->addExp(500);
  main::level->levelLoss();
  main::location->newObjCamp({.x = 4.4, .y = 1.6});
  main::location->newObjMarker(1, 1);
  // 130 is more than the 100 that replaces an unreadable hp, yet it is a sound value and must be
  // left alone.
  main::character->edit("hp", 130);
  const Value record = main::character->getAll();
  EXPECT_EQ(toJson(bringWithinLimits(record.copy())), toJson(record));
}

TEST_F(SavesTest, ARecordBeyondItsLimitsIsPlayedWithinThem) {
  const struct {
    const char *faults, *expected;
  } cases[] = {
      {R"({"position": false})", R"({"position": {"x": 4.3777, "y": 1.584}})"},
      {R"({"position": {"x": -3, "y": "1"}})", R"({"position": {"x": 4.3777, "y": 1.584}})"},
      {R"({"position": {"x": 1e9, "y": 1e9}, "lastStepList": [[4.4, 1.6], [1e9, 1]]})",
       R"({"position": {"x": 4.4, "y": 1.6}, "lastStepList": [[4.4, 1.6]]})"},
      {R"({"seconds": 1e18})", R"({"seconds": 31536000000})"},
      {R"({"seconds": -1e18, "hp": "x", "food": -5})", R"({"seconds": 0, "hp": 100, "food": 0})"},
      {R"({"hardId": "nightmare", "hard": 1.25})", R"({"hardId": "hard"})"},
      {R"({"level": false, "equip": 7, "my_places": 7})", "{}"},
      {R"({"equip": {"light": {}}, "my_places": [{"id": "pl_a", "x": 4, "y": 1, "areaType": 99}]})",
       R"({"equip": {"light": {}, "breath": {}, "backpack": {}, "transport": {}, "armor": {}}})"},
      {R"({"level": {"level": "zzzzzzzzzzzzzzzz", "exp": -1}})", "{}"},
  };
  for (const auto& [faults, expected] : cases) {
    SCOPED_TRACE(faults);
    begin();
    const Value changes = fromJson(faults), results = fromJson(expected);
    Value record = main::character->getAll().copy();
    // A false in the faults stands for a field that is missing: it is replaced by an empty value.
    for (const auto& [key, value] : changes) record.set(key, value ? value : Value());
    main::game->savePlayerFile(record, 1);
    main::game->start();
    // Just the fields named in a row are compared. Rows with an empty result show that the game
    // starts and runs on with such a record, as the calls below test.
    for (const auto& [key, value] : results) EXPECT_EQ(toJson(main::character->get(key)), toJson(value));
    EXPECT_TRUE(main::level->get(static_cast<int>(main::level->getHeroValue("level"))));
    main::character->tickStats(120);
    engine::advance(3000);
    EXPECT_FALSE(main::game->checkPause());
  }
}

TEST_F(SavesTest, TheLanguageOfTheCommandLineReplacesTheStoredOneOnce) {
  main::setting->save();
  const auto launchWith = [this](const char* asked) {
    quit();
    // Has to be set between quit and launch, as the start is where it takes effect.
    Setting::askedLanguage = asked;
    launch();
    return main::setting->get("language").str();
  };
  EXPECT_EQ(launchWith("ru"), "ru");
  EXPECT_EQ(launchWith(""), "ru");
  // An unknown language does not replace the stored one.
  EXPECT_EQ(launchWith("xx"), "ru");
}

}  // namespace
}  // namespace vastel
