#pragma once

#include <string>

#include "base/value.h"

namespace vastel {

// How much of an item the player reads: litres of fuel, of anything else the number, short from `shortFrom`
// on.
std::string getAmountText(Key idOrTag, double count, double shortFrom = 0);

}  // namespace vastel
