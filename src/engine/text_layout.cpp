/*
 * Splits, measures and re-cases UTF-8 text, breaks it into lines and paints it into a map of pixel
 * coverage. measureText() cuts the content at its newlines, and breakParagraph() turns each piece
 * into steps and builds lines from their summed advances. drawText() breaks nothing again: it
 * shapes the lines that the Text already holds and adds each glyph to the picture through place().
 * Layout works in units; pixels appear only in drawing, as units times scale.
 */
#include "engine/text_layout.h"

#include <utf8proc.h>

#include <algorithm>
#include <cmath>

#include "engine/font.h"
#include "engine/foreign_text.h"

namespace engine {

// ---- UTF-8

namespace {
// Where the n-th character begins, or the end of the text.
size_t offsetOf(std::string_view text, int characters) {
  size_t at = 0;
  for (; at < text.size() && characters > 0; --characters) {
    ++at;
    while (at < text.size() && (text[at] & 0xC0) == 0x80) ++at;
  }
  return at;
}

std::string mapped(std::string_view text, utf8proc_int32_t (*map)(utf8proc_int32_t)) {
  std::string result;
  result.reserve(text.size());
  for (size_t at = 0; at < text.size();) {
    const Character character = characterAt(text, at);
    utf8proc_uint8_t out[4];
    const auto written = utf8proc_encode_char(map(character.code), out);
    result.append(reinterpret_cast<const char*>(out), written);
    at += character.length;
  }
  return result;
}
}  // namespace

int textLength(std::string_view text) {
  return static_cast<int>(std::count_if(text.begin(), text.end(), [](char c) { return (c & 0xC0) != 0x80; }));
}

std::string textPart(std::string_view text, int from, int to) {
  const int length = textLength(text);
  // Negative positions count from the end: in "häuser", 6 characters long, -3 to -1 becomes 4 to
  // 6, and the part starts at byte 4, as ä takes two.
  if (from < 0) from += length + 1;
  if (to < 0) to += length + 1;
  from = std::max(from, 1);
  to = std::min(to, length);
  if (from > to) return {};
  const size_t begin = offsetOf(text, from - 1);
  return std::string(text.substr(begin, offsetOf(text.substr(begin), to - from + 1)));
}

size_t letterEnd(std::string_view text, size_t begin) {
  utf8proc_int32_t last = 0, state = 0;
  for (size_t at = begin; at < text.size();) {
    const Character character = characterAt(text, at);
    // The state carries what a pair of characters alone cannot tell, such as whether a flag symbol
    // is the first or second of its pair. The first character has no predecessor, so it is not
    // tested.
    if (at > begin && utf8proc_grapheme_break_stateful(last, character.code, &state)) return at;
    last = character.code;
    at += character.length;
  }
  return text.size();
}

std::string lowerCase(std::string_view text) { return mapped(text, utf8proc_tolower); }
std::string upperCase(std::string_view text) { return mapped(text, utf8proc_toupper); }

// ---- Layout

namespace {

// One character of a paragraph with the place that it takes.
struct Step {
  size_t begin;
  uint32_t character;
  double advance;
};

std::vector<Step> stepsOf(std::string_view paragraph, const Text::Style& style) {
  std::vector<Step> steps;
  for (const Letter& letter : lettersOf(paragraph, style.font, style.isBold))
    steps.push_back({letter.begin, static_cast<uint32_t>(characterAt(paragraph, letter.begin).code),
                     letter.advance * style.size});
  return steps;
}

void place(const GlyphPicture& glyph, int x, int base, TextPicture& picture) {
  // Rows count downward but glyph.top upward from the baseline, hence the subtraction. A glyph
  // that starts outside is clipped: with top at -3, drawing begins at its row 3.
  const int left = x + glyph.left, top = base - glyph.top;
  for (int row = std::max(0, -top); row < glyph.height && top + row < picture.height; ++row) {
    uint8_t* line = picture.coverage.data() + size_t(top + row) * picture.width;
    const uint8_t* from = glyph.coverage.data() + size_t(row) * glyph.width;
    for (int column = std::max(0, -left); column < glyph.width && left + column < picture.width; ++column)
      line[left + column] = static_cast<uint8_t>(std::min(255, line[left + column] + from[column]));
  }
}

bool isSpace(uint32_t character) { return character == ' ' || character == '\t' || character == 0x3000; }
// Scripts that break anywhere: ideographs, kana and their punctuation.
bool isIdeograph(uint32_t c) {
  return (c >= 0x3000 && c < 0xA000) || (c >= 0xF900 && c < 0xFB00) || (c >= 0xFF00 && c < 0xFFF0);
}
bool opens(uint32_t c) {
  return std::u32string_view(U"([{«“「『（【〈《").find(c) != std::u32string_view::npos;
}
// These may not begin a line; besides closing marks they include small kana and the long vowel
// mark, which belong to the character before.
bool closes(uint32_t c) {
  return std::u32string_view(
             U")]}»”」』）】〉》、。，．・：；？！!?.,:;ー々っッゃゅょャュョァィゥェォぁぃぅぇぉ％%…")
             .find(c) != std::u32string_view::npos;
}

bool maySplit(uint32_t before, uint32_t next) {
  if (isSpace(next)) return false;  // spaces stay on the line that they end
  if (isSpace(before) || before == 0x2014 || before == 0x200B) return true;
  if (before == '-' || before == 0x2013) return next < '0' || next > '9';  // but not in -5 or 10–20
  // One ideograph at the seam is enough, so 漢 and a may part, but 「 stays with what follows it and
  // 。 with what precedes it.
  return (isIdeograph(before) || isIdeograph(next)) && !opens(before) && !closes(next);
}

// Cuts a paragraph into lines no wider than the style allows; tells each line's first and last byte.
void breakParagraph(std::string_view content, size_t begin, size_t end, const Text::Style& style,
                    TextMeasure& result) {
  const auto add = [&](size_t from, size_t to, double width) {
    result.lines.emplace_back(content.substr(from, to - from));
    result.starts.push_back(from);
    result.width = std::max(result.width, width);
  };
  const std::vector<Step> steps = stepsOf(content.substr(begin, end - begin), style);
  // The slack keeps rounding in the summed advances from splitting a line that fits exactly.
  const double limit = style.wrapWidth > 0 ? style.wrapWidth + 0.001 : HUGE_VAL;
  const auto beginOf = [&](size_t step) {
    return step == 0 ? begin : step < steps.size() ? begin + steps[step].begin : end;
  };
  size_t first = 0, split = 0;
  double width = 0, splitWidth = 0;  // of the line so far, and up to where it may be split
  for (size_t i = 0; i < steps.size(); ++i) {
    // With a limit of 50 and advances of 10, "aaa bbb" notes a split at step 4 with width 40. Step
    // 5 brings the width to 60, so "aaa" goes out with width 30, its space trimmed, and "bb" stays
    // with 20.
    if (i > first && maySplit(steps[i - 1].character, steps[i].character)) split = i, splitWidth = width;
    width += steps[i].advance;
    // A line takes at least one letter, however narrow the limit, so that the loop gets on. Spaces
    // may hang over the edge, since they are trimmed when the line is cut.
    if (width <= limit || i == first || isSpace(steps[i].character)) continue;
    // No split was found since the line began, so the word is cut before this letter.
    if (split <= first) split = i, splitWidth = width - steps[i].advance;
    size_t last = split;
    double lineWidth = splitWidth;
    while (last > first && isSpace(steps[last - 1].character)) lineWidth -= steps[--last].advance;
    add(beginOf(first), beginOf(last), lineWidth);
    width -= splitWidth;
    first = split;
  }
  // What is left keeps its trailing spaces, in text and width. An empty paragraph comes straight
  // here and gives one empty line.
  add(beginOf(first), end, width);
}

}  // namespace

TextMeasure measureText(std::string_view content, const Text::Style& style) {
  TextMeasure result;
  // The <= lets empty content give one line and a final newline another: "a\n" has lines starting
  // at bytes 0 and 2.
  for (size_t at = 0; at <= content.size();) {
    const size_t end = std::min(content.find('\n', at), content.size());
    breakParagraph(content, at, end, style, result);
    at = end + 1;
  }
  if (style.wrapWidth > 0) result.width = style.wrapWidth;
  result.lineHeight = linesOf(style.font).height * style.size;
  result.height = static_cast<double>(result.lines.size()) * result.lineHeight;
  return result;
}

// ---- Drawing

TextPicture drawText(const Text& text, double scale) {
  const Text::Style& style = text.style();
  const double pixels = style.size * scale;
  const FontLines font = linesOf(style.font);
  const int margin = static_cast<int>(std::ceil(pixels * 0.3));
  TextPicture picture;
  picture.width = static_cast<int>(std::ceil(text.width() * scale)) + 2 * margin;
  picture.height = static_cast<int>(std::ceil(text.height() * scale)) + 2 * margin;
  picture.area = {-margin / scale, -margin / scale, picture.width / scale, picture.height / scale};
  picture.coverage.resize(size_t(picture.width) * picture.height);

  for (size_t line = 0; line < text.lines().size(); ++line) {
    const std::vector<Glyph> glyphs = shapeLine(text.lines()[line], style.font, style.isBold);
    double width = 0;
    for (const Glyph& glyph : glyphs) width += glyph.advance * pixels;
    const double space = text.width() * scale - width;
    double x = margin + (style.align == Align::left ? 0 : style.align == Align::centre ? space / 2 : space);
    const double y = margin + (static_cast<double>(line) * font.height + font.ascent) * pixels;
    for (const Glyph& glyph : glyphs) {
      const double left = x + glyph.x * pixels;
      // Baselines are rounded to whole pixels; sideways, the fraction goes to drawGlyph(): a left
      // of 12.75 means column 12 and a shift of 0.75.
      const int base = static_cast<int>(std::lround(y - glyph.y * pixels));
      place(drawGlyph(glyph, pixels, left - std::floor(left)), static_cast<int>(std::floor(left)), base,
            picture);
      x += glyph.advance * pixels;
    }
  }
  return picture;
}

}  // namespace engine
