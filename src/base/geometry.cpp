/*
 * Plane geometry for segments, rectangles and octagons, with y growing downwards, and the
 * measuring of frame times. crossSides first tests a segment against a side by cross products and
 * only then crosses the two as lines a*x + b*y + c = 0, because lines also meet outside their
 * segments. getCutoffLineToSquare builds on the two points found that way. deltatime::start stands
 * apart and refreshes the shared delta and deltaMult.
 */
#include "base/geometry.h"

#include <cmath>
#include <numbers>

#include "base/helpers.h"

namespace vastel {

namespace geometry2 {

namespace {

constexpr double kPi = std::numbers::pi;

double cross(Point u, Point v) { return u.x * v.y - u.y * v.x; }
Point operator-(Point one, Point other) { return {one.x - other.x, one.y - other.y}; }

// Clockwise from the top left, so that side n runs from corner n to the next.
std::array<Point, 4> cornersOf(const Rectangle& r) {
  const double left = r.x - r.width / 2, top = r.y - r.height / 2;
  return {{{left, top}, {left + r.width, top}, {left + r.width, top + r.height}, {left, top + r.height}}};
}

template <size_t N>
Crossings crossSides(Point from, Point to, const std::array<Point, N>& corners) {
  std::vector<Point> found;
  for (size_t side = 0; side < N; ++side) {
    const Point start = corners[side], end = corners[(side + 1) % N];
    if (!checkInterTwoSegment(from, to, start, end)) continue;
    const Point point = getInterLine(getLine(from, to), getLine(start, end));
    // A side that the segment runs along has no one crossing; its neighbours have.
    if (std::isfinite(point.x) && std::isfinite(point.y)) found.push_back(point);
  }
  // A segment through a corner crosses two sides in one point.
  while (found.size() > 2) {
    // Rounding can make the two results for one corner differ slightly; then no twin is found and
    // the last point goes, so the loop still ends.
    auto twin = found.end();
    for (auto point = found.begin(); twin == found.end() && point != found.end(); ++point)
      twin = std::find(point + 1, found.end(), *point);
    found.erase(twin == found.end() ? twin - 1 : twin);
  }
  Crossings result;
  if (!found.empty()) result.first = found[0];
  if (found.size() > 1) result.second = found[1];
  return result;
}

// Puts crossings and corners on one grid of four decimals, because checkPointToSegment compares
// with exactly zero.
Point rounded(Point point) {
  return {math2::round(point.x * 10000) * 0.0001, math2::round(point.y * 10000) * 0.0001};
}

}  // namespace

Point pointOf(const Value& record) { return {record["x"].number(), record["y"].number()}; }

double getDistance(double x1, double y1, double x2, double y2) { return std::hypot(x2 - x1, y2 - y1); }

double getAngle(double x1, double y1, double x2, double y2) {
  return x1 == x2 && y1 == y2 ? kPi / 2 : std::atan2(y2 - y1, x2 - x1);
}

double getAngleDegrees(double x1, double y1, double x2, double y2) {
  // Turned by 90 so that 0 points up and 90 to the right; left comes out as 270 and wraps to -90.
  // Equal points give 180.
  const double degrees = getAngle(x1, y1, x2, y2) * 180 / kPi + 90;
  return degrees > 180 ? degrees - 360 : degrees;
}

std::pair<Point, Point> getPointOnCircle(double x, double y, double radius, double degrees) {
  const double dx = radius * std::cos(degrees * kPi / 180), dy = radius * std::sin(degrees * kPi / 180);
  return {{x + dx, y + dy}, {x - dx, y - dy}};
}

Point getCircleRandomXY(int inner, int outer, Random& random) {
  const double angle = 2 * kPi * static_cast<double>(random.draw(0, 100)) / 100;
  const int64_t steps = outer - inner;
  // Two draws are added and a sum beyond outer is folded back, which favours larger radii: from 2
  // to 5, draws of 3 and 2 make 7, folded to 3.
  const int64_t sum = inner + random.draw(0, steps) + random.draw(0, steps);
  const auto radius = static_cast<double>(sum <= outer ? sum : 2 * outer - sum);
  return {radius * std::cos(angle), radius * std::sin(angle)};
}

Line getLine(Point from, Point to) {
  const Point way = to - from;
  return {way.y, -way.x, -from.x * way.y + from.y * way.x};
}

Line getEquatLineKoeff(Point through, double degrees) {
  const double slope = std::tan(degrees * kPi / 180);
  return {slope, -1, through.y - slope * through.x};
}

Point getInterLine(Line one, Line other) {
  const double divisor = one.a * other.b - other.a * one.b;
  // Parallel lines make the divisor 0 and the result infinite or not a number, which crossSides
  // relies on to drop such a side.
  return {(other.c * one.b - one.c * other.b) / divisor, (other.a * one.c - one.a * other.c) / divisor};
}

bool checkPointToSegment(Point from, Point to, Point point) {
  const Line line = getLine(from, to);
  // Tests the whole line through both ends: (9, 0) passes for (0, 0) to (2, 0).
  return line.a * point.x + line.b * point.y + line.c == 0;
}

bool checkInterTwoSegment(Point p1, Point p2, Point p3, Point p4) {
  // The ends of one segment must not lie on the same side of the other, both ways round; a product
  // of 0 passes, so touching is enough.
  return cross(p4 - p3, p1 - p3) * cross(p4 - p3, p2 - p3) <= 0 &&
         cross(p2 - p1, p3 - p1) * cross(p2 - p1, p4 - p1) <= 0;
}

bool interSquare(const Rectangle& square, Point from, Point to) {
  const std::array<Point, 4> corners = cornersOf(square);
  for (size_t side = 0; side < 4; ++side)
    if (checkInterTwoSegment(from, to, corners[side], corners[(side + 1) % 4])) return true;
  return false;
}

Crossings getSegmentInterRect(Point from, Point to, const Rectangle& rectangle) {
  return crossSides(from, to, cornersOf(rectangle));
}
Crossings getSegmentInterOctagon(Point from, Point to, const std::array<Point, 8>& octagon) {
  return crossSides(from, to, octagon);
}

double getSquarePolygon(const std::vector<Point>& points) {
  double sum = 0;
  // The corners (0, 0), (2, 0), (2, 2), (0, 2) add up to 8, so the area is 4; the direction
  // changes only the sign.
  for (size_t at = 0; at < points.size(); ++at) sum += cross(points[at], points[(at + 1) % points.size()]);
  return std::abs(sum) / 2;
}

// Answers the smaller of the two parts, or nothing without two crossings. In a 4 by 4 rectangle
// with its top left at (0, 0), a segment from (2, -1) to (5, 2) crosses at (3, 0) and (4, 1). The
// walk gathers (3, 0), (4, 0), (4, 4), the last corner gives way to (4, 1), and the area is 0.5.
std::optional<double> getCutoffLineToSquare(Point from, Point to, const Rectangle& rectangle) {
  const auto [first, second] = getSegmentInterRect(from, to, rectangle);
  if (!first || !second) return {};
  const Point start = rounded(*first), end = rounded(*second);
  std::array<Point, 4> corners = cornersOf(rectangle);
  for (Point& corner : corners) corner = rounded(corner);

  // Clockwise from the side of the first crossing to that of the second.
  std::vector<Point> piece{start};
  for (size_t side = 0; side < 4; ++side) {
    const Point from = corners[side], to = corners[(side + 1) % 4];
    const bool isCollected = piece.size() > 1 || checkPointToSegment(from, to, start);
    if (isCollected) piece.push_back(to);
    if (checkPointToSegment(from, to, end)) break;
  }
  // Both crossings lie on one side, so nothing is cut off.
  if (piece.size() < 3) return 0;
  piece.back() = end;
  const double area = getSquarePolygon(piece);
  return std::min(area, rectangle.width * rectangle.height - area);
}

}  // namespace geometry2

void deltatime::start() {
  static engine::Timer measuring;
  // Cancelling first leaves one timer running when start is called again. deltaMult is 1 for a
  // frame that takes exactly kFrameTime.
  measuring.cancel();
  measuring = engine::everyFrame([last = engine::now()]() mutable {
    delta = engine::now() - last;
    deltaMult = delta / engine::kFrameTime;
    last = engine::now();
  });
}

}  // namespace vastel
