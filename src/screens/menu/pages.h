#pragma once

#include "base/key.h"

namespace vastel {

// Opens one of the game's pages in the player's browser: "privacy", "license", "social", "discord". Says so
// when there is no such page, or nothing to open it with.
void openPage(Key id);

}  // namespace vastel
