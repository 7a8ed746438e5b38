#include "paper.glsl"

// Paper whose edges are multiplied by the strip, but for the channels to keep; a corner lies on two edges.
vec4 ragged(vec2 at, vec4 keep) {
  vec2 along = at * its.duplicate / vec2(1.0, its.ratio);
  vec4 paper = first(fract(along));
  if (at.y <= its.borderX) paper *= max(above(at, along, its.borderX), keep);
  if (at.y > 1.0 - its.borderX) paper *= max(below(at, along, its.borderX), keep);
  if (at.x <= its.borderY) paper *= max(leftSide(at, along, its.borderY), keep);
  if (at.x > 1.0 - its.borderY) paper *= max(rightSide(at, along, its.borderY), keep);
  return vec4(paper.rgb * paper.a, paper.a);
}
