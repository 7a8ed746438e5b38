#pragma once

#include "ui/widget.h"

namespace vastel {

// One action of an item on its panel: what it does to the body, or what it needs and gives and how often.
// Its "buttonGroup" starts it. That stands in a row of its own, which stays in sight however long the card
// is.
Widget createActionCard(const ScrollWidget& list, const Value& item, Key eventId);
// For the stack on the ground, or for that in the backpack.
void updateActionCard(const Widget& card, bool isDrop);

}  // namespace vastel
