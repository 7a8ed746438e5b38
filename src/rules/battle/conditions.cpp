/*
 * Evaluates the questions that records put to a running battle. getObjValue() turns the source
 * named first in a spec into a live object, and read() follows the path on it in the same way for
 * units, weapons, cells, perks, effects, the weather and the fight. checkNeed() compares such
 * values row by row, while checkNeedAllies() and checkNeedEnemies() go straight to counting units.
 * No state is kept between calls.
 */
#include "rules/battle/conditions.h"

#include "base/helpers.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/grid/cell.h"
#include "rules/battle/units/unit.h"
#include "rules/battle/weapons/weapon.h"
#include "rules/land/weather.h"

namespace vastel::battle {

namespace {

// The sources that count units.
struct Count {
  Key source;
  bool isEnemy, isDead;
};
constexpr Count kCounts[] = {{"needAllies", false, false},
                             {"needDeadAllies", false, true},
                             {"needEnemies", true, false},
                             {"needDeadEnemies", true, true}};

int countUnits(const Unit& unit, const Value& tag, bool isEnemy, bool isDead = false) {
  return unit.getCountUnits(
      {.isEnemy = isEnemy, .isAlly = !isEnemy, .isDead = isDead, .tagList = keysOf(tag)});
}

bool checkCounts(const Value& rows, const Unit& unit, bool isEnemy) {
  // The first row that fails decides, and an empty list holds. A row with "all" and 2 compares the
  // count of all standing units on that side with 2.
  for (const auto& [position, row] : rows)
    if (!math2::operateComparison(countUnits(unit, row[1], isEnemy), row[2], row[3].text())) return false;
  return true;
}

// A plain record, to be asked like the things of a battle.
struct Record {
  // Only a reference, so the fields must live as long as the record.
  const Value& fields;
  Value get(Key name) const { return fields[name]; }
};

bool isNamed(const Unit& unit, Key tag) { return unit.hasTag(tag); }
bool isNamed(const Modifier& modifier, Key tag) { return modifier.isNamed(tag); }
bool isNamed(const Record& record, Key tag) { return checkTag(record.fields, tag); }
bool isNamed(const Weapon& weapon, Key tag) { return weapon.checkTag(tag); }
bool isNamed(const Cell& cell, Key tag) { return cell.checkTag(tag); }
// A fight bears no tags, but read() is compiled for it too and needs an overload.
bool isNamed(const Fight&, Key) { return false; }

template <class Thing>
Value read(const Thing* thing, const Value& spec) {
  // Callers pass their pointers on unchecked and rely on this.
  if (!thing) return {};
  const Value& path = spec[2];
  if (Key(path) == "tagList") {
    // The tag that is asked for, if the thing bears it, so that the comparison holds.
    for (const Key tag : keysOf(spec[3]))
      if (isNamed(*thing, tag)) return tag;
  }
  if (!path.isTable()) return thing->get(path);
  // Resolved at compile time, since of the things read here only a unit is asked for
  // getStatistic().
  if constexpr (std::is_same_v<Thing, Unit>)
    if (Key(path[1]) == "statistics") return thing->getStatistic(path[2], path[3]);
  const Value field = thing->get(path[1]);
  return path[2] ? field.get(path[2], path[3], path[4]) : field;
}

const Cell* cellOf(const Unit* unit) { return unit ? unit->getCell() : nullptr; }
const Weapon* weaponOf(const Unit* unit) { return unit ? unit->weaponCurrent : nullptr; }

}  // namespace

Value getObjValue(const Value& spec, const Asked& asked) {
  if (!spec.isTable()) return spec;
  const Key source = spec[1];
  const Unit* unit = asked.unit1;
  if (source == "unit") return read(unit, spec);
  if (source == "weapon") return read(asked.weapon1 ? asked.weapon1 : weaponOf(unit), spec);
  if (source == "cell") return read(asked.cell1 ? asked.cell1 : cellOf(unit), spec);
  if (source == "perk") return read(asked.perk1, spec);
  if (source == "effect") return read(asked.effect1, spec);
  if (source == "enemy") return read(asked.enemy1, spec);
  if (source == "enemyWeapon") return read(weaponOf(asked.enemy1), spec);
  if (source == "enemyCell") return read(cellOf(asked.enemy1), spec);
  // Without a unit there is no side to count from, and the answer ends up as nothing.
  for (const Count& count : kCounts)
    if (source == count.source && unit) return countUnits(*unit, spec[2], count.isEnemy, count.isDead);
  if (source == "weather") {
    // The braces matter: if the call returns a temporary, they keep it alive as long as `weather`,
    // which parentheses would not.
    const Record weather{main::weather->getCurrentObj()};
    return read(&weather, spec);
  }
  // The unit's own fight comes first, because one played by runBattle() is not the fight that
  // main::battle holds.
  const Fight& fight = unit && unit->fight ? *unit->fight : main::battle->fight();
  if (source == "hero") return read(fight.hero, spec);
  return source == "battle" ? read(&fight, spec) : Value();
}

bool checkNeed(const Value& rows, const Asked& asked) {
  for (const auto& [position, row] : rows) {
    Value found = getObjValue(row, asked);
    // Takes the kind of what is expected, so that a missing value can equal an expected false as
    // well as an expected 0.
    if (!found) found = row[3].isFlag() ? Value(false) : Value(0);
    if (!math2::operateComparison(found, row[3], row[4].text())) return false;
  }
  return true;
}

bool checkNeedAllies(const Value& rows, const Unit& unit) { return checkCounts(rows, unit, false); }
bool checkNeedEnemies(const Value& rows, const Unit& unit) { return checkCounts(rows, unit, true); }

Value atLevel(const Value& value, int level) {
  if (!value.isTable()) return value;
  // Of {3, 5, 8}, level 2 gives 5 and level 7 is cut to 3 and gives 8. Level 0 finds no entry, nor
  // does any level in an empty list, and the answer is 0.
  const Value& entry = value[std::min(level, value.length())];
  return entry.isNothing() ? Value(0) : entry;
}

}  // namespace vastel::battle
