vec4 paint(vec2 at) {
  vec4 colour = first(at);
  float alpha = colour.a * min((1.0 - its.progress) * 2.0 - (1.0 - second(at).r), 1.0);
  return vec4(colour.rgb * alpha, alpha);
}
