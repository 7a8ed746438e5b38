#pragma once

#include "raster.h"
#include "recipe.h"

namespace pictures {

// A map as a railwayman draws it on squared paper. Places are shares of the picture from its middle.
//   rivers, lakes, ranges= {{x, y, x, y, …}, …}    courses, shores, and chains of mountains
//   woods= {{x, y, reach, trees}, …}
Picture drawSketchMap(const Recipe& recipe);

}  // namespace pictures
