#pragma once

#include "base/registry.h"

namespace vastel {

// What the editors have changed of items since their lists were written: a list {class, id, event, parameter,
// value} that the game applies when it starts.
class ItemEditor : public Registry {
 public:
  ItemEditor() : Registry("item_editor") {}
  // Applies the shipped changes, or in test builds those saved last, and keeps the list.
  void loadItemChanceList();
  bool saveItemChangeList() const;
  // Changes an item's rank, and notes it.
  void setEventRank(const Value& item, int rank);

 private:
  void note(const Value& change);
};

namespace main {
inline Slot<ItemEditor> itemEditor;
}

}  // namespace vastel
