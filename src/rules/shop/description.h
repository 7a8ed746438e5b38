#pragma once

#include "base/value.h"

namespace vastel {

// Gives a record of the shop what its card shows, from the things that it sells: `name`, `image`, `text`, the
// words of its `tape`, and its `stateList` of {kind, icon, text, iconWidth=}.
void describeGoods(Value goods);

}  // namespace vastel
