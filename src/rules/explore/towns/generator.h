#pragma once

#include <optional>
#include <vector>

#include "base/random.h"
#include "base/value.h"

// Plans of towns that nobody drew by hand: the buildings that a town of its size must have, a lattice of
// streets for them to face, and houses and ruins in between. The same stream gives the same plan.
namespace vastel::cityGenerator {

// A town, or only its measures; what isn't given is the town's.
struct Order {
  Value city = {};
  std::optional<int> size = {}, zoneLevel = {};
};
Value newCityMap(const Order& order, Random& random = chance::rules);
// The records of the buildings that the town must have, the largest first.
std::vector<Value> getMinilocList(const Order& order, Random& random = chance::rules);

// Which buildings may be picked.
struct Limits {
  int zoneLevel = 0;
  std::optional<int> sizeMax = {};  // the largest `sizeType`
  Value limitTable = {};            // how many more of each `sizeType`; a pick counts down
};
bool checkGroupInfoList(const Value& record, const Limits& limits);
// {id, obj, mass} for those of a list of {id, weight} that pass.
std::vector<Value> getGroupInfoList(const Value& list, const Limits& limits);
// The record of one of them, by weight; nothing when none passes.
Value getObjForGroup(const Value& list, Limits limits, Random& random = chance::rules);

// For balancing: what stands in the towns.
struct Census {
  std::optional<uint64_t> randomseed = {};
  int countAttempt = 1;
  bool notQuest = false;
  Key sortId = {};  // "count", "id" or "template"
  bool isDesc = false;
};
// The id of each building of a town, twins and parts counting as the building itself.
std::vector<Value> getCityMinilocFullList(const Order& order, bool notQuest = false,
                                          Random& random = chance::rules);
// Rows {id, count} of the towns of a tile.
std::vector<Value> getTileMinilocDataList(const Value& tile, const Census& census);
// Rows {id, mean, counts, template} over several attempts, and {tile, id, mean, template} for the world.
std::vector<Value> getTileMinilocStatistics(const Value& tile, const Census& census);
std::vector<Value> getMinilocStatistics(const Census& census);

}  // namespace vastel::cityGenerator
