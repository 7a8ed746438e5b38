/*
 * Fills the global tree `strings` at the start of the game and answers lookups in it. Three start
 * actions drive this: one makes the Language object, load() builds the tree, and
 * checkLocalization() closes its gaps from Russian. load() lays the language's own texts over
 * English, puts in working copies of single branches, and only then derives the generated and
 * fixed texts, so that these are made from the final words. The order counts, since
 * checkLocalization() uses both the code and the tree that load() leaves.
 */
#include "services/texts/language.h"

#include "base/constants.h"
#include "base/registry.h"
#include "base/start_action.h"
#include "base/text.h"
#include "services/storage/setting.h"
#include "services/texts/generated.h"

namespace vastel {

namespace {

constexpr std::string_view kStories[] = {"institute", "mother",   "guest",     "shewolf",
                                         "sasha",     "darkness", "icebreaker"};

// What the editors of a test build left in the documents folder.
Value workingCopy(const std::string& stem) {
  const std::string file = stem + ".lua";
  // Outside a test build, on Windows or without the file the answer is nothing, and callers then
  // leave the shipped texts alone.
  if (!TEST_BUILD || WINDOWS || !engine::fileExists(file)) return {};
  return readTexts(file, engine::Folder::documents);
}

void takeRandomEvents(Value tree) {
  if (const Value events = workingCopy("random_event_language_list")) tree.set("randomEvent", events);
}
// The city editor writes the names of towns only; those of other places stay.
void takeCityNames(Value tree) {
  if (const Value names = workingCopy("city")) layOver(tree.sub("city"), names);
}
void takeStories(Value tree) {
  for (std::string_view story : kStories)
    if (const Value texts = workingCopy("story_lan_" + std::string(story)))
      tree.sub("story").set(story, texts);
}

const StartAction languageMade("5%", "language", [](StartPause) { main::language.make(); });
const StartAction loaded("5%", "language.load", [](StartPause) { main::language->load(); });
const StartAction completed("5%", "language.checkLocalization",
                            [](StartPause) { main::language->checkLocalization(); });

}  // namespace

Value Language::load() {
  code_ = main::setting->get("language").text("en");
  strings = loadFile(code_);
  loadRandomEvent();
  loadCity();
  loadNpc();
  loadStory();
  // Leaves before the derived texts are made, so that an export holds only texts that stand in the
  // lists.
  if (MAKE_STRINGS_FOR_TRANSLATE) return strings;
  generateTexts(strings, code_);
  setFixedTexts(strings, code_);
  return strings;
}

Value Language::loadFile(std::string_view language) const {
  // Russian gets no English beneath it.
  if (language == "ru") return shippedTexts("ru");
  // What a list has not translated yet stands in it in English.
  Value tree = shippedTexts("en");
  if (const Value list = workingCopy(std::string(language))) {
    // A working copy of English stands alone; over the shipped tree, entries deleted from it would
    // come back.
    if (language == "en") tree = Value::table();
    for (const TextEntry& entry : readTextList(list)) storeText(tree, entry);
  } else if (language != "en") {
    layOver(tree, shippedTexts(language));
  }
  return tree;
}

void Language::loadRandomEvent() { takeRandomEvents(strings); }
void Language::loadCity() { takeCityNames(strings); }
void Language::loadNpc() {
  if (MAKE_STRINGS_FOR_TRANSLATE && code_ == "ru") strings.set("npc", Value::table());
  // Called for its side effect: it makes the branch if the tree has none.
  strings.sub("npc");
}
void Language::loadStory() { takeStories(strings); }

void Language::checkLocalization() {
  if (code_ == "ru") return;
  // The Russian tree goes through the same steps as load(), so gaps in derived texts are filled
  // too, with texts made of Russian words. The fixed ones are not needed, as load() has already
  // set them.
  Value russian = shippedTexts("ru");
  takeRandomEvents(russian);
  takeCityNames(russian);
  takeStories(russian);
  generateTexts(russian, "ru");
  fillGaps(strings, russian);
}

const Value& Language::get(Key a, Key b, Key c, Key d, Key e, Key f) const {
  return strings.get(a, b, c, d, e, f);
}
const Value& Language::getText(const Value& keyOrPath) const { return strings.get(keyOrPath.path()); }
void Language::edit(const Value& keyOrPath, Value value, std::string_view operation) {
  strings.edit(keyOrPath.path(), std::move(value), operation);
}
Value Language::getFindText(std::string_view text) const { return findText(text); }

}  // namespace vastel
