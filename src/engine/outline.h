#pragma once

#include <vector>

#include "engine/display.h"

namespace engine {

// The edge of a shape as a chain of points in pixels, each with the way outwards: half a pixel along it lies
// where the shape has faded out. It keeps its memory between shapes.
class Outline {
 public:
  struct Corner {
    Point at, outwards;  // as long as needed for the edges beside it to move by one pixel
    Point share;         // in shares of the shape's box
  };

  // The edges of a box in the object's units, as the matrix puts them on the screen.
  void setRounded(const Matrix& matrix, const Rect& box, double radius);
  void setPolygon(const Matrix& matrix, const Rect& box, const std::vector<Point>& points, bool isClosed);

  const std::vector<Corner>& corners() const { return corners_; }
  bool isClosed() const { return isClosed_; }
  // Triangles that fill it, as numbers of corners, when it has dents; empty when a fan from the first corner
  // does.
  const std::vector<int>& triangles() const { return triangles_; }

 private:
  void add(const Matrix& matrix, const Rect& box, Point local);
  void face();
  void cutIntoTriangles();
  std::vector<Corner> corners_;
  std::vector<int> triangles_, left_;
  bool isClosed_ = true;
};

}  // namespace engine
