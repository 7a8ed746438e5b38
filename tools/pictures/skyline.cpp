/*
 * Turns one layer of a landscape into a mask of its outline. skyline() finds the layer's name in
 * kLayers, fills the earth first where the entry asks for it, and then calls the entry's drawing
 * function with the same pen. Most kinds hand a shape to row(), which sets it up again and again
 * between the layer's two ends. row() and fillBelow() both ask rolling() for the ground, so that
 * feet and earth agree. The Dice belongs to the caller and moves on with each thing drawn, so the
 * order of layers matters to the result.
 */
#include "skyline.h"

#include <algorithm>

#include "flora.h"

namespace pictures {
namespace {

using Draw = void (*)(cairo_t* pen, const Stage& stage, const Value& layer, Dice& dice, float base,
                      float size);

// Without a value of its own a layer reaches 2 percent past either edge, so that rows do not
// visibly begin or end inside the picture.
float x0(const Stage& stage, const Value& layer) {
  return float(layer["from"].number(-0.02)) * float(stage.width);
}
float x1(const Stage& stage, const Value& layer) {
  return float(layer["to"].number(1.02)) * float(stage.width);
}

// The height of the ground under a layer's things: gently rolling, the same for all that stand on it.
float rolling(const Stage& stage, const Value& layer, float x, float size) {
  // Both the seed of the stage and that of the layer count, so layers of one stage roll
  // differently when their seeds differ. Dividing x by the height keeps the waves in proportion
  // when only the width changes.
  const Noise noise{stage.seed + uint32_t(layer["seed"].number(1)) * 13};
  return noise.clouds(x / float(stage.height) * 1.6f, 0.5f, 3) * size * float(layer["roll"].number(0.25));
}

void fillBelow(cairo_t* pen, const Stage& stage, const Value& layer, float base, float size) {
  // The outline starts and ends 4 pixels outside the layer and below the picture, which keeps its
  // soft edges out of sight when the layer spans the whole width.
  cairo_move_to(pen, x0(stage, layer) - 4, stage.height + 4);
  for (float x = x0(stage, layer) - 4; x <= x1(stage, layer) + 4; x += 3)
    cairo_line_to(pen, x, base + rolling(stage, layer, x, size));
  cairo_line_to(pen, x1(stage, layer) + 4, stage.height + 4);
  cairo_close_path(pen);
  cairo_fill(pen);
}

// Things of one kind side by side.
template <class One>
void row(cairo_t* pen, const Stage& stage, const Value& layer, Dice& dice, float base, float size, float gap,
         One one) {
  // The layer's gap and the size must be above 0, since x moves on by their product. With a size
  // of 100, a kind's gap of 0.17 and a spread of 1, the next thing stands between 6.8 and 25.5
  // pixels further on.
  const float spread = float(layer["gap"].number(1));
  for (float x = x0(stage, layer); x < x1(stage, layer);
       x += size * gap * spread * dice.between(0.4f, 1.5f)) {
    const float ground = base + rolling(stage, layer, x, size);
    // Feet go 3 percent of the size into the earth, so that no light shows beneath them on a
    // slope.
    one(pen, dice, x, ground + size * 0.03f, size * dice.between(0.55f, 1.1f));
  }
}

const struct {
  std::string_view name;
  bool isFilled;  // earth below the things
  Draw draw;
} kLayers[] = {
    {"hills", false,
     [](cairo_t* pen, const Stage& stage, const Value& layer, Dice&, float base, float size) {
       // The ridge stays between base and one size above it, because the noise is clamped to 0 to
       // 1. Hills span the whole picture whatever the layer's ends say, and fill themselves down
       // to the bottom, hence no earth of their own in the table.
       const Noise noise{stage.seed + uint32_t(layer["seed"].number(1)) * 37};
       cairo_move_to(pen, -4, stage.height + 4);
       for (float x = -4; x <= float(stage.width) + 4; x += 2) {
         const float at = x / float(stage.height);
         cairo_line_to(pen, x, base - size * clamp01(0.5f + noise.clouds(at * 1.3f, 0.3f, 6, 0.45f) * 0.9f));
       }
       cairo_line_to(pen, stage.width + 4, stage.height + 4);
       cairo_close_path(pen);
       cairo_fill(pen);
     }},
    {"spruces", true,
     [](cairo_t* pen, const Stage& stage, const Value& layer, Dice& dice, float base, float size) {
       row(pen, stage, layer, dice, base, size, 0.17f, shapes::spruce);
     }},
    {"pines", true,
     [](cairo_t* pen, const Stage& stage, const Value& layer, Dice& dice, float base, float size) {
       row(pen, stage, layer, dice, base, size, 0.22f, shapes::pine);
     }},
    {"trees", true,
     [](cairo_t* pen, const Stage& stage, const Value& layer, Dice& dice, float base, float size) {
       const float full = float(layer["leaves"].number(0.15));
       // row() passes five arguments to a shape; the wrapper adds the share of leaves, which is
       // the same for the whole row.
       row(pen, stage, layer, dice, base, size, 0.34f,
           [&](cairo_t* p, Dice& d, float x, float y, float h) { shapes::bareTree(p, d, x, y, h, full); });
     }},
    {"tree", false,
     [](cairo_t* pen, const Stage& stage, const Value& layer, Dice& dice, float base, float size) {
       shapes::bareTree(pen, dice, float(layer["x"].number(0.5)) * float(stage.width), base, size,
                        float(layer["leaves"].number(0.05)));
     }},
    {"bushes", false,
     [](cairo_t* pen, const Stage& stage, const Value& layer, Dice& dice, float base, float size) {
       row(pen, stage, layer, dice, base, size, 0.9f, shapes::bush);
     }},
    {"grass", true,
     [](cairo_t* pen, const Stage& stage, const Value& layer, Dice& dice, float base, float size) {
       row(pen, stage, layer, dice, base, size, 0.035f, shapes::grass);
     }},
    {"hogweed", false,
     [](cairo_t* pen, const Stage& stage, const Value& layer, Dice& dice, float base, float size) {
       row(pen, stage, layer, dice, base, size, 0.55f, shapes::hogweed);
     }},
    {"village", true,
     [](cairo_t* pen, const Stage& stage, const Value& layer, Dice& dice, float base, float size) {
       row(pen, stage, layer, dice, base, size, 1.9f, [](cairo_t* p, Dice& d, float x, float y, float h) {
         shapes::cottage(p, d, x, y, h, d.chance(0.4f));
         if (d.chance(0.6f)) shapes::fence(p, d, x + h * 0.7f, x + h * d.between(1.1f, 1.9f), y, h * 0.26f);
         if (d.chance(0.5f)) shapes::bareTree(p, d, x - h * 0.9f, y, h * d.between(1, 1.7f), 0.1f);
       });
     }},
    {"cottage", false,
     [](cairo_t* pen, const Stage& stage, const Value& layer, Dice& dice, float base, float size) {
       shapes::cottage(pen, dice, float(layer["x"].number(0.5)) * float(stage.width), base, size,
                       static_cast<bool>(layer["ruin"]));
     }},
    {"city", true,
     [](cairo_t* pen, const Stage& stage, const Value& layer, Dice& dice, float base, float size) {
       const bool isRuin = static_cast<bool>(layer["ruin"]);
       for (float x = x0(stage, layer); x < x1(stage, layer);) {
         const float height = size * dice.between(0.35f, 1), width = size * dice.between(0.28f, 0.75f);
         // The die for a ruin is cast only in a ruined city, so setting ruin also changes the
         // buildings that follow.
         shapes::block(pen, dice, x, base + 2, width, height, isRuin && dice.chance(0.55f));
         // Below 1 the next block stands partly in front of this one, above 1 a gap of sky remains
         // between them.
         x += width * dice.between(0.7f, 1.5f);
       }
     }},
    {"factory", true,
     [](cairo_t* pen, const Stage& stage, const Value& layer, Dice& dice, float base, float size) {
       const float x = float(layer["x"].number(0.6)) * float(stage.width);
       for (int i = 0; i < 3; ++i)
         shapes::chimney(pen, x + size * (0.25f + float(i) * 0.32f) + dice.between(-3, 3), base,
                         size * (1 - 0.16f * float(i)));
       for (int i = 0; i < 6; ++i) {  // saw roofs
         // Roofs follow each other at 0.3 of the size but are 0.31 wide, so they overlap a little
         // and leave no slit.
         const float left = x - size * 0.9f + float(i) * size * 0.3f;
         cairo_move_to(pen, left, base + 2);
         cairo_line_to(pen, left, base - size * 0.34);
         cairo_line_to(pen, left + size * 0.3, base - size * 0.2);
         cairo_line_to(pen, left + size * 0.31, base + 2);
         cairo_fill(pen);
       }
     }},
    {"pylons", false,
     [](cairo_t* pen, const Stage& stage, const Value& layer, Dice&, float base, float size) {
       // A line of masts that shrinks towards the horizon, its wires between them.
       const int count = layer["count"].whole(5);
       const float from = float(layer["from"].number(0.95)) * float(stage.width),
                   to = float(layer["to"].number(0.4)) * float(stage.width);
       float lastX = 0, lastY = 0, lastSize = 0;
       for (int i = 0; i < count; ++i) {
         // Each mast covers 42 percent of the way that is left, which gives shares of 0, 0.42,
         // 0.66 and 0.80, while its height falls to 0.6 of the one before. The line comes ever
         // closer to the horizon without reaching it.
         const float along = 1 - std::pow(0.58f, float(i)), x = mix(from, to, along),
                     height = size * std::pow(0.6f, float(i));
         const float y = mix(base, stage.horizon, along);
         shapes::pylon(pen, x, y, height);
         const auto wires = [&](float nx, float ny, float ns) {
           for (const auto& [up, reach] : {std::pair{0.62f, 0.17f}, {0.75f, 0.21f}, {0.88f, 0.14f}})
             for (const float side : {-1.f, 1.f})
               shapes::wire(pen, nx + side * ns * reach, ny - ns * up, x + side * height * reach,
                            y - height * up, std::fabs(nx - x) * 0.07f, std::max(0.45f, height * 0.0035f));
         };
         // The first mast has no neighbour, so its wires come from an imagined one that is nearer
         // and 1.7 times as large. With the usual ends it stands at 1.445 of the width, outside
         // the picture.
         if (i == 0)
           wires(x + (from - to) * 0.9f, y + size * 0.3f, size * 1.7f);
         else
           wires(lastX, lastY, lastSize);
         lastX = x, lastY = y, lastSize = height;
       }
     }},
    {"poles", false,
     [](cairo_t* pen, const Stage& stage, const Value& layer, Dice& dice, float base, float size) {
       const float from = float(layer["from"].number(0.1)) * float(stage.width),
                   to = float(layer["to"].number(0.48)) * float(stage.width);
       // The first wire comes from a pole that is not drawn, as far before the first as the line
       // is long; with the usual ends that is 0.28 of the width left of the picture.
       float lastX = from - (to - from), lastY = base - size * 1.4f;
       for (int i = 0; i < 7; ++i) {
         const float along = 1 - std::pow(0.6f, float(i)), x = mix(from, to, along),
                     height = size * std::pow(0.62f, float(i));
         const float y = mix(base, stage.horizon + 2, along);
         shapes::pole(pen, dice, x, y, height);
         // No wire hangs between the third pole and the fourth. The last place is still updated
         // below, so the next wire starts from the right pole.
         if (i != 3)
           shapes::wire(pen, lastX, lastY, x, y - height * 0.95f, std::fabs(lastX - x) * 0.05f,
                        std::max(0.5f, height * 0.006f));
         lastX = x, lastY = y - height * 0.95f;
       }
     }},
    {"fence", false,
     [](cairo_t* pen, const Stage& stage, const Value& layer, Dice& dice, float base, float size) {
       shapes::fence(pen, dice, x0(stage, layer), x1(stage, layer), base, size);
     }},
    {"birds", false,
     [](cairo_t* pen, const Stage& stage, const Value& layer, Dice& dice, float base, float size) {
       shapes::birds(pen, dice, float(layer["x"].number(0.5)) * float(stage.width), base, size,
                     layer["count"].whole(9));
     }},
};

}  // namespace

std::optional<Mask> skyline(std::string_view name, const Stage& stage, const Value& layer, Dice& dice,
                            float base, float size, bool isOnPlain) {
  for (const auto& kind : kLayers)
    if (kind.name == name)
      return drawn(stage.width, stage.height, [&](cairo_t* pen) {
        // Earth and things go into one mask, so where they overlap nothing shows twice when the
        // layer is coloured.
        if (kind.isFilled && !isOnPlain) fillBelow(pen, stage, layer, base, size);
        kind.draw(pen, stage, layer, dice, base, size);
      });
  return {};
}

}  // namespace pictures
