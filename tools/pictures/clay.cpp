/*
 * Models soft figures pixel by pixel as a field of depths and paints them. lay() works out a
 * form's outline and depth in a patch of its own, drapes the cover over it, finds what shows in
 * front of earlier layers and paints that. front_ and picture_ carry the result from one lay() to
 * the next, so the order of the calls matters, above all for covers with isOver. lit() comes last:
 * it derives shadows and rim light from both and changes neither.
 */
#include "clay.h"

#include <algorithm>
#include <cmath>

#include "materials.h"
#include "noise.h"

namespace pictures {
namespace {

// Shares of the height, like the places. kFar is the depth of the empty picture, kMelt the widest
// blend between limbs, kMargin the slack round a limb's box.
constexpr float kFar = -0.2f, kMelt = 0.014f, kMargin = 0.03f;

// The larger of two, with the corner between them filled.
float melt(float a, float b, float reach) {
  // near is 1 where both are equal and 0 once they differ by reach. With a reach of 0.01 equal
  // values gain 0.0025, and a difference of 0.005 adds 0.000625 to the larger.
  const float near = std::max(reach - std::fabs(a - b), 0.f) / reach;
  return std::max(a, b) + near * near * reach / 4;
}

}  // namespace

Form::Form(std::initializer_list<Ball> chain) {
  // A single ball becomes a limb of no length, since the loop below needs two balls for a limb.
  if (chain.size() == 1) limbs.push_back({*chain.begin(), *chain.begin()});
  for (const Ball* ball = chain.begin(); ball + 1 < chain.end(); ++ball) limbs.push_back({ball[0], ball[1]});
}

Form Form::operator+(const Form& other) const {
  Form both = *this;
  both.limbs.insert(both.limbs.end(), other.limbs.begin(), other.limbs.end());
  return both;
}

Clay::Clay(int width, int height, float tall, float footX, float footY, uint32_t seed)
    : picture_(width, height),
      front_(width, height, kFar),
      tall_(tall),
      footX_(footX),
      footY_(footY),
      seed_(seed) {}

// What lies around a limb with its cover, as far as the picture goes.
Clay::Box Clay::boxOf(const Form::Limb& limb, float loose) const {
  const auto& [a, b] = limb;
  const float room = std::max(a.radius, b.radius) + loose + kMargin;
  // y grows upwards but rows grow downwards, so the top comes from the larger y. Right and bottom
  // are one past the last pixel. A limb beside the picture gives an empty box.
  return {std::max(0, int(footX_ + (std::min(a.x, b.x) - room) * tall_)),
          std::max(0, int(footY_ - (std::max(a.y, b.y) + room) * tall_)),
          std::min(picture_.width, int(footX_ + (std::max(a.x, b.x) + room) * tall_) + 1),
          std::min(picture_.height, int(footY_ - (std::min(a.y, b.y) - room) * tall_) + 1)};
}

Clay::Box Clay::boxOf(const Form& form, float loose) const {
  // Starts inside out, so the first box that is not empty replaces it, and if there is none it
  // stays empty and lay() stops.
  Box all{picture_.width, picture_.height, 0, 0};
  for (const Form::Limb& limb : form.limbs)
    if (const Box box = boxOf(limb, loose); !box.isEmpty())
      all = {std::min(all.left, box.left), std::min(all.top, box.top), std::max(all.right, box.right),
             std::max(all.bottom, box.bottom)};
  return all;
}

void Clay::lay(const Form& form, const Cover& cover) {
  const Box box = boxOf(form, cover.loose);
  if (box.isEmpty()) return;
  // In inside, -1 stands for outside: pixels that no limb's box reaches keep it, and drape()
  // passes over them.
  Patch patch{box, Mask(box.width(), box.height(), -1), Mask(box.width(), box.height(), -1)};
  for (const Form::Limb& limb : form.limbs) model(patch, limb, cover);
  // Smooths the depth but not the outline, and comes before drape() so that folds stay crisp.
  patch.front = patch.front.blurred(tall_ * 0.0016f);
  drape(patch, cover);
  // Gives each layer its own pattern of wear; paint() reads it.
  ++seed_;
  paint(patch, reveal(patch, cover.isOver), cover);
}

void Clay::model(Patch& patch, const Form::Limb& limb, const Cover& cover) const {
  // length is the square of the length, as the projection needs it. The lower bound avoids
  // dividing by zero for a limb made of one ball. reach shrinks with thin limbs so that they do
  // not swell where they meet.
  const auto& [a, b] = limb;
  const float dx = b.x - a.x, dy = b.y - a.y, length = std::max(dx * dx + dy * dy, 1e-9f),
              reach = std::min(kMelt, 0.45f * std::max(a.radius, b.radius));
  const Box box = boxOf(limb, cover.loose);
  for (int row = box.top; row < box.bottom; ++row)
    for (int column = box.left; column < box.right; ++column) {
      // Clamped, so that beyond an end the distance is taken from the end ball, which makes the
      // limb round there.
      const float x = xOf(column) - a.x, y = yOf(row) - a.y, along = clamp01((x * dx + y * dy) / length);
      const float away = std::hypot(x - dx * along, y - dy * along),
                  radius = mix(a.radius, b.radius, along) + cover.loose;
      // The height of a sphere over its middle: a radius of 0.1 at a distance of 0.06 gives 0.08.
      // Outside it falls steeply; both sides give 0 at the rim, so there is no jump.
      const float dome =
          away < radius ? std::sqrt(radius * radius - away * away) * cover.round : (radius - away) * 4;
      float& inside = patch.inside.at(column - patch.box.left, row - patch.box.top);
      float& front = patch.front.at(column - patch.box.left, row - patch.box.top);
      inside = melt(inside, radius - away, reach * 0.5f);
      front = melt(front, mix(a.z, b.z, along) + dome, reach * 1.5f);
    }
}

void Clay::drape(Patch& patch, const Cover& cover) const {
  for (int row = 0; row < patch.box.height(); ++row)
    for (int column = 0; column < patch.box.width(); ++column) {
      float& inside = patch.inside.at(column, row);
      // A little outside is still looked at, because a fold can push the outline outwards: one of
      // 0.02 moves it by 0.014.
      if (inside < -0.012f) continue;
      const float x = xOf(column + patch.box.left), y = yOf(row + patch.box.top);
      const float fold = cover.folds ? cover.folds(x, y) : 0, hem = cover.within ? cover.within(x, y) : 1;
      inside = std::min(inside + 0.7f * fold, hem);
      patch.front.at(column, row) += fold - 0.003f * step(0.004f, -0.001f, hem);
    }
}

Mask Clay::reveal(const Patch& patch, bool isOver) {
  Mask shown(picture_.width, picture_.height);
  // Leaves out the patch's outermost pixels, because paint() reads the neighbours of what is
  // shown.
  for (int row = 1; row + 1 < patch.box.height(); ++row)
    for (int column = 1; column + 1 < patch.box.width(); ++column) {
      const float front = patch.front.at(column, row);
      float& seen = front_.at(column + patch.box.left, row + patch.box.top);
      // inside becomes a distance in pixels: half covered on the outline, fully from half a pixel
      // further in.
      float share = clamp01(patch.inside.at(column, row) * tall_ + 0.5f);
      // Full where it is level or nearer, nothing from about 1.4 pixels of depth behind, so that
      // crossing parts meet in a soft line.
      if (!isOver) share *= clamp01((front - seen) * tall_ * 0.7f + 1);
      if (share <= 0) continue;
      shown.at(column + patch.box.left, row + patch.box.top) = share;
      // Faint edge pixels leave the depth alone. What lies over the rest comes at least 0.002 in
      // front, even if it was modelled deeper.
      if (share > 0.4f) seen = isOver ? std::max(front, seen + 0.002f) : front;
    }
  return shown;
}

void Clay::paint(const Patch& patch, const Mask& shown, const Cover& cover) {
  const Material& made = *materials(cover.made).front();
  const Noise wear{seed_};
  picture_.lay(shown, [&](int px, int py) {
    const int column = px - patch.box.left, row = py - patch.box.top;
    // The slope in pixels per pixel. A positive dx rises to the right and so faces left, towards
    // the light.
    const float dx = (patch.front.at(column + 1, row) - patch.front.at(column - 1, row)) * tall_ / 2,
                dy = (patch.front.at(column, row + 1) - patch.front.at(column, row - 1)) * tall_ / 2,
                length = std::sqrt(dx * dx + dy * dy + 1), x = xOf(px), y = yOf(py);
    // Light from the upper left; the sky gives a little to all that faces the eye.
    const float facing = std::max(0.f, (dx * 0.62f + dy * 0.5f + 0.6f) / length);
    const float light =
        0.66f * facing * std::sqrt(facing) + 0.08f / length + 0.09f * wear.clouds(x * 30, y * 22, 3);
    // The high power keeps the glint to places that face one direction almost exactly; gloss sets
    // its strength.
    const float glint =
        std::pow(std::max(0.f, (dx * 0.35f + dy * 0.3f + 0.887f) / length), 30.f) * made.gloss;
    const Color color = shine(made, light, x * 5, -y * 5, seed_) + made.light * (glint * 0.3f);
    return color * (1 - (cover.stain ? clamp01(cover.stain(x, y)) : 0));
  });
}

Picture Clay::lit() const {
  // The blurred depth is the mean of the surroundings; what lies lower than that is a hollow and
  // gets darker below.
  const Mask around = front_.blurred(tall_ * 0.012f), cover = picture_.cover();
  const Mask shade = front_
                         .made([&](int x, int y, float front) {
                           if (cover.at(x, y) <= 0) return 0.f;
                           float hidden = 0;
                           // Walks towards the light at the upper left. Something at a distance of
                           // 0.01 casts a shadow here once it stands more than 0.0075 higher.
                           for (const float far : {0.003f, 0.006f, 0.01f, 0.015f, 0.022f, 0.03f}) {
                             const float there =
                                 front_.soft(float(x) - 0.7f * far * tall_, float(y) - 0.7f * far * tall_);
                             hidden = std::max(hidden, step(0, 0.006f, there - front - 0.75f * far));
                           }
                           return 0.42f * hidden + 0.4f * step(0, 0.014f, around.at(x, y) - front);
                         })
                         .blurred(tall_ * 0.0012f);
  // A shifted copy of the outline: pixels of the figure that it leaves bare lie on the edge and
  // get the rim of light.
  const Mask behind = cover.moved(-tall_ * 0.0045f, tall_ * 0.001f).blurred(tall_ * 0.002f);
  Picture result = picture_;
  result.shade([&](int x, int y, Color c) {
    // Nothing here is new: dyes have faded.
    const float grey = c.r * 0.35f + c.g * 0.5f + c.b * 0.15f;
    c = mix(c, Color{grey, grey, grey, c.a}, 0.2f) * (1 - shade.at(x, y));
    return mix(c, Color{0.62f, 0.7f, 0.76f, c.a}, 0.3f * (1 - behind.at(x, y)));
  });
  return result;
}

}  // namespace pictures
