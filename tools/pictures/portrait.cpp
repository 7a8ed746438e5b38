/*
 * Paints a person from a recipe, either in front of a scene, cut out for a slot, or leaning on a
 * board. Shapes are written as a few spots in units of the figure; placed smooths them, bends them
 * to the sitter's features and turns them into pixels, and from there they become masks that are
 * shaded and laid on the sitter's picture. All chance comes from the sitter's dice, so the order
 * of calls decides how a person looks. When the figure is done, light fits it to its surroundings,
 * and only then is it laid on the final picture.
 */
#include "portrait.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "grounds.h"
#include "materials.h"
#include "scene.h"
#include "sitter.h"

namespace pictures {
namespace {

constexpr Color kPen = rgb(0x23130f), kWarm = rgb(0xffeccb);
constexpr Color kShadow = rgb(0x8a6a78);  // shadows lean to violet, as in daylight
constexpr float kTurn = 0.13f, kPi = std::numbers::pi_v<float>;
constexpr int kSteps = 8;

Features featuresOf(const Recipe& recipe, Dice& dice) {
  // The dice are thrown even if the recipe names the value, so fixing one feature leaves all the
  // others as they were. Values in braces are worked out from left to right, which makes the
  // throws repeatable; moving an entry changes every face.
  const auto draw = [&](Key key) { return recipe.number(key, dice.between(-1, 1)); };
  return {draw("plump"),   draw("jaw"),    draw("chin"),  draw("nose"),  draw("noseWidth"),
          draw("eyeSize"), draw("eyeGap"), draw("lids"),  draw("brows"), draw("frown"),
          draw("lips"),    draw("smile"),  draw("smirk"), draw("tan"),   draw("tilt")};
}

Color skinOf(const Recipe& recipe, float tan) {
  if (const std::string made = recipe.text("skin"); !made.empty())
    return mix(material(made).middle, material(made).light, 0.5f);
  // The share runs from 0.1 to 0.9 for a tan from -1 to 1, and is 0.2 lower for a woman. A
  // material given as skin overrules the tan.
  return mix(rgb(0xe0b896), rgb(0xb8835c), 0.5f + 0.4f * tan - (recipe.flag("isWoman") ? 0.2f : 0));
}

Spot between(const Spot& a, const Spot& b, float share) {
  return {mix(a.x, b.x, share), mix(a.y, b.y, share), mix(a.out, b.out, share)};
}

// The curve through all the spots.
Line smoothed(const Line& line, bool isClosed) {
  const int count = static_cast<int>(line.size());
  // A closed line goes on at its other end, while an open one repeats its end spot.
  const auto at = [&](int i) { return line[isClosed ? (i + count) % count : std::clamp(i, 0, count - 1)]; };
  Line curve;
  for (int i = 0; i < count - !isClosed; ++i) {
    const Spot a = at(i - 1), b = at(i), c = at(i + 1), d = at(i + 2);
    // A spot given twice adds no points but makes a corner: the handles on both sides of it then
    // point straight along their own stretch instead of sharing one direction.
    if (b.x == c.x && b.y == c.y) continue;
    // The handles reach a sixth of the way between the two neighbours, so stretches that meet in a
    // spot share their direction there.
    const Spot leave{b.x + (c.x - a.x) / 6, b.y + (c.y - a.y) / 6, b.out},
        arrive{c.x - (d.x - b.x) / 6, c.y - (d.y - b.y) / 6, c.out};
    // t stops at 7/8, as the next stretch starts with the missing point; an open line gets its
    // last spot afterwards. Five open spots become 4 * 8 + 1 = 33 points.
    for (int n = 0; n < kSteps; ++n) {
      const float t = float(n) / kSteps;
      const Spot middle = between(leave, arrive, t);
      curve.push_back(
          between(between(between(b, leave, t), middle, t), between(middle, between(arrive, c, t), t), t));
    }
  }
  if (!isClosed) curve.push_back(line.back());
  return curve;
}

void trace(cairo_t* pen, const Line& line) {
  cairo_new_path(pen);
  for (const Spot& spot : line) cairo_line_to(pen, spot.x, spot.y);
  cairo_close_path(pen);
}

Color times(Color a, Color b) { return {a.r * b.r, a.g * b.g, a.b * b.b, a.a}; }

// The place lends him its colour and a bright edge, and the brush leaves its marks.
void light(Picture& person, const Picture& place, uint32_t seed) {
  const float width = float(person.width), height = float(person.height);
  // One soft look at the upper left of the place stands for the colour of all its air.
  const Color air = place.soft(width * 0.2f, height * 0.3f), rim = mix(air * 1.6f, kWarm, 0.6f);
  const Mask body = person.cover().blurred(height * 0.002f);
  const Noise brush{seed};
  person.shade([&](int column, int row, Color c) {
    const float x = float(column), y = float(row), low = step(0.6f, 1.05f, y / height);
    // The noise changes quickly along one diagonal and slowly along the other, so the marks are
    // drawn out from lower left to upper right.
    const float marks = brush.clouds((x + y) / width * 26, (x - y) / width * 9, 3) * 0.055f +
                        grain(column, row, seed) * 0.018f;
    c = mix(c, times(c, air + Color{0.6f, 0.6f, 0.6f}), 0.3f) *
        (1.06f + marks - 0.14f * x / width - 0.3f * low);
    // Large only where the figure covers this pixel but not the one a little to the right and
    // above, so the bright rim lies on the right-hand edges. It fades towards the bottom.
    const float edge =
        (1 - body.soft(x + width * 0.014f, y - height * 0.006f)) * body.soft(x + width * 0.004f, y);
    return mix(c, Color{rim.r, rim.g, rim.b, c.a}, edge * 0.4f * (1 - low));
  });
}

}  // namespace

Line mirrored(Line line) {
  for (Spot& spot : line) spot.x = -spot.x;
  return line;
}

Lines both(const Line& line) { return {line, mirrored(line)}; }

Line whole(const Line& half) {
  Line outline = half;
  // Walked backwards, so that the outline runs on around the figure. Spots on the middle line
  // aren't repeated: (0,-1), (1,0), (0,1) gain only (-1,0).
  for (auto spot = half.rbegin(); spot != half.rend(); ++spot)
    if (spot->x != 0) outline.push_back({-spot->x, spot->y, spot->out});
  return outline;
}

Line oval(float x, float y, float wide, float high, float out) {
  Line outline;
  for (float turn = 0; turn < 8; ++turn)
    outline.push_back({x + wide * std::cos(turn * kPi / 4), y + high * std::sin(turn * kPi / 4), out});
  return outline;
}

// The features use up the first throws of the dice and the skin needs the tan, so dice must be set
// up before is, and is before skin. With a scale of 0.255 and a height of 1000, one unit is 255
// pixels.
Sitter::Sitter(const Recipe& recipe)
    : recipe(recipe),
      dice(recipe.seed),
      isWoman(recipe.flag("isWoman")),
      isOld(recipe.flag("isOld")),
      isChild(recipe.flag("isChild")),
      is(featuresOf(recipe, dice)),
      skin(skinOf(recipe, is.tan)),
      picture(recipe.width, recipe.height),
      unit_(recipe.number("scale", isChild ? 0.24f : 0.255f) * float(recipe.height)),
      level_(recipe.number("level", isChild ? 0.5f : 0.425f)) {}

Color Sitter::colourOf(Key key) const {
  const Material& made = material(recipe.text(key));
  return mix(made.middle, made.light, 0.1f);
}

Line Sitter::placed(const Line& line, bool isClosed) const {
  // Smoothed before it is bent, so that the bending acts on every point of the curve and not just
  // on the given spots.
  Line curve = smoothed(line, isClosed);
  const float tilt = 0.06f * is.tilt;
  for (Spot& spot : curve) {
    float x = spot.x, y = spot.y;
    if (isHead) {
      // Turns the head by sliding its middle sideways: a spot at x = 0 moves by the full 0.13, one
      // beyond about 0.75 stays, and so the outline of the head hardly changes. Spots with a
      // larger out move further.
      x += kTurn * (std::max(1 - x * x / 0.56f, 0.f) + spot.out);
      x *= 1 + 0.05f * is.plump;
      if (y > 0) y *= 1 + 0.04f * is.chin;
      if (isChild) {  // a high brow over a short round face
        x *= 1 + 0.07f * step(0.1f, 0.7f, y);
        y *= y > 0 ? 0.78f : 1.06f;
      }
      // x changes in the next line, but the tilt of y needs the value from before. The place x =
      // 0, y = 0.9 stays where it is, and the head leans around it.
      const float across = x;
      x -= tilt * (y - 0.9f), y += tilt * across;
    } else {
      x *= (isChild ? 0.66f : isWoman ? 0.86f : 1.02f) + 0.07f * is.plump;
      // Brings the shoulders up to the shorter face of a child.
      if (isChild) y -= 0.25f;
      y += 0.035f * x * is.tilt;
    }
    spot = {0.485f * float(picture.width) + x * unit_, level_ * float(picture.height) + y * unit_};
  }
  return curve;
}

Mask Sitter::area(const Lines& outlines) const {
  return drawn(picture.width, picture.height, [&](cairo_t* pen) {
    // Each outline is filled by itself, so overlapping ones join and don't cut holes into each
    // other.
    for (const Line& outline : outlines) trace(pen, placed(outline, true)), cairo_fill(pen);
  });
}

Mask Sitter::wire(const Lines& loops, float thick) const {
  return drawn(picture.width, picture.height, [&](cairo_t* pen) {
    cairo_set_line_width(pen, pixels(thick));
    for (const Line& loop : loops) trace(pen, placed(loop, true)), cairo_stroke(pen);
  });
}

Mask Sitter::strokes(const Lines& lines, float thick) const {
  return drawn(picture.width, picture.height, [&](cairo_t* pen) {
    for (const Line& line : lines) {
      const Line spine = placed(line, false);
      const size_t last = spine.size() - 1;
      // One side of the stroke goes forward through the first half, the other comes back through
      // the second: with last = 2, point 0 fills places 0 and 5. Traced in this order they close
      // into one shape.
      Line outline(2 * spine.size());
      for (size_t at = 0; at <= last; ++at) {
        const Spot &before = spine[at ? at - 1 : 0], &after = spine[std::min(at + 1, last)],
                   &here = spine[at];
        const float dx = after.x - before.x, dy = after.y - before.y;
        // 0 at both ends and 1 in the middle, so strokes taper like those of a brush. At the far
        // end the rounded sine can fall just below 0, and without abs the power would then not be
        // a number.
        const float swell = std::pow(std::abs(std::sin(kPi * float(at) / float(last))), 0.7f);
        // Divided by the distance between the neighbours, so the width doesn't depend on how close
        // the points lie; the lower bound covers points that coincide.
        const float reach = pixels(thick) / 2 * swell / std::max(std::hypot(dx, dy), 1e-4f);
        outline[at] = {here.x - dy * reach, here.y + dx * reach};
        outline[2 * last + 1 - at] = {here.x + dy * reach, here.y - dx * reach};
      }
      trace(pen, outline), cairo_fill(pen);
    }
  });
}

void Sitter::solid(const Mask& shape, Color colour, float roundness) {
  const float round = pixels(roundness), pen = pixels(0.011f);
  const Mask soft = shape.blurred(0.45f * round), near = shape.blurred(pen);
  // Comes first and is held to what is already painted, so the new shape darkens the things behind
  // it but never the empty ground.
  shadow(picture.cover(), shape.moved(pixels(0.04f), pixels(0.07f)), 0.75f, 0.025f);
  // The outline is read from a place up and to the left, which shifts it down and to the right and
  // makes it heavier on the shaded side. The shape is laid over its inner part afterwards.
  picture.lay(near.made([&](int x, int y, float) {
    return step(0.08f, 0.3f, near.soft(float(x) - 0.4f * pen, float(y) - 0.4f * pen));
  }),
              kPen.fade(0.85f));
  const Color dark = times(colour, kShadow), bright = mix(colour * 1.2f, kWarm, 0.12f);
  picture.lay(shape, [&](int x, int y) {
    // Looks to the right for the shaded side and to the upper left for the lit one: where the
    // blurred shape runs out there, the value rises towards 1.
    const float away = 1 - soft.soft(float(x) + round, float(y) + 0.35f * round);
    const float towards = 1 - soft.soft(float(x) - 0.6f * round, float(y) - 0.6f * round);
    // The shade has a firm edge between 0.25 and 0.45 on top of a slow fall, and at its deepest
    // takes 0.85 of the dark colour.
    return mix(mix(colour, bright, 0.6f * towards), dark, 0.5f * step(0.25f, 0.45f, away) + 0.35f * away);
  });
}

Mask Sitter::solid(const Lines& outlines, Color colour, float roundness) {
  const Mask shape = area(outlines);
  solid(shape, colour, roundness);
  return shape;
}

void Sitter::shadow(const Mask& inside, const Mask& shape, float strength, float soft) {
  // Limited to the inside after blurring, so the soft border can't spill over it.
  const Mask reach = shape.blurred(pixels(soft)).times(inside);
  picture.shade([&](int x, int y, Color c) { return mix(c, times(c, kShadow), strength * reach.at(x, y)); });
}

void Sitter::glaze(const Mask& inside, const Mask& shape, Color colour, float soft) {
  picture.lay((soft > 0 ? shape.blurred(pixels(soft)) : shape).times(inside), colour);
}

void Sitter::ink(const Lines& lines, float thick, float strength) {
  picture.lay(strokes(lines, thick), kPen.fade(strength));
}

// Dark threads, plain ones that stray over the edge, and those that catch the light.
void Sitter::lay(const Mask& shape, const Lines (&threads)[3], Color colour, float thick) {
  // Darker than the threads that follow, so that they stand out from it.
  solid(shape, colour * 0.85f, 0.2f);
  glaze(shape, strokes(threads[0], 1.2f * thick), (colour * 0.35f).fade(0.55f), 0);
  const auto lit = [&](Color tone) {
    return [=, this](int x, int) {
      return tone * (1.15f - 0.75f * step(0.35f, 0.75f, float(x) / float(picture.width)));
    };
  };
  // These alone aren't limited to the shape, which lets them stray over the edge. The light falls
  // from 1.15 on the left to 0.4 on the right of the picture.
  picture.lay(strokes(threads[1], thick), lit(colour.fade(0.75f)));
  picture.lay(strokes(threads[2], 0.6f * thick).times(shape),
              lit(mix(colour * 1.35f, kWarm, 0.16f).fade(0.65f)));
}

Mask Sitter::locks(const Locks& all, Color colour, float length) {
  Lines outlines, threads[3];
  for (const Lock& lock : all) {
    Line& outline = outlines.emplace_back(lock.from);
    // Both edges of a lock run from the same end, so the second is added backwards to close the
    // outline.
    outline.insert(outline.end(), lock.to.rbegin(), lock.to.rend());
    const Line from = smoothed(lock.from, false), to = smoothed(lock.to, false);
    for (int n = 0; n < 90; ++n) {
      const float across = dice.between(-0.04f, 1.04f), drift = dice.between(-0.07f, 0.07f);
      // Starting no later than 1 - span keeps the thread within the lock; this needs a length of
      // at most 1.
      const float span = length * dice.between(0.5f, 1), start = dice.between(0, 1 - span);
      Line& thread = threads[n % 3].emplace_back();
      for (float part = 0; part <= 1; part += 0.25f) {
        // One index serves both edges, so they have to be given with equally many spots. Four
        // spots make 25 points, and 0.45 of the way along is point 11.
        const auto at = static_cast<size_t>((start + part * span) * float(from.size() - 1) + 0.5f);
        thread.push_back(between(from[at], to[at], across + drift * part));
      }
    }
  }
  const Mask shape = area(outlines);
  lay(shape, threads, colour, 0.028f);
  return shape;
}

Mask Sitter::fur(const Lines& outlines, Color colour) {
  Lines threads[3];
  for (const Line& outline : outlines) {
    const Line edge = smoothed(outline, true);
    Spot middle{0, 0};
    for (const Spot& spot : edge)
      middle.x += spot.x / float(edge.size()), middle.y += spot.y / float(edge.size());
    for (int n = 0; n < 600; ++n) {
      const Spot& rim = edge[dice.next() % edge.size()];
      // The square root spreads the roots evenly over the area; without it they would crowd around
      // the middle. A throw of 0.25 lands halfway out.
      const Spot root = between(middle, rim, std::sqrt(dice.unit()));
      // Hairs point away from the middle, bent a little downwards by the 0.1 and by chance up to
      // 0.7 radians to either side.
      const float turn = std::atan2(root.y - middle.y + 0.1f, root.x - middle.x) + dice.between(-0.7f, 0.7f);
      threads[n % 3].push_back({root, {root.x + 0.1f * std::cos(turn), root.y + 0.1f * std::sin(turn)}});
    }
  }
  const Mask shape = area(outlines);
  lay(shape, threads, colour, 0.024f);
  return shape;
}

namespace {

// Goes from back to front, as later parts cover earlier ones. isHead must be right before each
// step, because placed bends the head and the body in different ways.
void paint(Sitter& sitter) {
  sitter.isHead = true;
  paintBackHair(sitter);
  sitter.isHead = false;
  paintClothes(sitter);
  sitter.isHead = true;
  paintHair(sitter, paintFace(sitter));
  paintHat(sitter);
  paintBelongings(sitter);
}

}  // namespace

Picture drawHostess(const Recipe& recipe) {
  Recipe own = recipe;
  // The seed comes from the likeness and not from the recipe's own seed, so recipes that share a
  // likeness throw the same dice.
  own.seed = seedOf(recipe.text("likeness", recipe.name()).c_str());
  Sitter sitter(own);
  paint(sitter);
  const int width = recipe.width, height = recipe.height;
  light(sitter.picture, Picture(width, height, rgb(0xc9a878)), own.seed);
  Picture picture(width, height);
  picture.lay(sitter.picture);
  // The board that she leans on hides where she ends.
  const int top = height * 87 / 100;
  const Mask board = Mask(width, height).made([&](int, int y, float) { return y >= top ? 1.f : 0.f; });
  // Laid before the board, and only where the figure is, so that just the strip above the board's
  // upper edge remains in view.
  picture.lay(board.moved(0, -6).blurred(7).times(sitter.picture.cover()), kPen.fade(0.6f));
  const Picture wood = ground("wood", width, height, own.seed, float(width));
  picture.lay(board, [&](int x, int y) {
    // The first 0.22 of the board is its bright upper face; below that the front starts at about
    // 0.86 and darkens downwards.
    const float down = float(y - top) / float(height - top);
    return wood.raw(x, y) * (down < 0.22f ? 1.35f : 0.95f - 0.4f * down);
  });
  picture.lay(board.made([&](int, int y, float value) {
    // Inks three rows along the top of the board and three where its upper face meets the front.
    return value * (y - top < 3 || std::abs(y - top - (height - top) * 22 / 100) < 2 ? 1.f : 0.f);
  }),
              kPen.fade(0.8f));
  return picture;
}

// Cut out along the shoulders, to lie in a slot. It is painted large, because a face has fine lines.
static Picture cutOut(const Recipe& recipe) {
  Recipe own = recipe;
  own.seed = seedOf(recipe.text("likeness", recipe.name()).c_str());
  // The sitter's measures follow the height, so the figure keeps its proportions at three times
  // the size.
  own.width *= 3, own.height *= 3;
  Sitter sitter(own);
  paint(sitter);
  light(sitter.picture, Picture(own.width, own.height, rgb(0xc9a878)), own.seed);
  Picture picture(own.width, own.height);
  // A border of 1.2 hundredths of the height, laid under the figure so that only its outer part
  // shows.
  picture.lay(sitter.picture.cover().grown(float(own.height) * 0.012f), kInk);
  picture.lay(sitter.picture);
  return picture.resized(recipe.width, recipe.height);
}

Picture drawPortrait(const Recipe& recipe) {
  // Without a place there is no scene to stand in, and the figure is cut out instead.
  if (!recipe.place) return cutOut(recipe);
  Sitter sitter(recipe);
  paint(sitter);

  const float side = float(recipe.height);
  Picture picture = drawScene(recipe).blurred(side * 0.01f);
  // Takes the air from the scene alone, so it has to run before the glow and the figure are added
  // to it.
  light(sitter.picture, picture, recipe.seed);
  // Laid before the figure, so it shows as a halo behind it and doesn't tint it.
  picture.glow(sitter.picture.cover().blurred(side * 0.09f), kAmber.fade(0.22f));
  picture.lay(sitter.picture);
  return picture;
}

}  // namespace pictures
