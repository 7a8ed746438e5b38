#pragma once

#include <string>
#include <vector>

#include "recipe.h"

// All pictures that have to be made: those that the catalogues in content/images name, and those of the
// recipes in content/pictures.
namespace pictures {

// Reads every list; throws with the file and the line when one cannot be read.
std::vector<Recipe> readBook(const std::string& content);

// Changes with anything that the recipe says.
uint64_t fingerprint(const Recipe& recipe);

}  // namespace pictures
