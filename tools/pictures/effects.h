#pragma once

#include "raster.h"
#include "recipe.h"

// Short animations, frame by frame on one sheet: blows, shots, fire, fireworks. What flies or fires points
// up.
//
//   kind   slash, bite, splash, sparks, muzzle, jet, blast, firework, confetti, flying, spinner
//   paint  its colour
namespace pictures {

Picture drawEffect(const Recipe& recipe);

}  // namespace pictures
