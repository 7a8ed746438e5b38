/*
 * Writes Values as JSON, reads them back and renames files that could not be used. Writing
 * recurses through the value into one growing text, which is handed out in pieces if the caller
 * takes them. For reading, rapidjson calls the Builder for each thing it meets, and a table is
 * made when its closing bracket comes. Names of renamed files gather in one list until
 * takeSetAside empties it.
 */
#include "base/json.h"

#include <rapidjson/internal/dtoa.h>
#include <rapidjson/internal/itoa.h>
#include <rapidjson/reader.h>

#include <cmath>
#include <cstring>
#include <utility>

#include "engine/files.h"
#include "engine/foreign_text.h"
#include "engine/log.h"

namespace vastel {

namespace {

constexpr int kDeepest = 1000;
constexpr int kMostForeign = 20'000;  // values: as tables they take many times the room of their text

std::vector<std::string> untold;  // what was set aside

// What is refused here becomes null in a list, so that later positions stay, and in a record is
// left out with its name.
bool isWritten(const Value& value) {
  return !value.isNothing() && !value.isObject() && !(value.isNumber() && !std::isfinite(value.number()));
}

// Writes at the end of a text that grows by halves: a save of a megabyte is written in the middle of a game.
// Where somebody takes pieces, it gives away what is ready.
class Writer {
 public:
  explicit Writer(const TakePiece& take) : take_(take), most_(take ? kPiece : SIZE_MAX) {}
  std::string take() && {
    // The text is kept longer than what is written. After pieces were given away, this is only
    // what follows the last one.
    text_.resize(size_);
    return std::move(text_);
  }

  void value(const Value& value, int depth = 0) {
    if (!isWritten(value) || depth > kDeepest) {
      if (depth > kDeepest) engine::logOnce("A record that contains itself was cut when it was written.");
      plain("null");
    } else if (value.isTable()) {
      table(*value.tableOrNull(), depth + 1);
    } else if (value.isText()) {
      quoted(value.text());
    } else if (value.isNumber()) {
      number(value.number());
    } else {
      plain(value ? "true" : "false");
    }
  }

 private:
  void table(const Table& table, int depth) {
    const Row<Value>& positions = table.positions();
    const size_t length = positions.empty() ? 0 : table.length();
    // A table is an array only if positions 1 to length are all its keys. With a name besides, it
    // becomes an object with the keys "1", "2" and so on; an empty table becomes {}.
    if (length > 0 && length == static_cast<size_t>(table.count())) {
      put('[');
      for (size_t i = 0; i < length; ++i) {
        if (i > 0) put(',');
        value(positions[i], depth);
        if (size_ >= most_) giveAway();
      }
      return put(']');
    }
    put('{');
    bool isFirst = true;
    const auto member = [&](Key key, const Value& field) {
      if (!isWritten(field)) return;
      if (!std::exchange(isFirst, false)) put(',');
      name(key);
      value(field, depth);
      if (size_ >= most_) giveAway();
    };
    for (size_t i = 0; i < positions.size(); ++i) member(i + 1, positions[i]);
    for (const Field& field : table.fields()) member(field.key, field.value);
    put('}');
  }

  // The same few names stand in thousands of records: each is written out once and copied from there.
  void name(Key key) {
    Name& known = names_[key.code() % std::size(names_)];
    if (known.code != key.code()) {
      const size_t from = size_;
      quoted(key.isName() ? key.name() : std::string_view(key.text()));
      put(':');
      // A name with its quotes and colon must fit 32 bytes, which leaves 29 for plain text; a
      // longer one stays written but is not remembered.
      if (size_ - from > sizeof known.text) return;
      known.code = key.code(), known.size = size_ - from;
      std::memcpy(known.text, text_.data() + from, known.size);
    } else {
      // Copies all 32 bytes at a fixed size, so there must be room for all of them; only the
      // name's own size counts, and the next write covers the rest.
      std::memcpy(room(sizeof known.text), known.text, sizeof known.text);
      size_ += known.size;
    }
  }

