#pragma once

#include <array>
#include <optional>
#include <utility>
#include <vector>

#include "base/random.h"
#include "engine/time.h"

namespace vastel {

class Value;

// Plane geometry of the map, of towns and of lines of fire. x grows to the right and y downwards, so angles
// turn clockwise; they are in radians unless a name says degrees.
namespace geometry2 {

struct Point {
  double x = 0, y = 0;
  bool operator==(const Point&) const = default;
};
// Where a record {x, y, …} lies.
Point pointOf(const Value& record);
// a·x + b·y + c = 0
struct Line {
  double a = 0, b = 0, c = 0;
};
// Lies with its centre at x, y.
struct Rectangle {
  double x = 0, y = 0, width = 0, height = 0;
};
using Crossings = std::pair<std::optional<Point>, std::optional<Point>>;

double getDistance(double x1, double y1, double x2, double y2);
// From -π to π: 0 to the right, π/2 down.
double getAngle(double x1, double y1, double x2, double y2);
// The turn of a picture that points up: 0 up, 90 right, 180 down, -90 left.
double getAngleDegrees(double x1, double y1, double x2, double y2);
// The point of a circle at an angle, and the one opposite.
std::pair<Point, Point> getPointOnCircle(double x, double y, double radius, double degrees);
// An offset at a whole distance between two radii, larger ones more likely.
Point getCircleRandomXY(int inner, int outer, Random& random = chance::rules);

Line getLine(Point from, Point to);
Line getEquatLineKoeff(Point through, double degrees);
// Not finite when the lines are parallel.
Point getInterLine(Line one, Line other);
bool checkPointToSegment(Point from, Point to, Point point);  // on the whole line, not only between the ends

// Touching counts as crossing, and so does lying on one line.
bool checkInterTwoSegment(Point p1, Point p2, Point p3, Point p4);
// Whether a segment crosses a side of the rectangle.
bool interSquare(const Rectangle& square, Point from, Point to);
// Up to two points where a segment crosses the sides.
Crossings getSegmentInterRect(Point from, Point to, const Rectangle& rectangle);
Crossings getSegmentInterOctagon(Point from, Point to, const std::array<Point, 8>& octagon);
double getSquarePolygon(const std::vector<Point>& points);
// The area of the smaller piece that a segment cuts off a rectangle: 0 when both crossings lie on one side,
// none when it does not cross the rectangle.
std::optional<double> getCutoffLineToSquare(Point from, Point to, const Rectangle& rectangle);

}  // namespace geometry2

// The time between the last two frames, by which steps of a frame are multiplied on machines that do not hold
// the usual pace. Until it is started every frame counts as one.
namespace deltatime {

inline double delta = 0;      // milliseconds
inline double deltaMult = 1;  // in frames
void start();

}  // namespace deltatime

}  // namespace vastel
