#pragma once

#include <memory>
#include <string>
#include <vector>

#include "base/registry.h"
#include "rules/battle/weapons/weapon.h"

namespace vastel::battle {

// A weapon as cards show it.
struct WeaponDescription {
  std::string name, icon;
  bool isArmorPiercing = false;
  Spread damage;
  std::string text;  // one property a line
};

// The records of all weapons, of which live ones are made.
class Weapons : public Registry {
 public:
  Weapons();
  void initAll();
  Value init(Value record) override;

  // Of an entry {id, fields in place of the record's}. An unknown id is logged and gives null.
  using Registry::newObj;
  std::unique_ptr<Weapon> newObj(const Value& entry, Unit* owner) const;
  // The weapon of an item in the hands of the survivor as he is now, outside any battle; null when it has
  // none.
  std::shared_ptr<Weapon> newObjForHero(const Value& item) const;

  WeaponDescription getDescription(const Weapon& weapon, bool notAp = false) const;
  WeaponDescription getDescription(Key weaponId, bool notAp = false) const;
};

}  // namespace vastel::battle
