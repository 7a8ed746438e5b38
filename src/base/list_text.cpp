/*
 * Turns the text of a list into a Value by recursive descent, with one position, at_, that moves
 * forward over the text. file() tells a single value from a row of assignments; value() looks at
 * the first character and passes on to the reader for tables, texts, numbers or bare words.
 * Entries of open tables gather on shared rows, and table() makes a table of its own part once it
 * meets the closing brace. A Fault thrown at any depth ends the reading, and read() turns it into
 * a message and a line.
 */
#include "base/list_text.h"

#include <array>
#include <bit>
#include <charconv>
#include <cstdint>
#include <cstring>
#include <utility>

namespace vastel {

namespace {

constexpr int kDeepest = 200;

// What a character can be part of.
enum : uint8_t { kSpace = 1, kDigit = 2, kWord = 4 };
constexpr std::array<uint8_t, 256> kKinds = [] {
  std::array<uint8_t, 256> kinds{};
  for (const char c : {' ', '\t', '\n', '\r', ',', ';'}) kinds[c] |= kSpace;
  for (int c = '0'; c <= '9'; ++c) kinds[c] |= kDigit | kWord;
  for (int c = 'a'; c <= 'z'; ++c) kinds[c] |= kWord, kinds[c - 'a' + 'A'] |= kWord;
  // Every byte of a UTF-8 character beyond ASCII counts as part of a word, so names may hold such
  // letters.
  for (int c = 0x80; c <= 0xFF; ++c) kinds[c] |= kWord;
  kinds['_'] |= kWord;
  return kinds;
}();
bool is(uint8_t kind, char c) { return kKinds[static_cast<unsigned char>(c)] & kind; }

constexpr int kExactDigits = 15;  // whole numbers and powers of ten of that many digits are exact
constexpr double kPowers[] = {1,   1e1, 1e2,  1e3,  1e4,  1e5,  1e6,  1e7,
                              1e8, 1e9, 1e10, 1e11, 1e12, 1e13, 1e14, 1e15};

struct Fault {
  const char* why;
};

}  // namespace

// One pass over the text. The contents of open tables wait on stacks, where they are made, so that each table
// is filled in one go.
class ListReader {
 public:
  explicit ListReader(std::string_view text)
      : at_(text.data()), end_(text.data() + text.size()), begin_(at_) {}

  ListResult read() {
    ListResult result;
    try {
      result.value = file();
    } catch (const Fault& fault) {
      result.error = fault.why;
      result.line = 1;
      for (const char* c = begin_; c < at_; ++c) result.line += *c == '\n';
    }
    return result;
  }

 private:
  Value file() {
    if (std::string_view(at_, end_ - at_).starts_with("\xEF\xBB\xBF")) at_ += 3;
    skip();
    if (takeWord("local")) return assignments();
    takeWord("return");
    Value result = value();
    skip();
    if (at_ != end_) throw Fault{"something follows the end of the list"};
    return result;
  }

  // local st= {}; st["id"]= value …; return st
  Value assignments() {
    // The name is free, but each assignment and the final return must repeat it.
    const std::string_view name = word();
    expect('=');
    Value result = value();
    while (!takeWord("return")) {
      if (word() != name) throw Fault{"expected the name of the table that the file fills"};
      const Key key = skip() == '.' ? (++at_, Key(word())) : bracketKey();
      expect('=');
      result.set(key, value());
      // Tested here so that a text which ends early gets this message and not the one of word().
      if (skip() == 0) throw Fault{"the file does not return its table"};
    }
    if (word() != name) throw Fault{"the file returns another table than it fills"};
    return result;
  }

  // The next character after white space, separators and comments; 0 at the end.
  char skip() {
    while (true) {
      const char* c = at_;
      while (c != end_ && is(kSpace, *c)) ++c;
      at_ = c;
      if (c == end_) return 0;
      // A single minus is handed back, since it may begin a number; only two in a row open a
      // comment.
      if (*c != '-' || c + 1 == end_ || c[1] != '-') return *c;
      comment();
    }
  }
  void comment() {
    at_ += 2;
    if (end_ - at_ >= 2 && at_[0] == '[' && at_[1] == '[')
      longText();
    else
      at_ = std::find(at_, end_, '\n');
  }

