#pragma once

#include <set>
#include <string>

namespace vastel {

// What is wrong with the texts that are shown now, a line each: one that leaves the screen or the plate that
// it stands on, breaks inside a word, or is too small to read.
std::set<std::string> findMisfits();

}  // namespace vastel
