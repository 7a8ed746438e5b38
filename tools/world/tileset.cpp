/*
 * Paints the atlases of the terrain, 16 by 16 squares in several sizes for autumn and winter. The
 * first row holds masks, the second whole grounds and roads, and from 32 on come the squares of
 * each ground by looks and variants, then the things. kFirst holds that layout, and the functions
 * in tileset and paintSquare both read it, one to find a number and the other to paint it. Square
 * scatters growths so that neighbours fit together at their sides. paintAtlases paints every
 * square once at full size and put shrinks it into each atlas.
 */
#include "tileset.h"

#include <algorithm>
#include <cmath>

#include "parallel.h"
#include "things.h"

namespace world {
namespace {

using pictures::clamp01;
using pictures::mix;
using pictures::Noise;
using pictures::rgb;
using pictures::step;

// Must be a multiple of every cell size, since put divides it without a remainder: 128 pixels in
// the largest atlas and 8 in the smallest.
constexpr int kMaster = 256;  // pixels of one painted square

// One square in autumn and in winter.
using Seasons = std::array<Canvas, 2>;

// Something that grows or lies on a ground, scattered as thickly as space allows or a few to the square.
struct Growth {
  Painter paint;
  // A mean and not a promise: the sides get their part of it, a fraction becomes a chance, and 999
  // in practice means until the tries run out.
  float count;        // in a square
  float least, most;  // kilometres high
  float space;        // between two, measured in their size
  TreeColors summer, winter;
  bool isShy = false;  // keeps off the sides, where squares repeat: for what catches the eye
};

struct Look {
  // Either 1 or 2, because a side's look is kept as one bit and stamps holds room for two.
  int looks;                      // of each side
  // Grounds with one look can vary here instead, as every variant has the same sides.
  int variants;                   // of each combination
  uint32_t summer[2], winter[2];  // the dark and the light of the bare ground
  float mottle, grain;            // how much broad stains and fine grain show
  std::vector<Growth> growths;
};

// The rows stand in the order of Ground, whose value is the index. The table is made on the first
// call, so kFirst can use it while the program's globals are still being set up.
const std::array<Look, kGrounds>& allLooks() {
  static const std::array<Look, kGrounds> looks = {{
      // grass: late autumn, straw over olive
      {2,
       1,
       {0x77783f, 0xb0a560},
       {0xc9d0d6, 0xe6ebee},
       0.9f,
       0.5f,
       {{paintTuft, 40, 0.08f, 0.15f, 0.4f, summer(0x5c5a2a, 0xe0cc84), snowy(0x8e8a78, 0xc9c3ae, 0.3f)},
        {paintBush, 1, 0.09f, 0.15f, 0.6f, summer(0x3f4622, 0x96924a), snowy(0x6d6a62, 0xa5a198, 0.7f)},
        {paintStone, 2, 0.03f, 0.05f, 1, summer(0x6f6b62, 0xbab3a4), snowy(0x7d8288, 0xb4babe)}}},
      // steppe: feather grass
      {2,
       1,
       {0xb89e6a, 0xdac28c},
       {0xcfd3d4, 0xebecea},
       0.8f,
       0.5f,
       {{paintTuft, 40, 0.08f, 0.16f, 0.4f, summer(0x8a6c38, 0xfaeabc), snowy(0xa89c80, 0xd8ccb0, 0.25f)},
        {paintBush, 3, 0.04f, 0.06f, 1, summer(0x8a7444, 0xc2a86c), snowy(0x7d766a, 0xb4ab9a, 0.6f)}}},
      // tundra: moss, dwarf birch and stones
      {2,
       1,
       {0x686a44, 0xa09a6c},
       {0xcad3da, 0xe9eef2},
       1.1f,
       0.7f,
       {{paintStone, 3, 0.04f, 0.11f, 1, summer(0x6f6b62, 0xc0b9aa), snowy(0x7d8288, 0xb4babe)},
        {paintBush, 2, 0.07f, 0.13f, 0.6f, summer(0x5c3a20, 0xa07040), snowy(0x75695e, 0xa89c90, 0.6f)},
        {paintBush, 5, 0.06f, 0.12f, 0.6f, summer(0x4c5230, 0x8c9058), snowy(0x75695e, 0xa89c90, 0.6f)},
        {paintTuft, 22, 0.06f, 0.11f, 0.5f, summer(0x75663c, 0xc2b078), snowy(0x8e8a78, 0xc9c3ae, 0.3f)}}},
      // field: old furrows
      {1, 4, {0x93794c, 0xbda56a}, {0xc6ccd1, 0xe8ecee}, 0.5f, 0.4f, {}},
      // conifer
      {2,
       1,
       {0x1e2818, 0x40482a},
       {0xb6c2ca, 0xd9e1e6},
       0.7f,
       0.5f,
       {{paintConifer, 0.4f, 0.36f, 0.5f, 0.74f, summer(0x40381a, 0xa8994a), snowy(0x4e524a, 0x8c907c, 0.6f),
         true},
        {paintConifer, 999, 0.34f, 0.6f, 0.74f, summer(0x142214, 0x6f8a4e),
         snowy(0x2c3c37, 0x64786c, 0.75f)}}},
      // mixed: the last leaves between the firs
      {2,
       1,
       {0x3c3820, 0x6a5c32},
       {0xbac3c9, 0xdbe1e5},
       0.7f,
       0.5f,
       {{paintConifer, 1, 0.42f, 0.56f, 0.4f, summer(0x172616, 0x66824a), snowy(0x2f3f39, 0x677a6e, 0.75f),
         true},
        {paintLeafTree, 5, 0.36f, 0.52f, 0.68f, summer(0x54300f, 0xd0983a), snowy(0x6e665c, 0x9f978c, 0.6f)},
        {paintLeafTree, 999, 0.32f, 0.5f, 0.68f, summer(0x30341a, 0x9c9a46),
         snowy(0x736c62, 0xa8a196, 0.6f)}}},
      // swamp
      {1,
       16,
       {0x5e6042, 0x86845a},
       {0xbcc6cb, 0xdce3e6},
       1,
       0.6f,
       {{paintPuddle,
         4,
         0.18f,
         0.46f,
         0.7f,
         summer(0x33464c, 0x8ba2a2),
         {rgb(0xb4c6ce), rgb(0x9fb2bc), {0.72f, 0.8f, 0.84f, 0.55f}},
         true},
        {paintReeds, 12, 0.13f, 0.22f, 0.5f, summer(0x5f5a34, 0xb89f60), snowy(0x8c846e, 0xc2b898, 0.25f)},
        {paintDeadTree, 1, 0.24f, 0.36f, 0.3f, summer(0x4c463c, 0x9c9280), snowy(0x5d5a55, 0x97928a), true}}},
      // rock: bare hills
      {1,
       16,
       {0x5c5848, 0x868066},
       {0xbfc7cd, 0xe0e5e8},
       0.9f,
       0.7f,
       {{paintPeak, 2, 0.4f, 0.86f, 0.5f, summer(0x38332e, 0xc8ba9a), snowy(0x5a6068, 0xc6ccd0, 0.7f), true},
        {paintPeak, 5, 0.2f, 0.4f, 0.5f, summer(0x46403a, 0xa0967a), snowy(0x6a7078, 0xc6ccd0, 0.7f)},
        {paintStone, 8, 0.03f, 0.05f, 0.9f, summer(0x655e54, 0xb5ab98), snowy(0x7d8288, 0xb4babe)}}},
      // peak: snow that stays
      {1,
       16,
       {0xa8aaa8, 0xd2d3cf},
       {0xd0d8de, 0xf0f3f5},
       0.7f,
       0.5f,
       {{paintPeak, 2, 0.4f, 0.86f, 0.5f, snowy(0x4a4e56, 0xc4c0b4, 1), snowy(0x7a828a, 0xd0d6da, 1), true},
        {paintPeak, 5, 0.2f, 0.4f, 0.5f, snowy(0x4a4e56, 0xc4c0b4, 1), snowy(0x7a828a, 0xd0d6da, 1)}}},
      // sand and shingle
      {1,
       6,
       {0xa8946a, 0xccb888},
       {0xc8cdce, 0xe4e6e4},
       0.5f,
       0.6f,
       {{paintStone, 7, 0.018f, 0.04f, 1, summer(0x8c8068, 0xd6cab0), snowy(0x8a8c8a, 0xc4c6c2)}}},
      // water; ice in winter
      {1, 6, {0x36566a, 0x47697c}, {0x9db4c2, 0xb9ccd7}, 0.7f, 0.1f, {}},
      // scorched
      {2,
       1,
       {0x6a6254, 0x8f8672},
       {0xacaeb0, 0xcbccca},
       1,
       0.8f,
       {{paintDeadTree, 2, 0.2f, 0.34f, 1, summer(0x2d2825, 0x766a60), snowy(0x3a3836, 0x807a74, 0.5f)},
        {paintStone, 8, 0.025f, 0.05f, 0.9f, summer(0x4f4742, 0xa69a8e), snowy(0x66645f, 0xa8a6a0)}}},
      // dead marsh
      {1,
       16,
       {0x5d4238, 0x84604a},
       {0xa8a4a2, 0xc8c5c1},
       1,
       0.6f,
       {{paintPuddle,
         4,
         0.18f,
         0.42f,
         0.8f,
         summer(0x474a2a, 0x9fa455),
         {rgb(0xb2b886), rgb(0x8e9468), {0.75f, 0.77f, 0.62f, 0.4f}},
         true},
        {paintDeadTree, 3, 0.22f, 0.36f, 0.6f, summer(0x33261f, 0x84705e), snowy(0x4a423c, 0x8c8278, 0.5f)}}},
      // red forest
      {2,
       1,
       {0x5f4030, 0x7e563e},
       {0xb2aeac, 0xd0cdca},
       0.8f,
       0.6f,
       {{paintConifer, 12, 0.36f, 0.54f, 0.7f, summer(0x3c1a10, 0xb8683a), snowy(0x5c3426, 0xa86a4c, 0.6f)},
        {paintDeadTree, 999, 0.3f, 0.44f, 0.5f, summer(0x3c2a20, 0x98806c),
         snowy(0x4f4640, 0x938a82, 0.5f)}}},
  }};
  return looks;
}

// Each of the four sides chooses its look freely: two looks and one variant make 2 * 2 * 2 * 2 =
// 16 squares, one look and 16 variants also 16.
int squaresOf(const Look& look) { return look.looks * look.looks * look.looks * look.looks * look.variants; }

// Where the squares of each ground begin; small things follow the last.
std::array<int, kGrounds + 1> firstSquares() {
  std::array<int, kGrounds + 1> first{};
  // Leaves the first two rows to masks, whole grounds and roads.
  int next = 32;
  for (int i = 0; i < kGrounds; ++i) first[i] = next, next += squaresOf(allLooks()[i]);
  first[kGrounds] = next;
  return first;
}
// By the table above the grounds begin at 32, 48, 64, 80, 84 and so on, and the things at 224. A
// look or variant more moves everything behind it, and past 255 a square no longer fits the byte
// in the cell's code.
const std::array<int, kGrounds + 1> kFirst = firstSquares();

// ------------------------------------------------------------------------------------------------ squares

// One square of a ground. What crosses a side belongs to the side's look, so that both neighbours paint the
// same.
class Square {
 public:
  // sides has one bit for each side, from north in bit 0 clockwise to west in bit 3. inner_ mixes
  // in sides and variant, so the middles differ while whatever touches a side depends on seed and
  // that side's look.
  Square(const Look& look, uint32_t seed, int sides, int variant) : look_(look), seed_(seed) {
    for (int i = 0; i < 4; ++i) sides_[i] = sides >> i & 1;
    inner_ = seed * 977 + sides * 37 + variant * 7919 + 5;
  }

