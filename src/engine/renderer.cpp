#include "engine/renderer.h"

#include <algorithm>
#include <cmath>

#include "engine/text_layout.h"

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
// How many pixels a unit takes, at most.
double scaleOf(const Matrix& matrix) {
  return std::max(lengthOf(matrix.a, matrix.b), lengthOf(matrix.c, matrix.d));
}
bool isTurned(const Matrix& matrix) {
  return (matrix.b != 0 || matrix.c != 0) && (matrix.a != 0 || matrix.d != 0);
}

// Moved by less than a pixel, so that the pixels of a picture that starts at the corner are those of the
// screen.
Matrix aligned(const Matrix& matrix, Point corner) {
  if (isTurned(matrix)) return matrix;
  const Point at = matrix(corner);
  Matrix moved = matrix;
  moved.x += std::round(at.x) - at.x;
  moved.y += std::round(at.y) - at.y;
  return moved;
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

Renderer::Brush Renderer::fillBrush(Shape& shape, const Matrix& matrix, const Around& around, double alpha) {
  const Fill& fill = shape.fill;
  const bool isImage = shape.kind() == Kind::image;
  const Ref<Picture>& paint = fill.picture() || !isImage ? fill.picture() : placeholderPicture();
  if (!paint) return brush(fill, shape.blend, around, alpha, pictures_.spot(*whitePicture()), {4, 4});
  Picture& picture = *paint;
  PixelRect part{0, 0, double(picture.width()), double(picture.height())};
  const auto* image = isImage ? static_cast<const Image*>(&shape) : nullptr;
  if (image && image->sheet()) part = image->sheet()->frame(image->frame());

  const double scaleX = std::abs(fill.scaleX), scaleY = std::abs(fill.scaleY);
  const double wide = shape.width() * lengthOf(matrix.a, matrix.b) * scaleX;
  const double high = shape.height() * lengthOf(matrix.c, matrix.d) * scaleY;
  const int size = PictureStore::sizeFor(std::min(part.width / wide, part.height / high));
  const bool isRepeated = fill.x != 0 || fill.y != 0 || scaleX < 1 || scaleY < 1;
  Spot spot = pictures_.spot(picture, size, isRepeated);
  const double x = spot.area.width / picture.width(), y = spot.area.height / picture.height();
  spot.area = {spot.area.x + part.x * x, spot.area.y + part.y * y, part.width * x, part.height * y};
  Brush made = brush(fill, shape.blend, around, alpha, spot, {part.width, part.height});
  made.scale = {fill.scaleX != 0 ? 1 / fill.scaleX : 1, fill.scaleY != 0 ? 1 / fill.scaleY : 1};
  made.shift = {fill.x, fill.y};
  return made;
}

// ---- Shapes

// The part of a box that one quad shows; the brush's picture lies on the whole box.
void Renderer::drawPart(const Brush& brush, const Matrix& matrix, const Rect& box, const Rect& part,
                        double strength) {
  const double left = (part.x - box.x) / box.width, right = left + part.width / box.width;
  const double top = (part.y - box.y) / box.height, low = top + part.height / box.height;
  const double farX = part.x + part.width, farY = part.y + part.height;
  add(brush, {brush.corner(matrix({part.x, part.y}), {left, top}, strength),
              brush.corner(matrix({farX, part.y}), {right, top}, strength),
              brush.corner(matrix({farX, farY}), {right, low}, strength),
              brush.corner(matrix({part.x, farY}), {left, low}, strength)});
}

void Renderer::drawBox(const Brush& brush, const Matrix& matrix, Rect box) {
  const double wide = box.width * lengthOf(matrix.a, matrix.b),
               high = box.height * lengthOf(matrix.c, matrix.d);
  if (wide <= 0 || high <= 0) return;
  // A line thinner than a pixel is drawn a pixel wide and that much fainter, or it would come and go.
  double strength = 1;
  if (wide < 1) {
    box.x -= box.width * (1 / wide - 1) / 2;
    box.width /= wide;
    strength *= wide;
  }
  if (high < 1) {
    box.y -= box.height * (1 / high - 1) / 2;
    box.height /= high;
    strength *= high;
  }
  drawPart(brush, matrix, box, box, strength);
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
  if (!hasEdge) return drawBox(fillBrush(shape, matrix, around, alpha), matrix, box);
  drawOutline(fillBrush(shape, matrix, around, alpha));
  if (stroke <= 0) return;
  Fill line;
  line.colour = shape.strokeColour;
  const Spot white = pictures_.spot(*whitePicture());
  drawStroke(brush(line, shape.blend, around, alpha, white, {4, 4}),
             stroke * std::sqrt(std::abs(matrix.a * matrix.d - matrix.b * matrix.c)));
}

// ---- Text

// The pixels of a text, drawn for the size at which it is shown.
struct Renderer::Lettering {
  std::shared_ptr<Copy> copy;
  Spot spot;
  Rect area;  // in the text's units, from its upper left corner
  int width = 0, height = 0;
  double scale = 0;      // for which they were drawn
  double lastAsked = 0;  // in the frame before
  uint32_t version = 0;
};

// While a text grows or shrinks its pixels are stretched; once it rests they are drawn anew.
Renderer::Lettering& Renderer::lettering(Text& text, double scale) {
  if (!text.uploaded) text.uploaded = std::make_shared<Lettering>();
  Lettering& letters = *static_cast<Lettering*>(text.uploaded.get());
  const double ratio = scale / letters.scale;
  const bool isSharp = std::abs(ratio - 1) < 0.01;
  const bool isResting = scale == letters.lastAsked || isExact_;
  const bool isClose = isSharp || (!isResting && ratio > 0.5 && ratio < 1.5);
  letters.lastAsked = scale;
  if (pictures_.holds(letters.copy) && letters.version == text.version() && isClose) {
    isUnsettled_ |= !isSharp;
    return letters;
  }
  const TextPicture picture = engine::drawText(text, scale);
  std::vector<uint8_t> pixels(picture.coverage.size() * 4);
  for (size_t i = 0; i < pixels.size(); ++i) pixels[i] = picture.coverage[i / 4];
  letters.spot = pictures_.keep(letters.copy, picture.width, picture.height, pixels);
  letters.area = picture.area;
  letters.width = picture.width;
  letters.height = picture.height;
  letters.scale = scale;
  letters.version = text.version();
  return letters;
}

void Renderer::drawText(Text& text, const Matrix& matrix, const Around& around, double alpha) {
  const Rect box = text.localBounds();
  const double scale = std::min(scaleOf(matrix), 2000 / std::max({box.width, box.height, 1.0}));
  if (text.content().empty() || box.width <= 0 || scale <= 0) return;
  const Lettering& letters = lettering(text, scale);
  // The brush takes the text's box for its picture; the letters reach a little beyond it.
  const Rect& area = letters.area;
  const double x = letters.spot.area.width / area.width, y = letters.spot.area.height / area.height;
  const Spot spot{
      letters.spot.texture,
      {letters.spot.area.x - area.x * x, letters.spot.area.y - area.y * y, box.width * x, box.height * y}};
  const Point size{box.width * letters.scale, box.height * letters.scale};
  const bool isPixelForPixel = std::abs(scale / letters.scale - 1) < 0.01;
  const Matrix placed = isPixelForPixel ? aligned(matrix, {box.x + area.x, box.y + area.y}) : matrix;
  const Rect shown = text.fill.effect() ? box : Rect{box.x + area.x, box.y + area.y, area.width, area.height};
  const auto stroke = [&](const Fill& fill, double down) {
    drawPart(brush(fill, text.blend, around, alpha, spot, size), placed.shifted({0, down}), box, shown);
  };
  if (const Text::Emboss* emboss = text.emboss()) {
    const double depth = std::max(1 / scale, text.style().size / 32);
    Fill edge;
    edge.colour = emboss->shadow;
    stroke(edge, -depth);
    edge.colour = emboss->highlight;
    stroke(edge, depth);
  }
  stroke(text.fill, 0);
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
  inner.mask[inner.masks - 1] = {pictures_.spot(picture, 0, true).texture,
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
  if (group.mask() && group.kind() != Kind::snapshot) addMask(group, matrix, inner);
  group.eachIn(inner.matrix.inverse().around(grown(inner.visible, kMargin)),
               [&](Display& child) { drawObject(child, inner); });
}

// A snapshot's content on a canvas.
struct Renderer::Shot {
  std::unique_ptr<Canvas> canvas;
  uint32_t drawing = 0;
};

void Renderer::drawSnapshot(Snapshot& snapshot, const Matrix& matrix, const Around& around, double alpha) {
  const Rect box = snapshot.localBounds();
  const double scale = std::min(scaleOf(matrix), 2048 / std::max({box.width, box.height, 1.0}));
  const int width = static_cast<int>(std::ceil(box.width * scale - 0.01));
  const int height = static_cast<int>(std::ceil(box.height * scale - 0.01));
  if (width <= 0 || height <= 0) return;
  if (!snapshot.uploaded) snapshot.uploaded = std::make_shared<Shot>();
  Shot& shot = *static_cast<Shot*>(snapshot.uploaded.get());
  const bool isAlive = shot.canvas && shot.canvas->texture().isAlive();
  // A canvas somewhat larger or smaller than what is shown serves while the snapshot grows or shrinks.
  const double ratio = isAlive ? double(width) / shot.canvas->texture().width() : 0;
  if (ratio < 0.5 || ratio > 1.1) shot = {std::make_unique<Canvas>(width, height), 0};
  const Texture& texture = shot.canvas->texture();
  if (shot.drawing != snapshot.drawing()) {
    shot.drawing = snapshot.drawing();
    isRedrawn_ = true;
    const double x = texture.width() / box.width, y = texture.height() / box.height;
    drawOnce(snapshot, {x, 0, 0, y, -box.x * x, -box.y * y}, *shot.canvas);
  }
  const Point size{double(texture.width()), double(texture.height())};
  const Matrix placed = texture.width() == width ? aligned(matrix, {box.x, box.y}) : matrix;
  drawPart(brush(snapshot.fill, snapshot.blend, around, alpha, Spot{&texture}, size), placed, box, box);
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
  if (!object.mask()) return drawAlone(object, matrix, around, alpha);
  Around masked = around;
  const Rect box = object.localBounds();
  addMask(object, matrix.shifted({box.x + box.width / 2, box.y + box.height / 2}), masked);
  drawAlone(object, matrix, masked, alpha);
}

// Anything that is painted itself.
void Renderer::drawAlone(Display& object, const Matrix& matrix, const Around& around, double alpha) {
  switch (object.kind()) {
    case Kind::snapshot:
      return drawSnapshot(static_cast<Snapshot&>(object), matrix, around, alpha);
    case Kind::text:
      return drawText(static_cast<Text&>(object), matrix, around, alpha);
    default:
      return drawShape(static_cast<Shape&>(object), matrix, around, alpha);
  }
}

void Renderer::walk(Group& group, const Matrix& matrix, const Target& target, Batch& batch) {
  Batch* const outer = std::exchange(batch_, &batch);
  batch.clear();
  Around around;
  around.visible = {0, 0, double(target.width), double(target.height)};
  drawGroup(group, matrix, around, 1);
  batch_ = outer;
}

bool Renderer::draw(Group& root, const Matrix& toTarget, const Target& target, bool isForced) {
  const int uploadsBefore = pictures_.uploads();
  objects_ = 0;
  isRedrawn_ = isUnsettled_ = false;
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
  const bool wasExact = std::exchange(isExact_, true);
  walk(root, toCanvas, target, batch);
  isExact_ = wasExact;
  painter_.clear(target, {0, 0, 0, 0});
  painter_.paint(batch, target);
}

}  // namespace engine
