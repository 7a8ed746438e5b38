#pragma once

#include "raster.h"
#include "recipe.h"

// Animals and others that are seen from close by, painted part by part and hair by hair. Places are counted
// from between the eyes, x to the right and y down, in units of which a head has about a hundred.
//
//   frame   {x, y, height}: the middle of the picture and how much it shows; with a `place`, before that
//   isShadow  only its dark shape
//   parts   from the farthest to the nearest: {colour, x, y, x, y, …} is a smooth outline through the points,
//           {colour, oval= {x, y, width, height, turn}} an oval, {colour, …, line= thickness} a stroke
//     half    the points are the right half, from the top down to the bottom
//     both    on the left too
//     sharp   with corners
//     fur     the length of its hair, which grows away from `from` {x, y}
//     round   how much it bulges; `shadow`, how dark it makes what is behind; `blend`, how far it fades into
//     it marks   further shapes, painted on it with an edge so `soft`, so `strong` glow    how far it shines
//     isBody  left out where only the head is wanted (`isHead`)
//     look    only in pictures that have this `look`, or one of these
namespace pictures {

Picture drawBeast(const Recipe& recipe);

// One that stands in a landscape, so many pixels tall: its feet lie on the lower edge of the picture at y 0,
// its back or its ears at -100.
Picture beastFromTheSide(const Value& parts, std::string_view look, uint32_t seed, int tall);

}  // namespace pictures
