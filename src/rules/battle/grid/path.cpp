#include <algorithm>
#include <array>
#include <bit>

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

// The steps that the terrain allows from each cell, a bit for each direction, and the room in which a search
// works. All is read by cell number.
struct Grid::Ways {
  explicit Ways(const Grid& grid);
  void prepare(const Grid& grid, const PathOptions& options);
  void spread(int start, const std::vector<uint8_t>& steps);

  std::vector<uint8_t> walking, flying;
  std::array<int, 8> strides{};  // what a step adds to the cell's number
  std::vector<const Cell*> traps;

  std::vector<Arrival> arrivals;
  std::vector<uint32_t> tolls;  // the least that a step onto the cell costs
  std::array<std::vector<int>, 3> waves;
};

Grid::Ways::Ways(const Grid& grid)
    : walking(grid.cellList.size() + 1), flying(walking), tolls(walking.size()) {
  for (int direction = 0; direction < 8; ++direction) {
    const Spot step = kDirections[direction];
    strides[direction] = step.y * grid.ox + step.x;
    for (const Cell* cell : grid.cellList)
      if (const Cell* next = grid.getCell(cell->x + step.x, cell->y + step.y)) {
        flying[cell->num] |= 1 << direction;
        if (cell->checkPathBetweenCell(*next)) walking[cell->num] |= 1 << direction;
      }
  }
  for (const Cell* cell : grid.cellList)
    if (cell->isTrap) traps.push_back(cell);
}

void Grid::Ways::prepare(const Grid& grid, const PathOptions& options) {
  arrivals.assign(walking.size(), kNever);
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
void Grid::Ways::spread(int start, const std::vector<uint8_t>& steps) {
  waves[0].push_back(start);
  for (uint32_t wave = 0; !waves[wave % 3].empty() || !waves[(wave + 1) % 3].empty(); ++wave) {
    for (const int cell : waves[wave % 3]) {
      const uint32_t cost = costOf(arrivals[cell]);
      if (cost / kStraight != wave) continue;  // reached sooner after all
      for (unsigned open = steps[cell]; open; open &= open - 1) {
        const int direction = std::countr_zero(open), next = cell + strides[direction];
        const uint32_t sum = cost + std::max(kStepCosts[direction], tolls[next]);
        const Arrival way = arrival(sum, cost, cell);
        if (way >= arrivals[next]) continue;
        if (sum / kStraight != costOf(arrivals[next]) / kStraight) waves[sum / kStraight % 3].push_back(next);
        arrivals[next] = way;
      }
    }
    waves[wave % 3].clear();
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
