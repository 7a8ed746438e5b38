#pragma once

#include "raster.h"
#include "recipe.h"

namespace pictures {

// Somebody standing at ease, or sitting, in what the recipe names, each with its material: shirt, coat,
// trousers, boots, gloves, belt, scarf, hood, gasMask, rags, pack straps; `armor= {cut, material}` and
// `helmet= {cut, material}`; `pads`, `spikes`; and the flags isWoman, sleeveless, isTorn, isQuilted. He is
// `tall` pixels high, with his feet at that place. Who `sits` is lower by kSeat of his height.
constexpr float kSeat = 0.21f;
Picture dressed(const Recipe& recipe, int width, int height, float tall, float footX, float footY);

}  // namespace pictures
