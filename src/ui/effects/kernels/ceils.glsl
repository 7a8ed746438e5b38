vec4 paint(vec2 at) {
  vec4 colour = first(at);
  vec2 cells = vec2(its.xNum, its.yNum), line = 0.025 / cells;
  vec2 within = fract((at + line) * cells);
  bool isInside = all(greaterThanEqual(at, line - vec2(0.00008, 0.0))) &&
                  all(lessThanEqual(at, 1.0 - line + vec2(0.0, 0.00008)));
  if (isInside && min(within.x, within.y) < 0.05) colour.rgb *= its.alpha;
  return colour;
}
