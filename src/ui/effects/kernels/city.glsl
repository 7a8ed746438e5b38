#include "disc.glsl"

vec4 paint(vec2 at) {
  float distance = fromCentre(at);
  vec3 ground = first(fract(at * its.textureSize)).rgb * innerShare(distance);
  return vec4(framed(ground, distance), discAlpha(distance));
}
