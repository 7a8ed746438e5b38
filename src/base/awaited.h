#pragma once

#include "base/value.h"

// What the game names although its room is not built yet: content/awaited.lua, by room and kind. The kinds
// are "screens", "animations" and "startActions".
namespace vastel {

// The room that will bring a thing; none when nobody awaits it.
Key awaitedFrom(Key kind, Key id);

// Something was asked for that nobody defines: one ERROR line in a run, unless it is awaited.
void tellUnknown(Key kind, Key id);

}  // namespace vastel
