#pragma once

#include <memory>
#include <vector>

#include "engine/graphics.h"

namespace engine {

// Shared textures on which small pictures and glyphs lie side by side, so that many objects are drawn in one
// go. Each page is cut into shelves of equal height; a place that is given back serves the next picture.
class Atlas {
 public:
  static constexpr int kSide = 1024;
  struct Place {
    int page = -1, x = 0, y = 0, width = 0, height = 0;
  };

  // Whether a picture is small enough to share a page.
  static bool suits(int width, int height) { return width <= kSide / 2 && height <= kSide / 2; }
  // A place for that many pixels; opens a new page when no other has room.
  Place take(int width, int height);
  void giveBack(const Place& place);
  // A page with so little on it that the others could take it; -1 when there is none.
  int sparsePage() const;
  // Brings what lies there to another page that is in use; false when none has room.
  bool move(Place& place);
  Texture& page(const Place& place) { return *pages_[place.page].texture; }

 private:
  struct Span {
    int x, width;
  };
  struct Shelf {
    int y, height;
    std::vector<Span> free;  // from left to right, never touching
    bool isEmpty() const { return free.size() == 1 && free[0].width == kSide; }
  };
  struct Page {
    std::unique_ptr<Texture> texture;  // none while nothing lies on the page
    std::vector<Shelf> shelves;
    int used = 0;     // down to here
    int content = 0;  // pixels
  };
  static Shelf* findShelf(Page& page, const Place& place);
  static bool takeFrom(Page& page, Place& place);
  std::vector<Page> pages_;
};

}  // namespace engine
