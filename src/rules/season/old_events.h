#pragma once

#include "base/slot.h"

// Two events of earlier versions. Neither can begin in a released game any more, but old saves hold what they
// left; all that they know lies in the character's record.
namespace vastel {

// The first Emba expedition, open only in test builds.
class OldEmba {
 public:
  bool check() const;
  bool checkStart() const;
  bool checkWarning() const;
  bool checkAccess() const { return false; }  // whether its monsters roam
  void start() const;
};

// The Halloween of the shadow world.
class OldHalloween {
 public:
  bool check() const { return false; }  // its days are over
  bool checkShadow() const;
  bool checkStart() const;
  bool checkStop() const;  // a save still holds it, and the server has told the time
  void start() const;
  void stop() const;  // takes away, once, all that belonged to it

  // Each world keeps its own weather.
  void goInShadow() const;
  void goInReality() const;
  // The backpack that eats: hours pass for it while it is worn.
  void tickHour(double hours = 1) const;
};

namespace main {
inline Slot<OldEmba> emba;
inline Slot<OldHalloween> halloween;
}  // namespace main

}  // namespace vastel
