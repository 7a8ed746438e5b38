#pragma once

#include <string>
#include <string_view>

namespace vastel {

// A name as the game shows it: a server may tell one of any length.
std::string shownName(std::string_view told);

}  // namespace vastel