  // The same square in autumn and in winter.
  void paint(Seasons& seasons, bool isFurrowed) const {
    auto& [autumn, winter] = seasons;
    const Color dark = rgb(look_.summer[0]), light = rgb(look_.summer[1]);
    const Color snowDark = rgb(look_.winter[0]), snowLight = rgb(look_.winter[1]);
    for (int y = 0; y < autumn.size(); ++y)
      for (int x = 0; x < autumn.size(); ++x) {
        const float fx = (x + 0.5f) / autumn.size(), fy = (y + 0.5f) / autumn.size();
        // Broad stains and fine grain move the tone around the middle between dark and light. Both
        // seasons share it, so the pattern stays put under the snow.
        float tone =
            0.5f + look_.mottle * 0.55f * weave(fx, fy, 5, 3) + look_.grain * 0.3f * weave(fx, fy, 38, 1);
        // Fourteen whole waves fit the height, so the furrows at the lower side meet those of the
        // next square; the bend comes from weave, which agrees there too.
        if (isFurrowed) tone += 0.28f * std::sin((fy * 14 + 0.4f * weave(fx, fy, 4, 1)) * 6.2832f);
        autumn.at(x, y) = mix(dark, light, clamp01(tone));
        winter.at(x, y) = mix(snowDark, snowLight, clamp01(tone));
        autumn.at(x, y).a = winter.at(x, y).a = 1;
      }
    std::vector<std::pair<Stamp, int>> all = stamps();
    // What stands lower in the picture is nearer and has to cover what is behind it. The stable
    // sort keeps the order of stamps for equal y.
    std::stable_sort(all.begin(), all.end(),
                     [](const auto& a, const auto& b) { return a.first.y < b.first.y; });
    for (const auto& [stamp, index] : all) {
      const Growth& growth = look_.growths[index];
      growth.paint(autumn, stamp, growth.summer);
      growth.paint(winter, stamp, growth.winter);
    }
  }

