#include <GLES3/gl3.h>
#include <benchmark/benchmark.h>

#include "duel.h"
#include "failure.h"
#include "open_game.h"

// A frame of the largest battlefield with twelve units and three explosions at once, to be held against
// panMap. It fails when a picture was still to be loaded in the frame that showed it.
namespace vastel::battle {
namespace {

void drawBattle(benchmark::State& state) {
  OpenGame game("high");
  if (!game.trouble.empty()) return fail(state, game.trouble);
  main::game->timePause();
  main::map->removeAll();
  const Duel duel(9);
  for (int at = 0; at < 10; ++at) Duel::put({1 + at % 5 * 2, at < 5 ? 2 : 7});
  engine::drawFrame(true);
  int frame = 0, late = 0;
  const auto draw = [&] {
    if (frame++ % 40 == 0)
      for (const Spot centre : {Spot{2, 2}, Spot{5, 5}, Spot{8, 7}})
        scene().animation.run({.id = "explosion", .event = {.kind = Event::attack, .cell2 = centre}});
    engine::advanceFrame(engine::kFrameTime);
    engine::drawFrame();
    glFinish();
    late = std::max(late, engine::lastDrawCounts().uploads);
  };
  for (auto _ : state) draw();
  while (frame < 60) draw();  // however short the time, the explosions are seen
  if (late > 0) fail(state, "a picture was loaded in the frame that showed it");
}
BENCHMARK(drawBattle)->Unit(benchmark::kMillisecond)->MeasureProcessCPUTime()->UseRealTime();

}  // namespace
}  // namespace vastel::battle
