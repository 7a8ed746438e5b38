#pragma once

// How he reads the stories on his way, and which answers he gives.
namespace vastel::player {

void answerPage();

}  // namespace vastel::player
