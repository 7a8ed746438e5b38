/*
 * Works out where the boxes of an event's graph stand and which way its arrows run. layOut walks
 * from the start page, giving pages a cell and answers a seat; the arrow functions then pick
 * connections from that layout, and courseOf turns one into points. An arrow names its seat by
 * index into Layout::seats, so it is valid only with the layout it was made from.
 */
#include "screens/editor/graph_layout.h"

#include <algorithm>
#include <set>

#include "base/metrics.h"
#include "base/text.h"
#include "engine/log.h"
#include "engine/text_layout.h"
#include "rules/events/editing.h"
#include "rules/events/story.h"

namespace vastel::editor::graph {

using engine::Point;

namespace {

constexpr int kExcerpt = 100;

Value pageOf(const Value& entry) { return entry.isTable() ? entry["episodeId"] : entry; }

class Walk {
 public:
  explicit Walk(const Value& event) : event_(event) {}
  // The first test skips pages that do not exist, the second those already placed, which is what
  // ends the walk when answers lead in a circle.
  bool isWaiting(Key id) const { return story::getEpisode(event_, id) && !layout.episodes.contains(id); }

  // In the first free row of a column, and whatever it leads to in the next.
  void place(Key id, int column) {
    // The cell is set before the answers are followed. If 1 leads to 2 and 2 back to 1, page 1
    // must already count as placed, or the recursion would not end.
    layout.episodes[id] = {column, ++rowsTaken[column]};
    const std::vector<Value> choiceIds = story::getEpisode(event_, id)["choiceList"].items();
    int index = 0;
    for (const Value& choiceId : choiceIds) {
      // Counted before the check below, so a missing answer leaves a gap and the index stays the
      // position in the page's list.
      ++index;
      const Value choice = story::getChoice(event_, choiceId);
      if (!choice) continue;
      // An answer offered by two pages gets a seat at both. Seats of one page need not be
      // neighbours in the list, since the recursion below adds those of later pages in between.
      layout.seats.push_back({id, choiceId, index, static_cast<int>(choiceIds.size())});
      seated.insert(choiceId);
      for (const Value& next : destinationsOf(choice))
        if (isWaiting(next)) place(next, column + 1);
    }
  }

  Layout layout;
  std::map<int, int> rowsTaken;
  std::set<Key> seated;

