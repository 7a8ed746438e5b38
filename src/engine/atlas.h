#pragma once

#include <memory>
#include <vector>

#include "engine/graphics.h"

namespace engine {

// Shared textures on which small pictures and glyphs lie side by side, so that many objects are drawn in one
// go. Each page is cut into shelves of equal height; a place that is given back serves the next picture.
class Atlas {
 public:
  static constexpr int kSide = 2048;
  struct Place {
    int page = -1, x = 0, y = 0, width = 0, height = 0;
  };

  // Whether a picture is small enough to share a page.
  static bool suits(int width, int height) { return width <= kSide / 2 && height <= kSide / 4; }
  // A place for that many pixels; opens a new page when no other has room.
  Place take(int width, int height);
  void giveBack(const Place& place);
  Texture& page(const Place& place) { return *pages_[place.page].texture; }

 private:
  struct Span {
    int x, width;
  };
  struct Shelf {
    int y, height;
    std::vector<Span> free;  // from left to right, never touching
  };
  struct Page {
    std::unique_ptr<Texture> texture;
    std::vector<Shelf> shelves;
    int used = 0;  // down to here
  };
  static bool takeFrom(Page& page, int height, Place& place);
  std::vector<Page> pages_;
};

}  // namespace engine
