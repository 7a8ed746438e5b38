#pragma once

#include "raster.h"
#include "recipe.h"

namespace pictures {

// Head and shoulders before the place that the recipe names, or cut out. Materials of what is worn or grown:
//   skin, hair, beard, moustache, shirt, coat, apron, scarf, furCollar, furHat, earrings
// and beside them:
//   isWoman, isOld, isChild, glasses, stubble, freckles, scar, eyepatch, pipe, cigarette, isStriped,
//   isQuilted cut= "parted", "swept", "tousled", "bald"; "bob", "bun", "braid", "long" hat= {"cap", "peaked",
//   "helmet", "knitted", "kerchief", "nurse" or "balaclava", material} plump, jaw, nose, smile, frown… (see
//   Features)
Picture drawPortrait(const Recipe& recipe);
// Somebody behind a counter, on nothing. Pictures with one `likeness` show one face in several moods;
// `laughs`.
Picture drawHostess(const Recipe& recipe);

}  // namespace pictures
