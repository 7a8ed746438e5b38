#pragma once

#include "base/metrics.h"

// The bottom bar is cut into seven slots.
namespace vastel::hud {

inline double slotWidth() { return SWK / 7; }
inline double barHeight() { return slotWidth() * 134 / 274; }

}  // namespace vastel::hud
