/*
 * Answers whether a weapon may be used on a unit or a cell, and stores the current pick on the
 * fight. The attack, heal, summon and cell checks share one core, checkActionCommon(), which tests
 * range, readiness and line of fire; around it they set their own conditions on weapon and target.
 * The two checkUseWeapon functions build the record from plain pointers and route it by the kind
 * of weapon. chooseUnit() and chooseCell() clear each other's pick, and chooseWeapon() drops a
 * pick on which the new weapon can't be used.
 */
#include "rules/battle/actions/actions.h"
#include "rules/battle/fight.h"
#include "rules/battle/grid/grid.h"
#include "rules/battle/units/unit.h"
#include "rules/battle/weapons/weapon.h"

// Whether a weapon may be used on a target, and what the player has picked.
namespace vastel::battle {

namespace {

// A melee weapon fails here whatever the flags say; for others one flag on either cell, the weapon
// or the acting unit is enough. True skips isLineFree() whole, so units in between stop counting
// too, not just walls.
bool isIgnoringWalls(const ActionOptions& action, const Weapon& weapon, const Cell& from, const Cell& to) {
  return !weapon.isMelee && (from.isIgnoreWall || to.isIgnoreWall || weapon.isIgnoreWall ||
                             (action.unit1 && action.unit1->is("isIgnoreWall")));
}

bool isLineFree(const ActionOptions& action, const Cell& from, const Cell& to) {
  const Grid& grid = *from.parent;
  if (grid.checkWallBetween(from, to)) return false;
  const std::vector<Unit*> between =
      grid.getTrajectoryUnitList(from, to, action.unit1, action.ignoreUnitList);
  // The target itself may turn up on the trajectory; anybody else blocks it. An empty list passes.
  // When the target is a bare cell, other() is null and every unit listed blocks.
  return std::ranges::all_of(between, [&](const Unit* unit) { return unit == action.other(); });
}

// Skipping the common check also skips its null tests on the two cells, so a check that needs a
// cell has to test it itself.
bool passesCommon(const ActionOptions& action) { return action.notCheckCommon || checkActionCommon(action); }

bool isOfKind(const Unit& target, const Weapon& weapon) {
  return weapon.needUnitTags.empty() || holdsAny(target.tagList, weapon.needUnitTags);
}

}  // namespace

// Reads as (weapon1 || !unit1) ? weapon1 : …, so a given weapon wins, and with neither weapon nor
// unit the result is null. The two below follow the same pattern for their cells.
Weapon* ActionOptions::weapon() const { return weapon1 || !unit1 ? weapon1 : unit1->weaponCurrent; }
Cell* ActionOptions::from() const { return cell1 || !unit1 ? cell1 : unit1->getCell(); }
Cell* ActionOptions::to() const { return cell2 || !other() ? cell2 : other()->getCell(); }

bool checkActionCommon(const ActionOptions& action) {
  const Weapon* weapon = action.weapon();
  const Cell *from = action.from(), *to = action.to();
  if (!weapon || !from || !to) return false;
  // The cast drops any fraction: a distance of 3.8 counts as 3 and lies within a range of 3.
  if (!action.notRange && static_cast<int>(distance(*from, *to)) > weapon->getRange(from)) return false;
  if (!action.notCheckUseWeapon && !weapon->checkUse({.notAp = action.notAp,
                                                      .notAmmo = action.notAmmo,
                                                      .isNextRound = action.isNextRound,
                                                      .isCounterAttack = action.isCounterAttack,
                                                      .isFreeAttack = action.isFreeAttack}))
    return false;
  return isIgnoringWalls(action, *weapon, *from, *to) || isLineFree(action, *from, *to);
}

bool checkAttackEnemy(const ActionOptions& action) {
  const Weapon* weapon = action.weapon();
  const Unit* target = action.enemy1;
  if (!weapon || !weapon->isWeapon || !target || !passesCommon(action)) return false;
  // With nobody acting, as for a trap, neither hostility nor the weapon's needUnitTags is asked
  // about.
  if (action.unit1) {
    // A friend may be struck only with what does him no harm.
    const bool isAnybody = weapon->isChoiceAnyUnit || action.isChoiceAnyUnit;
    // A resist of 1 or more lets the blow through at one who isn't an enemy; 0.9 refuses it.
    if (!isAnybody && !action.unit1->checkEnemy(*target) && weapon->getEnemyResist(target) < 1) return false;
    if (!isOfKind(*target, *weapon)) return false;
  }
  return weapon->notIgnoreDamage || !target->is("isIgnoreDamage");
}

bool checkAttackCell(const ActionOptions& action) {
  const Weapon* weapon = action.weapon();
  const Cell* cell = action.to();
  if (!weapon || !weapon->isWeapon || !cell || !passesCommon(action)) return false;
  return weapon->isTargetExplosion || weapon->checkDestroyCell(cell) || weapon->checkDamageCell(cell);
}

bool checkHealAlly(const ActionOptions& action) {
  // Reads weapon1 directly, without falling back on the weapon in hand, so the caller has to name
  // it.
  const Weapon* weapon = action.weapon1;
  const Unit* ally = action.ally1;
  if (!weapon || !weapon->isHeal || !ally || !isOfKind(*ally, *weapon)) return false;
  // An unhurt ally is refused unless the weapon swaps places or has at least one effect that he
  // can still take.
  const bool isOfUse = weapon->isReplaceAlly || weapon->isReplaceEnemy || ally->isHurt() ||
                       std::ranges::any_of(weapon->effectList, [&](const Effect& effect) {
                         return effects::checkAdd(*ally, effect);
                       });
  return isOfUse && passesCommon(action);
}

bool checkSummon(const ActionOptions& action) {
  const Weapon* weapon = action.weapon();
  const Cell* cell = action.to();
  if (!weapon || !weapon->isSummon || !action.from() || !cell) return false;
  if (cell->notSummon || cell->unitId || !(cell->isStandable() || cell->isSpawn)) return false;
  // On this branch a spawn cell is all that's asked; true then says nothing of range, action
  // points or ammunition.
  return weapon->spawning.isSpawnTerrain ? cell->isSpawn : passesCommon(action);
}

bool checkUseCell(const ActionOptions& action) {
  const Weapon* weapon = action.weapon();
  if (!weapon || weapon->isHeal || weapon->isSummon || weapon->isTargetExplosion) return false;
  return weapon->checkUseCell(action.to()) && passesCommon(action);
}

bool checkUseWeaponUnit(Unit* unit, Weapon* weapon, Unit* target) {
  if (!unit || !weapon || !target) return false;
  if (weapon->isHeal) return checkHealAlly({.unit1 = unit, .weapon1 = weapon, .ally1 = target});
  // What is neither a heal nor a weapon passes on any target, with no test of range.
  return !weapon->isWeapon || checkAttackEnemy({.unit1 = unit, .weapon1 = weapon, .enemy1 = target});
}

bool checkUseWeaponCell(Unit* unit, Weapon* weapon, Cell* cell) {
  if (!unit || !weapon || !cell) return false;
  const ActionOptions action{.unit1 = unit, .weapon1 = weapon, .cell2 = cell};
  if (weapon->isSummon) return checkSummon(action);
  return !weapon->isWeapon || checkUseCell(action) || checkAttackCell(action);
}

void chooseWeapon(Unit& unit, Weapon* weapon) {
  // With no weapon given, the first that is ready, action points aside, is taken; once it is set
  // the condition fails for the rest. If none is ready it stays null, both checks below fail, and
  // both picks are cleared.
  for (const auto& own : unit.weaponList)
    if (!weapon && own->checkUse({.notAp = true})) weapon = own.get();
  unit.isAttack = true;
  unit.isMove = false;
  unit.weaponCurrent = weapon;
  Fight& fight = *unit.fight;
  if (!checkUseWeaponUnit(&unit, weapon, fight.unitChoose)) fight.unitChoose = nullptr;
  if (!checkUseWeaponCell(&unit, weapon, fight.cellChoose)) fight.cellChoose = nullptr;
}

void chooseMove(Unit& unit) {
  unit.isMove = true;
  unit.isAttack = false;
  // A unit outside a fight is accepted here, unlike in the other three choose functions, which
  // dereference unit.fight.
  if (unit.fight) resetChoose(*unit.fight);
}

void chooseUnit(Unit& unit, Unit& target, bool isAttack) {
  Fight& fight = *unit.fight;
  fight.unitChoose = &target;
  fight.cellChoose = nullptr;
  fight.pathToCell.clear();
  fight.stage().attackSelect(unit, &target, nullptr, isAttack);
}

void chooseCell(Unit& unit, Cell& cell, bool isMove) {
  Fight& fight = *unit.fight;
  fight.unitChoose = nullptr;
  fight.cellChoose = &cell;
  fight.pathToCell = isMove ? unit.getMovePath(cell) : std::vector<Spot>();
  if (isMove)
    fight.stage().attackDeselect();
  else
    fight.stage().attackSelect(unit, nullptr, &cell, false);
}

// Leaves the unit's weapon and its move or attack mode as they are; just the pick and its path go.
void resetChoose(Fight& fight) {
  fight.unitChoose = nullptr;
  fight.cellChoose = nullptr;
  fight.pathToCell.clear();
  fight.stage().attackDeselect();
}

}  // namespace vastel::battle
