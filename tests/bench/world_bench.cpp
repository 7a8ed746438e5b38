#include <benchmark/benchmark.h>

#include "../fixture.h"
#include "rules/land/biome.h"
#include "rules/places/location.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "services/storage/cache.h"

// What the rules cost without a screen: a game day on the road, one firing of the master timer, the world
// around the survivor.
namespace vastel {
namespace {

constexpr double kFiring = 92, kDay = 86400;

// A survivor on the road to a town 60 km away, and back again when he is there.
class Traveller : public HeadlessGame {
 public:
  Traveller() : HeadlessGame(true) { main::game->start({.isNew = true, .hardId = "easy"}); }
  void walk() {
    const double there = 4.4739, here = 4.3777;
    if (main::cache->get("go")) return;
    const bool isThere = main::character->get("position", "x").number() > (here + there) / 2;
    main::cache->edit("targetPos", Value::record({{"x", isThere ? here : there}, {"y", 1.584}}));
    main::character->move();
  }
  // Nobody dies in the middle of a measurement.
  void feed() {
    for (const Key need : {Key("hp"), Key("food"), Key("water"), Key("energy")})
      main::character->edit(need, 100);
  }
};

void gameDay(benchmark::State& state) {
  Traveller traveller;
  for (auto _ : state) {
    traveller.feed();
    const double end = main::character->get("seconds").number() + kDay;
    while (main::character->get("seconds").number() < end) {
      traveller.walk();
      engine::advance(kFiring);
    }
  }
}
BENCHMARK(gameDay)->Unit(benchmark::kMillisecond);

void masterTick(benchmark::State& state) {
  Traveller traveller;
  for (auto _ : state) {
    traveller.feed();
    traveller.walk();
    main::character->timerTick();
    main::game->timerTick();
  }
}
BENCHMARK(masterTick)->Unit(benchmark::kMicrosecond);

// The ground at a point, as travel asks for it twice a frame: across the tile with the most places.
void groundLookup(benchmark::State& state) {
  const Traveller traveller;
  main::biome->decodePos(Value::record({{"x", 4.5}, {"y", 1.5}}));
  double way = 0;
  for (auto _ : state) {
    way = way < 0.999 ? way + 0.001 : 0;
    benchmark::DoNotOptimize(main::biome->getAccurateId(4 + way, 1 + way));
  }
}
BENCHMARK(groundLookup);

// A new tile comes into sight, in the middle of a frame.
void readGround(benchmark::State& state) {
  const Traveller traveller;
  engine::advance(10'000);  // unpacked
  for (auto _ : state) {
    state.PauseTiming();
    main::biome->decodePos(Value::record({{"x", 15.5}, {"y", 8.5}}));
    state.ResumeTiming();
    main::biome->decode(36);
  }
}
BENCHMARK(readGround)->Unit(benchmark::kMillisecond);

// All lists of places, as the loading screen waits for them.
void buildWorld(benchmark::State& state) {
  const Traveller traveller;
  for (auto _ : state) {
    main::location.make();
    main::location->initAll();
  }
}
BENCHMARK(buildWorld)->Unit(benchmark::kMillisecond);

}  // namespace
}  // namespace vastel