  void expect(char wanted) {
    if (skip() != wanted)
      throw Fault{wanted == '=' ? "expected =" : wanted == ']' ? "expected ]" : "expected ["};
    ++at_;
  }
  std::string_view word() {
    skip();
    const char* from = at_;
    const char* c = from;
    while (c != end_ && is(kWord, *c)) ++c;
    if (c == from) throw Fault{"expected a name or a value"};
    at_ = c;
    return {from, static_cast<size_t>(c - from)};
  }
  bool takeWord(std::string_view wanted) {
    skip();
    if (!std::string_view(at_, end_ - at_).starts_with(wanted)) return false;
    // The word must end here too: "returned" doesn't count as "return", and at_ stays where it
    // was.
    if (at_ + wanted.size() != end_ && is(kWord, at_[wanted.size()])) return false;
    at_ += wanted.size();
    return true;
  }
  // ["5"] and [5] give the same key, because Key treats a whole number and its text form as one.
  Key bracketKey() {
    expect('[');
    skip();
    const Value inside = value();
    expect(']');
    const Key key(inside);
    if (key.isNone()) throw Fault{"only a number or a text can be a key"};
    return key;
  }

  // Reads a value and puts it at the end of a row.
  void value(int depth, Row<Value>& into) {
    const char first = skip();
    if (first == '{')
      into.add(table(depth + 1));
    else if (first == '"' || first == '\'')
      quoted(first, into);
    else if (first == '[')
      into.add(longText());
    else if (is(kDigit, first) || first == '-' || first == '.' || first == '+')
      into.add(number());
    else
      into.add(named(word()));
  }
  // Uses the end of positions_ as a resting place and takes the value off again, so it can be
  // called for a key in the middle of a table without disturbing the entries that wait there.
  Value value() {
    value(0, positions_);
    Value result = std::move(positions_.back());
    positions_.pop_back();
    return result;
  }
  static Value named(std::string_view word) {
    if (word == "true") return true;
    if (word == "false") return false;
    if (word == "nil") return {};
    throw Fault{"a bare word is no value: texts stand in quotes"};
  }

  double number() {
    const char* c = at_;
    const bool isNegative = *c == '-';
    if (isNegative || *c == '+') ++c;
    // Nearly all numbers have few digits: then both parts of this division are exact, and so is its result.
    uint64_t digits = 0;
    const char* first = c;
    while (c != end_ && is(kDigit, *c)) digits = digits * 10 + static_cast<uint64_t>(*c++ - '0');
    ptrdiff_t count = c - first, decimals = 0;
    if (c != end_ && *c == '.') {
      first = ++c;
      while (c != end_ && is(kDigit, *c)) digits = digits * 10 + static_cast<uint64_t>(*c++ - '0');
      decimals = c - first;
      count += decimals;
    }
    // No digits, more than 15 of them, or a letter right behind them, as in 2e5, need the slower
    // way. at_ hasn't moved yet, so longNumber() starts again from the sign, and a digit sum that
    // has overflowed is thrown away.
    if (count == 0 || count > kExactDigits || (c != end_ && is(kWord, *c))) return longNumber();
    at_ = c;
    double size = static_cast<double>(digits);
    // For 12.5 the digits are 125 with one decimal, which gives 125 / 10. The test above keeps
    // decimals within the 15 that kPowers reaches.
    if (decimals) size /= kPowers[decimals];
    return isNegative ? -size : size;
  }
  double longNumber() {
    // from_chars takes a leading minus but no plus.
    if (*at_ == '+') ++at_;
    double result = 0;
    const auto [after, fault] = std::from_chars(at_, end_, result);
    if (fault != std::errc()) throw Fault{"a number that cannot be read"};
    at_ = after;
    return result;
  }

