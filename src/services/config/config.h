#pragma once

#include "base/slot.h"
#include "base/value.h"

namespace vastel {

// One table of constants, read by key path: main::config->game.get("deathTable", "timeSkip").
class ConfigPart {
 public:
  const Value& get(Key a, Key b = {}, Key c = {}, Key d = {}, Key e = {}) const {
    return table.get(a, b, c, d, e);
  }
  Value table;
};

// How the travelling survivor looks on the map, by vehicle and ground.
class MapPlayerConfig : public ConfigPart {
 public:
  // Along a key path below `charTable`: ("raft", "biomeTable", "water").
  const Value& getValue(Key a, Key b = {}, Key c = {}, Key d = {}) const;
  // Loads the looks and completes each of them: its `default` from `biome_default`, its other grounds from
  // that.
  void initAll();
};

// The constants that several rooms share; each room keeps those of its own.
class Config {
 public:
  ConfigPart game;    // rules of survival, travel, death and new games
  ConfigPart online;  // limits of chat and gifts
  ConfigPart editor;  // what stats, armour and time are worth; categories of items
  ConfigPart map;     // measures of the world map
  MapPlayerConfig mapPlayer;
  ConfigPart seasonEvent;  // nothing so far
  void initAll();
};

namespace main {
inline Slot<Config> config;
}

}  // namespace vastel
