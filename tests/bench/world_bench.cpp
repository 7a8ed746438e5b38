#include <benchmark/benchmark.h>

#include "../fixture.h"
#include "storage/cache.h"
#include "world/character.h"
#include "world/game.h"

// What the rules cost without a screen: a game day on the road, and one firing of the master timer.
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

}  // namespace
}  // namespace vastel