  // The next character that ends a text or needs a closer look; 8 of them are looked at in one step.
  const char* skipPlain(const char* c, char quote) const {
    constexpr uint64_t kOnes = 0x0101010101010101, kHighs = kOnes * 0x80;
    // The wanted character becomes a zero byte, and subtracting 1 from that sets its top bit;
    // ~word drops bytes whose top bit was set before.
    const auto holds = [](uint64_t word, char wanted) {
      word ^= kOnes * static_cast<unsigned char>(wanted);
      return (word - kOnes) & ~word;
    };
    for (; end_ - c >= 8; c += 8) {
      uint64_t word;
      std::memcpy(&word, c, 8);
      const uint64_t ends = (holds(word, quote) | holds(word, '\\') | holds(word, '\n')) & kHighs;
      // A borrow can wrongly mark bytes above a real match but none below it, so the lowest mark
      // counts. With the lowest byte first in memory, a quote in the third byte sets bit 23, and
      // 23 / 8 leads to c + 2.
      if (ends) return c + std::countr_zero(ends) / 8;
    }
    while (c != end_ && *c != quote && *c != '\\' && *c != '\n') ++c;
    return c;
  }

  void quoted(char quote, Row<Value>& into) {
    const char* from = ++at_;
    at_ = skipPlain(from, quote);
    // Without a backslash the text is added straight from the source, with no string built in
    // between.
    if (at_ != end_ && *at_ == quote) return into.add(std::string_view(from, at_++ - from));
    std::string text(from, at_);
    for (;; ++at_) {
      if (at_ == end_ || *at_ == '\n') throw Fault{"a text is not closed on its line"};
      if (*at_ == quote) break;
      // escaped() leaves at_ on the last character it used, and the step of the loop moves past
      // it. For an unknown mark that is the backslash, so the next character is read as usual.
      text += *at_ == '\\' ? escaped() : *at_;
    }
    ++at_;
    into.add(text);
  }
  // A backslash before anything but a known mark is itself.
  char escaped() {
    if (at_ + 1 == end_) return '\\';
    switch (at_[1]) {
      case 'n':
        return ++at_, '\n';
      case 't':
        return ++at_, '\t';
      case '"':
      case '\'':
      case '\\':
        return *++at_;
      default:
        return '\\';
    }
  }
  std::string_view longText() {
    if (end_ - at_ < 2 || at_[1] != '[') throw Fault{"expected [["};
    const std::string_view rest(at_ + 2, end_ - at_ - 2);
    const size_t size = rest.find("]]");
    if (size == std::string_view::npos) throw Fault{"a long text is not closed"};
    // The 4 are both pairs of brackets: [[ab]] has size 2 and takes 6 characters. Nothing inside
    // is unescaped, and the first ]] ends it.
    at_ += size + 4;
    return rest.substr(0, size);
  }

  engine::Ref<Table> table(int depth) {
    if (depth > kDeepest) throw Fault{"tables lie too deep in one another"};
    ++at_;
    // Marks where this table's entries begin, as those of the tables around it lie below on the
    // same rows. fill() has to leave the rows cut back to these marks, or the outer tables would
    // get the entries too.
    const size_t firstPosition = positions_.size(), firstKey = keys_.size();
    for (char next = skip(); next != '}'; next = skip()) {
      if (next == 0) throw Fault{"a table is not closed"};
      entry(next, depth);
    }
    ++at_;
    auto made = engine::make<Table>();
    if (positions_.size() > firstPosition) made->fill(positions_, firstPosition);
    // firstKey is a place in keys_ only. In {a= {b= 1}} the key a already waits when the inner
    // table opens, so b is at 1 in keys_ while its value is at 0 in named_; the values have to be
    // counted from the end.
    if (keys_.size() > firstKey) made->fill(keys_, firstKey, named_);
    return made;
  }

  void entry(char next, int depth) {
    // Two brackets open a long text, which is a value and no key.
    if (next == '[' && (at_ + 1 == end_ || at_[1] != '[')) {
      keys_.add(bracketKey());
      expect('=');
      value(depth, named_);
    } else if (is(kWord, next) && !is(kDigit, next)) {
      const std::string_view name = word();
      if (skip() == '=') {
        ++at_;
        keys_.add(name);
        value(depth, named_);
      } else {
        // A word without = after it can only be true, false or nil here; named() refuses others.
        positions_.add(named(name));
      }
    } else {
      value(depth, positions_);
    }
  }

  const char* at_;
  const char* end_;
  const char* begin_;
  Row<Value> positions_, named_;  // named_ has one value for each of keys_
  Row<Key> keys_;
};

ListResult readList(std::string_view text) { return ListReader(text).read(); }

}  // namespace vastel
