/*
 * Draws a map as if by hand on light paper, from back to front: squares, woods, mountains, then
 * rivers and lakes over them. Lists of places from the recipe pass through along(), which turns
 * them into a trembling course in pixels that waters() strokes or fills and on which the mountains
 * stand. Woods and mountains draw in turn from one Dice, so a change to the woods also moves the
 * mountains.
 */
#include "sketch_map.h"

#include <cmath>

#include "grounds.h"
#include "noise.h"

namespace pictures {
namespace {

constexpr Color kSepia = rgb(0x5a4026), kWater = rgb(0x4f7688), kWood = rgb(0x56663a);

struct Place {
  float x, y;
};

// Pixels along a list of places, in so many steps from one to the next, as a hand that trembles draws them.
std::vector<Place> along(const Recipe& recipe, const Value& places, int steps) {
  const Noise hand{recipe.seed};
  std::vector<Place> course;
  // Items count from 1 and come as pairs of x and y. Two places make one stretch, and a list of
  // fewer than four numbers gives an empty course.
  for (int at = 1; at + 3 <= places.length(); at += 2)
    for (int n = 0; n < steps; ++n) {
      const auto part = [&](int of) {
        return mix(float(places[at + of].number()), float(places[at + 2 + of].number()),
                   float(n) / float(steps));
      };
      const float x = part(0), y = part(1);
      // The tremor depends on the seed and the place alone, so two courses that share a place
      // still meet there.
      course.push_back({(0.5f + x + 0.012f * hand.clouds(18 * x, 14 * y, 3)) * float(recipe.width),
                        (0.5f + y + 0.02f * hand.clouds(18 * x + 9, 14 * y, 3)) * float(recipe.height)});
    }
  return course;
}

Mask waters(const Recipe& recipe, Key key, void (*finish)(cairo_t*)) {
  return drawn(recipe.width, recipe.height, [&](cairo_t* pen) {
    cairo_set_line_width(pen, recipe.height / 240.0);
    for (const Value& places : recipe.get(key).items()) {
      // The first line_to on an empty path only moves the pen, and finish empties the path again
      // for the next course.
      for (const Place& place : along(recipe, places, 24)) cairo_line_to(pen, place.x, place.y);
      finish(pen);
    }
  });
}

void peak(cairo_t* pen, Place foot, float size, float slim) {
  cairo_move_to(pen, foot.x - slim * size, foot.y);
  cairo_line_to(pen, foot.x, foot.y - size);
  cairo_line_to(pen, foot.x + slim * size, foot.y);
}

}  // namespace

Picture drawSketchMap(const Recipe& recipe) {
  const float high = float(recipe.height);
  Dice dice(recipe.seed);
  Picture sheet = ground("light_paper", recipe.width, recipe.height, recipe.seed);
  const auto lay = [&](Color colour, const std::function<void(cairo_t*)>& draw) {
    sheet.lay(drawn(recipe.width, recipe.height, draw), colour);
  };
  lay(kSepia.fade(0.13f), [&](cairo_t* pen) {
    // Two rectangles that touch in the point (at, at) make one line down and one across the whole
    // sheet; their other sides are to lie outside it.
    for (float at = high / 12; at < float(recipe.width); at += high / 6)
      cairo_rectangle(pen, -9, -9, at + 9, at + 9), cairo_rectangle(pen, at, at, 9 * high, 9 * high);
    cairo_stroke(pen);
  });
  const Mask woods = drawn(recipe.width, recipe.height, [&](cairo_t* pen) {
    for (const Value& wood : recipe.get("woods").items())
      for (int n = 0; n < wood[4].whole(); ++n) {
        // The root spreads the trees evenly over the wood; without it they would crowd in its
        // middle.
        const float turn = dice.between(0, 7), reach = float(wood[3].number()) * std::sqrt(dice.unit());
        const Place foot{(0.5f + float(wood[1].number()) + reach * std::cos(turn)) * float(recipe.width),
                         (0.5f + float(wood[2].number()) + reach * std::sin(turn)) * high};
        for (const float tier : {0.f, 0.011f})
          peak(pen, {foot.x, foot.y - tier * high}, (0.02f - tier / 2) * high, 0.42f);
        cairo_fill(pen);
      }
  });
  sheet.lay(woods.grown(0.02f * high).blurred(0.03f * high), kWood.fade(0.2f));
  sheet.lay(woods, kWood.fade(0.36f));
  lay(kSepia.fade(0.42f), [&](cairo_t* pen) {
    cairo_set_line_width(pen, high / 340);
    for (const Value& range : recipe.get("ranges").items())
      for (Place foot : along(recipe, range, 7)) {
        foot.x += high * dice.between(-0.035f, 0.035f);
        const float size = high * dice.between(0.02f, 0.036f);
        peak(pen, foot, size, 0.9f);
        peak(pen, {foot.x + 0.2f * size, foot.y}, 0.75f * size, 0.3f);
      }
    cairo_stroke(pen);
  });
  sheet.lay(waters(recipe, "rivers", cairo_stroke), kWater.fade(0.55f));
  sheet.lay(waters(recipe, "lakes", cairo_fill), kWater.fade(0.6f));
  return sheet;
}

}  // namespace pictures
