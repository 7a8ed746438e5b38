#include "figure.h"

#include <algorithm>
#include <cmath>
#include <functional>

#include "emblem.h"
#include "grounds.h"
#include "icons.h"
#include "noise.h"
#include "scene.h"

namespace pictures {
namespace {

// Draws one person part by part. Places are shares of the body's height: x from the middle, y up from the
// ground.
class Tailor {
 public:
  Tailor(const Recipe& recipe, int width, int height, float tall, float footX, float footY)
      : recipe_(recipe), picture_(width, height), tall_(tall), footX_(footX), footY_(footY) {}

  Picture dress() {
    const std::string skin = recipe_.text("skin", "skin"), trousers = recipe_.text("trousers"),
                      boots = recipe_.text("boots"), shirt = recipe_.text("shirt"),
                      coat = recipe_.text("coat");
    const bool isWoman = recipe_.flag("isWoman");
    const float broad = isWoman ? 0.86f : 1.f;
    if (isWoman && recipe_.get("hair"))
      part(recipe_.text("hair"),
           [&](cairo_t* pen) { blob(pen, 0, 0.905, 0.062, 0.092); });  // falls behind the shoulders
    for (const float side : {-1.f, 1.f}) {
      part(skin, [&](cairo_t* pen) { leg(pen, side, 0.9f); });
      if (!trousers.empty())
        part(trousers, [&](cairo_t* pen) { leg(pen, side, 1.12f); });
      else
        part("cloth", [&](cairo_t* pen) {
          shape(pen,
                {{0, 0.535}, {side * 0.1, 0.535}, {side * 0.108, 0.45}, {side * 0.02, 0.43}, {0, 0.455}});
        });
      foot(side, boots.empty() ? skin : boots, boots.empty() ? 0.045f : 0.13f);
    }
    part(skin, [&](cairo_t* pen) { torso(pen, broad, 0.49f); });
    for (const float side : {-1.f, 1.f}) {
      part(skin, [&](cairo_t* pen) { arm(pen, side * broad, 0.84f, 1); });
      part(recipe_.get("gloves") ? recipe_.text("gloves") : skin, [&](cairo_t* pen) {
        blob(pen, side * 0.176 * broad, 0.452, 0.021, 0.032);
        blob(pen, side * 0.158 * broad, 0.462, 0.009, 0.018);
      });
    }
    if (shirt.empty() && coat.empty() && !isWoman) {  // ribs and chest
      for (const float side : {-1.f, 1.f}) {
        stroke({{side * 0.018, 0.738}, {side * 0.05, 0.728}, {side * 0.085, 0.745}}, 0.003f, 0.28f);
        stroke({{side * 0.045, 0.66}, {side * 0.07, 0.645}}, 0.0025f, 0.2f);
        stroke({{side * 0.05, 0.62}, {side * 0.072, 0.612}}, 0.0025f, 0.2f);
      }
      stroke({{0, 0.75}, {0.002, 0.6}}, 0.0025f, 0.22f);
    }
    if (!shirt.empty()) {
      part(shirt, [&](cairo_t* pen) { torso(pen, broad * 1.05f, 0.47f); });
      for (const float side : {-1.f, 1.f})
        part(shirt,
             [&](cairo_t* pen) { arm(pen, side * broad, 1.0f, recipe_.flag("sleeveless") ? 0.25f : 1); });
    }
    part(skin, [&](cairo_t* pen) {
      shape(pen, {{-0.026, 0.885}, {0.026, 0.885}, {0.034, 0.832}, {0, 0.815}, {-0.034, 0.832}});
    });
    if (!coat.empty()) {
      for (const float side : {-1.f, 1.f}) part(coat, [&](cairo_t* pen) { arm(pen, side * broad, 1.2f, 1); });
      part(coat, [&](cairo_t* pen) {
        shape(pen, {{-0.045, 0.85},
                    {-0.125 * broad, 0.825},
                    {-0.135 * broad, 0.74},
                    {-0.11 * broad, 0.6},
                    {-0.142, 0.37},
                    {-0.07, 0.355},
                    {0, 0.365},
                    {0.07, 0.355},
                    {0.142, 0.37},
                    {0.11 * broad, 0.6},
                    {0.135 * broad, 0.74},
                    {0.125 * broad, 0.825},
                    {0.045, 0.85},
                    {0, 0.77}});
      });
      seam({{0.0, 0.77}, {0.004, 0.6}, {0, 0.365}});
      for (const float side : {-1.f, 1.f}) {
        part(coat, [&](cairo_t* pen) {
          shape(pen,
                {{side * 0.02, 0.862}, {side * 0.062, 0.845}, {side * 0.066, 0.8}, {side * 0.008, 0.745}});
        });  // collar
        part(coat, [&](cairo_t* pen) {
          shape(pen, {{side * 0.045, 0.5}, {side * 0.105, 0.5}, {side * 0.11, 0.44}, {side * 0.05, 0.44}});
        });  // pocket
      }
      for (const float up : {0.7f, 0.63f, 0.5f, 0.44f})
        part("brass", [&](cairo_t* pen) { blob(pen, 0.016, up, 0.006, 0.006); });
    }
    if (recipe_.get("belt")) {
      part(recipe_.text("belt"), [&](cairo_t* pen) {
        shape(pen, {{-0.118, 0.582}, {0.118, 0.582}, {0.12, 0.555}, {-0.12, 0.555}});
      });
      part("brass", [&](cairo_t* pen) {
        shape(pen, {{-0.016, 0.588}, {0.016, 0.588}, {0.016, 0.549}, {-0.016, 0.549}});
      });
    }
    head(skin, isWoman);
    if (recipe_.get("scarf"))
      part(recipe_.text("scarf"), [&](cairo_t* pen) {
        shape(pen, {{-0.06, 0.86},
                    {0, 0.842},
                    {0.06, 0.86},
                    {0.07, 0.815},
                    {0.03, 0.785},
                    {-0.04, 0.79},
                    {-0.07, 0.82}});
      });
    for (const Value& worn : recipe_.get("wears").items()) wear(worn);
    return std::move(picture_);
  }

