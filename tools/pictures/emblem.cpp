/*
 * Turns flat masks into lit, coloured pictures and builds whole pictures from recipes. Control
 * runs from drawObject or drawSign into assembled, which makes a Solid for each layer and sends
 * its mask through solid, either directly or piece by piece through layPieces. There the used part
 * is cut out, and solidPart makes a height field from it and lights each pixel by its slope.
 * Layers go on from back to front, so the order of calls decides what covers what. Wear follows
 * the layers, the grade follows the wear, and ageing and brightening come last, for objects only.
 */
#include "emblem.h"

#include <algorithm>
#include <cmath>

#include "icons.h"
#include "lettering.h"
#include "noise.h"

namespace pictures {
namespace {

// Numbers the pieces of a shape that hang together, the largest first; 0 where nothing is.
std::vector<int> pieces(const Mask& shape) {
  std::vector<int> label(shape.cells.size(), 0), stack;
  std::vector<std::pair<int, int>> sizes;  // pixels, label
  for (int start = 0; start < int(label.size()); ++start) {
    if (label[start] || shape.cells[start] < 0.5f) continue;
    const int id = int(sizes.size()) + 1;
    int count = 0;
    stack = {start};
    // Labelled when pushed, not when popped, so a cell enters the stack only once and count stays
    // exact.
    label[start] = id;
    while (!stack.empty()) {
      const int at = stack.back();
      stack.pop_back();
      ++count;
      const int x = at % shape.width;
      // Left and right are tested against the ends of the row, or a fill would wrap into the
      // neighbouring row. Up and down need only the range check. Cells that touch at a corner do
      // not hang together.
      for (const int next :
           {x > 0 ? at - 1 : -1, x + 1 < shape.width ? at + 1 : -1, at - shape.width, at + shape.width})
        if (next >= 0 && next < int(label.size()) && !label[next] && shape.cells[next] >= 0.5f) {
          label[next] = id;
          stack.push_back(next);
        }
    }
    sizes.push_back({count, id});
  }
  // Stable, so pieces of equal size keep the order in which the scan met them. With 40, 90 and 12
  // pixels for labels 1, 2 and 3, label 2 becomes 1, label 1 becomes 2 and 3 stays.
  std::stable_sort(sizes.begin(), sizes.end(), [](auto& a, auto& b) { return a.first > b.first; });
  // One slot more than there are pieces: rank[0] stays 0, so empty cells remain empty.
  std::vector<int> rank(sizes.size() + 1);
  for (size_t i = 0; i < sizes.size(); ++i) rank[sizes[i].second] = int(i) + 1;
  for (int& id : label) id = rank[id];
  return label;
}

// Pixels at the rim belong to the piece beside them.
void spread(std::vector<int>& label, int width) {
  // Reads come from label and writes go to next, so a pass widens the pieces by one pixel, not by
  // a whole run.
  std::vector<int> next = label;
  for (int pass = 0; pass < 2; ++pass) {
    // The bounds keep the rows above and below within the array. Between two pieces the higher
    // number wins, which is the one ranked as smaller.
    for (int at = width + 1; at + width + 1 < int(label.size()); ++at)
      if (!label[at])
        next[at] = std::max({label[at - 1], label[at + 1], label[at - width], label[at + width]});
    label = next;
  }
}

// The work itself, on a cut-out of the picture: its left and top say from where, unit is the whole one's
// size.
Picture solidPart(const Mask& ink, const Solid& look, float unit, int left, int top) {
  const int width = ink.width, height = ink.height;
  const Mask body = ink.closed(unit * 0.02f);
  const Mask rim = body.grown(unit * 0.014f * look.outline);
  const Mask inside = ink.depth(), dome = body.depth();

  // The height of the surface: each piece bulges a little, the whole thing a lot.
  const float bulge = unit * 0.035f, belly = unit * 0.16f;
  // Both terms are quarter circles: steep at the edge, level once the depth reaches bulge or
  // belly. For a unit of 100 they add at most 2.8 and 6.72. The blur rounds the creases, as the
  // slopes below are taken from this.
  const Mask relief = ink.made([&](int x, int y, float) {
                           const float a = 1 - clamp01(inside.at(x, y) / bulge),
                                       b = 1 - clamp01(dome.at(x, y) / belly);
                           return std::sqrt(1 - a * a) * bulge * 0.8f + std::sqrt(1 - b * b) * belly * 0.42f;
                         })
                          .blurred(unit * 0.007f * look.soft);

  // With a single paint no labels are needed; an empty vector stands for the first material
  // everywhere.
  std::vector<int> piece = look.paints.size() > 1 ? pieces(ink) : std::vector<int>();
  if (!piece.empty()) spread(piece, width);

  Picture result(width, height);
  if (look.hasShadow)
    result.lay(rim.moved(unit * 0.018f, unit * 0.026f).blurred(unit * 0.016f), kInk.fade(0.55f));
  const Material& first = *look.paints.front();
  result.lay(rim, [&](int, int) { return mix(kInk, first.dark, 0.18f); });
  result.lay(ink, [&](int x, int y) {
    // Label 1 takes paint 0. Unlabelled pixels fall back to the first paint and surplus pieces
    // share the last: with three paints, label 5 gives min(4, 2), so paint 2.
    const Material& made = piece.empty()
                               ? first
                               : *look.paints[std::min<size_t>(std::max(piece[size_t(y) * width + x] - 1, 0),
                                                               look.paints.size() - 1)];
    // Clamped at the border, where the slope is then taken from one side only.
    const int x0 = std::max(x - 1, 0), x1 = std::min(x + 1, width - 1), y0 = std::max(y - 1, 0),
              y1 = std::min(y + 1, height - 1);
    const float dx = (relief.at(x1, y) - relief.at(x0, y)) * 0.5f * look.relief;
    const float dy = (relief.at(x, y1) - relief.at(x, y0)) * 0.5f * look.relief;
    // The normal is (-dx, -dy, 1) divided by this. Level ground has a facing of 0.59; a surface
    // that rises to the right or downwards turns to the light and gets more.
    const float length = std::sqrt(dx * dx + dy * dy + 1);
    // Light from the upper left; some comes back from the ground.
    const float facing = (dx * 0.52f + dy * 0.62f + 0.59f) / length;
    // Adding left and top leads back to the whole picture, so the material does not shift with the
    // cut-out. The light's falloff divides by look.grain again, so that must not be zero.
    const float u = float(x + left) / unit * look.grain, v = float(y + top) / unit * look.grain;
    float light = 0.10f + std::max(0.f, facing) * 0.72f +
                  (look.isStrip ? 0.1f : 0.2f * (1 - (u + v) / look.grain * 0.5f));
    // Burning material ignores the slope: it is dark at its edge and brighter inward and lower
    // down.
    if (made.grain == Material::burning)
      light = 0.25f + 0.75f * clamp01(inside.at(x, y) / (unit * 0.05f)) * (0.55f + 0.6f * v);
    Color color = shine(made, light * 0.86f, u, v, look.seed);
    // The glint lies where the light is thrown straight at the eye.
    const float glint =
        std::pow(std::max(0.f, (dx * 0.30f + dy * 0.36f + 0.883f) / length), 42.f) * made.gloss;
    // On level ground the glint is 0.883 to the 42nd power, about 0.005, so it shows only on
    // slopes turned to the light.
    const float streak = 0.55f + 0.45f * step(0.0f, 0.5f, std::fabs(dx) + std::fabs(dy));
    return color + made.light * (glint * 0.32f * streak);
  });
  return result;
}

}  // namespace

Picture solid(const Mask& ink, const Solid& look) {
  const float unit = float(std::min(ink.width, ink.height));
  int left = ink.width, top = ink.height, right = 0, bottom = 0;
  for (int y = 0; y < ink.height; ++y)
    for (int x = 0; x < ink.width; ++x)
      if (ink.at(x, y) > 0)
        left = std::min(left, x), right = std::max(right, x + 1), top = std::min(top, y),
        bottom = std::max(bottom, y + 1);
  Picture result(ink.width, ink.height);
  // No pixel was covered: right is still 0 and left still the full width.
  if (right <= left) return result;
  // Only the part with something in it, and room for its outline and shadow.
  const int room = int(unit * (0.075f + 0.014f * look.outline)) + 3;
  // For a unit of 100 and an outline of 1 the room is 8 + 3 = 11 pixels, cut off where the picture
  // ends.
  left = std::max(0, left - room), top = std::max(0, top - room), right = std::min(ink.width, right + room),
  bottom = std::min(ink.height, bottom + room);
  Mask part(right - left, bottom - top);
  for (int y = top; y < bottom; ++y)
    std::copy_n(&ink.cells[size_t(y) * ink.width + left], part.width, &part.at(0, y - top));
  // unit still measures the whole picture, so line weight and bulge do not depend on how large the
  // cut-out is.
  result.lay(solidPart(part, look, unit, left, top), left, top);
  return result;
}

void layPieces(Picture& picture, const Value& pieces, const Solid& look, Placing at, bool isBroken,
               bool isOnePaint) {
  at.size *= 1.06f;  // its square has a rim
  Solid own = look;
  own.outline = 0.75f * look.outline;
  for (const Value& piece : pieces.items()) {
    // A piece without a state is drawn either way. Skipped pieces do not use up the shadow.
    if (piece["state"] && piece["state"].text() != (isBroken ? "broken" : "whole")) continue;
    // A piece names its material or gives the number of a paint, counted from 1; numbers past the
    // end take the last paint. isOnePaint turns the names off.
    own.paints.assign(1, piece[2].isText() && !isOnePaint
                             ? &material(piece[2].text())
                             : look.paints[std::min<size_t>(piece[2].whole(1), look.paints.size()) - 1]);
    picture.lay(
        solid(outline(piece[1].text(), float(piece[3].number()), picture.width, picture.height, at), own));
    own.hasShadow = false;  // the first lies lowest
  }
}

namespace {

// A corpse is moved up and shrunk even if the layer sets its own place and size: the default size
// becomes 0.88 * 0.88, about 0.77. Its turn of 20 is only a default that the layer can replace.
Placing placing(const Recipe& recipe, const Value& layer) {
  const auto number = [&](Key key, float fallback) { return float(layer[key].number(fallback)); };
  const bool isDead = recipe.text("state") == "corpse";
  return {number("x", 0.5f), number("y", 0.5f) - (isDead ? 0.05f : 0.f),
          number("size", recipe.number("fill", 0.88f)) * (isDead ? 0.88f : 1.f),
          number("turn", isDead ? 20 : 0), static_cast<bool>(layer["mirror"])};
}

// What became of the thing shows on its picture.
void wear(Picture& picture, const std::string& state, uint32_t seed) {
  const Noise noise{seed + 77};
  const float size = float(std::min(picture.width, picture.height));
  // Other states leave the picture as it is. Here a grey of 0.8 goes three quarters of the way to
  // 0.496 and ends at 0.572.
  if (state == "discharged") {
    picture.shade([](int, int, Color c) {
      const float grey = (c.r + c.g + c.b) / 3 * 0.62f;
      return Color{mix(c.r, grey, 0.75f), mix(c.g, grey, 0.75f), mix(c.b, grey, 0.75f), c.a};
    });
  } else if (state == "broken") {
    picture.shade([&](int x, int y, Color c) {
      const float u = float(x) / size, v = float(y) / size;
      // The limits are reversed, so the crack is strongest on a cell's border and gone 0.05 away
      // from it. The small noise bends the borders.
      const float crack =
                      step(0.05f, 0.0f, noise.cells(u * 4 + noise.at(u * 9, v * 9) * 0.12f, v * 4).border),
                  stain = step(0.0f, 0.5f, noise.clouds(u * 4, v * 4, 4));
      c = mix(c, Color{c.r * 0.75f + 0.06f, c.g * 0.5f + 0.03f, c.b * 0.38f, c.a}, stain * 0.8f);
      return mix(c, Color{kInk.r, kInk.g, kInk.b, c.a}, crack * 0.85f);
    });
  }
}

// Nothing is new here: colours have faded, and dirt sits in the hollows and low down.
void age(Picture& picture, uint32_t seed) {
  const Noise noise{seed + 31};
  const float size = float(std::min(picture.width, picture.height));
  picture.shade([&](int x, int y, Color c) {
    const float grey = c.r * 0.4f + c.g * 0.45f + c.b * 0.15f;
    c = {mix(c.r, grey * 1.06f, 0.2f), mix(c.g, grey, 0.2f), mix(c.b, grey * 0.86f, 0.2f), c.a};
    const float u = float(x) / size, v = float(y) / size;
    // The second term runs from -0.3 at the upper left to 0.3 at the lower right of a square
    // picture. The cap of 0.75 lets the old colour show through.
    const float dirt = clamp01(noise.clouds(u * 5, v * 5, 4) * 0.9f + (u + v - 1) * 0.3f) * 0.75f;
    return mix(c, Color{c.r * 0.5f, c.g * 0.42f, c.b * 0.32f, c.a}, dirt);
  });
}

// Lighter, all but the ink, for what is tinted and shown on a dark ground.
void brighten(Picture& picture) {
  picture.shade([](int, int, Color c) {
    // The floor of 0.01 keeps the negative power below finite for black.
    const float most = std::max({c.r, c.g, c.b, 0.01f});
    // A brightest channel of 0.5 is multiplied by about 1.62 and becomes 0.81; one of 1 stays.
    return c * mix(1, std::pow(most, -0.7f), step(0.15f, 0.4f, most));
  });
}

// The number that ends its name, on a tag: it tells the grades of one thing apart. Years in a barrel are
// Roman.
void layGrade(Picture& result, const std::string& name) {
  // Takes the digits after the last other character, so a name ending in "x12" gives "12". A name
  // of digits alone is taken whole, because npos + 1 is 0.
  std::string digits = name.substr(name.find_last_not_of("0123456789") + 1);
  if (digits.empty()) digits = name.substr(name.find_last_not_of("IVXL") + 1);
  if (digits.empty()) return;
  Solid tag;
  tag.paints = materials("paper");
  const float size = float(result.width), high = 0.17f * size;
  result.lay(solid(outline("M82 82h.1", 31, result.width, result.height, {.size = 1}), tag));
  result.lay(drawn(result.width, result.height,
                   [&](cairo_t* pen) {
                     write(pen, digits, 0.82f * size - widthOf(digits) * high / 2, 0.82f * size - high / 2,
                           high, false);
                   }),
             kInk);
}

Picture assembled(const Recipe& recipe) {
  // Small pictures are drawn at twice their size and reduced at the end, which smooths their
  // edges.
  const int fine = recipe.width > 300 ? 1 : 2;
  const int width = recipe.width * fine, height = recipe.height * fine;
  Picture result(width, height);
  const auto lay = [&](const Value& layer) {
    Solid look;
    // paintAll beats the layer's own paint, which beats the recipe's, and steel is the last
    // resort.
    const std::string paints = recipe.text("paintAll", layer[2].text(recipe.text("paint", "steel")));
    look.paints = materials(paints);
    look.seed = recipe.seed;
    look.relief = float(layer["relief"].number(recipe.number("relief", 1)));
    look.hasShadow = !recipe.flag("noShadow");
    // Signs have lines that are seen from afar.
    if (layer["pieces"] && (recipe.flag("isBright") || recipe.get("paintAll"))) look.outline = 3;
    if (layer["pieces"])
      return layPieces(result, layer["pieces"], look, placing(recipe, layer),
                       recipe.text("state") == "broken", static_cast<bool>(recipe.get("paintAll")));
    result.lay(solid(icon(layer.has(1) ? std::string(layer[1].text()) : iconFor(recipe.name()), width, height,
                          placing(recipe, layer)),
                     look));
  };
  const std::string state = recipe.text("state");
  if (state == "corpse") {  // head down, over its blood
    Solid blood;
    blood.paints = materials("blood");
    blood.seed = recipe.seed, blood.relief = 0.15f, blood.outline = 0.5f;
    constexpr std::string_view kPool =
        "M8 88Q4 79 18 79Q28 73 42 78Q60 71 73 78Q92 75 94 85Q96 93 80 92Q70 98 54 93Q34 98 24 93Q12 94 8 88Z"
        "M5 70a3 3 0 1 0 6 0a3 3 0 1 0-6 0M88 68a4 4 0 1 0 8 0a4 4 0 1 0-8 0";
    result.lay(solid(outline(kPool, 0, width, height, {.size = 1}), blood));
  }
  lay(recipe.own);
  for (const Value& layer : recipe.get("with").items()) lay(layer);
  if (state == "dual") {  // one behind the other, pointing both ways
    // At a width of 256 each copy is 204 wide and the second starts at 52, so they overlap.
    const Picture one = result.resized(width * 4 / 5, height * 4 / 5);
    result = Picture(width, height);
    result.lay(one.mirrored(), 0, 0);
    result.lay(one, width - one.width, height - one.height);
  }
  // After the layers are joined, so cracks run across all of them; the grade comes later and stays
  // legible.
  wear(result, state, recipe.seed);
  if (recipe.flag("isGraded")) layGrade(result, recipe.name());
  return result.resized(recipe.width, recipe.height);
}

}  // namespace

Picture drawObject(const Recipe& recipe) {
  Picture picture = assembled(recipe);
  if (recipe.flag("isAged")) age(picture, recipe.seed);
  if (recipe.flag("isBright")) brighten(picture);
  return picture;
}

// Neither isAged nor brighten applies here, though isBright still thickens the outline of layers
// made of pieces.
Picture drawSign(const Recipe& recipe) { return assembled(recipe); }

}  // namespace pictures
