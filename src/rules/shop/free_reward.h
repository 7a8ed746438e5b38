#pragma once

#include <vector>

#include "base/registry.h"
#include "base/slot.h"
#include "services/config/config.h"

namespace vastel {

// The gift of the day: a letter at a game's first start on each day of the server's clock, in UTC. It takes
// the place of one that was not fetched. The records are {id, level= {least, most}, give}. Caps lie beside it
// once a day, however many games are begun.
class FreeRewards : public Registry {
 public:
  FreeRewards() : Registry("free_reward") {}
  ConfigPart config;
  void initAll();

  // {obj or id}: whether it is meant for the survivor's level.
  bool checkObjList(const Value& filter) const override;
  std::vector<Value> getRewardObjList(const Value& rewardList) const;
  Value getEventInfo(const Value& reward) const;  // {give}

  void verifyDailyAll();
  void addDailyRewardObj(const Value& reward);
};

namespace main {
inline Slot<FreeRewards> freeReward;
}

}  // namespace vastel
