/*
 * Draws plants, buildings, power lines, birds and a walking person as flat shapes in the source
 * the pen carries. Those that stand on the ground take a foot point and a height; as y grows
 * downwards, they rise by subtracting from it. Irregularity comes from the caller's Dice, so the
 * order of its draws is part of the result: one more or less changes what follows. Strokes mostly
 * go through `line`, and `hole` takes windows and seams back out. The person is drawn one part at
 * a time, in units of its own height, through `survivor`.
 */
#include "flora.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <numbers>

#include "raster.h"

namespace pictures::shapes {
namespace {

constexpr double kTurn = 2 * std::numbers::pi;

void line(cairo_t* pen, double x0, double y0, double x1, double y1, double thick) {
  // The stroke takes in whatever path is pending and then clears it, so callers must fill or
  // stroke their own outline first. The line width stays changed afterwards.
  cairo_set_line_width(pen, thick);
  cairo_move_to(pen, x0, y0);
  cairo_line_to(pen, x1, y1);
  cairo_stroke(pen);
}

// Everything drawn by the function is taken away again.
template <class Draw>
void hole(cairo_t* pen, Draw draw) {
  cairo_save(pen);
  // This operator lowers what is on the surface by the source's opacity: 0.16 leaves 84%. It works
  // on whatever lies there, not just the last shape, and the restore brings back both operator and
  // source.
  cairo_set_operator(pen, CAIRO_OPERATOR_DEST_OUT);
  draw();
  cairo_restore(pen);
}

}  // namespace

void spruce(cairo_t* pen, Dice& dice, float x, float y, float height) {
  // A tree 60 high gets 12 tiers; below 35 the number stays at 7 and from 130 on at 26.
  const int tiers = std::clamp(int(height / 5), 7, 26);
  const float width = height * dice.between(0.16f, 0.23f), lean = dice.between(-0.02f, 0.02f) * height;
  cairo_move_to(pen, x + lean, y - height);
  for (int side = 1; side >= -1; side -= 2)
    for (int i = 0; i < tiers; ++i) {
      // The outline is one path, down the right side and back up the left, so the left counts its
      // tiers backwards and gives the notch before the tip.
      const int tier = side > 0 ? i + 1 : tiers - i;
      const float down = std::pow(float(tier) / float(tiers), 0.92f),
                  reach = width * down * dice.between(0.65f, 1.1f);
      const float at = y - height + height * 0.94f * down, drop = height / float(tiers);
      const float mid = x + lean * (1 - down);
      if (side > 0) {
        cairo_line_to(pen, mid + reach, at + drop * dice.between(0.1f, 0.5f));
        cairo_line_to(pen, mid + reach * 0.38f, at - drop * 0.1f);
      } else {
        cairo_line_to(pen, mid - reach * 0.38f, at - drop * 0.1f);
        cairo_line_to(pen, mid - reach, at + drop * dice.between(0.1f, 0.5f));
      }
    }
  cairo_close_path(pen);
  cairo_fill(pen);
  box(pen, x - height * 0.012, y - height * 0.1, height * 0.024, height * 0.11);
}

void pine(cairo_t* pen, Dice& dice, float x, float y, float height) {
  const float lean = dice.between(-0.05f, 0.05f) * height;
  line(pen, x, y, x + lean, y - height * 0.92, height * 0.022);
  for (int i = 0; i < 9; ++i) {
    // Clumps sit in the upper 45% and get narrower upwards: the last factor is 1.02 at 0.55 and
    // 0.75 at the top.
    const float up = dice.between(0.55f, 1.f),
                reach = height * dice.between(0.06f, 0.15f) * (1.35f - up * 0.6f);
    const float cx = x + lean * up + dice.between(-1, 1) * reach, cy = y - height * up;
    line(pen, x + lean * up, cy + reach * 0.5, cx, cy, height * 0.01);
    for (int j = 0; j < 7; ++j) {
      cairo_save(pen);
      cairo_translate(pen, cx + dice.between(-0.8f, 0.8f) * reach, cy + dice.between(-0.22f, 0.16f) * reach);
      cairo_scale(pen, reach * dice.between(0.25f, 0.55f), reach * dice.between(0.1f, 0.22f));
      cairo_arc(pen, 0, 0, 1, 0, kTurn);
      // Restoring drops the stretched scale but keeps the path, whose points are already placed,
      // so the fill still gets the flat ellipse.
      cairo_restore(pen);
      cairo_fill(pen);
    }
  }
}

namespace {
// Grows a limb of three joints and calls itself for side twigs and for a tip that goes on. Angles
// are measured from straight up, positive to the right. Level and length both shrink, which ends
// the recursion; from level 6 at most 1 + 3 + 9 + 36 + 144 + 576 calls draw a limb.
void branch(cairo_t* pen, Dice& dice, float x, float y, float length, float angle, float thick, int level,
            float full) {
  if (level == 0 || length < 1.2f) return;
  const int joints = 3;
  for (int i = 0; i < joints; ++i) {
    angle += dice.between(-0.16f, 0.16f);
    const float nx = x + std::sin(angle) * length / joints, ny = y - std::cos(angle) * length / joints;
    line(pen, x, y, nx, ny, std::max(0.55f, thick * (1 - float(i) * 0.13f)));
    x = nx, y = ny;
    // At levels 6 and 5 the first joint stays bare, which gives a large tree a clear trunk.
    if (i > 0 || level < 5)
      branch(pen, dice, x, y, length * dice.between(0.38f, 0.62f),
             angle + (dice.chance(0.5f) ? 1.f : -1.f) * dice.between(0.35f, 0.85f), thick * 0.5f, level - 1,
             full);
  }
  branch(pen, dice, x, y, length * dice.between(0.55f, 0.75f), angle + dice.between(-0.3f, 0.3f),
         thick * 0.62f, level - 1, full);
  // `full` is the chance for each of five blobs on the thinner limbs. At 0 the dice are not
  // touched here, and a blob's radius stays within 5 pixels.
  if (full > 0 && level <= 3)
    for (int i = 0; i < 5; ++i)
      if (dice.chance(full)) {
        cairo_arc(pen, x + dice.between(-1, 1) * length * 0.5f, y + dice.between(-1, 1) * length * 0.5f,
                  std::min(length * dice.between(0.06f, 0.2f), dice.between(2.5f, 5.f)), 0, kTurn);
        cairo_fill(pen);
      }
}
}  // namespace

void bareTree(cairo_t* pen, Dice& dice, float x, float y, float height, float full) {
  // 0.42 is the first limb alone: with tips about 0.65 as long each time, six levels add up to
  // some 1.1 heights, less what the bends take.
  branch(pen, dice, x, y, height * 0.42f, dice.between(-0.06f, 0.06f), height * 0.032f, height > 60 ? 6 : 4,
         full);
}

void grass(cairo_t* pen, Dice& dice, float x, float y, float height) {
  const float lean = dice.between(-0.5f, 0.65f) * height, thick = std::max(0.7f, height * 0.022f);
  // One edge runs up to the tip and the other back down, to a base of twice `thick`.
  cairo_move_to(pen, x - thick, y);
  cairo_curve_to(pen, x, y - height * 0.5, x + lean * 0.4, y - height * 0.85, x + lean, y - height);
  cairo_curve_to(pen, x + lean * 0.45, y - height * 0.8, x + thick, y - height * 0.5, x + thick, y);
  cairo_fill(pen);
  if (dice.chance(0.18f))  // an ear
    for (int i = 0; i < 5; ++i)
      line(pen, x + lean * (0.8 + i * 0.05), y - height * (0.86 + i * 0.035),
           x + lean * (0.8 + i * 0.05) + height * 0.035, y - height * (0.92 + i * 0.035), thick * 0.9);
}

void hogweed(cairo_t* pen, Dice& dice, float x, float y, float height) {
  const float lean = dice.between(-0.12f, 0.12f) * height;
  const float tx = x + lean, ty = y - height * 0.82f;
  line(pen, x, y, tx, ty, height * 0.016);
  const int rays = 11;
  for (int i = 0; i < rays; ++i) {
    // Eleven rays fan out by 1.15 radians to either side of upright; from 0.82 of the height the
    // middle one reaches about the full height.
    const float angle = (float(i) / (rays - 1) - 0.5f) * 2.3f + dice.between(-0.05f, 0.05f);
    const float reach = height * dice.between(0.15f, 0.2f), ex = tx + std::sin(angle) * reach,
                ey = ty - std::cos(angle) * reach;
    line(pen, tx, ty, ex, ey, height * 0.005);
    for (int j = 0; j < 5; ++j) {
      const float fan = angle + (float(j) - 2) * 0.32f;
      line(pen, ex, ey, ex + std::sin(fan) * reach * 0.22, ey - std::cos(fan) * reach * 0.22,
           height * 0.0045);
    }
  }
  if (dice.chance(0.7f)) {  // a smaller one at the side
    const float sy = y - height * dice.between(0.35f, 0.55f), side = dice.chance(0.5f) ? 1.f : -1.f;
    const float sx = x + lean * 0.5f, ex = sx + side * height * 0.13f, ey = sy - height * 0.2f;
    line(pen, sx, sy, ex, ey, height * 0.008);
    for (int i = 0; i < 7; ++i) {
      const float angle = (float(i) / 6 - 0.5f) * 2.2f;
      line(pen, ex, ey, ex + std::sin(angle) * height * 0.07, ey - std::cos(angle) * height * 0.07,
           height * 0.005);
    }
  }
}

void bush(cairo_t* pen, Dice& dice, float x, float y, float height) {
  for (int i = 0; i < 16; ++i) {
    // Stems fan out from one root by up to 1.1 radians. Twigs start in the outer 55% of a stem, so
    // the foot stays open.
    const float angle = dice.between(-1.1f, 1.1f), length = height * dice.between(0.5f, 1);
    const float ex = x + std::sin(angle) * length, ey = y - std::cos(angle) * length;
    line(pen, x, y, ex, ey, std::max(0.6f, height * 0.014f));
    for (int j = 0; j < 4; ++j) {
      const float along = dice.between(0.45f, 1), fork = angle + dice.between(-0.8f, 0.8f);
      const float sx = x + std::sin(angle) * length * along, sy = y - std::cos(angle) * length * along;
      line(pen, sx, sy, sx + std::sin(fork) * height * 0.2, sy - std::cos(fork) * height * 0.2,
           std::max(0.5f, height * 0.008f));
    }
  }
}

void pylon(cairo_t* pen, float x, float y, float height) {
  const float thick = std::max(0.7f, height * 0.011f);
  const auto half = [&](float up) {
    // The half width narrows fast up to the waist at 0.62 and slowly above it: 0.105 at the foot,
    // about 0.010 at the top, and 0.0275 at the waist from both formulas, so the legs meet there.
    return height * (up < 0.62f ? 0.105f - up * 0.125f : 0.0275f - (up - 0.62f) * 0.045f);
  };
  constexpr int kBays = 9;
  for (int i = 0; i < kBays; ++i) {
    const float a = float(i) / kBays, b = float(i + 1) / kBays;
    const float ya = y - height * a, yb = y - height * b, ha = half(a), hb = half(b);
    line(pen, x - ha, ya, x - hb, yb, thick);
    line(pen, x + ha, ya, x + hb, yb, thick);
    line(pen, x - ha, ya, x + hb, yb, thick * 0.55);
    line(pen, x + ha, ya, x - hb, yb, thick * 0.55);
    line(pen, x - hb, yb, x + hb, yb, thick * 0.55);
  }
  for (const auto& [up, reach] : {std::pair{0.66f, 0.17f}, {0.79f, 0.21f}, {0.92f, 0.14f}})
    for (const float side : {-1.f, 1.f}) {
      // No dice are used, so arm ends can be computed from outside: at height 100 the middle arms
      // end 21 to the side and 79 up, and their insulators hang down to 75.
      const float at = y - height * up, end = x + side * height * reach;
      line(pen, x, at - height * 0.035, end, at, thick * 0.8);
      line(pen, x, at, end, at, thick * 0.8);
      line(pen, end, at, end, at + height * 0.04, thick);  // the insulator
    }
}

void pole(cairo_t* pen, Dice& dice, float x, float y, float height) {
  const float lean = dice.between(-0.07f, 0.07f) * height;
  line(pen, x, y, x + lean, y - height, height * 0.028);
  for (const float up : {0.86f, 0.95f}) {
    const float cx = x + lean * up, cy = y - height * up;
    // The ends shift against each other with the lean, which keeps the bar roughly square to the
    // pole.
    line(pen, cx - height * 0.13, cy - lean * 0.1, cx + height * 0.13, cy + lean * 0.1, height * 0.018);
    for (const float side : {-0.12f, -0.06f, 0.06f, 0.12f})
      line(pen, cx + height * side, cy, cx + height * side, cy - height * 0.03, height * 0.014);
  }
}

void wire(cairo_t* pen, float x0, float y0, float x1, float y1, float sag, float thick) {
  cairo_set_line_width(pen, thick);
  cairo_move_to(pen, x0, y0);
  // Both control points lie at this depth, but the curve does not get there: with both ends at 100
  // and a sag of 20 they lie at 120 and the wire's lowest point at 115.
  const float down = std::max(y0, y1) + sag;
  cairo_curve_to(pen, x0 + (x1 - x0) * 0.3, down, x0 + (x1 - x0) * 0.7, down, x1, y1);
  cairo_stroke(pen);
}

void cottage(cairo_t* pen, Dice& dice, float x, float y, float height, bool isRuin) {
  const float width = height * dice.between(1.15f, 1.6f), wall = height * 0.48f, eaves = width * 0.07f;
  const float tilt = isRuin ? dice.between(-0.05f, 0.05f) : 0;
  cairo_save(pen);
  // From here on the middle of the foot is the origin, so a ruin tilts about it and its windows
  // tilt along.
  cairo_translate(pen, x, y);
  cairo_rotate(pen, tilt);
  // The wall goes 0.05 of the height below the ground, which covers the gap a tilt opens: at most
  // 0.05 radians at 0.8 heights out, a lift of 0.04.
  box(pen, -width / 2, -wall, width, wall + height * 0.05);
  cairo_move_to(pen, -width / 2 - eaves, -wall + height * 0.02);
  const bool isGable = dice.chance(0.5f);
  if (isGable) {
    cairo_line_to(pen, 0, -height);
  } else {
    cairo_line_to(pen, -width * 0.36, -height * 0.96);
    if (isRuin) {  // the ridge has fallen in
      cairo_line_to(pen, -width * 0.05, -height * 0.9);
      cairo_line_to(pen, width * 0.02, -height * 0.66);
      cairo_line_to(pen, width * 0.14, -height * 0.88);
    }
    cairo_line_to(pen, width * 0.36, -height * 0.96);
  }
  cairo_line_to(pen, width / 2 + eaves, -wall + height * 0.02);
  cairo_close_path(pen);
  cairo_fill(pen);
  const float stack = width * dice.between(-0.22f, 0.22f);
  // The stack's foot at 0.62 of the height lies under even the fallen ridge at 0.66, so it does
  // not float.
  box(pen, stack, -height * 1.12, height * 0.1, height * 0.5);
  box(pen, stack - height * 0.015, -height * 1.13, height * 0.13, height * 0.035);
  hole(pen, [&] {
    // Logs and boards show on those close by.
    if (height > 70) {
      cairo_set_source_rgba(pen, 0, 0, 0, 0.16);
      for (float up = 0; up < wall; up += height * 0.055f)
        box(pen, -width / 2, -up, width, std::max(1.f, height * 0.007f));
      for (float x2 = -width * 0.5f; x2 < width * 0.5f; x2 += width * 0.07f)
        line(pen, x2, -wall, x2 * (isGable ? 0.1f : 0.75f), -height * 0.93, std::max(0.7f, height * 0.004f));
      cairo_set_source_rgba(pen, 0, 0, 0, 0.3);
      box(pen, -width / 2 - eaves, -wall, width + 2 * eaves, height * 0.012);
    }
    const int panes = isGable ? 2 : 3;
    for (int i = 0; i < panes; ++i) {
      if (dice.chance(0.3f)) continue;
      // Two windows sit 0.215 of the width from the middle; of three, one is in the middle and the
      // others are 0.287 away.
      const float wx = width * ((float(i) + 0.5f) / float(panes) - 0.5f) * 0.86f, size = height * 0.15f;
      cairo_set_source_rgba(pen, 0, 0, 0, isRuin ? 0.75 : 0.5);
      box(pen, wx - size / 2, -wall * 0.78, size * 0.46, size * 1.1);
      box(pen, wx + size * 0.04, -wall * 0.78, size * 0.46, size * 1.1);
    }
  });
  cairo_restore(pen);
}

void block(cairo_t* pen, Dice& dice, float x, float y, float width, float height, bool isRuin) {
  cairo_move_to(pen, x, y);
  cairo_line_to(pen, x, y - height);
  if (isRuin) {
    const int notches = 7;
    float level = height;
    for (int i = 1; i <= notches; ++i) {
      // The broken top wanders but tends to fall, as the step ranges from -0.22 to 0.12; the clamp
      // holds it between 0.35 and the full height.
      level = std::clamp(level + dice.between(-0.22f, 0.12f) * height, height * 0.35f, height);
      cairo_line_to(pen, x + width * (float(i) - 0.5f) / notches, y - level);
      cairo_line_to(pen, x + width * float(i) / notches, y - level * dice.between(0.93f, 1));
    }
  } else {
    cairo_line_to(pen, x + width, y - height);
  }
  cairo_line_to(pen, x + width, y);
  cairo_fill(pen);
  // These boxes are 0.1 high with their tops at 1.09 at most, so their lower edges stay sunk in
  // the block.
  if (!isRuin)
    for (int i = 0; i < 3; ++i)
      box(pen, x + width * dice.between(0.05f, 0.85f), y - height * dice.between(1.02f, 1.09f), width * 0.07,
          height * 0.1);
  // A block 90 high has storeys of 10. The limits give one under 45 fewer storeys than nine and
  // one over 234 more.
  const float storey = std::clamp(height / 9, 5.f, 26.f), bay = storey * 1.05f;
  hole(pen, [&] {
    for (float wy = storey * 0.9f; wy < height - storey * 0.3f; wy += storey)
      for (float wx = bay * 0.5f; wx < width - bay * 0.5f; wx += bay) {
        // About one window in six is cut out by 0.8 and lets much of what is behind through; the
        // others are faint.
        cairo_set_source_rgba(pen, 0, 0, 0, dice.chance(0.16f) ? 0.8 : dice.between(0.12f, 0.34f));
        box(pen, x + wx - bay * 0.2, y - wy - storey * 0.25, bay * 0.42, storey * 0.5);
      }
  });
}

void chimney(cairo_t* pen, float x, float y, float height) {
  cairo_move_to(pen, x - height * 0.055, y);
  cairo_line_to(pen, x - height * 0.032, y - height);
  cairo_line_to(pen, x + height * 0.032, y - height);
  cairo_line_to(pen, x + height * 0.055, y);
  cairo_fill(pen);
  for (const float up : {0.55f, 0.97f})
    box(pen, x - height * 0.044, y - height * up, height * 0.088, height * 0.02);
}

void fence(cairo_t* pen, Dice& dice, float x0, float x1, float y, float height) {
  const float gap = height * 0.2f;
  for (float x = x0; x < x1; x += gap) {
    // A missing paling leaves just the two rails in its gap, which are drawn afterwards along the
    // full length.
    if (dice.chance(0.14f)) continue;
    const float lean = dice.between(-0.08f, 0.08f) * height, up = height * dice.between(0.75f, 1);
    line(pen, x, y, x + lean, y - up, height * 0.085);
  }
  line(pen, x0, y - height * 0.3, x1, y - height * 0.34, height * 0.05);
  line(pen, x0, y - height * 0.7, x1, y - height * 0.66, height * 0.05);
}

void birds(cairo_t* pen, Dice& dice, float x, float y, float size, int count) {
  for (int i = 0; i < count; ++i) {
    const float s = size * dice.between(0.5f, 1.1f), bx = x + dice.between(-1, 1) * size * 9,
                by = y + dice.between(-1, 1) * size * 4;
    const float flap = dice.between(0.1f, 0.5f);
    // The path runs over both wings from the left tip to the right and returns along the
    // underside. The right tip is lifted 0.7 as far as the left, so the bird banks.
    cairo_move_to(pen, bx - s, by - s * flap);
    cairo_curve_to(pen, bx - s * 0.5, by - s * (flap + 0.1), bx - s * 0.2, by - s * 0.1, bx, by);
    cairo_curve_to(pen, bx + s * 0.2, by - s * 0.1, bx + s * 0.5, by - s * (flap + 0.15), bx + s,
                   by - s * flap * 0.7);
    cairo_curve_to(pen, bx + s * 0.5, by - s * flap * 0.55, bx + s * 0.2, by + s * 0.08, bx, by + s * 0.16);
    cairo_curve_to(pen, bx - s * 0.2, by + s * 0.05, bx - s * 0.5, by - s * flap * 0.55, bx - s,
                   by - s * flap);
    cairo_fill(pen);
  }
}

namespace {

using Points = std::initializer_list<std::array<double, 2>>;
void trace(cairo_t* pen, Points points) {
  // Cairo takes a line without a current point as a move, so this starts an outline on an empty
  // path and continues one that is open.
  for (const auto& [x, y] : points) cairo_line_to(pen, x, y);
}
void shape(cairo_t* pen, Points points) {
  trace(pen, points);
  cairo_close_path(pen);
  cairo_fill(pen);
}
// A box with soft corners.
void pouch(cairo_t* pen, double x, double y, double width, double height, double soft) {
  // The stroke adds half of `soft` on each side: the pack's 0.176 comes out 0.221 wide. It keeps
  // the path for the fill.
  cairo_set_line_width(pen, soft);
  cairo_rectangle(pen, x, y, width, height);
  cairo_stroke_preserve(pen);
  cairo_fill(pen);
}

// The left leg carries, the right one swings forward.
void legs(cairo_t* pen) {
  // Heights count up from the ground. The legs start at 0.05 and 0.095, below the boots' tops at
  // 0.1 and 0.135, and end at 0.5, above the coat's hem, so no gap opens between the parts.
  shape(pen, {{-0.105, 0.05},
              {-0.112, 0.17},
              {-0.098, 0.3},
              {-0.1, 0.5},
              {0.0, 0.5},
              {-0.01, 0.3},
              {-0.028, 0.17},
              {-0.035, 0.05}});
  shape(pen, {{0.03, 0.095},
              {0.018, 0.2},
              {0.008, 0.32},
              {0.0, 0.5},
              {0.1, 0.5},
              {0.108, 0.32},
              {0.1, 0.2},
              {0.098, 0.1}});
}

void boots(cairo_t* pen) {
  cairo_move_to(pen, -0.125, 0.0);
  cairo_curve_to(pen, -0.13, 0.03, -0.115, 0.045, -0.112, 0.1);
  cairo_line_to(pen, -0.026, 0.1);
  cairo_curve_to(pen, -0.028, 0.05, -0.018, 0.03, -0.02, 0.0);
  cairo_fill(pen);
  cairo_move_to(pen, 0.022, 0.035);
  cairo_curve_to(pen, 0.018, 0.07, 0.026, 0.1, 0.024, 0.135);
  cairo_line_to(pen, 0.104, 0.135);
  cairo_curve_to(pen, 0.106, 0.09, 0.122, 0.07, 0.118, 0.035);
  cairo_fill(pen);
}

// Long, its hem torn and blown to one side.
void coat(cairo_t* pen) {
  cairo_move_to(pen, -0.145, 0.325);
  cairo_curve_to(pen, -0.13, 0.5, -0.145, 0.62, -0.15, 0.72);
  cairo_curve_to(pen, -0.14, 0.8, -0.07, 0.835, 0.0, 0.84);
  cairo_curve_to(pen, 0.07, 0.835, 0.14, 0.8, 0.15, 0.72);
  cairo_curve_to(pen, 0.145, 0.62, 0.13, 0.5, 0.17, 0.33);
  // These points and the next list are one hem, run from right to left; the path must stay open
  // between them, so nothing may be stroked or filled here.
  trace(pen, {{0.14, 0.315}, {0.12, 0.345}, {0.09, 0.305}, {0.055, 0.325}, {0.035, 0.29}});
  shape(pen, {{0.0, 0.33}, {-0.03, 0.295}, {-0.06, 0.325}, {-0.09, 0.3}, {-0.12, 0.335}});
}

void arms(cairo_t* pen) {
  cairo_set_line_width(pen, 0.068);
  cairo_move_to(pen, -0.138, 0.755);
  cairo_curve_to(pen, -0.2, 0.66, -0.2, 0.56, -0.178, 0.46);
  cairo_stroke(pen);
  cairo_move_to(pen, 0.138, 0.755);
  cairo_curve_to(pen, 0.215, 0.67, 0.215, 0.6, 0.16, 0.555);
  cairo_stroke(pen);
}

void hood(cairo_t* pen) {
  // Starts at 0.79, below the coat's top at 0.84, so that the two overlap.
  cairo_move_to(pen, -0.1, 0.79);
  cairo_curve_to(pen, -0.07, 0.85, -0.085, 0.92, -0.05, 0.965);
  cairo_curve_to(pen, -0.025, 0.995, 0.01, 1.0, 0.035, 0.975);
  cairo_curve_to(pen, 0.085, 0.93, 0.068, 0.85, 0.1, 0.79);
  cairo_fill(pen);
}

void pack(cairo_t* pen) {
  pouch(pen, -0.088, 0.5, 0.176, 0.245, 0.045);
  for (const double side : {-0.13, 0.13}) pouch(pen, side - 0.012, 0.53, 0.024, 0.09, 0.045);
}

void flap(cairo_t* pen) {
  pouch(pen, -0.098, 0.66, 0.196, 0.095, 0.02);
  for (const double side : {-0.055, 0.055}) line(pen, side, 0.56, side, 0.7, 0.016);
}

// A stroke 0.07 thick around 0.795 spans 0.76 to 0.83, so the roll rests on the flap, which ends
// at 0.765.
void blanket(cairo_t* pen) { line(pen, -0.125, 0.795, 0.125, 0.795, 0.07); }

}  // namespace

void survivor(cairo_t* pen, Part part, float x, float y, float height) {
  // In the order in which the parts are named.
  constexpr void (*kParts[])(cairo_t*) = {legs, boots, arms, coat, hood, pack, flap, blanket};
  cairo_save(pen);
  cairo_translate(pen, x, y);
  // The negative factor turns y upwards, and 0.83 narrows x, which thins upright strokes too. At
  // height 200 a shoulder at 0.15 and 0.72 lies 24.9 to the side and 144 up.
  cairo_scale(pen, height * 0.83, -height);  // from here up is up, and the head ends at 1
  // The number of `part` is the index, so a new part needs its function at the same place in the
  // table.
  kParts[static_cast<int>(part)](pen);
  cairo_restore(pen);
}

}  // namespace pictures::shapes
