#pragma once

#include "ui/widget.h"

namespace vastel {

// The torn strip of paper or leather with a word on it that the menus answer with. The main one of a screen
// is green; the closing one is also what the back key presses.
struct CaptionButton {
  const char* id;
  Value text;
  Handler press;
  bool isMain = true, isClosing = false;
  double width = 0.22;  // in shares of the screen's width
};
WidgetDescriptor captionButton(const CaptionButton& button, const Widget::Place& place);

}  // namespace vastel
