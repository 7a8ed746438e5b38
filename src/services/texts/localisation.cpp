/*
 * Writes the files that translators work with and reads theirs back. Exports flatten a tree, sort
 * it by key and write JSON records of a code and a text; imports turn such records into lines for
 * a list. The checks work on the shipped lists rather than the merged trees, because only the
 * lists still show doubles and empty texts. saveEditedStrings() compares Russian with kept older
 * copies and sets the translations beside each change. Several methods read the global `strings`,
 * so load() has to come first.
 */
#include "base/constants.h"
#include "base/content.h"
#include "base/json.h"
#include "base/registry.h"
#include "base/text.h"
#include "engine/log.h"
#include "services/texts/language.h"

// What translators and their helpers need: exports, imports, checks. No screen calls these.
namespace vastel {

namespace {

constexpr std::string_view kLanguages[] = {"en", "br", "de", "es", "fr", "id", "it", "ko", "ja"};
// The same languages as above; this order is the one in which a report record lists its
// translations.
constexpr std::string_view kReportLanguages[] = {"en", "de", "fr", "es", "it", "id", "ko", "br", "ja"};

bool isWholeNumber(std::string_view part) {
  return !part.empty() && part.find_first_not_of("0123456789") == std::string_view::npos;
}

// Parts of a key by number where both begin with one, else by their letters.
int comparePart(std::string_view a, std::string_view b) {
  const std::string_view numberA = a.substr(0, std::min(a.find_first_not_of("0123456789"), a.size()));
  const std::string_view numberB = b.substr(0, std::min(b.find_first_not_of("0123456789"), b.size()));
  // Without leading zeros, the number with fewer digits is the smaller: "9" comes before "10".
  // With equal digits the comparison by letters already gives the order of the numbers.
  if (isWholeNumber(numberA) && isWholeNumber(numberB) && numberA.size() != numberB.size())
    return numberA.size() < numberB.size() ? -1 : 1;
  return a.compare(b);
}

bool isBefore(const TextEntry& a, const TextEntry& b) {
  std::string_view restA = a.key, restB = b.key;
  // Compares part by part, so "list.2" comes before "list.10", where plain text order would put it
  // after.
  while (!restA.empty() && !restB.empty()) {
    const size_t dotA = std::min(restA.find('.'), restA.size()),
                 dotB = std::min(restB.find('.'), restB.size());
    if (const int order = comparePart(restA.substr(0, dotA), restB.substr(0, dotB))) return order < 0;
    // The last part has no dot behind it, and min() keeps the cut from running past the end.
    restA.remove_prefix(std::min(dotA + 1, restA.size()));
    restB.remove_prefix(std::min(dotB + 1, restB.size()));
  }
  // All shared parts are equal, so the shorter key goes first: "a" before "a.b".
  return restA.size() < restB.size();
}

std::vector<TextEntry> sortedTexts(const Value& tree) {
  std::vector<TextEntry> result = flatten(tree);
  std::stable_sort(result.begin(), result.end(), isBefore);
  return result;
}

// A text as it stands in an export: no tabs, line breaks written out, everything else as JSON wants it.
std::string clearSaveText(std::string_view text) {
  std::string result;
  for (char c : text) {
    if (c == '\n')
      result += "<new_line>";
    else if (c != '\t')
      result += c;
  }
  // toJson() adds the quotes and escapes, which is why member() puts none around the text.
  return toJson(result);
}

std::string member(std::string_view name, std::string_view text) {
  return toJson(Value(name)) + ":" + clearSaveText(text);
}

std::string getTextFile(const std::vector<TextEntry>& list, std::string_view field) {
  std::string result = "[";
  // Every record after the first brings its own comma and line break. An empty list gives brackets
  // with nothing between them, which is still valid JSON.
  for (size_t i = 0; i < list.size(); ++i)
    result += (i ? ",\n{" : "{") + member("code", list[i].key) + "," + member(field, list[i].text) + "}";
  return result + "\n]";
}

// One Russian text that was reworded: its dotted key, the wording now and the one in the kept
// copy.
struct Change {
  std::string code, newText, oldText;
};

// The texts of the old table that read otherwise in the new one.
void compareTables(std::vector<Change>& changes, const Value& now, const Value& old,
                   const std::string& path) {
  // Walks the old table, so texts added since are not reported; the check of `after` below passes
  // over those that were removed.
  for (const auto [key, before] : old) {
    const Value& after = now[key];
    const std::string code = path.empty() ? key.text() : path + "." + key.text();
    if (!after) continue;
    if (before.isTable())
      compareTables(changes, after, before, code);
    else if (after.isText() && after != before)
      changes.push_back({code, after.str(), before.str()});
  }
}

}  // namespace

// The language names both the file and the text field of each record, the field that
// convertJsonToLocalization() looks for.
bool Language::saveFile(const Value& tree, std::string_view language) const {
  return engine::writeFile(std::string(language) + ".jsn", getTextFile(sortedTexts(tree), language));
}

bool Language::saveNewStrings(const Value& tree, std::string_view label, std::string_view list) const {
  std::vector<TextEntry> texts = sortedTexts(tree);
  std::vector<std::string> known;
  // Taken from the list, not the tree: a key with an empty text counts as known, while English
  // lent to a language does not.
  for (const TextEntry& entry : shippedList(list)) known.push_back(entry.key);
  // binary_search() below needs the keys in order.
  std::sort(known.begin(), known.end());
  std::erase_if(texts, [&](const TextEntry& entry) {
    return std::binary_search(known.begin(), known.end(), entry.key);
  });
  const std::string file = std::string(list) + "_" + std::string(label) + "_new.jsn";
  return engine::writeFile(file, getTextFile(texts, label));
}

bool Language::saveNewText() {
  const Value shown = strings;  // with what the editors have changed and not saved yet
  // Makes load() stop before the derived texts. load() puts a new tree into `strings`, so `shown`
  // still holds the old one and can be put back. The flag has to be cleared again, or later loads
  // would lack those texts.
  MAKE_STRINGS_FOR_TRANSLATE = true;
  load();
  const bool isSaved = saveNewStrings(strings, "ru", "en");
  MAKE_STRINGS_FOR_TRANSLATE = false;
  strings = shown;
  return isSaved;
}

bool Language::saveFileRuEn() const {
  Value pairs = Value::table();
  for (const TextEntry& entry : shippedList("en"))
    pairs.push(Value::record({{"id", entry.key}, {"en", entry.text}, {"ru", textAt(strings, entry.key)}}));
  return engine::writeFile("_language_en_ru.jsn", toJson(pairs));
}

bool Language::convertJsonToLocalization() const {
  bool isSaved = true;
  for (std::string_view language : kLanguages) {
    const std::string name(language);
    // Files are read only in a test build that is not on Windows. A missing one is logged and
    // passed over without counting as a failure.
    const auto text = TEST_BUILD && !WINDOWS ? engine::readFile(name + ".json") : std::nullopt;
    if (!text) {
      engine::log(name + " is missing");
      continue;
    }
    engine::log("Converting " + name);
    std::vector<TextEntry> list;
    for (const Value& record : fromJson(*text).items())
      if (record[language].isText()) list.push_back({record["code"].str(), record[language].str()});
    // Lines only, without the frame of a list. A failed write is remembered, but the other
    // languages still get their turn.
    isSaved &= engine::writeFile(name + "_new.lua", listText(list, true));
  }
  engine::log("DONE");
  return isSaved;
}

Value Language::getDuplicateInLocalization() const {
  Value result = Value::table();
  for (std::string_view language : kLanguages) {
    engine::log("Checking " + std::string(language));
    const std::vector<TextEntry> list = shippedList(language);
    // Counts every key first, then counts down on the second pass, so each occurrence but the last
    // is reported: a key that stands three times goes 2, 1, 0 and gives two records.
    std::map<std::string_view, int> left;
    for (const TextEntry& entry : list) ++left[entry.key];
    for (const TextEntry& entry : list) {
      if (entry.text.empty())
        result.sub(language).push(Value::record({{"notText", true}, {"code", entry.key}}));
      if (--left[entry.key] > 0)
        result.sub(language).push(Value::record({{"isSameCode", true}, {"code", entry.key}}));
    }
  }
  engine::log("DONE");
  return result;
}

bool Language::removeUnusedStrings() const {
  bool isSaved = true;
  for (std::string_view language : kLanguages) {
    const std::string name(language);
    engine::log("Converting " + name);
    std::vector<TextEntry> list = shippedList(language);
    // Looks in the loaded tree, derived texts included. With an empty `strings` every entry would
    // count as unused.
    const size_t count =
        std::erase_if(list, [](const TextEntry& entry) { return !textAt(strings, entry.key); });
    engine::log(name + " count " + std::to_string(count));
    isSaved &= engine::writeFile(name + "_new.lua", listText(list));
  }
  engine::log("DONE");
  return isSaved;
}

bool Language::saveEditedStrings(const Value& options) const {
  if (!TEST_BUILD || !options) return false;
  std::vector<Change> changes;
  const Value russian = shippedTexts("ru");
  for (const Value& entry : options["fileList"].items()) {
    // An entry {"story/story_lan_guest", {"story", "guest"}} gives the code "story.guest" and is
    // compared with that branch. Without a second field the comparison is with the whole tree.
    const std::vector<Key> prefix = entry[2].path();
    std::string code;
    for (Key key : prefix) code += (code.empty() ? "" : ".") + key.text();
    const Value old = runScript("language_strings/" + entry[1].str() + ".lua");
    compareTables(changes, prefix.empty() ? russian : russian.get(prefix), old, code);
  }
  // Nothing has changed: this counts as success, and no report is written.
  if (changes.empty()) return true;

  std::vector<std::pair<std::string_view, Value>> trees;
  // Loaded once for all changes, and only when there are some.
  for (std::string_view language : kReportLanguages) trees.push_back({language, shippedTexts(language)});
  std::string report;
  for (const Change& change : changes) {
    report += (report.empty() ? "{" : ",\n{") + member("code", change.code) + "," +
              member("ru", change.newText) + "," + member("ru_old", change.oldText);
    // A language without a text at this key is left out of the record.
    for (const auto& [language, tree] : trees)
      if (const Value& text = textAt(tree, change.code); text.isText())
        report += "," + member(language, text.text());
    report += "}";
  }
  return engine::writeFile("edited_strings.json", "[" + report + "]");
}

bool Language::saveAllEditedStrings() const {
  // Each entry is a file stem below language_strings/ and the branch its texts belong to; the
  // first has no branch and stands for the whole tree.
  Value files = Value::list({
      Value::list({"language_strings"}),
      Value::list({"language_quest_list", "quests"}),
      Value::list({"random_event_language_list", "randomEvent"}),
      Value::list({"bar_quest_language_list", "barQuest"}),
      Value::list({"language_npc_list", "npc"}),
  });
  for (const char* story : {"darkness", "guest", "icebreaker", "institute", "mother", "shewolf", "sasha"})
    files.push(Value::list({"story/story_lan_" + std::string(story), Value::list({"story", story})}));
  return saveEditedStrings(Value::record({{"fileList", files}}));
}

}  // namespace vastel
