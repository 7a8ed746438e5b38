/*
 * Lists the episodes of the event held under "eventObj" and opens or deletes the one whose row is
 * tapped. The event is kept before the screen opens, and an update reads it again together with
 * the search text. Typing in the search and deleting a page therefore just ask for an update, and
 * showEpisodes does the rest.
 */
#include "base/text.h"
#include "engine/text_layout.h"
#include "rules/events/editing.h"
#include "rules/events/story.h"
#include "screens/editor/event_parts.h"

// The pages of one event, with a search through their texts.
namespace vastel::editor {

namespace {

constexpr Key kScreen = "event_episode_list";
constexpr int kLettersOnTwoLines = 165;

// Line breaks are spelled out before the length is measured, so each counts as ten letters. A text
// of 160 letters and one break becomes 170 and is cut to 162 plus three dots, which makes 165
// again.
std::string rowText(const Value& episode) {
  const std::string text = replaceAll(std::string(episode["text"].text()), "\n", "<new line>");
  return engine::textLength(text) > kLettersOnTwoLines
             ? engine::textPart(text, 1, kLettersOnTwoLines - 3) + "..."
             : text;
}

// A row outlives its page when another takes the number, so it asks for the page when it is tapped.
Handler onEpisode(Key id, void (*act)(const Value& episode)) {
  return onScreen(kScreen, [id, act](Screen& screen) {
    if (const Value episode = story::getEpisode(screen("eventObj"), id)) act(episode);
  });
}

void deleteEpisode(const Value& episode) {
  ask(tr("episode_confirm_delete"), [episode] {
    story::remove(episode);
    main::interface->update(kScreen);
  });
}

// Both vectors come from one loop, so an index means the same page in ids and in episodes. The
// text column is made empty and filled by the second function given to showRows, because a kept
// row may have to show another page's text.
void showEpisodes(Screen& screen) {
  const Value event = screen("eventObj");
  if (!event) return;
  const std::vector<Value> episodes = story::getEpisodeObjList(event, screen["search"].getText());
  std::vector<Key> ids;
  for (const Value& episode : episodes) ids.emplace_back(episode["id"]);
  const auto make = [ids](const Widget& list, size_t index) {
    return makeRow(list, {.id = "eel_item",
                          .columns = {{ids[index].text(), 8, "orange"}, {.text = "", .wraps = true}},
                          .tap = onEpisode(ids[index], openEpisode),
                          .buttons = {{"eel_delete", Icon::close, onEpisode(ids[index], deleteEpisode)}},
                          .height = 7.5});
  };
  showRows(screen["list"], ids, make,
           [episodes](const Widget& row, size_t index) { row[2].setText(rowText(episodes[index])); });
  screen["title"].setText(event["id"]);
  screen["count"].setText(tr("total_episodes") + ": " + std::to_string(episodes.size()));
}

const EditorModule module("episode_list", [] {
  const auto onEvent = [](auto act) { return onRecord(kScreen, "eventObj", act); };
  ScreenDefinition screen = window(
      {.id = kScreen, .closeId = "eel_close", .saveId = "eel_save", .save = saveEvents},
      {button("eel_new", tr("new_episode"), {93.5, 1.5, 26},
              onEvent([](const Value& event) { openEpisode(story::newEpisodeObj(event)); })),
       button("eel_graph", tr("structure"), {121, 1.5, 23}, onEvent(openGraph)),
       label(tr("find_episode") + ":", {2, 9.5, 12}), field("search", {14, 9.5, 104}, {}, refresh(kScreen)),
       label("", {121, 9.5, 37}, "count"), list("list", {2, 16, 156, 72})});
  screen.takes = {"eventObj"};
  // This has to come before the first update, since showEpisodes draws nothing without an event.
  screen.updateBeforeOpen = keepParameter("eventObj");
  screen.update = showEpisodes;
  screens().init(std::move(screen));
});

}  // namespace

}  // namespace vastel::editor
