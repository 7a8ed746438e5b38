#include "engine/foreign_text.h"

#include <utf8proc.h>

namespace engine {

namespace {

constexpr int32_t kReplacement = 0xFFFD;
constexpr std::string_view kReplacementText = "\uFFFD";
constexpr int32_t kNonJoiner = 0x200C, kJoiner = 0x200D;
// From here on letters and emoji may join: Latin, Greek and Cyrillic ones never do.
constexpr int32_t kFirstJoining = 0x0590;
constexpr int32_t kEmptyBraille = 0x2800, kEmptyNote = 0x1D159;
// They stand for nothing yet, but are set aside for signs that nobody sees, and fonts leave them out already.
// All others without a meaning are drawn as a box: they may be a later year's emoji.
constexpr bool isSetAside(int32_t character) {
  return character == 0x2065 || (character >= 0xFFF0 && character <= 0xFFF8) ||
         (character >= 0xE0000 && character <= 0xE0FFF);
}
// The flags of regions are written with these, behind an emoji.
constexpr bool isFlagPart(int32_t character) { return character >= 0xE0020 && character <= 0xE007F; }
constexpr int32_t kFirstEmoji = 0x1F000;
// They choose among the shapes of a letter or an emoji.
constexpr bool isVariation(int32_t character) {
  return (character >= 0x180B && character <= 0x180F) || (character >= 0xFE00 && character <= 0xFE0F) ||
         (character >= 0xE0100 && character <= 0xE01EF);
}
constexpr bool isJoiner(int32_t character) { return character == kJoiner || character == kNonJoiner; }

bool isSeen(int32_t character, int32_t before) {
  if (character < 0x7F) return character >= ' ' || character == '\n';
  if (isFlagPart(character)) return before >= kFirstEmoji;
  if (isJoiner(character)) return before >= kFirstJoining && !isJoiner(before);
  if (isVariation(character)) return before >= kFirstJoining && !isJoiner(before) && !isVariation(before);
  if (utf8proc_get_property(character)->ignorable || isSetAside(character)) return false;
  if (character == kEmptyBraille || character == kEmptyNote) return false;
  switch (utf8proc_category(character)) {
    case UTF8PROC_CATEGORY_CC:
    case UTF8PROC_CATEGORY_CF:
    case UTF8PROC_CATEGORY_CS:
    case UTF8PROC_CATEGORY_ZL:
    case UTF8PROC_CATEGORY_ZP:
      return false;
    default:
      return true;
  }
}

// The length of the clean beginning of a text.
size_t cleanLength(std::string_view text, int32_t& before) {
  for (size_t at = 0; at < text.size();) {
    const Character next = characterAt(text, at);
    if (next.code == kReplacement || !isSeen(next.code, before)) return at;
    before = next.code;
    at += next.length;
  }
  return text.size();
}

}  // namespace

Character characterAt(std::string_view text, size_t at) {
  const auto* bytes = reinterpret_cast<const utf8proc_uint8_t*>(text.data()) + at;
  if (*bytes < 0x80) return {*bytes, 1};
  utf8proc_int32_t code;
  const auto length = utf8proc_iterate(bytes, static_cast<utf8proc_ssize_t>(text.size() - at), &code);
  return length > 0 ? Character{code, static_cast<size_t>(length)} : Character{kReplacement, 1};
}

std::string cleanText(std::string_view text) {
  std::string result;
  for (int32_t before = 0;;) {
    const size_t length = cleanLength(text, before);
    result += text.substr(0, length);
    text.remove_prefix(length);
    if (text.empty()) return result;
    const Character next = characterAt(text, 0);
    if (next.code == kReplacement) result += kReplacementText, before = 0;
    text.remove_prefix(next.length);
  }
}

bool isCleanText(std::string_view text) {
  int32_t before = 0;
  return cleanLength(text, before) == text.size();
}

}  // namespace engine
