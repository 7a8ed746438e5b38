#pragma once

#include <string>

namespace vastel {

// A test fails when the log says "ERROR", unless it has named a part of that line beforehand.
void expectError(std::string part);

}  // namespace vastel
