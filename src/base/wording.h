#pragma once

#include <string>
#include <string_view>

// What each language sets in its own way around names and numbers.
namespace vastel {

// A name and its value, "Weight: 1 kg"; without a value the heading over what follows.
std::string caption(std::string_view name, std::string_view value = {});

// A number for the player: 1.5, or 1,5.
std::string figure(double number);

}  // namespace vastel
