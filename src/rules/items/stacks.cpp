/*
 * Finds the lists of stacks in the character's data and moves pieces between stacks together with
 * their wear. `pour` blends the wear or moves it piece by piece, as the item demands, and changes
 * the quantities last, since the mean needs those from before.
 */
#include "rules/items/stacks.h"

#include <algorithm>

#include "base/helpers.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/survivor/character.h"
#include "services/storage/cache.h"

namespace vastel::stacks {

namespace {

// A stack that wears as a whole has the mean of what it is made of.
void blend(const Value& from, Value wear, double moved, double there) {
  // Weighted by pieces: 2 at wear 10 joining 3 at 50 give 34. The two counts must not both be 0.
  const double mean = (moved * from[1].number() + there * wear[1].number()) / (moved + there);
  wear.set(1, mean);
}

// The most worn pieces go first.
void moveWorn(Value from, Value into, double moved) {
  Table& left = *from.tableOrNull();
  // The list runs from most to least worn, and a 0 in front means that only unworn pieces are
  // left, which need no entry.
  for (double count = std::min<double>(moved, from.length()); count > 0 && from[1].number() != 0; --count)
    into.push(left.removeAt(1));
  if (from.length() == 0) from.push(0);
  Table& all = *into.tableOrNull();
  // Drops the 0 that stood for an unworn stack: 40 moved into {0} leaves {40}.
  if (into.length() > 1 && into[1].number() == 0) all.removeAt(1);
  while (into.length() > kMostWorn) all.removeAt(into.length());
  all.sort([](const Value& a, const Value& b) { return a.number() > b.number(); });
}

}  // namespace

Key here() { return main::cache->get("area")["id"]; }

Value listOf(Key place) {
  return place == kBackpack ? main::character->get(kBackpack) : main::character->get("droplist", place);
}

Value makeListOf(Key place) {
  if (const Value list = listOf(place); list.isTable()) return list;
  if (place == kBackpack)
    main::character->edit(kBackpack, Value::table());
  else
    main::character->edit({"droplist", place}, Value::table());
  return listOf(place);
}

void pour(Value from, Value into, double quantity) {
  const double there = Inventory::getInfoQuantity(into);
  if (main::itemlist->get(from[1], "singleDepreciation"))
    moveWorn(from.sub(4), into.sub(4), quantity);
  else
    blend(from[4], into.sub(4), quantity, there);
  Value wear = into[4];
  wear.set(1, math2::round(wear[1].number() * 1000) / 1000);
  Inventory::setInfoQuantity(from, Inventory::getInfoQuantity(from) - quantity);
  Inventory::setInfoQuantity(into, there + quantity);
}

}  // namespace vastel::stacks
