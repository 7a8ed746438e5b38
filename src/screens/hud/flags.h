#pragma once

#include "base/value.h"
#include "engine/fill.h"

// What the bottom bar tells beside its buttons.
namespace vastel::hud {

// The flags that are up, by id; an absent one is down. While the panel list is open it shows the flags of the
// survivor itself.
Value getFlagTable();
// From beige to red, the more radiation the survivor has taken.
engine::Colour getRadColor(double radiation);
// "+0.5", or a dash while nothing is taken.
std::string getRadiationGainText(double perHour);

}  // namespace vastel::hud
