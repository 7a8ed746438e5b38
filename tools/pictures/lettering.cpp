/*
 * Draws text as plain cairo strokes from a built-in table of letters. write() looks up each sign,
 * maps its grid points into a cell of the wanted height, strokes them in whatever source the
 * caller has set on the pen, and moves on by the letter's width and a gap. widthOf() adds up the
 * same widths, so callers can place text before drawing it.
 */
#include "lettering.h"

namespace pictures {
namespace {

// Strokes between the points of a grid of 5 columns (a to e) and 7 rows (0 above to 6): a stroke a word, a
// letter and a digit a point.
struct Letter {
  char sign;
  float width;
  const char* strokes;
};
constexpr Letter kLetters[] = {
    {'A', 0.66f, "a6c0e6 b4d4"},
    {'B', 0.6f, "a0a6 a0d0e1e2d3a3 d3e4e5d6a6"},
    {'C', 0.6f, "e1d0b0a1a5b6d6e5"},
    {'D', 0.6f, "a0a6 a0c0e2e4c6a6"},
    {'E', 0.54f, "e0a0a6e6 a3d3"},
    {'F', 0.54f, "e0a0a6 a3d3"},
    {'G', 0.62f, "e1d0b0a1a5b6d6e5e3c3"},
    {'H', 0.6f, "a0a6 e0e6 a3e3"},
    {'I', 0.16f, "c0c6"},
    {'K', 0.6f, "a0a6 e0a3e6"},
    {'L', 0.5f, "a0a6e6"},
    {'M', 0.74f, "a6a0c3e0e6"},
    {'N', 0.62f, "a6a0e6e0"},
    {'O', 0.64f, "b0d0e1e5d6b6a5a1b0"},
    {'P', 0.58f, "a6a0d0e1e2d3a3"},
    {'R', 0.6f, "a6a0d0e1e2d3a3 c3e6"},
    {'S', 0.58f, "e1d0b0a1a2b3d3e4e5d6b6a5"},
    {'T', 0.6f, "a0e0 c0c6"},
    {'U', 0.62f, "a0a5b6d6e5e0"},
    {'V', 0.66f, "a0c6e0"},
    {'W', 0.84f, "a0b6c2d6e0"},
    {'X', 0.62f, "a0e6 e0a6"},
    {'Y', 0.62f, "a0c3e0 c3c6"},
    {'Z', 0.58f, "a0e0a6e6"},
    {'0', 0.58f, "b0d0e1e5d6b6a5a1b0"},
    {'1', 0.3f, "b1d0d6"},
    {'2', 0.56f, "a1b0d0e1e2a6e6"},
    {'3', 0.56f, "a1b0d0e1e2d3c3 d3e4e5d6b6a5"},
    {'4', 0.6f, "d6d0a4e4"},
    {'5', 0.56f, "e0a0a3d3e4e5d6b6a5"},
    {'6', 0.56f, "e1d0b0a1a5b6d6e5e4d3a3"},
    {'7', 0.54f, "a0e0c6"},
    {'8', 0.58f, "b3a2a1b0d0e1e2d3b3a4a5b6d6e5e4d3"},
    {'9', 0.56f, "a5b6d6e5e1d0b0a1a2b3e3"},
    {'x', 0.42f, "a3e6 e3a6"},
    {'%', 0.6f, "e0a6 a0b1 d5e6"},
    {'+', 0.5f, "a3e3 c1c5"},
    {'-', 0.4f, "a3e3"},
    {'?', 0.54f, "a1b0d0e1e2c3c4 c6c6"},
    {'!', 0.14f, "c0c4 c6c6"},
    {' ', 0.3f, ""},
};
constexpr float kGap = 0.2f, kThick = 0.165f;

const Letter& letterOf(char sign) {
  for (const Letter& letter : kLetters)
    if (letter.sign == sign) return letter;
  // The blank has to stay last in the table, because it stands in for any sign that is not listed,
  // lower-case letters other than x included.
  return kLetters[std::size(kLetters) - 1];
}

}  // namespace

float widthOf(std::string_view text) {
  // Gaps lie only between letters, so one is taken off first: "AB" is 0.66 + 0.2 + 0.6 = 1.46
  // wide.
  float width = -kGap;
  for (const char sign : text) width += letterOf(sign).width + kGap;
  return width;
}

void write(cairo_t* pen, std::string_view text, float x, float y, float height, bool isStencil) {
  cairo_save(pen);
  cairo_set_line_width(pen, height * kThick);
  cairo_set_line_cap(pen, CAIRO_LINE_CAP_SQUARE);
  cairo_set_line_join(pen, CAIRO_LINE_JOIN_MITER);
  cairo_set_miter_limit(pen, 1.9);
  // Leaves room for the thickness of the pen: at height 100 the rows run from 8.25 to 91.75, and
  // strokes 16.5 thick end at 0 and 100.
  const float low = height * (1 - kThick);
  for (const char sign : text) {
    const Letter& letter = letterOf(sign);
    const float wide = (letter.width - kThick * 0.6f) * height;
    const auto place = [&](const char* point) {
      const float column = float(point[0] - 'a') / 4;
      // Letters narrower than 0.2 put every point in the middle of their cell.
      return std::pair(x + height * kThick * 0.3f + (letter.width < 0.2f ? 0.5f : column) * wide,
                       y + height * kThick / 2 + float(point[1] - '0') / 6 * low);
    };
    for (const char* at = letter.strokes; *at;) {
      for (; *at && *at != ' '; at += 2) {
        const auto [px, py] = place(at);
        // After a stroke the path is empty, so the first point only sets the start of the next
        // line.
        cairo_line_to(pen, px, py);
      }
      cairo_stroke(pen);
      if (*at) ++at;
    }
    x += (letter.width + kGap) * height;
  }
  if (isStencil) {  // the bridges of the stencil
    // This operator erases whatever is already on the target within the band, not just the
    // letters.
    cairo_set_operator(pen, CAIRO_OPERATOR_DEST_OUT);
    cairo_rectangle(pen, x - 4000, y + height * 0.56, 8000, height * 0.035);
    cairo_fill(pen);
  }
  cairo_restore(pen);
}

}  // namespace pictures
