#pragma once

#include "ui/screen.h"

// What the editors of a test build are made of. Each screen is built when it opens and removed when it
// closes.
namespace vastel::editor {

// Editors add themselves as other screens do, but are defined in test builds only:
//   static const EditorModule module("zones", [] { screens().init(window({…}, {…})); });
class EditorModule {
 public:
  EditorModule(const char* name, void (*define)());
  static void defineAll();
};

// --- Places ---

// Editors are laid out on a sheet of 160 by 90 units, counted from its upper left corner.
double unit();
struct Box {
  double left = 0, top = 0, width = 160, height = 5;
  double right() const { return left + width; }
  double bottom() const { return top + height; }
};
WidgetDescriptor placed(WidgetDescriptor widget, const Box& box);  // gives it the box's middle and size

// --- Screens ---

// A panel over the dimmed game. Its upper 8 units are a bar: the widget "title" at the left, the buttons that
// save and close in the last 15 units at the right.
struct Frame {
  Key id;
  Box panel = {0, 0, 160, 90};
  std::string title = {};
  std::string closeId = {};  // no such button when empty
  Handler close = {};        // what that button and the back key do, if more than closing the screen
  std::string saveId = {};
  Handler save = {};
  Key layer = "ui_menu";
};
// Opening it updates it with the same parameters; set `update`, and `create` or `updateBeforeOpen` as needed.
ScreenDefinition window(const Frame& frame, const WidgetList& widgets);
Handler backToMenu(Key screenId);  // closes an editor's first screen and opens the menu
Handler refresh(Key screenId);
Handler onScreen(Key screenId, std::function<void(Screen&)> act);  // does nothing once the screen is gone

// --- Controls, found in their screen by their ids ---

WidgetDescriptor label(const std::string& text, const Box& box, Key id = {}, const Paint& color = "beige");
WidgetDescriptor button(const std::string& id, const std::string& text, const Box& box, Handler press);
enum class Icon : uint8_t { save, close, copy, remove, plus, up, down };
WidgetDescriptor iconButton(const std::string& id, Icon icon, double left, double top,
                            Handler press);  // 5 by 5
// `apply` runs when the field is submitted or left, `editing` at every letter.
WidgetDescriptor field(Key id, const Box& box, Handler apply = {}, Handler editing = {});
WidgetDescriptor textBox(Key id, const Box& box, Handler apply = {}, Handler editing = {});
Value textOrNothing(const Widget& field);
WidgetDescriptor checkBox(Key id, const std::string& text, const Box& box, Handler onCheck = {});
// Its list opens downwards, five rows long, and is cut off by a scrolling list around it.
WidgetDescriptor dropDown(Key id, const Box& box, Handler onSelect = {}, bool isSearch = false);
// Offers entries, {text, value} or plain, and chooses the stored value. One that they lack is offered too, so
// that nothing is replaced unseen.
void offer(const Widget& dropDown, const std::vector<Value>& entries, const Value& stored = {});
std::vector<Value> orNone(std::vector<Value> entries);  // with "-", which has no value, in front
WidgetDescriptor list(Key id, const Box& box);
// A list under a caption, with a button that adds to it.
WidgetList section(Key listId, const std::string& caption, const Box& box, const std::string& addId,
                   Handler add);

// A column's heading. The screen remembers `sortId` and `isDesc`, and is updated after a tap.
WidgetDescriptor sortHeader(Key screenId, const std::string& id, const std::string& text, Key sortId,
                            const Box& box);
void showSortArrows(Screen& screen);

// --- Rows ---

inline constexpr Paint kRed{1, 0.35, 0.3};  // one that can be read on a row

struct Column {
  std::string text;
  double width = 0;  // 0 takes what the others and the buttons leave
  Paint color = "white";
  bool wraps = false;  // where another would shrink
};
struct RowButton {
  Key id;
  Icon icon;
  Handler press;
};
struct RowLook {
  Key id = {};
  std::vector<Column> columns = {};  // the row's children 1, 2, … are their texts
  Handler tap = {};
  std::vector<RowButton> buttons = {};  // at the right end
  double height = 5;                    // grows with a column that wraps
};
// As wide as the list, but not yet in it. Its child "ground" lies beneath the texts.
Widget makeRow(const Widget& list, const RowLook& look);
void addRow(const Widget& list, const RowLook& look);
void removeRows(const Widget& list);  // and stays scrolled where it is

// Shows a row for each key, the first of equal ones. Rows that are there are updated and put in order, the
// surplus is removed, the missing ones come 20 ms apart. Both functions are told the key's index; they must
// not hold the list.
using MakeRow = std::function<Widget(const Widget& list, size_t index)>;
using UpdateRow = std::function<void(const Widget& row, size_t index)>;
void showRows(const Widget& list, const std::vector<Key>& keys, MakeRow make, UpdateRow update = {});
void clearRows(const Widget& list);  // with those still to come, and scrolls to the top

// --- Questions and answers ---

void ask(const std::string& question, std::function<void()> action);
// A failure is always told in a message; success in a message or as rising words.
void tellSaved(bool isSaved, bool inMessage = false);

// The list picker. An entry is a plain value or {id, name}.
struct Pick {
  std::string title;
  std::vector<Value> itemList;
  Value defaultItem = {};
  bool isMultiple = false;
};
void pick(const Pick& what, std::function<void(const Value& selection)> take);
// The popup that shows an entry as JSON beside the tapped widget.
void showEntry(const std::string& title, const Value& entry, const Widget& target,
               std::function<void()> onDelete, std::function<void()> onEdit);

Value listOf(const std::vector<Value>& values);
std::string jsonOf(const Value& value);  // "null" for nothing

}  // namespace vastel::editor
