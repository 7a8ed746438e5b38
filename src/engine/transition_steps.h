#pragma once

// What the clock and the display tree ask of the running transitions.
namespace engine {

class Display;

void stepTransitions();
void forgetTransitions();
// Ends those of an object that is being removed or destroyed.
void endTransitions(Display& object);

}  // namespace engine
