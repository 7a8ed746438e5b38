/*
 * Builds models out of triangles and measures how much room they take on a picture. Each solid
 * takes a new part number, works out its corners with their normals, and hands them to face(),
 * directly or through quad(), which stamps them with the material and windows set at that moment.
 * So these must be set before the solid is made. Turning, moving and adding work on the finished
 * triangles, and extentOf() reads them.
 */
#include "model.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "noise.h"

namespace pictures {
void Model::face(const Corner& a, const Corner& b, const Corner& c, int part, float width, float height) {
  faces.push_back({{a, b, c}, made, windows, part, width, height});
}

// The corners go round the wall, anticlockwise as seen from outside: the normal comes from the
// edges 0 to 1 and 0 to 3, and another order would turn it inwards.
void Model::quad(const Vec (&at)[4], int part, bool isWall) {
  const Vec normal = unit(cross(at[1] - at[0], at[3] - at[0]));
  const float width = std::sqrt(dot(at[1] - at[0], at[1] - at[0])),
              height = std::sqrt(dot(at[3] - at[0], at[3] - at[0]));
  const Windows kept = windows;
  // As wide on the short side as on the long one.
  windows.across =
      isWall ? std::max(windows.across ? 1 : 0, int(std::lround(float(windows.across) * width / wide_))) : 0;
  const Corner corners[4] = {
      {at[0], normal, 0, 0}, {at[1], normal, 1, 0}, {at[2], normal, 1, 1}, {at[3], normal, 0, 1}};
  face(corners[0], corners[1], corners[2], part, width, height);
  face(corners[0], corners[2], corners[3], part, width, height);
  windows = kept;
}

// The tilt comes first, in the box's own x and z, then the turn, then the move to the centre,
// which is the middle of the box in height too.
void Model::box(Vec centre, Vec size, float turn, float tilt) {
  const int part = ++parts_;
  Vec corner[8];
  // Has to be set before the first quad(), which divides by it.
  wide_ = std::max(size.x, size.y);
  for (int i = 0; i < 8; ++i) {
    // Bits 1, 2 and 4 of i choose the far end in x, y and z: corner 5 is right, near and top.
    Vec at = {(i & 1 ? 0.5f : -0.5f) * size.x, (i & 2 ? 0.5f : -0.5f) * size.y,
              (i & 4 ? 0.5f : -0.5f) * size.z};
    const float c = std::cos(tilt * kDegree), s = std::sin(tilt * kDegree);
    at = {at.x * c - at.z * s, at.y, at.x * s + at.z * c};
    corner[i] = turned(at, turn) + centre;
  }
  // Four walls, then the top; the underside gets no faces.
  quad({corner[0], corner[1], corner[5], corner[4]}, part);
  quad({corner[1], corner[3], corner[7], corner[5]}, part);
  quad({corner[3], corner[2], corner[6], corner[7]}, part);
  quad({corner[2], corner[0], corner[4], corner[6]}, part);
  quad({corner[4], corner[5], corner[7], corner[6]}, part, false);
}

void Model::rod(Vec from, Vec to, float thick, float thickEnd, int sides) {
  const int part = ++parts_;
  if (thickEnd < 0) thickEnd = thick;
  // For a nearly upright rod the cross product with z would shrink to nothing, so x takes its
  // place.
  const Vec along = unit(to - from),
            side = unit(cross(along, std::fabs(along.z) < 0.9f ? Vec{0, 0, 1} : Vec{1, 0, 0})),
            up = cross(side, along);
  const auto around = [&](int i) {
    const float angle = float(i) / float(sides) * 2 * std::numbers::pi_v<float>;
    return side * std::cos(angle) + up * std::sin(angle);
  };
  for (int i = 0; i < sides; ++i) {
    const Vec a = around(i), b = around(i + 1);
    const float u = float(i) / float(sides), w = float(i + 1) / float(sides);
    const Corner c0 = {from + a * thick, a, u, 0}, c1 = {from + b * thick, b, w, 0},
                 c2 = {to + b * thickEnd, b, w, 1}, c3 = {to + a * thickEnd, a, u, 1};
    face(c0, c1, c2, part);
    face(c0, c2, c3, part);
    face({from, along * -1}, {from + b * thick, along * -1}, {from + a * thick, along * -1}, part);
    face({to, along}, {to + a * thickEnd, along}, {to + b * thickEnd, along}, part);
  }
}

void Model::ball(Vec centre, Vec radius) {
  const int part = ++parts_;
  constexpr int kAround = 20, kUp = 11;
  const auto at = [&](int i, int j) {
    const float a = float(i) / kAround * 2 * std::numbers::pi_v<float>,
                b = (float(j) / kUp - 0.5f) * std::numbers::pi_v<float>;
    const Vec n = {std::cos(a) * std::cos(b), std::sin(a) * std::cos(b), std::sin(b)};
    // Dividing by the radius keeps the normal at right angles to a squashed ball's surface; no
    // radius may be 0.
    return Corner{centre + Vec{n.x * radius.x, n.y * radius.y, n.z * radius.z},
                  unit({n.x / radius.x, n.y / radius.y, n.z / radius.z}), float(i) / kAround, float(j) / kUp};
  };
  for (int i = 0; i < kAround; ++i)
    for (int j = 0; j < kUp; ++j) {
      face(at(i, j), at(i + 1, j), at(i + 1, j + 1), part);
      face(at(i, j), at(i + 1, j + 1), at(i, j + 1), part);
    }
}

void Model::rock(Vec centre, Vec radius, float rough, uint32_t seed) {
  const int part = ++parts_;
  constexpr int kAround = 9, kUp = 6;
  const auto at = [&](int i, int j) {
    const bool isPole = j == 0 || j == kUp;
    // The remainder gives the last column the same bump as the first, which closes the seam, and
    // each pole has one bump for all columns, so they meet in one point.
    const float out = 1 + rough * grain(isPole ? 0 : i % kAround, j, seed);
    // Each row is twisted by half a facet, 20 degrees. turned() wants degrees, the sine and cosine
    // radians.
    const float a = (float(i) + 0.5f * float(j)) / kAround * 360, b = (float(j) / kUp - 0.5f) * 180 * kDegree;
    const Vec n = turned({std::cos(b), 0, std::sin(b)}, a) * out;
    return Vec{centre.x + n.x * radius.x, centre.y + n.y * radius.y,
               std::max(0.f, centre.z + n.z * radius.z)};
  };
  const auto facet = [&](Vec a, Vec b, Vec c) {
    const Vec normal = unit(cross(b - a, c - a));
    face({a, normal}, {b, normal}, {c, normal}, part);
  };
  for (int i = 0; i < kAround; ++i)
    for (int j = 0; j < kUp; ++j) {
      facet(at(i, j), at(i + 1, j), at(i, j + 1));
      facet(at(i + 1, j), at(i + 1, j + 1), at(i, j + 1));
    }
}

Extent extentOf(const Model& model, float slant, float shadow) {
  const float down = std::sin(slant * kDegree), upright = std::cos(slant * kDegree);
  Extent seen;
  for (const Model::Face& face : model.faces)
    for (const Model::Corner& corner : face.corners) {
      const float y = corner.at.y * down + corner.at.z * upright;
      // What bulges over its foot has its shadow in front of it.
      const float fallen = shadow > 0 ? (corner.at.y + corner.at.z * shadow * 0.7f) * down : y;
      // With no faces the bounds stay at their starting values, left above right.
      seen = {std::min(seen.left, corner.at.x), std::max(seen.right, corner.at.x + corner.at.z * shadow),
              std::min({seen.low, y, fallen}), std::max(seen.high, y)};
    }
  return seen;
}

void Model::roof(Vec centre, Vec size, float ridge, float turn) {
  const int part = ++parts_;
  const auto place = [&](float x, float y, float z) { return turned({x, y, z}, turn) + centre; };
  const float w = size.x / 2, d = size.y / 2, r = ridge / 2;
  const Vec a = place(-w, -d, 0), b = place(w, -d, 0), c = place(w, d, 0), e = place(-w, d, 0),
            f = place(-r, 0, size.z), g = place(r, 0, size.z);
  const Windows kept = windows;
  // The gables go straight to face(), which would stamp them with the walls' windows.
  windows = {};
  quad({a, b, g, f}, part, false);
  quad({c, e, f, g}, part, false);
  const auto gable = [&](const Vec& p, const Vec& q, const Vec& top) {
    const Vec normal = unit(cross(q - p, top - p));
    face({p, normal, 0, 0}, {q, normal, 1, 0}, {top, normal, 0.5f, 1}, part);
  };
  gable(b, c, g);
  gable(e, a, f);
  windows = kept;
}

// Turns around the origin, not the model's middle, so a model moved before swings round in a
// circle.
void Model::turn(float degrees) {
  for (Face& face : faces)
    for (Corner& corner : face.corners)
      corner.at = turned(corner.at, degrees), corner.normal = turned(corner.normal, degrees);
}

void Model::move(Vec by) {
  for (Face& face : faces)
    for (Corner& corner : face.corners) corner.at = corner.at + by;
}

void Model::add(const Model& other) {
  for (Face face : other.faces) {
    // Keeps part numbers apart: added to a model of 3 parts, the other's 1 and 2 become 4 and 5.
    face.part += parts_;
    faces.push_back(face);
  }
  parts_ += other.parts_;
}

}  // namespace pictures
