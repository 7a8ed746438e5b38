#include <GLES3/gl3.h>
#include <benchmark/benchmark.h>

#include <cstdlib>

#include "engine/time.h"
#include "engine/window.h"
#include "open_game.h"
#include "rules/survivor/game.h"

// What a long life costs beside a new one: a tick of the game's clock, a frame and an autosave. The life is
// read from the folder that the environment's LIFE names:
//   build/pace life 1 --saves lives && LIFE=lives/late build/bench --benchmark_filter=life
namespace vastel {
namespace {

constexpr double kTick = 92;

std::string longLife() {
  const char* folder = std::getenv("LIFE");
  return folder ? folder : "";
}

// The game of LIFE when `isLong`, else a new one; both stand still.
class Lived {
 public:
  Lived(benchmark::State& state, bool isLong) : game_("high", isLong ? longLife() : "") {
    if (isLong && longLife().empty()) state.SkipWithError("LIFE names no folder");
    if (!game_.trouble.empty()) state.SkipWithError(game_.trouble.c_str());
  }

 private:
  OpenGame game_;
};

void lifeTick(benchmark::State& state) {
  const Lived game(state, state.range(0));
  for (auto _ : state) engine::advance(kTick);
}
BENCHMARK(lifeTick)->ArgName("long")->Arg(0)->Arg(1)->Unit(benchmark::kMicrosecond);

void lifeFrame(benchmark::State& state) {
  const Lived game(state, state.range(0));
  for (auto _ : state) {
    engine::advanceFrame(engine::kFrameTime);
    engine::drawFrame(true);
    glFinish();
  }
}
BENCHMARK(lifeFrame)->ArgName("long")->Arg(0)->Arg(1)->Unit(benchmark::kMillisecond)->UseRealTime();

void lifeSave(benchmark::State& state) {
  const Lived game(state, state.range(0));
  for (auto _ : state) main::game->saveNow();
}
BENCHMARK(lifeSave)->ArgName("long")->Arg(0)->Arg(1)->Unit(benchmark::kMillisecond)->UseRealTime();

}  // namespace
}  // namespace vastel
