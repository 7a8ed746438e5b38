vec4 paint(vec2 at) {
  float loose = at.y * at.y * at.y, time = 10.0 * its.time_shift;
  vec2 shift = vec2(sin((at.x + at.y) * 8.0 + time) * 0.01, -cos((at.x - at.y) * 8.0 + time) * 0.005) * loose;
  vec2 from = at + shift;
  if (from.x < 0.0 || from.x > 1.0) return vec4(0.0);
  vec4 colour = first(from);
  if (colour.a == 1.0) colour.rgb += shift.x * 5.0;
  return colour;
}
