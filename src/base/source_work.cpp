/*
 * Writes values as Lua source text. valueToSource writes single values, tableToSource writes
 * tables with their positions first and other keys after, and anyToSource chooses between the two,
 * so nested tables recurse through it. eventToSource lays out one record, by a fixed ranking of
 * its fields unless told to keep their order; the functions after it string records together into
 * keyed lines or a file that returns a list. copyObj stands apart and makes a deep copy without
 * objects and `parent` links.
 */
#include "base/source_work.h"

#include <cmath>

#include "base/helpers.h"

namespace vastel::sourceWork {

namespace {

bool isPlainName(std::string_view name) {
  const auto isWord = [](char c) {
    return (c >= '0' && c <= '9') || (c >= 'a' && c <= 'z') || (c >= 'A' && c <= 'Z') || c == '_';
  };
  return !name.empty() && !(name[0] >= '0' && name[0] <= '9') &&
         std::all_of(name.begin(), name.end(), isWord);
}

std::string bracketKey(Key key) {
  // The number 5 gives [5], the name "my key" gives ["my key"].
  return "[" + (key.isNumber() ? key.text() : valueToSource(key.name())) + "]";
}
std::string keyToSource(Key key) {
  return isPlainName(key.name()) ? std::string(key.name()) : bracketKey(key);
}

std::string anyToSource(const Value& value) {
  return value.isTable() ? tableToSource(value) : valueToSource(value);
}

std::string join(const std::vector<std::string>& entries, std::string_view separator) {
  std::string text;
  for (const std::string& entry : entries) {
    if (!text.empty()) text += separator;
    text += entry;
  }
  return text;
}

// How far the positions reach that are written without keys, with "nil" in the gaps. Numbers far beyond the
// rest are written as keys.
int64_t listSize(const Value& table) {
  const int64_t largest = maxLimit(table);
  // Positions 1, 2 and 4 make a largest of 4 against a limit of 2 * 3 + 8 = 14, so the gap at 3
  // becomes nil. A lone position 100 exceeds its limit of 10, so length() decides instead.
  return largest <= 2 * table.count() + 8 ? largest : table.length();
}

int rankOfType(const Value& value) {
  return value.isNumber() ? 1 : value.isText() ? 2 : value.isFlag() ? 3 : 4;
}

int rankOfKey(Key key) {
  // Keys of equal rank, and the unlisted ones at 99, are put in order by the key itself in
  // eventToSource.
  static const std::map<Key, int> ranks = {{"id", 0},           {"quantity", 1},    {"depreciation", 2},
                                           {"textId", 3},       {"goToEpisode", 4}, {"choiceList", 4},
                                           {"needState", 10},   {"needPerk", 11},   {"needLevel", 12},
                                           {"needWeather", 13}, {"needBiome", 14},  {"biomeList", 14},
                                           {"notBiome", 15},    {"needArea", 16},   {"needCache", 17},
                                           {"needDisease", 18}, {"needAlly", 19},   {"need", 20},
                                           {"give", 21},        {"character", 23},  {"listPosForUnit", 24},
                                           {"cell", 25}};
  const auto rank = ranks.find(key);
  return rank == ranks.end() ? 99 : rank->second;
}

std::vector<Field> fieldsOf(const Value& table) {
  std::vector<Field> fields;
  for (const auto& [key, value] : table) fields.push_back({key, value});
  return fields;
}

std::string keyedLines(const std::vector<Field>& fields, std::string (*tableText)(const Value&)) {
  std::vector<std::string> lines;
  for (const auto& [key, value] : fields)
    lines.push_back("\t" + bracketKey(key) + "= " +
                    (value.isTable() ? tableText(value) : valueToSource(value)));
  return join(lines, ",\n");
}

// In double quotes, with a backslash before what would end the text or be taken for a mark.
std::string quoted(std::string_view text) {
  std::string result = "\"";
  for (const char c : text) {
    if (c == '"' || c == '\\') result += '\\';
    result += c == '\n' ? "\\n" : std::string(1, c);
  }
  return result + "\"";
}

}  // namespace

// Copies nested tables all the way down. `parent` is skipped because a link back up to the holder
// would make the recursion endless.
Value copyObj(const Value& value) {
  if (!value.isTable()) return value;
  Value copy = Value::table();
  for (const auto& [key, field] : value)
    if (!field.isObject() && key != Key("parent")) copy.set(key, copyObj(field));
  return copy;
}

std::string valueToSource(const Value& value) {
  // Infinities and NaN have no Lua literal, and objects cannot be written as text.
  if (value.isObject() || (value.isNumber() && !std::isfinite(value.number()))) return "nil";
  if (!value.isText()) return value.str();
  const std::string_view text = value.text();
  const bool needsBrackets = text.find_first_of("\n\"") != std::string_view::npos;
  // Long brackets take quotes and line breaks as they are but end at the first "]]". A text with
  // that inside, or with a "]" at its end that would join the closing pair, is quoted instead.
  const bool fitsBrackets = text.find("]]") == std::string_view::npos && !text.ends_with(']');
  return needsBrackets && fitsBrackets ? "[[" + std::string(text) + "]]" : quoted(text);
}

std::string tableToSource(const Value& table, std::string_view separator, std::string_view indent) {
  std::vector<std::string> entries;
  const int64_t size = listSize(table);
  for (int64_t at = 1; at <= size; ++at)
    entries.push_back(table[at].isNothing() ? "nil" : std::string(indent) + anyToSource(table[at]));
  std::vector<Field> named = fieldsOf(table);
  // These positions have been written above and would otherwise appear twice.
  std::erase_if(named, [size](const Field& field) {
    return field.key.isNumber() && field.key.number() >= 1 && field.key.number() <= size;
  });
  std::sort(named.begin(), named.end(), [](const Field& a, const Field& b) { return a.key < b.key; });
  for (const auto& [key, value] : named) entries.push_back(keyToSource(key) + "= " + anyToSource(value));
  return "{" + join(entries, separator) + "}";
}

std::string eventToSource(const Value& record, std::string_view separator, bool isCompact, bool keepOrder) {
  std::vector<std::string> entries;
  // Only positions and no other keys: the record is written as a plain list, an empty one as {}.
  if (record.length() == record.count()) {
    for (const Value& value : record.items())
      entries.push_back((value.isTable() && !isCompact ? "   " : "") + anyToSource(value));
    return "{" + join(entries, separator) + "}";
  }
  std::vector<Field> fields = fieldsOf(record);
  if (!keepOrder) {
    const auto place = [](const Field& field) {
      // Type comes before rank: {id = "fox", name = "Fox", price = 3} is written as price, id,
      // name. The key at the end settles ties, so the order does not depend on that of the table.
      return std::tuple(rankOfType(field.value), rankOfKey(field.key), field.key);
    };
    std::sort(fields.begin(), fields.end(),
              [&](const Field& a, const Field& b) { return place(a) < place(b); });
  }
  for (const auto& [key, value] : fields) entries.push_back(keyToSource(key) + "= " + anyToSource(value));
  return "{" + join(entries, separator) + "}";
}

std::string listToSource(const Value& list) {
  std::vector<Field> fields = fieldsOf(list);
  std::sort(fields.begin(), fields.end(), [](const Field& a, const Field& b) { return a.key < b.key; });
  return keyedLines(fields, [](const Value& record) { return eventToSource(record); });
}

// Keeps the table's own order for records and fields alike, unlike listToSource.
std::string itemListToSource(const Value& list) {
  return keyedLines(fieldsOf(list),
                    [](const Value& record) { return eventToSource(record, ",", true, true); });
}

std::string fileToSource(const Value& list) {
  std::vector<std::string> records;
  for (const Value& record : list.items())
    records.push_back(record.isTable() ? eventToSource(record) : valueToSource(record));
  return "return {\n" + join(records, ",\n") + "\n}";
}

}  // namespace vastel::sourceWork
