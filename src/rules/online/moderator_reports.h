#pragma once

#include "base/value.h"

// The text files that a moderator takes away from the documents folder. False when one could not be written.
namespace vastel::reports {

// Bans of players or of devices, a line each, in files of at most 4000 lines.
bool writeBans(const Value& rows, bool areDevices);
bool writeGifts(const Value& taken, const Value& sent);

}  // namespace vastel::reports
