/*
 * Turns a rounded box or a list of points into a chain of pixel corners, each with its way
 * outwards. Either setter refills the chain through add(), and then face() cleans and orients it.
 * A polygon is cut into triangles only after that, since the cutting counts on clockwise corners
 * without duplicates.
 */
#include "engine/outline.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace engine {
namespace {

// Positive when a, b and c run clockwise with y pointing down: (0,0), (1,0), (0,1) gives 1. It is
// twice the triangle's area.
double turn(Point a, Point b, Point c) { return (b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x); }

// The way to the left of an edge, one pixel long; nothing for an edge without length.
Point normal(Point from, Point to) {
  const double x = to.x - from.x, y = to.y - from.y, length = std::hypot(x, y);
  return length > 0 ? Point{y / length, -x / length} : Point{};
}

// Holds for clockwise triangles only; a point on an edge counts as inside.
bool isInside(Point p, Point a, Point b, Point c) {
  return turn(a, b, p) >= 0 && turn(b, c, p) >= 0 && turn(c, a, p) >= 0;
}

}  // namespace

void Outline::add(const Matrix& matrix, const Rect& box, Point local) {
  // A box without width or height would divide by zero, so its share there is 0.
  const Point share{box.width > 0 ? (local.x - box.x) / box.width : 0,
                    box.height > 0 ? (local.y - box.y) / box.height : 0};
  corners_.push_back({matrix(local), {}, share});
}

void Outline::setRounded(const Matrix& matrix, const Rect& box, double radius) {
  corners_.clear();
  isClosed_ = true;
  const double rx = std::min(radius, box.width / 2), ry = std::min(radius, box.height / 2);
  // The root of the determinant is the matrix's mean scale: at double size a radius of 8 makes 16
  // pixels, hence ceil(1.6 * 4) = 7 steps.
  const double pixels = std::max(rx, ry) * std::sqrt(std::abs(matrix.a * matrix.d - matrix.b * matrix.c));
  // As many steps a quarter as keep the chords within an eighth of a pixel of the arc.
  const int steps =
      pixels <= 0.5 ? 0 : std::clamp(static_cast<int>(std::ceil(1.6 * std::sqrt(pixels))), 2, 48);
  for (int quarter = 0; quarter < 4; ++quarter) {
    const bool isRight = quarter == 0 || quarter == 3, isLow = quarter < 2;
    const Point centre{isRight ? box.x + box.width - rx : box.x + rx,
                       isLow ? box.y + box.height - ry : box.y + ry};
    // Both ends of the arc are added. Where the radius is half a side, they meet the next
    // quarter's, and face() drops the double.
    for (int i = 0; i <= steps; ++i) {
      const double angle = (quarter + (steps ? double(i) / steps : 0.5)) * std::numbers::pi / 2;
      const Point out = steps ? Point{std::cos(angle) * rx, std::sin(angle) * ry}
                              : Point{isRight ? rx : -rx, isLow ? ry : -ry};
      add(matrix, box, {centre.x + out.x, centre.y + out.y});
    }
  }
  face();
  // A rounded box has no dents, so a fan fills it.
  triangles_.clear();
}

void Outline::setPolygon(const Matrix& matrix, const Rect& box, const std::vector<Point>& points,
                         bool isClosed) {
  corners_.clear();
  isClosed_ = isClosed;
  for (const Point& point : points) add(matrix, box, point);
  face();
  cutIntoTriangles();
}

// Drops corners that coincide, turns a closed outline clockwise, and finds each corner's way outwards.
void Outline::face() {
  const auto isSame = [](const Corner& a, const Corner& b) {
    return std::abs(a.at.x - b.at.x) + std::abs(a.at.y - b.at.y) < 0.01;
  };
  corners_.erase(std::unique(corners_.begin(), corners_.end(), isSame), corners_.end());
  while (isClosed_ && corners_.size() > 1 && isSame(corners_.front(), corners_.back())) corners_.pop_back();
  const size_t count = corners_.size();
  if (count < 2) return;
  double area = 0;
  for (size_t i = 0; i < count; ++i) area += turn({}, corners_[i].at, corners_[(i + 1) % count].at);
  // A mirroring matrix or the caller's order can make the chain run the other way; normal() would
  // then point inwards.
  if (isClosed_ && area < 0) std::reverse(corners_.begin(), corners_.end());
  for (size_t i = 0; i < count; ++i) {
    // The ends of an open chain have one edge each and take its normal alone.
    const bool isFirst = !isClosed_ && i == 0, isLast = !isClosed_ && i + 1 == count;
    const Point here = corners_[i].at;
    const Point after = isLast ? Point{} : normal(here, corners_[(i + 1) % count].at);
    const Point before = isFirst ? after : normal(corners_[(i + count - 1) % count].at, here);
    const Point both{before.x + (isLast ? before.x : after.x), before.y + (isLast ? before.y : after.y)};
    // At a sharp corner the way is long; beyond four pixels it is cut short.
    const double square = std::max(both.x * both.x + both.y * both.y, 0.25);
    // On a straight run both is 2 long and the way 1. At a right angle, both = (1, -1) gives the
    // way (1, -1), which moves each edge by one pixel.
    corners_[i].outwards = {2 * both.x / square, 2 * both.y / square};
  }
}

// Cuts off one corner after another that no other corner lies in.
void Outline::cutIntoTriangles() {
  triangles_.clear();
  const int count = static_cast<int>(corners_.size());
  const auto at = [this](int i) { return corners_[i].at; };
  bool hasDent = false;
  for (int i = 0; i < count; ++i) hasDent |= turn(at(i), at((i + 1) % count), at((i + 2) % count)) < 0;
  if (!isClosed_ || !hasDent) return;
  left_.resize(count);
  for (int i = 0; i < count; ++i) left_[i] = i;
  // Each cut shortens left_ and resets tries; when corner after corner is refused, the loop gives
  // up instead of circling forever.
  for (size_t i = 0, tries = 0; left_.size() > 2 && tries < left_.size(); ++tries) {
    const size_t n = left_.size();
    const int a = left_[(i + n - 1) % n], b = left_[i % n], c = left_[(i + 1) % n];
    // The corner must bulge outwards, and no other remaining corner may lie in or on its triangle.
    const bool isEar = turn(at(a), at(b), at(c)) > 0 && std::none_of(left_.begin(), left_.end(), [&](int p) {
                         return p != a && p != b && p != c && isInside(at(p), at(a), at(b), at(c));
                       });
    if (!isEar) {
      i = (i + 1) % n;
      continue;
    }
    triangles_.insert(triangles_.end(), {a, b, c});
    left_.erase(left_.begin() + static_cast<ptrdiff_t>(i % n));
    // After the erasure i already stands at the next corner; it only has to wrap at the end.
    i = i % left_.size();
    tries = 0;
  }
}

}  // namespace engine
