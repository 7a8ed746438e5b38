
/*
 * Edits one event: its text fields, the conditions for it to run, extra parameters, flags and
 * starting pages. The event object is held under "eventObj", and showEvent fills the fields and
 * lists from it. Edits change that object at once and then ask for a redraw, which builds the rows
 * anew, so rows may hold values and positions from the last drawing. Writing to storage is left to
 * the save button.
 */
#include "base/text.h"
#include "rules/bases/npc.h"
#include "rules/events/editing.h"
#include "rules/events/random_event.h"
#include "rules/land/tile.h"
#include "rules/quests/quest.h"
#include "screens/editor/entry_panels.h"
#include "screens/editor/event_parts.h"

// One event in the editor: what it is called, when it may begin and on which page.
namespace vastel::editor {

namespace {

constexpr Key kScreen = "editor_event_main";
// Both the picker and the rows run through this list, so a name added here appears in both.
constexpr Key kFlags[] = {"isMapIcon",
                          "isEpisodeSave",
                          "isAlwaysFirstEpisode",
                          "isRemoveAfterDeath",
                          "isPauseAfterDeath",
                          "isEpisodeOrderFromEnd",
                          "notOpenEnterLocation",
                          "notOpenBaseNpc",
                          "isRemoveOnPause",
                          "isUpdateMinilocImageByEpisode",
                          "isUpdateMinilocImageWhenLocked"};
constexpr Key kConditions[] = {"need",     "needState",      "needPerk",      "needAlly",
                               "needArea", "needQuestState", "needQuestStep", "needBiome"};
// Each name is the attribute of the event and also the id of its text field, so the two must stay
// the same.
constexpr Key kFields[] = {"imageId", "minilocImageFile", "id", "name"};

void redraw() { main::interface->update(kScreen); }

// The value is stored before the redraw, since the rows are built from the event.
void change(const Value& event, Key attribute, const Value& value) {
  story::setAttribute(event, attribute, value);
  redraw();
}

Handler onEvent(void (*act)(const Value& event)) { return onRecord(kScreen, "eventObj", act); }

// --- Parameters ---

struct Parameter {
  Key key;
  std::string caption;
  // The value that stands for "not set", such as "default" for the trigger or 0 for the chance. It
  // gets no row, and removing a row writes it back.
  Value none;
  // A function rather than a list, so the values are gathered when the picker opens and not at
  // each drawing.
  std::vector<Value> (*values)();
};

// The number is what gets stored, and the text is what the picker shows.
std::vector<Value> chances() {
  std::vector<Value> entries;
  for (const double step : chanceSteps())
    entries.push_back(Value::record({{"id", step}, {"name", chanceText(step)}}));
  return entries;
}

std::vector<Value> zones() {
  const std::vector<int> levels = main::tile->getZoneList();
  return {levels.begin(), levels.end()};
}

// Built anew at each call, so callers hold a temporary list and must copy what they need later.
std::vector<Parameter> parameters() {
  return {{"trigger", tr("editor.label.trigger"), "default",
           [] {
             return std::vector<Value>{"time", "enterToArea", "afterSleep"};
           }},
          {"chance", tr("chance"), 0, chances},
          {"zoneLevel", tr("zone"), {}, zones},
          {"npcId", "NPC", {}, [] { return sortedIds(*main::npc); }},
          {"questId", tr("editor.label.quest"), {}, [] { return sortedIds(*main::quest); }},
          {"needLanguage", tr("editor.label.language"), {}, [] {
             return std::vector<Value>{"ru", "en", "fr", "es", "de", "it", "id", "ko", "br", "ja"};
           }}};
}

// Languages are the one parameter with several values. A single text such as "ru" is wrapped as
// {"ru"} so that the picker can mark it. The answer comes later, so the key is copied into the
// handler instead of a reference to the parameter.
void pickValue(const Value& event, const Parameter& parameter, const Value& current = {}) {
  const bool isList = parameter.key == Key("needLanguage");
  const Value marked = isList && current.isText() ? Value::list({current}) : current;
  pick({parameter.caption, parameter.values(), marked, isList},
       [event, isList, key = parameter.key](const Value& value) {
         // With no language left the attribute is cleared. An empty list would not equal none and
         // could still get a row.
         change(event, key, isList && value.length() == 0 ? Value() : value);
       });
}

// Asks twice: first for the parameter, then for its value. Nothing is marked in the second picker,
// even if the event already has a value.
void addParameter(const Value& event) {
  std::vector<Value> keys;
  for (const Parameter& parameter : parameters()) keys.emplace_back(parameter.key);
  pick({tr("editor.label.moreParameters"), keys}, [event](const Value& key) {
    for (const Parameter& parameter : parameters())
      if (parameter.key == Key(key)) pickValue(event, parameter);
  });
}

void showParameters(const Widget& list, const Value& event) {
  removeRows(list);
  for (const Parameter& parameter : parameters()) {
    const Value value = event[parameter.key];
    // A trigger of "default" gets no row, while "time" does.
    if (!value || value == parameter.none) continue;
    // The parameter is copied, because the row outlives the list that the loop runs through.
    const Handler remove = [event, parameter] { change(event, parameter.key, parameter.none); };
    addRow(list, {.id = "eem_addition",
                  .columns = {{parameter.caption + " - " + jsonOf(value)}},
                  .tap = [event, parameter, value] { pickValue(event, parameter, value); },
                  .buttons = {{"eem_addition_del", Icon::close, remove}}});
  }
}

// --- Properties and conditions ---

void addFlag(const Value& event) {
  // Choosing a flag that is already set leaves it true and adds no second row.
  pick({tr("properties"), {std::begin(kFlags), std::end(kFlags)}},
       [event](const Value& flag) { change(event, flag, true); });
}

// The rows follow the order of kFlags, not the order in which the flags were added.
void showFlags(const Widget& list, const Value& event) {
  removeRows(list);
  for (const Key flag : kFlags)
    if (event[flag]) addRow(list, flagRow(kScreen, event, flag, "eem_attribute_remove"));
}

void addCondition(const Value& event) {
  Value kinds = listOf({std::begin(kConditions), std::end(kConditions)});
  // The entry goes into eventForRun, not into the event itself. addNeedEntry makes the change, so
  // it gets redraw to call afterwards.
  addNeedEntry(
      {.record = event["eventForRun"], .usabledList = kinds.push("needItemTag"), .onChange = redraw});
}

// --- The pages on which it begins ---

void addStart(const Value& event) {
  std::vector<Value> entries;
  for (const Value& episode : story::getEpisodeObjList(event))
    entries.push_back(
        Value::record({{"id", episode["id"]}, {"name", tr("episode_name") + " " + episode["id"].str()}}));
  // An event without pages has nothing to offer, so no picker opens.
  if (entries.empty()) return;
  pick({tr("start_episode"), entries}, [event](const Value& id) {
    // The start may be one value or a list, and the result is a list: with a start of 1, picking 3
    // gives {1, 3}. It is read when the answer comes, not when the picker opens.
    change(event, "episodeStart", listOf(story::oneOrMany(event["episodeStart"])).push(id));
  });
}

// A start that is not a list stays as it is. Taking the last element out of a list sets the start
// to page 1, so {2, 5} without its first becomes {5}, and {5} without its first becomes 1.
void removeStart(const Value& event, int position) {
  const Value starts = event["episodeStart"];
  if (!starts.isTable()) return;
  starts.tableOrNull()->removeAt(position);
  change(event, "episodeStart", starts.length() > 0 ? starts : Value(1));
}

void moveStart(const Value& event, int from, int to) {
  const Value starts = event["episodeStart"];
  // The arrow up on the first row asks for position 0 and the arrow down on the last for one past
  // the end. Both do nothing.
  if (to < 1 || to > starts.length()) return;
  // The element is taken out before it is put in, so to counts in the shortened list. Moving 3 to
  // 2 in {2, 5, 7} leaves {2, 5} and then gives {2, 7, 5}. The list is changed in place, so a
  // redraw is enough.
  starts.tableOrNull()->insertAt(to, starts.tableOrNull()->removeAt(from));
  redraw();
}

void showStarts(const Widget& list, const Value& event) {
  removeRows(list);
  int at = 0;
  for (const Value& start : story::oneOrMany(event["episodeStart"])) {
    // Positions count from 1, and the buttons copy the number for moveStart and removeStart.
    ++at;
    // A start is either a plain page id or a table with the id in episodeId.
    const Value id = start.isTable() ? start["episodeId"] : start, episode = story::getEpisode(event, id);
    // A start whose page does not exist is marked in red and cannot be opened, but it can still be
    // moved or removed.
    const Column remark = episode ? Column{story::hasNeed(episode) ? tr("editor.label.hasCondition") : ""}
                                  : Column{tr("editor.label.noEpisode"), 0, kRed};
    addRow(list,
           {.id = "eem_ep_start",
            .columns = {{id.str(), 7}, remark},
            .tap = episode ? Handler([episode] { openEpisode(episode); }) : Handler(),
            .buttons = {{"eem_ep_start_up", Icon::up, [event, at] { moveStart(event, at, at - 1); }},
                        {"eem_ep_start_down", Icon::down, [event, at] { moveStart(event, at, at + 1); }},
                        {"eem_ep_start_del", Icon::close, [event, at] { removeStart(event, at); }}}});
  }
}

// --- The screen ---

void showPicture(Screen& screen) { showPreview(screen, screen("eventObj")["npcId"]); }

void showEvent(Screen& screen) {
  const Value event = screen("eventObj");
  if (!event) return;
  screen["title"].setText(event["id"]);
  for (const Key attribute : kFields) showField(screen[attribute], event[attribute]);
  showPicture(screen);
  showColumn(screen, "conditions", event["eventForRun"], "eem_",
             {std::begin(kConditions), std::end(kConditions)}, 4);
  showParameters(screen["parameters"], event);
  showFlags(screen["flags"], event);
  showStarts(screen["starts"], event);
}

// Stores the four fields together, whichever of them was edited. The redraw then shows what the
// event really holds.
void storeFields(Screen& screen) {
  const Value event = screen("eventObj");
  if (!event) return;
  for (const Key attribute : kFields) storeField(event, attribute, screen[attribute]);
  redraw();
}

void openEpisodes(const Value& event) {
  main::interface->open("event_episode_list", Value::record({{"eventObj", event}}));
}

void runEvent(const Value& event) {
  if (!isPlaying()) return main::interface->tell(tr("error"), tr("editor.needsGame"));
  // The editor's screens are closed before the event runs, so they do not lie over it.
  for (const Key id : {kScreen, Key("editor_event_list"), Key("admin_menu")}) main::interface->close(id);
  main::randomEvent->run({.id = event["id"]});
}

WidgetList widgets() {
  // The fields share this handler. imageId has a second one that draws the preview without storing
  // the text.
  const Handler store = onScreen(kScreen, storeFields);
  WidgetList all = {button("eem_episode_list", tr("episode_list"), {72, 1.5, 23}, onEvent(openEpisodes)),
                    button("eem_graph", tr("structure"), {96.5, 1.5, 23}, onEvent(openGraph)),
                    button("eem_start", tr("run"), {121, 1.5, 23}, onEvent(runEvent)),
                    label("ID:", {2, 9, 44}),
                    field("id", {2, 13.5, 44}, store),
                    label(tr("title") + ":", {2, 19, 44}),
                    field("name", {2, 23.5, 44}, store),
                    label("Miniloc " + tr("picture") + ":", {2, 29, 44}),
                    field("minilocImageFile", {2, 33.5, 44}, store),
                    label(tr("picture") + ":", {2, 39, 44}),
                    field("imageId", {2, 43.5, 44}, store, onScreen(kScreen, showPicture)),
                    preview({5, 50, 38, 38})};
  // The first name in each section is the id under which showEvent finds the list to fill.
  append(all, section("conditions", tr("editor.label.conditions") + ":", {48, 9.5, 54, 42},
                      "eem_event_need_add", onEvent(addCondition)));
  append(all, section("parameters", tr("editor.label.parameters") + ":", {104, 9.5, 54, 42},
                      "eem_addition_add", onEvent(addParameter)));
  append(all,
         section("starts", tr("start_episode") + ":", {48, 53, 54, 35}, "eem_start_add", onEvent(addStart)));
  append(all,
         section("flags", tr("properties") + ":", {104, 53, 54, 35}, "eem_attribute_add", onEvent(addFlag)));
  return all;
}

const EditorModule module("event_header", [] {
  ScreenDefinition screen =
      window({.id = kScreen, .closeId = "eem_close", .saveId = "eem_save", .save = saveEvents}, widgets());
  screen.takes = {"eventObj"};
  screen.updateBeforeOpen = keepParameter("eventObj");
  screen.update = showEvent;
  // The table of events shows the id, trigger, zone and chance, which may have changed here.
  screen.updateAfterClose = [] { main::interface->update("editor_event_list"); };
  screens().init(std::move(screen));
});

}  // namespace

}  // namespace vastel::editor
