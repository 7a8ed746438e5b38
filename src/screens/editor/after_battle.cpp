/*
 * Edits what follows a battle: needs, gifts, flags, the episode it leads to and a character.
 * begin() puts a copy of the given block on the screen, the add buttons change that copy, and
 * redraw() has show() list it again. confirm() adds the two fields that are read straight from
 * their widgets, passes the block to the caller's action and closes; until then the caller's own
 * block is untouched.
 */
#include "base/text.h"
#include "screens/editor/entry_dialog.h"
#include "screens/editor/entry_forms.h"
#include "screens/editor/entry_panels.h"
#include "screens/editor/event_parts.h"

// What follows a battle that is won or lost. It opens with {afterObj, classId, onAction}, works on a copy of
// the block and hands it back.
namespace vastel::editor {

namespace {

constexpr Key kScreen = "editor_event_onafter";
// A flag is either true in the block or not there; show() lists the ones that are set.
constexpr Key kFlags[] = {"isEscapeFromArea", "isEventPause", "isAreaLooted", "isEpisodeOrderFromEnd"};

void redraw() { main::interface->update(kScreen); }

void begin(Screen& screen, const Parameters& given) {
  // An outcome without a block yet starts from an empty table.
  const Value block = given["afterObj"].isTable() ? given["afterObj"].copy() : Value::table();
  // Kept whole, because confirm() needs `onAction` from it.
  screen.state<Parameters>() = given;
  screen.remember("block", block);
  screen["title"].setText(given["classId"].text());
  screen["goToEpisode"].setText(destinationText(block));
  offer(screen["npcId"], orNone(talkingNpcEntries()), block["npcId"]);
}

void show(Screen& screen) {
  const Value block = screen("block");
  showColumn(screen, "needs", block, "eeo_", {"need"});
  showColumn(screen, "gives", block, "eeo_", {"give", "setState", "setQuestKey"});
  // Rows are added at the end, so without this each redraw would list the flags once more.
  removeRows(screen["flags"]);
  for (const Key flag : kFlags)
    if (block[flag]) addRow(screen["flags"], flagRow(kScreen, block, flag, "eeo_attribute_remove"));
}

void addNeed(Screen& screen) {
  // The entry is written into the screen's own block, and the redraw then makes it visible. The
  // list limits which kinds of entry are offered.
  addNeedEntry({.record = screen("block"), .usabledList = Value::list({"need"}), .onChange = redraw});
}
void addGive(Screen& screen) {
  addGiveEntry({.record = screen("block"),
                .usabledList = Value::list({"give", "setQuestKey", "setState"}),
                .onChange = redraw});
}
void addFlag(Screen& screen) {
  pick({.title = tr("properties"), .itemList = Rows(std::begin(kFlags), std::end(kFlags))},
       [block = screen("block")](const Value& flag) {
         // The captured value is constant inside the lambda. Its copy refers to the same table, so
         // the flag still lands in the screen's block.
         Value(block).set(flag, true);
         redraw();
       });
}

void confirm(Screen& screen) {
  const Parameters given = screen.state<Parameters>();
  // With nobody to take the block, the dialog stays open and nothing is changed.
  if (!given["onAction"]) return;
  Value block = screen("block");
  // Written only if the text was altered; a destination that was left alone keeps the exact form
  // it had in the block.
  if (const std::string typed = screen["goToEpisode"].getText(); typed != destinationText(block))
    block.set("goToEpisode", readDestination(block, typed));
  // The choice in this list is not followed while editing, so it is read here.
  block.set("npcId", screen["npcId"].getValue());
  call(given["onAction"], block);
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
  definition.takes = {"afterObj", "classId", "onAction"};
  definition.updateBeforeOpen = begin;
  definition.update = show;
  screens().init(std::move(definition));
});

}  // namespace

}  // namespace vastel::editor
