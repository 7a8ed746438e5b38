/*
 * Computes lights, shades, holes and masks pixel by pixel. drawLight() and drawShade() look up a
 * function by name in a constant table, and placeOf() turns each pixel into the coordinates that
 * function works on; drawHole() and drawMask() work in pixels themselves. Randomness comes from
 * noise built on the recipe's seed, so the pictures keep no state between calls.
 */
#include "lights.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>

#include "materials.h"
#include "noise.h"

namespace pictures {
namespace {

// A place in the picture: -1 to 1 across and down, and its distance from the middle.
struct Place {
  // Each axis is scaled by its own side, so a constant away is an ellipse in a picture that is not
  // square. It is 1 at the middle of an edge and about 1.41 in a corner.
  float x, y, away, angle;
};
using Amount = float (*)(const Place& at, const Noise& noise);

// Gives 1 at distance 0 and 0 from distance 1 on; a higher power draws the light closer to the
// middle. The clamp keeps pow from getting a negative base.
float fall(float away, float power) { return std::pow(clamp01(1 - away), power); }

const struct {
  std::string_view name;
  Amount amount;
} kLights[] = {
    {"soft", [](const Place& at, const Noise&) { return fall(at.away, 1.8f); }},
    {"burst",
     [](const Place& at, const Noise& noise) {
       // Rays of uneven length around a bright heart.
       const float turn = at.angle / 6.2832f + 0.5f;
       const float ray = 0.5f + 0.5f * Noise{noise.seed, 26, 0}.at(turn * 26, 0.5f),
                   thin = 0.5f + 0.5f * Noise{noise.seed + 5, 64, 0}.at(turn * 64, 0.5f);
       // The divisor sets the reach of a ray: with ray at 0 it ends at 0.45 of the way out, with
       // ray at 1 it reaches the full distance.
       return fall(at.away, 3.2f) * 0.9f +
              fall(at.away / (0.45f + 0.55f * ray), 1.5f) * (0.35f + 0.45f * ray * thin);
     }},
    {"beam",
     [](const Place& at, const Noise& noise) {
       // From the left edge, widening, with dust in it.
       const float along = (at.x + 1) / 2, spread = std::fabs(at.y) / (0.10f + 0.85f * along);
       return fall(spread, 1.4f) * fall(along, 0.9f) * (0.82f + 0.28f * noise.clouds(at.x * 5, at.y * 3, 3));
     }},
    {"streak",
     [](const Place& at, const Noise&) { return fall(std::fabs(at.x), 1.2f) * fall(std::fabs(at.y), 4.f); }},
    {"column",
     [](const Place& at, const Noise& noise) {
       // (1 - y) / 2 is 0 at the bottom and 1 at the top, so the column is brightest at its foot.
       return fall(std::fabs(at.x), 1.3f) * fall((1 - at.y) / 2, 0.8f) *
              (0.8f + 0.3f * noise.clouds(at.x * 3, at.y * 4, 3));
     }},
    {"veil",
     [](const Place& at, const Noise&) {
       // Even up to its soft edges, so that it may be stretched to any shape.
       return 0.4f * clamp01((1 - std::fabs(at.x)) * 16) * clamp01((1 - std::fabs(at.y)) * 16);
     }},
    {"ring", [](const Place& at, const Noise&) { return fall(std::fabs(at.away - 0.72f) / 0.26f, 1.6f); }},
    {"flicker",
     [](const Place& at, const Noise& noise) {
       // The noise is multiplied by the distance, so the rim wavers while the middle stays at full
       // light.
       const float edge = at.away * (1 + 0.35f * noise.clouds(at.x * 2.4f, at.y * 2.4f, 4));
       return fall(edge, 1.5f);
     }},
    {"veil",
     [](const Place& at, const Noise& noise) {
       return clamp01(0.35f + noise.clouds(at.x * 2.2f, at.y * 3.5f, 5) * 1.1f) * fall(std::fabs(at.y), 0.6f);
     }},
};

// A template because the two tables have different unnamed types. The result refers to an entry of
// a constant table and stays valid.
template <class Kinds>
auto& kindOf(const Kinds& kinds, std::string_view name) {
  for (const auto& one : kinds)
    if (one.name == name) return one;
  throw std::runtime_error("there is no light or shade named " + std::string(name));
}

Place placeOf(int x, int y, int width, int height) {
  Place at;
  // Half a pixel is added to measure at pixel centres, which keeps the picture symmetric: a width
  // of 4 gives -0.75, -0.25, 0.25 and 0.75.
  at.x = (float(x) + 0.5f) / float(width) * 2 - 1, at.y = (float(y) + 0.5f) / float(height) * 2 - 1;
  at.away = std::hypot(at.x, at.y), at.angle = std::atan2(at.y, at.x);
  return at;
}

using Tone = Color (*)(const Place& at, const Noise& noise);
const struct {
  std::string_view name;
  Tone tone;
} kShades[] = {
    // Moonlight on everything, a little less dark in the middle.
    {"night",
     [](const Place& at, const Noise& noise) {
       return mix(rgb(0x46586a), rgb(0x131c28),
                  step(0.1f, 1.35f, at.away + noise.clouds(at.x * 2, at.y * 2, 3) * 0.1f));
     }},
    // The same night around a camp fire.
    {"fire",
     [](const Place& at, const Noise& noise) {
       const float away = at.away * (1 + 0.12f * noise.clouds(at.x * 3, at.y * 3, 3));
       const Color dark = rgb(0x161d27), amber = rgb(0xd98a4a), lit = rgb(0xfff0d8);
       // Both ramps give amber at 0.42, so there is no visible step where they meet.
       return away < 0.42f ? mix(lit, amber, step(0, 0.42f, away))
                           : mix(amber, dark, step(0.42f, 1.1f, away));
     }},
    {"rim", [](const Place& at,
               const Noise&) { return mix(rgb(0xffffff), rgb(0x1a120b), step(0.45f, 1.42f, at.away)); }},
    {"centre", [](const Place& at,
                  const Noise&) { return mix(rgb(0xffe2b0), rgb(0x000000), step(0, 1.15f, at.away)); }},
    {"card",
     [](const Place& at, const Noise&) {  // what a sheet of paper throws on the ground around it
       // The limits are reversed on purpose of direction: each factor is 0 at the border and 1
       // from 0.86 or 0.8 inwards, so the dark lies under the sheet and fades outwards.
       const float side = step(1, 0.86f, std::fabs(at.x)) * step(1, 0.8f, std::fabs(at.y));
       return mix(rgb(0xffffff), rgb(0x17110a), side * 0.8f);
     }},
    {"blood",
     [](const Place& at, const Noise& noise) {
       // Without noise, edge is 0 in the middle, 0.92 halfway along a side and about 1.05 in a
       // corner, so the corners are covered first. Veins start at 0.45 and therefore reach further
       // in than the cover.
       const float edge = std::max(std::fabs(at.x), std::fabs(at.y)) * 0.6f + at.away * 0.32f;
       const float run = noise.clouds(at.x * 4, at.y * 2.2f, 5, 0.6f),
                   cover = step(0.62f, 1.02f, edge + run * 0.17f);
       const float vein =
           step(0.78f, 0.98f, noise.ridges(at.x * 3.4f, at.y * 2.4f, 4)) * step(0.45f, 0.95f, edge);
       return mix(rgb(0x7a130d), rgb(0x210302), cover).fade(clamp01(cover * 0.95f + vein * 0.55f));
     }},
    // Colours of weather over the whole map.
    {"frost",
     [](const Place& at, const Noise& noise) {
       const float ice = noise.ridges(at.x * 3.5f, at.y * 2.4f, 5) * step(0.35f, 1.3f, at.away);
       return mix(rgb(0x000000), rgb(0xcfe9f2), clamp01(ice * 1.1f));
     }},
    {"haze",
     [](const Place& at, const Noise& noise) {
       return mix(rgb(0x000000), rgb(0xffffff),
                  clamp01(0.35f + noise.clouds(at.x * 2, at.y * 2.6f, 5) * 0.6f) *
                      (0.45f + 0.55f * step(0, 1.2f, at.away)));
     }},
};

}  // namespace

Picture drawLight(const Recipe& recipe) {
  const auto& kind = kindOf(kLights, recipe.text("kind", "soft"));
  const Material& made = material(recipe.text("paint", "fire"));
  const Noise noise{recipe.seed};
  const float strength = recipe.number("strength", 1);
  const bool isShadow = made.name == "black";
  // Without coverage the light lies on black, ready to be added.
  const bool isOnBlack = recipe.file.ends_with(".jpg") || recipe.flag("black");
  Picture result(recipe.width, recipe.height);
  result.fill([&](int x, int y) {
    const float light = clamp01(kind.amount(placeOf(x, y, recipe.width, recipe.height), noise) * strength);
    // Light ends at 1, before the second ramp does at 1.1, and that ramp counts for 0.8 at most,
    // so even the core keeps some of the paint's colour.
    const Color color = mix(mix(made.middle, made.light, step(0.1f, 0.6f, light)), rgb(0xffffff),
                            step(0.6f, 1.1f, light) * 0.8f);
    if (isShadow) return kInk.fade(light);
    return isOnBlack ? mix(rgb(0x000000), color, light) : color.fade(light);
  });
  return result;
}

Picture drawShade(const Recipe& recipe) {
  const auto& kind = kindOf(kShades, recipe.text("kind", "rim"));
  const Noise noise{recipe.seed};
  Picture result(recipe.width, recipe.height);
  result.fill([&](int x, int y) { return kind.tone(placeOf(x, y, recipe.width, recipe.height), noise); });
  return result;
}

Picture drawHole(const Recipe& recipe) {
  Picture result(recipe.width, recipe.height);
  const int half = static_cast<int>(recipe.number("side", 0)) / 2;
  result.fill([&](int x, int y) {
    // Doubled coordinates compare pixel centres without fractions: with width 200 and side 100,
    // columns 50 to 149 are black. Side 0 leaves the picture white.
    const bool isIn =
        std::abs(2 * x + 1 - recipe.width) < 2 * half && std::abs(2 * y + 1 - recipe.height) < 2 * half;
    return rgb(isIn ? 0x000000 : 0xffffff);
  });
  return result;
}

Picture drawMask(const Recipe& recipe) {
  const std::string kind = recipe.text("kind", "plate");
  const float width = float(recipe.width), height = float(recipe.height), small = std::min(width, height);
  // Sizes are shares of the shorter side: at 200 by 100 the default inset is 1 pixel and the
  // radius 8. The floor of 0.7 keeps the edge at least 1.4 pixels soft in small pictures.
  const float inset = recipe.number("inset", 0.01f) * small,
              soft = std::max(0.7f, recipe.number("soft", 0.006f) * small);
  const float radius = recipe.number("radius", 0.08f) * small;
  const Noise noise{recipe.seed};
  Picture result(recipe.width, recipe.height);
  result.fill([&](int ix, int iy) {
    const float x = float(ix) + 0.5f, y = float(iy) + 0.5f;
    const float side = std::min(x, width - x), level = std::min(y, height - y), u = x / small, v = y / small;
    float inside;  // pixels from the edge
    if (kind == "round") {
      // Exact in pixels along the shorter axis; along the longer one the distance is understated,
      // so the soft edge is wider there.
      inside = (1 - std::hypot((x - width / 2) / (width / 2), (y - height / 2) / (height / 2))) * small / 2 -
               inset;
    } else if (kind == "paint") {  // strokes of a broad brush that end where the hand stopped
      // Cutting v * 9 to a whole number gives each band its own seed, so every stroke ends at a
      // different length.
      const float strokes = Noise{recipe.seed + uint32_t(v * 9)}.at(3.5f, 0.5f) * 0.12f +
                            noise.clouds(u * 3, v * 26, 3) * 0.07f + 0.09f;
      inside =
          std::min(side / small - strokes, level / small - 0.02f - noise.clouds(u * 4, v * 2, 4) * 0.03f) *
              small -
          inset;
    } else if (kind == "water") {  // what stands above a wavy water line
      // y grows downwards, so this is positive above a line at about two thirds of the height.
      // Inset and radius have no effect here.
      inside = height * (0.66f + 0.012f * std::sin(u * 26) + noise.at(u * 6, 1) * 0.01f) - y;
    } else if (kind == "torn") {
      inside = std::min(side, level) - inset -
               (0.5f + noise.clouds(u * 7, v * 7, 5, 0.6f)) * recipe.number("tear", 0.04f) * small;
    } else {
      // Both are above 0 only in the corner squares, where the distance to the arc counts: radius
      // 10, no inset and 4 pixels from both sides give 10 - 8.49 = 1.51. Kinds without a branch of
      // their own end up here and do not throw.
      const float dx = std::max(0.f, radius - (side - inset)), dy = std::max(0.f, radius - (level - inset));
      inside = dx > 0 && dy > 0 ? radius - std::hypot(dx, dy) : std::min(side, level) - inset;
    }
    // The ramp lies wholly inside the shape: black at the edge itself, full light from twice soft
    // inwards.
    const float light = step(0, soft * 2, inside);
    return Color{light, light, light, 1};
  });
  return result;
}

}  // namespace pictures
