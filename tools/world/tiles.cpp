/*
 * Turns the map into what the terrain needs per cell: three bytes that name squares of the atlas,
 * and a colour that lights the ground. cellCode compares the grounds at a cell's four corners,
 * lays one as the base and the others over it through masks, then adds streams and roads; a cell
 * of one ground without lines may carry a thing instead. Relief does its work in the constructor:
 * measureLand fills coarse fields of land and noise, and shade then blends them with the slope, so
 * the fields must be ready before the first call of shade.
 */
#include "tiles.h"

#include <algorithm>
#include <cmath>

#include "parallel.h"

namespace world {
namespace {

using pictures::clamp01;
using pictures::hash;
using pictures::mix;
using pictures::Noise;
using pictures::step;
using tileset::Mask;

// The grounds that meet in a cell: the one laid first and what masks lay over it.
struct Layers {
  // What is added first lies lowest. Up to four layers are kept here, but cellCode has room for
  // the first two, so the order of the calls decides what is seen.
  Ground base;
  std::array<int, 4> over;
  int count = 0;
  void add(int texture, Mask mask) {
    if (count < 4) over[count++] = tileset::over(texture, mask);
  }
  void add(Ground ground, Mask mask) { add(static_cast<int>(ground), mask); }
};

// Two equal pairs side by side make a straight border with one half mask. Otherwise the commonest
// ground is the base and every other corner gets its own mask: three of grass and water in the
// south-east give grass with water over kSouthEast.
Layers layGrounds(const std::array<Ground, 4>& corners) {  // north-west, north-east, south-west, south-east
  const auto [nw, ne, sw, se] = corners;
  constexpr Mask kCorners[] = {tileset::kNorthWest, tileset::kNorthEast, tileset::kSouthWest,
                               tileset::kSouthEast};
  if (nw == ne && sw == se && nw != sw) {
    Layers layers{sw, {}};
    layers.add(nw, tileset::kNorthHalf);
    return layers;
  }
  if (nw == sw && ne == se && nw != ne) {
    Layers layers{ne, {}};
    layers.add(nw, tileset::kWestHalf);
    return layers;
  }
  Ground most = nw;
  long best = 0;
  // A later ground must beat the count, not equal it, so a tie goes to the first corner. Grass and
  // water crosswise, with grass in the north-west, make grass the base.
  for (const Ground ground : corners)
    if (const long count = std::count(corners.begin(), corners.end(), ground); count > best)
      best = count, most = ground;
  Layers layers{most, {}};
  for (int i = 0; i < 4; ++i)
    if (corners[i] != most) layers.add(corners[i], kCorners[i]);
  return layers;
}

// Draws a line through a cell: one stroke joins two sides, a crossing takes two.
void layLine(Layers& layers, int texture, uint8_t sides) {
  switch (sides) {
    case 0:
      return;
    case kNorth:
      return layers.add(texture, tileset::kNorthEnd);
    case kEast:
      return layers.add(texture, tileset::kEastEnd);
    case kSouth:
      return layers.add(texture, tileset::kSouthEnd);
    case kWest:
      return layers.add(texture, tileset::kWestEnd);
    case kNorth | kSouth:
      return layers.add(texture, tileset::kNorthSouth);
    case kEast | kWest:
      return layers.add(texture, tileset::kEastWest);
    case kNorth | kEast:
      return layers.add(texture, tileset::kNorthToEast);
    case kEast | kSouth:
      return layers.add(texture, tileset::kEastToSouth);
    case kSouth | kWest:
      return layers.add(texture, tileset::kSouthToWest);
    case kWest | kNorth:
      return layers.add(texture, tileset::kWestToNorth);
    // At a junction the straight stroke goes first. When one place is left in the cell's code, the
    // through line stays and the branch falls out.
    case kNorth | kEast | kSouth:
      layers.add(texture, tileset::kNorthSouth);
      return layers.add(texture, tileset::kNorthToEast);
    case kNorth | kWest | kSouth:
      layers.add(texture, tileset::kNorthSouth);
      return layers.add(texture, tileset::kSouthToWest);
    case kNorth | kEast | kWest:
      layers.add(texture, tileset::kEastWest);
      return layers.add(texture, tileset::kWestToNorth);
    case kSouth | kEast | kWest:
      layers.add(texture, tileset::kEastWest);
      return layers.add(texture, tileset::kEastToSouth);
    default:
      layers.add(texture, tileset::kNorthSouth);
      return layers.add(texture, tileset::kEastWest);
  }
}

// Corners run one past the cells, up to kWidth and kHeight, so x + 1 and y + 1 are valid for the
// last cell. The order is the one that layGrounds unpacks.
std::array<Ground, 4> cornersOf(const Country& country, int x, int y) {
  return {country.corner(x, y), country.corner(x + 1, y), country.corner(x, y + 1),
          country.corner(x + 1, y + 1)};
}

// Whole cells of one ground may show any look on the sides that they share; all others show the first.
bool isWhole(const Country& country, int x, int y, Ground ground) {
  if (x < 0 || y < 0 || x >= kWidth || y >= kHeight) return false;
  const std::array<Ground, 4> corners = cornersOf(country, x, y);
  return std::all_of(corners.begin(), corners.end(), [&](Ground other) { return other == ground; });
}

// Another ground that begins within a cell or two; the cell's own when there is none.
Ground groundBeside(const Country& country, int x, int y) {
  // Eight fixed probes stand in for a search, and the first that differs wins. They are clamped to
  // the map, so at its rim some fall on the same corner.
  const Ground own = country.corner(x, y);
  for (const auto& [dx, dy] : {std::pair(-1, 0), {2, 1}, {1, -1}, {0, 2}, {-2, -2}, {3, -2}, {-2, 3}, {3, 3}})
    if (const Ground other = country.corner(std::clamp(x + dx, 0, kWidth), std::clamp(y + dy, 0, kHeight));
        other != own)
      return other;
  return own;
}

}  // namespace

std::array<uint8_t, 3> cellCode(const Country& country, int x, int y) {
  const std::array<Ground, 4> corners = cornersOf(country, x, y);
  Layers layers = layGrounds(corners);
  int sides = 0;
  if (!layers.count && tileset::looks(layers.base) > 1) {
    // Both cells at a side must get the same bit. The north side of (x, y) hashes (x, y) with seed
    // 1, and so does the south side of the cell above, as its y + 1 is this y; west and east do
    // likewise with seed 2. A neighbour that isn't whole shows look 0, so the answer is 0 there
    // too.
    const auto look = [&](int ox, int oy, uint32_t seed, int sideX, int sideY) {
      return isWhole(country, x + ox, y + oy, layers.base) && hash(sideX, sideY, seed) >> 9 & 1;
    };
    // Bits 0 to 3 are north, east, south and west, the order in which Square reads them.
    sides = look(0, -1, 1, x, y) | look(1, 0, 2, x + 1, y) << 1 | look(0, 1, 1, x, y + 1) << 2 |
            look(-1, 0, 2, x, y) << 3;
  }
  const uint32_t chance = hash(x, y, 3);
  const uint8_t base = static_cast<uint8_t>(tileset::square(layers.base, sides, chance >> 4));
  if (!layers.count && !country.road(x, y) && !country.stream(x, y)) {
    const int thing = tileset::decoration(layers.base, groundBeside(country, x, y), hash(x, y, 4));
    // Here the base moves to the second byte. The first is 0 or 1, and squares of ground begin at
    // 32, so the two layouts can't be confused.
    if (thing >= 0) return {static_cast<uint8_t>(chance & 1), base, static_cast<uint8_t>(thing)};
  }
  layLine(layers, static_cast<int>(Ground::water), country.stream(x, y));
  if (country.road(x, y)) {
    // Keeps one place free for the road, whatever borders and streams came before it.
    if (layers.count > 1) layers.count = 1;  // the road matters more than what is below it
    layLine(layers, tileset::kRoad, country.road(x, y));
  }
  return {base, static_cast<uint8_t>(layers.count > 0 ? layers.over[0] : tileset::kNothing),
          static_cast<uint8_t>(layers.count > 1 ? layers.over[1] : tileset::kNothing)};
}

// warmth_ and clouds_ copy land_ just to get its size, so land_ must stay declared before them.
// measureLand overwrites all three.
Relief::Relief(const Country& country)
    : country_(country),
      land_(size_t(kAcross) * kDown),
      warmth_(land_),
      clouds_(land_),
      shades_(size_t(kWidth) * kHeight) {
  measureLand();
  // Woods stand above open land and water lies below it, so their edges catch light and throw shade.
  std::vector<float> heights(size_t(kWidth + 1) * (kHeight + 1));
  parallel(kHeight + 1, [&](int y) {
    for (int x = 0; x <= kWidth; ++x) {
      const Ground ground = country.corner(x, y);
      const bool isWood = ground == Ground::conifer || ground == Ground::mixed || ground == Ground::redForest;
      heights[size_t(y) * (kWidth + 1) + x] = country.height(x, y) + (isWood ? 0.2f : 0);
    }
  });
  parallel(kHeight, [&](int y) {
    for (int x = 0; x < kWidth; ++x) {
      const auto at = [&](int dx, int dy) {
        return heights[size_t(std::clamp(y + dy, 0, kHeight)) * (kWidth + 1) + std::clamp(x + dx, 0, kWidth)];
      };
      // Positive where the ground falls to the south-east, which shade darkens. A wood 0.2 high on
      // the three north-western neighbours of level land gives 0.2 + 0.4 * 0.4 = 0.36 and takes
      // 0.13 off the light.
      const float rise = at(-1, -1) - at(1, 1) + 0.4f * (at(-1, 0) + at(0, -1) - at(1, 0) - at(0, 1));
      const Color color = shade(x, y, rise);
      const auto byte = [](float value) { return static_cast<uint8_t>(std::lround(255 * clamp01(value))); };
      shades_[size_t(y) * kWidth + x] = {byte(color.r), byte(color.g), byte(color.b)};
    }
  });
}

void Relief::measureLand() {
  static const Noise tint{61}, cloud{62};
  std::vector<float> spread(land_.size());
  parallel(kDown, [&](int row) {
    for (int column = 0; column < kAcross; ++column) {
      int dry = 0;
      for (int y = 0; y < kStep; ++y)
        for (int x = 0; x < kStep; ++x)
          dry += country_.corner(column * kStep + x, row * kStep + y) != Ground::water;
      const size_t at = size_t(row) * kAcross + column;
      const float x = static_cast<float>(column * kStep), y = static_cast<float>(row * kStep);
      // The share of dry corners in a block of 4 by 4: 12 of 16 give 0.75.
      land_[at] = static_cast<float>(dry) / (kStep * kStep);
      warmth_[at] = tint.clouds(x / 130, y / 130, 3);
      clouds_[at] = cloud.clouds(x / 19, y / 19, 2);
    }
  });
  // Running means, twice in each direction, make a soft hill around each shore.
  const auto blur = [&](std::vector<float>& field, int reach) {
    // Rows go from field into spread and columns from spread back into field, so the second loop
    // needs the first to be complete.
    for (int pass = 0; pass < 2; ++pass) {
      parallel(kDown, [&](int row) {
        const float* from = &field[size_t(row) * kAcross];
        float sum = 0;
        for (int x = -reach; x <= reach; ++x) sum += from[std::max(x, 0)];
        for (int x = 0; x < kAcross; ++x) {
          spread[size_t(row) * kAcross + x] = sum / static_cast<float>(2 * reach + 1);
          // Slides the window by one: the value that enters is added and the one that leaves is
          // taken off, with the end values repeated beyond the border. With a reach of 2 the sum
          // at x 0 holds columns 0, 0, 0, 1 and 2, and for x 1 it gains 3 and loses one 0.
          sum += from[std::min(x + reach + 1, kAcross - 1)] - from[std::max(x - reach, 0)];
        }
      });
      parallel(kAcross, [&](int column) {
        const auto at = [&](int y) { return spread[size_t(std::clamp(y, 0, kDown - 1)) * kAcross + column]; };
        float sum = 0;
        for (int y = -reach; y <= reach; ++y) sum += at(y);
        for (int y = 0; y < kDown; ++y) {
          field[size_t(y) * kAcross + column] = sum / static_cast<float>(2 * reach + 1);
          sum += at(y + reach + 1) - at(y - reach);
        }
      });
    }
  };
  // far_ starts from the land already softened and is spread much wider, so this order matters.
  blur(land_, 2);
  far_ = land_;
  blur(far_, 12);
}

Color Relief::shade(int x, int y, float rise) const {
  const float fx = static_cast<float>(x), fy = static_cast<float>(y);
  const auto soft = [&](const std::vector<float>& field) {
    // Blends the four nearest blocks. A block's value belongs to its middle, hence the half: x 10
    // gives 2.0, the middle of block 2, and x 12 gives 2.5, between blocks 2 and 3. The upper
    // bound keeps the right and lower neighbours inside the field.
    const float cx = std::clamp(fx / kStep - 0.5f, 0.f, kAcross - 1.01f),
                cy = std::clamp(fy / kStep - 0.5f, 0.f, kDown - 1.01f);
    const int left = static_cast<int>(cx), top = static_cast<int>(cy);
    const float* at = &field[size_t(top) * kAcross + left];
    return mix(mix(at[0], at[1], cx - left), mix(at[kAcross], at[kAcross + 1], cx - left), cy - top);
  };
  if (country_.corner(std::min(x, kWidth), std::min(y, kHeight)) == Ground::water) {
    // Land near by counts most, so water brightens towards the shore: 0.5 close and 0.3 farther
    // give 0.75 + 0.33, which is clamped to 1, while open water stays near the deep blue.
    const float shallow = clamp01(soft(land_) * 1.5f + soft(far_) * 1.1f + 0.12f * soft(clouds_));
    return mix(Color{0.3f, 0.42f, 0.55f}, Color{0.95f, 1, 0.96f}, shallow);
  }
  // Warm places gain red and lose blue, and green carries the plain light.
  const float warm = soft(warmth_), light = clamp01(0.78f - rise * 0.36f + 0.1f * soft(clouds_));
  return {light * (1 + 0.09f * warm), light, light * (0.97f - 0.12f * warm)};
}

}  // namespace world
