#pragma once

#include <initializer_list>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "base/value.h"

namespace vastel {

// The words of the game at a dotted key, in the player's language: tr("buttons.ok"), tr("monthList.9"). A key
// without words shows itself and is logged once. Write the key out as a literal, so that the check of all
// texts finds it; for a key made of an id read the tree: strings.get("weather", id, "name").
std::string tr(std::string_view key);

// The same with its placeholders filled: tr("level_loss", {{"num", 12}}) puts 12 in place of each <num>.
using Fillings = std::initializer_list<std::pair<std::string_view, Value>>;
std::string tr(std::string_view key, Fillings fillings);
// Fills the placeholders of a text that is already at hand.
std::string fillIn(std::string_view text, Fillings fillings);
std::string replaceAll(std::string text, std::string_view what, std::string_view with);

// One text of several: joined(lines, "\n").
std::string joined(const std::vector<std::string>& parts, std::string_view between);

// Which of its three forms a counted word takes: 1 for 1, 21, 101; 2 for 2 to 4, 22 to 24; 3 for the rest.
int wordForm(int64_t count);

// What stands in a tree of texts at a dotted key: a text, a branch, or nothing.
const Value& textAt(const Value& tree, std::string_view key);
// The other way round, for the editors: the list of keys under which the text tree holds a text; nothing when
// it does not.
Value findText(std::string_view text);

}  // namespace vastel
