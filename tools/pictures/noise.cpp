#include "noise.h"

#include <algorithm>
#include <cmath>

namespace pictures {

uint32_t hash(int x, int y, uint32_t seed) {
  uint32_t h =
      static_cast<uint32_t>(x) * 0x9E3779B1u ^ static_cast<uint32_t>(y) * 0x85EBCA77u ^ seed * 0xC2B2AE3Du;
  h = (h ^ (h >> 15)) * 0x2C1B3C6Du;
  h = (h ^ (h >> 12)) * 0x297A2D39u;
  return h ^ (h >> 15);
}

namespace {

int wrap(int at, int period) {
  if (period <= 0) return at;
  if (at >= 0 && at < period) return at;
  const int rest = at % period;
  return rest < 0 ? rest + period : rest;
}

// The slope of the noise at a grid point, applied to the way from there.
float slope(uint32_t h, float x, float y) {
  static constexpr float kTurns[8][2] = {{1, 0},     {-1, 0},     {0, 1},      {0, -1},
                                         {.7f, .7f}, {-.7f, .7f}, {.7f, -.7f}, {-.7f, -.7f}};
  const float* turn = kTurns[h & 7];
  return turn[0] * x + turn[1] * y;
}

float ease(float t) { return t * t * t * (t * (t * 6 - 15) + 10); }
float mix(float a, float b, float t) { return a + (b - a) * t; }

}  // namespace

float Noise::at(float x, float y) const {
  const float fx = std::floor(x), fy = std::floor(y);
  const int x0 = wrap(static_cast<int>(fx), periodX), y0 = wrap(static_cast<int>(fy), periodY);
  const int x1 = wrap(x0 + 1, periodX), y1 = wrap(y0 + 1, periodY);
  const float dx = x - fx, dy = y - fy;
  const float top = mix(slope(hash(x0, y0, seed), dx, dy), slope(hash(x1, y0, seed), dx - 1, dy), ease(dx));
  const float low =
      mix(slope(hash(x0, y1, seed), dx, dy - 1), slope(hash(x1, y1, seed), dx - 1, dy - 1), ease(dx));
  return std::clamp(mix(top, low, ease(dy)) * 1.6f, -1.f, 1.f);
}

float Noise::clouds(float x, float y, int layers, float share) const {
  float sum = 0, weight = 1, all = 0;
  Noise layer = *this;
  for (int i = 0; i < layers; ++i) {
    sum += layer.at(x, y) * weight;
    all += weight;
    weight *= share;
    x *= 2, y *= 2;
    layer.periodX *= 2, layer.periodY *= 2, layer.seed += 101;
  }
  return sum / all;
}

float Noise::ridges(float x, float y, int layers) const {
  float sum = 0, weight = 1, all = 0;
  Noise layer = *this;
  for (int i = 0; i < layers; ++i) {
    const float fold = 1 - std::fabs(layer.at(x, y));
    sum += fold * fold * weight;
    all += weight;
    weight *= 0.5f;
    x *= 2, y *= 2;
    layer.periodX *= 2, layer.periodY *= 2, layer.seed += 101;
  }
  return sum / all;
}

Noise::Cell Noise::cells(float x, float y) const {
  const int cx = static_cast<int>(std::floor(x)), cy = static_cast<int>(std::floor(y));
  float nearest = 9, second = 9;
  uint32_t id = 0;
  for (int oy = -1; oy <= 1; ++oy)
    for (int ox = -1; ox <= 1; ++ox) {
      const uint32_t h = hash(wrap(cx + ox, periodX), wrap(cy + oy, periodY), seed);
      const float px = static_cast<float>(cx + ox) + static_cast<float>(h & 0xFFFF) / 65536.f;
      const float py = static_cast<float>(cy + oy) + static_cast<float>(h >> 16) / 65536.f;
      const float away = std::hypot(px - x, py - y);
      if (away < nearest) {
        second = nearest;
        nearest = away;
        id = h;
      } else {
        second = std::min(second, away);
      }
    }
  return {nearest, second - nearest, id};
}

float grain(int x, int y, uint32_t seed) {
  return static_cast<float>(hash(x, y, seed) >> 8) * (2.f / 16777216.f) - 1;
}

uint32_t seedOf(const char* text) {
  uint32_t h = 2166136261u;
  for (; *text; ++text) h = (h ^ static_cast<unsigned char>(*text)) * 16777619u;
  return h;
}

}  // namespace pictures
