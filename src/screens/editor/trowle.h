#pragma once

#include <set>
#include <string>
#include <vector>

#include "base/key.h"
#include "base/slot.h"
#include "engine/display.h"
#include "engine/input.h"
#include "engine/time.h"

namespace vastel {

// Small tools of those who build and test the game. While it exists, outside the PC build, Shift with a key
// presses buttons and the wheel zooms the map.
class Trowle {
 public:
  Trowle();
  ~Trowle();
  Trowle(const Trowle&) = delete;

  // All that is drawn under a group, itself included; and only what is neither group nor container.
  static int countObj(const engine::Group& group = engine::stage());
  static int countImage(const engine::Group& group = engine::stage());
  // Logs those counts for the screens and the layers of the map, and answers the lines.
  static std::string textureInfo();
  // Lets the minds fight every fixed group of enemies in turn; "enemy_test.txt" lists those that were begun.
  void runAutoBattle();
  // Logs a walk along the rim of an n × n grid, and answers its cells.
  static std::vector<int> test(int x, int y, int n, bool isClockwise);
  static int countVisitedCity();

 private:
  std::set<Key> tested_;
  engine::Timer timer_;
  int keysId_ = 0, mouseId_ = 0;
};

namespace main {
inline Slot<Trowle> trowle;
}

}  // namespace vastel
