/*
 * Paints animals from a list of parts, from back to front, onto one raster. Both entry points
 * build a Painter, whose frame fixes how part units become pixels, and call paint for the parts
 * that fit the wanted look. There each part becomes a mask, is coloured and shaded, then furred or
 * cut to its outline, and laid over what is there already. All hair draws from one seeded Dice, so
 * a change to one furry part alters the hair of those painted after it.
 */
#include "beast.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "base/helpers.h"
#include "materials.h"
#include "noise.h"
#include "scene.h"

namespace pictures {
namespace {

struct Point {
  double x, y;
};

float numberOf(const Value& part, Key key, float fallback = 0) { return float(part[key].number(fallback)); }
Color colourOf(const Value& part) { return rgb(uint32_t(std::stoul(part[1].str(), nullptr, 16))); }

// The colour holds place 1, so the pairs start at 2: a length of 7 gives three points.
std::vector<Point> pointsOf(const Value& part) {
  std::vector<Point> points;
  for (int at = 2; at < part.length(); at += 2) points.push_back({part[at].number(), part[at + 1].number()});
  // Mirrors the last point but one back up to the second. The first and last are not doubled, so
  // they belong on the middle line: 4 points become 6.
  if (part["half"])
    for (size_t at = points.size() - 2; at > 0; --at) points.push_back({-points[at].x, points[at].y});
  return points;
}

// A curve through all the points.
void trace(cairo_t* pen, const std::vector<Point>& points, bool isClosed, double tension) {
  const int count = int(points.size());
  // A closed curve counts on round its ends; an open one takes its end points as their own
  // neighbours.
  const auto at = [&](int i) {
    return points[size_t(isClosed ? (i + count) % count : std::clamp(i, 0, count - 1))];
  };
  cairo_move_to(pen, points[0].x, points[0].y);
  for (int i = 0; i < (isClosed ? count : count - 1); ++i) {
    const Point before = at(i - 1), from = at(i), to = at(i + 1), after = at(i + 2);
    // The handles at a point run along the line between its neighbours, so the pieces meet without
    // a kink. At 1/6 this is a Catmull-Rom curve; at 0.02 the handles nearly vanish and corners
    // show.
    cairo_curve_to(pen, from.x + (to.x - before.x) * tension, from.y + (to.y - before.y) * tension,
                   to.x - (after.x - from.x) * tension, to.y - (after.y - from.y) * tension, to.x, to.y);
  }
}

void drawShape(cairo_t* pen, const Value& part) {
  // A unit circle is stretched by the third and fourth numbers, which are thus half the width and
  // height. The arc to 7 runs past a full turn of 6.28, so no gap stays.
  if (const Value& oval = part["oval"]) {
    cairo_translate(pen, oval[1].number(), oval[2].number());
    cairo_rotate(pen, oval[5].number() * std::numbers::pi / 180);
    cairo_scale(pen, oval[3].number(), oval[4].number(oval[3].number()));
    cairo_arc(pen, 0, 0, 1, 0, 7);
  } else {
    trace(pen, pointsOf(part), !part["line"], part["sharp"] ? 0.02 : 1 / 6.0);
  }
  cairo_set_line_width(pen, part["line"].number());
  part["line"] ? cairo_stroke(pen) : cairo_fill(pen);
}

class Painter {
 public:
  // The middle of the picture, and its height.
  struct Frame {
    float x, y, height;
  };
  // The height alone sets the scale. For a beast 100 pixels tall from the side, 140 pixels show
  // 140 units: scale 1, top_ 140, so y 0 is the lower edge. scale_ must stay declared before left_
  // and top_, which use it.
  Painter(const Frame& frame, uint32_t seed, int width, int height)
      : picture(width, height),
        scale_(float(height) / frame.height),
        left_(float(width) / 2 - frame.x * scale_),
        top_(float(height) / 2 - frame.y * scale_),
        dice_(seed) {}

  // On the right side (1) or on the left (-1).
  void paint(const Value& part, float side);
  Picture picture;

