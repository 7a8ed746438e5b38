#pragma once

#include <string_view>

namespace engine {

// The player's input method forgets what he still composes: a text field has taken that over.
void endComposing(std::string_view taken);

}  // namespace engine
