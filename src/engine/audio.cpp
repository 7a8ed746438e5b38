/*
 * Plays sounds on numbered channels and mixes them for the SDL device. A `Channel` knows its
 * sound, when it began, its fade and the timer of its end, and runs by the clock even without a
 * device. While a device is open, `hearSound` builds a `Voice` from that state, and `Output::fill`
 * adds up the voices on the device's own thread; they are swapped or changed under its lock.
 * Because the channels know how far each sound is, `openAudio` can join in the middle of those
 * already running.
 */
#include "engine/audio.h"

#include <SDL.h>
#include <sndfile.h>

#include <algorithm>
#include <array>
#include <cmath>
#include <cstring>

#include "engine/log.h"
#include "engine/time.h"

namespace engine {

std::shared_ptr<const std::string> Sound::bytes() {
  if (bytes_) return bytes_;
  // A stream is read anew for each voice and its bytes go with the voice; other sounds keep theirs
  // from the first call on.
  const auto bytes = std::make_shared<const std::string>(readFile(file_, folder_).value_or(""));
  if (!isStream_) bytes_ = bytes;
  return bytes;
}

Ref<Sound> loadSound(std::string_view file, Folder folder, bool isStream) {
  const std::string path = pathOf(file, folder);
  SF_INFO facts{};
  // Opened only for its facts, and to tell a missing or unreadable file early; the samples are
  // decoded later by a `Voice`.
  SNDFILE* opened = path.empty() ? nullptr : sf_open(path.c_str(), SFM_READ, &facts);
  if (!opened) {
    logOnce("No sound " + std::string(file));
    return nullptr;
  }
  sf_close(opened);
  const Ref<Sound> sound = make<Sound>();
  sound->file_ = file;
  sound->folder_ = folder;
  // In milliseconds: 88,200 frames at 44,100 a second are 2000.
  sound->duration_ = facts.samplerate ? 1000.0 * double(facts.frames) / facts.samplerate : 0;
  sound->isStream_ = isStream;
  return sound;
}

// One sound as the device plays it: decoded piece by piece, brought to the device's rate, made louder or
// softer bit by bit.
class Voice {
 public:
  Voice(Sound& sound, int loops, double start, double rate) : bytes_(sound.bytes()), loops_(loops) {
    static SF_VIRTUAL_IO io{[](void* user) { return sf_count_t(static_cast<Voice*>(user)->bytes_->size()); },
                            [](sf_count_t offset, int whence, void* user) {
                              return static_cast<Voice*>(user)->seek(offset, whence);
                            },
                            [](void* target, sf_count_t count, void* user) {
                              return static_cast<Voice*>(user)->read(static_cast<char*>(target), count);
                            },
                            nullptr, [](void* user) { return static_cast<Voice*>(user)->at_; }};
    file_ = sf_open_virtual(&io, SFM_READ, &facts_, this);
    if (!file_) return;
    // Frames of the file for each frame of the device: 22,050 on a device of 44,100 gives 0.5.
    step_ = facts_.samplerate / rate;
    const auto frame = sf_count_t(start / 1000 * facts_.samplerate);
    if (frame > 0 && facts_.frames > 0) {
      // Starting 5000 ms into a sound of 2000 ms with 3 loops, two runs are over: 1 loop is left,
      // and the seek goes to 1000 ms. Negative loops stay as they are, without end.
      if (loops_ > 0) loops_ = std::max<int>(0, loops_ - int(frame / facts_.frames));
      sf_seek(file_, frame % facts_.frames, SEEK_SET);
    }
    samples_.resize(size_t(1024) * facts_.channels);
  }
  // The decoder holds `this` for its reads, so a voice has to stay where it was made.
  Voice(const Voice&) = delete;
  ~Voice() {
    if (file_) sf_close(file_);
  }

  // Goes from one loudness to another in so many frames of the device.
  void fade(double from, double to, double frames) {
    volume_ = float(from), target_ = float(to);
    change_ = frames >= 1 ? float((to - from) / frames) : 0;
    if (change_ == 0) volume_ = target_;
  }

