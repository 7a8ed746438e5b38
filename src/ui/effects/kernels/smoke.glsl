#include "swarm.glsl"

vec4 paint(vec2 at) {
  float next = fract(its.progress + 0.33);
  vec3 phases = vec3(its.progress, next, fract(next + 0.66));
  return vec4(vec3(0.0), first(at).r * min(0.66 * swarms(at, phases, 0.5, 2.0), 1.0));
}
