/*
 * Turns loaded events and their texts back into list source, writes both lists, and makes new or
 * copied events. getStoredObj copies an event and strips what the registries added on reading;
 * getObjSource and getLanguageSource put the remaining fields in a fixed order, and the list
 * methods join the blocks. saveObjList writes the texts before the events and undoes the first
 * write if the second fails. A copied event starts from the same stripped form, so it goes through
 * init like one that was read.
 */
#include <algorithm>
#include <cctype>

#include "base/json.h"
#include "base/list_text.h"
#include "base/source_work.h"
#include "base/text.h"
#include "rules/events/editing.h"
#include "rules/events/random_event.h"

// The events and their texts as the lists that they are read from.
namespace vastel {

namespace {

// Fields in the order in which they are written; all others stand by name in place of the blank.
constexpr std::string_view kEventOrder[] = {"id",
                                            "episodeStart",
                                            "isEpisodeOrderFromEnd",
                                            "eventForAccess",
                                            "eventForRun",
                                            "npcId",
                                            "trigger",
                                            "chance",
                                            "zoneLevel",
                                            "nameId",
                                            "imageFile",
                                            "isMapIcon",
                                            "isRemoveAfterDeath",
                                            "isRemoveOnPause",
                                            "",
                                            "episodeTable",
                                            "choiceTable"};
constexpr std::string_view kTextOrder[] = {"episode", "choice", ""};

// Sorts by place in `order`, then by name. Unlisted fields share the place of the blank: an
// event's timeRemove comes after isRemoveOnPause and before episodeTable. The same record thus
// gives the same text on each export, whatever order its table is walked in.
template <class Order>
std::vector<Key> ordered(const Value& record, const Order& order) {
  const auto rank = [&](Key key) {
    const auto at = std::ranges::find(order, key.name());
    return std::pair(at == std::end(order) ? std::ranges::find(order, "") : at, key.text());
  };
  std::vector<Key> keys;
  for (const auto& [key, field] : record) keys.push_back(key);
  std::ranges::sort(keys, [&](Key a, Key b) { return rank(a) < rank(b); });
  return keys;
}

// The separator goes in only between parts, so no list begins or ends with one.
void append(std::string& text, std::string_view separator, const std::string& part) {
  text += (text.empty() ? "" : std::string(separator)) + part;
}

// These four tables are keyed by id and are written entry by entry in braces of their own; other
// fields are written as one value.
std::string fieldSource(Key key, const Value& value) {
  const bool isById = key == Key("episodeTable") || key == Key("choiceTable") || key == Key("episode") ||
                      key == Key("choice");
  if (isById) return key.text() + "= {\n" + sourceWork::listToSource(value) + "}";
  return key.text() + "= " +
         (value.isTable() ? sourceWork::eventToSource(value) : sourceWork::valueToSource(value));
}

// An id as a key: bare when it is a plain word.
std::string keySource(Key key) {
  const std::string name = key.text();
  // The cast matters: the character tests of the C library are undefined for a negative char,
  // which a byte of a UTF-8 id can be.
  const bool isWord = !name.empty() && !std::isdigit(static_cast<unsigned char>(name[0])) &&
                      std::ranges::all_of(name, [](unsigned char c) { return std::isalnum(c) || c == '_'; });
  return isWord ? name : "[ " + sourceWork::valueToSource(key) + " ]";
}

// Takes from a record what its registry has added. A text that the tree doesn't hold stays.
void strip(const Registry& registry, Value record, Key textField) {
  // The text is remembered before the registry clears the record, since that may take it away. It
  // is put back if no id of a text is left beside it, because the record is then the one place
  // that holds it.
  const Value text = record[textField];
  if (text == Value("")) record.set(textField, {});
  registry.clearObjDefault(record);
  registry.clearObjAttribute(record);
  if (!record[textField.text() + "Id"] && text != Value("")) record.set(textField, text);
}

// Works on the parts in place, so it must be given a copy. Generated parts are left out, and a
// barter loses the fields that are made for it. The id becomes the key of the table and is
// therefore read first and then removed from the part.
Value storedParts(const Registry& registry, const Value& parts) {
  Value stored = Value::table();
  for (Value part : story::inOrder(parts)) {
    if (part["isGenerated"]) continue;
    const Value id = part["id"];
    if (part["isBarter"])
      for (const Key made : {Key("text"), Key("textId"), Key("goToEpisode"), Key("itemExplosion")})
        part.set(made, {});
    strip(registry, part.set("id", {}), "text");
    stored.set(id, part);
  }
  return stored;
}

constexpr const char* kEventFile = "random_event_list.lua";
constexpr const char* kTextFile = "random_event_language_list.lua";

// A working copy that could not be read is somebody's work all the same: it moves aside for the new one.
bool writeWorkingCopy(const char* name, const std::string& text) {
  // Nothing is written if the unreadable file can't be moved aside. A missing or readable file is
  // simply replaced.
  const std::optional<std::string> old = engine::readFile(name);
  if (old && !readList(*old).error.empty() && setAside(name).empty()) return false;
  return engine::writeFile(name, text);
}

// Gives the lowest free number: with event_1 and event_3 taken, the result is event_2. The number
// of an event that is gone can come back.
std::string freeEventId(const Registry& events) {
  for (int number = 1;; ++number)
    if (std::string id = "event_" + std::to_string(number); !events.get(id)) return id;
}

}  // namespace

// A copy of an event as it is written, without what is made of it when it is read.
Value RandomEvent::getStoredObj(const Value& event) const {
  // The copy comes first because strip and storedParts change what they are given, and the event
  // in play must keep its fields.
  Value stored = sourceWork::copyObj(event);
  strip(*this, stored, "name");
  stored.set("episodeTable", storedParts(episode, stored["episodeTable"]));
  return stored.set("choiceTable", storedParts(choice, stored["choiceTable"]));
}

std::string RandomEvent::getObjSource(const Value& event) const {
  const Value stored = getStoredObj(event);
  std::string fields;
  for (const Key key : ordered(stored, kEventOrder)) append(fields, ",\n", fieldSource(key, stored[key]));
  return "{" + fields + "\n}";
}

std::string RandomEvent::getObjListSource() const {
  std::string blocks;
  // Sorted by objNum, as getLanguageListSource does, so that the events stand in the same order in
  // both lists.
  for (const Value& event : getObjList(Value::record({{"notCheck", true}, {"sortId", "objNum"}})))
    append(blocks, ",\n\n", getObjSource(event));
  return "return {\n" + blocks + "\n}";
}

// Empty tables are left out. If nothing remains, the result is empty and the caller writes no
// entry for the event.
std::string RandomEvent::getLanguageSource(const Value& texts) const {
  std::string fields;
  for (const Key key : ordered(texts, kTextOrder))
    if (!texts[key].isTable() || texts[key].count() > 0) append(fields, ",\n", fieldSource(key, texts[key]));
  return fields.empty() ? fields : "{\n" + fields + "\n}";
}

std::string RandomEvent::getLanguageListSource() const {
  const Value branch = strings[id];
  std::vector<std::pair<int, Key>> ranked;
  for (const auto& [eventId, texts] : branch)
    if (texts["episode"] || texts["choice"] || texts["name"])
      ranked.emplace_back(table[eventId]["objNum"].whole(), eventId);
  // Pairs compare by objNum first and by key on a tie, which keeps the order steady.
  std::sort(ranked.begin(), ranked.end());
  std::string entries;
  for (const auto& [rank, eventId] : ranked)
    if (const std::string block = getLanguageSource(branch[eventId]); !block.empty())
      append(entries, ",\n\n", keySource(eventId) + "= " + block);
  return "return {\n" + entries + "\n}";
}

bool RandomEvent::saveLanguageList() const { return writeWorkingCopy(kTextFile, getLanguageListSource()); }

// The two lists fit only each other, so the old texts come back when the events can't be written.
bool RandomEvent::saveObjList(engine::Folder folder) const {
  // Read before saveLanguageList replaces the file, as this is what the way back is made from. Had
  // there been no file, the new one is removed instead.
  const std::optional<std::string> oldTexts = engine::readFile(kTextFile);
  if (!saveLanguageList()) return false;
  const std::string shipped = replaceAll(defaults["pathFile"].str(), "file_name", "random_event_list");
  // Only the documents folder gets the care of a working copy; in another folder the shipped list
  // is overwritten directly. The texts go to their working copy in both cases.
  if (folder == engine::Folder::documents ? writeWorkingCopy(kEventFile, getObjListSource())
                                          : engine::writeFile(shipped, getObjListSource(), folder))
    return true;
  if (oldTexts)
    engine::writeFile(kTextFile, *oldTexts);
  else
    engine::removeFile(kTextFile);
  return false;
}

Value RandomEvent::newEventObj() { return init(Value::record({{"id", freeEventId(*this)}})); }

// The copy borrows the texts of its source until they are edited.
Value RandomEvent::copyEventObj(const Value& event) {
  // A numbered text becomes a path to its source: text 3 of an episode in event_7 turns into {id,
  // "event_7", "episode", 3}. A textId that is already a path is left alone, so a copy of a copy
  // still leads to the first source.
  Value copy = getStoredObj(event);
  for (const std::string family : {"episode", "choice"})
    for (Value part : story::inOrder(copy[family + "Table"]))
      if (part["textId"].isNumber())
        part.set("textId", Value::list({id, event["id"], family, part["textId"]}));
  return init(copy.set("id", freeEventId(*this)));
}

bool RandomEvent::checkUseLanguage(std::string_view text) const {
  for (const auto& [key, event] : table)
    if (story::checkUseText(event, text)) return true;
  return false;
}

}  // namespace vastel
