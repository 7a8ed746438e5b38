#pragma once

#include "base/geometry.h"

// How he follows the main story: to the flag, when he feels up to the country where it stands.
namespace vastel::player {

int storyStep();
bool isStoryOver();
// Whether the enemies of a place are of his own kind.
bool isSafeFor(geometry2::Point place);
bool isNoWorseThanHere(geometry2::Point place);
// Whether his clothes and weapons keep up with his level.
bool isEquipped();
bool isStoryWithinReach();  // for his level
// Does what the next step asks; false when he got no further.
bool followStory();

}  // namespace vastel::player
