#include "ragged.glsl"

vec4 paint(vec2 at) { return ragged(at, vec4(0.0)); }
