/*
 * Picks the cells that suit a unit's purpose and measures them for it. getCellDataList runs the
 * grid through checkAccessCell and wraps what passes in CellData, whose measures are worked out
 * anew at each call. The attack and heal checks put the unit on the cell in question, while
 * summoning and using terrain aim at that cell from elsewhere. The checks for actions leave action
 * points out, so a cell may pass though the unit can't afford the action now.
 */
#include "rules/battle/grid/cell_data.h"

#include "rules/battle/actions/actions.h"
#include "rules/battle/grid/grid.h"
#include "rules/battle/units/unit.h"
#include "rules/battle/weapons/weapon.h"

namespace vastel::battle {

namespace {

constexpr double kUnknownWay = 999;

bool checkAttackFrom(const CellAccess& access, Weapon* weapon, Cell& cell) {
  return checkAttackEnemy(
      {.unit1 = access.unit1, .weapon1 = weapon, .enemy1 = access.enemy1, .cell1 = &cell, .notAp = true});
}

// A blast at one's own feet reaches the neighbour too.
bool checkBlastBeside(const CellAccess& access, Weapon* weapon, Cell& cell) {
  // The weapon is aimed at the very cell on which the unit would stand. A diagonal neighbour, 1.41
  // away, is within reach; an enemy two cells off or behind a wall is not.
  const Cell* target = weapon->isTargetExplosion && access.enemy1 ? access.enemy1->getCell() : nullptr;
  return target && cell.getDistance(*target) < 2 && cell.checkDamageBetweenCell(*target) &&
         checkActionCommon(
             {.unit1 = access.unit1, .weapon1 = weapon, .cell1 = &cell, .cell2 = &cell, .notAp = true});
}

bool checkAttack(const CellAccess& access, Cell& cell) {
  // With no weapon named there is nothing to test and the cell passes. With isWeaponAll the unit
  // must be given, and one weapon that reaches is enough.
  if (!access.isWeaponAll) return !access.weapon1 || checkAttackFrom(access, access.weapon1, cell);
  for (const auto& weapon : access.unit1->weaponList)
    if (checkAttackFrom(access, weapon.get(), cell) || checkBlastBeside(access, weapon.get(), cell))
      return true;
  return false;
}

// One pair of healer and ally is enough; if either list is empty, no cell passes.
bool checkHeal(const CellAccess& access, Cell& cell) {
  for (Weapon* healer : access.healerList)
    for (Unit* ally : access.allyList)
      if (checkHealAlly(
              {.unit1 = access.unit1, .weapon1 = healer, .ally1 = ally, .cell1 = &cell, .notAp = true}))
        return true;
  return false;
}

// Here the cell is the target, cell2, and not the place to stand as in checkAttackFrom.
ActionOptions aimedAt(const CellAccess& access, Cell& cell) {
  return {.unit1 = access.unit1,
          .weapon1 = access.weapon1,
          .cell1 = access.unitCell,
          .cell2 = &cell,
          .notRange = access.notRange,
          .notAp = true};
}

}  // namespace

bool CellData::isOwn() const { return unit1 && unit1->spot() == cell1->spot(); }

double CellData::distance() const { return unit1 ? cell1->getDistance(unit1->spot()) : 0; }

double CellData::moveDistance() const {
  // Without a unit the way is long but not unreachable, so the two cases can be told apart.
  return unit1 ? unit1->getMovePathCost(*cell1).value_or(Path::kUnreachable) : kUnknownWay;
}

int CellData::moveCount() const {
  // Rounded up, as a begun move counts: a way of 7 at speed 3 takes 3 moves. The check of the
  // speed keeps it from dividing by 0, so a unit that can't move also gets 0.
  return unitSpeed > 0 && !isOwn() ? static_cast<int>(std::ceil(moveDistance() / unitSpeed)) : 0;
}

int CellData::enemyDistance() const {
  // The fraction is cut off: a diagonal neighbour at 1.41 counts as 1.
  return enemy1 ? static_cast<int>(cell1->getDistance(enemy1->spot())) : 0;
}

int CellData::countEnemyWeapon() const {
  if (!enemy1) return 0;
  // Named as the target, the unit doesn't shield the cell with the body that it would take there.
  ActionOptions shot{.unit1 = enemy1, .enemy1 = unit1, .cell2 = cell1, .notAp = true};
  int count = 0;
  for (const auto& weapon : enemy1->weaponList) {
    shot.weapon1 = weapon.get();
    // A weapon that reaches adds 1, whatever its damage.
    count += checkActionCommon(shot);
  }
  return count;
}

int CellData::countEnemyDamage() const {
  if (!unit1 || !enemy1) return 0;
  size_t hits = 0;
  for (const auto& weapon : unit1->weaponList) {
    const ActionOptions shot{
        .unit1 = unit1, .weapon1 = weapon.get(), .cell2 = enemy1->getCell(), .notAp = true};
    if (checkActionCommon(shot))
      hits += weapon->checkShotgun() ? weapon->getMassShotgunData(shot).enemyList.size() : 1;
  }
  return static_cast<int>(hits);
}

double CellData::missChance() const {
  return unit1 && enemy1 ? unit1->getMissChance({.unit1 = unit1, .enemy1 = enemy1, .cell1 = cell1}) : 0;
}

double CellData::dodgeChance() const {
  const Cell* from = enemy1 ? enemy1->getCell() : nullptr;
  // Measured from the enemy's cell to this one; an enemy who is on no cell gives 0. The cell must
  // belong to a grid.
  return from ? cell1->parent->getCoverChance(*from, *cell1) : 0;
}

bool checkAccessCell(const CellAccess& access, Cell& cell) {
  if (access.isCellAttack && !cell.hasAttack()) return false;
  // The unit's own cell passes without checkMove, since staying is no move. isMove and isFlee need
  // unit1.
  if (access.isMove && access.unit1->spot() != cell.spot() &&
      !checkMove(*access.unit1, cell, {.isNextRound = access.isNextRound, .notSpeed = access.notSpeed}))
    return false;
  // A condition that is switched off counts as met, so an access with nothing set lets any cell
  // through.
  return (!access.isFlee || access.unit1->checkFleeCell(&cell)) &&
         (!access.isAttack || checkAttack(access, cell)) && (!access.isHeal || checkHeal(access, cell)) &&
         (!access.isSummon || checkSummon(aimedAt(access, cell))) &&
         (!access.isUseTerrain || checkUseCell(aimedAt(access, cell)));
}

CellData getCellData(Cell& cell, Unit* unit, Unit* enemy) {
  return {&cell, unit, enemy, unit ? unit->getSpeed() : 0};
}

std::vector<CellData> getCellDataList(const Grid& grid, const CellAccess& access) {
  // Asked once, as it is the same for each cell of the list.
  const double speed = access.unit1 ? access.unit1->getSpeed() : 0;
  std::vector<CellData> found;
  for (Cell* cell : grid.cellList)
    if (checkAccessCell(access, *cell)) found.push_back({cell, access.unit1, access.enemy1, speed});
  return found;
}

}  // namespace vastel::battle
