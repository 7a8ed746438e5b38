#pragma once

#include "raster.h"
#include "recipe.h"

namespace pictures {

// Strips of black and white film held against the sky. `frames` are scenes, the first strip's from left to
// right, then the next one's; `strips` says how many there are.
Picture drawFilm(const Recipe& recipe);

}  // namespace pictures
