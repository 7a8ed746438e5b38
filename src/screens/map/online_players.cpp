/*
 * Turns the server's player list into markers on the map. updateOnline() refreshes the markers it
 * knows, plans new ones a little apart in coming_ and removes those whose player is no longer
 * listed. A planned call creates the marker and then updates it, which sets its face, name, colour
 * and size and ends in move(). A marker remembers where it last came to rest, and move() compares
 * the reported position with that to choose between gliding and fading.
 */
#include "screens/map/online_players.h"

#include <set>

#include "rules/account/server.h"
#include "screens/map/world_map.h"

namespace vastel {

using engine::Easing;
using engine::Property;

namespace {

constexpr double kTile = WorldMap::kTile;
constexpr double kSide = 256;  // of a marker, in its own units

// How long a marker glides: slower for a step than for a ride.
double glideTime(double distance) {
  // The pace is in milliseconds for each 0.002 tiles. A distance of 0.01 takes 5 * 800 = 4000, one
  // of 0.05 takes 25 * 400 = 10000, and one of 0.08 takes 40 * 200 = 8000.
  const double pace = distance <= 0.01 ? 800 : distance <= 0.05 ? 400 : 200;
  return distance / 0.002 * pace;
}

}  // namespace

// Gives null for a player who isn't listed and also for one whose marker is still waiting in
// coming_.
engine::Group* OnlinePlayers::getObj(Key userId) const {
  const auto found = playerObj_.find(userId);
  return found == playerObj_.end() ? nullptr : found->second->group.as<engine::Group>();
}

void OnlinePlayers::updateOnline(double scale) {
  constexpr double kApart = 50;  // milliseconds from one new marker to the next
  std::set<Key> listed;
  double delay = 0;
  const Value list = main::server->get("playerList");
  for (const Value& player : list.items()) {
    const Key id(player["id"]);
    listed.insert(id);
    if (const auto known = playerObj_.find(id); known != playerObj_.end()) {
      update(player, *known->second, scale);
    } else if (!coming_.has(id)) {
      // The delay grows for newly planned markers alone: three newcomers appear after 50, 100 and
      // 150 milliseconds. The record is the one from this list, but the scale is read when the
      // call runs, since the map may have been zoomed by then.
      coming_.plan(id, delay += kApart, [this, id, player] {
        // The marker gets its lasting address before update() runs, because the transition that
        // move() starts keeps a reference to it.
        playerObj_[id] = std::make_unique<Marker>(create(player));
        update(player, *playerObj_[id], map_.scale());
      });
    }
  }
  // A player who left before his marker was made must not get one afterwards.
  coming_.cancelIf([&](Key id) { return !listed.contains(id); });
  std::erase_if(playerObj_, [&](const auto& entry) {
    if (listed.contains(entry.first)) return false;
    entry.second->group.remove();
    return true;
  });
}

void OnlinePlayers::resizeAll(double scale) {
  for (const auto& [id, marker] : playerObj_) resize(*marker, scale);
}

void OnlinePlayers::resize(const Marker& marker, double scale) const {
  // Dividing by the marker's own height brings it to 0.28 SHK over the map's object scale,
  // whatever units it was laid out in.
  marker.group->xScale = marker.group->yScale =
      SHK * 0.28 / map_.getObjScale(scale, "playerZoomLimit") / marker.height;
}

OnlinePlayers::Marker OnlinePlayers::create(const Value& player) const {
  Marker marker;
  marker.group = obj::create({.parent = engine::Ref(map_.layer("online")), .group = true});
  obj::create({.parent = marker.group, .width = 3 * kSide, .height = kSide, .isVisible = Choice::no});
  const Widget bg = obj::create({.id = "bg",
                                 .parent = marker.group,
                                 .image = "image/character/bg.png",
                                 .width = kSide,
                                 .color = "beige"});
  const Widget plate = obj::create(
      {.id = "bgName", .parent = marker.group, .image = "image/character/title_bg.png", .alpha = 0.7});
  plate->setSize(3 * kSide, 0.75 * kSide);
  plate->y = bg.getHeight() / 2 + 0.27 * plate.getHeight();
  obj::create({.id = "name",
               .parent = marker.group,
               .text = player["nameShort"].str(),
               .y = plate->y(),
               .color = "beige",
               .fontSize = 0.32 * kSide,
               .widthMax = 2 * kSide});
  // Measured before the face and its animation are added, so that neither changes the size that
  // resize() works out later.
  marker.height = marker.group->height();
  return marker;
}

void OnlinePlayers::update(const Value& player, Marker& marker, double scale) const {
  constexpr double kBeside = 0.015;
  const Widget& group = marker.group;
  const auto here = WorldMap::survivor();
  // Without a survivor on the map nobody counts as near.
  const bool isNear =
      here && geometry2::getDistance(here->x, here->y, player["x"].number(), player["y"].number()) <= kBeside;
  const std::string face = player["armorIcon"].str();
  // The picture is replaced when the face changes or is missing. The animation, in contrast, is
  // removed and started again on each update.
  if (!group.find("img") || face != marker.armorIconOld) {
    group.find("img").remove();
    obj::create({.id = "img", .parent = group, .image = face, .width = 0.79 * kSide});
    marker.armorIconOld = face;
  }
  group.find("armorAnimObj").remove();
  if (const Value& animation = player["armorAnimationData"])
    main::animation->run(Value::record({{"id", animation["id"]},
                                        {"isIcon", true},
                                        {"iconGroup", group.asValue()},
                                        {"animationInfo", animation}}));
  group["name"].setText(player["nameShort"]);
  // The plate follows the name, with 64 units to spare on either side.
  group["bgName"]->setSize(group["name"].getWidth() + 128, group["bgName"]->height());
  for (const Key part : {Key("img"), Key("name"), Key("bg")})
    group[part].setFillColor(isNear ? Paint("player_party") : Paint("beige"));
  resize(marker, scale);
  move(player, marker);
}

void OnlinePlayers::move(const Value& player, Marker& marker) const {
  const double x = player["x"].number(), y = player["y"].number();
  // A report that comes during a transition is passed over, but not lost: the resting place is set
  // on arrival, so the next update still sees the difference and moves on from there.
  if ((marker.x2 == x && marker.y2 == y) || marker.transObj.isActive()) return;
  engine::Display& group = *marker.group.display();
  const double distance = geometry2::getDistance(marker.x2, marker.y2, x, y);
  // The drawn delay keeps markers updated together from all setting off at once.
  const double delay = 200 * static_cast<double>(chance::looks.draw(10));
  const auto arrive = [&marker, x, y] { marker.x2 = x, marker.y2 = y; };
  // Short ways are glided, others are crossed unseen. A new marker rests at 0, 0, so it usually
  // fades out there and fades in at its real place.
  if (distance < 0.1) {
    marker.transObj = engine::transit(
        group, {{Property::x, x * kTile}, {Property::y, y * kTile}},
        {.time = glideTime(distance), .delay = delay, .easing = Easing::inQuad, .onComplete = arrive});
    return;
  }
  constexpr double kFade = 1000;
  marker.transObj = engine::transit(group, {{Property::alpha, 0}},
                                    {.time = kFade, .delay = delay, .onComplete = [&group, arrive, x, y] {
                                       // The position is changed while the marker is fully
                                       // transparent, between the two fades.
                                       arrive();
                                       group.x = x * kTile;
                                       group.y = y * kTile;
                                       engine::transit(group, {{Property::alpha, 1}}, {.time = kFade});
                                     }});
}

}  // namespace vastel
