#include "base/converter.h"
#include "base/text.h"
#include "rules/bases/npc.h"
#include "rules/events/random_event.h"
#include "screens/editor/entry_dialog.h"
#include "screens/editor/entry_forms.h"
#include "screens/editor/entry_panels.h"

// What follows a battle that is won or lost. It opens with {afterObj, classId, onAction}, works on a copy of
// the block and hands {obj, classId} back.
namespace vastel::editor {

namespace {

constexpr Key kScreen = "editor_event_onafter";
constexpr const char* kFlags[] = {"isEscapeFromArea", "isEventPause", "isAreaLooted",
                                  "isEpisodeOrderFromEnd"};

void redraw() { main::interface->update(kScreen); }

std::string destinationText(const Value& block) {
  const Value& pages = block["goToEpisode"];
  return pages.isTable() ? replaceAll(converter::getTableToText(pages), ", ", ",") : pages ? pages.str() : "";
}

// Those who have a talk of their own.
Rows speakers() {
  Rows rows;
  for (const Value& event : main::randomEvent->getObjList(
           Value::record({{"onlyNpc", true}, {"notCheck", true}, {"sortId", "id"}})))
    if (const Value& npc = main::npc->get(event["id"]))
      rows.push_back(
          Value::list({(npc["name"] ? npc["name"] : npc["id"]).str() + " - " + npc["id"].str(), npc["id"]}));
  return orNone(rows);
}

void begin(Screen& screen, const Value& given) {
  const Value block = given["afterObj"].isTable() ? given["afterObj"].copy() : Value::table();
  screen.remember("given", given);
  screen.remember("block", block);
  screen["title"].setText(given["classId"].text());
  screen["goToEpisode"].setText(destinationText(block));
  offer(screen["npcId"], speakers(), block["npcId"]);
}

void setFlag(Value block, Key flag, const Value& value) {
  block.set(flag, value);
  redraw();
}

void show(Screen& screen) {
  const Value block = screen("block");
  showEntryPanels(
      {.list = screen["needs"], .record = block, .kinds = {"need"}, .prefix = "eeo_", .onChange = redraw});
  showEntryPanels({.list = screen["gives"],
                   .record = block,
                   .kinds = {"give", "setState", "setQuestKey"},
                   .prefix = "eeo_",
                   .onChange = redraw});
  removeRows(screen["flags"]);
  for (const char* flag : kFlags)
    if (block[flag])
      addRow(screen["flags"],
             {.columns = {{flag}},
              .buttons = {{"eeo_attribute_remove", Icon::remove, [=] { setFlag(block, flag, {}); }}}});
}

void addNeed(Screen& screen) {
  addNeedEntry({.record = screen("block"), .usabledList = Value::list({"need"}), .onChange = redraw});
}
void addGive(Screen& screen) {
  addGiveEntry({.record = screen("block"),
                .usabledList = Value::list({"give", "setQuestKey", "setState"}),
                .onChange = redraw});
}
void addFlag(Screen& screen) {
  pick({.title = tr("properties"), .itemList = Rows(std::begin(kFlags), std::end(kFlags))},
       [block = screen("block")](const Value& flag) { setFlag(block, flag, true); });
}

void confirm(Screen& screen) {
  const Value given = screen("given");
  if (!given["onAction"]) return;
  Value block = screen("block");
  if (const std::string typed = screen["goToEpisode"].getText(); typed != destinationText(block))
    block.set("goToEpisode", splitAtCommas(typed));
  block.set("npcId", screen["npcId"].getValue());
  call(given["onAction"], Value::record({{"obj", block}, {"classId", given["classId"]}}));
  screen.close({});
}

const EditorModule module("after_battle", [] {
  WidgetList widgets =
      section("needs", tr("events.need") + ":", {8, 24, 46, 52}, "eeo_need_add", onScreen(kScreen, addNeed));
  append(widgets,
         section("gives", tr("geted"), {57, 24, 46, 52}, "eeo_give_add", onScreen(kScreen, addGive)));
  append(widgets, section("flags", tr("properties") + ":", {106, 24, 46, 52}, "eeo_prop_add",
                          onScreen(kScreen, addFlag)));
  append(widgets, {label(tr("where_leads") + ":", {8, 16, 21}), field("goToEpisode", {30, 16, 40}),
                   label("NPC", {80, 16, 9}), dropDown("npcId", {90, 16, 62}, {}, true)});
  ScreenDefinition definition = entryDialog({.id = kScreen, .panel = {5, 5, 150, 80}}, widgets,
                                            {"eeo_confirm", tr("confirm"), confirm, "eeo_cancel"});
  definition.updateBeforeOpen = begin;
  definition.update = show;
  screens().init(std::move(definition));
});

}  // namespace

}  // namespace vastel::editor
