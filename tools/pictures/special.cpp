/*
 * Draws single objects and signs that need no scene, each from its recipe alone: cloth, painted
 * letters, bars, rope, a wheel, festive things. Most begin as a cairo path that becomes a Mask;
 * the mask then cuts a ground, takes a flat colour, or goes through material3d() to gain relief.
 * Others compute each pixel's colour and opacity directly. Layers go down from back to front on an
 * empty Picture, as a rule shadow and ink before the thing itself. Several draw at kFine times the
 * size asked for and shrink the result as their last step.
 */
#include "special.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "emblem.h"
#include "grounds.h"
#include "icons.h"
#include "lettering.h"
#include "noise.h"

namespace pictures {
namespace {

// How many times larger than asked some pictures are drawn, to smooth their edges when they
// shrink. Distances given in plain pixels there, such as a blur of 5, come out half as large.
constexpr int kFine = 2;

// Outline and relief are turned down for thin shapes such as frames and spokes. The callers that
// pass no shadow lay a rim or a frame directly onto what it borders.
Picture material3d(const Mask& shape, std::string_view paints, uint32_t seed, float outline = 1,
                   float relief = 1, bool hasShadow = true) {
  Solid look;
  look.paints = materials(paints);
  look.seed = seed, look.outline = outline, look.relief = relief, look.hasShadow = hasShadow;
  return solid(shape, look);
}

}  // namespace

Picture drawFlag(const Recipe& recipe) {
  const int width = recipe.width * kFine, height = recipe.height * kFine;
  const float w = float(width), h = float(height);
  // Worn cloth on a round badge; bands= colours, upright= side by side, with= icons, bars and discs on it.
  const std::vector<const Material*> bands = materials(recipe.text("bands", "white"));
  const Mask disc = drawn(width, height, [&](cairo_t* pen) {
    // An angle of 7 is a little more than the full turn of 6.28, so the circle overlaps itself and
    // has no gap, which matters most where it is stroked.
    cairo_arc(pen, w / 2, h / 2, w * 0.44, 0, 7);
    cairo_fill(pen);
  });
  Picture cloth = ground("pale_cloth", width, height, recipe.seed, 300);
  const bool isUpright = recipe.flag("upright");
  cloth.shade([&](int x, int y, Color c) {
    // Only bands that lie across take on this wave; upright ones keep straight borders.
    const float wave = std::sin(float(x) / w * 7 + float(y) / h * 2) * 0.012f;
    const float at = isUpright ? float(x) / w : float(y) / h + wave;
    // Bands share the span from 0.06 to 0.94, which is that of the disc with its radius of 0.44.
    // With three bands, 0.5 gives 0.44 / 0.88 * 3 = 1.5 and so the second. The clamp catches
    // places outside the disc, and it needs a list of at least one band.
    const Material& band =
        *bands[std::clamp(int((at - 0.06f) / 0.88f * float(bands.size())), 0, int(bands.size()) - 1)];
    const Color full = mix(band.middle, band.light, 0.18f);
    const float fold = 0.92f + 0.14f * std::sin(float(x) / w * 7 + float(y) / h * 2 + 1);
    // The dye multiplies the weave of the pale cloth instead of covering it. The folds share the
    // wave's sine, shifted by 1, so light and borders move together.
    return Color{c.r * full.r * 1.12f, c.g * full.g * 1.12f, c.b * full.b * 1.12f, 1} * fold;
  });
  for (const Value& layer : recipe.get("with").items()) {
    const Placing at = {float(layer["x"].number(0.5)), float(layer["y"].number(0.5)),
                        float(layer["size"].number(0.4)), float(layer["turn"].number())};
    const Mask sign =
        layer["icon"]
            ? icon(layer["icon"].text(), width, height, at)
            : drawn(width, height, [&](cairo_t* pen) {
                cairo_translate(pen, at.x * w, at.y * h);
                cairo_rotate(pen, at.turn * std::numbers::pi / 180);
                // Both axes are scaled by the width, so that sizes are shares of it and a disc
                // stays round. The shift and the turn, which is given in degrees, must come
                // before.
                cairo_scale(pen, w, w);
                const double thick = layer["thick"].number();
                // Bars are centred as a group, 1.6 thicknesses from one to the next. Three bars of
                // 0.1 have their middles at -0.16, 0 and 0.16, with gaps of 0.06.
                for (int bar = 0, count = layer["bars"].whole(); bar < count; ++bar)
                  cairo_rectangle(pen, -at.size / 2, (bar - (count - 1) / 2.0) * 1.6 * thick - thick / 2,
                                  at.size, thick);
                // Without bars the sign is a disc, or half of one: from 0 to pi is the lower half,
                // since y runs down, and the fill closes it along the diameter. The turn moves it
                // elsewhere.
                if (!layer["bars"])
                  cairo_arc(pen, 0, 0, at.size / 2, 0, std::numbers::pi * (layer["isHalf"] ? 1 : 2));
                cairo_fill(pen);
              });
    cloth.lay(sign, material(layer["paint"].text("white")).middle);
  }
  // Cutting comes after the signs, so that one which reaches past the badge is trimmed with the
  // cloth.
  cloth.cut(disc);
  Picture result(width, height);
  result.lay(disc.grown(3).moved(4, 6).blurred(5), kInk.fade(0.6f));
  result.lay(cloth);
  // The ring is centred on the radius at which the cloth was cut, so it covers that edge. Its
  // outer side comes to 0.4725 of the width and stays inside the picture.
  result.lay(material3d(drawn(width, height,
                              [&](cairo_t* pen) {
                                cairo_set_line_width(pen, w * 0.065);
                                cairo_arc(pen, w / 2, h / 2, w * 0.44, 0, 7);
                                cairo_stroke(pen);
                              }),
                        "brass", recipe.seed, 0.6f, 1, false));
  return result.resized(recipe.width, recipe.height);
}

Picture drawLogo(const Recipe& recipe) {
  const int width = recipe.width, height = recipe.height;
  const std::string text = recipe.text("text", "VASTEL"), below = recipe.text("below", "SURVIVAL");
  // The text is 0.58 of the height tall, unless that would make it wider than 94 percent of the
  // picture; then the scale shrinks it to fit.
  const float tall = float(height) * 0.58f,
              scale = std::min(1.f, float(width) * 0.94f / (widthOf(text) * tall));
  Picture result(width, height);
  const auto line = [&](std::string_view words, float y, float size, std::string_view paint, float spread) {
    Mask letters = drawn(width, height, [&](cairo_t* pen) {
      const float wide = widthOf(words) * size + float(words.size() - 1) * spread;
      float x = (float(width) - wide) / 2;
      // Letters are written one by one so that spread can go between them. The loop goes by bytes,
      // so the words must use characters of one byte.
      for (const char one : words) {
        write(pen, std::string_view(&one, 1), x, y, size, false);
        x += (widthOf(std::string_view(&one, 1)) + 0.2f) * size + spread;
      }
    });
    // The paint has come off in places.
    const Noise noise{recipe.seed};
    const float unit = float(height);
    letters = letters.made([&](int x, int y2, float value) {
      // Noise above 0.6 takes the letter away, below 0.5 leaves it whole, and between them the
      // edge is soft. This happens before the relief is made, so that the holes get edges too.
      return value * step(0.60f, 0.5f, noise.clouds(float(x) / unit * 7, float(y2) / unit * 7, 5, 0.62f));
    });
    result.lay(material3d(letters, paint, recipe.seed, 1.1f, 0.9f));
  };
  // The second line starts below the first as scaled, so it moves up when a long text shrinks. At
  // full scale it fills the height from 0.715 to 0.905.
  line(text, float(height) * 0.05f, tall * scale, recipe.text("paint", "rust"), 0);
  if (!below.empty())
    line(below, float(height) * 0.05f + tall * scale + float(height) * 0.085f, float(height) * 0.19f,
         recipe.text("paint2", "bone"), float(height) * 0.14f);
  return result;
}

Picture drawBar(const Recipe& recipe) {
  const int width = recipe.width * kFine, height = recipe.height * kFine;
  // The inset is a share of the height, kept free above and below. Full and empty bars start from
  // the same trough, so they fit over each other if size and inset are equal.
  const float w = float(width), h = float(height), inset = h * recipe.number("inset", 0.14f);
  const Mask trough = drawn(width, height, [&](cairo_t* pen) {
    cairo_set_line_width(pen, h - 2 * inset);
    cairo_move_to(pen, h / 2, h / 2);
    cairo_line_to(pen, w - h / 2, h / 2);
    cairo_stroke(pen);
  });
  Picture result(width, height);
  if (recipe.flag("isFull")) {
    const Material& made = material(recipe.text("paint", "blood"));
    const Noise noise{recipe.seed};
    const Mask liquid = trough.shrunk(h * 0.07f);
    result.lay(liquid, [&](int x, int y) {
      // Goes from 0 at the trough's upper edge to 1 at its lower one.
      const float down = (float(y) - inset) / (h - 2 * inset);
      // The light falls from 0.62 at the top to 0.22 at the bottom, with a streak of gloss around
      // 0.24. There it is 0.62 - 0.096 + 0.34 = 0.864 before the noise.
      const float light = 0.62f - 0.4f * down + 0.34f * step(0.16f, 0.0f, std::fabs(down - 0.24f)) +
                          noise.clouds(float(x) / h * 1.2f, down * 2, 4) * 0.2f;
      return shine(made, light, float(x) / w * 4, down * 0.3f, recipe.seed);
    });
  } else {
    result.lay(trough.grown(h * 0.045f), kInk);
    Picture dark = ground(recipe.text("ground", "felt"), width, height, recipe.seed, 300);
    dark.cut(trough);
    result.lay(dark, 0, 0, 0.9f);
    // All that is outside the trough, moved down and blurred, throws a shadow along the inner
    // upper edge. Multiplying by the trough keeps it from darkening the rim.
    result.lay(trough.inverted().moved(0, h * 0.1f).blurred(h * 0.06f).times(trough), kInk.fade(0.8f));
  }
  if (recipe.get("frame")) {
    // The frame runs from 0.09 of the height outside the trough to 0.05 inside it. The liquid
    // begins at 0.07, so a narrow gap remains between them.
    const Mask hole = trough.shrunk(h * 0.05f);
    result.lay(material3d(
        trough.grown(h * 0.09f).made([&](int x, int y, float value) { return value * (1 - hole.at(x, y)); }),
        recipe.text("frame"), recipe.seed, 0.5f, 1, false));
  }
  return result.resized(recipe.width, recipe.height);
}

Picture drawDivider(const Recipe& recipe) {
  // A stroke of a pen that runs dry at both ends; white, to be tinted.
  const bool isLevel = recipe.width >= recipe.height;
  const float length = float(isLevel ? recipe.width : recipe.height),
              thick = float(isLevel ? recipe.height : recipe.width);
  const Noise noise{recipe.seed};
  const Color color = material(recipe.text("paint", "white")).light;
  Picture result(recipe.width, recipe.height);
  result.fill([&](int x, int y) {
    const float along = (float(isLevel ? x : y) + 0.5f) / length,
                across = std::fabs((float(isLevel ? y : x) + 0.5f) / thick * 2 - 1);
    // end is 0 at either tip and 1 in the middle. The body reaches its full thickness at 1 / 2.2,
    // which is 23 percent of the length from each tip.
    const float end = std::min(along, 1 - along) * 2, body = std::pow(clamp01(end * 2.2f), 0.6f);
    const float edge = body * (0.62f + noise.clouds(along * 40, across, 3) * 0.34f);
    // Where the noise is 0 and the body full, the edge is 0.62: the stroke is solid up to 0.5 from
    // its centre line and gone at 0.87. The second factor fades the outer 6 percent at each tip.
    return color.fade(step(edge + 0.25f, edge - 0.12f, across) * clamp01(end * 8));
  });
  return result;
}

namespace {

// How much shorter a banner is at a share of its width than at its longest.
float shorter(std::string_view cut, float u) {
  // aside is 0 in the middle and 1 at the sides. Halfway between, tails and point both lose 0.1 of
  // the height and round loses 0.05; an unknown cut stays straight.
  const float aside = std::fabs(u - 0.5f) * 2;
  return cut == "tails"   ? 0.2f * (1 - aside)
         : cut == "point" ? 0.2f * aside
         : cut == "round" ? 0.2f * aside * aside
                          : 0;
}

Mask frayed(int width, int height, std::string_view cut, uint32_t seed) {
  const float w = float(width), h = float(height);
  const Noise noise{seed};
  return Mask(width, height).made([&](int ix, int iy, float) {
    const float x = float(ix), y = float(iy), u = x / w;
    // Each border is a distance in pixels, positive inside the cloth. The noise is read in another
    // column for either side, so that they do not fray as mirror images.
    const float side =
        std::min(x, w - x) - w * (0.035f + 0.02f * noise.clouds(y / w * 6, u > 0.5f ? 3.f : 7.f, 4));
    // Without noise and with a straight cut the hem hangs at 0.9 of the height at the sides and
    // 0.942 in the middle.
    const float hem = h * (0.9f + 0.07f * std::fabs(std::fabs(u - 0.5f) * 2 - 1) * 0.6f +
                           0.05f * noise.clouds(u * 9, 2, 4, 0.65f) - shorter(cut, u)) -
                      y;
    // The nearest border decides, and clamping its distance gives an edge that is one pixel soft.
    // The top stays straight, 3 percent down.
    return clamp01(std::min({side, hem, y - h * 0.03f}));
  });
}

Picture foldedCloth(int width, int height, uint32_t seed) {
  const Noise noise{seed};
  Picture cloth = ground("pale_cloth", width, height, seed, 420);
  cloth.shade([&](int x, int y, Color c) {
    const float u = float(x) / float(width), v = float(y) / float(height);
    // Narrow folds, pushed about by noise so that they do not repeat evenly, are mixed half and
    // half with broad slanting ones. The cloth also darkens towards the bottom.
    const float fold =
        std::sin(u * 16 + noise.at(u * 3, v * 2) * 2.4f) * 0.5f + std::sin(u * 7 + v * 2) * 0.5f;
    return c * (0.86f + 0.15f * fold - 0.16f * v);
  });
  return cloth;
}

// Where a flag has its second colour; from afar the pattern tells one from another.
bool isInPattern(std::string_view pattern, std::string_view cut, float x, float y) {
  // x and y are shares of the whole cloth before it is cut. An unknown pattern, like an empty one,
  // leaves the cloth in its first colour.
  const float aside = std::fabs(x - 0.5f);
  if (pattern == "hem") return y > 0.72f;
  if (pattern == "pale") return aside > 0.3f;
  if (pattern == "half") return x > 0.5f;
  if (pattern == "slant") return x + y * 2 > 1.75f;
  // Stripes of 0.055 alternate from 0.62 downwards: 0.62 to 0.675 has the second colour, the next
  // stripe the first, and so on.
  if (pattern == "bars") return y > 0.62f && int((y - 0.62f) / 0.055f) % 2 == 0;
  if (pattern == "cross") return aside < 0.07f || std::fabs(y - 0.4f) < 0.035f;
  // The lower border follows the cut, so that it keeps its breadth along tails or a point.
  if (pattern == "border") return aside > 0.4f || y < 0.08f || y > 0.8f - shorter(cut, x);
  // Doubling y makes this a true circle on cloth twice as tall as it is wide. Its centre at 0.4 is
  // also that of the sign.
  if (pattern == "disc") return std::hypot(x - 0.5f, (y - 0.4f) * 2) < 0.36f;
  if (pattern == "chevron") return y > 0.66f + 0.3f * aside && y < 0.78f + 0.3f * aside;
  return false;
}

void dye(Picture& cloth, const Recipe& recipe) {
  const std::string pattern = recipe.text("pattern"), cut = recipe.text("cut");
  const bool isDeep = recipe.flag("isDeep");
  // The tint has no default here, so drawBanner() calls this only when the recipe names one.
  const Material &first = material(recipe.text("tint")), &second = material(recipe.text("second", "pale"));
  cloth.shade([&](int x, int y, Color c) {
    const bool isSecond =
        isInPattern(pattern, cut, float(x) / float(cloth.width), float(y) / float(cloth.height));
    const Material& dyed = isSecond ? second : first;
    // A deep dye is three parts of the material's middle tone to one of its light tone; otherwise
    // the light tone alone tints the weave.
    const Color tint = isDeep ? mix(dyed.middle, dyed.light, 0.25f) : dyed.light;
    return Color{c.r * tint.r, c.g * tint.g, c.b * tint.b, 1};
  });
}

// A sign that was printed long ago.
Mask fadedSign(std::string_view name, int width, int height, uint32_t seed) {
  const Noise faded{seed};
  return icon(name, width, height, {0.5f, 0.4f, 0.62f}).made([&](int x, int y, float value) {
    const float w = float(width);
    // The print is gone where the noise is below -0.55 and whole above 0.1. Both directions are
    // divided by the width, so the worn spots are not stretched on a tall banner.
    return value * step(-0.55f, 0.1f, faded.clouds(float(x) / w * 9, float(y) / w * 9, 4));
  });
}

}  // namespace

Picture drawBanner(const Recipe& recipe) {
  const int width = recipe.width * kFine, height = recipe.height * kFine;
  const Mask shape = frayed(width, height, recipe.text("cut"), recipe.seed);
  Picture cloth = foldedCloth(width, height, recipe.seed);
  if (recipe.get("tint")) dye(cloth, recipe);
  // The cloth is dyed while it is still a full rectangle and takes its frayed outline only now;
  // the shadow and the ink below use the same shape.
  cloth.cut(shape);
  Picture result(width, height);
  result.lay(shape.grown(3).moved(5, 8).blurred(6), kInk.fade(0.5f));
  result.lay(shape.grown(2.5f), kInk);
  result.lay(cloth);
  const float w = float(width);
  // A seam that follows the frayed edge: depth counts inwards from it, and the line is full
  // between 0.035 and 0.05 of the width and gone at 0.03 and 0.055.
  const Mask hem = shape.depth().made([&](int, int, float away) {
    return step(w * 0.055f, w * 0.05f, away) * step(w * 0.03f, w * 0.035f, away);
  });
  result.lay(hem, rgb(0x3a3128, 0.45f));
  // The sign is light on deep cloth and dark on pale cloth. Its seed differs from that of the
  // edge, so that the wear does not repeat the fraying.
  if (recipe.get("icon"))
    result.lay(fadedSign(recipe.text("icon"), width, height, recipe.seed + 4),
               recipe.flag("isDeep") ? rgb(0xe9dcbc, 0.9f) : rgb(0x1d1712, 0.78f));
  return result.resized(recipe.width, recipe.height);
}

Picture drawRope(const Recipe& recipe) {
  // Three strands laid around each other, hanging.
  const float width = float(recipe.width), length = float(recipe.height),
              thick = width * recipe.number("thick", 0.3f);
  const Material& made = material(recipe.text("paint", "cloth"));
  Picture result(recipe.width, recipe.height);
  result.fill([&](int ix, int iy) {
    const float across = (float(ix) + 0.5f - width / 2) / thick, along = (float(iy) + 0.5f) / thick;
    const float edge = std::fabs(across);
    if (edge > 1.15f) return Color{0, 0, 0, 0};
    // The arcsine turns the place across into an angle around the rope, so the strands crowd
    // towards the sides as on a round body. across goes up to 1.15 here and must be clamped for
    // it. A new strand begins every 1 / 0.9 thicknesses, which is 13.3 pixels when thick is 12.
    const float twist = along * 0.9f + std::asin(std::clamp(across, -1.f, 1.f)) * 0.55f,
                strand = twist - std::floor(twist);
    const float bulge = std::sin(strand * std::numbers::pi_v<float>),
                round = std::sqrt(std::max(0.f, 1 - across * across));
    // The light is lowest in the grooves, where bulge is 0, and at the sides, where round is 0.
    // The last factor makes the left side brighter than the right.
    const Color color = shine(made, 0.12f + 0.75f * bulge * round * (0.75f - 0.25f * across), across * 0.2f,
                              along / length * thick, recipe.seed);
    // Ink closes in from 0.86 to 1, and the outline then fades until 1.12, just before the early
    // return above.
    return mix(color, kInk, step(0.86f, 1.0f, edge)).fade(step(1.12f, 1.0f, edge));
  });
  return result;
}

namespace {

constexpr float kEighth = std::numbers::pi_v<float> / 4;

// The iron between the eighths of a wheel and around them.
void spokes(cairo_t* pen, float middle, float radius) {
  cairo_set_line_width(pen, middle * 0.03);
  for (int i = 0; i < 8; ++i) {
    // Angles count clockwise from the top, hence sine for x and minus cosine for y. The half puts
    // the spokes at 22.5 degrees, 67.5 and so on, so that the first eighth is centred on the top.
    const float angle = (float(i) + 0.5f) * kEighth;
    cairo_move_to(pen, middle, middle);
    cairo_line_to(pen, middle + std::sin(angle) * radius, middle - std::cos(angle) * radius);
    cairo_stroke(pen);
  }
  cairo_set_line_width(pen, middle * 0.085);
  cairo_arc(pen, middle, middle, radius, 0, 7);
  cairo_stroke(pen);
}

// What each eighth pays, clockwise from the top, and the studs of the rim.
void payments(cairo_t* pen, float middle, float radius) {
  constexpr std::string_view kPays[] = {"x1", "x50", "x2", "x10", "x3", "x20", "x5", "x30"};
  const float tall = middle * 0.17f;
  for (int i = 0; i < 8; ++i) {
    // Saving and restoring keeps the turns from adding up. Each label is written upright above the
    // hub and reaches its eighth by the pen's rotation.
    cairo_save(pen);
    cairo_translate(pen, middle, middle);
    cairo_rotate(pen, float(i) * kEighth);
    write(pen, kPays[i], -widthOf(kPays[i]) * tall / 2, -radius * 0.84f, tall, false);
    cairo_restore(pen);
  }
  for (int i = 0; i < 16; ++i) {
    // Studs sit at 11.25 degrees and every 22.5 from there, two to an eighth, so none falls on a
    // spoke.
    const float angle = (float(i) + 0.5f) * kEighth / 2;
    cairo_arc(pen, middle + std::sin(angle) * radius, middle - std::cos(angle) * radius, middle * 0.018, 0,
              7);
    cairo_fill(pen);
  }
}

// Wood, each eighth in a colour of its own.
Picture paintedWood(int size, float radius, uint32_t seed) {
  // In the same order as the labels in payments(), clockwise from the top; moving an entry in one
  // list parts it from its partner in the other.
  constexpr std::string_view kPaints[] = {"cloth", "gold", "green", "orange",
                                          "moss",  "red",  "blue",  "violet"};
  const float middle = float(size) / 2;
  Picture wood = ground("bark", size, size, seed, float(size) * 0.8f);
  wood.shade([&](int x, int y, Color c) {
    // A quarter turn moves zero to the top, half an eighth centres the first field there, and the
    // full turn keeps the angle positive for the whole number below. Straight up gives 8.5 eighths
    // and so field 0, straight right gives 10.5 and so field 2.
    const float angle = std::atan2(float(y) - middle, float(x) - middle) + std::numbers::pi_v<float> / 2 +
                        kEighth / 2 + 2 * std::numbers::pi_v<float>;
    const Material& made = material(kPaints[int(angle / kEighth) % 8]);
    const float away = std::hypot(float(x) - middle, float(y) - middle) / radius,
                grey = (c.r + c.g + c.b) / 3;
    // Only the brightness of the bark is used, so its grain shows through while its own hue does
    // not tint the paint.
    const Color color = mix(made.middle, made.light, 0.1f) * (0.45f + grey * 0.95f);
    return mix(color, kInk, step(0.72f, 1.02f, away) * 0.5f + step(0.4f, 0.1f, away) * 0.3f);
  });
  return wood;
}

}  // namespace

Picture drawWheel(const Recipe& recipe) {
  const int size = recipe.width;
  // Only the recipe's width counts, as the wheel is square. The radius leaves room for the iron
  // rim, whose outer side comes to 0.9625 of the half width.
  const float middle = float(size) / 2, radius = middle * 0.92f;
  Picture result(size, size);
  const Mask disc = drawn(size, size, [&](cairo_t* pen) {
    cairo_arc(pen, middle, middle, radius, 0, 7);
    cairo_fill(pen);
  });
  result.lay(disc.grown(6).moved(5, 8).blurred(7), kInk.fade(0.7f));
  result.lay(disc.grown(3), kInk);
  Picture wood = paintedWood(size, radius, recipe.seed);
  wood.cut(disc);
  result.lay(wood);
  const Mask iron = drawn(size, size, [&](cairo_t* pen) { spokes(pen, middle, radius); });
  result.lay(material3d(iron, "iron", recipe.seed, 0.35f, 0.5f, false));
  const Mask bone = drawn(size, size, [&](cairo_t* pen) { payments(pen, middle, radius); });
  result.lay(material3d(bone, "bone", recipe.seed, 0.5f, 0.5f));
  return result;
}

Picture drawGlass(const Recipe& recipe) {
  Picture result(recipe.width, recipe.height);
  result.fill([&](int ix, int iy) {
    // Places run from -1 to 1. The light comes along (-0.6, -0.8), a direction of length 1, so its
    // product with a place measures how far that lies to the upper left.
    const float x = (float(ix) + 0.5f) / float(recipe.width) * 2 - 1,
                y = (float(iy) + 0.5f) / float(recipe.height) * 2 - 1, away = std::hypot(x, y);
    const float inside = step(0.94f, 0.9f, away),
                crescent = step(0.62f, 0.9f, away) * step(0.25f, 1.0f, -(x * 0.6f + y * 0.8f));
    const float low = step(0.7f, 0.95f, away) * step(0.4f, 1.0f, x * 0.6f + y * 0.8f);
    // A white crescent at the upper left and a dark one at the lower right; within 0.62 of the
    // middle both are 0, so what lies behind shows clearly.
    return mix(rgb(0xffffff), kInk, low).fade(inside * (crescent * 0.55f + low * 0.35f));
  });
  return result;
}

Picture drawToys(const Recipe& recipe) {
  constexpr std::string_view kHues[] = {"red", "gold", "blue", "orange", "white", "violet"};
  const std::vector<Value> points = recipe.get("points").items();
  const float size = float(recipe.width), radius = recipe.number("size", 0.021f) * size;
  // A recipe may ask for more toys than it has points; the shorter count wins.
  const int count = std::min(int(recipe.number("count", 51)), int(points.size()));
  Picture result(recipe.width, recipe.height, recipe.flag("isMask") ? rgb(0xffffff) : Color{0, 0, 0, 0});
  for (int i = 0; i < count; ++i) {
    const float x = (0.5f + float(points[i][1].number()) / 2) * size,
                y = (0.5f + float(points[i][2].number()) / 2) * float(recipe.height);
    if (recipe.flag("isMask")) {  // a little larger than the toy, with hard edges
      // Toy i is marked by the grey 4 * (i + 1): the first is 4, the 51st 204, and white means no
      // toy. Above 63 toys the value would pass 255.
      const float value = float(4 * (i + 1)) / 255, reach = radius * 1.1f;
      // The square around the toy is clipped to the picture, since raw pixels are set directly. A
      // later toy overwrites an earlier one, just as it is painted over it in the picture.
      for (int py = std::max(0, int(y - reach)); py <= std::min(recipe.height - 1, int(y + reach)); ++py)
        for (int px = std::max(0, int(x - reach)); px <= std::min(recipe.width - 1, int(x + reach)); ++px)
          if (std::hypot(float(px) - x, float(py) - y) <= reach)
            result.raw(px, py) = {value, value, value, 1};
      continue;
    }
    // Each toy is made on a small tile of its own with room for its shadow, centred on the toy's
    // place in whole pixels.
    const int side = int(radius * 4) + 4, left = int(x) - side / 2, top = int(y) - side / 2;
    Solid look;
    look.paints = {&material(recipe.get("paint") ? recipe.text("paint") : kHues[i % 6])};
    look.seed = recipe.seed, look.relief = 1.3f;
    result.lay(solid(drawn(side, side,
                           [&](cairo_t* pen) {
                             cairo_arc(pen, side / 2, side / 2, radius, 0, 7);
                             cairo_fill(pen);
                             // The cap on top, from 1.25 radii above the middle to 0.85, so that
                             // it overlaps the ball and both become one body.
                             cairo_rectangle(pen, side / 2 - radius * 0.2, side / 2 - radius * 1.25,
                                             radius * 0.4, radius * 0.4);
                             cairo_fill(pen);
                           }),
                     look),
               left, top);
  }
  return result;
}

// The sign of radiation turns by a third in eight frames, and so without end.
Picture drawSpinner(const Recipe& recipe) {
  constexpr int kFrames = 8;
  const int side = recipe.height;
  Picture result(side * kFrames, side);
  for (int frame = 0; frame < kFrames; ++frame) {
    const Mask sign = drawn(side, side, [&](cairo_t* pen) {
      // Each frame turns by 15 degrees. After eight that makes 120, where the three blades look as
      // in the first frame, so the strip can repeat without a jump.
      const double middle = side / 2.0, turn = frame * 2 * M_PI / 3 / kFrames;
      cairo_arc(pen, middle, middle, side * 0.075, 0, 2 * M_PI);
      cairo_fill(pen);
      for (int blade = 0; blade < 3; ++blade) {
        const double from = turn + blade * 2 * M_PI / 3, to = from + M_PI / 3;
        cairo_arc(pen, middle, middle, side * 0.42, from, to);
        // Going back along the inner circle in the other direction makes a closed piece of a ring,
        // 60 degrees wide, with as much space before the next blade.
        cairo_arc_negative(pen, middle, middle, side * 0.12, to, from);
        cairo_close_path(pen);
        cairo_fill(pen);
      }
    });
    Picture one(side, side);
    one.lay(sign.blurred(float(side) * 0.03f), {0, 0, 0, 0.6f});
    one.lay(sign, rgb(0xffe6b4));
    result.lay(one, frame * side, 0);
  }
  return result;
}

Picture drawBranch(const Recipe& recipe) {
  const int width = recipe.width * kFine, height = recipe.height * kFine;
  const auto across = [&](Key point) { return float(recipe.get(point)[1].number() * width); };
  const auto down = [&](Key point) { return float(recipe.get(point)[2].number() * height); };
  const float x = across("from"), y = down("from"), dx = across("to") - x, dy = down("to") - y;
  const float length = std::hypot(dx, dy), heading = std::atan2(dy, dx);
  // One Dice serves both paints in turn, so the green needles fall differently from the moss ones
  // beneath and do not hide them.
  Dice dice(recipe.seed);
  const auto addNeedles = [&](cairo_t* pen, float from, float angle, float reach) {
    // With a step of 0.008 of the length the main stem carries about 125 needles. Each leans
    // forward by 0.3 to 1 radian to one side by chance.
    for (float along = 0; along < reach; along += length * 0.008f) {
      const float side = dice.chance(0.5f) ? 1.f : -1.f, lean = angle + side * dice.between(0.3f, 1.f);
      cairo_move_to(pen, x + dx * from + std::cos(angle) * along, y + dy * from + std::sin(angle) * along);
      cairo_rel_line_to(pen, std::cos(lean) * length * 0.07f, std::sin(lean) * length * 0.07f);
    }
  };
  Picture result(width, height);
  for (const std::string_view paint : {"moss", "green"}) {
    const Mask needles = drawn(width, height, [&](cairo_t* pen) {
      addNeedles(pen, 0, heading, length);
      for (const float from : {0.02f, 0.22f, 0.42f, 0.62f})
        for (const float fork : {-0.55f, 0.55f})
          addNeedles(pen, from, heading + fork, length * (0.34f - 0.2f * from));
      cairo_set_line_width(pen, length * 0.009);
      // One stroke for the whole path, so needles that cross do not darken each other.
      cairo_stroke(pen);
    });
    result.lay(needles.grown(2), kInk);
    result.lay(material3d(needles, paint, recipe.seed, 1.1f, 0.7f));
  }
  const Mask bauble = drawn(width, height, [&](cairo_t* pen) {
    cairo_arc(pen, x + dx * 0.58f, y + dy * 0.58f + length * 0.05f, length * 0.07, 0, 7);
    cairo_fill(pen);
  });
  result.lay(bauble.grown(2), kInk);
  result.lay(material3d(bauble, recipe.get("bauble").text("red"), recipe.seed, 1.1f, 0.7f));
  return result.resized(recipe.width, recipe.height);
}

Picture drawGarland(const Recipe& recipe) {
  const int width = recipe.width * kFine, height = recipe.height * kFine;
  const float w = float(width), h = float(height);
  // A parabola: the garland hangs at 0.16 of the height at both ends and at 0.58 in the middle.
  // Twigs and lamps both use it, so the lamps stay with the green.
  const auto sag = [&](float along) { return h * (0.16f + 0.42f * (1 - std::pow(along * 2 - 1, 2.f))); };
  Picture result(width, height);
  const Mask twigs = drawn(width, height, [&](cairo_t* pen) {
    Dice dice(recipe.seed);
    for (float x = h * 0.1f; x < w - h * 0.1f; x += h * 0.02f) {
      // Twigs point up within this range, and half of them are turned round to point down, so none
      // lies quite level.
      const float y = sag(x / w), angle = dice.between(-2.6f, -0.5f) + (dice.chance(0.5f) ? 3.14f : 0.f),
                  reach = h * dice.between(0.1f, 0.19f);
      cairo_set_line_width(pen, h * 0.02);
      cairo_move_to(pen, x, y);
      cairo_line_to(pen, x + std::cos(angle) * reach, y + std::sin(angle) * reach);
      cairo_stroke(pen);
    }
  });
  result.lay(material3d(twigs, "green", recipe.seed, 1.1f, 0.7f));
  constexpr std::string_view kLamps[] = {"red", "gold", "blue", "orange"};
  for (int i = 0; i < 13; ++i) {
    const float along = (float(i) + 0.5f) / 13, x = along * w, y = sag(along) + h * 0.1f;
    // The seed decides which colour comes first, and the four then follow in order.
    const Material& hue = material(kLamps[(uint32_t(i) + recipe.seed) % 4]);
    const Mask lamp = drawn(width, height, [&](cairo_t* pen) {
      cairo_arc(pen, x, y, h * 0.055, 0, 7);
      cairo_fill(pen);
    });
    // The glow goes beneath its lamp and the ink, but over the twigs and the lamps already hung,
    // which it lights up.
    result.glow(lamp.blurred(h * 0.06f), hue.light.fade(0.9f), true);
    result.lay(lamp.grown(2), kInk);
    result.lay(lamp, hue.light);
  }
  return result.resized(recipe.width, recipe.height);
}

}  // namespace pictures
