#pragma once

#include "raster.h"
#include "recipe.h"

namespace pictures {

// What falls or drifts through the air, as a layer that repeats on all sides: kind= flakes, drops, leaves or
// veil, and count=, size=, paint=, alpha=. It is drawn for each of `layers` side by side. With isSplit= the
// three colours hold three different layers.
Picture drawFall(const Recipe& recipe);

}  // namespace pictures