 private:
  using Points = std::initializer_list<std::pair<double, double>>;

  void part(std::string_view made, const std::function<void(cairo_t*)>& draw) {
    Solid look;
    look.paints = materials(made);
    look.seed = recipe_.seed + ++count_, look.hasShadow = false, look.relief = 0.75f;
    const float small = float(std::min(picture_.width, picture_.height));
    // People are rounder than things, and the same line goes around near and far ones.
    look.soft = 2.6f, look.grain = std::max(1.f, 900 / tall_ * 2.4f);
    look.outline = std::max(1.1f, std::min(tall_, small * 1.3f) * 0.0026f) / (small * 0.014f);
    picture_.lay(solid(drawn(picture_.width, picture_.height,
                             [&](cairo_t* pen) {
                               cairo_translate(pen, footX_, footY_);
                               cairo_scale(pen, tall_, -tall_);
                               draw(pen);
                             }),
                       look));
  }

  // Through the points with soft corners.
  static void shape(cairo_t* pen, Points points) {
    const std::vector<std::pair<double, double>> at(points);
    const size_t count = at.size();
    const auto middle = [&](size_t i) {
      return std::pair((at[i % count].first + at[(i + 1) % count].first) / 2,
                       (at[i % count].second + at[(i + 1) % count].second) / 2);
    };
    // Close to the corner itself, so that the shape stays what was said.
    const auto near = [&](size_t i, size_t to) {
      return std::pair(at[i].first * 0.72 + at[to].first * 0.28, at[i].second * 0.72 + at[to].second * 0.28);
    };
    cairo_move_to(pen, middle(0).first, middle(0).second);
    for (size_t i = 1; i <= count; ++i) {
      const size_t here = i % count, before = (here + count - 1) % count, after = (here + 1) % count;
      const auto a = near(here, before), b = near(here, after), end = middle(here);
      cairo_line_to(pen, a.first, a.second);
      cairo_curve_to(pen, at[here].first, at[here].second, at[here].first, at[here].second, b.first,
                     b.second);
      cairo_line_to(pen, end.first, end.second);
    }
    cairo_close_path(pen);
    cairo_fill(pen);
  }
  static void blob(cairo_t* pen, double x, double y, double width, double height) {
    cairo_save(pen);
    cairo_translate(pen, x, y);
    cairo_scale(pen, width, height);
    cairo_arc(pen, 0, 0, 1, 0, 7);
    cairo_restore(pen);
    cairo_fill(pen);
  }

