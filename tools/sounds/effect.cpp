/*
 * Plays an Effect as a stereo Wave. For each layer add makes strokes, where sourceOf gives the raw
 * sound, colour filters and swells it and envelope fades it, and mixes them into the wave; a layer
 * that lasts through a loop goes through around instead. The room and the last fade come after all
 * layers. Random numbers come from a seeded Chance handed along by reference, so one draw more or
 * less, or in another order, changes whatever is drawn after it.
 */
#include "effect.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <complex>
#include <map>
#include <numbers>
#include <numeric>
#include <stdexcept>

#include "orchestra.h"

namespace sounds {

using vastel::Value;

namespace {

constexpr double kTurn = 2 * std::numbers::pi;
constexpr size_t kControl = 32;    // samples between two looks at what moves slowly
constexpr double kDied = 6.9;      // e to the minus that is 60 decibels down
constexpr double kHighest = 8000;  // Hz of white noise

// Chance that is the same in every run.
class Chance {
 public:
  // A state of 0 would stay 0 for good, so a number is added that keeps seed 0 going. The first
  // two results are thrown away, as seeds that lie close together start out alike.
  explicit Chance(uint64_t seed) : state_(seed * 0x9E3779B97F4A7C15u + 0x1234567) { next(), next(); }
  double next() {  // 0 to 1
    state_ ^= state_ << 13, state_ ^= state_ >> 7, state_ ^= state_ << 17;
    // The upper 53 bits fill a double exactly, so the result can be 0 but never 1.
    return static_cast<double>(state_ >> 11) * 0x1p-53;
  }
  double around(double spread) { return (next() * 2 - 1) * spread; }

 private:
  uint64_t state_;
};

// A slow random movement between 0 and 1 that ends where it began.
class Drift {
 public:
  // At least two points, however short the sound or low the rate. Each takes one draw, so the
  // length of a sound also decides which numbers are left for later.
  Drift(double rate, double seconds, Chance& chance)
      : points_(std::max<size_t>(2, static_cast<size_t>(rate * seconds + 0.5))), seconds_(seconds) {
    for (double& point : points_) point = chance.next();
  }
  double at(double seconds) const {
    // With 4 points over 2 seconds, 1.75 seconds is place 3.5, halfway between the last point and
    // the first again. The smoothing makes the movement flat at each point, so that it has no
    // corners.
    const double place = seconds / seconds_ * static_cast<double>(points_.size());
    const size_t first = static_cast<size_t>(place);
    const double part = place - std::floor(place), smooth = part * part * (3 - 2 * part);
    return std::lerp(points_[first % points_.size()], points_[(first + 1) % points_.size()], smooth);
  }

