#pragma once

#include <cairo.h>

#include <cstdint>
#include <functional>
#include <string>
#include <vector>

// Pixels in memory, and what painting them needs. Colours are those of the screen, 0 to 1.
namespace pictures {

struct Color {
  float r = 0, g = 0, b = 0, a = 1;
  Color operator*(float f) const { return {r * f, g * f, b * f, a}; }
  Color operator+(const Color& o) const { return {r + o.r, g + o.g, b + o.b, a}; }
  Color fade(float f) const { return {r, g, b, a * f}; }
};
inline float mix(float from, float to, float share) { return from + (to - from) * share; }
inline float clamp01(float x) { return x < 0 ? 0 : x > 1 ? 1 : x; }
// 0 below low, 1 above high, a soft step between.
inline float step(float low, float high, float x) {
  const float t = clamp01((x - low) / (high - low));
  return t * t * (3 - 2 * t);
}
inline Color mix(const Color& from, const Color& to, float share) {
  return {mix(from.r, to.r, share), mix(from.g, to.g, share), mix(from.b, to.b, share),
          mix(from.a, to.a, share)};
}
constexpr Color rgb(uint32_t hex, float alpha = 1) {
  return {float(hex >> 16 & 255) / 255, float(hex >> 8 & 255) / 255, float(hex & 255) / 255, alpha};
}

// One number a pixel: a shape, a height, a shade.
class Mask {
 public:
  Mask() = default;
  Mask(int width, int height, float value = 0)
      : width(width), height(height), cells(size_t(width) * height, value) {}
  float& at(int x, int y) { return cells[size_t(y) * width + x]; }
  float at(int x, int y) const { return cells[size_t(y) * width + x]; }
  // Between pixels; the edge goes on outside.
  float soft(float x, float y) const;

  Mask blurred(float radius) const;
  // The distance of each pixel inside the shape to its edge, or of each one outside.
  Mask depth() const;
  Mask distance() const;
  // Wider or narrower by so many pixels.
  Mask grown(float pixels) const;
  Mask shrunk(float pixels) const;
  // Gaps narrower than twice the radius are filled.
  Mask closed(float radius) const;
  Mask inverted() const;
  Mask moved(float x, float y) const;
  Mask times(const Mask& other) const;
  Mask made(const std::function<float(int, int, float)>& change) const;

  int width = 0, height = 0;
  std::vector<float> cells;
};

// Colours with coverage; kept multiplied by it.
class Picture {
 public:
  Picture() = default;
  Picture(int width, int height, Color color = {0, 0, 0, 0});
  Color& raw(int x, int y) { return pixels[size_t(y) * width + x]; }
  const Color& raw(int x, int y) const { return pixels[size_t(y) * width + x]; }
  Color at(int x, int y) const;  // as seen, not multiplied
  Color soft(float x, float y) const;

  using Paint = std::function<Color(int, int)>;
  // Each pixel's colour in turn.
  void fill(const Paint& paint);
  // Paints over what is there, as far as the mask reaches.
  void lay(const Mask& mask, Color color);
  void lay(const Mask& mask, const Paint& paint);
  void lay(const Picture& over, int x = 0, int y = 0, float alpha = 1);
  // Adds light; what is covered stays covered as it was unless spread is asked for.
  void glow(const Mask& mask, Color color, bool spread = false);
  // Darkens or tints what is there.
  void shade(const std::function<Color(int, int, Color)>& change);
  void cut(const Mask& mask);

  Picture resized(int width, int height) const;
  Picture part(int x, int y, int width, int height) const;
  Picture mirrored() const;
  Picture rolled(int x, int y) const;
  Picture blurred(float radius) const;
  Mask cover() const;

  int width = 0, height = 0;
  std::vector<Color> pixels;
};

// What Cairo paints, as a shape. The pen starts in pixels, one wide, round, opaque.
Mask drawn(int width, int height, const std::function<void(cairo_t*)>& draw);
void box(cairo_t* pen, double x, double y, double width, double height);
// The outline alone, to be filled or stroked.
void roundBox(cairo_t* pen, double x, double y, double width, double height, double radius);

// Written by the ending of the name: .png keeps every value, .jpg is smaller and has no coverage.
void save(const Picture& picture, const std::string& path);

}  // namespace pictures
