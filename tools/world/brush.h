#pragma once

#include <functional>
#include <vector>

#include "../pictures/noise.h"
#include "../pictures/raster.h"

namespace world {

using pictures::Color;
using pictures::Dice;

// One square kilometre of painted ground, measured from 0 to 1. What reaches over the edge is cut off, so the
// same tree painted into two neighbouring squares stands whole between them.
class Canvas {
 public:
  explicit Canvas(int size) : size_(size), pixels_(size_t(size) * size, Color{0, 0, 0, 0}) {}

  int size() const { return size_; }
  Color& at(int x, int y) { return pixels_[size_t(y) * size_ + x]; }
  const Color& at(int x, int y) const { return pixels_[size_t(y) * size_ + x]; }

  // Paints within a box around a point: paint answers the colour, its alpha the cover.
  using Paint = std::function<Color(float x, float y)>;
  void paint(float left, float top, float right, float bottom, const Paint& paint);

  // Cover of a point inside by that distance, soft over one pixel.
  float edge(float distance) const { return pictures::clamp01(distance * static_cast<float>(size_) + 0.5f); }

 private:
  int size_;
  std::vector<Color> pixels_;
};

// What stands on the ground, drawn from the south and lit from the north-west. The foot is at x, y.
struct Stamp {
  float x = 0, y = 0, size = 0.1f;
  uint32_t seed = 1;
  bool isFlat = false;  // lies on the ground
};

struct TreeColors {
  Color light, dark, snow;  // snow without alpha: none lies
};
inline TreeColors summer(uint32_t dark, uint32_t light) {
  return {pictures::rgb(light), pictures::rgb(dark), {0, 0, 0, 0}};
}
inline TreeColors snowy(uint32_t dark, uint32_t light, float snow = 0.9f) {
  return {pictures::rgb(light), pictures::rgb(dark), pictures::rgb(0xe9eef2, snow)};
}

using Painter = void (*)(Canvas&, const Stamp&, const TreeColors&);
void paintShadow(Canvas& canvas, float x, float y, float width, float strength);
void paintConifer(Canvas& canvas, const Stamp& stamp, const TreeColors& colors);
void paintLeafTree(Canvas& canvas, const Stamp& stamp, const TreeColors& colors);
void paintBush(Canvas& canvas, const Stamp& stamp, const TreeColors& colors);
void paintDeadTree(Canvas& canvas, const Stamp& stamp, const TreeColors& colors);
void paintPeak(Canvas& canvas, const Stamp& stamp, const TreeColors& colors);
void paintStone(Canvas& canvas, const Stamp& stamp, const TreeColors& colors);
void paintTuft(Canvas& canvas, const Stamp& stamp, const TreeColors& colors);
void paintReeds(Canvas& canvas, const Stamp& stamp, const TreeColors& colors);
void paintPuddle(Canvas& canvas, const Stamp& stamp, const TreeColors& colors);

}  // namespace world
