/*
 * Loads the lists of battle maps and decor grids, picks a map for a battle and turns rows back
 * into Lua source. Layouts holds what both catalogues share: initAll reads the list, newTable
 * makes a blank grid, and saveObjList writes the rows through getObjListSource and getObjSource.
 * Maps::init fills in the city ground that getObjSource leaves out, so the two must use the same
 * condition.
 */
#include "rules/battle/grid/maps.h"

#include <algorithm>

#include "base/content.h"
#include "base/helpers.h"
#include "base/source_work.h"
#include "base/text.h"
#include "engine/log.h"
#include "rules/battle/grid/terrain.h"

namespace vastel::battle {

namespace {

constexpr Key kFallbackMap = "ws_1";
constexpr int kCityBiome = 10;
constexpr std::string_view kCityGround = "battle_city";

bool isInCity(const Value& record) { return indexOf2(record["needBiome"], kCityBiome) != 0; }

}  // namespace

Layouts::Layouts(std::string classId, std::string listName, Value blankCell, Value blankRow)
    : Registry(std::move(classId)),
      listName_(std::move(listName)),
      blankCell_(std::move(blankCell)),
      blankRow_(std::move(blankRow)) {
  defaults = Value::record({{"pathFile", "content/battle/file_name.lua"}});
}

void Layouts::initAll() {
  const Value list = content("battle/" + listName_, true);
  initList(fromTemplates(list, list));
}

int Layouts::getNextId() const {
  // Takes the smallest free number, so gaps are used again: with 1, 2 and 4 taken it gives 3.
  // Nothing is reserved until a row takes the id.
  int next = 1;
  while (table.has(next)) ++next;
  return next;
}

Layouts::Made Layouts::newTable(int width, int height, const Value& mapId) {
  // The first check that fails decides the message, and no row is made.
  if (width < 1) return {{}, tr("editor.label.wrongWidth")};
  if (height < 1) return {{}, tr("editor.label.wrongHeight")};
  if (!mapId || mapId == "") return {{}, tr("editor.label.needId")};
  if (table.has(mapId)) return {{}, tr("editor.label.idTaken")};
  Value columns = Value::table();
  for (int x = 1; x <= width; ++x)
    for (int y = 1; y <= height; ++y) columns.sub(x).push(blankCell_);
  // The blank row is copied, because set would otherwise change the one from which later grids
  // start.
  return {init(blankRow_.copy().set("id", mapId).set("cell", columns)), ""};
}

bool Layouts::saveObjList(engine::Folder folder) const {
  const std::string place = folder == engine::Folder::resources ? "content/battle/" : "";
  return engine::writeFile(place + listName_ + ".lua", getObjListSource(getObjList()), folder);
}

std::string Layouts::getObjListSource(std::vector<Value> records) const {
  // The list was passed by value, so sorting it by objNum leaves the caller's order alone.
  std::sort(records.begin(), records.end(),
            [](const Value& a, const Value& b) { return isBefore(a["objNum"], b["objNum"]); });
  std::string text;
  for (const Value& record : records) text += (text.empty() ? "" : ",\n\n") + getObjSource(record);
  return "return {\n" + text + "\n}";
}

std::string Layouts::getObjSource(const Value& record) const {
  Value plain = sourceWork::copyObj(record);
  plain.set("bg", {});
  // Dropped only where Maps::init would put it back. City ground on a map outside the city biome
  // has to be written, or it would be lost.
  if (plain["bgGrass"].text() == kCityGround && isInCity(plain)) plain.set("bgGrass", {});
  clearObjDefault(plain);
  clearObjAttribute(plain);
  return sourceWork::eventToSource(plain, ",\n");
}

Maps::Maps()
    : Layouts("map", "battle_map_list", kOpenGround, Value::record({{"listPosForUnit", Value::table()}})) {
  defaults.set("bgGrass", "battle_grass");
}

Value Maps::init(Value record) {
  // Set before Registry::init gets the row, while a missing ground still shows. A row that names
  // its own ground keeps it.
  if (!record["bgGrass"] && isInCity(record)) record.set("bgGrass", kCityGround);
  return Registry::init(record);
}

bool Maps::checkObjList(const Value& filter) const {
  const Value& biome = filter["biome"];
  return (!biome || indexOf2(filter.get("obj", "needBiome"), biome["id"])) && Registry::checkObjList(filter);
}

Key Maps::getRandomId(const Value& biome, Random& random) const {
  // Without a biome nothing is drawn at random.
  if (!biome) return kFallbackMap;
  const std::vector<Value> ids = getList(Value::record({{"biome", biome}}));
  return ids.empty() ? kFallbackMap : Key(random.pick(ids));
}

const Value& Maps::choose(const Value& mapId, const Value& biome, Random& random) const {
  // A list yields one id at random. If the table lacks that id, getRandomId chooses instead, so a
  // bad id does not stop the battle.
  const Key named = mapId.isTable() ? mapId[random.draw(mapId.length())] : mapId;
  if (const Value& record = table[named]) return record;
  if (!named.isNone()) engine::log("ERROR: there is no battle map " + named.text());
  return table[getRandomId(biome, random)];
}

std::array<double, 3> Maps::getSpawnColor(Key side) {
  if (side == "hero") return {0.117, 0.565, 1};
  if (side == "ally") return {0.196, 0.804, 0.196};
  if (side == "quest_ally") return {1, 1, 0};
  return {0.698, 0.133, 0.133};
}

MapDecors::MapDecors(Registry& pieces)
    : Layouts("map_decor", "map_decor_list", false, Value::table()), pieces_(pieces) {}

Value MapDecors::newObj(const Value& pattern) {
  const Value& record = table[pattern["id"]];
  if (!record) return {};
  const int columns = record["cell"].length(), rows = record.get("cell", 1).length();
  Value cells = Value::table(), cellList = Value::table();
  for (int x = 1; x <= columns; ++x)
    for (int y = 1; y <= rows; ++y) {
      const Value& pieceId = getCell(record, x, y);
      // Empty places and unknown pieces are skipped, so `cell` may have gaps. The size therefore
      // comes from the record: a 3 by 2 grid with one piece has ox 3, oy 2 and a single entry in
      // cellList.
      if (!pieceId || !pieces_.table.has(pieceId)) continue;
      const Value piece = pieces_.newObj(Value::record({{"id", pieceId}, {"x", x}, {"y", y}}));
      cells.sub(x).set(y, piece);
      cellList.push(piece);
    }
  return Registry::newObj(pattern)
      .set("ox", columns)
      .set("oy", rows)
      .set("cell", cells)
      .set("cellList", cellList);
}

}  // namespace vastel::battle
