#pragma once

#include <functional>
#include <string>
#include <vector>

#include "base/registry.h"

// The entries of an action record, one by one: what each is called on its panel, and how it is changed.
namespace vastel::editor {

// The name of a record, else its id.
std::string nameIn(const Registry& registry, const Value& id);

struct EntryCell {
  Key kind;      // of its form: a need that names no item is a "needItemTag"
  Key position;  // in its list, or the name of its stat; none for a key with one value
  Value value;   // as its editor takes it
  std::string text;
};
// What a record holds under one key.
std::vector<EntryCell> cellsOf(const Value& record, Key key);

// Opens the editor of an entry; what that hands back is stored in the record.
void changeEntry(const Value& record, const EntryCell& cell, const std::function<void()>& onChange);

}  // namespace vastel::editor
