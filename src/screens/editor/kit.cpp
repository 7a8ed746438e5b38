/*
 * Turns boxes measured in sheet units into widget descriptors, and those into windows, controls
 * and list rows. Presses of buttons and rows first take the focus from the field being edited, so
 * its handler has stored the text before the action reads anything. Lists are filled in two steps:
 * showRows sorts out which rows can stay and leaves a plan for the missing ones on the list under
 * "comingRows", and a timer then works it off row by row. Whoever empties or refills a list has to
 * replace that plan, or late rows would turn up in it. Rows are recognised again by the "rowKey"
 * they remember.
 */
#include "screens/editor/kit.h"

#include <algorithm>
#include <set>

#include "base/constants.h"
#include "base/json.h"
#include "base/text.h"
#include "ui/choice.h"
#include "ui/layers.h"

namespace vastel::editor {

namespace {

// Lengths in sheet units, to be multiplied by unit() before they reach a widget.
constexpr double kIconSide = 5, kLetter = 2.7, kMargin = 1;
constexpr double kRowDelay = 20;
constexpr Paint kPanel{0.16, 0.15, 0.14}, kFace{0.36, 0.31, 0.24}, kWell{0.09, 0.085, 0.08},
    kRow{0.25, 0.235, 0.21};

// Kept inside a function because EditorModule objects in other source files register while statics
// are still being constructed, in no fixed order among files. The map exists from the first call
// on. A second module of the same name would replace the first.
std::map<std::string, void (*)()>& modules() {
  static std::map<std::string, void (*)()> all;
  return all;
}

// The single entry through which the editors' definitions run. Outside a test build the registered
// functions are kept but not called, so their screens don't exist there.
const ScreenModule editors("editor", [] {
  if (TEST_BUILD) EditorModule::defineAll();
});

// One shared button definition for the small buttons in rows. makeRow refers to it by this id and
// gives each button its own look and action.
const EditorModule module("kit", [] { main::button->init({.id = "editor_row_button", .notGlobal = true}); });

// What was typed last counts before anything else is done.
Handler afterTyping(Handler act) {
  // An empty handler stays empty instead of becoming a wrapper, so a row without a tap gets no
  // action.
  if (!act) return {};
  return [act](const Event& event) {
    // Losing the focus runs the field's `apply`. It must come before the action, which may save or
    // close the screen and would otherwise miss the last text.
    engine::dropFocus();
    act(event);
  };
}

WidgetDescriptor face(double width, double height) {
  return {.width = width * unit(), .height = height * unit(), .color = kFace, .tap = true};
}

WidgetList iconFace(Icon icon, double side) {
  // Indexed by the value of Icon, so the order must match the enum, and a new icon needs its entry
  // at the same place. Up and down share one image, turned by 270 and 90 degrees.
  static constexpr std::pair<const char*, double> kLooks[] = {
      {"editor_save", 0}, {"icon_close", 0},   {"editor_copy", 0}, {"icon_clear", 0},
      {"icon_plus2", 0},  {"icon_arrow", 270}, {"icon_arrow", 90}};
  const auto [image, rotation] = kLooks[static_cast<size_t>(icon)];
  return {face(side, side),
          {.image = image, .width = side * 0.72 * unit(), .rotation = rotation, .color = "beige"}};
}

WidgetDescriptor buttonOf(const std::string& id, WidgetList look, const Box& box, Handler press) {
  WidgetDescriptor made = placed({.id = id,
                                  .button = id,
                                  .buttonObj = std::move(look),
                                  .action = afterTyping(std::move(press)),
                                  .soundId = "button_interface"},
                                 box);
  // The box has served its purpose once the middle is known. The size is left unset again because
  // the face within the look carries it.
  made.width = made.height = Number();
  return made;
}

// The rows that a list has yet to get. The list keeps it.
struct ComingRows final : engine::Shared {
  // The timer's callback holds a bare pointer to this object, so the timer must not outlive it.
  // Dropping the plan from its list is therefore enough to stop the rows.
  ~ComingRows() override { timer.cancel(); }
  void makeNext(const ScrollWidget& list) {
    // Counted up first, so each call takes the next entry. The vector is complete before the timer
    // starts, which keeps this reference valid.
    const Row& next = rows[made++];
    const Widget row = make(list, next.index);
    row.remember("rowKey", next.key);
    if (update) update(row, next.index);
    list.add(row, next.position);
    list.update();
  }

