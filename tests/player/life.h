#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "fixture.h"
#include "self.h"

namespace vastel::player {

// A game with its events, in which somebody begins to live and notes what he is told.
class World : public HeadlessGame {
 public:
  World(const Nature& nature, Key difficulty, uint64_t seed, bool hasDiary = false);
};

struct LifeOptions {
  Nature nature = {};
  Key difficulty = "normal";
  uint64_t seed = 1;
  double days = 400;       // after which he gives up
  bool isMortal = false;   // it ends with his first death
  bool isPrinted = false;  // what became of him by each step of the main story
  bool hasDiary = false;   // and all that he did
  std::string saves = {};  // a folder for his saves: early, midway and late
};

struct Fate {
  double days = 0, level = 1, deaths = 0;
  int step = 0;  // of the main story
  bool isStoryOver = false;
  std::vector<std::string> faults;  // where the game left him no way on
};

// Plays a life from its first day, in a game of its own.
Fate playLife(const LifeOptions& options);

}  // namespace vastel::player
