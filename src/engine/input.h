#pragma once

#include <string>
#include <string_view>

#include "engine/display.h"
#include "engine/signal.h"

// What the player and the device do. The window feeds it; tests and the pilot call the same functions.
namespace engine {

struct KeyEvent {
  std::string_view
      key;  // "a", "1", "enter", "escape", "back", "space", "tab", "f5", "volumeUp", "`", "left" …
  bool isDown = true;
  bool isShift = false, isControl = false, isAlt = false;
};
// Any move, press, release or wheel step of the mouse, whatever lies under it.
struct MouseEvent {
  enum class Kind : uint8_t { move, drag, down, up, wheel } kind;
  double x = 0, y = 0;
  double wheel = 0;  // positive towards the player
  bool isPrimary = false, isSecondary = false, isMiddle = false;
};
struct SystemEvent {
  enum class Kind : uint8_t { suspend, resume, open, quit } kind;
  std::string url;  // of open
};

inline Signal<KeyEvent> keys;
inline Signal<MouseEvent> mouse;
inline Signal<SystemEvent> system;

// Sends a key: first to the text field that has the focus, then to the listeners.
void pressKey(const KeyEvent& event);
// Sends a phase of a finger through the display tree, front to back, until a listener says handled; after an
// "ended" without a drag comes the tap.
void touch(Phase phase, int finger, double x, double y);
void moveMouse(const MouseEvent& event);
void typeText(std::string_view text);

// The fingers that are down, oldest first.
std::vector<TouchEvent> fingers();
// Lets go of all keys and fingers, as when the window loses the focus.
void releaseAll();

}  // namespace engine
