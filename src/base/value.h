#pragma once

#include <cstdint>
#include <functional>
#include <initializer_list>
#include <string>
#include <string_view>
#include <vector>

#include "base/key.h"
#include "base/row.h"
#include "engine/ref.h"

namespace vastel {

class Table;
struct Field;

// The one dynamic value of the program: nothing, a flag, a number, a text, a table, or a live object that
// only this run knows (a display object, a callback). Saves, action records, options and content are made of
// it.
//
// Reading never fails: a missing step reads as nothing, and number() and text() answer the fallback for any
// other kind. A value counts as present when it is given and not false; 0 and "" are present. Copies of a
// table value share the table; copy() makes a deep copy.
//
// get() and [] answer the field itself, which moves when its table gets another one: what you read before
// such a change, keep as a Value and not as a reference.
class Value {
 public:
  enum class Kind : uint8_t { nothing, flag, number, text, table, object };

  Value() { word_ = 0, rest_ = 0; }
  template <std::same_as<bool> T>  // not what merely converts, such as a pointer
  Value(T flag) : Value() {
    word_ = flag, setTag(kFlag);
  }
  template <class T>
  requires(std::is_arithmetic_v<T> && !std::same_as<T, bool>) Value(T number) : Value() {
    const double wide = static_cast<double>(number);
    std::memcpy(&word_, &wide, 8);
    setTag(kNumber);
  }
  Value(std::string_view text);
  Value(const char* text) : Value(std::string_view(text)) {}
  Value(const std::string& text) : Value(std::string_view(text)) {}
  // The key as it was written: a number or a text.
  Value(Key key);
  Value(engine::Ref<Table> table);
  // A live object; it is never written to a file.
  static Value object(engine::Ref<engine::Shared> object);
  static Value list(std::initializer_list<Value> positions);
  static Value record(std::initializer_list<Field> fields);
  static Value table();  // a new empty one

  Value(const Value& other) : word_(other.word_), rest_(other.rest_) {
    if (isCounted()) counted()->hold();
  }
  Value(Value&& other) noexcept : word_(other.word_), rest_(other.rest_) { other.word_ = other.rest_ = 0; }
  Value& operator=(Value other) noexcept {
    std::swap(word_, other.word_);
    std::swap(rest_, other.rest_);
    return *this;
  }
  ~Value() {
    if (isCounted()) counted()->release();
  }

  Kind kind() const;
  bool isNothing() const { return tag() == kNothing; }
  bool isFlag() const { return tag() == kFlag; }
  bool isNumber() const { return tag() == kNumber; }
  bool isText() const { return tag() == kShort || tag() == kLong; }
  bool isTable() const { return tag() == kTable; }
  bool isObject() const { return tag() == kObject; }
  // Given and not false.
  explicit operator bool() const { return tag() != kNothing && !(tag() == kFlag && word_ == 0); }

  double number(double fallback = 0) const {
    if (tag() != kNumber) return fallback;
    double wide;
    std::memcpy(&wide, &word_, 8);
    return wide;
  }
  // The number without its fraction.
  int whole(int fallback = 0) const { return static_cast<int>(number(fallback)); }
  std::string_view text(std::string_view fallback = {}) const&;
  std::string text(std::string_view fallback = {}) && {
    return std::string(std::as_const(*this).text(fallback));
  }
  // Any kind as text: numbers in their shortest form with up to 14 digits; "nil" for nothing.
  std::string str() const;
  // The live object, when it is one of that type.
  template <class T>
  T* object() const {
    return isObject() ? dynamic_cast<T*>(static_cast<engine::Shared*>(counted())) : nullptr;
  }

  // The value at a key path; nothing as soon as a step is missing. A key that is none ends the path early.
  const Value& get(Key a = {}, Key b = {}, Key c = {}, Key d = {}, Key e = {}, Key f = {}) const;
  const Value& get(const std::vector<Key>& path) const;
  const Value& operator[](Key key) const { return find(key); }
  bool has(Key key) const { return !find(key).isNothing(); }

  // Writing turns anything that is not a table into a new one. Setting nothing removes the field.
  Value& set(Key key, Value value);
  Value& push(Value value);
  // The table at the key, made when there is none.
  Value sub(Key key);
  // Changes the value at a key path: "=" sets, "+" and "-" count from 0 when there is none, "insert" appends
  // to the list there. Missing steps are made; any other operator changes nothing.
  void edit(std::initializer_list<Key> path, Value value, std::string_view operation = "=");
  void edit(const std::vector<Key>& path, Value value, std::string_view operation = "=");

  // How many positions follow one another from 1; how many keys of any kind there are.
  int length() const;
  int count() const;

  // All keys and values in order: positions first, then fields as they came. The table must not change
  // meanwhile.
  class Iterator;
  Iterator begin() const;
  Iterator end() const;
  // The positions 1 to length(), for loops that need no keys.
  std::vector<Value> items() const;

  Table* tableOrNull() const { return isTable() ? reinterpret_cast<Table*>(word_) : nullptr; }

  // A deep copy; live objects stay shared.
  Value copy() const;
  // Equal kind and content; two tables are equal only when they are the same table.
  bool operator==(const Value& other) const;
  // Equal in every field, tables compared by content.
  bool sameAs(const Value& other) const;

  // The keys that a record names as one key or as a list of keys.
  std::vector<Key> path() const;

  static const Value nothing;

 private:
  friend class Table;
  static constexpr size_t kShortSize = 14;
  enum Tag : uint8_t { kNothing, kFlag, kNumber, kShort, kLong, kTable, kObject };

