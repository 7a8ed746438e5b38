/*
 * Times the interface by itself, with a screen of mixed widgets and with a long list under a
 * finger. Both benchmarks call prepare first, then define a screen named "bench" and open it
 * through main::interface. Each removes it again, so the name is free for the next run.
 */
#include <GLES3/gl3.h>
#include <benchmark/benchmark.h>

#include <filesystem>

#include "engine/input.h"
#include "engine/time.h"
#include "engine/window.h"
#include "failure.h"
#include "start/entry.h"
#include "start/loading.h"
#include "ui/screen.h"

// What the player waits for on screens: their opening, and the scrolling of their lists.
namespace vastel {
namespace {

// Catalogues and screens without a game; true when they stand.
bool prepare(benchmark::State& state) {
  // The static initialiser runs once per process. Later calls, from either benchmark, reuse its
  // result, and a failure is reported again to each state that asks.
  static const std::string trouble = [] {
    const auto home = std::filesystem::temp_directory_path() / "vastel-bench";
    std::string problem = openGame({.home = home, .language = "en", .isOffscreen = true});
    if (problem.empty())
      for (const char* step : {"1%", "3%", "5%", "15%", "27%", "33%"})
        for (const StartAction::Entry* action : startActions(step)) action->run({});
    return problem;
  }();
  if (!trouble.empty()) fail(state, trouble);
  return trouble.empty();
}

// 200 widgets as screens have them: mostly texts, with pictures, plain boxes and buttons between.
WidgetList widgets() {
  WidgetList all;
  for (int i = 0; i < 200; ++i) {
    // Twenty columns and ten rows, the row by whole-number division: widget 47 is in column 7 of
    // row 2, at x -270 and y -150.
    const double x = 90 * (i % 20) - 900, y = 50 * (i / 20) - 250;
    const std::string text = "Supplies left " + std::to_string(i);
    const Key id("widget" + std::to_string(i));
    // Of every eight widgets one is a picture, one a box, one a button and five are texts, which
    // makes 125 texts in 200.
    switch (i % 8) {
      case 0:
        all.push_back({.id = id, .image = "icon_armor", .width = 40, .x = x, .y = y});
        break;
      case 1:
        all.push_back(
            {.id = id, .width = 80, .height = 40, .x = x, .y = y, .color = "beige", .texture = "bg_paper"});
        break;
      case 2:
        all.push_back({.id = id, .button = "dialog_cancel", .x = x, .y = y, .action = [] {}});
        break;
      default:
        all.push_back(
            {.id = id, .text = text, .x = x, .y = y, .color = "black", .fontSize = 20, .widthMax = 85});
    }
  }
  return all;
}

void openScreen(benchmark::State& state) {
  if (!prepare(state)) return;
  screens().init({.id = "bench", .obj = widgets()});
  for (auto _ : state) {
    main::interface->open("bench");
    main::interface->remove("bench");
  }
}
BENCHMARK(openScreen)->Unit(benchmark::kMillisecond);

// A frame in which a finger drags the list, drawing included.
void scrollList(benchmark::State& state) {
  if (!prepare(state)) return;
  screens().init({.id = "bench", .obj = {{.id = "list", .scroll = true, .width = 800, .height = 900}}});
  main::interface->open("bench");
  const ScrollWidget list((*screens().screen("bench"))["list"]);
  // The rows are built before the clock starts. Each is a group with three children, so 1,000 rows
  // mean 4,000 widgets.
  for (int i = 0; i < state.range(0); ++i) {
    const Widget row = obj::create({.group = true});
    obj::create({.parent = row, .width = 780, .height = 90, .color = 0.3});
    obj::create({.parent = row, .image = "icon_armor", .width = 70, .x = -340});
    obj::create({.parent = row, .text = "Row " + std::to_string(i), .fontSize = 30});
    list.add(row);
  }
  list.update();
  const double x = SW / 2, y = SH / 2;
  double step = 0;
  engine::touch(engine::Phase::began, 1, x, y);
  for (auto _ : state) {
    // Grows by 7 up to 602, then falls back to 0, so the finger jumps back every 87th frame
    // without being lifted.
    step = step < 600 ? step + 7 : 0;
    engine::touch(engine::Phase::moved, 1, x, y - step);
    engine::advanceFrame(engine::kFrameTime);
    engine::drawFrame();
    glFinish();
  }
  // Lifts the same finger, number 1, before the screen goes, so that the next run can begin a new
  // touch.
  engine::touch(engine::Phase::ended, 1, x, y);
  main::interface->remove("bench");
}
BENCHMARK(scrollList)->Arg(20)->Arg(1000)->Unit(benchmark::kMillisecond)->UseRealTime();

}  // namespace
}  // namespace vastel
