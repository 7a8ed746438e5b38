#pragma once

#include <string>
#include <vector>

#include "job.h"

namespace sounds {

// Prints what can be measured of each sound with the word in its id, beside the bounds within which it may
// lie. False when a figure lies outside, which is then named as an error.
bool report(const std::vector<Job>& jobs, const std::string& word);

}  // namespace sounds
