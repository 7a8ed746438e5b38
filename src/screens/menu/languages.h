#pragma once

#include <array>

namespace vastel {

// In the order in which their flags are offered.
inline constexpr std::array<const char*, 10> kLanguages = {"ru", "en", "de", "fr", "es",
                                                           "it", "id", "ko", "br", "ja"};

}  // namespace vastel