  void number(double number) {
    constexpr size_t kLongest = 32;
    char* const from = room(kLongest);
    // Below 1e15 a double holds whole numbers exactly and the cast fits. They go through i64toa
    // because dtoa would write 3 as 3.0.
    const bool isWhole =
        std::abs(number) < 1e15 && number == static_cast<double>(static_cast<int64_t>(number));
    const char* const end = isWhole ? rapidjson::internal::i64toa(static_cast<int64_t>(number), from)
                                    : rapidjson::internal::dtoa(number, from);
    size_ += end - from;
  }

  // Most texts are short and plain: they are copied by words while they are looked at.
  void quoted(std::string_view text) {
    // Two quotes and a word more: the last copy writes eight bytes even where fewer are left.
    char* const to = room(text.size() + 2 + kWord);
    to[0] = '"';
    size_t from = 0;
    for (; from < text.size(); from += kWord) {
      const size_t size = std::min(kWord, text.size() - from);
      const uint64_t word = Key::load(text.data() + from, size);
      // Blanks fill the bytes beyond the end, which could otherwise look like control signs.
      if (!isPlain(size < kWord ? word | kBlanks << 8 * size : word)) break;
      std::memcpy(to + 1 + from, &word, kWord);
    }
    from = std::min(from, text.size());
    size_ += 1 + from;
    if (from < text.size()) withEscapes(text.substr(from));
    put('"');
  }
  // Whether none of eight characters is a control sign, a quote or a backslash.
  static bool isPlain(uint64_t word) {
    constexpr uint64_t kOnes = ~uint64_t{0} / 255, kTops = kOnes << 7;
    // The xor makes a sought byte 0, and taking 1 from it then sets its top bit. Control signs
    // show likewise when 0x20 is taken off: 0x0A wraps to 0xEA, while the letter A, 0x41, gives
    // 0x21. The & ~ drops bytes whose top bit was set before, as in UTF-8 letters beyond ASCII.
    const uint64_t quote = word ^ kOnes * '"', slash = word ^ kOnes * '\\';
    return ((((word - kBlanks) & ~word) | ((quote - kOnes) & ~quote) | ((slash - kOnes) & ~slash)) & kTops) ==
           0;
  }
  static constexpr size_t kWord = 8;
  static constexpr uint64_t kBlanks = 0x2020202020202020;
  void withEscapes(std::string_view text) {
    size_t from = 0;
    for (size_t at = 0; at < text.size(); ++at) {
      const auto c = static_cast<unsigned char>(text[at]);
      if (c >= ' ' && c != '"' && c != '\\') continue;
      plain(text.substr(from, at - from));
      escaped(c);
      from = at + 1;
    }
    plain(text.substr(from));
  }
  void escaped(unsigned char c) {
    constexpr std::string_view kShort = "\"\"\\\\\bb\ff\nn\rr\tt", kHex = "0123456789ABCDEF";
    for (size_t i = 0; i < kShort.size(); i += 2)
      if (kShort[i] == static_cast<char>(c)) return put('\\'), put(kShort[i + 1]);
    plain("\\u00");
    put(kHex[c >> 4]);
    put(kHex[c & 15]);
  }

  void plain(std::string_view text) {
    std::memcpy(room(text.size()), text.data(), text.size());
    size_ += text.size();
  }
  void put(char c) { *room(1) = c, ++size_; }
  // Makes room at the end without counting it as written. The pointer holds only until the next
  // call, which may move the text.
  char* room(size_t bytes) {
    if (size_ + bytes > text_.size()) [[unlikely]]
      grow(bytes);
    return text_.data() + size_;
  }
  [[gnu::noinline]] void grow(size_t bytes) {
    text_.resize(std::max<size_t>(size_ + bytes, text_.size() * 3 / 2 + 256));
  }

  struct Name {
    uint64_t code, size;
    char text[32];
  };
  Name names_[128] = {};
  static constexpr size_t kPieceUnit = 48, kPiece = 1024 * kPieceUnit;
  void giveAway() {
    // Pieces are whole multiples of kPieceUnit: of 49,170 bytes, 49,152 go out and 18 start the
    // next text.
    const size_t whole = size_ / kPieceUnit * kPieceUnit;
    std::string next(text_, whole, size_ - whole);
    size_ = next.size();
    next.resize(kPiece * 3 / 2);
    text_.resize(whole);
    take_(std::exchange(text_, std::move(next)));
  }

