/*
 * Draws a plate from a recipe, layer over layer on one picture. A named shape becomes a mask
 * first, and the ground, rim, stitches and glow all take their place from it. Plate holds the
 * masks and the picture while make lays the parts from the ground upwards; the rim narrows the
 * inner mask that the glow reads later, so their order matters. Small plates are worked out at
 * double size and reduced at the very end, which is why lengths here are shares of the shorter
 * side or are multiplied by the scale.
 */
#include "plate.h"

#include <algorithm>
#include <cmath>
#include <functional>
#include <numbers>
#include <stdexcept>

#include "emblem.h"
#include "grounds.h"
#include "icons.h"
#include "noise.h"

namespace pictures {
namespace {

// How large a plate is drawn, and how far its outline stays from the border of the picture.
struct Frame {
  const Recipe& recipe;
  // In pixels of the working size, which can be twice that of the recipe.
  float width, height, inset;
  float small() const { return std::min(width, height); }
  Mask drawn(const std::function<void(cairo_t*)>& draw) const {
    return pictures::drawn(int(width), int(height), draw);
  }
};

Mask boxShape(const Frame& frame) {
  return frame.drawn([&](cairo_t* pen) {
    // The radius is a share of the shorter side: 0.12 of 200 pixels rounds the corners by 24.
    const float inset = frame.inset, radius = frame.recipe.number("radius", 0.12f) * frame.small();
    roundBox(pen, inset, inset, frame.width - 2 * inset, frame.height - 2 * inset, radius);
    cairo_fill(pen);
  });
}

// A disc; a ring with the share of it that its band takes.
Mask roundShape(const Frame& frame, float band) {
  return frame.drawn([&](cairo_t* pen) {
    constexpr double kTurn = 2 * std::numbers::pi;
    // Both circles run the same way round, so only the even-odd rule makes the inner one a hole. A
    // band of 0.16 leaves the hole 0.68 of the outer size.
    cairo_set_fill_rule(pen, CAIRO_FILL_RULE_EVEN_ODD);
    for (const float size : {1.f, 1 - 2 * band}) {
      cairo_save(pen);
      // The scaling turns the unit circle into an ellipse when the plate isn't square. It is
      // undone before the fill, as the path already holds its final points.
      cairo_translate(pen, frame.width / 2, frame.height / 2);
      cairo_scale(pen, (frame.width / 2 - frame.inset) * size, (frame.height / 2 - frame.inset) * size);
      cairo_new_sub_path(pen);
      cairo_arc(pen, 0, 0, 1, 0, kTurn);
      cairo_restore(pen);
      // Without a band the second circle would equal the first, and under the even-odd rule the
      // two would cancel out to nothing.
      if (band <= 0) break;
    }
    cairo_fill(pen);
  });
}

// Ends that are cut to a point: `cut` long on the right, `left` long on the left.
Mask pointedShape(const Frame& frame, float cut, float left) {
  return frame.drawn([&](cairo_t* pen) {
    const float from = frame.inset, right = frame.width - frame.inset, low = frame.height - frame.inset;
    cairo_move_to(pen, from + left, from);
    cairo_line_to(pen, right - cut, from);
    cairo_line_to(pen, right, frame.height / 2);
    cairo_line_to(pen, right - cut, low);
    cairo_line_to(pen, from + left, low);
    // Without a left point the outline closes straight down from the upper to the lower corner.
    if (left > 0) cairo_line_to(pen, from, frame.height / 2);
    cairo_close_path(pen);
    cairo_fill(pen);
  });
}

// Torn by hand: so much at both ends, so much above and below.
Mask tornShape(const Frame& frame, float ends, float edges) {
  const Noise noise{frame.recipe.seed + 3};
  return Mask(int(frame.width), int(frame.height)).made([&](int ix, int iy, float) {
    const float x = float(ix), y = float(iy), u = x / frame.small(), v = y / frame.small();
    // The noise runs fast along the edge and slowly across it, so the tear is ragged but doesn't
    // break into islands easily. With ends of 30 pixels and noise of 0 the tear goes 15 deep;
    // noise below -0.5 pushes the edge out past the inset.
    const float side = (0.5f + noise.clouds(u * 1.1f, v * 5, 5, 0.62f)) * ends,
                level = (0.5f + noise.clouds(u * 5, v * 1.1f + 9, 5, 0.62f)) * edges;
    const float acrossIn = std::min(x, frame.width - 1 - x) - frame.inset - side,
                downIn = std::min(y, frame.height - 1 - y) - frame.inset - level;
    // The distance inside the tear, in pixels, is the cover itself: 0.4 of a pixel inside gives
    // 0.4, which leaves a soft edge one pixel wide.
    return clamp01(std::min(acrossIn, downIn));
  });
}

// The entries are plain function pointers, so a lambda here can't capture anything; what a shape
// needs besides the frame it reads from the recipe.
const struct {
  std::string_view name;
  Mask (*draw)(const Frame& frame);
} kShapes[] = {
    {"plate", boxShape},
    {"round", [](const Frame& frame) { return roundShape(frame, 0); }},
    {"ring", [](const Frame& frame) { return roundShape(frame, frame.recipe.number("band", 0.16f)); }},
    {"hexagon",
     [](const Frame& frame) { return pointedShape(frame, frame.small() * 0.26f, frame.small() * 0.26f); }},
    {"tag", [](const Frame& frame) { return pointedShape(frame, frame.small() * 0.26f, 0); }},
    {"wedge",
     [](const Frame& frame) {
       // The point is as long as half the inner height, so the ends are cut at 45 degrees: a
       // height of 100 with an inset of 4 gives 46.
       return pointedShape(frame, frame.height * 0.5f - frame.inset, frame.height * 0.5f - frame.inset);
     }},
    {"tape",
     [](const Frame& frame) {
       return tornShape(frame, frame.recipe.number("tear", 0.3f) * frame.small(), frame.small() * 0.03f);
     }},
    {"torn",
     [](const Frame& frame) {
       const float tear = frame.recipe.number("tear", 0.05f) * frame.small();
       return tornShape(frame, tear, tear);
     }},
};

Mask outline(const Frame& frame) {
  const std::string shape = frame.recipe.text("shape", "plate");
  for (const auto& one : kShapes)
    if (one.name == shape) return one.draw(frame);
  // Reached from the constructor of Plate, so a wrong name ends the drawing before anything is
  // painted.
  throw std::runtime_error("there is no shape named " + shape);
}

struct Edge {
  float width;   // of the slope, in pixels
  float raised;  // below 0 the middle lies deeper
};

// Lights the slopes of an edge from the upper left.
void bevel(Picture& picture, const Mask& shape, Edge edge) {
  const Mask depth = shape.depth();
  // The slope is a quarter circle, steep at the outline and level once edge.width is reached:
  // halfway in, it already stands at 0.87 of its height. The blur takes away the crease where it
  // meets the flat middle.
  const Mask slope = depth
                         .made([&](int, int, float away) {
                           return std::sqrt(1 - std::pow(1 - clamp01(away / edge.width), 2.f)) * edge.width;
                         })
                         .blurred(edge.width * 0.22f);
  picture.shade([&](int x, int y, Color color) {
    const int x1 = std::min(x + 1, slope.width - 1), y1 = std::min(y + 1, slope.height - 1),
              xa = std::max(x - 1, 0), ya = std::max(y - 1, 0);
    // The rise between the two neighbours. On the left and upper slopes the surface climbs to the
    // right and downwards, which gives a positive light; a negative edge.raised turns lit and dark
    // sides round.
    const float dx = (slope.at(x1, y) - slope.at(xa, y)) / 2, dy = (slope.at(x, y1) - slope.at(x, ya)) / 2;
    const float light = (dx * 0.5f + dy * 0.75f) * edge.raised;
    return light > 0 ? mix(color, rgb(0xfff0d0), light * 0.42f) : mix(color, kInk, -light * 0.62f);
  });
}

void rivet(Picture& picture, float x, float y, float radius, uint32_t seed) {
  // The rivet gets a small picture of its own, placed at whole pixels; the fraction of x and y is
  // kept by the arc. With radius 5 and x = 30.5 the picture is 24 wide, starts at 18 and has its
  // centre at 12.5.
  const int size = int(radius * 4) + 4, left = int(x) - size / 2, top = int(y) - size / 2;
  Solid look;
  look.paints = {&material("iron")};
  look.seed = seed, look.relief = 1.4f, look.outline = 0.6f;
  picture.lay(solid(drawn(size, size,
                          [&](cairo_t* pen) {
                            // 7 radians are more than a full turn, so the disc is closed.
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
      // The seam is the line where the depth equals the inset, so it follows any shape.
      const float off = std::fabs(depth.at(x, y) - inset);
      if (off > length * 0.4f) continue;
      // Along the seam the threads follow the longer way round, seen from the middle of the nearest side.
      const bool isLevel = std::min(y, shape.height - 1 - y) < std::min(x, shape.width - 1 - x);
      const float along = float(isLevel ? x : y) / length;
      // Measured from the middle of each stretch of one length. At a length of 10 pixels the
      // thread is full for about 5 and a gap of about 3 follows.
      const float dash = step(0.36f, 0.26f, std::fabs(along - std::floor(along) - 0.5f));
      thread.at(x, y) = step(length * 0.19f, length * 0.1f, off) * dash;
      groove.at(x, y) = step(length * 0.38f, length * 0.1f, off) * 0.5f;
    }
  // The order builds the relief: the groove first, then the thread's shadow one pixel lower, then
  // the thread itself.
  picture.lay(groove, kInk);
  picture.lay(thread.moved(0, 1), kInk.fade(0.5f));
  picture.lay(thread, rgb(0xc9a878));
}

void tint(Picture& picture, const Material& made, float strength) {
  picture.shade([&](int, int, Color c) {
    // Only the brightness survives: a grey of 0.25 lands halfway between dark and middle, 0.75
    // halfway between middle and light.
    const float grey = c.r * 0.35f + c.g * 0.5f + c.b * 0.15f;
    const Color full =
        grey < 0.5f ? mix(made.dark, made.middle, grey * 2) : mix(made.middle, made.light, grey * 2 - 1);
    return mix(c, Color{full.r, full.g, full.b, c.a}, strength);
  });
}

// Puts a plate together from its ground outwards.
class Plate {
 public:
  // Small ones are drawn twice as large, so that their edges are clean.
  explicit Plate(const Recipe& recipe)
      : recipe_(recipe),
        scale_(recipe.width * recipe.height > 200 * 200 ? 1 : 2),
        width_(recipe.width * scale_),
        height_(recipe.height * scale_),
        small_(float(std::min(width_, height_))),
        line_(std::min(small_ * 0.02f, 3.f * float(scale_))),
        hasShadow_(recipe.number("shadow", 1) > 0),
        shape_(outline({recipe, float(width_), float(height_), line_ * (hasShadow_ ? 2.2f : 1.2f)})),
        inner_(shape_),
        picture_(width_, height_) {}

  // Each step paints over the ones before it. layRim has to come before layGlow, because it
  // shrinks inner_, which until then equals shape_.
  Picture make() {
    const bool hasGround = recipe_.text("ground", "paper") != "none";
    if (hasGround) layGround();
    if (recipe_.get("rim")) layRim(hasGround);
    if (const float seam = recipe_.number("stitches"); seam > 0)
      stitch(picture_, shape_, seam * small_, std::max(6.f * float(scale_), small_ * 0.06f));
    layRivets(int(recipe_.number("rivets")));
    if (recipe_.get("glow")) layGlow();
    // The recipe's own icon wins, and the shared one is laid only if there is none. Layers under
    // "with" are added on top in either case.
    if (recipe_.own.has("icon") || recipe_.own.has(1))
      layIcon(recipe_.own);
    else if (recipe_.shared.has("icon"))
      layIcon(recipe_.shared);
    for (const Value& layer : recipe_.get("with").items()) layIcon(layer);
    return picture_.resized(recipe_.width, recipe_.height);
  }

 private:
  // What a finger lies on is lit.
  void press(Picture& part, float warmth) const {
    if (recipe_.isPressed) part.shade([&](int, int, Color c) { return mix(c * 1.1f, kAmber, warmth); });
  }

  void layGround() {
    const float alpha = recipe_.number("alpha", 1);
    // The mask is one line wider than the face that is laid over it later, and this border shows
    // as the ink outline. The constructor's inset leaves room for it, and more if there is a
    // shadow.
    const Mask edge = shape_.grown(line_);
    if (hasShadow_)
      picture_.lay(edge.moved(line_ * 0.8f, line_ * 1.2f).blurred(line_ * 1.1f), kInk.fade(0.55f));
    picture_.lay(edge, kInk.fade(alpha));
    Picture face = ground(recipe_.text("ground", "paper"), width_, height_, recipe_.seed,
                          recipe_.number("tile", 420) * float(scale_));
    // Tinting comes before ageing and bevelling because it replaces colours by their brightness;
    // later it would recolour the ink and the highlights as well.
    if (recipe_.get("tint")) tint(face, material(recipe_.text("tint")), recipe_.number("tintStrength", 0.8f));
    face.cut(shape_);
    age(face);
    press(face, 0.2f);
    // The slope is capped at 14 pixels of the finished picture. A pressed plate takes a negative
    // height whatever the recipe says, so it looks sunk.
    bevel(face, shape_,
          {std::min(small_ * recipe_.number("bevel", 0.07f), 14.f * float(scale_)),
           recipe_.isPressed ? -1.1f : recipe_.number("raised", 1)});
    picture_.lay(face, 0, 0, alpha);
  }

  // Handled for years: dark towards the edges, lighter where hands lay.
  void age(Picture& face) const {
    const Mask depth = shape_.depth();
    const Noise noise{recipe_.seed + 21};
    const float strength = recipe_.number("worn", 0.4f) * 0.75f;
    face.shade([&](int x, int y, Color color) {
      // The edge value is 0 at the outline and 1 at a depth of 0.3 of the shorter side; the noise
      // shifts it by up to 0.5 either way and so frays the dark border.
      const float u = float(x) / small_, v = float(y) / small_, edge = depth.at(x, y) / (small_ * 0.3f);
      const float worn = step(1.f, 0.f, edge + noise.clouds(u * 3, v * 3, 4) * 0.5f);
      return mix(color, kInk, worn * strength) * (1.08f - 0.2f * float(y) / float(height_));
    });
  }

  void layRim(bool hasGround) {
    const float band = recipe_.number("rimSize", 0.09f) * small_;
    inner_ = shape_.shrunk(band);
    // What the frame lies on is in its shadow.
    if (hasGround)
      picture_.lay(inner_.inverted().moved(line_, line_ * 1.6f).blurred(band * 0.4f).times(inner_),
                   kInk.fade(0.6f));
    Solid look;
    look.paints = materials(recipe_.text("rim"));
    look.seed = recipe_.seed + 5, look.hasShadow = false, look.relief = 0.9f;
    // Follows line_: about 1.29 while that is 0.02 of the shorter side, and less on larger plates,
    // where line_ is capped.
    look.outline = line_ / (small_ * 0.014f) * 0.9f;
    Picture metal = solid(shape_.times(inner_.inverted()), look);
    press(metal, 0.25f);
    picture_.lay(metal);
  }

  // Two lie at the ends, four in the corners.
  void layRivets(int count) {
    const float size = recipe_.number("rivetSize", 0.045f) * small_,
                inset = recipe_.number("rivetInset", 0.13f) * small_;
    // The lowest bit of i chooses the side and the next one the height, so 0 to 3 are upper left,
    // upper right, lower left and lower right.
    const float right = float(width_) - inset, low = float(height_) - inset;
    for (int i = 0; i < count; ++i)
      rivet(picture_, i & 1 ? right : inset,
            count <= 2 ? float(height_) / 2
            : i & 2    ? low
                       : inset,
            size, recipe_.seed + uint32_t(i));
  }

  // Light from within.
  void layGlow() {
    const Mask light = inner_.made([&](int x, int y, float value) {
      // 0 in the centre, 1 in the middle of each side, about 1.41 in the corners. The light is
      // full in the centre, about 0.2 at the sides and almost gone in the corners.
      const float away = std::hypot(float(x) / float(width_) - 0.5f, float(y) / float(height_) - 0.5f) * 2;
      return std::pow(clamp01(1.1f - away * 0.75f), 1.5f) * value;
    });
    picture_.glow(light, material(recipe_.text("glow")).middle.fade(recipe_.number("glowStrength", 0.7f)));
  }

  void layIcon(const Value& layer) {
    const auto number = [&](Key key, float fallback) { return float(layer[key].number(fallback)); };
    Solid look;
    // The paint is looked up in the layer by name, then as its second entry, then in the recipe,
    // and is bone at last.
    look.paints = materials(layer["paint"].text(layer[2].text(recipe_.text("paint", "bone"))));
    look.seed = recipe_.seed + 9, look.relief = recipe_.isPressed ? 0.6f : 0.9f;
    const Placing placing = {number("x", 0.5f), number("y", 0.5f) + (recipe_.isPressed ? 0.01f : 0),
                             number("size", recipe_.number("size", 0.6f)), number("turn", 0),
                             static_cast<bool>(layer["mirror"])};
    // Drawn apart from the plate, so that press lights only the icon and not what lies under it.
    Picture sign(width_, height_);
    if (layer["pieces"]) {
      look.outline = 2;
      layPieces(sign, layer["pieces"], look, placing, false, true);
    } else {
      sign = solid(icon(layer["icon"].text(layer[1].text()), width_, height_, placing), look);
    }
    press(sign, 0.3f);
    picture_.lay(sign);
  }

  const Recipe& recipe_;
  // Members are set up in this order, and each needs earlier ones: the sizes need scale_, line_
  // needs small_, shape_ needs the sizes, line_ and hasShadow_, and inner_ copies shape_.
  int scale_, width_, height_;
  float small_, line_;
  bool hasShadow_;
  Mask shape_, inner_;
  Picture picture_;
};

}  // namespace

Picture drawPlate(const Recipe& recipe) { return Plate(recipe).make(); }

}  // namespace pictures
