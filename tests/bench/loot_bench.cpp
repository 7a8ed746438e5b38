#include <benchmark/benchmark.h>

#include "../fixture.h"
#include "rules/explore/loot/loot.h"
#include "rules/places/location.h"
#include "rules/survivor/game.h"
#include "services/storage/cache.h"

namespace vastel {
namespace {

// What opening the area panel costs at a place with one of the largest tables.
void prepareSearch(benchmark::State& state) {
  const HeadlessGame game;
  main::game->start({.isNew = true, .hardId = "easy"});
  main::cache->edit("area", main::location->get("army_post_2"));
  for (auto _ : state) main::loot->updateLootList();
}
BENCHMARK(prepareSearch)->Unit(benchmark::kMillisecond);

}  // namespace
}  // namespace vastel
