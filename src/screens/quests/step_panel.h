#pragma once

#include <vector>

#include "ui/widget.h"

// What the quest log says about one way on: its text, a hint, the things that it asks and gives, and where to
// go.
namespace vastel::step_panel {

inline double width() { return 0.56 * SWK; }

// Plain data, so that two can be compared: {text, hint, giveAll, needAll, needBuyerSell, needEventItemSpend,
// target, flag, nextId}.
Value describe(const Value& quest, const Value& info, const Value& next, int stepTextId);
Widget create(const Value& description);
// Where to go, which stays in sight however long the rest is; for one with a `target`.
Widget createTarget(const Value& description);

// The things of one kind, and how many of the grid's columns they get.
struct ItemGroup {
  Key key;
  int count = 0, columns = 0;
  bool operator==(const ItemGroup&) const = default;
};
// Those that are there, from the right edge to the left.
std::vector<ItemGroup> getStepParamList(const Value& description);

}  // namespace vastel::step_panel
