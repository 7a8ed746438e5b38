#include <algorithm>
#include <cmath>
#include <vector>

#include "model.h"
#include "noise.h"

namespace pictures {
namespace {

constexpr int kFine = 2;  // drawn so much larger, then made small, for clean edges
// From the upper left of the picture, a little towards the eye.
const Vec kLight = unit({-0.62f, -0.42f, 0.72f});

struct Pixel {
  int part = 0;
  Vec normal, at;  // of the model, before it was seen at a slant
  float u = 0, v = 0;
  const Model::Face* face = nullptr;
};

// A pixel as it is kept, for a town has ten million: the face that it shows, counted from 1, and where on it.
struct Hit {
  float depth = -1e9f;
  float i = 0, j = 0;  // the shares of the first two corners
  uint32_t face = 0;
};

// The glass of a window, boards over it, or the hole that is left.
bool isWindow(const Pixel& pixel, float& frame) {
  const Windows& rows = pixel.face->windows;
  if (!rows.across || std::fabs(pixel.normal.z) > 0.5f) return false;
  const float x = pixel.u * float(rows.across), y = pixel.v * float(rows.up);
  const float fx = std::fabs(x - std::floor(x) - 0.5f), fy = std::fabs(y - std::floor(y) - 0.52f);
  frame = std::max(fx / 0.27f, fy / 0.31f);
  return frame < 1.22f;
}

Color window(const Pixel& pixel, float frame, float lit, float u, float v, uint32_t seed) {
  const Windows& rows = pixel.face->windows;
  const float across = pixel.u * float(rows.across), up = pixel.v * float(rows.up);
  const float luck =
      grain(int(across) + pixel.part * 37 + pixel.face->windows.number * 11, int(up), seed) * 0.5f + 0.5f;
  // Frames are painted white, unless they burnt with the wall.
  const bool isBurnt = pixel.face->made->name == "black" || pixel.face->made->name == "soot";
  if (frame > 1) return shine(isBurnt ? *pixel.face->made : material("pale"), lit * 0.72f, u, v, seed);
  if (luck < rows.broken) return rgb(0x0d0b09);
  if (luck < rows.broken * 1.5f) return shine(material("wood"), lit, u * 3, v * 3, seed);
  // Nobody cleans the panes: the sky is dim in them, brighter above.
  return mix(rgb(0x1b201f), rgb(0x75837b), lit * 0.45f + 0.3f * (up - std::floor(up)) + 0.12f * luck);
}

// Rain has run down the walls for years, and the ground has splashed on their feet.
Color weathered(const Pixel& pixel, Color color, uint32_t seed) {
  const Noise noise{seed + 11};
  const float along = pixel.at.x - pixel.at.y;
  const float runs = noise.clouds(along * 1.3f, pixel.at.z * 0.16f, 3),
              spots = noise.clouds(along * 0.35f, pixel.at.z * 0.35f, 2);
  const float dirt = clamp01(0.16f + runs * 0.5f + spots * 0.3f + 0.3f * step(1.2f, 0, pixel.at.z));
  return mix(color, Color{color.r * 0.52f, color.g * 0.45f, color.b * 0.36f, color.a}, dirt);
}

Color surface(const Pixel& pixel, uint32_t seed) {
  const float facing = std::max(0.f, dot(pixel.normal, kLight));
  // The side away from the light gets some from the sky; the foot of a wall lies in the dirt.
  const float lit =
      0.17f + facing * 0.62f + 0.12f * std::max(0.f, pixel.normal.z) + 0.05f * step(0, 3, pixel.at.z);
  const bool isFlat = std::fabs(pixel.normal.z) > 0.6f;
  const float u = (isFlat ? pixel.at.x : pixel.at.x + pixel.at.y) * 0.12f,
              v = (isFlat ? pixel.at.y : pixel.at.z) * 0.12f;
  float frame = 9;
  if (isWindow(pixel, frame)) return window(pixel, frame, lit, u, v, seed);
  const Color color = shine(*pixel.face->made, lit, u, v, seed + uint32_t(pixel.part));
  return isFlat || pixel.face->isClean ? color : weathered(pixel, color, seed);
}

// Fires have blackened the walls, and moss or snow lies on whatever looks up.
Color derelict(const Pixel& pixel, Color color, const View& view) {
  const Noise noise{view.seed + 17};
  const Vec& at = pixel.at;
  if (pixel.normal.z < 0.55f) {
    const float soot = step(0.f, 0.45f, noise.clouds(at.x * 0.3f + at.y * 0.1f, at.z * 0.13f, 3));
    return mix(color, kInk, 0.68f * soot);
  }
  const float patch = noise.clouds(at.x * 0.35f, at.y * 0.35f, 4, 0.6f);
  const float grime = step(-0.3f, 0.4f, noise.clouds(at.x * 0.2f + 7, at.y * 0.2f, 3));
  if (!view.isSnowy)
    return mix(color * (0.92f - 0.3f * grime), rgb(0x4c5624), 0.65f * step(0.12f, 0.4f, patch));
  if (pixel.face->made->name == "soot") return color;
  return mix(color, kSnow * (0.72f + 0.32f * dot(pixel.normal, kLight)), 0.92f * step(-0.28f, -0.05f, patch));
}

// What the eye sees of a model: for each pixel the nearest surface.
class Surfaces {
 public:
  Surfaces(const Model& model, int width, int height, const View& view)
      : model_(model),
        view_(view),
        width_(width * kFine),
        height_(height * kFine),
        scale_(view.scale * kFine),
        down_(std::sin(view.slant * kDegree)),
        upright_(std::cos(view.slant * kDegree)),
        hits_(size_t(width_) * height_) {
    for (size_t at = 0; at < model.faces.size(); ++at) cast(model.faces[at], uint32_t(at + 1));
  }

