#pragma once

#include <stdexcept>
#include <string>
#include <vector>

#include "base/list_text.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/survivor/character.h"

// For tests of rules, which shall not change when the shipped items do.
namespace vastel {

// A table in the notation of the content lists.
inline Value listOf(std::string_view text) {
  const ListResult read = readList("return " + std::string(text));
  if (!read.error.empty()) throw std::invalid_argument(read.error + " in " + std::string(text));
  return read.value;
}

// Makes these the whole catalogue, and empties the backpack.
inline void useItems(std::string_view items) {
  main::itemlist->table = Value::table();
  int place = 0;
  for (Value item : listOf(items).items()) main::itemlist->init(item.set("posInList", ++place));
  main::itemlist->tag.initAll();
  main::character->edit("inventory", Value::table());
  main::inventory->clearMatrix();
  main::character->whereIAm();
}

inline void give(Key id, double quantity, double worn = 0) {
  main::inventory->give({.id = id, .quantity = quantity, .depreciation = worn}, false);
}
inline void lay(Key id, double quantity, double worn = 0) {
  main::inventory->give({.id = id, .quantity = quantity, .depreciation = worn}, true);
}

// The wear of a stack: in the backpack, on the ground.
inline std::vector<double> wearOf(const Value& info) {
  std::vector<double> values;
  for (const Value& value : info[4].items()) values.push_back(value.number());
  return values;
}
inline std::vector<double> held(Key id) { return wearOf(main::inventory->getItem(id).info); }
inline std::vector<double> lying(Key id) { return wearOf(main::inventory->getDrop(id).info); }

}  // namespace vastel
