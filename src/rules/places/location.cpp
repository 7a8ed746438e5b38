/*
 * Builds places from content lists and templates, enters them in indexes by kind and tile, and
 * answers which place holds a point, whether it may be entered and whether a map shows it. initAll
 * makes the templates first, then passes each list entry through newObj, which completes the
 * record, and init, which indexes it. Most lookups by point read just the spots listed for the
 * point's tile, in order of registration. A spot keeps position, size and guard as they were at
 * registration, while access is checked against the survivor's state at each lookup.
 */
#include "rules/places/location.h"

#include <cmath>

#include "base/content.h"
#include "base/helpers.h"
#include "base/start_action.h"
#include "rules/craft/craft.h"
#include "rules/land/tile.h"
#include "rules/season/season_event.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "services/config/config.h"
#include "services/storage/cache.h"

// How places are built, registered and found.
namespace vastel {

using geometry2::Point;

// The object has to exist before initAll can be called through its slot.
static const StartAction made("15%", "location", [](StartPause) { main::location.make(); });
static const StartAction filled("15%", "location.initAll", [](StartPause) { main::location->initAll(); });

namespace {

double measure(Key key) { return main::config->map.get(key).number(); }

// What a place may ask of whoever wants to enter it.
constexpr Key kConditions[] = {"isNeedRandomEvent", "needQuestState", "needState",
                               "needItem",          "needSeason",     "needTutorialStep"};
// One condition is enough to make a place guarded. Without any, checkAccess lets everyone in
// without reading the survivor's record.
bool isGuarded(const Value& place) {
  return std::ranges::any_of(kConditions, [&](Key key) { return static_cast<bool>(place[key]); });
}

// The conditions that are written as in actions.
bool isMet(const Value& place) {
  // The item condition is called `need` in actions. If none of the three fields is there, the
  // record stays empty and the craft check is skipped.
  const Value event = Value::record({{"needQuestState", place["needQuestState"]},
                                     {"needState", place["needState"]},
                                     {"need", place["needItem"]}});
  return event.count() == 0 || main::craft->check({.event = event}).isAllowed;
}

// A template or place also bears the tags of what it is made from.
void addTags(Value record) {
  // Tags already in the table stay. A place with the tag "b" whose template bears "a" therefore
  // ends up with both.
  Value tags = record.sub("tagTable");
  for (const Value& tag : record["tagList"].items()) tags.set(tag, true);
}

struct CityClass {
  int count;  // of building sites along a side, at least
  Key mark;
  const char* picture;
};
// Ordered from the largest down, because the first class whose count is reached wins: 14 sites are
// big, 10 are middle, 5 are small. The entry with 0 must stay last, so that the search finds a
// class for every smaller count.
constexpr CityClass kCityClasses[] = {
    {14, "isBig", "city_big"}, {8, "isMiddle", "city_middle"}, {0, "isSmall", "city_small"}};

// What the list doesn't say of a town: how densely it was built, and with that how radiated it is; its
// picture.
void completeCity(Value city) {
  // Density comes before radiation, which is computed from it. A town whose radiation is given
  // gets density 0 instead of a draw.
  if (!city["density"]) {
    // Always the same for the same town, whatever the list holds besides.
    Random random{Key(city["id"]).code()};
    // A draw of 150 gives a density of 0.5, one of 40 gives -0.6.
    city.set("density", city["radiation"] ? 0 : (static_cast<double>(random.draw(200)) - 100) / 100);
  }
  // The level holds a base and a spread. With base 20, spread 10 and density -0.6 the radiation is
  // 14. The zone level must be known by now, so newObj fills it in before it calls completeCity.
  if (!city["radiation"]) {
    const Value& level = main::config->map.get("radiationLevel", city["zoneLevel"]);
    city.set("radiation", math2::round(level[1].number() + level[2].number() * city["density"].number()));
  }
  const int count = city["mini_count"].whole();
  const CityClass& size =
      *std::ranges::find_if(kCityClasses, [&](const CityClass& c) { return count >= c.count; });
  // checkDraw reads these marks to decide from how far a town is shown.
  city.set(size.mark, true);
  if (!city["imageFile"]) city.set("imageFile", size.picture);
}

std::string_view imageFolder(int areaType) {
  return areaType == MARKER ? "image/icon_marker/"
         : areaType == CAMP ? "image/location_camp/"
                            : "image/location/";
}

// A full path in the record wins over a file name. A town of 10 sites without a picture of its own
// gets "image/location/city_middle.png".
void addPictures(Value place) {
  if (!place["image"] && place["imageFile"])
    place.set("image", std::string(imageFolder(kindOf(place))) + place["imageFile"].str() + ".png");
  if (!place["banner"] && place["bannerFile"])
    place.set("banner", "image/banner/" + place["bannerFile"].str() + ".png");
}

// The tile of the centre, and those into which a large place reaches.
Value tilesOf(const Value& place) {
  const double x = place["x"].number(), y = place["y"].number(), radius = place["size"].number() / 2;
  // The centre's tile must stay first, since init takes the first entry as `tileId`.
  Value tiles = Value::list({Tile::getIdForXY(x, y)});
  // Other kinds, camps among them, are listed under the tile of their centre alone.
  if (!eq2(Value::list({CITY, ZONE, LOCATION}), place["areaType"])) return tiles;
  for (const int right : {-1, 0, 1})
    for (const int down : {-1, 0, 1}) {
      // Probes the centre, the sides and the corners of the square around the place. At x 3.9 with
      // size 0.4 the columns probed are 3.7, 3.9 and 4.1. Each tile is listed once, otherwise
      // indexPlace would enter the same spot twice.
      const int tile = Tile::getIdForXY(x + right * radius, y + down * radius);
      if (tile && !indexOf2(tiles, tile)) tiles.push(tile);
    }
  return tiles;
}

}  // namespace

// What looking for a position reads of a place.
struct Location::Spot {
  Key id;
  double x, y, radius;
  // 0 counts as a biome of its own, so test for a negative number and not for zero.
  int biomeId;  // -1 when it leaves the ground as it is
  bool isCity, isGuarded;
  Value place;

