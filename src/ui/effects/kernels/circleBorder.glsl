vec4 paint(vec2 at) {
  vec4 colour = first(fract(at * 1.5 + 0.75));
  vec2 way = at - 0.5;
  float distance = 2.0 * length(way);
  if (distance > its.outerBorder) return vec4(0.0);
  if (distance >= its.innerBorder) {
    float depth = (distance - its.innerBorder) / (its.outerBorder - its.innerBorder);
    colour = second(vec2(fract(degrees(atan(way.y, way.x)) / its.angle), 1.0 - depth));
  }
  return vec4(colour.rgb * colour.a, colour.a);
}
