vec4 paint(vec2 at) {
  float cover = second(at).r;
  vec4 colour = first(fract(at * its.duplicate));
  float alpha = cover * (colour.a - 2.0 * colour.g) > 0.25 ? 1.0 : cover;
  if (colour.a > 0.0 && colour.a < 1.0) colour.rgb /= colour.a;
  return vec4(colour.rgb * alpha, alpha);
}
