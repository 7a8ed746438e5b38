#pragma once

#include "raster.h"
#include "recipe.h"

// Buttons, captions, slots and frames: a piece of some ground with a shape, an edge that catches the light,
// and what is fastened to it.
//
//   shape    plate (radius=), round, tape, torn, tag, ring, hexagon, wedge
//   ground   see grounds.h; tint= a material of the palette
//   rim      a material around it, rimSize= its share of the shorter side
//   rivets, stitches, icon, paint, glow, alpha …
namespace pictures {

Picture drawPlate(const Recipe& recipe);

}  // namespace pictures
