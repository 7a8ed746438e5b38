#include <cmath>

#include "base/helpers.h"
#include "base/text.h"
#include "engine/text_layout.h"
#include "rules/bases/npc.h"
#include "rules/battle/battle.h"
#include "rules/events/editing.h"
#include "rules/events/random_event.h"
#include "screens/editor/entry_panels.h"
#include "screens/editor/event_parts.h"
#include "services/sound/music.h"

// One page of an event in the editor: its text, what it needs and gives, and the answers that it offers.
namespace vastel::editor {

namespace {

constexpr Key kScreen = "editor_event_episode";
constexpr Key kDropDowns[] = {"chance", "musicId", "npcId"};
constexpr Key kPlainFields[] = {"analyticsTutorial", "imageId", "minilocImageFile"};

void redraw() { main::interface->update(kScreen); }
Handler onEpisode(void (*act)(const Value& episode)) { return onRecord(kScreen, "episodeObj", act); }

// --- Answers ---

void newChoice(const Value& episode) {
  const Value choice = story::newChoiceObj(story::getParent(episode));
  story::addChoiceObj(episode, choice);
  redraw();
  openChoice(choice);
}

void addExistingChoice(const Value& episode) {
  const Value event = story::getParent(episode);
  std::vector<Value> entries;
  for (const Value& choice : story::getChoiceObjList(event, {.notGenerated = true, .sortId = "id"}))
    entries.push_back(Value::record(
        {{"id", choice["id"]},
         {"name", choice["id"].str() + " - " + engine::textPart(choice["text"].text(), 1, 50)}}));
  pick({tr("editor.label.pickChoice"), entries}, [event, episode](const Value& id) {
    story::addChoiceObj(episode, story::getChoice(event, id));
    redraw();
  });
}

void deleteChoice(const Value& episode, const Value& choice) {
  dropChoice(episode, choice);
  redraw();
}

std::string choiceText(const Value& choice) {
  std::string text(choice["text"].text());
  if (engine::textLength(text) > 88) text = engine::textPart(text, 1, 84) + "<...>";
  return choice["slot"] ? text + " - Slot " + choice["slot"].str() : text;
}

Column destinationOf(const Value& choice) {
  constexpr double kWidth = 19;
  if (choice["goToEpisode"]) return {"-> " + jsonOf(choice["goToEpisode"]), kWidth, "ally_yellow"};
  if (!story::hasEnemy(choice)) return {tr("no"), kWidth, "ally_yellow"};
  const Value group = main::battle->enemy.getAll()[choice["enemyId"]];
  return {!group ? tr("enemy_list") : (group["name"] ? group["name"] : group["id"]).str(), kWidth, kRed};
}

void addChoiceRow(const Widget& list, const Value& episode, const Value& choice) {
  const auto move = [&](int step) -> Handler {
    return [episode, choice, step] {
      story::editOrderChoice(episode, choice, step);
      redraw();
    };
  };
  const Widget row = makeRow(list, {.id = "eee_choice",
                                    .columns = {{choice["id"].str(), 6, "orange"},
                                                {.text = choiceText(choice), .wraps = true},
                                                {"", 3},
                                                destinationOf(choice)},
                                    .tap = [choice] { openChoice(choice); },
                                    .buttons = {{"eee_choice_up", Icon::up, move(-1)},
                                                {"eee_choice_down", Icon::down, move(1)},
                                                {"eee_choice_delete", Icon::close,
                                                 [episode, choice] { deleteChoice(episode, choice); }}}});
  if (story::checkLock(choice))
    obj::create({.id = "lock",
                 .parent = row,
                 .image = "icon_lock2",
                 .width = 3 * unit(),
                 .right = row[4].getLeft() - unit()});
  ScrollWidget(list).add(row);
}

// --- Conditions and effects ---

void addCondition(const Value& episode) {
  addNeedEntry({.record = episode,
                .disabledList = Value::list({"needEpisode", "needKey", "needQuestState", "needQuestStep",
                                             "needCurrency", "needQuestDay", "episodeStart", "needArea",
                                             "useWeapon", "needBarQuestStep"}),
                .onChange = redraw});
}

// A page tells the other events of its town nothing, so those two kinds are not offered either.
void addEffect(const Value& episode) {
  addGiveEntry(
      {.record = episode,
       .disabledList = Value::list({"setKey", "onAfterWin", "onAfterLose", "enemyId", "enemyList",
                                    "enemyGroup", "enemyEventGroup", "minigameCodeList", "addCurrency",
                                    "addBarQuest", "animation", "setCityEventKey", "setCityEventEpisode"}),
       .onChange = redraw});
}

void showEntries(Screen& screen, const Value& episode) {
  showColumn(screen, "effects", episode, "eee_",
             {"give", "character", "skipTime", "diseaseList", "addAlly", "exp", "chestId", "setState",
              "setQuestKey", "setEventKey", "setQuestStep", "setPeriodDay", "teleportTo", "addEventArea",
              "reputation", "setBarQuestStep", "addEventCurrency"});
  showColumn(screen, "conditions", episode, "eee_",
             {"need", "needPerk", "needAlly", "needState", "needQuestKey", "needEventKey", "needBiome",
              "needReputation", "needLevel", "needCityEventKey", "needWorkshopLevel"});
}

// --- The screen ---

std::vector<Value> chances() {
  std::vector<Value> entries = {Value::list({chanceText(0), 0})};
  for (const double step : chanceSteps()) entries.push_back(Value::list({chanceText(step), step}));
  return entries;
}

void showPicture(Screen& screen) {
  const Value episode = screen("episodeObj");
  showPreview(screen, episode["npcId"] ? episode["npcId"] : story::getParent(episode)["npcId"]);
}

void showEpisode(Screen& screen) {
  const Value episode = screen("episodeObj");
  if (!episode) return;
  screen["title"].setText(episode["parentId"].str() + " / " + tr("episode_name") + " " + episode["id"].str());
  showField(screen["id"], episode["id"]);
  showField(screen["text"], episode["text"]);
  for (const Key attribute : kPlainFields) showField(screen[attribute], episode[attribute]);
  offer(screen["chance"], orNone(chances()), episode["chance"]);
  offer(screen["musicId"], orNone(sortedIds(*main::music)), episode["musicId"]);
  offer(screen["npcId"], orNone(sortedIds(*main::npc)), episode["npcId"]);
  screen["isShowChance"].setValue(episode["isShowChance"]);
  screen["textKey"].setText(textKeyLine(episode["text"]));
  removeRows(screen["choices"]);
  for (const Value& choice : main::randomEvent->episode.getChoiceList(episode, true))
    addChoiceRow(screen["choices"], episode, choice);
  showEntries(screen, episode);
  showPicture(screen);
  showLength(screen);
}

bool isEpisodeId(const Value& id) {
  return id.number() >= 1 && id.number() < 1e6 && id.number() == std::floor(id.number());
}

void storeFields(Screen& screen) {
  const Value episode = screen("episodeObj");
  if (!episode) return;
  for (const Key attribute : kDropDowns) storeChosen(episode, attribute, screen[attribute]);
  if (const Value id = toNumber(screen["id"].getText()); isEpisodeId(id))
    story::setAttribute(episode, "id", id);
  storeText(episode, screen["text"]);
  for (const Key attribute : kPlainFields) storeField(episode, attribute, screen[attribute]);
  if (const bool isTicked = !!screen["isShowChance"].getValue(); isTicked != !!episode["isShowChance"])
    story::setAttribute(episode, "isShowChance", isTicked ? Value(true) : Value());
  redraw();
}

void newEpisode(const Value& episode) { openEpisode(story::newEpisodeObj(story::getParent(episode))); }

WidgetList widgets() {
  const Handler store = onScreen(kScreen, storeFields);
  WidgetList all = {
      button("eee_new", tr("new_episode"), {118, 1.5, 26}, onEpisode(newEpisode)),
      label("ID:", {2, 9.5, 6}),
      field("id", {8, 9.5, 12}, store),
      label(tr("chance") + ":", {22, 9.5, 9}),
      dropDown("chance", {31, 9.5, 16}, store),
      checkBox("isShowChance", "isShowChance", {49, 10, 26, 4}, store),
      label("NPC", {77, 9.5, 6}),
      dropDown("npcId", {83, 9.5, 34}, store, true),
      label(tr("menu.option.music") + ":", {119, 9.5, 11}),
      dropDown("musicId", {130, 9.5, 28}, store),
      label("", {2, 15.5, 84, 4}, "textKey", "gray"),
      label("", {88, 15.5, 8, 4}, "length", "gray"),
      textBox("text", {2, 20, 94, 25}, store, onScreen(kScreen, showLength)),
      label("Image Id", {98, 15.5, 33, 4}),
      field("imageId", {98, 20, 33}, store, onScreen(kScreen, showPicture)),
      label("Miniloc " + tr("picture"), {98, 25.5, 33, 4}),
      field("minilocImageFile", {98, 30, 33}, store),
      label("analyticsTutorial:", {98, 35.5, 33, 4}),
      field("analyticsTutorial", {98, 40, 33}, store),
      preview({133, 20, 25, 25}),
      button("eee_choice_new", tr("new_choice"), {2, 46.5, 30}, onEpisode(newChoice)),
      button("eee_choice_add", tr("add_existing"), {33.5, 46.5, 30}, onEpisode(addExistingChoice)),
      list("choices", {2, 52, 86, 36})};
  append(all, section("conditions", tr("events.need") + ":", {90, 46.5, 33, 41.5}, "eee_need_add",
                      onEpisode(addCondition)));
  append(all, section("effects", tr("geted"), {125, 46.5, 33, 41.5}, "eee_give_add", onEpisode(addEffect)));
  return all;
}

const EditorModule module("episode_editor", [] {
  ScreenDefinition screen =
      window({.id = kScreen, .closeId = "eee_close", .saveId = "eee_save", .save = saveEvents}, widgets());
  screen.takes = {"episodeObj"};
  screen.updateBeforeOpen = keepParameter("episodeObj");
  screen.update = showEpisode;
  screen.updateAfterClose = [] {
    main::interface->update("event_episode_list");
    main::interface->update("editor_event_main");
    redrawGraph();
  };
  screens().init(std::move(screen));
});

}  // namespace

}  // namespace vastel::editor