  // Which cell of its ground each part stands on, numbered column by column; the red value lies in the middle
  // of as many tenths.
  Picture cells() const {
    const auto cell = [&](float metres, int count) {
      return std::clamp(int(metres / view_.cellSide + float(count) / 2), 0, count - 1);
    };
    Picture numbers(width_, height_);
    for (size_t i = 0; i < hits_.size(); ++i) {
      const Vec at =
          turned(hits_[i].face ? pixel(hits_[i]).at : groundAt(int(i % width_), int(i / width_)), 45);
      const int column = cell(at.x, view_.cellsX), row = cell(-at.y, view_.cellsY);
      numbers.pixels[i] = {(float(column * view_.cellsY + row) + 1.5f) / 10, 0, 0, 1};
    }
    return numbers;
  }

  // The panes behind which somebody has lit a lamp.
  Picture lamps(float share) const {
    Picture panes(width_, height_);
    for (size_t i = 0; i < hits_.size(); ++i) {
      if (!hits_[i].face) continue;
      float frame = 9;
      const Pixel pixel = this->pixel(hits_[i]);
      if (!isWindow(pixel, frame) || frame > 1) continue;
      const float across = pixel.u * float(pixel.face->windows.across),
                  up = pixel.v * float(pixel.face->windows.up);
      const float luck =
          grain(int(across) + pixel.part * 37, int(up) + pixel.face->windows.number, view_.seed + 5);
      if (luck * 0.5f + 0.5f > share) continue;
      // Cross bars, and a lamp that hangs in the upper half of the room
      const float x = across - std::floor(across) - 0.5f, y = up - std::floor(up) - 0.52f;
      const bool isBar = std::fabs(x) < 0.03f || std::fabs(y - 0.06f) < 0.03f;
      const float light = (0.62f + 0.5f * std::exp(-12 * (x * x + (y - 0.12f) * (y - 0.12f)))) *
                          (0.88f + 0.12f * std::sin(luck * 40));
      panes.pixels[i] = Color{0.93f, 0.6f, 0.26f, 1} * (isBar ? 0.3f : light);
      panes.pixels[i].a = 1;
    }
    return panes;
  }

  Picture picture() const {
    Picture result(width_, height_);
    if (view_.hasShadow) result.lay(shadow(), kInk.fade(0.5f));
    Mask cover(width_, height_);
    for (size_t i = 0; i < hits_.size(); ++i) {
      if (!hits_[i].face) continue;
      const Pixel pixel = this->pixel(hits_[i]);
      const Color color = surface(pixel, view_.seed);
      cover.cells[i] = 1;
      result.pixels[i] = view_.isDerelict && !pixel.face->isClean ? derelict(pixel, color, view_) : color;
    }
    result.lay(lines(), kInk.fade(view_.lines));
    const Mask rim = cover.grown(float(kFine) * 0.9f).made([&](int x, int y, float value) {
      return value * (1 - cover.at(x, y));
    });
    result.lay(rim, kInk.fade(0.9f * view_.lines));
    return result;
  }

