#pragma once

#include <string>
#include <string_view>
#include <vector>

// The work list for writers: what the game names and no text answers. For tests.
namespace vastel {

struct MissingText {
  std::string key;    // dotted
  std::string where;  // the file that names it
};

// Every text key that the source or a content list names and the tree `strings` lacks. In code these are the
// literal keys of tr("…"), strings.get("…", …), strings["…"], getLanguage("…", …) and language->get("…", …);
// of keys that go on with a variable the literal beginning has to be there. In lists they are the fields
// nameId, textId and the like.
std::vector<MissingText> missingTexts(const std::string& sourceFolder);

// Dotted keys that only one of Russian and another language has, and those whose placeholders differ.
std::vector<std::string> untranslatedTexts(std::string_view language);

}  // namespace vastel
