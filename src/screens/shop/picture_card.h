#pragma once

#include "ui/screen.h"

// What the cards of offers, adverts and gifts are made of: a picture with its motif on the left, and all else
// on a shade to the right.
namespace vastel::pictureCard {

// Measures are in shares of the screen's height.
constexpr double kWidth = 1.44, kHeight = kWidth * 584 / 1024, kColumn = 0.21, kColumnWidth = 0.8;

// The place of the picture, which takes the taps that would otherwise close the card.
WidgetDescriptor backdrop();
Widget setBackdrop(Screen& card, const Value& image, const Value& mask);
WidgetDescriptor shade();
WidgetDescriptor titleLine();  // "title"
WidgetDescriptor textLines();  // "text"
WidgetDescriptor hintLine();   // that items can be tapped
WidgetDescriptor closeButton(const char* button, Key card);
WidgetDescriptor mainButton(const char* button, Handler action);
WidgetDescriptor buttonLabel(const std::string& text = {});  // "label", for its `buttonObj`

// An item, placed from the middle of the shade.
void showIcon(const Widget& parent, const Value& itemId, const std::string& label, double size, double x,
              double y);
// The first eight of {item, quantity} in one or two centred rows, as even as can be unless `perRow` is given.
Widget showBundle(Screen& card, const Value& goods, int perRow = 0);

}  // namespace vastel::pictureCard