 private:
  struct Rooted {
    Stamp stamp;
    int growth;
  };
  enum Source {
    kCorner,
    kAcross,
    kDown,
    kInner
  };  // what lies over a corner, over a northern side, over a western one

  // Noise that is the same on both sides of each border.
  float weave(float x, float y, float scale, int layers) const {
    float sum = 0, power = 0;
    // Each part of the noise has its own seed by source and is measured from its own corner or
    // side, not from the square. That way two squares which share a side ask for the same values
    // there.
    const auto add = [&](float weight, uint32_t source, float dx, float dy) {
      if (weight <= 0.001f) return;
      sum += weight * Noise{seed_ * 131 + source * 17 + static_cast<uint32_t>(scale)}.clouds(
                          dx * scale + 100, dy * scale + 100, layers);
      power += weight * weight;
    };
    const auto near = [](float distance, float reach) { return step(reach, 0, std::fabs(distance)); };
    // Takes a side's noise away towards its ends, where the corners rule. Without it the look of a
    // western side would show along the northern border, where the square above may have another.
    const auto off = [](float at) { return step(0, 0.2f, std::min(at, 1 - at)); };
    // All corners share source 1, so the four squares around a corner agree whatever their looks.
    for (int cx = 0; cx < 2; ++cx)
      for (int cy = 0; cy < 2; ++cy) add(near(std::hypot(x - cx, y - cy), 0.24f), 1, x - cx, y - cy);
    add(near(y, 0.22f) * off(x), 2 + sides_[0], x, y);
    // y - 1 measures from the southern side. At y 1 it gives 0, just what the square below uses at
    // its northern side.
    add(near(1 - y, 0.22f) * off(x), 2 + sides_[2], x, y - 1);
    add(near(x, 0.22f) * off(y), 4 + sides_[3], x, y);
    add(near(1 - x, 0.22f) * off(y), 4 + sides_[1], x - 1, y);
    // The middle has no weight on the border itself, so inner_ can't upset the match.
    add(step(0, 0.24f, std::min({x, y, 1 - x, 1 - y})), inner_, x, y);
    // Dividing by the root of the squared weights keeps the contrast even where several parts
    // overlap. The lower bound stops a tiny sum of weights from being blown up.
    return sum / std::sqrt(std::max(power, 0.05f));
  }

