#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <filesystem>
#include <fstream>
#include <set>

#include "engine/font.h"
#include "engine/foreign_text.h"
#include "engine/text_layout.h"
#include "folders.h"

// The fonts that the game ships, and the texts that it shows in them.
namespace engine {
namespace {

class FontsTest : public testing::Test {
 protected:
  FontsTest() {
    setFolder(Folder::resources, resourcesFolder());
    for (const char* name : {"freemono", "russo_one", "hangul", "kana"})
      defineFont(name, "fonts/" + std::string(name) + ".ttf");
    setFallbackFonts({"freemono", "hangul", "kana"});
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
  };
  for (const auto& [text, clean] : cases) {
    EXPECT_EQ(cleanText(text), clean);
    EXPECT_FALSE(isCleanText(text));
  }
  for (const char* text :
       {"Ёжик, 안녕 こんにちは", "שלום", "می‌خواهم", "हिन्दी क्ष्‍य",
        "ภาษาไทย", "👩‍👩‍👧 🏴󠁧󠁢󠁳󠁣󠁴󠁿 ❤️"})
    EXPECT_TRUE(isCleanText(text)) << text;
}

TEST_F(FontsTest, HaveAGlyphForEveryCharacterOfTheTexts) {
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
  const double left = first / 2.0 + picture.area.x, right = last / 2.0 + picture.area.x;
  EXPECT_NEAR(right, 300, 10);
  EXPECT_NEAR(left, 300 - measureText("Ёж한も", {.size = 40}).width, 10);
}

}  // namespace
}  // namespace engine
