// The second picture numbers the toys; half a step more is allowed than asked for, for rounding's sake.
vec4 paint(vec2 at) {
  vec4 colour = first(at);
  float alpha = second(at).r <= its.last + 0.5 / 255.0 ? colour.a : 0.0;
  return vec4(colour.rgb * alpha, alpha);
}
