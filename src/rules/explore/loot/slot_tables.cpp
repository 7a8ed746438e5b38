/*
 * Works out what the slots of a place or chest can yield, and rolls them. A table's inherited and
 * own slots are merged, entries of too high a level or the wrong season are dropped, and the rest
 * give the odds and average worths. Averages and rolls share the same functions for quantity and
 * rarity, so a change there moves both. Rolls draw from the Random handed in, slot after slot, so
 * their order is part of the result.
 */
#include "rules/explore/loot/slot_tables.h"

#include <algorithm>

#include "base/content.h"
#include "base/helpers.h"
#include "engine/log.h"
#include "rules/items/itemlist.h"
#include "rules/level/level.h"
#include "rules/places/location.h"
#include "rules/season/season_event.h"

namespace vastel {

namespace {

// A rarity becomes a whole weight by these steps, 0.35 becoming 350. The lowest rarity still
// weighs 1, so no filled slot has a total of zero.
constexpr int kMostSlots = 10, kWeightSteps = 1000;
constexpr double kRarest = 0.001;

// Counts with the middle of the range: {2, 4} of an item worth 5 comes to 15.
double worthOf(Key itemId, const Value& quantity) {
  const auto [least, most] = rangeOf(quantity);
  return main::itemlist->getWorth(main::itemlist->get(itemId)).number() * (least + most) / 2;
}

}  // namespace

QuantityRange rangeOf(const Value& quantity) {
  if (!quantity.isTable()) return {quantity.number(1), quantity.number(1)};
  return {quantity[1].number(1), quantity[2].number(quantity[1].number(1))};
}

// Keeps the shape, a number for a number and a pair for a pair. A factor of 1.5 turns {1, 3} into
// 1.5 and 4.5, which toWhole then receives.
Value scaleQuantity(const Value& quantity, double factor, double (*toWhole)(double)) {
  const auto [least, most] = rangeOf(quantity);
  if (!quantity.isTable()) return toWhole(least * factor);
  return Value::list({toWhole(least * factor), toWhole(most * factor)});
}

void EditedList::read(bool mayOverride) { initList(content(path(), mayOverride)); }

LootItems::LootItems(std::string id, const std::string& stem, bool isNamed)
    : EditedList(std::move(id), stem), isNamed_(isNamed) {
  defaults = Value::record({{"rare", 1},
                            {"zoneLevel", 0},
                            {"notQuantityMult", false},
                            {"pathFile", "content/explore/loot/" + stem + ".lua"}});
}

Value LootItems::init(Value record) {
  if (isNamed_ && !record["name"]) {
    const Value& name = main::itemlist->get(record["id"], "name");
    record.set("name", name ? name : record["id"]);
  }
  return Registry::init(record);
}

double LootItems::getWorth(const Value& record) const { return worthOf(record["id"], record["quantity"]); }

// Holds a reference to the items, which must outlive the tables. The templates are loaded here
// because init looks them up.
SlotTables::SlotTables(Kind kind, const LootItems& items)
    : EditedList(kind == Kind::place ? "loot_miniloc" : "chest",
                 kind == Kind::place ? "miniloc_loot_list" : "chest_list"),
      kind_(kind),
      items_(items),
      templates_(content("explore/loot/slot_template_list")) {}

// Each table has slots of its own, whatever they are called in the lists: an editor may change them.
Value SlotTables::init(Value table) {
  Value slots = table["itemList"];
  for (const auto& [position, slot] : slots) {
    if (!slot.isText()) continue;
    const Value& entries = templates_[slot];
    // An unknown template leaves an empty slot behind, so the slots after it keep their numbers.
    if (!entries) engine::log("ERROR: no slot template " + slot.str() + " for " + table["id"].str());
    slots.set(position, entries ? entries.copy() : Value::table());
  }
  return Registry::init(table);
}

Value SlotTables::recordOf(const Value& entry) {
  return entry.isTable() ? entry.copy() : Value::record({{"id", entry}});
}

// Follows copyFrom up to the oldest ancestor, then lays down the slots from there to the table
// itself. Own slots come after the inherited ones while ten suffice, and otherwise replace the
// last of them: with 8 inherited and 4 own, the own ones become 7 to 10. A gap among the own slots
// still takes a number.
Value SlotTables::getSlotList(const Value& table) const {
  std::vector<Value> heirs;  // ends where a table comes a second time
  for (Value each = table; each && std::ranges::find(heirs, each) == heirs.end();) {
    heirs.push_back(each);
    each = each["copyFrom"] ? get(each["copyFrom"]) : Value();
  }
  Value slots = Value::table();
  for (auto heir = heirs.rbegin(); heir != heirs.rend(); ++heir) {
    const Value& own = (*heir)["itemList"];
    const int count = static_cast<int>(maxLimit(own));
    const int before = std::clamp(kMostSlots - count, 0, slots.length());
    for (int at = 1; at <= count; ++at) slots.set(before + at, own[at] ? own[at].copy() : Value::table());
  }
  return slots;
}

// An item without a record has no limits. Otherwise the higher of the table's and the survivor's
// level counts, unless options.level replaces both: levels 3 and 5 admit items up to 5. Seasons
// matter for places, not for chests.
bool SlotTables::checkAccessItem(const Value& table, const SlotOptions& options) const {
  const Value& record = items_.get(options.itemId);
  if (options.notCheckLevel || !record) return true;
  const double reached = std::max({table["level"].number(1), main::level->getHeroValue("level"), 1.0});
  if (record["level"].number() > (options.level ? *options.level : reached)) return false;
  return kind_ == Kind::chest || !record["needSeason"] ||
         main::seasonEvent->getSeasonInfo(record["needSeason"][1]);
}

// The options come by value because each entry writes its id into them. Plain ids leave as
// records, which getEntries needs.
Value SlotTables::keepAccessible(const Value& table, const Value& slot, SlotOptions options) const {
  Value entries = Value::table();
  for (const Value& entry : slot.items()) {
    options.itemId = idOf(entry);
    if (checkAccessItem(table, options)) entries.push(recordOf(entry));
  }
  return entries;
}

Value SlotTables::getSlotItemList(const Value& table, const SlotOptions& options) const {
  return keepAccessible(table, getSlotList(table)[options.slotId], options);
}

int SlotTables::getItemSlotId(const Value& table, Key itemId) const {
  const Value slots = getSlotList(table);
  for (const auto& [position, slot] : slots)
    for (const Value& entry : slot.items())
      if (idOf(entry) == itemId) return static_cast<int>(position.number());
  return 0;
}

// The options once for each entry of their slot.
std::vector<SlotOptions> SlotTables::getEntries(const Value& table, const SlotOptions& options) const {
  std::vector<SlotOptions> entries;
  for (const Value& entry : (options.itemList ? options.itemList : getSlotItemList(table, options)).items()) {
    SlotOptions& one = entries.emplace_back(options);
    one.itemId = entry["id"];
    one.itemInfo = entry;
  }
  return entries;
}

// The options once for each slot in which anything takes part.
std::vector<SlotOptions> SlotTables::getFilledSlots(const Value& table, const SlotOptions& options) const {
  std::vector<SlotOptions> slots;
  SlotOptions one = options;
  one.slotId = 0;
  for (const Value& slot : getSlotList(table).items()) {
    // Counted before empty slots are passed over, so that the number still matches the position in
    // getSlotList.
    ++one.slotId;
    one.itemList = keepAccessible(table, slot, options);
    if (one.itemList.length() > 0) slots.push_back(one);
  }
  return slots;
}

Value SlotTables::getItemQuantity(const Value& table, const SlotOptions& options) const {
  const Value &record = items_.getOrDefault(options.itemId), &entry = options.itemInfo;
  const Value& isFixed = (entry["notQuantityMult"].isFlag() ? entry : record)["notQuantityMult"];
  // Only an item whose record has a quantity is multiplied, even if the entry gives one. With a
  // multiplier of 1.5, {2, 3} becomes 3 and 5.
  const bool isMultiplied = !options.notLootObj && record["quantity"] && !isFixed;
  return scaleQuantity((entry["quantity"] ? entry : record)["quantity"],
                       isMultiplied ? table["quantityMult"].number(1) : 1, math2::roundUp);
}

// The entry's rarity replaces the item's, and bonuses are added to it: 0.2 with 0.1 from the table
// and 0.05 from the options gives 0.35. The clamp keeps the sum a probability, as getSlotRare
// needs.
double SlotTables::getItemRare(const Value& table, const SlotOptions& options) const {
  const Value& record = items_.getOrDefault(options.itemId);
  double rare = options.itemInfo["rare"].number(record["rare"].number(1));
  if (!options.notLootObj && !record["notRareAdd"]) {
    rare += table["rareAdd"].number();
    rare += options.rareAdd;
    if (kind_ == Kind::place && options.area)
      rare += main::location->getCurrentLockObj(options.area)["rareAdd"].number();
  }
  return std::clamp(rare, kRarest, 1.0);
}

std::optional<double> SlotTables::getItemChance(const SlotOptions& options) const {
  const Value& own = options.itemInfo["chance"];
  const Value& fixed = own ? own : items_.getOrDefault(options.itemId)["chance"];
  if (kind_ == Kind::chest || !fixed) return {};
  return std::clamp(fixed.number(), kRarest, 1.0);
}

double SlotTables::getItemWorth(const Value& table, const SlotOptions& options) const {
  return worthOf(options.itemId, getItemQuantity(table, options));
}

// One minus the chance that every entry misses: 0.5 and 0.2 give 1 - 0.5 * 0.8 = 0.6. An empty
// slot gives 0.
double SlotTables::getSlotRare(const Value& table, const SlotOptions& options) const {
  double missed = 1;
  for (const SlotOptions& entry : getEntries(table, options)) missed *= 1 - getItemRare(table, entry);
  return 1 - missed;
}

// The share among the slot's entries by weight: 500 and 200 give the first 500 / 700, about 0.71.
// An item that was filtered out gets 0.
double SlotTables::getSlotItemRare(const Value& table, const SlotOptions& options) const {
  SlotOptions slot = options;
  if (slot.slotId == 0) slot.slotId = getItemSlotId(table, options.itemId);
  double own = 0, total = 0;
  for (const SlotOptions& entry : getEntries(table, slot)) {
    const double weight = math2::round(getItemRare(table, entry) * kWeightSteps);
    total += weight;
    if (entry.itemId == options.itemId) own = weight;
  }
  return total > 0 ? own / total : 0;
}

// The options must name the slot or bring its list, as getSlotRare does not look it up by item.
double SlotTables::getItemRareResult(const Value& table, const SlotOptions& options) const {
  return getSlotRare(table, options) * getSlotItemRare(table, options);
}

double SlotTables::getItemWorthResult(const Value& table, const SlotOptions& options) const {
  return getItemRareResult(table, options) * getItemWorth(table, options);
}

// The mean worth by weight, times the chance of any find. Weights 500 and 200 with worths 10 and 3
// average 8, which a slot rarity of 0.6 reduces to 4.8.
double SlotTables::getSlotPotentialWorth(const Value& table, const SlotOptions& options) const {
  double worth = 0, total = 0;
  for (const SlotOptions& entry : getEntries(table, options)) {
    const double weight = math2::round(getItemRare(table, entry) * kWeightSteps);
    total += weight;
    worth += weight * getItemWorth(table, entry);
  }
  return total > 0 ? getSlotRare(table, options) * worth / total : 0;
}

double SlotTables::getPotentialWorth(const Value& table, const SlotOptions& options) const {
  double worth = 0;
  for (const SlotOptions& slot : getFilledSlots(table, options)) worth += getSlotPotentialWorth(table, slot);
  return worth;
}

std::optional<SlotData> SlotTables::getSlotData(const Value& table, const SlotOptions& options,
                                                Random& random) const {
  SlotOptions slot = options;
  if (!slot.itemList) slot.itemList = getSlotItemList(table, options);
  SlotData data;
  data.slotId = slot.slotId;
  data.itemList = slot.itemList;
  data.rare = getSlotRare(table, slot);
  data.slotWorth = getSlotPotentialWorth(table, slot);
  // Drawn before the pick, which follows even when this fails. Another order would change what the
  // same Random yields.
  if (kind_ == Kind::place) data.isSuccess = random.roll(data.rare, kWeightSteps);

  const std::vector<SlotOptions> entries = getEntries(table, slot);
  // The pick indexes the entries, so an empty slot has to leave here.
  if (entries.empty()) return {};
  for (const SlotOptions& entry : entries)
    data.massList.push(math2::roundUp(getItemRare(table, entry) * kWeightSteps));
  const int pick = math2::getSelectMassList(data.massList, static_cast<int64_t>(sum2(data.massList)), random);
  const SlotOptions& picked = entries[pick - 1];
  data.chance = getItemChance(picked);
  data.itemInfo = {
      .id = picked.itemId, .quantity = getItemQuantity(table, picked), .worth = getItemWorth(table, picked)};
  return data;
}

std::vector<SlotData> SlotTables::getSlotDataList(const Value& table, const SlotOptions& options,
                                                  Random& random) const {
  std::vector<SlotData> rolled;
  // Only slots with entries come from getFilledSlots, so the result can be dereferenced unchecked.
  for (const SlotOptions& slot : getFilledSlots(table, options))
    rolled.push_back(*getSlotData(table, slot, random));
  return rolled;
}

}  // namespace vastel
