#include <GLES3/gl3.h>
#include <benchmark/benchmark.h>

#include <algorithm>
#include <chrono>

#include "engine/time.h"
#include "engine/window.h"
#include "failure.h"
#include "open_game.h"
#include "rules/explore/towns/generator.h"
#include "rules/explore/towns/miniloc.h"
#include "rules/places/location.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "screens/map/world_map.h"

// A frame of the map in a window of 1280 × 720 while a finger drags it, at each step of the zoom. The time is
// that of the whole frame, the processor time that of all threads which draw it; on an idle machine they
// share it evenly. It fails when land was still to be loaded in the frame that showed it.
namespace vastel {
namespace {

void panMap(benchmark::State& state, const char* quality, Key town = {}) {
  OpenGame game(quality);
  if (!game.trouble.empty()) return fail(state, game.trouble);
  if (!town.isNone()) main::character->teleportToArea({.areaId = town});
  engine::advance(3000);
  WorldMap& map = worldMap();
  map.zoom(static_cast<int>(state.range(0)));
  map.update();
  engine::advance(3000);
  engine::drawFrame(true);
  main::game->timePause();  // the clock in the bar would draw new letters
  double x = 24, y = 14;
  int late = 0, frame = 0;
  const auto drag = [&] {
    if (++frame % 20 == 10 && !town.isNone()) x = -x, y = -y;  // to and fro, so as to stay over the houses
    const engine::Point place = map.checkXY(map.group->x + x, map.group->y + y).value();
    if (place.x == map.group->x) x = -x;
    if (place.y == map.group->y) y = -y;
    map.group->x = place.x;
    map.group->y = place.y;
    engine::advanceFrame(engine::kFrameTime);
    engine::drawFrame();
    glFinish();
    late = std::max(late, engine::lastDrawCounts().uploads);
  };
  for (auto _ : state) drag();
  while (frame < 60) drag();  // however short the time
  if (late > 0) fail(state, "land was loaded in the frame that showed it");
}
BENCHMARK_CAPTURE(panMap, high, "high")
    ->DenseRange(1, 5)
    ->Unit(benchmark::kMillisecond)
    ->MeasureProcessCPUTime()
    ->UseRealTime();
BENCHMARK_CAPTURE(panMap, middle, "middle")
    ->DenseRange(1, 5)
    ->Unit(benchmark::kMillisecond)
    ->MeasureProcessCPUTime()
    ->UseRealTime();
// The same over the largest town, which may cost one and a half times as much.
BENCHMARK_CAPTURE(panMap, high_town, "high", "moscow")
    ->DenseRange(1, 3)
    ->Unit(benchmark::kMillisecond)
    ->MeasureProcessCPUTime()
    ->UseRealTime();

// The slowest frame while the overview of the country opens for the first time, in which a frame may take 33
// ms.
void openCountry(benchmark::State& state) {
  const OpenGame game("high");
  if (!game.trouble.empty()) return fail(state, game.trouble);
  engine::drawFrame(true);
  for (auto _ : state) {
    std::chrono::duration<double> longest{};
    worldMap().global.open();
    for (int frame = 0; frame < 60; ++frame) {
      const auto start = std::chrono::steady_clock::now();
      engine::advanceFrame(engine::kFrameTime);
      engine::drawFrame();
      glFinish();
      longest = std::max<std::chrono::duration<double>>(longest, std::chrono::steady_clock::now() - start);
    }
    state.SetIterationTime(longest.count());
  }
}
BENCHMARK(openCountry)->Iterations(1)->UseManualTime()->Unit(benchmark::kMillisecond);

// Entering the largest town, as if nobody had drawn its plan: planning it and making a place of each cell.
void layOutTown(benchmark::State& state) {
  const OpenGame game("high");
  if (!game.trouble.empty()) return fail(state, game.trouble);
  const Value city = main::location->get("moscow");
  for (auto _ : state) {
    benchmark::DoNotOptimize(cityGenerator::newCityMap({.city = city}));
    main::miniloc->createMinilocCity(city);
    main::miniloc->removeMinilocCity(city);
  }
}
BENCHMARK(layOutTown)->Unit(benchmark::kMillisecond);

}  // namespace
}  // namespace vastel
