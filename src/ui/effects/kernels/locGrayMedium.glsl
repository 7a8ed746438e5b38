#include "sepia.glsl"

// Two buildings stand on either side of an upright line between two slanted ones.
vec4 paint(vec2 at) {
  float side = its.w > 0.0 ? -1.0 : 1.0, middle = abs(its.w);
  float slant = side * tan(0.619592) * (at.x - middle);
  float upper = slant + its.h1, lower = slant + its.h2;
  bool isGrey = false;
  if (its.state == 1.0) isGrey = (side * at.x > side * middle || at.y < upper) && at.y < lower;
  if (its.state == 2.0) isGrey = (side * at.x < side * middle || at.y > lower) && at.y > upper;
  vec4 colour = first(at);
  return isGrey ? sepia(colour) : colour;
}
