vec4 paint(vec2 at) {
  vec4 colour = first(at);
  return vec4(vec3(luma(colour.rgb)), colour.a);
}
