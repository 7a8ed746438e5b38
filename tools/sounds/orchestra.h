#pragma once

#include <functional>
#include <memory>
#include <span>
#include <string>

#include "score.h"
#include "wave.h"

namespace sounds {

// Plays notes and whole scores with the instruments of a General MIDI sound font. Each thread needs its own.
class Orchestra {
 public:
  explicit Orchestra(const std::string& font);
  ~Orchestra();

  Wave play(const Score& score);
  // One dry note, held that long; a drum when the instrument is "drums".
  Mono note(const std::string& instrument, int key, int strength, double seconds);

 private:
  // Plays these parts and has them recorded from one event to the next, until that answers false.
  void perform(const Score& score, std::span<const Score::Part> parts, const std::vector<double>& gains,
               const std::function<bool(size_t from, size_t frames)>& record);
  void prepare();
  void choose(int channel, const std::string& instrument);
  void seat(const Score::Part& part, int channel, double gain);

  struct Synth;
  std::unique_ptr<Synth> synth_;
};

}  // namespace sounds
