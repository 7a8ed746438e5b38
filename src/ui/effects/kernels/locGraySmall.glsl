#include "sepia.glsl"

vec4 paint(vec2 at) { return sepia(first(at)); }
