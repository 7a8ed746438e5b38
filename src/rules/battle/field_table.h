#pragma once

#include <initializer_list>
#include <type_traits>
#include <variant>
#include <vector>

#include "rules/battle/terms.h"

namespace vastel::battle {

// Gives typed members the names by which lists know them: to fill them from a record, and to read and change
// them where a list names one, as conditions do.
template <class Owner>
class FieldTable {
 public:
  struct Entry {
    Key name;
    std::variant<bool Owner::*, int Owner::*, double Owner::*, Key Owner::*> member;
  };
  FieldTable(std::initializer_list<Entry> entries) : entries_(entries) {}

  // Members that the record lacks keep what they have.
  void fill(Owner& owner, const Value& record) const {
    for (const Entry& entry : entries_)
      if (const Value& value = record[entry.name]) write(owner, entry, value);
  }
  // All members as a record, for the save; and back from it, where false and nothing are meant as well.
  Value keep(const Owner& owner) const {
    Value kept = Value::table();
    for (const Entry& entry : entries_) kept.set(entry.name, get(owner, entry.name, {}));
    return kept;
  }
  void restore(Owner& owner, const Value& kept) const {
    for (const Entry& entry : entries_)
      if (kept.has(entry.name)) write(owner, entry, kept[entry.name]);
  }
  // The member of that name; for any other name, the field of the open rest.
  Value get(const Owner& owner, Key name, const Value& rest) const {
    const Entry* entry = find(name);
    return entry ? std::visit([&](auto member) { return Value(owner.*member); }, entry->member) : rest[name];
  }
  void set(Owner& owner, Key name, const Value& value, Value& rest) const {
    if (const Entry* entry = find(name))
      write(owner, *entry, value);
    else
      rest.set(name, value);
  }

 private:
  const Entry* find(Key name) const {
    for (const Entry& entry : entries_)
      if (entry.name == name) return &entry;
    return nullptr;
  }
  static void write(Owner& owner, const Entry& entry, const Value& value) {
    std::visit([&](auto member) { convert(value, owner.*member); }, entry.member);
  }
  static void convert(const Value& value, bool& flag) { flag = static_cast<bool>(value); }
  static void convert(const Value& value, int& whole) { whole = rounded(value.number()); }
  static void convert(const Value& value, double& number) { number = value.number(); }
  static void convert(const Value& value, Key& key) { key = value; }

  std::vector<Entry> entries_;
};

}  // namespace vastel::battle
