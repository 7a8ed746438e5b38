#include "disc.glsl"

// The way to a place from the middle of the hexagon around it.
vec2 fromHexagon(vec2 place) {
  const vec2 kPeriod = vec2(1.0, 1.73);
  vec2 a = mod(place, kPeriod) - kPeriod / 2.0;
  vec2 b = mod(place - kPeriod / 2.0, kPeriod) - kPeriod / 2.0;
  return dot(a, a) < dot(b, b) ? a : b;
}

vec4 paint(vec2 at) {
  float distance = fromCentre(at);
  vec2 place = at * its.pixel, way = fromHexagon(place), middle = place - way;
  float edge = 0.5 - max(dot(abs(way), vec2(1.0, 1.73)) / length(vec2(1.0, 1.73)), abs(way.x));
  vec3 house = warmed(onEarth(first(middle / its.pixel)) * innerShare(distance)) * 0.5;
  // The hexagons vanish one after another from the upper left, each from its border inwards.
  float left = dot(ceil(middle), vec2(1.0, 2.0)) / its.pixel + 0.1 * edge - 3.0 * its.progress;
  float alpha = discAlpha(distance) * clamp(ceil(left), 0.0, 1.0);
  return vec4(framed(house, distance) * alpha, alpha);
}