  // The ground that a stamp covers, shadow and all.
  struct Box {
    float left, top, right, bottom;
  };
  // A flat stamp lies around its point. An upright one reaches 0.98 of its size above its foot,
  // and farther to the right than to the left.
  static Box boxOf(const Stamp& s) {
    if (s.isFlat) return {s.x - s.size * 0.6f, s.y - s.size * 0.5f, s.x + s.size * 0.6f, s.y + s.size * 0.5f};
    return {s.x - s.size * 0.45f, s.y - s.size * 0.98f, s.x + s.size * 0.55f, s.y + s.size * 0.14f};
  }
  // Sorts a stamp by the borders that its box crosses, so it has one source at most. One that
  // crosses a border which its source doesn't cover is refused, as the neighbour wouldn't paint
  // its other half.
  static bool fits(Source source, const Stamp& stamp) {
    const Box box = boxOf(stamp);
    const bool crossesNorth = box.top < 0 && box.bottom > 0, crossesWest = box.left < 0 && box.right > 0;
    const bool staysAcross = box.left > 0 && box.right<1, staysDown = box.top> 0 && box.bottom < 1;
    switch (source) {
      case kCorner:
        return crossesNorth && crossesWest;
      case kAcross:
        return crossesNorth && staysAcross;
      case kDown:
        return crossesWest && staysDown;
      default:
        return staysAcross && staysDown;
    }
  }

