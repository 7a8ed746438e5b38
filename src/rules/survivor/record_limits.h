#pragma once

#include "base/geometry.h"
#include "base/value.h"

namespace vastel {

// Where every survivor sets out.
inline constexpr geometry2::Point kFirstPosition{4.3777, 1.584};

// Makes a survivor's record fit to be shown and played, wherever it comes from: a file, the cloud. What is
// missing or of the wrong kind becomes what a new survivor has, numbers come within their limits, and whoever
// stands off the map is back at his last step on it. A sound record stays as it is. Changes the record itself
// and answers it; asks nothing of the game in progress.
Value bringWithinLimits(Value record);

}  // namespace vastel
