#pragma once

#include "base/value.h"

// What he carries and wears, and how he comes by better things: he packs, puts on, mends and makes.
namespace vastel::player {

// Goes through his bag and what lies here, and takes the most useful of both, as much as he can carry.
void pack();
// What a battle has left: he takes the game apart and the best along.
void takeSpoils();
// Puts on the best that he has.
void dress();
// Makes a tool of each kind that he lacks.
void replaceTools();
// Has something made from his materials, and the parts for it; false when he can't.
bool order(const Value& event);
// Mends what he wears, and makes whatever improves his equipment or fills up his supplies.
void makeThings();

}  // namespace vastel::player
