#pragma once

#include <functional>
#include <string>
#include <vector>

#include "base/slot.h"
#include "base/value.h"

namespace vastel {

// The four ways to play: "easy", "normal", "hard" and "online". Every rule that depends on the difficulty
// reads its value here.
class Hard {
 public:
  Value table = Value::table();
  // The survivor's record, whose difficulty is asked for; the survivor's room names it. Without one the set
  // is "easy".
  std::function<const Value&()> currentRecord;

  void init(Value set);
  void initAll();
  // The id of the set that applies to a record, also to an old one that knew numbers only.
  Key getHardId(const Value& record) const;
  // A set by id, or the current one.
  const Value& getTable(Key id = {}) const;
  const Value& getValue(Key key) const;
  // Name and description of a record's set (the current record's when none is given), or of a set.
  std::string getName(const Value& record = {}) const;
  std::string getText(const Value& record = {}) const;
  std::string getNameOfSet(const Value& set) const;
  std::string getTextOfSet(const Value& set) const;
  // All sets, the easiest first.
  std::vector<Value> getObjList() const;

 private:
  const Value& current() const;
};

namespace main {
inline Slot<Hard> hard;
}

}  // namespace vastel
