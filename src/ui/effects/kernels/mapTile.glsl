#include "terrain.glsl"

// Gradient noise: every corner of a lattice has a slope, and between the corners the slopes are blended.
vec4 scattered(vec4 number) { return mod((34.0 * number + 10.0) * number, 289.0); }

// The slopes of the four corners of one layer, times the way to each of them.
vec4 pulls(vec4 corners, float layer, vec4 wayX, vec4 wayY, float wayZ) {
  vec4 number = scattered(corners + layer) / 7.0;
  vec4 x = fract(number);
  vec4 y = fract(floor(number) / 7.0) - 0.5;
  vec4 z = 0.5 - abs(x) - abs(y);
  vec4 isFolded = step(z, vec4(0.0));
  x -= isFolded * 0.5;
  y += isFolded * mix(vec4(0.5), vec4(-0.5), greaterThanEqual(y, vec4(0.0)));
  return x * wayX + y * wayY + z * wayZ;
}

float noise(vec2 point) {
  vec3 place = vec3(point * 0.5, 1.5);
  vec3 low = mod(floor(place), 289.0), high = mod(floor(place) + 1.0, 289.0);
  vec3 way = fract(place), back = way - 1.0;
  vec4 corners = scattered(scattered(vec4(low.x, high.x, low.x, high.x)) + vec4(low.yy, high.yy));
  vec4 wayX = vec4(way.x, back.x, way.x, back.x), wayY = vec4(way.yy, back.yy);
  vec4 lower = pulls(corners, low.z, wayX, wayY, way.z);
  vec4 upper = pulls(corners, high.z, wayX, wayY, back.z);
  vec3 ease = way * way * way * (way * (way * 6.0 - 15.0) + 10.0);
  vec4 layer = mix(lower, upper, ease.z);
  vec2 row = mix(layer.xy, layer.zw, ease.y);
  return 2.2 * mix(row.x, row.y, ease.x);
}

vec4 paint(vec2 at) {
  float far = 1.0 - its.zoom * its.zoom;
  float rough = noise((vec2(its.x, its.y) + at) * 160.0), strength = abs(rough);
  // The borders of the squares wobble, but not where this piece of land meets the next.
  vec2 bend = sin(at * 3.1416);
  vec2 inner = min(vec2(1.0), bend + bend * bend);
  vec2 p = at + inner * (rough - 0.5) * 0.0078125 * (0.15 + 0.35 * far);

  vec3 ground = terrain(p, at, its.zoom) + (1.0 - strength) * max(0.05 * its.zoom - 0.015, 0.005);
  ground = paled(ground, strength * 0.25 + 0.15 * far);
  ground = 0.9 * (ground + 0.3 * strength * ground * ground);
  float shade = abs(sin((strength + rough * 0.5) * 3.1416));
  ground *= its.relief + (1.0 - its.zoom) * (1.0 - its.relief) + shade * (1.0 - its.relief) * its.zoom;
  return vec4(ground, 1.0);
}
