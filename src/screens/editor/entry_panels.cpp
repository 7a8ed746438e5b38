#include "screens/editor/entry_panels.h"

namespace vastel::editor {

void showEntryPanels(const EntryPanels&) {}
void addNeedEntry(const NewEntry&) {}
void addGiveEntry(const NewEntry&) {}

}  // namespace vastel::editor
