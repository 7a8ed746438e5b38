#pragma once

#include "raster.h"
#include "recipe.h"

// People: what the survivor looks like in each armour.
//
//   skin, hair, beard, shirt, coat, trousers, boots, gloves, scarf, belt, furHat
//                              materials; missing ones are not worn
//   isWoman, isOld, glasses
//   wears= {{icon, material, x=, y=, size=, turn=}, ...}
//                              hats, masks and plates; 0 0 is the ground between the feet, the head ends at 1
namespace pictures {

// The whole figure on nothing.
Picture drawFigure(const Recipe& recipe);
// The same for a figure that stands in a landscape: so tall, its feet at the lower edge.
Picture person(const Value& clothes, uint32_t seed, int tall);
// A page of a medical handbook: the body in brown ink, in red where it hurts (at= {x, y, size} of its
// height), and the sign of the illness beside it.
Picture drawChart(const Recipe& recipe);

}  // namespace pictures
