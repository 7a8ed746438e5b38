#pragma once

#include <string_view>

namespace engine {

// One line to the player's log (standard error).
void log(std::string_view line);
// The same line only once in a run: for what a frame or a tick would repeat.
void logOnce(std::string_view line);

}  // namespace engine
