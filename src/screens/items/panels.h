#pragma once

#include <string>

#include "ui/screen.h"

// What the screens of the backpack and of the ground have in common.
namespace vastel::panels {

// Between the bars lies the region of a grid, and right of it the column of the equipment or of one item.
inline double margin() { return 0.02 * SHK; }
inline double columnWidth() { return 0.65 * SHK; }
inline double columnX() { return SW - NOTCH_WIDTH - margin() - columnWidth() / 2; }
inline double regionWidth() { return SW - 2 * NOTCH_WIDTH - columnWidth() - margin(); }
double regionHeight();
double regionY();

// The widgets that an owner keeps by key in one of its fields. An update takes those that it still shows,
// making the missing ones, and then removes the rest.
class KeptWidgets {
 public:
  KeptWidgets(const Widget& owner, Key field) : owner_(owner), field_(field), old_(owner(field)) {}
  Widget take(Key key, const std::function<Widget()>& make);
  bool isTaken(Key key) const { return taken_.has(key); }
  void removeRest();

 private:
  Widget owner_;
  Key field_;
  Value old_, taken_ = Value::table();
};

WidgetDescriptor divider(Key id, double width);
// A metal button with a dark word on it; the green one is what the player most likely wants.
WidgetList metalButton(const Value& text, double width, bool isGreen = false);
WidgetList crossButton();
// At the left edge of a square cell.
WidgetDescriptor durabilityBar(double side);
// A dialog on netting between two metal bands that closes when the player taps beside it. Its widgets
// "panel", "top" and "bottom" are put in place by fitDialog.
ScreenDefinition netDialog(Key id, double width, WidgetList content, std::vector<Key> takes, ScreenHook show);
void fitDialog(Screen& dialog, double height);

bool isNewYear();
// Fir branches on the left edge of the column, in their season.
void addBranches(Screen& column);

void playSound(Key id);
// Moves so many pieces between backpack and ground with a sound, or tells why they stay.
void moveItem(const Value& item, double quantity, bool isFromDrop, Key soundId);
// Puts a held item on, or takes it off.
void toggleWear(Key id);
// The screens that show stacks, after one has changed.
void updateStacks();

}  // namespace vastel::panels
