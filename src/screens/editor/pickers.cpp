/*
 * Registers two screens that the editors share and provides the functions that open them. pick
 * sends its wishes to the list picker as one record; on opening, they are stored in the screen's
 * Picker state with a copy of the default selection, taps change that state through choose, and
 * confirm hands the result to the caller's action. showEntry opens the popup, whose state is the
 * Parameters themselves; showPopup sizes it to its text and places it, and its two buttons hand
 * the entry back. The module object registers both screens, which has to happen before either
 * function is used.
 */
#include <algorithm>

#include "base/helpers.h"
#include "base/text.h"
#include "engine/text_layout.h"
#include "screens/editor/kit.h"

// The two small screens that serve all editors: a list to choose from, and a popup beside an entry.
namespace vastel::editor {

namespace {

// --- The list picker ---

struct Picker {
  Parameters given;
  // One key when isMultiple is off, a table of keys when it is on, and nothing once update has
  // reset it.
  Value selection;
};

// An entry may be a table with an id or a plain value that is its own key: {id: 7, name: "Axe"}
// has the key 7 and shows "Axe", while a plain "axe" serves as both.
Value keyOf(const Value& entry) { return entry.isTable() ? entry["id"] : entry; }
std::string shownTextOf(const Value& entry) { return (entry["name"] ? entry["name"] : keyOf(entry)).str(); }

// A search of fewer than two characters lets every entry through. From two on, the key must start
// with the search in the same case, or the shown text must contain it in any case.
bool passes(const Value& entry, const std::string& search) {
  return engine::textLength(search) < 2 || keyOf(entry).str().starts_with(search) ||
         engine::lowerCase(shownTextOf(entry)).find(engine::lowerCase(search)) != std::string::npos;
}

void drawRows(Screen& screen);

// In single mode the tapped key replaces the selection; in multiple mode a tap toggles it.
// indexOf2 returning 0 counts as absent, so the key is then pushed, otherwise it is removed at
// that position. The redraw is needed because the rows hold a copy of the selection.
void choose(Screen& screen, const Value& key) {
  Picker& picker = screen.state<Picker>();
  Value& selection = picker.selection;
  if (!picker.given["isMultiple"])
    selection = key;
  else if (const int at = selection.isTable() ? indexOf2(selection, key) : 0)
    selection.tableOrNull()->removeAt(at);
  else
    selection.push(key);
  drawRows(screen);
}

void drawRows(Screen& screen) {
  const Picker& picker = screen.state<Picker>();
  std::vector<Value> entries = picker.given["itemList"].items();
  std::erase_if(entries,
                [search = screen["search"].getText()](const Value& entry) { return !passes(entry, search); });
  std::vector<Key> keys;
  for (const Value& entry : entries) keys.emplace_back(keyOf(entry));
  // Both lambdas capture the filtered entries by value, so the index of a row fits this list and
  // not the unfilteredered itemList.
  const auto make = [entries](const Widget& list, size_t index) {
    const Handler tap =
        onScreen("editor_select", [key = keyOf(entries[index])](Screen& s) { choose(s, key); });
    const Widget row = makeRow(
        list, {.id = "editor_select_item", .columns = {{shownTextOf(entries[index])}, {"", 5}}, .tap = tap});
    obj::create({.id = "mark",
                 .parent = row,
                 .image = "icon_done",
                 .width = 3.5 * unit(),
                 .right = row["ground"].getRight() - unit()});
    return row;
  };
  showRows(screen["list"], keys, make,
           [entries, selection = picker.selection](const Widget& row, size_t index) {
             row["mark"]->isVisible = eq2(selection, keyOf(entries[index]));
           });
}

void confirm(Screen& screen) {
  // The state is copied, not referenced, because the selection and the action are still needed
  // after the screen has been closed. With no selection the picker just closes and no action is
  // called.
  const Picker picker = screen.state<Picker>();
  screen.close({});
  if (!picker.selection.isNothing()) call(picker.given["actionConfirm"], picker.selection);
}

void cancel(Screen& screen) {
  call(screen.state<Picker>().given["actionCancel"]);
  backToMenu("editor_select")({});
}

void definePicker() {
  const Key id = "editor_select";
  ScreenDefinition picker =
      window({.id = id, .panel = {40, 3, 80, 84}, .layer = "top"},
             {label(tr("search") + ":", {42, 12.5, 14}), field("search", {56, 12.5, 62}, {}, refresh(id)),
              list("list", {42, 19, 76, 58.5}),
              button("editor_select_cancel", tr("buttons.cancel"), {42, 79, 37, 6}, onScreen(id, cancel)),
              button("editor_select_confirm", tr("confirm"), {81, 79, 37, 6}, onScreen(id, confirm))});
  picker.create = [id](Screen& screen) { screen.closeAction = onScreen(id, cancel); };
  picker.takes = {"title", "itemList", "defaultItem", "isMultiple", "actionConfirm", "actionCancel"};
  picker.updateAfterOpen = [](Screen& screen, const Parameters& parameters) {
    // The default is copied because choose adds and removes keys in place; without the copy,
    // toggling would change the caller's own table.
    screen.state<Picker>() = {parameters, parameters["defaultItem"].copy()};
    screen["title"].setText(parameters["title"].text());
    clearRows(screen["list"]);
    drawRows(screen);
  };
  // The search field asks for this through refresh. The selection is dropped, in multiple mode
  // too, so a choice made before a new search does not count on confirming.
  picker.update = [](Screen& screen) {
    screen.state<Picker>().selection = {};
    clearRows(screen["list"]);
    drawRows(screen);
  };
  screens().init(std::move(picker));
}

// --- The entry popup ---

constexpr double kPopupWidth = 52;

// Makes the handler for one button: it looks up the action by its parameter name, such as
// "onEdit", and calls it with the entry before closing the popup. The parameters are copied, so
// the call does not depend on the screen's state staying as it was.
Handler handBack(Key action) {
  return onScreen("editor_cell_info", [action](Screen& screen) {
    const Parameters given = screen.state<Parameters>();
    call(given[action], given["obj"]);
    screen.close({});
  });
}

// Above the target, else below it, else beside it, towards the middle of the screen.
engine::Point placeBeside(const Widget& target, double width, double height) {
  const engine::Rect covered = target->screenBounds();
  const engine::Point aim{covered.x + covered.width / 2, covered.y + covered.height / 2};
  // Keeps a popup of the given size within 0 and room by moving its middle: with room 1000 and
  // size 400, a middle of 50 becomes 200 and one of 950 becomes 800. The lower bound is applied
  // last, so a popup larger than the room keeps its start visible; std::clamp would be undefined
  // there.
  const auto inside = [](double middle, double size, double room) {
    return std::max(std::min(middle, room - size / 2), size / 2);
  };
  // The result is the popup's middle, with y growing downwards. A target at y 300 and a height of
  // 200 give 200, so the popup spans 100 to 300 and ends where the target begins.
  if (covered.y >= height) return {inside(aim.x, width, SW), covered.y - height / 2};
  if (covered.y + covered.height + height <= SH)
    return {inside(aim.x, width, SW), covered.y + covered.height + height / 2};
  // Half of both widths is the distance at which the two edges touch.
  const double aside = (covered.width + width) / 2;
  return {aim.x > SW / 2 ? aim.x - aside : aim.x + aside, inside(aim.y, height, SH)};
}

void showPopup(Screen& screen, const Parameters& parameters) {
  const bool hasEntry = parameters.has("obj");
  screen.state<Parameters>() = parameters;
  screen["title"].setText(hasEntry ? parameters["title"].text() : "");
  screen["text"].setText(hasEntry ? parameters["text"].text() : "");
  // The text has to be set before this, as the height follows from it. The extra 16 units are 7.2
  // above the text for title and divider and 8.8 below it for the buttons. A text 10 units high
  // gives 26, with the top at -13, the title at -9.8 and the buttons at 8.8.
  const double height = screen["text"].getHeight() + 16 * unit(), top = -height / 2;
  screen["panel"].setHeight(height);
  screen["title"]->y = top + 3.2 * unit();
  screen["divider"]->y = top + 6 * unit();
  screen["text"].position({.top = top + 7.2 * unit()});
  for (const Key id : {Key("editor_ci_remove"), Key("editor_ci_edit")})
    screen[id]->y = height / 2 - 4.2 * unit();

  const Widget target(parameters["target"]);
  const engine::Point at =
      hasEntry && target ? placeBeside(target, kPopupWidth * unit(), height) : engine::Point{SW / 2, SH / 2};
  // Moving the whole group leaves the positions set above valid, as they are relative to its
  // middle.
  screen.group->x = at.x, screen.group->y = at.y;
}

void definePopup() {
  const double inside = (kPopupWidth - 4) * unit();
  // Shared by the backdrop and the screen's closeAction. The backdrop measures twice the screen
  // each way, so it still covers everything when the group is moved towards an edge.
  const Handler close = [] { main::interface->close("editor_cell_info"); };
  screens().init(
      {.id = "editor_cell_info",
       .layer = "top",
       .notBg = true,
       .stays = true,
       .obj = {{.width = 2 * SW, .height = 2 * SH, .alpha = 0.01, .action = close, .block = true},
               {.id = "panel",
                .width = kPopupWidth * unit(),
                .height = unit(),
                .color = "beige_black",
                .strokeWidth = 2,
                .strokeColor = "beige"},
               {.id = "title", .text = "", .color = "orange", .fontSize = 3 * unit(), .widthMax = inside},
               {.id = "divider", .width = inside, .height = 2, .color = "beige_dark"},
               {.id = "text",
                .text = "",
                .width = inside,
                .color = "white",
                .fontSize = 2.5 * unit(),
                .align = "left"},
               button("editor_ci_remove", tr("delete"), {56, 0, 23}, handBack("onDelete")),
               button("editor_ci_edit", tr("change"), {81, 0, 23}, handBack("onEdit"))},
       .takes = {"title", "text", "obj", "target", "onDelete", "onEdit"},
       .create = [close](Screen& screen) { screen.closeAction = close; },
       .close = forgetForm,
       .updateAfterOpen = showPopup});
}

const EditorModule module("pickers", [] {
  definePicker();
  definePopup();
});

}  // namespace

// take runs after a confirmed selection and receives one key, or a table of keys when isMultiple
// is set.
void pick(const Pick& what, std::function<void(const Value&)> take) {
  main::interface->open("editor_select", Value::record({{"title", what.title},
                                                        {"itemList", listOf(what.itemList)},
                                                        {"defaultItem", what.defaultItem},
                                                        {"isMultiple", what.isMultiple},
                                                        {"actionConfirm", callback(std::move(take))}}));
}

// The entry is passed twice: as JSON to be read, and as obj, whose presence makes showPopup fill
// in the texts and look for the target. The wrappers drop the entry that handBack passes, since
// these callbacks take no argument.
void showEntry(const std::string& title, const Value& entry, const Widget& target,
               std::function<void()> onDelete, std::function<void()> onEdit) {
  main::interface->open("editor_cell_info",
                        Value::record({{"title", title},
                                       {"text", jsonOf(entry)},
                                       {"obj", entry},
                                       {"target", target.asValue()},
                                       {"onDelete", callback([onDelete](const Value&) { onDelete(); })},
                                       {"onEdit", callback([onEdit](const Value&) { onEdit(); })}}));
}

}  // namespace vastel::editor
