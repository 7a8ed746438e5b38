#pragma once

#include <memory>
#include <span>
#include <vector>

#include "base/random.h"
#include "rules/battle/grid/cell.h"
#include "rules/battle/grid/path.h"

namespace vastel::battle {

// Two or more walls side by side, which a line of fire meets as one block.
struct WallRun : geometry2::Rectangle {
  std::vector<Cell*> cellList;  // from the left or from the top
};

// What a line is asked about.
enum class Obstacle : uint8_t { wall, barrier, impassable };

// The battlefield of one battle: its cells, where the sides start, where one can walk and what a shot meets.
// What depends on the terrain alone is worked out when first asked and kept until a cell is replaced.
class Grid {
 public:
  // Lays out a row of the map list. `addTerrainMult` is the enemy group's; without a fight nobody stands on
  // it.
  Grid(const Value& record, const Terrains& terrains, Fight* fight = nullptr,
       const Value& addTerrainMult = {});
  Grid(const Grid&) = delete;
  ~Grid();

  const Value record;  // `bgGrass`, `addEffectList`, `listPosForUnit`
  const Key objId;     // the map's id
  Fight* const fight;
  const int ox, oy;             // columns and rows
  bool isEscape = false;        // it has a way out for the survivor
  std::vector<Cell*> cellList;  // column by column
  std::vector<WallRun> wallList;

  // Null off the grid.
  Cell* getCell(int x, int y) const {
    return x < 1 || y < 1 || x > ox || y > oy ? nullptr : cellList[(x - 1) * oy + y - 1];
  }
  Cell* getCell(Spot spot) const { return getCell(spot.x, spot.y); }
  Cell* getCellByNum(int num) const;
  // The cells of the 3 × 3 block around a square, itself included, column by column.
  std::vector<Cell*> getCellsAround(Spot centre) const;

  void clearPosUnits();
  // A free start cell of a side: the first one, or any.
  Cell* getStartCellUnit(Key factionId, bool isFixedPosition, Random& random) const;
  // The free start cells of a side, then those of "other".
  std::vector<Cell*> getSpawnCellList(Key factionId) const;
  // Puts in a cell's place the terrain given, else what it leaves; whoever stood there stays. The new cell.
  Cell* removeCell(Cell* cell, Key destroyToTerrain = {});

  Path getUnitPathData(Spot start, const PathOptions& options = {}) const;

  // The cells that the line between two centres touches, from the first to the last; none from a cell to
  // itself.
  std::vector<Cell*> getTrajectoryCellList(Spot from, Spot to) const;
  // The units between the two ends that are in the way: the shooter's enemies, or without one anybody.
  std::vector<Unit*> getTrajectoryUnitList(Spot from, Spot to, const Unit* shooter = nullptr,
                                           std::span<const Unit* const> ignoreUnitList = {}) const;
  // The obstacles of a kind on the line, then the first cell of each run of walls that it cuts.
  std::vector<Cell*> getTrajectoryWallList(Spot from, Spot to, Obstacle kind = Obstacle::wall) const;
  // Whether that list would hold a wall; much quicker.
  bool checkWallBetween(const Cell& from, const Cell& to) const;
  // How often barriers and cover spoil a shot.
  double getCoverChance(const Cell& from, const Cell& to) const;

 private:
  Cell* makeCell(Key terrainId, Spot spot);
  std::vector<Cell*> getFreeStartCells(Key factionId) const;
  void updateWallAll();
  void terrainChanged();

  const Terrains& terrains_;
  const Value addTerrainMult_;
  std::vector<std::unique_ptr<Cell>> made_;  // every cell that it has had

  struct Ways;
  mutable std::shared_ptr<Ways> ways_;  // the open steps
  enum class Sight : uint8_t { unknown, clear, walled };
  mutable std::vector<Sight> sights_;  // for each pair of cells
};

// Several chances to miss as one: the largest, strengthened by each of the others.
double compoundChances(std::vector<double> chances);

}  // namespace vastel::battle
