#pragma once

#include <string>
#include <vector>

#include "rules/craft/craft.h"

namespace vastel {

// One way to gather something: with bare hands, which costs energy, or with a tool from the backpack.
struct GatherMethod {
  Value itemObj = {};   // the tool; nothing by hand
  Value itemGive = {};  // the record of what it brings
  std::string name = {};
  Value image = {};
  double spendTime = 0;  // minutes a unit
  int iterationMax = 0;  // the most units that time, strength, wear and fuel allow now
  double energy = 0;     // a unit, by hand
  double gas = 0;        // a unit, of a tool that burns it
  int durability = 0;
};

// So many units by one method: what the player is told, and the work that main::craftMaster then starts.
struct GatherEventData {
  GatherMethod method = {};
  CraftOptions work = {};  // `iterations` steps of `mult` units
  std::string text = {};   // the speed
  double timeAll = 0;      // seconds
  double energy = 0;       // by hand, below 0
  double needFuel = 0;
};

// Water that is paid for with energy alone and always takes the same time.
struct PaidWater {
  std::string name = {};
  int itemQuantity = 0, waterMax = 0;
  int energyWaterMax = 0;  // as much as the energy would pay for
  double energy = 0;       // below 0
  CraftOptions work = {};
};

// Wood, ice and water: where they can be had, in which ways and how much. Once begun, gathering is work like
// any other. Tools are item records, nothing for bare hands.
class GatherResource {
 public:
  // Of a place and its ground, either of which may be nothing. Who offers them asks in this order and takes
  // the first.
  bool checkAccessWood(const Value& area, const Value& biome) const;
  bool checkAccessIce(const Value& area, const Value& biome) const;
  bool checkAccessWater(const Value& area, const Value& biome) const;

  // The fastest first; for water the tools, which clean it, and then the hands.
  std::vector<GatherMethod> getWoodMethodList() const;
  std::vector<GatherMethod> getIceMethodList() const;
  std::vector<GatherMethod> getWaterMethodList() const;

  GatherEventData getWoodEventData(const Value& tool, int count) const;
  GatherEventData getIceEventData(const Value& tool, int count) const;
  GatherEventData getWaterEventData3(const Value& giveItem, const Value& tool, int count) const;
  PaidWater getWaterEventData2(const Value& water, double percent) const;

  // Groups units into steps that are neither too many nor too short; above 50 it rounds the count up.
  struct Steps {
    int iterations = 1, mult = 1;
    bool operator==(const Steps&) const = default;
  };
  static Steps getIterationsMult(int count, double minutesEach);
};

namespace main {
inline Slot<GatherResource> gatherResource;
}

}  // namespace vastel
