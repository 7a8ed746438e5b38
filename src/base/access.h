#pragma once

#include <string>

namespace vastel {

// Whether something is allowed, and why not.
struct Access {
  bool isAllowed = true;
  std::string reason;
  explicit operator bool() const { return isAllowed; }
};

}  // namespace vastel
