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
  const Picture next = result.part(0, 0, width, height);
  const int blend = width / 4;
  for (int y = 0; y < height; ++y)
    for (int x = width - blend; x < width; ++x)
      strip.raw(x, y) = mix(strip.raw(x, y), next.raw(x, y), float(x - width + blend) / float(blend));
  return strip;
}

void box(cairo_t* pen, double x, double y, double width, double height) {
  cairo_rectangle(pen, x, y, width, height);
  cairo_fill(pen);
}

void bolts(Picture& picture, std::initializer_list<std::pair<float, float>> places, float radius,
           uint32_t seed, std::string_view paint = "brass") {
  const Mask heads = drawn(picture.width, picture.height, [&](cairo_t* pen) {
    for (const auto& [x, y] : places) {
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
float along(float u, float v, int bumps, uint32_t seed, int layers = 4) {
  return Noise{seed, bumps, 0}.clouds(u * float(bumps), v * 3, layers, 0.6f);
}

const struct {
  std::string_view name;
  Tone tone;
} kStrips[] = {
    // Torn paper: nothing outside, a burnt rim, then white, which leaves the paper as it is.
    {"ragged",
     [](float u, float v, uint32_t seed) {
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
       const float tip = u * 2 - std::floor(u * 2) - 0.25f - (0.5f - std::fabs(v - 0.5f)) * 0.6f;
       return rgb(0xfff4dc).fade(step(0.2f, 0.12f, std::fabs(tip)) * step(1, 0.75f, std::fabs(v - 0.5f) * 2));
     }},
};

}  // namespace

Picture drawEdge(const Recipe& recipe) {
  const std::string kind = recipe.text("kind", "leather");
  const int width = recipe.width, height = recipe.height;
  const float w = float(width), h = float(height);
  for (const auto& strip : kStrips)
    if (strip.name == kind) {
      Picture result(width, height);
      result.fill([&](int x, int y) {
        return strip.tone((float(x) + 0.5f) / w, (float(y) + 0.5f) / h, recipe.seed);
      });
      return result;
    }
  if (kind == "leather") {
    Picture strip = ground("dark_leather", width, height, recipe.seed, w);
    strip.shade([&](int x, int y, Color c) {
      const float v = (float(y) + 0.5f) / h, bulge = std::sin(v * 3.1416f);
      c = c * (0.55f + 0.85f * bulge) + rgb(0xd8a878) * (0.10f * step(0.22f, 0.05f, std::fabs(v - 0.26f)));
      // A seam near the inner side.
      const float dash = std::fabs(float(x) / 16 - std::floor(float(x) / 16) - 0.5f);
      return mix(c, rgb(0xc49c68), step(0.085f, 0.04f, std::fabs(v - 0.7f)) * step(0.36f, 0.28f, dash));
    });
    return strip;
  }
  if (kind == "railway") {
    Picture strip = forged(
        width, height, "darkwood", recipe.seed,
        [](cairo_t* pen, double wide, double tall) {
          for (int i = 0; i < 4; ++i) box(pen, (i + 0.25) * wide / 4, tall * 0.04, wide / 8, tall * 0.92);
        },
        true);
    strip.lay(forged(
        width, height, "rust", recipe.seed + 1,
        [](cairo_t* pen, double wide, double tall) {
          for (const double rail : {0.2, 0.72}) box(pen, -2, tall * rail, wide + 4, tall * 0.09);
        },
        true));
    return strip;
  }
  const auto bar = [&](std::string_view paints, const Shape& shape) {
    return forged(width, height, paints, recipe.seed, shape, true, 0.8f);
  };
  if (kind == "bar") {
    Picture strip = bar("iron", [](cairo_t* pen, double wide, double tall) {
      box(pen, -2, tall * 0.08, wide + 4, tall * 0.84);
    });
    bolts(strip, {{0.25f, 0.5f}, {0.75f, 0.5f}}, h * 0.09f, recipe.seed);
    return strip;
  }
  if (kind == "rails") {  // open in the middle, so that the net behind shows
    return bar("iron", [](cairo_t* pen, double wide, double tall) {
      box(pen, -2, tall * 0.03, wide + 4, tall * 0.19);
      box(pen, -2, tall * 0.78, wide + 4, tall * 0.19);
      box(pen, wide * 0.47, tall * 0.1, wide * 0.06, tall * 0.8);
    });
  }
  if (kind == "girder") {
    Picture strip = bar("rust", [](cairo_t* pen, double wide, double tall) {
      box(pen, -2, tall * 0.04, wide + 4, tall * 0.92);
    });
    strip.lay(bar("iron", [](cairo_t* pen, double wide, double tall) {
      box(pen, -2, tall * 0.04, wide + 4, tall * 0.16);
      box(pen, -2, tall * 0.8, wide + 4, tall * 0.16);
    }));
    bolts(strip, {{0.25f, 0.5f}, {0.75f, 0.5f}}, h * 0.07f, recipe.seed);
    return strip;
  }
  if (kind == "plain")
    return bar("iron", [](cairo_t* pen, double wide, double tall) {
      box(pen, -2, tall * 0.06, wide + 4, tall * 0.88);
    });
  throw std::runtime_error("there is no edge named " + kind);
}

Picture drawCorner(const Recipe& recipe) {
  const std::string kind = recipe.text("kind", "angle");
  const int width = recipe.width, height = recipe.height;
  const float size = float(std::min(width, height)) * 0.045f;
  const auto shape = [&](std::initializer_list<std::pair<double, double>> points) {
    return [points = std::vector(points)](cairo_t* pen, double wide, double tall) {
      for (const auto& [x, y] : points) cairo_line_to(pen, x * wide, y * tall);
      cairo_close_path(pen);
      cairo_fill(pen);
    };
  };
  Picture result;
  if (kind == "angle") {
    result = forged(width, height, "iron", recipe.seed,
                    shape({{0.03, 0.03},
                           {0.27, 0.03},
                           {0.34, 0.12},
                           {0.34, 0.52},
                           {0.42, 0.58},
                           {0.9, 0.58},
                           {0.97, 0.66},
                           {0.97, 0.9},
                           {0.9, 0.97},
                           {0.1, 0.97},
                           {0.03, 0.88}}));
    bolts(result, {{0.185f, 0.15f}, {0.185f, 0.78f}, {0.85f, 0.78f}}, size * 1.2f, recipe.seed);
  } else if (kind == "cap") {
    result = forged(width, height, "iron", recipe.seed,
                    shape({{0.03, 0.1},
                           {0.1, 0.03},
                           {0.86, 0.03},
                           {0.97, 0.14},
                           {0.97, 0.62},
                           {0.86, 0.74},
                           {0.52, 0.74},
                           {0.44, 0.97},
                           {0.1, 0.97},
                           {0.03, 0.9}}));
    bolts(result, {{0.16f, 0.18f}, {0.16f, 0.82f}, {0.84f, 0.38f}}, size * 1.2f, recipe.seed);
  } else if (kind == "hook") {
    result = forged(width, height, "rust iron", recipe.seed,
                    shape({{0.03, 0.14},
                           {0.14, 0.03},
                           {0.9, 0.03},
                           {0.97, 0.1},
                           {0.97, 0.9},
                           {0.9, 0.97},
                           {0.6, 0.97},
                           {0.5, 0.74},
                           {0.14, 0.74},
                           {0.03, 0.62}}));
    bolts(result, {{0.84f, 0.18f}, {0.84f, 0.82f}, {0.16f, 0.38f}}, size * 1.2f, recipe.seed, "iron");
  } else if (kind == "slant") {
    result = forged(
        width, height, "iron", recipe.seed,
        shape(
            {{0.03, 0.03}, {0.97, 0.03}, {0.97, 0.5}, {0.62, 0.97}, {0.4, 0.97}, {0.3, 0.74}, {0.03, 0.74}}));
    bolts(result, {{0.84f, 0.2f}, {0.52f, 0.8f}, {0.16f, 0.38f}}, size * 1.2f, recipe.seed);
  } else if (kind == "hover") {
    result =
        forged(width, height, "iron", recipe.seed,
               shape({{0.04, 0.5}, {0.34, 0.06}, {1.05, 0.06}, {1.05, 0.94}, {0.34, 0.94}}), false, 0.8f);
    bolts(result, {{0.42f, 0.5f}}, size * 2.2f, recipe.seed);
  } else if (kind == "leather") {
    const Shape patch = [](cairo_t* pen, double wide, double tall) {
      cairo_move_to(pen, wide * 0.03, tall * 0.14);
      cairo_curve_to(pen, wide * 0.03, tall * 0.05, wide * 0.05, tall * 0.03, wide * 0.14, tall * 0.03);
      cairo_line_to(pen, wide * 0.9, tall * 0.03);
      cairo_curve_to(pen, wide * 0.96, tall * 0.05, wide * 0.95, tall * 0.12, wide * 0.88, tall * 0.16);
      cairo_curve_to(pen, wide * 0.6, tall * 0.3, wide * 0.3, tall * 0.6, wide * 0.16, tall * 0.88);
      cairo_curve_to(pen, wide * 0.12, tall * 0.95, wide * 0.05, tall * 0.96, wide * 0.03, tall * 0.9);
      cairo_close_path(pen);
      cairo_fill(pen);
    };
    result = forged(width, height, "leather", recipe.seed, patch, false, 0.7f);
    bolts(result, {{0.2f, 0.2f}, {0.68f, 0.135f}, {0.135f, 0.68f}}, size * 1.15f, recipe.seed);
  } else {
    throw std::runtime_error("there is no corner named " + kind);
  }
  return result;
}

Picture drawSlider(const Recipe& recipe) {
  if (recipe.flag("isUpright")) {  // a piece of track that joins itself, and a handle that stands on it
    Picture result(128, 256);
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

Picture drawFall(const Recipe& recipe) {
  const int layers = int(recipe.number("layers", 1)), width = recipe.width / layers, height = recipe.height;
  const std::string kind = recipe.text("kind", "flakes");
  const bool isSplit = recipe.flag("isSplit");
  const float w = float(width), h = float(height), size = recipe.number("size", 1);
  const auto layer = [&](uint32_t seed) {
    if (kind == "veil") {  // banks of mist, dust or light
      const int bumps = int(recipe.number("bumps", 4));
      const Noise noise{seed, bumps, bumps * int(recipe.number("flat", 1))};
      return Mask(width, height).made([&](int x, int y, float) {
        return step(0.5f - recipe.number("cover", 0.5f), 1.0f,
                    0.5f + noise.clouds(float(x) / w * float(noise.periodX),
                                        float(y) / h * float(noise.periodY), 6, 0.55f));
      });
    }
    // Each thing is drawn at all its repeats, so that nothing is cut at the border.
    return drawn(
               width, height,
               [&](cairo_t* pen) {
                 Dice dice(seed);
                 for (int i = 0, count = int(recipe.number("count", 120)); i < count; ++i) {
                   const float x = dice.unit() * w, y = dice.unit() * h, near = dice.unit(),
                               turn = dice.unit() * 6.28f;
                   const float big = (0.35f + near * near) * size * h * 0.01f;
                   cairo_set_source_rgba(pen, 0, 0, 0, 0.25 + 0.7 * near);
                   for (const float ox : {-w, 0.f, w})
                     for (const float oy : {-h, 0.f, h}) {
                       if (x + ox < -h * 0.3f || x + ox > w * 1.3f || y + oy < -h * 0.3f || y + oy > h * 1.3f)
                         continue;
                       cairo_save(pen);
                       cairo_translate(pen, x + ox, y + oy);
                       if (kind == "drops") {  // along their way: two across for three down
                         cairo_set_line_width(pen, std::max(0.8f, big * 0.3f));
                         cairo_move_to(pen, 0, 0);
                         cairo_line_to(pen, -big * 5.3, big * 8);
                         cairo_stroke(pen);
                       } else if (kind == "leaves") {
                         cairo_rotate(pen, turn);
                         cairo_scale(pen, big * 1.5, big * 0.7);
                         cairo_move_to(pen, -1, 0);
                         cairo_curve_to(pen, -0.4, -1, 0.4, -1, 1, 0);
                         cairo_curve_to(pen, 0.4, 1, -0.4, 1, -1, 0);
                         cairo_fill(pen);
                       } else {
                         cairo_arc(pen, 0, 0, big, 0, 7);
                         cairo_fill(pen);
                       }
                       cairo_restore(pen);
                     }
                 }
               })
        .blurred(recipe.number("blur", 0.8f));
  };
  Picture result(recipe.width, height, isSplit ? rgb(0x000000) : Color{0, 0, 0, 0});
  const Color color = material(recipe.text("paint", "white")).light;
  for (int i = 0; i < layers; ++i) {
    const Mask one = layer(recipe.seed + uint32_t(i) * 11), two = isSplit ? layer(recipe.seed + 101) : one,
               three = isSplit ? layer(recipe.seed + 202) : one;
    for (int y = 0; y < height; ++y)
      for (int x = 0; x < width; ++x) {
        const float cover = one.at(x, y) * recipe.number("alpha", 0.8f);
        result.raw(x + i * width, y) = isSplit
                                           ? Color{one.at(x, y), two.at(x, y), three.at(x, y), 1}
                                           : Color{color.r * cover, color.g * cover, color.b * cover, cover};
      }
  }
  return result;
}

}  // namespace pictures