  using Crowd = std::vector<Rooted>;
  static void shift(Crowd& to, const Crowd& from, float x, float y) {
    for (Rooted item : from) item.stamp.x += x, item.stamp.y += y, to.push_back(item);
  }

  // Scatters what fits the place among what already stands around it.
  Crowd scatter(Source source, uint32_t seed, const Crowd& around) const {
    Crowd crowd;
    // The dice depend on the ground and on the seed of the source, not on the square. Every square
    // that asks for the same side gets the same stamps, as long as around is the same too.
    Dice dice(seed_ * 7 + seed);
    for (int growth = 0; growth < static_cast<int>(look_.growths.size()); ++growth) {
      const Growth& kind = look_.growths[growth];
      // Corners and sides appear again in many squares, so a striking thing there would show the
      // grid.
      if (kind.isShy && source != kInner) continue;
      // Each source gets its part of the square, by how much ground a stamp covers.
      const float size = (kind.least + kind.most) / 2, across = size, down = size * 1.12f;
      // The four shares add up to 1. Firs from 0.34 to 0.6 high have across 0.47 and down 0.53,
      // which gives the corner 0.25, a northern side 0.28, a western side 0.22 and the middle
      // 0.25.
      const float share = (source == kCorner || source == kDown ? across : 1 - across) *
                          (source == kCorner || source == kAcross ? down : 1 - down);
      const float wanted = kind.count * (kind.isShy ? 1 : share);
      // The fraction is a chance for one more: 2.3 places two, and a third in three cases out of
      // ten.
      const int count = static_cast<int>(wanted) + (dice.unit() < wanted - std::floor(wanted));
      int placed = 0;
      // The limit ends the search when the place is full. It counts for one growth, so those
      // listed first choose their ground first.
      for (int tries = 0; tries < 900 && placed < count; ++tries) {
        Stamp stamp;
        stamp.size = dice.between(kind.least, kind.most);
        const float low = source == kInner ? 0 : -0.6f;
        // A stamp over a corner or side may have its foot on either side of the border, so those
        // draws begin below zero; fits drops the ones that don't cross.
        stamp.x = source == kInner || source == kAcross ? dice.unit() : dice.between(low, 0.6f);
        stamp.y = source == kInner || source == kDown ? dice.unit() : dice.between(low, 0.6f);
        stamp.seed = dice.next();
        stamp.isFlat = kind.paint == paintPuddle;
        if (!fits(source, stamp)) continue;
        // Two stamps need the mean of their own spaces. Firs of 0.5 and 0.4 with space 0.74 give
        // (0.37 + 0.296) / 2 = 0.333 side by side, but 0.222 one behind the other, as depth counts
        // one and a half times.
        const auto isFree = [&](const Rooted& other) {
          const float least =
              (stamp.size * kind.space + other.stamp.size * look_.growths[other.growth].space) / 2;
          return std::hypot(other.stamp.x - stamp.x, (other.stamp.y - stamp.y) * 1.5f) >= least;
        };
        if (!std::all_of(around.begin(), around.end(), isFree) ||
            !std::all_of(crowd.begin(), crowd.end(), isFree))
          continue;
        crowd.push_back({stamp, growth});
        ++placed;
      }
    }
    return crowd;
  }

