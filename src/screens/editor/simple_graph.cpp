/*
 * Registers a screen that draws the event chosen in a drop-down as a graph and explains its parts
 * in messages. The shared graphScreen supplies the drawing; here it gets the marks for a choice
 * and the handlers for opened episodes and choices. Those handlers do no more than tell, which is
 * what keeps the graph read-only. The drop-down holds the current event, so it must be filled
 * before anything is drawn.
 */
#include "base/text.h"
#include "rules/battle/battle.h"
#include "rules/events/editing.h"
#include "rules/events/random_event.h"
#include "rules/items/itemlist.h"
#include "rules/quests/bar_quest.h"
#include "screens/editor/entry_cells.h"
#include "screens/editor/event_parts.h"
#include "screens/editor/graph_layout.h"
#include "screens/editor/graph_view.h"

// The graph of any event, only to be read.
namespace vastel::editor::graph {

namespace {

constexpr Key kScreen = "editor_simple_graph";

// Condition and received are independent of each other, but battle takes precedence over ending: a
// choice with a need, an enemyId and an ending gets condition and battle.
std::vector<Mark> marksOfChoice(const Value& choice) {
  std::vector<Mark> marks;
  if (story::hasNeed(choice)) marks.push_back(Mark::condition);
  if (story::hasGive(choice)) marks.push_back(Mark::received);
  if (choice["enemyId"] || choice["enemyList"])
    marks.push_back(Mark::battle);
  else if (story::hasEnding(choice))
    marks.push_back(Mark::ending);
  return marks;
}

// The text starts with a line break, so sections can be joined without separators, and missing
// entries add nothing. Two entries give three lines: the heading and two indented names, each
// looked up by the entry's first element.
std::string itemsUnder(const std::string& heading, const Value& entries) {
  if (!entries) return "";
  std::string text = "\n" + heading;
  for (const Value& entry : entries.items()) text += "\n  " + main::itemlist->getTagName(entry[1]);
  return text;
}

// Tested from the most definite to the least: a named enemy, then a list. What remains, an
// enemyGroup when called from tellChoice, is reported as drawn.
std::string enemyOf(const Value& choice) {
  if (choice["enemyId"]) return nameIn(main::battle->enemy, choice["enemyId"]);
  return choice["enemyList"] ? tr("editor.graph.listedEnemy") : tr("editor.graph.drawnEnemy");
}

void tellEpisode(const Value& episode) {
  main::interface->tell(tr("editor.graph.episodeText") + " " + episode["id"].str(),
                        std::string(episode["text"].text()));
}

void tellChoice(const Value& choice) {
  std::string title = tr("editor.graph.choiceText") + " " + choice["id"].str();
  if (choice["slot"]) title += " (" + tr("editor.graph.slot") + " " + choice["slot"].str() + ")";
  std::string text = tr("editor.graph.text") + " \n  " + std::string(choice["text"].text());
  text += itemsUnder(tr("editor.graph.gives"), choice["give"]) +
          itemsUnder(tr("editor.graph.takes"), choice["need"]);
  if (choice["enemyId"] || choice["enemyList"] || choice["enemyGroup"])
    text += "\n" + tr("editor.graph.battle") + "\n  " + enemyOf(choice);
  if (choice["addBarQuest"])
    text += "\n" + tr("editor.graph.givesJob") + "\n  " + nameIn(*main::barQuest, choice["addBarQuest"][1]);
  main::interface->tell(title, text);
}

void show(Screen& screen) { draw(screen, main::randomEvent->getAll()[screen["eventTitle"].getValue()]); }

// Used when another event is chosen. The plain show serves as the screen's update and leaves out
// the call for the first view.
void showChosen(Screen& screen) {
  show(screen);
  showFirstView(screen);
}

void begin(Screen& screen) {
  // Comes first because show reads the event's id from this drop-down.
  offer(screen["eventTitle"], sortedIds(*main::randomEvent));
  screen.group->toFront();
  showChosen(screen);
}

const EditorModule module("simple_graph", [] {
  WidgetDescriptor close = iconButton("esg_close", Icon::close, 153, 1.5, backToMenu(kScreen));
  close.id = "buttonClose";
  ScreenDefinition definition =
      graphScreen({.screenId = kScreen,
                   .episodeBoxId = "esg_graph_episode",
                   .choiceBoxId = "esg_graph_choice",
                   .heading = tr("episode_name") + " ",
                   .choiceSpacing = choiceSize().y + 0.01 * SHK,
                   .legend = {{Mark::lost, tr("events.need")},
                              {Mark::received, tr("events.give")},
                              {Mark::battle, tr("dialog.fight.title")},
                              {Mark::condition, tr("need_to_show")},
                              {Mark::picture, tr("picture")},
                              {Mark::ending, tr("finish_event")}},
                   .marksOfChoice = marksOfChoice,
                   .openEpisode = tellEpisode,
                   .openChoice = tellChoice},
                  {close, dropDown("eventTitle", {2, 1.5, 60}, onScreen(kScreen, showChosen), true)});
  // The hooks are set on the finished definition, after graphScreen has built it.
  definition.update = show;
  definition.updateAfterOpen = begin;
  screens().init(std::move(definition));
});

}  // namespace

}  // namespace vastel::editor::graph
