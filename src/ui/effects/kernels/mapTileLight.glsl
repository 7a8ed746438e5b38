#include "terrain.glsl"

vec4 paint(vec2 at) {
  vec3 ground = terrain(at, at, its.zoom) + max(0.05 * its.zoom - 0.015, 0.005);
  return vec4(paled(ground, 0.15 * (1.0 - its.zoom * its.zoom)), 1.0);
}
