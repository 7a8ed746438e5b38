vec4 paint(vec2 at) {
  vec4 colour = first(at);
  return vec4(colour.a - colour.rgb, colour.a);
}
