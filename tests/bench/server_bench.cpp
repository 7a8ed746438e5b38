#include <benchmark/benchmark.h>

#include <chrono>

#include "fixture.h"
#include "rules/account/server.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"

// What the embedded server costs the player: at the start, and in the frames of an upload.
namespace vastel {
namespace {

template <class Work>
double secondsOf(Work work) {
  const auto start = std::chrono::steady_clock::now();
  work();
  return std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count();
}

// With 0 the game is told of no server at all.
void startWithServer(benchmark::State& state) {
  HeadlessGame game;
  if (state.range(0) == 0) engine::writeFile("server.json", R"({"address":"https://localhost"})");
  for (auto _ : state) game.launch();
}
BENCHMARK(startWithServer)->Arg(0)->Arg(1)->Unit(benchmark::kMillisecond)->UseRealTime();

// The longest frame of the upload, and beside it the save on the same disk.
void uploadSave1MB(benchmark::State& state) {
  HeadlessGame game;
  const std::string folder = std::filesystem::absolute("bench_cloud");
  engine::setFolder(engine::Folder::documents, folder);
  game.launch();
  main::game->start({.isNew = true, .hardId = "easy"});
  main::game->timePause();
  for (int i = 0; i < 20'000; ++i)
    main::character->edit(
        "ballast", Value::record({{"id", "camp" + std::to_string(i)}, {"x", i / 8.0}, {"seconds", i * 977}}),
        "insert");
  engine::advance(200);
  double local = 0;
  for (auto _ : state) {
    main::character->edit("timeInGame", 1, "+");
    local += secondsOf([] { main::game->saveNow(); });
    double longest = secondsOf([] { main::server->saveSlot(); });
    for (int frame = 0; frame < 7; ++frame)
      longest = std::max(longest, secondsOf([] { engine::advance(engine::kFrameTime); }));
    state.SetIterationTime(longest);
  }
  state.counters["localSaveMs"] = {local * 1000, benchmark::Counter::kAvgIterations};
  endGame();
  std::filesystem::remove_all(folder);
}
BENCHMARK(uploadSave1MB)->Unit(benchmark::kMillisecond)->UseManualTime()->Iterations(20);

}  // namespace
}  // namespace vastel
