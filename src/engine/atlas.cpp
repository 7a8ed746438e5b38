#include "engine/atlas.h"

#include <algorithm>

namespace engine {
namespace {

// Shelves come in few heights, so that a place left by one picture fits the next.
int shelfHeight(int height) {
  const int step = height <= 64 ? 8 : height <= 256 ? 32 : 64;
  return (height + step - 1) / step * step;
}

}  // namespace

bool Atlas::takeFrom(Page& page, int height, Place& place) {
  for (Shelf& shelf : page.shelves) {
    if (shelf.height != height) continue;
    for (Span& span : shelf.free) {
      if (span.width < place.width) continue;
      place.x = span.x;
      place.y = shelf.y;
      span.x += place.width;
      span.width -= place.width;
      if (span.width == 0) shelf.free.erase(shelf.free.begin() + (&span - shelf.free.data()));
      return true;
    }
  }
  if (page.used + height > kSide) return false;
  page.shelves.push_back({page.used, height, {{place.width, kSide - place.width}}});
  place.x = 0;
  place.y = page.used;
  page.used += height;
  return true;
}

Atlas::Place Atlas::take(int width, int height) {
  Place place{0, 0, 0, width, height};
  const int rounded = shelfHeight(height);
  for (Page& page : pages_) {
    if (takeFrom(page, rounded, place)) return place;
    ++place.page;
  }
  pages_.push_back({std::make_unique<Texture>(kSide, kSide), {}, 0});
  takeFrom(pages_.back(), rounded, place);
  return place;
}

void Atlas::giveBack(const Place& place) {
  Page& page = pages_[place.page];
  const auto shelf = std::find_if(page.shelves.begin(), page.shelves.end(),
                                  [&](const Shelf& one) { return one.y == place.y; });
  std::vector<Span>& free = shelf->free;
  auto next = std::find_if(free.begin(), free.end(), [&](const Span& span) { return span.x > place.x; });
  next = free.insert(next, {place.x, place.width});
  if (next + 1 != free.end() && next->x + next->width == (next + 1)->x) {
    next->width += (next + 1)->width;
    free.erase(next + 1);
  }
  if (next != free.begin() && (next - 1)->x + (next - 1)->width == next->x) {
    (next - 1)->width += next->width;
    free.erase(next);
  }
  // Empty shelves at the lower end make room for other heights.
  while (!page.shelves.empty() && page.shelves.back().free.size() == 1 &&
         page.shelves.back().free[0].width == kSide) {
    page.used = page.shelves.back().y;
    page.shelves.pop_back();
  }
}

}  // namespace engine
