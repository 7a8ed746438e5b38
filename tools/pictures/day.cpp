/*
 * Paints a whole day as one strip: the way across is the time, with midnight at both ends and noon
 * in the middle. toneAt gives the sky's colour for a time and a height, and both the sky and the
 * forest take theirs from it, so the trees darken with their hour. Moon and trees go on across the
 * side edges, so the strip can be repeated.
 */
#include "flora.h"
#include "noise.h"
#include "scene.h"
#include "stage.h"

namespace pictures {
namespace {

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
    // Starts at 1 because the entry before is read too, and ends by the last entry, as the times
    // passed in stay below 1. A time of 0.3 lies a third of the way from dawn to winter.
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
    // The moon is centred on the edge: u = 0.9 counts as -0.1, so one half shows at each end.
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
        // Each copy starts from the same dice, so a tree cut by one edge goes on at the other.
        Dice same = one;
        shapes::spruce(pen, same, x + shift, float(height) * 1.02f, tall);
      }
    }
  });
  picture.lay(trees, [&](int x, int) { return toneAt((float(x) + 0.5f) / float(width), 0.3f) * 0.3f; });
  return picture;
}

}  // namespace pictures
