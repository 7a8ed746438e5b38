/*
 * Draws edge strips, corners and slider frames for a recipe. Forged parts begin as a cairo path in
 * shares of the size, which becomes a mask and then a solid with the given paints; bars and bolts
 * are laid over it afterwards, so what comes later lies on top. Flat strips take another way: a
 * function gives the colour of each pixel. Edges and corners are looked up by name in constant
 * tables, and a name that is not there throws before anything is drawn.
 */
#include "frames.h"

#include <algorithm>
#include <cmath>
#include <functional>
#include <stdexcept>

#include "emblem.h"
#include "grounds.h"
#include "noise.h"

namespace pictures {
namespace {

using Shape = std::function<void(cairo_t*, double, double)>;

// A metal part with the given paints; it is drawn three times side by side, so that a strip repeats without a
// seam.
Picture forged(int width, int height, std::string_view paints, uint32_t seed, const Shape& shape,
               bool isStrip = false, float relief = 1) {
  // A strip is painted at three times its width and the middle third is kept, so that the shading
  // at its ends comes from neighbours and not from the rim of the picture.
  const int copies = isStrip ? 3 : 1, wide = width * copies;
  Solid look;
  look.paints = materials(paints);
  look.seed = seed, look.hasShadow = false, look.relief = relief, look.isStrip = true;
  look.outline = 2.2f / (0.014f * float(std::min(wide, height)));
  Picture result = solid(drawn(wide, height,
                               [&](cairo_t* pen) {
                                 for (int i = 0; i < copies; ++i) {
                                   cairo_save(pen);
                                   cairo_translate(pen, i * width, 0);
                                   shape(pen, width, height);
                                   cairo_restore(pen);
                                 }
                               }),
                         look);
  if (!isStrip) return result;
  // The grain is one long piece: blend its two ends into each other.
  Picture strip = result.part(width, 0, width, height);
  // The last column of the left copy touches the first column of the middle one, so a strip that
  // ends in the left copy's grain runs on into its own start.
  const Picture next = result.part(0, 0, width, height);
  const int blend = width / 4;
  // With a width of 256 the weight of the left copy is 0 at x = 192 and 63/64 at x = 255. A width
  // under 4 makes blend zero, but then the inner loop does not run and nothing is divided by it.
  for (int y = 0; y < height; ++y)
    for (int x = width - blend; x < width; ++x)
      strip.raw(x, y) = mix(strip.raw(x, y), next.raw(x, y), float(x - width + blend) / float(blend));
  return strip;
}

void bolts(Picture& picture, const std::vector<std::pair<float, float>>& places, float radius, uint32_t seed,
           std::string_view paint = "brass") {
  const Mask heads = drawn(picture.width, picture.height, [&](cairo_t* pen) {
    for (const auto& [x, y] : places) {
      // An angle of 7 is a little more than a full turn, which closes the circle. The fill empties
      // the path, so the next bolt is not joined to this one by a line.
      cairo_arc(pen, x * float(picture.width), y * float(picture.height), radius, 0, 7);
      cairo_fill(pen);
    }
  });
  Solid look;
  look.paints = materials(paint);
  look.seed = seed, look.outline = 2 / (0.014f * float(std::min(picture.width, picture.height))),
  look.relief = 1.3f;
  picture.lay(solid(heads, look));
}

// Bare strips are painted pixel by pixel: u along the strip (0 to 1, repeating), v from the outer side
// inwards.
using Tone = Color (*)(float u, float v, uint32_t seed);
// u runs over as many bumps as the period of the noise, so that both ends of the strip meet.
float along(float u, float v, int bumps, uint32_t seed, int layers = 4) {
  return Noise{seed, bumps, 0}.clouds(u * float(bumps), v * 3, layers, 0.6f);
}

// The lambdas capture nothing and so convert to plain function pointers. A new one must give the
// same colour at u = 0 and u = 1, or its repeats show a seam.
const struct {
  std::string_view name;
  Tone tone;
} kStrips[] = {
    // Torn paper: nothing outside, a burnt rim, then white, which leaves the paper as it is.
    {"ragged",
     [](float u, float v, uint32_t seed) {
       // The rim wanders. Where edge is 0.30, paint starts at v = 0.28, is opaque from 0.33 and
       // has turned from brown to white at 0.72.
       const float edge = 0.30f + 0.30f * along(u, 0.2f, 9, seed, 5) + 0.05f * along(u, v, 40, seed + 3, 2);
       const Color tone = mix(rgb(0x4a3018), rgb(0xffffff), step(0.0f, 0.42f, v - edge));
       return tone.fade(step(-0.02f, 0.03f, v - edge));
     }},
    {"dirt",
     [](float u, float v, uint32_t seed) {
       const float reach = 0.5f + 0.5f * along(u, 0.3f, 7, seed, 5) + 0.2f * along(u, v, 24, seed + 3, 3);
       return rgb(0x1c130b).fade(step(reach, reach * 0.15f, v) * 0.75f);
     }},
    {"dots",
     [](float u, float v, uint32_t) {
       const float x = (u - 0.5f) * 4, y = (v - 0.5f) * 2;
       return rgb(0xffffff).fade(step(1.f, 0.8f, std::hypot(std::max(0.f, std::fabs(x) - 0.7f), y * 1.6f)));
     }},
    {"dashes",
     [](float u, float v, uint32_t seed) {
       const float body = step(0.62f, 0.5f, std::fabs(u - 0.5f) * 2) * step(1, 0.6f, std::fabs(v - 0.5f) * 2);
       return rgb(0xfff4dc).fade(body * (0.75f + 0.25f * along(u, v, 16, seed, 2)));
     }},
    {"arrows",
     [](float u, float v, uint32_t) {
       // Two arrowheads lie in each strip. The slant moves the stroke from 0.25 of its half at the
       // sides to 0.55 at mid-height, so that they point towards growing u.
       const float tip = u * 2 - std::floor(u * 2) - 0.25f - (0.5f - std::fabs(v - 0.5f)) * 0.6f;
       return rgb(0xfff4dc).fade(step(0.2f, 0.12f, std::fabs(tip)) * step(1, 0.75f, std::fabs(v - 0.5f) * 2));
     }},
};

// Strips with a body of their own.
Picture leatherStrip(const Recipe& recipe) {
  const float h = float(recipe.height);
  Picture strip = ground("dark_leather", recipe.width, recipe.height, recipe.seed, float(recipe.width));
  strip.shade([&](int x, int y, Color c) {
    const float v = (float(y) + 0.5f) / h, bulge = std::sin(v * 3.1416f);
    // The sine scales the sides by 0.55 and the middle by 1.4, which makes flat leather look
    // round.
    c = c * (0.55f + 0.85f * bulge) + rgb(0xd8a878) * (0.10f * step(0.22f, 0.05f, std::fabs(v - 0.26f)));
    // A seam near the inner side.
    const float dash = std::fabs(float(x) / 16 - std::floor(float(x) / 16) - 0.5f);
    // A stitch fills the middle of every 16 pixels, so the stitches keep their spacing over the
    // join if the width is a multiple of 16.
    return mix(c, rgb(0xc49c68), step(0.085f, 0.04f, std::fabs(v - 0.7f)) * step(0.36f, 0.28f, dash));
  });
  return strip;
}

// Level bars over the whole width, each from one share of the height to another.
Picture bars(const Recipe& recipe, std::string_view paint,
             std::initializer_list<std::pair<double, double>> levels) {
  return forged(
      recipe.width, recipe.height, paint, recipe.seed,
      [&](cairo_t* pen, double wide, double tall) {
        // Two pixels stick out at each end, so that neighbouring copies overlap and no end shows
        // within the strip.
        for (const auto& [from, to] : levels) box(pen, -2, tall * from, wide + 4, tall * (to - from));
      },
      true, 0.8f);
}

// At a quarter and three quarters the bolts stay half a width apart over the join as well.
Picture bolted(Picture strip, const Recipe& recipe, float size) {
  bolts(strip, {{0.25f, 0.5f}, {0.75f, 0.5f}}, float(recipe.height) * size, recipe.seed);
  return strip;
}

// Open in the middle, so that the net behind shows.
Picture railStrip(const Recipe& recipe) {
  return forged(
      recipe.width, recipe.height, "iron", recipe.seed,
      [](cairo_t* pen, double wide, double tall) {
        for (const double at : {0.03, 0.78}) box(pen, -2, tall * at, wide + 4, tall * 0.19);
        box(pen, wide * 0.47, tall * 0.1, wide * 0.06, tall * 0.8);
      },
      true, 0.8f);
}

Picture girderStrip(const Recipe& recipe) {
  Picture strip = bars(recipe, "rust", {{0.04, 0.96}});
  strip.lay(bars(recipe, "iron", {{0.04, 0.2}, {0.8, 0.96}}));
  return bolted(std::move(strip), recipe, 0.07f);
}

Picture railway(const Recipe& recipe) {
  Picture strip = forged(
      recipe.width, recipe.height, "darkwood", recipe.seed,
      [](cairo_t* pen, double wide, double tall) {
        // Each sleeper is an eighth of the width with a sixteenth free on either side: the first
        // lies from 0.0625 to 0.1875, and the gap over the join is 0.125 like the others.
        for (int i = 0; i < 4; ++i) box(pen, (i + 0.25) * wide / 4, tall * 0.04, wide / 8, tall * 0.92);
      },
      true);
  strip.lay(bars(recipe, "rust", {{0.2, 0.29}, {0.72, 0.81}}));
  return strip;
}

const struct {
  std::string_view name;
  Picture (*draw)(const Recipe& recipe);
} kForged[] = {
    {"leather", leatherStrip},
    {"bar",
     [](const Recipe& recipe) {
       return bolted(bars(recipe, "iron", {{0.08, 0.92}}), recipe, 0.09f);
     }},
    {"rails", railStrip},
    {"girder", girderStrip},
    {"plain",
     [](const Recipe& recipe) {
       return bars(recipe, "iron", {{0.06, 0.94}});
     }},
    {"railway", railway},
};

// Corners of sheet metal: the outline and its bolts, in shares of the picture.
const struct {
  // The points go around the outline once, and drawCorner closes it. The outline of "hover" runs
  // to 1.05, so the picture cuts off its right side.
  std::string_view name, paint, boltPaint;
  float boltSize;
  std::vector<std::pair<float, float>> outline, bolts;
} kCorners[] = {
    {"angle",
     "iron",
     "brass",
     1.2f,
     {{0.03f, 0.03f},
      {0.27f, 0.03f},
      {0.34f, 0.12f},
      {0.34f, 0.52f},
      {0.42f, 0.58f},
      {0.9f, 0.58f},
      {0.97f, 0.66f},
      {0.97f, 0.9f},
      {0.9f, 0.97f},
      {0.1f, 0.97f},
      {0.03f, 0.88f}},
     {{0.185f, 0.15f}, {0.185f, 0.78f}, {0.85f, 0.78f}}},
    {"cap",
     "iron",
     "brass",
     1.2f,
     {{0.03f, 0.1f},
      {0.1f, 0.03f},
      {0.86f, 0.03f},
      {0.97f, 0.14f},
      {0.97f, 0.62f},
      {0.86f, 0.74f},
      {0.52f, 0.74f},
      {0.44f, 0.97f},
      {0.1f, 0.97f},
      {0.03f, 0.9f}},
     {{0.16f, 0.18f}, {0.16f, 0.82f}, {0.84f, 0.38f}}},
    {"hook",
     "rust iron",
     "iron",
     1.2f,
     {{0.03f, 0.14f},
      {0.14f, 0.03f},
      {0.9f, 0.03f},
      {0.97f, 0.1f},
      {0.97f, 0.9f},
      {0.9f, 0.97f},
      {0.6f, 0.97f},
      {0.5f, 0.74f},
      {0.14f, 0.74f},
      {0.03f, 0.62f}},
     {{0.84f, 0.18f}, {0.84f, 0.82f}, {0.16f, 0.38f}}},
    {"slant",
     "iron",
     "brass",
     1.2f,
     {{0.03f, 0.03f},
      {0.97f, 0.03f},
      {0.97f, 0.5f},
      {0.62f, 0.97f},
      {0.4f, 0.97f},
      {0.3f, 0.74f},
      {0.03f, 0.74f}},
     {{0.84f, 0.2f}, {0.52f, 0.8f}, {0.16f, 0.38f}}},
    {"hover",
     "iron",
     "brass",
     2.2f,
     {{0.04f, 0.5f}, {0.34f, 0.06f}, {1.05f, 0.06f}, {1.05f, 0.94f}, {0.34f, 0.94f}},
     {{0.42f, 0.5f}}},
    {"leather",
     "leather",
     "brass",
     1.15f,
     {{0.03f, 0.06f},
      {0.06f, 0.03f},
      {0.9f, 0.03f},
      {0.955f, 0.08f},
      {0.88f, 0.16f},
      {0.7f, 0.24f},
      {0.53f, 0.36f},
      {0.38f, 0.51f},
      {0.26f, 0.68f},
      {0.16f, 0.88f},
      {0.09f, 0.955f},
      {0.03f, 0.9f}},
     {{0.2f, 0.2f}, {0.68f, 0.135f}, {0.135f, 0.68f}}},
};

// Gives a pointer into the constant table, or null, which the caller has to check. It works for
// any table whose entries have a name.
template <class Kinds>
const auto* kindOf(const Kinds& kinds, const std::string& name) {
  const auto found =
      std::find_if(std::begin(kinds), std::end(kinds), [&](const auto& one) { return one.name == name; });
  return found == std::end(kinds) ? nullptr : &*found;
}

}  // namespace

Picture drawEdge(const Recipe& recipe) {
  const std::string kind = recipe.text("kind", "leather");
  if (const auto* forge = kindOf(kForged, kind)) return forge->draw(recipe);
  const auto* strip = kindOf(kStrips, kind);
  if (!strip) throw std::runtime_error("there is no edge named " + kind);
  Picture result(recipe.width, recipe.height);
  result.fill([&](int x, int y) {
    return strip->tone((float(x) + 0.5f) / float(recipe.width), (float(y) + 0.5f) / float(recipe.height),
                       recipe.seed);
  });
  return result;
}

Picture drawCorner(const Recipe& recipe) {
  const std::string kind = recipe.text("kind", "angle");
  const auto* corner = kindOf(kCorners, kind);
  if (!corner) throw std::runtime_error("there is no corner named " + kind);
  Picture result = forged(
      recipe.width, recipe.height, corner->paint, recipe.seed,
      [&](cairo_t* pen, double wide, double tall) {
        // Without a current point the first cairo_line_to acts as a move, so the outline needs no
        // start of its own.
        for (const auto& [x, y] : corner->outline) cairo_line_to(pen, x * wide, y * tall);
        cairo_close_path(pen);
        cairo_fill(pen);
      },
      false, 0.85f);
  bolts(result, corner->bolts, float(std::min(recipe.width, recipe.height)) * 0.045f * corner->boltSize,
        recipe.seed, corner->boltPaint);
  return result;
}

Picture drawSlider(const Recipe& recipe) {
  if (recipe.flag("isUpright")) {  // a piece of track that joins itself, and a handle that stands on it
    Picture result(128, 256);
    // The box reaches half a width beyond its picture on both sides, so the track has no visible
    // ends and can be repeated.
    result.lay(forged(
                   64, 256, "black", recipe.seed,
                   [](cairo_t* pen, double wide, double tall) {
                     box(pen, wide * -0.5, tall * 0.38, wide * 2, tall * 0.24);
                   },
                   false, 0.6f),
               0, 0);
    Picture handle = forged(64, 256, "brass iron", recipe.seed, [](cairo_t* pen, double wide, double tall) {
      box(pen, wide * 0.42, tall * 0.02, wide * 0.16, tall * 0.96);
      for (const double y : {0.04, 0.86}) {
        cairo_arc(pen, wide / 2, tall * (y + 0.05), wide * 0.3, 0, 7);
        cairo_fill(pen);
      }
    });
    result.lay(handle, 64, 0);
    return result;
  }
  Picture result(640, 128);
  // Draws a line on a picture three frames wide and keeps the middle frame, pixels 128 to 256. A
  // line that passes these bounds runs through the frame without an end.
  const auto track = [&](int frame, double from, double to, std::string_view paint, double thick) {
    Picture part = forged(
        384, 128, paint, recipe.seed,
        [&](cairo_t* pen, double, double tall) {
          cairo_set_line_width(pen, tall * thick);
          cairo_move_to(pen, from, tall / 2);
          cairo_line_to(pen, to, tall / 2);
          cairo_stroke(pen);
        },
        false, 0.6f);
    result.lay(part.part(128, 0, 128, 128), frame * 128, 0);
  };
  // The ends of the track keep 30 pixels free: frame 0 starts at 158 and frame 2 stops at 226. The
  // fill is 25.6 pixels thick against 43.5, so the track stays visible around it.
  track(0, 128 + 30, 400, "black", 0.34);
  track(1, -20, 400, "black", 0.34);
  track(2, -20, 256 - 30, "black", 0.34);
  track(3, -20, 400, "orange", 0.2);
  Picture handle = forged(128, 128, "iron", recipe.seed, [](cairo_t* pen, double wide, double tall) {
    cairo_arc(pen, wide / 2, tall / 2, wide * 0.44, 0, 7);
    cairo_fill(pen);
  });
  bolts(handle, {{0.5f, 0.5f}}, 22, recipe.seed);
  result.lay(handle, 512, 0);
  return result;
}

}  // namespace pictures
