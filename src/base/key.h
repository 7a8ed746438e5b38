#pragma once

#include <cstdint>
#include <cstring>
#include <string>
#include <string_view>
#include <utility>

namespace vastel {

class Value;

// The name of a field or the number of a position. A whole number and its text form are one key, so a table
// survives the way through JSON unchanged. Keys written as literals are hashed by the compiler; comparing two
// keys compares two numbers.
class Key {
 public:
  constexpr Key() = default;
  template <size_t N>
  [[gnu::always_inline]] constexpr Key(const char (&literal)[N]) {
    int64_t number = 0;
    if (literal[0] <= '9' && asWhole(std::string_view(literal, N - 1), number)) {
      code_ = codeOf(number);
    } else {
      code_ = hashLiteral(literal, std::make_index_sequence<(N + 6) / 8>());
      name_ = literal;
    }
  }
  template <size_t N>
  Key(char (&buffer)[N]) : Key(std::string_view(buffer)) {}
  template <class T>
  requires std::same_as<T, const char*> Key(const T& text) : Key(std::string_view(text)) {}
  Key(std::string_view text);
  Key(const std::string& text) : Key(std::string_view(text)) {}
  template <std::integral T>
  requires(!std::same_as<T, bool> && !std::same_as<T, char>) constexpr Key(T number)
      : code_(codeOf(static_cast<int64_t>(number))) {}
  // A text or a number names a field; nothing, flags and tables give no key.
  Key(const Value& value);
  // The key of a name that a stranger has sent. Such a name isn't kept: the key finds what the name would,
  // and tells it only when the program knows it from elsewhere.
  static Key passing(std::string_view text);

  constexpr bool isNone() const { return code_ == 0; }
  constexpr bool isNumber() const { return code_ != 0 && code_ < kNameBit; }
  constexpr bool isName() const { return code_ >= kNameBit; }
  constexpr int64_t number() const {
    const uint64_t zigzag = code_ - 1;
    return static_cast<int64_t>(zigzag >> 1) ^ -static_cast<int64_t>(zigzag & 1);
  }
  // The name of a name; empty for a number.
  std::string_view name() const { return name_ ? std::string_view(name_) : std::string_view(); }
  // The text form of either kind.
  std::string text() const { return isNumber() ? std::to_string(number()) : std::string(name()); }

  constexpr uint64_t code() const { return code_; }

  // Up to 8 characters as one number, the first one lowest.
  static uint64_t load(const char* text, size_t size) {
    const auto part = [text](auto word, size_t at) {
      std::memcpy(&word, text + at, sizeof word);
      return uint64_t{word};
    };
    if (size == 8) return part(uint64_t{}, 0);
    if (size >= 4) return part(uint32_t{}, 0) | part(uint32_t{}, size - 4) << ((size - 4) * 8);
    if (size == 0) return 0;
    return part(uint8_t{}, 0) | part(uint8_t{}, size / 2) << (size / 2 * 8) |
           part(uint8_t{}, size - 1) << ((size - 1) * 8);
  }

  constexpr bool operator==(const Key& other) const { return code_ == other.code_; }
  // Numbers first, by size; then names in byte order.
  bool operator<(const Key& other) const;

 private:
  static constexpr uint64_t kNameBit = uint64_t{1} << 63;

  constexpr Key(std::string_view text, const char* lasting) {
    int64_t number = 0;
    if (asWhole(text, number)) {
      code_ = codeOf(number);
    } else {
      code_ = hash(text);
      name_ = lasting;
    }
  }

  static constexpr uint64_t codeOf(int64_t number) {
    return ((static_cast<uint64_t>(number) << 1) ^ static_cast<uint64_t>(number >> 63)) + 1;
  }
  static constexpr bool asWhole(std::string_view text, int64_t& number);
  static constexpr uint64_t hash(std::string_view text);
  static constexpr uint64_t kFactor = 0x9E3779B97F4A7C15u;
  [[gnu::always_inline]] static constexpr uint64_t mix(uint64_t hash, uint64_t word) {
    hash = (hash ^ word) * kFactor;
    return hash ^ (hash >> 29);
  }
  // The same as hash(), written out so that the compiler folds it into a number.
  template <size_t At, size_t N>
  [[gnu::always_inline]] static constexpr uint64_t byteOf(const char (&literal)[N]) {
    return At < N - 1 ? uint64_t{static_cast<unsigned char>(literal[At < N ? At : 0])} << (At % 8 * 8) : 0;
  }
  template <size_t From, size_t N>
  [[gnu::always_inline]] static constexpr uint64_t wordOf(const char (&literal)[N]) {
    return byteOf<From>(literal) | byteOf<From + 1>(literal) | byteOf<From + 2>(literal) |
           byteOf<From + 3>(literal) | byteOf<From + 4>(literal) | byteOf<From + 5>(literal) |
           byteOf<From + 6>(literal) | byteOf<From + 7>(literal);
  }
  template <size_t N, size_t... Word>
  [[gnu::always_inline]] static constexpr uint64_t hashLiteral(const char (&literal)[N],
                                                               std::index_sequence<Word...>) {
    uint64_t result = (N - 1) * kFactor;
    ((result = mix(result, wordOf<Word * 8>(literal))), ...);
    return result | kNameBit;
  }

  uint64_t code_ = 0;
  const char* name_ = nullptr;  // lives as long as the program
};

constexpr bool Key::asWhole(std::string_view text, int64_t& number) {
  const bool negative = !text.empty() && text[0] == '-';
  const std::string_view digits = negative ? text.substr(1) : text;
  if (digits.empty() || digits.size() > 15 || (digits[0] == '0' && (digits.size() > 1 || negative)))
    return false;
  for (char digit : digits) {
    if (digit < '0' || digit > '9') return false;
    number = number * 10 + (digit - '0');
  }
  if (negative) number = -number;
  return true;
}

constexpr uint64_t Key::hash(std::string_view text) {
  uint64_t result = text.size() * kFactor;
  for (size_t at = 0; at < text.size(); at += 8) {
    uint64_t word = 0;
    const size_t size = text.size() - at < 8 ? text.size() - at : 8;
    if (std::is_constant_evaluated())
      for (size_t i = 0; i < size; ++i) word |= uint64_t{static_cast<unsigned char>(text[at + i])} << (8 * i);
    else
      word = load(text.data() + at, size);
    result = mix(result, word);
  }
  return result | kNameBit;
}

}  // namespace vastel
