/*
 * Finds the cell that a unit should go to, whether to attack, heal, summon, flee or take cover. A
 * Chooser calls its candidate function, which searches the grid and hands back a list of cells;
 * when it looks beyond this move, getFirstSteps turns these goals into steps that can be taken
 * now, and pickBest ranks the result by the criteria of the row. The order of far goals matters,
 * as getFirstSteps stops at one that takes more moves than the last. Nothing is kept between
 * calls: a choice rests on the Errand and the fight as it stands.
 */
#include "rules/battle/minds/choosers.h"

#include "rules/battle/actions/actions.h"
#include "rules/battle/fight.h"
#include "rules/battle/grid/grid.h"
#include "rules/battle/units/unit.h"
#include "rules/battle/weapons/weapon.h"

namespace vastel::battle::ai {

namespace {

using Cells = std::vector<CellData>;

// ---- Which cells will do

// Of the cells that take as many moves, the farther makes more of them.
Cells findPlaces(const Errand& errand, bool isFar, CellAccess access) {
  access.unit1 = &errand.unit;
  access.enemy1 = errand.enemy;
  access.isMove = true;
  // Lifts the limit of this move, so that goals several moves away are found too.
  access.notSpeed = isFar;
  Cells cells = findCells(access);
  // getFirstSteps relies on this order. Goals of 3 moves and distance 11, 2 and 7, 2 and 9 come
  // out as 2 and 9, 2 and 7, 3 and 11, since the distance is negated.
  if (isFar)
    sortBy(cells, [](const CellData& cell) { return std::pair(cell.moveCount(), -cell.moveDistance()); });
  return cells;
}

Cells anywhere(const Errand& errand, bool isFar) { return findPlaces(errand, isFar, {}); }

Cells toFlee(const Errand& errand, bool isFar) { return findPlaces(errand, isFar, {.isFlee = true}); }

Cells toAttack(const Errand& errand, bool isFar) {
  return findPlaces(errand, isFar, {.isAttack = true, .isWeaponAll = true});
}

Cells toHold(const Errand& errand, bool isFar) {
  return findPlaces(errand, isFar, {.weapon1 = errand.unit.getWeaponFreeAttack(), .isAttack = true});
}

Cells toHeal(const Errand& errand, bool isFar) {
  const UnitList patients = getAllyListHealing(errand.unit, errand.tools);
  // With nobody to heal no cell will do, whatever the tools.
  if (patients.empty()) return {};
  return findPlaces(errand, isFar, {.isHeal = true, .allyList = patients, .healerList = errand.tools});
}

// Tool by tool, the places from which it reaches a cell that it can act on.
template <bool CellAccess::*action>
Cells toWork(const Errand& errand, bool isFar) {
  // The places don't depend on the tool, so one search serves all tools.
  const Cells places = anywhere(errand, isFar);
  Cells found;
  for (Weapon* tool : errand.tools) {
    // The targets are first sought without regard to range; then range counts again, and each
    // place is tried as if the unit stood there. A place that serves two tools is listed twice;
    // getFirstSteps drops the repeat, as it leads to the same step.
    CellAccess access{.unit1 = &errand.unit, .weapon1 = tool, .notRange = true};
    access.*action = true;
    const Cells targets = findCells(access);
    access.notRange = false;
    for (const CellData& place : places) {
      access.unitCell = place.cell1;
      const auto isReached = [&](const CellData& target) { return checkAccessCell(access, *target.cell1); };
      if (std::any_of(targets.begin(), targets.end(), isReached)) found.push_back(place);
    }
  }
  return found;
}
constexpr Chooser::Candidates toSummon = toWork<&CellAccess::isSummon>;
constexpr Chooser::Candidates toUseTerrain = toWork<&CellAccess::isUseTerrain>;

// The free cells on the enemy's lines of fire at the unit's friends.
Cells toShield(const Errand& errand, bool) {
  Cells found;
  // canStrike reads the enemy of each cell in this list, so without an enemy the list has to stay
  // empty.
  if (!errand.enemy) return found;
  for (Unit* ally : getLivingAllies(errand.unit)) {
    if (!checkAttackAllEnemy(*errand.enemy, nullptr, *ally)) continue;
    for (Cell* cell : errand.unit.fight->grid->getTrajectoryCellList(errand.enemy->spot(), ally->spot()))
      if (checkMove(errand.unit, *cell)) found.push_back(getCellData(*cell, &errand.unit, errand.enemy));
  }
  return found;
}

// An enemy, and where he could stand when he strikes next.
struct Threat {
  Unit* enemy;
  Cells positions;

