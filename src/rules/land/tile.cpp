/*
 * Keeps the grid of tiles that make up the world and the zone level of each sixteenth of a tile.
 * initAll fills zoneTable_ first and then the tiles, whose zoneLevel is read from it. Positions
 * are measured in tiles, and getIdForXY turns them into the ids by which the other methods look
 * things up.
 */
#include "rules/land/tile.h"

#include <cmath>
#include <set>

#include "base/content.h"
#include "base/source_work.h"
#include "base/start_action.h"

namespace vastel {

static const StartAction tileMade("15%", "tile", [](StartPause) { main::tile.make(); });
static const StartAction tileFilled("15%", "tile.initAll", [](StartPause) { main::tile->initAll(); });

namespace {

// The row or column of a grid that holds a position: each cell holds its far edge, the first both.
int cellAt(double position) { return std::max(static_cast<int>(std::ceil(position)), 1); }

// One of the four quarters along a side of a tile.
int quarterAt(double position) { return cellAt((position - std::floor(position)) * 4); }

bool isWhole(const std::array<int, 16>& parts) {
  return std::all_of(parts.begin(), parts.end(), [&](int level) { return level == parts[0]; });
}

}  // namespace

Tile::Tile() : Registry("map_tile") {}

void Tile::initAll() {
  const Value zones = content("world/zone_tile_list", true), tiles = content("world/tile_list");
  for (int id = 1; id <= kCount; ++id) {
    const Value& zone = zones[id];
    // A zone entry is either a list of 16 levels or one number that holds for the whole tile.
    for (int part = 1; part <= 16; ++part)
      zoneTable_[id - 1][part - 1] = (zone.isTable() ? zone[part] : zone).whole();
  }
  for (int id = 1; id <= kCount; ++id) {
    Value tile = tiles[id].isTable() ? tiles[id] : Value::table();
    tile.set("id", id);
    tile.set("x", (id - 1) % kColumns + 1);
    tile.set("y", (id - 1) / kColumns + 1);
    init(tile);
  }
}

Value Tile::init(Value tile) {
  tile.set("zoneLevel", getZoneLevel(tile["x"].number(), tile["y"].number()));
  return Registry::init(tile);
}

const Value& Tile::get(int column, int row) const {
  // The column needs its own check, as kColumns + 1 would otherwise give the first tile of the
  // next row.
  const bool isInside = column >= 1 && column <= kColumns && row >= 1 && row <= kRows;
  return isInside ? table[(row - 1) * kColumns + column] : Value::nothing;
}

int Tile::getIdForXY(double x, double y) {
  const int column = cellAt(x), row = cellAt(y);
  // Gives 0 beyond the right or lower edge. Negative positions count for the first column or row,
  // because cellAt never goes below 1.
  return column <= kColumns && row <= kRows ? (row - 1) * kColumns + column : 0;
}

int Tile::getZoneLevel(double x, double y) const {
  // Parts are numbered row by row from 1. Position x = 3.3, y = 0.6 has quarters 2 and 3, which
  // makes part (3 - 1) * 4 + 2 = 10.
  return getPartZoneLevel(getIdForXY(x, y), (quarterAt(y) - 1) * 4 + quarterAt(x));
}

int Tile::getPartZoneLevel(int tileId, int part) const {
  const bool isInside = tileId >= 1 && tileId <= kCount && part >= 1 && part <= 16;
  return isInside ? zoneTable_[tileId - 1][part - 1] : 0;
}

void Tile::setPartZoneLevel(int tileId, int part, int level) {
  // Changes only the table. The zoneLevel that init stored in a tile stays as it was.
  if (tileId >= 1 && tileId <= kCount && part >= 1 && part <= 16) zoneTable_[tileId - 1][part - 1] = level;
}

std::vector<int> Tile::getZoneList() const {
  std::set<int> levels;
  for (const Parts& parts : zoneTable_) levels.insert(parts.begin(), parts.end());
  return {levels.begin(), levels.end()};
}

std::vector<TileQuad> Tile::getQuadTileList(double x, double y) const {
  // Counts in half tiles: x = 3.3 gives 7, which is the first half of column 4, and y = 0.6 gives
  // 2, the second half of row 1. Together they are quad 1 + 2 * (2 - 1) = 3.
  const int middleX = static_cast<int>(std::ceil(x * 2)), middleY = static_cast<int>(std::ceil(y * 2));
  std::vector<TileQuad> quads;
  const auto add = [&](int quadX, int quadY) {
    const int column = static_cast<int>(std::ceil(quadX / 2.0)),
              row = static_cast<int>(std::ceil(quadY / 2.0));
    if (!get(column, row)) return;
    const int inX = quadX - 2 * (column - 1), inY = quadY - 2 * (row - 1);
    quads.push_back({(row - 1) * kColumns + column, inX + 2 * (inY - 1), inX, inY});
  };
  // The quad of the position itself comes first, then its neighbours, without those outside the
  // world.
  add(middleX, middleY);
  for (int right = -1; right <= 1; ++right)
    for (int down = -1; down <= 1; ++down)
      if (right || down) add(middleX + right, middleY + down);
  return quads;
}

std::string Tile::getZoneListSource() const {
  std::string text = "return {\n";
  for (const Parts& parts : zoneTable_) {
    Value levels = Value::table();
    for (const int level : parts) levels.push(level);
    if (&parts != &zoneTable_.front()) text += ",\n";
    // Writes the two forms that initAll reads: one number when all 16 parts agree, otherwise the
    // list.
    text += isWhole(parts) ? sourceWork::valueToSource(parts[0]) : sourceWork::tableToSource(levels);
  }
  return text + "\n}";
}

bool Tile::saveZoneListSource(engine::Folder folder) const {
  const bool isShipped = folder == engine::Folder::resources;
  return engine::writeFile(isShipped ? "content/world/zone_tile_list.lua" : "zone_tile_list.lua",
                           getZoneListSource(), folder);
}

}  // namespace vastel
