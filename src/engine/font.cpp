/*
 * Turns a line of text into placed glyphs, and single glyphs into pictures of their coverage. The
 * line is cut into runs of one font and one direction, the runs are put in order from left to
 * right, and HarfBuzz shapes each of them in shares of the font size. FreeType draws a glyph
 * later, at the size in pixels asked for. Glyphs point to their fonts, so they must not be used
 * after resetFonts or after their font's name is defined anew.
 */
#include "engine/font.h"

#include <ft2build.h>
#include FT_FREETYPE_H
#include FT_OUTLINE_H
#include <hb.h>
#include <utf8proc.h>

#include <algorithm>
#include <cmath>
#include <map>
#include <memory>
#include <string>
#include <unordered_map>

#include "engine/foreign_text.h"
#include "engine/log.h"
#include "engine/text_layout.h"

namespace engine {

namespace {
FT_Library freetype() {
  static const FT_Library library = [] {
    FT_Library made = nullptr;
    FT_Init_FreeType(&made);
    return made;
  }();
  return library;
}
}  // namespace

namespace {
// In shares of the font size: the thinnest stroke that is drawn, and what makes a plain font bold.
constexpr double kThinnestStroke = 0.076, kThickening = 0.04;
// "˸" parts hours from minutes. Fonts draw it as the raised mark of phoneticians.
constexpr uint32_t kClockColon = 0x2F8;
constexpr std::string_view kClockColonText = "\u02F8";
}  // namespace

// One font file, opened when its first glyph is asked for. One that cannot be read still measures, as a
// monospaced font would, and draws nothing.
class Font {
 public:
  explicit Font(uint16_t number) : number(number) {}
  Font(const std::string& path, uint16_t number, bool isThickened = false) : number(number) {
    file = hb_blob_create_from_file_or_fail(path.c_str());
    if (!file) {
      logOnce("Font not found: " + path);
      return;
    }
    shape = hb_face_create(file, 0);
    unsigned length;
    const auto* bytes = reinterpret_cast<const FT_Byte*>(hb_blob_get_data(file, &length));
    // FreeType reads from these bytes as long as the face lives, so the blob is kept and released
    // after it.
    if (FT_New_Memory_Face(freetype(), bytes, length, 0, &face) != 0) {
      // The shaper stays null too, and by that the other functions know a font that only measures.
      face = nullptr;
      logOnce("Not a font: " + path);
      return;
    }
    shaper = hb_font_create(shape);
    // A new HarfBuzz font is scaled to its units per em, so dividing by them gives shares of the
    // font size.
    unitsPerSize = hb_face_get_upem(shape);
    hb_font_extents_t extents;
    if (hb_font_get_h_extents(shaper, &extents)) {
      lines.ascent = extents.ascender / unitsPerSize;
      // The descender is negative: 800 above, 200 below and no gap, at 1000 units, make a height
      // of 1.
      lines.height = (extents.ascender - extents.descender + extents.line_gap) / unitsPerSize;
    }
    hb_codepoint_t bar;
    hb_glyph_extents_t stem;
    // The width of "|" stands for the strokes of the font. At 0.05 a plain font gains 0.026 to
    // reach the thinnest stroke, while one made bold gains 0.04.
    if (hb_font_get_nominal_glyph(shaper, '|', &bar) && hb_font_get_glyph_extents(shaper, bar, &stem))
      thickening = std::max(isThickened ? kThickening : 0, kThinnestStroke - stem.width / unitsPerSize);
    // With the middle of the digits at 0.35 and that of the colon at 0.55 this is -0.2, which
    // shapeRun adds to the colon's height.
    colonDrop = middleOf('0') - middleOf(kClockColon);
  }
  Font(const Font&) = delete;
  ~Font() {
    hb_font_destroy(shaper);
    if (face) FT_Done_Face(face);
    hb_face_destroy(shape);
    hb_blob_destroy(file);
  }

  bool has(uint32_t character) const {
    hb_codepoint_t glyph;
    return shaper && hb_font_get_nominal_glyph(shaper, character, &glyph);
  }

  // The height of a glyph's middle above the line.
  double middleOf(uint32_t character) const {
    hb_codepoint_t glyph;
    hb_glyph_extents_t ink;
    if (!hb_font_get_nominal_glyph(shaper, character, &glyph) ||
        !hb_font_get_glyph_extents(shaper, glyph, &ink))
      return 0;
    // The bearing is the top edge and the height is negative, so half of it leads down to the
    // middle: 0.7 and -0.7 give 0.35.
    return (ink.y_bearing + ink.height / 2.0) / unitsPerSize;
  }

