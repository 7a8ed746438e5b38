#pragma once

#include <array>
#include <vector>

#include "brush.h"
#include "country.h"

namespace world {

// The atlas that the terrain effects paint the map from: 16 × 16 squares. The first row holds masks, each in
// four variants; the second the grounds that masks lay over others; the rest whole squares of ground and
// small things.
namespace tileset {

enum Mask {
  kNorthWest,
  kNorthEast,
  kSouthWest,
  kSouthEast,
  kNorthHalf,
  kWestHalf,
  kNorthSouth,
  kEastWest,
  kNorthToEast,
  kEastToSouth,
  kSouthToWest,
  kWestToNorth,
  kNorthEnd,
  kEastEnd,
  kSouthEnd,
  kWestEnd
};
constexpr int kRoad = kGrounds;  // after the grounds in the second row
constexpr int kNothing = 255;

// The byte that lays a ground (or the road) over a square through a mask.
constexpr int over(int texture, Mask mask) { return texture * 16 + mask; }

// The square for a ground whose four sides (in the order of Side) have that look; every side knows one or
// two, and squares meet without a seam where they agree. Chance picks among equal squares.
int square(Ground ground, int sides, uint32_t chance);
// How many looks the sides of a ground's squares have.
int looks(Ground ground);
// A small thing to stand on open ground, or none.
int decoration(Ground ground, Ground beside, uint32_t chance);

}  // namespace tileset

struct Atlas {
  int size = 0;                 // pixels across
  std::vector<uint8_t> pixels;  // RGBA
};

// Paints the atlas of autumn and that of winter, each in all sizes from 2048 pixels down to 128.
std::array<std::vector<Atlas>, 2> paintAtlases();

}  // namespace world
