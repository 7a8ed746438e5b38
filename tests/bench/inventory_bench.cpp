/*
 * Times single actions on item screens that hold a great many stacks. A run opens a game, lets
 * hoard fill it, opens the screen and draws one frame before the clock starts, then repeats its
 * action; showStacks takes that action as a function, while openBuyer has its own loop.
 * companionsDay shares only the opening of the game and draws nothing inside its loop.
 */
#include <GLES3/gl3.h>
#include <benchmark/benchmark.h>

#include "engine/window.h"
#include "failure.h"
#include "feast.h"
#include "open_game.h"
#include "rules/allies/ally.h"
#include "rules/bases/trade.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/survivor/character.h"
#include "ui/screen.h"

// A hoarder's backpack of 300 stacks and a ground with 3,000 pieces: opening, paging and choosing a stack.
// Each is measured alone and with the frame that shows it.
namespace vastel {
namespace {

void hoard() {
  int stacks = 0;
  for (const auto& [id, item] : main::itemlist->getAll()) {
    if (!main::itemlist->checkDropAll(item) || item["alwaysOnDrop"] || item["isCurrency"] || item["isSymbol"])
      continue;
    // Each chosen item is given twice, once with isToDrop false and once true, so both lists grow
    // from the same kinds.
    for (const bool isToDrop : {false, true})
      main::inventory->give({.id = id, .quantity = 10, .depreciation = 20, .notCheck = true}, isToDrop);
    // Counts kinds, not calls to give: 300 kinds make 600 calls. A shorter catalogue simply ends
    // the loop earlier.
    if (++stacks == 300) break;
  }
  main::inventory->afterAction();
}

void showStacks(benchmark::State& state, Key id, void (*step)(Screen& grid), bool isFeast = false) {
  const OpenGame game("middle");
  if (!game.trouble.empty()) return fail(state, game.trouble);
  hoard();
  if (isFeast) celebrateNewYear();
  screens().openCategory(id, id);
  engine::drawFrame(true);
  for (auto _ : state) {
    // The screen is looked up anew each round, because reopen closes it and opens it again.
    step(*screens().screen(id));
    if (state.range(0) == 0) continue;
    engine::drawFrame();
    // Waits until the graphics commands are carried out; otherwise only handing them over would be
    // timed.
    glFinish();
  }
}

void reopen(Screen& grid) {
  screens().closeAllCategories();
  screens().openCategory(grid.definition.id, grid.definition.id);
}
void turnPage(Screen& grid) { main::button->run(grid["arrowRight"]); }
void chooseNext(Screen& grid) {
  static int place = 0;
  // The index runs from 1 to 20: place 1 gives 2, place 19 gives 20, place 20 gives 1. As place is
  // static, later runs carry on where the last one stopped.
  const Value stack = Value::record({{"itemObj", main::itemlist->get(grid("itemList")[++place % 20 + 1])}});
  grid.update(stack);
  main::interface->open("item", stack);
}

// The buyer lists all of the same backpack that he takes, and shows a page of it.
void openBuyer(benchmark::State& state) {
  const OpenGame game("middle");
  if (!game.trouble.empty()) return fail(state, game.trouble);
  hoard();
  main::baseNpc->updateObj(main::baseNpc->getBase("base_tver"));
  const Value buyer = Value::record({{"buyerObj", main::buyer->get("buyer_tver")}});
  // Opened once beforehand, so that the first round already has a screen to remove and the first
  // opening stays untimed.
  main::interface->open("npc_buyer", buyer);
  engine::drawFrame(true);
  for (auto _ : state) {
    screens().remove("npc_buyer");
    main::interface->open("npc_buyer", buyer);
    if (state.range(0) == 0) continue;
    engine::drawFrame();
    glFinish();
  }
}

void bothWays(benchmark::internal::Benchmark* each) {
  each->ArgName("drawn")->Arg(0)->Arg(1)->Unit(benchmark::kMillisecond)->UseRealTime();
}
BENCHMARK_CAPTURE(showStacks, openBackpack, "inventory", reopen)->Apply(bothWays);
BENCHMARK_CAPTURE(showStacks, openBackpackInSeason, "inventory", reopen, true)->Apply(bothWays);
BENCHMARK(openBuyer)->Apply(bothWays);
BENCHMARK_CAPTURE(showStacks, pageBackpack, "inventory", turnPage)->Apply(bothWays);
BENCHMARK_CAPTURE(showStacks, chooseStack, "inventory", chooseNext)->Apply(bothWays);
BENCHMARK_CAPTURE(showStacks, openGround, "droplist", reopen)->Apply(bothWays);
BENCHMARK_CAPTURE(showStacks, pageGround, "droplist", turnPage)->Apply(bothWays);

// To be held against opening the backpack: a day in steps of a minute, while two heal and three are on
// errands.
void companionsDay(benchmark::State& state) {
  const OpenGame game("middle");
  if (!game.trouble.empty()) return fail(state, game.trouble);
  for (const auto& [id, kind] : main::ally->getAll()) main::ally->add({.id = id});
  for (auto _ : state) {
    for (Value info : main::ally->getHaveInfoList()) info.set("hp", 30).set("food", 100);
    main::ally->command.run("raven", "raven_search_component");
    main::ally->command.run("wolf", "wolf_hunt");
    main::ally->command.run("polar_fox", "polar_fox_stash");
    // 1,440 steps of 60 seconds make one iteration a full day; the clock moves on before the
    // companions' tick.
    for (int minute = 0; minute < 24 * 60; ++minute) {
      main::character->edit("seconds", 60, "+");
      main::ally->tick(60);
    }
  }
}
BENCHMARK(companionsDay)->Unit(benchmark::kMillisecond)->UseRealTime();

}  // namespace
}  // namespace vastel
