
/*
 * Chooses where the instances of an event wait and enters them in the survivor's record.
 * createEventArea drives it for a quest step: for each instance it picks a start page, then fills
 * a Target from the saved position, the place rules and the base rules in that order, and passes
 * the result to addInfo once an area or a base is known. The house searches walk towns by distance
 * and cells in a spiral, then draw one free house by chance. A stash made for an event is written
 * to outerStashList, which later searches read to keep their distance.
 */
#include "base/helpers.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/bases/base_npc.h"
#include "rules/events/random_event.h"
#include "rules/explore/towns/miniloc.h"
#include "rules/land/biome.h"
#include "rules/places/location.h"
#include "rules/quests/quest.h"
#include "rules/survivor/character.h"
#include "services/config/config.h"

// Events that wait on the map: the houses, stashes and bases that are found or made for them.
namespace vastel {

namespace {

using geometry2::Point;

// Caps the pool of a search that names no town: towns are added by distance until this many free
// houses are gathered, so farther towns needn't be laid out.
constexpr size_t kEnoughHouses = 21;

Point survivor() { return geometry2::pointOf(main::character->get("position")); }

Value drawnFrom(const std::vector<Value>& list) { return list.empty() ? Value() : chance::rules.pick(list); }

// A range holds its nearer bound at 1 and its farther bound at 2. Without one, the search keeps
// the default range of BiomeSearch.
BiomeSearch ringAround(Point centre, const Value& range) {
  BiomeSearch search{.pos = centre};
  if (range) search.range = {range[1].whole(), range[2].whole()};
  return search;
}

Point pointFor(const EventSpot& spot) {
  if (spot.x && spot.y) return {spot.x.number(), spot.y.number()};
  BiomeSearch search = ringAround(survivor(), spot.range);
  for (const Value& biome : spot.needBiome.items()) search.needBiome.push_back(biome.whole());
  // When no point suits the wanted biomes, a random one from the same search takes its place, so
  // the caller gets a point in either case.
  const std::optional<BiomePoint> found = main::biome->getBiomePos(search);
  const BiomePoint point = found ? *found : main::biome->getRandomBiomePos(search);
  return {point.x, point.y};
}

// Names of places that stand closer together lie on one another.
bool hasRoom(const Point& point) {
  // Positions are in map units of kSide each, so the width is divided by it before it is compared
  // with a distance.
  constexpr double kNameWidth = 5.0 / Biome::kSide;
  return std::ranges::none_of(main::character->get("outerStashList").items(), [&](const Value& stash) {
    return geometry2::getDistance(point.x, point.y, stash["x"].number(), stash["y"].number()) < kNameWidth;
  });
}

Point roomyPointFor(const EventSpot& spot) {
  constexpr int kMostTries = 8;
  Point point = pointFor(spot);
  // One draw comes before the loop and up to seven follow. Fixed coordinates are not drawn again,
  // as they would give the same point. After the last try the point is taken even if it is
  // crowded, since an event has to stand somewhere.
  for (int tries = 1; tries < kMostTries && !(spot.x && spot.y) && !hasRoom(point); ++tries)
    point = pointFor(spot);
  return point;
}

// Whether a house can take an event: with a roof, unsearched, without a story, and not the one the survivor
// stands in.
bool checkMinilocCell(const Value& city, CityCell cell) {
  const std::string id = Miniloc::getPlaceId(city["id"], cell);
  // Houses are numbered row by row from 1: in a town with a mini_count of 10, the cell x = 3, y =
  // 2 has the number 10 * 1 + 3 = 13.
  const int number = city["mini_count"].whole() * (cell.y - 1) + cell.x;
  if (main::location->checkLootedForId(id) || main::character->get("lootMiniloc", city["id"], number) ||
      main::randomEvent->getEventIdToArea(id))
    return false;
  const Point centre = Miniloc::getObjXY(city, cell), here = survivor();
  if (geometry2::getDistance(centre.x, centre.y, here.x, here.y) <
      main::config->map.get("minilocWidth").number())
    return false;
  const Value& building = main::miniloc->getCityObj(city["id"], cell);
  return building && !building["isOpenAir"] && !checkTag(building, "quest_tag") && !building["randomEventId"];
}

// Adds the free houses of a town, from its centre outwards.
void addFreeHouses(const Value& city, std::vector<Value>& ids, size_t most) {
  if (!city["mini_count"]) return;
  // The town is laid out first, because checkMinilocCell looks at its buildings.
  main::miniloc->getOrNewCityMap(city);
  // The limit counts what `ids` already holds, so one list passed through several towns fills up
  // to a common total.
  for (const CityCell cell : Miniloc::getSpiralList(city["mini_count"].whole()))
    if (ids.size() < most && checkMinilocCell(city, cell))
      ids.emplace_back(Miniloc::getPlaceId(city["id"], cell));
}

// Where an instance is to wait. `point` is that of a stash which is made for it.
struct Target {
  Value areaId, baseId;
  EventSpot point;
};

// Reads the position that was saved last. A base comes first, then a place that still exists or
// whose id can be resolved to a position in a town. Failing both, the bare coordinates remain, and
// findPlace can make a new stash there.
Target savedTarget(const Value& questInfo) {
  const Value& list = questInfo["savePosList"];
  const Value& last = list[list.length()];
  Target target;
  if (last["baseId"])
    target.baseId = last["baseId"];
  else if (last["id"] && (main::location->get(last["id"]) || getPosOnNameCity(last["id"])))
    target.areaId = last["id"];
  else
    target.point = {.x = last["x"], .y = last["y"]};
  return target;
}

// The first rule that the entry sets decides, even if its search finds nothing; the later ones are
// not tried then. The target may thus come back without an area.
void findPlace(Target& target, const Value& entry, const Value& questInfo, const Value& firstPage) {
  RandomEvent& events = *main::randomEvent;
  if (entry["areaId"]) {
    target.areaId = entry["areaId"];
  } else if (entry["isLocation"]) {
    const std::vector<Key> places = main::location->getList({.areaType = entry["areaType"].whole(),
                                                             .tagList = entry["tagList"],
                                                             .sortId = "distance",
                                                             .limit = 1});
    if (!places.empty()) target.areaId = places.front();
  } else if (entry["isMiniloc"]) {
    target.areaId = events.getEventMinilocId(entry["cityId"]);
  } else if (entry["isNearCityMiniloc"]) {
    target.areaId = events.getEventNearMinilocId();
  } else if (entry["isCreateLocation"]) {
    if (entry["x"]) target.point = {.x = entry["x"], .y = entry["y"]};
    // The range of the quest is set before createEventLocation is called, which falls back to the
    // entry's own range when none is set. The biomes of the first page come before those of the
    // entry in the same way.
    if (questInfo)
      target.point.range = quests::getEventAreaRange(main::quest->getQuestObj(questInfo), questInfo, entry);
    target.point.needBiome = firstPage["needBiome"];
    const Value stash = events.createEventLocation(entry, target.point);
    target.areaId = stash["id"];
    // The drawn point replaces the request, so that a saved position records where the stash
    // really stands.
    target.point = {.x = stash["x"], .y = stash["y"]};
  }
}

// The first two rules keep a base that came from a saved position, while the rule for near bases
// replaces it. A base chosen earlier in saveNearBaseId serves once: it is cleared here, and the
// next instance draws its own.
void findBase(Target& target, const Value& entry, Value questInfo) {
  const auto& bases = *main::baseNpc;
  if (entry["isBaseNpc"] && !target.baseId) {
    target.baseId = drawnFrom(bases.getList(Value::record({{"tagList", entry["tagList"]}})));
  } else if (entry["isParentBaseNpc"] && !target.baseId) {
    target.baseId = questInfo["baseId"];
  } else if (entry["isNearBaseNpc"] && questInfo) {
    const Value chosen = questInfo["saveNearBaseId"];
    const std::vector<Key> near = bases.getBase(questInfo["baseId"]).getNearBaseList();
    target.baseId = chosen ? chosen : drawnFrom({near.begin(), near.end()});
    questInfo.set("saveNearBaseId", {});
  }
}

// In a fixed order each instance takes the start of its own number, and those beyond the list take
// the first: starts {4, 7} with three instances give 4, 7, 4. Otherwise getChooseEpisodeId picks
// from the starts.
Value startOf(const Value& entry, const Value& event, const Value& info, int number) {
  const Value start = entry["episodeStart"] ? entry["episodeStart"] : Value(1);
  if (start.isTable() && entry["isEpisodeFixedOrder"]) return start[start.has(number) ? number : 1];
  return story::getChooseEpisodeId(event, info, start, static_cast<bool>(entry["isEpisodeOrderFromEnd"]));
}

}  // namespace

void RandomEvent::createEventArea(const Value& entry, const Value& questInfo, const Value& questStepId) {
  const Value event = table[entry[1]];
  for (int number = 1; event && number <= entry["countEvent"].whole(1); ++number) {
    // This uses up an instance number even when no place is found below and the instance is
    // dropped, so numbers in the list may have gaps.
    Value info = newInfoObj(event["id"]);
    info.set("questObjId", questInfo["id"]).set("questId", questInfo["questId"]);
    const Value start = startOf(entry, event, info, number);
    Target target = entry["isLoadPosition"] ? savedTarget(questInfo) : Target();
    if (!target.areaId) findPlace(target, entry, questInfo, story::getEpisode(event, start));
    findBase(target, entry, questInfo);
    if (!target.areaId && !target.baseId) continue;

    // The area has to be set before addInfo, which binds the place to the instance by it.
    info.set("episodeId", start).set("areaId", target.areaId).set("questStepId", questStepId);
    addInfo(info.set("baseId", target.baseId ? target.baseId : questInfo["baseId"]));
    if (entry["isSavePosition"] && questInfo)
      Value(questInfo)
          .sub("savePosList")
          .push(Value::record({{"id", target.areaId},
                               {"baseId", target.baseId},
                               {"x", target.point.x},
                               {"y", target.point.y}}));
    if (event["isMapIcon"])
      main::animation->run(Value::record(
          {{"id", "item_warning"}, {"text", "+ " + caption(tr("note"), story::getName(event, info))}}));
  }
}

Value RandomEvent::getEventMinilocId(Key cityId) const {
  std::vector<Value> cities = main::location->getObjList({.areaType = CITY, .sortId = "distance"}), houses;
  if (cities.empty()) return {};
  cities.front() = main::location->getAll()[cityId];  // the nearest counts only when it is asked for
  for (const Value& city : cities) {
    addFreeHouses(city, houses, kEnoughHouses);
    // For a named town one free house is enough, and the other towns are tried only while none has
    // been found. Without a name the first entry is empty and adds nothing.
    if (houses.size() >= (cityId.isNone() ? kEnoughHouses : 1)) break;
  }
  return drawnFrom(houses);
}

// Prefers the free houses of the nearest town. If it has none, each cell of its spiral is a
// candidate, searched or not, so an event can still be placed in a town that has been emptied.
Value RandomEvent::getEventNearMinilocId() const {
  const std::vector<Value> nearest =
      main::location->getObjList({.areaType = CITY, .sortId = "distance", .limit = 1});
  if (nearest.empty()) return {};
  const Value& city = nearest.front();
  std::vector<Value> houses;
  addFreeHouses(city, houses, houses.max_size());
  if (houses.empty())
    for (const CityCell cell : Miniloc::getSpiralList(city["mini_count"].whole()))
      houses.emplace_back(Miniloc::getPlaceId(city["id"], cell));
  return drawnFrom(houses);
}

Value RandomEvent::createEventLocation(const Value& entry, EventSpot spot) {
  constexpr int kIdLength = 5;
  if (!spot.range) spot.range = entry["range"];
  if (!spot.needBiome) spot.needBiome = entry["needBiome"];
  const Point point = roomyPointFor(spot);
  std::string name;
  // Ids are drawn until one is not held by a location.
  do name = "os_" + math2::getRandomChar(kIdLength);
  while (main::location->get(name));

  Value saved = Value::record({{"id", name}, {"x", point.x}, {"y", point.y}});
  // Copies keep the saved stash from sharing tables with the event's definition.
  for (const Key field :
       {Key("nameId"), Key("imageFile"), Key("imageId"), Key("distanceDraw"), Key("template")})
    saved.set(field, entry[field].copy());
  if (!saved["nameId"]) saved.set("nameId", table[entry[1]]["nameId"].copy());
  if (const Value& ring = entry["rangeZone"]) {
    // The zone is centred on a point drawn from the ring around the stash, not on the stash
    // itself. Its size is the outer bound of the ring in map units.
    const BiomePoint centre = main::biome->getRandomBiomePos(ringAround(point, ring));
    saved.set("zone",
              Value::record({{"x", centre.x}, {"y", centre.y}, {"size", ring[2].number() / Biome::kSide}}));
  }
  // hasRoom reads this list, so the next stash is kept apart from this one.
  main::character->edit("outerStashList", saved, "insert");
  return main::location->init(
      main::location->newObj(saved, saved["template"] ? Key(saved["template"]) : Key("outer_stash")));
}

// A camp takes the first point drawn: it is not tested for room and isn't entered in
// outerStashList here.
Value RandomEvent::createEventCamp(const EventSpot& spot) {
  const Point point = pointFor(spot);
  return main::location->newObjCamp({.x = point.x, .y = point.y});
}

}  // namespace vastel