  bool reaches(const CellData& cell) const {
    return std::any_of(positions.begin(), positions.end(), [&](const CellData& from) {
      return checkAttackAllEnemy(*enemy, from.cell1, *cell.unit1, cell.cell1);
    });
  }
  // Averaged over his weapons and the positions that reach the cell; none when none does.
  std::optional<double> getMissChance(const CellData& cell) const {
    const WeaponList weapons =
        enemy->getWeaponList({.enemy1 = cell.unit1, .isWeapon = true, .isNextRound = true});
    // Two weapons that miss with 0.2 and 0.4 from each of two positions give 1.2 / 4 = 0.3. An
    // enemy without weapons leaves `shots` at 0, and so yields no chance at all.
    double sum = 0, shots = 0;
    for (const CellData& from : positions) {
      if (!checkAttackAllEnemy(*enemy, from.cell1, *cell.unit1, cell.cell1)) continue;
      for (Weapon* weapon : weapons) {
        sum += enemy->getMissChance({.unit1 = enemy,
                                     .weapon1 = weapon,
                                     .enemy1 = cell.unit1,
                                     .cell1 = from.cell1,
                                     .cell2 = cell.cell1});
        ++shots;
      }
    }
    return shots > 0 ? std::optional(sum / shots) : std::nullopt;
  }
};

// The cells that the fewest enemies reach, and of them those where the best shot among these misses most.
Cells toHide(const Errand& errand, bool) {
  // Where each enemy can go is worked out once, before the cells are weighed, since each cell is
  // tested against all of them.
  std::vector<Threat> threats;
  for (Unit* enemy : getLivingEnemies(errand.unit))
    threats.push_back({enemy, findCells({.unit1 = enemy, .isMove = true})});
  Cells cells = anywhere(errand, false);
  // This cut comes first, so a good chance of being missed can't make up for being within reach of
  // more enemies.
  keepLowest(cells, [&](const CellData& cell) {
    return std::count_if(threats.begin(), threats.end(),
                         [&](const Threat& threat) { return threat.reaches(cell); });
  });
  // An enemy who can't hit the cell counts as a sure miss, 1, and doesn't lower the minimum.
  // Chances of 0.3 and 0.6 give the cell -0.3; a cell whose least is 0.5 gets -0.5 and is kept
  // instead, the lower number being the better.
  keepLowest(cells, [&](const CellData& cell) {
    double least = 1;
    for (const Threat& threat : threats) least = std::min(least, threat.getMissChance(cell).value_or(1));
    return -least;
  });
  return cells;
}

// ---- How they are ranked

using Rank = Criterion<CellData>;
constexpr Rank surestShot = lowest<&CellData::missChance>;
constexpr Rank leastExposed = lowest<&CellData::countEnemyWeapon>;
constexpr Rank bestCover = highest<&CellData::dodgeChance>;
constexpr Rank shortestWalk = lowest<&CellData::moveDistance>, longestWalk = highest<&CellData::moveDistance>;
constexpr Rank fewestMoves = lowest<&CellData::moveCount>;
constexpr Rank nearEnemy = lowest<&CellData::enemyDistance>, farFromEnemy = highest<&CellData::enemyDistance>;
constexpr Rank firstByNumber = lowest<&CellData::num>;
// Gives 0 where the unit can hit its enemy from the cell and 1 where it can't, because a lower
// number ranks first. It needs a cell with an enemy, which toShield provides.
double canStrike(const CellData& cell) { return !checkAttackAllEnemy(*cell.unit1, cell.cell1, *cell.enemy1); }

// ---- On the way

// The first steps towards the goals, as long as no goal takes more moves than the one before it.
Cells getFirstSteps(const Cells& goals) {
  Cells steps;
  int moves = 0;
  for (CellData goal : goals) {
    Cell* step = getStepCell(goal);
    const auto isSame = [&](const CellData& taken) { return taken.cell1 == step; };
    // Such a goal is passed over before `moves` is touched. If no goal of 2 moves yields a step,
    // those of 3 moves still get their chance.
    if (!step || std::any_of(steps.begin(), steps.end(), isSame)) continue;
    if (!steps.empty() && goal.moveCount() > moves) break;
    // Read while cell1 is still the goal, before the step takes its place.
    moves = goal.moveCount();
    goal.cell1 = step;
    steps.push_back(goal);
  }
  return steps;
}

// Hemmed in, a unit shuffles to the nearest of the cells that come no later than its own, column by column.
std::optional<CellData> closeIn(const Errand& errand) {
  Cells cells = anywhere(errand, false);
  const auto own = std::find_if(cells.begin(), cells.end(), std::mem_fn(&CellData::isOwn));
  // The unit's own cell stays in the list, so the answer may be where it stands already, which
  // unitMove then refuses. If the own cell isn't in the list, nothing is cut.
  if (own != cells.end()) cells.erase(own + 1, cells.end());
  return pickBest(std::move(cells), {nearEnemy});
}

}  // namespace

// clang-format off
const Chooser
    getBestCellAttack      {toAttack,     Chooser::otherCell, {surestShot, leastExposed, bestCover, shortestWalk}},
    getBestCellHeal        {toHeal,       Chooser::otherCell, {shortestWalk}},
    getBestCellSummon      {toSummon,     Chooser::anyCell,   {leastExposed, bestCover, shortestWalk}},
    getBestCellUseTerrain  {toUseTerrain, Chooser::anyCell,   {leastExposed, bestCover, shortestWalk}},
    getCellFlee            {toFlee,       Chooser::anyCell,   {leastExposed, bestCover, longestWalk}},
    getCellPathAttack      {toAttack,     Chooser::closingIn, {leastExposed, bestCover, nearEnemy}},
    getCellSimplePathAttack{toAttack,     Chooser::closingIn, {nearEnemy}},
    getCellPathHeal        {toHeal,       Chooser::towards,   {leastExposed, bestCover}},
    getCellPathSummon      {toSummon,     Chooser::towards,   {leastExposed, bestCover}},
    getCellPathUseTerrain  {toUseTerrain, Chooser::towards,   {leastExposed, bestCover}},
    getPathCellFlee        {toFlee,       Chooser::towards,   {leastExposed, bestCover, nearEnemy}},
    getFreeAttackCell      {toHold,       Chooser::otherCell, {leastExposed, bestCover, firstByNumber}},
    getCellCover           {anywhere,     Chooser::otherCell, {leastExposed, bestCover, longestWalk}},
    getFarCellEnemy        {anywhere,     Chooser::anyCell,   {farFromEnemy, leastExposed, bestCover}},
    getCellProtectAlly     {toShield,     Chooser::anyCell,   {canStrike, leastExposed, bestCover}},
    getCellCoverNew        {toHide,       Chooser::otherCell, {fewestMoves}};
// clang-format on

Cell* Chooser::operator()(const Errand& errand) const {
  const bool isFar = reach == towards || reach == closingIn;
  const Cells found = candidates(errand, isFar);
  std::optional<CellData> best = pickBest(isFar ? getFirstSteps(found) : found, criteria);
  // Without a single goal there is nothing to close in on, and the answer stays null.
  if (!best && !found.empty() && reach == closingIn) best = closeIn(errand);
  // The unit's own cell takes part in the ranking. When it wins under otherCell the answer is null
  // and not the second best, so the unit isn't sent to a worse cell than the one it has.
  return !best || (reach == otherCell && best->isOwn()) ? nullptr : best->cell1;
}

Cell* getStepCell(const CellData& goal) {
  // The way is searched backwards from the goal for a cell that the unit may enter now. If it can
  // get to the third of five cells, that one is the step, or the second if the third is taken. An
  // empty way gives null as well.
  const std::vector<Cell*> way = goal.unit1->getMovePathCellList(*goal.cell1);
  const auto step =
      std::find_if(way.rbegin(), way.rend(), [&](const Cell* cell) { return checkMove(*goal.unit1, *cell); });
  return step == way.rend() ? nullptr : *step;
}

}  // namespace vastel::battle::ai