  Tag tag() const { return static_cast<Tag>(rest_ >> 56); }
  void setTag(Tag tag) { rest_ = (rest_ & 0x00FFFFFFFFFFFFFFu) | (uint64_t{tag} << 56); }
  bool isCounted() const { return tag() >= kLong; }
  engine::Shared* counted() const { return reinterpret_cast<engine::Shared*>(word_); }
  const Value& find(Key key) const;
  Table& own();

  // Short texts lie in the first 14 bytes, their length in the next, the kind in the last.
  uint64_t word_;
  uint64_t rest_;
};

// A named field, as records are written in code: {"id", "wood"}.
struct Field {
  Key key;
  Value value;
};

// What table values share: positions from 1 (which may hold gaps) and named fields in the order in which they
// came. Use it through Value.
class Table final : public engine::Shared {
 public:
  Table() = default;
  Table(const Table&) = delete;
  ~Table() override {
    if (index_) dropIndex();
  }
  static void* operator new(size_t bytes) { return Pool::take(bytes); }
  static void operator delete(void* memory, size_t bytes) { Pool::give(memory, bytes); }

  // The value at a key; where there is none, that of the fallback record, if the table has one.
  const Value& get(Key key) const {
    const Value& own = getOwn(key);
    return own.isNothing() && fallback_ ? fallback_->get(key) : own;
  }
  const Value& getOwn(Key key) const {
    if (key.isNumber()) {
      const uint64_t at = static_cast<uint64_t>(key.number() - 1);
      if (at < positions_.size()) return positions_[at];
      if (!hasFarNumbers_) return Value::nothing;
    }
    const Field* field = findField(key.code());
    return field ? field->value : Value::nothing;
  }
  void set(Key key, Value value);
  void push(Value value);
  // Makes room at a position; the later ones move up. Removes one; the later ones move down.
  void insertAt(int position, Value value);
  Value removeAt(int position);
  void sort(const std::function<bool(const Value&, const Value&)>& before);
  void clear();
  // Takes the last of the given values into a new table: those that stand at positions, and those of as many
  // of the last keys. Of several with one key the last counts.
  void fill(Row<Value>& positions, size_t firstPosition);
  void fill(Row<Key>& keys, size_t firstKey, Row<Value>& values);

  int length() const;
  int count() const;
  const Row<Value>& positions() const { return positions_; }
  const Row<Field>& fields() const { return fields_; }
  void reserve(size_t positions, size_t fields);
  // The record that answers for the keys which this one lacks; it is neither walked nor copied nor saved.
  void setFallback(engine::Ref<Table> fallback) { fallback_ = std::move(fallback); }
  const engine::Ref<Table>& fallback() const { return fallback_; }

 private:
  static constexpr size_t kLinear = 8;

  const Field* findField(uint64_t code) const {
    if (fields_.size() <= kLinear) {
      for (const Field& field : fields_)
        if (field.key.code() == code) return &field;
      return nullptr;
    }
    if (!index_) makeIndex();
    for (uint64_t slot = placeOf(code); index_[slot]; slot = (slot + 1) & (indexSize() - 1)) {
      const Field& field = fields_[index_[slot] - 1];
      if (field.key.code() == code) return &field;
    }
    return nullptr;
  }
  // Who sends a table can't choose names that all fall on one place: it hangs on where the program lies.
  uint64_t placeOf(uint64_t code) const {
    const uint64_t spread = reinterpret_cast<uint64_t>(&Value::nothing) * 0x9E3779B97F4A7C15u | 1;
    return code * spread >> (64 - indexBits_);
  }
  size_t indexSize() const { return size_t{1} << indexBits_; }
  void addField(Key key, Value value);
  void dropRemoved();
  void joinFarNumbers();
  void makeIndex() const;
  void addToIndex(size_t at) const;
  void dropIndex() const;

  mutable uint8_t indexBits_ = 0;
  bool hasFarNumbers_ = false;  // some number keys lie among the fields
  Row<Value> positions_;
  Row<Field> fields_;  // a removed field keeps its place with the value nothing
  // Open addressing over fields_, made when a table of more than a few is first asked for one.
  mutable uint32_t* index_ = nullptr;
  engine::Ref<Table> fallback_;
};
static_assert(sizeof(Table) == 64);  // one line of the processor's cache

// Walks positions, then fields, and passes over gaps.
class Value::Iterator {
 public:
  struct Item {
    Key key;
    const Value& value;
  };
  Iterator(const Table* table, size_t at) : table_(table), at_(at) { skip(); }
  Item operator*() const {
    const size_t positions = table_->positions().size();
    if (at_ < positions) return {Key(at_ + 1), table_->positions()[at_]};
    const Field& field = table_->fields()[at_ - positions];
    return {field.key, field.value};
  }
  Iterator& operator++() {
    ++at_;
    skip();
    return *this;
  }
  bool operator==(const Iterator& other) const { return at_ == other.at_; }

 private:
  void skip() {
    if (!table_) return;
    const size_t positions = table_->positions().size(), size = positions + table_->fields().size();
    while (at_ < size &&
           (at_ < positions ? table_->positions()[at_] : table_->fields()[at_ - positions].value).isNothing())
      ++at_;
  }
  const Table* table_;
  size_t at_;
};

inline const Value& Value::find(Key key) const {
  const Table* table = tableOrNull();
  return table ? table->get(key) : nothing;
}

// A callback carried by a Value, such as the action of a dialog's button.
class Callback final : public engine::Shared {
 public:
  explicit Callback(std::function<void(const Value&)> run) : run(std::move(run)) {}
  std::function<void(const Value&)> run;
};
inline Value callback(std::function<void(const Value&)> run) {
  return Value::object(engine::make<Callback>(std::move(run)));
}
// Runs the callback that a value holds, if it holds one.
inline void call(const Value& value, const Value& argument = {}) {
  if (engine::Ref<Callback> held = value.object<Callback>()) held->run(argument);
}

}  // namespace vastel
