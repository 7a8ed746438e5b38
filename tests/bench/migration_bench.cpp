/*
 * Times the migration of an old save and, on the same generated data, ten saves in a row, so that
 * the two results can be compared directly.
 */
#include <benchmark/benchmark.h>

#include "failure.h"
#include "old_saves.h"
#include "open_game.h"
#include "rules/migration/version_switch.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"

// A large old save is migrated in less time than it is saved ten times.
namespace vastel {
namespace {

void migrateOldSave(benchmark::State& state) {
  OpenGame game("high");
  if (!game.trouble.empty()) return fail(state, game.trouble);
  const Value save = old_saves::since(629, 300);
  for (auto _ : state) {
    // Each round starts from a fresh copy, or later rounds could meet a table that is already
    // migrated. The copying counts towards the time.
    main::character->table = save.copy();
    main::versionSwitch->bringUpToDate();
  }
}
BENCHMARK(migrateOldSave)->Unit(benchmark::kMillisecond)->UseRealTime();

void saveOldSaveTenTimes(benchmark::State& state) {
  OpenGame game("high");
  if (!game.trouble.empty()) return fail(state, game.trouble);
  main::character->table = old_saves::since(629, 300);
  for (auto _ : state)
    for (int times = 0; times < 10; ++times) main::game->saveNow();
}
BENCHMARK(saveOldSaveTenTimes)->Unit(benchmark::kMillisecond)->UseRealTime();

}  // namespace
}  // namespace vastel
