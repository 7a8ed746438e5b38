#pragma once

#include <map>

#include "base/value.h"
#include "protocol/qal_engine.h"

namespace vastel {

// Tells the game server where the survivor is, and keeps the `playerList` of main::server: the others within
// a tile, the nearest first, each {id, userId, name, nameShort, info, armorId, armorIcon, armorAnimationData,
// x, y, distance}.
class NetLocationController {
 public:
  explicit NetLocationController(protocol::QalEngine& engine);
  void sendHeroLocation();
  void clean();

  // The face of a player who wears nothing that shows.
  static constexpr const char* kNakedIcon = "image/battle/unit_icon/player/naked.png";

 private:
  void onLocations(const protocol::NetPlayersLocationEvent& event);
  protocol::QalEngine& engine_;
  std::map<int, Value> playersLocation_;  // by user id
};

}  // namespace vastel
