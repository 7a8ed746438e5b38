#pragma once

#include "fixture.h"
#include "screens/animation/animation.h"
#include "ui/screen.h"

namespace vastel {

// Notes what is played, and hears a name that the real one wouldn't take.
class HeardAnimations final : public NotedAnimations {
 public:
  bool run(const Value& parameters) override {
    const Key id(parameters["id"]);
    if (const std::vector<Key>* names = AnimationList::getNames(id)) Parameters(parameters, id, *names);
    return NotedAnimations::run(parameters);
  }
};

// The game with its real screens, of which nothing is drawn. The map is left out and animations are only
// noted.
//   class ShopScreenTest : public testing::Test, protected ShownGame {};
class ShownGame : public HeadlessGame {
 public:
  explicit ShownGame(bool hasCountry = false) : HeadlessGame(hasCountry, true) {
    main::animation.make<HeardAnimations>();
  }

  static ScreenRegistry& screens() { return vastel::screens(); }
  static Screen& screen(Key id) { return *screens().screen(id); }
  // Runs a button, whatever lies over it.
  static void press(Key button) { main::button->run(main::button->getObj(button)); }
  // As a finger does it: what lies on top there gets the tap.
  static void tapAt(engine::Point at) {
    for (const engine::Phase phase : {engine::Phase::began, engine::Phase::ended})
      engine::touch(phase, 1, at.x, at.y);
  }
};

}  // namespace vastel
