#pragma once

#include <optional>
#include <string>
#include <vector>

#include "base/random.h"
#include "base/registry.h"
#include "engine/files.h"

// What places and chests have in common: tables of up to ten slots, each of which yields one of its items or
// nothing. An entry of a slot is an item id, or {id, quantity, rare, chance, notQuantityMult} where it
// differs from what the item usually is. In the lists a slot may be the name of a template instead.
namespace vastel {

// Which part of a table is meant, and under which circumstances.
struct SlotOptions {
  int slotId = 0;  // from 1
  Key itemId = {};
  Value itemInfo = {};  // the entry as a record
  Value area = {};      // the lock of this place makes finds likelier
  double rareAdd = 0;
  std::optional<int> level = {};  // in place of the survivor's and the table's
  bool notCheckLevel = false;     // items of every level and season take part
  bool notLootObj = false;        // without what the table multiplies and adds
  Value itemList = {};            // the slot's entries, when the caller has them
};

// An item that may be found.
struct LootEntry {
  Key id;
  Value quantity;  // a number, or {least, most}
  double chance = 1;
  int order = 0;         // among the rows of a table
  double worth = 0;      // of the whole quantity
  double slotWorth = 0;  // its part of the table's budget
};

// One slot, rolled.
struct SlotData {
  int slotId = 0;
  bool isSuccess = false;        // of a place's slot only
  double rare = 0;               // how likely the slot yields anything
  std::optional<double> chance;  // the fixed one of the picked item
  double slotWorth = 0;          // what the slot is worth on average
  Value itemList;
  LootEntry itemInfo;  // the pick
  Value massList;
};

// A list that an editor changes and writes back, for the next start of a test build to read.
class EditedList : public Registry {
 public:
  EditedList(std::string id, std::string stem) : Registry(std::move(id)), stem_(std::move(stem)) {}

  // Nothing as the value removes the field.
  virtual void setAttribute(Value record, Key field, const Value& value) { record.set(field, value); }
  void remove(const Value& record) { table.set(record["id"], {}); }

  virtual std::string getObjSource(const Value& record) const = 0;
  std::string getObjListSource() const;
  bool saveObjList(engine::Folder folder = engine::Folder::documents) const;

 protected:
  void read(bool mayOverride);
  // A copy without what registration has added.
  Value getOwnFields(const Value& record) const;

 private:
  std::string path() const { return "explore/loot/" + stem_; }

  std::string stem_;
};

// How much of an item is usually found, how often, and from which level on. The row "default" stands for the
// items without one.
class LootItems : public EditedList {
 public:
  LootItems(std::string id, const std::string& stem, bool isNamed);
  void initAll(bool mayOverride) { read(mayOverride); }
  Value init(Value record) override;
  bool checkObjList(const Value& filter) const override;

  const Value& getOrDefault(Key itemId) const { return get(itemId) ? get(itemId) : get("default"); }
  double getWorth(const Value& record) const;
  // The record of an item, made when there is none.
  Value newLootObj(Key itemId);
  std::string getObjSource(const Value& record) const override;

 private:
  bool isNamed_;
};

// A catalogue of tables. Its operations take the table's record first.
class SlotTables : public EditedList {
 public:
  enum class Kind { place, chest };
  SlotTables(Kind kind, const LootItems& items);
  Value init(Value table) override;

  // The inherited slots, then the own ones.
  Value getSlotList(const Value& table) const;
  // The entries that take part, as records.
  Value getSlotItemList(const Value& table, const SlotOptions& options) const;
  bool checkAccessItem(const Value& table, const SlotOptions& options) const;
  int getItemSlotId(const Value& table, Key itemId) const;  // 0 when no slot lists it

  // Of one entry.
  Value getItemQuantity(const Value& table, const SlotOptions& options) const;
  double getItemRare(const Value& table, const SlotOptions& options) const;
  std::optional<double> getItemChance(const SlotOptions& options) const;
  double getItemWorth(const Value& table, const SlotOptions& options) const;
  double getSlotItemRare(const Value& table, const SlotOptions& options) const;    // its share of the slot
  double getItemRareResult(const Value& table, const SlotOptions& options) const;  // how likely it comes
  double getItemWorthResult(const Value& table, const SlotOptions& options) const;

  // Of one slot, and of all that hold anything.
  double getSlotRare(const Value& table, const SlotOptions& options) const;
  double getSlotPotentialWorth(const Value& table, const SlotOptions& options) const;
  double getPotentialWorth(const Value& table, const SlotOptions& options = {}) const;
  std::optional<SlotData> getSlotData(const Value& table, const SlotOptions& options, Random& random) const;
  std::vector<SlotData> getSlotDataList(const Value& table, const SlotOptions& options, Random& random) const;

  // For the editors. Lists take {searchText, sortId, isDesc}; "worth" sorts tables by their potential worth.
  bool checkObjList(const Value& filter) const override;
  std::vector<Value> getObjList(const Value& filter = {}) const;
  // {id, pos, itemObj, quantity, worth, rare, chance, rareResult, worthResult}
  std::vector<Value> getSlotItemDataList(const Value& table, const SlotOptions& options,
                                         const Value& filter = {}) const;
  // The tables that list an item: {id, quantity, rare, chance, chanceResult, rareResult}
  std::vector<Value> getSearchItemList(Key itemId, const Value& filter = {}) const;
  Value newLootObj();
  Value copyLootObj(const Value& table);
  // "id" renames the table, unless another one has that id.
  void setAttribute(Value table, Key field, const Value& value) override;
  std::string getObjSource(const Value& table) const override;

  // The table's own slots. A slot lists an item once.
  static Value getObjSlotList(const Value& table);
  static Found getSlotItemInfo(const Value& table, int slotId, Key itemId);
  static void addSlot(Value table, const Value& slot);
  static void removeSlot(Value table, int slotId);
  static void addItemToSlot(Value table, int slotId, Key itemId);  // makes the slot when it is missing
  void addSlotItem(const Value& table, int slotId, Key itemId) const;
  static void removeItemToSlot(const Value& table, int slotId, Key itemId);
  static void setItemToSlotAttribute(const Value& table, int slotId, Key itemId, Key field,
                                     const Value& value);

 protected:
  static Key idOf(const Value& entry) { return entry.isTable() ? entry["id"] : entry; }
  static Value recordOf(const Value& entry);

 private:
  std::vector<SlotOptions> getEntries(const Value& table, const SlotOptions& options) const;
  std::vector<SlotOptions> getFilledSlots(const Value& table, const SlotOptions& options) const;
  Value keepAccessible(const Value& table, const Value& slot, SlotOptions options) const;
  std::string getFreeId(const std::string& stem) const;
  std::string getSlotsSource(const Value& slots) const;
  Value withoutUsual(const Value& entry) const;
  Value nameOrSlot(const Value& slot) const;

  Kind kind_;
  const LootItems& items_;
  Value templates_;  // slots by name
};

// Both ends of a quantity, which are the same for a plain number; and a quantity with each end changed.
struct QuantityRange {
  double least = 1, most = 1;
};
QuantityRange rangeOf(const Value& quantity);
Value scaleQuantity(const Value& quantity, double factor, double (*toWhole)(double));

}  // namespace vastel
