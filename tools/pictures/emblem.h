#pragma once

#include "icons.h"
#include "materials.h"
#include "raster.h"
#include "recipe.h"

// Solid things made from flat icons: ink lines stay dark, surfaces get their material and the light from the
// upper left, everything one outline of the same weight.
namespace pictures {

struct Solid {
  std::vector<const Material*> paints;  // the largest piece gets the first, smaller ones the others
  uint32_t seed = 1;
  float outline = 1;  // times the common line weight
  float relief = 1;   // how much the pieces bulge
  float soft = 1;     // how rounded the bulges are
  float grain = 1;    // how fine the material is
  bool hasShadow = true;
  bool isStrip = false;  // one of several that are laid side by side: lit the same all over
};
Picture solid(const Mask& ink, const Solid& look);

// Lays a shape of our own: each piece is a solid, over those before it.
void layPieces(Picture& picture, const Value& pieces, const Solid& look, Placing at, bool isBroken = false,
               bool isOnePaint = false);

// A thing on nothing, as items lie in a slot.
Picture drawObject(const Recipe& recipe);
// A pale sign that screens tint; on a ground when the recipe names one.
Picture drawSign(const Recipe& recipe);

}  // namespace pictures
