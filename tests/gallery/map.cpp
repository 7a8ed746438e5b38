/*
 * Starts a new game for each map page and draws the world map at a given zoom, in winter or with
 * the overview open. The weather message is a dialog alone and needs no game.
 */
#include "page.h"
#include "rules/survivor/game.h"
#include "screens/map/world_map.h"
#include "services/storage/cache.h"
#include "ui/layers.h"

// The country around the start of the game at every step of the zoom, under snow, and on the overview.
namespace {

using namespace vastel;

void show(int step, bool isWinter = false) {
  // drawPage has hidden these layers, so they are shown again here.
  for (const char* layer : {"map", "map_effect"}) main::graphic->visible(layer, true);
  main::game->start({.isNew = true, .hardId = "easy"});
  // Winter is set once the game has started and before the update that draws the map.
  if (isWinter) main::cache->edit("isWinter", true);
  worldMap().zoom(step);
  worldMap().update();
}

void showMessage() {
  main::interface->open(Value::record({{"id", "message_weather"},
                                       {"title", "Blizzard"},
                                       {"text", "Snow drives over the road. Find a roof before dark."}}));
}

// Far longer than the usual 500, to let the map come to rest.
constexpr double kSettled = 4000;
const GalleryPage pages[] = {
    {"map_1", [](engine::Group&) { show(1); }, kSettled},
    {"map_2", [](engine::Group&) { show(2); }, kSettled},
    {"map_3", [](engine::Group&) { show(3); }, kSettled},
    {"map_4", [](engine::Group&) { show(4); }, kSettled},
    {"map_5", [](engine::Group&) { show(5); }, kSettled},
    {"map_winter", [](engine::Group&) { show(4, true); }, kSettled},
    {"map_overview", [](engine::Group&) { show(2), worldMap().global.open(); }, kSettled},
    {"message_weather", [](engine::Group&) { showMessage(); }}};

}  // namespace
