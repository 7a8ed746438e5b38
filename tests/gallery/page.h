#pragma once

#include <string>
#include <vector>

#include "engine/display.h"

// A picture of the gallery: a function that fills the stage with things to be compared, after any change,
// with how they looked before. A file adds its pages by itself:
//   static const GalleryPage bars("bars", [](engine::Group& page) { … });
class GalleryPage {
 public:
  using Draw = void (*)(engine::Group& page);  // as large as the screen, its origin the upper left corner
  GalleryPage(const char* name, Draw draw, double time = 500);

  struct Entry {
    std::string name;
    Draw draw;
    double time;  // how long it runs before the picture is taken
  };
  static std::vector<Entry>& all();
};
