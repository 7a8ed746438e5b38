/*
 * Turns a tap on a cell into a choice or an action of the unit whose turn it is. cellTap() first
 * asks whether the player may act at all, then goes by the unit's mode: when moving, a tap on an
 * enemy takes up a weapon and other taps choose a cell or walk there; when attacking, a tap aims
 * or confirms. Tapping what is already chosen confirms it, and what can't be done is mostly
 * answered with a warning.
 */
#include <algorithm>

#include "rules/battle/actions/actions.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/grid/cell.h"
#include "rules/battle/units/unit.h"
#include "screens/battle/scene.h"

namespace vastel::battle {

namespace {

// Run beside the queue, the warning neither waits for other steps nor blocks the screen.
void refuse(Fight& fight, const std::string& reason) {
  resetChoose(fight);
  if (!reason.empty()) scene().animation.run({.id = "warning", .options = Value::record({{"text", reason}})});
}

// What speaks against a weapon that two taps might take up, from the least to what forbids it.
enum class Doubt { none, hitsCompanion, isFist, hitsHimself };

// The fist is judged before its hits are looked at. For other weapons the worst hit counts: a
// companion and himself together give hitsHimself.
Doubt doubtOf(Unit& unit, Weapon& weapon, Unit& enemy) {
  if (weapon.id == "fist") return Doubt::isFist;
  const ActionOptions aim{.unit1 = &unit, .weapon1 = &weapon, .enemy1 = &enemy, .cell2 = enemy.getCell()};
  Doubt doubt = Doubt::none;
  for (const Unit* hit : weapon.getAttackData(aim).enemyList)
    if (!unit.checkEnemy(*hit))
      doubt = std::max(doubt, hit == &unit ? Doubt::hitsHimself : Doubt::hitsCompanion);
  return doubt;
}

// Takes up what can strike him, and of that the first with the least doubt. Where nothing can, what is left
// of the turn is kept for a shot and not spent on a fist that isn't offered.
void armAgainst(Unit& unit, Unit& enemy) {
  std::vector<Weapon*> able;
  const auto addIfAble = [&](Weapon* weapon) {
    if (weapon && checkAttackEnemy({.unit1 = &unit, .weapon1 = weapon, .enemy1 = &enemy}))
      able.push_back(weapon);
  };
  for (const UnitAction& row : Fight::getUnitActionList(unit)) addIfAble(unit.getWeapon(row.weaponId));
  if (able.empty()) return;
  addIfAble(unit.getWeapon("fist"));
  const auto doubt = [&](Weapon* weapon) { return doubtOf(unit, *weapon, enemy); };
  // Equal doubts go to the first in the list. A weapon that hits a companion (1) still goes before
  // the fist (2), while one that hits himself (3) loses to it.
  Weapon* chosen = *std::ranges::min_element(able, {}, doubt);
  if (doubt(chosen) == Doubt::hitsHimself) return;
  chooseWeapon(unit, chosen);
  chooseUnit(unit, enemy, true);
}

// Healing is tried before the blow, on a copy of the aim that names the target as ally instead of
// enemy. If neither is allowed, the warning is the one for the blow.
void confirmUnit(const ActionOptions& aim, Unit& target) {
  ActionOptions healing = aim, blow = aim;
  healing.ally1 = blow.enemy1 = &target;
  if (checkHealAlly(healing)) return healAlly(healing);
  if (checkAttackEnemy(blow)) return attack(blow);
  refuse(*target.fight, aim.weapon1->getWarning(blow));
}

// The first check that passes decides; if none does, nothing happens and the choice stays.
void confirmCell(const ActionOptions& aim) {
  if (checkUseCell(aim))
    useCell(aim);
  else if (checkSummon(aim))
    summon(aim);
  else if (checkAttackCell(aim))
    attack(aim);
}

void tapToAttack(Fight& fight, Unit& unit, Cell& cell) {
  const ActionOptions aim{.unit1 = &unit, .weapon1 = unit.getWeapon(), .cell2 = &cell};
  Unit* target = cell.getUnit();
  if (!aim.weapon1) return;
  if (target && target == fight.unitChoose) return confirmUnit(aim, *target);
  if (&cell == fight.cellChoose) return confirmCell(aim);
  if (target) return chooseUnit(unit, *target, true);
  // A trap that he has not seen is open ground to him.
  const bool isUnseen = cell.isHidden && aim.weapon1->isWeapon && !aim.weapon1->isTargetExplosion;
  // The last argument of chooseCell() is false where the cell is meant for the weapon and true
  // where it is meant for a move.
  if (!isUnseen && checkUseWeaponCell(&unit, aim.weapon1, &cell)) return chooseCell(unit, cell, false);
  if (checkMove(unit, cell)) {
    chooseMove(unit);
    return chooseCell(unit, cell, true);
  }
  const std::string reason = aim.weapon1->checkUse(aim).reason;
  refuse(fight, reason.empty() ? aim.weapon1->getWarning(aim) : reason);
}

void tapToMove(Fight& fight, Unit& unit, Cell& cell) {
  if (&cell == fight.cellChoose) return move({.unit1 = &unit, .cell2 = &cell});
  if (checkMove(unit, cell)) return chooseCell(unit, cell, true);
  refuse(fight, unit.getMoveWarning());
}

}  // namespace

void cellTap(Spot spot) {
  Fight& fight = main::battle->fight();
  Unit* unit = fight.unitCurrent;
  if (!unit || !unit->isControlPlayer || fight.outcome != Outcome::none) return;
  // The spot must lie on the grid, as its cell is used without a check.
  Cell& cell = *fight.getCell(spot);
  Unit* there = cell.getUnit();
  if (unit->isMove && there && unit->checkEnemy(*there))
    armAgainst(*unit, *there);
  else if (unit->isAttack && there != unit)
    tapToAttack(fight, *unit, cell);
  else if (unit->isMove)
    tapToMove(fight, *unit, cell);
  scene().update();
  main::battle->advance();
}

}  // namespace vastel::battle
