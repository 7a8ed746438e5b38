#pragma once

#include "raster.h"
#include "recipe.h"

// What frames are put together from.
namespace pictures {

// A strip that repeats sideways; its upper side is the outer one. kind= leather, ragged, dirt, dots, bar,
// rails, girder, plain, dashes, arrows, railway.
Picture drawEdge(const Recipe& recipe);

// The left end of a strip, or with isRight= the right one. kind= angle, cap, hook, slant, leather, hover.
Picture drawCorner(const Recipe& recipe);

// The frames of a slider: both ends and the middle of its track, what fills it, and the handle; or with
// isUpright= a track and a handle that stand.
Picture drawSlider(const Recipe& recipe);

}  // namespace pictures
