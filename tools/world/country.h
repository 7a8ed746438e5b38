#pragma once

#include <array>
#include <cstdint>
#include <string>
#include <vector>

#include "earth.h"
#include "projection.h"

namespace world {

// What the ground looks like. Several looks share one biome of the rules.
enum class Ground : uint8_t {
  grass,
  steppe,
  tundra,
  field,
  conifer,
  mixed,
  swamp,
  rock,
  peak,
  sand,
  water,
  scorched,
  deadMarsh,
  redForest,
};
constexpr int kGrounds = 14;
constexpr int kRoadBiome = 2, kCoastBiome = 3, kWaterBiome = 4;
// The biome of the rules for each ground.
constexpr std::array<uint8_t, kGrounds> kBiomeOf = {0, 0, 0, 0, 6, 6, 5, 1, 1, 3, 4, 7, 8, 9};

// Sides of a cell that a road or a stream crosses.
enum Side : uint8_t { kNorth = 1, kEast = 2, kSouth = 4, kWest = 8 };

struct Site {
  std::string id;
  Km at;
  double radius = 0;  // kilometres
  int cells = 0;
};

// The whole country at one cell a kilometre. Grounds lie on the corners of the cells, so that a picture can
// draw soft borders through a cell; roads and streams run from side to side.
class Country {
 public:
  // Towns clear the land around them; roads join them. A zone is given for each tile, row by row.
  Country(const Shores& shores, const EarthPicture& heights, const EarthPicture& colours,
          std::vector<Site> towns, const std::vector<double>& zones);

  Ground corner(int x, int y) const { return corners_[size_t(y) * (kWidth + 1) + x]; }
  uint8_t road(int x, int y) const { return lines_[size_t(y) * kWidth + x] & 15; }
  uint8_t stream(int x, int y) const { return lines_[size_t(y) * kWidth + x] >> 4; }
  // The biome number of a cell.
  int biome(int x, int y) const;
  // The lie of the land in hundreds of metres or so, with its small hills.
  float height(int x, int y) const;
  const std::vector<Site>& towns() const { return towns_; }

 private:
  // What is known every few kilometres: the lie of the land, its weather, and noise that lays woods, marshes
  // and hot ground in patches.
  struct Climate {
    float height, rugged, forest, dry, cold, snow, wet, hot;
    float woods, marsh, leaves, ridge;
    float east, south;  // how far aside the corners here read their climate, so that edges are ragged
  };
  static constexpr int kStep = 4, kAcross = kWidth / kStep + 2, kDown = kHeight / kStep + 2;

  void readClimate(const EarthPicture& heights, const EarthPicture& colours,
                   const std::vector<double>& zones);
  Climate climate(float x, float y) const;
  Ground grow(int x, int y) const;
  void growAll(const Shores& shores);
  void clearTowns();
  void fray();
  void shoreUp();
  void layStreams(const std::vector<Line>& rivers);
  void layRoads();
  void tidyCells();
  // Marks the sides that a path of neighbouring cells crosses.
  void mark(const std::vector<Km>& points, int shift, bool stopsAtWater);

  Ground& land(int x, int y) { return corners_[size_t(y) * (kWidth + 1) + x]; }

  Projection projection_;
  std::vector<Site> towns_;
  std::vector<Climate> climate_;
  std::vector<Ground> corners_;
  std::vector<uint8_t> lines_;  // roads in the low half, streams in the high one
};

}  // namespace world
