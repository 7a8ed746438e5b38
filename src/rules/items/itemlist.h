#pragma once

#include <string>
#include <vector>

#include "base/registry.h"

namespace vastel {

// Whose card: of the item `id` or its record, as the given stack holds it; else as it lies on the ground, or
// in the backpack.
struct DescribedItem {
  Key id = {};
  Value obj = {};
  Value info = {};
  bool isDrop = false;
  bool notInfo = false;  // without what only a held stack has: wear, quantity, weight
};

// What armour holds off now, and what it did when it was new.
struct ArmorValue {
  double current = 0, maximum = 0;
};

// Which items bear a tag. An item's own id counts as a tag of that item alone.
class ItemTags : public Registry {
 public:
  ItemTags() : Registry("item_tag") {}
  void initAll();
  // The items that bear the tag and, if given, the second one; the best tool first.
  std::vector<Key> getItemList(Key tag, Key second = {}) const;
  // Every tag that some item bears, sorted when the filter has a `sortId`.
  std::vector<Value> getList(const Value& filter = {}) const;
  // The item marked as the picture of a tag, else the first that bears it.
  const Value& getIconObj(Key tag) const;

 private:
  Value icons_;
};

// Which items have an action or a lasting effect of a name.
class ItemEvents : public Registry {
 public:
  ItemEvents() : Registry("item_event") {}
  void initAll();
  std::vector<Key> getItemList(Key event) const;
};

// The catalogue of everything that can be carried, worn, built or found. An item is a record: its weight in
// grams, its tags, what can be done with it (`events`, action records by name), and what it does by being
// held or worn. What several kinds have in common stands in their templates. The operations on one item take
// its record; none of them minds an unknown item, which is a record that is nothing.
class Itemlist : public Registry {
 public:
  Itemlist();

  ItemTags tag;
  ItemEvents event;
  Registry config{"item_config"};       // texts and pictures that stand for tags
  Registry templates{"item_template"};  // what the kinds have in common

  void initAll();
  Value init(Value record) override;
  // By tags, or by `category`: one of the categories of the editors, else a tag.
  bool checkObjList(const Value& filter) const override;

  // The item that stands for a tag, or the item of that id; and what it is called.
  const Value& getTagItemObj(Key idOrTag) const;
  std::string getTagName(Key idOrTag) const;

  // What can be done with an item now: its actions, and the quick ones of its panel.
  std::vector<Key> getCraftList(const DescribedItem& which) const;
  std::vector<Key> getCraftHotList(const DescribedItem& which) const;
  // {name, text, infoEvent}
  Value getDescription(const DescribedItem& which) const;

  // Worth and rarity; a running season may have its own.
  Value getWorth(const Value& item) const;  // nothing when nobody priced it
  Value getUsedSearchWorth(const Value& item) const;
  double getUseWeaponWorth(const Value&) const { return 0; }  // battles book wear and shots as they happen
  double getAllyFood(const Value& item) const;
  int getRank(const Value& item) const;
  const Value& getRankColor(const Value& item) const;

  // Whether it shows its wear; is nothing special; burns; rots, and after how many seconds (0: never).
  bool checkVisibleDurability(const Value& item) const;
  bool checkImportant(const Value& item) const;
  bool checkBurning(const Value& item) const;
  bool checkDropDecay(const Value& item) const;
  double getDropDecayTime(const Value& item) const;
  // Whether dropping or taking everything includes it; whether so many can be given away.
  bool checkDropAll(const Value& item) const;
  bool checkPickupAll(const Value& item) const;
  bool checkSendGift(const Value& item, double quantity = 1) const;

  // Notes the best equipment of its line that the survivor ever had.
  void updateEquipLevel(const Value& item) const;
  // Of a stack, or of a new one. `playerInfo` are the season levels of another player.
  ArmorValue getArmorValue(const Value& item, const Value& stack = {}) const;
  double getArmorValueMax(const Value& item) const;
  Value getArmorImage(const Value& item) const;
  Value getArmorIcon(const Value& item, const Value& playerInfo = {}) const;
  Value getArmorAnimationData(const Value& item, const Value& playerInfo = {}) const;

  // Of a weapon: its record in battle. Of a vehicle: how hard a ground is for it.
  Value getWeaponObj(const Value& item) const;
  double getBiomeTerrain(const Value& item, const Value& biome) const;
};

// What one piece of each item is worth in the economy.
class ItemWorth : public Registry {
 public:
  ItemWorth() : Registry("item_worth") {}
  void initAll();
  const Value& getWorth(Key id) const { return get(id); }
};

// Three running balances of what the world cost and gave the survivor. Poor searches fill `lootStock`, and
// later ones draw on it. They lie masked in the character's `bufferWorthTable` and never fall below 0.
class BufferWorth {
 public:
  double get(Key counter) const;
  void setValue(Key counter, double value);
  void add(Key counter, double amount);
  void spend(Key counter, double amount);
  // A gain goes to `negativeStock`; a loss to `positiveStock`, or to `lootStock`.
  void addWorldWorth(double balance);
  void addLootWorth(double balance);
};

namespace main {
inline Slot<Itemlist> itemlist;
inline Slot<ItemWorth> itemWorth;
inline Slot<BufferWorth> bufferWorth;
}  // namespace main

}  // namespace vastel
