/*
 * Turns town plans into places and takes these away again. `getOrNewCityMap` finds a plan, fixed
 * first, then cached, then newly generated; `newCityRoadTable` works out how its streets join, and
 * `newInfoObj` makes the record for each occupied cell. `createMinilocCity` hangs the finished
 * places on the city and the game, and `removeMinilocCity` takes them off. Refilling starts from
 * the looted cell numbers kept with the character and picks those whose time has come, along with
 * the sites that depend on them.
 */
#include <algorithm>
#include <cmath>

#include "base/helpers.h"
#include "base/text.h"
#include "rules/events/random_event.h"
#include "rules/explore/towns/generator.h"
#include "rules/explore/towns/miniloc.h"
#include "rules/places/location.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "services/storage/cache.h"

// A town's sites become places when the survivor enters it, and fill up again while he is away.
namespace vastel {

namespace {

// Each game has its own towns, and keeps them.
uint64_t seedOf(const Value& city) {
  // The number is drawn once and then kept with the character, so later calls give the same seed.
  // With x 2, y 3, `mini_count` 10 and a drawn 42 the seed is 60000042.
  if (!main::character->get("defaultValue", "city"))
    main::character->edit({"defaultValue", "city"}, chance::rules.draw(100));
  return static_cast<uint64_t>(
      std::ceil(city["x"].number() * city["y"].number() * 1000000 * city["mini_count"].number() +
                main::character->get("defaultValue", "city").number()));
}

// A piece of street is drawn by the sides on which it goes on.
void addRoadImage(Value place, const Value& record, int roadCode) {
  // A street that joins nothing has code 1111 and is drawn as 1112. With folder "road", code 2121
  // and type 1, `default_image` in a path becomes `road/road_2121_1`.
  const int code = roadCode == 1111 ? 1112 : roadCode;
  const Value& variant = record["roadTypeTable"][code];
  const std::string folder(record["imageFolder"].text("road"));
  const std::string ending =
      "_" + std::to_string(code) + "_" + (variant ? variant : record["roadType"]).str();
  const auto file = [&](Key path) {
    return replaceAll(record[path].str(), "default_image", folder + "/road" + ending);
  };
  // The fields are set to false, not emptied, because the place falls back on its record for what
  // is missing and would show the record's picture.
  if (record["isUseImageId"])
    place.set("imageId", folder + ending).set("image", false).set("imageFile", false);
  else
    place.set("image", file("imagePath"));
  place.set("imageLow", file("imageLowPath"));
}

const Value& placeOf(const Value& city, int cellNumber) {
  return Miniloc::getObj(city["id"], Miniloc::getObjCellXY(city, cellNumber));
}

bool isDue(const Value& place) {
  const Value& survivor = main::character->getAll();
  const double now = survivor["seconds"].number();
  // Without a looting time the one in `locationTime` counts, and without either it is `now`, which
  // makes the wait 0.
  const double since =
      survivor["lootedLocationTime"][place["id"]].number(survivor["locationTime"][place["id"]].number(now));
  return place["isRespawn"] && now - since >= place["respawnTime"].number();
}

}  // namespace

const Value& Miniloc::getCityMap(Key city) const {
  // A fixed map hides a cached plan of the same town.
  const Value& fixed = map.table[city]["map"];
  return fixed ? fixed : main::cache->get("cityMapTable")[city];
}

void Miniloc::addCityMap(Key city, const Value& plan) {
  if (!city.isNone() && plan) main::cache->edit({"cityMapTable", city}, plan);
}

void Miniloc::removeCityMap(Key city) {
  if (!city.isNone()) main::cache->edit({"cityMapTable", city}, {});
}

Value Miniloc::getOrNewCityMap(const Value& city) {
  if (!getCityMap(city["id"])) {
    // With a seeded stream of its own, a plan that is gone from the cache comes out the same
    // again, as long as the city's measures and the generator's settings haven't changed.
    Random random(seedOf(city));
    addCityMap(city["id"], cityGenerator::newCityMap({.city = city}, random));
  }
  return getCityMap(city["id"]);
}

const Value& Miniloc::getCityObj(Key city, CityCell cell) const {
  return table[getCityMap(city)[cell.x][cell.y]];
}

Value Miniloc::newCityRoadTable(const Value& plan, int size) const {
  Value roads = Value::table();
  for (int x = 1; x <= size; ++x)
    for (int y = 1; y <= size; ++y) {
      const Value& record = table[plan[x][y]];
      if (!record) continue;
      // Each digit is 1 for closed and 2 for open, in the order -x, -y, +x, +y. A street with
      // streets on both x sides gets 1111 + 1000 + 10 = 2121.
      int code = 1111;
      // Only neighbours already visited are joined, so one call sets both sides: the neighbour's
      // +x or +y digit, and this cell's own digit if the neighbour is street or its `road` side
      // points here. `earlier` shares its table with the entry in `roads`, so the edit lands
      // there.
      const auto join = [&](Value earlier, int side, int itsDigit, int ownDigit) {
        if (!earlier || !record["roadType"]) return;
        earlier.edit({Key("roadCode")}, itsDigit, "+");
        if (earlier["obj"]["roadType"] || earlier["obj"]["road"].whole() == side) code += ownDigit;
      };
      join(roads[x - 1][y], 3, 10, 1000);
      join(roads[x][y - 1], 4, 1, 100);
      roads.sub(x).set(y, Value::record({{"id", record["id"]}, {"roadCode", code}, {"obj", record}}));
    }
  return roads;
}

Value Miniloc::newInfoObj(const Value& city, const Value& record, CityCell cell, int roadCode,
                          Random& random) const {
  const auto orFalse = [&](Key field) { return record[field] ? record[field] : Value(false); };
  const geometry2::Point centre = getObjXY(city, cell);
  // `cellNum` counts along x first: with a `mini_count` of 10, cell (3, 2) is 13. The lock list is
  // copied so that changes to the place's locks don't reach the catalogue.
  Value place = Value::record({{"id", getPlaceId(city["id"], cell)},
                               {"objId", record["id"]},
                               {"parentId", city["id"]},
                               {"zoneLevel", city["zoneLevel"]},
                               {"image", orFalse("image")},
                               {"imageId", orFalse("imageId")},
                               {"lockList", copy2(record["lockList"])},
                               {"respawnTime", record["respawnTime"]},  // places have a default of their own
                               {"cellX", cell.x},
                               {"cellY", cell.y},
                               {"cellNum", city["mini_count"].whole() * (cell.y - 1) + cell.x},
                               {"x", centre.x},
                               {"y", centre.y},
                               {"name", getObjName(record)}});
  // Fields not set on the place are read from the catalogue record.
  place.tableOrNull()->setFallback(record.tableOrNull());
  if (record["roadType"]) addRoadImage(place, record, roadCode);
  if (place["lockList"].length() > 0) main::location->lock.addToArea(place, record, random);
  // Has to follow `addRoadImage`, which can change both fields.
  if (place["image"] || place["imageId"]) {
    const geometry2::Point image = getObjImageXY(city, record, cell);
    place.set("imageX", image.x).set("imageY", image.y);
  }
  return place;
}

Value Miniloc::newCityMiniloc(const Value& city, Value plan, Random& random) const {
  // An empty plan is generated from the caller's stream, and isn't cached.
  if (!plan) plan = cityGenerator::newCityMap({.city = city}, random);
  const int size = city["mini_count"].whole();
  const Value roads = newCityRoadTable(plan, size);
  Value places = Value::table();
  for (int x = 1; x <= size; ++x)
    for (int y = 1; y <= size; ++y)
      if (const Value& entry = roads[x][y])
        places.push(main::location->newObj(
            newInfoObj(city, entry["obj"], {x, y}, entry["roadCode"].whole(), random), "miniloc"));
  return Value::record({{"id", city["id"]}, {"obj", city}, {"minilocList", places}});
}

void Miniloc::createMinilocCity(Value city) {
  // Locks have their own stream, so they are the same whether the plan was known or had to be generated.
  Random locks(~seedOf(city));
  const Value town = newCityMiniloc(city, getOrNewCityMap(city), locks);
  for (const Value& place : town["minilocList"].items()) main::location->init(place);
  city.set("isHaveMini", true).set("minilocList", town["minilocList"]);
  main::game->edit("cityMiniloc", town);
}

void Miniloc::removeMinilocCity(Value city) {
  // A city without places is left alone, so a second call changes nothing.
  if (!city["minilocList"]) return;
  for (const Value& place : city["minilocList"].items()) main::location->removeObj(place);
  city.set("isHaveMini", {}).set("minilocList", {});
  main::game->edit("cityMiniloc", {});
}

std::vector<int> Miniloc::getRespawnCellList(const Value& city) const {
  const std::vector<Value> looted = main::character->get("lootedMiniloc")[city["id"]].items();
  std::vector<int> due;
  const auto add = [&](const Value& number) {
    // A site can be due itself and also depend on others that are; it is listed once.
    if (std::ranges::find(due, number.whole()) == due.end()) due.push_back(number.whole());
  };
  for (const Value& number : looted) {
    const Value& place = placeOf(city, number.whole());
    if (!isDue(place)) continue;
    add(number);
    // Looted sites named here refill along with this one, whether or not their own time has come.
    // Buildings of several cells are named as a whole, hence `fromId` for types above 1.
    const Value& dependents = place["respawnDependentMinilocList"];
    if (!dependents) continue;
    for (const Value& other : looted)
      if (const Value& site = placeOf(city, other.whole());
          site && indexOf2(dependents, site["type"].whole() > 1 ? site["fromId"] : site["objId"]))
        add(other);
  }
  return due;
}

void Miniloc::respawnMinilocCity(const Value& city) {
  // The list is complete before the first site is refilled, so refilling can't change the choice.
  for (const int number : getRespawnCellList(city)) {
    const Value place = placeOf(city, number);
    main::location->setRespawnLoot(place);
    if (!place["isRemoveEventOnRespawn"]) continue;
    // Read anew for each site, since the removal below changes the list.
    const Value events = main::character->get("randomEventList");
    if (const int at = indexOfList(events, "areaId", place["id"]))
      main::randomEvent->remove(Value(events[at]));
  }
}

}  // namespace vastel
