#pragma once

#include "engine/display.h"

namespace engine {

// Asked before each frame: the child of the stage, such as a menu, beneath which nothing needs to be seen
// moving. A second after it came, frames are drawn only for what changes in it or before it, and the machine
// can rest.
inline const Group* (*findCover)() = nullptr;

}  // namespace engine
