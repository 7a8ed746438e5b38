#pragma once

#include "base/value.h"

namespace vastel {

// Opens one of the game's pages: "privacy", "license", "social", "discord", "store". One that has an address
// opens in the player's browser; else the game shows its own document of that name, or says that it has none.
void openPage(Key id);

// Opens a dialog where the player sees it: over the loading screen, as long as that stands.
void openInFront(const Value& parameters);

}  // namespace vastel
