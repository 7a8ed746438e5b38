#include "engine/text_layout.h"

#include <utf8proc.h>

#include <algorithm>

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
  const auto* bytes = reinterpret_cast<const utf8proc_uint8_t*>(text.data());
  for (size_t at = 0; at < text.size();) {
    utf8proc_int32_t character;
    const auto length =
        utf8proc_iterate(bytes + at, static_cast<utf8proc_ssize_t>(text.size() - at), &character);
    if (length <= 0) {
      result += text[at++];
      continue;
    }
    utf8proc_uint8_t out[4];
    const auto written = utf8proc_encode_char(map(character), out);
    result.append(reinterpret_cast<const char*>(out), written);
    at += length;
  }
  return result;
}
}  // namespace

int textLength(std::string_view text) {
  return static_cast<int>(std::count_if(text.begin(), text.end(), [](char c) { return (c & 0xC0) != 0x80; }));
}

std::string textPart(std::string_view text, int from, int to) {
  const int length = textLength(text);
  if (from < 0) from += length + 1;
  if (to < 0) to += length + 1;
  from = std::max(from, 1);
  to = std::min(to, length);
  if (from > to) return {};
  const size_t begin = offsetOf(text, from - 1);
  return std::string(text.substr(begin, offsetOf(text.substr(begin), to - from + 1)));
}

std::string lowerCase(std::string_view text) { return mapped(text, utf8proc_tolower); }
std::string upperCase(std::string_view text) { return mapped(text, utf8proc_toupper); }

// ---- Layout

TextMeasure measureText(std::string_view content, const Text::Style& style) {
  TextMeasure result;
  for (size_t at = 0; at <= content.size();) {
    const size_t end = std::min(content.find('\n', at), content.size());
    result.lines.emplace_back(content.substr(at, end - at));
    result.width = std::max(result.width, textLength(result.lines.back()) * style.size * 0.6);
    at = end + 1;
  }
  result.height = static_cast<double>(result.lines.size()) * style.size * 1.2;
  return result;
}

}  // namespace engine
