#pragma once

#include "base/value.h"

// The lists in which stacks lie, and how a part of one joins another. For the rules of this room only.
namespace vastel::stacks {

// The place of the backpack among those of the ground.
inline constexpr Key kBackpack = "inventory";
inline constexpr int kMostWorn = 50;  // pieces of one stack whose wear is kept

Key here();               // where the survivor stands; none in the open country
Value listOf(Key place);  // nothing while nothing lies there
Value makeListOf(Key place);
// Takes so many pieces out of a stack into another of the same item, with their wear.
void pour(Value from, Value into, double quantity);
// Removes stacks from a list; answers whether there were any.
template <class IsGone>
bool removeIf(const Value& list, const IsGone& isGone) {
  bool isChanged = false;
  for (int at = list.length(); at > 0; --at) {
    if (!isGone(list[at])) continue;
    list.tableOrNull()->removeAt(at);
    isChanged = true;
  }
  return isChanged;
}

}  // namespace vastel::stacks
