#pragma once

#include <array>
#include <optional>
#include <string>
#include <vector>

#include "base/geometry.h"
#include "base/registry.h"

namespace vastel {

// Percent of the speed: a ground that takes so much cannot be crossed.
inline constexpr double kImpassable = 80;

// A ring around a point in which something is to happen, and the ground that it needs (any when none is
// named).
struct BiomeSearch {
  geometry2::Point pos;
  std::array<int, 2> range = {25, 50};  // km
  std::vector<int> needBiome = {};
};
struct BiomePoint {
  int tileId = 0, biomeId = 0;
  int biomeNum = 0;  // the cell within the tile
  double x = 0, y = 0, distance = 0;
};

// The ground of the world: one of eleven biomes for each square kilometre, and what places make of it. Only
// the tiles around the survivor are held; the others answer their most common ground.
class Biome : public Registry {
 public:
  static constexpr int kSide = 512;  // cells along a tile

  Biome();
  ~Biome() override;
  void initAll();

  // The ground as the survivor meets it: towns and places come before the country.
  int getAccurateId(double x, double y) const;
  // The bare country: at a position; of a cell by number, or by column and row, each from 1. -1 outside the
  // world.
  int getIdForXY(double x, double y) const;
  int getIdForNum(int tileId, int cell) const;
  int getIdForTileXY(int tileId, int column, int row) const;

  // Holds the tiles around a position and lets go of all others; without one, around the survivor.
  void decodePos(const Value& position = {});
  // Makes sure that the ground near a position is held.
  void verifyBiomeXY(double x, double y);
  // Reads a tile's ground; false when it is held already or cannot be read yet.
  bool decode(int tileId);
  bool isDecoded(int tileId) const;
  // Unpacks the ground of one tile, or of all that are still packed.
  bool fileFromZip(int tileId);
  void loadFromZip();

  // A random cell of the needed ground in the ring and outside all places, to which one can walk if there is
  // any; a random point in the ring whatever lies there.
  std::optional<BiomePoint> getBiomePos(const BiomeSearch& search) const;
  BiomePoint getRandomBiomePos(const BiomeSearch& search) const;

  // Of one biome: its radiation in a zone, and its name at this time of the year.
  double getRadiation(const Value& biome, int zoneLevel = 1) const;
  std::string getName(const Value& biome) const;
  // The name of the first biome with that tag.
  std::string getTagName(Key tag) const;

  // For developers: names the cell at a position in the log.
  void setBiome(double x, double y) const;

 private:
  struct Ground;
  class Land;
  class Search;
  const Ground* groundOf(int tileId) const;
  std::vector<Ground> grounds_;  // by tile
};

namespace main {
inline Slot<Biome> biome;
}

}  // namespace vastel
