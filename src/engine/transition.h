#pragma once

#include <functional>
#include <string>
#include <string_view>
#include <variant>
#include <vector>

#include "engine/display.h"

namespace engine {

enum class Easing : uint8_t {
  linear,
  inQuad,
  outQuad,
  inOutQuad,
  outInQuad,
  inSine,
  outSine,
  inOutSine,
  inExpo,
  outExpo,
  inOutExpo,
  outQuint,
  outCirc,
  inBack,
  outBack,
  thereAndBack,  // to the target and back to the start within the time
};
// The share of the way that an easing has gone at a share of the time.
double ease(Easing easing, double share);

// One number and where it goes: a property of the object, or a parameter of its fill's effect by name.
struct Move {
  std::variant<Property, std::string> what;
  double to;
};

struct TransitionOptions {
  double time = 500;
  double delay = 0;
  Easing easing = Easing::linear;
  std::function<double(double)> curve;  // instead of an easing; may leave 0 to 1
  int iterations = 1;                   // 0 repeats without end, each time from the first start
  std::string tag;
  std::function<void()> onComplete;  // once, after the last iteration; never after a cancel
};

// The handle of a transition; cancelling leaves the numbers where they are. It is one of a timer too, so that
// one list can hold both.
using Transition = Timer;

// Moves numbers of an object over time. The start values are read when the delay is over. Several transitions
// may run on one object, also on one property; none ends another. Removing the object ends all of them. One
// without time and delay is complete, and has told so, when transit() returns.
Transition transit(Display& object, const std::vector<Move>& moves, TransitionOptions options = {});
void cancelTransitions(std::string_view tag);
void cancelTransitions(Display& object);

}  // namespace engine
