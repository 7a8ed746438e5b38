#include "plate.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <stdexcept>

#include "emblem.h"
#include "grounds.h"
#include "icons.h"
#include "noise.h"

namespace pictures {
namespace {

void roundBox(cairo_t* pen, double x, double y, double width, double height, double radius) {
  constexpr double kQuarter = std::numbers::pi / 2;
  radius = std::min(radius, std::min(width, height) / 2);
  cairo_new_sub_path(pen);
  cairo_arc(pen, x + width - radius, y + radius, radius, -kQuarter, 0);
  cairo_arc(pen, x + width - radius, y + height - radius, radius, 0, kQuarter);
  cairo_arc(pen, x + radius, y + height - radius, radius, kQuarter, 2 * kQuarter);
  cairo_arc(pen, x + radius, y + radius, radius, 2 * kQuarter, 3 * kQuarter);
  cairo_close_path(pen);
}

// The outline that recipes name, `inset` pixels away from the picture's border.
Mask outline(const Recipe& recipe, int width, int height, float inset) {
  const std::string shape = recipe.text("shape", "plate");
  const float small = float(std::min(width, height)), w = float(width), h = float(height);
  const Noise noise{recipe.seed + 3};
  const float radius = recipe.number("radius", 0.12f) * small;
  const auto box = [&](float x, float y) {
    return drawn(width, height, [&](cairo_t* pen) {
      roundBox(pen, x, y, w - 2 * x, h - 2 * y, std::max(0.f, radius - (y - inset)));
      cairo_fill(pen);
    });
  };
  if (shape == "plate") return box(inset, inset);
  if (shape == "round" || shape == "ring")
    return drawn(width, height, [&](cairo_t* pen) {
      cairo_save(pen);
      cairo_translate(pen, w / 2, h / 2);
      cairo_scale(pen, w / 2 - inset, h / 2 - inset);
      cairo_arc(pen, 0, 0, 1, 0, 2 * std::numbers::pi);
      cairo_restore(pen);
      if (shape == "ring") {
        cairo_new_sub_path(pen);
        cairo_arc(pen, w / 2, h / 2, (small / 2 - inset) * (1 - recipe.number("band", 0.16f) * 2), 0,
                  2 * std::numbers::pi);
        cairo_set_fill_rule(pen, CAIRO_FILL_RULE_EVEN_ODD);
      }
      cairo_fill(pen);
    });
  if (shape == "hexagon" || shape == "tag" || shape == "wedge")
    return drawn(width, height, [&](cairo_t* pen) {
      const float cut = shape == "wedge" ? h * 0.5f - inset : std::min(w, h) * 0.26f,
                  left = shape == "tag" ? 0 : cut;
      cairo_move_to(pen, inset + left, inset);
      cairo_line_to(pen, w - inset - cut, inset);
      cairo_line_to(pen, w - inset, h / 2);
      cairo_line_to(pen, w - inset - cut, h - inset);
      cairo_line_to(pen, inset + left, h - inset);
      if (shape != "tag") cairo_line_to(pen, inset, h / 2);
      cairo_close_path(pen);
      cairo_fill(pen);
    });
  // Torn by hand: both ends, or every side.
  if (shape == "tape" || shape == "torn") {
    const float tear = recipe.number("tear", shape == "tape" ? 0.30f : 0.05f) * small;
    return Mask(width, height).made([&](int ix, int iy, float) {
      const float x = float(ix), y = float(iy), u = x / small, v = y / small;
      const float side = (0.5f + noise.clouds(u * 1.1f, v * 5, 5, 0.62f)) * tear,
                  level = (0.5f + noise.clouds(u * 7, v * 7 + 40, 4, 0.6f)) * small * 0.03f;
      const float ends = std::min(x, w - 1 - x) - inset - side,
                  edges =
                      std::min(y, h - 1 - y) - inset -
                      (shape == "tape" ? level : (0.5f + noise.clouds(u * 5, v * 1.1f + 9, 5, 0.62f)) * tear);
      return clamp01(std::min(ends, edges));
    });
  }
  throw std::runtime_error("there is no shape named " + shape);
}

struct Edge {
  float width;   // of the slope, in pixels
  float raised;  // below 0 the middle lies deeper
};

// Lights the slopes of an edge from the upper left.
void bevel(Picture& picture, const Mask& shape, Edge edge) {
  const Mask depth = shape.depth();
  const Mask slope = depth
                         .made([&](int, int, float away) {
                           return std::sqrt(1 - std::pow(1 - clamp01(away / edge.width), 2.f)) * edge.width;
                         })
                         .blurred(edge.width * 0.22f);
  picture.shade([&](int x, int y, Color color) {
    const int x1 = std::min(x + 1, slope.width - 1), y1 = std::min(y + 1, slope.height - 1),
              xa = std::max(x - 1, 0), ya = std::max(y - 1, 0);
    const float dx = (slope.at(x1, y) - slope.at(xa, y)) / 2, dy = (slope.at(x, y1) - slope.at(x, ya)) / 2;
    const float light = (dx * 0.5f + dy * 0.75f) * edge.raised;
    return light > 0 ? mix(color, rgb(0xfff0d0), light * 0.42f) : mix(color, kInk, -light * 0.62f);
  });
}

void rivet(Picture& picture, float x, float y, float radius, uint32_t seed) {
  const int size = int(radius * 4) + 4, left = int(x) - size / 2, top = int(y) - size / 2;
  Solid look;
  look.paints = {&material("iron")};
  look.seed = seed, look.relief = 1.4f, look.outline = 0.6f;
  picture.lay(solid(drawn(size, size,
                          [&](cairo_t* pen) {
                            cairo_arc(pen, x - float(left), y - float(top), radius, 0, 7);
                            cairo_fill(pen);
                          }),
                    look),
              left, top);
}

// A seam of short threads, so far inside the edge.
void stitch(Picture& picture, const Mask& shape, float inset, float length) {
  const Mask depth = shape.depth();
  Mask thread(shape.width, shape.height), groove = thread;
  for (int y = 0; y < shape.height; ++y)
    for (int x = 0; x < shape.width; ++x) {
      const float off = std::fabs(depth.at(x, y) - inset);
      if (off > length * 0.4f) continue;
      // Along the seam the threads follow the longer way round, seen from the middle of the nearest side.
      const bool isLevel = std::min(y, shape.height - 1 - y) < std::min(x, shape.width - 1 - x);
      const float along = float(isLevel ? x : y) / length;
      const float dash = step(0.36f, 0.26f, std::fabs(along - std::floor(along) - 0.5f));
      thread.at(x, y) = step(length * 0.19f, length * 0.1f, off) * dash;
      groove.at(x, y) = step(length * 0.38f, length * 0.1f, off) * 0.5f;
    }
  picture.lay(groove, kInk);
  picture.lay(thread.moved(0, 1), kInk.fade(0.5f));
  picture.lay(thread, rgb(0xc9a878));
}

void tint(Picture& picture, const Material& made, float strength) {
  picture.shade([&](int, int, Color c) {
    const float grey = c.r * 0.35f + c.g * 0.5f + c.b * 0.15f;
    const Color full =
        grey < 0.5f ? mix(made.dark, made.middle, grey * 2) : mix(made.middle, made.light, grey * 2 - 1);
    return mix(c, Color{full.r, full.g, full.b, c.a}, strength);
  });
}

// Small pictures are drawn twice as large, so that their edges are clean.
int fine(const Recipe& recipe) { return recipe.width * recipe.height > 200 * 200 ? 1 : 2; }

}  // namespace

Picture drawPlate(const Recipe& recipe) {
  const int scale = fine(recipe), width = recipe.width * scale, height = recipe.height * scale;
  const float small = float(std::min(width, height)), line = std::min(small * 0.02f, 3.f * float(scale));
  const bool isPressed = recipe.isPressed, hasShadow = recipe.number("shadow", 1) > 0;
  Picture result(width, height);
  const Mask shape = outline(recipe, width, height, line * (hasShadow ? 2.2f : 1.2f));
  const std::string surface = recipe.text("ground", "paper");
  const bool isSolid = surface != "none";
  if (isSolid) {
    const Mask edge = shape.grown(line);
    if (hasShadow) result.lay(edge.moved(line * 0.8f, line * 1.2f).blurred(line * 1.1f), kInk.fade(0.55f));
    result.lay(edge, kInk.fade(recipe.number("alpha", 1)));
    Picture face = ground(surface, width, height, recipe.seed, recipe.number("tile", 420) * float(scale));
    if (recipe.get("tint")) tint(face, material(recipe.text("tint")), recipe.number("tintStrength", 0.8f));
    face.cut(shape);
    // Handled for years: dark towards the edges, lighter where hands lay.
    const Mask depth = shape.depth();
    const Noise noise{recipe.seed + 21};
    face.shade([&](int x, int y, Color color) {
      const float u = float(x) / small, v = float(y) / small, edge = depth.at(x, y) / (small * 0.3f);
      const float worn =
          step(1.f, 0.f, edge + noise.clouds(u * 3, v * 3, 4) * 0.5f) * recipe.number("worn", 0.4f);
      color = mix(color, kInk, worn * 0.75f);
      color = color * (1.08f - 0.2f * float(y) / float(height));
      return isPressed ? mix(color * 1.1f, kAmber, 0.2f) : color;
    });
    bevel(face, shape,
          {std::min(small * recipe.number("bevel", 0.07f), 14.f * float(scale)),
           isPressed ? -1.1f : recipe.number("raised", 1)});
    result.lay(face, 0, 0, recipe.number("alpha", 1));
  }

  Mask inner = shape;
  if (recipe.get("rim")) {
    const float band = recipe.number("rimSize", 0.09f) * small;
    inner = shape.shrunk(band);
    const Mask frame = shape.made([&](int x, int y, float value) { return value * (1 - inner.at(x, y)); });
    // What the frame lies on is in its shadow.
    if (isSolid)
      result.lay(inner.inverted().moved(line, line * 1.6f).blurred(band * 0.4f).times(inner),
                 kInk.fade(0.6f));
    Solid look;
    look.paints = materials(recipe.text("rim"));
    look.seed = recipe.seed + 5, look.hasShadow = false, look.outline = line / (small * 0.014f) * 0.9f,
    look.relief = 0.9f;
    Picture metal = solid(frame, look);
    if (isPressed) metal.shade([](int, int, Color c) { return mix(c * 1.1f, kAmber, 0.25f); });
    result.lay(metal);
  }
  if (const float seam = recipe.number("stitches"); seam > 0)
    stitch(result, shape, seam * small, std::max(6.f * float(scale), small * 0.06f));
  if (const int rivets = int(recipe.number("rivets")); rivets > 0) {
    const float size = recipe.number("rivetSize", 0.045f) * small,
                inset = recipe.number("rivetInset", 0.13f) * small;
    for (int i = 0; i < rivets; ++i) {
      const float x =
          rivets <= 2 ? (i ? float(width) - inset : inset) : (i & 1 ? float(width) - inset : inset);
      const float y = rivets <= 2 ? float(height) / 2 : (i & 2 ? float(height) - inset : inset);
      rivet(result, x, y, size, recipe.seed + uint32_t(i));
    }
  }
  if (recipe.get("glow")) {  // light from within
    result.glow(inner.made([&](int x, int y, float value) {
      const float away = std::hypot(float(x) / float(width) - 0.5f, float(y) / float(height) - 0.5f) * 2;
      return std::pow(clamp01(1.1f - away * 0.75f), 1.5f) * value;
    }),
                material(recipe.text("glow")).middle.fade(recipe.number("glowStrength", 0.7f)));
  }
  const auto layIcon = [&](const Value& layer) {
    Solid look;
    look.paints = materials(layer["paint"].text(layer[2].text(recipe.text("paint", "bone"))));
    look.seed = recipe.seed + 9, look.relief = isPressed ? 0.6f : 0.9f;
    const Placing placing = {
        float(layer["x"].number(0.5)), float(layer["y"].number(0.5)) + (isPressed ? 0.01f : 0),
        float(layer["size"].number(0.6)), float(layer["turn"].number()), static_cast<bool>(layer["mirror"])};
    Picture sign = solid(icon(layer["icon"].text(layer[1].text()), width, height, placing), look);
    if (isPressed) sign.shade([](int, int, Color c) { return mix(c * 1.08f, kAmber, 0.3f); });
    result.lay(sign, 0, 0, float(layer["strength"].number(1)));
  };
  if (recipe.own.has("icon") || recipe.own.has(1))
    layIcon(recipe.own);
  else if (recipe.shared.has("icon"))
    layIcon(recipe.shared);
  for (const Value& layer : recipe.get("with").items()) layIcon(layer);
  return result.resized(recipe.width, recipe.height);
}

}  // namespace pictures
