#include "engine/foreign_text.h"

#include <utf8proc.h>

#include <algorithm>
#include <array>

namespace engine {

namespace {

constexpr std::string_view kReplacement = "\xEF\xBF\xBD";
constexpr utf8proc_int32_t kNonJoiner = 0x200C, kJoiner = 0x200D;
// From here on letters and emoji may join: Latin, Greek and Cyrillic ones never do.
constexpr utf8proc_int32_t kFirstJoining = 0x0590;
// Letters and marks by their kind, and yet nothing to be seen: fillers, the empty braille cell, the grapheme
// joiner.
constexpr std::array<utf8proc_int32_t, 8> kEmpty = {0x034F, 0x115F, 0x1160, 0x17B4,
                                                    0x17B5, 0x2800, 0x3164, 0xFFA0};
// The flags of regions are written with these.
constexpr bool isFlagPart(utf8proc_int32_t character) { return character >= 0xE0020 && character <= 0xE007F; }

bool isSeen(utf8proc_int32_t character, utf8proc_int32_t before) {
  if (character == '\n') return true;
  if (character == kJoiner || character == kNonJoiner || isFlagPart(character))
    return before >= kFirstJoining;
  if (std::find(kEmpty.begin(), kEmpty.end(), character) != kEmpty.end()) return false;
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

}  // namespace

std::string cleanText(std::string_view text) {
  std::string result;
  result.reserve(text.size());
  const auto* bytes = reinterpret_cast<const utf8proc_uint8_t*>(text.data());
  utf8proc_int32_t before = 0;
  for (size_t at = 0; at < text.size();) {
    utf8proc_int32_t character;
    const auto length =
        utf8proc_iterate(bytes + at, static_cast<utf8proc_ssize_t>(text.size() - at), &character);
    if (length <= 0) {
      result += kReplacement;
      before = 0;
      ++at;
      continue;
    }
    if (isSeen(character, before)) {
      result += text.substr(at, length);
      before = character;
    }
    at += length;
  }
  return result;
}

bool isCleanText(std::string_view text) { return cleanText(text) == text; }

}  // namespace engine
