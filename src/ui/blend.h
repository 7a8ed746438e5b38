#pragma once

#include <string_view>

#include "engine/fill.h"

namespace vastel {

// The blend that a descriptor or a list names; the usual one for any other name.
inline engine::Blend blendOf(std::string_view name) {
  return name == "add"        ? engine::Blend::add
         : name == "multiply" ? engine::Blend::multiply
         : name == "screen"   ? engine::Blend::screen
                              : engine::Blend::normal;
}

}  // namespace vastel
