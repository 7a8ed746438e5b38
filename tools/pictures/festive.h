#pragma once

#include "raster.h"
#include "recipe.h"

namespace pictures {

// What the boards of the feasts are dressed with, by its `kind`.
//   spruce                          the tree of the New Year; the next four fit on it
//   tinsel, rain, lamps, trinkets   `isLit` lamps shine
//   constellations, aurora          for the sky
//   vortex, chain, fog              `paint` gives the colour
Picture drawFestive(const Recipe& recipe);

}  // namespace pictures
