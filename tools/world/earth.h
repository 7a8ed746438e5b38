#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "projection.h"

namespace world {

// A line across the country, such as a river, in kilometres on the map.
struct Line {
  int rank = 0;  // 1 for the greatest rivers
  std::vector<Km> points;
};

// Seas, lakes and rivers of the real earth, from the shoreline database that Debian ships.
class Shores {
 public:
  // Lakes and islands smaller than these areas, in square kilometres, are left out.
  Shores(const std::string& folder, double leastLake, double leastIsland);

  bool isWater(Place place) const;
  std::vector<Line> rivers(const Projection& projection) const;

 private:
  static constexpr int kBin = 2;                    // degrees
  static constexpr int kAcross = 160, kDown = 280;  // samples in a bin
  static constexpr int kWest = -2, kSouth = 30, kColumns = 98, kRows = 30;

  void fillBin(int column, int row, const struct ShoreFile& file);

  std::string folder_;
  std::vector<uint8_t> water_;  // bin after bin
};

// A picture of the whole earth, one degree as wide as high.
class EarthPicture {
 public:
  // One file, or a folder of columns × rows pictures named as the globe's theme names them.
  EarthPicture(const std::string& path, int columns = 1, int rows = 1);
  // A channel between pixels, 0 to 1.
  float at(Place place, int channel = 0) const;

 private:
  int width_ = 0, height_ = 0, channels_ = 0;
  std::vector<uint8_t> pixels_;
};

}  // namespace world
