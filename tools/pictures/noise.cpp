/*
 * Turns places and seeds into repeatable chance values: smooth noise, layered noise, cells and
 * grain. For a place hash is the one source of chance, so results don't depend on the order of
 * calls. The smooth kinds run through valueAt, which keeps the four slopes it last used for each
 * layer in a table per thread; that saves work without changing a result.
 */
#include "noise.h"

#include <algorithm>
#include <cassert>
#include <climits>
#include <cmath>
#include <iterator>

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
  // With a period of 4, -1 leaves the rest -1 and so becomes 3.
  const int rest = at % period;
  return rest < 0 ? rest + period : rest;
}

using Four = float __attribute__((vector_size(16)));
using FourInts = int __attribute__((vector_size(16)));

// How the noise rises at the four grid points around a place, in the order of reading.
struct Slopes {
  int x = INT_MIN, y = 0;  // the first point
  Four across{}, down{};
};

Slopes slopesAt(int x, int y, const Noise& noise) {
  static constexpr float kTurns[8][2] = {{1, 0},     {-1, 0},     {0, 1},      {0, -1},
                                         {.7f, .7f}, {-.7f, .7f}, {.7f, -.7f}, {-.7f, -.7f}};
  const int x0 = wrap(x, noise.periodX), y0 = wrap(y, noise.periodY);
  // Wrapped once more so that the last cell meets the first: with a period of 4, x0 = 3 has x1 =
  // 0.
  const int x1 = wrap(x0 + 1, noise.periodX), y1 = wrap(y0 + 1, noise.periodY);
  const auto turn = [&](int atX, int atY) { return kTurns[hash(atX, atY, noise.seed) & 7]; };
  const float *a = turn(x0, y0), *b = turn(x1, y0), *c = turn(x0, y1), *d = turn(x1, y1);
  return {x, y, Four{a[0], b[0], c[0], d[0]}, Four{a[1], b[1], c[1], d[1]}};
}

// Who asks for a place mostly asks for its neighbour next, which has the same grid points: each layer keeps
// its last.
constexpr int kLayers = 8;
struct Known {
  Noise noise;
  Slopes layers[kLayers];
};

Slopes* known(const Noise& noise) {
  thread_local Known all[16];  // the country is painted by several threads
  // Noises whose seeds agree modulo 16 push each other out, which costs only new slopes. clouds
  // and ridges must change seed and periods alike from layer to layer, since both fill the same
  // slots for the same noise.
  Known& own = all[noise.seed % std::size(all)];
  if (own.noise != noise) own = {noise, {}};
  return own.layers;
}

// One layer of the noise: all four points at once, as this is a quarter of all work on the pictures.
inline float valueAt(float x, float y, const Noise& noise, Slopes& slopes) {
  const Four at{x, y, x, y};
  FourInts cell = __builtin_convertvector(at, FourInts);
  // -0.3 is cut to 0, which it is less than, and so falls to cell -1, 0.7 of the way across.
  cell += at < __builtin_convertvector(cell, Four);  // -1 where it is so: rounded down
  if (cell[0] != slopes.x || cell[1] != slopes.y) slopes = slopesAt(cell[0], cell[1], noise);
  const Four way = at - __builtin_convertvector(cell, Four);
  const Four ease = way * way * way * (way * (way * 6 - 15) + 10);
  // Each slope times the way from its own point; at a grid point itself the noise is therefore 0.
  const Four rise = slopes.across * (Four{way[0], way[0], way[0], way[0]} - Four{0, 1, 0, 1}) +
                    slopes.down * (Four{way[1], way[1], way[1], way[1]} - Four{0, 0, 1, 1});
  const float top = rise[0] + (rise[1] - rise[0]) * ease[0], low = rise[2] + (rise[3] - rise[2]) * ease[0];
  return std::clamp((top + (low - top) * ease[1]) * 1.6f, -1.f, 1.f);
}

}  // namespace

float Noise::at(float x, float y) const { return valueAt(x, y, *this, *known(*this)); }

float Noise::clouds(float x, float y, int layers, float share) const {
  float sum = 0, weight = 1, all = 0;
  Noise layer = *this;
  Slopes* const slopes = known(*this);
  assert(layers <= kLayers);
  for (int i = 0; i < layers; ++i) {
    sum += valueAt(x, y, layer, slopes[i]) * weight;
    all += weight;
    weight *= share;
    x *= 2, y *= 2;
    // The periods grow with x and y, so all layers repeat at the same place: 4 units of the first
    // are 8 of the second.
    layer.periodX *= 2, layer.periodY *= 2, layer.seed += 101;
  }
  return sum / all;
}

float Noise::ridges(float x, float y, int layers) const {
  float sum = 0, weight = 1, all = 0;
  Noise layer = *this;
  Slopes* const slopes = known(*this);
  assert(layers <= kLayers);
  for (int i = 0; i < layers; ++i) {
    // Highest where the noise crosses 0, which draws the crest; a value of 0.5 adds only 0.25 of
    // the weight.
    const float fold = 1 - std::fabs(valueAt(x, y, layer, slopes[i]));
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
      // The hash is of the wrapped cell but the point stands in the unwrapped one, so distances
      // stay right across the seam.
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
  // 24 bits fit a float exactly; the highest gives just under 1.
  return static_cast<float>(hash(x, y, seed) >> 8) * (2.f / 16777216.f) - 1;
}

uint32_t seedOf(const char* text) {
  uint32_t h = 2166136261u;
  for (; *text; ++text) h = (h ^ static_cast<unsigned char>(*text)) * 16777619u;
  return h;
}

}  // namespace pictures
