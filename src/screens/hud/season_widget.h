#pragma once

#include "ui/widget.h"

// The wide plates by which a season shows how far the survivor is in it. A tab folds one away.
namespace vastel::hud {

bool isSeasonWidget(const Widget& button);
// Lays one into the row and answers where the next button begins.
double placeSeasonWidget(const Widget& button, double left, double y);

}  // namespace vastel::hud
