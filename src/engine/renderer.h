#pragma once

#include "engine/outline.h"
#include "engine/painter.h"
#include "engine/picture_store.h"

namespace engine {

// Walks a display tree once and gathers its quads; what is hidden, outside the target or outside a
// container's window is passed over with all that it contains.
class Renderer {
 public:
  // Paints what a group contains and answers true, or false when that would give the same picture as the last
  // time.
  bool draw(Group& root, const Matrix& toTarget, const Target& target, bool isForced);
  // Paints it once on a canvas.
  void drawOnce(Group& root, const Matrix& toCanvas, const Canvas& canvas);

  // Whether something was drawn stretched while its size changes, and gets its own pixels in the next frame.
  bool isUnsettled() const { return isUnsettled_; }
  int objects() const { return objects_; }  // seen in the last walk
  int draws() const { return static_cast<int>(last_.draws().size()); }
  int uploads() const { return uploads_; }

 private:
  // What a group hands down to its children.
  struct Around {
    Matrix matrix;  // from the children's units to the target's pixels
    double alpha = 1;
    const Clip* clip = nullptr;
    Rect visible;
    int masks = 0;
    std::array<Mask, kMasks> mask{};
  };
  // What a shape is painted with, worked out once for all its corners.
  struct Brush {
    Look look;
    EffectInput input;
    Rect area;                   // of the picture on its texture
    Point scale{1, 1}, shift;    // from the shares of the shape to those of the picture
    std::array<Colour, 2> ends;  // of the gradient, or twice the colour; premultiplied
    Direction direction = Direction::down;

    Corner corner(Point at, Point share, double strength = 1) const;
  };

  // Gathers what a group contains; the matrix leads from the group's own units to the target's pixels.
  void walk(Group& group, const Matrix& matrix, const Target& target, Batch& batch);
  void drawObject(Display& object, const Around& around);
  void drawAlone(Display& object, const Matrix& matrix, const Around& around, double alpha);
  void drawGroup(Group& group, const Matrix& matrix, const Around& around, double alpha);
  void drawShape(Shape& shape, const Matrix& matrix, const Around& around, double alpha);
  void drawText(Text& text, const Matrix& matrix, const Around& around, double alpha);
  void drawSnapshot(Snapshot& snapshot, const Matrix& matrix, const Around& around, double alpha);
  void addMask(const Display& object, const Matrix& matrix, Around& inner);

  Brush brush(const Fill& fill, Blend blend, const Around& around, double alpha, const Spot& spot,
              Point pictureSize);
  struct Shot;
  struct Lettering;
  Lettering& lettering(Text& text, double scale);
  Brush fillBrush(Shape& shape, const Matrix& matrix, const Around& around, double alpha);
  void drawPart(const Brush& brush, const Matrix& matrix, const Rect& box, const Rect& part,
                double strength = 1);
  void drawBox(const Brush& brush, const Matrix& matrix, Rect box);
  void drawOutline(const Brush& brush);
  void drawStroke(const Brush& brush, double width);
  void add(const Brush& brush, const Quad& quad) {
    batch_->add(brush.look, quad, brush.look.effect ? &brush.input : nullptr);
  }

  Painter painter_;
  PictureStore pictures_;
  Outline outline_;
  Batch now_, last_;
  Batch* batch_ = &now_;
  int objects_ = 0, uploads_ = 0;
  bool isRedrawn_ = false;  // a snapshot changed
  bool isUnsettled_ = false, isExact_ = false;
};

}  // namespace engine
