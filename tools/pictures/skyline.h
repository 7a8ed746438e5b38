#pragma once

#include <optional>

#include "noise.h"
#include "stage.h"

// What stands against the sky in rows: hills, woods, villages, towns, power lines, fences.
namespace pictures {

// The silhouette of a layer of that name; nothing when there is no such row. On the plain things stand by
// themselves, elsewhere the earth below them is filled.
std::optional<Mask> skyline(std::string_view name, const Stage& stage, const Value& layer, Dice& dice,
                            float base, float size, bool isOnPlain);

}  // namespace pictures
