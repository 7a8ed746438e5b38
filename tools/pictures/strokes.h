#pragma once

#include "raster.h"
#include "recipe.h"

namespace pictures {

// What flies, lashes and flashes in a battle, by its `kind`. All that has a direction points up.
Picture drawStroke(const Recipe& recipe);

}  // namespace pictures