  std::string text_;
  size_t size_ = 0;  // of what is written
  const TakePiece& take_;
  const size_t most_;
};

// Takes what the JSON reader meets. The contents of open tables wait on stacks, where they are made, so that
// each table is filled in one go.
class Builder : public rapidjson::BaseReaderHandler<rapidjson::UTF8<>, Builder> {
 public:
  explicit Builder(bool keepsNames) : keepsNames_(keepsNames) {}
  bool Null() { return add(Value()); }
  bool Bool(bool flag) { return add(flag); }
  bool Int(int number) { return add(number); }
  bool Uint(unsigned number) { return add(number); }
  bool Int64(int64_t number) { return add(number); }
  bool Uint64(uint64_t number) { return add(number); }
  bool Double(double number) { return add(number); }
  // Whoever wrote it, a text is fit to be shown from here on.
  bool String(const char* text, rapidjson::SizeType size, bool) {
    const std::string_view read(text, size);
    return engine::isCleanText(read) ? add(read) : add(engine::cleanText(read));
  }
  bool Key(const char* text, rapidjson::SizeType size, bool) {
    const std::string_view name(text, size);
    keys_.add(keepsNames_ ? vastel::Key(name) : vastel::Key::passing(name));
    return true;
  }
  // Refusing stops the reader, so that deeper text reads as nothing. Twice kDeepest leaves room
  // for whatever Writer nests.
  bool StartObject() { return ++depth_ <= 2 * kDeepest; }
  bool StartArray() { return ++depth_ <= 2 * kDeepest; }
  bool EndObject(rapidjson::SizeType size) {
    auto made = engine::make<Table>();
    // The last size keys and values are this table's own: in {"a": [1, 2]} the list has already
    // taken 1 and 2 off the stack and put itself there, so one value is left for a.
    made->fill(keys_, keys_.size() - size, values_);
    return close(std::move(made));
  }
  bool EndArray(rapidjson::SizeType size) {
    auto made = engine::make<Table>();
    made->fill(values_, values_.size() - size);
    return close(std::move(made));
  }
  Value take() { return values_.size() == 1 ? std::move(values_.back()) : Value(); }

 private:
  template <class T>
  bool add(T&& value) {
    values_.add(std::forward<T>(value));
    // Foreign text stops the reader at value 20,001, tables included, and so reads as nothing.
    return keepsNames_ || ++count_ <= kMostForeign;
  }
  bool close(engine::Ref<Table> made) {
    --depth_;
    return add(std::move(made));
  }
  Row<Value> values_;
  Row<vastel::Key> keys_;
  int depth_ = 0, count_ = 0;
  const bool keepsNames_;
};

Value read(std::string_view text, bool keepsNames) {
  Builder builder(keepsNames);
  rapidjson::Reader reader;
  rapidjson::MemoryStream stream(text.data(), text.size());
  rapidjson::EncodedInputStream<rapidjson::UTF8<>, rapidjson::MemoryStream> input(stream);
  // Iterative parsing keeps nesting off the call stack; full precision makes doubles read back as
  // they were written.
  constexpr unsigned kFlags = rapidjson::kParseIterativeFlag | rapidjson::kParseFullPrecisionFlag;
  return reader.Parse<kFlags>(input, builder) ? builder.take() : Value();
}

}  // namespace

std::string toJson(const Value& value, const TakePiece& take) {
  Writer writer(take);
  writer.value(value);
  return std::move(writer).take();
}

Value fromJson(std::string_view text) { return read(text, true); }
Value fromForeignJson(std::string_view text) { return read(text, false); }

std::string setAside(std::string_view name) {
  constexpr int kMost = 1000;  // where a folder says nothing, every name looks taken
  if (!engine::fileExists(name)) return {};
  // Takes the first free number, so that files set aside earlier are not overwritten: with
  // save.damaged1 there, save becomes save.damaged2. An empty answer means that nothing was
  // renamed.
  for (int number = 1; number < kMost; ++number) {
    std::string other = std::string(name) + ".damaged" + std::to_string(number);
    if (engine::fileExists(other)) continue;
    if (!engine::renameFile(name, other)) return {};
    engine::log("The file " + std::string(name) + " could not be used and is now called " + other + ".");
    untold.push_back(other);
    return other;
  }
  return {};
}

std::vector<std::string> takeSetAside() { return std::exchange(untold, {}); }

}  // namespace vastel
