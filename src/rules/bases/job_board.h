#pragma once

#include <vector>

#include "rules/bases/base_npc.h"

namespace vastel {

// One place on a board as the bar draws it: an offer, or a slot that waits for one.
struct BoardEntry {
  Key id;                   // of the job, or "quest_slot_1" …
  Value obj, info;          // the job and its offer
  double timeToUpdate = 0;  // seconds until the offer is taken down
  bool isBlock = false;
  double timeComplete = 0;  // when the slot is ready
};

// The jobs that the bar of a base offers. Its five places hold offers (`questList` of the saved state), which
// stay for an hour, and slots (`questSlotList`) left by those that were taken, which become free one after
// the other. Times are seconds by the server's clock.
class JobBoard {
 public:
  explicit JobBoard(Base base) : base_(std::move(base)) {}

  Value getQuestList() const;
  std::vector<Value> getQuestObjList(const Value& tagList = {}) const;
  std::vector<BoardEntry> getQuestDataList() const;  // the hardest first, then the slots
  double getQuestSlotUpdateTime() const;
  double getQuestRestockTimeLeft() const;
  double getQuestRestockProgress() const;

  int getBarQuestLevel() const;  // the survivor's highest, as far as the base has jobs for it
  std::vector<Value> getQuestCategoryList(bool isRandom = false) const;
  static int getQuestCategoryLimit(Key category);
  // Of some kinds there may be only so many on the board and in hand; `isBaseQuest`: this one is among them.
  bool checkQuestTagLimit(const Value& quest, bool isBaseQuest = false) const;
  bool checkSaveQuestFromReserve(const Value& quest, const Value& offer) const;  // whether an offer stays
  int getCategoryQuestTakeCount() const;

  // Takes down old offers and fills what is free; only while the server tells the time.
  void updateQuestList() const;
  void resetQuestAll() const;

  // The job need not be on the board. Taking answers whether it was taken.
  Access checkTakeQuest(const Value& quest) const;
  bool takeQuest(const Value& quest, int stepId = 0) const;

 private:
  Value slots() const;
  const Value& categories() const;
  int getPlacesLeft() const;
  bool checkCategoryLimit(const Value& category) const;
  Value pick(const Value& category) const;
  void post(const Value& quest) const;
  void fill(int free) const;
  void limitWaits() const;

  Base base_;
};

}  // namespace vastel
