#pragma once

#include "rules/events/random_event.h"

namespace vastel {

// Nothing happens by chance on the road any more, until the events are read again.
inline void calmRoads() {
  for (const auto& [id, event] : main::randomEvent->getAll()) Value(event).set("trigger", "default");
}

}  // namespace vastel
