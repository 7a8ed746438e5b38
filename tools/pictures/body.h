#pragma once

#include "raster.h"
#include "recipe.h"

// Somebody's body, painted part by part. Places are shares of its height: x from the middle, y up from the
// ground; the head ends at 1.
namespace pictures {

class Body {
 public:
  using Draw = std::function<void(cairo_t*)>;
  using Points = std::initializer_list<std::pair<double, double>>;

  Body(const Recipe& recipe, int width, int height, float tall, float footX, float footY)
      : recipe(recipe), picture(width, height), tall(tall), footX(footX), footY(footY) {}

  // A solid part made of a material, over those before it.
  void part(std::string_view made, const Draw& draw);
  // Colour on the last part only, with an edge so soft.
  void tone(Color color, float soft, const Draw& draw);
  // Lines on top of everything.
  void ink(float strength, const Draw& draw);
  void stroke(Points points, float thick, float strength);
  // Threads of hair or fur on the last part: from the crown outwards and down, inside the box.
  void strands(int count, float length, float left, float low, float right, float high);
  // An icon that is worn: {name, material, x=, y=, size=, turn=}.
  void wear(const Value& worn);

  // Through the points with soft corners.
  static void shape(cairo_t* pen, Points points);
  static void blob(cairo_t* pen, double x, double y, double width, double height);

  Mask plain(const Draw& draw) const;

  const Recipe& recipe;
  Picture picture;
  const float tall, footX, footY;

 private:
  float outline(float side) const;

  Mask last_;
  uint32_t count_ = 0;
};

// The head with hair, beard and glasses, as the recipe has them.
void drawHead(Body& body, std::string_view skin);

}  // namespace pictures
