#pragma once

#include "base/slot.h"
#include "engine/input.h"
#include "engine/time.h"
#include "screens/map/world_map.h"

namespace vastel {

// Turns keys and the mouse wheel into what a tap would do, and knows what "back" means now.
class Control {
 public:
  ~Control();
  void initAll();

  // Whether nothing but the bars of the game lies over the map, and which screen does if not.
  struct Cover {
    bool isFree = true;
    Key screen = {};
  };
  Cover checkMapKeyEvent() const;
  // Whether a category of the bottom bar may be opened by its key.
  bool checkBottomMenuKeyEvent() const;

  // Closes what is uppermost; when nothing is, opens the pause menu.
  void onBackAction();
  void onHotkeyAction(int slot);  // from 1
  void onBottomMenuAction(Key category);
  void skipCutscene();

  MapDirection mapMoveDirection;  // the movement keys that are held

 private:
  friend struct ControlKeys;
  bool checkKeyEvent() const;
  bool onKeyEvent(const engine::KeyEvent& event);
  void onMouseEvent(const engine::MouseEvent& event);
  void onEnterFrame();
  void followWheel();
  void moveOrStop();
  void toggleMap();
  void toggleRest();

  double wheelScale_ = 0;  // where the wheel has turned the map's scale; 0 once it is there
  int keysId_ = 0, mouseId_ = 0;
  engine::Timer frames_;
};

namespace main {
inline Slot<Control> control;
}

}  // namespace vastel
