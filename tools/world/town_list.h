#pragma once

#include <string>

#include "earth.h"

namespace world {

// Chooses the towns of a new country from all towns of the earth and writes them as the list of cities, with
// their English names beside it. Done once: the lists then belong to their editors.
void writeTownList(const std::string& townsFile, const std::string& content, const Shores& shores);

}  // namespace world
