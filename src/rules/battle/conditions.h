#pragma once

#include "rules/battle/terms.h"

// How lists ask about the running battle. A value spec is a plain value, or {source, path}: {"unit", "hp"},
// {"weapon", "tagList"}, {"needAllies", "all"}. A row of `need` goes on with what is expected and an
// operator.
namespace vastel::battle {

// Whom and what a question is about.
struct Asked {
  const Unit* unit1 = nullptr;
  const Cell* cell1 = nullptr;      // else the unit's
  const Weapon* weapon1 = nullptr;  // else the one in the unit's hand
  const Unit* enemy1 = nullptr;
  const Perk* perk1 = nullptr;
  const Effect* effect1 = nullptr;
};

// Nothing for an unknown source and for what isn't there.
Value getObjValue(const Value& spec, const Asked& asked);
// Whether all rows {source, path, expected, operator} hold; what isn't there counts as 0.
bool checkNeed(const Value& rows, const Asked& asked);

// Whether all rows {tag, expected, operator} hold for the number of a unit's standing allies or enemies.
bool checkNeedAllies(const Value& rows, const Unit& unit);
bool checkNeedEnemies(const Value& rows, const Unit& unit);

// Of a list with an entry for each level, that of a level: the last beyond its end, 0 below the first.
// Anything else is the same at every level.
Value atLevel(const Value& value, int level);

}  // namespace vastel::battle
