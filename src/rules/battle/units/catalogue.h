#pragma once

#include <memory>
#include <string>

#include "base/registry.h"
#include "rules/battle/terms.h"

namespace vastel::battle {

// Where a new unit is to fight: the map and the group may add effects and perks, and make it stronger.
struct Surroundings {
  Fight* fight = nullptr;  // which it hasn't joined yet: see Fight::add
  Value parentEnemy = {};  // the record of the group
  Value parentMap = {};    // the record of the map
};

// All kinds of units, and the making of one. A record is filled from its template, then from the defaults.
class Units : public Registry {
 public:
  Units();
  Registry templates{"unit_template"};

  void initAll();
  Value init(Value record) override;

  // From options {id, any field of a record}. An unknown id is logged and gives null.
  std::unique_ptr<Unit> make(const Value& options, const Surroundings& around = {}) const;
  // The survivor as he is now.
  std::unique_ptr<Unit> newObjHero(const Surroundings& around = {}, bool notWeaponList = false) const;
  // One who has the survivor's weapons, perks and face.
  std::unique_ptr<Unit> newHeroDopplerObj(Key unitId, Fight* fight = nullptr) const;
  // Whichever of the two the record asks for, as the weather makes it.
  std::unique_ptr<Unit> makeInWeather(Key unitId, const Surroundings& around = {}) const;

  static Value getItemWeaponEntry(Key itemId);
  // The survivor's pace, chances, perks and face, as options of a unit.
  Value getHeroOptions() const;
  // Entries {id}: the fist, then what he wears, the last first. A group may allow only some
  // (`itemWeaponList`).
  Value getHeroWeaponList(const Value& group = {}) const;
  // What quests call a unit or those with a tag.
  std::string getUnitTagName(Key idOrTag) const;
  // Writes what each generated unit weighs and gives into a table in the documents folder.
  bool exportUnitAll() const;
};

}  // namespace vastel::battle
