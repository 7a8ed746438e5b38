#pragma once

#include <algorithm>
#include <cmath>
#include <vector>

#include "base/value.h"

// The few words that all parts of a battle share.
namespace vastel::battle {

class Fight;
class Grid;
struct AfterEvent;
struct Cell;
struct Effect;
struct EnemyGroup;
struct Perk;
struct Unit;
struct Weapon;

// A place on the field: column and row, both from 1.
struct Spot {
  int x = 0, y = 0;
  bool operator==(const Spot&) const = default;
};
// As the crow flies, in cells.
inline double distance(Spot a, Spot b) {
  return std::sqrt((a.x - b.x) * (a.x - b.x) + (a.y - b.y) * (a.y - b.y));
}

// To the nearest whole number, halves upwards: the one rounding of damage, healing, costs and scores.
inline int rounded(double value) { return static_cast<int>(std::floor(value + 0.5)); }

// Ids or tags.
using Keys = std::vector<Key>;
// Those that a record gives as a list, or as a single one.
Keys keysOf(const Value& listOrOne);
inline bool holds(const Keys& keys, Key key) {
  return std::find(keys.begin(), keys.end(), key) != keys.end();
}
inline bool holdsAny(const Keys& keys, const Keys& wanted) {
  return std::any_of(wanted.begin(), wanted.end(), [&](Key key) { return holds(keys, key); });
}

// The survivor's own faction, and the one of those who come to his side.
inline constexpr Key kHeroFaction = "hero", kAllyFaction = "ally";

}  // namespace vastel::battle
