#pragma once

#include "brush.h"
#include "country.h"

// What stands alone on open ground and gives the eye something to hold: groves, boulders, ponds, ruins. Each
// has a square of the atlas and keeps clear of its sides.
namespace world {

// The thing for a cell, or -1. Woods, hills and water send theirs out into the ground beside them.
int chooseThing(Ground ground, Ground beside, uint32_t chance);
// False when there is no thing of that number.
bool paintThing(Canvas& autumn, Canvas& winter, int number);

}  // namespace world