  const uint16_t number;
  double thickening = 0;  // of its strokes: thin ones would fade in small texts
  double colonDrop = 0;   // brings the colon of clocks to the middle of the digits
  hb_blob_t* file = nullptr;
  hb_face_t* shape = nullptr;
  FT_Face face = nullptr;
  hb_font_t* shaper = nullptr;
  double unitsPerSize = 1000;
  FontLines lines{0.8, 1};
};

namespace {

constexpr double kMonospacedAdvance = 0.6;

// All fonts by name, with the files that they come from.
struct Fonts {
  struct Entry {
    std::string path, boldPath;
    std::unique_ptr<Font> plain, bold;
  };
  std::map<std::string, Entry, std::less<>> entries;
  std::vector<std::string> fallbacks;
  std::string standard;
  // Goes on counting through resetFonts, because drawGlyph keeps pictures by this number and would
  // otherwise show those of an earlier font.
  uint16_t count = 0;

  const Font& open(std::string_view name, bool isBold) {
    auto found = entries.find(name.empty() ? std::string_view(standard) : name);
    if (found == entries.end()) {
      if (!name.empty()) logOnce("Unknown font: " + std::string(name));
      found = entries.find(standard);
      // Without a standard font an entry with no path is made, whose font measures and draws
      // nothing. It stays until defineFont replaces it or the fonts are reset.
      if (found == entries.end()) found = entries.try_emplace(standard).first;
    }
    Entry& entry = found->second;
    std::unique_ptr<Font>& font = isBold ? entry.bold : entry.plain;
    if (font) return *font;
    // Bold comes from its own file if there is one, else from the plain file with thicker strokes.
    if (entry.path.empty())
      font = std::make_unique<Font>(++count);
    else if (isBold && !entry.boldPath.empty())
      font = std::make_unique<Font>(entry.boldPath, ++count);
    else
      font = std::make_unique<Font>(entry.path, ++count, isBold);
    return *font;
  }
};
Fonts& fonts() {
  // Not destroyed at the end of the program, so other static objects may still use fonts while
  // they are taken down.
  static Fonts& fonts = *new Fonts;
  return fonts;
}

// Characters that show nothing by themselves belong to the run around them.
bool isInvisible(uint32_t character) {
  const auto category = utf8proc_category(static_cast<utf8proc_int32_t>(character));
  return category == UTF8PROC_CATEGORY_CF || category == UTF8PROC_CATEGORY_CC ||
         category == UTF8PROC_CATEGORY_MN || category == UTF8PROC_CATEGORY_ME;
}

const Font& fontFor(uint32_t character, const Font& wanted, const Font& before, bool isBold) {
  if (isInvisible(character)) return before;
  // A font that could not be opened has no characters, yet it keeps them, so that the line is
  // measured evenly instead of in a fallback.
  if (wanted.has(character) || !wanted.shaper) return wanted;
  for (const std::string& name : fonts().fallbacks)
    if (const Font& other = fonts().open(name, isBold); other.has(character)) return other;
  // Nobody has the character: the wanted font shows its sign for a missing glyph.
  return wanted;
}

// How deep each byte of a line lies in words that are read from right to left: 1 in them, 2 in the numbers
// among them. What parts two such words belongs to them. Empty for a line without any.
std::vector<uint8_t> levelsOf(std::string_view text) {
  std::vector<uint8_t> levels;
  // A quick test on the first bytes of characters: 0xD6 begins at U+0580, 0xE0 covers U+0800 to
  // U+0FFF, and 0xEF begins at U+F000. Emoji pass it too, and are sorted out below.
  const auto mayTurn = [](unsigned char byte) { return (byte >= 0xD6 && byte <= 0xE0) || byte >= 0xEF; };
  if (std::none_of(text.begin(), text.end(), mayTurn)) return levels;
  uint8_t last = 0;   // of the letter or digit before
  size_t behind = 0;  // where that ends
  for (size_t at = 0, end = 0; at < text.size(); at = end) {
    const Character character = characterAt(text, at);
    end = at + character.length;
    const auto kind = utf8proc_get_property(character.code)->bidi_class;
    const bool isBackward = kind == UTF8PROC_BIDI_CLASS_R || kind == UTF8PROC_BIDI_CLASS_AL;
    const bool isDigit = kind == UTF8PROC_BIDI_CLASS_EN || kind == UTF8PROC_BIDI_CLASS_AN;
    const bool isAccent = kind == UTF8PROC_BIDI_CLASS_NSM && at == behind;
    // Spaces and signs wait here: their level depends on the next letter or digit as well as on
    // the last.
    if (!isBackward && !isDigit && !isAccent && kind != UTF8PROC_BIDI_CLASS_L) continue;
    // Makes room at the first such letter, with 0 for all before it; later calls change nothing.
    if (isBackward) levels.resize(text.size());
    // An accent follows its letter. Digits count as 2 only after something at level 1 or 2, so a
    // number at the start of the line or after a Latin word stays at 0.
    const uint8_t level = isAccent ? last : isBackward ? 1 : isDigit && last ? 2 : 0;
    if (!levels.empty()) {
      // One byte between digits, other than a space, stays in the number: "12:30" after a Hebrew
      // word is all 2, but the space in "12 30" becomes 1.
      const bool isInNumber = last == 2 && level == 2 && at == behind + 1 && text[behind] != ' ';
      std::fill(levels.begin() + behind, levels.begin() + at, isInNumber ? 2 : last && level);
      std::fill(levels.begin() + at, levels.begin() + end, level);
    }
    last = level;
    behind = end;
  }
  return levels;
}

// A part of a line in one font and one direction.
struct Run {
  size_t begin, end;
  const Font* font;
  uint8_t level;
  bool isBackward() const { return level == 1; }
};

// From left to right.
std::vector<Run> runsOf(std::string_view text, std::string_view name, bool isBold) {
  const std::vector<uint8_t> levels = levelsOf(text);
  const Font& wanted = fonts().open(name, isBold);
  std::vector<Run> runs;
  for (size_t at = 0; at < text.size();) {
    const Character character = characterAt(text, at);
    // Before the first run there is no font to carry on, so an invisible character there takes the
    // wanted one.
    const Font& font = fontFor(character.code, wanted, runs.empty() ? wanted : *runs.back().font, isBold);
    const uint8_t level = levels.empty() ? 0 : levels[at];
    if (runs.empty() || runs.back().font != &font || runs.back().level != level)
      runs.push_back({at, at, &font, level});
    runs.back().end = at += character.length;
  }
  // Deeper runs are turned first, then all that are turned at all. A word A, a number in two fonts
  // 1 and 2, and a word B become A 2 1 B, then B 1 2 A: the words change sides and the number
  // still reads forwards.
  for (int depth = levels.empty() ? 0 : 2; depth > 0; --depth) {
    const auto isDeep = [depth](const Run& run) { return run.level >= depth; };
    for (auto from = runs.begin(); from != runs.end();) {
      from = std::find_if(from, runs.end(), isDeep);
      const auto to = std::find_if_not(from, runs.end(), isDeep);
      std::reverse(from, to);
      from = to;
    }
  }
  return runs;
}

void shapeRun(std::string_view text, const Run& run, std::vector<Glyph>& glyphs) {
  const Font& font = *run.font;
  if (!font.shaper) {
    // An index, since an iterator would not survive the growth of the list.
    const auto first = std::ssize(glyphs);
    for (size_t at = run.begin; at < run.end; at += characterAt(text, at).length)
      glyphs.push_back({&font, 0, at, kMonospacedAdvance, 0, 0, run.isBackward()});
    if (run.isBackward()) std::reverse(glyphs.begin() + first, glyphs.end());
    return;
  }
  static hb_buffer_t* const buffer = hb_buffer_create();
  hb_buffer_clear_contents(buffer);
  // HarfBuzz gets the whole line with the run marked in it, so that letters at its edges can join
  // their neighbours' shapes, and clusters count bytes from the start of the line.
  hb_buffer_add_utf8(buffer, text.data(), static_cast<int>(text.size()), static_cast<unsigned>(run.begin),
                     static_cast<int>(run.end - run.begin));
  hb_buffer_guess_segment_properties(buffer);
  // Set after the guess, which supplies script and language, so that the run's level decides the
  // direction. Glyphs come out from left to right either way.
  hb_buffer_set_direction(buffer, run.isBackward() ? HB_DIRECTION_RTL : HB_DIRECTION_LTR);
  hb_shape(font.shaper, buffer, nullptr, 0);
  unsigned count;
  const hb_glyph_info_t* infos = hb_buffer_get_glyph_infos(buffer, &count);
  const hb_glyph_position_t* places = hb_buffer_get_glyph_positions(buffer, &count);
  const double unit = 1 / font.unitsPerSize;
  for (unsigned i = 0; i < count; ++i) {
    const bool isColon = text.substr(infos[i].cluster).starts_with(kClockColonText);
    glyphs.push_back({&font, infos[i].codepoint, infos[i].cluster, places[i].x_advance * unit,
                      places[i].x_offset * unit, places[i].y_offset * unit + (isColon ? font.colonDrop : 0),
                      run.isBackward()});
  }
}

}  // namespace

void defineFont(std::string_view name, std::string_view file, Folder folder) {
  Fonts::Entry entry{.path = pathOf(file, folder)};
  // Without a dot the ending is empty: "city.ttf" leads to "city_bold.ttf", and "city" to
  // "city_bold".
  const size_t ending = std::min(file.rfind('.'), file.size());
  const std::string bold = std::string(file.substr(0, ending)) + "_bold" + std::string(file.substr(ending));
  if (fileExists(bold, folder)) entry.boldPath = pathOf(bold, folder);
  fonts().entries.insert_or_assign(std::string(name), std::move(entry));
}
void resetFonts() {
  fonts().entries.clear();
  fonts().fallbacks.clear();
  fonts().standard.clear();
}
void setFallbackFonts(std::vector<std::string> names) { fonts().fallbacks = std::move(names); }
void setDefaultFont(std::string_view name) { fonts().standard = name; }

FontLines linesOf(std::string_view name) { return fonts().open(name, false).lines; }

std::vector<Glyph> shapeLine(std::string_view text, std::string_view name, bool isBold) {
  std::vector<Glyph> glyphs;
  glyphs.reserve(text.size());
  for (const Run& run : runsOf(text, name, isBold)) shapeRun(text, run, glyphs);
  return glyphs;
}

std::vector<Letter> lettersOf(std::string_view text, std::string_view name, bool isBold) {
  std::vector<Letter> letters;
  letters.reserve(text.size());
  double left = 0;
  bool isTurned = false;
  for (const Glyph& glyph : shapeLine(text, name, isBold)) {
    // Glyphs from the same place in the text make one letter: a base 0.5 wide and an accent of no
    // width give a single letter of 0.5.
    if (letters.empty() || letters.back().begin != glyph.begin)
      letters.push_back({glyph.begin, left, 0, glyph.isBackward});
    letters.back().advance += glyph.advance;
    left += glyph.advance;
    isTurned |= glyph.isBackward;
  }
  // Back to the order of the text; each letter keeps the left edge it has on the screen.
  if (isTurned) std::ranges::sort(letters, {}, &Letter::begin);
  return letters;
}

// The answer lies in the cache, which a later call may empty: use it before asking for the next
// glyph.
const GlyphPicture& drawGlyph(const Glyph& glyph, double pixels, double shift) {
  // Sizes to a quarter of a pixel and shifts likewise, so that most glyphs are drawn once.
  constexpr size_t kMostKept = 20000;
  static auto& drawn = *new std::unordered_map<uint64_t, GlyphPicture>;
  // 12.3 pixels become 49 quarters, so the glyph is drawn at 12.25; a shift of 0.6 becomes 2
  // quarters.
  const uint64_t size = std::clamp(std::lround(pixels * 4), 4L, 8000L);
  const uint64_t part = std::clamp(static_cast<int>(shift * 4), 0, 3);
  // Size and part need at most 15 bits, as 8000 is the largest size, so they stay clear of the
  // glyph's number above them.
  const uint64_t key = uint64_t{glyph.font->number} << 48 | uint64_t{glyph.number} << 16 | size << 2 | part;
  if (drawn.size() > kMostKept) drawn.clear();
  const auto [found, isNew] = drawn.try_emplace(key);
  GlyphPicture& picture = found->second;
  FT_Face face = glyph.font->face;
  // A glyph that fails below also stays in the cache, as an empty picture, and is not tried again.
  if (!isNew || !face) return picture;

  // FreeType counts in 64ths, so a quarter is 16 of them, and at 72 dots per inch a point is a
  // pixel.
  FT_Set_Char_Size(face, static_cast<FT_F26Dot6>(size * 16), 0, 72, 72);
  // The steps below change the outline, so a ready-made bitmap would not do.
  if (FT_Load_Glyph(face, glyph.number, FT_LOAD_NO_HINTING | FT_LOAD_NO_BITMAP) != 0) return picture;
  FT_Outline& outline = face->glyph->outline;
  if (const double strength = glyph.font->thickening * static_cast<double>(size) * 16; strength > 0) {
    FT_Outline_Embolden(&outline, static_cast<FT_Pos>(strength));
    // Emboldening grows the outline to the right and upwards; going back by half keeps it centred.
    FT_Outline_Translate(&outline, static_cast<FT_Pos>(-strength / 2), static_cast<FT_Pos>(-strength / 2));
  }
  // Must come before rendering, since a finished bitmap can only be placed at whole pixels.
  FT_Outline_Translate(&outline, static_cast<FT_Pos>(part * 16), 0);
  if (FT_Render_Glyph(face->glyph, FT_RENDER_MODE_NORMAL) != 0) return picture;
  const FT_Bitmap& bitmap = face->glyph->bitmap;
  picture = {face->glyph->bitmap_left,
             face->glyph->bitmap_top,
             static_cast<int>(bitmap.width),
             static_cast<int>(bitmap.rows),
             {}};
  picture.coverage.resize(size_t{bitmap.width} * bitmap.rows);
  // Rows in FreeType's bitmap may be padded, and the next glyph of this face overwrites it, so
  // they are copied close together.
  for (unsigned row = 0; row < bitmap.rows; ++row)
    std::copy_n(bitmap.buffer + ptrdiff_t{row} * bitmap.pitch, bitmap.width,
                picture.coverage.data() + size_t{row} * bitmap.width);
  return picture;
}

}  // namespace engine
