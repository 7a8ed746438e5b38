#pragma once

#include <vector>

#include "base/slot.h"
#include "engine/display.h"

namespace vastel {

// What fingers do to the two maps: one drags, two pinch the map around the survivor.
class Multitouch {
 public:
  Multitouch();
  ~Multitouch();
  // Puts the handlers onto the maps, once they stand.
  void initAll();

  // Notes every finger over the map, and lets it pass on.
  bool touchHandlerRuntime(const engine::TouchEvent& touch);
  // Pans and zooms.
  bool touchHandlerMap(const engine::TouchEvent& touch);
  // Pans the overview.
  bool move(const engine::TouchEvent& touch);
  // The noted finger that is closest to a point; null when there is none.
  engine::Point* findNearestTouch(engine::Point point);

  std::vector<engine::Point> touches;  // where each finger was last, in the order in which they came

 private:
  void pan(engine::Point by);
  void pinch();

  bool isPinch_ = false;
  double pinchDistance_ = 0;  // at the step before; 0: none
  std::vector<engine::Point> globalTouches_;
};

namespace main {
inline Slot<Multitouch> multitouch;
}

}  // namespace vastel
