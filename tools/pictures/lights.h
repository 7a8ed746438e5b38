#pragma once

#include "raster.h"
#include "recipe.h"

// Pictures that only add light or take it away, and the shapes that cut other pictures.
namespace pictures {

// Glows on nothing: kind= soft, burst, beam, streak, ring, flicker; paint= a material for its colour; a black
// one is a shadow.
Picture drawLight(const Recipe& recipe);

// Shades over a whole screen, for multiplying or adding: kind= night, fire, rim, centre, blood.
Picture drawShade(const Recipe& recipe);

// A mask that lets all through but a square of `side` pixels in its middle.
Picture drawHole(const Recipe& recipe);

// White where a picture shows, black where it is cut: kind= round, plate, torn, soft, paint.
Picture drawMask(const Recipe& recipe);

}  // namespace pictures
