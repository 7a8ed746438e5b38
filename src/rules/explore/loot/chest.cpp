/*
 * Opens a table given by id or as a record: its slots are rolled into rows of id and count, and
 * the rows go to the craft code as the `give` of an event. A seeded opening draws from a generator
 * of its own, any other from the shared one of the rules. A missing table or an empty roll ends it
 * without an event.
 */
#include "rules/explore/loot/chest.h"

#include "base/constants.h"
#include "base/start_action.h"
#include "rules/craft/craft.h"
#include "rules/explore/loot/loot.h"
#include "rules/survivor/character.h"

namespace vastel {

namespace {
const StartAction chestMade("15%", "chest", [](StartPause) { main::chest.make(); });
const StartAction chestFilled("15%", "chest.initAll", [](StartPause) { main::chest->initAll(); });
}  // namespace

Chest::Chest() : SlotTables(Kind::chest, item) { defaults = Value::record({{"rareAdd", 0}}); }

void Chest::initAll() {
  item.initAll(!WINDOWS);
  read(!WINDOWS);
}

// First all picks, then which of them are kept, then how many of each.
Value Chest::roll(const Value& chest, Random& random) const {
  std::vector<LootEntry> kept;
  for (const SlotData& slot : getSlotDataList(chest, {}, random))
    if (random.roll(slot.rare, 10000)) kept.push_back(slot.itemInfo);
  Value rows = Value::table();
  for (const LootEntry& entry : kept) {
    const auto [least, most] = rangeOf(entry.quantity);
    rows.push(Value::list({entry.id, random.draw(static_cast<int64_t>(least), static_cast<int64_t>(most))}));
  }
  return rows;
}

void Chest::run(const ChestRun& opening) {
  const Value chest = opening.obj ? opening.obj : getAll()[opening.id];
  if (!chest) return;
  Value rows;
  if (opening.isSeed) {
    const int opened = main::character->get("chestRunTable", chest["id"]).whole();
    // With a life seed of 412 and three earlier openings the seed is 415. The count goes up even
    // when the roll comes out empty, or the same empty result would come again at each try.
    Random random(static_cast<uint64_t>(getLifeSeed("chest", 10, 1000) + opened));
    rows = roll(chest, random);
    main::character->edit({"chestRunTable", chest["id"]}, opened + 1);
  } else {
    rows = roll(chest, chance::rules);
  }
  if (rows.length() == 0) return;
  const CraftResult given = main::craft->run(
      {.event = Value::record({{"give", rows}}), .toDrop = opening.toDrop, .notInventoryCheck = true});
  if (Value response = opening.response)
    for (const Value& gain : given.response["give"].items()) response.sub("give").push(gain);
}

}  // namespace vastel
