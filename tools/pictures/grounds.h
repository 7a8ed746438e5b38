#pragma once

#include <string_view>

#include "raster.h"
#include "recipe.h"

// What panels, buttons and whole screens are covered with. Every ground repeats without a seam after `tile`
// pixels.
namespace pictures {

// paper, kraft, light_paper, leather, dark_leather, metal, dark_metal, rust, tin, wood, bark, net, cloth,
// felt, stone, grass, snow, asphalt, earth, film
Picture ground(std::string_view name, int width, int height, uint32_t seed, float tile = 512);

// A texture that fills its picture exactly once and repeats on all sides.
Picture drawTexture(const Recipe& recipe);

}  // namespace pictures
