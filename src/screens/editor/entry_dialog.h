#pragma once

#include "screens/editor/kit.h"

namespace vastel::editor {

// The two buttons at the foot of a dialog that changes one entry.
struct DialogButtons {
  std::string acceptId, acceptText;
  void (*accept)(Screen&);
  std::string cancelId;
};
// A window with those buttons; the back key cancels too.
ScreenDefinition entryDialog(const Frame& frame, WidgetList widgets, const DialogButtons& buttons);

}  // namespace vastel::editor
