/*
 * Paints grounds that repeat like tiles. For each pixel ground asks a surface, found by name, for
 * a height and a colour at a place within the tile, then turns the differences in height into
 * light and shade. Surfaces hold no state: what looks random in them comes from the seed that
 * Bumps carries. They have to meet themselves at the sides of the tile, which is why bumps and
 * waves come in whole numbers. drawTexture takes such a ground and applies tint, light and calm,
 * in that order.
 */
#include "grounds.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>

#include "materials.h"
#include "noise.h"

namespace pictures {
namespace {

// What a surface gives for one place. Heights are just compared with those of neighbours, so
// adding a constant to all of them changes nothing.
struct Point {
  float height = 0;  // of the surface; slopes catch the light
  Color color;
};

// Noise that repeats over the ground: as many bumps as the period says.
struct Bumps {
  // The counts are mixed into the seed, so that layers with other counts do not run in step: 48 by
  // 9 uses seed + 336 + 1179. The same counts at the same place give the same value again.
  uint32_t seed;
  float operator()(float u, float v, int count, int layers = 4, float share = 0.5f) const {
    return wide(u, v, count, count, layers, share);
  }
  // The period equals the count by which u and v are scaled, so the way from 0 to 1 covers it once
  // and the ends meet. Few bumps across and many down make long level streaks.
  float wide(float u, float v, int across, int down, int layers = 4, float share = 0.5f) const {
    return Noise{seed + uint32_t(across) * 7 + uint32_t(down) * 131, across, down}.clouds(
        u * float(across), v * float(down), layers, share);
  }
  Noise::Cell cells(float u, float v, int count) const {
    return Noise{seed + uint32_t(count) * 17, count, count}.cells(u * float(count), v * float(count));
  }
};

using Surface = Point (*)(float u, float v, const Bumps& bumps);

// The facets are read at a place bent by noise, so that their sides are not straight. The second
// shift reads the same noise half a tile further on, or u and v would move alike. Both shifts
// repeat, so the tile still does.
Point paper(float u, float v, const Bumps& bumps, Color dark, Color light) {
  const float stain = bumps(u, v, 3, 5, 0.55f),
              fibre = bumps.wide(u, v, 48, 9, 2) * 0.5f + bumps.wide(u, v, 10, 52, 2) * 0.5f;
  const float spots = step(0.50f, 0.72f, bumps(u, v, 19, 2)), dirt = step(0.30f, 0.75f, bumps(u, v, 5, 4));
  // Crumpled once and smoothed out again: facets with soft creases between them.
  const auto facet = bumps.cells(u + bumps(u, v, 4, 2) * 0.03f, v + bumps(u + 0.5f, v, 4, 2) * 0.03f, 4);
  const auto small = bumps.cells(u, v, 9);
  const float crease = step(0.035f, 0, facet.border),
              tone = 0.64f + stain * 0.38f + fibre * 0.13f - spots * 0.16f - dirt * 0.14f - crease * 0.05f;
  return {fibre * 0.3f + stain * 0.5f + (facet.centre * 26 + small.centre * 7) * 0.55f,
          mix(dark, light, clamp01(tone))};
}

// Cells at 46 and at twice that count give creases and finer pores. Pores change the height alone,
// while creases are also darker.
Point leather(float u, float v, const Bumps& bumps, Color dark, Color light) {
  const auto cell = bumps.cells(u, v, 46), fine = bumps.cells(u, v, 92);
  const float worn = bumps(u, v, 4, 4), creases = step(0.16f, 0.0f, cell.border),
              pores = step(0.2f, 0, fine.border);
  return {-creases * 1.1f - pores * 0.4f + worn * 0.9f,
          mix(dark, light, clamp01(0.46f + worn * 0.55f - creases * 0.16f))};
}

Point metal(float u, float v, const Bumps& bumps, Color dark, Color light, float rust) {
  const float brushed = bumps.wide(u, v, 4, 220, 2), dents = bumps(u, v, 5, 3),
              stain = bumps(u, v, 4, 6, 0.6f);
  // A scratch is a contour line: it shows where the first noise lies within 0.010 of 0.12, and the
  // second noise breaks it into pieces.
  const float scratch =
      step(0.010f, 0, std::fabs(bumps.wide(u, v, 7, 3, 1) - 0.12f)) * step(0.0f, 0.4f, bumps(u, v, 9, 2));
  // More rust lowers the threshold. At 0.42 a stain of 0 begins to rust and one of 0.2 is eaten
  // fully; at -0.2 these bounds are 0.62 and 0.82.
  const float eaten = step(0.42f - rust, 0.62f - rust, stain + brushed * 0.08f);
  Color color = mix(dark, light, clamp01(0.5f + brushed * 0.14f + dents * 0.32f + scratch * 0.3f));
  const Color red = mix(rgb(0x2e1a10), rgb(0x80492b), clamp01(0.5f + bumps(u, v, 24, 3) * 0.8f));
  return {dents * 0.6f - eaten * 0.55f + scratch * 0.3f + eaten * bumps(u, v, 60, 2) * 0.6f,
          mix(color, red, eaten * 0.85f)};
}

Point wood(float u, float v, const Bumps& bumps, Color dark, Color light, int planks) {
  const float at = v * float(planks);
  const int plank = int(at) % planks;
  const float across = at - std::floor(at), gap = step(0.055f, 0.015f, std::min(across, 1 - across));
  // A seed for each plank breaks the grain at the gap. Read at one fixed place further down, the
  // same noise gives the whole plank a tone of its own.
  const Bumps own{bumps.seed + uint32_t(plank) * 977};
  const float warp = own.wide(u, v, 3, planks * 2, 3),
              grain = std::sin((across * 9 + warp * 4.5f + own.wide(u, v, 2, planks, 2) * 3) * 3.1f);
  const float fine = own.wide(u, v, 6, 240, 2);
  const float tone = clamp01(0.45f + 0.16f * grain + 0.3f * fine + own(0.5f, 0.5f, 3, 1) * 0.5f);
  return {grain * 0.16f + fine * 0.3f - gap * 1.4f, mix(mix(dark, light, tone), dark * 0.3f, gap)};
}

Point net(float u, float v, const Bumps&) {
  // Woven wire: two sets of slanting wires that pass over and under each other.
  constexpr float kWires = 16;
  // Moving u or v by 1 changes a and b by 16 each, so their fractions and the parity of their
  // floors stay the same and the tile repeats.
  const float a = (u + v) * kWires, b = (u - v) * kWires;
  const float fa = a - std::floor(a) - 0.5f, fb = b - std::floor(b) - 0.5f;
  const bool isOver = (int(std::floor(a)) + int(std::floor(b))) & 1;
  // A wire ends about 0.17 of the spacing from its middle, where across * across reaches 1/34. At
  // a crossing the upper wire has the height 1 and the lower one 0.84; the larger wins.
  const auto bump = [](float across, float wave) {
    return std::sqrt(std::max(0.f, 1 - across * across * 34)) * (0.8f + 0.2f * wave);
  };
  const float ha = bump(fa, isOver ? 1.f : 0.2f), hb = bump(fb, isOver ? 0.2f : 1.f), wire = std::max(ha, hb);
  return {wire * 1.7f, wire > 0 ? mix(rgb(0x55504a), rgb(0xa39c8e), wire) : rgb(0x2a2622)};
}

Point cloth(float u, float v, const Bumps& bumps, Color dark, Color light) {
  // The 128 waves fit the tile. With 256 pixels to a tile they are read almost exactly at their
  // zeros, so the weave needs a larger tile to show.
  const float weft = std::sin(u * 6.2832f * 128), warp = std::sin(v * 6.2832f * 128),
              worn = bumps(u, v, 5, 4), thread = bumps.wide(u, v, 128, 8, 1);
  return {weft * warp * 0.3f + worn * 0.7f,
          mix(dark, light, clamp01(0.5f + worn * 0.5f + weft * warp * 0.14f + thread * 0.12f))};
}

Point soil(float u, float v, const Bumps& bumps, Color dark, Color light, Color spot, float spots) {
  const float rough = bumps(u, v, 8, 5, 0.6f), fine = bumps(u, v, 70, 2);
  // spots moves the bounds of the patches: 0.15 lets them begin at a noise of 0.15, -0.1 not
  // before 0.40.
  const float patch = step(0.30f - spots, 0.62f - spots, bumps(u, v, 6, 4));
  return {rough * 1.1f + fine * 0.35f,
          mix(mix(dark, light, clamp01(0.5f + rough * 0.5f + fine * 0.22f)), spot, patch * 0.75f)};
}

const struct {
  std::string_view name;
  Surface surface;
} kSurfaces[] = {
    {"paper", [](float u, float v, const Bumps& b) { return paper(u, v, b, rgb(0x8f7650), rgb(0xd8c096)); }},
    {"kraft", [](float u, float v, const Bumps& b) { return paper(u, v, b, rgb(0x6d5233), rgb(0xb0905f)); }},
    {"light_paper",
     [](float u, float v, const Bumps& b) { return paper(u, v, b, rgb(0xb9a47c), rgb(0xf0e2bf)); }},
    {"white_paper",
     [](float u, float v, const Bumps& b) { return paper(u, v, b, rgb(0xb4b0a4), rgb(0xf4f1e6)); }},
    {"dark_paper",
     [](float u, float v, const Bumps& b) { return paper(u, v, b, rgb(0x2b2118), rgb(0x5b4833)); }},
    {"leather",
     [](float u, float v, const Bumps& b) { return leather(u, v, b, rgb(0x3a2214), rgb(0x84532f)); }},
    {"dark_leather",
     [](float u, float v, const Bumps& b) { return leather(u, v, b, rgb(0x1d130c), rgb(0x4b3220)); }},
    {"metal",
     [](float u, float v, const Bumps& b) { return metal(u, v, b, rgb(0x4b4a45), rgb(0x9d998c), 0.02f); }},
    {"dark_metal",
     [](float u, float v, const Bumps& b) { return metal(u, v, b, rgb(0x201f1d), rgb(0x57534b), 0.05f); }},
    {"rust",
     [](float u, float v, const Bumps& b) { return metal(u, v, b, rgb(0x3d3731), rgb(0x857a6a), 0.42f); }},
    {"tin",
     [](float u, float v, const Bumps& b) { return metal(u, v, b, rgb(0x8b877b), rgb(0xdcd7c6), -0.2f); }},
    {"wood", [](float u, float v, const Bumps& b) { return wood(u, v, b, rgb(0x3b2616), rgb(0x8a6340), 5); }},
    {"bark", [](float u, float v, const Bumps& b) { return wood(u, v, b, rgb(0x7d6340), rgb(0xcdb285), 4); }},
    {"net", net},
    {"cloth", [](float u, float v, const Bumps& b) { return cloth(u, v, b, rgb(0x5a4f3b), rgb(0xa3936f)); }},
    {"pale_cloth",
     [](float u, float v, const Bumps& b) { return cloth(u, v, b, rgb(0x98938a), rgb(0xefebe0)); }},
    {"felt", [](float u, float v, const Bumps& b) { return cloth(u, v, b, rgb(0x1c1712), rgb(0x443829)); }},
    {"velvet", [](float u, float v, const Bumps& b) { return cloth(u, v, b, rgb(0x2b0b0a), rgb(0x7c2920)); }},
    {"stone",
     [](float u, float v, const Bumps& b) {
       const float crack = step(0.05f, 0, b.cells(u, v, 7).border);
       Point point = soil(u, v, b, rgb(0x3c3934), rgb(0x8b8475), rgb(0x5f6046), -0.1f);
       return Point{point.height - crack * 1.4f, mix(point.color, rgb(0x1d1b18), crack * 0.7f)};
     }},
    // The grounds of battles are washes that are multiplied onto paper: pale and calm, so that the grid
    // shows.
    {"grass",
     [](float u, float v, const Bumps& b) {
       const Point point = soil(u, v, b, rgb(0xb4cc96), rgb(0xdfeabc), rgb(0xeee4c4), -0.04f);
       // With 130 bumps across and 36 down the blades are narrow and upright, and the second noise
       // leaves bare patches. They change the colour alone, not the height.
       const float blades = step(0.25f, 0.6f, b.wide(u, v, 130, 36, 1)) * step(-0.1f, 0.3f, b(u, v, 14, 2));
       return Point{point.height * 0.3f, mix(point.color, rgb(0x7f9c60), blades * 0.6f)};
     }},
    {"snow",
     [](float u, float v, const Bumps& b) {
       const float drift = b.wide(u, v, 4, 9, 3);
       return Point{drift * 1.5f + b(u, v, 70, 2) * 0.3f,
                    mix(rgb(0xdde4e8), rgb(0xeceeed), clamp01(0.6f + drift))};
     }},
    {"pavement",
     [](float u, float v, const Bumps& b) {
       // Nothing on it stands out: the eye would find it again in every tile.
       const Point point = soil(u, v, b, rgb(0xb0b8c8), rgb(0xd4dae6), rgb(0xc8c6c0), 0.0f);
       return Point{point.height * 0.4f, point.color};
     }},
    {"asphalt",
     [](float u, float v, const Bumps& b) {
       // The second noise lets the cracks fade out in places, so that they do not outline whole
       // cells.
       const float crack = step(0.035f, 0, b.cells(u, v, 5).border) * step(-0.2f, 0.2f, b(u, v, 4, 2));
       Point point = soil(u, v, b, rgb(0x2c2a27), rgb(0x605b52), rgb(0x463e30), 0.0f);
       return Point{point.height * 0.5f - crack * 1.2f, mix(point.color, rgb(0x12100e), crack * 0.8f)};
     }},
    {"earth",
     [](float u, float v, const Bumps& b) {
       return soil(u, v, b, rgb(0x2c1f13), rgb(0x75573a), rgb(0x575030), 0.05f);
     }},
    {"wasteland",
     [](float u, float v, const Bumps& b) {
       const Point point = soil(u, v, b, rgb(0x554c3a), rgb(0x857a5e), rgb(0x62643a), 0.15f);
       return Point{point.height * 0.25f, point.color};
     }},
    {"film",
     [](float u, float v, const Bumps& b) {
       return Point{0, mix(rgb(0x7c7c7c), rgb(0x888888), 0.5f + b(u, v, 128, 2))};
     }},
    {"noise",
     [](float u, float v, const Bumps& b) {
       const float speck = grain(int(u * 4096), int(v * 4096), b.seed);
       return Point{0, mix(rgb(0x101010), rgb(0xf0f0f0), 0.5f + speck * 0.5f)};
     }},
    {"scan",
     [](float u, float v, const Bumps& b) {
       const float line = 0.5f + 0.5f * std::sin(v * 6.2832f * 64), roll = b.wide(u, v, 1, 6, 3);
       return Point{0, mix(rgb(0x8f9a8c), rgb(0xf2fbe9),
                           clamp01(line * 0.6f + 0.3f + roll * 0.4f +
                                   grain(int(u * 512), int(v * 512), b.seed) * 0.1f))};
     }},
    {"fire",
     [](float u, float v, const Bumps& b) {
       // Two ramps follow each other: dark to orange from -0.35 to 0.15, then on to yellow from
       // 0.1 to 0.6. The slight overlap leaves no band of plain orange.
       const float lick = b.wide(u + b(u, v, 5, 2) * 0.05f, v, 7, 4, 5, 0.6f);
       return Point{0, mix(mix(rgb(0x1d0501), rgb(0xd2430a), step(-0.35f, 0.15f, lick)), rgb(0xffe27a),
                           step(0.1f, 0.6f, lick))};
     }},
    {"ghost",
     [](float u, float v, const Bumps& b) {
       const float veil = b.wide(u + b(u, v, 4, 2) * 0.08f, v, 5, 4, 5, 0.55f);
       return Point{0, mix(rgb(0x06130e), rgb(0xd9ffe6), step(-0.25f, 0.7f, veil))};
     }},
    {"smoke",
     [](float u, float v, const Bumps& b) {
       return Point{0, mix(rgb(0x000000), rgb(0xffffff), step(-0.6f, 0.6f, b(u, v, 5, 6, 0.55f)))};
     }},
    {"curtain",
     [](float u, float v, const Bumps& b) {
       // 7 and 15 are whole numbers of waves, as the tile demands. The sum stays between -1.4 and
       // 1.4, so the colour is scaled by 0.4 to 1.1, in step with the relief.
       const float folds =
           std::sin((u + b.wide(u, v, 6, 2, 2) * 0.02f) * 6.2832f * 7) + 0.4f * std::sin(u * 6.2832f * 15);
       Point point = cloth(u, v, b, rgb(0x2b0b0a), rgb(0x8a2c20));
       return Point{point.height * 0.6f + folds * 2.2f, point.color * (0.75f + 0.25f * folds)};
     }},
};

}  // namespace

// tile is the side of one repeat in pixels and need not match the picture: a strip 64 high with a
// tile of 256 shows a quarter of it. Places are divided by it, so it must not be zero.
Picture ground(std::string_view name, int width, int height, uint32_t seed, float tile) {
  const auto found = std::find_if(std::begin(kSurfaces), std::end(kSurfaces),
                                  [&](const auto& one) { return one.name == name; });
  if (found == std::end(kSurfaces)) throw std::runtime_error("there is no ground named " + std::string(name));
  const Bumps bumps{seed};
  Picture result(width, height);
  // It has one row and one column more than the picture, because the shading reads the neighbours
  // to the right and beneath.
  Mask relief(width + 1, height + 1);
  for (int y = 0; y <= height; ++y)
    for (int x = 0; x <= width; ++x) {
      // At x = tile the place wraps to 0, so the extra column has the height of the first one and
      // the shading runs on over the join too.
      const float u = float(x) / tile, v = float(y) / tile;
      const Point point = found->surface(u - std::floor(u), v - std::floor(v), bumps);
      relief.at(x, y) = point.height;
      if (x < width && y < height) result.raw(x, y) = point.color;
    }
  result.shade([&](int x, int y, Color color) {
    // What faces the upper left is lighter.
    const float here = relief.at(x, y),
                slope = (here - relief.at(x + 1, y)) * 0.45f + (here - relief.at(x, y + 1)) * 0.55f;
    // Ground that rises to the right and downwards has a negative slope and gets lighter. If both
    // neighbours are 0.5 higher, the factor is 1.21; beyond a slope of about 0.81 either way the
    // clamp holds it at 0.66 or 1.34.
    return color * (1 + std::clamp(-slope * 0.42f, -0.34f, 0.34f));
  });
  return result;
}

Picture drawTexture(const Recipe& recipe) {
  // Four repeats in a width of 512 make a tile of 128 pixels. The left and right sides join if the
  // number is whole, the top and bottom if the height is a multiple of the tile.
  const float repeats = recipe.number("repeats", 1);
  Picture result = ground(recipe.text("ground", "paper"), recipe.width, recipe.height, recipe.seed,
                          float(recipe.width) / repeats);
  if (recipe.get("tint")) {
    const Color tint = material(recipe.text("tint")).light;
    result.shade([&](int, int, Color c) { return Color{c.r * tint.r, c.g * tint.g, c.b * tint.b, c.a}; });
  }
  if (const float light = recipe.number("light", 1); light != 1)
    result.shade([&](int, int, Color c) { return c * light; });
  // A small tile is repeated so often that the eye would find again whatever stands out.
  if (const float calm = recipe.number("calm"); calm > 0) {
    // The average is taken after tint and light, so that it contains them, and before the picture
    // is changed below. A calm of 0.5 halves each pixel's difference from it.
    const Color average = result.resized(1, 1).at(0, 0);
    result.shade([&](int, int, Color c) { return mix(c, average, calm); });
  }
  return result;
}

}  // namespace pictures