  // Goes from what most squares share to what is the square's own: corners, western sides,
  // northern sides, middle. Each step keeps clear of the earlier ones, and up to the middle no
  // step may look at this square's sides when it scatters, or neighbours would disagree.
  std::vector<std::pair<Stamp, int>> stamps() const {
    const Crowd corner = scatter(kCorner, 1, {});
    Crowd corners;
    // One crowd serves all four corners, moved by whole squares.
    for (int x = 0; x < 2; ++x)
      for (int y = 0; y < 2; ++y) shift(corners, corner, static_cast<float>(x), static_cast<float>(y));
    // Every look of a western side keeps clear of the corners, every look of a northern one of all western
    // ones.
    Crowd down[2], west;
    // Both looks are made, even the one this square lacks, because a northern side must suit every
    // square that can lie next to it. y -1 stands for the square above, into which its stamps
    // reach.
    for (int look = 0; look < look_.looks; ++look) {
      down[look] = scatter(kDown, 10 + look, corners);
      for (int x = 0; x < 2; ++x)
        for (int y = -1; y < 1; ++y) shift(west, down[look], static_cast<float>(x), static_cast<float>(y));
    }
    Crowd clear = west;
    shift(clear, corners, 0, 0);
    Crowd all = corners;
    for (int y = 0; y < 2; ++y)
      shift(all, scatter(kAcross, 20 + sides_[y * 2], clear), 0, static_cast<float>(y));
    shift(all, down[sides_[3]], 0, 0);
    // The eastern side is the western one of the next square, moved right by 1.
    shift(all, down[sides_[1]], 1, 0);
    // The middle comes last and may use the sides really chosen, since nothing of it crosses a
    // border.
    const Crowd inner = scatter(kInner, inner_, all);
    shift(all, inner, 0, 0);
    std::vector<std::pair<Stamp, int>> result;
    for (const Rooted& item : all) result.emplace_back(item.stamp, item.growth);
    return result;
  }

