#include <benchmark/benchmark.h>

#include "../screens/shown_game.h"
#include "rules/level/level.h"
#include "rules/shop/shop.h"
#include "rules/survivor/game.h"

// The shop's fullest page, the weapons of a late game, without drawing. A frame has 33 ms.
namespace vastel {
namespace {

class Customer : public ShownGame {
 public:
  Customer() {
    main::game->start({.isNew = true, .hardId = "easy"});
    main::level->editHeroValue("level", 90);
    main::shop->updateCategoryAll();
  }
  // With all its cards, which in the game are spread over ten frames.
  static void openWeapons() {
    main::interface->open("shop", Value::record({{"categoryId", "weapon"}}));
    engine::advance(330);
  }
};

void openFullestShopPage(benchmark::State& state) {
  const Customer customer;
  for (auto _ : state) {
    Customer::openWeapons();
    state.counters["cards"] = Customer::screen("shop")("panelTable").count();
    main::interface->close("shop");
  }
}
BENCHMARK(openFullestShopPage)->Unit(benchmark::kMillisecond);

void refreshShopPage(benchmark::State& state) {
  const Customer customer;
  Customer::openWeapons();
  for (auto _ : state) main::interface->update("shop");
}
BENCHMARK(refreshShopPage)->Unit(benchmark::kMillisecond);

}  // namespace
}  // namespace vastel
