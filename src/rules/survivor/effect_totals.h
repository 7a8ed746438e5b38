#pragma once

#include "base/value.h"

// What the diseases of the survivor, or the weather, change in sum: {effect, findItemQuantity,
// craftItemQuantity, craftItemDurability, immunityDisease}, as main::calculate reads it.
namespace vastel {

// The groups whose effects are keyed by a tag or the id of an item.
inline constexpr Key kItemEffects[] = {"findItemQuantity", "craftItemQuantity", "craftItemDurability"};

Value newEffectTotals();
// Adds what a record changes, with `effect` in place of its own: numbers add up, of anything else the last
// one stays.
void addToEffectTotals(const Value& totals, const Value& record, const Value& effect);
// Makes the totals those of a source, "disease" or "weather".
void storeEffectTotals(Key source, const Value& totals);

}  // namespace vastel
