#pragma once

#include "ui/screen.h"

// The sheets of paper in a leather frame that explain something in a battle.
namespace vastel::battle {

WidgetDescriptor sheetTitle(const std::string& text, double widthMax, double y);  // "title"
WidgetDescriptor sheetLine(double width, double y);

// One in the middle of the dimmed screen.
ScreenDefinition sheetScreen(Key id, double width, double height, const WidgetList& content);

// One that a touch beside it closes, which then goes on to what lies beneath. Its "group" holds "title" and
// "text", from 0 downwards; `show` fills them and gives the sheet its height.
ScreenDefinition looseSheet(Key id, double width, std::vector<Key> takes, ScreenHook show);
void fitSheet(Screen& sheet, double height);

}  // namespace vastel::battle
