/*
 * Edits a town's building plan, a grid read as plan[x][y] with cells counted from 1, and carries
 * the result into the running game. Painting only touches the plan that is passed in: whole
 * buildings under the brush are cleared before the new part ids go in. The same plan can be turned
 * into sorted pictures for display, or stored, which hands main::miniloc a copy, saves and
 * redraws. Founding, resizing and moving work on the town's record instead, and like storing they
 * end in rebuild, which renews the sites on the world map.
 */
#include "screens/editor/town_plan.h"

#include <algorithm>
#include <cctype>

#include "base/helpers.h"
#include "base/text.h"
#include "engine/text_layout.h"
#include "rules/places/location.h"
#include "rules/survivor/character.h"
#include "screens/map/world_map.h"
#include "services/config/config.h"
#include "services/storage/cache.h"

namespace vastel::editor {

namespace {

bool isQuestSite(const Value& site) { return site["tagTable"]["quest_tag"] && !site["roadType"]; }

// A site without an entry 1 in its partTable stands for itself, so callers can ask for a name or
// picture whatever the building's size.
Value firstPartOf(const Value& site) { return site["partTable"][1] ? site["partTable"][1] : site; }

std::optional<SitePicture> pictureOf(const Value& city, const Value& place) {
  const auto path = main::location->getImagePath(place);
  if (!path || !(place["image"] || place["imageId"])) return {};
  const CityCell cell{place["cellX"].whole(), place["cellY"].whole()};
  const geometry2::Point middle = Miniloc::getObjXY(city, cell);
  // A place without imageX or imageY falls back on the middle of its cell, which makes that shift
  // 0.
  return SitePicture{
      .cell = cell,
      .path = *path,
      .shift = {place["imageX"].number(middle.x) - middle.x, place["imageY"].number(middle.y) - middle.y},
      .height = place["imageSize"].number() * place["imageScale"].number(1),
      .isFlipped = static_cast<bool>(place["isImageFlipX"]),
      .isRoad = static_cast<bool>(place["roadType"]),
      .isQuest = isQuestSite(place)};
}

void pullDown(Value plan, CityCell cell) {
  const std::optional<CityCell> core = getLocCore(plan, cell);
  if (!core) return;
  // The core and the building are worked out before the first cell is emptied, since both are read
  // from the cell's value. Each cell is then asked for its own core, so one that meanwhile belongs
  // to a neighbour is left alone.
  for (const CityCell part : getLocList(*core, siteOf(plan[cell.x][cell.y])))
    if (getLocCore(plan, part) == core) plan.sub(part.x).set(part.y, {});
}

double widthOfTown(int size) { return size * main::config->map.get("minilocHeight").number() + 0.001; }

// The town's sites and their pictures on the map are made anew: a site's id only tells its cell.
void rebuild(const Value& city) {
  // Only a WorldMap holds drawn objects to remove; with another kind of map the rest of the steps
  // still run.
  if (auto* map = dynamic_cast<WorldMap*>(&*main::map)) {
    map->obj.remove(city["id"]);
    for (const Value& site : city["minilocList"].items()) map->obj.remove(site["id"]);
  }
  main::miniloc->removeMinilocCity(city);
  if (main::character->get("position")) main::character->whereIAm();
  main::map->update();
}

// For changes to the record itself, such as size or coordinates. Rebuild works on what init
// answers, not on the value passed in.
void registerAgain(const Value& city) {
  main::miniloc->removeCityMap(city["id"]);
  rebuild(main::location->init(city));
}

}  // namespace

// The record of a part names its whole building in fromId, so one further lookup leads there; a
// record without fromId is already the whole.
Value siteOf(const Value& cellValue) {
  const Value& record = main::miniloc->table[cellValue];
  return record["fromId"] ? main::miniloc->table[record["fromId"]] : record;
}

// Parts run down a column before the next column starts. With sizeX 2 and sizeY 3, parts 0 to 2
// lie at first.x and parts 3 to 5 at first.x + 1. getLocCore reverses this order, so the two must
// change together. The eraser has no sizes and covers one cell.
std::vector<CityCell> getLocList(CityCell first, const Value& brush) {
  const int columns = brush["sizeX"].whole(1), rows = brush["sizeY"].whole(1);
  std::vector<CityCell> cells;
  for (int part = 0; part < columns * rows; ++part)
    cells.push_back({first.x + part / rows, first.y + part % rows});
  return cells;
}

std::optional<CityCell> getLocCore(const Value& plan, CityCell cell) {
  const Value &value = plan[cell.x][cell.y], site = siteOf(value);
  if (!site) return {};
  // With sizeY 3, a cell holding the fifth entry of partTable has part 4, so the core lies 4 / 3 =
  // 1 column to the left and 4 % 3 = 1 row up. A one-cell site, whose value is in no partTable,
  // gets part 0 and is its own core.
  const int part = std::max(indexOfList(site["partTable"], "id", value), 1) - 1,
            rows = site["sizeY"].whole(1);
  return CityCell{cell.x - part / rows, cell.y - part % rows};
}

bool isOnPlan(int size, CityCell cell) {
  return std::min(cell.x, cell.y) >= 1 && std::max(cell.x, cell.y) <= size;
}

bool paintSite(Value plan, int size, CityCell cell, const Value& brush) {
  const std::vector<CityCell> cells = getLocList(cell, brush);
  // The first and last cells are opposite corners of the rectangle, so these two tests cover all
  // of it. They come before any change: a refused brush leaves the plan as it was.
  if (!isOnPlan(size, cells.front()) || !isOnPlan(size, cells.back())) return false;
  // A building that the brush merely touches goes as a whole, with its cells outside the brush, so
  // no fragments remain.
  for (const CityCell covered : cells) pullDown(plan, covered);
  if (!brush) return true;
  int part = 0;
  for (const CityCell covered : cells)
    plan.sub(covered.x).set(covered.y, cells.size() == 1 ? brush["id"] : brush["partTable"][++part]["id"]);
  return true;
}

std::string siteName(const Value& site) {
  return main::miniloc->getObjName(Value::record({{"nameId", firstPartOf(site)["nameId"]}}));
}

// Records of single parts are dropped in every category. "zone" leaves out quest sites and those
// above the given level, "quest" keeps nothing else, and other categories are narrowed by the text
// alone.
std::vector<Value> getBrushList(Key category, const std::string& searchText, int zoneLevel) {
  const std::string wanted = engine::lowerCase(searchText);
  std::vector<Value> sites = main::miniloc->getObjList(Value::record({{"sortId", "objNum"}}));
  std::erase_if(sites, [&](const Value& site) {
    if (site["fromId"] || (category == "quest" && !isQuestSite(site))) return true;
    if (category == "zone" && (isQuestSite(site) || site["zoneLevel"].whole() > zoneLevel)) return true;
    return engine::lowerCase(site["id"].str() + " " + siteName(site)).find(wanted) == std::string::npos;
  });
  return sites;
}

std::vector<SitePicture> getDrawMap(const Value& city, const Value& plan) {
  Random locks(1);  // not the game's stream
  std::vector<SitePicture> pictures;
  for (const Value& place : main::miniloc->newCityMiniloc(city, plan, locks)["minilocList"].items())
    if (const auto picture = pictureOf(city, place)) pictures.push_back(*picture);
  // False sorts before true, so roads come first and lie beneath the buildings whatever their y;
  // within each group a greater y is nearer the front.
  std::ranges::stable_sort(pictures, {}, [&](const SitePicture& picture) {
    return std::pair(!picture.isRoad, Miniloc::getObjXY(city, picture.cell).y + picture.shift.y);
  });
  return pictures;
}

std::optional<SitePicture> getBrushPicture(const Value& city, const Value& brush) {
  if (!brush) return {};
  constexpr int kStraightRoad = 1212;
  Random locks(1);
  const Value info = main::miniloc->newInfoObj(city, firstPartOf(brush), {1, 1}, kStraightRoad, locks);
  return pictureOf(city, main::location->newObj(info, "miniloc"));
}

bool storePlan(Value city, const Value& plan, const Value& ground) {
  bool isGroundSaved = true;
  // A town without a bgTexture counts as "land", so choosing land for it writes nothing.
  if (const Value old = city["bgTexture"]; ground.text() != old.text("land")) {
    city.set("bgTexture", ground);
    isGroundSaved = main::location->saveCityObjList();
    if (!isGroundSaved) city.set("bgTexture", old);  // so that the next save tries again
  }
  // The copy keeps later painting on the editor's plan out of the stored one.
  main::miniloc->map.newMapObj(city["id"], plan.copy());
  rebuild(city);
  // The plan's save stands first in the condition, so it is tried even after the ground failed.
  return main::miniloc->map.saveObjList() && isGroundSaved;
}

// The first reason that applies is answered. Both map limits are exclusive: x lies between 0 and
// 16, y between 0 and 9.
std::string checkNewTown(const NewTown& town) {
  const Value& here = main::cache->get("area");
  const auto isPlain = [](unsigned char letter) { return letter < 128 && std::isalnum(letter); };
  if (here && kindOf(here) != CAMP) return "mapEditor.needOpenGround";
  if (town.id.empty() || main::location->get(Value(town.id))) return "mapEditor.needUniqueId";
  if (!std::ranges::all_of(town.id, isPlain)) return "mapEditor.badId";
  if (town.name.empty()) return "mapEditor.needName";
  const bool isOnMap =
      town.x.number() > 0 && town.x.number() < 16 && town.y.number() > 0 && town.y.number() < 9;
  return isOnMap ? "" : "mapEditor.needCoordinates";
}

void addTown(const NewTown& town) {
  const Value entry = Value::record({{"id", town.id},
                                     {"x", town.x},
                                     {"y", town.y},
                                     {"mini_count", town.size},
                                     {"size", widthOfTown(town.size)},
                                     {"nameId", findText(town.name)}});
  // A name already among the texts is used through its nameId; a new one is stored under the
  // town's id.
  if (!entry["nameId"]) strings.sub("city").set(entry["id"], town.name);
  rebuild(main::location->init(main::location->newObj(entry, "city")));
}

// A size beyond the limits is pulled in rather than refused: 40 becomes 30.
void resizeTown(Value city, int size) {
  size = std::clamp(size, kSmallestTown, kLargestTown);
  registerAgain(city.set("mini_count", size).set("size", widthOfTown(size)));
}

void moveTown(Value city, double dx, double dy) {
  registerAgain(city.set("x", city["x"].number() + dx).set("y", city["y"].number() + dy));
}

}  // namespace vastel::editor
