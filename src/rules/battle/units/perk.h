#pragma once

#include "rules/battle/units/effect.h"

namespace vastel::battle {

// A lasting trait of a unit that acts while its conditions hold: a charge after a long run, rage that grows
// with each wound, despair when the pack is dead.
struct Perk : Modifier {
  explicit Perk(const Value& record);
  // From entries {id, overrides}. An unknown id is logged and skipped.
  static std::vector<Perk> newObjList(const Value& entries);

  Value need, needAllies, needStatePercent;  // rows of conditions
  Value damage, healing, healingPart;        // at each turn start: a number, or one for each level
  bool isMultHpLast = false;                 // a pair in `effect` runs from full health to none

  Value get(Key name) const;
  bool check(const Unit& unit, const Unit* enemy = nullptr, const Weapon* weapon = nullptr) const;
  std::optional<int> getLevel(const Unit* unit, const Unit* enemy = nullptr,
                              const Weapon* weapon = nullptr) const;
  // One of the values of `effect` for a unit at that level.
  Value getValue(Key key, const Unit* unit, int perkLevel) const;
  int getHealing(const Unit* unit, int perkLevel) const;
};

namespace perks {

void beginRound(Unit& unit);  // they hurt and heal
Value getEffectValue(const Unit& unit, Key key, const Unit* enemy = nullptr, const Weapon* weapon = nullptr);

}  // namespace perks

}  // namespace vastel::battle
