#pragma once

#include "base/random.h"
#include "rules/battle/terms.h"

// What units say in a battle: a taunt before it, a curse when hit. It decides nothing, so it draws from the
// stream of looks.
namespace vastel::battle {

// Whether a line suits a speaker at a phase of an event ("onUnitDamage"), and the other party of it.
bool checkPhrase(const Value& line, Key phase, const Unit& speaker, const Unit* other = nullptr);
// The line {text, animId} that he says now; mostly none.
Value choosePhrase(Key phase, const Unit& speaker, const Unit* other = nullptr,
                   Random& random = chance::looks);

}  // namespace vastel::battle
