/*
 * Keeps the fixed town maps, one record per town id, and writes them back as Lua source. Records
 * come in through `init`, from the content list or from `newMapObj`, and each new one gets the
 * next number from `objNum_`. That number lives only in memory: saving sorts by it, so the source
 * keeps the order of arrival, and then leaves it out.
 */
#include <algorithm>

#include "base/content.h"
#include "base/source_work.h"
#include "rules/explore/towns/miniloc.h"

namespace vastel {

namespace {

constexpr char kList[] = "explore/sites/miniloc_map_list";
constexpr char kWorkingCopy[] = "miniloc_map_list.lua";

}  // namespace

void MinilocMap::initAll() { initList(content(kList, true)); }

Value MinilocMap::init(Value record) {
  // A known id keeps its record and number and only has its map replaced, so loading the list
  // again renumbers nothing.
  if (Value known = table[record["id"]]) return known.set("map", record["map"]);
  table.set(record["id"], record.set("objNum", ++objNum_));
  return record;
}

void MinilocMap::newMapObj(Key city, const Value& map) {
  if (!city.isNone() && map) init(Value::record({{"id", city}, {"map", map}}));
}

std::string MinilocMap::getObjSource(const Value& record) const {
  Value rest = sourceWork::copyObj(record);
  std::string text = "{id= " + sourceWork::valueToSource(rest["id"]) + ",\nmap= \n" +
                     sourceWork::tableToSource(rest["map"], ",\n", "\t");
  // The three fields are emptied on the copy: `id` and `map` are already written, and `objNum`
  // isn't saved.
  for (const auto& [key, field] : rest.set("id", {}).set("map", {}).set("objNum", {}))
    text += ",\n" + key.text() + "= " +
            (field.isTable() ? sourceWork::tableToSource(field) : sourceWork::valueToSource(field));
  return text + "\n}";
}

std::string MinilocMap::getObjListSource(std::vector<Value> records) const {
  std::ranges::sort(records, {}, [](const Value& record) { return record["objNum"].whole(); });
  std::string text;
  for (const Value& record : records) text += (text.empty() ? "" : ",\n") + getObjSource(record);
  return "return {\n" + text + "\n}";
}

bool MinilocMap::saveObjList(engine::Folder folder) const {
  const bool isShipped = folder == engine::Folder::resources;
  return engine::writeFile(isShipped ? "content/" + std::string(kList) + ".lua" : kWorkingCopy,
                           getObjListSource(getObjList()), folder);
}

void MinilocMap::resetObjList() {
  if (engine::fileExists(kWorkingCopy)) engine::removeFile(kWorkingCopy);
  initAll();
}

}  // namespace vastel
