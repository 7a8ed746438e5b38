/*
 * Reads gifts from JSON and keeps the entries that have a text, a whole quantity and a list of
 * wear, dropping the others one by one.
 */
#include "protocol/gift_data.h"

#include <algorithm>
#include <cmath>

#include "base/json.h"

namespace vastel::protocol {

namespace {

bool isList(const Value& value) { return value.isTable() && value.length() == value.count(); }

bool isWithin(const Value& value, double least, double most) {
  return value.isNumber() && value.number() >= least && value.number() <= most;
}

}  // namespace

bool isGiftEntry(const Value& entry) {
  // Wear may be an empty list, but each number in it must lie from 0 to 100.
  const std::vector<Value> wear = entry[3].items();
  return entry[1].isText() && isWithin(entry[2], 1, INT32_MAX) &&
         entry[2].number() == std::floor(entry[2].number()) && isList(entry[3]) &&
         std::all_of(wear.begin(), wear.end(), [](const Value& each) { return isWithin(each, 0, 100); });
}

Value readGiftData(std::string_view json) {
  const Value all = fromForeignJson(json);
  // Anything but a list gives an empty value, whereas a list without a valid entry gives an empty
  // table.
  if (!isList(all)) return {};
  Value entries = Value::table();
  for (const Value& entry : all.items())
    if (isGiftEntry(entry)) entries.push(Value::list({entry[1], entry[2], entry[3]}));
  return entries;
}

}  // namespace vastel::protocol
