#pragma once

namespace vastel {

// Makes the game's own 37 effects known to the engine under "filter.custom.…" and "composite.custom.…".
void defineEffects();

}  // namespace vastel
