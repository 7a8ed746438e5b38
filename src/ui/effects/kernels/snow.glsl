#include "swarm.glsl"

// Without alpha the flakes add their light to what lies below.
vec4 paint(vec2 at) {
  float next = fract(its.progress + 0.33);
  vec3 phases = vec3(its.progress, next, fract(next + 0.33));
  return vec4(vec3(swarms(at, phases, 0.25, 6.0) * first(at).r), 0.0);
}
