#pragma once

#include <string_view>

#include "raster.h"

// Capitals, digits and a few signs as they are stencilled on crates: the pictures need no installed font.
namespace pictures {

// How wide the text is for a height of 1.
float widthOf(std::string_view text);
void write(cairo_t* pen, std::string_view text, float x, float y, float height, bool isStencil = true);

}  // namespace pictures
