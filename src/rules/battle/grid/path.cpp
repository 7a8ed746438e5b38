#include <algorithm>
#include <array>
#include <utility>

#include "rules/battle/grid/grid.h"
#include "rules/battle/units/unit.h"

namespace vastel::battle {

namespace {

// Costs in thousandths of a step, so that equal ways are exactly equal. The survivor's side pays a little
// more for a trap, just enough to go round it when that is no longer.
constexpr uint32_t kStraight = 1000, kDiagonal = 1440, kOntoTrap = 1444;

constexpr Spot kDirections[] = {{0, -1}, {-1, 0}, {1, 0}, {0, 1}, {-1, -1}, {1, -1}, {-1, 1}, {1, 1}};
constexpr uint32_t kStepCosts[] = {kStraight, kStraight, kStraight, kStraight,
                                   kDiagonal, kDiagonal, kDiagonal, kDiagonal};

// The best way to a cell so far as one number, by which the better of two is the smaller: the cheaper one,
// then the one from the cheaper cell, then the one from the cell with the lower number.
using Arrival = uint64_t;
constexpr Arrival kNever = ~Arrival{0};
constexpr Arrival kBarred = 0;  // no way is better, so none enters

Arrival arrival(uint64_t cost, uint64_t costBefore, int before) {
  return cost << 40 | costBefore << 16 | before;
}
uint32_t costOf(Arrival way) { return static_cast<uint32_t>(way >> 40); }
int cellBefore(Arrival way) { return static_cast<int>(way & 0xFFFF); }

bool isInTheWay(const Unit* other, const PathOptions& options) {
  if (!other || other == options.notUnit) return false;
  return !options.unit1 || other == options.unit1 || other->factionId != options.unit1->factionId;
}

}  // namespace

// The steps that the terrain allows from each cell, and the room in which a search works. All is read by cell
// number.
struct Grid::Ways {
  // Where a step in each direction leads; a closed one leads to cell 0, which is always barred.
  using Steps = std::vector<std::array<uint16_t, 8>>;

  explicit Ways(const Grid& grid);
  void prepare(const Grid& grid, const PathOptions& options);
  void spread(int start, const Steps& steps);

  Steps walking, flying;
  std::vector<const Cell*> traps;

  std::vector<Arrival> arrivals;
  std::vector<uint32_t> tolls;  // the least that a step onto the cell costs
  std::array<std::vector<uint16_t>, 3> waves;
};

Grid::Ways::Ways(const Grid& grid)
    : walking(grid.cellList.size() + 1), flying(walking), tolls(walking.size()) {
  for (std::vector<uint16_t>& wave : waves) wave.resize(walking.size());
  for (const Cell* cell : grid.cellList) {
    if (cell->isTrap) traps.push_back(cell);
    for (int direction = 0; direction < 8; ++direction)
      if (const Cell* next =
              grid.getCell(cell->x + kDirections[direction].x, cell->y + kDirections[direction].y)) {
        flying[cell->num][direction] = static_cast<uint16_t>(next->num);
        if (cell->checkPathBetweenCell(*next))
          walking[cell->num][direction] = static_cast<uint16_t>(next->num);
      }
  }
}

void Grid::Ways::prepare(const Grid& grid, const PathOptions& options) {
  arrivals.assign(walking.size(), kNever);
  arrivals[0] = kBarred;
  for (const Cell* cell : grid.cellList)
    if (cell->unitId && isInTheWay(cell->getUnit(), options)) arrivals[cell->num] = kBarred;
  const bool isWary = options.unit1 && (options.unit1->isHero || options.unit1->isAlly);
  for (const Cell* trap : traps) {
    tolls[trap->num] = isWary ? kOntoTrap : 0;
    if (options.isSafePath && trap->checkHarmfulTrap(options.unit1)) arrivals[trap->num] = kBarred;
  }
}

// Goes out in waves of one whole step. As no step costs less, nothing in a wave can better anything else in
// it: its cells need no order, and a step lands in one of the two waves that follow.
void Grid::Ways::spread(int start, const Steps& steps) {
  struct Wave {
    uint16_t* cells;
    int count = 0;
  } present{waves[0].data()}, next{waves[1].data()}, later{waves[2].data()};
  Arrival* const best = arrivals.data();
  present.cells[present.count++] = static_cast<uint16_t>(start);
  for (uint32_t floor = 0; present.count + next.count > 0; floor += kStraight) {
    const uint32_t laterFloor = floor + 2 * kStraight;
    for (const int cell : std::span(present.cells, present.count)) {
      const uint32_t cost = costOf(best[cell]);
      if (cost < floor) continue;  // reached sooner after all
#pragma GCC unroll 8
      for (int direction = 0; direction < 8; ++direction) {
        const uint16_t neighbour = steps[cell][direction];
        const Arrival known = best[neighbour];
        if (arrival(cost + kStepCosts[direction], cost, cell) >= known) continue;
        const uint32_t sum = cost + std::max(kStepCosts[direction], tolls[neighbour]);
        best[neighbour] = std::min(known, arrival(sum, cost, cell));
        if (sum < laterFloor && costOf(known) >= laterFloor)
          next.cells[next.count++] = neighbour;
        else if (known == kNever)
          later.cells[later.count++] = neighbour;
      }
    }
    present = std::exchange(next, std::exchange(later, {present.cells}));
  }
}

Path Grid::getUnitPathData(Spot from, const PathOptions& options) const {
  const Cell* start = getCell(from);
  if (!start) return {};
  if (!ways_) ways_ = std::make_shared<Ways>(*this);
  Ways& ways = *ways_;
  ways.prepare(*this, options);
  ways.arrivals[start->num] = kBarred;
  if (!options.isSafePath || !start->checkHarmfulTrap(options.unit1))
    ways.spread(start->num, options.isFly ? ways.flying : ways.walking);

  const size_t size = ways.arrivals.size();
  Path path{std::vector(size, start->num), std::vector(size, Path::kUnreachable)};
  for (size_t num = 1; num < size; ++num)
    if (const Arrival way = ways.arrivals[num]; way != kNever && way != kBarred) {
      path.vertexPath[num] = cellBefore(way);
      path.vertexCost[num] = static_cast<int>((costOf(way) + kStraight / 2) / kStraight);
    }
  path.vertexCost[start->num] = 0;
  return path;
}

}  // namespace vastel::battle
