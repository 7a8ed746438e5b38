#pragma once

#include <vector>

#include "rules/battle/grid/cell.h"

// The geometry of straight lines between the centres of cells. It knows no terrain: what a line touches
// depends only on how far across and down it goes.
namespace vastel::battle {

// A line must cut off more of a wall than this to be stopped by it.
inline constexpr double kGraze = 0.06;

// A square that a line touches.
struct Touch {
  Spot offset;              // from the line's start
  bool cutsUnit = false;    // it goes through whoever stands there
  bool cutsSquare = false;  // it does more than graze the whole square
  uint8_t sides = 0;        // the fences there that it would cross, a bit for each Side

  bool crossesFence(const Terrain& terrain) const;
};

// The squares that a line touches, column by column from its start to its end.
const std::vector<Touch>& getTouches(Spot from, Spot to);

// The area of the smaller piece that a line cuts off a rectangle; 0 when it begins or ends inside.
double getCutoff(Spot from, Spot to, const geometry2::Rectangle& rectangle);

// The outer quarter of a square along one side.
geometry2::Rectangle getStrip(Spot square, Side side);

}  // namespace vastel::battle
