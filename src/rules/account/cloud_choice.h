#pragma once

#include "base/value.h"

namespace vastel {

// The player's answer to "Which save do you want to keep?", for the current slot. The save on this device
// that goes is kept beside it. False when nothing has changed: the disk is full, or a newer game wrote the
// one that he wants.
bool keepOwnSave(const Value& own, const Value& cloud);
bool keepCloudSave(const Value& own, const Value& cloud);

}  // namespace vastel
