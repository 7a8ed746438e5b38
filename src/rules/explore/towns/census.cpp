/*
 * Counts the buildings of the towns on a tile, from a town's existing map or else from one
 * generated for the count. The statistics repeat this and average the counts for each building.
 * One Random runs through a whole request, so a given seed fixes the sequence of draws but each
 * generated town continues it.
 */
#include <algorithm>

#include "base/helpers.h"
#include "rules/explore/towns/generator.h"
#include "rules/explore/towns/miniloc.h"
#include "rules/land/tile.h"
#include "rules/places/location.h"

// Counts of what stands in the towns, for whoever balances them.
namespace vastel::cityGenerator {

namespace {

Random streamOf(const Census& census) {
  return Random(census.randomseed ? *census.randomseed : chance::forecasts.next());
}

// How many of each building, by id.
Value countTile(const Value& tile, bool notQuest, Random& random) {
  Value counts = Value::table();
  for (const Value& city : main::location->getObjList({.areaType = CITY, .tile = tile}))
    for (const Value& id : getCityMinilocFullList({.city = city}, notQuest, random))
      counts.edit({Key(id)}, 1, "+");
  return counts;
}

void sortRows(std::vector<Value>& rows, int column, bool isDesc) {
  // Descending order swaps the arguments rather than reversing the rows, so equal rows keep their
  // order either way.
  std::ranges::stable_sort(rows, [&](const Value& a, const Value& b) {
    return isDesc ? isBefore(b[column], a[column]) : isBefore(a[column], b[column]);
  });
}

std::vector<Value> statisticsOf(const Value& tile, const Census& census, Random& random) {
  Value attempts = Value::table();
  for (int i = 0; i < census.countAttempt; ++i)
    for (const auto& [id, count] : countTile(tile, census.notQuest, random)) attempts.sub(id).push(count);
  std::vector<Value> rows;
  // Divides by all attempts, since a building that is absent from one adds no count there: 3 and 4
  // in three attempts average 2.33.
  for (const auto& [id, counts] : attempts)
    rows.push_back(Value::list({id, math2::round(sum2(counts) / census.countAttempt * 100) / 100, counts,
                                main::miniloc->get(id)["template"].text()}));
  if (!census.sortId.isNone())
    sortRows(rows,
             census.sortId == Key("count")      ? 2
             : census.sortId == Key("template") ? 4
                                                : 1,
             census.isDesc);
  return rows;
}

}  // namespace

std::vector<Value> getCityMinilocFullList(const Order& order, bool notQuest, Random& random) {
  const Miniloc& sites = *main::miniloc;
  Value plan = sites.getCityMap(order.city["id"]);
  if (!plan)
    plan = newCityMap({.size = order.city["mini_count"].whole(),
                       .zoneLevel = order.zoneLevel.value_or(order.city["zoneLevel"].whole())},
                      random);
  std::vector<Value> ids;
  for (const auto& [x, column] : plan)
    for (const auto& [y, id] : column) {
      const Value& site = sites.get(id);
      // A building over several cells counts once, by its first part; a site without a partId
      // passes as one.
      if (!site || site["partId"].whole(1) != 1 || (notQuest && site["tagTable"]["quest_tag"])) continue;
      const Value& whole = site["isPart"] ? sites.get(site["fromId"]) : site;
      // A mirrored building is counted under the id in its flipId, together with the one it
      // mirrors.
      ids.push_back(whole["flipId"] ? whole["flipId"] : whole["id"]);
    }
  return ids;
}

std::vector<Value> getTileMinilocDataList(const Value& tile, const Census& census) {
  Random random = streamOf(census);
  std::vector<Value> rows;
  for (const auto& [id, count] : countTile(tile, census.notQuest, random))
    rows.push_back(Value::list({id, count}));
  if (census.sortId == Key("count")) sortRows(rows, 2, true);
  return rows;
}

std::vector<Value> getTileMinilocStatistics(const Value& tile, const Census& census) {
  Random random = streamOf(census);
  return statisticsOf(tile, census, random);
}

// The tiles share one stream, so the figures of a tile also depend on the draws for those before
// it. Sorting applies within each tile, and the list of single counts is left out.
std::vector<Value> getMinilocStatistics(const Census& census) {
  Random random = streamOf(census);
  std::vector<Value> rows;
  for (int tile = 1; tile <= Tile::kCount; ++tile)
    for (const Value& row : statisticsOf(main::tile->get(tile), census, random))
      rows.push_back(Value::list({tile, row[1], row[2], row[4]}));
  return rows;
}

}  // namespace vastel::cityGenerator
