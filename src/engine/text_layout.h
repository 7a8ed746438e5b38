#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/display.h"

// Measuring and breaking of text, the same with and without a screen.
namespace engine {

// Makes a font file known by name; its bold cut is the file of that name with _bold before the ending.
// Fallbacks are asked, in order, for glyphs that a font lacks.
void defineFont(std::string_view name, std::string_view file, Folder folder = Folder::resources);
void setFallbackFonts(std::vector<std::string> names);
void setDefaultFont(std::string_view name);

struct TextMeasure {
  double width = 0, height = 0;  // as wide as the style's wrapWidth when that is set
  double lineHeight = 0;
  std::vector<std::string> lines;
  std::vector<size_t> starts;  // the byte of the content at which each line begins
};
TextMeasure measureText(std::string_view content, const Text::Style& style);
// Whether a word of Latin or Cyrillic letters was too long for its line and had to be cut.
bool breaksInWord(const Text& text);

// A text as a renderer needs it: how much of each pixel its strokes cover (0 to 255), row by row. It reaches
// a little beyond the text's box, for accents and overhanging strokes.
struct TextPicture {
  int width = 0, height = 0;  // pixels
  Rect area;  // what it covers, in units, measured from the upper left corner of the text's box
  std::vector<uint8_t> coverage;
};
// Drawn at that many pixels to the unit.
TextPicture drawText(const Text& text, double scale);

// UTF-8: length, part (from 1, both ends included, negative from the end) and case of all scripts.
int textLength(std::string_view text);
std::string textPart(std::string_view text, int from, int to = -1);
// Where the letter that begins at a byte ends, with its accents and all that is joined to it.
size_t letterEnd(std::string_view text, size_t begin);
std::string lowerCase(std::string_view text);
std::string upperCase(std::string_view text);

}  // namespace engine
