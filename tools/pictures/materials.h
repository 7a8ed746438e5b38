#pragma once

#include <string_view>
#include <vector>

#include "raster.h"

// The one palette of the game: what things are made of, from shadow to light.
namespace pictures {

struct Material {
  std::string_view name;
  Color dark, middle, light;
  float gloss = 0;  // how sharply light is thrown back
  enum Grain { smooth, brushed, wood, woven, hairy, stained, cracked, burning } grain = smooth;
  float strength = 0.1f;  // how much the grain shows
};

// Throws when the palette has no such name.
const Material& material(std::string_view name);
// Several names with spaces between them.
std::vector<const Material*> materials(std::string_view names);

// The material at a place, under so much light (0 deep shadow, 0.5 plain, 1 full).
Color shine(const Material& material, float light, float x, float y, uint32_t seed);

// Ink, paper and the light of the game.
inline constexpr Color kInk = rgb(0x14100c);
inline constexpr Color kBone = rgb(0xf0e4c8);
inline constexpr Color kSnow = rgb(0xe4e9ee);
inline constexpr Color kAmber = rgb(0xe8963c);

}  // namespace pictures
