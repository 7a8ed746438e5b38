#pragma once

#include <map>

#include "engine/transition.h"
#include "screens/map/keyed_timers.h"
#include "ui/widget.h"

namespace vastel {

class WorldMap;

// The other players nearby, as the game server reports them: a face and a name each, gliding to where they
// were last seen.
class OnlinePlayers {
 public:
  explicit OnlinePlayers(WorldMap& map) : map_(map) {}

  // Makes, refreshes and removes the markers for the present list.
  void updateOnline(double scale);
  void resizeAll(double scale);
  engine::Group* getObj(Key userId) const;

  // What the map remembers of a marker.
  struct Marker {
    Widget group;       // with `bg`, `bgName`, `name`, `img`
    double height = 0;  // its own, without the fireworks that may go off over it
    std::string armorIconOld;
    double x2 = 0, y2 = 0;  // where it last came to rest, in tiles
    engine::Transition transObj;
  };
  Marker create(const Value& player) const;
  void update(const Value& player, Marker& marker, double scale) const;
  void move(const Value& player, Marker& marker) const;

 private:
  void resize(const Marker& marker, double scale) const;
  WorldMap& map_;
  std::map<Key, std::unique_ptr<Marker>> playerObj_;
  KeyedTimers coming_;
};

}  // namespace vastel
