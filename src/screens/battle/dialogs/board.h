#pragma once

#include "screens/common/icons.h"
#include "ui/screen.h"

// What the screens before and after a battle are made of: a board of wire net between two beams, with a
// banner at either side.
namespace vastel::battle {

struct Spread;

enum class Mood { good, bad };

double boardWidth();
// The board with its "title", and what lies on it.
WidgetList board(const std::string& title, Mood mood, double height, const WidgetList& content);
WidgetDescriptor boardLine(Key id, double y);
// The face and the label of a button.
WidgetList boardButton(const Value& text, bool isGreen, double width);

// An item on the torn patch of its rank.
ItemIconWidget createRankedIcon(ItemIcon icon);

// "12-18"
std::string spreadText(const Spread& spread);

}  // namespace vastel::battle
