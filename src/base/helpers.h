#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "base/random.h"
#include "base/value.h"

// What every room does with tables and numbers. The ways to copy or fill a record differ in what becomes of a
// stored false, of nested tables and of the fallback record; pick the one that says what you mean.
namespace vastel {

// Copies. copy2: deep, without fallback records. copy3: deep, and every copied table keeps its fallback
// record. clone2: new tables down to `depth` levels below the source, deeper ones shared.
Value copy2(const Value& value);
Value copy3(const Value& value);
Value clone2(const Value& source, int depth);

// Fill a record with what it lacks and answer it. glue2: deep; a stored false counts as lacking. glue3: deep;
// a stored false stays. inheritance3: only the top level, a stored false stays, tables are shared; makes the
// target when there is none. inheritance: the same from several sources, the first one wins.
Value glue2(Value target, Value source);
Value glue3(Value target, Value source);
Value inheritance3(Value target, Value defaults);
Value inheritance(Value target, std::initializer_list<Value> sources);
// Makes the parent the child's fallback record and its nested tables the fallbacks of the child's own, down
// to a level of `limit` (0: all the way); tables at that level replace the child's.
Value inheritance2(Value child, Value parent, int limit = 0);

// Add or subtract number by number, a missing one counting as 0.
Value fieldSum2(Value target, Value additions);
Value fieldMinus2(Value target, Value subtractions);

int count2(const Value& table);  // keys of any kind
double sum2(const Value& list);
// Appends the elements of further lists.
Value combine2(Value target, std::initializer_list<Value> lists);
// Whether two values are equal, one is an element of the other, or both have an element in common.
bool eq2(const Value& a, const Value& b);

// The position of the first element that equals a value, whose field equals it, or whose `id` does; 0 when
// there is none.
int indexOf2(const Value& list, const Value& value);
int indexOfList(const Value& list, Key field, const Value& value);
int getPosFromObjList(const Value& list, const Value& id);
// The largest number among the keys, at least 0.
int64_t maxLimit(const Value& table);

// Lists of {item id, quantity}: an entry whose id is there already adds its quantity, another is appended.
void addItemToNeed(Value list, Value entry);
void mergeItemGive(Value list, Value entries);
// Appends what the list does not hold yet.
Value mergeObjList(Value list, Value others);

// Whether what began at a moment, if it ever did, still lasts. A clock that was set back has ended it, or it
// would go on until that clock is caught up.
bool isLasting(const Value& begun, double length, double now);

// The number that a text reads as, or the text itself.
Value toNumber(std::string_view text);

// The numbers 1 to n in random order. mixing empties the list that it shuffles into a new one.
std::vector<int> random2(int n, Random& random = chance::rules);
Value mixing(Value list, Random& random = chance::rules);
// The cells of an n × n grid, numbered row by row from 1, in the order of a walk that spirals inwards from a
// top corner.
std::vector<int> getSpiral2(int x, int y, int n, bool isClockwise);

namespace math2 {

// The new value of an entry {key, operand, operator}: "=", "+", "-", "*".
Value operate(std::string_view operation, const Value& current, const Value& operand);
// Whether a condition {key, expected, operator} holds: "==", ">=", "<=", ">", "<", "eq" (one of a list),
// "range" (from, to).
bool operateComparison(const Value& actual, const Value& expected, std::string_view operation = "==");

double limit(double value, double low, double high);
// To the nearest whole number, halves upwards.
double round(double value);
// To the next whole number; what only the binary form of a fraction adds, as in 200 × 1.1, makes no further
// one.
double roundUp(double value);
// Rewards go up to steps of 5 below 100, of 10 below 1000, of 50 beyond.
double roundingRewardValue(double value);

// Numbers as texts of code digits, most significant first.
std::string numToCode(double number, int base = 26);
double codeToNum(const Value& code, int base = 26);
// One digit for the numbers -9 to 54; nothing beyond.
Value numToCode2(int number);
Value codeToNum2(std::string_view digit);
// Random lower-case letters and digits, for identifiers.
std::string getRandomChar(int count, Random& random = chance::rules);

// A pick by weight: the position chosen, 0 when the weights leave a rest of the total and the draw falls
// there.
int getSelectMassList(const Value& weights, int64_t total, Random& random = chance::rules);

// Numbers that saves hold masked, so that searching memory or a file for a shown amount finds nothing.
struct Masked {
  double first, second;
};
Masked encode(double number);
double decode(double first, double second);
// The same as a list of two; what is no such list decodes to 0.
Value encodeList(double number);
double decode(const Value& pair);

}  // namespace math2

}  // namespace vastel
