#pragma once

#include <array>
#include <string>
#include <vector>

#include "base/registry.h"
#include "engine/files.h"

namespace vastel {

// A quarter of a tile, as the map paints the ground: 1 north-west, 2 north-east, 3 south-west, 4 south-east.
struct TileQuad {
  int tileId, quadId, quadX, quadY;
};

// The world is a grid of 16 by 9 square tiles of 512 km, numbered from 1 in the north-west, row by row. A
// position x, y counts in tiles; y grows southwards. Each tile, or each of its 16 parts, has a zone level
// from 0 to 10, which says how radiated and how dangerous the country is there.
class Tile : public Registry {
 public:
  static constexpr int kColumns = 16, kRows = 9, kCount = kColumns * kRows;

  Tile();
  void initAll();
  Value init(Value tile) override;

  // The record {id, x, y, zoneLevel, defaultBiome}; nothing outside the grid.
  const Value& get(Key id) const { return table.get(id); }
  const Value& get(int column, int row) const;
  // The tile that holds a position; 0 beyond the east and south edges.
  static int getIdForXY(double x, double y);

  int getZoneLevel(double x, double y) const;
  // Parts count from 1 to 16, row by row.
  int getPartZoneLevel(int tileId, int part) const;
  void setPartZoneLevel(int tileId, int part, int level = 1);
  // The levels in use, ascending.
  std::vector<int> getZoneList() const;

  // The quarters around a position, its own one first.
  std::vector<TileQuad> getQuadTileList(double x, double y) const;

  // The zone levels as a content list, for their editor.
  std::string getZoneListSource() const;
  bool saveZoneListSource(engine::Folder folder = engine::Folder::documents) const;

 private:
  using Parts = std::array<int, 16>;
  std::array<Parts, kCount> zoneTable_{};
};

namespace main {
inline Slot<Tile> tile;
}

}  // namespace vastel
