/*
 * Places people on pictures and prints a medical chart of one. The body itself comes from
 * `dressed`, which takes the picture's size, the figure's height and the point between its feet;
 * the three functions differ in how they find these numbers. drawChart then builds its page in
 * layers, so the order of its steps matters.
 */
#include "figure.h"

#include <algorithm>
#include <cmath>

#include "emblem.h"
#include "grounds.h"
#include "icons.h"
#include "noise.h"
#include "scene.h"
#include "tailor.h"

namespace pictures {

Picture drawFigure(const Recipe& recipe) {
  // A picture of 200 by 400 gives 360, limited by its height; 100 by 400 gives 210, limited by its
  // width.
  const float width = float(recipe.width), height = float(recipe.height),
              tall = std::min(height * 0.9f, width * 2.1f);
  return dressed(recipe, recipe.width, recipe.height, tall, width / 2, height * 0.96f);
}

Picture person(const Value& clothes, uint32_t seed, int tall) {
  Recipe recipe;
  recipe.own = clothes, recipe.seed = seed;
  const int width = tall / 2, height = tall + tall / 12;
  // The flag is read from the clothes, so `own` has to be set first. Sitting moves the feet down
  // by kSeat of the height.
  const float low = recipe.flag("sits") ? kSeat * float(tall) : 0;
  return dressed(recipe, width, height, float(tall), float(width) / 2, float(height) - 2 + low);
}

Picture drawChart(const Recipe& recipe) {
  const int width = recipe.width, height = recipe.height;
  const float w = float(width), h = float(height), zoom = recipe.number("zoom", 1.25f), tall = h * zoom,
              footX = w * 0.3f;
  const float footY = h * 0.98f + tall * recipe.number("low", 0.12f);
  Picture page(width, height);
  page.lay(Mask(width, height).made([](int, int, float) { return 1.0f; }), Color{1, 1, 1, 1});
  // Everything is printed in one brown ink, darker where the body lies in shade.
  const auto print = [&](Picture drawing, float strength) {
    drawing.shade([](int, int, Color c) {
      const float grey = clamp01(c.r * 0.4f + c.g * 0.45f + c.b * 0.15f);
      return mix(rgb(0x2f1c10), rgb(0xe9d3a6), std::pow(grey, 0.8f)).fade(c.a);
    });
    page.lay(drawing, 0, 0, strength);
  };
  print(dressed(recipe, width, height, tall, footX, footY), 0.88f);
  const Value& place = recipe.get("at");
  // Places count up from the feet in shares of the body, so they follow `zoom` and `low`.
  const float x = footX + float(place[1].number(0)) * tall, y = footY - float(place[2].number(0.7)) * tall,
              size = float(place[3].number(0.09)) * tall;
  const Noise noise{recipe.seed};
  const Mask pain = Mask(width, height).made([&](int px, int py, float) {
    const float away = std::hypot(float(px) - x, float(py) - y) / size;
    return step(1.25f, 0.1f, away + noise.clouds(float(px) / size, float(py) / size, 3) * 0.25f);
  });
  // The red goes over the printed body but before the ring and the sign, which keep their own
  // colours.
  page.shade([&](int px, int py, Color c) {
    return mix(c, Color{c.r, c.g * 0.28f, c.b * 0.2f, 1}, pain.at(px, py));
  });
  const Mask ring = drawn(width, height, [&](cairo_t* pen) {
    cairo_set_line_width(pen, h * 0.008);
    // The arc stays open around angle 0, where the pointer line starts.
    cairo_arc(pen, x, y, size * 1.35, 0.3, 6.1);
    cairo_stroke(pen);
    cairo_move_to(pen, x + size * 1.35, y);
    cairo_line_to(pen, w * 0.56, h * 0.42);
    cairo_stroke(pen);
  });
  page.lay(ring, rgb(0x8e2316, 0.85f));
  Solid look;
  look.paints = materials(recipe.own[2].text("bone"));
  look.seed = recipe.seed, look.hasShadow = false;
  print(solid(icon(recipe.own[1].text(iconFor(recipe.name())), width, height, {0.76f, 0.45f, 0.56f}), look),
        0.92f);
  // It lies on the paper of a dialog, printed through, and has no edges of its own.
  page.shade([&](int px, int py, Color c) {
    // Fades the outer 7.5% along the borders to white, and comes last to take in the ring and the
    // sign too.
    const float dx = std::fabs(float(px) / w - 0.5f) * 2, dy = std::fabs(float(py) / h - 0.5f) * 2;
    return mix(c, Color{1, 1, 1, 1}, step(0.85f, 1, std::max(dx, dy)));
  });
  return page;
}

}  // namespace pictures
