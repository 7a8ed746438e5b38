// Turns the picture about its middle, most of all there and not at all on the inscribed circle; an intensity of 1
// is a whole turn.
vec4 paint(vec2 at) {
  vec2 way = at - 0.5;
  float inside = max(1.0 - 2.0 * length(way), 0.0);
  float turn = its.intensity * inside * inside * 6.28318;
  return first(0.5 + mat2(cos(turn), sin(turn), -sin(turn), cos(turn)) * way);
}
