#pragma once

#include "ui/screen.h"

// Paper notes that explain what was tapped, right beside it. Any touch closes a note and goes on to what lies
// beneath.
namespace vastel {

// A note with its content: widgets from 0 downwards, as wide as the paper less its torn edges. `show` fills
// it and ends with placeNote.
ScreenDefinition noteScreen(Key id, double width, WidgetList content, std::vector<Key> takes,
                            ScreenHook show);
// Makes the paper reach down to where the content ends and lays the note beside the widget.
void placeNote(Screen& note, double bottom, const Widget& target);

}  // namespace vastel
