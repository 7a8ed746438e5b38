// Each step doubles the light.
vec4 paint(vec2 at) {
  vec4 colour = first(at);
  return vec4(min(colour.rgb * exp2(its.exposure), colour.a), colour.a);
}
