#pragma once

#include "base/presentation.h"
#include "rules/explore/towns/miniloc.h"

// The plan of a town as its editor paints it. A brush is the record of a building site, or nothing for the
// eraser.
namespace vastel::editor {

// The whole building that a plan's cell names; nothing for an empty cell.
Value siteOf(const Value& cellValue);
// The cells that a brush covers with its first part on the given one, in the order of its parts.
std::vector<CityCell> getLocList(CityCell first, const Value& brush);
// Where the first part lies of the building that holds a cell.
std::optional<CityCell> getLocCore(const Value& plan, CityCell cell);
bool isOnPlan(int size, CityCell cell);
// Pulls down every building under the brush and puts up its own. False when it would reach beyond the plan.
bool paintSite(Value plan, int size, CityCell cell, const Value& brush);

// The buildings of "all", of the town's "zone" or of a "quest" whose id or name holds the text.
std::vector<Value> getBrushList(Key category, const std::string& searchText, int zoneLevel);
std::string siteName(const Value& site);

// A building as the world map draws it, in tiles.
struct SitePicture {
  CityCell cell;
  PicturePath path;
  geometry2::Point shift;  // from the middle of its cell
  double height = 0;
  bool isFlipped = false, isRoad = false, isQuest = false;
};
// From the back to the front.
std::vector<SitePicture> getDrawMap(const Value& city, const Value& plan);
std::optional<SitePicture> getBrushPicture(const Value& city, const Value& brush);

// Makes the plan the town's own and writes the working copies. False when one could not be written.
bool storePlan(Value city, const Value& plan, const Value& ground);

// The text key of why no town can be founded; empty when it can.
struct NewTown {
  std::string id, name;
  int size = 5;
  Value x, y;
};
std::string checkNewTown(const NewTown& town);
void addTown(const NewTown& town);
// Both show the change on the map at once.
void resizeTown(Value city, int size);
void moveTown(Value city, double dx, double dy);
inline constexpr int kSmallestTown = 5, kLargestTown = 30;

}  // namespace vastel::editor
