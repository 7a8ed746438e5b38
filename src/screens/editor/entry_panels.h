#pragma once

#include <functional>
#include <string>
#include <vector>

#include "ui/widget.h"

// The conditions and effects of an action record as the event editor shows and changes them.
namespace vastel::editor {

// A scrolling column with one panel for each kind that the record has. A tap on an entry offers to delete or
// to change it; both are done in the record itself.
struct EntryPanels {
  Widget list;             // the scroll view, which holds nothing else
  Value record;            // a page, an answer, what follows a battle, or an event's `eventForRun`
  std::vector<Key> kinds;  // from the top down
  std::string prefix;      // of the rows' ids: "eee_" makes "eee_give"
  int iconsInRow = 5;
  std::function<void()> onChange;  // the record has changed: show it again
};
// Makes, renews and removes panels until the column shows the record.
void showEntryPanels(const EntryPanels& panels);

// A "+" over such a column: asks for a new entry and stores it in the record.
struct NewEntry {
  Value record;
  Value disabledList = {}, usabledList = {};  // kinds that are left out; the only ones that are offered
  std::function<void()> onChange;
};
void addNeedEntry(const NewEntry& entry);
void addGiveEntry(const NewEntry& entry);

}  // namespace vastel::editor
