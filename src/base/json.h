#pragma once

#include <functional>
#include <string>
#include <string_view>
#include <vector>

#include "base/value.h"

namespace vastel {

// Takes a piece of a text while the next is written. Each has a multiple of 48 bytes, which fill whole blocks
// of a cipher and whole signs of Base64.
using TakePiece = std::function<void(std::string)>;
// The value as JSON text, or what is left of it when somebody takes pieces. A table of positions without gaps
// is a list; any other is an object with text keys (which read back as the same keys). Numbers that are not
// finite and live objects are left out.
std::string toJson(const Value& value, const TakePiece& take = {});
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
