#pragma once

#include <string>
#include <string_view>

#include "engine/display.h"
#include "engine/signal.h"

// What the player and the device do. The window feeds it; tests and the pilot call the same functions.
namespace engine {

struct KeyEvent {
  // "a", "1", "enter", "escape", "back", "space", "tab", "f5", "volumeUp", "`", "left" …
  std::string_view key;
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

extern Signal<KeyEvent> keys;
extern Signal<MouseEvent> mouse;
extern Signal<SystemEvent> system;

// Sends a key: first to the text field that has the focus, then to the listeners. A release goes only to
// those who were told of the press, and a key that is held is told once.
void pressKey(const KeyEvent& event);
// Sends a phase of a finger through the display tree until a listener says handled: front to back, an object
// before the groups around it. Later phases go to the objects that were asked when the finger came down,
// wherever it is by then. After an "ended" without a drag comes the tap, to the objects that the finger
// neither left nor found uncovered meanwhile.
void touch(Phase phase, int finger, double x, double y);
// Keeps a finger for the object on which it began: no scroll view around it takes over when it drags.
void keepFinger(int finger);
// Sends what the mouse does to the listeners; wheel steps over a scroll view move that instead. What lies
// under the pointer tells hitTest().
void moveMouse(const MouseEvent& event);
void typeText(std::string_view text);
// Shows, in the text field that has the focus, what the player is still composing of several keys.
void composeText(std::string_view text);

constexpr double kDoubleTapTime = 300;
constexpr double kDragDistance = 20;  // a finger that moved further drags and does not tap

// The fingers that are down, oldest first.
std::vector<TouchEvent> fingers();
// Lets go of all keys and fingers, as when the window loses the focus; fingers end as cancelled.
void releaseAll();
// Forgets them without telling anybody; for tests, with resetStage().
void resetInput();

}  // namespace engine
