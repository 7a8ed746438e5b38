#pragma once

#include <filesystem>
#include <optional>
#include <string>

#include "effect.h"
#include "score.h"

namespace sounds {

// One file to make.
struct Job {
  std::string id;
  std::filesystem::path path;
  double loudness;          // LUFS
  std::string mark;         // changes with the recipe
  std::string step = "";    // of loudness, within its group
  bool isOrdinary = false;  // music that plays where nothing else does
  std::optional<Score> score = {};
  std::optional<Effect> effect = {};

  // Whether it is as loud as all of it, like music and the long rings of a place, and not as its loudest
  // moment.
  bool isHeardWhole() const { return score || isPlace(); }
  bool isPlace() const { return effect && effect->isLoop && effect->length >= 9; }
};

}  // namespace sounds
