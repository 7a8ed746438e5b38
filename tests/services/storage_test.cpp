/*
 * Checks how saves, installation keys, settings and the cache survive restarts, damaged files and
 * files that cannot be opened. Each test works in folders of its own with a fixed clock and
 * device, and starts with a new File object. A restart is played by dropping the global objects
 * and making them again, so that only what lies on disk carries over. Many tests write or damage
 * files directly through the engine and then watch what File, Setting or installation() makes of
 * them.
 */
#include <gtest/gtest.h>

#include "base/constants.h"
#include "base/helpers.h"
#include "base/presentation.h"
#include "engine/codec.h"
#include "engine/device.h"
#include "engine/files.h"
#include "engine/time.h"
#include "locked_file.h"
#include "own_folders.h"
#include "services/storage/cache.h"
#include "services/storage/file.h"
#include "services/storage/installation.h"
#include "services/storage/setting.h"

namespace vastel {
namespace {

// Integer division cuts the time down to whole days, 19675 of them, and half a day is added:
// 1,699,963,200, which is noon in UTC.
constexpr int64_t kNoon = 1'700'000'000 / 86400 * 86400 + 43200;

class StorageTest : public testing::Test {
 protected:
  // Time and device are set before File is made, so it starts from the same surroundings in each
  // test.
  void SetUp() override {
    setenv("TZ", "UTC", 1);
    engine::resetTime();
    engine::setEpochSeconds(kNoon);
    engine::device() = {.id = "device1", .interfaceLevel = 30, .language = "en"};
    main::file.make();
  }
  void TearDown() override {
    SlotBase::clearAll();
    TEST_BUILD = false;
  }
  // As after the end of the program: nothing is remembered but the files.
  static void restart() {
    // Everything held in memory must go before the objects are made again, or the test would see
    // remembered values instead of stored ones.
    SlotBase::clearAll();
    main::file.make();
    main::cache.make();
    main::setting.make().prepare();
  }
  OwnFolders folders_;
};

// The marker for an absent file keeps it distinct from one that exists and is empty.
std::string content(const char* name) { return engine::readFile(name).value_or("(missing)"); }

TEST_F(StorageTest, EncryptedFilesComeBackExactly) {
  // Covers an empty text, a long one, and four bytes with a line break and a zero byte. The length
  // is given because the zero would otherwise end the string early.
  for (const std::string& text :
       {std::string("{}"), std::string(), std::string(700'001, 'x'), std::string("Ы\n\0", 4)}) {
    ASSERT_TRUE(main::file->saveBase64("a.txt", text));
    EXPECT_EQ(main::file->loadBase64("a.txt"), text);
    const std::string first = content("a.txt");
    main::file->saveBase64("a.txt", text);
    // Saving the same text twice gives the same bytes. Other tests rely on this when they compare
    // whole files.
    EXPECT_EQ(content("a.txt"), first);
    EXPECT_EQ(first.find('\n'), std::string::npos);
  }
  // A new File has no keys in memory, so reading succeeds only if it finds the old ones on disk.
  main::file.make();
  EXPECT_TRUE(main::file->loadBase64("a.txt")) << "the keys are kept";
}

TEST_F(StorageTest, ALargeRecordIsCipheredWhileItIsWrittenAndLiesThereAsInOneRun) {
  Value list = Value::table();
  // Quotes, long fractions and texts of 0 to 96 characters shift the places where the written
  // pieces meet. The second record adds a single text of 300,000 characters.
  for (int i = 0; i < 9000; ++i)
    list.push(Value::record({{"id", "a \"wolf\""}, {"n", i / 7.}, {"text", std::string(i % 97, 'x')}}));
  for (const Value& record : {list, Value::record({{"long", std::string(300'000, 'y')}, {"list", list}})}) {
    ASSERT_TRUE(main::file->saveRecord("a.txt", record));
    ASSERT_TRUE(main::file->saveBase64("b.txt", toJson(record)));
    // The record written in pieces has to match, byte for byte, the JSON text ciphered in one go.
    EXPECT_TRUE(content("a.txt") == content("b.txt"));
    EXPECT_TRUE(main::file->loadRecord("a.txt").sameAs(record));
  }
}

TEST_F(StorageTest, WhatCannotBeReadIsNeverWrittenOver) {
  File& file = *main::file;
  ASSERT_TRUE(file.saveRecord("data_1.txt", Value::record({{"hp", 1}})));
  const std::string good = content("data_1.txt");
  // Cut in the middle, not ciphered at all, far too short, and complete but with one character too
  // many.
  const std::string damaged[] = {good.substr(0, good.size() / 2 + 1), "{\"hp\": 1}", "x", good + "A"};
  int number = 0;
  for (const std::string& text : damaged) {
    engine::writeFile("data_1.txt", text);
    EXPECT_FALSE(file.loadRecord("data_1.txt")) << text;
    EXPECT_EQ(content("data_1.txt"), text) << "reading leaves it";
    // Saving works, but the unreadable content is first set aside under the next free number.
    // Copies from earlier rounds stay, so the numbers run from 1 to 4.
    EXPECT_TRUE(file.saveRecord("data_1.txt", Value::record({{"hp", 2}})));
    EXPECT_EQ(content(("data_1.txt.damaged" + std::to_string(++number)).c_str()), text);
    EXPECT_EQ(file.loadRecord("data_1.txt")["hp"].number(), 2);
    // The file is readable now, so saving over it must not make another copy.
    EXPECT_TRUE(file.saveRecord("data_1.txt", Value::record({{"hp", 3}})));
    EXPECT_FALSE(file.check("data_1.txt.damaged" + std::to_string(number + 1)));
  }
}

TEST_F(StorageTest, WhatIsClosedForAMomentIsNeitherMadeAnewNorWrittenOver) {
  ASSERT_TRUE(main::file->saveRecord("data_1.txt", Value::record({{"hp", 1}})));
  const std::string good = content("data_1.txt");
  {
    // With both key files closed, File can neither read nor make new keys. It has to refuse the
    // save, because data written under other keys would be lost once the old ones can be read
    // again.
    const LockedFile keys("installation.json"), twin("installation_backup.json");
    main::file.make();
    EXPECT_FALSE(main::file->loadRecord("data_1.txt"));
    EXPECT_FALSE(main::file->saveRecord("data_2.txt", Value::record({{"hp", 2}})));
  }
  main::file.make();
  EXPECT_EQ(main::file->loadRecord("data_1.txt")["hp"].number(), 1);
  // The closed save is set aside whether or not a load was tried first, which gives two copies.
  for (const bool isRead : {true, false}) {
    const LockedFile save("data_1.txt");
    EXPECT_TRUE(main::file->isLocked("data_1.txt"));
    if (isRead) {
      EXPECT_FALSE(main::file->loadRecord("data_1.txt"));
    }
    EXPECT_TRUE(main::file->saveRecord("data_1.txt", Value::record({{"hp", 1}})));
  }
  for (const char* kept : {"data_1.txt.damaged1", "data_1.txt.damaged2"}) {
    // The copies may still be closed to reading. Both equal the first file, because the first
    // round saved the same record again and equal records give equal bytes.
    std::filesystem::permissions(engine::pathOf(kept, engine::Folder::documents),
                                 std::filesystem::perms::owner_all);
    EXPECT_EQ(content(kept), good);
  }
}

TEST_F(StorageTest, TheOlderSignedFormIsReadForItsSlotOnly) {
  const auto write = [](const std::string& record, bool isGood) {
    // The older form is one line with the HMAC-SHA512 of the record, then the record itself.
    std::string signature =
        engine::hmacSha512(record, *installation("saveSignature", [] { return std::string(); }));
    // Changes one digit and keeps the length, so the signature looks right but does not match.
    if (!isGood) signature[0] = signature[0] == '0' ? '1' : '0';
    engine::writeFile("data2", signature + "\n" + record);
  };
  File& file = *main::file;
  write(R"({"slotId":2,"hp":5})", true);
  EXPECT_EQ(file.cryptoLoad("data2", 2)["hp"].number(), 5);
  // A record that names slot 2 is refused for slot 1, while one without a slotId, as further down,
  // loads for slot 1.
  EXPECT_FALSE(file.cryptoLoad("data2", 1));
  // Accepts only hp below 5, so a correctly signed record with 5 is refused. It is emptied again
  // before the later cases.
  file.checkSave = [](const Value& record, int) { return record["hp"].number() < 5; };
  EXPECT_FALSE(file.cryptoLoad("data2", 2));
  file.checkSave = {};
  write(R"({"hp":5})", true);
  EXPECT_TRUE(file.cryptoLoad("data2", 1));
  write(R"({"hp":5})", false);
  EXPECT_FALSE(file.cryptoLoad("data2", 1));
  TEST_BUILD = true;
  EXPECT_TRUE(file.cryptoLoad("data2", 1));
}

TEST_F(StorageTest, AFailedSaveIsToldOnce) {
  struct Screens : Interface {
    struct Message : Graphic {
      explicit Message(int& count) : count(count) {}
      void open(const Value&) override { ++count; }
      void close(const Value&) override {}
      void update(const Value&) override {}
      int& count;
    };
    engine::Ref<Graphic> create(Key) override { return engine::make<Message>(told); }
    int told = 0;
  };
  auto& screens = main::interface.make<Screens>();
  // A folder with the save's name makes every attempt to write the file fail.
  engine::makeFolder("data_1.txt");
  EXPECT_FALSE(main::file->saveRecord("data_1.txt", Value::table()));
  EXPECT_FALSE(main::file->saveRecord("data_1.txt", Value::table()));
  EXPECT_EQ(screens.told, 1);
  EXPECT_FALSE(main::file->remove("missing"));
}

TEST_F(StorageTest, KeysSurviveAnyDamageToOneOfTheirFiles) {
  // The keys already exist when File has been made, so the maker is not needed. Were both copies
  // lost, the result would be "new", with 3 characters instead of 20.
  const auto key = [] { return installation("saveKey", [] { return std::string("new"); }); };
  const std::string first = key().value();
  EXPECT_EQ(first.size(), 20);
  for (const char* file : {"installation.json", "installation_backup.json"}) {
    engine::writeFile(file, "damaged");
    EXPECT_EQ(key(), first);
    const std::string whole = content(file);
    for (size_t at = 0; at < whole.size(); ++at) {
      std::string flipped = whole;
      // Flips one of the lower seven bits, a different one from byte to byte, so ASCII stays
      // ASCII. The key is read twice: once from the other file, and once more after the damaged
      // one has been written anew.
      flipped[at] ^= 1 << at % 7;
      engine::writeFile(file, flipped);
      EXPECT_EQ(key(), first) << flipped;
      EXPECT_EQ(key(), first) << "it is mended";
    }
  }
}

TEST_F(StorageTest, KeysThatAreDeletedUnderARunningGameAreStoredAgain) {
  ASSERT_TRUE(main::file->saveRecord("data_1.txt", Value::record({{"hp", 1}})));
  // File still has its keys in memory. The next save must put them back on disk too, or a new File
  // could not read what was saved.
  std::filesystem::remove_all(engine::pathOf("", engine::Folder::documents));
  ASSERT_TRUE(main::file->saveRecord("data_1.txt", Value::record({{"hp", 2}})));
  main::file.make();
  EXPECT_EQ(main::file->loadRecord("data_1.txt")["hp"].number(), 2);
}

TEST_F(StorageTest, SettingsFitTheDevice) {
  const struct {
    const char* language;
    int level;
    const char *expected, *graphic;
  } cases[] = {{"pt-BR", 30, "br", "high"},
               {"PL", 24, "en", "low"},
               {"", 27, "en", "middle"},
               {"ru", 30, "ru", "high"}};
  for (const auto& [language, level, expected, graphic] : cases) {
    engine::device().language = language, engine::device().interfaceLevel = level;
    Setting& setting = main::setting.make();
    // Otherwise the values stored for the previous case would be read back as the player's choice.
    engine::removeFile("setting.json");
    setting.prepare();
    EXPECT_EQ(setting.get("language").text(), expected);
    EXPECT_EQ(setting.get("graphic").text(), graphic);
    EXPECT_EQ(setting.get("music").number(), 1);
  }
}

TEST_F(StorageTest, SettingsKeepWhatThePlayerChose) {
  engine::device().interfaceLevel = 24;
  restart();
  EXPECT_TRUE(main::setting->get("isGraphicLow"));
  main::setting->edit("graphic", "high");
  main::setting->setOnlineSetting(Value::record({{"host", "h"}, {"encryption_key", "secret"}}));
  restart();
  EXPECT_EQ(main::setting->get("graphic").text(), "high");
  EXPECT_EQ(main::setting->getOnlineSetting()["host"].text(), "h");
  // The host survives the restart, but the value of encryption_key is not written to the file in
  // plain text.
  EXPECT_EQ(content("setting.json").find("secret"), std::string::npos);
  TEST_BUILD = true;
  // Without a stored choice, a test build starts with the music off, where the cases above get 1.
  engine::removeFile("setting.json");
  restart();
  EXPECT_EQ(main::setting->get("music").number(), 0);
}

TEST_F(StorageTest, TheCacheIsClearedWhole) {
  Cache& cache = main::cache.make();
  cache.edit({"search", "isRun"}, true);
  // Keeps hold of the old table. Writing to it after clear() must not bring the entry back into
  // the cache.
  Value held = cache.get("search");
  cache.clear();
  held.set("isRun", false);
  EXPECT_TRUE(cache.get("search").isNothing());
}

}  // namespace
}  // namespace vastel