  const Look& look_;
  uint32_t seed_, inner_;
  int sides_[4];  // north, east, south, west
};

// ------------------------------------------------------------------------------------------------ masks

// How far inside the covered part a point lies. Variants differ in the middle only: at the sides all agree,
// and a border always crosses a side half way.
float maskDepth(int mask, float x, float y, int variant, float line) {
  // Zero near the sides and full from 0.3 inwards. It scales the bend, so borders and lines leave
  // the square exactly where the next one takes them up.
  const float calm = step(0.04f, 0.3f, std::min(std::min(x, 1 - x), std::min(y, 1 - y)));
  const Noise rough{static_cast<uint32_t>(900 + variant * 7 + mask % 6)};
  // Relies on the order of Mask: areas first, then strokes and ends from kNorthSouth on.
  const bool isLine = mask >= tileset::kNorthSouth;
  // A line bends gently, or it would branch.
  const float bend = calm * (isLine ? 0.36f * rough.at(x * 1.2f + 9.3f, y * 1.2f + 0.4f)
                                    : 0.62f * rough.clouds(x * 2.2f + 9, y * 2.2f, 4));
  const float round = isLine ? 1.2f : 1.4f;
  // A rounded corner between a slanted line and a circle. On a side one distance is zero and the
  // result is the other one, so the border meets the side at 0.5 for either value of round.
  const auto corner = [&](float dx, float dy) {
    return std::pow(std::pow(dx, round) + std::pow(dy, round), 1 / round);
  };
  // Positive within line of the curve on both sides of it.
  const auto stroke = [&](float away) { return line - std::fabs(away + bend); };
  // Up to 0.45 from its side this is a plain stroke; beyond that the distance to the last point
  // counts, which gives a round end near the middle.
  const auto end = [&](float across, float along) {
    return line - std::hypot(across + bend, std::max(0.f, along - 0.45f));
  };
  switch (mask) {
    case tileset::kNorthWest:
      return 0.5f - corner(x, y) + bend;
    case tileset::kNorthEast:
      return 0.5f - corner(1 - x, y) + bend;
    case tileset::kSouthWest:
      return 0.5f - corner(x, 1 - y) + bend;
    case tileset::kSouthEast:
      return 0.5f - corner(1 - x, 1 - y) + bend;
    case tileset::kNorthHalf:
      return 0.5f - y + bend;
    case tileset::kWestHalf:
      return 0.5f - x + bend;
    case tileset::kNorthSouth:
      return stroke(x - 0.5f);
    case tileset::kEastWest:
      return stroke(y - 0.5f);
    case tileset::kNorthToEast:
      return stroke(corner(1 - x, y) - 0.5f);
    case tileset::kEastToSouth:
      return stroke(corner(1 - x, 1 - y) - 0.5f);
    case tileset::kSouthToWest:
      return stroke(corner(x, 1 - y) - 0.5f);
    case tileset::kWestToNorth:
      return stroke(corner(x, y) - 0.5f);
    case tileset::kNorthEnd:
      return end(x - 0.5f, y);
    case tileset::kEastEnd:
      return end(y - 0.5f, 1 - x);
    case tileset::kSouthEnd:
      return end(x - 0.5f, 1 - y);
    default:
      return end(y - 0.5f, x);
  }
}

// Half the width of roads and streams: the smaller the atlas, the farther the eye and the wider the line.
float lineWidth(int size) {
  // The width also applies at the sides, so strokes in one atlas must all use the same one to
  // meet.
  switch (size) {
    case 2048:
      return 0.085f;
    case 1024:
      return 0.095f;
    case 512:
      return 0.11f;
    case 256:
      return 0.17f;
    default:
      return 0.3f;
  }
}

void paintMasks(Atlas& atlas) {
  // A cell holds four variants in quarters, two by two. Small cells take more samples per pixel:
  // at size 128 a cell has 8 pixels, a quarter 4, and fine is 8, so 64 samples are averaged; from
  // 64 pixels a cell one is enough.
  const int cell = atlas.size / 16, half = cell / 2, fine = std::max(1, 64 / cell);
  // The edge is at least about a pixel wide: a quarter of 4 pixels gives 0.7 / 4 = 0.175, while
  // one of 64 pixels takes the lower bound of 0.035.
  const float soft = std::max(0.035f, 0.7f / static_cast<float>(half)), line = lineWidth(atlas.size);
  for (int mask = 0; mask < 16; ++mask)
    for (int variant = 0; variant < 4; ++variant)
      for (int y = 0; y < half; ++y)
        for (int x = 0; x < half; ++x) {
          float sum = 0;
          for (int sy = 0; sy < fine; ++sy)
            for (int sx = 0; sx < fine; ++sx) {
              const float fx = (x + (sx + 0.5f) / fine) / half, fy = (y + (sy + 0.5f) / fine) / half;
              sum += step(-soft, soft, maskDepth(mask, fx, fy, variant, line));
            }
          // The mask gives the column in the first row of the atlas, and the variant gives the
          // quarter: 0 and 1 above, 2 and 3 below. paintSquare leaves that row alone.
          uint8_t* pixel = &atlas.pixels[(size_t(variant / 2 * half + y) * atlas.size + mask * cell +
                                          variant % 2 * half + x) *
                                         4];
          pixel[0] = pixel[1] = pixel[2] = static_cast<uint8_t>(std::lround(255 * sum / (fine * fine)));
          pixel[3] = 255;
        }
}

// ------------------------------------------------------------------------------------------------ the rest

// A trodden track: dust in autumn, brown slush in winter.
void paintRoad(Canvas& canvas, bool isWinter) {
  const Noise rough{71, 12, 12}, grit{72, 64, 64};
  const Color dark = rgb(isWinter ? 0x75695a : 0x94825e), light = rgb(isWinter ? 0x978a78 : 0xdccca4);
  for (int y = 0; y < canvas.size(); ++y)
    for (int x = 0; x < canvas.size(); ++x) {
      const float fx = (x + 0.5f) / canvas.size(), fy = (y + 0.5f) / canvas.size();
      canvas.at(x, y) =
          mix(dark, light,
              clamp01(0.5f + 0.6f * rough.clouds(fx * 12, fy * 12, 2) + 0.3f * grit.at(fx * 64, fy * 64)));
      canvas.at(x, y).a = 1;
    }
}

// Shrinks a canvas into its square by averaging blocks: a cell of 128 pixels takes 2 by 2 of the
// canvas, one of 8 takes 32 by 32.
void put(Atlas& atlas, int square, const Canvas& canvas) {
  const int cell = atlas.size / 16, fine = canvas.size() / cell;
  for (int y = 0; y < cell; ++y)
    for (int x = 0; x < cell; ++x) {
      Color sum{0, 0, 0, 0};
      for (int sy = 0; sy < fine; ++sy)
        for (int sx = 0; sx < fine; ++sx) {
          const Color& c = canvas.at(x * fine + sx, y * fine + sy);
          // Colours are weighted by alpha, or the empty pixels around a thing would tint its edge.
          // One opaque pixel among three clear ones keeps its full colour and gets an alpha of a
          // quarter, 64.
          sum.r += c.r * c.a, sum.g += c.g * c.a, sum.b += c.b * c.a, sum.a += c.a;
        }
      uint8_t* pixel =
          &atlas.pixels[(size_t(square / 16 * cell + y) * atlas.size + square % 16 * cell + x) * 4];
      // Keeps the division finite where the whole block is empty.
      const float cover = std::max(sum.a, 1e-4f);
      const auto byte = [&](float value) {
        return static_cast<uint8_t>(std::lround(255 * clamp01(value / cover)));
      };
      pixel[0] = byte(sum.r), pixel[1] = byte(sum.g), pixel[2] = byte(sum.b);
      pixel[3] = static_cast<uint8_t>(std::lround(255 * clamp01(sum.a / static_cast<float>(fine * fine))));
    }
}

// Paints one square of the atlas; false when nothing belongs there.
bool paintSquare(Seasons& seasons, int square) {
  const auto paintGround = [&](int ground, int sides, int variant) {
    Square(allLooks()[ground], static_cast<uint32_t>(ground + 1), sides, variant)
        .paint(seasons, ground == static_cast<int>(Ground::field));
  };
  // The first row belongs to paintMasks, and false makes sure that nothing is put over it.
  if (square < 16) return false;
  // The second row shows each ground with look 0 on all sides; the squares left in it after the
  // grounds are road.
  if (square < 16 + kGrounds) return paintGround(square - 16, 0, 0), true;
  if (square < 32) return paintRoad(seasons[0], false), paintRoad(seasons[1], true), true;
  for (int ground = 0; ground < kGrounds; ++ground)
    if (square < kFirst[ground + 1]) {
      const Look& look = allLooks()[ground];
      // Undoes tileset::square. Square 53 lies in steppe, which begins at 48, so at is 5: bits 0
      // and 2, the second look in the north and south. With one look the whole of at is the
      // variant.
      const int at = square - kFirst[ground];
      return paintGround(ground, look.looks > 1 ? at / look.variants : 0, at % look.variants), true;
    }
  // What lies behind the last ground is a thing's number, counted from 0 as chooseThing does.
  return paintThing(seasons[0], seasons[1], square - kFirst[kGrounds]);
}

}  // namespace

namespace tileset {

int looks(Ground ground) { return allLooks()[static_cast<int>(ground)].looks; }

// The sides choose a block of variants and chance one within it. Field begins at 80 and has 4
// variants, so a chance of 7 gives 83; sides are ignored for a ground with one look.
int square(Ground ground, int sides, uint32_t chance) {
  const int at = static_cast<int>(ground);
  const Look& look = allLooks()[at];
  return kFirst[at] + (look.looks > 1 ? sides : 0) * look.variants + static_cast<int>(chance % look.variants);
}

// Moves a thing's number behind the grounds and passes -1 on for none.
int decoration(Ground ground, Ground beside, uint32_t chance) {
  const int thing = chooseThing(ground, beside, chance);
  return thing < 0 ? -1 : kFirst[kGrounds] + thing;
}

}  // namespace tileset

// The first list is autumn and the second winter, each from 2048 pixels down to 128.
std::array<std::vector<Atlas>, 2> paintAtlases() {
  std::array<std::vector<Atlas>, 2> seasons;
  for (std::vector<Atlas>& atlases : seasons)
    for (int size = 2048; size >= 128; size /= 2)
      atlases.push_back({size, std::vector<uint8_t>(size_t(size) * size * 4)});
  parallel(256, [&](int square) {
    // Every job has its own canvases and writes to its own square, so the jobs need no lock.
    // Squares that aren't painted keep the zeros from above.
    Seasons canvases{Canvas(kMaster), Canvas(kMaster)};
    if (!paintSquare(canvases, square)) return;
    for (int season = 0; season < 2; ++season)
      for (Atlas& atlas : seasons[season]) put(atlas, square, canvases[season]);
  });
  parallel(static_cast<int>(seasons[0].size()), [&](int i) {
    // Masks are the same in both seasons but are drawn anew for each size, not shrunk, because the
    // width of lines depends on it.
    for (std::vector<Atlas>& atlases : seasons) paintMasks(atlases[i]);
  });
  return seasons;
}

}  // namespace world
