/*
 * Shows the quest log and keeps it in step with the quest that main::quest holds as current. The
 * redrawing goes through refresh: a tap on a row sends it a questInfo, the opening passes on what
 * it was given, and the tick and the page arrows send nothing. Refresh follows the wanted quest,
 * resets the screen's Log when the quest or its step has changed, and then updates list and page.
 * Log remembers which text is being read and what is drawn, so a tick without news leaves the page
 * as it is.
 */
#include <algorithm>

#include "base/text.h"
#include "rules/quests/bar_quest.h"
#include "rules/quests/quest.h"
#include "screens/craft/looks.h"
#include "screens/items/panels.h"
#include "screens/quests/step_panel.h"
#include "services/storage/cache.h"
#include "ui/screen.h"

// "quest_list": the log. On the left all that the survivor has taken on, on the right what to do next in the
// chosen quest, which is also the one that the arrows on the map lead to. Opened with `questInfo` it begins
// with that one.
namespace vastel {

namespace {

// Kept in the screen's state from one refresh to the next. stepId is the step the quest has
// reached and stepTextId the one whose text is read; the arrows move only the second.
struct Log {
  Value questId;  // of the progress record that is shown
  int stepId = 0, stepTextId = 0;
  // Emptied to have the page drawn anew from its top.
  Value panels;  // what the page says now
};

double listWidth() { return 0.29 * SWK; }
double margin() { return 0.022 * SWK; }
double sheetHeight() { return looks::bottomEdge() - looks::topEdge() - 0.04 * SHK; }
double footHeight() { return 0.085 * SHK; }

// Two invitations at once bear one name; their places tell them apart.
std::string titleOf(const Value& quest, const Value& info) {
  const std::string name = quests::getName(quest);
  const std::vector<Value> held = main::quest->getCategoryAllList();
  // The quest's own entry is counted too, so a name is shared only from a count of 2.
  const auto namesakes = std::count_if(held.begin(), held.end(), [&](const Value& other) {
    return quests::getName(main::quest->getQuestObj(other)) == name;
  });
  if (namesakes < 2) return name;
  const QuestDescription about = quests::getDescription(quest, {.info = info});
  // Even namesakes keep the bare name if the description has no area to tell them apart by.
  return about.areaId ? tr("withState", {{"name", name}, {"state", about.target}}) : name;
}

// --- The list ---

std::vector<Value> withHeadings(const std::vector<Value>& held) {
  std::vector<Value> entries;
  Key last;
  for (const Value& info : held) {
    const Value quest = main::quest->getQuestObj(info);
    const Key category = quests::getCategoryUI(quest, info);
    // std::exchange stores the new category and returns the one before, so a heading goes in only
    // where the category changes. This relies on the quests coming grouped: A, A, B gives two
    // headings, but A, B, A would give three, with A's twice.
    if (std::exchange(last, category) != category)
      entries.push_back(Value::record({{"id", category}, {"name", quests::getCategoryTextUI(quest, info)}}));
    // The category in the id sets a quest apart from its heading, whose id is the bare category,
    // and gives the entry a new id when the quest changes category.
    entries.push_back(Value::record({{"id", category.text() + "_" + info["id"].str()},
                                     {"name", titleOf(quest, info)},
                                     {"questInfo", info}}));
  }
  return entries;
}

Widget makeRow(const Value& entry) {
  // An entry without questInfo is a heading and takes the template that has no action, so a tap on
  // it chooses nothing.
  return main::button->create({.id = entry["id"],
                               .templateId = entry["questInfo"] ? Key("quest_panel") : Key("quest_complete"),
                               .obj = {{.id = "text", .text = entry["name"]}}});
}

void updateQuestList(Screen& screen, const Value& chosen) {
  const auto updateRow = [&](const Widget& row, const Value& entry) {
    const Value& info = entry["questInfo"];
    // A heading's text is set when it is made, and it has no mark or choice to update.
    if (!info) return;
    const bool isChosen = info == chosen;
    // The tap handler of the template reads the quest from the button, so the row has to carry it.
    row.remember("questInfo", info);
    row["text"].setText(entry["name"]);  // a namesake may have come or gone
    row["bg"].setFillColor(isChosen ? Paint("beige") : Paint{0.24, 0.17, 0.11});
    row["text"].setFillColor(isChosen ? Paint("black") : Paint("beige"));
    // The chosen quest needs no mark, since its step is already on the page.
    row["new"]->isVisible = !isChosen && quests::checkNewStep(info);
  };
  ScrollWidget(screen["list"]).show(withHeadings(main::quest->getCategoryAllList()), makeRow, updateRow);
}

// --- The page ---

// It is drawn anew only when it has something else to say.
void updatePage(Screen& screen, const Value& quest, const Value& info) {
  Log& log = screen.state<Log>();
  std::vector<Value> ways = quests::getStepObjExtraList(quest, log.stepId);
  // A step that yields no ways still gets one empty entry, so that a quest has at least one panel.
  // Without a quest nothing is added.
  if (quest && ways.empty()) ways.emplace_back();
  Value panels = Value::table();
  for (const Value& next : ways) panels.push(step_panel::describe(quest, info, next, log.stepTextId));
  if (panels.sameAs(log.panels)) return;

  const ScrollWidget page(screen["page"]);
  // std::exchange stores the new panels and returns the old. If there were some, the same text has
  // only changed in part and the place is kept; after a reset there were none and the page begins
  // at 0. The position is read here because the next line clears the page.
  const double scrolled = std::exchange(log.panels, panels) ? page.getScrollPosY() : 0;
  page.clear();
  for (const Value& panel : panels.items()) {
    // The page is still empty at the first panel, so dividers come only between panels.
    if (!page.rows().empty()) page.add(obj::create(looks::divider(step_panel::width(), 0, 0)));
    page.add(step_panel::create(panel));
    if (panel["target"]) page.add(step_panel::createTarget(panel));
  }
  page.update();
  // Set last, when the new rows are in place for it to scroll over.
  page.setScrollPosY(scrolled);
}

void refresh(Screen& screen, const Parameters& parameters) {
  if (!screen.isOpen) return;
  // A banner may still lead to one that has left the log.
  if (const Value& wanted = parameters["questInfo"]; main::quest->checkQuestInfo(wanted))
    main::quest->follow(wanted);
  // Read after the wanted quest has been followed, so the page shows that one at once. If it was
  // refused or none was given, the current quest stays.
  const Value info = main::quest->getCurrentQuest(), quest = main::quest->getQuestObj(info);
  // Follows what is shown even when nothing was asked for, so page and map agree.
  main::quest->follow(info);
  Log& log = screen.state<Log>();
  // Reset when another quest is shown or this one has moved on. If the player has turned back from
  // step 3 to the text of 2 and the quest reaches step 4, stepId and stepTextId both become 4.
  if (const int stepId = quests::getCurrentStepId(info); log.questId != info["id"] || log.stepId != stepId)
    log = {.questId = info["id"], .stepId = stepId, .stepTextId = stepId, .panels = {}};

  screen["title"].setText(quest ? titleOf(quest, info) : "");
  screen["empty"]->isVisible = !quest;
  screen["cancel"]->isVisible = quest && quests::checkCancel(quest);
  // An arrow shows only if there is a step on its side. turnPage asks the same two functions, so
  // button and action agree.
  screen["last"]->isVisible = static_cast<bool>(quests::getHistoryStepObjLast(quest, info, log.stepTextId));
  screen["next"]->isVisible = static_cast<bool>(quests::getHistoryStepObjNext(quest, info, log.stepTextId));
  // The step on the page counts as seen from here, so its mark doesn't return when another row is
  // chosen.
  quests::removeNewStep(quest, info, log.stepId);
  updateQuestList(screen, info);
  updatePage(screen, quest, info);
}

// --- Controls ---

// To the text of an earlier or a later step of the survivor's way.
template <auto stepBeside>
void turnPage() {
  Screen& screen = *screens().screen("quest_list");
  Log& log = screen.state<Log>();
  const Value info = main::quest->getCurrentQuest();
  // The present id is the fallback, so where there is no step on that side the text stays the
  // same.
  log.stepTextId =
      stepBeside(main::quest->getQuestObj(info), info, log.stepTextId)["id"].whole(log.stepTextId);
  // Otherwise the new text would open at the scroll position of the old one.
  log.panels = {};
  refresh(screen, {});
}

void askToCancel() {
  const Value info = main::quest->getCurrentQuest(), quest = main::quest->getQuestObj(info);
  // Tested again here, apart from the button's visibility, because the quest is read afresh at the
  // tap.
  if (!quest || !quests::checkCancel(quest)) return;
  // The quest is copied when the question is put. Should another become current before the answer,
  // the one asked about is still the one cancelled.
  const auto cancel = [info] {
    main::barQuest->cancel(info);
    main::interface->update("quest_list");
  };
  main::interface->ask({.title = tr("warning"), .text = tr("confirmCancelQuest"), .onConfirm = cancel});
}

void leave() {
  screens().closeAllCategories();
  // Comes after the closing of the categories, which would otherwise shut the droplist again.
  if (main::cache->get("isOpenDroplist")) screens().openCategory("droplist", "droplist");
}

void defineRows() {
  // left is the text's edge counted from the middle of the row: 0.012 - 0.145 = -0.133 SWK. The
  // mark ends at -left, so both sides have the same margin.
  const double width = listWidth(), height = 0.075 * SHK, left = 0.012 * SWK - width / 2;
  main::button->initTemplate(
      {.id = "quest_complete",
       .notGlobal = true,
       .obj = {{.width = width, .height = 0.8 * height, .color = {0, 0}},
               {.id = "text", .left = left, .color = "black", .fontSize = 0.038 * SHK, .widthMax = width}}});
  main::button->initTemplate(
      {.id = "quest_panel",
       .notGlobal = true,
       .obj = {{.id = "bg", .defaultFile = "caption_white", .width = width, .height = height},
               {.id = "text", .left = left, .fontSize = 0.032 * SHK, .widthMax = width - 1.4 * height},
               {.id = "new", .image = "flag_quest2", .width = 0.65 * height, .right = -left}},
       .action =
           [](const Event& event) {
             screens().update(
                 Value::record({{"id", "quest_list"}, {"questInfo", event.button()("questInfo")}}));
           },
       .soundId = "button_diary"});
}

void defineButtons() {
  // One image serves both arrows, turned to either side; the buttons differ further only in the
  // function they give turnPage as its template argument.
  const auto arrow = [](double rotation) {
    return WidgetList{
        {.defaultFile = "arrow_up", .width = 0.06 * SHK, .rotation = rotation, .defaultColor = "black"}};
  };
  main::button->init({.id = "quest_step_last",
                      .obj = arrow(-90),
                      .action = [] { turnPage<quests::getHistoryStepObjLast>(); },
                      .soundId = "button_diary"});
  main::button->init({.id = "quest_step_next",
                      .obj = arrow(90),
                      .action = [] { turnPage<quests::getHistoryStepObjNext>(); },
                      .soundId = "button_diary"});
  main::button->init({.id = "quest_cancel",
                      .obj = panels::metalButton(tr("giveUpQuest"), 0.17 * SWK),
                      .action = askToCancel,
                      .soundId = "button_click"});
  main::button->init(
      {.id = "quest_cross", .templateId = "craft_cross", .action = leave, .soundId = "button_menu"});
}

WidgetList sheets() {
  // Heights count from the middle of the sheet, downwards, so top is negative and -top is the
  // lower edge. The page fills what lies between its heading and the foot: the sheet's height less
  // 0.095, 0.085 and 0.01 SHK, that is, less 0.19 SHK.
  const double width = step_panel::width(), top = -sheetHeight() / 2, titleY = top + 0.055 * SHK;
  const double listX = -0.32 * SWK, pageX = 0.183 * SWK, footY = -top - 0.055 * SHK;
  const double pageTop = top + 0.095 * SHK;
  return {
      {.id = "listSheet", .width = listWidth() + 2 * margin(), .height = sheetHeight(), .x = listX},
      {.id = "pageSheet", .width = width + 2 * margin(), .height = sheetHeight(), .x = pageX},
      {.id = "list",
       .scroll = true,
       .width = listWidth(),
       .height = sheetHeight() - 0.05 * SHK,
       .x = listX,
       .spaceY = 0.006 * SHK,
       .arrow = Value::record({{"width", 0.05 * SHK}})},
      {.id = "title",
       .text = "",
       .y = titleY,
       .left = pageX - width / 2,
       .color = "black",
       .fontSize = 0.048 * SHK,
       .widthMax = width - 0.1 * SHK},
      looks::divider(width, pageX, pageTop),
      {.id = "empty", .text = tr("noQuests"), .x = pageX, .color = looks::kFaint, .fontSize = 0.038 * SHK},
      {.id = "page",
       .scroll = true,
       .width = width,
       .height = -top - pageTop - footHeight() - 0.01 * SHK,
       .x = pageX,
       .top = pageTop + 0.004 * SHK,
       .arrow = Value::record({{"width", 0.05 * SHK}, {"x", 0}})},
      {.id = "last", .button = "quest_step_last", .x = pageX - width / 2 + 0.04 * SHK, .y = footY},
      {.id = "next", .button = "quest_step_next", .x = pageX + width / 2 - 0.04 * SHK, .y = footY},
      {.id = "cancel", .button = "quest_cancel", .x = pageX, .y = footY},
      {.id = "buttonClose", .button = "quest_cross", .x = pageX + width / 2 - 0.035 * SHK, .y = titleY}};
}

const ScreenModule questListModule("quests/quest_list", [] {
  // Rows and buttons are registered first, as the screen's widgets and the list refer to them by
  // id.
  defineRows();
  defineButtons();
  screens().init({.id = "quest_list",
                  .layer = "ui_inventory",
                  .y = (looks::topEdge() + looks::bottomEdge()) / 2,
                  .notBg = true,
                  .obj = sheets(),
                  .takes = {"questInfo", "isNew"},
                  .create =
                      [](Screen& screen) {
                        obj::addLeatherBorder(screen["listSheet"]);
                        obj::addLeatherBorder(screen["pageSheet"]);
                      },
                  .update = refresh,
                  .updateAfterOpen =
                      [](Screen& screen, const Parameters& parameters) {
                        // Only here do the opening's parameters count. The tick passes none, so a
                        // quest chosen later isn't pushed aside by the one the log was opened
                        // with.
                        refresh(screen, parameters);
                        screens().open("bg_inventory");
                      },
                  .updateAfterClose =
                      [](Screen& screen) {
                        // Takes the old state and leaves a fresh one in a single step, so the next
                        // opening keeps no text or page from this one, and a second close finds a
                        // stepId of 0 and returns.
                        if (!std::exchange(screen.state<Log>(), {}).stepId) return;  // it wasn't open
                        screens().close("bg_inventory");
                        screens().setPress({});
                      },
                  .updateTick10 = [](Screen& screen) { refresh(screen, {}); }});
});

}  // namespace

}  // namespace vastel
