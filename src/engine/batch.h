#pragma once

#include <array>
#include <vector>

#include "engine/display.h"
#include "engine/graphics.h"

namespace engine {

// A corner of what is drawn: its place in pixels of the target, where it lies on the picture, and the
// premultiplied colour that the picture is multiplied by.
struct Corner {
  float x, y;
  float u, v;
  std::array<uint8_t, 4> tint;
  bool operator==(const Corner&) const = default;
};
using Quad = std::array<Corner, 4>;

// What an effect's kernel reads beside its place: where both pictures lie on their textures, the size of
// their pixels, and the parameters.
struct EffectInput {
  std::array<float, 4> first{0, 0, 1, 1}, second{0, 0, 1, 1}, texels{1, 1, 1, 1};
  std::array<float, Effect::kSlots> values{};
  bool operator==(const EffectInput&) const = default;
};
struct EffectCorner : Corner {
  EffectInput input;
  bool operator==(const EffectCorner&) const = default;
};

// The area, bounded by straight lines, outside of which nothing is drawn.
struct Clip {
  static constexpr int kLines = 8;
  struct Line {
    double x, y, distance;
    double from(double px, double py) const { return x * px + y * py + distance; }  // positive inside
  };
  Rect bounds;
  std::array<Line, kLines> lines;
  int count = 0;
  bool isUpright = true;  // then the bounds say all

  // The part of this area that also lies in a rectangle of an object's units.
  Clip within(const Matrix& matrix, const Rect& area) const;
  bool holds(const Rect& area) const;
};

// A picture whose brightness cuts what is drawn, and the way from the target's pixels to its shares.
struct Mask {
  const Texture* texture = nullptr;
  std::array<float, 6> place{};
  bool operator==(const Mask&) const = default;
};

// All that must be equal for two quads to be drawn in one go.
struct Look {
  const EffectInfo* effect = nullptr;
  const Texture* first = nullptr;
  const Texture* second = nullptr;
  Blend blend = Blend::normal;
  int masks = 0;
  std::array<Mask, 2> mask{};  // the first ones count
  bool operator==(const Look& other) const;
};

// The quads of one picture in drawing order, those of equal look in one draw. It keeps its memory from frame
// to frame, and two batches can be compared, so an unchanged frame is known before anything is drawn.
class Batch {
 public:
  struct Draw {
    Look look;
    uint32_t start = 0, count = 0;  // in quads, among those with or without an effect
    bool operator==(const Draw&) const = default;
  };

  void clear();
  // What is added from now on is cut by this area; null for what lies wholly inside.
  void cutBy(const Clip* clip) { clip_ = clip; }
  void add(const Look& look, const Quad& quad, const EffectInput* input = nullptr);
  bool operator==(const Batch& other) const;

  const std::vector<Draw>& draws() const { return draws_; }
  const std::vector<Corner>& corners() const { return corners_; }
  const std::vector<EffectCorner>& effectCorners() const { return effectCorners_; }

 private:
  void addCut(const Look& look, const Quad& quad, const EffectInput* input);
  void append(const Look& look, const Quad& quad, const EffectInput* input);
  const Clip* clip_ = nullptr;
  std::vector<Draw> draws_;
  std::vector<Corner> corners_;
  std::vector<EffectCorner> effectCorners_;
};

}  // namespace engine
