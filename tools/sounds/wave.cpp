/*
 * Mixes, measures, levels, and reads and writes stereo sound, with libebur128 for loudness and
 * libsndfile for files. A Meter is fed in short pieces and gives either the loudness of the whole
 * or that of the loudest moment. Level goes round between measuring, amplifying and holding the
 * peaks until the loudness is met. A loop is treated as a ring: what is added past its end comes
 * in at the start, and filter, peaks and meter are carried over the seam.
 */
#include "wave.h"

#include <ebur128.h>
#include <sndfile.h>

#include <algorithm>
#include <array>
#include <cmath>
#include <filesystem>
#include <memory>
#include <numbers>
#include <stdexcept>
#include <utility>

namespace sounds {

namespace {

constexpr double kHighestPeak = -1;  // decibels: a lossy coder overshoots
constexpr double kMostHeld = 9;      // decibels by which a peak is turned down at most

// A twentieth of a second. Eight pieces make the 400 milliseconds of a loudness moment, on which
// Meter::hear counts.
constexpr size_t kPiece = kRate / 20;  // frames

// Calls with piece after piece of a wave, left and right in turn.
template <class Hear>
void inPieces(const Wave& wave, size_t size, Hear hear) {
  std::array<float, 2 * kPiece> both;
  for (size_t from = 0; from < size; from += kPiece) {
    const size_t frames = std::min(kPiece, size - from);
    for (size_t i = 0; i < frames; ++i)
      both[2 * i] = wave.left[from + i], both[2 * i + 1] = wave.right[from + i];
    hear(both.data(), frames);
  }
}

// The bend in the line over the seam, against the greatest bends elsewhere.
double seamOf(const Mono& side) {
  const size_t size = side.size();
  if (size < 8) return 0;
  // The second difference: 0 on a straight line, large at a click. The index goes round, so the
  // last two places reach over the seam.
  auto bend = [&](size_t at) {
    return std::abs(side[at % size] - 2 * side[(at + 1) % size] + side[(at + 2) % size]);
  };
  std::vector<float> bends(size - 2);
  for (size_t i = 0; i < bends.size(); ++i) bends[i] = bend(i);
  // The measure is the bend that a thousandth of the others exceed, so a few clicks elsewhere do
  // not hide a bad seam. A result of 1 means the seam is as sharp as that. The floor below keeps
  // silence from dividing by zero.
  const auto high = bends.begin() + static_cast<ptrdiff_t>(bends.size() * 0.999);
  std::nth_element(bends.begin(), high, bends.end());
  return std::max(bend(size - 2), bend(size - 1)) / std::max(*high, 1e-5f);
}

void amplify(Wave& wave, float gain) {
  for (Mono* side : {&wave.left, &wave.right})
    for (float& sample : *side) sample *= gain;
}

// Turns the sound down around each peak that is too high: quickly before it, slowly after it.
void holdPeaks(Wave& wave) {
  // The most that the gain may change in one frame. A peak that needs half the gain is approached
  // over 0.75 milliseconds and left over 30.
  constexpr float kYield = 1 / (0.0015f * kRate), kRecover = 1 / (0.06f * kRate);
  const float highest = ratio(kHighestPeak);
  const size_t size = wave.size(),
               rounds = wave.isLoop ? 2 : 1;  // round a ring the end comes before the start
  Mono gains(size);
  // Both sides share one gain, taken from the louder, so the sound does not shift to one side at a
  // peak.
  for (size_t i = 0; i < size; ++i)
    gains[i] = std::min(1.0f, highest / std::max({std::abs(wave.left[i]), std::abs(wave.right[i]), 1e-6f}));
  float gain = 1;
  // Forwards limits how fast the gain recovers after a peak, backwards how early it must yield
  // before one. Both passes only lower gains, so no peak gets past the limit.
  for (size_t i = 0; i < rounds * size; ++i)
    gain = gains[i % size] = std::min(gains[i % size], gain + kRecover);
  gain = 1;
  for (size_t i = rounds * size; i-- > 0;) gain = gains[i % size] = std::min(gains[i % size], gain + kYield);
  for (size_t i = 0; i < size; ++i) wave.left[i] *= gains[i], wave.right[i] *= gains[i];
}

}  // namespace

// Keeps the power the same wherever the sound is placed: the middle gives each side 1, the far
// left gives 1.414 and 0. Outside a loop, what runs past the end is dropped.
void Wave::add(const Mono& sound, size_t from, float gain, double pan) {
  const double angle = (pan + 1) * std::numbers::pi / 4;
  const float toLeft = gain * static_cast<float>(std::cos(angle) * std::numbers::sqrt2);
  const float toRight = gain * static_cast<float>(std::sin(angle) * std::numbers::sqrt2);
  for (size_t i = 0; i < sound.size(); ++i) {
    size_t at = from + i;
    if (at >= size()) {
      if (!isLoop) return;
      at %= size();
    }
    left[at] += sound[i] * toLeft;
    right[at] += sound[i] * toRight;
  }
}

struct Meter::State {
  explicit State(int mode) : state(ebur128_init(2, kRate, mode)) {}
  ~State() { ebur128_destroy(&state); }
  ebur128_state* state;
};

// The library is asked for the loudness of the whole or for moments, not both, so middle needs a
// meter made with false.
Meter::Meter(bool isWhole)
    : state_(new State(isWhole ? EBUR128_MODE_I : EBUR128_MODE_M)), isWhole_(isWhole) {}
Meter::~Meter() = default;

void Meter::hear(const float* both, size_t frames) {
  ebur128_add_frames_float(state_->state, both, frames);
  for (size_t i = 0; i < 2 * frames; ++i) peak_ = std::max(peak_, std::abs(both[i]));
  if (isWhole_) return;
  // One moment is noted for each call, so the size of the pieces decides how closely the moments
  // follow each other.
  ebur128_loudness_momentary(state_->state, &moments_.emplace_back());
}

void Meter::hear(const Wave& wave) {
  const auto listen = [this](const float* both, size_t frames) { hear(both, frames); };
  inPieces(wave, wave.size(), listen);
  // A moment is 400 milliseconds long. After a loop comes its beginning, after all else silence.
  if (!isWhole_ && wave.isLoop) return inPieces(wave, std::min(wave.size(), 8 * kPiece), listen);
  // Silence lets the last sound pass right through the moment's window, so a short sound is also
  // heard with nothing after it.
  const std::array<float, 2 * kPiece> silence{};
  for (int i = 0; !isWhole_ && i < 8; ++i) hear(silence.data(), kPiece);
}

// Silence can measure as minus infinity; -70 is the least that is given, so that callers can go on
// calculating.
double Meter::loudness() const {
  double loudness = -70;
  if (isWhole_) ebur128_loudness_global(state_->state, &loudness);
  for (const double moment : moments_) loudness = std::max(loudness, moment);
  return std::max(loudness, -70.0);
}

double Meter::middle() const {
  // A copy, since finding the middle changes the order. At least one moment must have been heard.
  std::vector<double> moments = moments_;
  const auto middle = moments.begin() + static_cast<ptrdiff_t>(moments.size() / 2);
  std::nth_element(moments.begin(), middle, moments.end());
  return *middle;
}

// Takes out a constant offset: each frame keeps 0.997 of the last output, so after 1000 frames
// some 5 per cent of it is left.
void centre(Wave& wave) {
  constexpr double kHold = 0.997;  // some 20 hertz
  const size_t size = wave.size(), before = wave.isLoop ? std::min<size_t>(size, kRate) : 0;
  for (Mono* side : {&wave.left, &wave.right}) {
    double last = 0, out = 0;
    auto step = [&](double in) { return out = in - std::exchange(last, in) + kHold * out; };
    // A ring runs its last second through the filter first, while those samples are still
    // unchanged. The start then follows from the end, and no step appears at the seam.
    for (size_t i = size - before; i < size; ++i) step((*side)[i]);
    for (float& sample : *side) sample = static_cast<float>(step(sample));
  }
}

void level(Wave& wave, double loudness, bool isWhole) {
  // Holding the peaks takes some loudness, which the next round gives back.
  for (int round = 0; round < 4; ++round) {
    // A new meter each round, because a meter adds up all that it has heard.
    Meter meter(isWhole);
    meter.hear(wave);
    const double missing = loudness - meter.loudness();
    // The first round also turns down what is too loud. Later ones stop when less than 0.3 is
    // missing.
    if (round > 0 && missing < 0.3) return;
    // The peak may rise to 8 decibels at most, which holdPeaks then turns down by 9. With a peak
    // of -6 and 20 missing, the gain is 14.
    amplify(wave, ratio(std::min(missing, kHighestPeak + kMostHeld - meter.peak())));
    // The peak is that from before the gain. If all that was missing fits below the limit, nothing
    // has to be held and the level is exact.
    if (meter.peak() + missing <= kHighestPeak) return;
    holdPeaks(wave);
  }
}

double seam(const Wave& wave) { return std::max(seamOf(wave.left), seamOf(wave.right)); }

// Moves the seam of a ring to its quietest place, where a cut is least heard; the order round the
// ring stays the same. The search ends at the first place that is calm enough.
void turnToCalm(Wave& wave) {
  const size_t size = wave.size();
  // The cut falls between two frames, so both must be quiet.
  auto unrest = [&](size_t at) {
    const size_t before = (at + size - 1) % size;
    return std::max(std::abs(wave.left[at]) + std::abs(wave.left[before]),
                    std::abs(wave.right[at]) + std::abs(wave.right[before]));
  };
  constexpr float kCalm = 0.0005f;
  size_t calmest = 0;
  for (size_t at = 1; at < size && unrest(calmest) > kCalm; ++at)
    if (unrest(at) < unrest(calmest)) calmest = at;
  for (Mono* side : {&wave.left, &wave.right})
    std::rotate(side->begin(), side->begin() + static_cast<ptrdiff_t>(calmest), side->end());
}

void save(const Wave& wave, const std::string& path) {
  const bool isOgg = path.ends_with(".ogg");
  SF_INFO info{};
  info.samplerate = kRate;
  info.channels = 2;
  info.format = isOgg ? SF_FORMAT_OGG | SF_FORMAT_VORBIS : SF_FORMAT_MPEG | SF_FORMAT_MPEG_LAYER_III;
  // Written beside the target and renamed when complete, so a failed write leaves an earlier file
  // as it was.
  const std::filesystem::path target(path), aside(path + ".part");
  std::filesystem::create_directories(target.parent_path());
  SNDFILE* file = sf_open(aside.c_str(), SFM_WRITE, &info);
  if (!file) throw std::runtime_error(path + ": " + sf_strerror(nullptr));
  // For libsndfile 0 is the best quality and 1 the smallest file.
  double compression = isOgg ? 0.7 : 0.6;
  sf_command(file, SFC_SET_COMPRESSION_LEVEL, &compression, sizeof compression);
  int mode = SF_BITRATE_MODE_VARIABLE;
  if (!isOgg) sf_command(file, SFC_SET_BITRATE_MODE, &mode, sizeof mode);
  sf_count_t written = 0;
  inPieces(wave, wave.size(), [&](const float* both, size_t frames) {
    written += sf_writef_float(file, both, static_cast<sf_count_t>(frames));
  });
  sf_close(file);
  if (written != static_cast<sf_count_t>(wave.size()))
    throw std::runtime_error(path + ": could not be written");
  std::filesystem::rename(aside, target);
}

Wave load(const std::string& path) {
  SF_INFO info{};
  const std::unique_ptr<SNDFILE, decltype(&sf_close)> file(sf_open(path.c_str(), SFM_READ, &info), sf_close);
  if (!file || info.channels != 2) throw std::runtime_error(path + ": cannot be read");
  std::vector<float> both(static_cast<size_t>(info.frames) * 2);
  // The file may hold fewer frames than its header promises, so the wave gets the length that was
  // really read.
  const sf_count_t frames = sf_readf_float(file.get(), both.data(), info.frames);
  Wave wave;
  wave.resize(static_cast<size_t>(std::max<sf_count_t>(frames, 0)));
  for (size_t i = 0; i < wave.size(); ++i) wave.left[i] = both[2 * i], wave.right[i] = both[2 * i + 1];
  return wave;
}

}  // namespace sounds
