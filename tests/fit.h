#pragma once

#include <set>
#include <string>

namespace vastel {

// What is wrong with the texts that are shown now, a line each: one that leaves the screen or the plate that
// it stands on, breaks inside a word, is too small to read, or lies partly under a picture or another text of
// its screen; and a page that scrolls and shows none of its buttons.
std::set<std::string> findMisfits();

}  // namespace vastel
