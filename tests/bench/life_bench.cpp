#include <GLES3/gl3.h>
#include <benchmark/benchmark.h>

#include <cstdlib>

#include "engine/time.h"
#include "engine/window.h"
#include "failure.h"
#include "open_game.h"
#include "rules/survivor/game.h"

// What a long life costs beside a new one: a tick of the game's clock, a frame and an autosave. The life is
// read from the folder that the environment's LIFE names, and left out without one:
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
    if (!game_.trouble.empty()) fail(state, game_.trouble);
  }

 private:
  OpenGame game_;
};

void bothLives(benchmark::internal::Benchmark* each) {
  each->ArgName("long")->Arg(0);
  if (!longLife().empty()) each->Arg(1);
}

void lifeTick(benchmark::State& state) {
  const Lived game(state, state.range(0));
  for (auto _ : state) engine::advance(kTick);
}
BENCHMARK(lifeTick)->Apply(bothLives)->Unit(benchmark::kMicrosecond);

void lifeFrame(benchmark::State& state) {
  const Lived game(state, state.range(0));
  for (auto _ : state) {
    engine::advanceFrame(engine::kFrameTime);
    engine::drawFrame(true);
    glFinish();
  }
}
BENCHMARK(lifeFrame)->Apply(bothLives)->Unit(benchmark::kMillisecond)->UseRealTime();

void lifeSave(benchmark::State& state) {
  const Lived game(state, state.range(0));
  for (auto _ : state) main::game->saveNow();
}
BENCHMARK(lifeSave)->Apply(bothLives)->Unit(benchmark::kMillisecond)->UseRealTime();

}  // namespace
}  // namespace vastel
