/*
 * Searches, sorts and changes the records of loot items and slot tables, and turns whole lists
 * back into Lua source. Changes go straight into the live tables, while the source is written from
 * copies stripped of bookkeeping fields. Saving runs from the list to each record, then to its
 * fields, and for slot tables on to the slots and their entries. Slots and entries count from 1,
 * and an entry is either a bare item id or a record, so lookups go through `idOf` and `recordOf`.
 */
#include <algorithm>

#include "base/helpers.h"
#include "base/source_work.h"
#include "rules/explore/loot/slot_tables.h"
#include "rules/items/itemlist.h"
#include "services/storage/file.h"

// What the editors do to the lists of loot and of chests, and the text in which they write them back.
namespace vastel {

namespace {

// Without a search text everything passes; with one, a record that lacks the field fails.
bool holdsText(const Value& field, const Value& filter) {
  return !filter["searchText"] ||
         (field && field.str().find(filter["searchText"].str()) != std::string::npos);
}

void sortRows(std::vector<Value>& rows, const Value& filter,
              const std::function<Value(const Value&)>& keyOf) {
  if (!filter["sortId"]) return;
  // Each key is worked out once per row and not at every comparison, which matters for computed
  // keys such as the worth of a table. Descending order swaps the operands, so equal rows keep
  // their earlier order both ways.
  std::vector<std::pair<Value, Value>> keyed;
  for (const Value& row : rows) keyed.emplace_back(keyOf(row), row);
  std::stable_sort(keyed.begin(), keyed.end(), [&](const auto& a, const auto& b) {
    return filter["isDesc"] ? isBefore(b.first, a.first) : isBefore(a.first, b.first);
  });
  for (size_t at = 0; at < rows.size(); ++at) rows[at] = keyed[at].second;
}

// A range counts by its lower end.
void sortRows(std::vector<Value>& rows, const Value& filter) {
  sortRows(rows, filter, [&](const Value& row) {
    const Value& field = row[filter["sortId"]];
    return field.isTable() ? field[1] : field;
  });
}

std::string plainSource(Key, const Value& value) {
  return value.isTable() ? sourceWork::tableToSource(value) : sourceWork::valueToSource(value);
}

// The leading fields in their order, then the others by name.
std::string fieldsSource(const Value& record, std::vector<Key> keys, std::string_view separator,
                         const std::function<std::string(Key, const Value&)>& sourceOf) {
  // The count is taken before the other keys are appended, so the sort below starts behind the
  // leading ones and leaves their order alone.
  const auto leading = static_cast<std::ptrdiff_t>(keys.size());
  for (const auto& [key, value] : record)
    if (std::ranges::find(keys, key) == keys.end()) keys.push_back(key);
  std::sort(keys.begin() + leading, keys.end());
  std::string text;
  for (const Key key : keys) {
    if (!record.has(key)) continue;
    if (!text.empty()) text += separator;
    text += key.text() + "= " + sourceOf(key, record[key]);
  }
  return text;
}

}  // namespace

// Works on a copy, because the record itself stays in use and still needs the fields that are
// blanked here.
Value EditedList::getOwnFields(const Value& record) const {
  Value own = sourceWork::copyObj(record);
  for (const Key added : {Key("objNum"), Key("classId"), Key("defaultTable")}) own.set(added, {});
  clearObjDefault(own);
  return own;
}

// Ready to be shipped: the comment at the head of the list stays.
std::string EditedList::getObjListSource() const {
  // If there is no such file the head is empty and the text begins at its `return`. Records follow
  // by `objNum`, so that a saved list keeps its order.
  const std::string shipped =
      engine::readFile("content/" + path() + ".lua", engine::Folder::resources).value_or("");
  std::string text;
  for (const Value& record : getObjList(Value::record({{"sortId", "objNum"}})))
    text += (text.empty() ? "" : ",\n") + getObjSource(record);
  return shipped.substr(0, shipped.find("return {")) + "return {\n" + text + "\n}\n";
}

bool EditedList::saveObjList(engine::Folder folder) const {
  // Among the resources a list may name its own `pathFile`; the stem is the fallback there, and
  // the name used in any other folder.
  const std::string name = stem_ + ".lua";
  return main::file->save(folder == engine::Folder::resources ? defaults["pathFile"].text(name) : name,
                          getObjListSource(), folder);
}

bool LootItems::checkObjList(const Value& filter) const {
  return holdsText(filter["obj"]["id"], filter) || holdsText(filter["obj"]["name"], filter);
}

// An item that already has a record gets that one back, so asking twice neither doubles nor resets
// it.
Value LootItems::newLootObj(Key itemId) {
  if (itemId.isNone()) return {};
  return get(itemId) ? get(itemId) : init(Value::record({{"id", itemId}}));
}

std::string LootItems::getObjSource(const Value& record) const {
  const std::vector<Key> order = {"id",     "quantity",     "zoneLevel",      "rare",
                                  "chance", "notChanceAdd", "notQuantityMult"};
  return "{" + fieldsSource(getOwnFields(record).set("name", {}), order, ",\t", plainSource) + "}";
}

bool SlotTables::checkObjList(const Value& filter) const {
  return holdsText(filter["obj"]["id"], filter) || holdsText(filter["obj"]["copyFrom"], filter);
}

std::vector<Value> SlotTables::getObjList(const Value& filter) const {
  // Worth is no plain field to sort by: it is computed for each table with the level check left
  // out, and the rows are then sorted again by it.
  std::vector<Value> tables = Registry::getObjList(filter.copy());
  if (filter["sortId"].text() == "worth")
    sortRows(tables, filter,
             [&](const Value& each) { return getPotentialWorth(each, {.notCheckLevel = true}); });
  return tables;
}

std::vector<Value> SlotTables::getSlotItemDataList(const Value& table, const SlotOptions& options,
                                                   const Value& filter) const {
  std::vector<Value> rows;
  int position = 0;
  for (const SlotOptions& entry : getEntries(table, options)) {
    // Counted before the filter, so `pos` is the place among all entries: if only the third one
    // matches the search, its row still says 3.
    ++position;
    if (!holdsText(entry.itemId, filter)) continue;
    // Each row shows two readings of an entry: quantity, worth and rarity are asked for with
    // `notLootObj` set, the two results with the entry as it came.
    SlotOptions raw = entry;
    raw.notLootObj = true;
    const std::optional<double> fixed = getItemChance(entry);
    rows.push_back(Value::record({{"id", entry.itemId},
                                  {"pos", position},
                                  {"itemObj", main::itemlist->get(entry.itemId)},
                                  {"quantity", getItemQuantity(table, raw)},
                                  {"worth", getItemWorth(table, raw)},
                                  {"rare", getItemRare(table, raw)},
                                  {"chance", fixed ? Value(*fixed) : Value()},
                                  {"rareResult", getItemRareResult(table, entry)},
                                  {"worthResult", getItemWorthResult(table, entry)}}));
  }
  sortRows(rows, filter);
  return rows;
}

// Lists the tables that hold an item, one row for each, with the item's figures as that table
// changes them. A rarity of 0.4 in a table with a `rareAdd` of 0.1 shows as 0.5, unless the item
// refuses the addition; a missing rarity counts as 1.
std::vector<Value> SlotTables::getSearchItemList(Key itemId, const Value& filter) const {
  std::vector<Value> rows;
  if (itemId.isNone()) return rows;
  const Value& record = items_.getOrDefault(itemId);
  for (const auto& [tableId, each] : getAll()) {
    const int slotId = getItemSlotId(each, itemId);
    if (slotId == 0) continue;
    const double factor = record["notQuantityMult"] ? 1 : each["quantityMult"].number(1);
    const double added = record["notRareAdd"] ? 0 : each["rareAdd"].number();
    rows.push_back(Value::record(
        {{"id", tableId},
         {"quantity", scaleQuantity(record["quantity"], factor, math2::round)},
         {"rare", record["rare"].number(1) + added},
         {"chance", record["chance"]},
         {"chanceResult", 1},
         {"rareResult",
          getSlotItemRare(each, {.slotId = slotId, .itemId = itemId, .notCheckLevel = true})}}));
  }
  sortRows(rows, filter);
  return rows;
}

// Takes the lowest free number: with 1 and 3 in use it answers 2, so the number of a removed table
// can come back.
std::string SlotTables::getFreeId(const std::string& stem) const {
  int number = 1;
  while (get(stem + std::to_string(number))) ++number;
  return stem + std::to_string(number);
}

Value SlotTables::newLootObj() {
  return init(Value::record({{"id", getFreeId(kind_ == Kind::place ? "miniloc_loot_" : "chest_loot_")}}));
}

// The id grows from that of the original: `chest_loot_3` gives `chest_loot_3_copy_1`. The copy is
// made from the original's own fields, so bookkeeping values don't travel with it.
Value SlotTables::copyLootObj(const Value& original) {
  return init(getOwnFields(original).set("id", getFreeId(original["id"].str() + "_copy_")));
}

// A new id also moves the record to another key. An empty id or one in use changes nothing, since
// it would overwrite another record. The record is removed while it still carries its old id, then
// filed under the new one, and only then does the field itself change.
void SlotTables::setAttribute(Value edited, Key field, const Value& value) {
  if (field == Key("id")) {
    if (Key(value).isNone() || get(value)) return;
    remove(edited);
    table.set(value, edited);
  }
  edited.set(field, value);
}

// Gives every entry as a record, bare ids included, so that a caller need not tell the two forms
// apart. An empty slot keeps its position with an empty list.
Value SlotTables::getObjSlotList(const Value& table) {
  Value slots = Value::table();
  for (const auto& [position, slot] : table["itemList"]) {
    Value records = slots.sub(position);
    for (const Value& entry : slot.items()) records.push(recordOf(entry));
  }
  return slots;
}

// The position counts from 1 and is that of the first match. No match gives an empty result, which
// callers test before they use it.
Registry::Found SlotTables::getSlotItemInfo(const Value& table, int slotId, Key itemId) {
  const Value& slot = table["itemList"][slotId];
  for (int at = 1; at <= slot.length(); ++at)
    if (idOf(slot[at]) == itemId) return {recordOf(slot[at]), at};
  return {};
}

void SlotTables::addSlot(Value table, const Value& slot) {
  table.sub("itemList").push(slot ? slot : Value::table());
}

// Later slots move up by one, so slot numbers held from before no longer fit. With the last slot
// the whole `itemList` goes too.
void SlotTables::removeSlot(Value table, int slotId) {
  const Value slots = table["itemList"];
  if (!slots[slotId]) return;
  slots.tableOrNull()->removeAt(slotId);
  if (slots.count() == 0) table.set("itemList", {});
}

// An item stands only once in a slot, because the other methods find an entry by its item id and
// would reach just the first of two.
void SlotTables::addItemToSlot(Value table, int slotId, Key itemId) {
  if (slotId < 1 || itemId.isNone() || getSlotItemInfo(table, slotId, itemId)) return;
  table.sub("itemList").sub(slotId).push(itemId);
}

// The slot must exist already. One of a place may be empty, while one of a chest must hold
// something.
void SlotTables::addSlotItem(const Value& table, int slotId, Key itemId) const {
  const Value slot = table["itemList"][slotId];
  if (slot && (kind_ == Kind::place || slot.length() > 0)) addItemToSlot(table, slotId, itemId);
}

void SlotTables::removeItemToSlot(const Value& table, int slotId, Key itemId) {
  if (const Found entry = getSlotItemInfo(table, slotId, itemId))
    table["itemList"][slotId].tableOrNull()->removeAt(entry.position);
}

void SlotTables::setItemToSlotAttribute(const Value& table, int slotId, Key itemId, Key field,
                                        const Value& value) {
  Found entry = getSlotItemInfo(table, slotId, itemId);
  if (!entry || field.isNone()) return;
  Value slot = table["itemList"][slotId];
  // Written back to its position, because a bare id has to turn into a record before it can carry
  // a field.
  slot.set(entry.position, entry.value.set(field, value));
}

// An entry without what its item's own record says anyway.
Value SlotTables::withoutUsual(const Value& entry) const {
  // With a usual quantity of 2, an entry with quantity 2 and rarity 0.5 keeps its id and the
  // rarity. If nothing but the id is left, the bare id is written. An item without a record of its
  // own leaves the entry as it is.
  const Value& usual = items_.get(idOf(entry));
  if (!entry.isTable() || !usual) return entry;
  Value own = Value::table();
  for (const auto& [key, value] : entry)
    if (key == Key("id") || !value.sameAs(usual[key])) own.set(key, value);
  return own.count() == 1 ? own["id"] : own;
}

// What the lists call a slot that a template has, else the slot itself.
Value SlotTables::nameOrSlot(const Value& slot) const {
  // Compared by content, so a slot edited until it equals a template is written under the
  // template's name.
  for (const auto& [name, entries] : templates_)
    if (entries.sameAs(slot)) return name.text();
  return slot;
}

// The slot of a place names its plain items first; that of a chest keeps its order.
std::string SlotTables::getSlotsSource(const Value& slots) const {
  Value written = Value::table();
  for (const auto& [position, slot] : slots) {
    std::vector<Value> entries = slot.items();
    if (kind_ == Kind::place)
      std::stable_partition(entries.begin(), entries.end(),
                            [](const Value& each) { return !each.isTable(); });
    Value line = Value::table();
    for (const Value& entry : entries) line.push(kind_ == Kind::chest ? withoutUsual(entry) : entry);
    written.set(position, nameOrSlot(line));
  }
  // If every slot came down to a template name the list fits on one line; otherwise each kind of
  // table has its own layout.
  if (std::ranges::all_of(written.items(), &Value::isText)) return sourceWork::tableToSource(written, ", ");
  return "{\n" + (kind_ == Kind::place ? sourceWork::listToSource : sourceWork::itemListToSource)(written) +
         "}";
}

std::string SlotTables::getObjSource(const Value& table) const {
  const auto sourceOf = [&](Key key, const Value& value) {
    return key == Key("itemList") ? getSlotsSource(value) : plainSource(key, value);
  };
  const std::vector<Key> order = {"id", "quantityMult", "chanceAdd", "copyFrom", "itemList"};
  return "{" + fieldsSource(getOwnFields(table), order, ", ", sourceOf) + "}";
}

}  // namespace vastel