  static void leg(cairo_t* pen, double side, double thick) {
    const double in = side * (0.056 - 0.04 * thick);
    shape(pen, {{side * 0.002, 0.52},
                {side * 0.104, 0.54},
                {side * (0.058 + 0.044 * thick), 0.42},
                {side * (0.056 + 0.031 * thick), 0.28},
                {side * (0.054 + 0.030 * thick), 0.19},
                {side * (0.052 + 0.021 * thick), 0.05},
                {side * (0.052 - 0.021 * thick), 0.05},
                {side * (0.052 - 0.025 * thick), 0.2},
                {side * (0.05 - 0.025 * thick), 0.3},
                {in, 0.44}});
  }
  void foot(float side, std::string_view made, float high) {
    part(made, [&](cairo_t* pen) {
      shape(pen, {{side * 0.022, high},
                  {side * 0.085, high},
                  {side * 0.08, 0.045},
                  {side * 0.102, 0.012},
                  {side * 0.092, -0.004},
                  {side * 0.024, -0.004},
                  {side * 0.02, 0.03}});
    });
  }
  static void torso(cairo_t* pen, double broad, double hem) {
    shape(pen, {{-0.035, 0.842},
                {-0.1 * broad, 0.822},
                {-0.122 * broad, 0.79},
                {-0.108 * broad, 0.7},
                {-0.092 * broad, 0.6},
                {-0.103, hem + 0.03},
                {-0.1, hem},
                {0.1, hem},
                {0.103, hem + 0.03},
                {0.092 * broad, 0.6},
                {0.108 * broad, 0.7},
                {0.122 * broad, 0.79},
                {0.1 * broad, 0.822},
                {0.035, 0.842},
                {0, 0.815}});
  }
  static void arm(cairo_t* pen, double side, double thick, double length) {
    const auto along = [&](double t) {  // from the shoulder over the elbow to the wrist
      const double x = t < 0.5 ? 0.112 + 0.078 * t : 0.151 + 0.05 * (t - 0.5), y = 0.8 - 0.325 * t;
      return std::pair(side * x, y);
    };
    const auto end = along(length), elbow = along(std::min(0.5, length));
    const double a = 0.03 * thick, b = 0.026 * thick, c = 0.021 * thick;
    shape(pen, {{side * 0.085, 0.825},
                {along(0.08).first + side * a, along(0.08).second + 0.012},
                {elbow.first + side * b, elbow.second},
                {end.first + side * c, end.second},
                {end.first - side * c, end.second - 0.004},
                {elbow.first - side * b, elbow.second - 0.01},
                {along(0.2).first - side * a, along(0.2).second - 0.02}});
  }

  void head(std::string_view skin, bool isWoman) {
    const std::string hair = recipe_.text("hair"), beard = recipe_.text("beard");
    const double jaw = isWoman ? 0.026 : 0.032;
    for (const float side : {-1.f, 1.f})
      part(skin, [&](cairo_t* pen) { blob(pen, side * 0.0475, 0.928, 0.007, 0.013); });
    part(skin, [&](cairo_t* pen) {
      shape(pen, {{-0.03, 0.996},
                  {0.03, 0.996},
                  {0.047, 0.965},
                  {0.046, 0.92},
                  {jaw, 0.88},
                  {0.012, 0.866},
                  {-0.012, 0.866},
                  {-jaw, 0.88},
                  {-0.046, 0.92},
                  {-0.047, 0.965}});
    });
    // Eyes in the shadow of the brow, the nose, the mouth.
    stroke({{-0.032, 0.9405}, {-0.018, 0.944}, {-0.006, 0.939}}, 0.0042f, 0.7f);
    stroke({{0.032, 0.9405}, {0.018, 0.944}, {0.006, 0.939}}, 0.0042f, 0.7f);
    for (const float side : {-1.f, 1.f}) {
      fillInk([&](cairo_t* pen) { blob(pen, side * 0.019, 0.9315, 0.0105, 0.0062); }, 0.35f);
      picture_.lay(plain([&](cairo_t* pen) { blob(pen, side * 0.019, 0.9305, 0.0072, 0.0036); }),
                   rgb(0xe9ddc6));
      fillInk([&](cairo_t* pen) { blob(pen, side * 0.019 - 0.0008, 0.9307, 0.0034, 0.0037); }, 0.95f);
    }
    stroke({{0.004, 0.932}, {0.0075, 0.912}, {0.0, 0.909}}, 0.0026f, 0.45f);
    stroke({{-0.013, 0.8925}, {0, 0.8905}, {0.013, 0.8935}}, 0.0034f, 0.6f);
    if (recipe_.flag("isOld"))
      for (const float side : {-1.f, 1.f}) {
        stroke({{side * 0.011, 0.908}, {side * 0.021, 0.893}}, 0.002f, 0.4f);
        stroke({{side * 0.03, 0.922}, {side * 0.038, 0.918}}, 0.0018f, 0.4f);
      }
    if (!beard.empty()) {
      part(beard, [&](cairo_t* pen) {
        shape(pen, {{-0.046, 0.926},
                    {-0.036, 0.902},
                    {-0.014, 0.9015},
                    {0, 0.904},
                    {0.014, 0.9015},
                    {0.036, 0.902},
                    {0.046, 0.926},
                    {0.043, 0.885},
                    {0.022, 0.852},
                    {0, 0.842},
                    {-0.022, 0.852},
                    {-0.043, 0.885}});
      });
      stroke({{-0.011, 0.8925}, {0, 0.8905}, {0.011, 0.893}}, 0.004f, 0.85f);
    }
    if (!hair.empty()) {
      if (isWoman) {
        part(hair, [&](cairo_t* pen) {
          shape(pen, {{0.0, 1.008},
                      {0.04, 1.0},
                      {0.058, 0.965},
                      {0.058, 0.9},
                      {0.05, 0.872},
                      {0.042, 0.925},
                      {0.034, 0.965},
                      {0.005, 0.978},
                      {-0.03, 0.962},
                      {-0.042, 0.92},
                      {-0.05, 0.872},
                      {-0.058, 0.9},
                      {-0.058, 0.965},
                      {-0.04, 1.0}});
        });
      } else {
        part(hair, [&](cairo_t* pen) {
          shape(pen, {{-0.02, 1.008},
                      {0.03, 1.005},
                      {0.051, 0.98},
                      {0.05, 0.935},
                      {0.043, 0.955},
                      {0.03, 0.972},
                      {-0.01, 0.966},
                      {-0.036, 0.973},
                      {-0.044, 0.95},
                      {-0.05, 0.935},
                      {-0.051, 0.975}});
        });
      }
    }
    if (recipe_.get("glasses"))
      for (const float side : {-1.f, 1.f}) {
        picture_.lay(plain([&](cairo_t* pen) { blob(pen, side * 0.0195, 0.9295, 0.0135, 0.0115); }),
                     rgb(0xcfe0d2, 0.25f));
        picture_.lay(plain([&](cairo_t* pen) {
                       cairo_set_line_width(pen, 0.003);
                       cairo_arc(pen, side * 0.0195, 0.9295, 0.0135, 0, 7);
                       cairo_stroke(pen);
                       cairo_move_to(pen, side * 0.006, 0.931);
                       cairo_line_to(pen, 0, 0.932);
                       cairo_stroke(pen);
                     }),
                     kInk);
      }
  }

