/*
 * Paints a landscape or a room from a recipe, back to front, into one picture. drawScene sets up
 * the stage, fills the background with sky or walls, hands the layers one by one to layLayer and
 * grades the colours last. layLayer turns shares of the picture into pixels and picks a painter by
 * the layer's name. Painters of solid things first set them into a picture or mask as large as the
 * stage, because haze, glow and firelight are asked for by stage pixel. A shadow may then go on
 * the ground, before layLit or layShape blends the thing into the air.
 */
#include "scene.h"

#include <algorithm>
#include <cmath>
#include <functional>

#include "beast.h"
#include "emblem.h"
#include "festive.h"
#include "figure.h"
#include "flora.h"
#include "grounds.h"
#include "icons.h"
#include "materials.h"
#include "model.h"
#include "noise.h"
#include "skyline.h"
#include "stage.h"

namespace pictures {
namespace {

// Lays a silhouette with what the air and the light do to it.
void layShape(Picture& picture, const Stage& stage, const Mask& shape, float far, float top, float base) {
  const Sky& sky = *stage.sky;
  const Noise noise{stage.seed + 91};
  const float size = float(stage.height), reach = std::max(1.f, size * 0.0028f);
  picture.lay(shape, [&](int ix, int iy) {
    const float x = float(ix), y = float(iy), glow = stage.glow(x, y);
    const Color haze = stage.haze(x, y);
    Color color = mix(sky.near, haze, far);
    // The mottling fades with distance: a noise value of 0.5 changes the brightness by 8 % at far
    // 0 and not at all at far 1.
    color = color * (1 + noise.clouds(x / size * 14, y / size * 14, 3) * 0.16f * (1 - far));
    // The mist is thicker towards the foot.
    const float foot = clamp01((y - top) / std::max(1.f, base - top));
    // Squaring keeps the upper part clear: at far 0 the share of haze is 0.16 at the foot but only
    // 0.04 halfway up.
    color = mix(color, haze, foot * foot * (0.16f + far * 0.42f));
    color = mix(color, sky.sun, glow * glow * (0.10f + far * 0.42f));
    // A bright rim where the light comes past the edge.
    const float toX = stage.sunX - x, toY = stage.sunY - y, way = std::max(1.f, std::hypot(toX, toY));
    // Looks `reach` pixels towards the sun, 2.8 at a height of 1000. At an edge that faces the sun
    // this sample falls outside the shape and the rim nears 1; deep inside the shape it is covered
    // and the rim is 0.
    const float rim = clamp01(1 - shape.soft(x + toX / way * reach, y + toY / way * reach));
    return mix(color, sky.sun, rim * (0.12f + glow * 0.85f) * (1 - far) * 0.7f);
  });
}

// What is near enough to show its colours gets the light of the hour.
void layLit(Picture& picture, const Stage& stage, Picture thing, float far, bool isBurning = false) {
  // The rim below samples this cover at stage coordinates, so the thing must already stand in its
  // place in a picture as large as the stage.
  const Mask body = thing.cover();
  const float reach = std::max(1.f, float(stage.height) * 0.0024f), dark = stage.bright > 0  ? stage.bright
                                                                           : stage.isBacklit ? 0.42f
                                                                                             : 0.95f;
  // Where people are to be seen, the air around them is bright enough for their faces.
  const float open = stage.bright > 0 ? 0.4f : 0;
  thing.shade([&](int ix, int iy, Color color) {
    const float x = float(ix), y = float(iy), glow = stage.glow(x, y);
    const Color haze = stage.haze(x, y);
    // Against the light things are dark; the sky lends them its hue.
    const Color own = color;
    const float grey = (color.r + color.g + color.b) / 3;
    color = mix(color, {grey, grey, grey, color.a}, 0.45f);
    // Multiplying by the haze gives things the hue of the air. With stage.bright set, the air
    // counts for only 60 %: a haze of 0.5 then dims a channel to 0.7 of itself, not to 0.5, before
    // `dark` is applied.
    const auto lit = [&](float part, float air) { return part * mix(air, 1, open) * dark; };
    color = mix({lit(color.r, haze.r), lit(color.g, haze.g), lit(color.b, haze.b), color.a}, haze, far);
    const float toX = stage.sunX - x, toY = stage.sunY - y, way = std::max(1.f, std::hypot(toX, toY));
    const float rim = clamp01(1 - body.soft(x + toX / way * reach, y + toY / way * reach));
    color = mix(color, stage.sky->sun, rim * (0.15f + glow) * 0.7f);
    // Firelight is added from the unlit colour, so it still shows on things that are nearly black
    // against the sun. What burns gets a fixed 1.2, whatever other fires there are; the rest stops
    // at 0.75.
    const float fire = isBurning ? 1.2f : std::min(0.75f, stage.firelight(x, y) * 2.6f);
    color = color + Color{own.r * 1.0f, own.g * 0.72f, own.b * 0.42f} * fire;
    // The brightest places keep their hue.
    const float peak = std::max({color.r, color.g, color.b}), most = isBurning ? 0.9f : 0.62f;
    // Channels share one factor, which is what keeps the hue. A peak above `most` is bent towards
    // 0.95 without reaching it: with 0.62 as the limit, a peak of 1 becomes about 0.77.
    return peak <= most ? color
                        : color * ((most + (1 - std::exp(-(peak - most) * 1.6f)) * (0.95f - most)) / peak);
  });
  picture.lay(thing);
}

// The ground is dark beneath whatever stands on it, as wide as it touches it: with its lowest seventh.
void layShade(Picture& picture, const std::function<float(int, int)>& cover, float base, float size,
              float far) {
  // An inverted range stands for "nothing found". If no covered pixel lies in the rows near the
  // base, right stays at or below left and no shadow is laid, which also keeps `half` from being
  // worked out from nonsense.
  int left = picture.width, right = 0;
  for (int y = std::max(0, int(base - size / 7)); y < std::min(picture.height, int(base) + 2); ++y)
    for (int x = 0; x < picture.width; ++x)
      if (cover(x, y) > 0.5f) left = std::min(left, x), right = std::max(right, x + 1);
  if (right <= left) return;
  // The shadow is a flat ellipse a little wider than the contact. Its depth is a fifth of its half
  // width, but at most 2.4 % of the picture's height, so that a long building gets no deep pool
  // beneath it.
  const float unit = float(picture.height), middle = float(left + right) / 2,
              half = float(right - left) / 2 + std::min(size * 0.05f, unit * 0.02f),
              deep = std::min(half * 0.2f, unit * 0.024f), foot = base - deep * 0.4f;
  // The box reaches 1.6 depths and 1.4 half widths from the middle, enough for the fade, which
  // ends at a distance of 1.4.
  for (int y = std::max(0, int(foot - deep * 1.6f));
       y < std::min(picture.height, int(foot + deep * 1.6f) + 1); ++y)
    for (int x = std::max(0, int(middle - half * 1.4f));
         x < std::min(picture.width, int(middle + half * 1.4f) + 1); ++x) {
      const float away = std::hypot((float(x) - middle) / half, (float(y) - foot) / deep);
      picture.raw(x, y) = mix(picture.raw(x, y), kInk, 0.6f * (1 - far) * step(1.4f, 0.5f, away));
    }
}
// Takes the alpha of a thing as its cover; the thing must be in stage position, since its pixels
// are read at the coordinates of the picture.
void layShade(Picture& picture, const Picture& thing, float base, float size, float far) {
  layShade(
      picture, [&](int x, int y) { return thing.raw(x, y).a; }, base, size, far);
}

// Builds the figure part by part, each with its own material, then lays its cast shadow and at
// last the figure itself over that shadow.
void laySurvivor(Picture& picture, const Stage& stage, const Value& layer, float base, float size,
                 float far) {
  using shapes::Part;
  const float x = float(layer["x"].number(0.5)) * float(stage.width);
  // The order is the order of painting: later parts cover earlier ones, so the coat goes over the
  // legs and the pack over the coat.
  constexpr std::pair<Part, std::string_view> kParts[] = {
      {Part::legs, "grey"},  {Part::boots, "leather"}, {Part::arms, "khaki"}, {Part::coat, "khaki"},
      {Part::hood, "khaki"}, {Part::pack, "leather"},  {Part::flap, "fur"},   {Part::blanket, "cloth"}};
  // A crop around the figure is enough to work on.
  const int left = int(x - size * 0.4f), top = int(base - size * 1.15f), side = int(size * 0.8f),
            tall = int(size * 1.2f);
  Picture figure(side, tall);
  for (const auto& [part, made] : kParts) {
    Solid look;
    look.paints = {&material(made)};
    look.seed = stage.seed + uint32_t(part), look.hasShadow = false, look.outline = 0.35f, look.relief = 0.8f;
    figure.lay(solid(drawn(side, tall,
                           [&, which = part](cairo_t* pen) {
                             shapes::survivor(pen, which, x - float(left), base - float(top), size);
                           }),
                     look));
  }
  Picture whole(stage.width, stage.height);
  whole.lay(figure, left, top);
  // The long shadow that the light throws towards the eye.
  const Mask shadow = whole.cover();
  Mask cast(stage.width, stage.height);
  // How far the shadow moves sideways for each pixel of height: away from the sun, and not at all
  // right below it. The floor of 60 keeps the slant bounded when the sun is close to the base or
  // beneath it.
  const float lean = (x - stage.sunX) / std::max(60.f, base - stage.sunY);
  for (int y = int(base); y < stage.height; ++y) {
    // Each row below the base shows the figure 1.7 times as far above it, which makes the shadow
    // shorter than the figure: one of 170 pixels throws about 100. Where the row asked for lies
    // above the picture, nothing is cast.
    const float up = (float(y) - base) * 1.7f;
    for (int px = 0; px < stage.width; ++px)
      cast.at(px, y) = base - up < 0 ? 0 : shadow.soft(float(px) - up * lean * 0.9f, base - up) * 0.6f;
  }
  picture.lay(cast.blurred(size * 0.008f), stage.sky->near);
  layLit(picture, stage, std::move(whole), far);
}

// A building, a wreck, a ship: seen from the side, a little from above.
void layModel(Picture& picture, const Stage& stage, const Value& layer, float base, float size, float far) {
  Model model = modelOf(layer["parts"], stage.seed);
  model.turn(float(layer["turn"].number(20)));
  View view;
  view.slant = float(layer["slant"].number(7)), view.hasShadow = false, view.seed = stage.seed,
  view.lines = 0.8f;
  // Measures the model as the view will show it. `high` starts at 0.1 and `low` at 0, so their
  // difference cannot be zero and a flat or empty model still gets a finite scale.
  float wide = 0, low = 0, high = 0.1f;
  for (const Model::Face& face : model.faces)
    for (const Model::Corner& corner : face.corners) {
      // The height on the picture: at a small slant it is nearly z alone, and depth adds a little.
      const float up =
          corner.at.y * std::sin(view.slant * kDegree) + corner.at.z * std::cos(view.slant * kDegree);
      wide = std::max(wide, std::fabs(corner.at.x)), low = std::min(low, up), high = std::max(high, up);
    }
  view.scale = size / (high - low);
  const int width = int(wide * 2.06f * view.scale) + 6, height = int(size) + 6;
  // Puts the model's origin so that its lowest corner ends 3 pixels above the lower edge. With low
  // -2, high 8 and size 200 the scale is 20, so the origin lies 43 pixels up in a height of 206.
  view.y = 1 - (3 - low * view.scale) / float(height);
  const int left = int(float(layer["x"].number(0.5)) * float(stage.width)) - width / 2,
            top = int(base) - height;
  // The lamps go through the same placing as the walls, and they are rendered with the same view
  // and size; otherwise the lit panes would slip off their windows.
  const auto onStage = [&](const Picture& thing) {
    Picture whole(stage.width, stage.height);
    whole.lay(thing, left, top);
    return whole;
  };
  Picture whole = onStage(render(model, width, height, view));
  layShade(picture, whole, base, size, far);
  layLit(picture, stage, std::move(whole), far);
  if (const float share = float(layer["lamps"].number()); share > 0) {
    // Lamps are laid after layLit and do not pass through it, so the hour does not darken them.
    // Only the haze dims them with distance, and it takes over the alpha of each pane so that the
    // gaps stay clear.
    Picture panes = onStage(renderLamps(model, width, height, view, share));
    const Mask light = panes.cover().blurred(float(stage.height) * 0.03f);
    panes.shade([&](int x, int y, Color color) {
      return mix(color, stage.haze(float(x), float(y)).fade(color.a), far);
    });
    picture.lay(panes);
    picture.glow(light, rgb(0xd07a2c).fade(0.6f));
  }
}

void layPerson(Picture& picture, const Stage& stage, const Value& layer, float base, float size, float far) {
  // Drawn larger than needed, so that small people keep their faces.
  const int tall = std::max(8, int(size)), fine = tall < 300 ? 2 : 1;
  // Adding x to the seed lets people of the same kind differ: x = 0.25 adds 250. Moving a person
  // therefore changes more than the place.
  Picture figure = person(layer, stage.seed + uint32_t(layer["x"].number() * 1000), tall * fine);
  figure = figure.resized(figure.width / fine, figure.height / fine);
  if (layer["mirror"]) figure = figure.mirrored();
  Picture whole(stage.width, stage.height);
  // The size of the figure itself sets the placing, not `size`, so it is centred on x with its
  // lower edge on the base whatever its proportions.
  whole.lay(figure, int(float(layer["x"].number(0.5)) * float(stage.width)) - figure.width / 2,
            int(base) - figure.height);
  layShade(picture, whole, base, size, far);
  layLit(picture, stage, std::move(whole), far);
}

// A beast in its fur, seen from the side; with `dark`, so much darker than its kind.
void layBeast(Picture& picture, const Stage& stage, const Value& layer, float base, float size, float far) {
  // As with people, small beasts are drawn at twice their size and scaled down, which keeps fine
  // detail smooth.
  const int fine = size < 300 ? 2 : 1;
  Picture beast =
      beastFromTheSide(layer["parts"], layer["look"].text("stands"), stage.seed, int(size) * fine);
  beast = beast.resized(beast.width / fine, beast.height / fine);
  // A `dark` of 0.3 leaves 70 % of each channel. This happens before layLit, so the light of the
  // hour still works on the darker fur.
  if (const float light = 1 - float(layer["dark"].number()); light < 1)
    beast.shade([&](int, int, Color c) { return Color{c.r * light, c.g * light, c.b * light, c.a}; });
  if (layer["mirror"]) beast = beast.mirrored();
  Picture whole(stage.width, stage.height);
  whole.lay(beast, int(float(layer["x"].number(0.5)) * float(stage.width)) - beast.width / 2,
            int(base) - beast.height);
  layShade(picture, whole, base, size, far);
  layLit(picture, stage, std::move(whole), far);
}

// People who stand about, in twos and threes, over a share `wide` of the picture.
void layCrowd(Picture& picture, const Stage& stage, const Value& layer, Dice& dice, float base, float size,
              float far) {
  const int count = layer["count"].whole(5), kinds = int(layer["people"].length());
  // The kinds are taken in turn from a random start, so neighbours differ if there are at least
  // two. Entries count from 1: with three kinds and first = 2 the order is 3, 1, 2, 3. `people`
  // must not be empty, or the remainder below would divide by zero.
  const int first = dice.whole(0, kinds - 1);
  const float wide = float(layer["wide"].number(0.2)), left = float(layer["x"].number(0.5)) - wide / 2;
  for (int i = 0; i < count; ++i) {
    // A copy, because x and mirror are set for this one person while the same entry may serve
    // again for another.
    Value one = layer["people"][1 + (first + i) % kinds].copy();
    // Every second person is moved a quarter step towards the next, which forms pairs. For five
    // people over 0.2 around 0.5, the second stands at 0.4625 and the third at 0.5, before the
    // random shift.
    one.set("x", left + wide * (float(i) + 0.25f * float(i % 2) + dice.between(-0.15f, 0.15f)) /
                            float(std::max(1, count - 1)));
    if (dice.chance(0.5f)) one.set("mirror", true);
    // Who stands further back is set higher and drawn smaller by the same share, so the two must
    // go together.
    const float back = dice.between(0, 0.12f);
    layPerson(picture, stage, one, base - back * size, size * (dice.between(0.94f, 1.04f) - back), far);
  }
}

// A layer that is no kind of its own is an icon: a wreck, a beast, a tower. Its gaps are filled, so that it
// stands against the light as one dark thing. With a paint it shows what it is made of, and it may be a shape
// of our own; what `lies` is pressed flat on the ground.
void layIcon(Picture& picture, const Stage& stage, const Value& layer, float base, float size, float far) {
  const int side = std::max(8, int(size * 1.16f));
  const float x = float(layer["x"].number(0.5)) * float(stage.width);
  const Placing placing = {0.5f, 0.5f, size / float(side), float(layer["turn"].number()),
                           static_cast<bool>(layer["mirror"])};
  // The square is 16 % larger than the icon, which leaves a margin around it for the outline and
  // for a turned shape.
  const Mask ink = icon(layer[1].text(), side, side, placing);
  // It stands on its lowest point, unless it flies.
  int lowest = side / 2;
  // Cells run row by row from the top, so the last hit is the lowest row. For something that flies
  // the loop does not run, and the middle of the square lies on the base.
  for (int at = 0; at < side * side && !layer["flies"]; ++at)
    if (ink.cells[at] > 0.4f) lowest = at / side;
  const int left = int(x) - side / 2, top = int(base) - lowest;
  if (layer.has("paint")) {  // close enough to show what it is made of
    Solid look;
    look.paints = materials(layer["paint"].text());
    look.seed = stage.seed, look.hasShadow = false;
    if (layer["lies"]) look.relief = 0.3f;
    // The wanted line grows with the picture, then is divided by 1.4 % of the side. At a height of
    // 1000, 3.5 becomes 1 for a side of 250 and 0.5 for one of 500.
    look.outline = std::max(1.3f, float(stage.height) * 0.0035f) / (float(side) * 0.014f);
    Picture thing(side, side), whole(stage.width, stage.height);
    if (layer["pieces"])
      layPieces(thing, layer["pieces"], look, placing);
    else
      thing.lay(solid(ink, look));
    const float flat = layer["lies"] ? 0.4f : 1.f;
    if (flat < 1) thing = thing.resized(side, int(float(side) * flat));
    // The lowest row is squeezed by the same 0.4 as the picture, or what lies flat would sink
    // below its base or float above it.
    whole.lay(thing, left, int(base) - int(float(lowest) * flat));
    if (!layer["flies"]) layShade(picture, whole, base, size * flat, far);
    return layLit(picture, stage, std::move(whole), far, layer["paint"].text().starts_with("fire"));
  }
  // Copies the small square to its place on the stage. The bounds cut off what hangs over an edge,
  // so neither mask is read or written outside itself.
  const auto spread = [&](const Mask& small) {
    Mask result(stage.width, stage.height);
    for (int y = std::max(0, -top); y < side && y + top < stage.height; ++y)
      for (int at = std::max(0, -left); at < side && at + left < stage.width; ++at)
        result.at(at + left, y + top) = small.at(at, y);
    return result;
  };
  const Mask shape = spread(ink.closed(size * 0.035f));
  if (!layer["flies"])
    layShade(
        picture, [&](int px, int py) { return shape.at(px, py); }, base, size, far);
  layShape(picture, stage, shape, far, base - size, base);
  // The closed shape has lost its gaps; laying the original ink over it, faint and light, brings
  // the inner drawing back.
  picture.lay(spread(ink), [&](int px, int py) {
    return mix(stage.haze(float(px), float(py)), stage.sky->sun, 0.3f).fade(0.10f + far * 0.05f);
  });
}

// A tree of the feast, its lamps, or northern lights: square, or so many times as `wide` as high.
void layFestive(Picture& picture, const Stage& stage, const Value& layer, float base, float size) {
  // The layer itself becomes the recipe of the piece, with the stage's seed and a size in pixels
  // in place of shares.
  Recipe thing;
  thing.own = layer, thing.seed = stage.seed;
  thing.height = int(size), thing.width = int(size * float(layer["wide"].number(1)));
  picture.lay(drawFestive(thing), int(float(layer["x"].number(0.5)) * float(stage.width)) - thing.width / 2,
              int(base) - thing.height);
}

// Mist that lies over everything drawn so far, thickest at its middle.
void layMist(Picture& picture, const Stage& stage, const Value& layer, float base, float size) {
  const Noise noise{stage.seed + 131 + uint32_t(layer["seed"].number(1))};
  const float strength = float(layer["strength"].number(0.6)), unit = float(stage.height);
  Mask mist(stage.width, stage.height);
  for (int y = 0; y < stage.height; ++y) {
    // `size` is not the full height of the band: one size from the middle 11 % is left, and rows
    // beyond about 1.45 sizes are skipped.
    const float band = (float(y) - base) / size, fall = std::exp(-band * band * 2.2f);
    if (fall < 0.01f) continue;
    // The noise runs almost four times as fast downwards as across, which draws the mist out into
    // level streaks.
    for (int x = 0; x < stage.width; ++x)
      mist.at(x, y) = strength * fall *
                      clamp01(0.6f + noise.clouds(float(x) / unit * 2.2f, float(y) / unit * 8, 4) * 0.9f);
  }
  picture.lay(mist, [&](int x, int y) { return mix(stage.haze(float(x), float(y)), stage.sky->sun, 0.12f); });
}

// Smoke from a chimney or a fire: it rises, spreads and leans with the wind.
void laySmoke(Picture& picture, const Stage& stage, const Value& layer, float base, float size, float far) {
  const float foot = float(layer["x"].number(0.5)) * float(stage.width),
              lean = float(layer["lean"].number(0.5)), strength = float(layer["strength"].number(0.7));
  const Noise noise{stage.seed + 171 + uint32_t(foot)};
  Mask smoke(stage.width, stage.height);
  for (int y = std::max(0, int(base - size)); y < std::min(stage.height, int(base)); ++y) {
    // `up` goes from 0 at the foot to 1 at the top, while the width grows from 2.5 % to 19.5 % of
    // the size.
    const float up = (base - float(y)) / size, wide = size * (0.025f + 0.17f * up);
    // The lean grows with the square of the height, so smoke leaves the chimney upright and bends
    // further up: with 0.5 it is an eighth of the size aside at half height and half of it at the
    // top.
    const float middle = foot + size * (lean * up * up + 0.09f * up * noise.at(up * 5, 0.5f));
    for (int x = 0; x < stage.width; ++x) {
      const float aside = (float(x) - middle) / wide;
      if (std::fabs(aside) > 2) continue;
      // The noise is taken from the bent middle, so the puffs follow the plume. The quotient
      // changes fast near the foot and slowly above, which makes them larger as they rise.
      const float puffs =
          noise.clouds((float(x) - middle) / size * 9 + 40, up * 11 / (0.4f + up), 4, 0.6f) * 1.3f;
      // Thins out to nothing at the top; the last factor lets the smoke set in softly over the
      // lowest thirtieth.
      smoke.at(x, y) = strength * (1 - up) * clamp01(std::exp(-aside * aside) * 1.25f + puffs - 0.2f) *
                       clamp01((base - float(y)) / size * 30);
    }
  }
  const Color dark = layer.has("paint") ? material(layer["paint"].text()).middle : rgb(0x4a4540);
  picture.lay(smoke, [&](int x, int y) {
    return mix(mix(dark, stage.haze(float(x), float(y)), 0.35f + far * 0.5f), stage.sky->sun,
               stage.glow(float(x), float(y)) * 0.5f);
  });
}

// A fire or a lamp: a glow with its light on what is near.
void layLight(Picture& picture, const Stage& stage, const Value& layer, float base, float size) {
  const float cx = float(layer["x"].number(0.5)) * float(stage.width);
  const Color color = layer.has("paint") ? material(layer["paint"].text()).light : rgb(0xffb45c);
  Mask light(stage.width, stage.height);
  for (int y = 0; y < stage.height; ++y)
    for (int x = 0; x < stage.width; ++x) {
      // Stretching the vertical distance makes the glow wider than high.
      const float away = std::hypot(float(x) - cx, (float(y) - base) * 1.25f) / size;
      // A small bright core and a wide faint halo. At a distance of 1 the core is down to 0.04,
      // and the halo carries the light from there outwards.
      light.at(x, y) = std::exp(-away * 3.2f) + 0.28f * std::exp(-away * 1.1f) * step(2.6f, 0.3f, away);
    }
  picture.glow(light, color.fade(float(layer["strength"].number(0.9))));
}

void layRain(Picture& picture, const Stage& stage, Dice& dice, bool isSnow, float strength) {
  const float size = float(stage.height);
  const Mask fall = drawn(stage.width, stage.height, [&](cairo_t* pen) {
    for (int i = 0; i < int(1400 * strength); ++i) {
      // Starts reach a tenth beyond both sides, since streaks slant to the left and would
      // otherwise be missing along the right edge.
      const float x = dice.between(-0.1f, 1.1f) * float(stage.width), y = dice.unit() * size,
                  near = dice.unit();
      // One throw sets how near a drop is, and with it size and strength. Squaring keeps the near
      // ones few: at 0.5 the alpha is 0.22, at 1 it is 0.52.
      cairo_set_source_rgba(pen, 0, 0, 0, 0.12 + 0.4 * near * near);
      if (isSnow) {
        // An angle of 7 is more than a full turn, so the circle closes.
        cairo_arc(pen, x, y, std::max(0.6f, size * 0.004f * near * near + size * 0.0008f), 0, 7);
        cairo_fill(pen);
      } else {
        cairo_set_line_width(pen, std::max(0.5f, size * 0.0018f * near));
        cairo_move_to(pen, x, y);
        cairo_line_to(pen, x - size * 0.012 * near, y + size * (0.015 + 0.05 * near));
        cairo_stroke(pen);
      }
    }
  });
  picture.lay(fall, mix(stage.sky->low, rgb(0xffffff), isSnow ? 0.7f : 0.3f));
}

void finish(Picture& picture, uint32_t seed, float vignette) {
  const float width = float(picture.width), height = float(picture.height);
  picture.shade([&](int x, int y, Color color) {
    const float dx = float(x) / width - 0.5f, dy = float(y) / height - 0.48f;
    // Distances are from a point slightly above the middle. The lower corners lie at about 0.71,
    // so even there the darkening is not quite full.
    const float rim = step(0.22f, 0.78f, std::sqrt(dx * dx * 0.85f + dy * dy * 1.1f)) * vignette;
    // Fine grain for each pixel and a coarser one for blocks of two by two. It is added after the
    // contrast, which would otherwise strengthen it, and equally to the three channels, so it
    // stays grey.
    const float speck = grain(x, y, seed) * 0.016f + grain(x / 2, y / 2, seed + 1) * 0.01f;
    Color graded = mix(color, kInk, rim * 0.75f);
    // More contrast and more colour, with the lights kept from burning out.
    const float grey = graded.r * 0.35f + graded.g * 0.5f + graded.b * 0.15f;
    const auto tone = [&](float part) {
      part = clamp01(grey + (part - grey) * 1.22f);
      // An S-curve, mixed in by 55 %: a grey of 0.25 falls to about 0.21 and one of 0.75 rises to
      // about 0.83, with the final 4 % included.
      const float curve = part * part * (3 - 2 * part);
      return mix(part, curve, 0.55f) * 1.04f + speck;
    };
    return Color{tone(graded.r), tone(graded.g), tone(graded.b), 1};
  });
}

void layLayer(Picture& picture, const Stage& stage, const Value& layer, size_t number, bool& isOnGround) {
  const std::string what(layer[1].text());
  // The layer's number gives each layer its own throws. Putting a layer in ahead of others
  // therefore changes the chance details of those after it that use these dice.
  Dice dice(stage.seed + uint32_t(number) * 7919 + uint32_t(layer["seed"].number()));
  // y and size are shares of the picture's height. Without y, a layer stands on the horizon.
  const float base = float(layer["y"].number(stage.horizon / float(stage.height))) * float(stage.height);
  const float size = float(layer["size"].number(0.1)) * float(stage.height);
  const float far = float(layer["far"].number(0));
  if (what == "ground") {
    // Stays set for the layers that follow, and skyline is told of it, so the place of the ground
    // among the layers matters.
    isOnGround = true;
    return paintGround(picture, stage, layer);
  }
  if (what == "model") return layModel(picture, stage, layer, base, size, far);
  if (what == "beast") return layBeast(picture, stage, layer, base, size, far);
  if (what == "person") return layPerson(picture, stage, layer, base, size, far);
  if (what == "crowd") return layCrowd(picture, stage, layer, dice, base, size, far);
  if (what == "survivor") return laySurvivor(picture, stage, layer, base, size, far);
  if (what == "festive") return layFestive(picture, stage, layer, base, size);
  if (what == "mist") return layMist(picture, stage, layer, base, size);
  if (what == "smoke") return laySmoke(picture, stage, layer, base, size, far);
  if (what == "light") return layLight(picture, stage, layer, base, size);
  if (what == "rain" || what == "snow")
    return layRain(picture, stage, dice, what == "snow", float(layer["strength"].number(1)));
  // A skyline name wins over an icon of the same name, and what skyline does not know goes on to
  // layIcon. The base given here lies 0.2 sizes lower, so the mist at the foot reaches only 69 %
  // of its full strength at the real base.
  if (const auto shape = skyline(what, stage, layer, dice, base, size, isOnGround))
    return layShape(picture, stage, *shape, far, base - size, base + size * 0.2f);
  layIcon(picture, stage, layer, base, size, far);
}

}  // namespace

Picture drawScene(const Recipe& recipe) {
  const Stage stage(recipe);
  Picture picture(recipe.width, recipe.height);
  recipe.get("wall") ? paintWalls(picture, stage, recipe) : paintSky(picture, stage);
  size_t number = 0;
  bool isOnGround = false;
  // Numbers start at 1 and follow the order of the recipe, which is also the order of painting.
  for (const Value& layer : layersOf(recipe)) layLayer(picture, stage, layer, ++number, isOnGround);
  finish(picture, recipe.seed, recipe.number("vignette", 0.75f));
  return picture;
}

}  // namespace pictures
