#pragma once

#include "base/geometry.h"

// How he gets from one place to another: by the map, on foot or with what he drives.
namespace vastel::player {

// How far it is by the map, in km; very far where no way leads.
double wayTo(geometry2::Point target);
// Goes there on his own feet, living meanwhile. False when he can't, or no longer wants to.
bool travelTo(geometry2::Point target);
// A few steps, without looking at the map.
bool walkTo(geometry2::Point target);

}  // namespace vastel::player
