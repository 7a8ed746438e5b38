#include "blur.glsl"

vec4 paint(vec2 at) { return blurred(at, vec2(0.0, firstTexel.y)); }
