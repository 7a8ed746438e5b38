#pragma once

#include <map>
#include <string>
#include <vector>

#include "base/value.h"
#include "engine/display.h"

// Where the pages and answers of an event stand in its graph, and how the arrows run. Nothing here draws.
namespace vastel::editor::graph {

struct Cell {
  int column = 1, row = 1;
  bool operator==(const Cell&) const = default;
};
// An answer beside a page that offers it, or in the column of those that none offers.
struct Seat {
  Key episodeId;  // none for a free answer
  Key choiceId;
  int index = 1, count = 1;  // among those of its page, or among the free ones
};
struct Layout {
  Key rootId;
  std::map<Key, Cell> episodes;
  std::vector<Seat> seats;
};
// Depth first from the first page; a page keeps the place at which it is first reached.
Layout layOut(const Value& event);
// The ids of the pages that an answer leads to, at once or after its battle.
std::vector<Value> destinationsOf(const Value& choice);

constexpr int kArrowColours = 12;
struct Arrow {
  size_t seat = 0;
  Key to;
  int colour = 1, lane = 0;
  bool lightsSource = true;
};
// Those that leave a page or lead to it; those that leave one answer. A page that is missing is logged.
std::vector<Arrow> arrowsOfEpisode(const Value& event, const Layout& layout, Key episodeId);
std::vector<Arrow> arrowsOfSeat(const Value& event, const Layout& layout, size_t seat);

// Sizes and places, from the origin of the drawing.
engine::Point episodeSize();
engine::Point choiceSize();
engine::Point middleOf(Cell cell);
// `spacing` is the distance between the answers of one page.
engine::Point middleOf(const Layout& layout, const Seat& seat, double spacing);
std::vector<engine::Point> courseOf(const Layout& layout, const Arrow& arrow, double spacing);
// Where the origin lies at first, from the middle of the screen.
engine::Point firstView(const Layout& layout);

// What the box of a page has room for.
std::string excerptOf(const std::string& text);

}  // namespace vastel::editor::graph
