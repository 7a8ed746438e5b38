#pragma once

#include <functional>
#include <string>

#include "base/value.h"

// A program that starts the game again and again, as the tests do, parses each list once. The game itself
// starts once and keeps none.
namespace vastel {

// The files below that folder won't change while the program runs.
void keepListsBelow(std::string folder);

// What `read` makes of the file at that path; the caller may change it.
Value keptList(const std::string& path, const std::function<Value()>& read);

}  // namespace vastel
