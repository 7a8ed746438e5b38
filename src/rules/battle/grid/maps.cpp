#include "rules/battle/grid/maps.h"

#include <algorithm>

#include "base/content.h"
#include "base/helpers.h"
#include "base/source_work.h"
#include "engine/log.h"
#include "rules/battle/grid/terrain.h"

namespace vastel::battle {

namespace {

constexpr Key kFallbackMap = "ws_1";
constexpr int kCityBiome = 10;
constexpr std::string_view kCityGround = "battle_city";

bool isInCity(const Value& record) { return indexOf2(record["needBiome"], kCityBiome) != 0; }

}  // namespace

Maps::Maps() : Registry("map") {
  defaults = Value::record({{"pathFile", "content/battle/file_name.lua"}, {"bgGrass", "battle_grass"}});
}

void Maps::initAll() { initList(content("battle/battle_map_list", true)); }

Value Maps::init(Value record) {
  if (!record["bgGrass"] && isInCity(record)) record.set("bgGrass", kCityGround);
  return Registry::init(record);
}

bool Maps::checkObjList(const Value& filter) const {
  const Value& biome = filter["biome"];
  return (!biome || indexOf2(filter.get("obj", "needBiome"), biome["id"])) && Registry::checkObjList(filter);
}

Key Maps::getRandomId(const Value& biome, Random& random) const {
  const std::vector<Value> ids = getList(Value::record({{"biome", biome}}));
  return ids.empty() ? kFallbackMap : Key(ids[random.draw(std::ssize(ids)) - 1]);
}

const Value& Maps::choose(const Value& mapId, const Value& biome, Random& random) const {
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

int Maps::getNextId() const {
  int next = 1;
  while (table.has(next)) ++next;
  return next;
}

Maps::Made Maps::newTable(int width, int height, const Value& mapId) {
  if (width < 1) return {{}, "Неправильно задана ширина"};
  if (height < 1) return {{}, "Неправильно задана высота"};
  if (!mapId || mapId == "") return {{}, "Нужно ввести Id"};
  if (table.has(mapId)) return {{}, "Id уже сущеуствует"};
  Value columns = Value::table();
  for (int x = 1; x <= width; ++x)
    for (int y = 1; y <= height; ++y) columns.sub(x).push(kOpenGround);
  return {init(Value::record({{"id", mapId}, {"cell", columns}, {"listPosForUnit", Value::table()}})), ""};
}

bool Maps::saveObjList(engine::Folder folder) const {
  const std::string place = folder == engine::Folder::resources ? "content/battle/" : "";
  return engine::writeFile(place + "battle_map_list.lua", getObjListSource(getObjList()), folder);
}

std::string Maps::getObjListSource(std::vector<Value> records) const {
  std::sort(records.begin(), records.end(),
            [](const Value& a, const Value& b) { return isBefore(a["objNum"], b["objNum"]); });
  std::string text;
  for (const Value& record : records) text += (text.empty() ? "" : ",\n\n") + getObjSource(record);
  return "return {\n" + text + "\n}";
}

std::string Maps::getObjSource(const Value& record) const {
  Value plain = sourceWork::copyObj(record);
  plain.set("bg", {});
  if (plain["bgGrass"].text() == kCityGround && isInCity(plain)) plain.set("bgGrass", {});
  clearObjDefault(plain);
  clearObjAttribute(plain);
  return sourceWork::eventToSource(plain, ",\n");
}

}  // namespace vastel::battle
