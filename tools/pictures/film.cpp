/*
 * Lays strips of film over a cloudy sky. drawFilm works out the height of one frame, `tall`, from
 * the picture's height and measures edges, holes, gaps and frames in it. For a strip it draws the
 * shadow, the base with its holes and then the frames, which `expose` renders as scenes and turns
 * to grainy grey; scratches go over the finished strips.
 */
#include "film.h"

#include <algorithm>

#include "materials.h"
#include "noise.h"
#include "scene.h"

namespace pictures {
namespace {

constexpr float kFrameWide = 1.42f;             // of its height
constexpr float kMargin = 0.17f, kBar = 0.05f;  // of a frame's height: the holed edge, between frames
// Holes 0.055 wide at steps of 0.118 leave 0.063 of film between them.
constexpr float kHoleWide = 0.055f, kHoleTall = 0.075f, kHoleStep = 0.118f;
constexpr Color kBase = {0.05f, 0.045f, 0.045f, 1};

// A grey, grainy frame with its corners darkened, as an amateur's camera takes it.
Picture expose(const Recipe& recipe, const Value& scene, int height, uint32_t seed) {
  Recipe frame = recipe;
  frame.own = scene, frame.place = scene["placed"];
  frame.width = int(float(height) * kFrameWide), frame.height = height, frame.seed = seed;
  Picture picture = drawScene(frame);
  picture.shade([&](int x, int y, Color color) {
    const float grey = 0.3f * color.r + 0.59f * color.g + 0.11f * color.b;
    // Stretches the contrast: before the grain is added, a grey of 0.07 or less goes to black and
    // one of about 0.6 or more to full light.
    const float lit = clamp01((grey - 0.07f) * 1.9f + grain(x, y, seed) * 0.05f);
    return Color{0.06f + 0.9f * lit, 0.055f + 0.86f * lit, 0.05f + 0.76f * lit, 1};
  });
  return picture;
}

}  // namespace

Picture drawFilm(const Recipe& recipe) {
  const int strips = std::max(1, int(recipe.number("strips", 1))), width = recipe.width,
            height = recipe.height;
  const Value& scenes = recipe.get("frames");
  // Rounded up: 7 frames on 2 strips make 4 to a strip, with the last place empty.
  const int perStrip = (scenes.length() + strips - 1) / strips;
  // A strip takes 1.34 of `tall` and a gap 0.12, with one gap more than strips: for 2 strips the
  // height is divided by 3.04.
  const float tall = float(height) / (float(strips) * (1 + 2 * kMargin) + 0.12f * float(strips + 1));
  const Noise clouds{recipe.seed};
  Picture picture(width, height);
  picture.fill([&](int x, int y) {
    const float cover = clouds.clouds(float(x) / float(height) * 1.6f, float(y) / float(height) * 3, 5);
    return mix(rgb(0xb9b4a6), rgb(0xe9e4d4), clamp01(0.5f + cover * 0.7f));
  });
  for (int strip = 0; strip < strips; ++strip) {
    const float top = tall * (0.12f + float(strip) * (1.12f + 2 * kMargin)), edge = tall * kMargin;
    const Mask band = drawn(width, height, [&](cairo_t* pen) { box(pen, 0, top, width, tall + 2 * edge); });
    const Mask holes = drawn(width, height, [&](cairo_t* pen) {
      // The start shifts with the strip, so the holes of neighbouring strips do not line up.
      for (float x = tall * 0.03f * float(strip + 1); x < float(width); x += tall * kHoleStep)
        for (const float y : {top + edge * 0.28f, top + tall + edge * 1.28f})
          roundBox(pen, x, y, tall * kHoleWide, tall * kHoleTall, tall * 0.012f);
      cairo_fill(pen);
    });
    picture.lay(band.moved(0, int(tall * 0.02f)).blurred(tall * 0.03f), kInk.fade(0.35f));
    // Taking the holes out of the base leaves what was laid before to show through them.
    picture.lay(band.made([&](int x, int y, float value) { return value * (1 - holes.at(x, y)); }), kBase);
    // The neighbours of a frame hardly differ from it, so the first and the last go on beyond the picture.
    const float step = tall * (kFrameWide + kBar), left = (float(width) - step * float(perStrip)) / 2;
    for (int at = -1; at <= perStrip; ++at) {
      // Clamping repeats the end frames: with 3 to a strip, -1 becomes 0 and 3 becomes 2.
      const int scene = strip * perStrip + std::clamp(at, 0, perStrip - 1);
      // Items count from 1, and a place without a scene stays bare film.
      if (scenes[scene + 1])
        picture.lay(expose(recipe, scenes[scene + 1], int(tall), recipe.seed + uint32_t(scene)),
                    int(left + step * float(at) + tall * kBar / 2), int(top + edge));
    }
  }
  // Scratches run along the film.
  Dice dice(recipe.seed);
  picture.lay(drawn(width, height,
                    [&](cairo_t* pen) {
                      for (int count = 0; count < 14; ++count) {
                        const float y = dice.unit() * float(height), x = dice.unit() * float(width);
                        cairo_set_line_width(pen, dice.between(0.5f, 1.4f));
                        cairo_move_to(pen, x, y);
                        cairo_line_to(pen, x + dice.between(0.1f, 0.6f) * float(width),
                                      y + dice.between(-2, 2));
                        cairo_stroke(pen);
                      }
                    }),
              rgb(0xf2ecdc).fade(0.35f));
  return picture;
}

}  // namespace pictures
