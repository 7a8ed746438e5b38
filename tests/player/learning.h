#pragma once

// What he does with the points that his levels bring, and with what the post brings along.
namespace vastel::player {

void learn();

}  // namespace vastel::player
