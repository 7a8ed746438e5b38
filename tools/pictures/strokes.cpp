/*
 * Draws one of a fixed set of effects, picked by the recipe's `kind` in drawStroke, which looks
 * the name up in kStrokes and calls the function beside it. The functions work in three ways: bolt
 * and discharge make a mask with cairo and hand it to glowing, links and shaft hand theirs to
 * solidOf, and waves, trail and cloud work out each pixel from noise. Both dice and noise start
 * from the recipe's seed. Masks are drawn in units of the picture, with y running down from 0 at
 * the top to 1 at the bottom.
 */
#include "strokes.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>

#include "emblem.h"
#include "model.h"
#include "noise.h"

namespace pictures {
namespace {

// A shape drawn on a picture that is one unit wide and one high.
Mask inUnits(const Recipe& recipe, const std::function<void(cairo_t*)>& draw) {
  return drawn(recipe.width, recipe.height, [&](cairo_t* pen) {
    // The scale comes before the drawing, so line widths are in units as well. On a picture that
    // is not square they stretch: at 100 by 400 pixels a width of 0.04 is 4 pixels across and 16
    // up and down.
    cairo_scale(pen, recipe.width, recipe.height);
    draw(pen);
  });
}

const Material& paintOf(const Recipe& recipe) { return material(recipe.text("paint", "white")); }

Picture glowing(const Recipe& recipe, const Mask& shape) {
  Picture picture(recipe.width, recipe.height);
  // The halo follows the shorter side: 200 by 100 pixels give 3, so the shape is grown by 1.5 and
  // blurred by 3. It is laid first because the bright shape has to lie on top of it.
  const float halo = float(std::min(recipe.width, recipe.height)) * 0.03f;
  picture.lay(shape.grown(halo * 0.5f).blurred(halo), paintOf(recipe).middle);
  picture.lay(shape, paintOf(recipe).light);
  return picture;
}

// `isStrip` is true for shapes that run from the top edge to the bottom edge: links, and a shaft
// without a point.
Picture solidOf(const Recipe& recipe, const Mask& shape, bool isStrip) {
  return solid(shape, {.paints = materials(recipe.text("paint", "iron")),
                       .seed = recipe.seed,
                       .outline = 2,
                       .hasShadow = false,
                       .isStrip = isStrip});
}

// A jagged line between two points.
void jag(cairo_t* pen, Dice& dice, Vec from, Vec to, float stray) {
  // Seven pieces need six bends between them, at 1/7 to 6/7 of the way.
  constexpr int kBends = 7;
  const Vec aside = turned(unit(to - from), 90);
  cairo_move_to(pen, from.x, from.y);
  for (int i = 1; i < kBends; ++i) {
    // The stray is at right angles to the line and leaves both ends alone, so the ends stay
    // exactly where the caller put them. bolt needs that to join up with its neighbour.
    const Vec at = from + (to - from) * (float(i) / kBends) + aside * dice.between(-stray, stray);
    cairo_line_to(pen, at.x, at.y);
  }
  cairo_line_to(pen, to.x, to.y);
  cairo_stroke(pen);
}

// Lightning from left to right that meets itself when it is repeated.
Picture bolt(const Recipe& recipe) {
  return glowing(recipe, inUnits(recipe, [&](cairo_t* pen) {
                   Dice dice(recipe.seed);
                   // Both passes draw from the same dice, so the thin line takes another course
                   // than the thick one and meets it at the two ends. With a stray of 0.24 the
                   // bends stay between 0.26 and 0.74 of the height.
                   for (const double thick : {0.04, 0.014}) {
                     cairo_set_line_width(pen, thick);
                     jag(pen, dice, {0, 0.5f}, {1, 0.5f}, 0.24f);
                   }
                 }));
}

// Lightning from the middle to all sides.
Picture discharge(const Recipe& recipe) {
  return glowing(recipe, inUnits(recipe, [&](cairo_t* pen) {
                   Dice dice(recipe.seed);
                   const Vec middle{0.5f, 0.5f};
                   const float count = recipe.number("count", 7);
                   // The rays are spread evenly: 7 of them stand about 51 degrees apart. A count
                   // of 0 never enters the loop, so nothing is divided by it.
                   for (float i = 0; i < count; ++i) {
                     // The longest ray ends 0.07 short of the edge, which leaves room for the
                     // halo.
                     const Vec reach{dice.between(0.3f, 0.43f)};
                     cairo_set_line_width(pen, dice.between(0.008f, 0.02f));
                     jag(pen, dice, middle, middle + turned(reach, i * 360 / count), 0.045f);
                   }
                 }));
}

// Sound or wind: arcs that widen.
Picture waves(const Recipe& recipe) {
  const Noise noise{recipe.seed};
  Picture picture(recipe.width, recipe.height);
  picture.fill([&](int x, int y) {
    // The arcs spread from a point in the middle, 0.95 of the way down. An angle of 0 is straight
    // up, since `u` is given to atan2 first.
    const float u = float(x) / float(recipe.width) - 0.5f, up = 0.95f - float(y) / float(recipe.height);
    const float angle = std::atan2(u, up), away = std::hypot(u, up) + noise.at(angle * 22, 0) * 0.014f;
    // `wave` climbs from 0 to 1 and starts again about every 0.18 of the height. Squaring it gives
    // each arc a soft inner side (0.5 becomes 0.25), and the step drops it sharply from 0.92 to 1
    // on the outer side.
    const float wave = away * 5.5f - std::floor(away * 5.5f), crest = wave * wave * step(1, 0.92f, wave);
    // The fan is full up to 0.3 radians to either side, gone at 0.62, and ends at a distance of
    // 0.92.
    return paintOf(recipe).light.fade(crest * step(0.62f, 0.3f, std::fabs(angle)) * step(0.92f, 0.9f, away) *
                                      clamp01(0.5f + away + noise.at(angle * 30, away * 3) * 0.6f));
  });
  return picture;
}

// The air that a missile leaves behind, from a quarter of the height down.
Picture trail(const Recipe& recipe) {
  const Noise noise{recipe.seed};
  Picture picture(recipe.width, recipe.height);
  picture.fill([&](int x, int y) {
    const float u = float(x) / float(recipe.width) - 0.5f, v = float(y) / float(recipe.height);
    // The half width shrinks downwards, from about 0.36 at a quarter of the height to 0.04 at the
    // bottom. The trail fades in from 0.15 to 0.3 and thins out from 0.35 to the lower edge.
    const float inside = step(0.42f * (1.1f - v), 0, std::fabs(u)) * step(0.15f, 0.3f, v) * step(1, 0.35f, v);
    return paintOf(recipe).light.fade(inside * clamp01(0.7f + noise.clouds(u * 14, v * 2, 2)));
  });
  return picture;
}

// A cloud of gas with specks in it.
Picture cloud(const Recipe& recipe) {
  const Noise noise{recipe.seed};
  Picture picture(recipe.width, recipe.height);
  picture.fill([&](int x, int y) {
    const float u = float(x) / float(recipe.width) - 0.5f, v = float(y) / float(recipe.height) - 0.5f;
    const float away = std::hypot(u, v), billow = noise.clouds(u * 6, v * 6, 4),
                speck = step(0.2f, 0.1f, noise.cells(u * 16, v * 16).centre);
    // Near the middle the first term is above 1 and the gas is dense. At 0.42 from it that term is
    // 0 and the billows alone decide, which makes the rim ragged.
    const float thick = clamp01((0.42f - away) * 3.4f + billow * 0.8f);
    // Taking the larger of the two keeps specks visible where the gas is thin. The last step ends
    // everything at 0.5, before it can be cut off by the picture's edge.
    return mix(paintOf(recipe).middle, paintOf(recipe).light, clamp01(0.5f + billow + speck))
        .fade(std::max(thick * 0.8f, speck) * step(0.5f, 0.38f, away));
  });
  return picture;
}

// One length of a chain that is repeated upwards: a link seen flat, and half of one seen on edge at each end.
Picture links(const Recipe& recipe) {
  return solidOf(recipe,
                 inUnits(recipe,
                         [](cairo_t* pen) {
                           cairo_set_line_width(pen, 0.19);
                           // cairo turns clockwise on the screen, so this is the upper half of the
                           // link and the next arc the lower one. Closing the path adds the second
                           // straight side.
                           cairo_arc(pen, 0.5, 0.42, 0.29, 180 * kDegree, 0);
                           cairo_arc(pen, 0.5, 0.58, 0.29, 0, 180 * kDegree);
                           cairo_close_path(pen);
                           // Each line is centred on an edge, so half of it falls outside the
                           // picture. The copy above or below supplies the other half, and the
                           // link on edge comes out 0.56 long.
                           for (const double end : {0., 1.}) {
                             cairo_move_to(pen, 0.5, end - 0.28);
                             cairo_line_to(pen, 0.5, end + 0.28);
                           }
                           cairo_stroke(pen);
                         }),
                 true);
}

// Something long that is as wide as `foot` below and `head` above, where it may end in a `point` or be
// `round`: a tongue, an icicle, a rocket with `fins`.
Picture shaft(const Recipe& recipe) {
  // `foot`, `head` and `fins` are halved because they are measured from the middle line. `point`
  // is the depth at which the sides begin to close, and a pointed top keeps 0.02 of free space
  // above it.
  const double foot = recipe.number("foot", 0.4f) / 2, head = recipe.number("head", 0.4f) / 2,
               point = recipe.number("point"), bulge = recipe.flag("round") ? 1.3 : 0.6,
               fins = recipe.number("fins") / 2, top = point > 0 ? 0.02 : 0;
  return solidOf(recipe,
                 inUnits(recipe,
                         [&](cairo_t* pen) {
                           cairo_move_to(pen, 0.5 - foot, 1);
                           cairo_line_to(pen, 0.5 - head, point);
                           // When round, the second handle lies level with the tip, which makes
                           // the tip blunt. Otherwise it lies lower: a point of 0.2 puts it at
                           // 0.09, and the sides meet sharply. With a point of 0 all heights here
                           // are 0 and the head is cut flat along the upper edge.
                           cairo_curve_to(pen, 0.5 - head, point * 0.7, 0.5 - head * bulge,
                                          top + point * (1.3 - bulge) * 0.5, 0.5, top);
                           cairo_curve_to(pen, 0.5 + head * bulge, top + point * (1.3 - bulge) * 0.5,
                                          0.5 + head, point * 0.7, 0.5 + head, point);
                           cairo_line_to(pen, 0.5 + foot, 1);
                           cairo_fill(pen);
                           // The fins are one triangle filled over the body. With a width of 0 it
                           // has no area and leaves nothing.
                           cairo_move_to(pen, 0.5 - fins, 0.98);
                           cairo_line_to(pen, 0.5, 0.66);
                           cairo_line_to(pen, 0.5 + fins, 0.98);
                           cairo_fill(pen);
                         }),
                 point == 0);
}

const struct {
  std::string_view name;
  Picture (*draw)(const Recipe& recipe);
} kStrokes[] = {{"bolt", bolt},   {"discharge", discharge}, {"waves", waves}, {"trail", trail},
                {"cloud", cloud}, {"links", links},         {"shaft", shaft}};

}  // namespace

// The name must match exactly, and one that is not in kStrokes throws a runtime_error.
Picture drawStroke(const Recipe& recipe) {
  for (const auto& stroke : kStrokes)
    if (stroke.name == recipe.text("kind")) return stroke.draw(recipe);
  throw std::runtime_error("there is no stroke named " + recipe.text("kind"));
}

}  // namespace pictures
