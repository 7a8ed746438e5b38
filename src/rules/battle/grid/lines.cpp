/*
 * Finds which squares a line between two centres touches and how deeply it cuts them. getTouches
 * reduces the line to its offset and has measureTouches test the box between the ends once for
 * each offset. The stored results outlive changes of terrain, since none enters them; crossesFence
 * compares a touch with a terrain afterwards.
 */
#include "rules/battle/grid/lines.h"

#include <algorithm>
#include <cmath>
#include <unordered_map>

namespace vastel::battle {

namespace {

using geometry2::Point;
using geometry2::Rectangle;

constexpr double kTouchedSquare = 0.99;  // so that a diagonal passes between the cells at its corners
constexpr double kUnitSquare = 0.82;

// Measured in these parts of a cell every corner is a whole number, so a line through one meets it exactly.
constexpr double kScale = 200;

Point scaled(Spot spot) { return {spot.x * kScale, spot.y * kScale}; }
Rectangle scaled(const Rectangle& r) {
  return {std::round(r.x * kScale), std::round(r.y * kScale), std::round(r.width * kScale),
          std::round(r.height * kScale)};
}

Rectangle squareAt(Spot spot, double size) { return {double(spot.x), double(spot.y), size, size}; }

uint8_t bitOf(Side side) { return static_cast<uint8_t>(1 << static_cast<int>(side)); }

Touch measureTouch(Spot end, Spot square) {
  const Spot start{0, 0};
  Touch touch{square, getCutoff(start, end, squareAt(square, kUnitSquare)) > 0,
              getCutoff(start, end, squareAt(square, 1)) > kGraze};
  for (const Side side : {Side::top, Side::right, Side::down, Side::left})
    if (getCutoff(start, end, getStrip(square, side)) > 0) touch.sides |= bitOf(side);
  return touch;
}

std::vector<Touch> measureTouches(Spot end) {
  std::vector<Touch> touches;
  if (end == Spot{0, 0}) return touches;
  // For an end at (1, 1) only (0, 0) and (1, 1) are touched: the nearest corner of the shrunken
  // square at (1, 0) is (0.505, 0.495), just off the line.
  for (int across = 0; across <= std::abs(end.x); ++across)
    for (int down = 0; down <= std::abs(end.y); ++down) {
      const Spot square{end.x < 0 ? -across : across, end.y < 0 ? -down : down};
      if (geometry2::interSquare(scaled(squareAt(square, kTouchedSquare)), {}, scaled(end)))
        touches.push_back(measureTouch(end, square));
    }
  return touches;
}

}  // namespace

bool Touch::crossesFence(const Terrain& terrain) const {
  return std::any_of(terrain.partId.begin(), terrain.partId.end(),
                     [this](Side side) { return sides & bitOf(side); });
}

const std::vector<Touch>& getTouches(Spot from, Spot to) {
  static std::unordered_map<int, std::vector<Touch>> measured;
  const Spot end{to.x - from.x, to.y - from.y};
  // Keys stay distinct while end.y lies between -0x8000 and 0x7FFF. References into an
  // unordered_map survive later insertions, so callers may hold on to a list.
  const auto [known, isNew] = measured.try_emplace(end.x * 0x10000 + end.y);
  if (isNew) known->second = measureTouches(end);
  return known->second;
}

double getCutoff(Spot from, Spot to, const Rectangle& rectangle) {
  // Both lengths are scaled, so the area shrinks back by the square of kScale. A line that misses
  // counts as 0.
  return geometry2::getCutoffLineToSquare(scaled(from), scaled(to), scaled(rectangle)).value_or(0) /
         (kScale * kScale);
}

Rectangle getStrip(Spot square, Side side) {
  // In the order of Side, with y growing downwards. The right strip of (3, 2) spans x from 3.25 to
  // 3.5, clear of the centre, so fences in the line's first and last squares can be crossed too.
  constexpr Rectangle kStrips[] = {
      {0, -0.375, 1, 0.25}, {0.375, 0, 0.25, 1}, {0, 0.375, 1, 0.25}, {-0.375, 0, 0.25, 1}};
  const Rectangle& strip = kStrips[static_cast<int>(side)];
  return {square.x + strip.x, square.y + strip.y, strip.width, strip.height};
}

}  // namespace vastel::battle
