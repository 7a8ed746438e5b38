#include "figure.h"

#include <algorithm>
#include <cmath>
#include <functional>

#include "body.h"
#include "emblem.h"
#include "grounds.h"
#include "icons.h"
#include "noise.h"
#include "scene.h"

namespace pictures {
namespace {

class Tailor : public Body {
 public:
  using Body::Body;

  Picture dress() {
    const std::string skin = recipe.text("skin", "skin"), shirt = recipe.text("shirt"),
                      coat = recipe.text("coat");
    const bool isWoman = recipe.flag("isWoman");
    const float broad = isWoman ? 0.86f : 1.f;
    if (isWoman && recipe.get("hair")) {  // falls behind the shoulders
      part(recipe.text("hair"), [&](cairo_t* pen) { blob(pen, 0, 0.905, 0.062, 0.092); });
      strands(200, 0.04f, -0.06f, 0.84f, 0.06f, 0.95f);
      shadow(0.6f, 0.01f, {{-0.05, 0.93}, {0.07, 0.93}, {0.07, 0.81}, {-0.04, 0.81}});
    }
    wearLegs(skin);
    bareTrunk(skin, broad);
    if (shirt.empty() && coat.empty() && !isWoman) ribs();
    if (!shirt.empty()) wearShirt(shirt, broad);
    part(skin, [&](cairo_t* pen) {
      shape(pen, {{-0.026, 0.885}, {0.026, 0.885}, {0.034, 0.832}, {0, 0.815}, {-0.034, 0.832}});
    });
    shadow(0.75f, 0.006f, {{-0.03, 0.9}, {0.04, 0.9}, {0.036, 0.83}, {0.014, 0.85}, {-0.016, 0.856}});
    if (!shirt.empty()) wearNeckband(shirt);
    if (!coat.empty()) wearCoat(coat, broad);
    if (recipe.get("belt")) wearBelt();
    drawHead(*this, skin);
    if (recipe.get("scarf")) wearScarf();
    for (const Value& worn : recipe.get("wears").items()) wear(worn);
    soil();
    return std::move(picture);
  }

