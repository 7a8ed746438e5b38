#pragma once

#include <cairo.h>

#include "noise.h"

// Shapes of the country, drawn with the given pen: x and y are where they stand, height in pixels.
namespace pictures::shapes {

void spruce(cairo_t* pen, Dice& dice, float x, float y, float height);
void pine(cairo_t* pen, Dice& dice, float x, float y, float height);
// A tree that has lost its leaves; full is the share of leaves still on it.
void bareTree(cairo_t* pen, Dice& dice, float x, float y, float height, float full = 0);
void grass(cairo_t* pen, Dice& dice, float x, float y, float height);
// The dry stalk and umbel of giant hogweed.
void hogweed(cairo_t* pen, Dice& dice, float x, float y, float height);
void bush(cairo_t* pen, Dice& dice, float x, float y, float height);
void pylon(cairo_t* pen, float x, float y, float height);
void pole(cairo_t* pen, Dice& dice, float x, float y, float height);
// A wire that hangs between two points.
void wire(cairo_t* pen, float x0, float y0, float x1, float y1, float sag, float thick);
void cottage(cairo_t* pen, Dice& dice, float x, float y, float height, bool isRuin);
void block(cairo_t* pen, Dice& dice, float x, float y, float width, float height, bool isRuin);
void chimney(cairo_t* pen, float x, float y, float height);
void fence(cairo_t* pen, Dice& dice, float x0, float x1, float y, float height);
void birds(cairo_t* pen, Dice& dice, float x, float y, float size, int count);
// The survivor from behind, in the order in which the parts lie over one another. He has no weapon, because
// he has another one each day.
enum class Part { legs, boots, arms, coat, hood, pack, flap, blanket };
void survivor(cairo_t* pen, Part part, float x, float y, float height);

}  // namespace pictures::shapes
