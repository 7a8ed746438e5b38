#pragma once

#include <vector>

namespace vastel::battle {

struct Unit;

// The cheapest ways from one cell to all others. Both lists are read by cell number; both are empty until a
// search has filled them.
struct Path {
  static constexpr int kUnreachable = 9999;

  std::vector<int> vertexPath;  // the cell before this one; the start for itself and where no way leads
  std::vector<int> vertexCost;  // in whole steps, rounded

  bool empty() const { return vertexCost.empty(); }
};

// Who looks for a way, and of what kind.
struct PathOptions {
  const Unit* unit1 = nullptr;    // passes through its own faction, and through nobody else
  bool isFly = false;             // over walls and water
  bool isSafePath = false;        // neither into nor out of a trap that would harm it
  const Unit* notUnit = nullptr;  // whose cell counts as free
};

}  // namespace vastel::battle
