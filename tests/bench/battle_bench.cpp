/*
 * Times path search, unit decisions, a forecast and a complete fight on one shared kind of setup.
 * LargestField picks and lays out the map, then hands out starting places, enemy groups and
 * weapons, and the benchmarks build their scene from it before the timed loop begins. The path
 * search has a counterpart in Boost's Dijkstra, fed with steps and costs read from the same grid.
 * The full fight is set up anew inside its loop, so its preparation counts towards the time.
 */
#include <benchmark/benchmark.h>

#include <boost/graph/compressed_sparse_row_graph.hpp>
#include <boost/graph/dijkstra_shortest_paths.hpp>

#include "../arena.h"
#include "rules/battle/grid/maps.h"
#include "rules/battle/minds/choosers.h"
#include "rules/battle/minds/forecast.h"
#include "rules/battle/minds/tactics.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"

// Ways across the largest battlefield, the dearest decisions of the minds, and a whole battle.
namespace vastel::battle {
namespace {

const char* const kGunman =
    R"(speed= 4, hp= 30, weaponList= {{id= "gun", damage= {1, 3}}, {id= "club", damage= {1, 4}}})";

// Takes the map with the longest cell list among those that have needBiome. The comparison is
// strict, so of two equally large maps the earlier one stays. The choice has to be finished before
// layOut, and the copy kept in map later serves the starting places and the group's mapId.
class LargestField : public Arena {
 public:
  LargestField() {
    for (const Value& other : main::battle->map.getObjList())
      if (other["needBiome"] && other["cell"].length() > map["cell"].length()) map = other;
    layOut(map);
  }
  Spot start(Key side, int number = 1) const {
    // Places and their two coordinates are counted from 1, so number= 1 is the first place of that
    // side.
    const Value& place = map.get("listPosForUnit", side, number);
    return {place[1].whole(), place[2].whole()};
  }
  // So many gunmen as a group.
  std::shared_ptr<EnemyGroup> band(int count) const {
    // The gunman has to be registered as a unit first, since the group's list names him only by
    // id.
    main::battle->unit.init(read(std::string(R"(id= "gunman", factionId= "bandit", )") + kGunman));
    Value record = Value::record({{"id", "band"}, {"mapId", map["id"]}});
    while (count-- > 0) record.sub("list").push("gunman");
    return std::make_shared<EnemyGroup>(record);
  }
  // One of every n-th weapon that there is, with plenty to shoot.
  static void armSurvivor(int every) {
    int number = 0;
    for (const Value& item : main::itemlist->getObjList(Value::record({{"tag", "weapon"}}))) {
      // The counter is compared before it grows, so the first weapon is taken whatever the step:
      // with every= 3 those at 0, 3, 6 and so on.
      if (number++ % every != 0) continue;
      main::inventory->give({.id = item["id"], .quantity = 1, .notCheck = true}, false);
      // Of several kinds of ammunition only the first in the weapon's list is given.
      if (item["ammo"])
        main::inventory->give({.id = item.get("ammo", 1), .quantity = 100'000, .notCheck = true}, false);
    }
  }
  Value map;
};

void pathsToAllCells(benchmark::State& state) {
  const LargestField field;
  const Spot start = field.start("hero");
  for (auto _ : state) benchmark::DoNotOptimize(field.grid().getUnitPathData(start));
}
BENCHMARK(pathsToAllCells);

// On the library's quickest kind of graph, which is built beforehand.
void pathsToAllCellsByBoost(benchmark::State& state) {
  const LargestField field;
  // Steps and costs run in parallel: the cost at an index belongs to the step at the same index.
  // Each step is directed, from the cell to its neighbour.
  std::vector<std::pair<int, int>> steps;
  std::vector<int> costs;
  for (const Cell* cell : field.grid().cellList)
    for (const Cell* next : field.grid().getCellsAround(*cell))
      if (next != cell && cell->checkPathBetweenCell(*next)) {
        steps.emplace_back(cell->num, next->num);
        // A neighbour in the same row or column costs 1000, a diagonal one 1440.
        costs.push_back(next->x == cell->x || next->y == cell->y ? 1000 : 1440);
      }
  // Cell numbers serve directly as vertex indices. One vertex more than there are cells leaves
  // room for a number equal to the cell count.
  const size_t size = field.grid().cellList.size() + 1, start = field.at(field.start("hero")).num;
  // The constructor walks over the steps more than once and puts them in order of their source
  // itself, so the list may stay unsorted but must be repeatable.
  const boost::compressed_sparse_row_graph<boost::directedS, boost::no_property, int> graph(
      boost::edges_are_unsorted_multi_pass, steps.begin(), steps.end(), costs.begin(), size);
  // Lets the algorithm read and write a plain vector by vertex index. It holds an iterator into
  // the vector, which therefore must neither grow nor die while the search runs.
  const auto byCell = [&](auto& list) {
    return boost::make_iterator_property_map(list.begin(), get(boost::vertex_index, graph));
  };
  for (auto _ : state) {
    // Both results are allocated within the loop, so their cost is part of the measured search.
    std::vector<size_t> before(size);
    std::vector<int> cost(size);
    boost::dijkstra_shortest_paths(graph, start,
                                   boost::predecessor_map(byCell(before))
                                       .distance_map(byCell(cost))
                                       .weight_map(get(boost::edge_bundle, graph)));
    benchmark::DoNotOptimize(cost);
  }
}
BENCHMARK(pathsToAllCellsByBoost);

// Each time a cell has just been destroyed, so that nothing is known of the field.
template <class Decision>
void decideAgainstNine(benchmark::State& state, Decision decide) {
  LargestField field;
  Unit& unit = field.putFoe(field.start("hero"), "speed= 4");
  for (int number = 1; number <= 9; ++number) field.put(field.start("other", number), kGunman);
  for (auto _ : state) {
    // This stands inside the timed loop, so the removal is measured together with the decision
    // that follows.
    field.grid().removeCell(unit.getCell());
    benchmark::DoNotOptimize(decide(unit));
  }
}
void retreatCell(benchmark::State& state) {
  decideAgainstNine(state,
                    [](Unit& unit) { return ai::getHeroRetreatData(unit, ai::getEnemyListToKill(unit)); });
}
BENCHMARK(retreatCell)->Unit(benchmark::kMillisecond);
void hidingCell(benchmark::State& state) {
  decideAgainstNine(state, [](Unit& unit) { return ai::getCellCoverNew({unit}); });
}
BENCHMARK(hidingCell)->Unit(benchmark::kMillisecond);

void forecastOfNine(benchmark::State& state) {
  const LargestField field;
  // Weapons and group are prepared once; the loop repeats the forecast alone on the same input.
  field.armSurvivor(3);
  const auto group = field.band(9);
  for (auto _ : state) benchmark::DoNotOptimize(getAutobattleData(*group, field.map, 1));
}
BENCHMARK(forecastOfNine)->Unit(benchmark::kMillisecond);

void battleAgainstSix(benchmark::State& state) {
  const LargestField field;
  const auto group = field.band(6);
  double rounds = 0;
  for (auto _ : state) {
    // Has to come before fight() is asked for, so that each iteration fills a fight begun after
    // the clearing. The group is shared by all of them.
    main::battle->clear();
    Fight& fight = field.fight();
    fight.enemy = group;
    fight.isHeroAI = true;
    fight.load();
    // The extra gun is added to the loaded hero, before the units are placed and the first round
    // starts.
    fight.hero->weaponList.push_back(
        main::battle->weapon.newObj(Arena::read(R"(id= "gun", damage= {15, 25})"), fight.hero));
    fight.setStartPosUnits();
    fight.firstRound();
    fight.advance(100);
    rounds += fight.countRound;
  }
  // The sum is divided by the number of iterations: fights of 10, 12 and 14 rounds are reported as
  // 12.
  state.counters["rounds"] = {rounds, benchmark::Counter::kAvgIterations};
}
BENCHMARK(battleAgainstSix)->Unit(benchmark::kMillisecond);

}  // namespace
}  // namespace vastel::battle
