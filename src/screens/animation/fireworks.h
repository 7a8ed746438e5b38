#pragma once

#include "base/parameters.h"
#include "ui/widget.h"

namespace vastel::effect {

// Hears a firework's sprite: after a run it fades and is gone. One that counts its runs in `numPlay` stays
// for a second.
void fireworkListener(const Widget& sprite, const engine::SpriteEvent& event);
// Where a burst goes off, from the middle of a marker of that width. The first has the number 1.
engine::Point getFireworkPos(int number, double width);
// Over whom something is shown: the marker {playerObj}, that of the nearby player {userId}, else the
// survivor's.
Widget markerOf(const Parameters& parameters);

}  // namespace vastel::effect
