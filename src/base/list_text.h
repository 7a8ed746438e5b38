#pragma once

#include <string>
#include <string_view>

#include "base/value.h"

namespace vastel {

// What became of a list text: its value, or why and where it could not be read.
struct ListResult {
  Value value;
  std::string error;  // empty when all was well
  int line = 0;
};

// Reads the notation of all content lists, as the editors write it: `return { … }` with positions, `name=
// value` and `["key"]= value`, texts in quotes or [[…]], comments after --; or a file of `local st= {}` whose
// lines `st["key"]= value` fill a table that it returns. It takes data only and never runs anything.
ListResult readList(std::string_view text);

}  // namespace vastel
