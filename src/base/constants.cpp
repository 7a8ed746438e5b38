/*
 * Fills the global build flags at the start, either from the device's platform texts or one by one
 * by name. setPlatform reads WINDOWS and HUAWEI, so these must be set before it runs.
 */
#include "base/constants.h"

#include <utility>

namespace vastel {

std::string PLATFORM = "android";

void setPlatform(std::string_view platform, std::string_view environment) {
  TEST_BUILD = WINDOWS || environment == "simulator";
  IOS = platform == "iPhone OS" || platform == "iOS";
  // Without WINDOWS, an unknown platform counts as Android.
  ANDROID = !IOS && (HUAWEI || platform == "Android" || !WINDOWS);
  PLATFORM = IOS ? "ios" : HUAWEI ? "huawei" : "android";
}

bool setFlag(std::string_view name, std::string_view value) {
  static constexpr std::pair<std::string_view, bool*> flags[] = {
      {"HUAWEI", &HUAWEI},
      {"RUSTORE", &RUSTORE},
      {"GOOGLE_PC", &GOOGLE_PC},
      {"WINDOWS", &WINDOWS},
      {"ANDROID", &ANDROID},
      {"IOS", &IOS},
      {"TEST_BUILD", &TEST_BUILD},
      {"IS_PRINT", &IS_PRINT},
      {"IS_SERVER_TEST", &IS_SERVER_TEST},
      {"IS_SERVER_SEND_SAVE", &IS_SERVER_SEND_SAVE},
      {"IS_TEST_TRANSACTION", &IS_TEST_TRANSACTION},
      {"IS_YOOKASSA_TEST", &IS_YOOKASSA_TEST},
  };
  if (name == "PLATFORM") {
    PLATFORM = value;
    return true;
  }
  // Whatever is not "false" or "0" turns a flag on, an empty value included.
  for (const auto& [known, flag] : flags) {
    if (known != name) continue;
    *flag = value != "false" && value != "0";
    return true;
  }
  return false;
}

}  // namespace vastel
