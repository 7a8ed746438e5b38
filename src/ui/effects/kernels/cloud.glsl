vec4 paint(vec2 at) {
  vec2 waves = abs(sin((at + vec2(its.x, its.y)) * 3.14));
  vec4 colour = first(at);
  float alpha = colour.a * (0.9 - waves.x * waves.y * its.scale);
  return vec4(colour.rgb * alpha, alpha);
}
