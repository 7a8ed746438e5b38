#pragma once

#include "base/key.h"
#include "base/slot.h"

namespace vastel {

// Reminders that a phone shows to who hasn't come back. The slot stays empty on the desktop.
class Notifications {
 public:
  // Replaces all that are planned: they count from the last start.
  void initAll();
  // Tells tomorrow of a reward that waits; false when nothing was planned.
  bool createNew(Key itemId, double quantity = 1);
};

namespace main {
inline Slot<Notifications> notifications;
}

}  // namespace vastel
