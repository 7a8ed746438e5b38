#include <benchmark/benchmark.h>

#include "../fixture.h"
#include "../test_items.h"
#include "feast.h"
#include "rules/craft/craft.h"
#include "rules/craft/recipe.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/quests/quest.h"
#include "rules/survivor/game.h"

// What the list of recipes asks of the action engine, what an hour costs a hoarder, and the catalogue's
// start.
namespace vastel {
namespace {

// A survivor who has so many of every n-th item, in the backpack and on the ground.
class Hoarder : public HeadlessGame {
 public:
  Hoarder(int every, double quantity) {
    main::game->start({.isNew = true, .hardId = "easy"});
    int number = 0;
    for (const auto& [id, item] : main::itemlist->getAll())
      if (++number % every == 0)
        for (const bool isToDrop : {false, true})
          main::inventory->give({.id = id, .quantity = quantity, .notCheck = true}, isToDrop);
    main::inventory->afterAction();
  }
};

// With everything at hand each need is looked up; with a third of it most recipes are refused in words.
void checkAllRecipes(benchmark::State& state) {
  const Hoarder hoarder(static_cast<int>(state.range(0)), 10'000);
  if (state.range(1)) celebrateNewYear();
  for (auto _ : state)
    for (const Registry* book :
         {static_cast<Registry*>(main::recipe.get()), static_cast<Registry*>(main::cooking.get())})
      for (const auto& [id, recipe] : book->getAll())
        benchmark::DoNotOptimize(main::craft->check({.event = recipe}));
  state.counters["recipes"] = main::recipe->getAll().count() + main::cooking->getAll().count();
}
BENCHMARK(checkAllRecipes)
    ->ArgNames({"every", "season"})
    ->ArgsProduct({{1, 3}, {0, 1}})
    ->Unit(benchmark::kMillisecond);

// To be held against the above: all three triggers over all events.
void rollAllTriggers(benchmark::State& state) {
  const Hoarder hoarder(3, 10'000);
  main::randomEvent->initAll();
  for (auto _ : state) {
    for (const char* trigger : {"time", "afterSleep"})
      benchmark::DoNotOptimize(main::randomEvent->rollEvent(trigger, {}));
    benchmark::DoNotOptimize(main::randomEvent->getObjList(Value::record({{"trigger", "enterToArea"}})));
  }
  state.counters["events"] = main::randomEvent->getAll().count();
}
BENCHMARK(rollAllTriggers)->Unit(benchmark::kMillisecond);

// To be held against it too: thirty quests that each wait for something that the survivor lacks, beside all
// that may begin by themselves.
void verifyThirtyQuests(benchmark::State& state) {
  const Hoarder hoarder(3, 10'000);
  const char* waits[] = {R"(need= {{"wood", 1, true}, {"soap", 1e9, true}})", R"(placeId= "moscow")",
                         R"(needState= {{{"memory", "never"}, 1}})", R"(needKillUnit= {"rat", 5})"};
  for (int number = 0; number < 30; ++number) {
    const std::string id = "waiting" + std::to_string(number);
    main::quest->init(listOf("{id= \"" + id + "\", stepList= {{}, {" + waits[number % 4] + "}}}"));
    main::quest->addQuest({.id = id});
  }
  main::quest->verifyQuestAll();
  for (auto _ : state) main::quest->verifyQuestAll();
  state.counters["held"] = static_cast<double>(main::quest->getHaveInfoList(false).size());
}
BENCHMARK(verifyThirtyQuests)->Unit(benchmark::kMillisecond);

void hourOfAllThings(benchmark::State& state) {
  const Hoarder hoarder(3, 10);
  for (auto _ : state) main::craft->runAll({.eventName = "onehourpassed", .mult = 1e-5});
}
BENCHMARK(hourOfAllThings)->Unit(benchmark::kMillisecond);

void loadCatalogue(benchmark::State& state) {
  const HeadlessGame game;
  for (auto _ : state) {
    Itemlist& items = main::itemlist.make();
    items.initAll();
    items.tag.initAll();
    items.event.initAll();
    main::itemWorth->initAll();
  }
  state.counters["items"] = main::itemlist->getAll().count();
}
BENCHMARK(loadCatalogue)->Unit(benchmark::kMillisecond);

}  // namespace
}  // namespace vastel