 private:
  void wearLegs(const std::string& skin) {
    const std::string trousers = recipe.text("trousers"), boots = recipe.text("boots");
    for (const float side : {-1.f, 1.f}) {
      part(skin, [&](cairo_t* pen) { leg(pen, side, 0.9f); });
      if (!trousers.empty()) {
        part(trousers, [&](cairo_t* pen) { leg(pen, side, 1.12f); });
        creases(side);
      } else {
        part("cloth", [&](cairo_t* pen) {
          shape(pen,
                {{0, 0.535}, {side * 0.1, 0.535}, {side * 0.108, 0.45}, {side * 0.02, 0.43}, {0, 0.455}});
        });
      }
      foot(side, boots.empty() ? skin : boots, boots.empty() ? 0.045f : 0.13f);
    }
  }
  void bareTrunk(const std::string& skin, float broad) {
    part(skin, [&](cairo_t* pen) { torso(pen, broad, 0.49f); });
    for (const float side : {-1.f, 1.f}) {
      part(skin, [&](cairo_t* pen) { arm(pen, side * broad, 0.84f, 1); });
      part(recipe.get("gloves") ? recipe.text("gloves") : skin, [&](cairo_t* pen) {
        blob(pen, side * 0.176 * broad, 0.452, 0.021, 0.032);
        blob(pen, side * 0.158 * broad, 0.462, 0.009, 0.018);
      });
    }
  }
  void ribs() {
    for (const float side : {-1.f, 1.f}) {
      stroke({{side * 0.018, 0.738}, {side * 0.05, 0.728}, {side * 0.085, 0.745}}, 0.003f, 0.28f);
      stroke({{side * 0.045, 0.66}, {side * 0.07, 0.645}}, 0.0025f, 0.2f);
      stroke({{side * 0.05, 0.62}, {side * 0.072, 0.612}}, 0.0025f, 0.2f);
    }
    stroke({{0, 0.75}, {0.002, 0.6}}, 0.0025f, 0.22f);
  }
  void wearShirt(const std::string& shirt, float broad) {
    part(shirt, [&](cairo_t* pen) { torso(pen, broad * 1.05f, 0.47f); });
    folds(broad);
    for (const float side : {-1.f, 1.f})
      part(shirt, [&](cairo_t* pen) { arm(pen, side * broad, 1.0f, recipe.flag("sleeveless") ? 0.25f : 1); });
  }
  void wearNeckband(const std::string& shirt) {
    part(shirt, [&](cairo_t* pen) {
      cairo_set_line_width(pen, 0.011);
      cairo_move_to(pen, -0.037, 0.846);
      cairo_curve_to(pen, -0.025, 0.815, 0.025, 0.815, 0.037, 0.846);
      cairo_stroke(pen);
    });
  }
  void wearCoat(const std::string& coat, float broad) {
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
    folds(broad);
    shadow(0.45f, 0.008f, {{-0.06, 0.87}, {0.075, 0.87}, {0.05, 0.81}, {0.01, 0.75}, {-0.045, 0.81}});
    seam({{0.0, 0.77}, {0.004, 0.6}, {0, 0.365}});
    for (const float side : {-1.f, 1.f}) {
      part(coat, [&](cairo_t* pen) {
        shape(pen, {{side * 0.02, 0.862}, {side * 0.062, 0.845}, {side * 0.066, 0.8}, {side * 0.008, 0.745}});
      });  // collar
      part(coat, [&](cairo_t* pen) {
        shape(pen, {{side * 0.045, 0.5}, {side * 0.105, 0.5}, {side * 0.11, 0.44}, {side * 0.05, 0.44}});
      });  // pocket
    }
    for (const float up : {0.7f, 0.63f, 0.5f, 0.44f})
      part("brass", [&](cairo_t* pen) { blob(pen, 0.016, up, 0.006, 0.006); });
  }
  void wearBelt() {
    part(recipe.text("belt"), [&](cairo_t* pen) {
      shape(pen, {{-0.118, 0.582}, {0.118, 0.582}, {0.12, 0.555}, {-0.12, 0.555}});
    });
    part("brass", [&](cairo_t* pen) {
      shape(pen, {{-0.016, 0.588}, {0.016, 0.588}, {0.016, 0.549}, {-0.016, 0.549}});
    });
  }
  void wearScarf() {
    part(recipe.text("scarf"), [&](cairo_t* pen) {
      shape(pen, {{-0.06, 0.86},
                  {0, 0.842},
                  {0.06, 0.86},
                  {0.07, 0.815},
                  {0.03, 0.785},
                  {-0.04, 0.79},
                  {-0.07, 0.82}});
    });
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

  void shadow(float strength, float soft, Points points) {
    tone(kInk.fade(strength), soft, [&](cairo_t* pen) { shape(pen, points); });
  }
  void creases(double side) {
    shadow(0.4f, 0.01f,
           {{side * 0.052 + 0.03, 0.55},
            {side * 0.052 + 0.06, 0.55},
            {side * 0.052 + 0.05, 0.04},
            {side * 0.052 + 0.012, 0.04}});
    for (const double up : {0.5, 0.315, 0.285, 0.165, 0.14})  // at the hip, the knee and over the boot
      shadow(0.45f, 0.0028f,
             {{side * 0.015, up},
              {side * 0.05, up - 0.012},
              {side * 0.09, up + 0.006},
              {side * 0.05, up - 0.003}});
  }
  // The road has left its dust and mud, most of it low down.
  void soil() {
    const Noise noise{recipe.seed};
    picture.shade([&](int x, int y, Color c) {
      const float up = (footY - float(y)) / tall,
                  patch = noise.clouds(float(x) / tall * 14, float(y) / tall * 14, 4);
      const float dirt = clamp01(0.5f - up * 0.55f + patch * 0.55f) * step(0.87f, 0.8f, up) * 0.75f;
      return mix(c, Color{c.r * 0.5f + 0.03f, c.g * 0.42f + 0.02f, c.b * 0.34f + 0.01f, c.a}, dirt);
    });
  }
  // Cloth lies in folds from the armpits, and darker on the side away from the light.
  void folds(double broad) {
    shadow(0.4f, 0.016f,
           {{0.15, 0.85}, {0.15, 0.35}, {0.06, 0.35}, {0.075 * broad, 0.6}, {0.095 * broad, 0.8}});
    for (const float side : {-1.f, 1.f})
      for (const float low : {0.0f, 0.035f, 0.08f}) {
        shadow(0.4f, 0.0035f,
               {{side * 0.118 * broad, 0.775 - low},
                {side * (0.085 - low * 0.3), 0.745 - low * 1.3},
                {side * 0.05, 0.738 - low * 1.5},
                {side * 0.085, 0.735 - low * 1.3}});
        tone(rgb(0xffe3b8, 0.16f), 0.003f, [&](cairo_t* pen) {
          shape(pen, {{side * 0.115 * broad, 0.785 - low},
                      {side * 0.08, 0.755 - low * 1.3},
                      {side * 0.05, 0.746 - low * 1.5},
                      {side * 0.08, 0.748 - low * 1.3}});
        });
      }
  }
  void seam(Points points) { stroke(points, 0.0035f, 0.7f); }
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
