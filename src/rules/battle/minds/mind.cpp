/*
 * Leads a unit through its turn step by step: start takes the first step, and animComplete takes
 * each further one or, once isRoundStop is set, calls fight.nextRound. The unitAttack, unitSummon
 * and unitMove helpers carry a choice out and answer whether there was one, not whether the action
 * succeeded.
 */
#include "rules/battle/minds/mind.h"

#include <tuple>

#include "rules/battle/actions/actions.h"
#include "rules/battle/fight.h"
#include "rules/battle/minds/steps.h"
#include "rules/battle/units/unit.h"

namespace vastel::battle::ai {

namespace {

// All by which one step of a unit differs from the next.
auto progressOf(const Unit& unit) {
  // isNotCellSafe belongs here because a step of the survivor may do no more than set it, and that
  // must count as progress.
  return std::tuple(unit.ap, unit.countMove, unit.countUseWeapon, unit.spot(), unit.isNotCellSafe);
}

// A step whose actions were all refused would be made again for ever, so it ends the turn.
void takeStep(Unit& unit) {
  const auto before = progressOf(unit);
  if (unit.checkLife() && unit.getCell()) {
    if (!unit.isUseAp)
      unitStep(unit);
    else if (unit.isHero)
      heroStep(unit);
    else
      unitAPStep(unit);
  }
  // A unit that is dead or has no cell makes no progress, so its turn ends here as well.
  if (!unit.isUseAp || progressOf(unit) == before) unit.isRoundStop = true;
}

}  // namespace

void start(Unit& unit) {
  unit.fight->unitAI = &unit;
  takeStep(unit);
}

bool animComplete(Fight& fight) {
  Unit* unit = fight.unitCurrent;
  if (!unit || unit != fight.unitAI || !fight.isLedByMind(*unit) || fight.outcome != Outcome::none)
    return false;
  if (unit->isRoundStop)
    fight.nextRound();
  else
    takeStep(*unit);
  return true;
}

void runAI(Fight& fight) {
  Unit* unit = fight.unitCurrent;
  if (!fight.isHeroAI || !unit || unit->isAI || fight.outcome != Outcome::none) return;
  unit->isRoundStop = false;
  start(*unit);
  if (unit->checkNothingAction()) animComplete(fight);
}

bool unitAttack(Unit& unit, const Choice& choice) {
  if (!choice) return false;
  chooseWeapon(unit, choice.weapon1);
  // A choice with a cell is aimed at that cell and names no enemy.
  attack({.unit1 = &unit, .enemy1 = choice.cell1 ? nullptr : choice.unit2, .cell2 = choice.cell1});
  return true;
}

bool unitSummon(Unit& unit, const Choice& choice) {
  if (!choice) return false;
  chooseWeapon(unit, choice.weapon1);
  summon({.unit1 = &unit, .weapon1 = choice.weapon1, .cell2 = choice.cell1});
  return true;
}

bool unitMove(Unit& unit, Cell* cell) {
  if (!cell || cell == unit.getCell()) return false;
  move({.unit1 = &unit, .cell2 = cell});
  return true;
}

}  // namespace vastel::battle::ai
