/*
 * Checks and carries out changes of place: move() walks a unit along its path, teleport() sets it
 * straight on a cell. Both then deal with traps, cell effects, hidden cells and mushrooms, where a
 * trap or mushroom goes off through destroyCell(). move() lets enemies strike through
 * verifyFreeAttack() before the first step, so it has to look at the unit and its target again
 * afterwards.
 */
#include "rules/battle/actions/actions.h"
#include "rules/battle/fight.h"
#include "rules/battle/grid/grid.h"
#include "rules/battle/units/unit.h"

// Walking and being thrown, and what lies in wait on the way.
namespace vastel::battle {

namespace {

// The step itself: it is paid, counted and told.
std::vector<Spot> walk(Unit& unit, const Cell& target, bool notAp) {
  const std::vector<Spot> path = unit.getMovePath(target);
  // A path of 5 spots counts as 4 steps.
  const int steps = static_cast<int>(path.size()) - 1;
  // One getApMove() pays for the whole walk, however long, and the points stop at 0. The move is
  // counted even when notAp waives the price.
  if (!notAp) unit.ap = std::max(unit.ap - unit.getApMove(), 0);
  ++unit.countMove;
  unit.distanceMoveAll += steps;
  unit.statistics.moveDistanceLast = steps;
  unit.setPosOnCell(target);
  unit.tell({.kind = Event::move, .pathCell = path});
  return path;
}

void takeCellEffect(Unit& unit, const Cell& cell) {
  if (cell.addEffect && !unit.checkFly()) effects::offer(unit, *cell.addEffect);
}

}  // namespace

bool checkMove(const ActionOptions& action) {
  return action.unit1 && action.cell2 && checkMove(*action.unit1, *action.cell2, action);
}

bool checkMove(const Unit& unit, const Cell& cell, const ActionOptions& switches) {
  const std::optional<double> cost = unit.getMovePathCost(cell);
  // With isNextRound an occupied cell counts as free, and the last line waives the limits on moves
  // and action points.
  const bool isFree = (!cell.unitId || switches.isNextRound) && cell.isStandable();
  if (!cost || !(isFree || (switches.isSelf && cell.spot() == unit.spot()))) return false;
  const double speed = unit.getSpeed();
  // A speed under 1 refuses even with notSpeed, which waives the length alone. Speed 4 covers a
  // cost of 4 but not 4.5.
  if (speed < 1 || (speed < *cost && !switches.notSpeed)) return false;
  return switches.isNextRound || (unit.countMove < unit.getMoveMax() && unit.ap >= unit.getApMove());
}

Cell* checkPathOnTrap(const Unit& unit, const Cell& cell) {
  if (unit.checkFly()) return nullptr;
  // The first trap on the way is where the walk will end. One with somebody else standing on it is
  // passed over.
  for (Cell* step : unit.getMovePathCellList(cell))
    if (step->isTrap && (!step->unitId || step->unitId == unit.id)) return step;
  return nullptr;
}

void move(const ActionOptions& action) {
  if (!checkMove(action)) return;
  Unit& unit = *action.unit1;
  Fight& fight = *unit.fight;
  resetChoose(fight);
  // Compared after the free attacks, to notice that a blow has thrown the unit elsewhere; the walk
  // is then called off.
  const Spot start = unit.spot();
  verifyFreeAttack(unit);

  // Those blows may have felled it, thrown it aside, or put somebody where it wanted to go.
  const Cell& target = *fight.getCell(*action.cell2);
  std::vector<Spot> path;
  Cell* trap = nullptr;
  if (unit.checkLife() && unit.spot() == start && (!target.unitId || target.unitId == unit.id)) {
    trap = checkPathOnTrap(unit, target);
    path = walk(unit, trap ? *trap : target, action.notAp);
  }
  // The unit already stands on the trap when it goes off. Death is checked once, after the trap
  // and the effects of all cells on the path.
  if (trap) destroyCell({.cell2 = trap, .isDestroy = true});
  for (const Spot step : path) takeCellEffect(unit, *fight.getCell(step));
  checkDeath(unit);
  if (unit.checkLife()) {
    unit.updatePath();
    detectionTrap(unit);
    activationMushroom(unit, path);
  }
  if (action.isFlee && !trap) unit.isFlee = true;
  checkUnitNextRound(unit);
  fight.stage().update();
}

void teleport(Unit& unit, Cell& aimed) {
  // A blast finds all its landing places before it throws anybody, so this one may have changed since.
  Cell& cell = *unit.fight->getCell(aimed);
  if (!unit.isStanding() || (cell.unitId && cell.unitId != unit.id)) return;
  unit.setPosOnCell(cell);
  // Flight isn't asked about here, so a flier thrown onto a trap sets it off, where a walking one
  // passes over.
  if (cell.isTrap) {
    destroyCell({.cell2 = &cell, .isDestroy = true});
    checkDeath(unit);
  } else {
    takeCellEffect(unit, cell);
  }
  detectionTrap(unit);
  activationMushroom(unit, {cell.spot()});
}

void detectionTrap(Unit& unit) {
  if (!unit.isHero) return;
  unit.statistics.detectionTrap.reset();
  for (Cell* cell : unit.fight->grid->getCellsAround(unit.spot())) {
    // The exchange reveals a cell and reports it once. If several are found together, the
    // statistics keep the last.
    if (!std::exchange(cell->isHidden, false)) continue;
    unit.statistics.detectionTrap = cell->spot();
    unit.tell({.kind = Event::cellDetect, .cell1 = cell->spot()}, {.cell = cell});
  }
}

void activationMushroom(Unit& unit, const std::vector<Spot>& spots) {
  const Grid& grid = *unit.fight->grid;
  for (const Spot spot : spots)
    for (Cell* neighbour : grid.getCellsAround(spot))
      if (checkCellMushroom(*grid.getCell(spot), *neighbour))
        destroyCell({.cell2 = neighbour, .isDestroy = true});
}

bool checkCellMushroom(const Cell& cell, const Cell& neighbour) {
  return neighbour.isMushroom && (!cell.isPart || cell.checkDamageBetweenCell(neighbour));
}

}  // namespace vastel::battle
