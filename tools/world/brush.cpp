/*
 * Blends small generated pictures of trees, stones, peaks and water into a canvas. Canvas::paint
 * walks the pixels of a box and asks a callback for colour and cover at each pixel's centre; the
 * painters hand it such callbacks, which turn a distance to the outline into a soft rim through
 * Canvas::edge. A plant's or stone's measures come from dice seeded by its stamp, so the order of
 * the draws is part of the picture: a draw added or moved changes what that seed looks like. Later
 * paint lies over earlier, which is why shadows come first.
 */
#include "brush.h"

#include <algorithm>
#include <cmath>

namespace world {
namespace {

using pictures::clamp01;
using pictures::Noise;
using pictures::step;

Color blend(const Color& from, const Color& to, float share) {
  return pictures::mix(from, to, clamp01(share));
}

}  // namespace

void Canvas::paint(float left, float top, float right, float bottom, const Paint& paint) {
  const auto pixel = [&](float at) {
    // Clamping lets a box hang over the edge of the canvas. With 100 pixels a side, 0.25 gives 25
    // and 1.3 gives 100, which the loops never reach.
    return std::clamp(static_cast<int>(std::floor(at * static_cast<float>(size_))), 0, size_);
  };
  // The pixel that holds the far edge is painted too, hence the + 1. A box wholly above or left of
  // the canvas still visits row or column 0, so a callback has to answer alpha 0 outside its
  // shape.
  for (int y = pixel(top), low = pixel(bottom) + 1; y < std::min(low, size_); ++y)
    for (int x = pixel(left), end = pixel(right) + 1; x < std::min(end, size_); ++x) {
      const Color color =
          paint((static_cast<float>(x) + 0.5f) / size_, (static_cast<float>(y) + 0.5f) / size_);
      if (color.a <= 0) continue;
      Color& under = at(x, y);
      const float share = std::min(color.a, 1.f);
      // Starting from a clear pixel, colours end up weighted by their cover: red 0.8 with alpha
      // 0.5 leaves red 0.4 and alpha 0.5. A second layer of alpha 0.5 raises the cover to 0.75,
      // and it never passes 1.
      under = {under.r + (color.r - under.r) * share, under.g + (color.g - under.g) * share,
               under.b + (color.b - under.b) * share, under.a + (1 - under.a) * share};
    }
}

void paintShadow(Canvas& canvas, float x, float y, float width, float strength) {
  // The light comes from the north-west, so the ellipse is moved to the right. With a width of 0.1
  // its middle lies 0.0275 east of the foot and it reaches from 0.0725 west to 0.1275 east, inside
  // the box painted below.
  const float right = width * 0.55f, flat = width * 0.36f;
  canvas.paint(x - width, y - flat, x + right + width, y + flat, [&](float px, float py) {
    const float away = std::hypot((px - x - right * 0.5f) / width, (py - y) / flat);
    return Color{0.07f, 0.08f, 0.09f, strength * step(1, 0.35f, away)};
  });
}

void paintConifer(Canvas& canvas, const Stamp& stamp, const TreeColors& colors) {
  Dice dice(stamp.seed);
  const float height = stamp.size, width = height * dice.between(0.24f, 0.31f),
              layers = dice.between(4, 5.6f);
  const float tone = dice.between(-0.14f, 0.14f), lean = dice.between(-0.04f, 0.04f) * height;
  const Noise rough{stamp.seed};
  paintShadow(canvas, stamp.x, stamp.y - height * 0.02f, width * 1.25f, 0.42f);
  canvas.paint(
      stamp.x - width * 1.2f, stamp.y - height * 1.02f, stamp.x + width * 1.2f, stamp.y,
      [&](float x, float y) {
        // Runs from 0 at the foot to 1 at the tip. The lowest 4 in 100 stay empty, so the branches
        // hang a little above the ground.
        const float up = (stamp.y - y) / height;
        if (up < 0.04f || up > 1) return Color{0, 0, 0, 0};
        const float phase = up * layers - std::floor(up * layers);  // 0 at the skirt of each layer
        // Within a layer the outline shrinks from 1.05 to 0.65 and then springs out again at the
        // next skirt, which makes the saw-toothed edge. Half way up, with phase 0.5 and no
        // roughness, half is 0.54 * 0.85, or 0.459 of the width.
        const float half =
            width * (1.04f - up) * (1.05f - 0.4f * phase) * (1 + 0.25f * rough.at(up * 22, x * 4));
        // -1 at the left rim, 1 at the right. The lower bound keeps the division finite where the
        // tree narrows to nothing.
        const float aside = (x - stamp.x - lean * up) / std::max(half, 1e-4f);
        const float cover = canvas.edge(half * (1 - std::fabs(aside)));
        // West and top are brighter. Subtracting phase darkens the upper part of a layer, as if
        // the skirt above shaded it.
        const float lit =
            0.5f - aside * 0.55f + up * 0.4f - phase * 0.45f + tone + 0.12f * rough.at(x * 90, y * 90);
        Color color = blend(colors.dark, colors.light, lit);
        const float snow =
            colors.snow.a * step(0.15f, 0.55f, phase + 0.3f * rough.at(x * 60, y * 60) - aside * 0.25f);
        color = blend(color, colors.snow * (0.86f + 0.16f * clamp01(0.6f - aside)), snow);
        // Alpha means cover from here on, so it is set last, over whatever the blends with the
        // snow have left in it.
        color.a = cover;
        return color;
      });
}

void paintLeafTree(Canvas& canvas, const Stamp& stamp, const TreeColors& colors) {
  Dice dice(stamp.seed);
  const float height = stamp.size * 0.82f, radius = height * dice.between(0.3f, 0.36f),
              tone = dice.between(-0.2f, 0.2f);
  // The middle of the crown, not its upper end: the crown reaches about a radius further up.
  const float top = stamp.y - height + radius;
  const Noise rough{stamp.seed};
  paintShadow(canvas, stamp.x, stamp.y - height * 0.03f, radius * 1.1f, 0.4f);
  // The trunk runs up into the middle of the crown and is painted first, so that the leaves hide
  // its end. Its colour is fixed and takes nothing from colors.
  canvas.paint(stamp.x - 0.02f, top, stamp.x + 0.02f, stamp.y, [&](float x, float) {
    return Color{0.24f, 0.2f, 0.16f, canvas.edge(height * 0.028f - std::fabs(x - stamp.x))};
  });
  const float stretch = 1.22f;
  canvas.paint(stamp.x - radius * 1.3f, top - radius * 1.4f, stamp.x + radius * 1.3f, top + radius * 1.5f,
               [&](float x, float y) {
                 const float dx = (x - stamp.x) / radius, dy = (y - top) / radius / stretch;
                 const float lumps = rough.clouds(x * 17, y * 17, 3);
                 // 1 in the middle, 0 on the rim, negative outside. At dx 0.6 and dy 0.8 it is 0
                 // without lumps, which gives half cover; lumps of 0.5 push the rim out and make
                 // it 0.15.
                 const float inside = 1 + 0.3f * lumps - std::hypot(dx, dy);
                 // Leaves are thin this late in the year: the rim is full of holes.
                 const float holes = step(-0.75f, -0.25f, rough.at(x * 95, y * 95) + inside * 1.2f);
                 const float lit = 0.5f - dx * 0.3f - dy * 0.42f + lumps * 0.6f + tone;
                 Color color = blend(colors.dark, colors.light, lit);
                 color = blend(color, colors.snow,
                               colors.snow.a * step(0.1f, 0.7f, -dy + lumps * 0.7f - dx * 0.2f) * 0.85f);
                 // Multiplying by the radius turns the share back into a distance on the canvas,
                 // which is what edge expects.
                 color.a = canvas.edge(inside * radius) * holes;
                 return color;
               });
}

void paintBush(Canvas& canvas, const Stamp& stamp, const TreeColors& colors) {
  Dice dice(stamp.seed);
  const float width = stamp.size * dice.between(0.5f, 0.7f), height = stamp.size * 0.5f,
              tone = dice.between(-0.15f, 0.15f);
  const Noise rough{stamp.seed};
  paintShadow(canvas, stamp.x, stamp.y, width, 0.32f);
  canvas.paint(stamp.x - width * 1.2f, stamp.y - height * 1.7f, stamp.x + width * 1.2f,
               stamp.y + height * 0.3f, [&](float x, float y) {
                 // The middle lies 0.6 of the height above the foot. The box ends where dy is 0.9,
                 // so the underside is cut flat just before the rim.
                 const float dx = (x - stamp.x) / width, dy = (y - stamp.y + height * 0.6f) / height,
                             lumps = rough.clouds(x * 60, y * 60, 2);
                 Color color =
                     blend(colors.dark, colors.light, 0.5f - dx * 0.25f - dy * 0.4f + lumps * 0.5f + tone);
                 color = blend(color, colors.snow, colors.snow.a * step(0, 0.6f, -dy + lumps));
                 color.a = canvas.edge((1 + 0.45f * lumps - std::hypot(dx, dy)) * height);
                 return color;
               });
}

void paintDeadTree(Canvas& canvas, const Stamp& stamp, const TreeColors& colors) {
  Dice dice(stamp.seed);
  const float height = stamp.size * 0.9f, lean = dice.between(-0.08f, 0.08f) * height;
  paintShadow(canvas, stamp.x, stamp.y, height * 0.16f, 0.3f);
  const auto line = [&](float x0, float y0, float x1, float y1, float thick) {
    const float left = std::min(x0, x1) - thick, right = std::max(x0, x1) + thick,
                top = std::min(y0, y1) - thick, low = std::max(y0, y1) + thick;
    // length holds the squared length, so the division below gives a share of the way directly:
    // from 0, 0 to 0.3, 0.4 it is 0.25, and the far end yields 0.25 / 0.25 = 1. The two ends must
    // differ.
    const float dx = x1 - x0, dy = y1 - y0, length = dx * dx + dy * dy;
    canvas.paint(left, top, right, low, [&](float x, float y) {
      const float along = clamp01(((x - x0) * dx + (y - y0) * dy) / length);
      const float away = std::hypot(x - x0 - dx * along, y - y0 - dy * along);
      Color color = blend(colors.dark, colors.light, 0.5f - (x - x0 - dx * along) / thick * 0.5f);
      color = blend(color, colors.snow, colors.snow.a * 0.5f);
      // The line tapers to half its thickness at the far end.
      color.a = canvas.edge(thick * (1 - 0.5f * along) - away);
      return color;
    });
  };
  line(stamp.x, stamp.y, stamp.x + lean, stamp.y - height, height * 0.045f);
  for (int i = 0; i < 5; ++i) {
    // Branches take turns, left for even i and right for odd, and get shorter towards the top: a
    // draw of 0.2 at half height reaches 0.2 * 0.6 * 1.6 = 0.192 of the height.
    const float at = dice.between(0.35f, 0.85f),
                reach = height * dice.between(0.12f, 0.26f) * (1.1f - at) * 1.6f * (i % 2 ? 1 : -1);
    const float x = stamp.x + lean * at, y = stamp.y - height * at;
    line(x, y, x + reach, y - std::fabs(reach) * dice.between(0.2f, 0.8f), height * 0.026f);
  }
}

void paintPeak(Canvas& canvas, const Stamp& stamp, const TreeColors& colors) {
  Dice dice(stamp.seed);
  const float height = stamp.size * dice.between(0.62f, 0.85f),
              width = stamp.size * dice.between(0.5f, 0.62f), tone = dice.between(-0.08f, 0.08f);
  const float summit = dice.between(-0.22f, 0.22f) * width;
  const Noise rough{stamp.seed};
  paintShadow(canvas, stamp.x + width * 0.2f, stamp.y - height * 0.03f, width * 1.05f, 0.4f);
  canvas.paint(
      stamp.x - width * 1.1f, stamp.y - height, stamp.x + width * 1.1f, stamp.y + 0.01f,
      [&](float x, float y) {
        const float up = (stamp.y - y) / height;
        if (up > 1) return Color{0, 0, 0, 0};
        const float crag = rough.clouds(x * 14, y * 11, 4);
        // The box goes a little below the foot, where up is negative. Without the clamp, pow would
        // answer NaN for a negative base with a broken exponent, here and in half.
        const float aside = x - stamp.x - summit * std::pow(clamp01(up), 1.5f);
        const float half = width * std::pow(1 - clamp01(up), 0.85f) * (1 + 0.2f * crag);
        // Distance above a base line that sags in the middle and meets the foot's level a full
        // width to either side, so the mountain does not end in a straight cut.
        const float foot = 0.035f * (1 - std::pow(std::fabs(aside) / width, 2.f)) + up * height;
        // The crest comes down towards the viewer, lit on one side.
        const float crest = aside + width * 0.2f * (1 - up) * rough.at(up * 5, 3) + crag * 0.035f;
        // The two flanks differ fully from 1 / 40 = 0.025 beside the crest, at 0.92 on the west
        // and 0.08 on the east before crags and tone; nearer they run into each other.
        const float lit =
            0.5f + 0.42f * (crest < 0 ? 1 : -1) * clamp01(std::fabs(crest) * 40) + crag * 0.35f + tone;
        Color color = blend(colors.dark, colors.light, lit);
        const float snow =
            colors.snow.a * step(0.42f, 0.62f, up + crag * 0.3f + (crest < 0 ? 0.05f : -0.06f));
        color = blend(color, colors.snow * (crest < 0 ? 1.f : 0.8f), snow);
        // The smaller cover of flank and base counts, and the last factor lets the bottom fade
        // into the ground.
        color.a = std::min(canvas.edge(half - std::fabs(aside)), canvas.edge(foot)) * step(-0.02f, 0.16f, up);
        return color;
      });
}

void paintStone(Canvas& canvas, const Stamp& stamp, const TreeColors& colors) {
  Dice dice(stamp.seed);
  const float radius = stamp.size * 0.5f, flat = radius * dice.between(0.62f, 0.8f),
              tone = dice.between(-0.15f, 0.15f);
  const Noise rough{stamp.seed};
  paintShadow(canvas, stamp.x + radius * 0.3f, stamp.y + flat * 0.3f, radius * 1.15f, 0.4f);
  canvas.paint(stamp.x - radius * 1.2f, stamp.y - flat * 1.2f, stamp.x + radius * 1.2f, stamp.y + flat * 1.2f,
               [&](float x, float y) {
                 const float dx = (x - stamp.x) / radius, dy = (y - stamp.y) / flat;
                 // Roughness is read in the stone's own measure, not the canvas's, so a large
                 // stone has lumps as large in proportion as a small one.
                 const float inside = 1 + 0.25f * rough.at(dx * 2, dy * 2) - std::hypot(dx, dy);
                 Color color = blend(colors.dark, colors.light, 0.5f - dx * 0.4f - dy * 0.5f + tone);
                 color = blend(color, colors.snow, colors.snow.a * step(0, 0.5f, -dy));
                 color.a = canvas.edge(inside * flat);
                 return color;
               });
}

void paintTuft(Canvas& canvas, const Stamp& stamp, const TreeColors& colors) {
  Dice dice(stamp.seed);
  const int blades = dice.whole(4, 7);
  for (int i = 0; i < blades; ++i) {
    const float height = stamp.size * dice.between(0.55f, 1), lean = stamp.size * dice.between(-0.5f, 0.5f),
                shade = dice.unit();
    const float foot = stamp.x + stamp.size * dice.between(-0.22f, 0.22f), thick = 0.0055f;
    canvas.paint(foot - std::fabs(lean) - thick, stamp.y - height, foot + std::fabs(lean) + thick, stamp.y,
                 [&](float x, float y) {
                   const float up = (stamp.y - y) / height;
                   Color color = blend(colors.dark, colors.light, shade * 0.6f + up * 0.5f);
                   color = blend(color, colors.snow, colors.snow.a * 0.5f);
                   // The blade bends with the square of the height: with a lean of 0.04 it is 0.01
                   // aside half way up. It thins from 1.2 to 0.2 of thick.
                   color.a = canvas.edge(thick * (1.2f - up) - std::fabs(x - foot - lean * up * up)) * 0.9f;
                   return color;
                 });
  }
}

void paintReeds(Canvas& canvas, const Stamp& stamp, const TreeColors& colors) {
  paintTuft(canvas, stamp, colors);
  // Another seed than the tuft's, or the stalks would repeat the draws that have just shaped the
  // blades.
  Dice dice(stamp.seed + 1);
  for (int i = 0; i < 4; ++i) {
    const float foot = stamp.x + stamp.size * dice.between(-0.25f, 0.25f),
                top = stamp.y - stamp.size * dice.between(0.7f, 0.98f);
    canvas.paint(foot - 0.012f, top, foot + 0.012f, stamp.y, [&](float x, float y) {
      // The upper 0.22 of the stamp's size is the head, three times as thick as the stalk and in a
      // fixed colour. Snow lies on the blades alone.
      const bool isHead = y < top + stamp.size * 0.22f;
      Color color = isHead ? pictures::rgb(0x3e2814) : colors.light;
      color.a = canvas.edge((isHead ? 0.009f : 0.003f) - std::fabs(x - foot));
      return color;
    });
  }
}

void paintPuddle(Canvas& canvas, const Stamp& stamp, const TreeColors& colors) {
  Dice dice(stamp.seed);
  const float radius = stamp.size * 0.5f, flat = radius * dice.between(0.5f, 0.75f);
  const Noise rough{stamp.seed};
  canvas.paint(stamp.x - radius * 1.5f, stamp.y - flat * 1.5f, stamp.x + radius * 1.5f, stamp.y + flat * 1.5f,
               [&](float x, float y) {
                 const float dx = (x - stamp.x) / radius, dy = (y - stamp.y) / flat;
                 const float inside = 1 + 0.4f * rough.clouds(x * 8, y * 8, 3) - std::hypot(dx, dy);
                 // A dark bank to the north, a bright rim where the sky lies in the water.
                 Color color =
                     blend(colors.dark, colors.light, 0.25f + dy * 0.35f + (inside < 0.18f ? 0.25f : 0));
                 // On the north half this replaces the bright rim chosen above; the southern rim
                 // keeps it.
                 if (dy < 0 && inside < 0.2f) color = colors.dark * 0.7f;
                 color = blend(color, colors.snow, colors.snow.a);
                 // A little of the ground shows through even in the middle.
                 color.a = canvas.edge(inside * flat) * 0.92f;
                 return color;
               });
}

}  // namespace world
