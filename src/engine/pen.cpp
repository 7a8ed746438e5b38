/*
 * Turns boxes and outlines into quads whose corners carry a pixel position, a texture position and
 * a premultiplied tint. setColours() has to come before the drawing calls, because every corner
 * takes its tint from what it stored. Outlines get soft edges from narrow bands of quads whose
 * tint fades to nothing.
 */
#include "engine/pen.h"

#include <algorithm>

namespace engine {
namespace {

uint8_t byteOf(double share) { return static_cast<uint8_t>(std::clamp(share, 0.0, 1.0) * 255 + 0.5); }

Colour premultiplied(const Colour& colour, const Colour& tint, double alpha) {
  const double a = colour.alpha * tint.alpha * alpha;
  return {colour.red * tint.red * a, colour.green * tint.green * a, colour.blue * tint.blue * a, a};
}

}  // namespace

void Pen::setColours(const Fill& fill, double alpha, bool isCovering) {
  isEven_ = !fill.hasGradient();
  direction_ = fill.gradientDirection();
  for (size_t i = 0; i < 2; ++i) {
    // Without a gradient both ends are alike, and tint_ below serves every corner at full
    // strength.
    ends_[i] = premultiplied(isEven_ ? Colour{} : fill.gradient()[i], fill.colour, alpha);
    // With premultiplied colours, an alpha of 0 leaves what lies beneath undimmed under the normal
    // mode, so the colour is only added.
    if (!isCovering) ends_[i].alpha = 0;
  }
  const Colour& colour = ends_[0];
  tint_ = {byteOf(colour.red), byteOf(colour.green), byteOf(colour.blue), byteOf(colour.alpha)};
}

std::array<uint8_t, 4> Pen::tintAt(Point share, double strength) const {
  if (isEven_ && strength == 1) return tint_;
  // The order must match the values of the direction, which serves as the index.
  const double ways[] = {1 - share.y, share.y, 1 - share.x, share.x};  // up, down, left, right
  const double way = ways[static_cast<size_t>(direction_)];
  // Strength scales colour and alpha together, as premultiplied colours need when they fade.
  const auto mix = [&](double from, double to) { return byteOf((from + (to - from) * way) * strength); };
  return {mix(ends_[0].red, ends_[1].red), mix(ends_[0].green, ends_[1].green),
          mix(ends_[0].blue, ends_[1].blue), mix(ends_[0].alpha, ends_[1].alpha)};
}

Corner Pen::corner(Point at, Point share, double strength) const {
  // The picture is scaled about its middle and then shifted: share 0.75 at scale 2 without a shift
  // gives 1, the far side of area.
  const double u = (share.x - 0.5) * scale.x + 0.5 + shift.x, v = (share.y - 0.5) * scale.y + 0.5 + shift.y;
  return {float(at.x), float(at.y), float(area.x + u * area.width), float(area.y + v * area.height),
          tintAt(share, strength)};
}

void Pen::drawPart(const Matrix& matrix, const Rect& box, const Rect& part, double strength) {
  // Shares count against the whole box, so a part shows its piece of the picture instead of
  // squeezing all of it in. For a box at 10, 100 wide, a part at 35, 50 wide, runs from 0.25 to
  // 0.75.
  const double left = (part.x - box.x) / box.width, right = left + part.width / box.width;
  const double top = (part.y - box.y) / box.height, low = top + part.height / box.height;
  const double farX = part.x + part.width, farY = part.y + part.height;
  add({corner(matrix({part.x, part.y}), {left, top}, strength),
       corner(matrix({farX, part.y}), {right, top}, strength),
       corner(matrix({farX, farY}), {right, low}, strength),
       corner(matrix({part.x, farY}), {left, low}, strength)});
}

void Pen::drawBox(const Matrix& matrix, Rect box) {
  const double wide = box.width * matrix.scaleX(), high = box.height * matrix.scaleY();
  // This also keeps the divisions by size here and in drawPart() away from zero.
  if (wide <= 0 || high <= 0) return;
  // A line thinner than a pixel is drawn a pixel wide and that much fainter, or it would come and go.
  const double shareX = std::min(wide, 1.0), shareY = std::min(high, 1.0);
  // The box grows about its middle, so the shift must use the old width. A box 1 unit and a
  // quarter pixel wide becomes 4 units wide and moves 1.5 to the left.
  box.x -= box.width * (1 / shareX - 1) / 2;
  box.y -= box.height * (1 / shareY - 1) / 2;
  box.width /= shareX;
  box.height /= shareY;
  drawPart(matrix, box,
           {box.x + filled.x * box.width, box.y + filled.y * box.height, filled.width * box.width,
            filled.height * box.height},
           shareX * shareY);
}

// All up to half a pixel before the edge, then a band a pixel wide in which it fades out.
void Pen::drawInside(const Outline& outline) {
  const auto& corners = outline.corners();
  const int count = static_cast<int>(corners.size());
  if (count < 3 || !outline.isClosed()) return;
  const auto at = [&](int i, double out, double strength) {
    const Outline::Corner& c = corners[i % count];
    return corner({c.at.x + c.outwards.x * out, c.at.y + c.outwards.y * out}, c.share, strength);
  };
  const auto inner = [&](int i) { return at(i, -0.5, 1); };
  const auto outer = [&](int i) { return at(i, 0.5, 0); };
  const std::vector<int>& triangles = outline.triangles();
  // The third corner is repeated because add() takes quads; the second triangle then has no area.
  for (size_t i = 0; i < triangles.size(); i += 3)
    add({inner(triangles[i]), inner(triangles[i + 1]), inner(triangles[i + 2]), inner(triangles[i + 2])});
  // Each quad holds two triangles of the fan. With five corners they are 0, 1, 2, 3 and 0, 3, 4,
  // 4, the last one repeated to fill up.
  for (int i = 1; triangles.empty() && i + 1 < count; i += 2)
    add({inner(0), inner(i), inner(i + 1), inner(std::min(i + 2, count - 1))});
  // At the last edge i + 1 equals count, which at() wraps to the first corner.
  for (int i = 0; i < count; ++i) add({inner(i), outer(i), outer(i + 1), inner(i + 1)});
}

void Pen::drawEdge(const Outline& outline, double width) {
  const auto& corners = outline.corners();
  const int count = static_cast<int>(corners.size()), edges = outline.isClosed() ? count : count - 1;
  // A line below one pixel keeps a pixel's width and is drawn fainter instead: width 0.25 gives
  // strength 0.25.
  const double strength = std::min(width, 1.0), half = std::max(width, 1.0) / 2;
  const auto at = [&](int i, double out, double shown) {
    const Outline::Corner& c = corners[i % count];
    return corner({c.at.x + c.outwards.x * out, c.at.y + c.outwards.y * out}, c.share, shown);
  };
  struct Band {
    double from, to, shownFrom, shownTo;
  };
  // Width 3 fades in from -2 to -1, is full up to 1 and fades out by 2. At width 1 or less the
  // middle band has no extent.
  const Band bands[] = {{-half - 0.5, -half + 0.5, 0, strength},
                        {-half + 0.5, half - 0.5, strength, strength},
                        {half - 0.5, half + 0.5, strength, 0}};
  for (int i = 0; i < edges; ++i)
    for (const Band& band : bands)
      add({at(i, band.from, band.shownFrom), at(i, band.to, band.shownTo), at(i + 1, band.to, band.shownTo),
           at(i + 1, band.from, band.shownFrom)});
}

}  // namespace engine