  void addTo(float* output, int frames) {
    for (int i = 0; i < frames && file_; ++i) {
      // `phase_` is the way from `last_` to `next_`. With a step of 0.5 every second frame of the
      // device reads a new one; with a step of 2 each reads two.
      for (phase_ += step_; phase_ >= 1; --phase_) last_ = next_, next_ = readFrame();
      for (int side = 0; side < 2; ++side)
        *output++ += volume_ * float(last_[side] + (next_[side] - last_[side]) * phase_);
      if (change_ == 0) continue;
      volume_ += change_;
      // The product is no longer positive once the target is reached or passed, so rounding cannot
      // carry the volume beyond it.
      if ((target_ - volume_) * change_ <= 0) volume_ = target_, change_ = 0;
    }
  }

 private:
  using Frame = std::array<float, 2>;

  Frame readFrame() {
    // After its end a voice gives silence; the channel's timer is what removes it.
    if (position_ == count_ && !refill()) return {};
    const float* frame = samples_.data() + facts_.channels * position_++;
    // Mono goes to both sides; of more than two channels the first two are heard.
    return {frame[0], frame[facts_.channels > 1 ? 1 : 0]};
  }
  bool refill() {
    position_ = 0;
    count_ = sf_readf_float(file_, samples_.data(), 1024);
    if (count_ > 0 || loops_ == 0) return count_ > 0;
    if (loops_ > 0) --loops_;
    sf_seek(file_, 0, SEEK_SET);
    count_ = sf_readf_float(file_, samples_.data(), 1024);
    // A file that gives nothing even from its start ends here, instead of being rewound again and
    // again.
    return count_ > 0;
  }

  sf_count_t seek(sf_count_t offset, int whence) {
    const sf_count_t size = bytes_->size();
    const sf_count_t base = whence == SEEK_SET ? 0 : whence == SEEK_CUR ? at_ : size;
    return at_ = std::clamp<sf_count_t>(base + offset, 0, size);
  }
  sf_count_t read(char* target, sf_count_t count) {
    // Near the end fewer bytes are given than asked for, which the decoder takes as the end of the
    // file.
    count = std::min<sf_count_t>(count, bytes_->size() - at_);
    std::memcpy(target, bytes_->data() + at_, count);
    at_ += count;
    return count;
  }

  std::shared_ptr<const std::string> bytes_;
  sf_count_t at_ = 0;
  SNDFILE* file_ = nullptr;
  SF_INFO facts_{};
  int loops_;
  std::vector<float> samples_;
  sf_count_t position_ = 0, count_ = 0;
  Frame last_{}, next_{};
  double step_ = 1, phase_ = 0;
  float volume_ = 0, target_ = 0, change_ = 0;
};

namespace {

struct Channel {
  double volume = 1, cap = 1;

  Ref<Sound> sound;  // none while the channel is free
  PlayOptions options;
  // By the clock of `now()`; how far the sound is follows from it.
  double begin = 0;
  Timer end;
  bool isTaken = false;  // while a new sound takes the place of the old one
  // The share of the volume that a fade leaves, from and to, and when.
  double fadeFrom = 1, fadeTo = 1, fadeBegin = 0, fadeTime = 0;

  double fade() const {
    const double part = fadeTime > 0 ? std::clamp((now() - fadeBegin) / fadeTime, 0.0, 1.0) : 1;
    // From 1 to 0 in 1000 ms, 250 ms after the beginning: 0.75. Without a time it is `fadeTo` at
    // once.
    return fadeFrom + (fadeTo - fadeFrom) * part;
  }
  // The cap cuts the volume and does not scale it: volume 0.8, cap 0.5 and a fade of 0.5 give
  // 0.25.
  double loudness(double fade) const { return std::min(volume, cap) * fade; }
  void startFade(double from, double to, double time) {
    fadeFrom = from, fadeTo = to, fadeBegin = now(), fadeTime = time;
  }
};

// The sound device and what it plays now. Its own thread asks for samples, so everything that it reads
// changes only while it is locked out.
struct Output {
  SDL_AudioDeviceID device = 0;
  double rate = 0;
  std::array<std::unique_ptr<Voice>, kChannels> voices;

