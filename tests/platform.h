#pragma once

#include <string_view>

#include "base/constants.h"

namespace vastel {

// The phones as which the game can run. "cards" is Google's where its store takes no roubles.
constexpr std::string_view kPlatforms[] = {"google", "ios", "huawei", "rustore", "cards"};

// Sets the flags of one of them; before the game starts.
inline void actAs(std::string_view platform) {
  GOOGLE_PC = false;
  HUAWEI = platform == "huawei";
  RUSTORE = platform == "rustore";
  IS_YOOKASSA_TEST = platform == "cards";
  setPlatform(platform == "ios" ? "iOS" : "Android", "device");
}

}  // namespace vastel
