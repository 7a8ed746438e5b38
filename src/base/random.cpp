/*
 * Seeds and steps the xoshiro256** generator, draws unbiased whole numbers from it, and starts the
 * three shared streams from successive outputs of one temporary stream.
 */
#include "base/random.h"

#include <bit>

namespace vastel {

Random chance::rules(1), chance::looks(2), chance::forecasts(3);

void Random::setSeed(uint64_t seed) {
  // SplitMix64 spreads any seed, 0 included, over the whole state.
  for (uint64_t& word : state_) {
    seed += 0x9E3779B97F4A7C15u;
    uint64_t mixed = (seed ^ (seed >> 30)) * 0xBF58476D1CE4E5B9u;
    mixed = (mixed ^ (mixed >> 27)) * 0x94D049BB133111EBu;
    word = mixed ^ (mixed >> 31);
  }
}

uint64_t Random::next() {
  const uint64_t result = std::rotl(state_[1] * 5, 7) * 9;
  const uint64_t shifted = state_[1] << 17;
  state_[2] ^= state_[0];
  state_[3] ^= state_[1];
  state_[1] ^= state_[2];
  state_[0] ^= state_[3];
  state_[2] ^= shifted;
  state_[3] = std::rotl(state_[3], 45);
  return result;
}

int64_t Random::draw(int64_t a, int64_t b) {
  if (b <= a) return a;
  // Unsigned arithmetic keeps the difference defined over the whole signed range; only the full
  // range of 2^64 values wraps count to 0.
  const uint64_t count = static_cast<uint64_t>(b) - static_cast<uint64_t>(a) + 1;
  if (count == 0) return static_cast<int64_t>(next());
  // Numbers below the remainder would come up once too often.
  const uint64_t remainder = (0 - count) % count;
  // For a count of 3 the remainder is 1: only the number 0 is drawn again.
  uint64_t number = next();
  while (number < remainder) number = next();
  return static_cast<int64_t>(static_cast<uint64_t>(a) + number % count);
}

void chance::setSeed(uint64_t seed) {
  Random seeds(seed);
  rules.setSeed(seeds.next());
  looks.setSeed(seeds.next());
  forecasts.setSeed(seeds.next());
}

}  // namespace vastel
