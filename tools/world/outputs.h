#pragma once

#include <string>

#include "tiles.h"

namespace world {

// Everything the game reads of the world, written below its resources folder. Files that would come out as
// they already are stay untouched.

// What lies under each kilometre, by tile, for the rules: single files and one archive of them.
void writeBiomes(const Country& country, const std::string& resources);
// What the terrain effects paint, in pictures of a sixteenth of a tile.
void writeGround(const Country& country, const std::string& resources);
// Light and shadow, a picture for each tile.
void writeRelief(const Relief& relief, const std::string& resources);
void writeAtlases(const std::vector<Atlas>& atlases, bool isWinter, const std::string& resources);
// The whole country in four pictures.
void writeOverview(const Country& country, const Relief& relief, const Atlas& atlas,
                   const std::string& resources);

}  // namespace world
