#pragma once

#include "ui/screen.h"

// What the moderator's screens are made of. Each is built when it opens and removed when it closes.
namespace vastel::desk {

// --- Screens that fill the display: a bar of controls along the top, and the widget "list" beneath it

double edge();  // how far from the middle things may lie
double barY();
ScreenDefinition page(Key id, WidgetList widgets);
// The list, and the label "notData" in its middle.
WidgetList listUnderBar(const std::string& whenEmpty);
// From the right end of the bar: the closing cross, and the label "page" between two arrows.
struct Pager {
  std::string closeId, nextId, previousId;
  Handler leave;
  std::function<void(int step)> turn;
};
WidgetList pager(const Pager& pager);
double pagerLeft();
void backToHub(Key from);

// --- Leather panels over a dimmed page

struct Panel {
  Key id;
  double width, height;
  const char* closeId = nullptr;  // of its cross, if it has one
  std::string title = {};
  bool closeBg = true;
  double top() const { return -height / 2 + SHK * 0.115; }   // beneath the title's line
  double bottom() const { return height / 2 - SHK * 0.14; }  // above the row of actions
  double inside() const { return width - SHK * 0.1; }
};
// With the widget "title".
ScreenDefinition panel(const Panel& panel, WidgetList widgets);

struct Action {
  std::string id;
  Value label;
  Handler press;
};
// Spread evenly along the bottom edge.
WidgetList actionRow(const Panel& panel, const std::vector<Action>& actions);
void spread(const Panel& panel, const std::vector<Widget>& buttons);
// The widget "text": what the moderator may want to copy from.
WidgetDescriptor textBox(const Panel& panel);

// --- Controls and rows

// A strip with a label, which is its child "text".
WidgetDescriptor button(const Action& action, double width, const Widget::Place& place, bool isPale = false);
struct Icon {
  std::string id;
  const char* image;
  Handler press;
  Paint color = "beige";
  double rotation = 0;
};
WidgetDescriptor iconButton(const Icon& icon, const Widget::Place& place);
WidgetDescriptor closeButton(const std::string& id, Handler press, const Widget::Place& place,
                             const Paint& color = "beige");
WidgetDescriptor field(Key id, double width, const Widget::Place& place);

struct Column {
  std::string text;
  double share = 1;  // of the row's width
  Paint color = "beige";
  bool isLine = false;  // shrinks where another would wrap
};
// As tall as its tallest column.
Widget makeRow(const Widget& list, const std::vector<Column>& columns, const Handler& tap = {});

// --- Words

std::string textOr(const Value& value, const Value& otherwise = "");
std::string withId(const Value& name, const Value& id);  // Name (12)
Value getChannelLabel(const Value& channel);
void confirm(const Value& title, const std::string& text, std::function<void()> action);
void askText(const std::string& title, std::function<void(const std::string&)> action,
             const Value& given = {});

}  // namespace vastel::desk
