#pragma once

#include <string>
#include <vector>

#include "base/access.h"
#include "base/registry.h"
#include "services/config/config.h"

namespace vastel {

// What one fishes with: the records of two items.
struct Tackle {
  Value obj = {};  // the rod
  Value baitObj = {};
};

// Half an hour by the water, and the catalogue of what can bite. An attempt takes one bait and wears the rod
// when its time is up; a better bait bites more often and brings more fish.
//
// The attempt lies in the cache as "fishing" and is never saved: {timeAll, timeLeft, isRun, obj, baitObj,
// name, text}, and when it is over {isComplete, isFail, lootList}.
class Fishing : public Registry {
 public:
  Fishing() : Registry("fishing") {}
  ConfigPart config;  // biomeList, timeFishing, rankSceneChance
  void initAll();
  // {obj, fishingObj, baitObj, rank, isNothing}
  bool checkObjList(const Value& filter) const override;

  // Whether there is water to fish in here.
  bool checkAccess() const;
  // The records of what is at hand: rods in the backpack, baits also on the ground.
  std::vector<Value> getRodList() const;
  std::vector<Value> getBaitList() const;
  std::string getAdvice(bool isRod) const;  // the tackle to choose, or how to come by some
  // An attempt that waits to be started; what is not at hand is false in it.
  Value getData(const Tackle& tackle) const;

  // Prepares an attempt and shows it; for what isn't named the first thing at hand serves.
  void open(Tackle tackle = {});
  Access checkStart(const Tackle& tackle) const;
  void start(const Tackle& tackle);
  void tick(double seconds);
  // Reels in and leaves the water: a running attempt costs and brings nothing.
  void stop();

  // What bites; nothing when no scene fits.
  Value getRandomObj(const Tackle& tackle) const;
  void complete(Value attempt);

 private:
  using Registry::tick;
};

namespace main {
inline Slot<Fishing> fishing;
}

}  // namespace vastel
