#pragma once

#include <cstdint>
#include <string>
#include <utility>
#include <vector>

namespace vastel {

// A stream of random numbers (xoshiro256**), the same on every machine and compiler for the same seed.
// Content that must come out the same each time draws from a stream of its own: Random(seed).
class Random {
 public:
  explicit Random(uint64_t seed = 1) { setSeed(seed); }
  void setSeed(uint64_t seed);

  uint64_t next();
  // A whole number from 1 to n, or from a to b, each as likely; the lower bound when the range is empty.
  int64_t draw(int64_t n) { return draw(1, n); }
  int64_t draw(int64_t a, int64_t b);
  // From 0 to below 1.
  double share() { return static_cast<double>(next() >> 11) * 0x1.0p-53; }
  bool chance(double probability) { return share() < probability; }
  // Whether something of that chance happens, by one draw among so many steps: 0 never does, 1 always.
  bool roll(double likelihood, int steps = 1000) {
    return static_cast<double>(draw(steps)) / steps <= likelihood;
  }
  // One of a list that holds some.
  template <class T>
  const T& pick(const std::vector<T>& list) {
    return list[static_cast<size_t>(draw(static_cast<int64_t>(list.size()))) - 1];
  }

  template <class T>
  void shuffle(std::vector<T>& list) {
    for (size_t left = list.size(); left > 1; --left)
      std::swap(list[left - 1], list[static_cast<size_t>(draw(static_cast<int64_t>(left))) - 1]);
  }

 private:
  uint64_t state_[4];
};

// The streams of a run. Each has its own purpose, so that a picture's flicker never changes what is found in
// a house, and a forecast never uses up a draw of the rules.
namespace chance {
extern Random rules, looks, forecasts;
// Starts all three anew: from something that nobody can guess when the game starts, from a number in tests.
void setSeed(uint64_t seed);
}  // namespace chance

}  // namespace vastel
