/*
 * Gathers quads into draws of equal look, cutting them first where an area limits what is seen. A
 * quad enters through add: without a clip it goes straight to append, with one through addCut,
 * which trims it line by line and splits what is left into quads again. Corners with and without
 * effect input lie in separate lists, and only draws_ keeps the order between them. The clip is
 * held by pointer, so it must live as long as quads are added under it.
 */
#include "engine/batch.h"

#include <algorithm>
#include <cmath>
#include <cstring>

namespace engine {
namespace {

// Areas that do not meet give a width or height of 0, never a negative one.
Rect common(const Rect& a, const Rect& b) {
  const double x = std::max(a.x, b.x), y = std::max(a.y, b.y);
  return {x, y, std::max(0.0, std::min(a.x + a.width, b.x + b.width) - x),
          std::max(0.0, std::min(a.y + a.height, b.y + b.height) - y)};
}

Corner between(const Corner& a, const Corner& b, double share) {
  const auto mix = [share](auto from, auto to) { return from + (to - from) * share; };
  Corner corner;
  corner.x = static_cast<float>(mix(a.x, b.x));
  corner.y = static_cast<float>(mix(a.y, b.y));
  corner.u = static_cast<float>(mix(a.u, b.u));
  corner.v = static_cast<float>(mix(a.v, b.v));
  // Rounded, as a bare cast would turn 254.9 into 254 and darken the new corner.
  for (size_t i = 0; i < 4; ++i)
    corner.tint[i] = static_cast<uint8_t>(std::lround(mix(a.tint[i], b.tint[i])));
  return corner;
}

// A convex outline with room for what cutting adds to four corners: one for each line and side.
struct Piece {
  std::array<Corner, 4 + 4 + Clip::kLines> corners;
  size_t count = 0;
  void add(const Corner& corner) { corners[count++] = corner; }
};

// Keeps the corners on the inner side and adds one where an edge crosses the line. Distances of 3
// and -1 cross at 3 / (3 + 1) = 0.75 of the edge; as one is negative and the other not, the
// divisor is never 0.
Piece cut(const Piece& piece, const Clip::Line& line) {
  Piece rest;
  for (size_t i = 0; i < piece.count; ++i) {
    const Corner &from = piece.corners[i], &to = piece.corners[(i + 1) % piece.count];
    const double before = line.from(from.x, from.y), after = line.from(to.x, to.y);
    if (before >= 0) rest.add(from);
    if ((before >= 0) != (after >= 0)) rest.add(between(from, to, before / (before - after)));
  }
  return rest;
}

}  // namespace

bool Look::operator==(const Look& other) const {
  return first == other.first && effect == other.effect && second == other.second && blend == other.blend &&
         masks == other.masks && std::equal(mask.begin(), mask.begin() + masks, other.mask.begin());
}

Clip Clip::within(const Matrix& matrix, const Rect& area) const {
  Clip inner = *this;
  inner.bounds = common(bounds, matrix.around(area));
  inner.isUpright = isUpright && matrix.isUpright();
  // Lines have room for two turned rectangles; a further one narrows only the bounds.
  if (inner.isUpright || inner.count + 4 > kLines) return inner;
  const std::array<Point, 4> corners = {matrix({area.x, area.y}), matrix({area.x + area.width, area.y}),
                                        matrix({area.x + area.width, area.y + area.height}),
                                        matrix({area.x, area.y + area.height})};
  // A mirroring matrix reverses the order of the corners, so the normals are flipped to keep the
  // inside positive. The edge from 0, 0 to 10, 0 gives y = 10, and the point 5, 2 below it yields
  // 20.
  const double turn = matrix.a * matrix.d - matrix.b * matrix.c > 0 ? 1 : -1;
  for (size_t i = 0; i < 4; ++i) {
    const Point from = corners[i], to = corners[(i + 1) % 4];
    const double x = -(to.y - from.y) * turn, y = (to.x - from.x) * turn;
    inner.lines[inner.count++] = {x, y, -(x * from.x + y * from.y)};
  }
  return inner;
}

bool Clip::holds(const Rect& area) const {
  return isUpright && area.x >= bounds.x && area.y >= bounds.y &&
         area.x + area.width <= bounds.x + bounds.width && area.y + area.height <= bounds.y + bounds.height;
}

void Batch::clear() {
  draws_.clear();
  corners_.clear();
  effectCorners_.clear();
  clip_ = nullptr;
}

void Batch::add(const Look& look, const Quad& quad, const EffectInput* input) {
  if (clip_)
    addCut(look, quad, input);
  else
    append(look, quad, input);
}

void Batch::addCut(const Look& look, const Quad& quad, const EffectInput* input) {
  Piece piece;
  for (const Corner& corner : quad) piece.add(corner);
  const Rect& box = clip_->bounds;
  const std::array<Clip::Line, 4> sides = {Clip::Line{1, 0, -box.x}, Clip::Line{0, 1, -box.y},
                                           Clip::Line{-1, 0, box.x + box.width},
                                           Clip::Line{0, -1, box.y + box.height}};
  for (const Clip::Line& side : sides) piece = cut(piece, side);
  for (int i = 0; i < clip_->count; ++i) piece = cut(piece, clip_->lines[i]);
  // A fan around corner 0, two triangles to a quad. Five corners give 0 1 2 3 and 0 3 4 4, the
  // repeated corner making an empty triangle; fewer than three give nothing.
  for (size_t i = 1; i + 1 < piece.count; i += 2) {
    const size_t last = std::min(i + 2, piece.count - 1);
    append(look, {piece.corners[0], piece.corners[i], piece.corners[i + 1], piece.corners[last]}, input);
  }
}

void Batch::append(const Look& look, const Quad& quad, const EffectInput* input) {
  // Taken before the corners go in, so it is the index of this quad in its own list. A look with
  // an effect needs an input, which is read below.
  const size_t quads = (look.effect ? effectCorners_.size() : corners_.size()) / 4;
  if (draws_.empty() || draws_.back().look != look) draws_.push_back({look, static_cast<uint32_t>(quads), 0});
  ++draws_.back().count;
  if (!look.effect) {
    corners_.insert(corners_.end(), quad.begin(), quad.end());
    return;
  }
  for (const Corner& corner : quad) effectCorners_.push_back({corner, *input});
}

bool Batch::operator==(const Batch& other) const {
  const auto isSame = [](const auto& a, const auto& b) {
    return a.size() == b.size() &&
           (a.empty() || std::memcmp(a.data(), b.data(), a.size() * sizeof a[0]) == 0);
  };
  return draws_ == other.draws_ && isSame(corners_, other.corners_) &&
         isSame(effectCorners_, other.effectCorners_);
}

}  // namespace engine
