#pragma once

#include <functional>
#include <string>
#include <vector>

#include "base/access.h"
#include "base/registry.h"
#include "engine/input.h"
#include "engine/time.h"
#include "services/storage/late_save.h"

namespace vastel {

struct SyncResult;

// How a run begins: without options the current slot goes on.
struct GameStart {
  bool isNew = false;
  Key hardId = {};
  bool isFirst = false;  // the first game on this device
};
// What a medic does; without options heals what a year would heal.
struct MedicOptions {
  int day = 0;  // days that the treatment takes
  bool isHealAll = false, isRemoveBuff = false, isAnim = false;
};

// The course of the game: starts and continues runs, keeps the three save slots, holds the pause, and owns
// the one timer that drives every room. Its own table holds values of this run of the program: `hardId`,
// `isOneLife`, `cityMiniloc`, `deeplinkWebList`, `isOpenRuPayment`.
class Game : public Registry {
 public:
  Game();
  ~Game() override;

  // Continues the current slot, or begins a new game in it.
  void start(const GameStart& options = {});
  // After the loading screen: goes on with the current slot, begins the first game, or lets the player
  // choose.
  void openFirstScreen();
  // "Continue" in the menus: compares with the cloud first, and says why when it cannot go on.
  void resumeGame();
  // Applies a difficulty to the record.
  void choiceHard(Key id);

  // Asks for the record to be written to its slot: once, within this round of the clock. saveNow writes at
  // once, as on a death or a purchase, and answers whether it worked.
  void save();
  bool saveNow();
  void autosave();  // save, while time runs
  // Whether the survivor, with what he has paid for or sold, is on the disk as far as he was to be saved.
  // Tries again where that has failed: what others are told of a deal waits for it, and so does the purse.
  bool isKept();
  bool backup();
  // Reads the current slot into the character; leaves it alone when there is nothing to read, or a newer
  // program has written it.
  void load() override;
  void updateAfterLoad();
  // What a slot holds, brought within its limits.
  Value loadPlayerFile(int slot = 0);  // 0: the current slot
  Value loadPlayerFileOld(int slot = 0);
  Value loadAnyFile(int slot = 0);  // in either form
  bool savePlayerFile(const Value& record, int slot = 1);
  // Puts a record from the cloud into a slot and keeps the save that it replaces beside it. False when it did
  // not: a newer program has written the record, or the disk is full.
  bool takeCloudCopy(const Value& record, int slot);
  bool checkPlayerSave(const Value& record, int slot = 0) const;
  // Whether a slot holds a game; whether any does.
  bool check(int slot = 0);
  bool checkAll();
  // The path of a slot's save that is there but cannot be read; empty when it has a game, or no file.
  std::string getUnreadableFile(int slot = 0);
  // False when a newer program has written the record (that in memory when none is given).
  bool checkVersion(const Value& record = {}) const;
  std::vector<int> getProfileOnline();  // the slots that hold online games
  Access checkAccessOnline(bool onlyOneOnline = false);
  Access checkOnlyOneOnline();  // no other slot than the current one holds an online game

  void timePause() { isPaused_ = true; }
  void timeResume() { isPaused_ = false; }
  // Whether game time stands: the rules hold it, or something that is open does.
  bool checkPause() const { return isPaused_ || (isHeldByScreen && isHeldByScreen()); }
  std::function<bool()> isHeldByScreen;  // set by the screens

  void npcMedic(const MedicOptions& options = {});
  void addDeplink(std::string_view link);
  // Draws the map around the survivor and centres on him.
  void showSurvivor();

  void createTimerTick();
  void timerTick() override;
  void tick10() override;
  void tick50() override;
  void tick100() override;
  void tick150();
  void tick250();
  void tick500();

 private:
  void hear(const engine::SystemEvent& event);
  void resetScreens();
  void restoreWorld();
  void verifyContent();
  void resumeStory();
  void resumeWith(const SyncResult& answer);
  void fire();
  bool write();
  // Why the save in the current slot cannot go on, in the player's words; empty when it can, or there is
  // none.
  std::string getSlotTrouble();
  bool stopAtSlotTrouble();

  bool migrate(const Value& record, int slot);

  bool isMigrating_ = false;
  Value refused_;           // the last save whose migration failed
  bool isUnsaved_ = false;  // the last write of the survivor failed
  LateSave late_;
  bool isPaused_ = false;
  engine::Timer masterTimer_, screenStage_, restStage_;
  int listener_ = 0;
};

namespace main {
inline Slot<Game> game;
}

}  // namespace vastel
