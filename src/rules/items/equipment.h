#pragma once

#include <vector>

#include "base/registry.h"
#include "rules/items/itemlist.h"

namespace vastel {

// The weapons that are ready to fight: with a battle record, and ammunition for one use.
struct WeaponFilter {
  Key tag = {};
  bool isAll = false;   // also without ammunition
  Value itemList = {};  // only of these
  Key sortId = {};      // "damage"
  bool isDesc = false;
};

// What of the held items the survivor wears, in the slots breath, backpack, transport, armor and light, and
// which weapons he takes into battle. Worn items stay in the backpack. The character's `equip` holds for each
// slot {id, oldId}, its `wearWeaponList` the weapons.
class Equipment {
 public:
  Value createNew() const;  // `new`: nothing worn

  static Key getItemSlot(const Value& item);  // where it would be worn
  // Whether no illness bars the slot for this item.
  bool tryWear(Key id, Key slot) const;
  bool checkWear(Key id) const;
  Key getSlot(Key slot) const;   // the id of what is worn there
  Value getObj(Key slot) const;  // its record
  std::vector<Value> getWearItemList() const;
  // The first that gives the survivor his look, and his face.
  Value getImageArmorObj() const;
  Value getIconArmorObj() const;
  ArmorValue getArmorValue() const;

  void wear(Key id);
  bool takeOff(Key id);
  // Takes off what is gone or barred, and notes what is about to fall apart.
  void checkAll();
  // Adds up what the worn items do.
  void updateAll();

  std::vector<Key> getItemWeaponList(const WeaponFilter& filter = {}) const;
  bool checkWearWeapon(Key id) const;
  void wearWeapon(Key id);
  void takeOffWeapon(Key id);
  void wearAvailableWeapon(const Value& itemList = {});
  void checkWeaponAll();
};

namespace main {
inline Slot<Equipment> equipment;
}

}  // namespace vastel
