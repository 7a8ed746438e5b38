#pragma once

#include "base/access.h"
#include "base/registry.h"

namespace vastel {

// What a search will bring: rows of {item id, quantity, chance=, isSuccess=, isSuccessWorth=, animation=}.
struct LootResult {
  Value lootList = Value::table();
  double worthLootAdd = 0;     // won by its own roll
  double worthLootAll = 0;     // with what the loot stock adds
  double worthStockSpend = 0;  // taken from that stock
};

// Searching the place where the survivor stands, find by find while game time passes. The rolls follow from
// his record, so a search that is broken off finds the same when it is begun again, and nothing is given
// before its end. The search lies in the cache under "search": {area, stepId, timeAll, timeLeft, timeStep,
// lockObj, lootList, lootResult, isLooted, radiation, flashlightObj, alarmLevelAdd, isRun, noteObj} and its
// worths.
class SearchArea : public Registry {
 public:
  SearchArea() : Registry("search_area") {}

  // Whether the land around may be searched; whether a place may be searched itself.
  bool checkAccess(const Value& areaParent, const Value& area, const Value& biome) const;
  bool checkAccessFind(const Value& area) const;

  // A search that is ready to start; nothing without a place.
  Value getSearchData(const Value& area) const;
  LootResult getLootResult(const Value& lootList, const Value& flashlightObj) const;
  Access checkStart(const Value& area) const;

  void start();
  void stop();
  void tick(double seconds);
  void step(Value data);
  void complete(Value data);
  void afterComplete(const Value& data);
  void lootedAddExp(const Value& area);

 private:
  using Registry::tick;
};

// What is heard of a search, in a house or in the open: nobody does both at once.
void hearSearch(Key soundId, int loops);
void fadeSearch();

namespace main {
inline Slot<SearchArea> searchArea;
}

}  // namespace vastel
