/*
 * Shows the events as a table that can be searched, filtered and sorted, and opens, copies or
 * deletes the event of a row. prepare fills the menus and brings back the last search when the
 * screen is created. An update reads the criteria from the widgets and the screen's memory, asks
 * for the matching events and builds the rows anew. Changing a filter or deleting an event
 * therefore needs no more than an update.
 */
#include "base/text.h"
#include "rules/events/editing.h"
#include "rules/events/random_event.h"
#include "screens/editor/kit.h"
#include "services/storage/cache.h"

// The first screen of the event editor: all events as a table.
namespace vastel::editor {

namespace {

constexpr Key kScreen = "editor_event_list";

void openEvent(const Value& event) {
  main::interface->open("editor_event_main", Value::record({{"eventObj", event}}));
}

// The table is updated before the copy opens, so the copy is already listed when its screen is
// closed again.
void copyEvent(const Value& event) {
  ask(tr("confirmCopyEvent"), [event] {
    const Value copy = main::randomEvent->copyEventObj(event);
    main::interface->update(kScreen);
    openEvent(copy);
  });
}

// The row goes with the update, after the event is removed and not before the question is
// answered.
void deleteEvent(const Value& event) {
  ask(tr("event_delete_confirm"), [event] {
    story::remove(event);
    main::interface->update(kScreen);
  });
}

// An unset value is shown as a red "Nil", which tells it apart from a value such as 0 or
// "default".
Column cell(const Value& value, double width) {
  return value ? Column{value.str(), width} : Column{"Nil", width, kRed};
}

// index counts from 0, so the first row reads "1.". The buttons hold the event itself and need no
// search by id.
Widget makeEventRow(const Widget& list, const Value& event, size_t index) {
  return makeRow(list, {.id = "el_select_item",
                        .columns = {{std::to_string(index + 1) + ".", 10, "gray"},
                                    {event["id"].str()},
                                    cell(event["trigger"], 28),
                                    cell(event["zoneLevel"], 20),
                                    cell(event["chance"], 20)},
                        .tap = [event] { openEvent(event); },
                        .buttons = {{"el_event_copy", Icon::copy, [event] { copyEvent(event); }},
                                    {"el_event_remove", Icon::close, [event] { deleteEvent(event); }}}});
}

void showEvents(Screen& screen) {
  // An empty search field becomes nothing instead of an empty text.
  const Value search = textOrNothing(screen["search"]), type = screen["type"].getValue();
  // The type menu becomes two flags: "npc" sets onlyNpc, "event" sets onlyEvent, and the entry for
  // all sets neither.
  const std::vector<Value> events =
      main::randomEvent->getObjList(Value::record({{"searchText", search},
                                                   {"trigger", screen["trigger"].getValue()},
                                                   {"notCheck", true},
                                                   {"onlyNpc", type == Value("npc")},
                                                   {"onlyEvent", type == Value("event")},
                                                   {"sortId", screen("sortId")},
                                                   {"isDesc", screen("isDesc")}}));
  // Kept at each update, so prepare can put the same search back later.
  main::cache->edit("eventEditorSearch", search);
  std::vector<Key> ids;
  for (const Value& event : events) ids.emplace_back(event["id"]);
  // The number and the cells are written when a row is made. A row kept from the last drawing
  // would show old values, so the rows are cleared first.
  clearRows(screen["list"]);
  showRows(screen["list"], ids,
           [events](const Widget& list, size_t index) { return makeEventRow(list, events[index], index); });
  screen["count"].setText(events.size());
  showSortArrows(screen);
}

void prepare(Screen& screen) {
  // An entry is a caption followed by its value, and this one has a caption alone. A plain text
  // such as "time" serves as both.
  const Value all = Value::list({tr("category.all")});
  offer(screen["trigger"], {all, Value::list({tr("no"), "default"}), "time", "enterToArea", "afterSleep"});
  offer(screen["type"], {all, Value::list({"NPC", "npc"}), Value::list({tr("seasonalEvent"), "event"})});
  screen["search"].setText(main::cache->get("eventEditorSearch"));
  // The first listing is sorted by id. The headings below name the attribute they sort by in the
  // same way.
  screen.remember("sortId", "id");
}

const EditorModule module("event_list", [] {
  const Handler redraw = refresh(kScreen);
  // The headings for trigger, zone and chance are 27.5, 19.5 and 19.5 wide, to stand over the
  // cells of 28, 20 and 20 in makeEventRow. Change them together.
  ScreenDefinition screen = window(
      {.id = kScreen,
       .title = tr("randomEvents"),
       .closeId = "el_close",
       .close = backToMenu(kScreen),
       .saveId = "el_save",
       .save = [] { tellSaved(main::randomEvent->saveObjList(), true); }},
      {button("el_new", tr("newEvent"), {114, 1.5, 30}, [] { openEvent(main::randomEvent->newEventObj()); }),
       label("ID:", {2, 9.5, 6}), field("search", {8, 9.5, 50}, {}, redraw),
       label(tr("editor.label.trigger") + ":", {61, 9.5, 14}), dropDown("trigger", {75, 9.5, 32}, redraw),
       label(tr("editor.label.type") + ":", {110, 9.5, 8}), dropDown("type", {118, 9.5, 40}, redraw),
       label("", {3.5, 16, 8}, "count"), sortHeader(kScreen, "el_id", "ID", "id", {12.5, 16, 66.5}),
       sortHeader(kScreen, "el_triger", tr("editor.label.trigger"), "trigger", {79.5, 16, 27.5}),
       sortHeader(kScreen, "el_zone", tr("zone"), "zoneLevel", {107.5, 16, 19.5}),
       sortHeader(kScreen, "el_chance", tr("chance"), "chance", {127.5, 16, 19.5}),
       list("list", {2, 21.5, 156, 66.5})});
  // prepare belongs to create and not to update, as a redraw would otherwise reset the menus and
  // the sorting.
  screen.create = prepare;
  screen.update = showEvents;
  screens().init(std::move(screen));
});

}  // namespace

}  // namespace vastel::editor
