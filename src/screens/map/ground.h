#pragma once

#include <array>
#include <map>

#include "base/geometry.h"
#include "base/key.h"
#include "engine/display.h"

namespace vastel {

class WorldMap;

// The land itself, painted in quarters of tiles: those around the survivor, a little ahead of the view. Each
// is made of four parts whose pictures hold the kind of ground of every kilometre; the effect paints them
// with the tileset of the season and of the distance.
class Ground {
 public:
  explicit Ground(WorldMap& map) : map_(map) {}
  ~Ground() { making_.cancel(); }

  // Makes the quarters that are missing around a position, one a frame, and lets go of those left behind.
  void updateTiles(geometry2::Point survivor);
  // Whether the land around a position is what updateTiles() has last asked for.
  bool isAround(geometry2::Point survivor) const { return blockAround(survivor) == block_; }
  // Paints everything for the present scale, season and quality.
  void fill();
  // Whether snow has come or gone since then.
  bool isOutOfSeason() const;
  // What is drawn, or will be in a moment; in tiles.
  engine::Rect area() const;
  size_t count() const { return quadObj.size(); }

  // A quarter of a tile with its four parts.
  struct Part {
    engine::Ref<engine::Rectangle> land;
    int column, row;  // in the world's grid of parts, from 1
  };
  struct Quad {
    engine::Ref<engine::Group> group;
    std::array<Part, 4> parts;
  };
  std::map<std::pair<int, int>, Quad> quadObj;  // by column and row in the world's grid of quarters, from 1

 private:
  // Quarters from one to the other, both included.
  struct Block {
    int left = 0, top = 0, right = -1, bottom = -1;
    bool operator==(const Block&) const = default;
  };
  struct Look;
  Block blockAround(geometry2::Point survivor) const;
  void makeNext();
  void make(std::pair<int, int> place);
  Part makePart(engine::Group& quad, int column, int row);
  Look look();
  void prepare(Key season);
  static void paint(const Part& part, const Look& look);

  WorldMap& map_;
  Block block_;
  bool isSnowy_ = false;
  Key prepared_;  // the finest tileset of those that are ready
  std::pair<int, int> middle_;
  engine::Timer making_;
};

}  // namespace vastel
