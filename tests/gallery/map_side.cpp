#include <cmath>

#include "config/config.h"
#include "engine/time.h"
#include "page.h"
#include "storage/cache.h"
#include "storage/setting.h"
#include "ui/catalogue.h"
#include "ui/layers.h"
#include "ui/screen_effect.h"
#include "world/calculate.h"
#include "world/character.h"

// What lies over the map: each over the same piece of land.
namespace vastel {
namespace {

using engine::Group;

struct State {
  double hour = 12;
  double carriedLight = 0, health = 100;
  const char* weather = "";
  const char* quality = "high";
};

// Lays the land below the effects and shows it as it is at such a moment.
void show(const State& state) {
  Group* map = main::graphic->getLayer("map");
  main::graphic->visible("map_effect", true);
  map->removeChildren();
  obj::create({.parent = map, .width = SW, .height = SH, .color = "white", .texture = "land"});
  main::setting->edit("graphic", state.quality);
  main::cache->edit("mapCloudZoom", 0.1);
  main::cache->edit({"perk", "effect", "heroLight"}, state.carriedLight);
  const double start = std::fmod(main::config->game.get("startGameTime").number(), 86400);
  main::character->edit("seconds", 86400 - start + state.hour * 3600);
  main::character->edit("hp", state.health);
  main::character->edit("weather", *state.weather ? Value::record({{"id", state.weather}}) : Value());
  main::calculate->clearAll();
  screenEffects().updateLight(0);
  for (int i = 0; i < 4; ++i) {
    screenEffects().tick10();
    engine::advance(1100);
  }
}

const GalleryPage day("over_map_day", [](Group&) { show({}); });
const GalleryPage clouds("over_map_clouds", [](Group&) { show({.quality = "ultra"}); });
const GalleryPage dusk("over_map_dusk", [](Group&) { show({.hour = 20}); });
const GalleryPage night("over_map_night", [](Group&) { show({.hour = 1}); });
const GalleryPage light("over_map_light", [](Group&) { show({.hour = 1, .carriedLight = 1}); });
const GalleryPage blood("over_map_blood", [](Group&) { show({.health = 15}); });
const GalleryPage rain("weather_rain", [](Group&) { show({.weather = "rain"}); });
const GalleryPage fog("weather_fog", [](Group&) { show({.weather = "fog"}); });
const GalleryPage dust("weather_dust", [](Group&) { show({.weather = "dust_storm"}); });
const GalleryPage snow("weather_snow", [](Group&) { show({.weather = "snowfall"}); });
const GalleryPage aurora("weather_aurora", [](Group&) { show({.weather = "aurora"}); });

}  // namespace
}  // namespace vastel
