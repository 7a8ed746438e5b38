#include "scene.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <stdexcept>

#include "emblem.h"
#include "figure.h"
#include "flora.h"
#include "grounds.h"
#include "icons.h"
#include "model.h"

namespace pictures {
namespace {

// The weather and the hour that a landscape lies under.
struct Sky {
  std::string_view name;
  Color top, middle, low;      // of the sky, from above down to the horizon
  Color sun, cloud, cloudLit;  // the light itself, clouds in shadow and in light
  Color near, grass;           // silhouettes close by, and the ground
  float clouds, glow;          // how much of the sky is covered, how far the light reaches
  float disc = 1;              // how much of the sun itself comes through
};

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
};

const Sky& skyNamed(std::string_view name) {
  const auto found =
      std::find_if(std::begin(kSkies), std::end(kSkies), [&](const Sky& one) { return one.name == name; });
  if (found == std::end(kSkies)) throw std::runtime_error("there is no sky named " + std::string(name));
  return *found;
}

// What the layers need to know of the picture.
struct Stage {
  Stage(const Recipe& recipe) : width(recipe.width), height(recipe.height), seed(recipe.seed) {
    sky = &skyNamed(recipe.text("sky", "dusk"));
    horizon = recipe.number("horizon", 0.62f) * float(height);
    sunX = float(recipe.get("sun")[1].number(0.3)) * float(width);
    sunY = float(recipe.get("sun")[2].number(0.5)) * float(height);
    bright = recipe.number("bright");
    isBacklit = sunX > 0 && sunX < float(width) && sunY > 0;
    for (const Key part : {Key("layers"), Key("things"), Key("front")})
      for (const Value& layer : recipe.get(part).items())
        if (layer[1].text() == "light")
          fires.push_back({float(layer["x"].number(0.5)) * float(width),
                           float(layer["y"].number(0.5)) * float(height),
                           float(layer["size"].number(0.1)) * float(height)});
  }
  // What lamps and fires throw on a place.
  float firelight(float x, float y) const {
    float sum = 0;
    for (const Fire& fire : fires) sum += std::exp(-std::hypot(x - fire.x, y - fire.y) / fire.size * 2.2f);
    return sum;
  }
  // How much of the sun's glow falls on a place, 0 to 1.
  float glow(float x, float y) const {
    const float dx = (x - sunX) / float(height), dy = (y - sunY) / float(height);
    return std::exp(-std::sqrt(dx * dx + dy * dy * 1.7f) / sky->glow * 1.35f);
  }
  Color haze(float x, float y) const {
    return mix(mix(sky->middle, sky->low, 0.62f), sky->sun, glow(x, y) * 0.62f);
  }