 private:
  Vec project(const Vec& at) const {
    return {view_.x * float(width_) + at.x * scale_,
            view_.y * float(height_) - (at.y * down_ + at.z * upright_) * scale_,
            at.z * down_ - at.y * upright_};
  }

  Vec groundAt(int x, int y) const {
    return {(float(x) - view_.x * float(width_)) / scale_,
            (view_.y * float(height_) - float(y)) / scale_ / down_, 0};
  }

  Pixel pixel(const Hit& hit) const {
    const Model::Face& face = model_.faces[hit.face - 1];
    const float i = hit.i, j = hit.j, k = 1 - i - j;
    const auto& [p, q, r] = face.corners;
    return {face.part,
            p.normal * i + q.normal * j + r.normal * k,
            p.at * i + q.at * j + r.at * k,
            p.u * i + q.u * j + r.u * k,
            p.v * i + q.v * j + r.v * k,
            &face};
  }

  void cast(const Model::Face& face, uint32_t number) {
    const Vec a = project(face.corners[0].at), b = project(face.corners[1].at),
              c = project(face.corners[2].at);
    const float area = (b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x);
    if (std::fabs(area) < 1e-4f) return;
    const int x0 = std::max(0, int(std::min({a.x, b.x, c.x}))),
              x1 = std::min(width_ - 1, int(std::max({a.x, b.x, c.x})) + 1);
    const int y0 = std::max(0, int(std::min({a.y, b.y, c.y}))),
              y1 = std::min(height_ - 1, int(std::max({a.y, b.y, c.y})) + 1);
    for (int y = y0; y <= y1; ++y)
      for (int x = x0; x <= x1; ++x) {
        // The shares of the three corners in this pixel.
        const float px = float(x) + 0.5f, py = float(y) + 0.5f;
        const float i = ((b.x - px) * (c.y - py) - (b.y - py) * (c.x - px)) / area;
        const float j = ((c.x - px) * (a.y - py) - (c.y - py) * (a.x - px)) / area, k = 1 - i - j;
        if (i < 0 || j < 0 || k < 0) continue;
        Hit& hit = hits_[size_t(y) * width_ + x];
        const float depth = a.z * i + b.z * j + c.z * k;
        if (depth > hit.depth) hit = {depth, i, j, number};
      }
  }

  // Where the light is kept from the ground.
  Mask shadow() const {
    const Mask hard = drawn(width_, height_, [&](cairo_t* pen) {
      for (const Model::Face& face : model_.faces) {
        for (const Model::Corner& corner : face.corners) {
          const float long_ = corner.at.z / kLight.z * view_.shadowLength;
          const Vec at = project({corner.at.x - kLight.x * long_, corner.at.y - kLight.y * long_, 0});
          cairo_line_to(pen, at.x, at.y);
        }
        cairo_close_path(pen);
        cairo_fill(pen);
      }
    });
    return hard.blurred(view_.isDerelict ? scale_ * 0.2f : float(std::min(width_, height_)) * 0.008f);
  }

  // Ink where one thing ends in front of another, thinner where a surface bends.
  Mask lines() const {
    const float gap = 0.35f / std::max(1.f, view_.scale / 20);
    const auto between = [&](const Hit& here, const Hit& next) {
      if (!here.face || !next.face) return 0.f;
      if (here.depth > next.depth + gap) return 0.8f;
      const Pixel one = pixel(here), other = pixel(next);
      if (one.part != other.part && here.depth > next.depth) return 0.8f;
      return dot(one.normal, other.normal) < 0.75f ? 0.4f : 0.f;
    };
    Mask result(width_, height_);
    for (int y = 1; y + 1 < height_; ++y)
      for (int x = 1; x + 1 < width_; ++x) {
        const Hit* here = &hits_[size_t(y) * width_ + x];
        result.at(x, y) = std::max({between(*here, here[1]), between(*here, here[-1]),
                                    between(*here, here[width_]), between(*here, here[-width_])});
      }
    return result;
  }

  const Model& model_;
  const View& view_;
  int width_, height_;
  float scale_, down_, upright_;
  std::vector<Hit> hits_;
};

}  // namespace

Picture renderLamps(const Model& model, int width, int height, const View& view, float share) {
  return Surfaces(model, width, height, view).lamps(share).resized(width, height);
}

Picture render(const Model& model, int width, int height, const View& view) {
  const Surfaces seen(model, width, height, view);
  return (view.cellsX ? seen.cells() : seen.picture()).resized(width, height);
}

}  // namespace pictures
