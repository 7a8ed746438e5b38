#pragma once

#include <functional>

#include "base/value.h"

namespace vastel {

// What music and ambience follow besides the cache of the run. Sound lies below the rules, so the rooms that
// know it answer here, each when it is made; as long as one is missing there is no weather and no fire.
struct Surroundings {
  std::function<bool()> isPaused = [] { return false; };
  std::function<Value()> weather = [] { return Value(); };    // the record of the current weather
  std::function<Value()> transport = [] { return Value(); };  // the item in the slot "transport"
  std::function<Value()> enemy = [] { return Value(); };      // the record of whom the survivor faces
  std::function<double()> radiation = [] { return 0; };       // of the survivor
  std::function<double()> radiationPerHour = [] { return 0; };
  // Whether an action with this need list could be done here and now.
  std::function<bool(const Value& need)> check = [](const Value&) { return false; };
};
inline Surroundings surroundings;

}  // namespace vastel
