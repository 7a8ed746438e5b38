#pragma once

#include "model.h"
#include "recipe.h"

// How the survivor crosses the map: on foot and on everything that moves. Each sheet shows the five
// directions from "away" over "left" to "towards the eye", and then standing still.
namespace pictures {

// A survivor in mid-stride: step runs from 0 to 1 over two paces, reach is how far the legs go. Looks along
// y.
struct Gait {
  float step = 0, reach = 1;
  bool isSitting = false;
  float look = 0;  // degrees that the head is turned
};
Model survivor(const Gait& gait);

Picture drawWalk(const Recipe& recipe);
Picture drawVehicle(const Recipe& recipe);

}  // namespace pictures
