#pragma once

// One process serves many tests, and none may find what another has left. Whatever outlives the slots is put
// back here.
namespace vastel {

// Ends all that a running game holds: its subsystems, the stage, fingers, sounds, timers and texts.
void endGame();
// That, and the flags, the fonts, the device and the screen's measures are as in a new process. Runs before
// every test.
void startAfresh();

}  // namespace vastel
