/*
 * Reads the shared constants from content at start and completes the survivor's looks for the map.
 * One start action makes the slot and the other fills it through initAll, which needs the slot
 * made first.
 */
#include "services/config/config.h"

#include "base/content.h"
#include "base/helpers.h"
#include "base/start_action.h"

namespace vastel {

const Value& MapPlayerConfig::getValue(Key a, Key b, Key c, Key d) const {
  return table["charTable"].get(a, b, c, d);
}

void MapPlayerConfig::initAll() {
  table = content("config/map_player");
  for (const auto& [id, entry] : table["charTable"]) {
    Value look = entry;
    glue3(look, Value::record({{"moveSequence", table["moveSequence"]}}));
    Value grounds = look.sub("biomeTable");
    if (!look["keepsColours"]) glue3(grounds, table["ground_default"]);
    // "default" has to lead the list: the grounds after it are filled from grounds["default"],
    // which takes in biome_default only in that first round.
    for (const Key ground : {"default", "water", "waterWinter", "forest", "miniloc"})
      glue3(grounds.sub(ground), ground == Key("default") ? table["biome_default"] : grounds["default"]);
  }
}

void Config::initAll() {
  game.table = content("config/game");
  online.table = content("config/online");
  editor.table = content("config/editor");
  map.table = content("config/map");
  mapPlayer.initAll();
}

static const StartAction configMade("3%", "config", [](StartPause) { main::config.make(); });
static const StartAction configFilled("3%", "config.initAll", [](StartPause) { main::config->initAll(); });

}  // namespace vastel
