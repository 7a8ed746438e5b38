#pragma once

#include <cstdint>
#include <string_view>
#include <vector>

// Fonts as the text layout and the text painter need them. Lengths are in shares of the font size, so that
// one measure serves every size.
namespace engine {

class Font;

struct Glyph {
  const Font* font;
  uint32_t number;
  size_t begin;             // the byte of the text from which it comes
  double advance;           // to the next glyph
  double x, y;              // shift from its place on the line, y upwards
  bool isBackward = false;  // of a word that is read from right to left
};

// The glyphs of one line of text, as they stand from left to right. What the font lacks comes from the
// fallback fonts.
std::vector<Glyph> shapeLine(std::string_view text, std::string_view font, bool isBold);

// A letter with all that makes one sign of it, and its place on the line.
struct Letter {
  size_t begin;
  double left, advance;
  bool isBackward;
};
// The letters of one line as they are read.
std::vector<Letter> lettersOf(std::string_view text, std::string_view font, bool isBold);

// Forgets the fonts that were defined; for tests, when no text is left.
void resetFonts();

struct FontLines {
  double ascent, height;  // from the top to the base line, and from one top to the next
};
FontLines linesOf(std::string_view font);

// How much of each pixel a glyph covers; its corner lies at left, top (upwards) from its origin.
struct GlyphPicture {
  int left = 0, top = 0, width = 0, height = 0;
  std::vector<uint8_t> coverage;
};
// Drawn at that many pixels to the font size, moved right by a part of a pixel. Holds until the next call.
const GlyphPicture& drawGlyph(const Glyph& glyph, double pixels, double shift);

}  // namespace engine
