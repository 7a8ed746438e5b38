#pragma once

#include "engine/batch.h"
#include "engine/outline.h"

namespace engine {

// Lays shapes as quads into a batch, in the paint that it holds. The renderer dips it anew for each shape.
class Pen {
 public:
  Look look;
  EffectInput input;         // read when the look has an effect
  Rect area;                 // where the picture lies on its texture
  Point scale{1, 1}, shift;  // from the shares of the shape to those of the picture
  Rect filled{0, 0, 1, 1};   // the part of a box outside which nothing would be seen

  void writeInto(Batch& batch) { batch_ = &batch; }
  // The colour or gradient of a fill, weakened by an alpha. Without cover it only adds its light.
  void setColours(const Fill& fill, double alpha, bool isCovering);

  void drawBox(const Matrix& matrix, Rect box);
  // One quad of a box on which the picture lies as a whole; the part may reach beyond it.
  void drawPart(const Matrix& matrix, const Rect& box, const Rect& part, double strength = 1);
  void drawInside(const Outline& outline);
  void drawEdge(const Outline& outline, double width);  // in pixels

 private:
  Corner corner(Point at, Point share, double strength) const;
  std::array<uint8_t, 4> tintAt(Point share, double strength) const;
  void add(const Quad& quad) { batch_->add(look, quad, look.effect ? &input : nullptr); }

  Batch* batch_ = nullptr;
  std::array<Colour, 2> ends_;  // of the gradient, premultiplied
  Direction direction_ = Direction::down;
  std::array<uint8_t, 4> tint_{};  // without a gradient
  bool isEven_ = true;
};

}  // namespace engine
