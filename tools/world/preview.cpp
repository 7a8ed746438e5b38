/*
 * Paints a picture of the map pixel by pixel, imitating the terrain effects on the processor. For
 * each pixel, view finds the place in the country and the 128-cell part around it, then lets plain
 * or fine colour it. Both go through terrain, which decodes the cell and blends squares of the
 * atlas; fine also bends the place with noise beforehand. The relief is multiplied in last, where
 * the channels are also clamped. Rows are painted in parallel, and each writes only its own
 * pixels.
 */
#include "preview.h"

#include <algorithm>
#include <cmath>

#include "parallel.h"

namespace world {
namespace {

using pictures::clamp01;
using pictures::mix;

constexpr int kPart = 128;  // cells across one drawn part of a tile

// Stays within 0 to 1 for negative numbers too: -0.25 gives 0.75.
float fract(float x) { return x - std::floor(x); }
float luma(const Color& c) { return 0.299f * c.r + 0.587f * c.g + 0.114f * c.b; }

// Reads one square of the atlas (or a quarter of one) between its pixels, never past its rim.
Color sample(const Atlas& atlas, float left, float top, float side, float u, float v) {
  const float size = static_cast<float>(atlas.size), span = side * size;
  // Keeping half a pixel from the rim stops the blend from drawing in the neighbouring square. At
  // u = 1 the second pixel has no weight, and the limit on x1 only keeps its index valid.
  const float x = left * size + std::clamp(u * span, 0.5f, span - 0.5f) - 0.5f,
              y = top * size + std::clamp(v * span, 0.5f, span - 0.5f) - 0.5f;
  const int x0 = static_cast<int>(x), y0 = static_cast<int>(y), x1 = std::min(x0 + 1, atlas.size - 1),
            y1 = std::min(y0 + 1, atlas.size - 1);
  const auto at = [&](int px, int py) {
    const uint8_t* p = &atlas.pixels[(size_t(py) * atlas.size + px) * 4];
    const float a = static_cast<float>(p[3]) / 255;
    // Colours are multiplied by alpha before blending, so the hidden colour of transparent pixels
    // does not bleed into the edges. Callers get them in this form.
    return Color{p[0] / 255.f * a, p[1] / 255.f * a, p[2] / 255.f * a, a};
  };
  const auto blend = [](const Color& a, const Color& b, float t) {
    return Color{a.r + (b.r - a.r) * t, a.g + (b.g - a.g) * t, a.b + (b.b - a.b) * t, a.a + (b.a - a.a) * t};
  };
  return blend(blend(at(x0, y0), at(x1, y0), x - x0), blend(at(x0, y1), at(x1, y1), x - x0), y - y0);
}

// Gradient noise with corner slopes folded onto an octahedron, as the effect computes it.
float noise(float px, float py) {
  const float q[3] = {px * 0.5f, py * 0.5f, 1.5f};
  float low[3], high[3], part[3], ease[3];
  for (int i = 0; i < 3; ++i) {
    const float floor = std::floor(q[i]);
    part[i] = q[i] - floor;
    // Wrapping at 289 keeps the hash exact in floats: the largest argument is 288 + 288 = 576, and
    // (34 * 576 + 10) * 576 = 11286144 lies below 2^24.
    low[i] = floor - 289 * std::floor(floor / 289), high[i] = floor + 1 - 289 * std::floor((floor + 1) / 289);
    // The weight has no slope at 0 and 1, so lattice cells join smoothly. The third coordinate is
    // fixed at 1.5, which makes its weight 0.5: both layers count equally.
    ease[i] = part[i] * part[i] * part[i] * (part[i] * (part[i] * 6 - 15) + 10);
  }
  const auto permute = [](float t) {
    const float value = (34 * t + 10) * t;
    return value - 289 * std::floor(value / 289);
  };
  float values[2][2][2];
  for (int z = 0; z < 2; ++z)
    for (int y = 0; y < 2; ++y)
      for (int x = 0; x < 2; ++x) {
        const float h = permute(permute(x ? high[0] : low[0]) + (y ? high[1] : low[1]));
        const float g = permute(h + (z ? high[2] : low[2])) / 7;
        float gx = fract(g), gy = fract(std::floor(g) / 7) - 0.5f;
        const float gz = 0.5f - std::fabs(gx) - std::fabs(gy);
        // Slopes outside the upper half are folded over. gx comes from fract and is not negative,
        // so it needs only one direction.
        if (gz <= 0) gx -= 0.5f, gy += gy >= 0 ? -0.5f : 0.5f;
        values[z][y][x] = gx * (part[0] - x) + gy * (part[1] - y) + gz * (part[2] - z);
      }
  float flat[2][2];
  for (int y = 0; y < 2; ++y)
    for (int x = 0; x < 2; ++x) flat[y][x] = mix(values[0][y][x], values[1][y][x], ease[2]);
  return 2.2f * mix(mix(flat[0][0], flat[1][0], ease[1]), mix(flat[0][1], flat[1][1], ease[1]), ease[0]);
}

}  // namespace

Color Preview::terrain(const Spot& spot, float u, float v) const {
  const Atlas& atlas = spot.atlas;
  const float detail = spot.detail;
  // A bent place may leave the part; clamping keeps the cell inside it.
  const int cellX = std::clamp(static_cast<int>(std::floor(u * kPart)), 0, kPart - 1),
            cellY = std::clamp(static_cast<int>(std::floor(v * kPart)), 0, kPart - 1);
  const auto code = cellCode(country_, spot.partX * kPart + cellX, spot.partY * kPart + cellY);
  const float inX = fract(u * kPart), inY = fract(v * kPart);
  const auto square = [&](int number, float x) {
    return sample(atlas, number % 16 / 16.f, number / 16 / 16.f, 1 / 16.f, x, inY);
  };
  if (code[0] < 2) {
    // A first code of 1 mirrors the thing from left to right.
    const Color thing = square(code[2], code[0] ? 1 - inX : inX), base = square(code[1], inX);
    // Things fade with distance and let the base through. The thing's colour already contains its
    // alpha, so only the base is weighted by what is left.
    const float share = detail * detail;
    return {thing.r * share + base.r * (1 - thing.a * share),
            thing.g * share + base.g * (1 - thing.a * share),
            thing.b * share + base.b * (1 - thing.a * share)};
  }
  Color color = square(code[0], inX);
  const float qx = std::floor(spot.u * kPart), qy = std::floor(spot.v * kPart);
  const auto bit = [&](float a, float b) {
    // A repeatable coin toss from the cell's number within the part. Two of them pick one of the
    // four quarters of a mask square, so equal masks do not look alike in each cell.
    return fract(std::sin(qx * a + qy * b) * 43758.5453f) > 0.5f ? 1 : 0;
  };
  const int right = bit(12.9898f, 78.233f), low = bit(78233.f, 12989.f);
  for (int layer = 1; layer < 3 && code[layer] != tileset::kNothing; ++layer) {
    const int texture = code[layer] / 16, mask = code[layer] % 16;
    const float weight = sample(atlas, mask / 16.f + right / 32.f, low / 32.f, 1 / 32.f, inX, inY).r;
    color = mix(color, square(16 + texture, inX), weight);
  }
  return color;
}

// The lighter effect: the ground, a little lifted and paled with distance.
Color Preview::plain(const Spot& spot) const {
  // The lift falls from 0.035 at full detail to 0.005 at a detail of 0.4 and stays there.
  const float far = 1 - spot.detail * spot.detail, lift = std::max(0.05f * spot.detail - 0.015f, 0.005f);
  const Color ground = terrain(spot, spot.u, spot.v);
  const Color color{ground.r + lift, ground.g + lift, ground.b + lift};
  const float grey = luma(color);
  return mix(color, {grey, grey, grey}, 0.15f * far);
}

// The finer one: noise bends the borders, pales, deepens and shades the ground.
Color Preview::fine(const Spot& spot) const {
  const float far = 1 - spot.detail * spot.detail, strength = isWinter_ ? 0.98f : 0.95f;
  // Part and position are added before scaling, so the noise runs on across the borders of parts.
  const float n = noise((spot.partX + 1 + spot.u) * 160, (spot.partY + 1 + spot.v) * 160), m = std::fabs(n);
  // Falls to 0 at both ends of a part, so the bend vanishes there and neighbouring parts still
  // meet.
  const auto calm = [](float at) {
    const float s = std::sin(at * 3.1416f);
    return std::min(1.f, s + s * s);
  };
  // 0.0078125 is 1/128, one cell of the part. The factor after it grows from 0.15 nearby to 0.5
  // afar.
  const float bend = (n - 0.5f) * 0.0078125f * (0.15f + 0.35f * far);
  const Color ground = terrain(spot, spot.u + calm(spot.u) * bend, spot.v + calm(spot.v) * bend);
  const float lift = (1 - m) * std::max(0.05f * spot.detail - 0.015f, 0.005f);
  const Color lifted{ground.r + lift, ground.g + lift, ground.b + lift};
  const float grey = luma(lifted);
  const Color color = mix(lifted, {grey, grey, grey}, m * 0.25f + 0.15f * far);
  const float shade = std::fabs(std::sin((m + n * 0.5f) * 3.1416f));
  // Lies between strength and 1: at full detail the noise decides where, and at none it is 1.
  const float relief = strength + (1 - spot.detail) * (1 - strength) + shade * (1 - strength) * spot.detail;
  const auto contrast = [&](float c) { return 0.9f * (c + 0.3f * m * c * c) * relief; };
  return {contrast(color.r), contrast(color.g), contrast(color.b)};
}

// The relief between the middles of its cells.
Color Preview::shadeAt(float x, float y) const {
  // Values belong to the middles of cells, so 10.5 falls exactly on cell 10. The first half
  // kilometre takes the value at the edge.
  x = std::max(0.f, x - 0.5f), y = std::max(0.f, y - 0.5f);
  const int left = static_cast<int>(x), top = static_cast<int>(y);
  return mix(mix(relief_.at(left, top), relief_.at(left + 1, top), x - left),
             mix(relief_.at(left, top + 1), relief_.at(left + 1, top + 1), x - left), y - top);
}

pictures::Picture Preview::view(Km middle, float zoom, int width, int height, bool isPlain) const {
  constexpr float kLevels[] = {0.01f, 0.026f, 0.044f, 0.08f};
  // Four limits divide the zooms among five atlases, which must be in order from near to far. A
  // zoom of 0.03 takes index 2, and a zoom equal to a limit stays on the nearer side.
  const Atlas& atlas =
      atlases_[std::lower_bound(std::begin(kLevels), std::end(kLevels), zoom) - std::begin(kLevels)];
  // Pixels to a kilometre. The picture is 1280 * zoom kilometres high, so 1080 rows at a zoom of
  // 0.1 give 8.4.
  const float scale = static_cast<float>(height) / (2.5f * kTile * zoom);
  // Reaches 1 at a zoom of 0.005 and 0 at 0.24.
  const float detail = (0.24f - std::max(zoom, 0.005f)) / 0.235f;
  pictures::Picture picture(width, height);
  parallel(height, [&](int row) {
    for (int column = 0; column < width; ++column) {
      const float x = static_cast<float>(middle.x) + (column + 0.5f - width / 2.f) / scale;
      const float y = static_cast<float>(middle.y) + (row + 0.5f - height / 2.f) / scale;
      // Pixels beyond the map keep what the picture was created with.
      if (x < 0 || y < 0 || x >= kWidth || y >= kHeight) continue;
      const int partX = static_cast<int>(x) / kPart, partY = static_cast<int>(y) / kPart;
      const Spot spot{atlas, partX, partY, x / kPart - partX, y / kPart - partY, detail};
      const Color color = isPlain ? plain(spot) : fine(spot), shade = shadeAt(x, y);
      // The relief lies over the ground, multiplied at half strength.
      const auto lit = [](float ground, float light) { return clamp01(ground * (0.5f + 0.5f * light)); };
      picture.raw(column, row) = {lit(color.r, shade.r), lit(color.g, shade.g), lit(color.b, shade.b), 1};
    }
  });
  return picture;
}

}  // namespace world
