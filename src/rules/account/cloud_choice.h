#pragma once

#include "base/value.h"

namespace vastel {

// The player's answer to "Which save do you want to keep?", for the current slot. The one that goes is
// kept beside the save. False when nothing has changed: the disk is full, or a newer game wrote the
// one that he wants.
bool keepOwnSave(const Value& own, const Value& cloud);
bool keepCloudSave(const Value& own, const Value& cloud);
// In a file of its own; whether it is on the disk.
bool keepReplaced(const Value& record, int slot);

}  // namespace vastel
