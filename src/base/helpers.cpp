/*
 * Copies, fills, merges and searches tables, then turns to numbers: operators, rounding, codes,
 * weighted picks and masking. Values share the table they hold, so a function that fills or adds
 * to a target changes the caller's table, whereas the copies build new ones. The functions that
 * fill records read the target through own(), so that an inherited value is not taken for a stored
 * one.
 */
#include "base/helpers.h"

#include <bit>
#include <charconv>
#include <cmath>

#include "base/constants.h"

namespace vastel {

namespace {

constexpr int kDeepest = 1000;

Value copyTable(const Value& value, int level, bool keepsFallback) {
  // The source has level 0, so tables down to level 1000 are made anew and one below that is
  // returned as it is, shared. This ends the recursion for a record that contains itself.
  if (!value.isTable() || level > kDeepest) return value;
  const Table& from = *value.tableOrNull();
  Value result = Value::table();
  Table& to = *result.tableOrNull();
  to.reserve(from.positions().size(), from.fields().size());
  for (const auto& [key, field] : value) to.set(key, copyTable(field, level + 1, keepsFallback));
  if (keepsFallback) to.setFallback(from.fallback());
  return result;
}

// A table's own value, without its fallback record.
const Value& own(const Value& table, Key key) { return table.tableOrNull()->getOwn(key); }

Value glue(Value target, const Value& source, bool keepsFalse) {
  if (!target.isTable() || !source.isTable()) return target;
  for (const auto& [key, given] : source) {
    const Value held = own(target, key);
    const bool lacks = keepsFalse ? held.isNothing() : !held;
    // A lacking table is built by gluing into an empty one, so the target does not share it with
    // the source. A held value that is neither lacking nor a table stays.
    if (given.isTable() && (lacks || held.isTable()))
      target.set(key, glue(lacks ? Value::table() : held, given, keepsFalse));
    else if (lacks)
      target.set(key, given);
  }
  return target;
}

Value addFields(Value target, const Value& changes, double sign) {
  if (target.isTable())
    for (const auto& [key, change] : changes)
      target.set(key, own(target, key).number() + sign * change.number());
  return target;
}

bool holds(const Value& list, const Value& value) { return indexOf2(list, value) != 0; }

// The list's entry of the same item, for lists of {item id, quantity}.
Value entryOf(const Value& list, const Value& id) { return list[indexOfList(list, 1, id)]; }

}  // namespace

Value copy2(const Value& value) { return copyTable(value, 0, false); }
Value copy3(const Value& value) { return copyTable(value, 0, true); }

Value clone2(const Value& source, int depth) {
  Value result = Value::table();
  for (const auto& [key, field] : source)
    result.set(key, field.isTable() && depth > 0 ? clone2(field, depth - 1) : field);
  return result;
}

Value glue2(Value target, Value source) { return glue(std::move(target), source, false); }
Value glue3(Value target, Value source) { return glue(std::move(target), source, true); }

// A field known only through the target's fallback counts as lacking and is stored in the target
// itself.
Value inheritance3(Value target, Value defaults) {
  if (!target.isTable()) target = Value::table();
  for (const auto& [key, field] : defaults)
    if (own(target, key).isNothing()) target.set(key, field);
  return target;
}

Value inheritance(Value target, std::initializer_list<Value> sources) {
  for (const Value& source : sources) target = inheritance3(std::move(target), source);
  return target;
}

Value inheritance2(Value child, Value parent, int limit) {
  if (!child.isTable() || !parent.isTable()) return child;
  for (const auto& [key, field] : parent) {
    if (!field.isTable()) continue;
    if (limit == 1) {
      child.set(key, field);
      continue;
    }
    // Read through a fallback, this could be the parent's own table, which would then be made its
    // own fallback.
    const Value held = own(child, key);
    // With limit 2 the nested call gets 1 and takes the parent's tables as they are. A limit of 1
    // is dealt with above, so counting down does not end at 0, which means no limit.
    child.set(key, inheritance2(held.isTable() ? held : Value::table(), field, limit ? limit - 1 : 0));
  }
  child.tableOrNull()->setFallback(parent.tableOrNull());
  return child;
}

Value fieldSum2(Value target, Value additions) { return addFields(std::move(target), additions, 1); }
Value fieldMinus2(Value target, Value subtractions) { return addFields(std::move(target), subtractions, -1); }

int count2(const Value& table) { return table.count(); }

double sum2(const Value& list) {
  double sum = 0;
  for (const Value& value : list.items()) sum += value.number();
  return sum;
}

Value combine2(Value target, std::initializer_list<Value> lists) {
  if (target.isTable())
    for (const Value& list : lists)
      for (const Value& value : list.items()) target.push(value);
  return target;
}

// If either side is nothing or false, the answer is false, even for two alike. Lists {1, 2} and
// {2, 3} match through the 2; two empty lists do not match.
bool eq2(const Value& a, const Value& b) {
  if (!a || !b) return false;
  if (!a.isTable()) return b.isTable() ? holds(b, a) : a == b;
  if (!b.isTable()) return holds(a, b);
  const std::vector<Value> all = a.items();
  return std::any_of(all.begin(), all.end(), [&](const Value& value) { return holds(b, value); });
}

int indexOf2(const Value& list, const Value& value) {
  const int length = list.length();
  for (int at = 1; at <= length; ++at)
    if (list[at] == value) return at;
  return 0;
}

int indexOfList(const Value& list, Key field, const Value& value) {
  if (field.isNone()) return 0;
  const int length = list.length();
  for (int at = 1; at <= length; ++at)
    if (list[at][field] == value) return at;
  return 0;
}

int getPosFromObjList(const Value& list, const Value& id) {
  return id.isNothing() ? 0 : indexOfList(list, "id", id);
}

int64_t maxLimit(const Value& table) {
  int64_t largest = 0;
  for (const auto& [key, value] : table)
    if (key.isNumber()) largest = std::max(largest, key.number());
  return largest;
}

// An entry already held is changed in place: {7, 2} joined by {7, 3} becomes {7, 5}. A new one is
// appended as the same table, so later additions show in the caller's entry too.
void addItemToNeed(Value list, Value entry) {
  if (!list.isTable() || !entry.isTable()) return;
  if (Value held = entryOf(list, entry[1]))
    held.set(2, held[2].number() + entry[2].number());
  else
    list.push(entry);
}

void mergeItemGive(Value list, Value entries) {
  for (const Value& entry : entries.items()) addItemToNeed(list, entry);
}

Value mergeObjList(Value list, Value others) {
  if (!list.isTable() || !others.isTable()) return {};
  for (const Value& value : others.items())
    if (!holds(list, value)) list.push(value);
  return list;
}

bool isLasting(const Value& begun, double length, double now) {
  // What has no number as its beginning counts as begun at infinity, so the time passed is
  // negative. The end is excluded: begun at 100 with length 10, it lasts at 109 but not at 110.
  const double passed = now - begun.number(HUGE_VAL);
  return passed >= 0 && passed < length;
}

Value toNumber(std::string_view text) {
  const std::string_view digits = text.substr(text.starts_with('+'));
  double number = 0;
  const auto [end, fault] = std::from_chars(digits.data(), digits.data() + digits.size(), number);
  // The whole text must be read, so 12a stays a text; the last test keeps out inf and nan, which
  // std::from_chars reads too.
  const bool isWhole = fault == std::errc() && end == digits.data() + digits.size() && std::isfinite(number);
  return isWhole ? Value(number) : Value(text);
}

std::vector<int> random2(int n, Random& random) {
  std::vector<int> order;
  for (int number = 1; number <= n; ++number) order.push_back(number);
  random.shuffle(order);
  return order;
}

Value mixing(Value list, Random& random) {
  // The elements are taken out before the table is emptied, since the caller's list is that same
  // table.
  std::vector<Value> order = list.items();
  if (Table* table = list.tableOrNull()) table->clear();
  random.shuffle(order);
  Value mixed = Value::table();
  for (Value& value : order) mixed.push(std::move(value));
  return mixed;
}

std::vector<int> getSpiral2(int x, int y, int n, bool isClockwise) {
  // Clockwise sets out to the right. The other way sets out down, or from the last column up,
  // which the top row blocks, so that it turns left at once. For n = 3, clockwise from 1, 1 gives
  // 1 2 3 6 9 8 7 4 5; the other way from 3, 1 gives 3 2 1 4 7 8 9 6 5.
  int stepX = isClockwise, stepY = isClockwise ? 0 : x == n ? -1 : 1;
  std::vector<int> order;
  std::vector<bool> visited(static_cast<size_t>(n) * n);
  const auto cell = [n](int column, int row) { return (row - 1) * n + column; };
  const auto isFree = [&](int column, int row) {
    return column >= 1 && column <= n && row >= 1 && row <= n && !visited[cell(column, row) - 1];
  };
  while (static_cast<int>(order.size()) < n * n) {
    order.push_back(cell(x, y));
    visited[order.back() - 1] = true;
    if (!isFree(x + stepX, y + stepY)) {
      const int turned = isClockwise ? -stepY : stepY;
      stepY = isClockwise ? stepX : -stepX;
      stepX = turned;
    }
    x += stepX, y += stepY;
    if (!isFree(x, y)) break;
  }
  return order;
}

namespace math2 {

Value operate(std::string_view operation, const Value& current, const Value& operand) {
  if (operation.empty() || operation == "=") return operand;
  // Arithmetic needs a number that is already there; without one, as with an unknown operator, the
  // answer is 0.
  if (!current.isNumber()) return 0;
  if (operation == "+") return current.number() + operand.number();
  if (operation == "-") return current.number() - operand.number();
  if (operation == "*") return current.number() * operand.number();
  return 0;
}

bool operateComparison(const Value& actual, const Value& expected, std::string_view operation) {
  if (operation.empty() || operation == "==" || operation == "=") return actual == expected;
  if (operation == "eq") return holds(expected, actual);
  if (operation == "range")
    return expected[1] && expected[2] && operateComparison(actual, expected[1], ">=") &&
           operateComparison(actual, expected[2], "<=");
  // Only two numbers or two texts have an order. Texts compare character by character, so "10"
  // comes before "9".
  int order = 0;
  if (actual.isNumber() && expected.isNumber())
    order = (actual.number() > expected.number()) - (actual.number() < expected.number());
  else if (actual.isText() && expected.isText())
    order = actual.text().compare(expected.text());
  else
    return false;
  if (operation == ">=") return order >= 0;
  if (operation == "<=") return order <= 0;
  if (operation == ">") return order > 0;
  return operation == "<" && order < 0;
}

double limit(double value, double low, double high) { return std::min(std::max(value, low), high); }
// Halves below zero go up as well: -2.5 becomes -2, where std::round gives -3.
double round(double value) { return std::floor(value + 0.5); }
double roundUp(double value) { return std::ceil(value - 1e-9); }

double roundingRewardValue(double value) {
  // The step follows the value before rounding: 99 becomes 100, 101 becomes 110 and 1001 becomes
  // 1050.
  const double step = value < 100 ? 5 : value < 1000 ? 10 : 50;
  return std::ceil(value / step) * step;
}

std::string numToCode(double number, int base) {
  std::string code;
  // Fractions round away from zero, and 0 gives an empty text, which codeToNum reads as 0 again.
  // In base 26, 27 gives the digits 1 and 1.
  for (auto rest = static_cast<int64_t>(std::ceil(std::abs(number))); rest > 0; rest /= base)
    code.insert(code.begin(), CHAR_LIST[rest % base]);
  return number < 0 ? "-" + code : code;
}

double codeToNum(const Value& code, int base) {
  if (code.isNothing()) return 0;
  const std::string text = code.str();
  const bool isNegative = text.starts_with('-');
  double number = 0;
  // charPosition counts from 1 and gives 0 for an unknown character, which therefore counts as the
  // digit 0.
  for (const char digit : std::string_view(text).substr(isNegative))
    number = number * base + std::max(charPosition(digit) - 1, 0);
  return isNegative ? -number : number;
}

Value numToCode2(int number) {
  return number < -9 || number > 54 ? Value() : Value(CHAR_LIST.substr(number + 9, 1));
}

Value codeToNum2(std::string_view digit) {
  const int position = digit.size() == 1 ? charPosition(digit[0]) : 0;
  return position ? Value(position - 10) : Value();
}

std::string getRandomChar(int count, Random& random) {
  std::string text;
  for (int i = 0; i < count; ++i) text += CHAR_LIST[random.draw(0, 35)];
  return text;
}

int getSelectMassList(const Value& weights, int64_t total, Random& random) {
  const int length = weights.length();
  // An empty list returns before the draw, so the random sequence does not advance.
  if (length == 0) return 0;
  const auto drawn = static_cast<double>(random.draw(total));
  double rest = static_cast<double>(total);
  for (int at = 1; at <= length; ++at) {
    // The weights are taken off the total from the top. Of 100 with weights 30 and 20, a draw of
    // 75 picks 1 (70 < 75), 60 picks 2 (50 < 60) and 40 falls into the rest.
    rest -= weights[at].number();
    if (rest < drawn) return at;
  }
  return 0;
}

namespace {

constexpr uint64_t kHalf = 0xFFFFFFFFu;

// Bits that hide a number, drawn out of its 20 bits of salt.
uint64_t hiding(uint64_t salt) { return Random(salt).next(); }

}  // namespace

Masked encode(double number) {
  static Random salts(20);
  // Keeps the top 20 bits. They go into the pair, and decode draws the same hiding bits from them,
  // so what Random yields for a seed must not change while stored pairs are still to be read.
  const uint64_t salt = salts.next() >> 44;
  const uint64_t hidden = std::bit_cast<uint64_t>(number) ^ hiding(salt);
  // 20 bits of salt and 32 of the number make 52, which a double holds exactly.
  return {static_cast<double>((salt << 32) | (hidden >> 32)), static_cast<double>(hidden & kHalf)};
}

double decode(double first, double second) {
  // Written as a negated test so that NaN is refused too; parts beyond these bounds cannot come
  // from encode.
  if (!(first >= 0 && first < 0x1p52 && second >= 0 && second < 0x1p32)) return 0;
  const auto high = static_cast<uint64_t>(first);
  const uint64_t hidden = (high & kHalf) << 32 | static_cast<uint64_t>(second);
  const auto number = std::bit_cast<double>(hidden ^ hiding(high >> 32));
  return std::isfinite(number) ? number : 0;
}

Value encodeList(double number) {
  const Masked masked = encode(number);
  return Value::list({masked.first, masked.second});
}

double decode(const Value& pair) {
  return pair[1].isNumber() && pair[2].isNumber() ? decode(pair[1].number(), pair[2].number()) : 0;
}

}  // namespace math2

}  // namespace vastel