  static void fill(void* user, Uint8* bytes, int length) {
    float* samples = reinterpret_cast<float*>(bytes);
    const int count = length / int(sizeof(float));
    // Voices add to what is there, so the buffer has to begin as silence.
    std::fill_n(samples, count, 0.0f);
    for (const auto& voice : static_cast<Output*>(user)->voices)
      if (voice) voice->addTo(samples, count / 2);
    std::transform(samples, samples + count, samples, bend);
  }
  // Many sounds together may be louder than the device can play: the highest peaks are bent, not cut off.
  static float bend(float sample) {
    constexpr float kStraight = 0.7f, kRest = 1 - kStraight;
    const float over = std::abs(sample) - kStraight;
    // Up to 0.7 nothing changes; 1.0 becomes about 0.93, and louder sums approach 1.
    return over <= 0 ? sample : std::copysign(kStraight + kRest * std::tanh(over / kRest), sample);
  }
  template <class Change>
  void change(Change change) {
    SDL_LockAudioDevice(device);
    change();
    SDL_UnlockAudioDevice(device);
  }
  void replace(int index, std::unique_ptr<Voice> voice) {
    // The old voice leaves with the parameter, after the lock is open again, so closing its file
    // does not hold up the device.
    if (device) change([&] { std::swap(voices[index], voice); });
  }
};

// Both outlive the device's thread and everything that still stops its sound when the program ends.
auto& channels = *new std::array<Channel, kChannels>;
auto& output = *new Output;
// The channels from 1 to this number are passed over by `freeChannel`, but can still be named in
// the options.
int reserved = 0;

bool isChannel(int number) { return number >= 1 && number <= kChannels; }
Channel* playing(int number) {
  return isChannel(number) && channels[number - 1].sound ? &channels[number - 1] : nullptr;
}

// Lets the device follow the channel's volume and fade from now on.
void hearVolume(int number) {
  const Channel& channel = channels[number - 1];
  Voice* voice = output.voices[number - 1].get();
  if (!voice) return;
  // Only what is left of a fade is handed on, so a voice made halfway through goes on from there.
  const double rest = std::max(0.0, channel.fadeBegin + channel.fadeTime - now());
  output.change([&] {
    voice->fade(channel.loudness(channel.fade()), channel.loudness(channel.fadeTo),
                rest / 1000 * output.rate);
  });
}

void hearSound(int number) {
  if (!output.device) return;
  const Channel& channel = channels[number - 1];
  // The voice is made, and its file read, before the device is locked. It is silent until
  // `hearVolume` sets its loudness.
  output.replace(number - 1, std::make_unique<Voice>(*channel.sound, channel.options.loops,
                                                     now() - channel.begin, output.rate));
  hearVolume(number);
}

void finish(int number, bool isNaturalEnd) {
  Channel* channel = playing(number);
  if (!channel) return;
  output.replace(number - 1, nullptr);
  channel->end.cancel();
  channel->sound = nullptr;
  // The channel is already free when the callback runs, and the callback has been moved out, so it
  // may start the next sound on the same channel.
  const auto done = std::exchange(channel->options, {}).onComplete;
  if (done) done(isNaturalEnd);
}

// A sound ends by itself after its last run or its given time, or with a fade that comes to nothing before.
void planEnd(int number) {
  Channel& channel = channels[number - 1];
  const PlayOptions& options = channel.options;
  // `loops` counts the repeats: 2 with a sound of 1500 ms makes 4500 ms.
  double length = options.loops < 0 ? INFINITY : channel.sound->duration() * (options.loops + 1);
  if (options.duration > 0) length = std::min(length, options.duration);
  const double naturalEnd = channel.begin + length;
  const double fadeEnd = channel.fadeTo > 0 ? INFINITY : channel.fadeBegin + channel.fadeTime;
  const double end = std::min(naturalEnd, fadeEnd);
  channel.end.cancel();
  if (std::isfinite(end))
    channel.end = after(end - now(), [number, isNatural = end == naturalEnd] { finish(number, isNatural); });
}

}  // namespace

int playSound(const Ref<Sound>& sound, PlayOptions options) {
  // `freeChannel` gives 0 when all are busy, which `isChannel` then refuses.
  const int number = options.channel ? options.channel : freeChannel();
  if (!sound || !isChannel(number) || channels[number - 1].isTaken) return 0;
  Channel& channel = channels[number - 1];
  // `finish` calls the old sound's `onComplete`, which may play something itself; the mark keeps
  // it off this channel.
  channel.isTaken = true;
  finish(number, false);
  channel.isTaken = false;
  channel.sound = sound;
  channel.options = std::move(options);
  channel.begin = now();
  channel.startFade(channel.options.fadeIn > 0 ? 0 : 1, 1, channel.options.fadeIn);
  planEnd(number);
  hearSound(number);
  return number;
}

void stopSound(int channel) { finish(channel, false); }

void fadeOutSound(int number, double milliseconds) {
  Channel* channel = playing(number);
  if (!channel) return;
  // Begins at the share reached so far, so that cutting short a fade-in makes no jump.
  channel->startFade(channel->fade(), 0, milliseconds);
  planEnd(number);
  hearVolume(number);
}

void rewindSound(int number) {
  Channel* channel = playing(number);
  if (!channel) return;
  // All loops and the given duration count anew from here, while a fade goes on by its own times.
  channel->begin = now();
  planEnd(number);
  hearSound(number);
}

bool isSoundPlaying(int channel) { return playing(channel); }

void reserveChannels(int count) { reserved = std::clamp(count, 0, kChannels); }

int freeChannel() {
  for (int number = reserved + 1; number <= kChannels; ++number)
    if (!playing(number) && !channels[number - 1].isTaken) return number;
  return 0;
}

void setVolume(int channel, double volume) {
  if (!isChannel(channel)) return;
  // Also kept for a free channel, and for the sounds after this one, since `finish` leaves volume
  // and cap alone.
  channels[channel - 1].volume = std::clamp(volume, 0.0, 1.0);
  hearVolume(channel);
}
double volume(int channel) { return isChannel(channel) ? channels[channel - 1].volume : 0; }
void setMaxVolume(int channel, double volume) {
  if (!isChannel(channel)) return;
  channels[channel - 1].cap = std::clamp(volume, 0.0, 1.0);
  hearVolume(channel);
}

bool openAudio() {
  if (output.device) return true;
  SDL_AudioSpec wanted{}, given{};
  // Sounds are stored at this rate. Where the device has another, SDL converts what is mixed with more care
  // than a straight line between two samples, which gives high tones false companions.
  wanted.freq = 44100;
  wanted.format = AUDIO_F32SYS;
  wanted.channels = 2;
  wanted.samples = 1024;
  wanted.callback = Output::fill;
  wanted.userdata = &output;
  if (SDL_InitSubSystem(SDL_INIT_AUDIO) == 0)
    output.device = SDL_OpenAudioDevice(nullptr, 0, &wanted, &given, 0);
  if (!output.device) {
    log(std::string("No sound device: ") + SDL_GetError());
    return false;
  }
  output.rate = given.freq;
  // SDL opens the device paused, so the voices for running sounds are in place before it asks for
  // samples.
  for (int number = 1; number <= kChannels; ++number)
    if (playing(number)) hearSound(number);
  SDL_PauseAudioDevice(output.device, 0);
  return true;
}

void closeAudio() {
  if (!output.device) return;
  SDL_CloseAudioDevice(std::exchange(output.device, 0));
  // The device's thread has ended with the device, so no lock is needed. The channels and their
  // timers run on.
  for (auto& voice : output.voices) voice = nullptr;
  SDL_QuitSubSystem(SDL_INIT_AUDIO);
}

void resetAudio() {
  for (int index = 0; index < kChannels; ++index) {
    output.replace(index, nullptr);
    channels[index].end.cancel();
    // Volume and cap return to 1 as well, and no `onComplete` is called, unlike with `stopSound`.
    channels[index] = {};
  }
  reserved = 0;
}

std::vector<Sounding> soundingNow() {
  std::vector<Sounding> all;
  for (int number = 1; number <= kChannels; ++number)
    if (const Channel* channel = playing(number))
      all.push_back({number, channel->sound->file(), now() - channel->begin,
                     channel->loudness(channel->fade()), channel->options.loops < 0});
  return all;
}

}  // namespace engine
