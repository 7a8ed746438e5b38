/*
 * Draws short animations as sheets of frames. drawEffect reads the size and number of the frames,
 * finds the effect in kEffects and calls it once for each frame with a Moment, then lays the
 * frames out in rows. An effect works from the Moment alone and keeps nothing from the frame
 * before. So effects with flying bits seed their dice alike in every frame and move the bits by
 * now.at, while fire changes its seed with the frame number to flicker.
 */
#include "effects.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <stdexcept>

#include "emblem.h"
#include "icons.h"
#include "noise.h"

namespace pictures {
namespace {

constexpr float kCircle = 2 * std::numbers::pi_v<float>;

// One frame: how far the animation has come, and which frame of how many it is.
struct Moment {
  // A reference, so a Moment must not outlive the recipe.
  const Recipe& recipe;
  int width, height, number, count;
  float at;  // 0 at the first frame, 1 at the last
  float w() const { return float(width); }
  float h() const { return float(height); }
  // The recipe's own paint comes before the one the effect would choose.
  const Material& paint(std::string_view fallback) const { return material(recipe.text("paint", fallback)); }
};

// Heat from cold smoke over red to white.
Color heat(float amount, const Material& made) {
  // Nothing at all is clear. 0.25 lies halfway from dark to middle, 0.5 is the middle colour and 1
  // the light one with some white; below 0.22 it also turns transparent.
  if (amount <= 0) return {0, 0, 0, 0};
  const Color glow = amount < 0.5f ? mix(made.dark, made.middle, amount * 2)
                                   : mix(made.middle, mix(made.light, rgb(0xffffff), 0.35f), amount * 2 - 1);
  return glow.fade(step(0, 0.22f, amount));
}

// Three strokes of a blade or a claw that flash up and fade from their tails.
Picture slash(const Moment& now) {
  const int strokes = int(now.recipe.number("strokes", 1));
  // The head arrives a little after the middle of the animation, the tail sets out shortly before
  // that and arrives near the end. In the last frame both are 1, so nothing is drawn.
  const float head = clamp01(now.at * 1.9f), tail = clamp01(now.at * 1.9f - 0.85f);
  const Mask blade = drawn(now.width, now.height, [&](cairo_t* pen) {
    for (int i = 0; i < strokes; ++i) {
      // Spreads the strokes evenly round the middle: three of them lie at -0.2, 0 and 0.2 of the
      // width.
      const float shift = (float(i) - float(strokes - 1) / 2) * now.w() * 0.2f;
      for (float t = tail; t < head; t += 0.01f) {
        const float x = now.w() * (0.16f + 0.68f * t) + shift * 0.8f,
                    y = now.h() * (0.84f - 0.68f * t) + shift * 0.8f - std::sin(t * 3.14f) * now.h() * 0.09f;
        // Thin at both ends and thickest in the middle, as the sine runs over half a wave. An
        // angle of 7 is more than a full turn, so the circle closes.
        cairo_arc(pen, x, y,
                  now.w() * 0.036 * std::sin(std::max(0.05f, t) * 3.14f) * (1 - 0.5f * now.at) + 0.4, 0, 7);
        cairo_fill(pen);
      }
    }
  });
  Picture frame(now.width, now.height);
  // From the back to the front: a blurred glow, the blade, and a white core made by shrinking it.
  frame.lay(blade.blurred(now.w() * 0.035f), now.paint("red").middle.fade(0.8f));
  frame.lay(blade, now.paint("red").light);
  frame.lay(blade.shrunk(now.w() * 0.012f), rgb(0xffffff, 0.9f));
  return frame;
}

Picture bite(const Moment& now) {
  // The jaws are shut at 0.6 and begin to fade at 0.75. The fade would end at 1.15, so the last
  // frame still shows a trace.
  const float open = now.at < 0.6f ? 1 - now.at / 0.6f : 0, fade = 1 - step(0.75f, 1.15f, now.at);
  Picture frame(now.width, now.height);
  for (const float side : {-1.f, 1.f}) {
    const Mask teeth = drawn(now.width, now.height, [&](cairo_t* pen) {
      // side is -1 for the upper jaw and 1 for the lower. Shut, the bases lie at 0.37 and 0.63 of
      // the height, and teeth 0.15 long reach past the middle, so the rows interlock.
      const float base = now.h() * (0.5f + side * (0.13f + 0.27f * open));
      for (int i = 0; i < 6; ++i) {
        const float x = now.w() * (0.18f + 0.128f * float(i)),
                    long_ = now.h() * (i == 1 || i == 4 ? 0.24f : 0.15f);
        cairo_move_to(pen, x - now.w() * 0.055, base + side * now.h() * 0.06);
        cairo_line_to(pen, x + now.w() * 0.055, base + side * now.h() * 0.06);
        cairo_line_to(pen, x, base - side * long_);
        cairo_fill(pen);
      }
    });
    Solid look;
    look.paints = materials("bone");
    look.outline = 1.4f;
    frame.lay(solid(teeth, look), 0, 0, fade);
  }
  return frame;
}

// Drops that fly apart and fall.
Picture splash(const Moment& now) {
  const Material& made = now.paint("blood");
  const Mask drops = drawn(now.width, now.height, [&](cairo_t* pen) {
    // The same seed in each frame gives a drop the same angle, speed and size throughout. Numbers
    // drawn depending on the time would make the drops jump.
    Dice dice(now.recipe.seed);
    for (int i = 0; i < 46; ++i) {
      const float angle = dice.unit() * kCircle, speed = dice.between(0.08f, 0.5f),
                  size = dice.between(0.015f, 0.06f) * (1.1f - speed);
      // Fast at first and then slower, like something braked by the air. The 0.12 lets the drops
      // be apart in the first frame already.
      const float way = speed * std::pow(now.at + 0.12f, 0.6f);
      const float x = now.w() * (0.5f + std::cos(angle) * way),
                  y = now.h() * (0.5f + std::sin(angle) * way * 0.8f + 0.16f * now.at * now.at);
      cairo_save(pen);
      cairo_translate(pen, x, y);
      cairo_rotate(pen, angle);
      cairo_scale(pen, 1.7, 1);
      cairo_arc(pen, 0, 0, std::max(0.6f, now.w() * size * (1 - 0.55f * now.at)), 0, 7);
      // The path keeps the stretch and the turn it was made with, so the transform can be restored
      // before it is filled.
      cairo_restore(pen);
      cairo_fill(pen);
    }
  });
  Solid look;
  look.paints = {&made};
  look.seed = now.recipe.seed, look.hasShadow = false, look.outline = 0.6f;
  Picture frame(now.width, now.height);
  frame.lay(solid(drops, look), 0, 0, 1 - step(0.7f, 1.2f, now.at));
  return frame;
}

Picture rays(const Moment& now, int count, float inner, bool isFalling, std::string_view paints) {
  const std::vector<const Material*> made = materials(now.recipe.text("paint", paints));
  Picture frame(now.width, now.height);
  // One pass for each paint with its own dice. Later paints reach 0.72 as far, so they make an
  // inner ring.
  for (size_t hue = 0; hue < made.size(); ++hue) {
    const Mask trails = drawn(now.width, now.height, [&](cairo_t* pen) {
      Dice dice(now.recipe.seed + uint32_t(hue) * 13);
      for (int i = 0; i < count; ++i) {
        // Shifted by at most 0.35 of the gap between two rays, so they look uneven but do not
        // change places.
        const float angle = (float(i) + dice.between(-0.35f, 0.35f)) / float(count) * kCircle,
                    reach = dice.between(0.3f, 0.49f) * (hue ? 0.72f : 1.f);
        // The head slows down as it nears its reach and stands still from 0.72 on. The tail
        // follows at a distance that shrinks with time, but not closer to the middle than inner
        // allows.
        const float head = reach * (1 - std::pow(1 - clamp01(now.at * 1.25f + 0.1f), 2.2f)),
                    tail = std::max(inner * head, head - reach * 0.42f * (1.1f - now.at));
        const float drop = isFalling ? now.at * now.at * 0.12f : 0;
        cairo_set_line_width(pen, std::max(0.7f, now.w() * 0.012f * (1.15f - now.at)));
        cairo_move_to(pen, now.w() * (0.5f + std::cos(angle) * tail),
                      now.h() * (0.5f + std::sin(angle) * tail + drop * 0.7f));
        // The head drops further than the tail, so the trails tip downwards.
        cairo_line_to(pen, now.w() * (0.5f + std::cos(angle) * head),
                      now.h() * (0.5f + std::sin(angle) * head + drop));
        cairo_stroke(pen);
      }
    });
    const float fade = 1 - step(0.62f, 1.08f, now.at);
    frame.lay(trails.blurred(now.w() * 0.018f), made[hue]->middle.fade(0.85f * fade));
    frame.lay(trails, mix(made[hue]->light, rgb(0xffffff), 0.4f).fade(fade));
  }
  return frame;
}

// Fire that leaves a muzzle at the lower edge.
Picture flame(const Moment& now, float length, float spread, float life) {
  // A new pattern for each frame makes the fire flicker.
  const Noise noise{now.recipe.seed + uint32_t(now.number) * 31};
  const Material& made = now.paint("fire");
  Picture frame(now.width, now.height);
  frame.fill([&](int ix, int iy) {
    const float x = (float(ix) + 0.5f) / now.w() - 0.5f, up = 1 - (float(iy) + 0.5f) / now.h();
    // At the muzzle the flame is 0.16 of spread wide to each side; it grows to more than half of
    // spread and narrows again towards its tip.
    const float along = up / length, wide = spread * (0.16f + along * 0.95f) * (1 - 0.55f * along * along);
    const float lick = noise.clouds(x * 7 / spread * 0.4f, up * 5, 4) * 0.42f;
    // 1 on the axis and 0 at the flame's side. Past 0.72 of the length it falls quickly, and the
    // noise tears the edge into tongues.
    const float inside =
        1 - std::fabs(x) / std::max(0.01f, wide) - std::max(0.f, along - 0.72f) * 2.4f + lick;
    return heat(clamp01(inside * 1.25f) * life, made);
  });
  return frame;
}

Picture muzzle(const Moment& now) {
  const float power = now.recipe.number("power", 0.5f);
  // The first four frames are one shot that dies away, later ones flicker through a burst.
  const float life = now.number < 4 ? 1.f - 0.28f * float(now.number) : 0.92f;
  // With a power of 0.5 the shot grows from 0.375 to 0.555 of the height over four frames while
  // its life sinks to 0.16. The burst starts at 0.35 and grows by 0.09 a frame.
  const float length =
      power * (now.number < 4 ? 0.75f + 0.12f * float(now.number) : 0.7f + 0.18f * float(now.number - 4));
  Picture frame = flame(now, length, 0.2f + power * 0.34f, life);
  if (now.number == 2 || now.number == 3) {  // smoke follows
    const Noise noise{now.recipe.seed + 5};
    Mask smoke(now.width, now.height);
    // The mask is blank and lends only its size; the cloud sits at 0.7 of the flame's length and
    // drifts with the frame number.
    smoke = smoke.made([&](int x, int y, float) {
      const float u = float(x) / now.w() - 0.5f, up = 1 - float(y) / now.h();
      return clamp01(0.55f - std::hypot(u * 2.6f, (up - length * 0.7f) * 2.2f) +
                     noise.clouds(u * 6, up * 6 - float(now.number), 4) * 0.4f) *
             0.55f;
    });
    frame.lay(smoke, rgb(0x6d665a));
  }
  return frame;
}

Picture blast(const Moment& now) {
  const Noise noise{now.recipe.seed}, rough{now.recipe.seed + 9};
  const Material& made = now.paint("fire");
  // The ball grows quickly and then slowly, from 0.12 to 0.46 of the frame. It cools from a
  // quarter of the time on and thins out from 0.6.
  const float radius = 0.12f + 0.34f * std::pow(now.at, 0.45f), cool = step(0.25f, 0.95f, now.at),
              gone = step(0.6f, 1.05f, now.at);
  Picture frame(now.width, now.height);
  frame.fill([&](int ix, int iy) {
    const float x = (float(ix) + 0.5f) / now.w() - 0.5f,
                y = (float(iy) + 0.5f) / now.h() - 0.5f + 0.05f * now.at;
    const float away = std::hypot(x, y), billow = noise.clouds(x * 6, y * 6 + now.at * 1.6f, 5, 0.6f);
    const float body = clamp01((radius - away) / 0.11f + billow * 1.5f + 0.25f);
    // Once cool is 1 the body counts against the fire, so glow is left just where the noise is
    // strong, and smoke shows elsewhere.
    const float fire = clamp01(body * (1.25f - cool * 1.5f) + billow * 0.55f);
    const Color smoke = mix(rgb(0x1d1813), rgb(0x716657), clamp01(0.5f + rough.clouds(x * 9, y * 9, 3) - y));
    const Color color = mix(smoke, heat(fire, made), step(0.08f, 0.5f, fire));
    // Fades out between 0.42 and 0.5 from the middle, so the frame's edge does not cut the cloud.
    return Color{color.r, color.g, color.b, body * (1 - gone) * step(0.5f, 0.42f, away)};
  });
  if (now.number == 0) {  // the flash itself
    Mask flash(now.width, now.height);
    flash = flash.made([&](int x, int y, float) {
      return std::exp(-std::hypot(float(x) / now.w() - 0.5f, float(y) / now.h() - 0.5f) * 9);
    });
    frame.lay(flash, rgb(0xfffbe6));
  }
  return frame;
}

Picture confetti(const Moment& now) {
  constexpr std::string_view kHues[] = {"red", "gold", "blue", "green", "white"};
  Picture frame(now.width, now.height);
  for (size_t hue = 0; hue < std::size(kHues); ++hue) {
    const Mask bits = drawn(now.width, now.height, [&](cairo_t* pen) {
      Dice dice(now.recipe.seed + uint32_t(hue) * 7);
      for (int i = 0; i < 14; ++i) {
        // Counted from straight up, so the bits leave the lower edge in a fan; the squared time
        // below pulls them down again.
        const float angle = dice.between(-1.15f, 1.15f), speed = dice.between(0.35f, 1.1f),
                    way = speed * std::pow(now.at + 0.08f, 0.55f);
        const float x = 0.5f + std::sin(angle) * way * 0.62f,
                    y = 0.96f - std::cos(angle) * way * 0.85f + now.at * now.at * 0.35f;
        cairo_save(pen);
        cairo_translate(pen, x * now.w(), y * now.h());
        // The first turn comes from the dice and stays the same for a bit, while the time adds a
        // common spin.
        cairo_rotate(pen, dice.unit() * kCircle + now.at * 9);
        // The height shrinks and grows with the cosine, as if the bit tumbled, but stays at least
        // one pixel.
        cairo_rectangle(pen, -now.w() * 0.016, -now.w() * 0.01, now.w() * 0.032,
                        now.w() * 0.02 * std::fabs(std::cos(now.at * 8 + float(i))) + 1);
        cairo_restore(pen);
        cairo_fill(pen);
      }
    });
    frame.lay(bits, material(kHues[hue]).light.fade(1 - step(0.8f, 1.2f, now.at)));
  }
  return frame;
}

// A thing in the air with the fire it trails; without an icon only the fire.
Picture flying(const Moment& now) {
  const Noise noise{now.recipe.seed + uint32_t(now.number) * 17};
  const bool hasThing = now.recipe.own.has("icon");
  const Material& made = now.paint("fire");
  const float size = std::min(1.f, now.w() / now.h());
  Picture frame(now.width, now.height);
  frame.fill([&](int ix, int iy) {
    const float x = ((float(ix) + 0.5f) / now.w() - 0.5f) * 2, v = (float(iy) + 0.5f) / now.h();
    // head is the height at which the thing flies. Above it down is below 0 and the fire is
    // rounded like a cap, below it the fire narrows to a tail.
    const float head = 0.30f * size * 1.3f, down = (v - head) / (1 - head);
    const float wide = down < 0 ? std::sqrt(std::max(0.f, 1 - std::pow(-down * (1 - head) / head, 2.f)))
                                : std::pow(clamp01(1 - down), 0.8f);
    // The noise weighs more the further down it is, so the tail frays while the front stays
    // smooth.
    const float inside = wide * 0.8f - std::fabs(x) + noise.clouds(x * 2.2f, v * 5, 4) * 0.4f * (0.3f + down);
    return heat(clamp01(inside * 1.5f), made).fade(hasThing ? 0.85f : 1);
  });
  if (hasThing) {
    Solid look;
    look.paints = materials(now.recipe.own["made"].text("iron"));
    look.seed = now.recipe.seed;
    // The thing is laid over its fire. With the default spin of 90, frames 0 to 3 show it at 0,
    // 90, 180 and 270 degrees.
    frame.lay(solid(icon(now.recipe.own["icon"].text(), now.width, now.height,
                         {0.5f, 0.36f * size * 1.3f, 0.86f,
                          float(now.number) * float(now.recipe.number("spin", 90)), false}),
                    look));
  }
  return frame;
}

const struct {
  std::string_view name;
  Picture (*draw)(const Moment& now);
} kEffects[] = {
    {"slash", slash},
    {"bite", bite},
    {"splash", splash},
    {"sparks", [](const Moment& now) { return rays(now, 17, 0.35f, true, "fire"); }},
    {"firework", [](const Moment& now) { return rays(now, 26, 0.2f, true, "red gold"); }},
    {"muzzle", muzzle},
    {"jet",
     [](const Moment& now) {
       // The jet starts at 0.56 of the height and has its full length after a third of the time.
       return flame(now, 0.45f + 0.55f * clamp01(now.at * 2.4f + 0.2f), 0.52f, 1 - step(0.72f, 1.1f, now.at));
     }},
    {"blast", blast},
    {"confetti", confetti},
    {"flying", flying},
};

}  // namespace

Picture drawEffect(const Recipe& recipe) {
  const std::string kind = recipe.text("kind", "blast");
  const auto found = std::find_if(std::begin(kEffects), std::end(kEffects),
                                  [&](const auto& one) { return one.name == kind; });
  if (found == std::end(kEffects)) throw std::runtime_error("there is no effect named " + kind);
  // The row's own size comes first, then the recipe's, then 48; without a height the frame is
  // square.
  const int width = recipe.row["width"].whole(int(recipe.number("frameWidth", 48))),
            height = recipe.row["height"].whole(int(recipe.number("frameHeight", float(width))));
  // across is the number of frames in a row of the sheet. It divides below, so the picture must be
  // at least one frame wide.
  const int count = recipe.row["numFrames"].whole(int(recipe.number("frames", 1))),
            across = recipe.width / width;
  Picture sheet(recipe.width, recipe.height);
  for (int i = 0; i < count; ++i) {
    // Five frames stand at 0, 0.25, 0.5, 0.75 and 1. A single frame would have to divide by zero,
    // and is taken at 0.4, where the effect is well under way.
    const Moment now = {recipe, width, height, i, count, count > 1 ? float(i) / float(count - 1) : 0.4f};
    // Fills the rows from left to right: on a sheet 192 wide with frames of 48, frame 5 goes to
    // the second place of the second row.
    sheet.lay(found->draw(now), i % across * width, i / across * height);
  }
  return sheet;
}

}  // namespace pictures
