#pragma once

#include <functional>
#include <string_view>

namespace engine {

// One line to the player's log (standard error). What can only be a mistake of ours begins with "ERROR".
void log(std::string_view line);
// The same line only once in a run: for what a frame or a tick would repeat.
void logOnce(std::string_view line);
// Hears the lines that begin with "ERROR": whoever tests the game fails at them.
inline std::function<void(std::string_view line)> onError;

}  // namespace engine
