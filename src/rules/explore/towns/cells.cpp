/*
 * Converts between cell numbers, cells and map points of a town's diamond-shaped grid, and finds
 * the place on a cell. Cells count from 1; x runs down to the right and y down to the left. The
 * grid is centred on the city's own point, and getObjXY and getCityCellXY must agree on that to
 * stay inverse to each other.
 */
#include <algorithm>
#include <cmath>
#include <map>
#include <numbers>

#include "base/helpers.h"
#include "rules/explore/towns/miniloc.h"
#include "rules/places/location.h"
#include "services/config/config.h"

// The slanted grid on which a town stands.
namespace vastel {

using geometry2::Point;

namespace {

double cellWidth() { return main::config->map.get("minilocWidth").number(); }
double cellHeight() { return main::config->map.get("minilocHeight").number(); }
// Numbers run along x first: in a grid of size 5, number 7 is cell {2, 2}.
CityCell cellOf(int size, int number) { return {(number - 1) % size + 1, (number - 1) / size + 1}; }

}  // namespace

Point Miniloc::getObjXY(const Value& city, CityCell cell) {
  return {city["x"].number() + (cell.x - cell.y) * cellWidth() / 2,
          city["y"].number() + (cell.x + cell.y - city["mini_count"].number() - 1) * cellHeight() / 2};
}

Point Miniloc::getObjImageXY(const Value& city, const Value& record, CityCell cell) {
  constexpr double kRaise = 0.12;  // of a cell's height
  Point point = getObjXY(city, cell);
  if (record["isPart"] && (record["image"] || record["imageId"])) {  // in the middle of all its cells
    // Moves from the first cell to the middle of the building: 2 by 1 cells shift it by a quarter
    // of a cell's width and height. Flipping mirrors the sideways part alone.
    const SiteType& type = siteTypeOf(record["type"].whole());
    point.x += (record["isImageFlipX"] ? -1 : 1) * (type.sizeX - type.sizeY) * cellWidth() / 4;
    point.y += (type.sizeX + type.sizeY - 2) * cellHeight() / 4;
  }
  return {point.x + record["imageX"].number(), point.y + record["imageY"].number() - kRaise * cellHeight()};
}

// Beyond the two upper edges of the grid the numbers are 0 or less, so that no cell is found there.
CityCell Miniloc::getCityCellXY(const Value& city, Point point) {
  // Splits the distance from the grid's top corner into steps along both slanted axes. The
  // configured angle has to fit the cell's width and height, or points land in the wrong cells.
  const double angle = main::config->map.get("minilocAngle").number() * std::numbers::pi / 180;
  const double top = city["y"].number() - cellHeight() * city["mini_count"].number() / 2;
  const double right = (point.x - city["x"].number()) / std::cos(angle),
               down = (point.y - top) / std::sin(angle);
  const double side = std::hypot(cellWidth() / 2, cellHeight() / 2);
  return {static_cast<int>(std::ceil((down + right) / 2 / side)),
          static_cast<int>(std::ceil((down - right) / 2 / side))};
}

CityCell Miniloc::getObjCellXY(const Value& city, int cellNumber) {
  return cellOf(city["mini_count"].whole(1), cellNumber);
}

// Rounds off the diamond's corners. At size 5 the limit is 2.2, so {2, 1} at about 1.93 belongs to
// the town and {3, 1} at about 2.28 does not.
bool Miniloc::checkCellCity(int size, CityCell cell) {
  constexpr double kRatio = 0.55;
  const double across = cell.x - cell.y, down = (cell.x + cell.y - size - 1) * kRatio;
  return std::sqrt(across * across + down * down) <= kRatio * size - kRatio - (size - 5) * kRatio * 0.17;
}

Value Miniloc::getCityCellTable(int size) {
  Value plan = Value::table();
  for (int x = 1; x <= size; ++x)
    for (int y = 1; y <= size; ++y)
      if (checkCellCity(size, {x, y})) plan.sub(x).set(y, 0);
  return plan;
}

const std::vector<CityCell>& Miniloc::getSpiralList(int size) {
  static std::map<int, std::vector<CityCell>> spiralTable;
  // Each size is worked out once. Map entries do not move when others are added, so returned
  // references stay valid.
  const auto [found, isNew] = spiralTable.try_emplace(size);
  if (isNew) {
    for (const int number : getSpiral2(1, 1, size, true))
      if (checkCellCity(size, cellOf(size, number))) found->second.push_back(cellOf(size, number));
    std::ranges::reverse(found->second);
  }
  return found->second;
}

std::string Miniloc::getPlaceId(Key city, CityCell cell) {
  return "m_" + std::to_string(cell.x) + "*" + std::to_string(cell.y) + "-" + city.text();
}

const Value& Miniloc::getObj(Key city, CityCell cell) { return main::location->get(getPlaceId(city, cell)); }

const Value& Miniloc::getObjByXY(const Value& city, Point point) {
  return getObj(city["id"], getCityCellXY(city, point));
}

}  // namespace vastel
