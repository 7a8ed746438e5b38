#pragma once

#include <string_view>

#include "base/value.h"

namespace vastel {

// A shipped content list by its path below content/, without ending: content("items/item_list"). A list that
// does not parse is logged with its line and reads as an empty table. In test builds a working copy of the
// same stem in the documents folder takes its place when mayOverride is set.
Value content(std::string_view path, bool mayOverride = false);

}  // namespace vastel
