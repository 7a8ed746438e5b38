#include "engine/renderer.h"

#include <algorithm>
#include <cmath>

namespace engine {
namespace {

// Objects may reach beyond their measured bounds by strokes and soft edges.
constexpr double kMargin = 8;

Rect grown(const Rect& area, double by) {
  return {area.x - by, area.y - by, area.width + 2 * by, area.height + 2 * by};
}

uint8_t byteOf(double share) { return static_cast<uint8_t>(std::clamp(share, 0.0, 1.0) * 255 + 0.5); }

Colour premultiplied(const Colour& colour, const Colour& tint, double alpha) {
  const double a = colour.alpha * tint.alpha * alpha;
  return {colour.red * tint.red * a, colour.green * tint.green * a, colour.blue * tint.blue * a, a};
}

const Ref<Picture>& whitePicture() {
  static const Ref<Picture> white = make<Picture>(4, 4, std::vector<uint8_t>(64, 255));
  return white;
}

double lengthOf(double x, double y) { return std::sqrt(x * x + y * y); }
bool isTurned(const Matrix& matrix) {
  return (matrix.b != 0 || matrix.c != 0) && (matrix.a != 0 || matrix.d != 0);
}

std::array<float, 4> floats(const Rect& area) {
  return {float(area.x), float(area.y), float(area.width), float(area.height)};
}

}  // namespace

// ---- Brushes

Corner Renderer::Brush::corner(Point at, Point share, double strength) const {
  const double u = (share.x - 0.5) * scale.x + 0.5 + shift.x, v = (share.y - 0.5) * scale.y + 0.5 + shift.y;
  Corner corner{
      float(at.x), float(at.y), float(area.x + u * area.width), float(area.y + v * area.height), {}};
  const double ways[] = {1 - share.y, share.y, 1 - share.x, share.x};  // up, down, left, right
  const double way = ways[static_cast<size_t>(direction)];
  const auto mix = [&](double from, double to) { return byteOf((from + (to - from) * way) * strength); };
  corner.tint = {mix(ends[0].red, ends[1].red), mix(ends[0].green, ends[1].green),
                 mix(ends[0].blue, ends[1].blue), mix(ends[0].alpha, ends[1].alpha)};
  return corner;
}

Renderer::Brush Renderer::brush(const Fill& fill, Blend blend, const Around& around, double alpha,
                                const Spot& spot, Point pictureSize) {
  Brush brush;
  brush.look = {nullptr, spot.texture, nullptr, blend, around.masks, around.mask};
  brush.area = spot.area;
  const std::array<Colour, 2> ends =
      fill.hasGradient() ? fill.gradient() : std::array<Colour, 2>{Colour{}, Colour{}};
  for (size_t i = 0; i < 2; ++i) brush.ends[i] = premultiplied(ends[i], fill.colour, alpha);
  brush.direction = fill.gradientDirection();
  brush.scale = {fill.scaleX != 0 ? 1 / fill.scaleX : 1, fill.scaleY != 0 ? 1 / fill.scaleY : 1};
  brush.shift = {fill.x, fill.y};

  const Effect* effect = fill.effect();
  if (effect && painter_.canPaint(effect->info(), around.masks)) {
    Picture& second = fill.second() ? *fill.second() : *whitePicture();
    const Spot other = pictures_.spot(second);
    brush.look.effect = &effect->info();
    brush.look.second = other.texture;
    brush.input = {floats(spot.area),
                   floats(other.area),
                   {float(1 / pictureSize.x), float(1 / pictureSize.y), 1.0f / float(second.width()),
                    1.0f / float(second.height())},
                   effect->values()};
    brush.area = {0, 0, 1, 1};
  }
  // Adding is painting without covering, so that both kinds are drawn in one go.
  if (blend == Blend::add && (!brush.look.effect || brush.look.effect->isTinted)) {
    brush.look.blend = Blend::normal;
    brush.ends[0].alpha = brush.ends[1].alpha = 0;
  }
  return brush;
}

Renderer::Brush Renderer::fillBrush(Shape& shape, const Around& around, double alpha) {
  const Fill& fill = shape.fill;
  Picture& picture = fill.picture() ? *fill.picture() : *whitePicture();
  const Point size{double(picture.width()), double(picture.height())};
  const bool isRepeated =
      std::abs(fill.x) > 0 || std::abs(fill.y) > 0 || std::abs(fill.scaleX) < 1 || std::abs(fill.scaleY) < 1;
  Spot spot = pictures_.spot(picture, isRepeated && fill.picture());
  if (shape.kind() != Kind::image) return brush(fill, shape.blend, around, alpha, spot, size);
  const auto& image = static_cast<const Image&>(shape);
  if (!image.sheet()) return brush(fill, shape.blend, around, alpha, spot, size);
  const PixelRect& frame = image.sheet()->frame(image.frame());
  const double x = spot.area.width / size.x, y = spot.area.height / size.y;
  spot.area = {spot.area.x + frame.x * x, spot.area.y + frame.y * y, frame.width * x, frame.height * y};
  return brush(fill, shape.blend, around, alpha, spot, {frame.width, frame.height});
}

// ---- Shapes

void Renderer::drawBox(const Brush& brush, const Matrix& matrix, Rect box) {
  const double wide = box.width * lengthOf(matrix.a, matrix.b),
               high = box.height * lengthOf(matrix.c, matrix.d);
  // A line thinner than a pixel is drawn a pixel wide and that much fainter, or it would come and go.
  double strength = 1;
  if (wide < 1 && wide > 0) {
    box.x -= box.width * (1 / wide - 1) / 2;
    box.width /= wide;
    strength *= wide;
  }
  if (high < 1 && high > 0) {
    box.y -= box.height * (1 / high - 1) / 2;
    box.height /= high;
    strength *= high;
  }
  const Point corner = matrix({box.x, box.y});
  const Point right{matrix.a * box.width, matrix.b * box.width},
      down{matrix.c * box.height, matrix.d * box.height};
  add(brush, {brush.corner(corner, {0, 0}, strength),
              brush.corner({corner.x + right.x, corner.y + right.y}, {1, 0}, strength),
              brush.corner({corner.x + right.x + down.x, corner.y + right.y + down.y}, {1, 1}, strength),
              brush.corner({corner.x + down.x, corner.y + down.y}, {0, 1}, strength)});
}

// The inside up to half a pixel before the edge, then a band a pixel wide in which it fades out.
void Renderer::drawOutline(const Brush& brush) {
  const auto& corners = outline_.corners();
  const int count = static_cast<int>(corners.size());
  if (count < 3 || !outline_.isClosed()) return;
  const auto inner = [&](int i) {
    const Outline::Corner& c = corners[i % count];
    return brush.corner({c.at.x - c.outwards.x / 2, c.at.y - c.outwards.y / 2}, c.share);
  };
  const auto outer = [&](int i) {
    const Outline::Corner& c = corners[i % count];
    return brush.corner({c.at.x + c.outwards.x / 2, c.at.y + c.outwards.y / 2}, c.share, 0);
  };
  const std::vector<int>& triangles = outline_.triangles();
  for (size_t i = 0; i < triangles.size(); i += 3)
    add(brush,
        {inner(triangles[i]), inner(triangles[i + 1]), inner(triangles[i + 2]), inner(triangles[i + 2])});
  for (int i = 1; triangles.empty() && i + 1 < count; i += 2)
    add(brush, {inner(0), inner(i), inner(i + 1), inner(std::min(i + 2, count - 1))});
  for (int i = 0; i < count; ++i) add(brush, {inner(i), outer(i), outer(i + 1), inner(i + 1)});
}

void Renderer::drawStroke(const Brush& brush, double width) {
  const auto& corners = outline_.corners();
  const int count = static_cast<int>(corners.size()), edges = outline_.isClosed() ? count : count - 1;
  const double strength = std::min(width, 1.0), half = std::max(width, 1.0) / 2;
  const auto corner = [&](int i, double out, double shown) {
    const Outline::Corner& c = corners[i % count];
    return brush.corner({c.at.x + c.outwards.x * out, c.at.y + c.outwards.y * out}, c.share, shown);
  };
  struct Band {
    double from, to, shownFrom, shownTo;
  };
  const Band bands[] = {{-half - 0.5, -half + 0.5, 0, strength},
                        {-half + 0.5, half - 0.5, strength, strength},
                        {half - 0.5, half + 0.5, strength, 0}};
  for (int i = 0; i < edges; ++i)
    for (const Band& band : bands)
      add(brush, {corner(i, band.from, band.shownFrom), corner(i, band.to, band.shownTo),
                  corner(i + 1, band.to, band.shownTo), corner(i + 1, band.from, band.shownFrom)});
}

void Renderer::drawShape(Shape& shape, const Matrix& matrix, const Around& around, double alpha) {
  const Rect box = shape.localBounds();
  const double stroke = shape.strokeWidth;
  bool hasEdge = stroke > 0;
  if (shape.kind() == Kind::polygon) {
    const auto& polygon = static_cast<const Polygon&>(shape);
    const Point middle{box.x + box.width / 2, box.y + box.height / 2};
    outline_.setPolygon(matrix.shifted(middle), {-box.width / 2, -box.height / 2, box.width, box.height},
                        polygon.points(), polygon.isClosed());
    hasEdge = true;
  } else {
    const double radius = shape.kind() == Kind::rectangle ? static_cast<const Rectangle&>(shape).radius()
                          : shape.kind() == Kind::circle  ? std::max(box.width, box.height)
                                                          : 0;
    hasEdge |= radius > 0 || (isTurned(matrix) && shape.kind() == Kind::rectangle);
    if (hasEdge) outline_.setRounded(matrix, box, radius);
  }
  if (!hasEdge) return drawBox(fillBrush(shape, around, alpha), matrix, box);
  drawOutline(fillBrush(shape, around, alpha));
  if (stroke <= 0) return;
  Fill line;
  line.colour = shape.strokeColour;
  const Spot white = pictures_.spot(*whitePicture());
  drawStroke(brush(line, shape.blend, around, alpha, white, {4, 4}),
             stroke * std::sqrt(std::abs(matrix.a * matrix.d - matrix.b * matrix.c)));
}

// ---- Groups

void Renderer::addMask(const Display& object, const Matrix& matrix, Around& inner) {
  Picture& picture = *object.mask();
  const double width = picture.width() * std::abs(object.maskScaleX),
               height = picture.height() * std::abs(object.maskScaleY);
  if (width <= 0 || height <= 0) return;
  const Matrix toShares =
      Matrix{1 / width, 0, 0, 1 / height, 0.5 - object.maskX / width, 0.5 - object.maskY / height} *
      matrix.inverse();
  // Of more masks than fit, the outermost gives way.
  if (inner.masks == kMasks) std::rotate(inner.mask.begin(), inner.mask.begin() + 1, inner.mask.end());
  inner.masks = std::min(inner.masks + 1, kMasks);
  inner.mask[inner.masks - 1] = {pictures_.spot(picture, true).texture,
                                 {float(toShares.a), float(toShares.b), float(toShares.c), float(toShares.d),
                                  float(toShares.x), float(toShares.y)}};
}

void Renderer::drawGroup(Group& group, const Matrix& matrix, const Around& around, double alpha) {
  Around inner = around;
  inner.matrix = matrix.shifted(group.childOrigin());
  inner.alpha = alpha;
  Clip clip;
  if (group.kind() == Kind::container) {
    const Clip outer{around.visible};
    clip = (around.clip ? *around.clip : outer).within(matrix, group.localBounds());
    inner.clip = &clip;
    inner.visible = clip.bounds;
    if (clip.bounds.width <= 0 || clip.bounds.height <= 0) return;
  }
  if (group.mask()) addMask(group, matrix, inner);
  group.eachIn(inner.matrix.inverse().around(grown(inner.visible, kMargin)),
               [&](Display& child) { drawObject(child, inner); });
}

void Renderer::drawSnapshot(Snapshot& snapshot, const Matrix& matrix, const Around& around, double alpha) {
  drawGroup(snapshot, matrix, around, alpha);
}

void Renderer::drawObject(Display& object, const Around& around) {
  const double alpha = object.alpha * around.alpha;
  if (!object.isVisible || alpha <= 0) return;
  const Rect covered = around.matrix.around(object.bounds());
  if (!grown(covered, kMargin).overlaps(around.visible)) return;
  ++objects_;
  const Matrix matrix = around.matrix * object.placement();
  const Kind kind = object.kind();
  if (kind == Kind::group || kind == Kind::container)
    return drawGroup(static_cast<Group&>(object), matrix, around, alpha);
  batch_->cutBy(around.clip && !around.clip->holds(grown(covered, 1)) ? around.clip : nullptr);
  if (kind == Kind::snapshot) return drawSnapshot(static_cast<Snapshot&>(object), matrix, around, alpha);
  if (!object.mask()) return drawShape(static_cast<Shape&>(object), matrix, around, alpha);
  Around masked = around;
  const Rect box = object.localBounds();
  addMask(object, matrix.shifted({box.x + box.width / 2, box.y + box.height / 2}), masked);
  drawShape(static_cast<Shape&>(object), matrix, masked, alpha);
}

void Renderer::walk(Group& root, const Matrix& toTarget, const Target& target, Batch& batch) {
  Batch* const outer = std::exchange(batch_, &batch);
  batch.clear();
  Around around;
  around.matrix = toTarget;
  around.visible = {0, 0, double(target.width), double(target.height)};
  drawObject(root, around);
  batch_ = outer;
}

bool Renderer::draw(Group& root, const Matrix& toTarget, const Target& target, bool isForced) {
  const int uploadsBefore = pictures_.uploads();
  objects_ = 0;
  isRedrawn_ = false;
  walk(root, toTarget, target, now_);
  uploads_ = pictures_.uploads() - uploadsBefore;
  if (!isForced && !uploads_ && !isRedrawn_ && now_ == last_) return false;
  painter_.clear(target, {0, 0, 0, 1});
  painter_.paint(now_, target);
  std::swap(now_, last_);
  return true;
}

void Renderer::drawOnce(Group& root, const Matrix& toCanvas, const Canvas& canvas) {
  Batch batch;
  const Target target{canvas.framebuffer(), 0, 0, canvas.texture().width(), canvas.texture().height()};
  walk(root, toCanvas, target, batch);
  painter_.clear(target, {0, 0, 0, 0});
  painter_.paint(batch, target);
}

}  // namespace engine
