/*
 * Draws festive decorations and sky pictures, one function per kind, picked from a table by
 * drawFestive. Line and dot work goes through `shape`, which makes a mask in units of the
 * picture's height, to be coloured when it is laid; skies and mist go through `shaded`, which
 * computes a colour from place and noise. The tree and its trimmings share halfWidthAt and a
 * middle at 0.5, so in square pictures of one size they fit over each other.
 */
#include "festive.h"

#include <cmath>
#include <stdexcept>

#include "emblem.h"
#include "icons.h"
#include "model.h"
#include "noise.h"

namespace pictures {
namespace {

// The tree, in shares of its picture.
constexpr float kApex = 0.05f, kHem = 0.88f, kSpread = 0.43f;
constexpr Color kLamps[] = {rgb(0xff5040), rgb(0xffc83c), rgb(0x58e070), rgb(0x58b4ff), rgb(0xf078ff)};

// Grows from 0 at the apex to 0.83 * 0.43, about 0.36, at the hem.
float halfWidthAt(float y) { return (y - kApex) * kSpread; }

// A shape on a picture that is one unit high.
Mask shape(const Recipe& recipe, const std::function<void(cairo_t*)>& draw) {
  return drawn(recipe.width, recipe.height, [&](cairo_t* pen) {
    // Both axes take the height, so circles stay round and x runs from 0 to width / height.
    cairo_scale(pen, recipe.height, recipe.height);
    draw(pen);
  });
}

void line(cairo_t* pen, Vec from, Vec to, double thick) {
  cairo_set_line_width(pen, thick);
  cairo_move_to(pen, from.x, from.y);
  cairo_line_to(pen, to.x, to.y);
  cairo_stroke(pen);
}

void dot(cairo_t* pen, Vec at, double radius) {
  cairo_arc(pen, at.x, at.y, radius, 0, 7);
  cairo_fill(pen);
}

// A bough that sags and lifts its tip, with needles to both sides.
void bough(cairo_t* pen, Dice& dice, Vec from, Vec to, float needle) {
  const Vec along = unit(to - from);
  // Steps of 0.035 give 29 stations, whose needles shrink from 1.15 to about 0.66 of `needle`
  // towards the tip.
  for (float share = 0; share <= 1; share += 0.035f) {
    const Vec at = from + (to - from) * share + Vec{0, 0.012f * std::sin(share * 3.1f)};
    for (const float side : {-1.f, 1.f})
      line(pen, at, at + turned(along, side * dice.between(20, 60)) * (needle * (1.15f - 0.5f * share)),
           0.0024);
  }
}

Picture spruce(const Recipe& recipe) {
  Picture tree(recipe.width, recipe.height);
  Dice dice(recipe.seed);
  tree.lay(shape(recipe, [](cairo_t* pen) { line(pen, {0.5f, 0.7f}, {0.5f, 0.93f}, 0.045); }), rgb(0x2c1c12));
  constexpr Color kDepths[] = {rgb(0x0a2016), rgb(0x164028), rgb(0x2a6a3c), rgb(0x58985c)};
  for (float y = kHem; y > kApex + 0.04f; y -= 0.082f) {
    const float reach = halfWidthAt(y), rise = std::min(0.17f, y - kApex);
    float depth = 0;
    for (const Color& green : kDepths) {
      const Mask boughs = shape(recipe, [&](cairo_t* pen) {
        // Paler greens get fewer boughs: at the hem, where reach is 0.357, the darkest has 57 and
        // the palest 23. They also start up to 0.6 of the way out, which leaves the dark ones to
        // show near the trunk.
        for (float count = (10 + reach * 130) * (1 - 0.2f * depth); count > 0; --count) {
          const float out = dice.between(-1, 1), drop = dice.between(-0.03f, 0.02f);
          const Vec root{0.5f + out * reach * 0.3f, y - rise},
              tip{0.5f + out * reach, y + drop - 0.03f * out * out - 0.006f * depth};
          bough(pen, dice, root + (tip - root) * (0.2f * depth), tip, 0.026f - 0.003f * depth);
        }
      });
      // The shadow is multiplied by what the tree covers so far, which keeps it off the empty
      // background, and it goes down before the boughs that cast it.
      tree.lay(boughs.moved(0, 8).blurred(6).times(tree.cover()), kInk.fade(0.4f));
      tree.lay(boughs, [&](int x, int) { return green * (1.35f - 0.7f * float(x) / float(recipe.width)); });
      ++depth;
    }
  }
  return tree;
}

// Calls for places along the swags that are slung across the tree; `lean` tilts them.
void alongSwags(float first, float lean, float step, const std::function<void(Vec)>& visit) {
  for (float y = first; y < kHem - 0.05f; y += 0.145f) {
    const float reach = halfWidthAt(y) * 0.97f;
    // Dividing by reach keeps the spacing across at `step` on wide and narrow rows alike. The half
    // width is taken at the tilted height, so the ends follow the tree's edge, and 1 - out * out
    // lets the middle sag by a fifth of reach.
    for (float out = -1; out <= 1; out += step / reach)
      visit({0.5f + out * halfWidthAt(y + out * reach * lean) * 0.97f,
             y + reach * (out * lean + 0.2f * (1 - out * out))});
  }
}

Picture tinsel(const Recipe& recipe) {
  Picture picture(recipe.width, recipe.height);
  Dice dice(recipe.seed);
  for (const Color& gold : {rgb(0x7a4a10), rgb(0xdca030), rgb(0xfff0b0)})
    picture.lay(shape(recipe,
                      [&](cairo_t* pen) {
                        // The paler the gold, the larger its blue and so the step: pale strands
                        // are sparser and leave the dark ones visible between them.
                        alongSwags(0.2f, 0.17f, 0.0011f + 0.001f * gold.b, [&](Vec at) {
                          const Vec strand{dice.between(0.005f, 0.015f)};
                          line(pen, at, at + turned(strand, dice.between(0, 360)), 0.0016);
                        });
                      }),
                gold);
  return picture;
}

// Threads of foil that hang from the boughs.
Picture rain(const Recipe& recipe) {
  Picture picture(recipe.width, recipe.height);
  Dice dice(recipe.seed);
  const Mask threads = shape(recipe, [&](cairo_t* pen) {
    for (int thread = 0; thread < 150; ++thread) {
      // The tree widens evenly downwards, so the square root spreads the threads evenly over its
      // area: a quarter of them land in the upper half of the range, which holds a quarter of the
      // triangle.
      const float y = kApex + 0.72f * std::sqrt(dice.unit()), out = dice.between(-1, 1);
      const Vec top{0.5f + out * halfWidthAt(y), y};
      line(pen, top, top + Vec{0.004f * out, dice.between(0.05f, 0.12f)}, 0.0016);
    }
  });
  const Noise glitter{recipe.seed};
  picture.lay(threads, [&](int x, int y) {
    return rgb(0xe4f0ff, clamp01(0.6f + glitter.at(float(x) * 0.3f, float(y) * 0.07f)));
  });
  return picture;
}

Picture lamps(const Recipe& recipe) {
  Picture picture(recipe.width, recipe.height);
  const bool isLit = recipe.flag("isLit");
  for (const Color& colour : kLamps) {
    const Mask bulbs = shape(recipe, [&](cairo_t* pen) {
      // The count starts again for each colour over the same walk, so lamp 7, counted from 0,
      // matches just the third colour. The address decides, so `colour` has to stay a reference
      // into kLamps.
      size_t number = 0;
      alongSwags(0.16f, -0.15f, 0.036f, [&](Vec at) {
        if (&kLamps[number++ % std::size(kLamps)] == &colour) dot(pen, at, isLit ? 0.014 : 0.005);
      });
    });
    if (isLit) picture.lay(bulbs.blurred(float(recipe.height) * 0.012f), colour);
    if (isLit) picture.lay(bulbs.blurred(float(recipe.height) * 0.006f), mix(colour, kSnow, 0.5f));
    if (!isLit) picture.lay(bulbs, mix(colour, kSnow, 0.25f));
  }
  return picture;
}

// `things` {icon, materials} hang from the tips of the boughs, now left and now right.
Picture trinkets(const Recipe& recipe) {
  Picture picture(recipe.width, recipe.height);
  const int side = recipe.height / 12;
  float y = 0.3f, out = 1;
  for (const Value& thing : recipe.get("things").items()) {
    const float x = 0.5f + out * halfWidthAt(y) * 0.95f;
    picture.lay(solid(icon(thing[1].text(), side, side), {.paints = materials(thing[2].text())}),
                int(x * float(recipe.width)) - side / 2, int(y * float(recipe.height)) - side / 2);
    y += 0.065f, out = -out;
  }
  return picture;
}

Picture constellations(const Recipe& recipe) {
  Picture picture(recipe.width, recipe.height);
  Dice dice(recipe.seed);
  const float wide = float(recipe.width) / float(recipe.height);
  const Mask stars = shape(recipe, [&](cairo_t* pen) {
    for (const float middle : {0.08f, 0.22f, 0.35f, 0.66f, 0.79f, 0.92f}) {
      // `middle` is a share of the width. A figure starts 0.15 to the left of it and, with turns
      // under 90 degrees, keeps going right.
      Vec at{middle * wide - 0.15f, dice.between(0.35f, 0.6f)};
      for (int star = 0; star < 5; ++star) {
        const Vec next = at + turned({dice.between(0.08f, 0.14f)}, dice.between(-85, 85));
        dot(pen, at, dice.between(0.006f, 0.011f));
        if (star < 4) line(pen, at, next, 0.0014);
        at = next;
      }
    }
    for (int star = 0; star < 160; ++star) {
      const Vec at{dice.unit() * wide, dice.unit() * 0.9f};
      dot(pen, at, dice.between(0.001f, 0.003f));
    }
  });
  picture.lay(stars.grown(1).blurred(4), rgb(0x88c0ff));
  picture.lay(stars, kSnow);
  return picture;
}

// A picture whose every pixel follows from its place, 0 to 1 each way.
Picture shaded(const Recipe& recipe, const std::function<Color(float, float, const Noise&)>& paint) {
  Picture picture(recipe.width, recipe.height);
  const Noise noise{recipe.seed};
  picture.fill([&](int x, int y) {
    return paint(float(x) / float(recipe.width), float(y) / float(recipe.height), noise);
  });
  return picture;
}

Picture aurora(const Recipe& recipe) {
  return shaded(recipe, [](float u, float v, const Noise& noise) {
    const float above = 0.42f + 0.07f * std::sin(u * 11) + 0.1f * noise.at(u * 4, 0.5f) - v;
    // max holds the exponent at 0 below the hem, where the ramp cuts the light off; upwards the
    // light halves in about 0.11.
    const float curtain = step(-0.025f, 0.01f, above) * std::exp(-std::max(0.f, above) * 6.5f);
    return mix(rgb(0x50ffb0), rgb(0xb060ff), step(0.03f, 0.25f, above))
        .fade(clamp01(curtain * (0.5f + 0.5f * noise.clouds(u * 50, v * 1.5f, 3))));
  });
}

// A ring that whirls around a dark middle.
Picture vortex(const Recipe& recipe) {
  const Material& paint = material(recipe.text("paint"));
  return shaded(recipe, [&](float u, float v, const Noise& noise) {
    // `away` is 0 in the middle and 1 halfway along a side. Adding it to the angle winds the
    // streaks into a spiral.
    const float away = 2 * std::hypot(u - 0.5f, v - 0.5f), angle = std::atan2(v - 0.5f, u - 0.5f) + away * 5;
    // The noise is read along a circle, since atan2 jumps by a full turn at the left and would
    // leave a seam there.
    const float streak = noise.clouds(std::cos(angle) * 2.4f + 5, std::sin(angle) * 2.4f + away * 2, 4);
    const float light = clamp01(step(0.1f, 0.78f, away) * (0.72f + streak));
    return mix(mix(paint.dark, paint.middle * 1.3f, step(0, 0.5f, light)), paint.light * 1.15f,
               step(0.45f, 1, light))
        .fade(step(0.98f, 0.76f, away - streak * 0.12f) * step(1, 0.94f, away));
  });
}

Picture fog(const Recipe& recipe) {
  const Material& paint = material(recipe.text("paint"));
  return shaded(recipe, [&](float u, float v, const Noise& noise) {
    return paint.light.fade(step(0, 0.7f, v) * clamp01(0.35f + 0.8f * noise.clouds(u * 6, v * 4, 4)));
  });
}

// Links seen flat and on edge in turn; it meets itself when it is repeated upwards.
Picture chain(const Recipe& recipe) {
  const float wide = float(recipe.width) / float(recipe.height), middle = wide / 2, pitch = 0.2f;
  const Mask links = shape(recipe, [&](cairo_t* pen) {
    // Five pitches fill the height, so the pattern repeats; the sixth round, at y = 1, draws the
    // upper half of the link whose lower half stands at the top edge.
    for (float y = 0; y < 1.1f; y += pitch) {
      line(pen, {middle, y - 0.26f * pitch}, {middle, y + 0.26f * pitch}, 0.22 * wide);
      // Cairo adds a full turn when the end angle is below the start, so this is the upper half,
      // and the next arc joins it with a straight side. The stroke keeps the width that `line` has
      // set.
      cairo_arc(pen, middle, y + 0.36f * pitch, 0.3 * wide, 180 * kDegree, 0);
      cairo_arc(pen, middle, y + 0.64f * pitch, 0.3 * wide, 0, 180 * kDegree);
      cairo_close_path(pen);
      cairo_stroke(pen);
    }
  });
  return solid(links, {.paints = materials(recipe.text("paint")), .hasShadow = false, .isStrip = true});
}

const struct {
  std::string_view name;
  Picture (*draw)(const Recipe& recipe);
} kKinds[] = {{"spruce", spruce}, {"tinsel", tinsel},     {"rain", rain},
              {"lamps", lamps},   {"trinkets", trinkets}, {"constellations", constellations},
              {"aurora", aurora}, {"vortex", vortex},     {"fog", fog},
              {"chain", chain}};

}  // namespace

Picture drawFestive(const Recipe& recipe) {
  // A new kind needs its entry in kKinds, or its name ends in the exception below.
  for (const auto& kind : kKinds)
    if (kind.name == recipe.text("kind")) return kind.draw(recipe);
  throw std::runtime_error("there is nothing festive named " + recipe.text("kind"));
}

}  // namespace pictures
