/*
 * Sets up the graph screen of an event: its title bar, the marks on pages and choices, and what
 * tapping and removing them does. begin puts the event into the screen's memory, show draws from
 * there, and the shared graph code gets the rest as functions through graphScreen. Code that adds
 * or removes a page or choice changes the event first and then calls redrawGraph.
 */
#include "base/text.h"
#include "rules/events/editing.h"
#include "rules/events/random_event.h"
#include "screens/editor/event_parts.h"
#include "screens/editor/graph_layout.h"
#include "screens/editor/graph_view.h"

// The graph in which an event is worked on. It opens with {eventObj} or {eventId}.
namespace vastel::editor::graph {

namespace {

constexpr Key kScreen = "editor_event_graph";

// Most texts stand where the answer says, which spares the search through all of them.
bool hasText(const Value& choice) {
  const Value event = story::getParent(choice), text = choice["text"];
  // An empty text counts as missing, and no search is made for it.
  if (text.text().empty()) return false;
  // The event's language and id and the choice's textId lead to one place. If another text stands
  // there, or none, findText decides.
  return strings[event["languageId"]][event["id"]]["choice"][choice["textId"]] == text ||
         findText(text.text());
}

// Pages and choices share these four marks, and their own marks are added behind them.
std::vector<Mark> marksOfBoth(const Value& record) {
  std::vector<Mark> marks;
  if (story::hasNeed(record)) marks.push_back(Mark::condition);
  if (story::hasGive(record)) marks.push_back(Mark::received);
  if (story::hasTake(record)) marks.push_back(Mark::lost);
  if (story::hasKeyChange(record)) marks.push_back(Mark::change);
  return marks;
}

std::vector<Mark> marksOfEpisode(const Value& episode) {
  std::vector<Mark> marks = marksOfBoth(episode);
  if (story::hasImage(episode)) marks.push_back(Mark::picture);
  return marks;
}

// A choice with both an enemy and an ending gets the battle mark alone. With the four shared marks
// and the one for missing text, a choice has at most six.
std::vector<Mark> marksOfChoice(const Value& choice) {
  std::vector<Mark> marks = marksOfBoth(choice);
  if (story::hasEnemy(choice))
    marks.push_back(Mark::battle);
  else if (story::hasEnding(choice))
    marks.push_back(Mark::ending);
  if (!hasText(choice)) marks.push_back(Mark::noText);
  return marks;
}

void removeEpisode(const Value& episode) {
  ask(tr("episode_confirm_delete"), [episode] {
    story::remove(episode);
    redrawGraph();
  });
}

// The page goes along with the choice because dropChoice needs both.
void removeChoice(const Value& choice, const Value& episode) {
  ask(tr("are_you_shure"), [choice, episode] {
    dropChoice(episode, choice);
    redrawGraph();
  });
}

// The two functions decide whether a page or a choice is made and which screen shows it. The graph
// is redrawn before that screen opens, so the new part is already in it. Without an event nothing
// happens.
Handler addNew(Value (*make)(const Value& event), void (*open)(const Value&)) {
  return onScreen(kScreen, [make, open](Screen& screen) {
    if (!screen("event")) return;
    const Value made = make(screen("event"));
    redrawGraph();
    open(made);
  });
}

void show(Screen& screen, const Parameters& parameters) {
  // With forceUpdate the event is fetched again by its id, which replaces a remembered object that
  // is out of date. Otherwise the remembered one is drawn.
  if (parameters["forceUpdate"]) screen.remember("event", main::randomEvent->getAll()[screen("event")["id"]]);
  const Value event = screen("event");
  screen["title"].setText((event["id"] ? event["id"].str() : tr("error")) + (event["npcId"] ? " (NPC)" : ""));
  screen["picture"]->alpha = story::hasImage(event) ? 1 : 0;
  // The picture mark stands three units behind the title, so the text has to be set before its
  // right edge is read.
  screen["picture"]->x = screen["title"].getRight() + 3 * unit();
  draw(screen, event);
}

// eventObj wins when both parameters are given, and eventId is looked up only without it.
void begin(Screen& screen, const Parameters& given) {
  screen.remember("event",
                  given["eventObj"] ? given["eventObj"] : main::randomEvent->getAll()[given["eventId"]]);
  screen.group->toFront();
  // The empty parameters mean no second fetch of the event just remembered. Drawing comes before
  // showFirstView, which then has a graph to work on.
  show(screen, {});
  showFirstView(screen);
}

WidgetList controls() {
  WidgetDescriptor picture = markOf(Mark::picture, 3 * unit());
  picture.id = "picture";
  // Only the height is fixed here, as show moves the mark sideways to follow the title.
  picture.y = -41 * unit();
  WidgetDescriptor close =
      iconButton("event_graph_close", Icon::close, 153, 1.5, [] { main::interface->close(kScreen); });
  close.id = "buttonClose";
  return {
      placed({.color = Paint(0, 0.8), .block = true}, {0, 0, 160, 8}),
      label("", {2, 1.5, 76}, "title", "orange"),
      picture,
      button("eeg_new_episode", tr("new_episode"), {86, 1.5, 28}, addNew(story::newEpisodeObj, openEpisode)),
      button("eeg_new_choice", tr("new_choice"), {116, 1.5, 28}, addNew(story::newChoiceObj, openChoice)),
      iconButton("editor_event_save", Icon::save, 146, 1.5,
                 [] { tellSaved(main::randomEvent->saveObjList(), true); }),
      close};
}

// Each mark set by the functions above has its line in the legend, so a new mark needs one too.
const EditorModule module("event_graph", [] {
  ScreenDefinition definition = graphScreen({.screenId = kScreen,
                                             .episodeBoxId = "event_graph_episode",
                                             .choiceBoxId = "event_graph_choice",
                                             .choiceSpacing = 1.4 * choiceSize().y,
                                             .legend = {{Mark::lost, tr("editor.graph.lost")},
                                                        {Mark::received, tr("editor.graph.received")},
                                                        {Mark::change, tr("editor.graph.change")},
                                                        {Mark::battle, tr("dialog.fight.title")},
                                                        {Mark::condition, tr("need_to_show")},
                                                        {Mark::picture, tr("picture")},
                                                        {Mark::ending, tr("finish_event")},
                                                        {Mark::noText, tr("editor.graph.noText")}},
                                             .marksOfEpisode = marksOfEpisode,
                                             .marksOfChoice = marksOfChoice,
                                             .openEpisode = openEpisode,
                                             .openChoice = openChoice,
                                             .removeEpisode = removeEpisode,
                                             .removeChoice = removeChoice},
                                            controls());
  definition.takes = {"eventObj", "eventId", "forceUpdate"};
  // Later updates run show alone, so a redraw does not go back to the first view as begin does.
  definition.update = show;
  definition.updateAfterOpen = begin;
  definition.updateAfterClose = [] {  // they show pages that may have been removed here
    for (const Key beneath : {Key("event_episode_list"), Key("editor_event_main")})
      main::interface->update(beneath);
  };
  screens().init(std::move(definition));
});

}  // namespace

}  // namespace vastel::editor::graph
