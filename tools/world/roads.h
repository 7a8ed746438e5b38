#pragma once

#include <functional>
#include <vector>

#include "country.h"

namespace world {

// Joins towns to their neighbours by the easiest ways over the land; cost is what one kilometre takes there.
std::vector<std::vector<Km>> findRoads(const std::vector<Site>& towns,
                                       const std::function<float(int x, int y)>& cost);

}  // namespace world
