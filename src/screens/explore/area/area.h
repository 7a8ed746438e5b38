#pragma once

#include "screens/items/panels.h"

// The area panel beside the ground: what this place is, and what can be done here. It shows one of five
// views. What the animations of a search and of a lock move, the screen remembers by name: `bgBlock`,
// `minilocItemTable`, `methodTable`, `imageLock`, `imageUnlock`, `lockExtraImage`, `lockId`.
namespace vastel::area {

inline double width() { return panels::columnWidth() - 0.012 * SHK; }
inline double height() { return panels::regionHeight(); }
inline double inside() { return 0.9 * width(); }
inline double underTitle() { return -height() / 2 + 0.105 * SHK; }
// Buttons stand in rows from the bottom up, with a dotted line above them.
inline double rowHeight() { return 0.082 * SHK; }
inline double rowY(int row) { return height() / 2 - 0.03 * SHK - (row - 0.5) * rowHeight(); }
inline double aboveRows(int rows) { return rowY(rows) - 0.62 * rowHeight(); }

Screen& panel();
Value place();
WidgetDescriptor dottedLine(Key id, double length, double y);
// A green strip of paper with a word in capitals.
WidgetList caption(const std::string& text, double width);
// Shows these of the panel's parts and hides the others.
void showOnly(std::initializer_list<Key> ids);
// The buttons of what the land offers, or none. Answers how many rows they fill.
int showActions(bool isOffered);
void removeKept(std::initializer_list<Key> fields);  // widgets, and tables of them

// The views. Each defines its buttons once.
void showOpenGround();
void defineSearchView();
void showSearch(bool isLockVisible);
void defineLockView();
void showLock();
void removeLock();
void defineStoryViews();
void showEvent(const Value& event);
void showBase(Key baseId);

// The light that is worn or could be, with its durability, on a square of that side.
void showLight(const Widget& cell, const Value& item, double side);

}  // namespace vastel::area
