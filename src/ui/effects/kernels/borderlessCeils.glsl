vec4 paint(vec2 at) {
  vec4 colour = first(at);
  vec2 cells = vec2(its.xNum, its.yNum);
  vec2 within = fract(at * cells + 0.0125);
  bool isInside = all(greaterThan(at, vec2(0.0125))) && all(lessThan(at, vec2(0.9875)));
  if (isInside && min(within.x, within.y) < 0.025) colour.rgb *= its.alpha;
  return colour;
}
