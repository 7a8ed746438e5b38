#include "disc.glsl"

// The picture in coarse squares, darker where the grid is.
vec4 pixelCity(vec2 at, float grid) {
  float distance = fromCentre(at), alpha = discAlpha(distance);
  vec3 house = first(ceil(at * its.pixel) / its.pixel).rgb * innerShare(distance);
  house = warmed(mix(vec3(0.25, 0.20, 0.1), house, grid)) * grid;
  return vec4(framed(house, distance) * alpha, alpha);
}
