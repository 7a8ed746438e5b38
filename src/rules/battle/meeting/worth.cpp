/*
 * Prices items through one shared lookup, then scales by count or by percent of wear.
 */
#include "rules/battle/meeting/worth.h"

#include "rules/items/itemlist.h"

namespace vastel::battle {

namespace {

double worthOf(Key itemId) { return main::itemlist->getWorth(main::itemlist->table[itemId]).number(1); }

}  // namespace

double getItemsWorth(const Value& entries) {
  double sum = 0;
  for (const auto& [position, entry] : entries) sum += worthOf(entry[1]) * entry[2].number();
  return sum;
}

double getWearWorth(Key itemId, const Value& response) {
  // Wear that goes from 10 to 25 on an item worth 40 costs 40 * 15 / 100 = 6.
  const double percent = response["itemDepreciationNew"].number() - response["itemDepreciationOld"].number();
  return worthOf(itemId) * percent / 100;
}

}  // namespace vastel::battle
