/*
 * Reports the survivor's place to the server and turns the places it reports back into the list of
 * players around him. Each event first renews the known players, then measures all of them against
 * where the survivor stands now, forgets those a tile or more away, and publishes the nearest.
 * Both directions need a connection; clean() empties the known players and the list together.
 */
#include "rules/online/location.h"

#include <cmath>

#include "base/constants.h"
#include "base/helpers.h"
#include "base/json.h"
#include "base/presentation.h"
#include "base/text.h"
#include "engine/text_layout.h"
#include "rules/account/multiplayer.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/items/equipment.h"
#include "rules/online/names.h"
#include "rules/season/season_event.h"
#include "rules/survivor/character.h"

namespace vastel {

using namespace protocol;

namespace {

constexpr double kNearby = 1;  // tiles
constexpr int kShortName = 12;
// A bound on the known players: once it is reached, newcomers are passed over, but those already
// known are still renewed.
constexpr size_t kMostKnown = 200;  // the server tells of the nearest 100

int getLimit() { return TEST_BUILD ? 100 : 20; }

Value toPlayer(const NetPlayersLocationParam& seen) {
  const std::string name = seen.name.empty() ? tr("survivor") : shownName(seen.name);
  Value info = fromForeignJson(seen.info);
  // The info comes from another player's game. Anything but a table, or a table with list entries,
  // is replaced by an empty one before the armor lookups get it.
  if (!info.isTable() || info.length() > 0) info = Value::table();
  const Value armor = main::itemlist->table[seen.armorId];
  const Value icon = main::itemlist->getArmorIcon(armor, info);
  return Value::record({{"id", seen.userId},
                        {"userId", seen.userId},
                        {"name", name},
                        {"nameShort", engine::textPart(name, 1, kShortName)},
                        {"info", info},
                        {"armorId", seen.armorId},
                        {"armorIcon", icon ? icon : Value(NetLocationController::kNakedIcon)},
                        {"armorAnimationData", main::itemlist->getArmorAnimationData(armor, info)},
                        {"x", seen.positionX},
                        {"y", seen.positionY}});
}

// The map is otherwise drawn only when the survivor does something. A battle has cleared it away.
void publish(const Value& players) {
  // Read before the edit, so that the map is also redrawn when the last player has just gone.
  // Empty after empty draws nothing.
  const bool wasAnybody = main::server->get("playerList").length() > 0;
  main::server->edit("playerList", players);
  if ((wasAnybody || players.length() > 0) && !main::interface->isOpen("battle_ui")) main::map->update();
}

}  // namespace

NetLocationController::NetLocationController(QalEngine& engine) : engine_(engine) {
  engine.addEventListener<NetPlayersLocationEvent>(
      [this](const NetPlayersLocationEvent& event) { onLocations(event); });
}

void NetLocationController::sendHeroLocation() {
  if (!main::multiplayer->isConnected()) return;
  Value info = Value::table();
  for (const Key season : {"halloween", "new_year"})
    info.set(season, main::seasonEvent->getItemLevel(season));
  const Value position = main::character->get("position");
  // Caps are held to 0 to INT32_MAX because a larger number would overflow the cast to int.
  engine_.sendRequest(
      NetSendLocationRequest{.positionX = static_cast<float>(position["x"].number()),
                             .positionY = static_cast<float>(position["y"].number()),
                             .caps = static_cast<int>(math2::limit(main::profile->getCaps(), 0, INT32_MAX)),
                             .armorId = main::equipment->getIconArmorObj()["id"].str(),
                             .info = toJson(info)});
}

void NetLocationController::clean() {
  playersLocation_.clear();
  publish(Value::table());
}

void NetLocationController::onLocations(const NetPlayersLocationEvent& event) {
  if (!main::multiplayer->isConnected()) return;
  for (const NetPlayersLocationParam& seen : event.players)
    if (seen.userId > 0 && seen.userId != main::multiplayer->userId &&
        (playersLocation_.size() < kMostKnown || playersLocation_.contains(seen.userId)))
      playersLocation_[seen.userId] = toPlayer(seen);

  // Those whom this event doesn't name are measured too, by their last known place, since the
  // survivor may have moved.
  const Value here = main::character->get("position");
  Value nearby = Value::table();
  for (auto known = playersLocation_.begin(); known != playersLocation_.end();) {
    Value& player = known->second;
    // Someone half a tile off on both axes is about 0.71 away and stays; someone a whole tile off
    // on one axis is 1 away and goes.
    const double distance =
        std::hypot(player["x"].number() - here["x"].number(), player["y"].number() - here["y"].number());
    const bool isNearby = distance < kNearby;  // which a place that is no number never is
    if (isNearby) nearby.push(player.set("distance", distance));
    known = isNearby ? std::next(known) : playersLocation_.erase(known);
  }
  Table& list = *nearby.tableOrNull();
  // The list is sorted before it is cut, so what falls off its end is the farthest.
  list.sort([](const Value& a, const Value& b) { return a["distance"].number() < b["distance"].number(); });
  while (list.length() > getLimit()) list.removeAt(list.length());
  publish(nearby);
}

}  // namespace vastel
