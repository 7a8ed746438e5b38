/*
 * Lays roads between neighbouring towns and returns them as lines of points in kilometres. Pairs
 * of towns are chosen first, then Net seeks the cheapest way for each over a grid of 4 km nodes.
 * Ways are sought in batches, and each finished batch lowers the prices along its nodes, so later
 * ways join earlier ones. The ways are then merged into a graph, cut at towns and junctions, and
 * each stretch is smoothed. Order matters throughout: shorter links come first, and prices may
 * change only between batches.
 */
#include "roads.h"

#include <algorithm>
#include <cmath>
#include <map>
#include <queue>
#include <set>

#include "../pictures/noise.h"
#include "parallel.h"

namespace world {
namespace {

struct Link {
  int from, to;
  double length;
};

// Two towns are neighbours when no third lies between them, nearer to both.
std::vector<Link> neighbours(const std::vector<Site>& towns) {
  std::vector<Link> links;
  const auto away = [&](int a, int b) {
    return std::hypot(towns[a].at.x - towns[b].at.x, towns[a].at.y - towns[b].at.y);
  };
  const int count = static_cast<int>(towns.size());
  for (int a = 0; a < count; ++a)
    for (int b = a + 1; b < count; ++b) {
      const double length = away(a, b);
      if (length > 520) continue;
      bool isFree = true;
      for (int c = 0; c < count && isFree; ++c)
        isFree = c == a || c == b || std::max(away(a, c), away(b, c)) >= length * 0.93;
      if (isFree) links.push_back({a, b, length});
    }
  // Short links are built first, so the long ones that follow can use their paved nodes.
  std::sort(links.begin(), links.end(), [](const Link& a, const Link& b) { return a.length < b.length; });
  return links;
}

// A coarse net of the land in which ways are sought.
class Net {
 public:
  static constexpr int kStep = 4, kAcross = kWidth / kStep, kDown = kHeight / kStep;

  // The cost function is called from several threads at once and must bear that. A node's price is
  // the mean of its 16 cells, varied by noise so that ways over even land do not run straight.
  explicit Net(const std::function<float(int, int)>& cost) : costs_(size_t(kAcross) * kDown) {
    static const pictures::Noise whim{51};
    parallel(kDown, [&](int row) {
      for (int column = 0; column < kAcross; ++column) {
        float sum = 0;
        for (int y = 0; y < kStep; ++y)
          for (int x = 0; x < kStep; ++x) sum += cost(column * kStep + x, row * kStep + y);
        const float bend =
            1 + 0.9f * whim.clouds(static_cast<float>(column) / 9, static_cast<float>(row) / 9, 3);
        costs_[size_t(row) * kAcross + column] = sum / (kStep * kStep) * bend;
      }
    });
  }

  // Must round as way does, because findRoads recognises towns inside the ways by these numbers.
  static int node(Km at) { return cell(at.y, kDown) * kAcross + cell(at.x, kAcross); }
  static Km middle(int node) { return {(node % kAcross + 0.5) * kStep, (node / kAcross + 0.5) * kStep}; }