 private:
  std::vector<double> points_;
  double seconds_;
};

// Runs over a sound from its start; over a ring it first hears the end, so that both meet.
template <class Step>
void pass(Mono& sound, bool isRing, Step step) {
  // Up to two seconds of the end go through the step and its results are dropped; only the state
  // it keeps matters. So a step must hold its state outside itself, by reference.
  if (isRing)
    for (size_t i = sound.size() - std::min<size_t>(sound.size(), 2 * kRate); i < sound.size(); ++i)
      step(sound[i], i);
  for (size_t i = 0; i < sound.size(); ++i) sound[i] = step(sound[i], i);
}

Mono noise(const std::string& colour, size_t size, bool isRing, Chance& chance) {
  Mono sound(size);
  for (float& sample : sound) sample = static_cast<float>(chance.around(1));
  if (colour == "white") {
    // Nothing in the open air hisses higher.
    std::array<Filter, 2> air;
    air[0].tune(kHighest, 0.54), air[1].tune(kHighest, 1.31);
    pass(sound, isRing, [&](float in, size_t) {
      return static_cast<float>(air[1].step(air[0].step(in, Filter::low), Filter::low));
    });
  } else if (colour == "brown") {
    double sum = 0;
    // The sum forgets a little at each sample; without that it would stray ever further from zero.
    pass(sound, isRing, [&](float in, size_t) { return static_cast<float>((sum = sum * 0.995 + in * 0.1)); });
  } else if (colour == "pink") {
    // Three sums with long, middle and short memory together fall off about as pink noise does,
    // between white and brown.
    double slow = 0, middle = 0, quick = 0;
    pass(sound, isRing, [&](float in, size_t) {
      slow = 0.99765 * slow + in * 0.0990460;
      middle = 0.96300 * middle + in * 0.2965164;
      quick = 0.57000 * quick + in * 1.0526913;
      return static_cast<float>((slow + middle + quick + in * 0.1848) * 0.3);
    });
  }
  return sound;
}

// The phase of a wave at every sample, in turns; round a ring it makes whole turns.
std::vector<double> turns(const Layer& layer, size_t size, bool isRing, double tune, Chance& chance) {
  const double seconds = static_cast<double>(size) / kRate;
  const Drift stray(std::max(3.0, 1 / seconds), seconds, chance), quiver(17, seconds, chance);
  std::vector<double> phase(size);
  double sum = 0;
  for (size_t i = 0; i < size; ++i) {
    const double time = static_cast<double>(i) / kRate;
    // The two drifts together run from 0 to 2, less 1, so a wander of 0.1 keeps the pitch within a
    // tenth of its curve.
    const double strays = 1 + layer.wander * (stray.at(time) * 1.4 + quiver.at(time) * 0.6 - 1);
    phase[i] = sum;
    sum += layer.pitch.at(time) * tune * strays / kRate;
  }
  // A sum of 440.3 turns is shrunk to 440, so that the end meets the start. Below one turn it is
  // left alone, as rounding could make it 0 and stop the wave.
  if (isRing && sum >= 1)
    for (double& turn : phase) turn *= std::round(sum) / sum;
  return phase;
}

double waveAt(const std::string& kind, double turn) {
  const double part = turn - std::floor(turn);
  if (kind == "sine") return std::sin(part * kTurn);
  if (kind == "triangle") return 4 * std::abs(part - 0.5) - 1;
  // The corners of the others are softened, as sharp ones would ring false at this rate.
  const double soft = std::tanh(std::sin(part * kTurn) * 6);
  // The saw falls from 1 to -1 and is drawn to zero within a fortieth of a turn on both sides of
  // its jump. Any kind not named above ends here.
  return kind == "square" ? soft : (1 - 2 * part) * std::min(1.0, std::min(part, 1 - part) * 40);
}

// The three lowest resonances of a throat for each vowel.
const std::map<char, std::array<double, 3>> kVowels = {
    {'a', {730, 1090, 2440}}, {'e', {530, 1840, 2480}}, {'i', {270, 2290, 3010}},
    {'o', {570, 840, 2410}},  {'u', {300, 870, 2240}},  {'m', {250, 1000, 2100}},
};

Mono voice(const Layer& layer, size_t size, bool isRing, double tune, Chance& chance) {
  // These must be the first draws from chance: overtone calls turns with a copy of it and counts
  // on getting the same phases.
  const std::vector<double> phase = turns(layer, size, isRing, tune, chance);
  const double seconds = static_cast<double>(size) / kRate;
  const Drift growl(45, seconds, chance);
  std::array<Filter, 3> throat;
  const Mono air = noise("pink", size, isRing, chance);
  Mono sound(size);
  for (size_t i = 0; i < size; ++i) {
    // The pulse peaks at about 1 when 0.4 of the turn is done, is back at 0 at 0.6 and rests at
    // -0.3 until the next turn.
    const double part = phase[i] - std::floor(phase[i]);
    const double folds =
        part < 0.6 ? part * part * (0.6 - part) * 31 : -0.3;    // they open slowly and close at once
    const double half = std::sin(phase[i] * std::numbers::pi);  // every second turn is weaker
    const double rough =
        1 - layer.rough * (0.5 * half * half + 0.5 * growl.at(static_cast<double>(i) / kRate));
    // Breath is loudest while the folds are open, but never falls below 0.4 of its strength.
    sound[i] = static_cast<float>(folds * rough + air[i] * layer.breath * (0.4 + std::max(folds, 0.0)));
  }
  const double mouth = 1 - std::exp(-kTurn * 4000 / kRate);
  double deep = 0;
  pass(sound, isRing, [&](float in, size_t i) {
    if (i % kControl == 0) {
      // The vowels are spread evenly over the sound: for "aou" the middle is a pure 'o', and a
      // single vowel holds throughout. There must be at least one, and a letter without an entry
      // in kVowels throws.
      const double place =
          static_cast<double>(i) / static_cast<double>(size) * static_cast<double>(layer.vowels.size() - 1);
      const size_t first = static_cast<size_t>(place), second = std::min(first + 1, layer.vowels.size() - 1);
      const double tone = layer.pitch.at(static_cast<double>(i) / kRate) * tune;
      // Who sings high opens the mouth: the lowest resonance never lies below the tone. Nor is one so narrow
      // that it lets a single overtone through, or the voice would whistle.
      double lowest = tone;
      for (size_t k = 0; k < 3; ++k) {
        const double vowel = std::lerp(kVowels.at(layer.vowels[first])[k],
                                       kVowels.at(layer.vowels[second])[k], place - std::floor(place));
        // The floor is the tone, then 1.8 and 3.24 times it. For a 'u' sung at 500 Hz with size 1
        // this gives 500, 900 and 2240 instead of 300, 870 and 2240.
        const double resonance = std::max(vowel / layer.size, lowest);
        throat[k].tune(resonance, std::clamp(resonance / tone / 1.2, 1.0, 7 + 2 * static_cast<double>(k)));
        lowest *= 1.8;
      }
    }
    constexpr double kStrength[] = {1, 0.7, 0.35};
    double out = 0.03 * in;
    for (size_t k = 0; k < 3; ++k) out += kStrength[k] * throat[k].step(in, Filter::band);
    // A mouth sends high tones further than low ones, up to where it is wider than their waves.
    deep += (out - deep) * mouth;
    return static_cast<float>((out - deep) * 4);
  });
  return sound;
}

// How a struck body answers: its tones above the lowest, how long that one rings, how much sooner the high
// ones die.
struct Body {
  // Factors on the layer's pitch. They must rise, as struck stops at the first one that is too
  // high.
  std::vector<double> tones;
  double seconds, damping;
};
const std::map<std::string, Body> kBodies = {
    {"wood", {{1, 2.57, 4.12, 4.95, 6.6, 8.1, 10.3}, 0.12, 0.8}},
    {"board", {{1, 1.47, 2.09, 2.56, 3.42, 4.7, 6.3}, 0.28, 0.9}},
    {"metal", {{1, 2.76, 5.40, 8.93, 11.3, 13.34}, 0.9, 0.5}},
    {"sheet", {{1, 1.34, 1.71, 2.21, 2.83, 3.47, 4.39, 5.61, 7.03, 9.2}, 0.7, 0.25}},
    {"coin", {{1, 1.73, 2.41, 3.86, 5.2}, 0.35, 0.4}},
    {"glass", {{1, 2.32, 4.25, 6.63, 9.38}, 0.5, 0.7}},
    {"stone", {{1, 1.62, 2.38, 3.31, 4.1, 5.7, 7.9}, 0.05, 0.3}},
    {"skin", {{1, 1.59, 2.14, 2.30, 2.65, 2.92, 3.6}, 0.3, 0.9}},
    {"bone", {{1, 1.9, 3.1, 4.4, 6.2}, 0.045, 0.4}},
    {"bell", {{0.5, 1, 1.2, 1.5, 2, 2.5, 3, 4.2, 5.4}, 2.6, 0.5}},
};

Mono struck(const Layer& layer, const Body& body, double tune, Chance& chance) {
  // The time in which the first tone falls by 60 decibels. A given length only sets where the
  // sound is cut, not how fast it dies.
  const double longest = body.seconds * layer.ring;
  Mono sound(samples(layer.length > 0 ? layer.length : longest));
  for (size_t k = 0; k < body.tones.size(); ++k) {
    const double frequency = layer.pitch.at(0) * tune * body.tones[k] * (1 + chance.around(0.008));
    // Close to half the sample rate a tone would fold back as a false lower one. As the tones
    // rise, none after this one would fit either.
    if (frequency > kRate * 0.42) break;
    // A soft blow leaves little but the first tone: the third has 0.06 of its strength at hard 0
    // and 0.9 at hard 1, before chance changes it.
    const double strength =
        std::pow(0.25 + 0.7 * layer.hard, static_cast<double>(k)) * (1 + chance.around(0.25));
    // What is left of a tone after one sample. With a damping of 0.5 the third tone dies twice as
    // fast as the first.
    const double fade = std::exp(-kDied / kRate / longest * (1 + body.damping * static_cast<double>(k)));
    // A fading sine needs only its last two samples: the next is turn times this one less fade
    // squared times the one before. This spares a sine for every sample.
    const double turn = 2 * fade * std::cos(kTurn * frequency / kRate);
    double last = 0, now = strength * std::sin(kTurn * frequency / kRate);
    for (float& sample : sound) {
      sample += static_cast<float>(now * 0.4);
      last = std::exchange(now, turn * now - fade * fade * last);
    }
  }
  return sound;
}

// Air that water closes over: it rings like a small bell, and higher the nearer it comes to the surface. Big
// bubbles sound low and long.
Mono bubble(const Layer& layer, double tune) {
  // At ring 1, a pitch of 220 lasts a tenth of a second.
  const double pitch = layer.pitch.at(0) * tune, seconds = layer.ring * 30 / (pitch + 80);
  Mono sound(samples(seconds));
  double turn = 0;
  for (size_t i = 0; i < sound.size(); ++i) {
    const double part = static_cast<double>(i) / static_cast<double>(sound.size());
    // Turns are summed up sample by sample, so that the wave stays unbroken while its pitch climbs
    // by the share `hard`.
    turn += pitch * (1 + layer.hard * part) / kRate;
    sound[i] = static_cast<float>(std::sin(turn * kTurn) * std::exp(-kDied * part));
  }
  return sound;
}

// Struck bodies and bubbles choose their own length and pay no heed to size, so the caller must go
// by the size of what comes back. A name that is none of the sources here is left to the
// orchestra.
Mono sourceOf(const Layer& layer, size_t size, bool isRing, double tune, Chance& chance,
              Orchestra& orchestra) {
  const std::string& name = layer.source;
  if (name == "white" || name == "pink" || name == "brown") return noise(name, size, isRing, chance);
  if (name == "voice") return voice(layer, size, isRing, tune, chance);
  if (const auto body = kBodies.find(name); body != kBodies.end())
    return struck(layer, body->second, tune, chance);
  if (name == "bubble") return bubble(layer, tune);
  if (name == "sine" || name == "triangle" || name == "saw" || name == "square") {
    const std::vector<double> phase = turns(layer, size, isRing, tune, chance);
    Mono sound(size);
    std::transform(phase.begin(), phase.end(), sound.begin(),
                   [&](double turn) { return static_cast<float>(waveAt(name, turn)); });
    return sound;
  }
  return orchestra.note(name, layer.key, 100, static_cast<double>(size) / kRate);
}

// Filters, swells and distortion.
void colour(const Layer& layer, Mono& sound, bool isRing, Chance& chance) {
  const double seconds = static_cast<double>(sound.size()) / kRate;
  const Drift gusts(layer.gusts, seconds, chance), flutter(layer.gusts * 5, seconds, chance);
  // Without gusts it rests at 0.5, where the sweep below leaves the cutoff as it is.
  auto swell = [&](double time) {
    return layer.gusts > 0 ? 0.8 * gusts.at(time) + 0.2 * flutter.at(time) : 0.5;
  };
  const std::pair<const Curve&, Filter::Kind> filters[] = {
      {layer.low, Filter::low}, {layer.high, Filter::high}, {layer.band, Filter::band}};
  for (const auto& [cutoff, kind] : filters) {
    if (!cutoff.isGiven()) continue;
    Filter filter, again;  // a band is filtered twice, or noise would rumble far below it
    pass(sound, isRing, [&, kind = kind, &cutoff = cutoff](float in, size_t i) {
      const double time = static_cast<double>(i) / kRate;
      if (i % kControl == 0) {
        // The sweep counts in octaves: at 1, the cutoff moves between half and twice its curve.
        filter.tune(cutoff.at(time) * std::exp2(layer.sweep * (2 * swell(time) - 1)), layer.sharp);
        // The second filter takes over the tuning but keeps its own two state values; copying
        // those too would make it forget what it has heard.
        again = {filter.g, filter.k, filter.a, again.first, again.second};
      }
      const double out = filter.step(in, kind);
      return static_cast<float>(kind == Filter::band ? again.step(out, kind) : out);
    });
  }
  // Round a loop the pulses must come out whole: 3.3 a second over 2 seconds would be 6.6, so 7
  // are made, 3.5 a second.
  const double pulses = isRing ? std::round(layer.tremble * seconds) / seconds : layer.tremble;
  for (size_t i = 0; i < sound.size(); ++i) {
    const double time = static_cast<double>(i) / kRate;
    double gain = layer.shape.at(time);
    if (layer.gusts > 0)
      gain *= std::max(0.0, 1 - layer.depth + layer.depth * 1.6 * std::pow(swell(time), 1.5));
    if (layer.tremble > 0)
      gain *= std::max(0.0, 1 - layer.depth * (0.5 + 0.5 * std::cos(kTurn * pulses * time)));
    sound[i] *= static_cast<float>(gain);
    // Comes after the gain, so that loud moments distort more than quiet ones. The result stays
    // within 0.8.
    if (layer.drive > 0) sound[i] = std::tanh(sound[i] * static_cast<float>(1 + layer.drive * 8)) * 0.8f;
  }
}

void envelope(const Layer& layer, Mono& sound) {
  // Both are at least one sample, as they are divided by. Of 600 samples the last 100 fade, down
  // to a hundredth.
  const size_t rise = std::max<size_t>(1, samples(layer.attack)),
               fall = std::max<size_t>(1, sound.size() / 6);
  for (size_t i = 0; i < sound.size(); ++i) {
    double gain = std::min(1.0, static_cast<double>(i) / static_cast<double>(rise));
    if (layer.decay > 0) gain *= std::exp(-kDied * static_cast<double>(i) / kRate / layer.decay);
    if (sound.size() - i < fall) gain *= static_cast<double>(sound.size() - i) / static_cast<double>(fall);
    sound[i] *= static_cast<float>(gain);
  }
}

Mono once(const Layer& layer, double longest, double tune, Chance& chance, Orchestra& orchestra) {
  const double seconds = layer.length > 0  ? layer.length
                         : layer.decay > 0 ? layer.decay + layer.attack
                                           : longest;
  Mono sound = sourceOf(layer, samples(seconds), false, tune, chance, orchestra);
  colour(layer, sound, false, chance);
  // Comes last, so that it also fades what the filters and the distortion have made of the start
  // and the end.
  envelope(layer, sound);
  return sound;
}

// All along a loop; each side has its own chance, so that it lies around the listener.
void around(const Layer& layer, Wave& wave, Chance& chance, Orchestra& orchestra) {
  const bool isWide = layer.source == "white" || layer.source == "pink" || layer.source == "brown";
  // Taken before the noise draws its numbers. Each side colours with a fresh copy, so both swell
  // in the same gusts although their noise differs.
  Chance swells = chance;
  Mono sound;
  for (int side = 0; side < (isWide ? 2 : 1); ++side) {
    sound = sourceOf(layer, wave.size(), true, 1, chance, orchestra);
    Chance same = swells;
    colour(layer, sound, true, same);
    wave.add(sound, 0, ratio(layer.gain) * (isWide ? 0.7f : 1), isWide ? (side ? 0.8 : -0.8) : layer.pan);
  }
}

double energy(const Mono& sound) {
  return std::inner_product(sound.begin(), sound.end(), sound.begin(), 0.0);
}

// Brings repetitions to one strength, as chance may have swallowed half of one: only `vary` tells them apart.
void even(std::vector<Mono>& strokes) {
  double sum = 0;
  for (const Mono& stroke : strokes) sum += energy(stroke);
  for (Mono& stroke : strokes) {
    // Each stroke is brought to the mean energy: those with 1 and 3 both come to 2. The small
    // floor keeps a silent one from dividing by zero.
    const double gain = std::sqrt(sum / static_cast<double>(strokes.size()) / std::max(energy(stroke), 1e-9));
    for (float& sample : stroke) sample *= static_cast<float>(gain);
  }
}

void add(const Layer& layer, Wave& wave, uint64_t seed, uint64_t place, Orchestra& orchestra) {
  // The place is part of the seed, so that layers of one effect do not draw the same numbers.
  Chance chance(seed + place * 977);
  const bool lasts =
      layer.length == 0 && layer.decay == 0 && !kBodies.contains(layer.source) && layer.source != "bubble";
  if (wave.isLoop && lasts && layer.rate == 0 && layer.times == 1)
    return around(layer, wave, chance, orchestra);

  // With a rate the layer is scattered: 0.5 a second over 10 seconds makes 5 groups, each with its
  // own start, pan, distance and tune. Without one there is a single group, which starts at `at`.
  const int groups = layer.rate > 0 ? std::max(1, static_cast<int>(layer.rate * wave.seconds() + 0.5)) : 1;
  const double longest = std::max(0.0, wave.seconds() - layer.at);
  for (int group = 0; group < groups; ++group) {
    const double start = layer.at + (layer.rate > 0 ? chance.next() * longest : 0);
    const double pan = layer.pan + chance.around(layer.wide),
                 distance = chance.around(layer.rate > 0 ? layer.vary * 12 : 0);
    const double groupTune = std::exp2(layer.rate > 0 ? chance.around(layer.vary) : 0);
    std::vector<Mono> strokes;
    std::vector<double> gains;
    for (int time = 0; time < layer.times; ++time) {
      const bool varies = layer.times > 1;
      const double tune = groupTune * std::exp2(varies ? chance.around(layer.vary * 0.5) : 0);
      // The gain is only noted here and applied when mixing, as even would wipe out the
      // differences if the strokes already had them.
      gains.push_back(layer.gain + distance + (varies ? chance.around(layer.vary * 12) : 0));
      strokes.push_back(once(layer, longest, tune, chance, orchestra));
    }
    even(strokes);
    // Layers that repeat together keep together: their steps stray by the same chance.
    Chance steps(seed);
    for (size_t time = 0; time < strokes.size(); ++time) {
      // The first stroke keeps its time. With vary 0.1 and every 0.5 the others stray by up to
      // 0.015 seconds.
      const double strays = time ? steps.around(layer.vary * layer.every * 0.3) : 0;
      wave.add(strokes[time], samples(start + static_cast<double>(time) * layer.every + strays),
               ratio(gains[time]), pan);
    }
  }
}

// Four echoes that feed one another: a small, dry room.
void addRoom(Wave& wave, double amount) {
  // Lengths in samples without a common divisor, so that the echoes seldom fall together and ring
  // as one tone.
  constexpr std::array<size_t, 4> kWalls = {1031, 1327, 1559, 1801};
  std::array<Mono, 4> walls;
  for (size_t k = 0; k < 4; ++k) walls[k].assign(kWalls[k], 0);
  std::array<float, 4> dull{};
  const size_t size = wave.size(), warm = wave.isLoop ? std::min<size_t>(size, 2 * kRate) : 0;
  const Mono left = wave.left, right = wave.right;
  // In a loop the first `warm` steps run over its end and only fill the walls: with size 10 and
  // warm 4 they take samples 6 to 9, and step 4 takes sample 0.
  for (size_t step = 0; step < size + warm; ++step) {
    const size_t i = (step + size - warm) % size;
    std::array<float, 4> echo;
    // Each slot still holds what was written one wall length ago, so it must be read before the
    // new sound goes into it below. The running mean takes off some of the highs on each round.
    for (size_t k = 0; k < 4; ++k) echo[k] = dull[k] += 0.45f * (walls[k][step % kWalls[k]] - dull[k]);
    // Half the sum less each echo spreads sound over the walls without adding energy: 1, 0, 0, 0
    // becomes -0.5 and three times 0.5. Only the 0.78 lets the room fall silent.
    const float half = 0.5f * (echo[0] + echo[1] + echo[2] + echo[3]);
    for (size_t k = 0; k < 4; ++k)
      walls[k][step % kWalls[k]] = (k % 2 ? right[i] : left[i]) + 0.78f * (half - echo[k]);
    if (step < warm) continue;
    wave.left[i] += static_cast<float>(amount) * (echo[0] + echo[2]);
    wave.right[i] += static_cast<float>(amount) * (echo[1] + echo[3]);
  }
}

}  // namespace

Curve::Curve(const Value& value, double fallback) {
  if (!value.isTable()) {
    if (value || fallback != 0) points_.push_back({0, value.number(fallback)});
    return;
  }
  // A table is time and value by turns. The times must rise, as `at` takes the first point that
  // lies later than the time it is asked for.
  for (int i = 1; i < value.length(); i += 2) points_.push_back({value[i].number(), value[i + 1].number()});
}

double Curve::at(double seconds) const {
  if (points_.empty()) return 0;
  const auto after =
      std::find_if(points_.begin(), points_.end(), [&](const Point& p) { return p.seconds > seconds; });
  if (after == points_.begin()) return after->value;
  const Point& before = *(after - 1);
  if (after == points_.end()) return before.value;
  // Never divides by zero: the point before is not later than the time asked for, and the one
  // after is.
  const double part = (seconds - before.seconds) / (after->seconds - before.seconds);
  // Between two values above 0 it moves by equal ratios, as the ear hears pitch: halfway from 200
  // to 800 is 400. With a zero or less on either side only a straight line will do.
  if (before.value > 0 && after->value > 0) return before.value * std::pow(after->value / before.value, part);
  return std::lerp(before.value, after->value, part);
}

Layer::Layer(const Value& recipe)
    : source(recipe[1].text()),
      pitch(recipe["pitch"], 220),
      shape(recipe["shape"], 1),
      low(recipe["low"], 0),
      high(recipe["high"], 0),
      band(recipe["band"], 0) {
  // Only fields that the recipe gives are written; the others keep the values they have from the
  // class.
  const std::map<std::string, double*> numbers = {
      {"wander", &wander},   {"size", &size},   {"rough", &rough},   {"breath", &breath}, {"ring", &ring},
      {"hard", &hard},       {"at", &at},       {"length", &length}, {"attack", &attack}, {"decay", &decay},
      {"sharp", &sharp},     {"drive", &drive}, {"gusts", &gusts},   {"depth", &depth},   {"sweep", &sweep},
      {"tremble", &tremble}, {"gain", &gain},   {"pan", &pan},       {"every", &every},   {"vary", &vary},
      {"rate", &rate},       {"wide", &wide}};
  for (const auto& [field, value] : recipe) {
    const std::string name = field.text();
    if (const auto number = numbers.find(name); number != numbers.end()) {
      *number->second = value.number();
    } else if (name == "key") {
      key = value.whole();
    } else if (name == "times") {
      times = value.whole();
    } else if (name == "vowels") {
      vowels = value.text();
    } else if (!field.isNumber() && name != "pitch" && name != "shape" && name != "low" && name != "high" &&
               name != "band") {
      // Stops a misspelt field, which would otherwise just leave its default in force.
      throw std::runtime_error("a layer knows no '" + name + "'");
    }
  }
}

Effect::Effect(const Value& recipe)
    : length(recipe["length"].number()),
      isLoop(static_cast<bool>(recipe["loop"])),
      room(recipe["room"].number()),
      level(recipe["level"].number()) {
  for (const Value& layer : recipe.items()) layers.emplace_back(layer);
  if (length <= 0 || layers.empty()) throw std::runtime_error("an effect needs a length and layers");
}

// What turns once or twice with each wave of the tone is what such a tone is made of.
double overtone(const Layer& layer) {
  constexpr size_t kMoment = 2048;
  const size_t size = samples(layer.length);
  Chance chance(1), same = chance;
  const Mono sound = voice(layer, size, false, 1, chance);
  const std::vector<double> phase = turns(layer, size, false, 1, same);
  std::array<double, 2> strength{};
  // Each piece is compared with a wave of one and of two turns for each turn of the tone.
  // Strengths, not sums, are added over the pieces, so that a phase that shifts from one to the
  // next does not cancel them.
  for (size_t from = 0; from < size; from += kMoment)
    for (size_t k = 0; k < 2; ++k) {
      std::complex<double> sum;
      for (size_t i = from; i < std::min(size, from + kMoment); ++i)
        sum += std::polar<double>(sound[i], -kTurn * phase[i] * static_cast<double>(k + 1));
      strength[k] += std::norm(sum);
    }
  // In decibels: 0 when both are equally strong, below 0 when the tone itself is the stronger.
  return 10 * std::log10(strength[1] / strength[0]);
}

Wave play(const Effect& effect, uint64_t seed, Orchestra& orchestra) {
  Wave wave(effect.length, effect.isLoop);
  for (size_t i = 0; i < effect.layers.size(); ++i) add(effect.layers[i], wave, seed, i + 1, orchestra);
  if (effect.room > 0) addRoom(wave, effect.room);
  if (!effect.isLoop) {
    // The last 20 milliseconds go down to 0, after the room, whose echoes would otherwise break
    // off at the end. A loop is spared, as it would dip there on each round.
    const size_t fall = std::min(wave.size(), samples(0.02));
    for (size_t i = 0; i < fall; ++i) {
      const float gain = static_cast<float>(i) / static_cast<float>(fall);
      wave.left[wave.size() - 1 - i] *= gain, wave.right[wave.size() - 1 - i] *= gain;
    }
  }
  return wave;
}

}  // namespace sounds
