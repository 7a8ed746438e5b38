/*
 * Keeps the cache in step with where the survivor stands, and runs what follows from a change of
 * place or ground. whereIAm stores tile, area, zone and biome, then hands the old and new state to
 * changeLocation, which leaves one place, enters the other and adapts to the ground. Visits are
 * tied together by locationTime: leaving stamps it, and entering makes up for the time since.
 * skipTime reads the area from the cache, so that has to be up to date before a place is entered.
 */
#include <cmath>

#include "base/constants.h"
#include "base/geometry.h"
#include "base/helpers.h"
#include "base/presentation.h"
#include "base/text.h"
#include "rules/account/trackers.h"
#include "rules/craft/craft.h"
#include "rules/events/random_event.h"
#include "rules/explore/towns/miniloc.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/land/biome.h"
#include "rules/land/tile.h"
#include "rules/places/location.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "services/config/config.h"
#include "services/storage/cache.h"

// Where the survivor is, and what entering and leaving places does.
namespace vastel {

using geometry2::Point;
using geometry2::pointOf;

namespace {

constexpr double kHour = 3600;
constexpr double kDeepWater = 95;  // percent of the speed; nobody sets out into that

double measure(Key key) { return main::config->map.get(key).number(); }
double distance(Point a, Point b) { return geometry2::getDistance(a.x, a.y, b.x, b.y); }
Point ahead(Point from, double way, double angle) {
  return {from.x + way * std::cos(angle), from.y + way * std::sin(angle)};
}

Value parentOf(const Value& place) { return main::location->getAll()[place["parentId"]]; }
// The town that a place is or stands in.
Value cityOf(const Value& place) {
  // The parent can be something other than a town, so its kind is checked as well, and the answer
  // may be empty.
  const Value city = kindOf(place) == CITY ? place : parentOf(place);
  return kindOf(city) == CITY ? city : Value();
}
// What lies on the ground of a place; nothing where nothing ever lay.
const Value& groundOf(const Value& place) { return main::character->get("droplist")[place["id"]]; }

// Only one town at a time has its building sites laid out.
void layOutCity(const Value& place, Point survivor) {
  Miniloc& miniloc = *main::miniloc;
  const Value old = main::game->get("cityMiniloc", "obj"), city = cityOf(place);
  const bool isNew = city && city["id"] != old["id"];
  // The margin keeps a town laid out a little beyond its edge: a size of 0.1 gives 0.058, so a
  // step outside and back rebuilds nothing. Entering another town removes the old one at any
  // distance.
  const double edge = old["size"].number() / 2 + 0.008;
  const bool isLeft = old && (isNew || distance(pointOf(old), survivor) >= edge);
  // Has to come before createMinilocCity, or the sites of two towns would be laid out together.
  if (isLeft) miniloc.removeMinilocCity(old);
  if (isLeft || isNew) main::cache->edit("isUpdateCity", true);
  if (!isNew) return;
  miniloc.createMinilocCity(city);
  miniloc.respawnMinilocCity(city);
}

}  // namespace

void Character::whereIAm() {
  const Value position = get("position");
  const Point point = pointOf(position);
  const Value tile = main::tile->get(Tile::getIdForXY(point.x, point.y));
  // Leaves before the cache is written, so the last known place stays there.
  if (!position || !tile) return;
  // Read now because the same entries are overwritten below, and changeLocation needs both states.
  const Value oldPlace = main::cache->get("area"), oldBiome = main::cache->get("biome");
  Value place = main::location->getLastLocationByXY(point.x, point.y);
  layOutCity(place, point);
  main::biome->verifyBiomeXY(point.x, point.y);
  if (kindOf(place) == CITY && place["mini_count"])
    if (const Value site = Miniloc::getObjByXY(place, point)) place = site;
  const Value biome = main::biome->get(main::biome->getAccurateId(point.x, point.y));
  const Value& zoneLevel = tile["zoneLevel"];
  // The cache is filled before changeLocation runs, because updateRadiation and skipTime take the
  // place from there.
  main::cache->edit("tile", tile);
  main::cache->edit("zoneLevel", zoneLevel);
  main::cache->edit("area", place);
  main::cache->edit("areaParent", parentOf(place));
  main::cache->edit("zone", main::location->getZoneByXY(point.x, point.y));
  main::cache->edit("biome", biome);
  updateRadiation();
  // When a game goes on he has been here all the while, also through the nights that he slept.
  if (!oldBiome && get("locationTime")[place["id"]]) exitFromArea(place);
  // Moving about within one place stops here, even across biomes. In the open there is no place to
  // compare, so changeLocation is called each time and compares the ids itself. Without an old
  // biome the new one is passed twice, so that no change of ground is seen.
  if (biome && !(place && place["id"] == oldPlace["id"]))
    changeLocation(oldPlace, oldBiome ? oldBiome : biome, place, biome);
}

// Works from the cache alone, so it can be repeated without finding the place again. A missing
// zone level counts as 1.
void Character::updateRadiation() {
  const Value place = main::cache->get("area"), biome = main::cache->get("biome");
  const int zoneLevel = main::cache->get("zoneLevel").whole(1);
  main::cache->edit("radiation", main::location->getRadiationAll(place, biome, zoneLevel));
}

void Character::changeLocation(const Value& oldPlace, const Value& oldBiome, const Value& place,
                               const Value& biome) {
  const bool isOtherPlace = oldPlace["id"] != place["id"], isOtherBiome = oldBiome["id"] != biome["id"];
  if (isOtherPlace) main::inventory->updateMatrixDrop();
  // Fires and fridges on the ground change what the survivor can do.
  if (groundOf(oldPlace) || groundOf(place)) main::calculate->clearAll();
  // The old place is stamped before the new one is entered. Either may be empty, and then its call
  // does nothing.
  exitFromArea(oldPlace);
  enterToArea(place);
  if (isOtherPlace)
    for (const Key screen : {Key("area"), Key("droplist")}) main::interface->update(screen);
  if (isOtherBiome) changeGround(oldBiome, biome);
  if (!place && isOtherBiome)
    main::animation->run(Value::record({{"id", "area_name"}, {"text", main::biome->getName(biome)}}));
  if (place && !main::cache->get("isTaleDue")) main::randomEvent->enterToArea(place);
}

// Water stops whoever cannot cross it; a vehicle carries and runs differently on other ground.
void Character::changeGround(const Value& oldBiome, const Value& biome) {
  const Value vehicle = main::equipment->getObj("transport");
  // Only a step from other ground into water can stop him; whoever is on water already goes on.
  const bool isIntoWater = biome["id"].whole() == WATER && oldBiome["id"].whole() != WATER;
  if (isIntoWater && main::calculate->get("terrain", vehicle, biome).number() >= kDeepWater) {
    main::cache->edit("go", {});
    main::animation->warn(tr("console.stopWater"));
  }
  if (!vehicle) return;
  // Calculated values are dropped just when a raft gets onto or off its own ground. Between two
  // biomes on the same side of that line they stay.
  const Value& raft = vehicle["events"]["workloadTransport"]["needBiome"];
  if (raft && checkTag(vehicle, "raft_tag") && eq2(raft, oldBiome["id"]) != eq2(raft, biome["id"]))
    main::calculate->clearAll();
  updateWorkload();
  updateSpeed();
}

void Character::exitFromArea(const Value& place) {
  if (place) edit({"locationTime", place["id"]}, std::floor(get("seconds").number()));
}

void Character::enterToArea(const Value& place) {
  if (!place) return;
  const double now = std::floor(get("seconds").number());
  const Value last = get("locationTime")[place["id"]];
  // No stamp means that he has not left this place before; only then do the trackers hear of it.
  if (!last && place["analyticId"])
    for (const EventTracker* tracker : trackers()) tracker->enterToArea(place["analyticId"]);
  const bool hasItems = groundOf(place).length() > 0;
  // Left at 10000 and entered again at 17200, a place has 7200 seconds to make up for, two whole
  // hours in skipTime. Without a stamp the default makes this 0.
  const double away = now - last.number(now);
  if (hasItems || kindOf(place) == LOCATION) skipTime(now - away, now);
  if (hasItems) main::randomEvent->debtCollection(place, away);
}

void Character::skipTime(double from, double to) {
  const Value place = main::cache->get("area");
  // Only whole hours are run, one for 5400 seconds. The stamp below moves to the end all the same,
  // so the same stretch is not run twice.
  const double hours = std::floor((to - from) / kHour);
  if (hours >= 1 && groundOf(place))
    main::craft->runAll(
        {.eventName = "onehourpassed", .mult = hours, .notInventory = true, .notWarning = true});
  if (place) edit({"locationTime", place["id"]}, to);
}

void Character::escapeFromArea(const Value& from) {
  constexpr int kTries = 5;  // a place outside may hold an event, too
  const Value place = from ? from : main::cache->get("area");
  if (!place) return;
  const Value position = get("position"), steps = get("lastStepList");
  const Value& back = steps[steps.length() - 1];
  const Point here = pointOf(position);
  // Entries 1 and 2 of a step are its x and y. The angle points from here to the last step, so he
  // gets out the way he came.
  const double angle = std::atan2(back[2].number() - here.y, back[1].number() - here.x);
  const Value city = kindOf(place) == MINILOC ? cityOf(place) : Value();
  Point point = pointOf(place);
  Value next = place;
  // In a town each try goes a fixed step on from the last point. Elsewhere it starts at the place
  // just found and goes a little over half its size, 0.0106 for a size of 0.02. A point without a
  // place or an event ends the search; after the last try the point is taken as it is.
  for (int i = 0; i < kTries; ++i) {
    if (city) {
      point = ahead(point, measure("minilocWidth") / 2 + 0.0005, angle);
      next = Miniloc::getObjByXY(city, point);
    } else {
      point = ahead(pointOf(next), next["size"].number() * 0.505 + 0.0005, angle);
      next = main::location->getLocationByXY(point.x, point.y);
    }
    if (!next || !main::location->checkEvent(next)) break;
  }
  edit("position", Value::record({{"x", point.x}, {"y", point.y}}));
  main::map->update();
  main::map->move();
  main::map->updatePlayer();
}

void Character::teleportToArea(const TeleportOptions& target) {
  const Value place = main::location->getAll()[target.areaId];
  // Coordinates in the options win over those of the place, which fills in what they leave out.
  const Value &x = target.x ? target.x : place["x"], &y = target.y ? target.y : place["y"];
  if (!x || !y) return;
  for (const Key key : {Key("oldX"), Key("oldY"), Key("targetPos")}) main::cache->edit(key, {});
  // Only what he leaves behind closes: an event goes on, and at the end of the way one may be waiting.
  if (target.time > 0) main::interface->closeAll({"random_event"});
  edit("position", Value::record({{"x", x}, {"y", y}}));
  // Needs the position written just above. The place changes now, while the map waits for arrive.
  whereIAm();
  main::biome->decodePos(get("position"));
  const Value arrive = callback([](const Value&) {
    main::map->update();
    main::map->updatePlayer();
    main::map->move();
  });
  // The curtain gets arrive as its action. Without a time, or if the curtain does not run, arrive
  // is called directly, or the map would keep showing the old position.
  const bool isInTheDark =
      target.time > 0 && main::animation->run(Value::record(
                             {{"id", "event_curtain"}, {"time", target.time}, {"action", arrive}}));
  if (!isInTheDark) call(arrive);
}

}  // namespace vastel
