/*
 * Paints the things that stand on single map cells and chooses which cell gets which. chooseThing
 * turns a ground, the ground beside it and a random number into a thing's number; paintThing turns
 * such a number into pictures, so both must count Kind and kAgain alike. A number below kKinds is
 * a Kind in its usual place, and one from kKinds on is a row of kAgain, the same kind moved and
 * shrunk. paintThing walks kPieces and runs each matching painter twice with one stamp, for autumn
 * and for winter. Painters measure in fractions of the square, with y growing downwards.
 */
#include "things.h"

#include <algorithm>
#include <cmath>

namespace world {
namespace {

using pictures::clamp01;
using pictures::mix;
using pictures::Noise;
using pictures::rgb;
using pictures::step;

// Two measures per pixel shape the hut: aside runs from -1 to 1 across it and up is the height
// above its foot. A stamp of size 0.48 gives a half width of 0.24, walls 0.163 high and a roof of
// 0.173 on top, which together fill the height of the painted box.
void paintHut(Canvas& canvas, const Stamp& stamp, const TreeColors& colors) {
  const float width = stamp.size * 0.5f, wall = stamp.size * 0.34f, roof = stamp.size * 0.36f;
  paintShadow(canvas, stamp.x + width * 0.3f, stamp.y, width * 1.15f, 0.45f);
  const Noise rough{stamp.seed};
  canvas.paint(stamp.x - width, stamp.y - wall - roof, stamp.x + width, stamp.y, [&](float x, float y) {
    const float aside = (x - stamp.x) / width, up = stamp.y - y;
    const float planks = 0.12f * rough.at(x * 16, y * 140);
    if (up < wall) {
      // The edge between the two faces stands left of the middle, so the narrower left face is the
      // light front with the door and the wider right one is darker and has the window.
      const bool isFront = aside < -0.15f;
      Color color = mix(colors.dark, colors.light, clamp01((isFront ? 0.55f : 0.25f) + planks));
      const bool isDoor = isFront && std::fabs(aside + 0.58f) < 0.12f && up < wall * 0.75f;
      const bool isWindow =
          !isFront && std::fabs(aside - 0.4f) < 0.13f && std::fabs(up - wall * 0.55f) < wall * 0.2f;
      if (isDoor || isWindow) color = rgb(0x1d1a18);
      // Alpha is set after door and window because rgb replaces the whole colour. The depth given
      // to edge is positive inside the outline and negative outside; here it passes zero just
      // short of aside 1, so the eaves stand out a little.
      color.a = canvas.edge(width * 0.92f * (1 - std::fabs(aside) * 1.02f) + 0.001f);
      return color;
    }
    // A pitched roof with a hole in it.
    const float rise = (up - wall) / roof, left = mix(-1.f, -0.55f, rise), right = mix(1.f, 0.62f, rise);
    Color color = mix(rgb(0x4a3c30), rgb(0x8b6f52), clamp01(0.5f + planks * 2 - rise * 0.2f));
    if (rough.at(x * 34 + 3, y * 34) > 0.42f) color = rgb(0x231d19);
    color = mix(color, colors.snow, colors.snow.a * 0.9f);
    // Measures to the nearer slope. The roof spans aside -1 to 1 at the eaves and -0.55 to 0.62 at
    // the top, so it ends in a flat ridge and not in a point.
    color.a = canvas.edge(std::min(aside - left, right - aside) * width);
    return color;
  });
}

void paintPylon(Canvas& canvas, const Stamp& stamp, const TreeColors& colors) {
  const float height = stamp.size;
  paintShadow(canvas, stamp.x, stamp.y, height * 0.16f, 0.35f);
  canvas.paint(
      stamp.x - height * 0.3f, stamp.y - height, stamp.x + height * 0.3f, stamp.y, [&](float x, float y) {
        // The legs lean inwards: half is 0.14 of the height at the foot and 0.01 at the top. As
        // aside has no sign, one leg and one brace are worked out and the other side mirrors them.
        const float up = (stamp.y - y) / height, half = height * 0.13f * (1.08f - up),
                    aside = std::fabs(x - stamp.x);
        // A zigzag that starts at the leg, reaches the middle at up 1/14 and is back at the leg at
        // 1/7, seven times over the height. With its mirror image it makes crossed braces.
        const float lattice = std::fabs(std::fmod(up * 7, 1.f) * 2 - 1) * half;
        float depth = height * 0.012f - std::min(std::fabs(aside - half), std::fabs(aside - lattice));
        // The arms reach 0.27 of the height to each side at the lower one and 0.13 at the upper.
        // The painted box ends at 0.3, so a longer arm would need a wider box.
        for (const float arm : {0.72f, 0.86f})
          if (std::fabs(up - arm) < 0.016f) depth = std::max(depth, height * (0.27f - (arm - 0.72f)) - aside);
        Color color = mix(colors.dark, colors.light, x < stamp.x ? 0.9f : 0.3f);
        color.a = canvas.edge(depth);
        return color;
      });
}

void paintTank(Canvas& canvas, const Stamp& stamp, const TreeColors& colors) {
  const float width = stamp.size * 0.5f, height = stamp.size * 0.3f;
  paintShadow(canvas, stamp.x + width * 0.2f, stamp.y, width * 1.2f, 0.5f);
  const Noise rust{stamp.seed};
  canvas.paint(
      stamp.x - width * 1.5f, stamp.y - height * 1.7f, stamp.x + width * 1.1f, stamp.y,
      [&](float x, float y) {
        const float aside = (x - stamp.x) / width, up = (stamp.y - y) / height;
        // The hull ends at aside 1 and at 1.15 heights, where the second term falls to zero. The
        // middle of the turret lies at that same height, so the two join without a gap.
        const float hull = std::min(1 - std::fabs(aside), std::min(up * 0.8f, 1 - up) + 0.15f) * width * 0.5f;
        const float turret =
            width * 0.42f - std::hypot(x - stamp.x - width * 0.1f, (stamp.y - height * 1.15f - y) * 1.7f);
        // The barrel climbs to the left, from 1.2 heights at the middle to about 1.37 at its
        // muzzle. Elsewhere -1 leaves the max below to hull and turret.
        const float barrel = aside < 0 && aside > -1.4f
                                 ? height * 0.07f - std::fabs(stamp.y - height * (1.2f - aside * 0.12f) - y)
                                 : -1;
        const float depth = std::max({hull, turret, barrel});
        const bool isTrack = up < 0.42f;
        Color color = mix(colors.dark, colors.light,
                          clamp01(0.45f + up * 0.3f - aside * 0.15f + 0.5f * rust.clouds(x * 60, y * 60, 2)));
        // Darker and lighter links alternate along the track. The box begins at aside -1.5, so
        // adding 9 keeps the argument of fmod from falling below zero, where its result would turn
        // negative as well.
        if (isTrack && turret < 0 && barrel < 0)
          color = color * (0.45f + 0.2f * (std::fmod(aside * 6 + 9, 1.f) > 0.5f));
        color = mix(color, colors.snow, colors.snow.a * step(0.75f, 1.2f, up));
        color.a = canvas.edge(depth);
        return color;
      });
}

// Moss, heather or ash: colours the ground and has no edge.
void paintPatch(Canvas& canvas, const Stamp& stamp, const TreeColors& colors) {
  const Noise rough{stamp.seed};
  canvas.paint(0, 0, 1, 1, [&](float x, float y) {
    // away is 1 at half the size to the left and right, but already at 1/1.3 of that above and
    // below, so the patch lies flat. One of size 1 in the middle of the square just reaches the
    // left and right sides.
    const float away = std::hypot(x - stamp.x, (y - stamp.y) * 1.3f) / (stamp.size * 0.5f);
    Color color = mix(colors.dark, colors.light, clamp01(0.5f + rough.clouds(x * 34, y * 44, 2)));
    // The first step tears the patch with noise, the second fades it out towards away 1, and the
    // last factor thins it in winter by as much as the snow covers.
    color.a = 0.62f * step(0.9f, 0.1f, away + 1.1f * rough.clouds(x * 9, y * 13, 4, 0.7f)) *
              step(1, 0.6f, away) * (1 - colors.snow.a);
    return color;
  });
}

void paintCrater(Canvas& canvas, const Stamp& stamp, const TreeColors& colors) {
  const Noise rough{stamp.seed};
  canvas.paint(0, 0, 1, 1, [&](float x, float y) {
    // away is 1 at half the size sideways and at a third of it up and down, before noise roughens
    // the rim.
    const float dx = (x - stamp.x) * 2 / stamp.size, dy = (y - stamp.y) * 3 / stamp.size;
    const float away = std::hypot(dx, dy) + 0.12f * rough.clouds(x * 18, y * 18, 3),
                slope = away < 0.62f ? 1 : -1;
    // The light comes from the upper left. Inside 0.62 the ground falls to the middle, so the wall
    // at the lower right is bright; beyond the crest the slope turns, and so does the sign, which
    // brightens the upper left.
    Color color = mix(colors.dark, colors.light,
                      clamp01(0.15f + 0.5f * step(0.2f, 0.62f, away) + slope * 0.4f * (dx * 0.6f + dy)));
    color.a = step(1, 0.72f, away);
    return color;
  });
}

// A tank on a brick shaft.
void paintWaterTower(Canvas& canvas, const Stamp& stamp, const TreeColors& colors) {
  const float height = stamp.size;
  const Noise rust{stamp.seed};
  paintShadow(canvas, stamp.x + height * 0.08f, stamp.y, height * 0.2f, 0.45f);
  canvas.paint(stamp.x - height * 0.2f, stamp.y - height, stamp.x + height * 0.2f, stamp.y,
               [&](float x, float y) {
                 // Shaft, tank and roof follow each other upwards. The roof starts at 0.13 * 1.3 =
                 // 0.169 of the height, a little wider than the tank's 0.15, and runs to a point
                 // at the top.
                 const float up = (stamp.y - y) / height, half = height * (up < 0.6f    ? 0.07f
                                                                           : up < 0.87f ? 0.15f
                                                                                        : (1 - up) * 1.3f);
                 // At the tip half shrinks to zero, so the lower bound keeps the division finite.
                 const float aside = (x - stamp.x) / std::max(half, 1e-3f);
                 Color color = mix(colors.dark, colors.light,
                                   clamp01(0.5f - aside * 0.45f + 0.5f * rust.clouds(x * 50, y * 14, 2)));
                 if (up > 0.87f) color = mix(color * 0.6f, colors.snow, colors.snow.a);
                 color.a = canvas.edge(half - std::fabs(x - stamp.x));
                 return color;
               });
}

// One material in two seasons; paintThing hands one half to each canvas.
struct Paints {
  TreeColors autumn, winter;
};
const Paints kFir{summer(0x142214, 0x6f8a4e), snowy(0x2c3c37, 0x64786c, 0.75f)},
    kBirch{summer(0x54300f, 0xd0983a), snowy(0x6e665c, 0x9f978c, 0.6f)},
    kAlder{summer(0x30341a, 0x9c9a46), snowy(0x736c62, 0xa8a196, 0.6f)},
    kStone{summer(0x403d38, 0xc0b9aa), snowy(0x5d6268, 0xb4babe)},
    kPlank{summer(0x3b3026, 0x9c8a6c), snowy(0x4b4640, 0x8b8478)},
    kIron{summer(0x2a2a28, 0x8c8a82), snowy(0x45484a, 0x898d8e, 0.3f)},
    kRust{summer(0x2c2a1c, 0x847048), snowy(0x45453c, 0x7c7868)},
    kBrick{summer(0x40241a, 0xb07650), snowy(0x40241a, 0xa87458)},
    kHeather{summer(0x5c2c1a, 0xb0602e), snowy(0x75695e, 0xa89c90)},
    kLichen{summer(0x8c9478, 0xd0d4b4), snowy(0x75695e, 0xa89c90)},
    kMoss{summer(0x39461f, 0x74823a), snowy(0x75695e, 0xa89c90)},
    kEarth{summer(0x1c1814, 0x9c8868), snowy(0x5a626c, 0xf0f2f4)},
    kReed{summer(0x5f5a2c, 0xd0b46c), snowy(0x8c846e, 0xc2b898, 0.25f)},
    kWater{summer(0x263c48, 0x7c9cac), {rgb(0xb4c6ce), rgb(0x8fa4b0), {0.72f, 0.8f, 0.84f, 0.4f}}};

// The order gives the numbers in the atlas. The 21 kinds and the 11 rows of kAgain take 32
// squares, which in tileset.cpp are 224 to 255, the last ones that a byte can name. One more kind
// or row needs a square freed elsewhere.
enum Kind {
  firs,
  fir,
  firPair,
  birches,
  birch,
  alders,
  boulders,
  crag,
  hut,
  hamlet,
  pylon,
  tank,
  snags,
  heather,
  lichen,
  moss,
  pond,
  reeds,
  crater,
  tower,
  scrub,
  kKinds
};

struct Piece {
  Kind of;
  Painter paint;
  // A reference, so it must name a constant that outlives the table, like those above.
  const Paints& paints;
  Stamp stamp;
};
// From the back to the front.
const Piece kPieces[] = {
    {firs, paintConifer, kFir, {0.5f, 0.56f, 0.52f, 3}},
    {firs, paintConifer, kFir, {0.24f, 0.68f, 0.46f, 4}},
    {firs, paintConifer, kFir, {0.7f, 0.76f, 0.48f, 5}},
    {firs, paintConifer, kFir, {0.42f, 0.9f, 0.5f, 6}},
    {fir, paintConifer, kFir, {0.36f, 0.7f, 0.54f, 7}},
    {firPair, paintConifer, kFir, {0.66f, 0.6f, 0.5f, 8}},
    {firPair, paintConifer, kFir, {0.48f, 0.82f, 0.38f, 9}},
    {birches, paintLeafTree, kBirch, {0.36f, 0.56f, 0.5f, 7}},
    {birches, paintLeafTree, kAlder, {0.68f, 0.68f, 0.46f, 8}},
    {birches, paintLeafTree, kBirch, {0.42f, 0.88f, 0.48f, 10}},
    {birch, paintLeafTree, kBirch, {0.6f, 0.66f, 0.54f, 9}},
    {alders, paintLeafTree, kAlder, {0.34f, 0.62f, 0.5f, 11}},
    {alders, paintBush, kAlder, {0.6f, 0.76f, 0.2f, 12}},
    {boulders, paintPatch, kLichen, {0.5f, 0.55f, 0.9f, 30}},
    {boulders, paintStone, kStone, {0.4f, 0.44f, 0.3f, 10}},
    {boulders, paintStone, kStone, {0.64f, 0.58f, 0.2f, 11}},
    {boulders, paintStone, kStone, {0.42f, 0.68f, 0.13f, 12}},
    {crag, paintPeak, kStone, {0.42f, 0.66f, 0.6f, 13}},
    {crag, paintPeak, kStone, {0.64f, 0.8f, 0.4f, 14}},
    {crag, paintStone, kStone, {0.3f, 0.82f, 0.12f, 15}},
    {hut, paintPatch, kMoss, {0.5f, 0.6f, 0.9f, 31}},
    {hut, paintHut, kPlank, {0.46f, 0.68f, 0.48f, 13}},
    {hamlet, paintLeafTree, kBirch, {0.72f, 0.48f, 0.44f, 16}},
    {hamlet, paintHut, kPlank, {0.3f, 0.5f, 0.38f, 14}},
    {hamlet, paintHut, kBrick, {0.6f, 0.84f, 0.42f, 15}},
    {pylon, paintPylon, kIron, {0.5f, 0.9f, 0.86f, 16}},
    {tank, paintPatch, kEarth, {0.52f, 0.6f, 0.7f, 32}},
    {tank, paintTank, kRust, {0.52f, 0.64f, 0.44f, 17}},
    {snags, paintDeadTree, kPlank, {0.38f, 0.68f, 0.56f, 18}},
    {snags, paintDeadTree, kPlank, {0.64f, 0.8f, 0.42f, 19}},
    {heather, paintPatch, kHeather, {0.5f, 0.5f, 1, 33}},
    {heather, paintBush, kHeather, {0.4f, 0.48f, 0.16f, 20}},
    {heather, paintBush, kHeather, {0.62f, 0.6f, 0.13f, 21}},
    {lichen, paintPatch, kLichen, {0.5f, 0.5f, 1, 34}},
    {moss, paintPatch, kMoss, {0.5f, 0.5f, 1, 35}},
    {pond, paintPatch, kMoss, {0.5f, 0.52f, 1, 36}},
    {pond, paintPuddle, kWater, {0.5f, 0.54f, 0.66f, 22}},
    {pond, paintReeds, kReed, {0.24f, 0.56f, 0.22f, 23}},
    {pond, paintReeds, kReed, {0.72f, 0.72f, 0.24f, 24}},
    {reeds, paintPatch, kMoss, {0.5f, 0.6f, 0.8f, 37}},
    {reeds, paintReeds, kReed, {0.52f, 0.5f, 0.3f, 25}},
    {reeds, paintReeds, kReed, {0.3f, 0.62f, 0.28f, 26}},
    {reeds, paintReeds, kReed, {0.72f, 0.66f, 0.3f, 27}},
    {reeds, paintReeds, kReed, {0.48f, 0.8f, 0.32f, 28}},
    {crater, paintCrater, kEarth, {0.5f, 0.5f, 0.86f, 38}},
    {tower, paintWaterTower, kBrick, {0.42f, 0.86f, 0.78f, 39}},
    {tower, paintBush, kAlder, {0.62f, 0.88f, 0.16f, 29}},
    {scrub, paintBush, kAlder, {0.36f, 0.44f, 0.24f, 40}},
    {scrub, paintBush, kBirch, {0.62f, 0.56f, 0.2f, 41}},
    {scrub, paintBush, kAlder, {0.44f, 0.7f, 0.18f, 42}},
};

// The commonest stand in a second place too, smaller, so that they don't stand in rows.
struct Again {
  Kind of;
  float x, y, size;  // how far aside, and how large beside the first
};
// A row's place counts on from kKinds: birches, the third row, is 21 + 2 = 23. A kind may go
// without a row, but a second row for the same kind would never be chosen.
const Again kAgain[] = {
    {firs, -0.13f, -0.14f, 0.7f},  {fir, 0.2f, -0.16f, 0.72f},   {birches, 0.12f, -0.12f, 0.72f},
    {birch, -0.26f, 0.2f, 0.8f},   {pond, 0.14f, -0.16f, 0.62f}, {boulders, 0.2f, 0.22f, 0.58f},
    {crag, -0.16f, -0.2f, 0.62f},  {heather, -0.2f, 0.2f, 0.6f}, {reeds, -0.14f, -0.2f, 0.68f},
    {moss, -0.18f, -0.21f, 0.58f}, {scrub, 0.17f, 0.17f, 0.66f},
};

using Shares = std::vector<std::pair<Kind, uint32_t>>;  // cells in a thousand
struct Scatter {
  Ground ground;
  Shares shares;
};
// The shares of a ground are tried in order and must stay within 1000 together, or the last ones
// are never reached. What is left over is the chance of an empty cell: grass sums to 265, which
// leaves 735.
const Scatter kOnOpenGround[] = {
    {Ground::grass,
     {{firs, 12},
      {fir, 10},
      {birches, 35},
      {birch, 25},
      {alders, 25},
      {scrub, 50},
      {moss, 70},
      {pond, 10},
      {boulders, 6},
      {hut, 5},
      {hamlet, 6},
      {pylon, 4},
      {tank, 2},
      {tower, 2},
      {crater, 3}}},
    {Ground::steppe,
     {{scrub, 30},
      {heather, 25},
      {moss, 25},
      {boulders, 14},
      {birch, 6},
      {snags, 10},
      {hut, 4},
      {pylon, 5},
      {tank, 4},
      {tower, 3},
      {crater, 6}}},
    {Ground::tundra,
     {{heather, 70},
      {lichen, 50},
      {moss, 60},
      {boulders, 36},
      {crag, 18},
      {pond, 16},
      {fir, 10},
      {firPair, 8},
      {snags, 8},
      {hut, 3},
      {pylon, 3},
      {tank, 2}}},
    {Ground::field,
     {{birch, 20}, {scrub, 40}, {hut, 14}, {hamlet, 18}, {pylon, 10}, {tower, 8}, {tank, 3}, {crater, 5}}},
    {Ground::sand, {{boulders, 30}, {snags, 10}}},
    {Ground::scorched, {{snags, 70}, {crater, 55}, {boulders, 20}, {hut, 8}, {pylon, 8}, {tank, 14}}},
};
// These lists replace the open ground's own and are not added to it, so grass beside conifers gets
// firs and scrub but no huts.
const Scatter kBeside[] = {
    {Ground::conifer, {{firs, 170}, {firPair, 130}, {fir, 120}, {scrub, 60}}},
    {Ground::mixed, {{birches, 190}, {alders, 100}, {birch, 100}, {fir, 40}, {scrub, 50}}},
    {Ground::redForest, {{snags, 400}}},
    {Ground::rock, {{crag, 300}, {boulders, 250}}},
    {Ground::swamp, {{reeds, 200}, {pond, 150}}},
    {Ground::water, {{reeds, 280}, {boulders, 80}, {alders, 60}}},
};

// Returns a pointer into the constant table, or null for a ground that has no row.
template <size_t kCount>
const Shares* sharesOf(const Scatter (&all)[kCount], Ground ground) {
  for (const Scatter& one : all)
    if (one.ground == ground) return &one.shares;
  return nullptr;
}

}  // namespace

// Walks down the shares with the last three digits of chance. For 30 on grass with no fringe, firs
// take 12 and leave 18, fir takes 10 and leaves 8, and 8 is below the 35 of birches.
int chooseThing(Ground ground, Ground beside, uint32_t chance) {
  const Shares* open = sharesOf(kOnOpenGround, ground);
  // The cell's own ground must be an open one; whatever lies beside it, a wood or a lake gets
  // nothing here.
  if (!open) return -1;
  const Shares* fringe = sharesOf(kBeside, beside);
  uint32_t left = chance % 1000;
  for (const auto& [kind, share] : fringe ? *fringe : *open) {
    if (left < share) {
      const auto again = std::ranges::find(kAgain, kind, &Again::of);
      // The digits above the thousand decide between the two places, so they don't depend on the
      // kind: 1030 gives birches in the second place, 23, and 2030 in the first, 3.
      return again != std::end(kAgain) && chance / 1000 % 2 ? kKinds + int(again - kAgain) : kind;
    }
    left -= share;
  }
  return -1;
}

bool paintThing(Canvas& autumn, Canvas& winter, int number) {
  // Squares behind the last thing are no error; paintSquare passes this answer on and the square
  // stays unpainted.
  if (number >= kKinds + int(std::size(kAgain))) return false;
  const Again place = number < kKinds ? Again{Kind(number), 0, 0, 1} : kAgain[number - kKinds];
  for (const Piece& piece : kPieces) {
    if (piece.of != place.of) continue;
    Stamp stamp = piece.stamp;
    // Shrinks the group about the middle of the square and then moves it. The second pond has its
    // puddle at x 0.5 + 0 + 0.14 = 0.64 and y 0.5 + 0.04 * 0.62 - 0.16 = 0.365, with size 0.66 *
    // 0.62 = 0.41.
    stamp.x = 0.5f + (stamp.x - 0.5f) * place.size + place.x;
    stamp.y = 0.5f + (stamp.y - 0.5f) * place.size + place.y;
    stamp.size *= place.size;
    piece.paint(autumn, stamp, piece.paints.autumn);
    piece.paint(winter, stamp, piece.paints.winter);
  }
  return true;
}

}  // namespace world
