#pragma once

#include "base/registry.h"
#include "base/slot.h"

namespace vastel {

// A word for a player who comes back after a break and finds his survivor in trouble. One piece is chosen in
// a session and waits in the character's `adviceId` until he has read it; `adviceTable` keeps when each was
// last shown. A record is a list of conditions with a text, and may offer quests (`setQuestStep`).
class Advice : public Registry {
 public:
  Advice();
  void initAll();
  Value init(Value record) override;

  bool checkAccess(const Value& obj) const;
  // The ids of what may be offered now, the most urgent first.
  std::vector<Value> getList() const;
  // Every game hour.
  void verifyAll();
  // The player has read it, and perhaps takes its quests.
  void run(const Value& obj, bool isAcceptQuest = false);
};

namespace main {
inline Slot<Advice> advice;
}

}  // namespace vastel
