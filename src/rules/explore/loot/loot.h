#pragma once

#include "base/slot.h"
#include "rules/explore/loot/slot_tables.h"

namespace vastel {

// The tables of building sites and other places. Each has a budget of worth that is spread over the rolled
// items, so that dear things are seldom found and cheap ones nearly always.
class PlaceTables : public SlotTables {
 public:
  explicit PlaceTables(const LootItems& items) : SlotTables(Kind::place, items) {}
  void initAll();

  double getWorth(const Value& table, const Value& area = {}) const;  // the budget
  // In the order of the slots; `worth` stands in for the budget.
  std::vector<LootEntry> getLootList(const Value& table, const SlotOptions& options, Random& random,
                                     std::optional<double> worth = {}) const;

 private:
  Value config_;
};

// What can be found where. The list of a place follows from where it lies and how far it is opened, so it is
// the same on every visit. Lists are rows of {item id, quantity, chance, order, worth=, slotWorth=}.
class Loot {
 public:
  Loot();
  void initAll();

  LootItems item{"loot_item", "item_loot_list", true};
  PlaceTables miniloc{item};
  Registry location{"loot_location"};  // lists that name their items outright

  // Puts the list of the present place and its prepared search into the cache: "lootList" and "search".
  void updateLootList();
  // The biome counts in the open and at camps. Callers only read the list.
  Value getAreaLootList(const Value& area, const Value& biome = {}) const;
  Value getMinilocLoot(const Value& area, Random& random) const;
};

// A number that is drawn once in a survivor's life and seeds what he finds: a member of his `defaultValue`.
int64_t getLifeSeed(Key name, int64_t least, int64_t most);

namespace main {
inline Slot<Loot> loot;
}

}  // namespace vastel
