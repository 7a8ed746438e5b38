/*
 * Finds texts that the game names but does not have, and translations that do not match the
 * Russian texts. missingTexts() searches the source code by patterns and the content lists by
 * field names, and looks each key up in `strings`, which must be filled before.
 * untranslatedTexts() compares two shipped languages key by key. The results are plain lists,
 * empty when nothing is wrong.
 */
#include "services/texts/check.h"

#include <filesystem>
#include <fstream>
#include <regex>
#include <set>
#include <sstream>

#include "base/content.h"
#include "base/registry.h"
#include "base/text.h"
#include "services/texts/lists.h"

namespace vastel {

namespace {

std::string withoutComments(std::string text) {
  for (size_t at = 0; (at = text.find("//", at)) != std::string::npos;) {
    // Two slashes after a colon are taken for an address, and the rest of that line is kept whole.
    // Otherwise the text is cut up to the line end, which stays, so lines do not run together.
    const bool isAddress = at > 0 && text[at - 1] == ':';
    const size_t end = std::min(text.find('\n', at), text.size());
    isAddress ? void(at = end) : void(text.erase(at, end - at));
  }
  return text;
}

// The dotted key of the literals in an argument list or in a row of brackets.
std::string dotted(const std::string& literals) {
  // Matches quoted text or a whole number, so both `"task", 3, "name"` and `["task"][3]["name"]`
  // give task.3.name.
  static const std::regex literal("\"([^\"]*)\"|\\b(\\d+)\\b");
  std::string key;
  for (std::sregex_iterator at(literals.begin(), literals.end(), literal), end; at != end; ++at)
    key += (key.empty() ? "" : ".") + (*at)[1].str() + (*at)[2].str();
  return key;
}

std::vector<std::string> keysIn(const std::string& code) {
  // Only literal keys can be found. For tr() the first argument alone is taken, as the names of
  // its values follow. The others take a row of literals and stop at the first computed part, so
  // the key may then name a branch.
  static const std::regex calls[] = {
      std::regex("\\btr\\(\\s*(\"[^\"]+\")"),
      std::regex("\\b(?:strings\\.get|getLanguage|language->get|language->getText)\\(\\s*"
                 "(\"[^\"]+\"(?:\\s*,\\s*(?:\"[^\"]+\"|\\d+\\b))*)"),
      std::regex("\\bstrings((?:\\[(?:\"[^\"]+\"|\\d+)\\])+)"),
  };
  std::vector<std::string> keys;
  for (const std::regex& call : calls)
    for (std::sregex_iterator at(code.begin(), code.end(), call), end; at != end; ++at)
      keys.push_back(dotted((*at)[1].str()));
  return keys;
}

// Walks content lists for the fields that name texts.
class ListSearch {
 public:
  ListSearch() {
    for (const TextEntry& entry : flatten(strings))
      for (size_t dot = 0; dot != std::string::npos; dot = entry.key.find('.', dot + 1))
        names_.insert(entry.key.substr(dot ? dot + 1 : 0));
  }

  void search(const Value& node, const std::string& file, std::vector<MissingText>& missing) const {
    static const std::set<std::string_view> fields = {"nameId",      "textId",       "nameIdGlobal",
                                                      "textExtraId", "beforeTextId", "partNameId"};
    for (const auto [key, value] : node) {
      if (fields.contains(key.name()) && !isThere(value)) missing.push_back({dottedPath(value), file});
      // Goes down into every table, also below a field just checked, so texts named deep inside a
      // list are found.
      if (value.isTable()) search(value, file, missing);
    }
  }

 private:
  // A list of keys leads from the root; a single key may also stand inside the branch of its catalogue.
  // Numbers count the texts of one event or task, whose own room checks them.
  bool isThere(const Value& key) const {
    if (key.isTable()) return static_cast<bool>(strings.get(key.path()));
    return !key.isText() || Key(key).isNumber() || strings.has(key) || names_.contains(key.str());
  }
  static std::string dottedPath(const Value& keys) {
    std::string result;
    for (Key key : keys.path()) result += (result.empty() ? "" : ".") + key.text();
    return result;
  }

  std::set<std::string> names_;  // every text by each end of its key
};

std::multiset<std::string> placeholders(const std::string& text) {
  // Gathers marks such as <name>. In a multiset their order is free, as another language may need,
  // but their number counts: a mark used twice must come twice in the translation.
  static const std::regex mark("<[a-z0-9_]+>");
  std::multiset<std::string> marks;
  for (std::sregex_iterator at(text.begin(), text.end(), mark), end; at != end; ++at) marks.insert(at->str());
  return marks;
}

}  // namespace

std::vector<MissingText> missingTexts(const std::string& sourceFolder) {
  std::vector<MissingText> missing;
  // Throws if the folder does not exist. A key missing in several places is reported for each of
  // them.
  for (const auto& entry : std::filesystem::recursive_directory_iterator(sourceFolder)) {
    const std::string extension = entry.path().extension();
    if (extension != ".cpp" && extension != ".h") continue;
    std::stringstream code;
    code << std::ifstream(entry.path()).rdbuf();
    for (const std::string& key : keysIn(withoutComments(code.str())))
      if (textAt(strings, key).isNothing())
        missing.push_back({key, std::filesystem::relative(entry.path(), sourceFolder)});
  }
  const ListSearch lists;
  for (const std::string& file : contentFiles(""))
    if (!file.starts_with("texts/")) lists.search(content(file), file, missing);
  return missing;
}

std::vector<std::string> untranslatedTexts(std::string_view language) {
  const Value translated = shippedTexts(language), russian = shippedTexts("ru");
  std::vector<std::string> keys;
  for (const TextEntry& entry : flatten(russian)) {
    const Value& text = textAt(translated, entry.key);
    // Reports a Russian text whose translation is missing, is no text or has other marks.
    if (!text.isText() || placeholders(text.str()) != placeholders(entry.text)) keys.push_back(entry.key);
  }
  // The other direction: keys that only the translation has, such as those left after a Russian
  // text was removed or renamed. No key is reported by both loops.
  for (const TextEntry& entry : flatten(translated))
    if (!textAt(russian, entry.key).isText()) keys.push_back(entry.key);
  return keys;
}

}  // namespace vastel
