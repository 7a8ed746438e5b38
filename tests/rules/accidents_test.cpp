/*
 * Two kinds of accident are let loose on the save files here. In the first test a forked child
 * buys without end until it is killed, and the parent then resumes on the files left behind and
 * compares caps and nails with the sum at the start. In the second, one file out of a complete set
 * is damaged or locked before a launch, which must end in the full state or in a message, with the
 * harmed bytes still on disk. Both go through resume(), which plays on from whatever the files
 * hold.
 */
#include <gtest/gtest.h>
#include <signal.h>
#include <sys/wait.h>
#include <unistd.h>

#include <cstdlib>
#include <filesystem>
#include <map>

#include "base/json.h"
#include "fixture.h"
#include "locked_file.h"
#include "rules/account/profile.h"
#include "rules/craft/craft.h"
#include "rules/items/inventory.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"

// What may happen to a player's computer at any moment. ACCIDENTS=500 ./test accidents lets it happen that
// often.
namespace vastel {
namespace {

namespace fs = std::filesystem;

// The price must equal the 10 caps in buyNail(), since worth() turns nails back into caps with it.
constexpr double kPrice = 10, kCaps = 1e6;

class AccidentsTest : public testing::Test, protected HeadlessGame {
 protected:
  // Text that is no number counts as 0 rounds.
  static int rounds(int usual) {
    const char* asked = std::getenv("ACCIDENTS");
    return asked ? std::atoi(asked) : usual;
  }
  static void begin(int slot) {
    main::setting->edit("slot", slot);
    main::setting->save();
    main::game->start({.isNew = true, .hardId = "normal"});
  }
  // The game goes on where its files say.
  void resume() {
    launch();
    main::game->openFirstScreen();
  }
  static void buyNail() {
    main::craft->run({.event = fromJson(R"({"need": [["caps", 10, true]], "give": [["nail", 1]]})")});
  }
  static double nails() { return main::inventory->getItemCount("nail"); }
  // A deal leaves this sum alone: after three nails it is 999,970 + 30. A save holding only one
  // side of a deal shifts it by 10.
  static double worth() { return main::profile->getCaps() + kPrice * nails(); }
  static std::string messages() {
    std::string texts;
    for (const auto& opening : screens().opened)
      if (opening.id == Key("message")) texts += opening.parameters["text"].str() + "\n";
    return texts;
  }
};

TEST_F(AccidentsTest, AKillAtAnyMomentNeitherLosesNorDoublesWhatWasPaidFor) {
  begin(1);
  main::profile->setCaps(kCaps);
  main::game->saveNow();
  main::profile->saveNow();
  double before = 0;
  for (int round = 0, count = rounds(3); round < count; ++round) {
    endGame();
    int ready[2];
    ASSERT_EQ(pipe(ready), 0);
    const pid_t child = fork();
    if (child == 0) {
      resume();
      for (int deal = 0;; ++deal) {
        // The byte goes out at the third deal, so the parent, which blocks in read(), kills no
        // child before two purchases are through.
        if (deal == 2 && write(ready[1], "", 1) != 1) _exit(1);
        for (const Key need : {"hp", "food", "water", "energy"}) main::character->edit(need, 100);
        buyNail();
        // Steps of 0 to 5400, shifted by the round, vary where the deals fall between the delayed
        // saves.
        engine::advance(deal % 7 * 900 + round);
        if (deal % 50 == 49) main::game->backup();
      }
    }
    char begun;
    ASSERT_EQ(read(ready[0], &begun, 1), 1);
    // Microseconds: round 1 waits 7919, round 26 wraps round to 5894, so the kill falls at
    // scattered points within a fifth of a second.
    usleep(round * 7919 % 200'000);
    ::kill(child, SIGKILL);
    // The child must be gone before the parent opens the same files.
    waitpid(child, nullptr, 0);
    close(ready[0]), close(ready[1]);
    resume();
    ASSERT_EQ(worth(), kCaps) << "round " << round << ", " << nails() << " nails";
    ASSERT_GE(nails(), before) << "round " << round;
    before = nails();
  }
  // Without this the test would also pass if no purchase had ever reached the disk.
  EXPECT_GT(before, 0);
}

using Files = std::map<std::string, std::string>;

Files readAll() {
  Files files;
  for (const std::string& name : engine::listFiles(""))
    files[name] = engine::readFile(name).value_or("(closed)");
  return files;
}

// The ways in which a file comes to harm. `draw` is any number.
void harm(const std::string& name, uint32_t draw) {
  // The file must exist and not be empty, as its size is a divisor. A draw of 20 picks way 0 and
  // flips bit 5 of byte 2.
  std::string text = *engine::readFile(name);
  const size_t at = draw / 8 % text.size();
  switch (draw % 4) {
    case 0:
      text[at] ^= 1 << draw / 4 % 8;
      break;
    case 1:
      text.resize(at);
      break;
    case 2:
      text.replace(at, 512, std::min<size_t>(512, text.size() - at), '\0');
      break;
    case 3:
      text.clear();
      break;
  }
  engine::writeFile(name, text);
}

TEST_F(AccidentsTest, NoDamagedOrClosedFileLosesAnythingWithoutAWord) {
  // 11, 21 and 31 nails, so that a save from the wrong slot can't pass for the right one.
  const auto holds = [](int slot) { return 10.0 * slot + 1; };
  for (const int slot : {3, 1, 2}) {
    begin(slot);
    main::profile->setCaps(70);
    main::inventory->add({.id = "nail", .quantity = holds(slot) - 1});
    // The backup is one nail short, so falling back to it counts as a loss that has to be told.
    main::game->backup();
    main::inventory->add({.id = "nail", .quantity = 1});
    main::game->saveNow();
  }
  quit();
  const Files whole = readAll();
  int told = 0;
  for (int round = 0, count = rounds(6); round < count; ++round) {
    for (const std::string& name : engine::listFiles("")) engine::removeFile(name);
    for (const auto& [name, text] : whole) engine::writeFile(name, text);
    // The product wraps at 32 bits and depends on the round alone, so a failing round can be
    // repeated. Round 0 gives 0: the first file, its first bit.
    const uint32_t draw = static_cast<uint32_t>(round) * 2654435761u >> 3;
    const std::string name = std::next(whole.begin(), draw % whole.size())->first;
    SCOPED_TRACE(name + ", round " + std::to_string(round));
    // In "data_2.txt" character 5 is the slot digit; the settings are pointed at that slot so that
    // the harmed save is the one resumed.
    if (const char slot = name[5]; name.starts_with("data_")) {
      std::string setting = whole.at("setting.json");
      setting[setting.find("\"slot\":") + 7] = slot;
      engine::writeFile("setting.json", setting);
    }
    const bool isClosed = round % 5 == 4;
    if (!isClosed) harm(name, draw / 16);
    const std::string harmed = *engine::readFile(name);
    {
      // The lock lasts through the launch and the minute after it, and is gone before readAll()
      // looks for the bytes.
      const auto lock = isClosed ? std::make_unique<LockedFile>(name) : nullptr;
      resume();
      engine::advance(60'000);
    }
    const bool isWhole =
        nails() == holds(main::setting->get("slot").whole()) && main::profile->getCaps() == 70;
    EXPECT_TRUE(isWhole || !messages().empty());
    // What he may still want to rescue is where it was, or beside it.
    bool isKept = isWhole;
    // The prefix also matches copies set aside under a longer name, such as one ending in
    // ".damaged1".
    for (const auto& [other, text] : readAll()) isKept |= other.starts_with(name) && text == harmed;
    EXPECT_TRUE(isKept);
    told += !isWhole;
    endGame();
  }
  RecordProperty("told", told);
}

}  // namespace
}  // namespace vastel
