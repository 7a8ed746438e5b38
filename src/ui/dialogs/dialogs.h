#pragma once

#include "ui/screen.h"

// What the leather dialogs are made of, for rooms that add one of their own.
namespace vastel::dialogs {

double dialogWidth();
WidgetDescriptor panel();                 // "bgLeather"
WidgetDescriptor titleLine(double size);  // "title"
WidgetDescriptor divider(Key id);
WidgetDescriptor spinner(double width, double y);  // turns while somebody is waited for

// Takes title, text and actions, and the labels of the buttons, from the parameters of an opening, which has
// these names.
extern const std::vector<Key> parameterNames;
void setParameters(Screen& dialog, const Parameters& parameters);
void setLabels(Screen& dialog, const Parameters& parameters);
// Puts the panel, the title and "lineTop" beneath it into place for a height.
void placeHead(Screen& dialog, double height);
void placeButtons(Screen& dialog, double y);

void closeOnBack(Screen& dialog);  // a `create` hook
void closeDialog(Screen& dialog);  // a `close` hook: runs `actionClose` and forgets the screen

}  // namespace vastel::dialogs
