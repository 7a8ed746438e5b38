/*
 * Builds, reads, compares and changes tagged values of two words, and the tables they share.
 * Flags, numbers and texts of up to 14 bytes lie in the value itself; longer texts, tables and
 * live objects lie behind a counted pointer. Writes reach a Table through own(). It keeps the
 * numbers that follow on from 1 in positions_ and the rest in fields_, where numbers beyond a gap
 * wait until it closes. A search scans a few fields directly and uses a hash index, built on
 * demand, for more.
 */
#include "base/value.h"

#include <algorithm>
#include <bit>
#include <cmath>
#include <cstdio>
#include <deque>
#include <unordered_map>

namespace vastel {

namespace {

// Names that were not literals, kept for the life of the program.
struct Names {
  std::unordered_map<uint64_t, const char*> byCode;
  std::deque<std::string> texts;
};
// Never deleted, so keys in static objects can still show their names while the program shuts
// down.
Names& names() {
  static Names* all = new Names;
  return *all;
}

// A text that does not fit into a Value; its bytes follow the object.
class LongText final : public engine::Shared {
 public:
  static LongText* make(std::string_view text) {
    auto* made = new (Pool::take(sizeof(LongText) + text.size())) LongText(text.size());
    std::memcpy(static_cast<void*>(made + 1), text.data(), text.size());
    return made;
  }
  // The block is larger than the class, so a plain delete would give back the wrong size. The
  // length is read before the destructor ends the object that holds it.
  static void operator delete(LongText* text, std::destroying_delete_t) {
    const size_t bytes = sizeof(LongText) + text->size_;
    text->~LongText();
    Pool::give(text, bytes);
  }
  std::string_view text() const { return {reinterpret_cast<const char*>(this + 1), size_}; }