  void wear(const Value& worn) {
    const float size = float(worn["size"].number(0.2)) * tall_;
    const int side = std::max(8, int(size * 1.2f));
    Solid look;
    look.paints = materials(worn[2].text("iron"));
    look.seed = recipe_.seed + ++count_, look.hasShadow = false, look.relief = 0.9f;
    look.outline =
        std::max(1.1f, std::min(tall_, float(std::min(picture_.width, picture_.height)) * 1.3f) * 0.0026f) /
        (float(side) * 0.014f);
    const Placing placing = {0.5f, 0.5f, size / float(side), float(worn["turn"].number()),
                             static_cast<bool>(worn["mirror"])};
    picture_.lay(solid(icon(worn[1].text(), side, side, placing), look),
                 int(footX_ + float(worn["x"].number()) * tall_) - side / 2,
                 int(footY_ - float(worn["y"].number(0.7)) * tall_) - side / 2);
  }

  Mask plain(const std::function<void(cairo_t*)>& draw) {
    return drawn(picture_.width, picture_.height, [&](cairo_t* pen) {
      cairo_translate(pen, footX_, footY_);
      cairo_scale(pen, tall_, -tall_);
      draw(pen);
    });
  }
  void fillInk(const std::function<void(cairo_t*)>& draw, float strength) {
    picture_.lay(plain(draw), kInk.fade(strength));
  }
  void stroke(Points points, float thick, float strength) {
    fillInk(
        [&](cairo_t* pen) {
          cairo_set_line_width(pen, thick);
          for (const auto& [x, y] : points) cairo_line_to(pen, x, y);
          cairo_stroke(pen);
        },
        strength);
  }
  void seam(Points points) { stroke(points, 0.0035f, 0.7f); }

