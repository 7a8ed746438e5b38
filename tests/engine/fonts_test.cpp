/*
 * Checks how text is cleaned, shaped, measured, edited and drawn with the font files of the
 * resources folder. The fixture defines the fonts and their fallbacks anew before each test that
 * needs them. The tests then set two views of one text against each other: measured lines against
 * the source, carets against touches, glyph order against reading order, drawn pixels against the
 * measured width.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <filesystem>
#include <fstream>
#include <set>

#include "engine/controls.h"
#include "engine/font.h"
#include "engine/foreign_text.h"
#include "engine/input.h"
#include "engine/text_layout.h"
#include "folders.h"

// The fonts that the game ships, and the texts that it shows in them.
namespace engine {
namespace {

class FontsTest : public testing::Test {
 protected:
  // The font paths are relative to the resources folder, so the folder is set first.
  FontsTest() {
    setFolder(Folder::resources, resourcesFolder());
    for (const char* name : {"freemono", "russo_one", "hangul", "kana", "freeserif"})
      defineFont(name, "fonts/" + std::string(name) + ".ttf");
    setFallbackFonts({"freemono", "hangul", "kana", "freeserif"});
    setDefaultFont("freemono");
  }
};

TEST(ForeignTextTest, KeepsWhatCanBeReadAndNothingElse) {
  const struct {
    std::string text, clean;
  } cases[] = {
      {"Evelyn\xff", "Evelyn�"},
      {"\x80\x80\xD0", "���"},
      {"\xED\xA0\x80 half a pair", "��� half a pair"},
      {"Bo\u200Bss \u202Eolleh\u2066", "Boss olleh"},
      {"Bo\u200Dss \u3164\u00AD", "Boss "},
      {"one\r\n\ttwo\x1b[31m", "one\ntwo[31m"},
      {"שלום\u200D\u200C\uFE0F\u200D", "שלום\u200D"},
      {"Bo\u2065s\uFFF0s\U000E0080 \U0001D159\u2800", "Boss "},
  };
  // A broken byte becomes one replacement character each, so three of them give three.
  for (const auto& [text, clean] : cases) {
    EXPECT_EQ(cleanText(text), clean);
    EXPECT_FALSE(isCleanText(text));
  }
  // The joiners that were dropped from "Boss" are legitimate between Persian or Indic letters and
  // within emoji.
  for (const char* text :
       {"Ёжик, 안녕 こんにちは", "שלום", "می‌خواهم", "हिन्दी क्ष्‍य",
        "ภาษาไทย", "👩‍👩‍👧 🏴󠁧󠁢󠁳󠁣󠁴󠁿 ❤️", "\U0001FAE9 of a later year"})
    EXPECT_TRUE(isCleanText(text)) << text;
}

// Each letter of a text lies on one of its lines, and is found again where it was drawn.
TEST_F(FontsTest, KeepTheirPlacesInAllScripts) {
  for (const std::string text :
       {"דוד: Hello, who wants to trade a rope for two apples?", "שלום עולם 12:30 abc", "مرحبا بالعالم",
        "नमस्ते दुनिया क्ष्म", "ภาษาไทยไม่มีช่องว่าง", "👩‍👩‍👧 and 한국어, こんにちは",
        "broken \xff\xff\xff\xff bytes \xe2\x82"}) {
    const TextMeasure measure = measureText(text, {.size = 40, .wrapWidth = 300});
    std::string joined;
    for (size_t line = 0; line < measure.lines.size(); ++line) {
      // The starts are byte offsets into the source, so a line is an exact slice of it even among
      // broken bytes.
      EXPECT_EQ(text.substr(measure.starts[line], measure.lines[line].size()), measure.lines[line]);
      joined += measure.lines[line];
    }
    EXPECT_EQ(measure.starts[0], 0u);
    std::string whole = text;
    // Spaces may vanish where a line breaks, so they are left out on both sides.
    for (std::string* each : {&joined, &whole}) std::erase(*each, ' ');
    EXPECT_EQ(joined, whole);

    stage().removeChildren();
    auto* field = stage().insert(make<TextField>(TextField::Options{.width = 3000, .size = 40}));
    field->setText(text);
    field->focus();
    // The last place is the one behind the last character, hence <=.
    for (int place = 0; place <= textLength(text); ++place) {
      field->setCursor(place);
      const Rect caret = field->caretBounds();
      touch(Phase::began, 0, caret.x, caret.y + 10);
      touch(Phase::ended, 0, caret.x, caret.y + 10);
      EXPECT_NEAR(field->caretBounds().x, caret.x, 1) << text << ' ' << place;
    }
  }
}

// Numbers are read as ever.
TEST_F(FontsTest, WriteHebrewAndArabicFromRightToLeft) {
  const std::string text = "a שלום, 12:30 עולם b";
  std::string seen;
  // Glyphs come from left to right as they are drawn, and begin is a byte offset. A Hebrew letter
  // takes two bytes in UTF-8, so its second byte is copied too.
  for (const Glyph& glyph : shapeLine(text, "freemono", false)) {
    seen += text[glyph.begin];
    if (text[glyph.begin] & 0x80) seen += text[glyph.begin + 1];
  }
  EXPECT_EQ(seen, "a םלוע 12:30 ,םולש b");
}

TEST_F(FontsTest, HaveAGlyphForEveryCharacterOfTheTexts) {
  // Glyph number 0 means that neither russo_one nor a fallback has the character.
  std::set<std::string> missing;
  int lines = 0;
  for (const auto& file : std::filesystem::recursive_directory_iterator(projectFolder() + "/content/texts")) {
    std::ifstream content(file.path());
    for (std::string line; std::getline(content, line); ++lines)
      for (const Glyph& glyph : shapeLine(line, "russo_one", false))
        if (glyph.number == 0 && line[glyph.begin] != '\t')
          missing.insert(textPart(std::string_view(line).substr(glyph.begin), 1, 1) + " in " +
                         file.path().filename().string());
  }
  // With an empty folder the search would find nothing missing and pass.
  EXPECT_GT(lines, 100);
  EXPECT_THAT(missing, testing::IsEmpty());
}

TEST_F(FontsTest, DrawTextWhereItWasMeasured) {
  const Text text("Ёж한も", {.size = 40, .wrapWidth = 300, .align = Align::right});
  const TextPicture picture = drawText(text, 2);
  int first = picture.width, last = 0;
  for (size_t i = 0; i < picture.coverage.size(); ++i)
    if (picture.coverage[i] > 100) {
      first = std::min(first, static_cast<int>(i) % picture.width);
      last = std::max(last, static_cast<int>(i) % picture.width);
    }
  // The picture has two pixels to a unit, so columns are halved before the area's offset is added.
  const double left = first / 2.0 + picture.area.x, right = last / 2.0 + picture.area.x;
  EXPECT_NEAR(right, 300, 10);
  EXPECT_NEAR(left, 300 - measureText("Ёж한も", {.size = 40}).width, 10);
}

}  // namespace
}  // namespace engine
