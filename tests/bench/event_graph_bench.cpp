#include <GLES3/gl3.h>
#include <benchmark/benchmark.h>

#include <algorithm>

#include "failure.h"
#include "open_game.h"
#include "rules/events/random_event.h"
#include "screens/editor/kit.h"

// A frame of the graph of the largest event while it is dragged, at a zoom in percent. It may cost one and a
// half times as much as a frame of panMap.
namespace vastel {
namespace {

void panEventGraph(benchmark::State& state) {
  const OpenGame game("high");
  if (!game.trouble.empty()) return fail(state, game.trouble);
  editor::EditorModule::defineAll();
  const Value largest = std::ranges::max(
      story::inOrder(main::randomEvent->getAll()), {},
      [](const Value& event) { return event["episodeTable"].count() + event["choiceTable"].count(); });
  screens().open("editor_event_graph", Value::record({{"eventObj", largest}}));
  const Widget drawing = (*screens().screen("editor_event_graph"))["drawing"];
  drawing->xScale = drawing->yScale = static_cast<double>(state.range(0)) / 100;
  main::game->timePause();
  engine::drawFrame(true);
  double step = -24;
  int frame = 0;
  for (auto _ : state) {
    if (++frame % 20 == 0) step = -step;
    drawing->x += step;
    drawing->y += step / 2;
    engine::advanceFrame(engine::kFrameTime);
    engine::drawFrame();
    glFinish();
  }
  state.SetLabel(largest["id"].str());
}
BENCHMARK(panEventGraph)
    ->Arg(100)
    ->Arg(30)
    ->Unit(benchmark::kMillisecond)
    ->MeasureProcessCPUTime()
    ->UseRealTime();

}  // namespace
}  // namespace vastel
