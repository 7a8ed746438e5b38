#pragma once

#include "raster.h"
#include "recipe.h"

// What lies and stands on the cells of a battlefield.
namespace pictures {

// From the ground up, each if the recipe has it: `patches` that lie flat, a model of `parts`, an icon.
Picture drawTerrain(const Recipe& recipe);
// Masonry or planks: a block that joins its neighbours as the number in its name says, thin walls along
// the `sides` of a cell, or, in a picture that is not square, one such wall alone.
Picture drawWall(const Recipe& recipe);

}  // namespace pictures
