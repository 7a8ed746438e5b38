#pragma once

#include <vector>

#include "base/value.h"

// What scenes of open ground and catches are drawn with.
namespace vastel::wild {

// A line in the developer's log.
void logIds(const std::string& name, const std::vector<Value>& records);
// One of some records by their `mass`, 1 where they have none; nothing of none.
Value pickByMass(const std::vector<Value>& records);
// A count of an item as perks, weather and equipment raise it.
int withFindBonus(Key itemId, double count);

}  // namespace vastel::wild
