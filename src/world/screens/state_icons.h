#pragma once

#include "ui/widget.h"

namespace vastel {

// What is done to the body, {stat, change} by {stat, change}: each stat's icon with its signed number, in one
// row from a left edge on.
Widget createStateIcons(const Widget& parent, const Value& changes, const Widget::Place& place);

}  // namespace vastel
