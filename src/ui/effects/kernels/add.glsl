vec4 paint(vec2 at) {
  vec4 colour = first(at);
  return vec4(min(colour.rgb + vec3(its.r, its.g, its.b), 1.0) * colour.a, colour.a);
}
