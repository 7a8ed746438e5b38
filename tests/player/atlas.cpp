/*
 * Finds ways across the map by an A* search over a grid of cells, and thins them out to a few
 * points with straight stretches between. The map is cut into sheets, each read when a cell of it
 * is first needed; a sheet holds what its cells cost to cross and also the marks of the latest
 * search. findWay is where it comes together: it searches, lifts the bars and tries again if there
 * is no way, and then straightens the result. bar closes a cell that could not be passed, and
 * forget drops all that was learnt.
 */
#include "atlas.h"

#include <algorithm>
#include <cmath>
#include <queue>
#include <utility>

#include "base/constants.h"
#include "rules/items/equipment.h"
#include "rules/survivor/calculate.h"
#include "self.h"

namespace vastel::player {

using geometry2::Point;

namespace {

constexpr int kSide = Biome::kSide;
constexpr double kHot = 4, kTown = 2.5;  // how much further round he goes to miss them
constexpr float kHurry = 1.25F;          // the way may be so much longer than the best for a quick search
// The steps are numbered 0 to 7, and 8 marks the start, so the highest bit of the byte is free for
// this.
constexpr uint8_t kDone = 0x80;          // beside the step by which a cell was reached
constexpr std::array<std::array<int, 2>, 8> kSteps = {
    {{1, 0}, {1, 1}, {0, 1}, {-1, 1}, {-1, 0}, {-1, -1}, {0, -1}, {1, -1}}};

// Takes a cell of the whole map to its place within its own sheet. With a side of 10, cell 23, 4
// would be at 4 * 10 + 3 = 43.
int indexOf(int x, int y) { return y % kSide * kSide + x % kSide; }

}  // namespace

Atlas::Cell Atlas::cellAt(Point point) {
  // Points are measured in tiles. One that lies right on a border belongs to the lower cell: with
  // a side of 10, 0.5 would give cell 4, and 0 gives -1, which is outside.
  return {static_cast<int>(std::ceil(point.x * kSide)) - 1, static_cast<int>(std::ceil(point.y * kSide)) - 1};
}
Point Atlas::middleOf(Cell cell) { return {(cell.x + 0.5) / kSide, (cell.y + 0.5) / kSide}; }
bool Atlas::isInside(Cell cell) {
  return cell.x >= 0 && cell.y >= 0 && cell.x < Tile::kColumns * kSide && cell.y < Tile::kRows * kSide;
}

// The bars remember costs taken out of the sheets, so they mean nothing once the sheets are gone
// and must be dropped with them.
void Atlas::forget() {
  sheets_ = {};
  bars_.clear();
  hopeless_.clear();
}

// The cell must be inside the map, for its tile is used as an index unchecked; costOf tests that
// first. New marks are 0, a number that no search bears.
Atlas::Sheet& Atlas::sheetOf(Cell cell) {
  const int column = cell.x / kSide, row = cell.y / kSide;
  std::unique_ptr<Sheet>& sheet = sheets_[static_cast<size_t>(row * Tile::kColumns + column)];
  if (!sheet) {
    sheet = std::make_unique<Sheet>();
    sheet->search.fill(0);
    read(*sheet, column, row);
  }
  return *sheet;
}

void Atlas::read(Sheet& sheet, int column, int row) const {
  const Value vehicle = main::equipment->getObj("transport");
  std::array<uint8_t, BIOME_CITY + 1> costs{};
  for (int ground = 0; ground <= BIOME_CITY; ++ground) {
    const Value& biome = main::biome->get(ground);
    const double lost = main::calculate->get("terrain", vehicle, biome).number();
    // The cost stays 0, which everywhere here means that there is no passing.
    if (lost >= kImpassable) continue;
    const double dread = self.nature.isHeedless ? 1
                         : biome["isRadiation"] ? kHot
                         : ground == BIOME_CITY ? kTown
                                                : 1;
    costs[static_cast<size_t>(ground)] =
        static_cast<uint8_t>(std::clamp(10 * dread / (1 - lost / 100), 10.0, 250.0));
  }
  main::biome->decode(row * Tile::kColumns + column + 1);
  for (int y = 0; y < kSide; ++y)
    for (int x = 0; x < kSide; ++x) {
      const Point middle = middleOf({column * kSide + x, row * kSide + y});
      const int ground = main::biome->getAccurateId(middle.x, middle.y);
      sheet.cost[static_cast<size_t>(indexOf(x, y))] =
          ground < 0 ? uint8_t{0} : costs[static_cast<size_t>(ground)];
    }
}

// Outside the map the cost is 0 as well, so callers need only ask whether it is above 0.
double Atlas::costOf(Cell cell) {
  return isInside(cell) ? sheetOf(cell).cost[static_cast<size_t>(indexOf(cell.x, cell.y))] / 10.0 : 0;
}

// Who stands on a shore or is sent to one begins beside the water.
Atlas::Cell Atlas::nearestOpen(Cell cell) {
  // Tries the cell itself and then square rings up to 12 cells away; the test on the larger
  // difference skips the cells that smaller rings have covered. If none is open, the cell comes
  // back as it was.
  for (int ring = 0; ring <= 12; ++ring)
    for (int y = cell.y - ring; y <= cell.y + ring; ++y)
      for (int x = cell.x - ring; x <= cell.x + ring; ++x)
        if (std::max(std::abs(x - cell.x), std::abs(y - cell.y)) == ring && costOf({x, y}) > 0) return {x, y};
  return cell;
}

std::vector<Atlas::Cell> Atlas::search(Cell from, Cell to) {
  // Marks that bear another number count as unset, so a new search needs no clearing. Only when
  // the counter wraps round to 0 are they wiped, lest old marks pass for new ones.
  if (++searches_ == 0) {
    for (const auto& sheet : sheets_)
      if (sheet) sheet->search.fill(0);
    searches_ = 1;
  }
  struct Open {
    float hope;
    Cell cell;
    // Turned round, because priority_queue puts the greatest on top and the least hope is wanted
    // first.
    bool operator<(const Open& other) const { return hope > other.hope; }
  };
  std::priority_queue<Open> open;
  const auto guess = [&](Cell cell) {
    return std::hypot(static_cast<float>(cell.x - to.x), static_cast<float>(cell.y - to.y)) * kHurry;
  };
  const auto note = [&](Cell cell, float spent, size_t step) {
    Sheet& sheet = sheetOf(cell);
    const auto at = static_cast<size_t>(indexOf(cell.x, cell.y));
    // A cell is left alone if this search has finished with it or already knows a way to it that
    // is no dearer.
    if (sheet.search[at] == searches_ && (sheet.cameFrom[at] & kDone || sheet.spent[at] <= spent)) return;
    sheet.search[at] = searches_;
    sheet.spent[at] = spent;
    sheet.cameFrom[at] = static_cast<uint8_t>(step);
    open.push({spent + guess(cell), cell});
  };
  // The start gets 8, which is no step at all; the walk back below stops before it would be used.
  note(from, 0, kSteps.size());
  while (!open.empty()) {
    const Cell cell = open.top().cell;
    open.pop();
    if (cell == to) break;
    Sheet& sheet = sheetOf(cell);
    const auto at = static_cast<size_t>(indexOf(cell.x, cell.y));
    // A cell may be queued several times as cheaper ways to it turn up. The cheapest comes out
    // first, and the later ones are dropped here.
    if (sheet.cameFrom[at] & kDone) continue;
    sheet.cameFrom[at] |= kDone;
    const float spent = sheet.spent[at];
    for (size_t step = 0; step < kSteps.size(); ++step) {
      const Cell next{cell.x + kSteps[step][0], cell.y + kSteps[step][1]};
      const double cost = costOf(next);
      if (cost <= 0) continue;
      const bool isSlanted = kSteps[step][0] != 0 && kSteps[step][1] != 0;
      // A slanted step needs both cells beside it open, or the way would cut across the corner of
      // something impassable.
      if (isSlanted && (costOf({next.x, cell.y}) <= 0 || costOf({cell.x, next.y}) <= 0)) continue;
      note(next, spent + static_cast<float>(cost * (isSlanted ? 1.4142 : 1)), step);
    }
  }
  std::vector<Cell> way;
  const Sheet& last = sheetOf(to);
  // A goal without this search's mark was never reached, and the empty way says so.
  if (last.search[static_cast<size_t>(indexOf(to.x, to.y))] != searches_) return way;
  // Goes back from the goal by undoing the step that led to each cell, with the done bit masked
  // out, and then turns the list round.
  for (Cell cell = to; cell != from;) {
    way.push_back(cell);
    const std::array<int, 2>& step =
        kSteps[sheetOf(cell).cameFrom[static_cast<size_t>(indexOf(cell.x, cell.y))] & ~kDone];
    cell = {cell.x - step[0], cell.y - step[1]};
  }
  way.push_back(from);
  std::ranges::reverse(way);
  return way;
}

// Adds up the cost along the line at every tenth of a cell and allows 2 percent and 1 more than
// the way found: for a cost of 100 up to 103. One impassable spot is enough to say no.
bool Atlas::isStraight(Point from, Point to, double cost) {
  constexpr double kStep = 0.1, kWorse = 1.02;
  const double length = geometry2::getDistance(from.x, from.y, to.x, to.y) * kSide;
  double sum = 0;
  for (double gone = kStep; gone <= length; gone += kStep) {
    const double share = gone / length;
    const double here = costOf(cellAt({from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share}));
    if (here <= 0) return false;
    sum += here * kStep;
  }
  return sum <= cost * kWorse + 1;
}

std::vector<Point> Atlas::findWay(Point from, Point to) {
  constexpr size_t kFurthest = 80;  // km to one tap on the map
  // Packs the goal's cell into one number, x above y. The start isn't part of it, so a goal found
  // hopeless is refused from anywhere until forget is called.
  const uint64_t trip = static_cast<uint64_t>(cellAt(to).x) << 32 | static_cast<uint64_t>(cellAt(to).y);
  if (hopeless_.contains(trip)) return {};
  std::vector<Cell> way = search(nearestOpen(cellAt(from)), nearestOpen(cellAt(to)));
  if (way.empty() && !bars_.empty()) {
    // Perhaps he was wrong about some of the places that he couldn't pass.
    for (const auto& [cell, cost] : bars_)
      sheetOf(cell).cost[static_cast<size_t>(indexOf(cell.x, cell.y))] = cost;
    bars_.clear();
    way = search(nearestOpen(cellAt(from)), nearestOpen(cellAt(to)));
  }
  if (way.empty()) {
    hopeless_.insert(trip);
    return {};
  }
  // Running totals, so the cost of any stretch is one subtraction: with 0, 1, 3, 7 the stretch
  // from 1 to 3 costs 6.
  std::vector<double> costs{0};
  for (size_t at = 1; at < way.size(); ++at) {
    const bool isSlanted = way[at].x != way[at - 1].x && way[at].y != way[at - 1].y;
    costs.push_back(costs.back() + costOf(way[at]) * (isSlanted ? 1.4142 : 1));
  }
  std::vector<Point> points;
  // If he stands where there is no passing, the way begins at the nearest open cell, and he has to
  // go there first.
  Point last = cellAt(from) == way.front() ? from : middleOf(way.front());
  if (last != from) points.push_back(last);
  for (size_t at = 0; at + 1 < way.size();) {
    size_t next = std::min(at + kFurthest, way.size() - 1);
    // Tries the longest stretch first and shortens it by a quarter each time: 80, 60, 45, 33
    // cells. A single cell is taken without a test, so the loop always moves on.
    while (next > at + 1 && !isStraight(last, middleOf(way[next]), costs[next] - costs[at]))
      next = at + std::max<size_t>((next - at) * 3 / 4, 1);
    points.push_back(last = middleOf(way[next]));
    at = next;
  }
  // Ends at the very point asked for if its cell can be entered, else at the middle of the open
  // cell nearest to it.
  if (costOf(cellAt(to)) > 0 && !points.empty()) points.back() = to;
  if (points.empty()) points.push_back(to);
  return points;
}

void Atlas::bar(Point at, Point target) {
  const Cell cell = cellAt(at);
  // The lower limit avoids a division by zero when both points are the same.
  const double length = std::max(geometry2::getDistance(at.x, at.y, target.x, target.y), 1e-9);
  // Closes the first cell on the line that isn't his own, looking from 0.2 to 1.5 cells ahead, and
  // keeps its cost for findWay to put back.
  for (double ahead = 0.2; ahead <= 1.5; ahead += 0.1) {
    const Cell next = cellAt({at.x + (target.x - at.x) / length * ahead / kSide,
                              at.y + (target.y - at.y) / length * ahead / kSide});
    if (next == cell || !isInside(next)) continue;
    uint8_t& cost = sheetOf(next).cost[static_cast<size_t>(indexOf(next.x, next.y))];
    bars_.emplace_back(next, std::exchange(cost, uint8_t{0}));
    return;
  }
}

// Measures in cells, from the start through each point in turn; an empty way has length 0.
double Atlas::lengthOf(Point from, const std::vector<Point>& way) {
  double length = 0;
  for (const Point point : way) {
    length += geometry2::getDistance(from.x, from.y, point.x, point.y) * kSide;
    from = point;
  }
  return length;
}

}  // namespace vastel::player
