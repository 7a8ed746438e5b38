#pragma once

#include <algorithm>
#include <cmath>
#include <cstddef>
#include <memory>
#include <numbers>
#include <string>
#include <vector>

namespace sounds {

constexpr int kRate = 44100;  // samples a second
inline size_t samples(double seconds) {
  return seconds <= 0 ? 0 : static_cast<size_t>(seconds * kRate + 0.5);
}
inline float ratio(double decibels) { return static_cast<float>(std::pow(10.0, decibels / 20)); }

using Mono = std::vector<float>;

// A filter of the second order that stays calm while its frequency moves.
struct Filter {
  enum Kind { low, high, band };
  void tune(double frequency, double sharpness) {
    g = std::tan(std::numbers::pi * std::clamp(frequency, 10.0, kRate * 0.45) / kRate);
    k = 1 / sharpness;
    a = 1 / (1 + g * (g + k));
  }
  double step(double in, Kind kind) {
    const double over = in - second, mid = a * (first + g * over), bottom = second + g * mid;
    first = 2 * mid - first;
    second = 2 * bottom - second;
    return kind == low ? bottom : kind == band ? k * mid : in - k * mid - bottom;
  }
  double g = 0, k = 1, a = 1, first = 0, second = 0;
};

// A stereo recording in memory. A loop is a ring: what runs past its end goes on at its beginning.
struct Wave {
  explicit Wave(double seconds = 0, bool isLoop = false)
      : left(samples(seconds)), right(left.size()), isLoop(isLoop) {}

  size_t size() const { return left.size(); }
  double seconds() const { return static_cast<double>(left.size()) / kRate; }
  void resize(size_t size) { left.resize(size), right.resize(size); }
  // Mixes a sound in from that sample on; pan runs from -1, left, to 1, right.
  void add(const Mono& sound, size_t from, float gain, double pan);

  Mono left, right;
  bool isLoop;
};

// Measures how loud a sound is while it goes by: music as a whole, an effect by its loudest moment.
class Meter {
 public:
  explicit Meter(bool isWhole);
  ~Meter();
  Meter(const Meter&) = delete;
  void hear(const float* both, size_t frames);  // left and right in turn
  void hear(const Wave& wave);
  double loudness() const;  // LUFS
  double middle() const;    // LUFS; half of an effect's moments are louder
  double peak() const { return 20 * std::log10(std::max(peak_, 1e-6f)); }  // decibels below full scale

 private:
  struct State;
  std::unique_ptr<State> state_;
  bool isWhole_;
  std::vector<double> moments_;  // LUFS
  float peak_ = 0;
};

// Takes away what lies below all hearing: a line off its middle clicks where a sound begins and ends.
void centre(Wave& wave);

// Brings a sound to that loudness and holds back the peaks that this would make too high.
void level(Wave& wave, double loudness, bool isWhole);

// How far the jump from the last sample of a loop to its first stands out among all others; below 3 nobody
// hears it.
double seam(const Wave& wave);

// Begins a loop where both sides are nearly still, as a coder cannot know what came before the first sample.
void turnToCalm(Wave& wave);

// Writes Ogg Vorbis or MP3, as the name ends; reads either. Both throw with the reason.
void save(const Wave& wave, const std::string& path);
Wave load(const std::string& path);

}  // namespace sounds
