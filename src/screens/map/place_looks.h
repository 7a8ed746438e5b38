#pragma once

#include "screens/map/place_objects.h"

namespace vastel {

// What a kind of place is drawn as. The object is made once, as wide as its `bgWidth`; an update changes only
// what is no longer as it was.
struct PlaceLook {
  Widget (*make)(PlaceObject& shown, const Value& place);
  void (*update)(PlaceObject& shown, const Value& place);
  double rise = 0;  // of the picture's middle above the place, in its widths
};
// Null for a place of no known kind.
const PlaceLook* lookOf(const Value& place);

}  // namespace vastel
