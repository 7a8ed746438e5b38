#pragma once

#include <map>

#include "rules/battle/terms.h"
#include "screens/battle/moves.h"

namespace vastel::battle {

// A square as it is drawn: "select" is its highlight, "img" what stands on it. With `isBg` it lies on paper.
Widget newCellObj(const Widget& parent, const Cell& cell, double cellWidth, bool isBg = false);

// The drawn battlefield: ground, grid and cells, under the layers "map", "cell", "obj", "unit", "corner",
// "effect" and "top", whose origin is the grid's upper left corner.
class Field {
 public:
  struct Options {
    Widget parent = {};
    double height = 0.87 * SHK;
    bool notBg = false;     // the ground ends just beyond the grid
    bool isSpawn = false;   // marks where the sides start
    bool isWinter = false;  // open ground lies under snow
    std::function<void(Spot)> onTap = {};
  };
  Field(const Grid& grid, const Options& options);

  const double cellWidth, mapWidth, mapHeight;
  const Widget group;

  Widget getLayer(Key name) const { return groupLayer_[name]; }
  Point getPosOnXY(Spot spot) const { return cellWidth * Point{spot.x - 0.5, spot.y - 0.5}; }
  Widget getCell(Spot spot) const;
  // Draws a cell in place of the one that was known there, which the caller removes.
  Widget createCellMap(const Cell& cell);
  // What stands on a cell looks as it does by itself: in winter it lies under snow.
  void clearTint(const Cell& cell) const;
  // Highlights where the player's unit can step or aim, and dots its chosen way.
  void updateAll(const Fight& fight) const;

 private:
  void markStarts(const Grid& grid) const;

  Widget groupLayer_;
  std::map<std::pair<int, int>, Widget> cells_;
  std::function<void(Spot)> onTap_;
  const bool isSnowy_;
};

}  // namespace vastel::battle
