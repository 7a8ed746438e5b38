#pragma once

#include "ui/screen.h"

// The tree on the board of the New Year. Each contract that is taken hangs more on it.
namespace vastel::new_year_tree {

WidgetDescriptor glow();  // what shines behind it at last
WidgetList parts();
void light(const Screen& board);  // sets the garland and the star blinking

// As it is at that level; whatever was on its way to it is gone.
void show(const Screen& board, int level);
// Sends the toys of that level flying from a widget, and brings its decoration.
void decorate(const Screen& board, int level, const Widget& source);

}  // namespace vastel::new_year_tree
