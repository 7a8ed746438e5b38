/*
 * Answers what a shot meets between two cells. The queries walk the squares that getTouches lists,
 * look up the cell at each and let its terrain or unit decide. getTrajectoryWallList also measures
 * whole wall runs; checkWallBetween remembers whether its list was empty, until terrainChanged
 * clears sights_, and getCoverChance turns what it finds into one chance to miss.
 */
#include <algorithm>
#include <functional>

#include "rules/battle/grid/grid.h"
#include "rules/battle/grid/lines.h"
#include "rules/battle/units/unit.h"

namespace vastel::battle {

namespace {

Cell* getTouchedCell(const Grid& grid, Spot from, const Touch& touch) {
  return grid.getCell(from.x + touch.offset.x, from.y + touch.offset.y);
}

bool isOfKind(const Cell& cell, Obstacle kind) {
  // The order must match that of Obstacle, whose value is the index.
  constexpr bool Terrain::*kFlagOf[] = {&Terrain::isWall, &Terrain::isBarrier, &Terrain::isImpassable};
  return cell.*kFlagOf[static_cast<int>(kind)];
}

// A fence is in the way wherever the line crosses it; anything else only between the line's ends.
bool isInTheWay(const Cell& cell, const Touch& touch, Spot from, Spot to) {
  if (cell.isPart) return touch.crossesFence(cell);
  // A cell of normal size was already measured with the touch; other sizes need their own
  // measurement.
  if (cell.width == 1 && cell.height == 1) return touch.cutsSquare;
  return getCutoff(from, to, {double(cell.x), double(cell.y), cell.width, cell.height}) > kGraze;
}

bool holds(const WallRun& run, const Cell* cell) {
  return std::find(run.cellList.begin(), run.cellList.end(), cell) != run.cellList.end();
}

}  // namespace

std::vector<Cell*> Grid::getTrajectoryCellList(Spot from, Spot to) const {
  std::vector<Cell*> cells;
  for (const Touch& touch : getTouches(from, to))
    if (Cell* cell = getTouchedCell(*this, from, touch)) cells.push_back(cell);
  return cells;
}

std::vector<Unit*> Grid::getTrajectoryUnitList(Spot from, Spot to, const Unit* shooter,
                                               std::span<const Unit* const> ignoreUnitList) const {
  std::vector<Unit*> units;
  for (const Touch& touch : getTouches(from, to)) {
    // A line cuts nothing off a square in which it begins or ends, so cutsUnit is false at both
    // ends and the units there are not reported.
    const Cell* cell = touch.cutsUnit ? getTouchedCell(*this, from, touch) : nullptr;
    Unit* unit = cell && cell->unitId ? cell->getUnit() : nullptr;
    if (!unit || unit == shooter || (shooter && !shooter->checkEnemy(*unit))) continue;
    if (std::find(ignoreUnitList.begin(), ignoreUnitList.end(), unit) == ignoreUnitList.end())
      units.push_back(unit);
  }
  return units;
}

std::vector<Cell*> Grid::getTrajectoryWallList(Spot from, Spot to, Obstacle kind) const {
  std::vector<Cell*> obstacles, walls;
  for (const Touch& touch : getTouches(from, to)) {
    Cell* cell = getTouchedCell(*this, from, touch);
    if (!cell) continue;
    if (isOfKind(*cell, kind) && isInTheWay(*cell, touch, from, to)) obstacles.push_back(cell);
    if (cell->isWall) walls.push_back(cell);
  }
  // A line may graze two walls of a run and still cut the run. Only those that it touches are measured.
  for (const WallRun& run : wallList)
    if (std::any_of(walls.begin(), walls.end(), [&](const Cell* wall) { return holds(run, wall); }) &&
        getCutoff(from, to, run) > kGraze)
      obstacles.push_back(run.cellList.front());
  return obstacles;
}

bool Grid::checkWallBetween(const Cell& from, const Cell& to) const {
  const size_t count = cellList.size();
  if (sights_.empty()) sights_.resize(count * count, Sight::unknown);
  // Each direction has its own entry: with 100 cells, from 3 to 7 is at 2 * 100 + 6 = 206.
  Sight& sight = sights_[(from.num - 1) * count + to.num - 1];
  if (sight == Sight::unknown) sight = getTrajectoryWallList(from, to).empty() ? Sight::clear : Sight::walled;
  return sight == Sight::walled;
}

double Grid::getCoverChance(const Cell& from, const Cell& to) const {
  std::vector<double> chances;
  if (!from.isIgnoreBarrier)
    for (const Cell* barrier : getTrajectoryWallList(from, to, Obstacle::barrier))
      chances.push_back(barrier->missChance);
  if (to.isCover && !from.isIgnoreCover) chances.push_back(to.missChance);
  return compoundChances(std::move(chances));
}

double compoundChances(std::vector<double> chances) {
  if (chances.empty()) return 0;
  // The largest has to come first, as the base: 0.2, 0.5 and 0.1 give 0.5, then 0.6, then 0.66.
  std::sort(chances.begin(), chances.end(), std::greater());
  double whole = chances.front();
  for (size_t further = 1; further < chances.size(); ++further) whole += whole * chances[further];
  return whole;
}

}  // namespace vastel::battle
