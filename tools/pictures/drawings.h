#pragma once

#include <string_view>

#include "raster.h"
#include "recipe.h"

namespace pictures {

using Draw = Picture (*)(const Recipe&);

// The way of drawing that recipes name with `draw`; throws when there is none of that name.
Draw drawing(std::string_view name);

}  // namespace pictures