 private:
  const Value& event_;
};

void addLeaving(std::vector<Arrow>& arrows, const Value& event, const Layout& layout, Arrow arrow,
                const std::string& tapped) {
  for (const Value& next : destinationsOf(story::getChoice(event, layout.seats[arrow.seat].choiceId))) {
    arrow.to = next;
    if (layout.episodes.contains(arrow.to))
      arrows.push_back(arrow);
    else
      engine::log("ERROR: Can't find episode to draw on " + tapped + ". (Episode Id= " + next.str() + ")");
  }
}

}  // namespace

std::vector<Value> destinationsOf(const Value& choice) {
  std::vector<Value> ids;
  if (const Value next = story::getNextEpisode(choice))
    for (const Value& entry : story::oneOrMany(next)) ids.push_back(pageOf(entry));
  return ids;
}

Layout layOut(const Value& event) {
  const Value& start = event["episodeStart"];
  // Without a start it is page 1; of a list of starts only the first entry counts. The others are
  // placed like the remaining pages.
  const Key rootId(!start ? Value(1) : start.isTable() ? pageOf(start[1]) : start);
  Walk walk(event);
  walk.layout.rootId = rootId;
  if (walk.isWaiting(rootId)) walk.place(rootId, 1);
  // Matters only if the root page is missing: row 1 of column 1 then stays empty and the other
  // pages begin in row 2.
  walk.rowsTaken[1] = 1;
  for (const Value& page : story::inOrder(event["episodeTable"]))
    if (walk.isWaiting(page["id"])) walk.place(page["id"], 1);
  // What is left are answers without a seat. They are numbered from 1 and have no page; generated
  // ones are left out.
  int free = 0;
  for (const Value& choice : story::inOrder(event["choiceTable"]))
    if (!choice["isGenerated"] && !walk.seated.contains(choice["id"]))
      walk.layout.seats.push_back({{}, choice["id"], ++free});
  return walk.layout;
}

std::vector<Arrow> arrowsOfEpisode(const Value& event, const Layout& layout, Key episodeId) {
  std::vector<Arrow> arrows;
  for (size_t at = 0; at < layout.seats.size(); ++at) {
    const int index = layout.seats[at].index;
    // The third answer gets colour 3 and lane 2. From the thirteenth on the colour is 1 again,
    // while the lane goes on counting.
    if (layout.seats[at].episodeId == episodeId)
      addLeaving(arrows, event, layout, {at, {}, index <= kArrowColours ? index : 1, index - 1}, "episode");
  }
  int lane = 0;
  for (const Value& choiceId : story::getSourceChoiceList(story::getEpisode(event, episodeId))) {
    for (size_t at = 0; at < layout.seats.size(); ++at) {
      const Seat& seat = layout.seats[at];
      // Free answers are passed over, and so are seats of this page, whose arrows the loop above
      // has added. An answer seated at several pages uses one lane for all of them.
      if (seat.choiceId == Key(choiceId) && !seat.episodeId.isNone() && seat.episodeId != episodeId)
        arrows.push_back({at, episodeId, kArrowColours, lane, false});
    }
    ++lane;
  }
  return arrows;
}

std::vector<Arrow> arrowsOfSeat(const Value& event, const Layout& layout, size_t seat) {
  std::vector<Arrow> arrows;
  addLeaving(arrows, event, layout, {seat, {}}, "choice");
  return arrows;
}

Point episodeSize() { return {0.2 * SWK, 0.2 * SHK}; }
Point choiceSize() { return {0.24 * episodeSize().x, 0.144 * episodeSize().y}; }
// Columns are 0.28 SWK apart and pages 0.2 wide, so 0.08 SWK is left between them for the answers,
// 0.048 wide, and the arrows.
Point middleOf(Cell cell) { return {-SW / 2 + 0.28 * SWK * cell.column, 0.32 * SHK * cell.row}; }

Point middleOf(const Layout& layout, const Seat& seat, double spacing) {
  if (seat.episodeId.isNone()) return {-SW / 2 + 0.05 * SWK, 0.18 * SHK + 1.5 * choiceSize().y * seat.index};
  const Point page = middleOf(layout.episodes.at(seat.episodeId));
  // Centres the answers on the page's middle: three stand at -1, 0 and 1 times the spacing, two at
  // -0.5 and 0.5.
  return {page.x + episodeSize().x / 2 + 0.001 * SWK + 0.65 * choiceSize().x,
          page.y + (seat.index - (seat.count + 1) / 2.0) * spacing};
}

// Runs right from the answer, up or down beside it, across above the target page and down to its
// upper edge, where the last point is the tip. Lanes shift the parts so that arrows side by side
// stay apart. The target needs a cell, since at() throws without one.
std::vector<Point> courseOf(const Layout& layout, const Arrow& arrow, double spacing) {
  const Seat& seat = layout.seats[arrow.seat];
  Point from = middleOf(layout, seat, spacing);
  if (seat.episodeId.isNone()) from.x += choiceSize().x / 2;
  const Point to = middleOf(layout.episodes.at(arrow.to));
  const double out = from.x + 0.006 * SHK + 0.005 * SHK * std::min(arrow.lane, 9);
  // The limit of 3 keeps the line above the box: it starts 0.02 SHK over the upper edge and comes
  // down by 0.005 for a lane, so a fourth step would touch the edge.
  const double above = to.y - 0.6 * episodeSize().y + 0.005 * SHK * std::min(arrow.lane, 3);
  const double in = to.x - 0.01 * SHK * arrow.lane;
  return {{from.x - 0.01 * SHK, from.y},
          {out, from.y},
          {out, above},
          {in, above},
          {in, to.y - episodeSize().y / 2}};
}

Point firstView(const Layout& layout) {
  const Point root = layout.episodes.contains(layout.rootId) ? middleOf(Cell()) : Point();
  return {root.y / 2 - 0.2 * SWK, root.x / 2 - 0.3 * SHK};
}

std::string excerptOf(const std::string& text) {
  const std::string line = replaceAll(text, "\n", " ");
  // A text of 100 characters stays whole; one of 101 is cut to the first 100 and gets the dots.
  return engine::textLength(text) > kExcerpt ? engine::textPart(line, 1, kExcerpt) + "..." : line;
}

}  // namespace vastel::editor::graph
