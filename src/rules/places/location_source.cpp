/*
 * Turns town records back into Lua source by taking from a copy what registering and templates put
 * in, then writing the fields that remain. saveCityObjList puts the records into one file and the
 * towns' names into another. A new field that registering adds must be listed in `kDerived`, or it
 * may be written out as content.
 */
#include "base/source_work.h"
#include "base/text.h"
#include "rules/places/location.h"

// Towns written back as content lists, for the editors of test builds.
namespace vastel {

namespace {

// What registering a town adds and the list doesn't hold.
constexpr Key kDerived[] = {
    "image",      "tagList",        "tileList", "tagTable", "zoneLevel", "isSmall",          "isMiddle",
    "isBig",      "template",       "layer",    "tileId",   "title",     "minilocEventList", "minilocList",
    "isHaveMini", "banned_miniType"};
// Written first and in this order; the other fields follow.
constexpr Key kFirst[] = {"id", "x", "y", "mini_count", "size", "radiation", "density"};
// A town with one of these pictures is written without its `imageFile`.
constexpr Key kClassPictures[] = {"city_small", "city_middle", "city_big"};

}  // namespace

std::string Location::getObjSource(const Value& place) const {
  Value record = sourceWork::copyObj(place);
  // Read before the loop below clears `template`, which names it.
  const Value& made = templates.get(record["template"]);
  if (std::ranges::count(kClassPictures, Key(record["imageFile"]))) record.set("imageFile", {});
  for (const Key key : kDerived) record.set(key, {});
  for (const auto& [key, value] : made)
    if (record[key].sameAs(value)) record.set(key, {});
  // What is written is the value kept under `sizeOld` and its like, not the present one. A record
  // without the old value loses the field.
  for (const char* field : {"size", "radiation", "density"}) {
    const std::string old = std::string(field) + "Old";
    record.set(field, record[old]);
    record.set(old, {});
  }
  clearObjDefault(record);
  clearObjAttribute(record);

  std::vector<std::string> fields;
  const auto write = [&](Key key) {
    const Value value = record[key];
    if (value.isNothing()) return;
    fields.push_back(key.text() + "=" +
                     (value.isTable() ? sourceWork::tableToSource(value) : sourceWork::valueToSource(value)));
    // Cleared once written, so that the pass over the rest doesn't write it again.
    record.set(key, {});
  };
  for (const Key key : kFirst) write(key);
  // Goes over a copy, since write removes fields from the record on the way.
  for (const auto& [key, value] : record.copy()) write(key);
  return "{" + joined(fields, ",") + "}";
}

std::string Location::getObjListSource(const std::vector<Value>& places) const {
  std::vector<std::string> lines;
  for (const Value& place : places) lines.push_back(getObjSource(place));
  return "return {\n" + joined(lines, ",\n") + "\n}";
}

bool Location::saveCityObjList(engine::Folder folder) const {
  const bool isShipped = folder == engine::Folder::resources;
  // Saved before the towns, so that a failure there doesn't keep the names from being written. The
  // result is true only if both succeed.
  const bool areNamesSaved = saveLanguageCityList(getList({.areaType = CITY}));
  return engine::writeFile(isShipped ? "content/world/city_list.lua" : "city_list.lua",
                           getObjListSource(getObjList({.areaType = CITY, .sortId = "id"})), folder) &&
         areNamesSaved;
}

// An empty list of ids means all names.
std::string Location::getLanguageCityListSource(const std::vector<Key>& ids) const {
  std::vector<Key> keys;
  for (const auto& [key, name] : strings["city"])
    if (ids.empty() || std::ranges::count(ids, key)) keys.push_back(key);
  std::ranges::sort(keys, [&](Key a, Key b) {
    const double numberA = get(a)["objNum"].number(), numberB = get(b)["objNum"].number();
    // Equal numbers are ordered by key, so the same names come out in the same order.
    return numberA != numberB ? numberA < numberB : a.text() < b.text();
  });
  std::vector<std::string> lines;
  for (const Key key : keys)
    lines.push_back("st[\"" + key.text() + "\"]=" + sourceWork::valueToSource(strings["city"][key]));
  return "local st= {}\n" + joined(lines, "\n") + "\nreturn st";
}

bool Location::saveLanguageCityList(const std::vector<Key>& ids) const {
  return engine::writeFile("city.lua", getLanguageCityListSource(ids));
}

}  // namespace vastel
