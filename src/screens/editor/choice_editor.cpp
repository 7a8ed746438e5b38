/*
 * Builds the window that edits one answer of an event and registers it with the editor. The record
 * arrives as choiceObj, is kept on the screen and is changed in place. Leaving a field or choosing
 * from a drop-down stores the whole form, while the sections add and remove single entries; both
 * end in a redraw from the record. The episode window is refreshed after a store and again on
 * closing, when the graph is redrawn too.
 */
#include <algorithm>

#include "base/text.h"
#include "rules/events/editing.h"
#include "rules/events/story.h"
#include "screens/editor/entry_panels.h"
#include "screens/editor/event_parts.h"
#include "services/sound/sound.h"

// One answer of an event in the editor: its words, where it leads, what it needs and gives.
namespace vastel::editor {

namespace {

constexpr Key kScreen = "editor_event_choice";
// These names serve both as widget ids and as attributes of the choice, so saveAttributes can
// store them in one loop. A new one needs a drop-down of the same name and an offer in showChoice.
constexpr Key kDropDowns[] = {"npcId", "slot", "soundId"};

void redraw() { main::interface->update(kScreen); }
// Makes a button handler that passes the edited choice to the function. The function has to redraw
// by itself once something has changed.
Handler onChoice(void (*act)(const Value& choice)) { return onRecord(kScreen, "choiceObj", act); }

// --- Conditions, effects and properties ---

void addCondition(const Value& choice) {
  // The entry is added later, through the panel, so the redraw is handed over as onChange instead
  // of being called here.
  addNeedEntry({.record = choice,
                .disabledList =
                    Value::list({"needEpisode", "needKey", "episodeStart", "needArea", "needCityEventKey"}),
                .onChange = redraw});
}

void addEffect(const Value& choice) {
  addGiveEntry({.record = choice, .disabledList = Value::list({"setKey"}), .onChange = redraw});
}

// Only the keys named here get a row, in two columns filled from the same record. The keys that
// addCondition and addEffect disable are in neither list; one that is enabled there has to be
// added here as well to be seen.
void showEntries(Screen& screen, const Value& choice) {
  showColumn(screen, "conditions", choice, "eec_",
             {"need", "needPerk", "needAlly", "needState", "useWeapon", "needQuestState", "needQuestStep",
              "needQuestKey", "needEventKey", "needWorkshopLevel", "needCurrency", "needReputation",
              "needQuestDay", "needLevel", "needBarQuestStep", "needBiome"});
  // clang-format off
  showColumn(screen, "effects", choice, "eec_",
             {"give", "character", "skipTime", "diseaseList", "animation", "addBarQuest", "addAlly", "exp",
              "reputation", "chestId", "enemyId", "enemyList", "onAfterWin", "onAfterLose", "setState",
              "setQuestKey", "setEventKey", "setQuestStep", "setPeriodDay", "teleportTo", "addEventArea",
              "minigameCodeList", "addCurrency", "enemyGroup", "enemyEventGroup", "setCityEventEpisode",
              "setCityEventKey", "setBarQuestStep", "addEventCurrency"});
  // clang-format on
}

// The flag toDrop is set by storing false, the others by storing true.
Value valueWhenSet(Key flag) { return flag != Key("toDrop"); }

void addFlag(const Value& choice) {
  pick({tr("properties"), {std::begin(kChoiceFlags), std::end(kChoiceFlags)}}, [choice](const Value& flag) {
    story::setAttribute(choice, flag, valueWhenSet(flag));
    redraw();
  });
}

// One that is set later comes below the others.
void showFlags(const Widget& list, const Value& choice) {
  // Being present is not enough, the value must also be the one that sets the flag: toDrop = false
  // is listed, toDrop = true is not, and a missing toDrop is not either, although it reads as
  // false.
  const auto isSet = [&](Key flag) {
    return choice.has(flag) && Value(!!choice[flag]) == valueWhenSet(flag);
  };
  // The order lives only in the rows on the screen, so they are read before removeRows takes them
  // away. With B and C shown, setting A gives B, C, A; an empty list starts in the order of
  // kChoiceFlags. The first column must hold the bare name of the flag, as it is read back as a
  // key.
  std::vector<Key> flags;
  for (const Widget& row : ScrollWidget(list).rows())
    if (row && isSet(row[1].getText())) flags.emplace_back(row[1].getText());
  for (const Key flag : kChoiceFlags)
    if (isSet(flag) && std::ranges::count(flags, flag) == 0) flags.push_back(flag);
  removeRows(list);
  for (const Key flag : flags) addRow(list, flagRow(kScreen, choice, flag, "eec_attribute_remove"));
}

// --- The screen ---

void showChoice(Screen& screen) {
  // Fills the window from the record alone, so a typed value that has not been stored is replaced
  // at the next redraw.
  const Value choice = screen("choiceObj");
  if (!choice) return;
  screen["title"].setText(tr("editor.choice") + " " + choice["id"].str());
  screen["usage"].setText(tr("choice_using") + ":" + jsonOf(listOf(story::getEpisodeList(choice))) + "\n" +
                          textKeyLine(choice["text"]));
  showField(screen["text"], choice["text"]);
  showField(screen["goToEpisode"], destinationText(choice));
  offer(screen["npcId"], orNone(talkingNpcEntries()), choice["npcId"]);
  offer(screen["slot"], orNone({1, 2, 3, 4, 5, 6, 7, 8, 9, 10}), choice["slot"]);
  offer(screen["soundId"], orNone(sortedIds(*main::sound)), choice["soundId"]);
  showEntries(screen, choice);
  showFlags(screen["flags"], choice);
  showLength(screen);
}

// One handler serves the text, the destination and the drop-downs, so a change in one stores what
// the others hold too.
void saveAttributes(Screen& screen) {
  const Value choice = screen("choiceObj");
  if (!choice) return;
  for (const Key attribute : kDropDowns) storeChosen(choice, attribute, screen[attribute]);
  // The typed destination is compared with the same text that showChoice puts in the field. Unless
  // it differs, it is not read back, and the stored goToEpisode stays exactly as it was.
  if (const std::string typed = screen["goToEpisode"].getText(); typed != destinationText(choice))
    story::setAttribute(choice, "goToEpisode", readDestination(choice, typed));
  storeText(choice, screen["text"]);
  // The episode window is refreshed before this one, once the record has its new values.
  main::interface->update("editor_event_episode");
  redraw();
}

// The text field has a second handler, which only shows the length again and stores nothing. The
// section names "conditions", "effects" and "flags" must match those that showEntries and
// showChoice fill.
WidgetList widgets() {
  const Handler store = onScreen(kScreen, saveAttributes);
  WidgetList all = {label("", {6, 11.5, 138, 7}, "usage", "gray"),
                    label("", {146, 19.5, 8}, "length", "gray"),
                    field("text", {6, 19.5, 138}, store, onScreen(kScreen, showLength)),
                    label(tr("where_leads") + ":", {6, 25.5, 30}),
                    field("goToEpisode", {6, 30.5, 30}, store),
                    label("NPC", {38, 25.5, 54}),
                    dropDown("npcId", {38, 30.5, 54}, store, true),
                    label("Slot", {94, 25.5, 14}),
                    dropDown("slot", {94, 30.5, 14}, store),
                    label(tr("menu.option.sound") + ":", {110, 25.5, 44}),
                    dropDown("soundId", {110, 30.5, 44}, store, true)};
  append(all, section("conditions", tr("events.need") + ":", {6, 37.5, 49, 47.5}, "eec_need_add",
                      onChoice(addCondition)));
  append(all, section("effects", tr("geted"), {57, 37.5, 49, 47.5}, "eec_give_add", onChoice(addEffect)));
  append(all,
         section("flags", tr("properties") + ":", {108, 37.5, 46, 47.5}, "eec_prop_add", onChoice(addFlag)));
  return all;
}

const EditorModule module("choice_editor", [] {
  ScreenDefinition screen = window({.id = kScreen,
                                    .panel = {4, 3, 152, 84},
                                    .closeId = "eec_close",
                                    .saveId = "eec_save",
                                    .save = saveEvents},
                                   widgets());
  screen.takes = {"choiceObj"};
  // The buttons, showChoice and saveAttributes read the choice from the screen, so it has to be
  // kept there before the first update.
  screen.updateBeforeOpen = keepParameter("choiceObj");
  screen.update = showChoice;
  screen.updateAfterClose = [] {
    main::interface->update("editor_event_episode");
    redrawGraph();
  };
  screens().init(std::move(screen));
});

}  // namespace

}  // namespace vastel::editor