  // The cheapest way within a box around both towns, as nodes; none when it would cross too much water.
  std::vector<int> way(Km from, Km to) const {
    const int margin = 24;
    const int fx = cell(from.x, kAcross), fy = cell(from.y, kDown), tx = cell(to.x, kAcross),
              ty = cell(to.y, kDown);
    // The margin is 24 nodes, or 96 km, cut off at the map's edge. Inside the search, nodes are
    // numbered within this box.
    const int left = std::max(0, std::min(fx, tx) - margin), top = std::max(0, std::min(fy, ty) - margin);
    const int width = std::min(kAcross, std::max(fx, tx) + margin) - left,
              height = std::min(kDown, std::max(fy, ty) + margin) - top;
    std::vector<float> best(size_t(width) * height, 1e9f);
    std::vector<int8_t> came(best.size(), -1);
    using Entry = std::pair<float, int>;
    // Smallest sum first: the price so far plus a guess of the rest. A node may wait here several
    // times, as entries are not updated.
    std::priority_queue<Entry, std::vector<Entry>, std::greater<>> open;
    const int start = (fy - top) * width + fx - left, goal = (ty - top) * width + tx - left;
    best[start] = 0;
    open.emplace(0.f, start);
    while (!open.empty()) {
      const auto [reached, at] = open.top();
      open.pop();
      if (at == goal) break;
      const int x = at % width, y = at / width;
      const float here = best[at];
      // Skips an entry left over from before a cheaper way to its node was found; the small slack
      // allows for rounding.
      if (reached > here + guess(x, y, tx - left, ty - top) + 0.01f) continue;
      for (int turn = 0; turn < 8; ++turn) {
        const int nx = x + kTurns[turn][0], ny = y + kTurns[turn][1];
        if (nx < 0 || ny < 0 || nx >= width || ny >= height) continue;
        const float length = turn % 2 ? 1.4142f : 1;
        // A step costs its length times the mean price of both nodes: a diagonal one between
        // prices 1 and 2 costs 2.12.
        const float cost = here + length *
                                      (costs_[size_t(ny + top) * kAcross + nx + left] +
                                       costs_[size_t(y + top) * kAcross + x + left]) /
                                      2;
        const int next = ny * width + nx;
        if (cost >= best[next]) continue;
        best[next] = cost;
        came[next] = static_cast<int8_t>(turn);
        open.emplace(cost + guess(nx, ny, tx - left, ty - top), next);
      }
    }
    // Distances count nodes, so towns 400 km apart, 100 nodes, may cost up to 460. A goal that was
    // not reached still has 1e9 and fails here too.
    if (best[goal] > 4.2f * std::hypot(static_cast<float>(fx - tx), static_cast<float>(fy - ty)) + 40)
      return {};
    std::vector<int> nodes;
    // Walks back from the goal by undoing each turn. It returns at the start before the -1 stored
    // there could serve as an index. Nodes are renumbered for the whole net.
    for (int at = goal;; at -= kTurns[came[at]][1] * width + kTurns[came[at]][0]) {
      nodes.push_back((at / width + top) * kAcross + at % width + left);
      if (at == start) return nodes;
    }
  }
  // Later roads like to follow those already built.
  void pave(const std::vector<int>& nodes) {
    for (const int node : nodes) costs_[node] = std::min(costs_[node], 0.45f);
  }

 private:
  // Odd entries are the diagonals, on which way relies for the length of a step.
  static constexpr int kTurns[8][2] = {{1, 0}, {1, 1}, {0, 1}, {-1, 1}, {-1, 0}, {-1, -1}, {0, -1}, {1, -1}};
  static int cell(double at, int count) { return std::clamp(static_cast<int>(at / kStep), 0, count - 1); }
  static float guess(int x, int y, int tx, int ty) {
    // The price per node equals the one pave sets. If the guess exceeded the true price of the
    // rest, the search could settle for a dearer way.
    return 0.45f * std::hypot(static_cast<float>(x - tx), static_cast<float>(y - ty));
  }

