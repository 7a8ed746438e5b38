/*
 * Packs rectangles into square pages, shelf by shelf. `take` tries the pages in order and opens
 * another when none has room; `giveBack` joins the freed space with its neighbours and drops the
 * texture of a page left empty. `sparsePage` names a page worth clearing, and `move` brings one
 * place at a time from it to another page. Pages keep their index for good, because places refer
 * to them by it.
 */
#include "engine/atlas.h"

#include <algorithm>
#include <utility>

namespace engine {
namespace {

// Shelves come in few heights, so that a place left by one picture fits the next.
int shelfHeight(int height) {
  // A height of 20 gives 24, 70 gives 96 and 300 gives 320.
  const int step = height <= 64 ? 8 : height <= 256 ? 32 : 64;
  return (height + step - 1) / step * step;
}

}  // namespace

// With room for a picture: a shelf of the right height; else a new one, cut from an empty one or opened
// below; else one that is at most twice as high.
Atlas::Shelf* Atlas::findShelf(Page& page, const Place& place) {
  const int height = shelfHeight(place.height);
  // `kSide` stands for no room. Real waste is at most the height itself, so it stays below that
  // for pictures that `suits` accepts.
  const auto waste = [&](const Shelf& shelf) {
    const bool hasRoom =
        shelf.height >= height && shelf.height <= 2 * height &&
        std::ranges::any_of(shelf.free, [&](const Span& one) { return one.width >= place.width; });
    return hasRoom ? shelf.height - height : kSide;
  };
  const auto best = std::ranges::min_element(page.shelves, {}, waste);
  if (best != page.shelves.end() && waste(*best) == 0) return &*best;
  const auto empty = std::ranges::find_if(
      page.shelves, [&](const Shelf& shelf) { return shelf.isEmpty() && shelf.height > height; });
  if (empty != page.shelves.end()) {
    // An empty shelf of 96 at 200, cut for 32, leaves 64 at 232. `insert` may move all shelves, so
    // the result is reached from what it returns and no longer through `empty`.
    const Shelf rest{empty->y + height, empty->height - height, empty->free};
    empty->height = height;
    return &*(page.shelves.insert(empty + 1, rest) - 1);
  }
  if (page.used + height <= kSide) {
    page.used += height;
    return &page.shelves.emplace_back(page.used - height, height, std::vector<Span>{{0, kSide}});
  }
  // A page without shelves has `used` at 0 and has returned above, so `best` points to a shelf
  // here.
  return waste(*best) < kSide ? &*best : nullptr;
}

bool Atlas::takeFrom(Page& page, Place& place) {
  Shelf* shelf = findShelf(page, place);
  if (!shelf) return false;
  const auto span =
      std::ranges::find_if(shelf->free, [&](const Span& one) { return one.width >= place.width; });
  place.x = span->x;
  place.y = shelf->y;
  span->x += place.width;
  span->width -= place.width;
  if (span->width == 0) shelf->free.erase(span);
  page.content += place.width * place.height;
  return true;
}

Atlas::Place Atlas::take(int width, int height) {
  Place place{0, 0, 0, width, height};
  for (Page& page : pages_) {
    if (takeFrom(page, place)) break;
    ++place.page;
  }
  // The picture has to fit an empty page, as the result is not looked at here.
  if (place.page == static_cast<int>(pages_.size())) takeFrom(pages_.emplace_back(), place);
  std::unique_ptr<Texture>& texture = pages_[place.page].texture;
  if (!texture) texture = std::make_unique<Texture>(kSide, kSide);
  return place;
}

void Atlas::giveBack(const Place& place) {
  Page& page = pages_[place.page];
  page.content -= place.width * place.height;
  // `y` is enough to find the shelf: only empty shelves are split or joined, so it stays the same
  // while something lies there.
  const auto shelf = std::find_if(page.shelves.begin(), page.shelves.end(),
                                  [&](const Shelf& one) { return one.y == place.y; });
  std::vector<Span>& free = shelf->free;
  auto next = std::find_if(free.begin(), free.end(), [&](const Span& span) { return span.x > place.x; });
  next = free.insert(next, {place.x, place.width});
  // First the right neighbour, then the left: 100 to 300, given back between 0 to 100 and 300 to
  // 350, leaves one span of 350.
  if (next + 1 != free.end() && next->x + next->width == (next + 1)->x) {
    next->width += (next + 1)->width;
    free.erase(next + 1);
  }
  if (next != free.begin() && (next - 1)->x + (next - 1)->width == next->x) {
    (next - 1)->width += next->width;
    free.erase(next);
  }
  if (!shelf->isEmpty()) return;
  // Empty shelves become one, or vanish at the lower end, to make room for other heights.
  for (size_t i = page.shelves.size() - 1; i > 0; --i)
    if (page.shelves[i].isEmpty() && page.shelves[i - 1].isEmpty()) {
      // Going upwards, a run of empty shelves gathers in its topmost one.
      page.shelves[i - 1].height += page.shelves[i].height;
      page.shelves.erase(page.shelves.begin() + static_cast<ptrdiff_t>(i));
    }
  if (page.shelves.back().isEmpty()) {
    page.used = page.shelves.back().y;
    page.shelves.pop_back();
  }
  if (page.shelves.empty()) page.texture.reset();
}

int Atlas::sparsePage() const {
  constexpr int64_t kPixels = kSide * kSide;
  int sparse = -1;
  int64_t free = 0;
  for (int i = 0; i < static_cast<int>(pages_.size()); ++i) {
    if (!pages_[i].texture) continue;
    free += kPixels - pages_[i].content;
    // Among equals the later page is chosen, as `take` fills the earlier ones first.
    if (sparse < 0 || pages_[i].content <= pages_[sparse].content) sparse = i;
  }
  if (sparse < 0) return -1;
  const int64_t content = pages_[sparse].content, freeElsewhere = free - (kPixels - content);
  // With 100,000 pixels on one page and 800,000 on the other, 248,576 are free elsewhere; two
  // thirds are 165,717, so the first page can go.
  return content <= freeElsewhere * 2 / 3 ? sparse : -1;  // shelves are never full
}

bool Atlas::move(Place& place) {
  Place other = place;
  for (other.page = 0; other.page < static_cast<int>(pages_.size()); ++other.page) {
    Page& page = pages_[other.page];
    if (other.page == place.page || !page.texture || !takeFrom(page, other)) continue;
    page.texture->copy(other.x, other.y, *pages_[place.page].texture, place.x, place.y, place.width,
                       place.height);
    // The copy has to come before this, since giving back the last place on a page drops its
    // texture.
    giveBack(std::exchange(place, other));
    return true;
  }
  return false;
}

}  // namespace engine
