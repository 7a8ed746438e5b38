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

// Lays the land below the effects and sets the state in which they are drawn.
void show(const char* quality, double daylight, double carriedLight, double health,
          const Value& weather = {}) {
  Group* map = main::graphic->getLayer("map");
  map->removeChildren();
  obj::create({.parent = map, .width = SW, .height = SH, .color = "white", .texture = "land"});
  main::setting->edit("graphic", quality);
  main::cache->edit("mapCloudZoom", 0.1);
  main::cache->edit({"perk", "effect", "heroLight"}, carriedLight);
  main::cache->edit({"weather", "effect", "timeLight"}, daylight);
  main::calculate->clearAll();
  main::character->edit("hp", health);
  main::character->edit("weather", weather ? Value::record({{"id", weather}}) : Value());
  screenEffects().updateLight(0);
  screenEffects().tick10();
}

const GalleryPage day(
    "over_map_day", [](Group&) { show("ultra", 1, 0, 100); }, 2500);
const GalleryPage dusk(
    "over_map_dusk", [](Group&) { show("high", 0.4, 0, 100); }, 2500);
const GalleryPage night(
    "over_map_night", [](Group&) { show("high", 0.01, 0, 100); }, 2500);
const GalleryPage light(
    "over_map_light", [](Group&) { show("high", 0.01, 1, 100); }, 2500);
const GalleryPage blood(
    "over_map_blood", [](Group&) { show("high", 1, 0, 15); }, 2500);

}  // namespace
}  // namespace vastel
