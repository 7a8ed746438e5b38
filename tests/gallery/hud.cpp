/*
 * Fills the heads-up display with as much as it can show and draws it without the map. The first
 * page changes seasons, offers, character and cache, and then opens the navigator, which is
 * updated last. Two pages run the experience animation and differ in whether a level is gained;
 * the last one opens the hot bar's dialog for an item that isn't in the bar yet.
 */
#include "page.h"
#include "rules/season/season_event.h"
#include "rules/shop/offer.h"
#include "rules/shop/test_store.h"
#include "rules/survivor/character.h"
#include "services/storage/cache.h"
#include "ui/screen.h"

// What lies over the map when everything happens at once.
namespace vastel {
namespace {

// All of them at once, whatever the date.
void callSeasons() {
  for (const auto& [id, record] : main::seasonEvent->table) {
    // The dates are changed before start, so that neither the day of the run nor a random event
    // decides what is drawn.
    Value(record).set("dateStart", {}).set("setQuestStep", {}).set("runRandomEvent", {});
    Value(record).set("dateEnd", Value::record({{"year", 2100}, {"month", 1}, {"day", 1}}));
    Season(record).start();
    Season(record).addExp(50);
  }
  main::seasonEvent->getSeason("halloween").levelUp();
}

void offerSomething() {
  useTestStore({});
  for (const Key id : {"chopper_10", "backpack_3"}) main::offer->add(main::offer->get(id));
}

const GalleryPage over("hud_over_map", [](engine::Group&) {
  callSeasons();
  offerSomething();
  main::character->edit("hp", 5);
  main::character->edit("diseaseList", Value::table());
  for (const Key trouble : {Key("isSlightlyOverload"), Key("isLoadTexture"), Key("warningDiseaseId")})
    main::cache->edit(trouble, true);
  main::cache->edit("current_car_dep", 85);
  main::cache->edit("current_fuel", "gas");
  main::interface->open("game_navigator");
  main::interface->update("game_navigator");
});

// Experience counts 100 to a level here: 22 with 0.3 gives expOld = 2230, and expNew = 2270 is
// level 22 with 0.7. Change levelNum, progressNew and expNew together.
void gain(double levelOld, double progressOld) {
  main::interface->open("game_navigator");
  main::animation->run(Value::record({{"id", "exp_add"},
                                      {"expValue", 12345},
                                      {"expOld", 100 * (levelOld + progressOld)},
                                      {"expNew", 2270},
                                      {"levelOld", levelOld},
                                      {"levelNum", 22},
                                      {"progressOld", progressOld},
                                      {"progressNew", 0.7}}));
}
const GalleryPage gained(
    "exp_add", [](engine::Group&) { gain(22, 0.3); }, 2000);
// Starts at 2050, two levels lower, and is taken earlier than the page above, at 1200 instead of
// 2000.
const GalleryPage levelled(
    "exp_add_levels", [](engine::Group&) { gain(20, 0.5); }, 1200);

const GalleryPage hotBar("hotbar_item", [](engine::Group&) {
  const auto slot = [](const char* id) { return Value::record({{"id", id}}); };
  main::character->edit("hotBarList", Value::list({slot("knife"), slot("bottled_water"), slot("bint")}));
  main::interface->open("hotbar_item", Value::record({{"itemObj", slot("pasta")}}));
});

}  // namespace
}  // namespace vastel
