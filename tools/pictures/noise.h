#pragma once

#include <cstdint>

// Seeded noise and chance for pictures: the same numbers on every machine.
namespace pictures {

// A stream of numbers that depends on its seed alone.
class Dice {
 public:
  explicit Dice(uint32_t seed) : state_(seed * 2654435761u + 0x9E3779B9u) {}
  uint32_t next() {
    state_ += 0x9E3779B9u;
    uint32_t x = state_;
    x = (x ^ (x >> 16)) * 0x85EBCA6Bu;
    x = (x ^ (x >> 13)) * 0xC2B2AE35u;
    return x ^ (x >> 16);
  }
  float unit() { return static_cast<float>(next() >> 8) * (1.f / 16777216.f); }
  float between(float low, float high) { return low + (high - low) * unit(); }
  int whole(int low, int high) {
    return low + static_cast<int>(next() % static_cast<uint32_t>(high - low + 1));
  }
  bool chance(float share) { return unit() < share; }

 private:
  uint32_t state_;
};

// Smooth noise from -1 to 1 with one bump a unit. With a period it repeats after that many units.
struct Noise {
  uint32_t seed = 1;
  int periodX = 0, periodY = 0;

  bool operator==(const Noise&) const = default;
  float at(float x, float y) const;
  // Several layers, each twice as fine and half as strong (or by another share): clouds, stains, relief.
  float clouds(float x, float y, int layers, float share = 0.5f) const;
  // As clouds, folded into sharp crests: mountains, cracks, torn edges.
  float ridges(float x, float y, int layers) const;
  // Distance to the nearest of one point a unit, 0 to about 1; the second is the distance to the border
  // between two cells.
  struct Cell {
    float centre, border;
    uint32_t id;
  };
  Cell cells(float x, float y) const;
};

// The same number for the same place: chance that doesn't depend on what was drawn before.
uint32_t hash(int x, int y, uint32_t seed);

// Evenly spread grain from -1 to 1 for every pixel.
float grain(int x, int y, uint32_t seed);

uint32_t seedOf(const char* text);

}  // namespace pictures
