#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "base/value.h"

namespace vastel {

// The value as JSON text. A table of positions without gaps is a list; any other is an object with text keys
// (which read back as the same keys). Numbers that are not finite and live objects are left out.
std::string toJson(const Value& value);
// Reads JSON text; nothing when it is damaged.
Value fromJson(std::string_view text);
// The same for what a stranger has sent: nothing when it holds more than anybody needs, and its names aren't
// kept (Key::passing). It is read from and not written again.
Value fromForeignJson(std::string_view text);

// Moves a file of the documents folder that cannot be used out of the way, under a name of its own, so that
// nothing is written over it. Answers the new name, empty when there was nothing to move.
std::string setAside(std::string_view name);
// The new names since the last call, for whoever tells the player.
std::vector<std::string> takeSetAside();

}  // namespace vastel
