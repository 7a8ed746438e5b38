/*
 * Paints the backdrop of a picture: a sky with a plain below it, or a room. A Stage is built from
 * the recipe first and turns its shares into pixels; the painters then read the light, the horizon
 * and the colours from it without changing it. paintSky and paintWalls fill the whole picture, so
 * either has to run before paintGround, which lays its colours through a mask over what is there.
 * Sky and plain both blend towards the Stage's haze and glow, which ties them together at the
 * horizon.
 */
#include "stage.h"

#include <algorithm>
#include <stdexcept>

#include "grounds.h"
#include "materials.h"
#include "noise.h"

namespace pictures {
namespace {

// The values follow the order of the fields in Sky: eight colours, then clouds and glow. A last
// one, where given, is disc; left out, it stays 1. Frost has 0 there, so its sun still glows but
// shows no disc.
const Sky kSkies[] = {
    {"dusk", rgb(0x2b2c33), rgb(0x84604c), rgb(0xeba55c), rgb(0xffd48a), rgb(0x3f3432), rgb(0xdf9257),
     rgb(0x14100d), rgb(0x63431f), 0.52f, 0.5f},
    {"dawn", rgb(0x3d4850), rgb(0x94897c), rgb(0xeac39a), rgb(0xffe6bb), rgb(0x5b5856), rgb(0xe0b591),
     rgb(0x191713), rgb(0x6a5a34), 0.42f, 0.55f},
    {"overcast", rgb(0x47453f), rgb(0x7d7363), rgb(0xbcA585), rgb(0xe6d3aa), rgb(0x55504a), rgb(0xa39580),
     rgb(0x171410), rgb(0x5f4c2b), 0.75f, 0.4f, 0.12f},
    {"storm", rgb(0x1d1f20), rgb(0x4c4a42), rgb(0xa38b5b), rgb(0xe9c87c), rgb(0x26272a), rgb(0x83775c),
     rgb(0x0e0d0b), rgb(0x4b3b20), 0.8f, 0.32f, 0.2f},
    {"night", rgb(0x0a0f14), rgb(0x18232a), rgb(0x395056), rgb(0xcfdccb), rgb(0x121a1f), rgb(0x4a6067),
     rgb(0x06080a), rgb(0x1b2320), 0.42f, 0.26f},
    {"winter", rgb(0x5a676e), rgb(0x98a3a3), rgb(0xd9d8c9), rgb(0xfff6df), rgb(0x78838a), rgb(0xc8ccc6),
     rgb(0x22262a), rgb(0xb9bfbe), 0.65f, 0.4f, 0.45f},
    {"toxic", rgb(0x26241c), rgb(0x5c563c), rgb(0xac9c62), rgb(0xeee3a6), rgb(0x322f24), rgb(0x968a58),
     rgb(0x100f0a), rgb(0x4c4526), 0.66f, 0.42f, 0.5f},
    {"indoor", rgb(0x17120e), rgb(0x3d2d20), rgb(0x72532f), rgb(0xffd08a), rgb(0x2b2018), rgb(0x80603a),
     rgb(0x0e0b08), rgb(0x4a3622), 0.3f, 0.42f},
    {"cold", rgb(0x0f1416), rgb(0x26353a), rgb(0x4d696c), rgb(0xd8f2ea), rgb(0x1c282c), rgb(0x5b7a7c),
     rgb(0x080b0c), rgb(0x2a3a3c), 0.3f, 0.42f},
    {"fire", rgb(0x17100f), rgb(0x56251a), rgb(0xdd6a2c), rgb(0xffc069), rgb(0x211513), rgb(0xb24d26),
     rgb(0x0c0807), rgb(0x46220f), 0.7f, 0.5f},
    {"witching", rgb(0x1a1030), rgb(0x44245e), rgb(0xa85a52), rgb(0xffd9a0), rgb(0x241638), rgb(0x9a5a86),
     rgb(0x0c0814), rgb(0x30203c), 0.45f, 0.34f},
    {"frost", rgb(0x0c1638), rgb(0x1e3a72), rgb(0x4f7cb4), rgb(0xc4dcff), rgb(0x182a58), rgb(0x4a6ea8),
     rgb(0x0c1830), rgb(0x8aa8d8), 0.25f, 0.3f, 0},
    {"spring", rgb(0x5c94c4), rgb(0x9cc0d4), rgb(0xe4e0bc), rgb(0xfff4cc), rgb(0xb4c4d0), rgb(0xf4f0e4),
     rgb(0x2c401c), rgb(0x6c983c), 0.35f, 0.4f},
};

}  // namespace

// The name has to match exactly, and an unknown one throws. The reference points into a static
// table, so a Stage can keep its address.
const Sky& skyNamed(std::string_view name) {
  const auto found =
      std::find_if(std::begin(kSkies), std::end(kSkies), [&](const Sky& one) { return one.name == name; });
  if (found == std::end(kSkies)) throw std::runtime_error("there is no sky named " + std::string(name));
  return *found;
}

// A layer's state falls back to the wanted one, so a layer without a state passes in both. With
// the state "open", a layer marked "shut" drops out and an unmarked one stays.
std::vector<Value> layersOf(const Recipe& recipe) {
  const std::string state = recipe.text("state", "shut");
  std::vector<Value> layers;
  for (const Key part : {Key("layers"), Key("things"), Key("front")})
    for (const Value& layer : recipe.get(part).items())
      if (layer["state"].text(state) == state) layers.push_back(layer);
  return layers;
}

// Shares become pixels here: x by the width, y and sizes by the height. At a height of 1000 the
// default horizon of 0.62 is row 620.
Stage::Stage(const Recipe& recipe) : width(recipe.width), height(recipe.height), seed(recipe.seed) {
  sky = &skyNamed(recipe.text("sky", "dusk"));
  horizon = recipe.number("horizon", 0.62f) * float(height);
  sunX = float(recipe.get("sun")[1].number(0.3)) * float(width);
  sunY = float(recipe.get("sun")[2].number(0.5)) * float(height);
  bright = recipe.number("bright");
  isBacklit = sunX > 0 && sunX < float(width) && sunY > 0;
  // Going through layersOf means that a lamp which is missing in the present state throws no light
  // either.
  for (const Value& layer : layersOf(recipe))
    if (layer[1].text() == "light")
      fires.push_back({float(layer["x"].number(0.5)) * float(width),
                       float(layer["y"].number(0.5)) * float(height),
                       float(layer["size"].number(0.1)) * float(height)});
}

void paintSky(Picture& picture, const Stage& stage) {
  const Sky& sky = *stage.sky;
  const Noise noise{stage.seed}, wisps{stage.seed + 7};
  const float size = float(stage.height);
  const bool isNight = sky.name == "night";
  // The cover of the clouds on a plane above, seen towards the horizon.
  const auto heaped = [&](float x, float y) {
    // The added 0.07 keeps the divisions finite at the horizon. There py is 0.62 / 0.07, about
    // 8.9, but 0.62 of a height further up it is about 0.9, so the clouds crowd together towards
    // the horizon.
    const float up = std::max(0.f, (stage.horizon - y) / size) + 0.07f;
    const float px = (x - stage.sunX) / size / up * 0.55f, py = 0.62f / up;
    const float heap = noise.clouds(px, py * 1.7f, 6, 0.56f) + 0.28f * wisps.clouds(px * 0.35f, py * 0.5f, 2);
    // A higher sky.clouds lowers both thresholds, so more of the same noise counts as cloud: they
    // are 0 and 0.56 for night, -0.38 and 0.18 for storm.
    return step(0.42f - sky.clouds, 0.98f - sky.clouds, heap * 0.9f + 0.25f);
  };
  // They are soft: on large pictures every third pixel is enough.
  const int coarse = stage.width > 600 ? 3 : 1;
  // The two spare cells leave room for reading between neighbours at the far edges. With a width
  // of 1200 there are 402 columns, and x = 1199 falls between columns 399 and 400.
  Mask clouds(stage.width / coarse + 2, std::clamp(int(stage.horizon), 0, stage.height) / coarse + 2);
  clouds = clouds.made([&](int x, int y, float) { return heaped(float(x * coarse), float(y * coarse)); });
  const auto cover = [&](float x, float y) { return clouds.soft(x / float(coarse), y / float(coarse)); };
  picture.fill([&](int ix, int iy) {
    const float x = float(ix), y = float(iy);
    // Runs from 0 at the top to 1 at the horizon and stays 1 below it. The lower limit of 1 guards
    // the division when the horizon lies at or above the top edge.
    const float down = clamp01(y / std::max(1.f, stage.horizon));
    Color color = down < 0.55f ? mix(sky.top, sky.middle, down / 0.55f)
                               : mix(sky.middle, sky.low, (down - 0.55f) / 0.45f);
    const float glow = stage.glow(x, y);
    color = mix(color, sky.sun, glow * 0.8f);
    if (isNight && grain(ix, iy, stage.seed) > 0.9985f) color = mix(color, sky.sun, 0.7f * (1 - down));
    // Measured in picture heights, so the disc stays round: at a height of 1000 it is full up to
    // 30 pixels from its middle and gone at 36.
    const float disc = std::hypot(x - stage.sunX, y - stage.sunY) / size;
    const float sun = step(0.036f, 0.030f, disc) * sky.disc;
    color = mix(color, mix(sky.sun, rgb(0xffffff), 0.55f), sun * 0.95f);
    // The cloud mask ends at the horizon, so below it the gradient and the glow are all that is
    // painted.
    if (down >= 1) return color;
    const float thick = cover(x, y);
    if (thick <= 0) return color;
    // Clouds are bright where less of them lies between the eye and the light.
    const float toX = stage.sunX - x, toY = stage.sunY - y, way = std::max(1.f, std::hypot(toX, toY));
    // A second look, 0.022 of a height nearer to the sun. Without glow, a thickness of 0.8 with
    // 0.4 before it gives lit = 0.74; with 0.8 before it only 0.14. That brightens the edges
    // facing the light.
    const float before = cover(x + toX / way * size * 0.022f, y + toY / way * size * 0.022f);
    const float lit = clamp01(0.32f + (thick - before) * 1.5f + glow * 0.75f - thick * 0.22f);
    const Color cloud = mix(sky.cloud, mix(sky.cloudLit, sky.sun, glow * 0.6f), lit);
    return mix(color, mix(cloud, stage.haze(x, y), down * down * 0.5f),
               thick * (0.88f - 0.4f * down * down) * (1 - 0.75f * sun));
  });
}

// The Stage is read differently for a room: the horizon is the line where wall and floor meet, and
// the sun's place is the middle of the window or the lamp.
void paintWalls(Picture& picture, const Stage& stage, const Recipe& recipe) {
  const int width = stage.width, height = stage.height;
  const float size = float(height), floor = stage.horizon;
  const Picture wall = ground(recipe.text("wall"), width, height, stage.seed, size * 0.9f),
                boards = ground(recipe.text("floor", "wood"), width, height, stage.seed + 1, size * 0.7f);
  // These are half the pane's sides: 0.12 at a height of 1000 gives a window 240 wide and 324
  // high. A window of 0 or less means a lamp, and the early return below then also avoids dividing
  // by paneX.
  const float paneX = size * recipe.number("window", 0.12f), paneY = paneX * 1.35f;
  const bool isLamp = paneX <= 0;
  const Noise noise{stage.seed + 5};
  picture.fill([&](int ix, int iy) {
    const float x = float(ix), y = float(iy), glow = stage.glow(x, y);
    Color color;
    if (y < floor) {
      color = wall.raw(ix, iy);
    } else {  // the floor runs away from the eye
      // The 0.12 keeps t above 0 at the wall. There u can reach about two widths to the left of
      // the middle, so 20 widths are added: a negative remainder would be no valid column of the
      // boards.
      const float t = (y - floor) / (size - floor) + 0.12f,
                  u = (x - float(width) / 2) / t * 0.5f + float(width) * 20, v = size * 0.35f / t;
      color = boards.raw(int(u) % width, int(v) % height) * (0.7f + 0.3f * t);
    }
    const Color light = mix(stage.sky->middle, stage.sky->sun, clamp01(glow * 1.5f));
    color = {color.r * light.r * 1.5f, color.g * light.g * 1.5f, color.b * light.b * 1.5f, 1};
    color = color * (0.42f + 1.45f * glow) * (1 - 0.5f * step(0.05f, 0, std::fabs(y - floor) / size));
    if (isLamp) return color;
    // The window itself, its bars, and the shaft of light with dust in it.
    const float dx = (x - stage.sunX) / paneX, dy = (y - stage.sunY) / paneY;
    const float pane = step(1.04f, 0.98f, std::fabs(dx)) * step(1.04f, 0.98f, std::fabs(dy));
    const float bars = std::max(step(0.11f, 0.07f, std::fabs(dx)), step(0.09f, 0.055f, std::fabs(dy + 0.2f)));
    color = mix(color, mix(stage.sky->sun, rgb(0xffffff), 0.3f), pane * (1 - bars * 0.85f));
    // The shaft leans to the right as it falls: half a height below the window its middle lies
    // 0.31 of a height to the side. It also widens with down and has faded out at 1.15.
    const float down = (y - stage.sunY) / size, shaft = (x - stage.sunX) / size - down * 0.62f;
    const float beam = step(paneX / size * (1.15f + down), paneX / size * (0.5f + down), std::fabs(shaft)) *
                       clamp01(down * 5) * clamp01(1.15f - down);
    return mix(color, stage.sky->sun, beam * (0.20f + 0.08f * noise.clouds(x / size * 9, y / size * 9, 4)));
  });
}

// White, and only as bright as the sky. Under the skies of winter the ground is snow already.
Color snowUnder(const Sky& sky) {
  const auto light = [](const Color& c) { return (c.r + c.g + c.b) / 3; };
  const Color air = mix(sky.middle, sky.low, 0.6f),
              snow = mix(rgb(0xf4f6f6), air, 0.3f) * (0.4f + 0.5f * light(air));
  // The brighter of the two wins, so a layer of snow can't come out darker than the sky's own
  // ground.
  return light(snow) > light(sky.grass) ? snow : sky.grass;
}

// The plain from the horizon to the eye: stubble and furrows that run to a far point, wet places that mirror
// the sky.
void paintGround(Picture& picture, const Stage& stage, const Value& layer) {
  const Sky& sky = *stage.sky;
  const std::string kind(layer["kind"].text("field"));
  const bool isWater = kind == "water", isRoad = static_cast<bool>(layer["road"]);
  const Noise noise{stage.seed + 31}, stains{stage.seed + 57};
  const float start = float(layer["y"].number(stage.horizon / float(stage.height))) * float(stage.height);
  const float depth = float(stage.height) - start,
              vanishX = float(layer["x"].number(0.5)) * float(stage.width);
  const float size = float(stage.height);
  // A colour named by the layer goes before its kind, so a snow layer with a colour isn't white.
  const Color earth = layer.has("color") ? material(layer["color"].text()).middle
                      : kind == "snow"   ? snowUnder(sky)
                                         : sky.grass;
  const float bend = float(layer["bend"].number(0.25));
  const float end = float(layer["to"].number(0));  // where a bank runs out into the water
  Mask below(stage.width, stage.height);
  for (int x = 0; x < stage.width; ++x) {
    // Before `to` the edge sinks over 0.3 of the width, and past it by 1.1 of the depth, which is
    // beyond the bottom, so the bank ends there. With 0.6 it sinks between 0.3 and 0.6.
    const float ebb = end > 0 ? step(end - 0.3f, end, float(x) / float(stage.width)) : 0;
    const float edge = start + noise.clouds(float(x) / size * 3, 3, 4) * size * 0.008f + ebb * depth * 1.1f;
    // Starting a row early and clamping gives a soft edge: for an edge at 100.4, row 100 is
    // covered by 0.6 and row 101 fully.
    for (int y = std::max(0, int(edge) - 1); y < stage.height; ++y)
      below.at(x, y) = clamp01(float(y) - edge + 1);
  }
  picture.lay(below, [&](int ix, int iy) {
    // t goes from 0 at the far edge to 1 at the eye, and away from about 28.6 down to 0.97.
    // Patterns drawn in u and v therefore shrink with distance, and lines of equal u meet at
    // vanishX.
    const float t = clamp01((float(iy) - start) / depth), away = 1 / (t + 0.035f);
    const float u = (float(ix) - vanishX) / size * away, v = away * 0.9f;
    const float glow = stage.glow(float(ix), float(iy));
    const float path = std::exp(-std::fabs(float(ix) - stage.sunX) / size * 3.2f / (0.25f + t)) *
                       0.8f;  // light lying on the ground
    if (isWater) {
      const float swell = noise.clouds(u * 1.2f, v * 9, 4);
      // The mirrored row lies above the shore by 0.8 of the distance below it, shifted by the
      // swell: with the shore at 600 and still water, row 700 shows the sky of row 520.
      const float mirror = start - (float(iy) - start) * 0.8f - swell * size * 0.02f;
      Color color = mix(sky.low, sky.top, clamp01((start - mirror) / start * 1.15f + 0.1f)) * 0.78f;
      color = mix(color, sky.sun, clamp01(path * (0.32f + step(0.08f, 0.5f, swell) * 0.8f)));
      return mix(color, stage.haze(float(ix), start), std::pow(1 - t, 9.f) * 0.8f);
    }
    // Furrows follow u, so they run to the vanishing point. They fade in over the nearest fifth of
    // t, as they would be too dense at the far edge.
    const float rows = kind == "field" ? std::sin(u * 26 + noise.at(u * 2, v) * 2.2f) * clamp01(t * 5) : 0;
    const float tufts = noise.clouds(u * 22, v * 30, 4, 0.62f),
                patches = stains.clouds(u * 1.1f, v * 1.6f, 4);
    float light = 0.46f + patches * 0.34f + tufts * 0.3f + rows * 0.10f;
    light *= 0.7f + 0.3f * (1 - t);
    Color color = earth * (0.35f + light * 0.95f);
    color = mix(color, sky.sun, clamp01(path * (0.20f + tufts * 0.34f + patches * 0.1f)) * 0.62f);
    // Puddles in the low places.
    const float wet = step(0.22f, 0.38f, -patches + noise.at(u * 4, v * 5) * 0.2f) * clamp01(t * 4) *
                      float(layer["wet"].number(0.5));
    color = mix(color, mix(mix(sky.low, sky.middle, t), sky.sun, path * 0.55f), wet * 0.75f);
    if (isRoad) {
      // The bend is nothing where away is 1, close to the eye, and grows with distance. A positive
      // one leads the far end to the right, by about 0.03 of a height at the default 0.25.
      const float side = u - bend * (away - 1) * 0.12f;
      const float shoulder = std::fabs(side) + noise.clouds(u * 9, v * 12, 3) * 0.03f;
      // The limits are in u, so the road narrows by itself: at a height of 1000 its full part
      // reaches about 243 pixels to each side at the eye and 8 at the far edge.
      const float onRoad = step(0.30f, 0.235f, shoulder);
      Color tar = mix(mix(rgb(0x2d2a27), earth, 0.35f), sky.low, 0.08f) *
                  (0.8f + 0.32f * noise.clouds(u * 30, v * 26, 3));
      tar = mix(tar, sky.sun, clamp01(path * (0.42f + noise.clouds(u * 5, v * 3, 3) * 0.5f)) * 0.75f);
      const float crack =
          step(0.045f, 0.0f, noise.cells(u * 7, v * 4.5f).border) * step(-0.1f, 0.3f, patches);
      tar = tar * (1 - crack * 0.6f);
      // What is left of the line in the middle: long strokes, worn where the wheels crossed them.
      const float line = step(0.018f, 0.012f, std::fabs(side)) *
                         step(-0.1f, 0.05f, std::sin(away * 3.4f + 1)) * step(0.02f, 0.12f, t) *
                         (0.5f + 0.5f * step(-0.2f, 0.3f, stains.clouds(u * 2, v * 3, 3)));
      tar = mix(tar, rgb(0xb9a98a), line * 0.4f);
      color = mix(color, tar, onRoad);
    }
    return mix(color, stage.haze(float(ix), start), std::pow(1 - t, 7.f) * 0.72f + glow * 0.05f);
  });
}

}  // namespace pictures
