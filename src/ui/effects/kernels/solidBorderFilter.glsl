#include "paper.glsl"

// Warm paper within an opaque strip; the sides lie over the upper and the lower band.
vec4 paint(vec2 at) {
  vec2 along = at * its.duplicate / vec2(1.0, its.WHRatio), turns = along * its.bgToBorderRatio;
  float wide = its.borderWidth, high = its.WHRatio * wide;
  if (at.x > 1.0 - wide) return rightSide(at, turns, wide);
  if (at.x <= wide) return leftSide(at, turns, wide);
  if (at.y > 1.0 - high) return below(at, turns, high);
  if (at.y <= high) return above(at, turns, high);
  return first(fract(along)) * vec4(1.0, 0.9, 0.8, 1.0);
}
