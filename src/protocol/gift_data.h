#pragma once

#include <string_view>

#include "base/value.h"

// What a gift holds travels as the JSON text of ground entries: [["knife",1,[80]],["tt_ammo",5,[0]]].
namespace vastel::protocol {

// An item id, a whole quantity of 1 or more, and a list of wear from 0 to 100.
bool isGiftEntry(const Value& entry);
// The list of a text's entries that have this form; nothing when the text is no JSON list.
Value readGiftData(std::string_view json);

}  // namespace vastel::protocol
