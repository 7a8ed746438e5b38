#pragma once

#include "base/slot.h"
#include "rules/explore/loot/slot_tables.h"

namespace vastel {

struct ChestRun {
  Key id = {};
  Value obj = {};       // the table itself, in place of its id
  bool isSeed = false;  // counts, and the n-th opening in a save always holds the same
  bool toDrop = false;
  Value response = {};  // of the action that opens it: the gains are added to its `give`
};

// The tables that actions open by their `chestId`: crates, trophies, presents.
class Chest : public SlotTables {
 public:
  Chest();
  void initAll();

  LootItems item{"chest_item", "item_chest_list", false};

  void run(const ChestRun& opening);

 private:
  Value roll(const Value& chest, Random& random) const;
};

namespace main {
inline Slot<Chest> chest;
}

}  // namespace vastel
