/*
 * Loads the table of item worths and keeps named balances in the character's bufferWorthTable.
 * Balances are stored encoded, and add and spend read through get and write through setValue,
 * which stops at 0, so overspending leaves nothing owed.
 */
#include <algorithm>
#include <cmath>

#include "base/content.h"
#include "base/helpers.h"
#include "rules/items/itemlist.h"
#include "rules/survivor/character.h"

// What things are worth, and what the world still owes the survivor.
namespace vastel {

namespace {
constexpr double kParts = 1'000'000;  // balances are kept in millionths
}

void ItemWorth::initAll() { table = content("items/item_worth", true); }

double BufferWorth::get(Key counter) const {
  // Rounds up to a whole part before dividing: a decoded 1499999.2 counts as 1500000 parts and
  // gives 1.5.
  return std::ceil(math2::decode(main::character->get("bufferWorthTable", counter))) / kParts;
}
void BufferWorth::setValue(Key counter, double value) {
  if (!counter.isNone())
    main::character->edit({"bufferWorthTable", counter}, math2::encodeList(std::max(value, 0.0) * kParts));
}
void BufferWorth::add(Key counter, double amount) { setValue(counter, get(counter) + amount); }
void BufferWorth::spend(Key counter, double amount) { setValue(counter, get(counter) - amount); }

void BufferWorth::addWorldWorth(double balance) {
  add(balance > 0 ? "negativeStock" : "positiveStock", std::abs(balance));
}
void BufferWorth::addLootWorth(double balance) {
  add(balance > 0 ? "negativeStock" : "lootStock", std::abs(balance));
}

}  // namespace vastel
