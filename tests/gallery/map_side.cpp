/*
 * Draws light, weather, clouds and injury over one fixed piece of land, so that the pages differ
 * by the effect alone. A page gives a State, with defaults for what it doesn't name; show writes
 * it into settings, cache and character, then lets the screen effects run for a while.
 */
#include <cmath>

#include "engine/time.h"
#include "page.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "screens/common/screen_effect.h"
#include "services/config/config.h"
#include "services/storage/cache.h"
#include "services/storage/setting.h"
#include "ui/catalogue.h"
#include "ui/layers.h"

// What lies over the map: each over the same piece of land.
namespace vastel {
namespace {

using engine::Group;

// The pages name these fields in designated initialisers, which must keep the order of the
// declaration.
struct State {
  double hour = 12;
  double carriedLight = 0, health = 100;
  const char* weather = "";
  const char* quality = "high";
};

// Lays the land below the effects and shows it as it is at such a moment.
void show(Group& page, const State& state) {
  // The other layer, "map", stays hidden as drawPage left it; the land below takes its place.
  main::graphic->visible("map_effect", true);
  obj::create({.parent = &page,
               .width = SW,
               .height = SH,
               .x = SW / 2,
               .y = SH / 2,
               .color = "white",
               .texture = "land"});
  main::setting->edit("graphic", state.quality);
  main::cache->edit("mapCloudZoom", 0.1);
  // The game's seconds count from startGameTime, so its time of day is taken off again. With a
  // start at 8:00 and hour 20: 86400 - 28800 + 72000 = 129600, which is 20:00 on the next day. The
  // added day keeps the result above zero for early hours.
  const double start = std::fmod(main::config->game.get("startGameTime").number(), 86400);
  main::character->edit("seconds", 86400 - start + state.hour * 3600);
  main::character->edit("hp", state.health);
  // An empty string stands for no weather, which the character holds as an empty value.
  main::character->edit("weather", *state.weather ? Value::record({{"id", state.weather}}) : Value());
  main::calculate->clearAll();
  main::cache->edit({"itemEffect", "heroLight"}, state.carriedLight);
  screenEffects().updateLight(0);
  // Four rounds of tick and time, 4400 in all, let gradual changes build up before the picture.
  for (int i = 0; i < 4; ++i) {
    screenEffects().tick10();
    engine::advance(1100);
  }
}

const GalleryPage day("over_map_day", [](Group& page) { show(page, {}); });
const GalleryPage clouds("over_map_clouds", [](Group& page) { show(page, {.quality = "ultra"}); });
const GalleryPage dusk("over_map_dusk", [](Group& page) { show(page, {.hour = 20}); });
const GalleryPage night("over_map_night", [](Group& page) { show(page, {.hour = 1}); });
const GalleryPage light("over_map_light", [](Group& page) { show(page, {.hour = 1, .carriedLight = 1}); });
const GalleryPage blood("over_map_blood", [](Group& page) { show(page, {.health = 15}); });
const GalleryPage rain("weather_rain", [](Group& page) { show(page, {.weather = "rain"}); });
const GalleryPage fog("weather_fog", [](Group& page) { show(page, {.weather = "fog"}); });
const GalleryPage dust("weather_dust", [](Group& page) { show(page, {.weather = "dust_storm"}); });
const GalleryPage snow("weather_snow", [](Group& page) { show(page, {.weather = "snowfall"}); });
const GalleryPage aurora("weather_aurora", [](Group& page) { show(page, {.weather = "aurora"}); });

}  // namespace
}  // namespace vastel
