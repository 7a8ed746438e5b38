#pragma once

#include <string>

#include "base/slot.h"
#include "base/value.h"
#include "services/texts/lists.h"

namespace vastel {

// Set while the texts for translators are gathered: the tree then lacks what is made of other texts.
inline bool MAKE_STRINGS_FOR_TRANSLATE = false;

// Fills the global text tree `strings` in the player's language, once a run, and answers for it. Russian is
// the language the game is written in; what another one lacks is taken from English, then from Russian.
class Language {
 public:
  // Builds the tree in the language that the settings name (English when they name none), stores it in
  // `strings` and returns it. A change of the setting counts at the next start.
  Value load();
  // The texts of one language as a new tree; `strings` stays as it is.
  Value loadFile(std::string_view language) const;
  // Steps of load(): branches that a test build may replace by working copies from the documents folder.
  void loadRandomEvent();
  void loadCity();
  void loadNpc();
  void loadStory();
  // Takes every text that the tree lacks from the Russian one.
  void checkLocalization();

  // The text or branch at a key path, or nothing. getText takes one key or a list of keys.
  const Value& get(Key a = {}, Key b = {}, Key c = {}, Key d = {}, Key e = {}, Key f = {}) const;
  const Value& getText(const Value& keyOrPath) const;
  // Changes the tree: "=", "+", "-", "insert"; storing nothing removes the entry.
  void edit(const Value& keyOrPath, Value value, std::string_view operation = "=");
  // The key path under which a text stands, or nothing.
  Value getFindText(std::string_view text) const;

  // For the work of translators; all write into the documents folder and answer whether it worked.
  // The texts of a tree: "<language>.jsn".
  bool saveFile(const Value& tree, std::string_view language) const;
  // Those that a language's list lacks: "<list>_<label>_new.jsn".
  bool saveNewStrings(const Value& tree, std::string_view label, std::string_view list) const;
  // What English lacks, of the texts that people wrote.
  bool saveNewText();
  // English beside the current language: "_language_en_ru.jsn".
  bool saveFileRuEn() const;
  // Turns translated exports "<language>.json" into lines for a list: "<language>_new.lua".
  bool convertJsonToLocalization() const;
  // Entries without a text and keys that stand twice, by language.
  Value getDuplicateInLocalization() const;
  // Each list without the texts that the game no longer has: "<language>_new.lua".
  bool removeUnusedStrings() const;
  // Russian texts that changed since the copies kept in "language_strings/", with their translations:
  // "edited_strings.json". {fileList = {{stem, {key, …}}, …}}
  bool saveEditedStrings(const Value& options) const;
  bool saveAllEditedStrings() const;

 private:
  std::string code_;  // the language of `strings`
};

namespace main {
inline Slot<Language> language;
}

}  // namespace vastel
