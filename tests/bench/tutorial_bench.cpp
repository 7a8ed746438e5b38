#include <benchmark/benchmark.h>

#include "failure.h"
#include "open_game.h"
#include "rules/survivor/character.h"

namespace vastel {
namespace {

// One tick of a step that points at a button and waits.
void redrawTutorial(benchmark::State& state) {
  const OpenGame game("middle");
  if (!game.trouble.empty()) return fail(state, game.trouble);
  main::tutorial->initAll();
  main::character->edit("tutorial", Value::record({{"id", 11}}));
  main::tutorial->verifyAll();
  for (auto _ : state) main::tutorial->timerTick();
}
BENCHMARK(redrawTutorial)->Unit(benchmark::kMicrosecond);

}  // namespace
}  // namespace vastel
