#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "raster.h"

// The licensed set of game icons that all emblems and silhouettes are drawn from.
namespace pictures {

// Reads the whole set once; a file that cannot be read throws.
void loadIcons(const std::string& path);
bool hasIcon(std::string_view name);
// Adds a shape of our own to the set: SVG paths in a square of 100, each filled or drawn with a pen so wide.
struct Stroke {
  std::string path;
  float pen = 0;
};
void addIcon(const std::string& name, const std::vector<Stroke>& strokes);
// The icon that fits a file's name best, for pictures without a recipe of their own.
std::string iconFor(std::string_view fileName);

struct Placing {
  float x = 0.5f, y = 0.5f;  // where the middle of the shape lies
  float size = 0.9f;         // its longer side as a share of the shorter side of the picture
  float turn = 0;            // degrees, clockwise
  bool isMirrored = false;
};
// The shape of an icon, without the empty rim that the set leaves around it.
Mask icon(std::string_view name, int width, int height, const Placing& placing = {});
// An SVG path in a square of 100, placed as an icon is: filled, or drawn with a pen so wide.
Mask outline(std::string_view path, float pen, int width, int height, const Placing& placing = {});

}  // namespace pictures
