/*
 * Moves a unit between cells and answers where it can go. Its place is kept twice, in its own x
 * and y and as unitId in the cell, and both change together here. updatePath stores the searches,
 * and the path getters only read them, so they are as old as its last run. A cost decides whether
 * there is a route, the route gives the cells, and the cells give the trap.
 */
#include "rules/battle/fight.h"
#include "rules/battle/grid/grid.h"
#include "rules/battle/units/unit.h"

// Where a unit stands and where it can go.
namespace vastel::battle {

Cell* Unit::getCell() const { return fight ? fight->getCell(x, y) : nullptr; }

void Unit::setPosOnCell(Spot target) {
  Cell* cell = fight->getCell(target);
  // An unknown target leaves the unit where it was. leaveCell finds the old cell by x and y, so it
  // must run before these change.
  if (!cell) return;
  leaveCell();
  cell->unitId = id;
  x = target.x;
  y = target.y;
}

void Unit::leaveCell() {
  // Who has taken its place stays.
  if (Cell* cell = getCell(); cell && cell->unitId == id) cell->unitId = 0;
}

void Unit::updatePath(const Unit* ignored) {
  if (!getCell()) return;
  const auto search = [&](bool isFly, bool isSafePath) {
    return fight->grid->getUnitPathData(spot(), {this, isFly, isSafePath, ignored});
  };
  const bool isFly = checkFly();
  pathData = search(isFly, false);
  pathSafeData = search(isFly, true);
  // Who doesn't fly walks anyway, so the first search serves again and a third is spared.
  pathWalkingData = isFly ? search(false, false) : pathData;
}

const Path& Unit::getPath(Way way) const {
  return way == Way::safe ? pathSafeData : way == Way::walking ? pathWalkingData : pathData;
}

std::optional<double> Unit::getMovePathCost(const Cell& cell, Way way) const {
  const Path& path = getPath(way);
  if (path.empty() || path.vertexCost[cell.num] >= Path::kUnreachable) return {};
  return path.vertexCost[cell.num];
}

std::vector<Spot> Unit::getMovePath(const Cell& cell, Way way) const {
  // Also covers an empty path, whose vertexPath must not be indexed below.
  if (!getMovePathCost(cell, way)) return {};
  const std::vector<int>& before = getPath(way).vertexPath;
  const int own = getCell()->num;
  // Gathered from the target back, then reversed: with own 5, before[7] = 6 and before[6] = 5,
  // cell 7 gives 7, 6, 5 and so 5, 6, 7.
  std::vector<Spot> spots{cell.spot()};
  // The search began at the one cell that comes before itself; that is no longer its own if it was pushed.
  for (int num = before[cell.num]; num != own && num != before[num]; num = before[num])
    spots.push_back(fight->getCellByNum(num)->spot());
  spots.push_back(spot());
  std::ranges::reverse(spots);
  return spots;
}

std::vector<Cell*> Unit::getMovePathCellList(const Cell& cell, Way way) const {
  std::vector<Cell*> cells;
  for (const Spot step : getMovePath(cell, way)) cells.push_back(fight->getCell(step));
  return cells;
}

Cell* Unit::getMovePathTrap(const Cell& cell, Way way) const {
  const std::vector<Cell*> cells = getMovePathCellList(cell, way);
  for (Cell* step : cells)
    if (step->isTrap && (step == cells.front() || step == cells.back() || !checkFly())) return step;
  return nullptr;
}

std::vector<Cell*> Unit::getMoveCellList(bool isAddUnitCell, bool notSpeed) const {
  std::vector<Cell*> cells = fight->getCellList({.isMove = true, .unit1 = this, .notSpeed = notSpeed});
  if (isAddUnitCell) cells.insert(cells.begin(), getCell());
  return cells;
}

std::vector<Cell*> Unit::getFleeCellList(bool notSpeed) const {
  std::vector<Cell*> cells = getMoveCellList(false, notSpeed);
  std::erase_if(cells, [this](const Cell* cell) { return !checkFleeCell(cell); });
  return cells;
}

}  // namespace vastel::battle
