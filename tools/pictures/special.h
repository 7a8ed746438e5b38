#pragma once

#include "raster.h"
#include "recipe.h"

// Pictures of which there is only one kind: flags, the game's name, bars, cloths, the wheel of fortune.
namespace pictures {

Picture drawFlag(const Recipe& recipe);
Picture drawLogo(const Recipe& recipe);
// A bar that empties: isFull= the lying liquid, else the empty trough.
Picture drawBar(const Recipe& recipe);
Picture drawDivider(const Recipe& recipe);
// Hanging cloth with a torn hem.
Picture drawBanner(const Recipe& recipe);
Picture drawRope(const Recipe& recipe);
Picture drawWheel(const Recipe& recipe);
// Fir twigs with coloured lamps that hang from one end to the other.
Picture drawGarland(const Recipe& recipe);
// A twig of fir with a bauble, from the point `from` to the point `to`, in shares of the picture.
Picture drawBranch(const Recipe& recipe);
// Balls on a tree at the recipe's points (-1 to 1 from its middle); with isMask= the n-th one has the red
// value 4n.
Picture drawToys(const Recipe& recipe);
// The shine on a round glass.
Picture drawGlass(const Recipe& recipe);
// What turns while the player waits.
Picture drawSpinner(const Recipe& recipe);

}  // namespace pictures
