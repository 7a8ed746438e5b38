/*
 * Builds a battle's cells from a map row and keeps what is derived from them in step. makeCell
 * creates each cell and made_ owns it for the grid's lifetime, while cellList points to the cells
 * now in place, in the order on which getCell's index relies. After a change to cellList
 * terrainChanged must run: it rebuilds the wall runs at once and drops the path and sight caches,
 * which later queries fill again.
 */
#include "rules/battle/grid/grid.h"

#include <algorithm>
#include <array>

namespace vastel::battle {

namespace {

// Above, right, below, left.
constexpr Spot kNeighbours[] = {{0, -1}, {1, 0}, {0, 1}, {-1, 0}};

// The picture of a wall by the sides to which it is joined: 8 above, 4 right, 2 below, 1 left.
constexpr int kWallPictures[] = {3, 8, 5, 12, 7, 1, 11, 13, 6, 10, 2, 14, 9, 16, 15, 4};

// A wall joins the walls beside it, and a lone one or the end of a row reaches into the map's border.
int chooseWallPicture(const Grid& grid, Spot wall) {
  std::array<bool, 4> isJoined{}, isBorder{};
  for (int side = 0; side < 4; ++side) {
    const Cell* neighbour = grid.getCell(wall.x + kNeighbours[side].x, wall.y + kNeighbours[side].y);
    isBorder[side] = !neighbour;
    isJoined[side] = neighbour && neighbour->isMergeWall;
  }
  const auto firstOf = [](const auto& sides) {
    return std::find(sides.begin(), sides.end(), true) - sides.begin();
  };
  // On a one-row map a lone wall has the border above and below. This line joins it above; the
  // next finds a single join with border opposite and joins it below too. The sum is 8 + 2 = 10,
  // which gives picture 2.
  if (firstOf(isJoined) == 4 && firstOf(isBorder) < 4) isJoined[firstOf(isBorder)] = true;
  if (std::count(isJoined.begin(), isJoined.end(), true) == 1)
    if (const auto opposite = (firstOf(isJoined) + 2) % 4; isBorder[opposite]) isJoined[opposite] = true;
  return kWallPictures[isJoined[0] * 8 + isJoined[1] * 4 + isJoined[2] * 2 + isJoined[3]];
}

bool isWholeWall(const Cell* cell) { return cell && cell->isWall && !cell->isPart; }

// The walls that follow one another in a direction from a cell, if the row begins there.
std::vector<Cell*> getWallsFrom(const Grid& grid, Spot first, Spot step) {
  std::vector<Cell*> walls;
  // With a whole wall just before it, this cell is not the start of its row, so each run is found
  // once, from its first wall.
  if (isWholeWall(grid.getCell(first.x - step.x, first.y - step.y))) return walls;
  for (Spot at = first; isWholeWall(grid.getCell(at)); at = {at.x + step.x, at.y + step.y})
    walls.push_back(grid.getCell(at));
  return walls;
}

// Needs at least one wall. Cells are unit squares centred on their coordinates, hence the + 1:
// walls from (2, 3) to (4, 3) give centre (3, 3), width 3 and height 1.
WallRun makeRun(std::vector<Cell*> walls) {
  const Spot first = walls.front()->spot(), last = walls.back()->spot();
  return {
      {(first.x + last.x) / 2.0, (first.y + last.y) / 2.0, last.x - first.x + 1.0, last.y - first.y + 1.0},
      std::move(walls)};
}

}  // namespace

Grid::Grid(const Value& row, const Terrains& terrains, Fight* owner, const Value& addTerrainMult)
    : record(row),
      objId(row["id"]),
      fight(owner),
      ox(row["cell"].length()),
      oy(row.get("cell", 1).length()),
      terrains_(terrains),
      addTerrainMult_(addTerrainMult) {
  for (int x = 1; x <= ox; ++x)
    for (int y = 1; y <= oy; ++y) cellList.push_back(makeCell(row.get("cell", x, y), {x, y}));
  // Pictures wait until the whole grid is filled, because choosing one looks up neighbours through
  // cellList.
  for (Cell* cell : cellList) {
    isEscape |= cell->isEscape;
    if (cell->isDefaultWall) cell->wallPicture = chooseWallPicture(*this, *cell);
  }
  terrainChanged();
}

Grid::~Grid() = default;

Cell* Grid::makeCell(Key terrainId, Spot spot) {
  Cell* cell = made_.emplace_back(new Cell(terrains_.find(terrainId), spot, this, addTerrainMult_)).get();
  cell->id = static_cast<int>(made_.size());
  // Numbers run row by row, though cellList runs column by column: with 5 columns, (2, 3) gets 2 *
  // 5 + 2 = 12, and getCellByNum(12) leads back to it.
  cell->num = (spot.y - 1) * ox + spot.x;
  return cell;
}

Cell* Grid::getCellByNum(int num) const {
  return num < 1 || ox == 0 ? nullptr : getCell((num - 1) % ox + 1, (num - 1) / ox + 1);
}

std::vector<Cell*> Grid::getCellsAround(Spot centre) const {
  std::vector<Cell*> block;
  block.reserve(9);
  for (int x = centre.x - 1; x <= centre.x + 1; ++x)
    for (int y = centre.y - 1; y <= centre.y + 1; ++y)
      if (Cell* cell = getCell(x, y)) block.push_back(cell);
  return block;
}

void Grid::clearPosUnits() {
  for (Cell* cell : cellList) cell->unitId = 0;
}

// Keeps the record's order, which decides the fixed start cell, and drops places that are taken or
// off the grid.
std::vector<Cell*> Grid::getFreeStartCells(Key factionId) const {
  std::vector<Cell*> cells;
  for (const Value& place : record["listPosForUnit"][factionId].items())
    if (Cell* cell = getCell(place[1].whole(), place[2].whole()); cell && !cell->unitId)
      cells.push_back(cell);
  return cells;
}

Cell* Grid::getStartCellUnit(Key factionId, bool isFixedPosition, Random& random) const {
  const std::vector<Cell*> cells = getFreeStartCells(factionId);
  if (cells.empty()) return nullptr;
  return isFixedPosition ? cells.front() : random.pick(cells);
}

std::vector<Cell*> Grid::getSpawnCellList(Key factionId) const {
  std::vector<Cell*> cells = getFreeStartCells(factionId);
  for (Cell* cell : getFreeStartCells("other")) cells.push_back(cell);
  return cells;
}

Cell* Grid::removeCell(Cell* cell, Key destroyToTerrain) {
  if (!cell) return nullptr;
  if (destroyToTerrain.isNone()) destroyToTerrain = cell->destroyToTerrain;
  Cell*& place = cellList[(cell->x - 1) * oy + cell->y - 1];
  Cell* successor = makeCell(destroyToTerrain.isNone() ? kOpenGround : destroyToTerrain, *cell);
  // Read from the place, not from `cell`, which may itself have been replaced earlier. The old
  // cell stays in made_, so pointers to it remain valid.
  successor->unitId = place->unitId;
  place->isDestroy = true;
  place = successor;
  terrainChanged();
  return successor;
}

void Grid::terrainChanged() {
  updateWallAll();
  ways_.reset();
  sights_.clear();
}

void Grid::updateWallAll() {
  wallList.clear();
  for (const Spot step : {Spot{1, 0}, Spot{0, 1}})
    for (const Cell* cell : cellList)
      if (std::vector<Cell*> walls = getWallsFrom(*this, *cell, step); walls.size() > 1)
        wallList.push_back(makeRun(std::move(walls)));
}

}  // namespace vastel::battle