  explicit Spot(const Value& place)
      : id(place["id"]),
        x(place["x"].number()),
        y(place["y"].number()),
        radius(place["size"].number() / 2),
        biomeId(place["biomeId"].whole(-1)),
        isCity(kindOf(place) == CITY),
        isGuarded(vastel::isGuarded(place)),
        place(place) {}
  double distance(double toX, double toY) const { return geometry2::getDistance(x, y, toX, toY); }
  // The square around the place is tested first and spares most points the distance. A point
  // exactly on the rim is outside.
  bool holds(double toX, double toY, double margin = 0) const {
    const double reach = radius + margin;
    return std::abs(toX - x) < reach && std::abs(toY - y) < reach && distance(toX, toY) < reach;
  }
  // A city turns the water around it into coast.
  bool hasCoastAt(double toX, double toY, double range) const {
    // The range is counted from the rim, not from the centre, and points inside the town count
    // too.
    return isCity && distance(toX, toY) <= radius + range;
  }
  // Asked at each lookup and not stored, because the answer changes with the survivor's quests,
  // items and season.
  bool isOpen() const { return !isGuarded || main::location->checkAccess(place); }
};

// Tile ids run from 1 to Tile::kCount, hence the extra slot for 0.
Location::Location() : Registry("location"), tileTable_(Tile::kCount + 1), tileLogicTable_(Tile::kCount + 1) {
  defaults = Value::record({{"respawnTime", 2592000}});
}
// Defined here because destroying the spot lists needs the whole of Spot, which the header only
// declares.
Location::~Location() = default;

void Location::initAll() {
  lock.initAll();
  for (const auto& [at, entry] : content("world/location_template_list")) {
    // A template can build on one that stands before it in the list, since each is stored as soon
    // as it is made.
    const Value made = inheritance3(entry, copy2(templates.get(entry["template"])));
    addTags(made);
    templates.table.set(made["id"], made);
  }
  for (const auto& [at, entry] : content("world/city_list", true)) {
    Value city = entry;
    city.set("mini_count", std::max(city["mini_count"].whole(), 5));
    // Keeps what the list said under "sizeOld", "radiationOld" and "densityOld" before size is
    // converted here and newObj fills in the others.
    for (const char* field : {"size", "radiation", "density"})
      city.set(std::string(field) + "Old", city[field]);
    // The list counts in building sites, the record in tiles. With 5 sites and a `minilocHeight`
    // of 0.01 the size becomes 0.051.
    const Value& cells = city["size"] ? city["size"] : city["mini_count"];
    city.set("size", cells.number() * measure("minilocHeight") + 0.001);
    init(newObj(city, "city"));
  }
  // An empty template id leaves the choice to the entry's own `template`. The order of the lists
  // matters: where places overlap, getLocationByXY prefers the earlier one, getLastLocationByXY
  // and getBiomeId the later one.
  const struct {
    const char* list;
    Key templateId;
  } lists[] = {{"world/location_list", {}},
               {"world/location_season_list", {}},
               {"world/base_npc", "npc_base"},
               {"world/base_enemy", "enemy_base"}};
  for (const auto& [list, templateId] : lists)
    for (const auto& [at, entry] : content(list)) init(newObj(entry, templateId));
}

// Only builds the record; nothing finds the place until init has registered it. An empty entry
// gives nothing.
Value Location::newObj(const Value& entry, Key templateId) {
  if (!entry) return {};
  Value place = copy3(entry);
  if (templateId.isNone()) templateId = place["template"];
  // Unlike inheritance3 this asks for what a building site has from its building, too.
  for (const auto& [key, field] : copy2(templates.get(templateId)))
    if (!place.has(key)) place.set(key, field);
  place.set("template", templateId);
  if (!place["tagList"]) place.set("tagList", Value::table());
  addTags(place);
  if (!place["zoneLevel"])
    place.set("zoneLevel", main::tile->getZoneLevel(place["x"].number(), place["y"].number()));
  // Has to run before addPictures, because it may choose the picture file.
  if (kindOf(place) == CITY) completeCity(place);
  // A marker without any icon falls back to 1, which addPictures turns into
  // "image/icon_marker/1.png".
  if (kindOf(place) == MARKER && !place["imageFile"])
    place.set("imageFile", place["ic"]            ? place["ic"]
                           : place["marker_icon"] ? place["marker_icon"]
                                                  : Value(1));
  addPictures(place);
  place.set("layer", getLayerGraphic(place));
  return place;
}

Value Location::init(Value place) {
  const Key id = place["id"];
  // Registering an id again replaces the old place. Without the removal its id and spots would
  // stand in the indexes twice.
  if (const Value old = get(id)) removeObj(old);
  place.set("tileList", tilesOf(place));
  place.set("tileId", place["tileList"][1]);
  if (!place["tagList"]) place.set("tagList", Value::table());
  indexPlace(place);
  return Registry::init(place);
}

// Entries are appended, and findSpot and getBiomeId rely on that order to tell older places from
// younger ones.
void Location::indexPlace(const Value& place) {
  const Key id = place["id"];
  typeTable_.at(kindOf(place)).push_back(id);
  tileTable_[place["tileId"].whole()].push_back(id);
  // Kinds outside `areaLogList` get no spot, so findSpot, checkFree and getBiomeId don't see them.
  if (eq2(main::config->map.get("areaLogList"), place["areaType"]))
    for (const Value& tile : place["tileList"].items()) tileLogicTable_[tile.whole()].emplace_back(place);
  if (place["zone"]) areaZoneList_.push_back(id);
}

void Location::removeObj(const Value& place) {
  const Key id = place["id"];
  // Works from the registered record, not from the one passed in, to look under the kind and tiles
  // held there. An unknown id changes nothing.
  const Value known = get(id);
  if (!known) return;
  std::erase(typeTable_.at(kindOf(known)), id);
  std::erase(tileTable_[known["tileId"].whole()], id);
  for (const Value& tile : known["tileList"].items())
    std::erase_if(tileLogicTable_[tile.whole()], [&](const Spot& spot) { return spot.id == id; });
  std::erase(areaZoneList_, id);
  table.set(id, {});
}

// When both are given, a place goes if it matches either. The ids of the kind are copied first, as
// removeObj erases from that very list.
void Location::removeObjAll(int areaType, Key tag) {
  if (areaType)
    for (const Key id : std::vector(typeTable_.at(areaType))) removeObj(get(id));
  if (tag.isNone()) return;
  // Collected first, because removeObj changes the table that is being walked.
  std::vector<Value> tagged;
  for (const auto& [id, place] : table)
    if (place["tagTable"][tag]) tagged.push_back(place);
  for (const Value& place : tagged) removeObj(place);
}

const std::vector<Key>& Location::getTileAreaList(int tileId) const {
  // A reference has to refer to some list, so ids outside the range share slot 0.
  return tileTable_[tileId >= 1 && tileId <= Tile::kCount ? tileId : 0];
}

std::vector<Key> Location::getLogAreaList(int tileId) const {
  std::vector<Key> ids;
  if (tileId >= 1 && tileId <= Tile::kCount)
    for (const Spot& spot : tileLogicTable_[tileId]) ids.push_back(spot.id);
  return ids;
}

// The pointer leads into the tile's list and holds only until a place is registered in or removed
// from that tile. The distance is tested before access, which costs more.
const Location::Spot* Location::findSpot(double x, double y, bool isLast) const {
  const std::vector<Spot>& spots = tileLogicTable_[Tile::getIdForXY(x, y)];
  const auto isHere = [&](const Spot& spot) { return spot.holds(x, y) && spot.isOpen(); };
  if (isLast) {
    const auto found = std::find_if(spots.rbegin(), spots.rend(), isHere);
    return found == spots.rend() ? nullptr : &*found;
  }
  const auto found = std::find_if(spots.begin(), spots.end(), isHere);
  return found == spots.end() ? nullptr : &*found;
}

const Value& Location::getLocationByXY(double x, double y) const {
  const Spot* found = findSpot(x, y, false);
  return found ? found->place : Value::nothing;
}

const Value& Location::getLastLocationByXY(double x, double y) const {
  const Spot* found = findSpot(x, y, true);
  return found ? found->place : Value::nothing;
}

// Walks all zones instead of the tile's spots. The first registered one that is open and holds the
// point wins.
const Value& Location::getZoneByXY(double x, double y) const {
  for (const Key id : typeTable_[ZONE])
    if (const Value& zone = get(id); checkDistance(zone, {x, y}) && checkAccess(zone)) return zone;
  return Value::nothing;
}

// True when no open place reaches the point, with each radius widened by the margin. Closed places
// don't count.
bool Location::checkFree(double x, double y, double margin) const {
  return std::ranges::none_of(tileLogicTable_[Tile::getIdForXY(x, y)],
                              [&](const Spot& spot) { return spot.holds(x, y, margin) && spot.isOpen(); });
}

// Goes from the youngest place to the oldest. The first open one that holds the point and has a
// say decides at once, while coast is only noted, as an older place may still hold the point.
// Water near a young town but inside an older one without a biome, its own or its parent's,
// becomes BIOME_CITY, not COAST.
int Location::getBiomeId(double x, double y, int ground) const {
  const std::vector<Spot>& spots = tileLogicTable_[Tile::getIdForXY(x, y)];
  // 0 switches the coast off, so only water can turn into it.
  const double coast = ground == WATER ? measure("cityCoastRange") : 0;
  int result = ground;
  for (auto spot = spots.rbegin(); spot != spots.rend(); ++spot) {
    if (spot->holds(x, y)) {
      const Value& parent = getParent(spot->place);
      // Passes over closed places and those that leave the ground as it is, so that an older place
      // beneath can decide.
      if ((!spot->isCity && spot->biomeId < 0 && !parent["biomeId"]) || !spot->isOpen()) continue;
      if (spot->biomeId >= 0) return spot->biomeId;
      return parent["biomeId"] && checkAccess(parent) ? parent["biomeId"].whole() : BIOME_CITY;
    }
    if (coast && spot->hasCoastAt(x, y, coast) && spot->isOpen()) result = COAST;
  }
  return result;
}

// A place without a size holds no point.
bool Location::checkDistance(const Value& place, Point pos) const {
  return place["size"] && getDistance(place, pos) < place["size"].number() / 2;
}

// Makes a spot just for this question, so the place need not be registered.
bool Location::checkCityCoastDistance(const Value& place, Point pos) const {
  return Spot(place).hasCoastAt(pos.x, pos.y, measure("cityCoastRange"));
}

// All conditions that a place names must be met. Nothing at all counts as closed.
bool Location::checkAccess(const Value& place) const {
  if (!place) return false;
  if (!isGuarded(place)) return true;
  const Value& survivor = main::character->getAll();
  // A place with an event of its own asks whether that may still run; otherwise the survivor's
  // record must list the place.
  if (place["isNeedRandomEvent"] &&
      !(place["randomEventId"] ? checkRunRandomEvent(place) : survivor["randomEventArea"].has(place["id"])))
    return false;
  if (!isMet(place)) return false;
  if (place["needSeason"] && !main::seasonEvent->getSeasonInfo(place["needSeason"][1])) return false;
  if (!place["needTutorialStep"]) return true;
  // No tutorial counts as 0, so a listed step of {0, 0} admits a survivor who is in none.
  const auto orNone = [](const Value& id) { return id ? id : Value(0); };
  const Value tutorial = orNone(survivor["tutorial"]["id"]), at = orNone(survivor["tutorial"]["stepId"]);
  return std::ranges::any_of(place["needTutorialStep"].items(),
                             [&](const Value& step) { return step[1] == tutorial && step[2] == at; });
}

bool Location::checkEvent(const Value& place) const {
  return (place["randomEventId"] && checkRunRandomEvent(place)) ||
         main::character->get("randomEventArea").has(place["id"]);
}

bool Location::checkDraw(const Value& place) const {
  if (place["isAlwaysMapDraw"]) return true;
  const double distance = getDistance(place, geometry2::pointOf(main::character->get("position")));
  // Big towns ignore `distanceDraw`. The conditions below only tighten this limit: a place at 0.22
  // that is within it still disappears under `isZoomLess`.
  const double limit = place["isBig"] ? 0.85 : place["distanceDraw"].number(measure("drawDistance"));
  const Value& cache = main::cache->getAll();
  const bool isHidden = distance > limit || (distance > 0.2 && cache["isZoomLess"]) ||
                        (distance > 0.25 && main::game->get("cityMiniloc")) ||
                        (distance > 0.2 && place["isSmall"] && main::map->getZoom() >= 0.2) ||
                        (kindOf(place) == MINILOC && cache["isZoomMore"]);
  return !isHidden;
}

bool Location::checkDrawGlobalMap(const Value& place) const {
  if ((!place["isGlobalMap"] && !place["isNearBaseNpc"]) || !checkAccess(place)) return false;
  const Value& setting = main::character->get("mapGlobalSetting");
  // Only an explicit 0 hides a kind; a setting that was never made shows it. Towns with
  // `isNearBaseNpc` stay visible even when towns are switched off.
  const bool isHidden = (kindOf(place) == MARKER && setting["marker"] == Value(0)) ||
                        (kindOf(place) == CITY && !place["isNearBaseNpc"] && setting["city"] == Value(0));
  return !isHidden;
}

}  // namespace vastel
