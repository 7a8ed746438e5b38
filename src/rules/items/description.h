#pragma once

#include <string>
#include <vector>

#include "base/value.h"

namespace vastel {

// What would change if a stack took the place of what is worn in its slot.
struct Comparison {
  struct Difference {
    std::string text;  // "Armour: +4"
    bool isBetter = false;
  };
  Value worn;
  std::vector<Difference> differences;
};
// Empty for what is worn already, for what cannot be, and while the slot is free.
Comparison compareWithWorn(const Value& item, const Value& info);

}  // namespace vastel
