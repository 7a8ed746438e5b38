#pragma once

#include "rules/bases/workshop.h"
#include "screens/bases/frame.h"

// What the rooms of the master and of the medic have in common: the two strips at the top, under them a
// column on the left, and beside it what is on offer.
namespace vastel::work_room {

double columnWidth();
double columnX();
double offerWidth();
double offerX();
double top();  // of both
double bottom();

// The survivor's strip is remembered as `playerStrip`.
void createStrips(Screen& screen, const base_frame::Host& host);
void updateStrips(const Screen& screen);

// A button of the column, which a tap makes the screen's `categoryId`; and its look when it is that or not.
struct Category {
  Key id, buttonId;
  std::string text;
  Key icon;
};
WidgetDescriptor defineCategory(Key screenId, Key templateId, const Category& category, int place);
void showCategory(const Screen& screen, Key id);

// A row of segments, one for each level of a workshop.
Widget createLevelRow(const Widget& parent, const Workshop& workshop, double width);
inline Key segmentOf(int level) { return "segment" + std::to_string(level); }
std::string getLevelText(int level);                      // "Workshop: Level 2"
std::string getResearchText(const Workshop& laboratory);  // "1/3"

}  // namespace vastel::work_room
