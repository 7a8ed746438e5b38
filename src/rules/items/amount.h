#pragma once

#include <string>

#include "base/value.h"

namespace vastel {

// How much of an item the player reads: litres of fuel, of anything else the number, short from `shortFrom`
// on.
std::string getAmountText(Key idOrTag, double count, double shortFrom = 0);

// An item or a tag by its name, with how much of it: "Wood x3", "Petrol 5L".
std::string getTimesSign(Key idOrTag);                // "x", before litres nothing
std::string getTimesText(Key idOrTag, double count);  // " x3", " 5L"
std::string getCountedName(Key idOrTag, double count);

}  // namespace vastel
