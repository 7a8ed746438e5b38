#pragma once

#include <vector>

#include "rules/quests/class_quest.h"

namespace vastel {

// A story quest to be held, and from where.
struct QuestStart {
  Key id = {};
  int stepId = 0;      // else the first, or where it stands
  bool isNew = false;  // what was reached in it before is forgotten
  bool notOpen = false;
};
struct StepEntry {
  bool isAdd = false;    // its banner says that the quest is new
  bool notOpen = false;  // the log stays shut
};

// A place to which a quest or the tutorial sends the survivor.
struct QuestMark {
  Key areaId = {};
  Value questObj = {}, questInfo = {};
  bool isMainQuest = false, isBarQuest = false, isTutorial = false, isExtraQuest = false;
  Value arrowIcon = {}, arrowIconColor = {}, flagIcon = {};
};

// The story quests: the main line, the side stories and those of the seasons. Their progress records stand in
// the character's `questList` and stay there when they end. A quest moves when somebody names a step for it,
// or when a verification finds a pending step reached; what it pays is what its steps give.
class Quest : public ClassQuest {
 public:
  Quest();
  engine::Signal<Value> stepEntered;  // with the progress record, for tools that watch a life
  void initAll();
  Value init(Value quest) override;

  Value newInfoObj(const Value& quest) const;
  Value getInfo(Key id) const;  // the progress record of one that is held
  int getStepId(Key id) const;  // 0 of one that isn't
  void addQuest(const QuestStart& start);
  void setStep(const Value& quest, const Value& info, const Value& step, const StepEntry& how = {});
  void remove(Key id);

  // Without a progress record, waits and counters aren't asked.
  bool checkStep(const Value& step, const Value& info = {}) const;
  bool checkQuestKey(const Value& info, const Value& conditions) const;
  void setQuestKey(Value info, const Value& changes) const;
  void updateStepList(const QuestNews& news) const;
  // Moves the story quests as far as they go; and after them the jobs of bars. Whoever has changed something
  // that a step may wait for calls the second.
  void verifyAll();
  void verifyQuestAll();

  QuestDescription getDescription(const Value& quest, const StepQuery& at) const override;
  // {title, text, action}: stops the survivor and the clock until it is closed.
  void questPopup(const Value& popup) const;

  // About all that is held, jobs of bars included.
  Value getQuestObj(const Value& info) const;
  Value getQuestObjByEvent(const Value& instance) const;
  bool checkQuestInfo(const Value& info) const;  // whether it is still held
  bool checkNewQuest() const;
  std::vector<Value> getHaveInfoList(std::optional<bool> isComplete = {}) const;  // of story quests
  std::vector<Value> getCategoryAllList() const;                                  // in the order of the log
  // The one that the player chose in the log, else the first there.
  Value getCurrentQuest() const;
  // The arrows lead to its places. While it has none, they lead where they led before, or to the first in the
  // log that has some.
  void follow(const Value& info);
  std::vector<QuestMark> getArrowDataList() const;
  std::vector<QuestMark> getTargetDataList() const;

 private:
  bool verifyPass();
  bool verifyHeld(const Value& info);
  void showStep(const Value& info, const Value& step, bool notOpen) const;

  std::vector<Key> selfStarting_;
  bool isVerifying_ = false, isAskedAgain_ = false;
};

namespace main {
inline Slot<Quest> quest;
}

}  // namespace vastel
