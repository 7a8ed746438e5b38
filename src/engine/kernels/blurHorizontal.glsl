#include "blur.glsl"

vec4 paint(vec2 at) { return blurred(at, vec2(firstTexel.x, 0.0)); }
