vec4 paint(vec2 at) {
  vec4 colour = first(at);
  return colour + vec4(0.0425, 0.0901, 0.136, 1.0) * colour.a;
}
