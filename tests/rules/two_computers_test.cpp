/*
 * Plays one player's game in turn on two computers and checks that deeds, caps and replaced saves
 * come through the sync with the server. One documents folder is in use at a time; sitAt swaps the
 * folders, carries the server's along and starts the program anew. A test then goes through resume
 * or begin, achieve and leave, and compares deeds, which belong to a survivor, and caps, which
 * belong to the profile. ManyTurns draws such turns at random and keeps its own count of what must
 * be left at the end.
 */
#include <gmock/gmock.h>

#include <filesystem>
#include <set>

#include "../server/local_server.h"
#include "base/random.h"
#include "fixture.h"
#include "rules/account/cloud_choice.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "services/storage/file.h"

// One player plays in turn on two computers that share an account and a server.
namespace vastel {
namespace {

namespace fs = std::filesystem;
using Deeds = std::set<std::string>;

class TwoComputers : public testing::Test, protected HeadlessGame {
 protected:
  // B's home gets a copy of account.json and nothing else, so B shares the account but starts
  // without a save of its own.
  TwoComputers() {
    begin();
    quit();
    fs::create_directories(homeOf('B'));
    fs::copy(file("account.json"), homeOf('B') + "/account.json");
    launch();
  }
  ~TwoComputers() override { fs::remove_all(folders_.root() + "-homes"); }

  std::string homeOf(char computer) const { return folders_.root() + "-homes/" + computer; }
  std::string file(const std::string& name) const { return folders_.root() + "/documents/" + name; }

  // The player turns to a computer, where the program starts. All but the server's files are its own.
  void sitAt(char computer) {
    // The folders move between endGame and launch, while no program runs on them. From A to B,
    // documents becomes homes/A, homes/B becomes documents, and the server's folder returns from
    // homes/A. The same computer again means just a restart.
    endGame();
    if (computer != here_) {
      const std::string home = folders_.root() + "/documents";
      fs::rename(home, homeOf(here_));
      fs::rename(homeOf(computer), home);
      fs::rename(homeOf(here_) + "/server", home + "/server");
    }
    here_ = computer;
    launch();
    engine::device().id = computer;
  }
  void leave(bool isKilled = false) { isKilled ? kill() : quit(); }
  static void cutOff() {
    main::masterServer->line.embedded()->switches.faults[""] = local::LocalServer::Fault::status500;
  }

  static void begin() {
    main::game->start({.isNew = true, .hardId = "easy"});
    hearServer();
  }
  // "Continue"; whether he was asked which save to keep.
  static bool resume() {
    // Cleared first, so that "cloud_sync" counts only if this resume brings it up.
    screens().opened.clear();
    main::game->resumeGame();
    hearServer();
    return screens().wasOpened("cloud_sync");
  }
  static Deeds choose(bool isCloud) {
    // Needs the question to be the last screen opened. Returns the deeds that the choice loses:
    // those of the side not kept, less those that the survivor now in play has too. With {a, b}
    // here and {a, c} in the cloud, keeping the cloud's gives {b}.
    const Value sides = screens().opened.back().parameters;
    Deeds dropped = deeds(sides[isCloud ? "dataClient" : "dataServer"]);
    EXPECT_TRUE((isCloud ? keepCloudSave : keepOwnSave)(sides["dataClient"], sides["dataServer"]));
    main::game->start();
    hearServer();
    for (const std::string& deed : deeds()) dropped.erase(deed);
    return dropped;
  }
  // Something that he'd miss, and some time.
  static void achieve(const std::string& deed, double caps = 0) {
    engine::advance(2000);
    main::character->edit({"deeds", deed}, true);
    main::profile->addCaps(caps);
  }
  static Deeds deeds(const Value& record = main::character->getAll()) {
    Deeds all;
    for (const auto& [deed, mark] : record["deeds"]) all.insert(deed.text());
    return all;
  }
  static double caps() { return main::profile->getCaps(); }
  static std::vector<Deeds> getReplaced(int slot = 1) {
    std::vector<Deeds> all;
    for (int number = 1; number <= 50; ++number)
      if (const Value record = main::file->loadRecord("data_" + std::to_string(slot) + "_replaced" +
                                                      std::to_string(number) + ".txt"))
        all.push_back(deeds(record));
    return all;
  }