 private:
  explicit LongText(size_t size) : size_(size) {}
  const size_t size_;
};

}  // namespace

Key::Key(std::string_view text) : Key(text, nullptr) {
  if (!isName()) return;
  // Most keys of a list repeat within a few lines: a small table in front of the map answers those.
  struct Seen {
    uint64_t code;
    const char* name;
  };
  static Seen recent[1024];
  // The low ten bits choose the place: codes 5 and 1029 share place 5, and the later one replaces
  // the earlier. The full code is compared, so neither gets the other's name.
  Seen& seen = recent[code_ & 1023];
  if (seen.code == code_) {
    name_ = seen.name;
    return;
  }
  auto [entry, isNew] = names().byCode.try_emplace(code_, nullptr);
  if (isNew) entry->second = names().texts.emplace_back(text).c_str();
  name_ = entry->second;
  seen = {code_, name_};
}

// Only looks: an unknown name is not stored, so texts that are merely asked about don't fill the
// map.
Key Key::passing(std::string_view text) {
  Key key(text, nullptr);
  const auto known = names().byCode.find(key.code_);
  if (known != names().byCode.end() && known->second == text) key.name_ = known->second;
  return key;
}

Key::Key(const Value& value) {
  if (value.isText()) {
    *this = Key(value.text());
  } else if (value.isNumber()) {
    const double number = value.number();
    *this = number == std::floor(number) && std::abs(number) < 1e15 ? Key(static_cast<int64_t>(number))
                                                                    : Key(std::string_view(value.str()));
  }
}

bool Key::operator<(const Key& other) const {
  if (isNumber() && other.isNumber()) return number() < other.number();
  if (isNumber() != other.isNumber()) return isNumber();
  return name() < other.name();
}

const Value Value::nothing;

Value::Value(std::string_view text) : Value() {
  // A text of 10 bytes puts 8 into word_ and 2 into the low end of rest_, with the length in bits
  // 48 to 55 and the tag above. text() reads the bytes straight out of the object, which needs a
  // machine that stores the low byte first.
  if (text.size() <= kShortSize) {
    word_ = Key::load(text.data(), std::min<size_t>(text.size(), 8));
    rest_ = text.size() > 8 ? Key::load(text.data() + 8, text.size() - 8) : 0;
    rest_ |= static_cast<uint64_t>(text.size()) << 48;
    setTag(kShort);
  } else {
    LongText* held = LongText::make(text);
    held->hold();
    word_ = reinterpret_cast<uint64_t>(static_cast<engine::Shared*>(held));
    setTag(kLong);
  }
}

Value::Value(Key key) : Value() {
  if (key.isNumber())
    *this = Value(key.number());
  else if (key.isName())
    *this = Value(key.name());
}

Value::Value(engine::Ref<Table> table) : Value() {
  if (!table) return;
  table->hold();
  // Stored as a pointer to Shared, yet tableOrNull() reads it back as a Table, so Shared must stay
  // at the start of Table.
  word_ = reinterpret_cast<uint64_t>(static_cast<engine::Shared*>(table.get()));
  setTag(kTable);
}

Value Value::object(engine::Ref<engine::Shared> object) {
  Value value;
  if (!object) return value;
  object->hold();
  value.word_ = reinterpret_cast<uint64_t>(object.get());
  value.setTag(kObject);
  return value;
}

Value Value::table() { return Value(engine::make<Table>()); }

Value Value::list(std::initializer_list<Value> positions) {
  Value value = table();
  for (const Value& item : positions) value.push(item);
  return value;
}

Value Value::record(std::initializer_list<Field> fields) {
  Value value = table();
  for (const Field& field : fields) value.set(field.key, field.value);
  return value;
}

Value::Kind Value::kind() const {
  // Indexed by Tag and in its order, with kShort and kLong both answering text; a new tag needs
  // its entry here.
  static constexpr Kind kinds[] = {Kind::nothing, Kind::flag,  Kind::number, Kind::text,
                                   Kind::text,    Kind::table, Kind::object};
  return kinds[tag()];
}

// The view of a short text points into this Value itself, so it ends when the Value is changed or
// destroyed; that of a long one lasts while some Value holds the text.
std::string_view Value::text(std::string_view fallback) const& {
  if (tag() == kShort)
    return {reinterpret_cast<const char*>(this), static_cast<size_t>((rest_ >> 48) & 0xFF)};
  if (tag() == kLong) return static_cast<const LongText*>(counted())->text();
  return fallback;
}

std::string Value::str() const {
  switch (kind()) {
    case Kind::flag:
      return word_ ? "true" : "false";
    case Kind::number: {
      const double wide = number();
      char buffer[40];
      // Whole numbers are printed as integers, since %.14g would show 100000000000000 as 1e+14.
      const int size = wide == std::floor(wide) && std::abs(wide) < 1e15
                           ? std::snprintf(buffer, sizeof buffer, "%lld", static_cast<long long>(wide))
                           : std::snprintf(buffer, sizeof buffer, "%.14g", wide);
      return std::string(buffer, size);
    }
    case Kind::text:
      return std::string(text());
    case Kind::table:
      return "table";
    case Kind::object:
      return "object";
    case Kind::nothing:
      break;
  }
  return "nil";
}

const Value& Value::get(Key a, Key b, Key c, Key d, Key e, Key f) const {
  const Value* value = this;
  for (Key key : {a, b, c, d, e, f}) {
    // A path without a single key answers nothing and not the value itself.
    if (key.isNone()) return value == this ? nothing : *value;
    value = &value->find(key);
    if (!*value) return *value;
  }
  return *value;
}

const Value& Value::get(const std::vector<Key>& path) const {
  if (path.empty()) return nothing;
  const Value* value = this;
  for (const Key key : path) {
    value = &value->find(key);
    if (!*value) return *value;
  }
  return *value;
}

std::vector<Key> Value::path() const {
  std::vector<Key> keys;
  if (!isTable()) {
    if (const Key key(*this); !key.isNone()) keys.push_back(key);
    return keys;
  }
  for (const Value& key : items()) keys.push_back(key);
  return keys;
}

Table& Value::own() {
  if (!isTable()) *this = table();
  return *tableOrNull();
}

Value& Value::set(Key key, Value value) {
  own().set(key, std::move(value));
  return *this;
}

Value& Value::push(Value value) {
  own().push(std::move(value));
  return *this;
}

Value Value::sub(Key key) {
  const Value& held = find(key);
  if (held.isTable()) return held;
  Value made = table();
  set(key, made);
  return made;
}

void Value::edit(std::initializer_list<Key> path, Value value, std::string_view operation) {
  edit(std::vector<Key>(path), std::move(value), operation);
}

void Value::edit(const std::vector<Key>& path, Value value, std::string_view operation) {
  if (path.empty() || (operation != "=" && operation != "+" && operation != "-" && operation != "insert"))
    return;
  // The table must exist before it is copied to at: the copy then shares it, and steps made
  // through at land in this value. For the path a, b, c the loop goes to a and b, and c is written
  // last.
  own();
  Value at = *this;
  for (size_t i = 0; i + 1 < path.size(); ++i) at = at.sub(path[i]);
  const Key last = path.back();
  if (operation == "=") {
    at.set(last, std::move(value));
  } else if (operation == "insert") {
    at.sub(last).push(std::move(value));
  } else {
    const double change = value.number();
    at.set(last, at[last].number() + (operation == "+" ? change : -change));
  }
}

int Value::length() const { return isTable() ? tableOrNull()->length() : 0; }
int Value::count() const { return isTable() ? tableOrNull()->count() : 0; }

Value::Iterator Value::begin() const { return {tableOrNull(), 0}; }
Value::Iterator Value::end() const {
  const Table* table = tableOrNull();
  // Iterators compare by place alone, so the end needs no table and must not skip.
  return {nullptr, table ? table->positions().size() + table->fields().size() : 0};
}

std::vector<Value> Value::items() const {
  if (!isTable()) return {};
  const Row<Value>& all = tableOrNull()->positions();
  return std::vector<Value>(all.begin(), all.begin() + length());
}

Value Value::copy() const {
  if (!isTable()) return *this;
  const Table& from = *tableOrNull();
  Value result = table();
  Table& to = *result.tableOrNull();
  to.reserve(from.positions().size(), from.fields().size());
  for (const auto& [key, value] : *this) to.set(key, value.copy());
  return result;
}

bool Value::operator==(const Value& other) const {
  if (isText() && other.isText()) return text() == other.text();
  if (isNumber() && other.isNumber()) return number() == other.number();
  return tag() == other.tag() && word_ == other.word_;
}

bool Value::sameAs(const Value& other) const {
  if (!isTable() || !other.isTable()) return *this == other;
  // Without the count, keys that only the other table has would go unnoticed, since the walk
  // covers this one's.
  if (count() != other.count()) return false;
  for (const auto& [key, value] : *this)
    if (!value.sameAs(other[key])) return false;
  return true;
}

void Table::set(Key key, Value value) {
  if (key.isNone()) return;
  if (key.isNumber()) {
    const int64_t at = key.number() - 1;
    const int64_t size = static_cast<int64_t>(positions_.size());
    // The number right after the last position goes through push(), which also draws in the
    // numbers waiting behind it.
    if (at == size && !value.isNothing()) return push(std::move(value));
    if (at >= 0 && at < size) {
      // A gap inside stays, so that later positions keep their numbers, while gaps at the end are
      // dropped. Of three positions, removing 2 leaves the size at 3; removing 3 then cuts it to
      // 1.
      positions_[at] = std::move(value);
      while (!positions_.empty() && positions_.back().isNothing()) positions_.pop_back();
      return;
    }
  }
  // Removing writes nothing into the field where it lies, so the places in the index stay right.
  if (const Field* field = findField(key.code())) {
    const_cast<Field*>(field)->value = std::move(value);
  } else if (!value.isNothing()) {
    // While this is false, getOwn() answers a number beyond the positions without a search. Only
    // clear() resets it.
    hasFarNumbers_ |= key.isNumber();
    addField(key, std::move(value));
  }
}

void Table::push(Value value) {
  positions_.push_back(std::move(value));
  joinFarNumbers();
}

// Numbers that waited beyond a gap join the positions once they follow.
void Table::joinFarNumbers() {
  while (hasFarNumbers_) {
    // With positions 1 to 3 and fields 5 and 6, pushing a fourth moves 5 and then 6 over and stops
    // at 7. The emptied fields stay, so the index needs no change.
    const Field* next = findField(Key(positions_.size() + 1).code());
    if (!next || next->value.isNothing()) break;
    positions_.push_back(std::exchange(const_cast<Field*>(next)->value, Value()));
  }
}

void Table::insertAt(int position, Value value) {
  const size_t at = std::clamp<size_t>(position - 1, 0, positions_.size());
  positions_.insert(at, std::move(value));
  joinFarNumbers();
}

Value Table::removeAt(int position) {
  if (position < 1 || position > static_cast<int>(positions_.size())) return {};
  Value removed = std::move(positions_[position - 1]);
  positions_.erase(position - 1);
  return removed;
}

void Table::sort(const std::function<bool(const Value&, const Value&)>& before) {
  // Stops at the first gap, so before() is not given a missing entry; equal entries keep their
  // order.
  std::stable_sort(positions_.begin(), positions_.begin() + length(), before);
}

void Table::clear() {
  positions_.clear();
  fields_.clear();
  dropIndex();
  hasFarNumbers_ = false;
}

// Moves an object by its bytes to where there is none.
template <class T>
static void relocate(const T& from, T& to) {
  // The counts of held objects don't change, so the source must be forgotten and not destroyed, or
  // they would be released twice.
  std::memcpy(static_cast<void*>(&to), &from, sizeof(T));
}

void Table::fill(Row<Value>& positions, size_t firstPosition) {
  const size_t count = positions.size() - firstPosition;
  Value* room = positions_.extend(count);
  for (size_t i = 0; i < count; ++i) relocate(positions[firstPosition + i], room[i]);
  positions.forget(firstPosition);
  while (!positions_.empty() && positions_.back().isNothing()) positions_.pop_back();
}

void Table::fill(Row<Key>& keys, size_t firstKey, Row<Value>& values) {
  const size_t count = keys.size() - firstKey, firstValue = values.size() - count;
  uint64_t seen = 0;  // one bit for each key so far, or for several
  bool isPlain = true;
  for (size_t i = 0; i < count; ++i) {
    const Key key = keys[firstKey + i];
    // A repeated bit may mean a repeated key: codes 5 and 69 share bit 5. A false alarm only sends
    // the keys the slower way through set(), which sorts out duplicates, numbers and nothings.
    const uint64_t bit = uint64_t{1} << (key.code() & 63);
    isPlain = isPlain && key.isName() && !(seen & bit) && !values[firstValue + i].isNothing();
    seen |= bit;
  }
  if (isPlain) {
    // Goes past addField(), so this relies on the table being new, without an index.
    Field* room = fields_.extend(count);
    for (size_t i = 0; i < count; ++i) {
      relocate(keys[firstKey + i], room[i].key);
      relocate(values[firstValue + i], room[i].value);
    }
    values.forget(firstValue);
  } else {
    fields_.reserve(count);
    for (size_t i = 0; i < count; ++i) set(keys[firstKey + i], std::move(values[firstValue + i]));
    values.cut(firstValue);
  }
  keys.forget(firstKey);
}

int Table::length() const {
  const auto gap =
      std::find_if(positions_.begin(), positions_.end(), [](const Value& v) { return v.isNothing(); });
  return static_cast<int>(gap - positions_.begin());
}

int Table::count() const {
  const auto given = [](const auto& value) { return !value.isNothing(); };
  return static_cast<int>(
      std::count_if(positions_.begin(), positions_.end(), given) +
      std::count_if(fields_.begin(), fields_.end(), [&](const Field& f) { return given(f.value); }));
}

void Table::reserve(size_t positions, size_t fields) {
  positions_.reserve(positions);
  fields_.reserve(fields);
}

void Table::addField(Key key, Value value) {
  // Removed fields make room before the row has to grow. This comes ahead of the new field, as it
  // changes places and drops the index.
  if (fields_.size() > kLinear && fields_.size() == fields_.capacity()) dropRemoved();
  fields_.push_back({key, std::move(value)});
  if (!index_) return;
  // Keeps at least half of the slots empty, so that probing meets an empty one and ends. The next
  // search builds a larger index.
  if (fields_.size() * 2 > indexSize())
    dropIndex();
  else
    addToIndex(fields_.size() - 1);
}

void Table::dropRemoved() {
  const auto isRemoved = [](const Field& field) { return field.value.isNothing(); };
  const Field* kept = std::remove_if(fields_.begin(), fields_.end(), isRemoved);
  if (kept == fields_.end()) return;
  while (fields_.end() != kept) fields_.pop_back();
  dropIndex();
}

void Table::addToIndex(size_t at) const {
  // Walks on from a taken slot and wraps at the end, as findField() does. Slots hold the place
  // plus one, since 0 marks an empty slot.
  uint64_t slot = placeOf(fields_[at].key.code());
  while (index_[slot]) slot = (slot + 1) & (indexSize() - 1);
  index_[slot] = static_cast<uint32_t>(at + 1);
}

void Table::makeIndex() const {
  // Two to this power exceeds three times the fields: 9 fields give 27, which takes 5 bits, so 32
  // slots. They last until the 17th field, when addField() drops the index.
  indexBits_ = static_cast<uint8_t>(std::bit_width(fields_.size() * 3));
  index_ = static_cast<uint32_t*>(Pool::take(indexSize() * sizeof(uint32_t)));
  std::fill_n(index_, indexSize(), 0);
  for (size_t at = 0; at < fields_.size(); ++at) addToIndex(at);
}

void Table::dropIndex() const {
  // Gives back as much as was taken, because indexBits_ changes only in makeIndex(), which runs
  // when there is no index.
  if (index_) Pool::give(std::exchange(index_, nullptr), indexSize() * sizeof(uint32_t));
}

}  // namespace vastel
