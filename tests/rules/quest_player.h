#pragma once

#include <set>
#include <string>

#include "base/key.h"

namespace vastel {

// Plays one story quest in every way, in the running game, and says what stops it: a step that is never
// reached or can't be left, a target that is nowhere or in the water, a need that nothing gives by then.
//
// The survivor is carried from place to place, is handed common goods and may win, flee or die in every
// battle; all else happens as in the game. He begins anew from each situation that differs in something that
// the quest depends on.
std::set<std::string> playQuest(Key id);

}  // namespace vastel
