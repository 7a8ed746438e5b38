#pragma once

#include "raster.h"
#include "recipe.h"

// The pictures of a town. All have one scale: a cell is 20 metres along its side. The width of a site or a
// street is that of one cell. With isSnowy= they show winter.
namespace pictures {

// A building on its plot of `cells`, or with isMask= which of these cells each pixel belongs to.
Picture drawSite(const Recipe& recipe);
// One cell of street, joined to its neighbours as the code in its name says.
Picture drawRoad(const Recipe& recipe);
// The outline of one cell, white.
Picture drawCellBorder(const Recipe& recipe);
// A whole town from outside, `count` cells along its side, built of the recipe's `lots`.
Picture drawTown(const Recipe& recipe);

}  // namespace pictures
