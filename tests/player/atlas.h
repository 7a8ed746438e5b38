#pragma once

#include <array>
#include <memory>
#include <unordered_set>
#include <utility>
#include <vector>

#include "base/geometry.h"
#include "rules/land/biome.h"
#include "rules/land/tile.h"

namespace vastel::player {

// The map of the country as a traveller reads it before he sets out: where roads lead, where water and hot
// ground lie, and how he gets from here to there. A cell is a square kilometre.
class Atlas {
 public:
  // The points to walk to, one after the other; empty where no way leads.
  std::vector<geometry2::Point> findWay(geometry2::Point from, geometry2::Point to);
  // Whether the way was found at all the last time; and its length in km.
  static double lengthOf(geometry2::Point from, const std::vector<geometry2::Point>& way);
  // Something that the map doesn't show stopped him on the way to that point: he will go round it.
  void bar(geometry2::Point at, geometry2::Point target);
  // What a vehicle changes about the ground: forget what was read.
  void forget();

 private:
  struct Cell {
    int x = 0, y = 0;  // columns and rows of the whole country, from 0
    bool operator==(const Cell&) const = default;
  };
  // What a search notes of the cells of one tile.
  struct Sheet {
    std::array<uint8_t, Biome::kSide * Biome::kSide> cost;  // tenths of an easy kilometre; 0: barred
    std::array<float, Biome::kSide * Biome::kSide> spent;
    std::array<uint8_t, Biome::kSide * Biome::kSide> cameFrom;
    std::array<uint16_t, Biome::kSide * Biome::kSide> search;  // the number of the search that noted them
  };

  static Cell cellAt(geometry2::Point point);
  static geometry2::Point middleOf(Cell cell);
  static bool isInside(Cell cell);
  Sheet& sheetOf(Cell cell);
  void read(Sheet& sheet, int column, int row) const;
  double costOf(Cell cell);
  Cell nearestOpen(Cell cell);
  std::vector<Cell> search(Cell from, Cell to);
  // Whether the straight way costs hardly more than the one that was found.
  bool isStraight(geometry2::Point from, geometry2::Point to, double cost);

  std::array<std::unique_ptr<Sheet>, Tile::kCount> sheets_;
  uint16_t searches_ = 0;
  std::vector<std::pair<Cell, uint8_t>> bars_;  // and what they had cost
  std::unordered_set<uint64_t> hopeless_;       // targets to which no way leads
};

}  // namespace vastel::player