 private:
  char here_ = 'A';
};

TEST_F(TwoComputers, HeGoesOnWhereHeLeft) {
  resume();
  achieve("a", 100);
  leave();
  for (const char* turn : {"Bb", "Ac", "Bd"}) {
    sitAt(turn[0]);
    ASSERT_FALSE(resume());
    achieve(turn + 1, 100);
    leave();
  }
  sitAt('A');
  ASSERT_FALSE(resume());
  EXPECT_EQ(deeds(), (Deeds{"a", "b", "c", "d"}));
  EXPECT_EQ(caps(), 400);
}

TEST_F(TwoComputers, WhereBothWentOnHeIsAskedOnceAndTheCapsAddUp) {
  // In the first round A brings 100 caps, B adds 20 without the server, and A spends 50 with it.
  // Back at B the purse goes from 120 to 70 before any choice is made, and the choice must not
  // change it. The second round goes on from 70 and keeps the cloud's save.
  for (const bool isCloud : {false, true}) {
    const std::string round = isCloud ? "2" : "1";
    sitAt('A'), resume();
    achieve("common" + round, 100);
    leave();
    sitAt('B'), resume(), cutOff();
    achieve("b" + round, 20);
    leave();
    sitAt('A'), resume();
    achieve("a" + round), achieve("longer" + round, -50);
    leave();

    sitAt('B');
    const double before = caps();
    ASSERT_TRUE(resume());
    EXPECT_EQ(caps(), before - 50);
    choose(isCloud);
    EXPECT_EQ(deeds().contains("a" + round), isCloud);
    EXPECT_EQ(deeds().contains("b" + round), !isCloud);
    const Deeds kept = deeds();
    leave();
    sitAt('A');
    ASSERT_FALSE(resume());
    EXPECT_EQ(deeds(), kept);
    EXPECT_EQ(caps(), before - 50);
    leave();
  }
}

TEST_F(TwoComputers, ANewGameReplacesOnlyTheOneThatHeGaveUp) {
  // B begins "anew" in place of "a". A, cut off, begins "third" without having heard of that, then
  // one more with the server. Neither gives up "anew", so B must find it without a question.
  resume();
  achieve("a");
  leave();
  sitAt('B'), resume();
  begin();
  achieve("anew");
  leave();
  sitAt('B');
  EXPECT_FALSE(resume()) << "he gave the other one up";
  leave();

  sitAt('A'), cutOff(), resume();
  begin();
  achieve("third");
  leave();
  sitAt('A');
  begin();  // and once more, with the server
  leave();
  sitAt('B');
  ASSERT_FALSE(resume());
  EXPECT_EQ(deeds(), Deeds{"anew"});
}

TEST_F(TwoComputers, EveryReplacedSurvivorIsKept) {
  // A's save is put aside when resume brings B's later one: {a0} in the second round, {a0, b0, a1}
  // in the third. The last sitting has no resume, so nothing more is replaced.
  for (int round = 0; round < 3; ++round) {
    sitAt('A'), resume();
    achieve("a" + std::to_string(round));
    leave();
    sitAt('B'), resume();
    achieve("b" + std::to_string(round));
    leave();
  }
  sitAt('A');
  EXPECT_THAT(getReplaced(), testing::ElementsAre(Deeds{"a0"}, Deeds{"a0", "b0", "a1"}));
}

// What was played since stands only in the cloud, and he has gone on from before it, for longer.
TEST_F(TwoComputers, ASaveThatHasGoneBackAsksHoweverLongItWasPlayedSince) {
  for (const bool isPutBack : {false, true}) {
    const std::string round = isPutBack ? "2" : "1", away = folders_.root() + "/away";
    sitAt('A'), resume();
    achieve("early" + round);
    // One round puts the copy back, the other cuts the save to 100 bytes; in both the game must
    // start from the early deed.
    main::game->backup(), main::game->saveNow();
    const Deeds early = deeds();
    Value copy = main::file->loadRecord("data_1.txt");
    copy.sub("lineage").set("savedAt", 1);  // long ago
    main::file->saveRecord("copy", copy);
    achieve("late" + round);
    const Deeds late = deeds();
    main::game->saveNow(), main::server->saveSlot(), hearServer();
    leave(true);
    isPutBack ? fs::rename(file("copy"), file("data_1.txt")) : fs::resize_file(file("data_1.txt"), 100);
    fs::rename(file("server"), away);
    sitAt('A'), cutOff();
    main::game->start();
    EXPECT_EQ(deeds(), early);
    // Three deeds' time against the one that the cloud is ahead by: if the longer play decided,
    // "late" would be lost unasked.
    for (const char* deed : {"x", "y", "z"}) achieve(deed + round);
    leave();
    fs::remove_all(file("server")), fs::rename(away, file("server"));
    sitAt('A');
    ASSERT_TRUE(resume());
    choose(false);
    EXPECT_EQ(getReplaced().back(), late);
    leave();
  }
}

TEST_F(TwoComputers, CapsThatWereSpentOnBothLeaveNoDebtOnEither) {
  // Both spend the same 100 caps, which would add up to -100. The purse must stand at 0 instead,
  // and show 0, 100 and 200 at the next three sittings; a debt left on either computer would lower
  // one of these.
  sitAt('A'), resume();
  achieve("start", 100);
  leave();
  sitAt('B'), resume(), cutOff();
  achieve("b", -100);
  leave();
  sitAt('A'), resume();
  achieve("a", -100);
  leave();
  sitAt('B');
  ASSERT_TRUE(resume());
  choose(false);
  leave();
  double expected = 0;
  for (const char computer : {'A', 'B', 'A'}) {
    sitAt(computer), resume();
    EXPECT_EQ(caps(), expected) << computer;
    achieve("later", 100);
    expected += 100;
    leave();
  }
}

// The folder into which he copies the account is there only once the game was opened.
TEST_F(TwoComputers, AnAccountThatComesLaterBringsItsPurseAndTheOtherWaits) {
  // A's purse holds 500 while B, without the account, fills one of 30. With account.json B shows
  // the 500, and after its removal the 30 again; the 7 earned in between reach A as 507.
  sitAt('A'), resume();
  achieve("a", 500);
  leave();
  const std::string account = *engine::readFile("account.json");
  fs::remove(homeOf('B') + "/account.json");
  sitAt('B');
  begin();
  achieve("own", 30);
  leave();

  engine::writeFile("account.json", account);
  sitAt('B');
  ASSERT_TRUE(resume()) << "there is another account's survivor";
  choose(true);
  EXPECT_EQ(caps(), 500);
  achieve("b", 7);
  leave();
  engine::removeFile("account.json");
  sitAt('B');
  EXPECT_EQ(caps(), 30);
  leave();
  sitAt('A'), resume();
  EXPECT_EQ(caps(), 507);

  // Older games have let his survivors at B fill the purse of another account.
  leave();
  fs::copy(file("account.json"), homeOf('B') + "/account.json", fs::copy_options::overwrite_existing);
  sitAt('B'), resume();
  main::profile->edit("loginOnline", "another");
  achieve("more", 20);
  leave();
  // Keeps this state, the server's included, so that the same start can be tried with the purse
  // set aside (507) and without it (527).
  fs::copy(file(""), homeOf('C'), fs::copy_options::recursive);
  sitAt('B'), resume();
  EXPECT_EQ(caps(), 507) << "his own purse waits here";
  leave();
  fs::remove_all(file("")), fs::rename(homeOf('C'), file(""));
  for (const auto& entry : fs::directory_iterator(file("")))  // which older games have never left
    if (entry.path().filename().string().starts_with("profile_of_")) fs::remove(entry);
  sitAt('B'), resume();
  EXPECT_EQ(caps(), 527);
}

// What he does is drawn; what must not happen is the same whatever he does.
class ManyTurns : public TwoComputers {
 protected:
  // With enough in the purse, as caps that were spent twice don't turn into debts.
  ManyTurns() {
    // Even 12 turns of 5 acts that each lost 90 would take just 5,400 of the 20,000.
    main::profile->setCaps(expectedCaps);
    leave();
  }

