#include "base/list_text.h"

#include <charconv>
#include <utility>

namespace vastel {

namespace {

constexpr int kDeepest = 200;

bool isSpace(char c) { return c == ' ' || c == '\t' || c == '\n' || c == '\r' || c == ',' || c == ';'; }
bool isDigit(char c) { return c >= '0' && c <= '9'; }
bool isWord(char c) {
  return isDigit(c) || (c >= 'a' && c <= 'z') || (c >= 'A' && c <= 'Z') || c == '_' || (c & 0x80);
}

struct Fault {
  const char* why;
};

}  // namespace

// One pass over the text. The values of open tables wait on two stacks, so that each table is filled in one
// go.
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
    Value result = value(0);
    skip();
    if (at_ != end_) throw Fault{"something follows the end of the list"};
    return result;
  }

  // local st= {}; st["id"]= value …; return st
  Value assignments() {
    const std::string_view name = word();
    expect('=');
    Value result = value(0);
    while (!takeWord("return")) {
      if (word() != name) throw Fault{"expected the name of the table that the file fills"};
      const Key key = skip() == '.' ? (++at_, Key(word())) : bracketKey();
      expect('=');
      result.set(key, value(0));
      if (skip() == 0) throw Fault{"the file does not return its table"};
    }
    if (word() != name) throw Fault{"the file returns another table than it fills"};
    return result;
  }

  // The next character after white space, separators and comments; 0 at the end.
  char skip() {
    for (;; ++at_) {
      if (at_ == end_) return 0;
      if (isSpace(*at_)) continue;
      if (*at_ != '-' || at_ + 1 == end_ || at_[1] != '-') return *at_;
      comment();
      if (at_ == end_) return 0;
    }
  }
  void comment() {
    at_ += 2;
    if (end_ - at_ >= 2 && at_[0] == '[' && at_[1] == '[') {
      longText();
      --at_;
      return;
    }
    while (at_ != end_ && *at_ != '\n') ++at_;
    if (at_ == end_) --at_;
  }

  void expect(char wanted) {
    if (skip() != wanted)
      throw Fault{wanted == '=' ? "expected =" : wanted == ']' ? "expected ]" : "expected ["};
    ++at_;
  }
  std::string_view word() {
    skip();
    const char* from = at_;
    while (at_ != end_ && isWord(*at_)) ++at_;
    if (at_ == from) throw Fault{"expected a name or a value"};
    return {from, static_cast<size_t>(at_ - from)};
  }
  bool takeWord(std::string_view wanted) {
    skip();
    if (!std::string_view(at_, end_ - at_).starts_with(wanted)) return false;
    if (at_ + wanted.size() != end_ && isWord(at_[wanted.size()])) return false;
    at_ += wanted.size();
    return true;
  }
  Key bracketKey() {
    expect('[');
    skip();
    const Value inside = value(0);
    expect(']');
    const Key key(inside);
    if (key.isNone()) throw Fault{"only a number or a text can be a key"};
    return key;
  }

  Value value(int depth) {
    const char first = skip();
    if (first == '{') return table(depth + 1);
    if (first == '"' || first == '\'') return quoted(first);
    if (first == '[') return longText();
    if (isDigit(first) || first == '-' || first == '.' || first == '+') return number();
    return named(word());
  }
  static Value named(std::string_view word) {
    if (word == "true") return true;
    if (word == "false") return false;
    if (word == "nil") return {};
    throw Fault{"a bare word is no value: texts stand in quotes"};
  }

  Value number() {
    if (*at_ == '+') ++at_;
    double result = 0;
    const auto [after, fault] = std::from_chars(at_, end_, result);
    if (fault != std::errc()) throw Fault{"a number that cannot be read"};
    at_ = after;
    return result;
  }

  Value quoted(char quote) {
    const char* from = ++at_;
    while (at_ != end_ && *at_ != quote && *at_ != '\\' && *at_ != '\n') ++at_;
    if (at_ != end_ && *at_ == quote) return std::string_view(from, at_++ - from);
    std::string text(from, at_);
    for (;; ++at_) {
      if (at_ == end_ || *at_ == '\n') throw Fault{"a text is not closed on its line"};
      if (*at_ == quote) break;
      text += *at_ == '\\' ? escaped() : *at_;
    }
    ++at_;
    return text;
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
  Value longText() {
    if (end_ - at_ < 2 || at_[1] != '[') throw Fault{"expected [["};
    const std::string_view rest(at_ + 2, end_ - at_ - 2);
    const size_t size = rest.find("]]");
    if (size == std::string_view::npos) throw Fault{"a long text is not closed"};
    at_ += size + 4;
    return rest.substr(0, size);
  }

  Value table(int depth) {
    if (depth > kDeepest) throw Fault{"tables lie too deep in one another"};
    ++at_;
    const size_t firstPosition = positions_.size(), firstField = fields_.size();
    for (char next = skip(); next != '}'; next = skip()) {
      if (next == 0) throw Fault{"a table is not closed"};
      entry(next, depth);
    }
    ++at_;
    Value result = Value::table();
    Table& made = *result.tableOrNull();
    made.positions_.assign(std::make_move_iterator(positions_.begin() + firstPosition),
                           std::make_move_iterator(positions_.end()));
    while (!made.positions_.empty() && made.positions_.back().isNothing()) made.positions_.pop_back();
    made.fields_.reserve(fields_.size() - firstField);
    for (size_t i = firstField; i < fields_.size(); ++i)
      made.set(fields_[i].key, std::move(fields_[i].value));
    positions_.resize(firstPosition);
    fields_.resize(firstField);
    return result;
  }

  void entry(char next, int depth) {
    if (next == '[' && (at_ + 1 == end_ || at_[1] != '[')) {
      const Key key = bracketKey();
      expect('=');
      fields_.push_back({key, value(depth)});
    } else if (isWord(next) && !isDigit(next)) {
      const std::string_view name = word();
      if (skip() == '=') {
        ++at_;
        fields_.push_back({Key(name), value(depth)});
      } else {
        positions_.push_back(named(name));
      }
    } else {
      positions_.push_back(value(depth));
    }
  }

  const char* at_;
  const char* end_;
  const char* begin_;
  std::vector<Value> positions_;
  std::vector<Field> fields_;
};

ListResult readList(std::string_view text) { return ListReader(text).read(); }

}  // namespace vastel