  int width, height;
  uint32_t seed;
  const Sky* sky;
  float horizon, sunX, sunY;
  struct Fire {
    float x, y, size;
  };
  std::vector<Fire> fires;
  bool isBacklit;
  float bright;  // how well people and things are seen; 0: as dark as they are against the light
};

void paintSky(Picture& picture, const Stage& stage) {
  const Sky& sky = *stage.sky;
  const Noise noise{stage.seed}, wisps{stage.seed + 7};
  const float size = float(stage.height);
  const bool isNight = sky.name == "night";
  // The cover of the clouds on a plane above, seen towards the horizon.
  const auto heaped = [&](float x, float y) {
    const float up = std::max(0.f, (stage.horizon - y) / size) + 0.07f;
    const float px = (x - stage.sunX) / size / up * 0.55f, py = 0.62f / up;
    const float heap = noise.clouds(px, py * 1.7f, 6, 0.56f) + 0.28f * wisps.clouds(px * 0.35f, py * 0.5f, 2);
    return step(0.42f - sky.clouds, 0.98f - sky.clouds, heap * 0.9f + 0.25f);
  };
  // They are soft: on large pictures every third pixel is enough.
  const int coarse = stage.width > 600 ? 3 : 1;
  Mask clouds(stage.width / coarse + 2, std::clamp(int(stage.horizon), 0, stage.height) / coarse + 2);
  clouds = clouds.made([&](int x, int y, float) { return heaped(float(x * coarse), float(y * coarse)); });
  const auto cover = [&](float x, float y) { return clouds.soft(x / float(coarse), y / float(coarse)); };
  picture.fill([&](int ix, int iy) {
    const float x = float(ix), y = float(iy);
    const float down = clamp01(y / std::max(1.f, stage.horizon));
    Color color = down < 0.55f ? mix(sky.top, sky.middle, down / 0.55f)
                               : mix(sky.middle, sky.low, (down - 0.55f) / 0.45f);
    const float glow = stage.glow(x, y);
    color = mix(color, sky.sun, glow * 0.8f);
    if (isNight && grain(ix, iy, stage.seed) > 0.9985f) color = mix(color, sky.sun, 0.7f * (1 - down));
    const float disc = std::hypot(x - stage.sunX, y - stage.sunY) / size;
    const float sun = step(0.036f, 0.030f, disc) * sky.disc;
    color = mix(color, mix(sky.sun, rgb(0xffffff), 0.55f), sun * 0.95f);
    if (down >= 1) return color;
    const float thick = cover(x, y);
    if (thick <= 0) return color;
    // Clouds are bright where less of them lies between the eye and the light.
    const float toX = stage.sunX - x, toY = stage.sunY - y, way = std::max(1.f, std::hypot(toX, toY));
    const float before = cover(x + toX / way * size * 0.022f, y + toY / way * size * 0.022f);
    const float lit = clamp01(0.32f + (thick - before) * 1.5f + glow * 0.75f - thick * 0.22f);
    const Color cloud = mix(sky.cloud, mix(sky.cloudLit, sky.sun, glow * 0.6f), lit);
    return mix(color, mix(cloud, stage.haze(x, y), down * down * 0.5f),
               thick * (0.88f - 0.4f * down * down) * (1 - 0.75f * sun));
  });
}

// A room: the far wall and the floor, with the light that falls through one window or from a lamp.
void paintWalls(Picture& picture, const Stage& stage, const Recipe& recipe) {
  const int width = stage.width, height = stage.height;
  const float size = float(height), floor = stage.horizon;
  const Picture wall = ground(recipe.text("wall"), width, height, stage.seed, size * 0.9f),
                boards = ground(recipe.text("floor", "wood"), width, height, stage.seed + 1, size * 0.7f);
  const float paneX = size * recipe.number("window", 0.12f), paneY = paneX * 1.35f;
  const bool isLamp = paneX <= 0;
  const Noise noise{stage.seed + 5};
  picture.fill([&](int ix, int iy) {
    const float x = float(ix), y = float(iy), glow = stage.glow(x, y);
    Color color;
    if (y < floor) {
      color = wall.raw(ix, iy);
    } else {  // the floor runs away from the eye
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
    const float down = (y - stage.sunY) / size, shaft = (x - stage.sunX) / size - down * 0.62f;
    const float beam = step(paneX / size * (1.15f + down), paneX / size * (0.5f + down), std::fabs(shaft)) *
                       clamp01(down * 5) * clamp01(1.15f - down);
    return mix(color, stage.sky->sun, beam * (0.20f + 0.08f * noise.clouds(x / size * 9, y / size * 9, 4)));
  });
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
  const Color earth = layer.has("color") ? material(layer["color"].text()).middle : sky.grass;
  const float bend = float(layer["bend"].number(0.25));
  Mask below(stage.width, stage.height);
  for (int x = 0; x < stage.width; ++x) {
    const float edge = start + noise.clouds(float(x) / size * 3, 3, 4) * size * 0.008f;
    for (int y = std::max(0, int(edge) - 1); y < stage.height; ++y)
      below.at(x, y) = clamp01(float(y) - edge + 1);
  }
  picture.lay(below, [&](int ix, int iy) {
    const float t = clamp01((float(iy) - start) / depth), away = 1 / (t + 0.035f);
    const float u = (float(ix) - vanishX) / size * away, v = away * 0.9f;
    const float glow = stage.glow(float(ix), float(iy));
    const float path = std::exp(-std::fabs(float(ix) - stage.sunX) / size * 3.2f / (0.25f + t)) *
                       0.8f;  // light lying on the ground
    if (isWater) {
      const float swell = noise.clouds(u * 1.2f, v * 9, 4);
      const float mirror = start - (float(iy) - start) * 0.8f - swell * size * 0.02f;
      Color color = mix(sky.low, sky.top, clamp01((start - mirror) / start * 1.15f + 0.1f)) * 0.78f;
      color = mix(color, sky.sun, clamp01(path * (0.32f + step(0.08f, 0.5f, swell) * 0.8f)));
      return mix(color, stage.haze(float(ix), start), std::pow(1 - t, 9.f) * 0.8f);
    }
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
      const float side = u - bend * (away - 1) * 0.12f;
      const float shoulder = std::fabs(side) + noise.clouds(u * 9, v * 12, 3) * 0.03f;
      const float onRoad = step(0.30f, 0.235f, shoulder);
      Color tar = mix(mix(rgb(0x2d2a27), earth, 0.35f), sky.low, 0.08f) *
                  (0.8f + 0.32f * noise.clouds(u * 30, v * 26, 3));
      tar = mix(tar, sky.sun, clamp01(path * (0.42f + noise.clouds(u * 5, v * 3, 3) * 0.5f)) * 0.75f);
      const float crack =
          step(0.045f, 0.0f, noise.cells(u * 7, v * 4.5f).border) * step(-0.1f, 0.3f, patches);
      tar = tar * (1 - crack * 0.6f);
      const float dash = step(0.014f, 0.009f, std::fabs(side)) * step(0.0f, 0.15f, std::sin(away * 2.6f)) *
                         step(-0.35f, 0.1f, tufts);
      tar = mix(tar, rgb(0xb9a98a), dash * 0.55f);
      color = mix(color, tar, onRoad);
    }
    return mix(color, stage.haze(float(ix), start), std::pow(1 - t, 7.f) * 0.72f + glow * 0.05f);
  });
}

// Lays a silhouette with what the air and the light do to it.
void layShape(Picture& picture, const Stage& stage, const Mask& shape, float far, float top, float base) {
  const Sky& sky = *stage.sky;
  const Noise noise{stage.seed + 91};
  const float size = float(stage.height), reach = std::max(1.f, size * 0.0028f);
  picture.lay(shape, [&](int ix, int iy) {
    const float x = float(ix), y = float(iy), glow = stage.glow(x, y);
    const Color haze = stage.haze(x, y);
    Color color = mix(sky.near, haze, far);
    color = color * (1 + noise.clouds(x / size * 14, y / size * 14, 3) * 0.16f * (1 - far));
    // The mist is thicker towards the foot.
    const float foot = clamp01((y - top) / std::max(1.f, base - top));
    color = mix(color, haze, foot * foot * (0.16f + far * 0.42f));
    color = mix(color, sky.sun, glow * glow * (0.10f + far * 0.42f));
    // A bright rim where the light comes past the edge.
    const float toX = stage.sunX - x, toY = stage.sunY - y, way = std::max(1.f, std::hypot(toX, toY));
    const float rim = clamp01(1 - shape.soft(x + toX / way * reach, y + toY / way * reach));
    return mix(color, sky.sun, rim * (0.12f + glow * 0.85f) * (1 - far) * 0.7f);
  });
}

using Draw = void (*)(cairo_t* pen, const Stage& stage, const Value& layer, Dice& dice, float base,
                      float size);

float x0(const Stage& stage, const Value& layer) {
  return float(layer["from"].number(-0.02)) * float(stage.width);
}
float x1(const Stage& stage, const Value& layer) {
  return float(layer["to"].number(1.02)) * float(stage.width);
}

// The height of the ground under a layer's things: gently rolling, the same for all that stand on it.
float rolling(const Stage& stage, const Value& layer, float x, float size) {
  const Noise noise{stage.seed + uint32_t(layer["seed"].number(1)) * 13};
  return noise.clouds(x / float(stage.height) * 1.6f, 0.5f, 3) * size * float(layer["roll"].number(0.25));
}

void fillBelow(cairo_t* pen, const Stage& stage, const Value& layer, float base, float size) {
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
  const float spread = float(layer["gap"].number(1));
  for (float x = x0(stage, layer); x < x1(stage, layer);
       x += size * gap * spread * dice.between(0.4f, 1.5f)) {
    const float ground = base + rolling(stage, layer, x, size);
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
         shapes::block(pen, dice, x, base + 2, width, height, isRuin && dice.chance(0.55f));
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
       float lastX = from - (to - from), lastY = base - size * 1.4f;
       for (int i = 0; i < 7; ++i) {
         const float along = 1 - std::pow(0.6f, float(i)), x = mix(from, to, along),
                     height = size * std::pow(0.62f, float(i));
         const float y = mix(base, stage.horizon + 2, along);
         shapes::pole(pen, dice, x, y, height);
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

// What is near enough to show its colours gets the light of the hour.
void layLit(Picture& picture, const Stage& stage, Picture thing, float far, bool isBurning = false) {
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
    const auto lit = [&](float part, float air) { return part * mix(air, 1, open) * dark; };
    color = mix({lit(color.r, haze.r), lit(color.g, haze.g), lit(color.b, haze.b), color.a}, haze, far);
    const float toX = stage.sunX - x, toY = stage.sunY - y, way = std::max(1.f, std::hypot(toX, toY));
    const float rim = clamp01(1 - body.soft(x + toX / way * reach, y + toY / way * reach));
    color = mix(color, stage.sky->sun, rim * (0.15f + glow) * 0.7f);
    const float fire = isBurning ? 1.2f : std::min(0.75f, stage.firelight(x, y) * 2.6f);
    return color + Color{own.r * 1.0f, own.g * 0.72f, own.b * 0.42f} * fire;
  });
  picture.lay(thing);
}

void laySurvivor(Picture& picture, const Stage& stage, const Value& layer, float base, float size,
                 float far) {
  using shapes::Part;
  const float x = float(layer["x"].number(0.5)) * float(stage.width);
  constexpr std::pair<Part, std::string_view> kParts[] = {
      {Part::legs, "grey"},    {Part::boots, "leather"}, {Part::arms, "khaki"},
      {Part::coat, "khaki"},   {Part::hood, "khaki"},    {Part::rifle, "iron"},
      {Part::pack, "leather"}, {Part::flap, "fur"},      {Part::blanket, "cloth"}};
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
  const float lean = (x - stage.sunX) / std::max(60.f, base - stage.sunY);
  for (int y = int(base); y < stage.height; ++y) {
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
  float wide = 0, low = 0, high = 0.1f;
  for (const Model::Face& face : model.faces)
    for (const Model::Corner& corner : face.corners) {
      const float up =
          corner.at.y * std::sin(view.slant * kDegree) + corner.at.z * std::cos(view.slant * kDegree);
      wide = std::max(wide, std::fabs(corner.at.x)), low = std::min(low, up), high = std::max(high, up);
    }
  view.scale = size / (high - low);
  const int width = int(wide * 2.06f * view.scale) + 6, height = int(size) + 6;
  view.y = 1 - (3 - low * view.scale) / float(height);
  Picture whole(stage.width, stage.height);
  whole.lay(render(model, width, height, view),
            int(float(layer["x"].number(0.5)) * float(stage.width)) - width / 2, int(base) - height);
  layLit(picture, stage, std::move(whole), far);
}

void layPerson(Picture& picture, const Stage& stage, const Value& layer, float base, float size, float far) {
  // Drawn larger than needed, so that small people keep their faces.
  const int tall = std::max(8, int(size)), fine = tall < 300 ? 2 : 1;
  Picture figure = person(layer, stage.seed + uint32_t(layer["x"].number() * 1000), tall * fine);
  figure = figure.resized(figure.width / fine, figure.height / fine);
  if (layer["mirror"]) figure = figure.mirrored();
  Picture whole(stage.width, stage.height);
  whole.lay(figure, int(float(layer["x"].number(0.5)) * float(stage.width)) - figure.width / 2,
            int(base) - figure.height);
  const Mask foot = drawn(stage.width, stage.height, [&](cairo_t* pen) {
    cairo_translate(pen, float(layer["x"].number(0.5)) * float(stage.width), base - size * 0.01f);
    cairo_scale(pen, size * 0.17, size * 0.035);
    cairo_arc(pen, 0, 0, 1, 0, 7);
    cairo_fill(pen);
  });
  picture.lay(foot.blurred(size * 0.02f), kInk.fade(0.6f));
  layLit(picture, stage, std::move(whole), far);
}

// A layer that is no kind of its own is an icon: a wreck, a beast, a tower. Its gaps are filled, so that it
// stands against the light as one dark thing; `lit` leaves its inner lines to be seen.
void layIcon(Picture& picture, const Stage& stage, const Value& layer, float base, float size, float far) {
  const int side = std::max(8, int(size * 1.16f));
  const float x = float(layer["x"].number(0.5)) * float(stage.width);
  const Placing placing = {0.5f, 0.5f, size / float(side), float(layer["turn"].number()),
                           static_cast<bool>(layer["mirror"])};
  const Mask ink = icon(layer[1].text(), side, side, placing);
  // It stands on its lowest point, unless it flies.
  int lowest = side / 2;
  for (int at = 0; at < side * side && !layer["flies"]; ++at)
    if (ink.cells[at] > 0.4f) lowest = at / side;
  const int left = int(x) - side / 2, top = int(base) - lowest;
  if (layer.has("paint")) {  // close enough to show what it is made of
    Solid look;
    look.paints = materials(layer["paint"].text());
    look.seed = stage.seed, look.hasShadow = false;
    look.outline = std::max(1.3f, float(stage.height) * 0.0035f) / (float(side) * 0.014f);
    Picture whole(stage.width, stage.height);
    whole.lay(solid(ink, look), left, top);
    return layLit(picture, stage, std::move(whole), far, layer["paint"].text().starts_with("fire"));
  }
  const auto spread = [&](const Mask& small) {
    Mask result(stage.width, stage.height);
    for (int y = std::max(0, -top); y < side && y + top < stage.height; ++y)
      for (int at = std::max(0, -left); at < side && at + left < stage.width; ++at)
        result.at(at + left, y + top) = small.at(at, y);
    return result;
  };
  layShape(picture, stage, spread(ink.closed(size * 0.035f)), far, base - size, base);
  picture.lay(spread(ink), [&](int px, int py) {
    return mix(stage.haze(float(px), float(py)), stage.sky->sun, 0.3f).fade(0.10f + far * 0.05f);
  });
}

// Mist that lies over everything drawn so far, thickest at its middle.
void layMist(Picture& picture, const Stage& stage, const Value& layer, float base, float size) {
  const Noise noise{stage.seed + 131 + uint32_t(layer["seed"].number(1))};
  const float strength = float(layer["strength"].number(0.6)), unit = float(stage.height);
  Mask mist(stage.width, stage.height);
  for (int y = 0; y < stage.height; ++y) {
    const float band = (float(y) - base) / size, fall = std::exp(-band * band * 2.2f);
    if (fall < 0.01f) continue;
    for (int x = 0; x < stage.width; ++x)
      mist.at(x, y) = strength * fall *
                      clamp01(0.6f + noise.clouds(float(x) / unit * 2.2f, float(y) / unit * 8, 4) * 0.9f);
  }
  picture.lay(mist, [&](int x, int y) { return mix(stage.haze(float(x), float(y)), stage.sky->sun, 0.12f); });
}

// A fire or a lamp: a glow with its light on what is near.
void layLight(Picture& picture, const Stage& stage, const Value& layer, float base, float size) {
  const float cx = float(layer["x"].number(0.5)) * float(stage.width);
  const Color color = layer.has("paint") ? material(layer["paint"].text()).light : rgb(0xffb45c);
  Mask light(stage.width, stage.height);
  for (int y = 0; y < stage.height; ++y)
    for (int x = 0; x < stage.width; ++x) {
      const float away = std::hypot(float(x) - cx, (float(y) - base) * 1.25f) / size;
      light.at(x, y) = std::exp(-away * 3.2f) + 0.28f * std::exp(-away * 1.1f) * step(2.6f, 0.3f, away);
    }
  picture.glow(light, color.fade(float(layer["strength"].number(0.9))));
}

void layRain(Picture& picture, const Stage& stage, Dice& dice, bool isSnow, float strength) {
  const float size = float(stage.height);
  const Mask fall = drawn(stage.width, stage.height, [&](cairo_t* pen) {
    for (int i = 0; i < int(1400 * strength); ++i) {
      const float x = dice.between(-0.1f, 1.1f) * float(stage.width), y = dice.unit() * size,
                  near = dice.unit();
      cairo_set_source_rgba(pen, 0, 0, 0, 0.12 + 0.4 * near * near);
      if (isSnow) {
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
    const float rim = step(0.22f, 0.78f, std::sqrt(dx * dx * 0.85f + dy * dy * 1.1f)) * vignette;
    const float speck = grain(x, y, seed) * 0.016f + grain(x / 2, y / 2, seed + 1) * 0.01f;
    Color graded = mix(color, kInk, rim * 0.75f);
    // More contrast and more colour, with the lights kept from burning out.
    const float grey = graded.r * 0.35f + graded.g * 0.5f + graded.b * 0.15f;
    const auto tone = [&](float part) {
      part = clamp01(grey + (part - grey) * 1.22f);
      const float curve = part * part * (3 - 2 * part);
      return mix(part, curve, 0.55f) * 1.04f + speck;
    };
    return Color{tone(graded.r), tone(graded.g), tone(graded.b), 1};
  });
}

void layLayer(Picture& picture, const Stage& stage, const Value& layer, size_t number, bool& isOnGround) {
  const std::string what(layer[1].text());
  Dice dice(stage.seed + uint32_t(number) * 7919 + uint32_t(layer["seed"].number()));
  const float base = float(layer["y"].number(stage.horizon / float(stage.height))) * float(stage.height);
  const float size = float(layer["size"].number(0.1)) * float(stage.height);
  const float far = float(layer["far"].number(0));
  if (what == "ground") {
    isOnGround = true;
    return paintGround(picture, stage, layer);
  }
  if (what == "model") return layModel(picture, stage, layer, base, size, far);
  if (what == "person") return layPerson(picture, stage, layer, base, size, far);
  if (what == "survivor") return laySurvivor(picture, stage, layer, base, size, far);
  if (what == "mist") return layMist(picture, stage, layer, base, size);
  if (what == "light") return layLight(picture, stage, layer, base, size);
  if (what == "rain" || what == "snow")
    return layRain(picture, stage, dice, what == "snow", float(layer["strength"].number(1)));
  for (const auto& kind : kLayers)
    if (kind.name == what) {
      const Mask shape = drawn(stage.width, stage.height, [&](cairo_t* pen) {
        // On the plain things stand by themselves.
        if (kind.isFilled && !isOnGround) fillBelow(pen, stage, layer, base, size);
        kind.draw(pen, stage, layer, dice, base, size);
      });
      return layShape(picture, stage, shape, far, base - size, base + size * 0.2f);
    }
  layIcon(picture, stage, layer, base, size, far);
}

// Skies by the hour.
constexpr std::pair<float, std::string_view> kHours[] = {
    {0, "night"},      {0.2f, "night"}, {0.27f, "dawn"},  {0.36f, "winter"},
    {0.68f, "winter"}, {0.78f, "dusk"}, {0.86f, "night"}, {1, "night"}};

}  // namespace

Picture drawDay(const Recipe& recipe) {
  const int width = recipe.width, height = recipe.height;
  const Noise noise{recipe.seed, 12, 0};
  Picture picture(width, height);
  const auto toneAt = [&](float at, float down) {
    size_t i = 1;
    while (kHours[i].first < at) ++i;
    const Sky &before = skyNamed(kHours[i - 1].second), &after = skyNamed(kHours[i].second);
    const float share = step(kHours[i - 1].first, kHours[i].first, at);
    return mix(mix(before.top, before.low, down), mix(after.top, after.low, down), share);
  };
  picture.fill([&](int x, int y) {
    const float u = (float(x) + 0.5f) / float(width), v = (float(y) + 0.5f) / float(height);
    Color color = toneAt(u, v);
    const float cloud = step(0.1f, 0.6f, noise.clouds(u * 12, v * 3, 4));
    color = mix(color, toneAt(u, 1), cloud * 0.5f);
    // The sun stands over noon, the moon over midnight.
    const float moonU = u > 0.5f ? u - 1 : u;
    const auto disc = [&](float du, float dv, float size) {
      return std::hypot(du * float(width), dv * float(height)) / (size * float(height));
    };
    const float sun = disc(u - 0.52f, v - 0.3f, 0.17f), moon = disc(moonU, v - 0.35f, 0.13f);
    color = mix(color, rgb(0xffe9b4), clamp01(step(2.6f, 0.6f, sun) * 0.45f + step(1.05f, 0.9f, sun)));
    color = mix(color, rgb(0xdfe6d4), step(1.05f, 0.9f, moon) * 0.9f);
    if (grain(x, y, 7) > 0.997f && color.r < 0.25f) color = rgb(0xb9c4b4);
    return color;
  });
  // The same forest edge all day long.
  const Mask trees = drawn(width, height, [&](cairo_t* pen) {
    Dice dice(recipe.seed);
    for (float x = 0; x < float(width); x += float(height) * 0.07f) {
      const float tall = float(height) * dice.between(0.12f, 0.3f);
      const Dice one(dice.next());
      for (const float shift : {0.f, -float(width), float(width)}) {
        Dice same = one;
        shapes::spruce(pen, same, x + shift, float(height) * 1.02f, tall);
      }
    }
  });
  picture.lay(trees, [&](int x, int) { return toneAt((float(x) + 0.5f) / float(width), 0.3f) * 0.3f; });
  return picture;
}

Picture drawScene(const Recipe& recipe) {
  const Stage stage(recipe);
  Picture picture(recipe.width, recipe.height);
  recipe.get("wall") ? paintWalls(picture, stage, recipe) : paintSky(picture, stage);
  size_t number = 0;
  bool isOnGround = false;
  for (const Key part : {Key("layers"), Key("things"), Key("front")})
    for (const Value& layer : recipe.get(part).items()) layLayer(picture, stage, layer, ++number, isOnGround);
  finish(picture, recipe.seed, recipe.number("vignette", 0.75f));
  return picture;
}

}  // namespace pictures
