/*
 * Brings a survivor's record within bounds, part by part: the plain numbers, the equipment slots,
 * the position, the places, the level and the difficulty. Each step writes into the record that
 * was passed in and relies on nothing but that record and the game's tables. Within the position
 * the steps are sorted out first, because the last good one may have to replace it.
 */
#include "rules/survivor/record_limits.h"

#include "base/constants.h"
#include "base/helpers.h"
#include "rules/items/equipment.h"
#include "rules/land/tile.h"
#include "rules/level/level.h"
#include "rules/places/location.h"
#include "services/config/hard.h"

namespace vastel {

namespace {

// A thousand years of 365 days, in seconds: 31,536,000,000, more than 32 bits hold.
constexpr double kLongestLife = 1000 * 365 * 86400.0;
constexpr double kMostOfBody = 1e6, kMostCounted = 1e9;

// None of these is ever below 0.
constexpr struct {
  std::string_view key;
  // The usual value stands in for a missing one, the most is the upper limit. For hp, nothing
  // becomes 100, -5 becomes 0 and 2,000,000 becomes 1,000,000.
  double usual, most;
} kNumbers[] = {{"hp", 100, kMostOfBody},
                {"food", 100, kMostOfBody},
                {"water", 100, kMostOfBody},
                {"energy", 100, kMostOfBody},
                {"radiation", 0, kMostOfBody},
                {"seconds", 0, kLongestLife},
                {"distancePassed", 0, kMostCounted},
                {"sessionCount", 1, kMostCounted}};

bool isOnMap(const Value& x, const Value& y) {
  // A missing coordinate reads as -1 and so counts as off the map. Both edges, 0 and the full
  // number of columns or rows, count as on it.
  return x.number(-1) >= 0 && x.number() <= Tile::kColumns && y.number(-1) >= 0 && y.number() <= Tile::kRows;
}

void limitPosition(Value& record) {
  Value steps = Value::table();
  for (const Value& step : record["lastStepList"].items())
    if (isOnMap(step[1], step[2])) steps.push(step);
  // A record that had no list does not get one.
  if (record.has("lastStepList")) record.set("lastStepList", steps);
  if (isOnMap(record.get("position", "x"), record.get("position", "y"))) return;
  // With no step left on the map, the defaults below put him at kFirstPosition.
  const Value& last = steps[steps.length()];
  record.set("position", Value::record({{"x", last[1].number(kFirstPosition.x)},
                                        {"y", last[2].number(kFirstPosition.y)}}));
}

// Camps, markers and stashes beyond the edge of the map come to stand on it. One of no known kind is of the
// kind that its template says.
void limitPlaces(Value& record) {
  for (const Key list : {"my_places", "my_markers", "outerStashList"}) {
    if (!record.has(list)) continue;
    for (Value place : record.sub(list).items()) {
      if (!place.isTable()) continue;
      if (kindOf(place) < CITY || kindOf(place) > ZONE) place.set("areaType", {});
      if (isOnMap(place["x"], place["y"])) continue;
      // An x of -3 becomes 0, and one past the last column becomes kColumns.
      place.set("x", math2::limit(place["x"].number(), 0, Tile::kColumns))
          .set("y", math2::limit(place["y"].number(), 0, Tile::kRows));
    }
  }
}

// Without a level the survivor has the one that his experience has earned.
void limitLevel(Value hero) {
  const Level& levels = *main::level;
  const int last = levels.table.length();
  const auto limit = [&](Key key, double least, double most, double usual) {
    // These numbers are kept as coded text. A plain number is accepted too and written back in
    // code.
    const double held = hero[key].isText() ? math2::codeToNum(hero[key]) : hero[key].number(usual);
    const double value = math2::limit(math2::round(held), least, most);
    // A missing key whose value comes to 0 stays missing.
    if (hero.has(key) || value != 0) hero.set(key, math2::numToCode(value));
    return value;
  };
  const double exp = limit("exp", 0, levels.getLevelExp(last), 0);
  // If levels 2 and 3 began at 100 and 300, an experience of 150 would earn level 2. The limit on
  // exp keeps the search within the table.
  int earned = 1;
  while (earned < last && exp >= levels.getLevelExp(earned + 1)) ++earned;
  const double level = limit("level", 1, last, earned);
  // The highest level reached cannot lie below the present one, which is why level is settled
  // first.
  limit("levelMax", level, last, level);
}

void limitDifficulty(Value& record) {
  // An unknown id is taken out before getHardId looks at the record, so it has to answer from what
  // else is there.
  if (!record["hardId"].isText() || !main::hard->table.has(record["hardId"])) record.set("hardId", {});
  record.set("hardId", main::hard->getHardId(record));
}

}  // namespace

Value bringWithinLimits(Value record) {
  if (!record.isTable()) return record;
  for (const auto& [key, usual, most] : kNumbers)
    record.set(key, math2::limit(record[key].number(usual), 0, most));
  // createNew is used for its slot names alone; what the survivor wears in them stays.
  for (const auto& [slot, empty] : main::equipment->createNew()) record.sub("equip").sub(slot);
  limitPosition(record);
  limitPlaces(record);
  limitLevel(record.sub("level"));
  limitDifficulty(record);
  return record;
}

}  // namespace vastel