  // "Continue", in whichever slot. All that was here is still there, unless he himself has given it up.
  void goOn() {
    // Read before resume can replace the save. What a choice drops goes into givenUp before the
    // check, which excuses nothing else.
    const Deeds before = deeds(main::game->loadAnyFile(main::setting->get("slot").whole(1)));
    if (resume()) ++questions, givenUp.merge(choose(random.draw(2) == 1));
    if (screens().wasOpened("game_new")) begin();
    for (const std::string& deed : before)
      EXPECT_TRUE(deeds().contains(deed) || givenUp.contains(deed)) << deed;
  }
  // The deeds are noted before begin replaces the survivor who has them.
  void startOver() { givenUp.merge(deeds()), begin(); }
  void act() {
    // He spends no more than the purse shows: with 40 caps, a draw of -90 becomes -40.
    const double earned = std::max(static_cast<double>(random.draw(-90, 100)), -caps());
    achieve(std::to_string(++acts), earned);
    expectedCaps += earned;
    const auto fate = random.draw(30);
    if (fate == 1) startOver();
    if (fate == 2) main::character->die({});
    if (fate == 3) main::character->edit("isOneLife", true), main::character->die({}), startOver();
    if (fate == 4) main::setting->edit("slot", random.draw(3)), main::setting->save(), goOn();
    if (fate == 5) main::server->saveSlot(), hearServer();
  }
  void takeTurn() {
    sitAt(random.draw(2) == 1 ? 'A' : 'B');
    if (random.draw(4) == 1) cutOff();
    goOn();
    for (auto count = random.draw(5); count > 0; --count) act();
    // Saved before a possible kill, or caps already counted in expectedCaps could be missing at
    // the end.
    main::game->saveNow(), main::profile->saveNow();
    leave(random.draw(4) == 1);
  }

  static int numberFrom(const char* variable, int usual) {
    const char* set = std::getenv(variable);
    return set ? std::atoi(set) : usual;
  }
  Random random{static_cast<uint64_t>(numberFrom("SEED", 1))};
  int acts = 0, questions = 0;
  double expectedCaps = 20'000;
  Deeds givenUp;
};

// TURNS=100 SEED=7 plays longer, and another game.
TEST_F(ManyTurns, LoseAndDoubleNothingWithoutAQuestion) {
  const int turns = numberFrom("TURNS", 12);
  for (int turn = 1; turn <= turns && !HasFailure(); ++turn) {
    SCOPED_TRACE("turn " + std::to_string(turn));
    takeTurn();
  }
  // No more is earned here; the sittings let what either computer still holds back reach the
  // server and then the other one.
  for (const char computer : {'A', 'B', 'A'}) sitAt(computer), goOn(), leave();
  sitAt('B');
  EXPECT_EQ(caps(), expectedCaps);
  RecordProperty("questions", questions);
}

}  // namespace
}  // namespace vastel