  std::vector<float> costs_;
};

// Rounds the corners of the net off and lets the road wander a little between its towns.
std::vector<Km> smooth(std::vector<Km> points) {
  static const pictures::Noise wander{52};
  // The first and last points stay where they are through this loop and the averaging, so
  // stretches that share an end still share it.
  for (size_t i = 1; i + 1 < points.size(); ++i) {
    const float x = static_cast<float>(points[i].x) / 26, y = static_cast<float>(points[i].y) / 26;
    points[i].x += 7 * wander.clouds(x, y, 2);
    points[i].y += 7 * wander.clouds(x + 50, y, 2);
  }
  for (int pass = 0; pass < 3; ++pass) {
    // Averages are taken from the old points and put into a copy, so the order of the loop has no
    // effect.
    std::vector<Km> next = points;
    for (size_t i = 1; i + 1 < points.size(); ++i)
      next[i] = {(points[i - 1].x + 2 * points[i].x + points[i + 1].x) / 4,
                 (points[i - 1].y + 2 * points[i].y + points[i + 1].y) / 4};
    points = std::move(next);
  }
  // Small bends come last. They depend on the place alone, so roads still meet at their junctions.
  std::vector<Km> fine;
  // Points some 4 km apart become points about 1 km apart: 10 points make 37.
  for (size_t i = 0; i + 1 < points.size(); ++i)
    for (int step = 0; step < 4; ++step)
      fine.push_back({points[i].x + (points[i + 1].x - points[i].x) * step / 4,
                      points[i].y + (points[i + 1].y - points[i].y) * step / 4});
  fine.push_back(points.back());
  for (Km& point : fine) {
    const float x = static_cast<float>(point.x) / 7, y = static_cast<float>(point.y) / 7;
    point.x += 5 * wander.clouds(x, y + 90, 2);
    point.y += 5 * wander.clouds(x + 50, y + 90, 2);
  }
  return fine;
}

// The stretches between towns and junctions, each once however many ways follow it.
std::vector<std::vector<int>> stretches(const std::vector<std::vector<int>>& ways,
                                        const std::set<int>& towns) {
  std::map<int, std::set<int>> next;
  for (const std::vector<int>& way : ways)
    for (size_t i = 0; i + 1 < way.size(); ++i)
      next[way[i]].insert(way[i + 1]), next[way[i + 1]].insert(way[i]);
  // Dead ends, junctions and towns end a stretch; a node with two neighbours is passed through.
  // Each way starts and ends at a town, so no ring is left without an end.
  const auto isEnd = [&](int node) { return next[node].size() != 2 || towns.contains(node); };
  std::vector<std::vector<int>> result;
  for (const auto& [start, ways] : next) {
    if (!isEnd(start)) continue;
    for (int at : ways) {
      std::vector<int> stretch{start, at};
      while (!isEnd(at)) {
        const std::set<int>& on = next[at];
        // Of the two neighbours, takes the one the walk did not come from.
        at = *on.begin() == stretch[stretch.size() - 2] ? *on.rbegin() : *on.begin();
        stretch.push_back(at);
      }
      // Each stretch is walked once from either end, and only the walk from the lower node is
      // kept. A loop back to its start is walked in both directions, where the second and
      // second-last nodes decide.
      if (stretch.front() < stretch.back() ||
          (stretch.front() == stretch.back() && stretch[1] < stretch[stretch.size() - 2]))
        result.push_back(std::move(stretch));
    }
  }
  return result;
}

}  // namespace

std::vector<std::vector<Km>> findRoads(const std::vector<Site>& towns,
                                       const std::function<float(int x, int y)>& cost) {
  Net net(cost);
  const std::vector<Link> links = neighbours(towns);
  std::vector<std::vector<int>> ways;
  // Ways of one batch do not see each other's paving, so another size gives other roads: 100 links
  // make batches of 48, 48 and 4.
  constexpr int kBatch = 48;  // ways sought at once, over the roads of the batches before
  for (size_t first = 0; first < links.size(); first += kBatch) {
    const int count = static_cast<int>(std::min(links.size() - first, size_t{kBatch}));
    std::vector<std::vector<int>> batch(count);
    parallel(count, [&](int i) {
      const Link& link = links[first + i];
      batch[i] = net.way(towns[link.from].at, towns[link.to].at);
    });
    // Paving waits until all threads are done and follows the order of the links, so the result
    // does not depend on which thread finished first.
    for (std::vector<int>& way : batch) {
      net.pave(way);
      ways.push_back(std::move(way));
    }
  }
  std::set<int> ends;
  for (const Site& town : towns) ends.insert(Net::node(town.at));
  std::vector<std::vector<Km>> roads;
  for (const std::vector<int>& stretch : stretches(ways, ends)) {
    std::vector<Km> points;
    for (const int node : stretch) points.push_back(Net::middle(node));
    roads.push_back(smooth(std::move(points)));
  }
  return roads;
}

}  // namespace world
