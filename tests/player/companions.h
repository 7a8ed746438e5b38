#pragma once

namespace vastel::player {

// Feeds his companions and dresses their wounds, so that they can stand by him.
void careForCompanions();

}  // namespace vastel::player
