/*
 * Builds a figure from solid parts, each laid over the last, with tints, lines and worn icons on
 * top. Drawing callbacks work in shares of the body's height, and plain turns them into a pixel
 * mask. The order of calls matters: part keeps its mask in last_, and tone and strands colour only
 * inside that. part, strands and wear also count up count_ for their seeds, so an added call
 * changes the random look of the later ones.
 */
#include "body.h"

#include <algorithm>

#include "emblem.h"
#include "icons.h"
#include "noise.h"

namespace pictures {

void Body::shape(cairo_t* pen, Points points) {
  const std::vector<std::pair<double, double>> at(points);
  const size_t count = at.size();
  const auto middle = [&](size_t i) {
    return std::pair((at[i % count].first + at[(i + 1) % count].first) / 2,
                     (at[i % count].second + at[(i + 1) % count].second) / 2);
  };
  // Close to the corner itself, so that the shape stays what was said.
  const auto near = [&](size_t i, size_t to) {
    // At 0.28 of an edge the rounding ends before its middle at 0.5, so a straight run is left
    // between two corners.
    return std::pair(at[i].first * 0.72 + at[to].first * 0.28, at[i].second * 0.72 + at[to].second * 0.28);
  };
  cairo_move_to(pen, middle(0).first, middle(0).second);
  for (size_t i = 1; i <= count; ++i) {
    // Adding count first keeps the unsigned index from wrapping below zero at corner 0.
    const size_t here = i % count, before = (here + count - 1) % count, after = (here + 1) % count;
    const auto a = near(here, before), b = near(here, after), end = middle(here);
    cairo_line_to(pen, a.first, a.second);
    cairo_curve_to(pen, at[here].first, at[here].second, at[here].first, at[here].second, b.first, b.second);
    cairo_line_to(pen, end.first, end.second);
  }
  cairo_close_path(pen);
  cairo_fill(pen);
}
// Width and height are half axes. The path outlives cairo_restore, so the fill still finds it
// while the caller's scale is back.
void Body::blob(cairo_t* pen, double x, double y, double width, double height) {
  cairo_save(pen);
  cairo_translate(pen, x, y);
  cairo_scale(pen, width, height);
  cairo_arc(pen, 0, 0, 1, 0, 7);
  cairo_restore(pen);
  cairo_fill(pen);
}

// The same line goes around near and far people.
float Body::outline(float side) const {
  const float small = float(std::min(picture.width, picture.height));
  // Gives one pixel thickness whatever the side of the sheet: with tall and small both 1000 it is
  // 2.6 pixels, returned as 0.19 for a side of 1000 and 0.93 for 200. The cap stops it growing for
  // people larger than the picture.
  return std::max(1.1f, std::min(tall, small * 1.3f) * 0.0026f) / (side * 0.014f);
}

Mask Body::plain(const Draw& draw) const {
  return drawn(picture.width, picture.height, [&](cairo_t* pen) {
    cairo_translate(pen, footX, footY);
    // The negative scale turns y upwards: 0 is at footY, 1 lies tall pixels above.
    cairo_scale(pen, tall, -tall);
    draw(pen);
  });
}

void Body::part(std::string_view made, const Draw& draw) {
  Solid look;
  look.paints = materials(made);
  look.seed = recipe.seed + ++count_, look.hasShadow = false, look.relief = 0.75f;
  // People are rounder than things.
  look.soft = 2.6f, look.grain = std::max(1.f, 900 / tall * 2.4f);
  look.outline = outline(float(std::min(picture.width, picture.height)));
  last_ = plain(draw);
  picture.lay(solid(last_, look));
}

void Body::tone(Color color, float soft, const Draw& draw) {
  picture.lay(plain(draw).blurred(soft * tall).times(last_), color);
}

void Body::ink(float strength, const Draw& draw) { picture.lay(plain(draw), kInk.fade(strength)); }

void Body::stroke(Points points, float thick, float strength) {
  ink(strength, [&](cairo_t* pen) {
    cairo_set_line_width(pen, thick);
    // Without a current point cairo_line_to acts as a move, so the first point starts the line.
    for (const auto& [x, y] : points) cairo_line_to(pen, x, y);
    cairo_stroke(pen);
  });
}

void Body::strands(int count, float length, float left, float low, float right, float high) {
  // Dark threads first, light ones over them, each pass with its own seed so that they fall in
  // different places.
  for (const bool isLight : {false, true}) {
    Dice dice(recipe.seed + ++count_);
    tone(isLight ? rgb(0xffe2b0, 0.16f) : kInk.fade(0.4f), 0, [&](cairo_t* pen) {
      for (int i = 0; i < count; ++i) {
        // The swing grows with the distance from x -0.012 and changes direction there: at x 0.05
        // and length 0.03 it is 0.016 to 0.037.
        const float x = dice.between(left, right), y = dice.between(low, high),
                    out = (x + 0.012f) * dice.between(0.25f, 0.6f) * length / 0.03f,
                    down = length * dice.between(0.6f, 1.1f);
        cairo_set_line_width(pen, dice.between(0.0007f, 0.0018f));
        cairo_move_to(pen, x, y);
        cairo_curve_to(pen, x + out * 0.6, y - down * 0.2, x + out, y - down * 0.6, x + out, y - down);
        cairo_stroke(pen);
      }
    });
  }
}

void Body::wear(const Value& worn) {
  const float size = float(worn["size"].number(0.2)) * tall;
  // The sheet is a fifth wider than the icon, to leave a margin: a size of 200 gets a side of 240
  // and is placed at 0.83.
  const int side = std::max(8, int(size * 1.2f));
  Solid look;
  look.paints = materials(worn[2].text("iron"));
  look.seed = recipe.seed + ++count_, look.hasShadow = false, look.relief = 0.9f;
  look.outline = outline(float(side));
  const Placing placing = {0.5f, 0.5f, size / float(side), float(worn["turn"].number()),
                           static_cast<bool>(worn["mirror"])};
  Picture thing(side, side);
  if (worn["pieces"])
    layPieces(thing, worn["pieces"], look, placing);
  else
    thing.lay(solid(icon(worn[1].text(), side, side, placing), look));
  picture.lay(thing, int(footX + float(worn["x"].number()) * tall) - side / 2,
              int(footY - float(worn["y"].number(0.7)) * tall) - side / 2);
}

}  // namespace pictures
