/*
 * Turns a display tree into a batch of quads and paints it only when the result would differ from
 * what was last shown. walk sends batch and pen to one target and goes down through drawGroup and
 * drawObject, which hand matrix, alpha, window and masks on in Around. What is painted itself
 * first loads the pen by dip, then draws; the pen is shared, so the two belong together. A
 * snapshot starts a walk of its own in the middle of the outer one, and its canvas is painted
 * before the outer batch.
 */
#include "engine/renderer.h"

#include <algorithm>
#include <cmath>
#include <cstring>

#include "engine/text_layout.h"

namespace engine {
namespace {

// Objects may reach beyond their measured bounds by strokes and soft edges.
constexpr double kMargin = 8;

Rect grown(const Rect& area, double by) {
  return {area.x - by, area.y - by, area.width + 2 * by, area.height + 2 * by};
}

// Sixteen pixels of four bytes make the 64. Strokes and shapes without a picture are painted with
// it, so that plain colours take the same way as pictures.
const Ref<Picture>& whitePicture() {
  static const Ref<Picture> white = make<Picture>(4, 4, std::vector<uint8_t>(64, 255));
  return white;
}

// How many pixels a unit takes, at most.
double scaleOf(const Matrix& matrix) { return std::max(matrix.scaleX(), matrix.scaleY()); }

// Moved by less than a pixel, so that the pixels of a picture that starts at the corner are those of the
// screen.
Matrix aligned(const Matrix& matrix, Point corner) {
  if (!matrix.isUpright()) return matrix;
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

// ---- Paint

void Renderer::dip(const Fill& fill, Blend blend, const Around& around, double alpha, const Spot& spot,
                   Point pixels) {
  const Effect* effect = fill.effect();
  if (effect && !painter_.canPaint(effect->info(), around.masks)) effect = nullptr;
  pen_.look = {nullptr, spot.texture, nullptr, blend, around.masks, around.mask};
  pen_.area = spot.area;
  pen_.scale = {1, 1};
  pen_.shift = {};
  pen_.filled = {0, 0, 1, 1};
  if (effect) {
    Picture& second = fill.second() ? *fill.second() : *whitePicture();
    const Spot other = pictures_.spot(second);
    pen_.look.effect = &effect->info();
    pen_.look.second = other.texture;
    pen_.input = {floats(spot.area), floats(other.area),
                  floats({1 / pixels.x, 1 / pixels.y, 1.0 / second.width(), 1.0 / second.height()}),
                  effect->values()};
    // Under an effect the place runs from 0 to 1, as the real areas of both pictures are handed
    // over in input.
    pen_.area = {0, 0, 1, 1};
  }
  // Adding is painting without covering, so that both kinds are drawn in one go.
  const bool isAdding = blend == Blend::add && (!effect || effect->info().isTinted);
  // This works only where the shader multiplies by tint. An effect that is not tinted leaves tint
  // out in pixelShader, so the colours could not carry the adding and its blend stays.
  if (isAdding) pen_.look.blend = Blend::normal;
  pen_.setColours(fill, alpha, !isAdding);
}

void Renderer::dipFor(Shape& shape, const Matrix& matrix, const Around& around, double alpha) {
  const Fill& fill = shape.fill;
  const auto* image = shape.kind() == Kind::image ? static_cast<const Image*>(&shape) : nullptr;
  if (!fill.picture() && !image)
    return dip(fill, shape.blend, around, alpha, pictures_.spot(*whitePicture()));
  Picture& picture = fill.picture() ? *fill.picture() : *placeholderPicture();
  PixelRect part{0, 0, double(picture.width()), double(picture.height())};
  if (image && image->sheet()) part = image->sheet()->frame(image->frame());

  const double scaleX = std::abs(fill.scaleX), scaleY = std::abs(fill.scaleY);
  const double wide = shape.width() * matrix.scaleX() * scaleX,
               high = shape.height() * matrix.scaleY() * scaleY;
  // The ratio is picture pixels for each target pixel: 800 shown over 200 give 4. The smaller of
  // both directions counts, the one that needs more detail.
  const int size = PictureStore::sizeFor(std::min(part.width / wide, part.height / high));
  const bool isRepeated = fill.x != 0 || fill.y != 0 || scaleX < 1 || scaleY < 1;
  Spot spot = pictures_.spot(picture, size, isRepeated);
  const double x = spot.area.width / picture.width(), y = spot.area.height / picture.height();
  // Narrows the area from the whole picture to the frame of a sheet. With a picture 200 pixels
  // wide on an area 0.5 wide, x is 0.0025; a frame at 50 that is 50 wide then starts 0.125 further
  // on and is 0.125 wide.
  spot.area = {spot.area.x + part.x * x, spot.area.y + part.y * y, part.width * x, part.height * y};
  dip(fill, shape.blend, around, alpha, spot, {part.width, part.height});
  // dip resets scale, shift and filled, so these are set after it. A fill scale of 0.5 becomes 2,
  // and 0 becomes 1 instead of a division by zero.
  pen_.scale = {fill.scaleX != 0 ? 1 / fill.scaleX : 1, fill.scaleY != 0 ? 1 / fill.scaleY : 1};
  pen_.shift = {fill.x, fill.y};
  const bool isWhole = !pen_.look.effect && !isRepeated && fill.scaleX == 1 && fill.scaleY == 1;
  if (isWhole && (!image || !image->sheet())) pen_.filled = spot.filled;
}

// ---- Shapes

// Whether the shape is drawn by its outline; else it is a plain box.
bool Renderer::findOutline(const Shape& shape, const Matrix& matrix, const Rect& box) {
  if (shape.kind() == Kind::polygon) {
    const auto& polygon = static_cast<const Polygon&>(shape);
    const Point middle{box.x + box.width / 2, box.y + box.height / 2};
    outline_.setPolygon(matrix.shifted(middle), {-box.width / 2, -box.height / 2, box.width, box.height},
                        polygon.points(), polygon.isClosed());
    return true;
  }
  double radius = 0;
  if (shape.kind() == Kind::circle) radius = std::max(box.width, box.height);
  if (shape.kind() == Kind::rectangle) radius = static_cast<const Rectangle&>(shape).radius;
  // A turned rectangle goes by its outline even with square corners and no stroke; other boxes of
  // that sort stay plain quads.
  const bool hasSlantedEdge = shape.kind() == Kind::rectangle && !matrix.isUpright();
  if (radius <= 0 && shape.strokeWidth <= 0 && !hasSlantedEdge) return false;
  outline_.setRounded(matrix, box, radius);
  return true;
}

bool Renderer::drawPhoto(Image& image, const Matrix& matrix, const Around& around, double alpha) {
  Picture& picture = *image.fill.picture();
  if (!pictures_.isPhoto(picture)) return false;
  const Rect box = image.localBounds();
  const int size = PictureStore::sizeFor(std::min(picture.width() / (box.width * matrix.scaleX()),
                                                  picture.height() / (box.height * matrix.scaleY())));
  const double row = box.height / picture.height();
  // The picture is drawn in strips of rows, and only strips that overlap the visible area are
  // brought to the graphics card. The last one may be shorter. A strip that is not ready marks the
  // frame as unsettled, and one without a spot is left out.
  for (int band = 0, top = 0; top < picture.height(); ++band, top += PictureStore::kBandRows) {
    const int rows = std::min(PictureStore::kBandRows, picture.height() - top);
    const Rect part{box.x, box.y + top * row, box.width, rows * row};
    if (!matrix.around(part).overlaps(around.visible)) continue;
    isUnsettled_ |= !pictures_.bringBand(picture, size, band, isExact_);
    const std::optional<Spot> spot = pictures_.band(picture, size, band);
    if (!spot) continue;
    dip(image.fill, image.blend, around, alpha, *spot);
    pen_.drawBox(matrix, part);
  }
  // Asked again because bringing the bands may have changed the answer; on false, drawShape goes
  // on and draws the picture whole.
  return pictures_.isPhoto(picture);
}

void Renderer::drawShape(Shape& shape, const Matrix& matrix, const Around& around, double alpha) {
  auto* image = shape.kind() == Kind::image ? static_cast<Image*>(&shape) : nullptr;
  if (image && image->isPatient && drawPhoto(*image, matrix, around, alpha)) return;
  const Rect box = shape.localBounds();
  dipFor(shape, matrix, around, alpha);
  if (!findOutline(shape, matrix, box)) return pen_.drawBox(matrix, box);
  pen_.drawInside(outline_);
  if (shape.strokeWidth <= 0) return;
  Fill line;
  line.colour = shape.strokeColour;
  dip(line, shape.blend, around, alpha, pictures_.spot(*whitePicture()));
  // The stroke grows by the geometric mean of both scales: with 1 and 4, a width of 3 becomes 6
  // pixels.
  pen_.drawEdge(outline_, shape.strokeWidth * std::sqrt(matrix.scaleX() * matrix.scaleY()));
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
  // New letters have scale 0, so the ratio is infinite and they are drawn. Letters drawn at 2 and
  // asked for at 2.4 give 1.2: they are stretched in this frame and drawn anew if the next one
  // asks for 2.4 again. Under isExact_ they are not stretched by more than the hundredth that
  // counts as sharp, as a canvas has no next frame to make up for it.
  const double ratio = scale / letters.scale;
  const bool isSharp = std::abs(ratio - 1) < 0.01;
  const bool isResting = scale == letters.lastAsked || isExact_;
  const bool isClose = isSharp || (!isResting && ratio > 0.5 && ratio < 1.5);
  letters.lastAsked = scale;
  if (letters.version == text.version() && isClose) {
    if (const auto spot = pictures_.find(letters.copy)) {
      isUnsettled_ |= !isSharp;
      letters.spot = *spot;
      return letters;
    }
  }
  const TextPicture picture = engine::drawText(text, scale);
  std::vector<uint8_t> pixels(picture.coverage.size() * 4);
  for (size_t i = 0; i < picture.coverage.size(); ++i) {
    // The multiplication repeats the coverage in all four bytes, 0x80 becoming 0x80808080: white,
    // already multiplied by its alpha. As the bytes are equal, their order does not matter.
    const uint32_t white = picture.coverage[i] * 0x01010101u;
    std::memcpy(&pixels[4 * i], &white, 4);
  }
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
  // The cap keeps the longer side of the box at nine tenths of the largest texture side, which
  // leaves room for letters that reach beyond the box. Past it the text is stretched.
  const double scale =
      std::min(scaleOf(matrix), 0.9 * painter_.largestSide() / std::max({box.width, box.height, 1.0}));
  if (text.content().empty() || box.width <= 0 || scale <= 0) return;
  const Lettering& letters = lettering(text, scale);
  // The brush takes the text's box for its picture; the letters reach a little beyond it.
  const Rect& area = letters.area;
  const double x = letters.spot.area.width / area.width, y = letters.spot.area.height / area.height;
  // Works back from the letters' area to that of the box. If the letters start at -2 and are 104
  // wide on an area 0.52 wide, x is 0.005, and a box 100 wide starts 0.01 further in and is 0.5
  // wide.
  const Spot spot{
      letters.spot.texture,
      {letters.spot.area.x - area.x * x, letters.spot.area.y - area.y * y, box.width * x, box.height * y}};
  const Point size{box.width * letters.scale, box.height * letters.scale};
  const bool isPixelForPixel = std::abs(scale / letters.scale - 1) < 0.01;
  const Matrix placed = isPixelForPixel ? aligned(matrix, {box.x + area.x, box.y + area.y}) : matrix;
  const Rect shown = text.fill.effect() ? box : Rect{box.x + area.x, box.y + area.y, area.width, area.height};
  const auto stroke = [&](const Fill& fill, double down) {
    dip(fill, text.blend, around, alpha, spot, size);
    pen_.drawPart(placed.shifted({0, down}), box, shown);
  };
  if (const Text::Emboss* emboss = text.emboss()) {
    // The edges lie at least one pixel away, however small the text: at scale 0.25 and size 64 the
    // depth is 4 units, not 2. The text itself comes last and covers their middle.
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
  // A mask without extent is left out, and the object is drawn without it.
  if (width <= 0 || height <= 0) return;
  // Leads from target pixels back to the object's units, then to shares of the mask from 0 to 1.
  // With maskX 0 and a width of 200, -100 becomes 0 and 100 becomes 1.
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
    // A container narrows the window it was given, or the visible area if there was none. The
    // children get a pointer to this local clip, so it has to outlive the walk through them below.
    clip = (around.clip ? *around.clip : outer).within(matrix, group.localBounds());
    inner.clip = &clip;
    inner.visible = clip.bounds;
    if (clip.bounds.width <= 0 || clip.bounds.height <= 0) return;
  }
  // A snapshot comes here only to fill its canvas. Its mask is applied in drawObject, when the
  // canvas itself is drawn, and would otherwise cut twice.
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
  // The small deduction keeps rounding noise from adding a pixel: 100.001 stays 100, while 100.5
  // becomes 101.
  const int width = static_cast<int>(std::ceil(box.width * scale - 0.01));
  const int height = static_cast<int>(std::ceil(box.height * scale - 0.01));
  if (width <= 0 || height <= 0) return;
  if (!snapshot.uploaded) snapshot.uploaded = std::make_shared<Shot>();
  Shot& shot = *static_cast<Shot*>(snapshot.uploaded.get());
  const bool isAlive = shot.canvas && shot.canvas->texture().isAlive();
  // A canvas somewhat larger or smaller than what is shown serves while the snapshot grows or shrinks.
  const double ratio = isAlive ? double(width) / shot.canvas->texture().width() : 0;
  // A missing or dead canvas has the ratio 0 and is replaced too. Between 0.5 and 1.1 the old one
  // is stretched.
  if (ratio < 0.5 || ratio > 1.1) shot = {std::make_unique<Canvas>(width, height), 0};
  const Texture& texture = shot.canvas->texture();
  if (shot.drawing != snapshot.drawing()) {
    shot.drawing = snapshot.drawing();
    ++redrawings_;
    const double x = texture.width() / box.width, y = texture.height() / box.height;
    // The matrix puts the box's upper left corner at the canvas's origin. This nested walk uses
    // the same pen, so the dip for the snapshot itself must come after it.
    drawOn(*shot.canvas, snapshot, {x, 0, 0, y, -box.x * x, -box.y * y});
  }
  const Point size{double(texture.width()), double(texture.height())};
  const Matrix placed = texture.width() == width ? aligned(matrix, {box.x, box.y}) : matrix;
  dip(snapshot.fill, snapshot.blend, around, alpha, Spot{&texture}, size);
  pen_.drawPart(placed, box, box);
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
  // Set for each object, as the cut of the one before would still hold. An object that lies within
  // the window with a pixel to spare needs no cut.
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
      // Groups and containers were taken out in drawObject, so what remains is a shape.
      return drawShape(static_cast<Shape&>(object), matrix, around, alpha);
  }
}

void Renderer::walk(Group& group, const Matrix& matrix, const Target& target, Batch& batch) {
  // Batch and pen are both put back at the end, because drawSnapshot gets here while an outer walk
  // is still gathering. The group's own alpha, visibility and placement do not count; the caller's
  // matrix stands for the last.
  Batch* const outer = std::exchange(batch_, &batch);
  batch.clear();
  pen_.writeInto(batch);
  Around around;
  around.visible = {0, 0, double(target.width), double(target.height)};
  drawGroup(group, matrix, around, 1);
  batch_ = outer;
  pen_.writeInto(*outer);
}

bool Renderer::isResting(Group& root, const Matrix& toTarget, const Target& target, const Group* cover) {
  constexpr double kSettled = 1000;
  // A change of cover, also to none, starts the wait again.
  if (std::exchange(cover_, cover) != cover) coveredSince_ = now();
  if (!cover || now() < coveredSince_ + kSettled) return false;
  isUnsettled_ = false;
  front_.clear();
  batch_ = &front_;
  pen_.writeInto(front_);
  Around around;
  around.matrix = toTarget;
  around.visible = {0, 0, double(target.width), double(target.height)};
  bool isBefore = false;
  for (const Ref<Display>& child : root.children())
    if (isBefore |= child.get() == cover) drawObject(*child, around);
  batch_ = &now_;
  pen_.writeInto(now_);
  // Equal quads are not enough, since the pixels behind them may be new; changes tells whether
  // anything was uploaded or redrawn since draw last painted. The batch is kept for the next call
  // to compare with.
  const bool isSame = front_ == lastFront_ && changes() == shownChanges_;
  std::swap(front_, lastFront_);
  return isSame;
}

bool Renderer::draw(Group& root, const Matrix& toTarget, const Target& target, bool isForced) {
  const int uploadsBefore = pictures_.uploads();
  objects_ = 0;
  isUnsettled_ = false;
  walk(root, toTarget, target, now_);
  uploads_ = pictures_.uploads() - uploadsBefore;
  // The walk has to run even when nothing is painted, for only its batch shows whether something
  // moved. After painting, the swap makes this batch the one to compare with and leaves the old
  // one to be overwritten.
  if (!isForced && changes() == shownChanges_ && now_ == last_) return false;
  shownChanges_ = changes();
  painter_.clear(target, {0, 0, 0, 1});
  painter_.paint(now_, target);
  std::swap(now_, last_);
  pictures_.endFrame();
  return true;
}

void Renderer::drawOnce(Group& root, const Matrix& toCanvas, const Canvas& canvas) {
  drawOn(canvas, root, toCanvas);
  // Ends the frame here and not in drawOn, which also runs for snapshots in the middle of a frame.
  pictures_.endFrame();
}

void Renderer::drawOn(const Canvas& canvas, Group& root, const Matrix& toCanvas) {
  Batch batch;
  const Target target{canvas.framebuffer(), 0, 0, canvas.texture().width(), canvas.texture().height()};
  // Put back to its former value, not to false, because a snapshot within a snapshot nests these
  // calls.
  const bool wasExact = std::exchange(isExact_, true);
  walk(root, toCanvas, target, batch);
  isExact_ = wasExact;
  painter_.clear(target, {0, 0, 0, 0});
  painter_.paint(batch, target);
}

}  // namespace engine
