#pragma once

#include "rules/craft/craft.h"

namespace vastel {

// Work that is under way.
struct RunningCraft {
  CraftOptions options;  // of one step
  int stepCount = 1, stepsDone = 0;
  double stepTime = 0, spentTime = 0;  // game seconds
  double timeAll() const { return stepTime * stepCount; }
};

// Does what the player asks for, in the time that it takes. What is short happens at once; longer work goes
// step by step with the game's clock behind the screen "craft_master". Each step is paid when it ends, so
// stopping loses nothing but time. While it lasts, the cache's `craftData` has `isRun`.
class CraftMaster {
 public:
  // False, with a warning that says why, when it cannot be done. It may first ask the player: which item
  // ("choose_item_craft" with {itemList, title, action}; the action takes the item's id), and whether he is
  // sure. A record's `action` is called when all of it is done.
  bool start(const CraftOptions& options);
  // The game seconds that start() would take.
  double getTime(const CraftOptions& options) const;

  void tick(double seconds);
  // Ends the work, if there is any; the steps that are done stay done.
  void stop();
  const RunningCraft* getRunning() const;  // null without work

 private:
  bool begin(CraftOptions options);
  void end();
  void refresh(const CraftOptions& step);

  RunningCraft running_;
  bool isStepping_ = false;
};

namespace main {
inline Slot<CraftMaster> craftMaster;
}

}  // namespace vastel