 private:
  Mask shape(const Value& part, float side) const;
  Picture underpaint(const Value& part, const Mask& mask, float side) const;
  void growFur(Picture& layer, const Value& part, const Mask& mask, float side);
  void layHair(Picture& layer, float x, float y, float angle, float length, Color colour);

  const float scale_, left_, top_;
  Dice dice_;
};

Mask Painter::shape(const Value& part, float side) const {
  return drawn(picture.width, picture.height, [&](cairo_t* pen) {
    cairo_translate(pen, left_, top_);
    // A side of -1 flips x about the units' zero, not about the middle of the picture.
    cairo_scale(pen, scale_ * side, scale_);
    drawShape(pen, part);
  });
}

// Its colours, under a warm light from the upper left; shadows are cool.
Picture Painter::underpaint(const Value& part, const Mask& mask, float side) const {
  Picture coat(picture.width, picture.height, colourOf(part));
  // Marks are placed in the units of the whole beast, not from the part's own middle.
  for (const Value& mark : part["marks"].items())
    for (const float markSide : {side, -side})
      if (markSide == side || mark["both"])
        coat.lay(shape(mark, markSide).blurred(numberOf(mark, "soft", 3) * scale_),
                 colourOf(mark).fade(numberOf(mark, "strong", 1)));
  const float round = numberOf(part, "round", 1);
  if (round == 0) return coat;
  const Mask depth = mask.depth();
  const float radius = std::max(1.f, *std::ranges::max_element(depth.cells) * 0.6f);
  const Mask bulge = mask.blurred(radius);
  coat.shade([&](int x, int y, Color c) {
    const float fx = float(x), fy = float(y), reach = radius * 0.5f;
    // Compares the blurred mask below right with that above left: positive at the upper left edge,
    // negative at the lower right. There a slope of -0.4 and a bulge of 0.5 give -0.42, which
    // leaves 0.54 of the red but 0.66 of the blue.
    const float slope = bulge.soft(fx + reach * 0.7f, fy + reach) - bulge.soft(fx - reach * 0.7f, fy - reach);
    const float light = round * (slope * 0.55f + (bulge.at(x, y) - 0.9f) * 0.5f);
    return Color{c.r * (1 + light * 1.1f), c.g * (1 + light), c.b * (1 + light * 0.8f), c.a};
  });
  return coat;
}

// One hair, which bends a little and thins to its tip.
void Painter::layHair(Picture& layer, float x, float y, float angle, float length, Color colour) {
  // Divided by the length, the bend adds up to at most 0.4 radians from root to tip, however long
  // the hair.
  const float bend = dice_.between(-0.4f, 0.4f) / length, thick = std::max(0.8f, scale_ * 0.3f);
  for (float along = 0; along < length; ++along) {
    // Strength climbs from 0 over the first quarter, so that the root melts into the coat.
    const float radius = thick * (1.2f - along / length),
                strength = 0.55f * std::min(1.f, along * 4 / length);
    for (int py = std::max(0, int(y - radius)); py <= std::min(layer.height - 1, int(y + radius) + 1); ++py)
      for (int px = std::max(0, int(x - radius)); px <= std::min(layer.width - 1, int(x + radius) + 1);
           ++px) {
        const float cover = clamp01(radius + 0.5f - std::hypot(float(px) - x, float(py) - y));
        layer.raw(px, py) = mix(layer.raw(px, py), colour, cover * strength);
      }
    x += std::cos(angle), y += std::sin(angle), angle += bend;
  }
}

// Hair takes the colour of where it grows, and lies in tufts.
void Painter::growFur(Picture& layer, const Value& part, const Mask& mask, float side) {
  // Roots take their colour from this uncut copy. The layer is cut before the hairs are laid, so
  // they may reach past the outline.
  const Picture coat = layer;
  layer.cut(mask);
  const float length = numberOf(part, "fur") * scale_, tuft = 1.7f / length;
  const float fromX = left_ + numberOf(part["from"], 1) * scale_ * side,
              fromY = top_ + numberOf(part["from"], 2, 20) * scale_;
  const Noise noise{dice_.next()};
  // Tries are spread over the whole picture, and those off the mask are dropped. Longer hairs
  // cover more, so fewer are needed: 300 by 300 pixels, length 20 and scale 2 make 9900.
  const int count = int(float(layer.width * layer.height) * 2.2f / (length * std::max(1.f, scale_ * 0.4f)));
  for (int hair = 0; hair < count; ++hair) {
    const int px = dice_.whole(0, layer.width - 1), py = dice_.whole(0, layer.height - 1);
    if (mask.at(px, py) < 0.5f) continue;
    const float x = float(px), y = float(py), lean = noise.at(x * tuft, y * tuft);
    const Color root = coat.at(px, py);
    // The shift by 40 keeps tufts of shine apart from tufts of lean. Dark roots vary more, since
    // the shine only multiplies their colour.
    const float shine =
        (dice_.between(-0.13f, 0.15f) + noise.at(x * tuft + 40, y * tuft) * 0.12f) * (1.5f - root.g);
    // Hair is short near its origin: 9 units away it has 0.35 of its length, from 45 units on all
    // of it.
    const float grown = std::clamp(std::hypot(x - fromX, y - fromY) / (45 * scale_), 0.35f, 1.f);
    layHair(layer, x, y, std::atan2(y - fromY, x - fromX) + lean * 0.4f,
            length * grown * dice_.between(0.5f, 1.2f), root * (1 + shine));
  }
}

void Painter::paint(const Value& part, float side) {
  const Mask mask = shape(part, side);
  if (std::ranges::all_of(mask.cells, [](float cover) { return cover == 0; })) return;
  Picture layer = underpaint(part, mask, side);
  part["fur"] ? growFur(layer, part, mask, side) : layer.cut(mask);
  if (const float blend = numberOf(part, "blend") * scale_; blend > 0)
    layer.cut(mask.blurred(blend).made([](int, int, float cover) { return step(0.3f, 0.85f, cover); }));
  // Laid before the part itself, and limited to what is painted already, so that the empty
  // background gets no shadow.
  if (const float shadow = numberOf(part, "shadow"); shadow > 0)
    picture.lay(layer.cover().moved(scale_, 4 * scale_).blurred(4 * scale_).times(picture.cover()),
                kInk.fade(shadow));
  picture.lay(layer);
  if (part["glow"]) picture.glow(mask.blurred(numberOf(part, "glow") * scale_), kAmber.fade(0.7f));
}

}  // namespace

// A part without a look takes the wanted one as its fallback and is painted too.
Picture beastFromTheSide(const Value& parts, std::string_view look, uint32_t seed, int tall) {
  Painter painter({0, -70, 140}, seed, tall * 5 / 2, tall * 7 / 5);
  for (const Value& part : parts.items())
    if (part["look"].text(look) == look) painter.paint(part, 1);
  return std::move(painter.picture);
}

Picture drawBeast(const Recipe& recipe) {
  const Value& frame = recipe.get("frame");
  Painter painter({numberOf(frame, 1), numberOf(frame, 2), numberOf(frame, 3)}, recipe.seed,
                  recipe.width * 3 / 2, recipe.height * 3 / 2);
  for (const Value& part : recipe.get("parts").items()) {
    if ((part["isBody"] && recipe.flag("isHead")) ||
        (part["look"] && !vastel::eq2(part["look"], recipe.get("look"))))
      continue;
    painter.paint(part, 1);
    if (part["both"]) painter.paint(part, -1);
  }
  // Painted half as large again, then shrunk, which smooths the fine hairs.
  Picture beast = painter.picture.resized(recipe.width, recipe.height);
  if (recipe.flag("isShadow")) beast.shade([](int, int, Color c) { return rgb(0x18264a, c.a); });
  const float height = float(recipe.height);
  Picture picture = recipe.place ? drawScene(recipe).blurred(height * recipe.number("blur", 0.012f))
                                 : Picture(recipe.width, recipe.height);
  // A dark rim under the beast sets it off from the ground: at height 500, blurred by 20 pixels
  // before a landscape and by 3 without one.
  picture.lay(beast.cover().blurred(height * (recipe.place ? 0.04f : 0.006f)), kInk.fade(0.6f));
  picture.lay(beast);
  return picture;
}

}  // namespace pictures
