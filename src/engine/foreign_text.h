#pragma once

#include <string>
#include <string_view>

// What others typed, sent or stored, before it is kept, counted or drawn.
namespace engine {

// The text with a replacement sign for each broken byte, and without control signs (line breaks stay) and
// signs that nobody sees. Joiners stay in the scripts and emoji that need them.
std::string cleanText(std::string_view text);
// Whether cleanText would leave it as it is.
bool isCleanText(std::string_view text);

}  // namespace engine
