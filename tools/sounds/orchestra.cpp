/*
 * Renders scores and single notes with FluidSynth. A score is performed several times: each part
 * alone to measure its loudness, then all parts together with volumes that balance them. Each
 * performance turns notes and swells into events sorted by sample and lets a callback render the
 * stretches between them. All of this shares one synthesiser, whose voices, programs and
 * controllers outlast a call, so both performances and single notes begin by clearing it. An
 * orchestra can therefore serve only one caller at a time.
 */
#include "orchestra.h"

#include <fluidsynth.h>

#include <algorithm>
#include <cmath>
#include <map>
#include <numbers>
#include <stdexcept>

namespace sounds {

namespace {

// General MIDI programs, counted from 0. "drums" is missing because a channel selects them, not a
// program.
const std::map<std::string, int> kInstruments = {
    {"piano", 0},          {"old piano", 3},     {"electric piano", 4}, {"harpsichord", 6},
    {"celesta", 8},        {"glockenspiel", 9},  {"music box", 10},     {"vibraphone", 11},
    {"marimba", 12},       {"xylophone", 13},    {"tubular bells", 14}, {"dulcimer", 15},
    {"organ", 19},         {"reed organ", 20},   {"accordion", 21},     {"harmonica", 22},
    {"bandoneon", 23},     {"guitar", 24},       {"steel guitar", 25},  {"jazz guitar", 26},
    {"muted guitar", 28},  {"rock guitar", 30},  {"double bass", 32},   {"bass", 33},
    {"synth bass", 38},    {"violin", 40},       {"viola", 41},         {"cello", 42},
    {"contrabass", 43},    {"tremolo", 44},      {"pizzicato", 45},     {"harp", 46},
    {"timpani", 47},       {"strings", 48},      {"slow strings", 49},  {"choir", 52},
    {"voices", 53},        {"trumpet", 56},      {"trombone", 57},      {"tuba", 58},
    {"muted trumpet", 59}, {"horn", 60},         {"brass", 61},         {"oboe", 68},
    {"english horn", 69},  {"bassoon", 70},      {"clarinet", 71},      {"piccolo", 72},
    {"flute", 73},         {"recorder", 74},     {"pan flute", 75},     {"bottle", 76},
    {"ocarina", 79},       {"warm pad", 89},     {"choir pad", 91},     {"bowed pad", 92},
    {"metal pad", 93},     {"halo pad", 94},     {"sweep pad", 95},     {"crystal", 98},
    {"atmosphere", 99},    {"sitar", 104},       {"kalimba", 108},      {"bagpipe", 109},
    {"fiddle", 110},       {"steel drums", 114}, {"woodblock", 115},    {"taiko", 116},
    {"tom", 117},          {"cymbal", 119},      {"birds", 123},        {"crowd", 126},
    {"gun", 127},
};
// MIDI's percussion channel, the tenth, counted from 0.
constexpr int kDrumChannel = 9;
constexpr size_t kPiece = 4096;      // frames
constexpr double kAudition = 60;     // seconds
constexpr double kLongestFade = 20;  // seconds

// Controller numbers of the MIDI standard. Expression is left to the swells, so it can move
// without disturbing the volume that balances a part.
enum Control { kVolume = 7, kPan = 10, kExpression = 11, kReverb = 91, kChorus = 93 };

// One thing for the synthesiser to do at a sample.
struct Event {
  size_t at;
  // If a key is struck again at the very sample where it ends, off has to come first, or it would
  // silence the new note.
  enum Kind { off, control, on } kind;  // in this order when they fall together
  // Key and strength for a note, controller and value for a control; off uses only the key.
  int channel, first, second;
  bool operator<(const Event& other) const { return at != other.at ? at < other.at : kind < other.kind; }
};

int controlValue(double value) { return std::clamp(static_cast<int>(std::lround(value)), 0, 127); }

void addEvents(const Score::Part& part, int channel, double seconds, std::vector<Event>& events) {
  constexpr double kStep = 0.1;
  // One swell lasts part.swell seconds and runs from 72 up to 122 and back. With 4 seconds it is
  // 72 at 0, 97 at 1, 122 at 2 and 72 again at 4. At 0 the loop never starts, so nothing is
  // divided by it.
  for (double time = 0; part.swell > 0 && time < seconds; time += kStep) {
    const double wave = std::sin(std::numbers::pi * time / part.swell);
    events.push_back(
        {samples(time), Event::control, channel, kExpression, controlValue(72 + 50 * wave * wave)});
  }
  for (const Score::Note& note : part.notes) {
    events.push_back({samples(note.start), Event::on, channel, note.key, note.strength});
    events.push_back({samples(note.start + note.length), Event::off, channel, note.key, 0});
  }
}

// Cuts the silence after the last ringing away, and lets the rest fall.
void trim(Wave& wave, double ring) {
  constexpr float kSilent = 0.0006f;
  size_t end = wave.size();
  // Both sides must be silent, about 64 dB below full scale, and at least one second is kept.
  while (end > kRate && std::abs(wave.left[end - 1]) < kSilent && std::abs(wave.right[end - 1]) < kSilent)
    --end;
  wave.resize(end);
  const size_t fall = std::min(end, samples(std::min(ring, 2.0)));
  for (size_t i = 0; i < fall; ++i) {
    // Counted from the end: with a fall of 4 samples the last gets 0, those before it 0.25, 0.5
    // and 0.75.
    const float gain = static_cast<float>(i) / static_cast<float>(fall);
    wave.left[end - 1 - i] *= gain, wave.right[end - 1 - i] *= gain;
  }
}

}  // namespace

struct Orchestra::Synth {
  fluid_settings_t* settings = new_fluid_settings();
  fluid_synth_t* synth = nullptr;
  ~Synth() { delete_fluid_synth(synth), delete_fluid_settings(settings); }
  // All frames ever rendered. prepare aligns to it, so all rendering has to go through write.
  size_t written = 0;
  // A step of 1 fills two separate buffers; 2 fills one interleaved buffer, with right starting
  // one after left.
  void write(float* left, float* right, size_t frames, int step = 1) {
    fluid_synth_write_float(synth, static_cast<int>(frames), left, 0, step, right, 0, step);
    written += frames;
  }
};

Orchestra::Orchestra(const std::string& font) : synth_(new Synth) {
  fluid_set_log_function(FLUID_WARN, nullptr, nullptr);
  fluid_settings_setnum(synth_->settings, "synth.sample-rate", kRate);
  fluid_settings_setint(synth_->settings, "synth.polyphony", 512);
  // Samples are loaded when a program is chosen, so an orchestra holds what it plays and not the
  // whole font.
  fluid_settings_setint(synth_->settings, "synth.dynamic-sample-loading", 1);
  fluid_settings_setnum(synth_->settings, "synth.gain", 0.5);
  synth_->synth = new_fluid_synth(synth_->settings);
  if (fluid_synth_sfload(synth_->synth, font.c_str(), 1) < 0)
    throw std::runtime_error(font + ": no sound font");
  fluid_synth_set_interp_method(synth_->synth, -1, FLUID_INTERP_4THORDER);
}

Orchestra::~Orchestra() = default;

// What still rings from the piece before, or from the trial of a part that was broken off, would sound into
// the beginning of the next: a reset lets it fade, so it fades unheard.
void Orchestra::prepare() {
  fluid_synth_system_reset(synth_->synth);
  std::vector<float> unheard(2 * kPiece);
  // Renders in pieces until no voice is left, but for no more than the longest fade.
  for (size_t left = samples(kLongestFade);
       left > kPiece && fluid_synth_get_active_voice_count(synth_->synth) > 0; left -= kPiece)
    synth_->write(unheard.data(), unheard.data() + 1, kPiece, 2);
  // Notes begin with a block of the synthesiser's: at the same moment for whatever was played before.
  synth_->write(unheard.data(), unheard.data() + 1, kPiece - synth_->written % kPiece, 2);
  fluid_synth_system_reset(synth_->synth);  // the hall rings, too
}

void Orchestra::choose(int channel, const std::string& instrument) {
  if (instrument == "drums") return;
  const auto found = kInstruments.find(instrument);
  if (found == kInstruments.end()) throw std::runtime_error("no instrument is called '" + instrument + "'");
  fluid_synth_program_change(synth_->synth, channel, found->second);
}

// Instruments differ widely in how loud they sound. So each part first plays alone and dry, and all are then
// set to one loudness, from which their own gains count. A minute of each tells enough.
Wave Orchestra::play(const Score& score) {
  std::vector<double> gains;
  // The trial runs without the hall and with cheaper interpolation; both are set back before the
  // real performance.
  fluid_synth_reverb_on(synth_->synth, -1, false);
  fluid_synth_set_interp_method(synth_->synth, -1, FLUID_INTERP_LINEAR);
  std::vector<float> both(2 * kPiece);
  for (const Score::Part& part : score.parts) {
    Meter meter(true);
    size_t left = samples(kAudition);
    // While no voice sounds nothing is rendered, so the synthesiser's clock falls behind the
    // score, which doesn't matter for a measure. Answering false after a minute of sound breaks
    // the performance off.
    perform(score, {&part, 1}, {0}, [&](size_t, size_t frames) {
      // Rests don't count.
      while (frames > 0 && left > 0 && fluid_synth_get_active_voice_count(synth_->synth) > 0) {
        const size_t piece = std::min({frames, left, kPiece});
        synth_->write(both.data(), both.data() + 1, piece, 2);
        meter.hear(both.data(), piece);
        frames -= piece, left -= piece;
      }
      return left > 0;
    });
    // What the part needs to reach its wanted gain. One measured at -20 with gain -3 needs 17, one
    // at -30 with gain 0 needs 30; less the highest that is -13 and 0, and they sound at -33 and
    // -30, 3 apart as asked.
    gains.push_back(part.gain - meter.loudness());
  }
  // The volume controller can only turn down from full, so the part that needs most gets 0 and the
  // others lie below.
  const double highest = *std::max_element(gains.begin(), gains.end());
  for (double& gain : gains) gain -= highest;

  fluid_synth_reverb_on(synth_->synth, -1, true);
  fluid_synth_set_interp_method(synth_->synth, -1, FLUID_INTERP_4THORDER);
  Wave wave(score.seconds + score.ring);
  // The stretches follow each other without gaps, so each is written straight to its place in the
  // wave.
  perform(score, score.parts, gains, [&](size_t from, size_t frames) {
    synth_->write(wave.left.data() + from, wave.right.data() + from, frames);
    return true;
  });
  trim(wave, score.ring);
  return wave;
}

void Orchestra::perform(const Score& score, std::span<const Score::Part> parts,
                        const std::vector<double>& gains,
                        const std::function<bool(size_t from, size_t frames)>& record) {
  prepare();
  fluid_synth_set_reverb_group_roomsize(synth_->synth, -1, score.hall);
  fluid_synth_set_reverb_group_damp(synth_->synth, -1, 0.35);
  fluid_synth_set_reverb_group_width(synth_->synth, -1, 1);
  fluid_synth_set_reverb_group_level(synth_->synth, -1, 0.8);
  std::vector<Event> events;
  for (size_t i = 0; i < parts.size(); ++i) {
    // Skips the drum channel: parts 0 to 8 keep their number, 9 becomes 10 and 14 becomes 15. Part
    // 15 would get 16 and is refused, unless it is drums.
    const int free = static_cast<int>(i) < kDrumChannel ? static_cast<int>(i) : static_cast<int>(i) + 1;
    const int channel = parts[i].instrument == "drums" ? kDrumChannel : free;
    if (channel > 15) throw std::runtime_error("more parts than an orchestra of 15");
    // Has to follow prepare, whose reset would undo program and controllers.
    seat(parts[i], channel, gains[i]);
    addEvents(parts[i], channel, score.seconds, events);
  }
  // Stable, so events of one kind at one sample keep the order of the parts.
  std::stable_sort(events.begin(), events.end());
  size_t done = 0;
  for (const Event& event : events) {
    // Sound up to the event is rendered before the event takes effect; events at the same sample
    // follow with nothing between.
    if (event.at > done && !record(done, event.at - done)) return;
    done = event.at;
    if (event.kind == Event::on) fluid_synth_noteon(synth_->synth, event.channel, event.first, event.second);
    if (event.kind == Event::off) fluid_synth_noteoff(synth_->synth, event.channel, event.first);
    if (event.kind == Event::control) fluid_synth_cc(synth_->synth, event.channel, event.first, event.second);
  }
  // The last stretch holds the ringing. No event may lie beyond this end, because the difference
  // is unsigned.
  record(done, samples(score.seconds + score.ring) - done);
}

void Orchestra::seat(const Score::Part& part, int channel, double gain) {
  choose(channel, part.instrument);
  // MIDI volume acts as 40 times the logarithm of value / 127, hence the 40: -12 decibels give 64.
  // Gains above 0 would be clamped to 127.
  fluid_synth_cc(synth_->synth, channel, kVolume, controlValue(127 * std::pow(10, gain / 40)));
  fluid_synth_cc(synth_->synth, channel, kPan, controlValue(64 + 63 * part.pan));
  fluid_synth_cc(synth_->synth, channel, kReverb, controlValue(127 * part.room));
  fluid_synth_cc(synth_->synth, channel, kChorus, 0);
}

Mono Orchestra::note(const std::string& instrument, int key, int strength, double seconds) {
  prepare();
  const int channel = instrument == "drums" ? kDrumChannel : 0;
  choose(channel, instrument);
  fluid_synth_cc(synth_->synth, channel, kReverb, 0);
  fluid_synth_cc(synth_->synth, channel, kChorus, 0);
  Wave wave(seconds);
  fluid_synth_noteon(synth_->synth, channel, key, strength);
  // The key is never released, so the note sounds as held until the wave ends; the next prepare
  // clears it away.
  synth_->write(wave.left.data(), wave.right.data(), wave.size());
  // Keeps the division below from meeting zero when the note is silent.
  float peak = 1e-6f;
  // Mixes right into left while looking for the peak. The mix is then scaled to a peak of 0.7, so
  // a peak of 1.4 is halved.
  for (size_t i = 0; i < wave.size(); ++i) peak = std::max(peak, std::abs(wave.left[i] += wave.right[i]));
  for (float& sample : wave.left) sample *= 0.7f / peak;
  return wave.left;
}

}  // namespace sounds
