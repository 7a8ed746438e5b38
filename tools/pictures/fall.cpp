/*
 * Paints falling or drifting things as masks and then colours them. drawFall chooses between
 * scattered shapes and noise, calls the chosen function once per layer with a seed of its own, and
 * either tints the masks with one paint side by side or packs three of them into red, green and
 * blue. The shape functions draw around the origin; `things` moves the pen to the place first.
 */
#include "fall.h"

#include <algorithm>

#include "materials.h"
#include "noise.h"

namespace pictures {
namespace {

// One thing in the air, drawn around the pen's place; turn= in radians.
void drop(cairo_t* pen, float size, float) {  // along its way: two across for three down
  cairo_set_line_width(pen, std::max(0.8f, size * 0.3f));
  cairo_move_to(pen, 0, 0);
  cairo_line_to(pen, -size * 5.3, size * 8);
  cairo_stroke(pen);
}

void leaf(cairo_t* pen, float size, float turn) {
  cairo_rotate(pen, turn);
  // Turning comes before scaling, so the leaf is stretched along its own length and then turned;
  // the other order would skew it.
  cairo_scale(pen, size * 1.5, size * 0.7);
  cairo_move_to(pen, -1, 0);
  cairo_curve_to(pen, -0.4, -1, 0.4, -1, 1, 0);
  cairo_curve_to(pen, 0.4, 1, -0.4, 1, -1, 0);
  cairo_fill(pen);
}

void flake(cairo_t* pen, float size, float) {
  cairo_arc(pen, 0, 0, size, 0, 7);
  cairo_fill(pen);
}

Mask things(const Recipe& recipe, int width, int height, uint32_t seed) {
  const std::string kind = recipe.text("kind", "flakes");
  const auto draw = kind == "drops" ? drop : kind == "leaves" ? leaf : flake;
  const float w = float(width), h = float(height), size = recipe.number("size", 1);
  const Mask sharp = drawn(width, height, [&](cairo_t* pen) {
    Dice dice(seed);
    for (int i = 0, count = int(recipe.number("count", 120)); i < count; ++i) {
      // `near` serves both signs of depth: 0 gives opacity 0.25 and 0.35 of the size, 1 gives 0.95
      // and 1.35.
      const float x = dice.unit() * w, y = dice.unit() * h, near = dice.unit(), turn = dice.unit() * 6.28f;
      cairo_set_source_rgba(pen, 0, 0, 0, 0.25 + 0.7 * near);
      // At all its repeats, so that nothing is cut at the border.
      for (const float ox : {-w, 0.f, w})
        for (const float oy : {-h, 0.f, h}) {
          cairo_save(pen);
          cairo_translate(pen, x + ox, y + oy);
          draw(pen, (0.35f + near * near) * size * h * 0.01f, turn);
          cairo_restore(pen);
        }
    }
  });
  return sharp.blurred(recipe.number("blur", 0.8f));
}

// Banks of mist, dust or light.
Mask veil(const Recipe& recipe, int width, int height, uint32_t seed) {
  const int bumps = int(recipe.number("bumps", 4));
  const Noise noise{seed, bumps, bumps * int(recipe.number("flat", 1))};
  const float least = 0.5f - recipe.number("cover", 0.5f);
  return Mask(width, height).made([&](int x, int y, float) {
    // u and v cross one whole period over the mask, so that the noise meets itself at the border.
    const float u = float(x) / float(width) * float(noise.periodX),
                v = float(y) / float(height) * float(noise.periodY);
    return step(least, 1, 0.5f + noise.clouds(u, v, 6, 0.55f));
  });
}

}  // namespace

Picture drawFall(const Recipe& recipe) {
  const int layers = int(recipe.number("layers", 1)), width = recipe.width / layers, height = recipe.height;
  const auto layer = [&, draw = recipe.text("kind") == "veil" ? veil : things](uint32_t number) {
    return draw(recipe, width, height, recipe.seed + number * 11);
  };
  if (recipe.flag("isSplit")) {
    Picture result(width, height);
    // Three layers are drawn here whatever `layers` says; that number still divides the width.
    const Mask red = layer(0), green = layer(1), blue = layer(2);
    result.fill([&](int x, int y) { return Color{red.at(x, y), green.at(x, y), blue.at(x, y), 1}; });
    return result;
  }
  Picture result(recipe.width, height);
  const Color color = material(recipe.text("paint", "white")).light.fade(recipe.number("alpha", 0.8f));
  for (int i = 0; i < layers; ++i) {
    Picture one(width, height);
    one.lay(layer(uint32_t(i)), color);
    result.lay(one, i * width, 0);
  }
  return result;
}

}  // namespace pictures
