#pragma once

#include "ui/screen.h"

// What the screens of open ground and of fishing share: a round view of the land with a ring and a clock, and
// beside it a sheet of paper with a "title", a "text" and a row of finds under that.
namespace vastel::outdoors {

inline double paperWidth() { return 0.94 * SHK; }
inline double paperHeight() { return 0.62 * SHK; }
inline double paperX() { return 0.3 * SHK; }
inline double textWidth() { return 0.8 * SHK; }
inline double textLeft() { return paperX() - textWidth() / 2 + 0.02 * SHK; }
inline double textRight() { return textLeft() + textWidth(); }
inline double textTop() { return -0.185 * SHK; }

// The screen with its own widgets on the paper. A tap beside them runs `leave`; closing removes it.
ScreenDefinition define(Key id, Key closeButton, WidgetList own, Handler leave);
// A torn strip with a word on it; the green one is what the player most likely wants.
WidgetList caption(const Value& text, double width, bool isGreen = false);

// Puts a picture into the view, unless there is one: the screen's field "image".
void showPicture(Screen& screen, const Value& file);
// The ring, the clock and the flicker of the view.
void showTime(Screen& screen, double left, double all);
void showText(Screen& screen, const Value& text);
// Rows {item, quantity} appear one after the other and take the place of earlier ones: the field "itemTable".
void showFinds(Screen& screen, const Value& finds, double width = 0, double delay = 0);
void fadeIn(const Widget& widget, double time, double delay = 0);
// The picture goes out of focus and comes back.
void blur(const Widget& picture);

}  // namespace vastel::outdoors
