#include "model.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>
#include <numbers>
#include <stdexcept>

#include "noise.h"
#include "travel.h"

namespace pictures {
namespace {

constexpr float kDegree = std::numbers::pi_v<float> / 180;

Vec cross(const Vec& a, const Vec& b) {
  return {a.y * b.z - a.z * b.y, a.z * b.x - a.x * b.z, a.x * b.y - a.y * b.x};
}
float dot(const Vec& a, const Vec& b) { return a.x * b.x + a.y * b.y + a.z * b.z; }
float lengthOf(const Vec& a) { return std::sqrt(dot(a, a)); }
Vec unit(const Vec& a) { return a * (1 / std::max(1e-6f, lengthOf(a))); }
Vec turned(const Vec& a, float degrees) {
  const float c = std::cos(degrees * kDegree), s = std::sin(degrees * kDegree);
  return {a.x * c - a.y * s, a.x * s + a.y * c, a.z};
}

}  // namespace

void Model::face(const Corner& a, const Corner& b, const Corner& c, int part, float width, float height) {
  faces.push_back({{a, b, c}, made, windows, part, width, height});
}

void Model::quad(const Vec (&at)[4], int part, bool isWall) {
  const Vec normal = unit(cross(at[1] - at[0], at[3] - at[0]));
  const float width = lengthOf(at[1] - at[0]), height = lengthOf(at[3] - at[0]);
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

void Model::box(Vec centre, Vec size, float turn, float tilt) {
  const int part = ++parts_;
  Vec corner[8];
  wide_ = std::max(size.x, size.y);
  for (int i = 0; i < 8; ++i) {
    Vec at = {(i & 1 ? 0.5f : -0.5f) * size.x, (i & 2 ? 0.5f : -0.5f) * size.y,
              (i & 4 ? 0.5f : -0.5f) * size.z};
    const float c = std::cos(tilt * kDegree), s = std::sin(tilt * kDegree);
    at = {at.x * c - at.z * s, at.y, at.x * s + at.z * c};
    corner[i] = turned(at, turn) + centre;
  }
  quad({corner[0], corner[1], corner[5], corner[4]}, part);
  quad({corner[1], corner[3], corner[7], corner[5]}, part);
  quad({corner[3], corner[2], corner[6], corner[7]}, part);
  quad({corner[2], corner[0], corner[4], corner[6]}, part);
  quad({corner[4], corner[5], corner[7], corner[6]}, part, false);
}

void Model::rod(Vec from, Vec to, float thick, float thickEnd, int sides) {
  const int part = ++parts_;
  if (thickEnd < 0) thickEnd = thick;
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
  constexpr int kAround = 14, kUp = 8;
  const auto at = [&](int i, int j) {
    const float a = float(i) / kAround * 2 * std::numbers::pi_v<float>,
                b = (float(j) / kUp - 0.5f) * std::numbers::pi_v<float>;
    const Vec n = {std::cos(a) * std::cos(b), std::sin(a) * std::cos(b), std::sin(b)};
    return Corner{centre + Vec{n.x * radius.x, n.y * radius.y, n.z * radius.z},
                  unit({n.x / radius.x, n.y / radius.y, n.z / radius.z}), float(i) / kAround, float(j) / kUp};
  };
  for (int i = 0; i < kAround; ++i)
    for (int j = 0; j < kUp; ++j) {
      face(at(i, j), at(i + 1, j), at(i + 1, j + 1), part);
      face(at(i, j), at(i + 1, j + 1), at(i, j + 1), part);
    }
}

void Model::roof(Vec centre, Vec size, float ridge, float turn) {
  const int part = ++parts_;
  const auto place = [&](float x, float y, float z) { return turned({x, y, z}, turn) + centre; };
  const float w = size.x / 2, d = size.y / 2, r = ridge / 2;
  const Vec a = place(-w, -d, 0), b = place(w, -d, 0), c = place(w, d, 0), e = place(-w, d, 0),
            f = place(-r, 0, size.z), g = place(r, 0, size.z);
  const Windows kept = windows;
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
    face.part += parts_;
    faces.push_back(face);
  }
  parts_ += other.parts_;
}

namespace {

struct Pixel {
  float depth = -1e9f;
  int part = 0;
  Vec normal, at;  // of the model, before it was seen at a slant
  float u = 0, v = 0;
  const Model::Face* face = nullptr;
};

// The glass of a window, boards over it, or the hole that is left.
bool isWindow(const Pixel& pixel, float& frame) {
  const Windows& rows = pixel.face->windows;
  if (!rows.across || std::fabs(pixel.normal.z) > 0.5f) return false;
  const float x = pixel.u * float(rows.across), y = pixel.v * float(rows.up);
  const float fx = std::fabs(x - std::floor(x) - 0.5f), fy = std::fabs(y - std::floor(y) - 0.52f);
  frame = std::max(fx / 0.27f, fy / 0.31f);
  return frame < 1.22f;
}

Color surface(const Pixel& pixel, const Vec& light, uint32_t seed) {
  const float facing = std::max(0.f, dot(pixel.normal, light));
  // The side away from the light gets some from the sky; the foot of a wall lies in the dirt.
  float lit = 0.17f + facing * 0.62f + 0.12f * std::max(0.f, pixel.normal.z) + 0.05f * step(0, 3, pixel.at.z);
  const bool isFlat = std::fabs(pixel.normal.z) > 0.6f;
  const float u = (isFlat ? pixel.at.x : pixel.at.x + pixel.at.y) * 0.12f,
              v = (isFlat ? pixel.at.y : pixel.at.z) * 0.12f;
  float frame = 9;
  if (isWindow(pixel, frame)) {
    const Windows& rows = pixel.face->windows;
    const float luck =
        grain(int(pixel.u * float(rows.across)) + pixel.part * 37, int(pixel.v * float(rows.up)), seed) *
            0.5f +
        0.5f;
    if (frame > 1) return shine(material("pale"), lit * 0.72f, u, v, seed);
    if (luck < rows.broken) return rgb(0x0d0b09);
    if (luck < rows.broken * 1.5f) return shine(material("wood"), lit, u * 3, v * 3, seed);
    return shine(
        material("glass"),
        0.16f + lit * 0.35f + 0.12f * (pixel.v * float(rows.up) - std::floor(pixel.v * float(rows.up))), u, v,
        seed);
  }
  return shine(*pixel.face->made, lit, u, v, seed + uint32_t(pixel.part));
}

}  // namespace

Picture render(const Model& model, int width, int height, const View& view) {
  constexpr int kFine = 2;
  const int w = width * kFine, h = height * kFine;
  const float scale = view.scale * kFine, down = std::sin(view.slant * kDegree),
              upright = std::cos(view.slant * kDegree);
  const float cx = view.x * float(w), cy = view.y * float(h);
  std::vector<Pixel> pixels(size_t(w) * h);
  const auto project = [&](const Vec& at) {
    return Vec{cx + at.x * scale, cy - (at.y * down + at.z * upright) * scale, at.z * down - at.y * upright};
  };
  for (const Model::Face& face : model.faces) {
    const Vec a = project(face.corners[0].at), b = project(face.corners[1].at),
              c = project(face.corners[2].at);
    const float area = (b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x);
    if (std::fabs(area) < 1e-4f) continue;
    const int x0 = std::max(0, int(std::min({a.x, b.x, c.x}))),
              x1 = std::min(w - 1, int(std::max({a.x, b.x, c.x})) + 1);
    const int y0 = std::max(0, int(std::min({a.y, b.y, c.y}))),
              y1 = std::min(h - 1, int(std::max({a.y, b.y, c.y})) + 1);
    for (int y = y0; y <= y1; ++y)
      for (int x = x0; x <= x1; ++x) {
        const float px = float(x) + 0.5f, py = float(y) + 0.5f;
        const float i = ((b.x - px) * (c.y - py) - (b.y - py) * (c.x - px)) / area,
                    j = ((c.x - px) * (a.y - py) - (c.y - py) * (a.x - px)) / area, k = 1 - i - j;
        if (i < 0 || j < 0 || k < 0) continue;
        Pixel& pixel = pixels[size_t(y) * w + x];
        const float depth = a.z * i + b.z * j + c.z * k;
        if (depth <= pixel.depth) continue;
        const auto blend = [&](const Vec& p, const Vec& q, const Vec& r) { return p * i + q * j + r * k; };
        const Model::Corner* corner = face.corners;
        pixel = {depth,
                 face.part,
                 blend(corner[0].normal, corner[1].normal, corner[2].normal),
                 blend(corner[0].at, corner[1].at, corner[2].at),
                 corner[0].u * i + corner[1].u * j + corner[2].u * k,
                 corner[0].v * i + corner[1].v * j + corner[2].v * k,
                 &face};
      }
  }
  if (view.cellsX) {
    // Numbered column by column; the red value lies in the middle of as many tenths.
    float left = 1e9f, right = -1e9f, front = 1e9f, back = -1e9f;
    for (const Model::Face& face : model.faces)
      for (const Model::Corner& corner : face.corners) {
        const Vec at = turned(corner.at, 45);
        left = std::min(left, at.x), right = std::max(right, at.x), front = std::min(front, at.y),
        back = std::max(back, at.y);
      }
    Picture numbers(w, h, rgb(0x000000));
    for (int at = 0; at < w * h; ++at) {
      if (!pixels[at].face) continue;
      const Vec place = turned(pixels[at].at, 45);
      const int column =
          std::clamp(int((place.x - left) / (right - left) * float(view.cellsX)), 0, view.cellsX - 1);
      const int row =
          std::clamp(int((back - place.y) / (back - front) * float(view.cellsY)), 0, view.cellsY - 1);
      numbers.pixels[at] = {(float(column * view.cellsY + row) + 1.5f) / 10, 0, 0, 1};
    }
    return numbers.resized(width, height);
  }
  // From the upper left of the picture, a little towards the eye.
  const Vec light = unit({-0.62f, -0.42f, 0.72f});
  Picture result(w, h);
  if (view.hasShadow) {
    // Where the light is kept from the ground.
    Mask shadow = drawn(w, h, [&](cairo_t* pen) {
      for (const Model::Face& face : model.faces) {
        for (const Model::Corner& corner : face.corners) {
          const Vec at = project({corner.at.x - light.x / light.z * corner.at.z * 0.75f,
                                  corner.at.y - light.y / light.z * corner.at.z * 0.75f, 0});
          cairo_line_to(pen, at.x, at.y);
        }
        cairo_close_path(pen);
        cairo_fill(pen);
      }
    });
    result.lay(shadow.blurred(float(std::min(w, h)) * 0.008f), kInk.fade(0.5f));
  }
  const float gap = 0.35f / std::max(1.f, view.scale / 20);
  Mask cover(w, h), lines(w, h);
  for (int y = 0; y < h; ++y)
    for (int x = 0; x < w; ++x) {
      const Pixel& pixel = pixels[size_t(y) * w + x];
      if (!pixel.face) continue;
      cover.at(x, y) = 1;
      result.raw(x, y) = surface(pixel, light, view.seed);
      // Ink where one thing ends in front of another, thinner where a surface bends.
      for (const auto& [ox, oy] : {std::pair{1, 0}, {0, 1}, {-1, 0}, {0, -1}}) {
        const int nx = x + ox, ny = y + oy;
        if (nx < 0 || ny < 0 || nx >= w || ny >= h) continue;
        const Pixel& next = pixels[size_t(ny) * w + nx];
        if (!next.face) continue;
        if (pixel.depth > next.depth + gap || (pixel.part != next.part && pixel.depth > next.depth))
          lines.at(x, y) = std::max(lines.at(x, y), 0.8f);
        else if (dot(pixel.normal, next.normal) < 0.75f)
          lines.at(x, y) = std::max(lines.at(x, y), 0.4f);
      }
    }
  result.lay(lines, kInk.fade(view.lines));
  const float rim = float(kFine) * 0.9f;
  const Mask grown = cover.grown(rim);
  Picture outlined(w, h);
  outlined.lay(result);
  outlined.lay(grown.made([&](int x, int y, float value) { return value * (1 - cover.at(x, y)); }),
               kInk.fade(0.9f * view.lines));
  return outlined.resized(width, height);
}

namespace {

// Streets of houses that fill a circle on the picture, tall in the middle: a town as the map shows it.
void addTown(Model& model, float across, float tall, uint32_t seed) {
  constexpr float kLot = 9;
  constexpr int kBlock = 4;  // lots from street to street
  Dice dice(seed + 9);
  const int reach = static_cast<int>(across / kLot) + 2;
  const auto made = [&](std::initializer_list<std::string_view> choice) {
    model.made = &material(*(choice.begin() + dice.whole(0, static_cast<int>(choice.size()) - 1)));
  };
  for (int row = -reach; row <= reach; ++row)
    for (int column = -reach; column <= reach; ++column) {
      const float x = kLot * static_cast<float>(column), y = kLot * static_cast<float>(row);
      // Seen at a slant from a corner, the ground is almost half as high as wide.
      const float away = std::hypot(x - y, 0.55f * (x + y)) * 0.7071f / (across / 2);
      if (away > 1) continue;
      const bool isAlongX = row % kBlock == 0, isAlongY = column % kBlock == 0;
      model.windows = {};
      if (isAlongX || isAlongY) {
        made({"stone"});
        model.box({x, y, 0.1f}, {isAlongX ? kLot : 3.4f, isAlongY ? kLot : 3.4f, 0.1f});
        continue;
      }
      if (dice.chance(0.12f)) {
        made({"moss"});
        for (int i = 0; i < 3; ++i) {
          const Vec foot{x + dice.between(-3, 3), y + dice.between(-3, 3), 0};
          model.rod(foot, foot + Vec{0, 0, dice.between(4, 7)}, 1.5f, 0.05f, 7);
        }
        continue;
      }
      const float high = tall * (1 - away) * dice.between(0.5f, 1.15f);
      const bool isTurned = dice.chance(0.5f), isRuin = dice.chance(0.15f);
      if (high > 6) {
        made({"cloth", "grey", "pale", "blue", "yellow"});
        model.windows = {3, static_cast<int>(high / 2.8f), 0.4f};
        model.box({x, y, high / 2}, {isTurned ? 5.4f : 7.6f, isTurned ? 7.6f : 5.4f, high});
        model.windows = {};
        made({"stone", "grey"});
        model.box({x, y, high + 0.25f}, {isTurned ? 5.8f : 8, isTurned ? 8 : 5.8f, 0.5f});
        continue;
      }
      made({"cloth", "wood", "pale", "wood", "darkwood"});
      model.windows = {2, 1, 0.4f};
      const float wide = dice.between(4.6f, 6.4f), deep = dice.between(4, 5);
      model.box({x, y, 1.3f}, {isTurned ? deep : wide, isTurned ? wide : deep, isRuin ? 1.6f : 2.6f});
      model.windows = {};
      made({"rust", "rust", "red", "iron", "moss"});
      if (!isRuin) model.roof({x, y, 2.6f}, {wide + 1, deep + 1, 2.4f}, wide + 1, isTurned ? 90 : 0);
    }
}

}  // namespace

Model modelOf(const Value& parts, uint32_t seed) {
  Model model;
  for (const Value& part : parts.items()) {
    const std::string kind(part[1].text());
    const auto vec = [&](Key key, Vec fallback = {}) {
      const Value& from = part[key];
      return from.isNothing()
                 ? fallback
                 : Vec{float(from[1].number()), float(from[2].number()), float(from[3].number())};
    };
    model.made = &material(part["paint"].text("grey"));
    const Value& rows = part["windows"];
    model.windows = {rows[1].whole(), rows[2].whole(), float(rows[3].number(0.25))};
    const Vec at = vec("at"), size = vec("size", {1, 1, 1});
    const float turn = float(part["turn"].number());
    if (kind == "box")
      model.box({at.x, at.y, at.z + size.z / 2}, size, turn, float(part["tilt"].number()));
    else if (kind == "roof")
      model.roof(at, size, float(part["ridge"].number(size.x)), turn);
    else if (kind == "ball")
      model.ball(at, size);
    else if (kind == "rod")
      model.rod(at, vec("to"), float(part["thick"].number(0.1)), float(part["thin"].number(-1)));
    else if (kind == "trees") {
      Dice dice(seed + uint32_t(at.x * 10));
      for (int i = 0, count = part["count"].whole(5); i < count; ++i) {
        const Vec foot = at + Vec{dice.between(-1, 1) * size.x / 2, dice.between(-1, 1) * size.y / 2, 0};
        const float tall = size.z * dice.between(0.7f, 1.1f);
        for (int tier = 0; tier < 3; ++tier)
          model.rod(foot + Vec{0, 0, tall * (0.15f + 0.25f * float(tier))},
                    foot + Vec{0, 0, tall * (0.55f + 0.23f * float(tier))},
                    tall * (0.22f - 0.05f * float(tier)), 0.01f, 7);
      }
    } else if (kind == "wheels") {  // a pair on each of the named axles
      for (const Value& axle : part["axles"].items())
        for (const float side : {-1.f, 1.f}) {
          const float wide = float(part["wide"].number(0.2)), thick = float(part["thick"].number(0.35));
          const Vec hub = {float(axle.number()), side * float(part["apart"].number(0.75)), at.z + thick};
          model.made = &material("rubber");
          model.rod(hub + Vec{0, -wide / 2, 0}, hub + Vec{0, wide / 2, 0}, thick, thick, 16);
          model.made = &material(part["paint"].text("steel"));
          model.rod(hub + Vec{0, side * wide * 0.5f, 0}, hub + Vec{0, side * wide * 0.58f, 0}, thick * 0.55f,
                    thick * 0.5f, 12);
          if (part["single"]) break;
        }
    } else if (kind == "survivor") {
      Model rider = survivor({0, 1, static_cast<bool>(part["sits"])});
      rider.turn(-90 + turn);
      rider.move(at);
      model.add(rider);
    } else if (kind == "town") {
      addTown(model, size.x, size.z, seed);
    } else if (kind == "rubble") {
      Dice dice(seed + 5);
      for (int i = 0, count = part["count"].whole(14); i < count; ++i) {
        const float one = dice.between(0.2f, 0.75f) * size.z;
        model.box(at + Vec{dice.between(-1, 1) * size.x / 2, dice.between(-1, 1) * size.y / 2, one * 0.3f},
                  {one * dice.between(0.6f, 1.6f), one, one * 0.8f}, dice.between(0, 90),
                  dice.between(-20, 20));
      }
    } else {
      throw std::runtime_error("a model has no part of the kind " + kind);
    }
  }
  return model;
}

Picture drawModel(const Recipe& recipe) {
  Model model = modelOf(recipe.get("parts"), recipe.seed);
  if (model.faces.empty()) throw std::runtime_error("the model has no parts");
  model.turn(recipe.number("turn", 45));
  // As large as fits, its foot on the lower edge.
  const float down = std::sin(33.4f * kDegree), upright = std::cos(33.4f * kDegree);
  float left = 1e9f, right = -1e9f, low = 1e9f, high = -1e9f;
  for (const Model::Face& face : model.faces)
    for (const Model::Corner& corner : face.corners) {
      const float y = corner.at.y * down + corner.at.z * upright;
      left = std::min(left, corner.at.x), right = std::max(right, corner.at.x + corner.at.z * 0.66f),
      low = std::min(low, y), high = std::max(high, y);
    }
  View view;
  view.seed = recipe.seed;
  view.scale =
      std::min(float(recipe.width) * 0.92f / (right - left), float(recipe.height) * 0.92f / (high - low));
  view.x = 0.5f - (left + right) / 2 * view.scale / float(recipe.width);
  view.y = 0.95f + low * view.scale / float(recipe.height);
  view.cellsX = recipe.get("cells")[1].whole(), view.cellsY = recipe.get("cells")[2].whole();
  return render(model, recipe.width, recipe.height, view);
}

Picture drawRoad(const Recipe& recipe) {
  // The name ends with four digits and a variant: 2 joins the left, upper, right and lower neighbour.
  const std::string name = recipe.name();
  const std::string code = name.substr(name.find_first_of("12"), 4);
  const int variant = std::atoi(name.c_str() + name.rfind('_') + 1);
  constexpr float kCell = 10, kRoad = 3.6f;
  Model model;
  const auto slab = [&](float x, float y, float wide, float deep, float up, std::string_view made) {
    model.made = &material(made);
    model.box({x, -y, up}, {wide, deep, 0.02f});
  };
  constexpr std::pair<float, float> kSides[] = {{-1, 0}, {0, -1}, {1, 0}, {0, 1}};
  slab(0, 0, kRoad + 1.2f, kRoad + 1.2f, 0.02f, "stone");
  for (int i = 0; i < 4; ++i)
    if (code[i] == '2') {
      const auto [x, y] = kSides[i];
      const float reach = kCell / 2, thick = x != 0 ? 0 : 1;
      slab(x * reach / 2, y * reach / 2, thick ? kRoad + 1.2f : reach, thick ? reach : kRoad + 1.2f, 0.02f,
           "stone");
    }
  slab(0, 0, kRoad, kRoad, 0.06f, "black");
  for (int i = 0; i < 4; ++i)
    if (code[i] == '2') {
      const auto [x, y] = kSides[i];
      const bool isAlongX = x != 0;
      slab(x * kCell / 4, y * kCell / 4, isAlongX ? kCell / 2 : kRoad, isAlongX ? kRoad : kCell / 2, 0.06f,
           "black");
      for (const float at : {0.28f, 0.42f})
        slab(x * kCell * at, y * kCell * at, isAlongX ? 0.8f : 0.16f, isAlongX ? 0.16f : 0.8f, 0.1f, "cloth");
    }
  if (variant > 1) {  // something was left behind
    Dice dice(recipe.seed);
    model.made = &material(dice.chance(0.5f) ? "rust" : "moss");
    const float turn = dice.between(-40, 40);
    model.box({0.3f, 0.2f, 0.55f}, {2.6f, 1.1f, 0.5f}, turn);
    model.box({0.2f, 0.2f, 1}, {1.3f, 1, 0.45f}, turn);
  }
  model.turn(-45);
  View view;
  view.scale = float(recipe.width) / (kCell * std::numbers::sqrt2_v<float>);
  view.y = 0.6f, view.hasShadow = false, view.seed = recipe.seed, view.lines = 0;
  return render(model, recipe.width, recipe.height, view);
}

}  // namespace pictures
