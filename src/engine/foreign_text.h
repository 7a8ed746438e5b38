#pragma once

#include <cstdint>
#include <string>
#include <string_view>

// What others typed, sent or stored, before it is kept, counted or drawn.
namespace engine {

// The text with a replacement sign for each broken byte, and without control signs (line breaks stay) and
// signs that nobody sees. Joiners stay in the scripts and emoji that need them.
std::string cleanText(std::string_view text);
// Whether cleanText would leave it as it is, and has not mended it before.
bool isCleanText(std::string_view text);

// The character at a byte of any text. A byte that belongs to none is a replacement sign by itself.
struct Character {
  int32_t code;
  size_t length;
};
Character characterAt(std::string_view text, size_t at);

}  // namespace engine
