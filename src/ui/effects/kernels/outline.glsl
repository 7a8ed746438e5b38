vec4 paint(vec2 at) {
  vec4 colour = first(at);
  float beside = min(first(at + vec2(-0.02, 0.02)).a + first(at - 0.02).a, 1.0);
  return colour + vec4(its.r, its.g, its.b, 1.0) * max(beside - colour.a, 0.0);
}
