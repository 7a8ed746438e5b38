#pragma once

#include <string_view>

#include "base/value.h"

// A survivor on his way into another player's battle.
namespace vastel {

// What he is made of: name, health, armour, weapons and pace. Weapons that he can no longer use are put away.
Value describeSurvivor();
// The options of a battle unit for such a description. It was written on another machine, so nothing of it
// is believed but numbers within reason and ids of our own catalogues; the name is the one that the server
// knows him by.
Value makeOnlineAlly(const Value& snapshot, std::string_view name);

}  // namespace vastel
