#include "sepia.glsl"

// The second picture numbers the buildings in tenths of its red; a stored tenth may lie a little below.
vec4 paint(vec2 at) {
  int region = int(floor(second(at).r * 10.0 + 0.02)) - 1;
  vec4 colour = first(at);
  bool isGrey = region >= 0 && region < 9 && its.data[region / 3][region % 3] == 1.0;
  return isGrey ? sepia(colour) : colour;
}
