#pragma once

#include <vector>

#include "base/registry.h"

namespace vastel {

// The errands on which companions are sent. One takes game time; then its result waits for the player, who
// gets one of its `resultList` by weight, and it rests for its cooldown. What a companion has done stands in
// his `commandTable`, by command: {id, isRun, timeRun, isComplete, timeComplete}.
class AllyCommands : public Registry {
 public:
  AllyCommands() : Registry("ally_command") {}
  void initAll();
  Value init(Value record) override;

  // The state of the errand that he is on or has just come back from; nothing while he is idle.
  static const Value& getState(const Value& info) { return info["commandTable"][info["commandId"]]; }
  static bool isBusy(const Value& info) { return getState(info)["isRun"] || getState(info)["isComplete"]; }
  double getTimeLeft(const Value& state) const;  // below 0 once it is overdue

  bool checkAccessCommand(const Value& info, Key commandId) const;
  // Those that he knows and can be sent on now.
  std::vector<Key> getCommandList(const Value& info) const;
  std::vector<Value> getCommandResultList(const Value& info, const Value& command) const;

  // One that takes no time brings its result at once.
  void run(Key allyId, Key commandId);
  // Draws the result, lets it happen and shows it.
  void complete(Key allyId);
  // The prey of a result with `isChoiceEnemy` has been chosen: a group's record.
  void huntingEnemy(Key allyId, const Value& result, const Value& enemy);

 private:
  Value getCommandResult(const Value& info, const Value& command) const;
  // Answers what was found, {{item, count}, …}, and begins the rest.
  Value runCommandResult(const Value& info, const Value& result);
  void workTogether(Key allyId, const Value& result, Value work);
};

}  // namespace vastel
