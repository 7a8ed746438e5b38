#include <GLES3/gl3.h>
#include <benchmark/benchmark.h>

#include "engine/input.h"
#include "failure.h"
#include "open_game.h"
#include "screens/editor/kit.h"

// A frame of the zone editor while a finger drags its 2,304 squares to and fro, from afar and two steps
// nearer. It may cost one and a half times as much as a frame of panMap.
namespace vastel {
namespace {

void panZones(benchmark::State& state) {
  const OpenGame game("high");
  if (!game.trouble.empty()) return fail(state, game.trouble);
  editor::EditorModule::defineAll();
  screens().open("editor_zone");
  for (int step = 0; step < state.range(0); ++step)
    main::button->run((*screens().screen("editor_zone"))["editor_zone_zoom_in"]);
  main::game->timePause();
  engine::drawFrame(true);
  engine::touch(engine::Phase::began, 1, SW / 2, SH / 2);
  int frame = 0;
  for (auto _ : state) {
    const int way = std::abs(++frame % 20 - 10) - 10;
    engine::touch(engine::Phase::moved, 1, SW / 2 + 24 * way, SH / 2 + 14 * way);
    engine::advanceFrame(engine::kFrameTime);
    engine::drawFrame();
    glFinish();
  }
  engine::releaseAll();
}
BENCHMARK(panZones)->Arg(0)->Arg(2)->Unit(benchmark::kMillisecond)->MeasureProcessCPUTime()->UseRealTime();

}  // namespace
}  // namespace vastel
