#pragma once

#include "base/value.h"

// What a battle costs and brings, in the worth by which the world keeps its balance. An item that nobody has
// priced is worth 1.
namespace vastel::battle {

// Of a list of {item, count}.
double getItemsWorth(const Value& entries);
// Of the wear that an action has put on an item, by the action's response.
double getWearWorth(Key itemId, const Value& response);

}  // namespace vastel::battle
