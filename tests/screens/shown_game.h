#pragma once

#include "fixture.h"
#include "ui/screen.h"

namespace vastel {

// The game with its real screens, of which nothing is drawn. The map is left out and animations are only
// noted.
//   class ShopScreenTest : public testing::Test, protected ShownGame {};
class ShownGame : public HeadlessGame {
 public:
  explicit ShownGame(bool hasCountry = false) : HeadlessGame(hasCountry, true) {}

  static ScreenRegistry& screens() { return vastel::screens(); }
  static Screen& screen(Key id) { return *screens().screen(id); }
};

}  // namespace vastel
