#pragma once

#include "rules/battle/minds/targets.h"

// What a mind does with a turn.
namespace vastel::battle::ai {

// The whole turn of a unit that has no action points.
void unitStep(Unit& unit);
// One step of a unit that has, and of the survivor: a move, an action, or both. Sets `isRoundStop` when there
// is nothing more to do.
void unitAPStep(Unit& unit);
void heroStep(Unit& hero);

// Carry out what was chosen, if anything was, and say whether it was.
bool unitAttack(Unit& unit, const Choice& choice);
bool unitSummon(Unit& unit, const Choice& choice);
bool unitMove(Unit& unit, Cell* cell);

}  // namespace vastel::battle::ai
