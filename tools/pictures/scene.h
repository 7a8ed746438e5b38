#pragma once

#include "raster.h"
#include "recipe.h"

// Landscapes of the dead country: a sky with its light, and layer after layer of silhouettes that fade into
// the haze behind them.
//
//   sky     dusk, dawn, overcast, storm, night, winter, toxic, fire
//   sun     {x, y}, shares of the picture; horizon: where the ground begins
//   wall    instead of the sky: the ground that the far wall of a room is made of; floor=, window= its size
//   layers  from the farthest to the nearest: {what, y= base, size= height, far= 0 near to 1 lost in haze, …}
//           what: ground, model, beast, person, crowd, survivor, festive, mist, smoke, light, rain, snow,
//           a shape of skyline.cpp, or an icon: a thing with a paint=, a silhouette without. What stands
//           has its shadow; an icon may say that it `flies` or `lies`, a person that he `sits`.
namespace pictures {

Picture drawScene(const Recipe& recipe);

// The sky of a whole day from left to right, from one midnight to the next.
Picture drawDay(const Recipe& recipe);

}  // namespace pictures
