#pragma once

#include <algorithm>
#include <cmath>
#include <numbers>
#include <vector>

#include "materials.h"
#include "raster.h"
#include "recipe.h"

// Small solid models, seen from above at a slant, as things stand on the map. One unit is a metre: x to the
// right, y away from the eye, z up.
namespace pictures {

struct Vec {
  float x = 0, y = 0, z = 0;
  Vec operator+(const Vec& o) const { return {x + o.x, y + o.y, z + o.z}; }
  Vec operator-(const Vec& o) const { return {x - o.x, y - o.y, z - o.z}; }
  Vec operator*(float f) const { return {x * f, y * f, z * f}; }
};
constexpr float kDegree = std::numbers::pi_v<float> / 180;
inline Vec cross(const Vec& a, const Vec& b) {
  return {a.y * b.z - a.z * b.y, a.z * b.x - a.x * b.z, a.x * b.y - a.y * b.x};
}
inline float dot(const Vec& a, const Vec& b) { return a.x * b.x + a.y * b.y + a.z * b.z; }
inline Vec unit(const Vec& a) { return a * (1 / std::max(1e-6f, std::sqrt(dot(a, a)))); }
// Turned around the upright axis.
inline Vec turned(const Vec& a, float degrees) {
  const float c = std::cos(degrees * kDegree), s = std::sin(degrees * kDegree);
  return {a.x * c - a.y * s, a.x * s + a.y * c, a.z};
}

// Rows of windows on the walls of a part.
struct Windows {
  int across = 0, up = 0;
  float broken = 0.2f;  // the share without glass
  int number = 0;       // walls with different numbers have lost different panes
};

class Model {
 public:
  // What the next parts are made of.
  const Material* made = nullptr;
  Windows windows;

  void box(Vec centre, Vec size, float turn = 0, float tilt = 0);
  // From one end to the other, as thick as said at each.
  void rod(Vec from, Vec to, float thick, float thickEnd = -1, int sides = 14);
  void ball(Vec centre, Vec radius);
  // A ball that is knocked out of shape, with flat faces; nothing of it lies below the ground.
  void rock(Vec centre, Vec radius, float rough, uint32_t seed);
  // A roof over a floor of that size: its ridge runs along x and is as long as said.
  void roof(Vec centre, Vec size, float ridge, float turn = 0);
  // Turns everything made so far around the upright axis (degrees), then moves it.
  void turn(float degrees);
  void move(Vec by);
  void add(const Model& other);

  struct Corner {
    Vec at, normal;
    float u = 0, v = 0;
  };
  struct Face {
    Corner corners[3];
    const Material* made;
    Windows windows;
    int part;
    float width, height;   // of the wall that it belongs to
    bool isClean = false;  // no weather has touched it
  };
  std::vector<Face> faces;

 private:
  void quad(const Vec (&corners)[4], int part, bool isWall = true);
  void face(const Corner& a, const Corner& b, const Corner& c, int part, float width = 1, float height = 1);
  int parts_ = 0;
  float wide_ = 1;  // the longer side of the box in hand
};

struct View {
  float scale = 20;          // pixels a metre
  float x = 0.5f, y = 0.8f;  // where the model's foot lies in the picture
  float slant =
      33.4f;  // degrees above the ground; the edges of a square seen from its corner then fall by 28.8
  bool hasShadow = true;
  uint32_t seed = 1;
  float lines = 1;  // how strong the ink is
  // Instead of its looks, which of its cells each part of it stands on: so many across (x) and down (y).
  int cellsX = 0, cellsY = 0;
  float shadowLength = 0.75f;  // as a share of what the light would give
  float cellSide = 1;
  bool isDerelict = false;  // soot on the walls, moss on the roofs
  bool isSnowy = false;
};
// How far a model reaches on the picture from its foot, in metres; `shadow` for each metre of height more
// to the right.
struct Extent {
  float left = 1e9f, right = -1e9f, low = 1e9f, high = -1e9f;
};
Extent extentOf(const Model& model, float slant, float shadow);
Picture render(const Model& model, int width, int height, const View& view);
// Only the panes of such a share of its windows: those behind which somebody has lit a lamp.
Picture renderLamps(const Model& model, int width, int height, const View& view, float share);

// The model that a recipe describes by its `parts`.
Model modelOf(const Value& parts, uint32_t seed);

// A building, a wreck or a camp as it stands on the map.
Picture drawModel(const Recipe& recipe);

}  // namespace pictures