  const Recipe& recipe_;
  Picture picture_;
  float tall_, footX_, footY_;
  uint32_t count_ = 0;
};

}  // namespace

Picture drawFigure(const Recipe& recipe) {
  const float width = float(recipe.width), height = float(recipe.height),
              tall = std::min(height * 0.9f, width * 2.1f);
  return Tailor(recipe, recipe.width, recipe.height, tall, width / 2, height * 0.96f).dress();
}

Picture person(const Value& clothes, uint32_t seed, int tall) {
  Recipe recipe;
  recipe.own = clothes, recipe.seed = seed;
  const int width = tall / 2, height = tall + tall / 12;
  return Tailor(recipe, width, height, float(tall), float(width) / 2, float(height) - 2).dress();
}

Picture drawChart(const Recipe& recipe) {
  const int width = recipe.width, height = recipe.height;
  const float w = float(width), h = float(height), zoom = recipe.number("zoom", 1.25f), tall = h * zoom,
              footX = w * 0.3f;
  const float footY = h * 0.98f + tall * recipe.number("low", 0.12f);
  Picture page(width, height);
  page.lay(Mask(width, height).made([](int, int, float) { return 1.0f; }), Color{1, 1, 1, 1});
  // Everything is printed in one brown ink, darker where the body lies in shade.
  const auto print = [&](Picture drawing, float strength) {
    drawing.shade([](int, int, Color c) {
      const float grey = clamp01(c.r * 0.4f + c.g * 0.45f + c.b * 0.15f);
      return mix(rgb(0x2f1c10), rgb(0xe9d3a6), std::pow(grey, 0.8f)).fade(c.a);
    });
    page.lay(drawing, 0, 0, strength);
  };
  print(Tailor(recipe, width, height, tall, footX, footY).dress(), 0.88f);
  const Value& place = recipe.get("at");
  const float x = footX + float(place[1].number(0)) * tall, y = footY - float(place[2].number(0.7)) * tall,
              size = float(place[3].number(0.09)) * tall;
  const Noise noise{recipe.seed};
  const Mask pain = Mask(width, height).made([&](int px, int py, float) {
    const float away = std::hypot(float(px) - x, float(py) - y) / size;
    return step(1.25f, 0.1f, away + noise.clouds(float(px) / size, float(py) / size, 3) * 0.25f);
  });
  page.shade([&](int px, int py, Color c) {
    return mix(c, Color{c.r, c.g * 0.28f, c.b * 0.2f, 1}, pain.at(px, py));
  });
  const Mask ring = drawn(width, height, [&](cairo_t* pen) {
    cairo_set_line_width(pen, h * 0.008);
    cairo_arc(pen, x, y, size * 1.35, 0.3, 6.1);
    cairo_stroke(pen);
    cairo_move_to(pen, x + size * 1.35, y);
    cairo_line_to(pen, w * 0.56, h * 0.42);
    cairo_stroke(pen);
  });
  page.lay(ring, rgb(0x8e2316, 0.85f));
  Solid look;
  look.paints = materials(recipe.own[2].text("bone"));
  look.seed = recipe.seed, look.hasShadow = false;
  print(solid(icon(recipe.own[1].text(iconFor(recipe.name())), width, height, {0.76f, 0.45f, 0.56f}), look),
        0.92f);
  // It lies on the paper of a dialog, printed through, and has no edges of its own.
  page.shade([&](int px, int py, Color c) {
    const float dx = std::fabs(float(px) / w - 0.5f) * 2, dy = std::fabs(float(py) / h - 0.5f) * 2;
    return mix(c, Color{1, 1, 1, 1}, step(0.85f, 1, std::max(dx, dy)));
  });
  return page;
}

Picture drawPortrait(const Recipe& recipe) {
  Picture picture = drawScene(recipe);
  const float width = float(recipe.width), height = float(recipe.height),
              tall = height * recipe.number("zoom", 3.2f);
  // The chin lies a little below the middle.
  Picture person = Tailor(recipe, recipe.width, recipe.height, tall, width * recipe.number("stand", 0.5f),
                          height * 0.54f + tall * 0.88f)
                       .dress();
  picture = picture.blurred(height * 0.008f);
  const Mask body = person.cover();
  picture.lay(body.moved(width * 0.03f, height * 0.03f).blurred(height * 0.04f), kInk.fade(0.5f));
  // The place lends its light.
  const Color air = picture.soft(width * 0.2f, height * 0.3f);
  person.shade([&](int x, int y, Color c) {
    const float side = float(x) / width, low = float(y) / height;
    const float rim = clamp01(1 - body.soft(float(x) - width * 0.012f, float(y) - height * 0.01f));
    c = mix(c, Color{c.r * (0.55f + air.r), c.g * (0.55f + air.g), c.b * (0.55f + air.b), c.a}, 0.55f) *
        (1.12f - side * 0.35f - low * 0.22f);
    return mix(c, Color{1.0f, 0.86f, 0.62f, c.a}, rim * 0.5f);
  });
  picture.lay(person);
  return picture;
}

}  // namespace pictures
