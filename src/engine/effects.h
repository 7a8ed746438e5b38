#pragma once

#include <vector>

#include "engine/fill.h"

namespace engine {

// The effects that the engine brings: "filter.wipe", "filter.iris", "filter.greyscale",
// "filter.blurHorizontal", "filter.blurVertical", "filter.exposure", "filter.swirl" and "filter.invert".
std::vector<EffectInfo> builtInEffects();

}  // namespace engine
