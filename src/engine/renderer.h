#pragma once

#include "engine/painter.h"
#include "engine/pen.h"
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
  void upload(Picture& picture) { pictures_.spot(picture); }
  void uploadAllSizes(Picture& picture) { pictures_.bringAllSizes(picture); }

  // Whether a cover has lain on the root's other children for a second, and nothing has changed since in it
  // or before it.
  bool isResting(Group& root, const Matrix& toTarget, const Target& target, const Group* cover);

  // Whether something was drawn stretched while its size changes, and gets its own pixels in the next frame.
  bool isUnsettled() const { return isUnsettled_; }
  int objects() const { return objects_; }  // seen in the last walk
  int draws() const { return static_cast<int>(last_.draws().size()); }
  int uploads() const { return uploads_; }  // pictures only: letters wait for the size they are shown at

 private:
  // Whatever lies on the graphics card and changed since the beginning.
  int changes() const { return pictures_.uploads() + pictures_.kept() + redrawings_; }
  // What a group hands down to its children.
  struct Around {
    Matrix matrix;  // from the children's units to the target's pixels
    double alpha = 1;
    const Clip* clip = nullptr;
    Rect visible;
    int masks = 0;
    std::array<Mask, kMasks> mask{};
  };

  // Gathers what a group contains; the matrix leads from the group's own units to the target's pixels.
  void walk(Group& group, const Matrix& matrix, const Target& target, Batch& batch);
  void drawOn(const Canvas& canvas, Group& root, const Matrix& toCanvas);
  void drawObject(Display& object, const Around& around);
  void drawAlone(Display& object, const Matrix& matrix, const Around& around, double alpha);
  void drawGroup(Group& group, const Matrix& matrix, const Around& around, double alpha);
  bool findOutline(const Shape& shape, const Matrix& matrix, const Rect& box);
  // False when the picture is none, and is drawn as any other.
  bool drawPhoto(Image& image, const Matrix& matrix, const Around& around, double alpha);
  void drawShape(Shape& shape, const Matrix& matrix, const Around& around, double alpha);
  void drawText(Text& text, const Matrix& matrix, const Around& around, double alpha);
  void drawSnapshot(Snapshot& snapshot, const Matrix& matrix, const Around& around, double alpha);
  void addMask(const Display& object, const Matrix& matrix, Around& inner);

  struct Shot;
  struct Lettering;
  Lettering& lettering(Text& text, double scale);

  // Fills the pen for what comes next: a picture of that many pixels, tinted and under the fill's effect.
  void dip(const Fill& fill, Blend blend, const Around& around, double alpha, const Spot& spot,
           Point pixels = {1, 1});
  void dipFor(Shape& shape, const Matrix& matrix, const Around& around, double alpha);

  Painter painter_;
  PictureStore pictures_;
  Pen pen_;
  Outline outline_;
  Batch now_, last_;
  Batch front_, lastFront_;  // of a cover and what lies before it
  const Group* cover_ = nullptr;
  double coveredSince_ = 0;
  Batch* batch_ = &now_;
  int objects_ = 0, uploads_ = 0;
  int redrawings_ = 0;  // of snapshots
  int shownChanges_ = 0;
  bool isUnsettled_ = false, isExact_ = false;
};

}  // namespace engine