  // `index` points into the caller's keys, equal ones included, while `position` counts distinct
  // keys from 1. For the keys a, a, b the row b has index 2 and position 2.
  struct Row {
    Key key;
    size_t index;
    int position;
  };
  std::vector<Row> rows;
  size_t made = 0;
  MakeRow make;
  UpdateRow update;
  engine::Timer timer;
};

}  // namespace

// Registers only; the function itself runs in defineAll.
EditorModule::EditorModule(const char* name, void (*define)()) { modules()[name] = define; }

void EditorModule::defineAll() {
  // Runs in the order of the names, whatever the order of registration was.
  for (const auto& [name, define] : modules()) define();
}

double unit() { return SHK / 90; }

// Widgets are placed by their middle, counted from the middle of the sheet at 80, 45. The box {20,
// 6, 120, 78} gives x = 20 + 60 - 80 = 0 and y = 6 + 39 - 45 = 0, which is centred.
WidgetDescriptor placed(WidgetDescriptor widget, const Box& box) {
  widget.x = (box.left + box.width / 2 - 80) * unit();
  widget.y = (box.top + box.height / 2 - 45) * unit();
  widget.width = box.width * unit();
  widget.height = box.height * unit();
  return widget;
}

// --- Screens ---

ScreenDefinition window(const Frame& frame, const WidgetList& widgets) {
  const Box& box = frame.panel;
  // Leaves 1.5 units above and beneath the 5-unit icons in the 8-unit bar.
  const double top = box.top + 1.5;
  WidgetList all = {placed({.id = "panel", .color = kPanel, .strokeWidth = 2, .strokeColor = kFace}, box),
                    placed({.color = kWell}, {box.left, box.top, box.width, 8}),
                    label(frame.title, {box.left + 2, top, box.width - 18}, "title", "orange")};
  if (!frame.saveId.empty())
    all.push_back(iconButton(frame.saveId, Icon::save, box.right() - 14, top, frame.save));
  if (!frame.closeId.empty()) {
    // The id is copied into the handler, since `frame` is a reference that may be gone by the time
    // of the press.
    const Handler close = frame.close ? frame.close : [id = frame.id] { main::interface->close(id); };
    all.push_back(iconButton(frame.closeId, Icon::close, box.right() - 7, top, close));
    // Renames the widget alone: its button keeps frame.closeId, while each window's closing widget
    // can be found under the same id.
    all.back().id = "buttonClose";
  }
  append(all, widgets);
  return {.id = frame.id,
          .layer = frame.layer,
          .alpha = 0.75,
          .block = true,
          .stays = true,
          .obj = std::move(all),
          .close = forgetForm,
          .updateAfterOpen = [](Screen& screen, const Parameters& parameters) {
            // Brings the window before others of its layer, then fills it from the parameters it
            // was opened with.
            screen.group->toFront();
            screen.update(parameters.whole());
          }};
}

Handler backToMenu(Key screenId) {
  return [screenId] {
    main::interface->close(screenId);
    main::interface->open("admin_menu");
  };
}

Handler refresh(Key screenId) {
  return [screenId] { main::interface->update(screenId); };
}

// Looks the screen up at each call instead of capturing it, so the handler may outlive the screen.
// The reference held here keeps it in existence while `act` runs.
Handler onScreen(Key screenId, std::function<void(Screen&)> act) {
  return [screenId, act = std::move(act)] {
    if (!main::interface) return;  // a field is also left when the program ends
    if (const engine::Ref<Screen> screen{screens().screen(screenId)}) act(*screen);
  };
}

// --- Controls ---

WidgetDescriptor label(const std::string& text, const Box& box, Key id, const Paint& color) {
  // Set by its left edge rather than its middle, because the text may be narrower than the box,
  // which only limits its size.
  return {.id = id,
          .text = text,
          .y = (box.top + box.height / 2 - 45) * unit(),
          .left = (box.left - 80) * unit(),
          .color = color,
          .fontSize = kLetter * unit(),
          .align = "left",
          .widthMax = box.width * unit(),
          .heightMax = box.height * unit()};
}

WidgetDescriptor button(const std::string& id, const std::string& text, const Box& box, Handler press) {
  return buttonOf(id,
                  {face(box.width, box.height),
                   {.id = "text",
                    .text = text,
                    .color = "beige",
                    .fontSize = kLetter * unit(),
                    .align = "center",
                    .widthMax = (box.width - 2 * kMargin) * unit(),
                    .heightMax = box.height * unit()}},
                  box, std::move(press));
}

WidgetDescriptor iconButton(const std::string& id, Icon icon, double left, double top, Handler press) {
  return buttonOf(id, iconFace(icon, kIconSide), {left, top, kIconSide, kIconSide}, std::move(press));
}

WidgetDescriptor field(Key id, const Box& box, Handler apply, Handler editing) {
  return placed({.id = id, .nativeText = "", .hasBackground = true, .editing = editing, .onLostFocus = apply},
                box);
}

WidgetDescriptor textBox(Key id, const Box& box, Handler apply, Handler editing) {
  WidgetDescriptor made = field(id, box, std::move(apply), std::move(editing));
  // A text box is a field with the other native control: the swap moves the set value to nativeBox
  // and leaves nativeText unset.
  std::swap(made.nativeText, made.nativeBox);
  made.fontSize = kLetter * unit();
  return made;
}

// An emptied field counts as having no value, not as an empty text.
Value textOrNothing(const Widget& field) {
  return field.getText().empty() ? Value() : Value(field.getText());
}

WidgetDescriptor checkBox(Key id, const std::string& text, const Box& box, Handler onCheck) {
  const Value look = Value::record({{"text", text}, {"textColor", "beige"}, {"fontSize", kLetter * unit()}});
  return placed({.id = id, .checkBox = look, .onCheck = std::move(onCheck)}, box);
}

WidgetDescriptor dropDown(Key id, const Box& box, Handler onSelect, bool isSearch) {
  return placed({.id = id,
                 .comboBox = Value::list({""}),
                 .fontSize = kLetter * unit(),
                 .drawLimit = 1000,
                 .isSearch = isSearch,
                 .onSelect = std::move(onSelect)},
                box);
}

// Replaces the list of a drop-down and selects by value. With three entries and a stored value
// that none of them has, the search ends at offset 3, the value is appended as the fourth entry,
// and 3 + 1 selects just that one.
void offer(const Widget& dropDown, const std::vector<Value>& entries, const Value& stored) {
  const auto isStored = [&](const Value& entry) {
    // A table entry is compared by its value, not its text. The "-" of orNone has no second
    // element, so it matches when nothing is stored.
    return (entry.isTable() ? entry[2] : entry).sameAs(stored);
  };
  Value all = listOf(entries);
  const auto at = std::ranges::find_if(entries, isStored);
  const bool isLacking = at == entries.end() && !stored.isNothing();
  if (isLacking) all.push(Value::list({stored.isTable() ? jsonOf(stored) : stored.str(), stored}));
  ComboWidget(dropDown).setList(all);
  ComboWidget(dropDown).setPosition(static_cast<int>(at - entries.begin()) + 1);
}

std::vector<Value> orNone(std::vector<Value> entries) {
  entries.insert(entries.begin(), Value::list({"-"}));
  return entries;
}

WidgetDescriptor list(Key id, const Box& box) {
  return placed({.id = id, .scroll = true, .hideBackground = Choice::no, .backgroundColor = kWell}, box);
}

WidgetList section(Key listId, const std::string& caption, const Box& box, const std::string& addId,
                   Handler add) {
  return {label(caption, {box.left, box.top, box.width - kIconSide - kMargin}),
          iconButton(addId, Icon::plus, box.right() - kIconSide, box.top, std::move(add)),
          list(listId, {box.left, box.top + 5.5, box.width, box.height - 5.5})};
}

WidgetDescriptor sortHeader(Key screenId, const std::string& id, const std::string& text, Key sortId,
                            const Box& box) {
  WidgetDescriptor header =
      button(id, text, box, onScreen(screenId, [sortId](Screen& screen) {
               // Must be worked out before `sortId` is overwritten, as it compares with the column
               // sorted by until now. A second tap on the same heading turns the order round;
               // another heading starts ascending.
               screen.remember("isDesc", Key(screen("sortId")) == sortId && !screen("isDesc"));
               screen.remember("sortId", sortId);
               screen.update({});
             }));
  // Takes 4 units off the centred text on either side. The arrow, 2.5 wide with its middle 2.2
  // from the right edge, covers 0.95 to 3.45 of them.
  header.buttonObj[1].widthMax = (box.width - 8) * unit();
  header.buttonObj.push_back({.id = "arrow",
                              .image = "icon_arrow",
                              .width = 2.5 * unit(),
                              .x = (box.width / 2 - 2.2) * unit(),
                              .color = "orange",
                              .isVisible = Choice::no});
  // Marks the widget as a heading for showSortArrows, which skips those without it.
  header.data = Value::record({{"sortsBy", sortId}});
  return header;
}

void showSortArrows(Screen& screen) {
  for (const WidgetDescriptor& header : screen.definition.obj) {
    if (!header.data["sortsBy"]) continue;
    const Widget arrow = screen[header.id]["arrow"];
    arrow->isVisible = header.data["sortsBy"] == screen("sortId");
    // The same angles as Icon::down and Icon::up have in iconFace.
    arrow->rotation = screen("isDesc") ? 90 : 270;
  }
}

// --- Rows ---

Widget makeRow(const Widget& list, const RowLook& look) {
  // The row is one unit narrower than its list, and its buttons are 0.6 smaller than the 5-unit
  // slots they stand in, which leaves gaps.
  const double width = list.getWidth() / unit() - kMargin, side = kIconSide - 0.6;
  const double buttonsWidth = kIconSide * static_cast<double>(look.buttons.size());
  // What the fixed columns and buttons don't use goes to the column of width 0. In a row 49 wide
  // with two buttons and a column of 12, that is 49 - 10 - 12 = 27. A second column of width 0
  // would get the same 27 and overlap, so a row can have just one.
  double rest = width - buttonsWidth, left = -width / 2, height = look.height * unit();
  for (const Column& column : look.columns) rest -= column.width;

  WidgetList parts;
  for (const Column& column : look.columns) {
    const double own = column.width > 0 ? column.width : rest, room = (own - 2 * kMargin) * unit();
    // A fixed width makes the text break into lines, a maximum width makes it shrink. Only one of
    // the two is set.
    parts.push_back({.text = column.text,
                     .width = column.wraps ? Number(room) : Number(),
                     .left = (left + kMargin) * unit(),
                     .color = column.color,
                     .fontSize = kLetter * 0.92 * unit(),
                     .align = "left",
                     .widthMax = column.wraps ? Number() : Number(room)});
    left += own;
  }
  // Added after the texts so that these are children 1, 2, … for the measuring below. It is sent
  // to the back once its height is known.
  parts.push_back(
      {.id = "ground", .width = width * unit(), .height = height, .color = kRow, .tap = !!look.tap});
  const Widget row = main::button->create({.id = look.id,
                                           .notGlobal = true,
                                           .obj = parts,
                                           .anchorChildren = Choice::no,
                                           .action = afterTyping(look.tap)});
  // The tallest text sets the height, with one unit to spare, but the row doesn't get lower than
  // look.height.
  for (size_t at = 1; at <= look.columns.size(); ++at)
    height = std::max(height, row[at].getHeight() + unit());
  row["ground"].setHeight(height);
  row["ground"]->toBack();

  left = width / 2 - buttonsWidth;
  for (const RowButton& button : look.buttons) {
    obj::create({.id = button.id,
                 .parent = row,
                 .button = "editor_row_button",
                 .buttonObj = iconFace(button.icon, side),
                 .x = (left + kIconSide / 2) * unit(),
                 .action = afterTyping(button.press)});
    left += kIconSide;
  }
  return row;
}

void addRow(const Widget& list, const RowLook& look) { ScrollWidget(list).add(makeRow(list, look)); }

void removeRows(const Widget& list) {
  // Ends the rows still to come first, or the timer would go on adding them to the emptied list.
  list.remember("comingRows", {});
  for (const Widget& row : ScrollWidget(list).rows()) row.remove();
  ScrollWidget(list).setSpaceY(SH * 0.005);  // lays it out again before the next frame
}

void showRows(const Widget& list, const std::vector<Key>& keys, MakeRow make, UpdateRow update) {
  const ScrollWidget scroll(list);
  const std::set<Key> wanted(keys.begin(), keys.end());
  std::map<Key, Widget> there;
  for (const Widget& row : scroll.rows())
    if (const Key key(row("rowKey")); wanted.contains(key))
      there[key] = row;
    else
      row.remove();
  scroll.update();

  const auto coming = engine::make<ComingRows>();
  std::set<Key> seen;
  // Rows already there are numbered among themselves, and the missing ones are later inserted at
  // their final positions. For a, b, c with a and c there, c moves to 2 until b is added at 2.
  // This works because the plan is in ascending order.
  int kept = 0;
  for (size_t index = 0; index < keys.size(); ++index) {
    // Skips a key seen before, so `seen` also gives the position of the current one.
    if (!seen.insert(keys[index]).second) continue;
    const auto found = there.find(keys[index]);
    if (found == there.end()) {
      coming->rows.push_back({keys[index], index, static_cast<int>(seen.size())});
      continue;
    }
    if (update) update(found->second, index);
    scroll.setPos(scroll.getPos(found->second), ++kept);
  }
  scroll.update();

  coming->make = std::move(make);
  coming->update = std::move(update);
  // Replaces an earlier plan, whose timer is cancelled with it. This has to happen even when no
  // row is missing, hence before the return below.
  list.remember("comingRows", Value::object(coming));
  if (coming->rows.empty()) return;
  // Runs as many times as there are rows, so makeNext can't go past the end. The callback takes a
  // bare pointer because a counted one would let the plan keep itself alive through its own timer.
  coming->timer = list->own(engine::every(
      kRowDelay, [rows = coming.get(), shown = list.display()] { rows->makeNext(ScrollWidget(shown)); },
      static_cast<int>(coming->rows.size())));
}

void clearRows(const Widget& list) {
  // As in removeRows, the plan goes before the rows do.
  list.remember("comingRows", {});
  ScrollWidget(list).clear();
}

// --- Questions and answers ---

void ask(const std::string& question, std::function<void()> action) {
  main::interface->ask(
      {.title = tr("dialog.premium.title"), .text = question, .onConfirm = std::move(action)});
}

void tellSaved(bool isSaved, bool inMessage) {
  // Comes first, so a failure is not affected by `inMessage`.
  if (!isSaved) return main::interface->tell(tr("error"), tr("editor.notSaved"));
  if (inMessage) return main::interface->tell(tr("dialog.saveGame.title"), tr("allChangesSaved"));
  main::animation->run(Value::record({{"id", "warning"},
                                      {"text", tr("allChangesSaved")},
                                      {"parent", Widget(main::graphic->getLayer("top")).asValue()}}));
}

Value listOf(const std::vector<Value>& values) {
  Value all = Value::table();
  for (const Value& value : values) all.push(value);
  return all;
}

std::string jsonOf(const Value& value) { return value.isNothing() ? "null" : toJson(value); }

}  // namespace vastel::editor
